import { wasJudged } from "../core/api.ts";
import { lateAddress } from "../core/lateAddress.ts";
import type { QueueItem } from "./types.ts";

const MINUTE = 60_000;
const LONGEST_WAIT = 30 * MINUTE;

/** What a failed request means: whether the item stays in the queue, and why it failed. */
export function classifyFailure(error: unknown): { keep: boolean; why: string } {
  const keep = !wasJudged(error);
  const status = (error as { status?: number } | null)?.status;
  if (!status || status === 408) return { keep, why: "network" };
  if (status === 401 || status === 403) return { keep, why: "auth" };
  if (status === 409) return { keep, why: "already-done" };
  if (status === 429) return { keep, why: "rate-limited" };
  return { keep, why: `${keep ? "server" : "rejected"}-${status}` };
}

/** 1, 2, 4, 8 and 16 minutes, then half an hour. */
export function retryDelay(tries: number): number {
  return Math.min(MINUTE * 2 ** Math.max(0, tries - 1), LONGEST_WAIT);
}

/** A line that has lost a request often carries the next one. A back-end in trouble needs its time. */
const SOON_MS = 5000;
const QUICK_TRIES = 3;

const waitAfter = (why: string, tries: number) => {
  if (why !== "network") return retryDelay(tries);
  return tries <= QUICK_TRIES ? SOON_MS : retryDelay(tries - QUICK_TRIES);
};

/** Who is signed in, or has done something. */
export type Owner = Pick<QueueItem, "kid" | "region">;

/** Whether a child's session may send the item: another child would get the credit otherwise. */
export function mayBeSentBy(item: Owner, { kid, region }: Owner): boolean {
  const isFromHere = !item.region || !region || item.region === region;
  return isFromHere && (!item.kid || item.kid === kid);
}

const PLACES = { attempt: "/study/attempt", complete: "/kid/learn-complete" };

export const addressOf = ({ kind, path, createdAt }: QueueItem, now: number): string =>
  lateAddress(kind === "deed" ? path! : PLACES[kind], createdAt, now);

interface Plan {
  /** What to send now, oldest first. */
  due: QueueItem[];
  /** How many of the child's items wait for their next try. */
  held: number;
}

export function planPass(
  items: QueueItem[],
  { force, now, ...owner }: Owner & { force: boolean; now: number },
): Plan {
  const own = items.filter((item) => mayBeSentBy(item, owner));
  const due = own.filter((item) => {
    const wait = item.nextAt - now;
    // A longer wait than the longest comes from a clock that was wrong when it was set.
    return force || wait <= 0 || wait > LONGEST_WAIT;
  });
  return { due: due.sort((a, b) => a.createdAt - b.createdAt), held: own.length - due.length };
}

/** How long it is until the next item is due; nothing when that takes longer than some seconds. */
export function nextSoon(items: QueueItem[], now: number): number | undefined {
  const waits = items.map(({ nextAt }) => nextAt - now);
  return waits.filter((wait) => wait > 0 && wait <= SOON_MS).sort((a, b) => a - b)[0];
}

interface SendOptions {
  store: { put(item: QueueItem): Promise<unknown>; remove(id: string): Promise<unknown> };
  send(item: QueueItem): Promise<unknown>;
  /** False as soon as the child whose items these are has left. */
  stillSignedIn(): boolean;
  now(): number;
}

/**
 * Sends items one by one. An item leaves the store only after its reply, so whatever breaks off a
 * pass, the item goes out again under the same key. Gives how many arrived, and the failure that
 * ended the pass.
 */
export async function sendItems(
  items: QueueItem[],
  { store, send, stillSignedIn, now }: SendOptions,
): Promise<{ sent: number; failure: string | null }> {
  let sent = 0;
  for (const item of items) {
    if (!stillSignedIn()) break;
    try {
      await send(item);
      await store.remove(item.id);
      sent += 1;
    } catch (error) {
      const { keep, why } = classifyFailure(error);
      if (keep) {
        const tries = item.tries + 1;
        await store.put({ ...item, tries, nextAt: now() + waitAfter(why, tries), lastError: why });
        return { sent, failure: why };
      }
      await store.remove(item.id);
      if (why === "already-done") sent += 1;
    }
  }
  return { sent, failure: null };
}
