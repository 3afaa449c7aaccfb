import { useRef, useState } from "react";
import { COLORS } from "../../../core/design/tokens.ts";
import { beep } from "../../../core/media/sound.ts";
import { PlayCard } from "../cards/PlayCard.tsx";
import type { OwnDrill, PlayProps } from "../types.ts";
import { useLater } from "../useLater.ts";
import {
  cardTurned,
  compared,
  isPair,
  type MemoryCard,
  type MemoryGame,
  memoryDeck,
  moveLimit,
  pairsFor,
} from "./memoryDeck.ts";

/** Between two cards. */
const GAP = 8;

/** The pattern of a card that lies face down. */
const BACK = `repeating-linear-gradient(45deg, ${COLORS.primary} 0 8px, ${COLORS.accent} 8px 16px)`;

function MemoryPlay({ tier, level, finish }: PlayProps) {
  // The level may arrive in the middle of a game: this one keeps its deck and its limit.
  const [{ pairs, limit }] = useState(() => {
    const count = pairsFor(tier);
    return { pairs: count, limit: moveLimit(count, level) };
  });
  const [game, setGame] = useState<MemoryGame>(() => ({
    deck: memoryDeck(pairs),
    open: [],
    matched: [],
    moves: 0,
  }));
  // Two quick taps come before the view is drawn again.
  const current = useRef(game);
  const later = useLater();

  const show = (next: MemoryGame) => {
    current.current = next;
    setGame(next);
  };

  const turn = (card: MemoryCard) => {
    const before = current.current;
    const after = cardTurned(before, card);
    if (after === before) return;
    show(after);
    if (after.open.length < 2) return;
    const next = compared(after);
    if (next.matched.length === after.deck.length) {
      beep(740, 80);
      const { moves } = next;
      const result = {
        score: pairs,
        success: moves <= limit,
        headline: `${moves} moves`,
        line: `all ${pairs} pairs found · target ≤${limit}`,
      };
      // Not cleared on leaving: all pairs are found, so the game counts.
      setTimeout(() => finish(result), 350);
      return;
    }
    if (isPair(after)) beep(740, 80);
    else beep(220, 110);
    later(() => show(next), isPair(after) ? 350 : 700);
  };

  const { deck, open, matched, moves } = game;
  const columns = pairs <= 6 ? 4 : 5;
  return (
    <PlayCard left={`Moves ${moves} / ${limit}`} right={`Pairs ${matched.length / 2} / ${pairs}`}>
      <div
        style={{
          display: "flex",
          flexWrap: "wrap",
          justifyContent: "center",
          gap: GAP,
          maxWidth: 420,
          margin: "0 auto",
        }}
      >
        {deck.map((card, place) => {
          const isMatched = matched.includes(card);
          const isUp = isMatched || open.includes(card);
          return (
            <button
              key={card.id}
              type="button"
              aria-label={`Card ${place + 1}${isUp ? `: ${card.face}` : ""}`}
              aria-disabled={isUp}
              onClick={() => turn(card)}
              className={isUp ? "zq-pop" : undefined}
              style={{
                width: `calc((100% - ${GAP * (columns - 1)}px) / ${columns})`,
                aspectRatio: "1",
                padding: 0,
                border: `3px solid ${isMatched ? COLORS.success : isUp ? COLORS.dim : COLORS.accent}`,
                borderRadius: 14,
                background: isUp ? COLORS.surface : BACK,
                fontSize: "clamp(24px, 8vw, 38px)",
                lineHeight: 1,
                cursor: "pointer",
                touchAction: "manipulation",
              }}
            >
              {isUp && card.face}
            </button>
          );
        })}
      </div>
    </PlayCard>
  );
}

export const memoryMatch: OwnDrill = {
  target: ({ tier, level }) => moveLimit(pairsFor(tier), level),
  ruleSentence: ({ tier }) =>
    `Match all *${pairsFor(tier)}* pairs. Finish in {target} moves or fewer to level up!`,
  failLine: "Found them all — fewer moves to level up!",
  Play: MemoryPlay,
};
