import { memo } from "react";
import { RIGHT_FILL, WRONG_FILL } from "../../arcade/kit/answerFills.ts";
import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  type Block,
  blockAt,
  HERO_X,
  LABEL,
  markerY,
  type PunchbagScene,
  punchbag,
  TRACK,
  WIND_UP,
} from "./punchbag.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<PunchbagScene>;

/** A boxing glove with a rocket behind it. Its knuckles are at 0. */
const Glove = memo(function Glove({ accent, burns }: { accent: string; burns: boolean }) {
  return (
    <g strokeLinejoin="round" stroke="#450a0a" strokeWidth={2}>
      {burns && <path d="M-46 -8L-78 0L-46 8Z" fill="#fbbf24" stroke="#f97316" strokeWidth={4} />}
      <path d="M-46 -9H-30V9H-46L-52 15V-15Z" fill={accent} />
      <rect x={-36} y={-12} width={10} height={24} rx={3} fill="#fff" />
      <path
        d="M-27 -12C-20 -20 -2 -19 1 -8C3 2 1 15 -10 15H-22C-27 15 -28 10 -27 6Z"
        fill="#ef4444"
      />
      <path d="M-22 -9C-16 -3 -10 -4 -8 1C-6 7 -16 8 -20 4" fill="#f87171" />
    </g>
  );
});

/** What strikes: in some places another thing than the glove. */
const Fist = ({ theme, burns }: { theme: Props["game"]["theme"]; burns: boolean }) =>
  theme.thrown ? (
    <Sprite size={34}>{theme.thrown}</Sprite>
  ) : (
    <Glove accent={theme.accent} burns={burns} />
  );

interface BlockProps {
  block: Block;
  game: Props["game"];
  isAimedAt?: boolean;
  isFlung?: true;
}

/** The face that takes the punch, and its answer behind it. */
function Face({ block, game, isAimedAt, isFlung }: BlockProps) {
  const { w, h } = fitLabel(String(block.o), LABEL);
  const high = Math.max(h, 34) + 6;
  return (
    <>
      <rect
        x={-17}
        y={-high / 2 + 4}
        width={w + 36}
        height={high}
        rx={12}
        fill="#0f172a"
        opacity={0.35}
      />
      <rect
        x={-17}
        y={-high / 2}
        width={w + 36}
        height={high}
        rx={12}
        fill={isAimedAt ? "#fde047" : game.theme.accent}
        stroke="#fff"
        strokeWidth={2.5}
      />
      <Sprite size={24}>{itemOf(game, block.k)}</Sprite>
      <Chip
        dx={16 + w / 2}
        dy={0}
        text={block.o}
        {...LABEL}
        {...wordLook(game, block)}
        {...(isFlung && { fill: block.correct ? RIGHT_FILL : WRONG_FILL })}
        corner={10}
      />
    </>
  );
}

const Track = memo(function Track({ high }: { high: number }) {
  return (
    <>
      <rect x={-7} width={14} height={high} rx={7} fill="#0f172a" opacity={0.6} />
      {[0.04, 0.25, 0.5, 0.75, 0.96].map((share) => (
        <path key={share} d={`M-4 ${share * high}H4`} stroke="#fff" strokeWidth={2} />
      ))}
    </>
  );
});

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { front, fist, windUp, kick } = scene;
  const y = markerY(scene);
  const aimedAt = fist || !game.open ? undefined : blockAt(scene, y);
  const drawn = windUp === null ? 0 : 1 - windUp / WIND_UP;
  return (
    <>
      <g transform={placed(TRACK.x, TRACK.top)}>
        <Track high={pointsDown(TRACK.bottom - TRACK.top)} />
      </g>
      {!fist && (
        <g transform={placed(HERO_X, y)}>
          <path
            d={`M44 0H${(pointsAcross(front - HERO_X) - 22).toFixed(1)}`}
            stroke="#fff"
            strokeWidth={3}
            strokeDasharray="2 10"
            strokeLinecap="round"
          />
        </g>
      )}
      {scene.flung.map((one) => (
        <g
          key={`${one.o}-${one.spin}`}
          transform={placed(one.x, one.y, one.deg)}
          opacity={Math.min(1, 3 * (0.8 - one.t))}
        >
          <Face block={one} game={game} isFlung />
        </g>
      ))}
      {scene.blocks.map((block) => (
        <g key={`${round}-${block.k}`} transform={placed(front, block.y)}>
          <Face block={block} game={game} isAimedAt={block === aimedAt} />
        </g>
      ))}
      <g transform={placed(TRACK.x, y)}>
        <rect
          x={-14}
          y={-5}
          width={28}
          height={10}
          rx={5}
          fill={theme.accent}
          stroke="#fff"
          strokeWidth={2.5}
        />
      </g>
      <Hero
        game={game}
        x={HERO_X}
        y={y}
        size={42}
        dx={-10 * drawn - 5 * kick}
        dy={wave(t, 1.3, 1)}
        deg={-14 * drawn + 10 * kick}
      />
      {fist ? (
        <g transform={placed(fist.x, fist.y)}>
          <g transform={`scale(${clamp(0.8 + (fist.x - HERO_X) / 130, 0.8, 1.35).toFixed(2)})`}>
            <Fist theme={theme} burns />
          </g>
        </g>
      ) : (
        <g transform={placed(HERO_X, y)}>
          <g transform={`translate(${(40 - 24 * drawn).toFixed(1)} 8)scale(0.8)`}>
            <Fist theme={theme} burns={drawn > 0} />
          </g>
        </g>
      )}
    </>
  );
}

export const PunchbagMechanic = powerView(punchbag, { Scene });
