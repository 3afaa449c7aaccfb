import { apiRequest, wasJudged } from "./api.ts";
import { inTime } from "./inTime.ts";
import { lateAddress } from "./lateAddress.ts";
import { newKey } from "./requestKeys.ts";
import { childName } from "./session.ts";
import { readJson, writeJson } from "./storage.ts";

export interface GameLevel {
  level: number;
  best: number;
  plays: number;
}

/** A finished game that the back-end has not confirmed yet. */
interface GameResult {
  /** The back-end counts it once by this. */
  id: string;
  game: string;
  score: number;
  levelUp: boolean;
  /** When it was played; older versions did not say. */
  at?: number;
}

const pathOf = (game: string) => `/kid/activity-level/${encodeURIComponent(game)}`;

const readResults = (kid: string) => readJson<GameResult[]>("local", `game_results_${kid}`) ?? [];
const writeResults = (kid: string, results: GameResult[]) =>
  writeJson("local", `game_results_${kid}`, results);

/** The levels as the back-end last told them. */
const readLevels = (kid: string) =>
  new Map<string, GameLevel>(Object.entries(readJson("local", `game_levels_${kid}`) ?? {}));

function keepLevel(kid: string, game: string, reply: Partial<GameLevel>): void {
  const { level, best, plays } = reply;
  const told = { level: level || 1, best: best || 0, plays: plays || 0 };
  const levels = readLevels(kid).set(game, told);
  writeJson("local", `game_levels_${kid}`, Object.fromEntries(levels));
}

/** A game's level: what the back-end has told, and on top what it has not heard yet. */
export function gameLevel(game: string): GameLevel {
  const kid = childName();
  return readResults(kid)
    .filter((result) => result.game === game)
    .reduce(
      ({ level, best, plays }, { score, levelUp }) => ({
        level: levelUp ? level + 1 : level,
        best: Math.max(best, score),
        plays: plays + 1,
      }),
      readLevels(kid).get(game) ?? { level: 1, best: 0, plays: 0 },
    );
}

/** Asks the back-end for a game's level. Without a reply the device's stays. */
export async function pullGameLevel(game: string): Promise<void> {
  const kid = childName();
  try {
    keepLevel(kid, game, await apiRequest("GET", pathOf(game)));
  } catch {
    // The device knows the level well enough.
  }
}

async function send(
  kid: string,
  { id, game, score, levelUp, at = Date.now() }: GameResult,
): Promise<void> {
  const body = { score, levelUp };
  try {
    const reply = apiRequest("POST", lateAddress(pathOf(game), at), body, {
      "Idempotency-Key": id,
    });
    keepLevel(kid, game, await inTime(reply));
  } catch (error) {
    if (!wasJudged(error)) throw error;
  }
  const others = readResults(kid).filter((result) => result.id !== id);
  writeResults(kid, others);
}

/** Keeps a finished game and tells the back-end, now or when there is a network again. Never fails. */
export async function recordGame(game: string, score: number, levelUp: boolean): Promise<void> {
  const kid = childName();
  const result = { id: newKey(), game, score, levelUp, at: Date.now() };
  writeResults(kid, [...readResults(kid), result]);
  await send(kid, result).catch(() => {});
}

/** Sends the signed-in child's games that no reply has come for. Never fails. */
export async function sendGameResults(): Promise<void> {
  const kid = childName();
  for (const result of readResults(kid)) {
    try {
      if (childName() === kid) await send(kid, result);
    } catch {
      return;
    }
  }
}
