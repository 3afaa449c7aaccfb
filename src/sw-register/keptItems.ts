import { inTime } from "../core/inTime.ts";
import { readKid, readRegion } from "../core/session.ts";
import { keysWith, readJson, writeJson, writeText } from "../core/storage.ts";
import { putRecord, readAll, removeRecord } from "./database.ts";
import type { Owner } from "./sendItems.ts";
import type { QueueItem } from "./types.ts";

/** Whose it is what is done now. */
export const whoIsHere = (): Owner => ({ kid: readKid()?.id, region: readRegion() });

/**
 * What is being sent for the first time. It is on the device already, but nobody hears that it waits: the
 * banner would move the page under the child's finger with every answer of a game.
 */
export const firstTries = new Set<string>();

/**
 * Where an item goes that the database refuses: a full device often has some room left here. Each stands
 * by itself: in a list, one tab would write over what another has added.
 */
const SPARE = "unsent_work ";
const readSpare = () =>
  keysWith("local", SPARE).flatMap((key) => readJson<QueueItem>("local", key) ?? []);

const dropSpare = (id: string) => writeText("local", SPARE + id, null);

/** A phone may put the database to sleep: then it never says a word. */
const DATABASE_MS = 2000;

/** What lasts only as long as the page. */
export const unkept = new Set<string>();

/** Keeps what a child has done. False when it lasts only as long as the page. */
export async function keepItem(item: QueueItem): Promise<boolean> {
  unkept.delete(item.id);
  try {
    await inTime(putRecord("queue", item), DATABASE_MS);
    dropSpare(item.id);
    return true;
  } catch {
    const isKept = writeJson("local", SPARE + item.id, item);
    if (!isKept) unkept.add(item.id);
    return isKept;
  }
}

/** What cannot be removed goes out once more, under the same key. */
export async function dropItem(id: string): Promise<void> {
  dropSpare(id);
  await inTime(removeRecord("queue", id), DATABASE_MS).catch(() => {});
}

export async function readItems(): Promise<QueueItem[]> {
  const stored = await inTime(readAll<QueueItem>("queue"), DATABASE_MS).catch(() => []);
  return [...stored, ...readSpare()];
}
