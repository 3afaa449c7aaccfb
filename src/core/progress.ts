import { apiRequest } from "./api.ts";

/** For a child who has earned something when the day has no more points to give. */
export const NO_MORE_TODAY = "You've earned all the ⭐ there are for today!";

/**
 * Posts what a child has done. Null when it waits on the device: the network is gone, or only slow, and
 * `later` hears the reply that comes after all. Fails when it was refused.
 */
type PostDone = <Reply>(
  path: string,
  body: object,
  later?: (reply: Reply) => void,
) => Promise<Reply | null>;

let post: PostDone = (path, body) => apiRequest("POST", path, body);

/** Gives the bodies that the signed-in child has still waiting for a path, the oldest first. */
type WaitingDeeds = <Body>(path: string) => Promise<Body[]>;

const nothing: WaitingDeeds = async () => [];
let waiting = nothing;

/** Has all that a child does go out through a queue that keeps it without a network. */
export function keepDeedsWith(queue: PostDone, itsWaiting = nothing): void {
  post = queue;
  waiting = itsWaiting;
}

export const waitingDeeds: WaitingDeeds = (path) => waiting(path);

export const postDone: PostDone = (...deed) => post(...deed);

/** When that counts which waits on the device, in words for the child. */
export const ONCE_SENT = "as soon as we can reach Glowbits";

/** Tells of an answer that no session has graded. */
export function reportAttempt(attempt: StudyAttempt): void {
  postDone("/study/attempt", attempt).catch(() => {});
}

/** One answered item that no practice session has graded. */
export interface StudyAttempt {
  attemptId?: string;
  source: "hub";
  subject: string | null;
  topic: string;
  subtopic: string | null;
  difficulty: string;
  correct: boolean;
  questionFormat: string | null;
  questionText: string;
  answerGiven?: string;
}

/** The signal that an activity was finished; `once` counts only once a day. */
export interface LearnCompletion {
  kind: string;
  ref?: string;
  once?: boolean;
}

export interface LearnAttemptItem {
  topic: string;
  correct: boolean;
}

/**
 * Tells that an activity was finished, now or when the network is back. Gives the points that it earned:
 * 0 also when nobody knows yet, or when it was refused.
 */
export async function finishActivity(completion: LearnCompletion): Promise<number> {
  const reply = await reportFinish(completion).catch(() => null);
  return reply?.awarded ?? 0;
}

/** The same for those who have something to say to a refusal. Null while it waits for the network. */
export const reportFinish = (completion: LearnCompletion, later?: (reply: Earned) => void) =>
  postDone<Earned>("/kid/learn-complete", completion, later);

/** What most replies say to something that is done. */
export interface Earned {
  awarded?: number;
}

interface LearnAttempt {
  subject: string;
  items: LearnAttemptItem[];
}

/** What the session-complete dialog is told. */
export interface SessionEndDetail {
  points: number;
  headline: string;
  topic: string | null;
  toNext: number;
  rewardName: string | null;
}

export const SESSION_END_EVENT = "zq:session-end";

interface PointsAward {
  points: number;
  /** Shown as the dialog's headline. */
  reason: string;
  source: "hub";
  topic: string | null;
}

interface PointsAwardReply {
  awarded?: number;
  toNextReward?: number;
  nextRewardName?: string;
}

/** Asks for points and, when some were given, raises the session-complete dialog. Never fails. */
export async function awardPoints(
  points: number,
  reason: string,
  topic?: string | null,
): Promise<number> {
  try {
    const award: PointsAward = { points, reason, source: "hub", topic: topic || null };
    const reply = await postDone<PointsAwardReply>("/study/points", award);
    const awarded = reply?.awarded ?? 0;
    if (reply && awarded > 0) {
      const detail: SessionEndDetail = {
        points: awarded,
        headline: reason || "Nice work!",
        topic: topic || null,
        toNext: reply.toNextReward ?? 0,
        rewardName: reply.nextRewardName ?? null,
      };
      window.dispatchEvent(new CustomEvent(SESSION_END_EVENT, { detail }));
    }
    return awarded;
  } catch {
    return 0;
  }
}

/** Tells the back-end which topics were practised. */
export function logLearnAttempt(subject: string, items: LearnAttemptItem[]): void {
  if (items.length > 0) {
    const attempt: LearnAttempt = { subject, items };
    postDone("/kid/learn-attempt", attempt).catch(() => {});
  }
}
