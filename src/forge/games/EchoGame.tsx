import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { seenAt } from "../../arcade/kit/shape.ts";
import { Target } from "../../arcade/kit/Target.tsx";
import { lerp } from "../../core/numbers.ts";
import {
  type Bush,
  CALLER,
  type EchoScene,
  echo,
  heightOf,
  isOut,
  LABEL,
  RISES,
  WORD_UP,
} from "./echo.ts";
import { Hero, inColours, powerView } from "./frame.tsx";

type Props = SceneProps<EchoScene>;

/** Balls of leaves, in points from the foot: x, y, radius. */
const BALLS = [
  [-26, -12, 15],
  [26, -12, 15],
  [-16, -30, 16],
  [16, -30, 16],
  [0, -38, 14],
  [0, -15, 22],
] as const;
const balls = (grow: number) =>
  BALLS.map(([cx, cy, r], i) => <circle key={i} cx={cx} cy={cy} r={r + grow} />);

const Leaves = memo(function Leaves() {
  return (
    <>
      <ellipse cy={3} rx={42} ry={6} fill="#0f172a" opacity={0.25} />
      <g fill="#14532d">{balls(2.5)}</g>
      <g fill="#2f7d44">{balls(0)}</g>
      <g fill="#43a05a" transform="translate(-2 -4)">
        {balls(-6)}
      </g>
      <path
        d="M-29 -13q5 -7 10 0M-8 -36q5 -7 10 0M14 -26q5 -7 10 0M-7 -12q5 -7 10 0M20 -7q4 -6 8 0"
        fill="none"
        stroke="#a7f3d0"
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <g fill="#f472b6" stroke="#fff" strokeWidth={1.5}>
        <circle cx={-18} cy={-27} r={4} />
        <circle cx={10} cy={-14} r={4} />
      </g>
    </>
  );
});

/** Whoever lives here answers to calls. */
const ANIMALS = ["🦊", "🦉", "🐻", "🐰", "🦌", "🐺"];

interface BushProps extends Props {
  bush: Bush;
  i: number;
}

function AnimalView({ bush, i, game, choose }: BushProps) {
  const { scene, t } = game;
  const { animal, x, y, phase } = bush;
  const high = heightOf(bush);
  if (high <= 0.02) return null;
  const isPicked = scene.picked === bush;
  const leap = isPicked && animal.correct ? Math.abs(wave(t, 1.6, 14)) : 0;
  const word = isPicked && {
    fill: animal.correct ? "#dcfce7" : "#fee2e2",
    stroke: animal.correct ? "#16a34a" : "#dc2626",
  };
  return (
    <Target
      label={String(animal.o)}
      onTap={() => choose(scene.bushes.length + i)}
      transform={`${placed(x, y)}${moved(0, -RISES * high - leap)}`}
    >
      <Sprite size={38} deg={wave(t + phase, 1.4, 9)}>
        {ANIMALS[animal.k % ANIMALS.length]!}
      </Sprite>
      <Chip
        dy={-WORD_UP}
        text={animal.o}
        {...LABEL}
        {...inColours(game)}
        {...word}
        opacity={high < 0.7 ? 1.4 * high : undefined}
      />
    </Target>
  );
}

function BushView({ bush, i, game, choose }: BushProps) {
  const { x, y, rustle, phase } = bush;
  const t = game.t + phase;
  const deg = wave(3 * t, 1.6, 9) * rustle + wave(t, 0.5, 1.5);
  return (
    <Target label={`Bush ${i + 1}`} onTap={() => choose(i)} transform={placed(x, y, deg)}>
      <Leaves />
    </Target>
  );
}

/** Notes fly from the caller to the bush. */
function Calls({ calls }: { calls: EchoScene["calls"] }) {
  const from = seenAt(CALLER);
  return (
    <OnScreen>
      {calls.map(({ bush, t }, i) => {
        const to = seenAt(bush);
        const y = lerp(from.y - 26, to.y - 20, t) - 50 * Math.sin(Math.PI * t);
        return (
          <Sprite key={i} dx={lerp(from.x + 14, to.x, t)} dy={y} size={26} deg={30 * t - 15}>
            🎵
          </Sprite>
        );
      })}
    </OnScreen>
  );
}

function Scene({ game, choose }: Props) {
  const { scene, t, round } = game;
  const isCalling = scene.called < 0.4;
  return (
    <>
      {scene.bushes.map((bush, i) => (
        <g key={`${round}-${i}`}>
          {isOut(bush) && <AnimalView bush={bush} i={i} game={game} choose={choose} />}
          <BushView bush={bush} i={i} game={game} choose={choose} />
        </g>
      ))}
      <Calls calls={scene.calls} />
      <Hero
        game={game}
        {...CALLER}
        dy={isCalling ? -20 * Math.sin((Math.PI * scene.called) / 0.4) : wave(t, 1.2, 2)}
        pose={isCalling ? "hop" : "idle"}
        since={isCalling ? scene.called : t}
      />
    </>
  );
}

export const EchoMechanic = powerView(echo, { Scene });
