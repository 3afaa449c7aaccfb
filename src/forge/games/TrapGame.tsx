import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { easeOutCubic, moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsDown } from "../../arcade/kit/shape.ts";
import { Hero, inColours, powerView } from "./frame.tsx";
import {
  type Ghost,
  HERO_Y,
  LABEL,
  SNAPS,
  type TrapScene,
  trap,
  visibility,
  WORD_DOWN,
} from "./trap.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<TrapScene>;

function GhostView({ ghost, k, game }: { ghost: Ghost; k: number; game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { x, y, o, glow } = ghost;
  const isCaught = scene.snap?.ghost === ghost;
  const seen = isCaught ? 1 : visibility(ghost);
  if (seen < 0.02) return null;
  // What is caught spins down into the trap.
  const share = isCaught ? Math.max(0, (scene.snap!.t / SNAPS - 0.4) / 0.6) : 0;
  if (share >= 1) return null;
  const spin = isCaught ? `${moved(0, 34 * share, 620 * share)}scale(${1 - share})` : "";
  return (
    <g transform={placed(x, y)} opacity={seen}>
      {glow > 0 && (
        <circle
          r={30 + 16 * (1 - glow)}
          fill="none"
          stroke={theme.accent}
          strokeWidth={6}
          opacity={glow}
        />
      )}
      <g transform={spin}>
        <ellipse cy={2} rx={26} ry={24} fill="#312e81" opacity={0.35} />
        <Sprite dx={wave(t + k, 0.5, 3)} dy={wave(t + k, 0.7, 3)} size={40}>
          👻
        </Sprite>
        <Chip dx={0} dy={WORD_DOWN} text={o} {...LABEL} {...inColours(game, ghost)} />
      </g>
    </g>
  );
}

/** It shoots up under the ghost, and its jaws close. Then it rattles, and tells whom it holds. */
function Trap({ game }: { game: Props["game"] }) {
  const { snap } = game.scene;
  if (!snap) return null;
  const { ghost, t } = snap;
  const share = Math.min(1, t / SNAPS);
  const rattle = share === 1 ? wave(t, 9, 5) * Math.exp(-3 * (t - SNAPS)) : 0;
  const rise = easeOutCubic(Math.min(1, 2 * share));
  const jaw = 62 * (1 - Math.max(0, (share - 0.45) / 0.55));
  const from = pointsDown(HERO_Y - ghost.y);
  const { accent } = game.theme;
  return (
    <g transform={placed(ghost.x, ghost.y)} pointerEvents="none">
      <g transform={moved(rattle, from + (WORD_DOWN + 32 - from) * rise, rattle)}>
        <path d={`M-26 -4L-56 -110H56L26 -4Z`} fill="#fef9c3" opacity={0.5 * (1 - share) + 0.1} />
        {[-1, 1].map((side) => (
          <g key={side} transform={moved(26 * side, 0, jaw * side)}>
            <path
              d={`M0 0Q${6 * side} -26 ${-22 * side} -28L${-14 * side} -18L${-24 * side} -14L${-10 * side} -6Z`}
              fill={accent}
              stroke="#fff"
              strokeWidth={2.5}
              strokeLinejoin="round"
            />
          </g>
        ))}
        <rect
          x={-34}
          y={-6}
          width={68}
          height={18}
          rx={6}
          fill="#334155"
          stroke="#fff"
          strokeWidth={2.5}
        />
        <path d="M-24 3H-8M0 3H8" stroke="#facc15" strokeWidth={5} strokeLinecap="round" />
        {share === 1 && (
          <Chip dx={0} dy={-48} text={ghost.o} {...LABEL} {...wordLook(game, ghost, true)} />
        )}
      </g>
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, t, round } = game;
  return (
    <>
      {scene.ghosts.map((ghost, k) => (
        <GhostView key={`${round}-${k}`} ghost={ghost} k={k} game={game} />
      ))}
      <Trap game={game} />
      <Hero
        game={game}
        x={scene.x}
        y={HERO_Y}
        size={36}
        dy={wave(t, 1.2, 2)}
        pose={scene.snap ? "cheer" : "idle"}
      />
    </>
  );
}

export const TrapMechanic = powerView(trap, { Scene, framing: { sky: 20 } });
