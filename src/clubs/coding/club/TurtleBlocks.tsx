import { useRef, useState } from "react";
import { Arrived } from "../../../core/access/Arrived.tsx";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../../core/design/themes.ts";
import { COLORS, GHOST_BUTTON, INK, RADII } from "../../../core/design/tokens.ts";
import { finishGame } from "../../finishGame.ts";
import { Choice, INTRO, PROGRAM, ROW, RunRow } from "../parts.tsx";
import { writtenOut } from "./robotPuzzle.ts";
import {
  blockText,
  CANVAS,
  codeText,
  PRESETS,
  type TurtleBlock,
  turtleCorners,
} from "./turtleBlocks.ts";

const STEPS = [15, 30, 50];
const ANGLES = [45, 60, 72, 90, 120, 144];
const REPEATS = [1, 2, 3, 4, 5, 6];
const INKS = [
  ["#2563eb", "Blue"],
  ["#dc2626", "Red"],
  ["#16a34a", "Green"],
  ["#d97706", "Orange"],
  ["#7c3aed", "Purple"],
] as const;

/** Shorter programs are no pattern yet. */
const SHORTEST_PATTERN = 3;

interface Drawing {
  points: string;
  ink: string;
}

/** Blocks that a turtle draws by, again and again. */
export function TurtleBlocks({ back }: { back: () => void }) {
  const [blocks, setBlocks] = useState<TurtleBlock[]>([]);
  const [step, setStep] = useState(30);
  const [angle, setAngle] = useState(90);
  const [repeat, setRepeat] = useState(1);
  const [ink, setInk] = useState<string>(INKS[0][0]);
  const [isCode, setCode] = useState(false);
  const [drawing, setDrawing] = useState<Drawing | null>(null);
  const [praise, setPraise] = useState("");
  const runs = useRef(0);

  const run = async () => {
    runs.current += 1;
    const thisRun = runs.current;
    const points = turtleCorners(blocks, repeat).map(({ x, y }) => `${x},${y}`);
    setDrawing({ points: points.join(" "), ink });
    if (writtenOut(blocks, repeat).length < SHORTEST_PATTERN) return;
    const awarded = await finishGame();
    if (runs.current !== thisRun) return;
    setPraise(awarded > 0 ? "Lovely pattern — points earned! ⭐" : "Lovely pattern! ⭐");
  };
  const clear = () => {
    runs.current += 1;
    setBlocks([]);
    setDrawing(null);
    setPraise("");
  };
  const makers: [label: string, block: TurtleBlock][] = [
    [`⬆️ Forward ${step}`, { t: "F", v: step }],
    [`↻ Right ${angle}°`, { t: "R", v: angle }],
    [`↺ Left ${angle}°`, { t: "L", v: angle }],
  ];
  const plain = blocks.map(blockText).join(" ") || "Your program appears here…";
  return (
    <ScreenFrame title="🎨 Code Lab" theme="code" back={back}>
      <FreshPart label="Activity">
        <p style={INTRO}>
          Choose a step size and turn angle, then build a program. Repeat it to draw shapes —
          triangles, stars, spirals!
        </p>
        <Arrived answer={drawing}>
          <TurtleDrawing drawing={drawing} />
          <p
            role="status"
            style={{ minHeight: 24, margin: "0 0 10px", textAlign: "center", color: INK.success }}
          >
            <strong>{praise}</strong>
          </p>
        </Arrived>
        <div style={ROW}>
          {makers.map(([label, block]) => (
            <button
              key={block.t}
              type="button"
              onClick={() => setBlocks([...blocks, block])}
              style={{ ...GHOST_BUTTON, flex: "1 1 96px", minHeight: 48, padding: "8px 6px" }}
            >
              {label}
            </button>
          ))}
        </div>
        <NumberRow label="Step" numbers={STEPS} chosen={step} choose={setStep} />
        <NumberRow label="Angle" numbers={ANGLES} unit="°" chosen={angle} choose={setAngle} />
        <NumberRow label="🔁 Repeat ×" numbers={REPEATS} chosen={repeat} choose={setRepeat} />
        <InkRow chosen={ink} choose={setInk} />
        <div style={ROW}>
          {PRESETS.map((preset) => (
            <button
              key={preset.label}
              type="button"
              onClick={() => {
                setBlocks(preset.blocks);
                setRepeat(preset.repeat);
              }}
              style={{ ...GHOST_BUTTON, minHeight: 44, padding: "8px 12px" }}
            >
              {preset.label}
            </button>
          ))}
        </div>
        <div style={PROGRAM}>
          <div style={isCode ? { whiteSpace: "pre-wrap", fontFamily: "monospace" } : {}}>
            {isCode ? codeText(blocks, repeat) : plain}
          </div>
          <button
            type="button"
            onClick={() => setCode(!isCode)}
            style={{ ...GHOST_BUTTON, minHeight: 44, marginTop: 8 }}
          >
            {isCode ? "🧩 Show blocks" : "</> Show the code"}
          </button>
        </div>
        <RunRow resetLabel="Clear" onReset={clear} onRun={run} color={themeFor("code").accent} />
      </FreshPart>
    </ScreenFrame>
  );
}

function TurtleDrawing({ drawing }: { drawing: Drawing | null }) {
  return (
    <svg
      role="img"
      aria-label={drawing ? "Your drawing" : "An empty canvas"}
      viewBox={`0 0 ${CANVAS.width} ${CANVAS.height}`}
      style={{
        display: "block",
        width: "100%",
        maxWidth: CANVAS.width,
        margin: "0 auto 6px",
        background: "#ffffff",
        border: `1px solid ${COLORS.border}`,
        borderRadius: RADII.md,
      }}
    >
      {drawing && (
        <polyline
          points={drawing.points}
          fill="none"
          stroke={drawing.ink}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </svg>
  );
}

interface NumberRowProps {
  label: string;
  numbers: readonly number[];
  unit?: string;
  chosen: number;
  choose: (number: number) => void;
}

function NumberRow({ label, numbers, unit = "", chosen, choose }: NumberRowProps) {
  return (
    <div style={ROW}>
      <strong>{label}</strong>
      {numbers.map((value) => (
        <Choice key={value} isChosen={value === chosen} onClick={() => choose(value)}>
          {`${value}${unit}`}
        </Choice>
      ))}
    </div>
  );
}

function InkRow({ chosen, choose }: { chosen: string; choose: (ink: string) => void }) {
  return (
    <div style={ROW}>
      <span aria-hidden="true">🎨</span>
      {INKS.map(([hex, name]) => (
        <button
          key={hex}
          type="button"
          aria-label={name}
          aria-pressed={hex === chosen}
          onClick={() => choose(hex)}
          style={{
            width: 44,
            height: 44,
            borderRadius: RADII.pill,
            background: hex,
            border: `3px solid ${hex === chosen ? "#111827" : "#ffffff"}`,
            cursor: "pointer",
          }}
        />
      ))}
    </div>
  );
}
