import { apiRequest, errorText, TOKEN_KEY, wasJudged } from "../core/api.ts";
import { inTime } from "../core/inTime.ts";
import type { LearnCompletion, StudyAttempt } from "../core/progress.ts";
import { newKey } from "../core/requestKeys.ts";
import { readText } from "../core/storage.ts";
import { offlineMeta } from "./database.ts";
import { dropItem, firstTries, keepItem, readItems, whoIsHere } from "./keptItems.ts";
import { addressOf, mayBeSentBy, nextSoon, planPass, sendItems } from "./sendItems.ts";
import { getOfflineStatus, isOnline, recountOffline, setOfflineStatus } from "./status.ts";
import type { QueueItem } from "./types.ts";

/** Two tabs share the queue: only the one that holds this lock sends. */
const LOCK = "zq-offline-flush";

/** How long a child waits for the reply. What they have done is safe by then. */
const PATIENCE_MS = 4000;

type Deed = Pick<QueueItem, "id" | "kind" | "path" | "body">;

/** Notes at once whose it is, and when it was done: a moment later somebody else may be here. */
const itemOf = (deed: Deed): QueueItem => ({
  ...deed,
  ...whoIsHere(),
  createdAt: Date.now(),
  tries: 0,
  nextAt: 0,
  lastError: null,
});

const notKept = () =>
  new Error("This device is full. Keep Glowbits open: this goes out as soon as we can reach it.");

async function enqueue(deed: Deed): Promise<string> {
  const isKept = await keepItem(itemOf(deed));
  await recountOffline();
  if (isOnline()) flushQueue();
  if (!isKept) throw notKept();
  return deed.id;
}

interface OfflineAnswer {
  question: string;
  correct: boolean;
  skill?: string | null;
  topic?: string | null;
  subject?: string | null;
  difficulty?: string;
  format?: string | null;
  answerGiven?: string | null;
  source?: StudyAttempt["source"];
}

function attemptOf(id: string, answer: OfflineAnswer): StudyAttempt {
  const { question, correct, skill, topic, subject, difficulty = "medium" } = answer;
  const given = answer.answerGiven || (correct ? "correct" : "wrong");
  return {
    attemptId: id,
    source: answer.source ?? "hub",
    subject: subject || null,
    topic: topic || skill || "offline",
    subtopic: topic || skill || null,
    difficulty,
    correct,
    questionFormat: answer.format ?? null,
    questionText: String(question ?? "").slice(0, 180),
    answerGiven: String(given).slice(0, 120),
  };
}

/** Keeps an answer on the device until the back-end has it. Fails when it cannot be kept. */
export function queueOfflineAttempt(answer: OfflineAnswer): Promise<string> {
  const id = newKey();
  return enqueue({ id, kind: "attempt", body: attemptOf(id, answer) });
}

/** What open screens still want to hear of, by the key of the item. */
const awaited = new Map<string, (reply: unknown) => void>();

/** Sends what is being kept for the first time. What nobody has judged then waits with the others. */
async function tryFirst(item: QueueItem, kept: Promise<boolean>, older?: () => Promise<void>) {
  firstTries.add(item.id);
  const sent = (async () => {
    if (older) await older();
    if (!mayBeSentBy(item, whoIsHere())) throw new TypeError("Its child has left");
    return send(item);
  })();
  const isJudged = await sent.then(() => true, wasJudged);
  await kept;
  if (isJudged) await dropItem(item.id);
  firstTries.delete(item.id);
  if (!isJudged) {
    await recountOffline();
    if (isOnline()) flushQueue();
  }
  return sent;
}

const answersOnTheirWay = new Set<Promise<unknown>>();

interface Sending<Reply> {
  /** Sends what has to arrive before. */
  older?: () => Promise<void>;
  /** Hears the reply that comes when nobody waits for it any more. */
  later?: (reply: Reply) => void;
}

/**
 * Writes what a child has done to the device, where it stays until the back-end has judged it, and sends
 * it. Null when it waits there; fails when it was refused, and when it can neither be sent nor kept.
 */
async function keepAndSend<Reply>(
  deed: Deed,
  { older, later }: Sending<Reply> = {},
): Promise<Reply | null> {
  const item = itemOf(deed);
  const kept = keepItem(item);
  const tried = tryFirst(item, kept, older);
  if (item.kind === "attempt") {
    answersOnTheirWay.add(tried);
    const end = () => answersOnTheirWay.delete(tried);
    tried.then(end, end);
  }
  try {
    return (await inTime(tried, PATIENCE_MS)) as Reply;
  } catch (error) {
    if (wasJudged(error)) throw error;
    if (!(await kept)) throw notKept();
    if (later) awaited.set(item.id, later as (reply: unknown) => void);
    return null;
  }
}

/** Sends an answer that no session has graded, now or when the network is back. Never fails. */
export async function sendAttempt(answer: OfflineAnswer): Promise<void> {
  const id = newKey();
  await keepAndSend({ id, kind: "attempt", body: attemptOf(id, answer) }).catch(() => {});
}

/** What a deed earns is often decided by answers that are still on their way, or wait here. */
async function sendAnswers(): Promise<void> {
  await Promise.allSettled(answersOnTheirWay);
  if (getOfflineStatus().queued > 0) await flushQueue({ force: true });
}

/**
 * Posts what a child has done, now or when the network is back: it counts once. Null when it waits on
 * the device, and `later` hears the reply if the page still stands then; fails when the back-end has
 * refused it, and when a full device cannot keep it.
 */
export function sendDeed<Reply>(
  path: string,
  body: object,
  later?: (reply: Reply) => void,
): Promise<Reply | null> {
  return keepAndSend({ id: newKey(), kind: "deed", path, body }, { older: sendAnswers, later });
}

async function ownItems(): Promise<QueueItem[]> {
  const owner = whoIsHere();
  return (await readItems()).filter((item) => mayBeSentBy(item, owner));
}

/** What the signed-in child has done that the back-end has not confirmed, by where it is sent. */
export async function waitingDeeds<Body>(path: string): Promise<Body[]> {
  const own = (await ownItems()).filter((item) => item.path === path);
  return own.sort((a, b) => a.createdAt - b.createdAt).map(({ body }) => body as Body);
}

/** Keeps the end of an offline practice run, which counts once. */
export function queueOfflineComplete(sessionId: string, kind = "game"): Promise<string> {
  const body: LearnCompletion = { kind, once: true, ref: `offline-${sessionId}` };
  return enqueue({ id: newKey(), kind: "complete", body });
}

async function send(item: QueueItem): Promise<unknown> {
  const address = addressOf(item, Date.now());
  const reply = await inTime(
    apiRequest("POST", address, item.body, { "Idempotency-Key": item.id }),
  );
  awaited.get(item.id)?.(reply);
  awaited.delete(item.id);
  return reply;
}

interface FlushResult {
  sent: number;
  held: number;
}

async function pass(force: boolean): Promise<FlushResult | undefined> {
  const token = readText("session", TOKEN_KEY);
  if (!token || !isOnline()) return undefined;
  const items = (await readItems()).filter(({ id }) => !firstTries.has(id));
  const { due, held } = planPass(items, { ...whoIsHere(), force, now: Date.now() });
  if (due.length === 0) return { sent: 0, held };
  setOfflineStatus({ syncing: true, lastError: null });
  try {
    const { sent, failure } = await sendItems(due, {
      send,
      now: Date.now,
      stillSignedIn: () => readText("session", TOKEN_KEY) === token,
      store: {
        put: keepItem,
        remove: (id) => dropItem(id).then(recountOffline),
      },
    });
    const { lastSync, sentThisSession } = getOfflineStatus();
    const now = Date.now();
    setOfflineStatus({
      lastSync: sent > 0 ? now : lastSync,
      lastError: failure,
      sentThisSession: sentThisSession + sent,
    });
    if (sent > 0) await offlineMeta("lastSync", now);
    return { sent, held: held + (failure ? 1 : 0) };
  } finally {
    await recountOffline();
    setOfflineStatus({ syncing: false });
  }
}

let running: Promise<FlushResult | undefined> | null = null;
/** What was asked for since the last pass has begun: it may know nothing of what came meanwhile. */
let wanted: { force: boolean } | null = null;

let alarm: ReturnType<typeof setTimeout> | undefined;

/** Comes back for what a bad line has just lost. */
async function wakeSoon(): Promise<void> {
  const wait = nextSoon(await ownItems(), Date.now());
  clearTimeout(alarm);
  if (wait !== undefined) alarm = setTimeout(() => flushQueue(), wait);
}

async function runPasses(): Promise<FlushResult | undefined> {
  const { locks } = globalThis.navigator;
  let result: FlushResult | undefined;
  while (wanted) {
    const { force } = wanted;
    wanted = null;
    try {
      result = await (locks ? locks.request(LOCK, () => pass(force)) : pass(force));
    } catch (error) {
      setOfflineStatus({ lastError: errorText(error) });
      result = undefined;
    }
  }
  running = null;
  void wakeSoon();
  return result;
}

/**
 * Sends what the signed-in child has waiting; with `force`, also what is not due yet. Whoever asks while
 * a pass runs waits for the next one, too: what has just failed is not left for a minute. Never fails.
 */
export function flushQueue({ force = false } = {}): Promise<FlushResult | undefined> {
  wanted = { force: force || !!wanted?.force };
  running ??= runPasses();
  return running;
}
