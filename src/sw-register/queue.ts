import { apiRequest, errorText, TOKEN_KEY } from "../core/api.ts";
import { inTime } from "../core/inTime.ts";
import type { LearnCompletion, StudyAttempt } from "../core/progress.ts";
import { newKey } from "../core/requestKeys.ts";
import { readKid } from "../core/session.ts";
import { readText } from "../core/storage.ts";
import { offlineMeta, putRecord, readAll, removeRecord } from "./database.ts";
import { classifyFailure, planPass, sendItems } from "./sendItems.ts";
import { getOfflineStatus, isOnline, recountOffline, setOfflineStatus } from "./status.ts";
import type { QueueItem } from "./types.ts";

/** Two tabs share the queue: only the one that holds this lock sends. */
const LOCK = "zq-offline-flush";

type Deed = Pick<QueueItem, "id" | "kind" | "path" | "body">;

async function enqueue(deed: Deed, kid = readKid()?.id) {
  const item: QueueItem = {
    ...deed,
    createdAt: Date.now(),
    tries: 0,
    nextAt: 0,
    lastError: null,
  };
  await putRecord("queue", kid ? { ...item, kid } : item);
  await recountOffline();
  if (isOnline()) flushQueue();
  return item.id;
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

/**
 * Sends at once, and keeps only what fails: the banner that tells of kept answers would move the page
 * under the child's finger with every answer of a game. Null when it waits on the device; fails when
 * the back-end has refused it.
 */
async function sendOrKeep<Reply>(deed: Deed): Promise<Reply | null> {
  const kid = readKid()?.id;
  try {
    return (await send(deed)) as Reply;
  } catch (error) {
    if (!classifyFailure(error).keep) throw error;
    // The same key goes along, so that what arrived although its reply was lost is counted once.
    await enqueue(deed, kid).catch(() => {});
    return null;
  }
}

/** Sends an answer that no session has graded, now or when the network is back. Never fails. */
export async function sendAttempt(answer: OfflineAnswer): Promise<void> {
  const id = newKey();
  await sendOrKeep({ id, kind: "attempt", body: attemptOf(id, answer) }).catch(() => {});
}

/**
 * Posts what a child has done, now or when the network is back: it counts once. Null when it waits on
 * the device; fails when the back-end has refused it.
 */
export async function sendDeed<Reply>(path: string, body: object): Promise<Reply | null> {
  // What it earns is often decided by answers that still wait here: they go first.
  if (getOfflineStatus().queued > 0) await flushQueue({ force: true });
  return sendOrKeep({ id: newKey(), kind: "deed", path, body });
}

/** Keeps the end of an offline practice run, which counts once. */
export function queueOfflineComplete(sessionId: string, kind = "game"): Promise<string> {
  const body: LearnCompletion = { kind, once: true, ref: `offline-${sessionId}` };
  return enqueue({ id: newKey(), kind: "complete", body });
}

const PLACES = { attempt: "/study/attempt", complete: "/kid/learn-complete" };

function send({ id, kind, path, body }: Deed): Promise<unknown> {
  const to = kind === "deed" ? path! : PLACES[kind];
  return inTime(apiRequest("POST", to, body, { "Idempotency-Key": id }));
}

interface FlushResult {
  sent: number;
  held: number;
}

async function pass(force: boolean): Promise<FlushResult | undefined> {
  const token = readText("session", TOKEN_KEY);
  if (!token || !isOnline()) return undefined;
  const items = await readAll<QueueItem>("queue");
  const { due, held } = planPass(items, { kid: readKid()?.id, force, now: Date.now() });
  if (due.length === 0) return { sent: 0, held };
  setOfflineStatus({ syncing: true, lastError: null });
  try {
    const { sent, failure } = await sendItems(due, {
      send,
      now: Date.now,
      stillSignedIn: () => readText("session", TOKEN_KEY) === token,
      store: {
        put: (item) => putRecord("queue", item),
        remove: (id) => removeRecord("queue", id).then(recountOffline),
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
