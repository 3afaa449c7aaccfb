import { memo } from "react";
import { RIGHT_FILL, WRONG_FILL } from "../../arcade/kit/answerFills.ts";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown, seenAt } from "../../arcade/kit/shape.ts";
import { Target } from "../../arcade/kit/Target.tsx";
import { clamp, easeOutBack, lerp } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  areCovered,
  LABEL,
  MIDDLE,
  NINJA,
  PUFF,
  type Scroll,
  type StealthScene,
  stealth,
} from "./stealth.ts";

type Props = SceneProps<StealthScene>;

interface PaperProps {
  w: number;
  h: number;
  fill: string;
}

/** A sheet between two rods. */
const Paper = memo(function Paper({ w, h, fill }: PaperProps) {
  const rod = { y: -h / 2 - 4, width: 9, height: h + 8, rx: 4.5, fill: "#92400e" };
  return (
    <>
      <rect x={4 - w / 2} y={3 - h / 2} width={w - 8} height={h} fill="#0f172a" opacity={0.25} />
      <rect
        x={4 - w / 2}
        y={-h / 2}
        width={w - 8}
        height={h}
        fill={fill}
        stroke="#d6a24a"
        strokeWidth={2}
      />
      <rect x={-w / 2 - 1} {...rod} />
      <rect x={w / 2 - 8} {...rod} />
    </>
  );
});

/** Puffs of smoke, as shares of half the width and half the height: x, y, radius. */
const PUFFS = [
  [-0.8, 0.15, 0.62],
  [-0.42, -0.42, 0.78],
  [0.06, -0.62, 0.86],
  [0.5, -0.36, 0.8],
  [0.82, 0.18, 0.6],
  [0.36, 0.5, 0.74],
  [-0.32, 0.5, 0.78],
] as const;

const puffs = (a: number, b: number, grow: number) =>
  PUFFS.map(([x, y, r], i) => <circle key={i} cx={x * a} cy={y * b} r={r * b + grow} />);

/** What covers a scroll: the same over all of them. */
const Cloud = memo(function Cloud({ w, h }: { w: number; h: number }) {
  const [a, b] = [w / 2 - 8, h / 2];
  return (
    <>
      <Paper w={w} h={h} fill="#fef3c7" />
      <g fill="#64748b">{puffs(a, b, 2.5)}</g>
      <g fill="#cbd5e1">
        <ellipse rx={a} ry={b} />
        {puffs(a, b, 0)}
      </g>
      <g fill="#f1f5f9" transform="translate(-3 -4)">
        {puffs(a, b, -8)}
      </g>
      <path
        d={`M${-0.3 * a} 4q8 -13 17 -2q3 8 -6 8M${0.16 * a} 0q8 -13 17 -2q3 8 -6 8`}
        fill="none"
        stroke="#94a3b8"
        strokeWidth={3}
        strokeLinecap="round"
      />
    </>
  );
});

interface ScrollProps extends Props {
  scroll: Scroll;
  k: number;
}

function ScrollView({ scroll, k, game, choose }: ScrollProps) {
  const { scene, t } = game;
  const { x, y, o, revealed, correct, slot } = scroll;
  const w = pointsAcross(scene.scroll.w);
  const h = pointsDown(scene.scroll.h);
  const isCovered = areCovered(scene) && revealed === null;
  const isMoving = scene.swap?.one === scroll || scene.swap?.other === scroll;
  if (isCovered) {
    const stirs = scene.phase === "guess" ? 1 + wave(t + 0.7 * slot, 0.8, 0.03) : 1;
    return (
      <Target
        label={`Scroll ${slot + 1}`}
        onTap={() => choose(k)}
        transform={`${placed(x, y, isMoving ? wave(t, 6, 4) : 0)}scale(${stirs.toFixed(3)})`}
      >
        <Cloud w={w} h={h} />
      </Target>
    );
  }
  const fill = revealed === null ? "#fef3c7" : correct ? RIGHT_FILL : WRONG_FILL;
  const unrolled = revealed === null ? 1 : easeOutBack(clamp(4 * revealed, 0.2, 1));
  return (
    <g transform={placed(x, y, isMoving ? 0 : wave(t + k, 0.5, 1.5))}>
      <g transform={unrolled === 1 ? undefined : `scale(${unrolled.toFixed(2)} 1)`}>
        <Paper w={w} h={h} fill={fill} />
        <Chip text={o} {...LABEL} fill="none" stroke="none" color="#451a03" />
      </g>
      {revealed === null && (
        <Sprite dy={-h / 2 - 14} size={20}>
          {itemOf(game, k)}
        </Sprite>
      )}
    </g>
  );
}

function Bomb({ left, t }: { left: number; t: number }) {
  const way = clamp(1 - 2.6 * left, 0, 1);
  const [from, to] = [seenAt(NINJA), seenAt(MIDDLE)];
  const x = lerp(from.x, to.x, way);
  const y = lerp(from.y - 20, to.y, way) - 46 * Math.sin(Math.PI * way);
  return (
    <OnScreen>
      <Sprite dx={x} dy={y} deg={720 * way + wave(t, 1, 2)} size={26}>
        💣
      </Sprite>
    </OnScreen>
  );
}

const Smoke = ({ smoke }: { smoke: StealthScene["smoke"] }) => (
  <g pointerEvents="none">
    {smoke.map(({ x, y, r, t }, i) => (
      <g key={i} transform={placed(x, y)}>
        {t > 0 && (
          <circle
            r={r + 150 * t}
            fill={i % 2 === 0 ? "#94a3b8" : "#cbd5e1"}
            opacity={0.8 * (1 - t / PUFF)}
          />
        )}
      </g>
    ))}
  </g>
);

/** How the ninja takes it. */
function poseOf({ scene, flash, t }: Props["game"]): { pose: string; since: number } {
  if (flash && flash.t > 0) return { pose: flash.ok ? "cheer" : "sad", since: t };
  if (scene.phase === "bomb") return { pose: "hop", since: 0.4 - scene.left };
  return { pose: "idle", since: t };
}

function Scene({ game, choose }: Props) {
  const { scene, t, round } = game;
  return (
    <>
      {scene.scrolls.map((scroll, k) => (
        <ScrollView key={`${round}-${k}`} scroll={scroll} k={k} game={game} choose={choose} />
      ))}
      <Smoke smoke={scene.smoke} />
      {scene.phase === "bomb" && <Bomb left={scene.left} t={t} />}
      <Hero game={game} {...NINJA} {...poseOf(game)} dy={wave(t, 1.1, 2.5)} size={40} />
    </>
  );
}

export const StealthMechanic = powerView(stealth, { Scene });
