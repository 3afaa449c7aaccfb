import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { seenAt } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { Hero, inColours, itemOf, powerView } from "./frame.tsx";
import { EYES, type GazeScene, gaze, LABEL, PICTURE, POLE, type Sign, underGaze } from "./gaze.ts";

type Props = SceneProps<GazeScene>;

const HOT = "#f97316";

const Post = memo(function Post({ w }: { w: number }) {
  return (
    <>
      <ellipse cy={POLE} rx={15} ry={4} fill="#0f172a" opacity={0.25} />
      <rect x={-5} y={8} width={10} height={POLE - 8} rx={3} fill="#92400e" />
      <rect
        x={-w / 2 - 3}
        y={-LABEL.h / 2 + 2}
        width={w + 6}
        height={LABEL.h}
        rx={9}
        fill="#92400e"
      />
    </>
  );
});

interface SignProps {
  sign: Sign;
  k: number;
  game: Props["game"];
  isWatched: boolean;
}

function SignView({ sign, k, game, isWatched }: SignProps) {
  const { x, y, o, heat, phase } = sign;
  const t = game.t + phase;
  const { w, h } = fitLabel(String(o), LABEL);
  const length = 2 * (w + h + 12);
  const shakes = isWatched ? wave(t, 17, 2.5 * heat) : 0;
  return (
    <g transform={placed(x, y)}>
      <Post w={w} />
      <g transform={moved(shakes, 0)}>
        <Chip text={o} {...LABEL} {...inColours(game, sign)} corner={8} />
        {heat > 0 && (
          <>
            <rect
              x={-w / 2}
              y={-h / 2}
              width={w}
              height={h}
              rx={8}
              fill={HOT}
              opacity={0.34 * heat}
            />
            <rect
              x={-w / 2 - 6}
              y={-h / 2 - 6}
              width={w + 12}
              height={h + 12}
              rx={12}
              fill="none"
              stroke={HOT}
              strokeWidth={6}
              strokeLinecap="round"
              strokeDasharray={`${(Math.min(1, heat) * length).toFixed(0)} ${length}`}
            />
          </>
        )}
      </g>
      {heat > 0.15 && !game.theme.thrown ? (
        <Sprite dy={-PICTURE - 4 - 8 * heat} size={16 + 22 * heat} deg={wave(t, 4, 7)}>
          🔥
        </Sprite>
      ) : (
        <Sprite dy={-PICTURE} size={20}>
          {itemOf(game, k)}
        </Sprite>
      )}
    </g>
  );
}

const bob = (t: number) => wave(t, 1.1, 2.2);

/** Two beams from the eyes to where the child points. */
function Beams({ game }: { game: Props["game"] }) {
  const { scene, t } = game;
  const { isGazing, aim } = scene;
  const [from, to] = [seenAt(EYES), seenAt(aim)];
  const glow = isGazing ? 0.5 + wave(t, 6, 0.25) : 0;
  if (game.theme.thrown) {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const wide = 34 / Math.max(1, Math.hypot(dx, dy));
    const lamp = { x: from.x + 20, y: from.y - 6 + bob(t) };
    return (
      <OnScreen>
        <path
          d={`M${lamp.x} ${lamp.y}L${to.x - dy * wide} ${to.y + dx * wide}L${to.x + dy * wide} ${to.y - dx * wide}Z`}
          fill="#fef08a"
          stroke="#fef9c3"
          strokeWidth={6}
          strokeLinejoin="round"
          opacity={0.25 + 0.6 * glow}
          pointerEvents="none"
        />
      </OnScreen>
    );
  }
  return (
    <OnScreen>
      <g pointerEvents="none" strokeLinecap="round">
        {[-8, 8].map((side) => {
          const line = { x1: from.x + side, y1: from.y - 8 + bob(t), x2: to.x, y2: to.y };
          return (
            <g key={side}>
              <line
                {...line}
                stroke="#ef4444"
                strokeWidth={isGazing ? 13 : 6}
                opacity={isGazing ? 0.4 : 0.14}
              />
              <line
                {...line}
                stroke="#fff7ed"
                strokeWidth={isGazing ? 4 : 1.5}
                opacity={isGazing ? 0.5 + 0.5 * glow : 0.4}
              />
            </g>
          );
        })}
        <circle
          cx={to.x}
          cy={to.y}
          r={5 + 8 * glow}
          fill="#fde047"
          opacity={isGazing ? 0.9 : 0.4}
        />
      </g>
    </OnScreen>
  );
}

/** It shows late: before that nobody learns from it which signs are wrong. */
function Overheat({ level }: { level: number }) {
  if (level < 0.6) return null;
  return (
    <g transform={placed(EYES.x, 310)} pointerEvents="none">
      <rect x={-70} y={-6} width={140} height={11} rx={5.5} fill="#fff" opacity={0.8} />
      <rect x={-70} y={-6} width={140 * clamp(level, 0, 1)} height={11} rx={5.5} fill="#ef4444" />
      <Sprite dx={-84} size={20}>
        🔥
      </Sprite>
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, t, round } = game;
  const { thrown } = game.theme;
  const watched = scene.isGazing ? underGaze(scene) : undefined;
  return (
    <>
      {scene.scorches.map(({ x, y, t: age }, i) => (
        <g key={i} transform={placed(x, y)}>
          <ellipse rx={34} ry={15} fill="#1c1917" opacity={0.5 * (1 - age)} />
        </g>
      ))}
      <Beams game={game} />
      {scene.signs.map(
        (sign, k) =>
          !sign.burnt && (
            <SignView
              key={`${round}-${k}`}
              sign={sign}
              k={k}
              game={game}
              isWatched={sign === watched}
            />
          ),
      )}
      <Hero game={game} {...EYES} dy={bob(t)} size={44} />
      {thrown ? (
        <Sprite {...EYES} dx={22} dy={bob(t)} size={26} deg={45}>
          {thrown}
        </Sprite>
      ) : (
        <g transform={`${placed(EYES.x, EYES.y)}${moved(0, bob(t) - 8)}`} pointerEvents="none">
          <rect
            x={-17}
            y={-5}
            width={34}
            height={10}
            rx={5}
            fill="#ef4444"
            stroke="#fff"
            strokeWidth={1.5}
            opacity={scene.isGazing ? 1 : 0.75}
          />
        </g>
      )}
      <Overheat level={scene.overheat} />
    </>
  );
}

export const GazeMechanic = powerView(gaze, { Scene, cursor: "crosshair" });
