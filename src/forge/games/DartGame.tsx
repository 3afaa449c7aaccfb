import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { Missed } from "../../arcade/kit/Missed.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { shown } from "../../arcade/kit/shape.ts";
import {
  angleOf,
  boardRadius,
  type DartScene,
  dart,
  LABEL,
  labelsOn,
  sectorAtTop,
  THROWER,
} from "./dart.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<DartScene>;

function wedge(r: number, k: number, n: number): string {
  const at = (turn: number) => {
    const angle = (2 * Math.PI * turn) / n;
    return `${(r * Math.cos(angle)).toFixed(1)} ${(r * Math.sin(angle)).toFixed(1)}`;
  };
  return `M0 0L${at(k)}A${r} ${r} 0 ${n < 2 ? 1 : 0} 1 ${at(k + 0.999)}Z`;
}

interface BoardProps {
  r: number;
  n: number;
  accent: string;
  colours: string[];
}

/** Drawn once: what turns is the group around it. */
const Board = memo(function Board({ r, n, accent, colours }: BoardProps) {
  return (
    <>
      <circle r={r + 8} fill="#0f172a" opacity={0.55} />
      <circle r={r + 8} fill="none" stroke={accent} strokeWidth={3} />
      <g stroke="#fff" strokeWidth={3}>
        {Array.from({ length: n }, (_, k) => (
          <path key={k} d={wedge(r, k, n)} fill={colours[k % (n % 2 ? 3 : 2)]} />
        ))}
      </g>
      <circle r={0.3 * r} fill="none" stroke="#fff" strokeWidth={2} opacity={0.6} />
      <circle r={0.8 * r} fill="none" stroke="#fff" strokeWidth={2} opacity={0.6} />
    </>
  );
});

function Answers({ game }: { game: Props["game"] }) {
  const { scene, t } = game;
  const r = boardRadius();
  const atTop = sectorAtTop(scene);
  return labelsOn(scene).map((label, k) => {
    const answer = scene.sectors[k];
    if (!label || !answer) return null;
    const angle = angleOf(scene, k);
    return (
      <g key={k}>
        <Sprite dx={0.88 * r * Math.cos(angle)} dy={0.88 * r * Math.sin(angle)} size={14}>
          {itemOf(game, k)}
        </Sprite>
        <Chip
          dx={label.x}
          dy={label.y}
          text={answer.o}
          {...LABEL}
          {...wordLook(game, answer, k === atTop)}
          deg={wave(t + k, 0.5, 3)}
        />
      </g>
    );
  });
}

function DartView({ game }: { game: Props["game"] }) {
  const { dart } = game.scene;
  if (!dart) return null;
  const since = dart.stuck ?? 0;
  // It flies away from the child, and leaves the word below it to be read.
  const size = 0.3 + (0.9 * dart.y) / THROWER.y;
  const wobble = dart.stuck === null ? 0 : 16 * Math.max(0, 1 - 2.2 * since) * Math.sin(56 * since);
  return (
    <g
      transform={`${placed(dart.x, dart.y, wobble)}scale(${size.toFixed(2)})`}
      strokeLinecap="round"
      strokeLinejoin="round"
      pointerEvents="none"
    >
      {game.theme.thrown ? (
        <Sprite dy={16} size={40}>
          {game.theme.thrown}
        </Sprite>
      ) : (
        <>
          <path d="M0 -4V44M-10 50L0 36L10 50" stroke="#0f172a" strokeWidth={10} fill="none" />
          <path d="M0 -4V12" stroke="#e2e8f0" strokeWidth={4} />
          <path d="M0 12V42" stroke={game.theme.accent} strokeWidth={6.5} />
          <path d="M-10 50L0 36L10 50M0 38V48" stroke="#fff" strokeWidth={5} fill="none" />
        </>
      )}
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t } = game;
  const { board, sectors, threwAt } = scene;
  const r = boardRadius();
  const stuck = scene.dart?.stuck ?? null;
  const jolt = stuck === null ? 0 : 12 * Math.exp(-9 * stuck) * Math.cos(26 * stuck);
  const turned = `rotate(${((scene.angle * 180) / Math.PI).toFixed(1)})`;
  return (
    <>
      <g transform={`${placed(board.x, board.y)}${moved(0, -jolt)}`}>
        <g transform={turned}>
          <Board r={r} n={sectors.length} accent={theme.accent} colours={theme.burst} />
        </g>
        <Answers game={game} />
        <circle r={7} fill={theme.accent} />
        <path
          d={`M-12 ${-r - 26}H12L0 ${-r - 4}Z`}
          fill={theme.accent}
          stroke="#fff"
          strokeWidth={2.5}
          strokeLinejoin="round"
        />
      </g>
      <DartView game={game} />
      <Hero
        game={game}
        {...THROWER}
        dy={wave(t, 1.3, 2.5)}
        pose={scene.dart ? "hop" : "idle"}
        since={scene.dart ? Math.min(1, 3 * (t - threwAt)) : t}
      />
      {!scene.dart && (
        <g transform={placed(THROWER.x, THROWER.y)}>
          <circle
            cy={-26}
            r={5 + wave(t, 2, 1.5)}
            fill="none"
            stroke={theme.accent}
            strokeWidth={3}
          />
        </g>
      )}
    </>
  );
}

/** Beside the pointer, where the board is as high as the screen. */
const Front = ({ game }: Props) => <Missed game={game} across={shown.w > shown.h ? 0.17 : 0.5} />;

export const DartMechanic = powerView(dart, {
  Scene,
  Front,
  cursor: "crosshair",
  framing: { sky: 30 },
});
