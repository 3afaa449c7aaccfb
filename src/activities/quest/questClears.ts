import { ownKey } from "../../core/ownKey.ts";
import { postDone } from "../../core/progress.ts";
import { readJson, writeJson, writeText } from "../../core/storage.ts";
import type { Cleared } from "./questLands.ts";

const clearedKey = () => ownKey("zq_quest_cleared");

/** The better stars of both for every stage. */
function withBetter(cleared: Cleared, more: Cleared): Cleared {
  const better = { ...cleared };
  for (const [key, stars] of Object.entries(more)) better[key] = Math.max(better[key] ?? 0, stars);
  return better;
}

/** The stages that the child has cleared, as far as this device knows: the map needs no network. */
export const knownClears = () => readJson<Cleared>("local", clearedKey()) ?? {};

/** Keeps what was cleared, here or elsewhere. Gives all that is known now. */
export function addClears(more: Cleared): Cleared {
  const cleared = withBetter(knownClears(), more);
  writeJson("local", clearedKey(), cleared);
  return cleared;
}

/** Keeps a cleared stage and has it counted, now or when the network is back. */
export function clearStage(stageKey: string, stars: number): void {
  addClears({ [stageKey]: stars });
  postDone("/kid/quest/clear", { stageKey, stars }).catch(() => {});
}

/** Older versions sent nothing by themselves. */
export function clearOldStages(): void {
  const key = ownKey("zq_quest_unsent");
  const old = readJson<Cleared>("local", key) ?? {};
  for (const [stageKey, stars] of Object.entries(old)) clearStage(stageKey, stars);
  writeText("local", key, null);
}
