import { apiRequest, errorText, TOKEN_KEY, wasJudged } from "../core/api.ts";
import { inTime } from "../core/inTime.ts";
import type { LearnCompletion, StudyAttempt } from "../core/progress.ts";
import { newKey } from "../core/requestKeys.ts";
import { readText } from "../core/storage.ts";
import { offlineMeta } from "./database.ts";
import { dropItem, firstTries, keepItem, readItems, whoIsHere } from "./keptItems.ts";
import { addressOf, mayBeSentBy, planPass, sendItems } from "./sendItems.ts";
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

/**
 * Writes what a child has done to the device, where it stays until the back-end has judged it, and sends
 * it. Null when it waits there; fails when it was refused, and when it can neither be sent nor kept.
 */
async function keepAndSend<Reply>(deed: Deed, older?: () => Promise<void>): Promise<Reply | null> {
  const item = itemOf(deed);
  const kept = keepItem(item);
  try {
    return (await inTime(tryFirst(item, kept, older), PATIENCE_MS)) as Reply;
  } catch (error) {
    if (wasJudged(error)) throw error;
    if (await kept) return null;
    throw notKept();
  }
}

const answersOnTheirWay = new Set<Promise<unknown>>();

/** Sends an answer that no session has graded, now or when the network is back. Never fails. */
export async function sendAttempt(answer: OfflineAnswer): Promise<void> {
  const id = newKey();
  const body = attemptOf(id, answer);
  const sent = keepAndSend({ id, kind: "attempt", body }).catch(() => {});
  answersOnTheirWay.add(sent);
  await sent;
  answersOnTheirWay.delete(sent);
}

/** What a deed earns is often decided by answers that are still on their way, or wait here. */
async function sendAnswers(): Promise<void> {
  await Promise.all(answersOnTheirWay);
  if (getOfflineStatus().queued > 0) await flushQueue({ force: true });
}

/**
 * Posts what a child has done, now or when the network is back: it counts once. Null when it waits on
 * the device; fails when the back-end has refused it, and when a full device cannot keep it.
 */
export function sendDeed<Reply>(path: string, body: object): Promise<Reply | null> {
  return keepAndSend({ id: newKey(), kind: "deed", path, body }, sendAnswers);
}

/** Keeps the end of an offline practice run, which counts once. */
export function queueOfflineComplete(sessionId: string, kind = "game"): Promise<string> {
  const body: LearnCompletion = { kind, once: true, ref: `offline-${sessionId}` };
  return enqueue({ id: newKey(), kind: "complete", body });
}

function send(item: QueueItem): Promise<unknown> {
  const address = addressOf(item, Date.now());
  return inTime(apiRequest("POST", address, item.body, { "Idempotency-Key": item.id }));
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

/**
 * Sends what the signed-in child has waiting; with `force`, also what is not due yet. While a pass
 * runs, everybody gets that pass. Never fails.
 */
export function flushQueue({ force = false } = {}): Promise<FlushResult | undefined> {
  if (running) return running;
  const { locks } = globalThis.navigator;
  const started = locks ? locks.request(LOCK, () => pass(force)) : pass(force);
  running = started
    .catch((error) => {
      setOfflineStatus({ lastError: errorText(error) });
      return undefined;
    })
    .finally(() => {
      running = null;
    });
  return running;
}
