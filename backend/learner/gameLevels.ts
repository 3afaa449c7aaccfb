import { type Child, childRecords } from "../core/store.ts";

interface GameLevel {
  level: number;
  best: number;
  plays: number;
}

/** By the id of the game. */
export const gameLevels = childRecords("gameLevels", (): Record<string, GameLevel> => ({}));

export function levelOf(child: Child, game: string): GameLevel {
  const all = gameLevels(child);
  return Object.hasOwn(all, game) ? (all[game] as GameLevel) : { level: 1, best: 0, plays: 0 };
}
