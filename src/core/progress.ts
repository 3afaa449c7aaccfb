import { apiRequest } from "./api.ts";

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
    const reply = await apiRequest<PointsAwardReply>("POST", "/study/points", award);
    const awarded = reply.awarded ?? 0;
    if (awarded > 0) {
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

/** Tells the back-end which topics were practised; a failure is ignored. */
export function logLearnAttempt(subject: string, items: LearnAttemptItem[]): void {
  if (items.length > 0) {
    const attempt: LearnAttempt = { subject, items };
    apiRequest("POST", "/kid/learn-attempt", attempt).catch(() => {});
  }
}
