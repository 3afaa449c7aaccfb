import { type Random, shuffle } from "../../../core/random.ts";

const MEMORY_FACES = ["🐶", "🐱", "🦊", "🐼", "🐸", "🐵", "🦁", "🐧", "🐙", "🦄"];

export interface MemoryCard {
  id: number;
  face: string;
}

/** Two cards of each face, in the order in which they lie on the table. */
export function memoryDeck(pairs: number, random: Random = Math.random): MemoryCard[] {
  const faces = shuffle(MEMORY_FACES, random).slice(0, pairs);
  const cards = faces.flatMap((face, i) => [
    { id: 2 * i, face },
    { id: 2 * i + 1, face },
  ]);
  return shuffle(cards, random);
}

export function pairsFor(tier: number): number {
  return Math.min(9, 3 + tier);
}

export function moveLimit(pairs: number, level: number): number {
  return pairs + 6 + Math.max(0, 6 - level);
}

export interface MemoryGame {
  deck: readonly MemoryCard[];
  /** The cards that lie face up and are not matched yet: two of them are compared. */
  open: readonly MemoryCard[];
  matched: readonly MemoryCard[];
  moves: number;
}

/** The game after a tap on a card; the very same game where the tap does nothing. */
export function cardTurned(game: MemoryGame, card: MemoryCard): MemoryGame {
  const { open, matched, moves } = game;
  if (open.length === 2 || open.includes(card) || matched.includes(card)) return game;
  return { ...game, open: [...open, card], moves: moves + open.length };
}

export function isPair({ open }: MemoryGame): boolean {
  return open.length === 2 && open[0]!.face === open[1]!.face;
}

/** The game once two cards were compared: a pair stays, others turn face down. */
export function compared(game: MemoryGame): MemoryGame {
  const matched = isPair(game) ? [...game.matched, ...game.open] : game.matched;
  return { ...game, matched, open: [] };
}
