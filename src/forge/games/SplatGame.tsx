import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { seenAt } from "../../arcade/kit/shape.ts";
import { placesIn } from "./choosing.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  aimOf,
  COOL,
  LABEL,
  muzzle,
  PAINTER,
  POD,
  type Pod,
  paintOf,
  podAt,
  podInReach,
  type SplatScene,
  splat,
} from "./splat.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<SplatScene>;

const SPLASH =
  "M-30 -4C-40 -16 -26 -26 -16 -21C-12 -36 6 -33 7 -23C18 -34 32 -24 26 -12C40 -10 40 6 28 8C32 22 14 30 6 21C0 34 -18 30 -18 19C-32 24 -40 8 -30 -4Z";

function PodView({ pod, k, game }: { pod: Pod; k: number; game: Props["game"] }) {
  const { scene, theme, t } = game;
  const isAimedAt = game.open && podInReach(game) === pod;
  const { paint, drip } = pod;
  const at = podAt(scene, pod);
  return (
    <g transform={moved(at.x, at.y)}>
      <circle
        r={POD - 2}
        fill="#fff"
        fillOpacity={0.85}
        stroke={isAimedAt ? theme.accent : "#94a3b8"}
        strokeWidth={isAimedAt ? 5 : 2.5}
      />
      <Sprite dy={-27} size={20}>
        {itemOf(game, k)}
      </Sprite>
      {paint && (
        <g stroke={paint} strokeLinecap="round">
          <path d={SPLASH} fill={paint} stroke="#fff" strokeWidth={2} />
          {[-14, 1, 15].map((x, i) => (
            <path key={x} d={`M${x} 16V${16 + drip * (16 + 7 * (i % 2))}`} strokeWidth={7} />
          ))}
        </g>
      )}
      <Chip
        dx={0}
        dy={0}
        text={pod.o}
        {...LABEL}
        {...wordLook(game, pod, isAimedAt)}
        opacity={paint && !pod.correct ? 0.5 : undefined}
        deg={wave(t + k, 0.5, 3)}
      />
    </g>
  );
}

/** Drawn once: what turns is the group around it. */
const Spokes = memo(function Spokes({ n, accent }: { n: number; accent: string }) {
  return (
    <>
      <circle r={100} fill="#0f172a" opacity={0.22} />
      <circle r={100} fill="none" stroke="#fff" strokeWidth={9} />
      <circle r={100} fill="none" stroke={accent} strokeWidth={4} />
      {Array.from({ length: n }, (_, k) => (
        <path
          key={k}
          d="M0 0H100"
          transform={`rotate(${(360 * k) / n})`}
          stroke="#fff"
          strokeWidth={6}
        />
      ))}
    </>
  );
});

function Gun({ game }: { game: Props["game"] }) {
  const { scene, theme } = game;
  const from = seenAt(muzzle());
  const to = seenAt(aimOf(scene));
  const deg = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  const sinceShot = COOL - scene.cool;
  const recoil = Math.max(0, 1 - 4 * sinceShot);
  return (
    <OnScreen>
      <path
        d={`M${from.x.toFixed(1)} ${from.y.toFixed(1)}L${to.x.toFixed(1)} ${to.y.toFixed(1)}`}
        stroke="#fff"
        strokeWidth={2.5}
        strokeDasharray="2 9"
        strokeLinecap="round"
        opacity={0.8}
      />
      <g transform={moved(from.x, from.y, deg)}>
        <g transform={moved(-9 * recoil, 0)} stroke="#0f172a" strokeWidth={2}>
          <circle cx={-4} cy={-10} r={9} fill={paintOf(game)} />
          <rect x={-14} y={-6} width={34} height={12} rx={5} fill={theme.accent} />
          <rect x={18} y={-8} width={7} height={16} rx={3} fill="#fff" />
        </g>
        {scene.cool > 0 && sinceShot < 0.14 && <circle cx={32} r={11} fill="#fff" opacity={0.8} />}
      </g>
    </OnScreen>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { hub, rim, angle, pods, blobs } = scene;
  const aim = aimOf(scene);
  const turned = `scale(${(rim.w / 100).toFixed(3)} ${(rim.h / 100).toFixed(3)})rotate(${((angle * 180) / Math.PI).toFixed(1)})`;
  return (
    <>
      <g transform={placed(hub.x, hub.y)}>
        <g transform={turned}>
          <Spokes n={placesIn(game)} accent={theme.accent} />
        </g>
        <circle r={17} fill="#fff" stroke={theme.accent} strokeWidth={4} />
        <Sprite size={22} deg={(angle * 180) / Math.PI}>
          {theme.obstacle}
        </Sprite>
      </g>
      <g transform={placed(aim.x, aim.y)} pointerEvents="none">
        <circle
          r={36 + wave(t, 2, 2.5)}
          fill="none"
          stroke={theme.accent}
          strokeWidth={4}
          strokeDasharray="12 7"
        />
        <path d="M0 -46V-32M0 46V32" stroke={theme.accent} strokeWidth={4} strokeLinecap="round" />
      </g>
      <g transform={placed(hub.x, hub.y)}>
        {pods.map((pod, k) => (
          <PodView key={`${round}-${k}`} pod={pod} k={k} game={game} />
        ))}
      </g>
      <Hero game={game} {...PAINTER} dx={14} dy={wave(t, 1.3, 2)} flip />
      <Gun game={game} />
      {blobs.map(({ x, y, colour }) => (
        <g key={colour} transform={placed(x, y)}>
          <circle r={11} fill={colour} stroke="#fff" strokeWidth={2} />
          {theme.thrown ? (
            <Sprite size={20}>{theme.thrown}</Sprite>
          ) : (
            <circle cx={-3} cy={-4} r={3} fill="#fff" />
          )}
        </g>
      ))}
    </>
  );
}

export const SplatMechanic = powerView(splat, { Scene, cursor: "crosshair" });
