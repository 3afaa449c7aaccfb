import { apiRequest, wasJudged } from "./api.ts";
import { inTime } from "./inTime.ts";
import { lateAddress } from "./lateAddress.ts";
import { ownKey } from "./ownKey.ts";
import { newKey } from "./requestKeys.ts";
import { childName } from "./session.ts";
import { readJson, writeJson } from "./storage.ts";

/** Where a card stands: box 0 is new or just missed, box 4 is mastered. */
interface CardState {
  box: number;
  /** From this time on the card should be reviewed again. */
  due: number;
}

/** A deck's cards by their key; a card that is not in it has never been seen. */
export type SrsState = Record<string, CardState>;

export interface SrsReview {
  cardId: string;
  correct: boolean;
}

/** Days until the next review, by box. */
const LEITNER_DAYS = [0, 1, 2, 4, 8];
const DAY_MS = 86_400_000;
const MASTERED = LEITNER_DAYS.length - 1;

/** The state after some reviews: right moves a card up one box, wrong puts it back to the start. */
export function applyReviews(state: SrsState, reviews: SrsReview[], now: number): SrsState {
  // A map, because a card may be the word "constructor".
  const cards = new Map(Object.entries(state));
  for (const { cardId, correct } of reviews) {
    const box = correct ? Math.min((cards.get(cardId)?.box ?? 0) + 1, MASTERED) : 0;
    cards.set(cardId, { box, due: now + LEITNER_DAYS[box]! * DAY_MS });
  }
  return Object.fromEntries(cards);
}

const deckKey = (deck: string) => ownKey(`srs_${deck}`);
const readDeck = (deck: string) => readJson<SrsState>("local", deckKey(deck)) ?? {};
const writeDeck = (deck: string, state: SrsState) => writeJson("local", deckKey(deck), state);

/** Reviews on their way to the back-end. Once tried, a batch stays as it is, and so does its key. */
interface Batch {
  id: string;
  deck: string;
  reviews: SrsReview[];
  /** When its first card was reviewed; older versions did not say. */
  at?: number;
  tried?: boolean;
}

const MOST_IN_A_BATCH = 200;
const SEND_AFTER_MS = 1500;
/** A child who opens a deck is not kept waiting: the device knows the cards well enough. */
const PATIENCE_MS = 4000;

const batchesKey = () => `srs_unsent_${childName()}`;
const readBatches = (key = batchesKey()) => readJson<Batch[]>("local", key) ?? [];
const writeBatches = (batches: Batch[], key = batchesKey()) => writeJson("local", key, batches);

let request = apiRequest;

/** Gives the store another road to the back-end. */
export function setSrsRequest(apiRequestFunction: typeof apiRequest): void {
  request = apiRequestFunction;
}

let turn: Promise<unknown> = Promise.resolve();

/** Sends and pulls take turns: a review that arrived during a pull would be missing from its reply. */
function inTurn<T>(task: () => Promise<T>): Promise<T> {
  const result = turn.then(task);
  turn = result.catch(() => {});
  return result;
}

const deckPath = (deck: string) => `/kid/srs/${encodeURIComponent(deck)}`;

async function sendBatches(): Promise<void> {
  const served = new Set<string>();
  while (true) {
    const key = batchesKey();
    const batches = readBatches();
    const batch = batches.find(({ deck }) => !served.has(deck));
    if (!batch) return;
    served.add(batch.deck);
    batch.tried = true;
    writeBatches(batches);
    const { id, deck, reviews, at = Date.now() } = batch;
    try {
      const reply = request(
        "POST",
        lateAddress(deckPath(deck), at),
        { reviews },
        { "Idempotency-Key": id },
      );
      await inTime(reply);
    } catch (error) {
      if (!wasJudged(error)) return;
    }
    // Another child may have signed in meanwhile, so the list is read by its own key.
    writeBatches(
      readBatches(key).filter((other) => other.id !== id),
      key,
    );
  }
}

/** Sends the signed-in child's reviews, at most one batch of each deck. Never fails. */
export function sendReviews(): Promise<void> {
  return inTurn(sendBatches);
}

let scheduled = false;

function sendSoon(): void {
  if (scheduled) return;
  scheduled = true;
  setTimeout(() => {
    scheduled = false;
    sendReviews();
  }, SEND_AFTER_MS);
}

/** Moves a card on at once, and keeps the review until the back-end has it. */
export function recordReview(deck: string, cardId: string, correct: boolean): void {
  const review = { cardId, correct };
  writeDeck(deck, applyReviews(readDeck(deck), [review], Date.now()));
  const batches = readBatches();
  const open = batches.findLast((batch) => batch.deck === deck);
  if (open && !open.tried && open.reviews.length < MOST_IN_A_BATCH) {
    open.reviews.push(review);
  } else {
    batches.push({ id: newKey(), deck, reviews: [review], at: Date.now() });
  }
  writeBatches(batches);
  sendSoon();
}

/**
 * Brings the back-end's state of a deck to the device, with the reviews on top that are still to be
 * sent. False when it cannot be had soon; the device's state then stays.
 */
export function pullSrsState(deck: string): Promise<boolean> {
  const pulled = inTurn(async () => {
    const kid = childName();
    try {
      const reply = request<{ state?: SrsState }>("GET", deckPath(deck));
      const { state } = await inTime(reply);
      if (childName() !== kid) return false;
      const unsent = readBatches().filter((batch) => batch.deck === deck);
      const now = unsent.reduce(
        (known, { reviews, at = Date.now() }) => applyReviews(known, reviews, at),
        state ?? {},
      );
      writeDeck(deck, now);
      return true;
    } catch {
      return false;
    }
  });
  return inTime(pulled, PATIENCE_MS).catch(() => false);
}

type KeyOf<T> = (card: T) => string;
const wordOf = (card: unknown) => (card as { word: string }).word;

/** Due cards first, the least known before the others; then unseen cards; then the rest. */
export function orderByDue<T>(
  deck: string,
  cards: T[],
  keyOf: KeyOf<T> = wordOf,
  weightOf?: (card: T) => unknown,
): T[] {
  const state = new Map(Object.entries(readDeck(deck)));
  const now = Date.now();
  const ranked = cards.map((card) => {
    const known = state.get(keyOf(card));
    const weight = Number(weightOf?.(card));
    return {
      card,
      rank: !known ? 1 : known.due <= now ? known.box - MASTERED : 100 + known.box,
      weight: Number.isFinite(weight) ? weight : 0,
    };
  });
  return ranked.sort((a, b) => a.rank - b.rank || a.weight - b.weight).map(({ card }) => card);
}

/** How many of the cards are mastered, due again and never seen; the others wait for their day. */
export function deckStats<T>(deck: string, cards: T[], keyOf: KeyOf<T> = wordOf) {
  const state = new Map(Object.entries(readDeck(deck)));
  const now = Date.now();
  const stats = { mastered: 0, due: 0, fresh: 0 };
  for (const card of cards) {
    const known = state.get(keyOf(card));
    if (!known) stats.fresh += 1;
    else if (known.box >= MASTERED) stats.mastered += 1;
    else if (known.due <= now) stats.due += 1;
  }
  return stats;
}
