import { apiRequest } from "./api.ts";
import { postDone, waitingDeeds } from "./progress.ts";
import { childName } from "./session.ts";
import { readJson, writeJson, writeText } from "./storage.ts";

export interface GameLevel {
  level: number;
  best: number;
  plays: number;
}

interface GameResult {
  score: number;
  levelUp: boolean;
}

const pathOf = (game: string) => `/kid/activity-level/${encodeURIComponent(game)}`;

/** The levels of the signed-in child. When a reply comes, somebody else may be here. */
const levelsKey = () => `game_levels_${childName()}`;
const readLevels = (key: string) =>
  new Map<string, GameLevel>(Object.entries(readJson("local", key) ?? {}));

/** The child's level in a game, with all that they have played on this device. */
export const gameLevel = (game: string): GameLevel =>
  readLevels(levelsKey()).get(game) ?? { level: 1, best: 0, plays: 0 };

function keepLevel(key: string, game: string, told: Partial<GameLevel>): void {
  const { level, best, plays } = told;
  const known = { level: level || 1, best: best || 0, plays: plays || 0 };
  writeJson("local", key, Object.fromEntries(readLevels(key).set(game, known)));
}

const after = ({ level, best, plays }: GameLevel, { score, levelUp }: GameResult): GameLevel => ({
  level: levelUp ? level + 1 : level,
  best: Math.max(best, score),
  plays: plays + 1,
});

/** Asks the back-end for a game's level. Without a reply the device's stays. */
export async function pullGameLevel(game: string): Promise<void> {
  const key = levelsKey();
  sendOldResults();
  try {
    const {
      level = 1,
      best = 0,
      plays = 0,
    } = await apiRequest<Partial<GameLevel>>("GET", pathOf(game));
    const unheard = await waitingDeeds<GameResult>(pathOf(game));
    keepLevel(key, game, unheard.reduce(after, { level, best, plays }));
  } catch {
    // The device knows the level well enough.
  }
}

/** Counts a finished game, here and, now or later, for the back-end. Never fails. */
export async function recordGame(game: string, score: number, levelUp: boolean): Promise<void> {
  const key = levelsKey();
  const result: GameResult = { score, levelUp };
  keepLevel(key, game, after(gameLevel(game), result));
  const take = (told: Partial<GameLevel>) => keepLevel(key, game, told);
  const reply = await postDone(pathOf(game), result, take).catch(() => null);
  if (reply) take(reply);
}

/** Sends what an older version has kept back. */
function sendOldResults(): void {
  const key = `game_results_${childName()}`;
  const old = readJson<(GameResult & { game: string })[]>("local", key) ?? [];
  if (old.length === 0) return;
  for (const { game, score, levelUp } of old) void recordGame(game, score, levelUp);
  writeText("local", key, null);
}
