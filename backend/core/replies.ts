import { createHash } from "node:crypto";
import type { RegionId } from "../../src/core/region.ts";
import { Refusal } from "./http.ts";
import { type Child, giveOut, type Store } from "./store.ts";

/** A request that a child's device may send again, as long as it likes: it must not count twice. */
interface KeyedRequest {
  region: RegionId;
  child: Child;
  key: string;
}

/** Nobody but the child finds it, and it takes a few bytes, for it is kept for good. */
function numberOf({ region, child, key }: KeyedRequest): bigint {
  const print = createHash("sha256").update(JSON.stringify([region, child.id, key]));
  return print.digest().readBigInt64BE();
}

/** What was replied to an earlier request with this key. */
export function replyTo(store: Store, request: KeyedRequest): { reply: unknown } | null {
  const text = store.replyTo(numberOf(request));
  return text === undefined ? null : { reply: JSON.parse(text) };
}

export function keepReply(store: Store, request: KeyedRequest, reply: unknown, now: number): void {
  store.keepReply(numberOf(request), { at: now, text: JSON.stringify(reply) });
}

const PERIOD_MS = 6 * 3_600_000;
/** A request every four seconds, for hours: no child does that, and a program must not fill the disk. */
const MOST_IN_A_PERIOD = 5000;

const counts = new WeakMap<Child, { period: number; requests: number }>();

/** To be called before a request with a key is carried out: its reply must find room. */
export function needRoomForReply(child: Child, now: number): void {
  const period = Math.floor(now / PERIOD_MS);
  const known = counts.get(child);
  const count = known?.period === period ? known : { period, requests: 0 };
  counts.set(child, count);
  if (count.requests >= MOST_IN_A_PERIOD) {
    throw new Refusal(429, "That was a lot! Take a break, then go on.");
  }
  count.requests += 1;
}

const OLD_RECORD = "receivedKeys";

/** Older versions kept replies among a child's records: one for every period, or one for all. */
export function takeOverReplies(store: Store, region: RegionId, now: number): void {
  for (const child of Object.values(store.region(region).children)) {
    for (const name of Object.keys(child.data).filter((name) => name.startsWith(OLD_RECORD))) {
      const at = Number(name.slice(OLD_RECORD.length + 1)) * PERIOD_MS || now;
      for (const [key, reply] of Object.entries(child.data[name] as object)) {
        keepReply(store, { region, child, key }, reply, at);
      }
      delete child.data[name];
      giveOut(child, name);
    }
  }
}
