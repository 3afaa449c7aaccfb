import { inTime } from "../core/inTime.ts";
import { readKid, readRegion } from "../core/session.ts";
import { readJson, writeJson } from "../core/storage.ts";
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

/** Where an item goes that the database refuses: a full device often has some room left here. */
const SPARE_KEY = "unsent_work";
const readSpare = () => readJson<QueueItem[]>("local", SPARE_KEY) ?? [];

const writeSpare = (items: QueueItem[]) => writeJson("local", SPARE_KEY, items);

function dropSpare(id: string): void {
  const spare = readSpare();
  const left = spare.filter((item) => item.id !== id);
  if (left.length < spare.length) writeSpare(left);
}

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
    const isKept = writeSpare([...readSpare().filter(({ id }) => id !== item.id), item]);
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
