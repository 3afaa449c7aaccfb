import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { LABEL, type OrbitScene, orbit, PLANET, SLOT, type Star } from "./orbit.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<OrbitScene>;

const FIVE = Array.from({ length: 10 }, (_, i) => {
  const [r, angle] = [i % 2 ? 15 : 31, (i * Math.PI) / 5 - Math.PI / 2];
  return `${(r * Math.cos(angle)).toFixed(1)} ${(r * Math.sin(angle)).toFixed(1)}`;
}).join("L");

const StarShape = memo(function StarShape({ fill }: { fill: string }) {
  return <path d={`M${FIVE}Z`} fill={fill} stroke="#fff" strokeWidth={3} strokeLinejoin="round" />;
});

function StarView({ star, game }: { star: Star; game: Props["game"] }) {
  const { x, y, vx, state, k, o } = star;
  const { theme, t, scene } = game;
  const isHeld = state === "held";
  const drag = isHeld ? 0.3 * (scene.finger.x - x) : 0;
  const flies = state === "flies" || state === "called";
  const deg = flies ? clamp(0.025 * vx, -22, 22) : clamp(drag, -16, 16);
  return (
    <g transform={placed(x, y)}>
      <g
        transform={`${moved(0, -24, flies ? 700 * t : 20 * wave(t + k, 0.3))}scale(${isHeld ? 1.15 : 0.95})`}
      >
        <StarShape fill={isHeld ? "#fde047" : theme.accent} />
      </g>
      <Sprite dy={-23} size={19}>
        {itemOf(game, k)}
      </Sprite>
      <Chip dx={0} dy={6} text={o} {...LABEL} {...wordLook(game, star, isHeld)} deg={deg} />
    </g>
  );
}

const POINTS = [
  [-84, 10],
  [-44, -16],
  [44, -14],
  [86, 8],
] as const;

/** A star of it is lit for each right answer in a row; the gap in the middle waits for the next. */
function Constellation({ game }: { game: Props["game"] }) {
  const { scene, theme, t, streak } = game;
  const { docked } = scene;
  const glow = Math.min(1, docked?.glow ?? 0);
  return (
    <g transform={placed(SLOT.x, SLOT.y)}>
      <path
        d="M-84 10L-44 -16L-24 -4M24 -4L44 -14L86 8"
        fill="none"
        stroke="#fff"
        strokeWidth={2 + 3 * glow}
        strokeDasharray={glow > 0 ? undefined : "3 7"}
        strokeLinecap="round"
      />
      {POINTS.map(([x, y], k) => (
        <g key={x} transform={moved(x, y)}>
          <g transform={`scale(${(k < streak ? 0.42 + wave(t + k, 1, 0.04) : 0.26).toFixed(2)})`}>
            <StarShape fill={k < streak ? "#fde047" : "#94a3b8"} />
          </g>
        </g>
      ))}
      {glow > 0 && <circle r={30 + 40 * (1 - glow)} fill="#fde047" opacity={0.6 * glow} />}
      <circle r={26} fill="#0f172a" opacity={0.35} />
      <circle
        r={26 + wave(t, 1.2, 1.5)}
        fill="none"
        stroke={theme.accent}
        strokeWidth={4}
        strokeDasharray="9 7"
      />
      {docked && (
        <g transform={`scale(${(0.8 + 0.25 * glow).toFixed(2)})`}>
          <StarShape fill="#fde047" />
          <Sprite size={22}>{itemOf(game, docked.k)}</Sprite>
        </g>
      )}
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { ring, comet, stars } = scene;
  return (
    <>
      <Constellation game={game} />
      <g transform={placed(PLANET.x, PLANET.y)}>
        <ellipse
          rx={pointsAcross(ring.w)}
          ry={pointsDown(ring.h)}
          fill="#0f172a"
          fillOpacity={0.18}
          stroke="#fff"
          strokeWidth={2.5}
          strokeDasharray="4 8"
        />
        <circle r={27} fill={theme.accent} stroke="#fff" strokeWidth={3} />
        <path
          d="M-25 -8Q0 2 25 -10M-24 9Q0 19 24 7"
          stroke="#fff"
          strokeWidth={4}
          opacity={0.5}
          fill="none"
        />
      </g>
      <Hero game={game} {...PLANET} size={36} dy={-36 + wave(t, 1.2, 1.5)} />
      {comet && (
        <g transform={placed(comet.x, comet.y)}>
          <path d="M0 -9L-70 0L0 9Z" fill="#fff" opacity={0.6} />
          <circle r={11} fill="#e0f2fe" stroke="#38bdf8" strokeWidth={3} />
        </g>
      )}
      {stars
        .toSorted((one, other) => Number(one.state === "held") - Number(other.state === "held"))
        .map((star) => (
          <StarView key={`${round}-${star.k}`} star={star} game={game} />
        ))}
    </>
  );
}

export const OrbitMechanic = powerView(orbit, { Scene, cursor: "grab" });
