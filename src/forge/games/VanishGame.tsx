import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import { easeOutBack } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { type Card, LABEL, PICTURE, reachOf, type VanishScene, vanish } from "./vanish.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<VanishScene>;

function CardView({ card, k, game }: { card: Card; k: number; game: Props["game"] }) {
  const { x, y, o, seen, phase } = card;
  if (seen < 0.04) return null;
  const size = 0.7 + 0.3 * easeOutBack(seen);
  return (
    <g
      transform={`${placed(x, y)}scale(${size.toFixed(2)})`}
      opacity={Math.min(1, Math.ceil(12 * seen) / 10)}
    >
      <Sprite dy={-PICTURE} size={20}>
        {itemOf(game, k)}
      </Sprite>
      <Chip
        text={o}
        {...LABEL}
        {...wordLook(game, card, game.open ? seen > 0.5 : game.scene.taken === card)}
        corner={9}
        deg={wave(game.t + phase, 0.4, 3)}
      />
    </g>
  );
}

const BRASS = "#b45309";

/** A magnifying glass, held from below. */
const Lens = memo(function Lens({ r }: { r: number }) {
  return (
    <>
      <path d={`M0 ${r}V${r + 34}`} stroke={BRASS} strokeWidth={12} strokeLinecap="round" />
      <path d={`M0 ${r + 6}V${r + 30}`} stroke="#fbbf24" strokeWidth={4} strokeLinecap="round" />
      <circle r={r} fill="#fff" fillOpacity={0.3} stroke={BRASS} strokeWidth={9} />
      <circle r={r} fill="none" stroke="#fbbf24" strokeWidth={3.5} />
      <path
        d={`M${-0.72 * r} ${-0.3 * r}A${0.78 * r} ${0.78 * r} 0 0 1 ${-0.2 * r} ${-0.75 * r}`}
        fill="none"
        stroke="#fff"
        strokeWidth={6}
        strokeLinecap="round"
        opacity={0.85}
      />
    </>
  );
});

function Scene({ game }: Props) {
  const { scene, t, round } = game;
  const { lens, goal } = scene;
  const r = reachOf(game);
  return (
    <>
      <g transform={placed(lens.x, lens.y)} pointerEvents="none">
        <g transform={moved(0, 0, Math.max(-14, Math.min(14, 0.2 * (goal.x - lens.x))))}>
          <Lens r={r} />
        </g>
      </g>
      <Hero
        game={game}
        x={lens.x + unitsAcross(20)}
        y={lens.y + unitsDown(r + 28)}
        dy={wave(t, 1.2, 2)}
        size={32}
      />
      {scene.cards.map((card, k) => (
        <CardView key={`${round}-${k}`} card={card} k={k} game={game} />
      ))}
    </>
  );
}

export const VanishMechanic = powerView(vanish, { Scene, cursor: "grab" });
