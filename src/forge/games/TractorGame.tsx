import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { seenAt } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { inColours, itemOf, powerView } from "./frame.tsx";
import {
  LABEL,
  ROCK_UP,
  type Rock,
  SAUCER,
  type TractorScene,
  tractor,
  WORD_DOWN,
} from "./tractor.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<TractorScene>;

const Stone = memo(function Stone({ item }: { item: string }) {
  return (
    <>
      <path
        d="M-19 -4L-12 -17L3 -20L17 -12L20 3L11 16L-6 19L-18 10Z"
        fill="#78716c"
        stroke="#292524"
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <path
        d="M-13 8q4 5 9 3M9 -14q5 2 6 7"
        fill="none"
        stroke="#d6d3d1"
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <Sprite size={20}>{item}</Sprite>
    </>
  );
});

interface RockProps {
  rock: Rock;
  k: number;
  game: Props["game"];
}

function RockView({ rock, k, game }: RockProps) {
  const { scene, theme, t } = game;
  const { x, y, o, angle } = rock;
  const isHeld = scene.held === rock;
  return (
    <g transform={`${placed(x, y)}${moved(isHeld ? wave(t, 15, 1.6) : 0, 0)}`}>
      <g transform={moved(0, -ROCK_UP, angle)}>
        {theme.thrown ? (
          <Sprite size={36}>{itemOf(game, k)}</Sprite>
        ) : (
          <Stone item={itemOf(game, k)} />
        )}
      </g>
      <Chip
        dy={WORD_DOWN}
        text={o}
        {...LABEL}
        {...inColours(game, rock)}
        stroke={isHeld ? theme.accent : undefined}
      />
    </g>
  );
}

const Well = ({ x, y, t }: { x: number; y: number; t: number }) => (
  <g transform={placed(x, y, (120 * t) % 360)} opacity={0.6}>
    <circle
      r={30}
      fill="#312e81"
      opacity={0.5}
      stroke="#a5b4fc"
      strokeWidth={3}
      strokeDasharray="7 8"
    />
    <Sprite size={34}>🌀</Sprite>
  </g>
);

/** Three lines that pull tight. */
function Beam({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  if (!scene.held) return null;
  const [from, to] = [seenAt(SAUCER), seenAt(scene.held)];
  return (
    <OnScreen>
      <g pointerEvents="none" strokeLinecap="round">
        <path
          d={`M${from.x - 8} ${from.y - 12}L${to.x - 26} ${to.y}H${to.x + 26}L${from.x + 8} ${from.y - 12}Z`}
          fill={theme.accent}
          opacity={0.28 + wave(t, 6, 0.08)}
        />
        {[-1, 0, 1].map((side) => (
          <line
            key={side}
            x1={from.x + 8 * side}
            y1={from.y - 12}
            x2={to.x + 24 * side}
            y2={to.y}
            stroke={side === 0 ? "#fff" : theme.accent}
            strokeWidth={4}
            strokeDasharray="9 8"
            strokeDashoffset={(130 * t) % 17}
          />
        ))}
      </g>
    </OnScreen>
  );
}

const RING = 38;

/** The saucer's rim, before the pilot. */
const Rim = memo(function Rim({ accent }: { accent: string }) {
  return (
    <>
      <ellipse cy={17} rx={31} ry={10} fill="#e2e8f0" stroke="#475569" strokeWidth={2.5} />
      <ellipse cy={13} rx={22} ry={4.5} fill="#94a3b8" />
      <g fill={accent} stroke="#fff" strokeWidth={1}>
        <circle cx={-20} cy={19} r={3} />
        <circle cy={23} r={3} />
        <circle cx={20} cy={19} r={3} />
      </g>
    </>
  );
});

function Timer({ share }: { share: number }) {
  const length = 2 * Math.PI * RING;
  return (
    <g transform={placed(SAUCER.x, SAUCER.y)} pointerEvents="none">
      <circle
        r={RING}
        fill="#0f172a"
        fillOpacity={0.35}
        stroke="#fff"
        strokeOpacity={0.5}
        strokeWidth={6}
      />
      <circle
        r={RING}
        fill="none"
        stroke={share < 0.3 ? "#ef4444" : "#22c55e"}
        strokeWidth={6}
        strokeLinecap="round"
        strokeDasharray={`${(clamp(share, 0, 1) * length).toFixed(0)} ${length}`}
        transform="rotate(-90)"
      />
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { held, rocks, dip } = scene;
  const home = rocks.find((rock) => rock.home);
  const down = wave(t, 1.1, 2) + 9 * Math.sin(Math.PI * dip);
  // It hangs on to what it pulls.
  const lean = held ? clamp((held.x - SAUCER.x) / 8, -16, 16) : 0;
  return (
    <>
      {scene.wells.map((well, i) => (
        <Well key={i} {...well} t={t} />
      ))}
      <Timer share={scene.left / scene.most} />
      <Beam game={game} />
      {rocks.map(
        (rock, k) => !rock.home && <RockView key={`${round}-${k}`} rock={rock} k={k} game={game} />,
      )}
      <g transform={`${placed(SAUCER.x, SAUCER.y)}${moved(0, down, lean)}`} pointerEvents="none">
        {theme.thrown ? (
          <Sprite size={50}>{theme.thrown}</Sprite>
        ) : (
          <>
            <circle cy={-3} r={24} fill="#e0f2fe" opacity={0.65} />
            <Sprite dy={-5} size={36}>
              {theme.actor}
            </Sprite>
            <Rim accent={theme.accent} />
          </>
        )}
        {home && !game.open && (
          <Chip dx={0} dy={-54} text={home.o} {...LABEL} {...wordLook(game, home)} />
        )}
      </g>
    </>
  );
}

export const TractorMechanic = powerView(tractor, { Scene, cursor: "grab" });
