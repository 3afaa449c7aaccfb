import { useCallback, useState } from "react";
import { Sketch } from "../../core/canvas/Sketch.tsx";
import { INK } from "../../core/design/tokens.ts";
import { Bench, Choice, Panel, Press, Row } from "../frame/parts.tsx";
import { useSpace } from "../frame/SpaceShell.tsx";
import { TaskPanel } from "../frame/TaskPanel.tsx";
import { PatternShelf } from "./PatternShelf.tsx";
import { Population } from "./Population.tsx";
import { frameOf, paintWorld } from "./paintWorld.ts";
import type { PatternName } from "./patterns.ts";
import { TASKS } from "./tasks.ts";
import { useBrush } from "./useBrush.ts";
import { useLife } from "./useLife.ts";
import { RULES, type RuleName } from "./world.ts";

const SPEEDS = [
  [3, "Slow"],
  [10, "Normal"],
  [30, "Fast"],
] as const;

const VIEWS = [
  ["whole", "Whole grid"],
  ["close", "Close up"],
] as const;

const RULE_NAMES = Object.entries(RULES).map(([id, { name }]) => [id as RuleName, name] as const);

const listed = (counts: readonly number[]) => counts.join(", ").replace(/, (\d)$/, " or $1");

/** Cells that live and die by the number of their neighbours. */
export function LifeLab() {
  const { colour } = useSpace();
  // A phone that is turned keeps its grid, and what is on it.
  const [isWide] = useState(() => innerWidth > 900);
  const [width, height] = isWide ? [80, 48] : [40, 36];
  const [ruleName, setRuleName] = useState<RuleName>("life");
  const rule = RULES[ruleName];
  const [isRunning, setIsRunning] = useState(false);
  const [speed, setSpeed] = useState(10);
  // Cells on a phone are too small for a finger, unless only some are shown.
  const [view, setView] = useState<"whole" | "close">(isWide ? "whole" : "close");
  const [pattern, setPattern] = useState<PatternName | null>(null);
  const [quarters, setQuarters] = useState(0);
  const [isMirrored, setIsMirrored] = useState(false);

  const life = useLife({ width, height, rule, speed: isRunning ? speed : 0 });
  const frame = frameOf(life.now, view === "close");
  const brush = useBrush({
    world: life.now,
    frame,
    pattern,
    quarters,
    isMirrored,
    set: life.set,
  });
  const choosePattern = useCallback((name: PatternName | null) => {
    setPattern(name);
    if (name === "gun") setView("whole");
  }, []);

  const looksAhead = view === "close" && !isRunning;
  const controls = (
    <>
      <Row style={{ gap: 6 }}>
        <Press
          isMain
          onClick={() => {
            if (!isRunning) setView("whole");
            setIsRunning(!isRunning);
          }}
          style={{ padding: "8px 12px", minWidth: 92 }}
        >
          {isRunning ? "❚❚ Pause" : "▶ Play"}
        </Press>
        <Press onClick={() => life.live(1)} disabled={isRunning} style={NARROW}>
          Step
        </Press>
        <Press onClick={() => life.back?.()} disabled={!life.back} style={NARROW}>
          Back
        </Press>
        <Press onClick={life.clear} style={NARROW}>
          Clear
        </Press>
        <Choice label="View" options={VIEWS} value={view} set={setView} />
        <Choice label="Speed" options={SPEEDS} value={speed} set={setSpeed} />
      </Row>
      {/* There are always words, or the buttons below would jump. */}
      <p style={{ margin: 0, minHeight: isWide ? 0 : "2.9em", fontSize: 13.5, color: INK.muted }}>
        {looksAhead
          ? "Numbers count neighbours. Green lives on, orange dies, a dashed cell is born."
          : "Pause and look close up to see what comes next."}
      </p>
    </>
  );
  const shelf = (
    <>
      <PatternShelf chosen={pattern} choose={choosePattern} />
      <Row>
        <Press disabled={!pattern} onClick={() => setQuarters((quarters + 1) % 4)}>
          ↻ Turn
        </Press>
        <Choice
          label="Mirror"
          options={MIRRORS}
          value={isMirrored ? 4 : 1}
          set={(n) => setIsMirrored(n === 4)}
        />
      </Row>
    </>
  );
  return (
    <Bench
      staysInSight
      stage={
        <Panel style={{ padding: 10, gap: 8 }}>
          <div
            role="application"
            aria-label="Grid. Arrow keys move the cross, Enter paints or sets down."
            // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys paint here
            tabIndex={0}
            onKeyDown={brush.onKeyDown}
            onPointerLeave={brush.leave}
            onPointerCancel={brush.drop}
            // A low screen needs room beside the grid, or a finger could not scroll past it.
            style={{ width: "100%", maxWidth: "100vh", margin: "0 auto" }}
          >
            <Sketch
              width={800}
              height={(800 * height) / width}
              label={`${life.counts.at(-1)} living cells in generation ${life.now.generation}`}
              draw={(pen) =>
                paintWorld(pen, {
                  world: life.now,
                  frame,
                  width: 800,
                  rule: looksAhead ? rule : null,
                  preview: brush.preview,
                })
              }
              onPointerDown={brush.onPointerDown}
              onPointerMove={brush.onPointerMove}
              onPointerUp={brush.drop}
              style={{ cursor: "crosshair" }}
            />
          </div>
          {isWide && controls}
          {isWide && shelf}
        </Panel>
      }
    >
      {!isWide && <Panel style={{ padding: 10, gap: 8 }}>{controls}</Panel>}
      <TaskPanel tasks={TASKS} state={{ rule: ruleName, seed: life.seed, now: life.now }} />
      {!isWide && <Panel title="Set down">{shelf}</Panel>}
      <RulePanel name={ruleName} setName={setRuleName} />
      <Population generation={life.now.generation} counts={life.counts} colour={colour} />
    </Bench>
  );
}

interface RulePanelProps {
  name: RuleName;
  setName: (name: RuleName) => void;
}

/** By which rules cells live and die. */
function RulePanel({ name, setName }: RulePanelProps) {
  const { story, born, stays } = RULES[name];
  return (
    <Panel title="Rules">
      <Choice label="Rules" options={RULE_NAMES} value={name} set={setName} />
      <p style={{ margin: 0, fontSize: 14.5, lineHeight: 1.45 }}>
        {story} A cell is born beside {listed(born)} others, and{" "}
        {stays.length > 0 ? `lives on beside ${listed(stays)}.` : "never lives on."}
      </p>
    </Panel>
  );
}

const MIRRORS = [
  [1, "Once"],
  [4, "Mirrored"],
] as const;

const NARROW = { padding: "8px 10px" };
