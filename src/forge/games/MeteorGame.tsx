import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, seenAt, shown } from "../../arcade/kit/shape.ts";
import { lerp } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  CALLER,
  CRATER,
  FALLS,
  heightOf,
  LABEL,
  type MeteorScene,
  meteor,
  type Plate,
  TRACKS,
  WORD_UP,
} from "./meteor.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<MeteorScene>;

/** A sledge with its answer. */
function PlateView({ plate, game }: { plate: Plate; game: Props["game"] }) {
  const { x, track, room, way, o, k, struck } = plate;
  const since = struck ?? 0;
  const { h } = fitLabel(String(o), LABEL);
  const half = pointsAcross(room.w) / 2;
  return (
    <g
      transform={`${placed(x, TRACKS[track]!)}${moved(0, 700 * since ** 2 - 320 * since, -way * 260 * since)}`}
      opacity={Math.max(0, 1 - 1.6 * since)}
    >
      <ellipse cy={5} rx={half} ry={5} fill="#0f172a" opacity={0.25} />
      <path
        d={`M${-half} -6H${half}L${half - 8} 4H${8 - half}Z`}
        fill={game.theme.accent}
        stroke="#fff"
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Sprite dx={way * (half - 14)} dy={-h - 16} size={20} flip={way < 0}>
        {itemOf(game, k)}
      </Sprite>
      <Chip
        dx={0}
        dy={-h / 2 - 7}
        text={o}
        {...LABEL}
        {...wordLook(game, plate, struck !== null)}
        corner={9}
      />
    </g>
  );
}

function Crater({ x, track, t }: MeteorScene["craters"][number]) {
  return (
    <g transform={placed(x, TRACKS[track]!)} opacity={1 - t / CRATER}>
      <ellipse cy={3} rx={34} ry={9} fill="#431407" />
      <ellipse cy={3} rx={22} ry={5} fill="#fb923c" opacity={Math.max(0, 1 - 2 * t)} />
      <circle
        cy={-14}
        r={20 + 90 * t}
        fill="none"
        stroke="#fff"
        strokeWidth={Math.max(0, 8 - 16 * t)}
      />
    </g>
  );
}

/** A ball of rock that drags its fire behind it. */
function Falling({ x, track, t, thrown }: MeteorScene["strikes"][number] & { thrown?: string }) {
  const share = (t / FALLS) ** 2;
  const to = seenAt({ x, y: heightOf(track) });
  const from = { x: to.x + (to.x < shown.w / 2 ? 90 : -90), y: -60 };
  const at = { x: lerp(from.x, to.x, share), y: lerp(from.y, to.y, share) };
  const deg = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  return (
    <OnScreen>
      <ellipse cx={to.x} cy={to.y + WORD_UP} rx={8 + 26 * share} ry={3 + 5 * share} opacity={0.4} />
      {thrown ? (
        <Sprite dx={at.x} dy={at.y} size={38}>
          {thrown}
        </Sprite>
      ) : (
        <g transform={moved(at.x, at.y, deg)} strokeLinejoin="round">
          <path d="M0 -20L-96 -4L-70 0L-110 9L0 20Z" fill="#fb923c" opacity={0.85} />
          <path d="M0 -13L-62 -1L0 13Z" fill="#fde047" />
          <circle r={20} fill="#78350f" stroke="#431407" strokeWidth={3} />
          <circle cx={5} cy={-7} r={5} fill="#451a03" />
          <circle cx={-6} cy={5} r={4} fill="#451a03" />
        </g>
      )}
    </OnScreen>
  );
}

/** Light from the caller's hand down to where a meteor would strike: it can be seen above a finger. */
function Mark({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { mark, isAiming, cool } = scene;
  if (!isAiming) return null;
  const { x, y } = seenAt({ x: mark.x, y: TRACKS[mark.track]! });
  const wide = 34 + wave(t, 3, 3);
  return (
    <OnScreen>
      <g opacity={cool > 0 ? 0.35 : 1} transform={moved(x, y)}>
        <path d={`M-8 ${-y - 20}H8L${wide} 0H${-wide}Z`} fill="#fde047" opacity={0.35} />
        <ellipse
          rx={wide + 8}
          ry={12}
          fill={theme.accent}
          fillOpacity={0.4}
          stroke="#fff"
          strokeWidth={4}
        />
        <path
          d="M-13 -92H13L0 -74Z"
          transform={moved(0, wave(t, 2, 3))}
          fill={theme.accent}
          stroke="#fff"
          strokeWidth={3}
          strokeLinejoin="round"
        />
      </g>
    </OnScreen>
  );
}

const Cloud = memo(function Cloud() {
  return (
    <path
      d="M-40 8C-54 8 -54 -10 -38 -10C-36 -24 -14 -26 -8 -14C0 -26 22 -24 24 -10C42 -14 50 8 34 8Z"
      fill="#fff"
      opacity={0.92}
    />
  );
});

function Scene({ game }: Props) {
  const { scene, t, round } = game;
  const { plates, strikes, craters, isAiming } = scene;
  return (
    <>
      {TRACKS.map((y) => (
        <g key={y} transform={placed(0, y)}>
          <path d={`M0 6H${pointsAcross(480)}`} stroke="#0f172a" strokeWidth={7} opacity={0.25} />
          <path d={`M0 5H${pointsAcross(480)}`} stroke="#fff" strokeWidth={3} />
        </g>
      ))}
      <Mark game={game} />
      {craters.map((crater) => (
        <Crater key={crater.x} {...crater} />
      ))}
      {plates.map((plate) => (
        <PlateView key={`${round}-${plate.k}`} plate={plate} game={game} />
      ))}
      <g transform={placed(CALLER.x, CALLER.y)}>
        <g transform={moved(0, 30 + wave(t, 0.8, 3))}>
          <Cloud />
        </g>
      </g>
      <Hero
        game={game}
        {...CALLER}
        size={46}
        dy={wave(t, 0.8, 4)}
        deg={isAiming ? wave(t, 6, 4) : 0}
      />
      {isAiming && (
        <Sprite x={CALLER.x} y={CALLER.y} dx={24} dy={-18 + wave(t, 3, 2)} size={22}>
          {game.theme.thrown ?? "☄️"}
        </Sprite>
      )}
      {strikes.map((strike) => (
        <Falling key={strike.x} {...strike} thrown={game.theme.thrown} />
      ))}
    </>
  );
}

export const MeteorMechanic = powerView(meteor, {
  Scene,
  cursor: "crosshair",
  framing: { sky: 30 },
});
