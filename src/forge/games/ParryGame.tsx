import { RIGHT_FILL, WRONG_FILL } from "../../arcade/kit/answerFills.ts";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown } from "../../arcade/kit/shape.ts";
import { Hero, inColours, itemOf, powerView } from "./frame.tsx";
import { GOAL, HERO_Y, LABEL, type ParryScene, parry, type Rusher, SWINGS, ZONE } from "./parry.ts";

type Props = SceneProps<ParryScene>;

function Field({ lanes, accent, t }: { lanes: number; accent: string; t: number }) {
  const w = pointsAcross(480);
  const [top, bottom, goal] = [ZONE.top, ZONE.bottom, GOAL].map(pointsDown) as [
    number,
    number,
    number,
  ];
  return (
    <g transform={placed(0, 0)} pointerEvents="none">
      {Array.from({ length: lanes - 1 }, (_, k) => (
        <path
          key={k}
          d={`M${((k + 1) * w) / lanes} 0V${goal}`}
          stroke="#fff"
          strokeWidth={3}
          strokeDasharray="6 12"
          strokeLinecap="round"
          opacity={0.5}
        />
      ))}
      <rect
        y={top}
        width={w}
        height={bottom - top}
        fill="#fff"
        opacity={0.35 + wave(t, 0.8, 0.06)}
      />
      <path
        d={`M0 ${top}H${w}M0 ${bottom}H${w}`}
        stroke={accent}
        strokeWidth={3}
        strokeDasharray="10 8"
      />
      <path d={`M0 ${goal + 5}H${w}`} stroke="#fff" strokeWidth={5} opacity={0.8} />
    </g>
  );
}

function RusherView({ one, k, game }: { one: Rusher; k: number; game: Props["game"] }) {
  const isRushing = one.late <= 0;
  return (
    <g transform={placed(one.x, one.y)}>
      {isRushing && (
        <path
          d="M-14 -40V-58M0 -44V-68M14 -40V-58"
          stroke="#fff"
          strokeWidth={4}
          strokeLinecap="round"
          opacity={0.7}
        />
      )}
      <Sprite dy={-26} size={22}>
        {itemOf(game, k)}
      </Sprite>
      <Chip
        text={one.o}
        {...LABEL}
        {...inColours(game, one)}
        deg={wave(game.t + one.phase, isRushing ? 2 : 0.6, 4)}
      />
    </g>
  );
}

/** The hero with the baton, which follows the swing. */
function Batter({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { swing, x } = scene;
  const share = swing ? 1 - swing.t / SWINGS : 0;
  const turn = swing ? -70 + 190 * share : 20 + wave(t, 1.2, 5);
  return (
    <>
      <Hero
        game={game}
        x={x}
        y={HERO_Y}
        size={38}
        dy={swing ? -16 * Math.sin(Math.PI * share) : wave(t, 1.6, 2)}
        pose={swing ? "hop" : "idle"}
        since={swing ? share : t}
      />
      <g transform={`${placed(x, HERO_Y)}${moved(14, -8, turn)}`} pointerEvents="none">
        <path d="M0 0V-34" stroke="#1e293b" strokeWidth={10} strokeLinecap="round" />
        <path d="M0 -10V-34" stroke={theme.accent} strokeWidth={6} strokeLinecap="round" />
        {swing && <circle cy={-36} r={8} fill="#fef08a" opacity={0.9} />}
      </g>
      {swing && (
        <g transform={placed(swing.x, swing.y)} pointerEvents="none">
          <path
            d="M-46 22A52 52 0 0 1 46 22"
            fill="none"
            stroke={theme.accent}
            strokeWidth={14 * (1 - share) + 2}
            strokeLinecap="round"
            opacity={1 - share}
          />
        </g>
      )}
    </>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { flying } = scene;
  return (
    <>
      <Field lanes={scene.lanes} accent={theme.accent} t={t} />
      {flying && (
        <Chip
          x={flying.x}
          y={flying.y}
          text={flying.o}
          {...LABEL}
          fill={flying.correct ? RIGHT_FILL : WRONG_FILL}
          deg={flying.turn * flying.t}
          opacity={Math.max(0, 0.85 - flying.t)}
        />
      )}
      {scene.rushers.map(
        (one, k) => !one.gone && <RusherView key={`${round}-${k}`} one={one} k={k} game={game} />,
      )}
      <Batter game={game} />
    </>
  );
}

export const ParryMechanic = powerView(parry, { Scene });
