import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown, seenAt } from "../../arcade/kit/shape.ts";
import { easeOutBack } from "../../core/numbers.ts";
import { Hero, inColours, itemOf, powerView } from "./frame.tsx";
import { type FreezeScene, freeze, GUN, LABEL, type Puck, RINK } from "./freeze.ts";

type Props = SceneProps<FreezeScene>;

function Rink() {
  const [w, h] = [pointsAcross(RINK.w), pointsDown(RINK.h)];
  return (
    <g transform={placed(RINK.x, RINK.y)}>
      <rect
        width={w}
        height={h}
        rx={26}
        fill="#e0f2fe"
        fillOpacity={0.7}
        stroke="#fff"
        strokeWidth={5}
      />
      <path d={`M${w / 2} 4V${h - 4}`} stroke="#f87171" strokeWidth={4} opacity={0.45} />
      <circle
        cx={w / 2}
        cy={h / 2}
        r={34}
        fill="none"
        stroke="#60a5fa"
        strokeWidth={4}
        opacity={0.5}
      />
      <path
        d={`M${0.1 * w} ${0.24 * h}l34 -15M${0.14 * w} ${0.26 * h}l22 -10M${0.78 * w} ${0.82 * h}l34 -15`}
        stroke="#fff"
        strokeWidth={4}
        strokeLinecap="round"
      />
    </g>
  );
}

/** What a camera sees, in place of the rink. */
function Finder({ t }: { t: number }) {
  const [w, h] = [pointsAcross(RINK.w), pointsDown(RINK.h)];
  const corner = "M0 34V0H34";
  return (
    <g transform={placed(RINK.x, RINK.y)} fill="none" stroke="#fff" strokeLinecap="round">
      <rect width={w} height={h} rx={12} fill="#0f172a" fillOpacity={0.14} stroke="none" />
      {[
        "translate(8 8)",
        `translate(${w - 8} 8) scale(-1 1)`,
        `translate(8 ${h - 8}) scale(1 -1)`,
        `translate(${w - 8} ${h - 8}) scale(-1 -1)`,
      ].map((at) => (
        <path key={at} d={corner} transform={at} strokeWidth={6} />
      ))}
      <path
        d={`M${w / 3} 10V${h - 10}M${(2 * w) / 3} 10V${h - 10}M10 ${h / 3}H${w - 10}M10 ${(2 * h) / 3}H${w - 10}`}
        strokeWidth={1.5}
        opacity={0.4}
      />
      <circle
        cx={w - 30}
        cy={30}
        r={6}
        fill="#ef4444"
        stroke="none"
        opacity={t % 1 < 0.6 ? 1 : 0.2}
      />
    </g>
  );
}

/** A picture of a puck, with room to write below it. */
const Photo = memo(function Photo({ half }: { half: number }) {
  return (
    <path
      d={`M${-half - 4} -46H${half + 4}V34H${-half - 4}ZM${4 - half} -38V20H${half - 4}V-38Z`}
      fill="#fff"
      fillRule="evenodd"
      stroke="#94a3b8"
      strokeWidth={1.5}
    />
  );
});

/** A block of ice around a puck and its picture, so wide to each side. */
const Ice = memo(function Ice({ half }: { half: number }) {
  return (
    <g strokeLinejoin="round" strokeLinecap="round">
      <path
        d={`M${8 - half} -46H${half - 14}L${half} -32V16L${half - 9} 26H${12 - half}L${-half} 14V-36Z`}
        fill="#bae6fd"
        fillOpacity={0.35}
        stroke="#0ea5e9"
        strokeWidth={3}
      />
      <path
        d={`M${9 - half} -26V-34L${17 - half} -39M${half - 8} 6V14L${half - 16} 19M${half - 22} -39L${half - 8} -25`}
        fill="none"
        stroke="#fff"
        strokeWidth={3.5}
      />
    </g>
  );
});

function PuckView({ puck, k, game }: { puck: Puck; k: number; game: Props["game"] }) {
  const { x, y, o, frozen, room } = puck;
  const isFrozen = frozen !== null;
  const half = pointsAcross(room.w) / 2;
  const ice = isFrozen ? easeOutBack(Math.min(1, 0.4 + 5 * frozen)) : 0;
  return (
    <g transform={placed(x, y)}>
      <ellipse cy={18} rx={half - 4} ry={6} fill="#0f172a" opacity={0.18} />
      <Sprite dy={-26} size={20}>
        {itemOf(game, k)}
      </Sprite>
      <Chip
        text={o}
        {...LABEL}
        {...inColours(game, puck)}
        {...(isFrozen && game.open && { fill: "#e0f2fe", stroke: "#7dd3fc" })}
        deg={isFrozen ? 0 : wave(game.t + k, 0.8, 4)}
      />
      {isFrozen && (
        <g transform={`scale(${ice.toFixed(2)})`}>
          {game.theme.thrown ? <Photo half={half + 10} /> : <Ice half={half + 10} />}
        </g>
      )}
    </g>
  );
}

function Beam({ beam, accent }: { beam: FreezeScene["beam"]; accent: string }) {
  if (!beam) return null;
  const [from, to] = [seenAt(GUN), seenAt(beam)];
  const line = { x1: from.x, y1: from.y - 22, x2: to.x, y2: to.y };
  return (
    <OnScreen>
      <g opacity={Math.min(1, 4 * beam.t)} strokeLinecap="round" pointerEvents="none">
        <line {...line} stroke={accent} strokeWidth={9} opacity={0.45} />
        <line {...line} stroke="#f0f9ff" strokeWidth={4} strokeDasharray="3 7" />
        <circle
          cx={to.x}
          cy={to.y}
          r={12 + 90 * (0.25 - beam.t)}
          fill="none"
          stroke="#bae6fd"
          strokeWidth={3}
        />
      </g>
    </OnScreen>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  return (
    <>
      {theme.thrown ? <Finder t={t} /> : <Rink />}
      {scene.pucks.map(
        (puck, k) => !puck.gone && <PuckView key={`${round}-${k}`} puck={puck} k={k} game={game} />,
      )}
      <Beam beam={scene.beam} accent={theme.accent} />
      <Hero game={game} {...GUN} dy={wave(t, 1.3, 2) + 4 * scene.kick} />
    </>
  );
}

export const FreezeMechanic = powerView(freeze, { Scene, cursor: "crosshair" });
