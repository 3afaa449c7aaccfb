import { ownKey } from "../core/ownKey.ts";
import { readText, writeText } from "../core/storage.ts";

/** The signed-in child's best score in a game on this device; 0 without one. */
export function readBest(key: string): number {
  return Math.max(0, Number(readText("local", ownKey(key))) || 0);
}

/** Another tab may have a better one by now. */
export function keepBest(key: string, score: number): void {
  writeText("local", ownKey(key), String(Math.max(score, readBest(key))));
}
