import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown, seenAt, shown } from "../../arcade/kit/shape.ts";
import { Target } from "../../arcade/kit/Target.tsx";
import { clamp, lerp } from "../../core/numbers.ts";
import {
  type DecodeScene,
  type Drop,
  decode,
  HACKER,
  LABEL,
  type Plate,
  PULSE,
  shownOn,
  WARNING,
} from "./decode.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<DecodeScene>;

const GREEN = "#4ade80";
/** The machine has seen through a wrong code. */
const signalOf = ({ scene, open }: Props["game"]) =>
  open || scene.pulse?.plate.correct ? GREEN : "#ef4444";
const BARS = 9;
/** Where the wall stands. */
const WALL = { x: 240, y: 98 };

/** Its bars go down one after the other, from the middle, as more is decoded. */
function Firewall({ open, accent, t }: { open: number; accent: string; t: number }) {
  const step = (0.44 * shown.w) / BARS;
  return (
    <g transform={placed(WALL.x, WALL.y)} pointerEvents="none">
      <path d={`M${-0.46 * shown.w} 20H${0.46 * shown.w}`} stroke="#0f172a" strokeWidth={5} />
      {Array.from({ length: 2 * BARS }, (_, i) => {
        const k = i >> 1;
        const side = i % 2 === 0 ? -1 : 1;
        const high = 36 * clamp(k + 1 - open * BARS, 0.12, 1);
        return (
          <rect
            key={i}
            x={side * (24 + k * (step - 1.6)) - 5}
            y={20 - high}
            width={10}
            height={high}
            rx={4}
            fill={accent}
            opacity={0.75 + wave(t + 0.13 * k, 0.8, 0.2)}
          />
        );
      })}
      <circle r={17} fill="#0f172a" stroke={accent} strokeWidth={3} />
      <Sprite size={18}>{open > 0.5 ? "🔓" : "🔒"}</Sprite>
    </g>
  );
}

interface PanelProps {
  w: number;
  h: number;
  accent: string;
  item: string;
}

const Panel = memo(function Panel({ w, h, accent, item }: PanelProps) {
  return (
    <>
      <rect x={-w / 2} y={5 - h / 2} width={w} height={h} rx={10} fill="#020617" opacity={0.45} />
      <rect
        x={-w / 2}
        y={-h / 2}
        width={w}
        height={h}
        rx={10}
        fill="#0f172a"
        stroke={accent}
        strokeWidth={2.5}
      />
      <path
        d={`M${-w / 2 + 12} ${h / 2 - 6}h14m5 0h5M${w / 2 - 12} ${6 - h / 2}h-14m-5 0h-5`}
        stroke={GREEN}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <Sprite dx={9 - w / 2} dy={6 - h / 2} size={16}>
        {item}
      </Sprite>
    </>
  );
});

interface PlateProps extends Props {
  plate: Plate;
  k: number;
}

function PlateView({ plate, k, game, choose }: PlateProps) {
  const { scene, theme, t, stage } = game;
  const { x, y, press, o } = plate;
  const { w, h } = { w: pointsAcross(scene.plate.w), h: pointsDown(scene.plate.h) };
  const words = shownOn(game, k);
  const isClear = words === String(o);
  const glitch = stage >= 2 && game.open ? clamp(1 - scene.shiftsIn / WARNING, 0, 1) : 0;
  const isMeant = scene.pulse?.plate === plate;
  const scan = (34 * t + 17 * k) % (h - 8);
  return (
    <Target label={isClear ? words : "?"} onTap={() => choose(k)} transform={placed(x, y)}>
      {glitch > 0 && (
        <rect
          x={5 - w / 2}
          y={2 - h / 2}
          width={w}
          height={h}
          rx={10}
          fill="#22d3ee"
          opacity={0.5 * glitch}
        />
      )}
      <g transform={moved(glitch > 0 ? wave(13 * t + 2 * k, 1, 4) : 0, 5 * press)}>
        <Panel
          w={w}
          h={h}
          accent={isMeant ? signalOf(game) : theme.accent}
          item={itemOf(game, k)}
        />
        <rect
          x={3 - w / 2}
          y={4 - h / 2}
          width={w - 6}
          height={3}
          fill={GREEN}
          opacity={0.55}
          transform={moved(0, scan)}
        />
        <Chip
          text={words}
          {...LABEL}
          {...(isClear
            ? wordLook(game, plate, isMeant)
            : { fill: "#052e16", color: "#86efac", stroke: GREEN })}
          corner={8}
        />
      </g>
    </Target>
  );
}

function Pulse({ pulse }: { pulse: DecodeScene["pulse"] }) {
  if (!pulse) return null;
  const [from, to] = [seenAt(HACKER), seenAt(pulse.plate)];
  const way = Math.min(1, pulse.t / PULSE);
  const head = { x: lerp(from.x, to.x, way), y: lerp(from.y - 10, to.y, way) };
  return (
    <OnScreen>
      <g pointerEvents="none" stroke={GREEN} strokeLinecap="round">
        <line
          x1={from.x}
          y1={from.y - 10}
          x2={head.x}
          y2={head.y}
          strokeWidth={5}
          strokeDasharray="2 9"
        />
        <circle cx={head.x} cy={head.y} r={9} fill="#f0fdf4" strokeWidth={5} />
      </g>
    </OnScreen>
  );
}

const Rain = ({ rain }: { rain: Drop[] }) => (
  <g pointerEvents="none" fill={GREEN} fontFamily="monospace" fontWeight={800} fontSize={17}>
    {rain.map(({ from, dx, dy, char, left }, i) => (
      <text
        key={i}
        transform={`${placed(from.x, from.y)}${moved(dx, dy)}`}
        opacity={Math.min(1, Math.ceil(20 * left) / 8)}
      >
        {char}
      </text>
    ))}
  </g>
);

function Scene({ game, choose }: Props) {
  const { scene, theme, t, round } = game;
  const isTyping = !!scene.pulse && game.open;
  return (
    <>
      <Firewall open={scene.open} accent={theme.accent} t={t} />
      {scene.plates.map((plate, k) => (
        <PlateView key={`${round}-${k}`} plate={plate} k={k} game={game} choose={choose} />
      ))}
      {game.open && <Pulse pulse={scene.pulse} />}
      <Rain rain={scene.rain} />
      <Hero game={game} {...HACKER} dy={isTyping ? wave(t, 9, 3) : wave(t, 1.2, 2.5)} />
    </>
  );
}

export const DecodeMechanic = powerView(decode, { Scene });
