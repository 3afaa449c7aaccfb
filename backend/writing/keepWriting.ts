import { FEWEST_WORDS } from "../../src/literacy/writing/countWords.ts";
import type { WritingFeedback } from "../../src/literacy/writing/writingRecords.ts";
import type { WritingTask } from "../content/writing/writingTasks.ts";
import { type Child, childRecords, keepLast } from "../core/store.ts";
import { dayOf, markActive } from "../learner/days.ts";
import { earnStudyPoints } from "../rewards/studyPoints.ts";
import { markWriting } from "./markWriting.ts";

/** A draft, kept for the grown-ups who read it later. */
interface Draft {
  prompt: string;
  body: string;
  score: number;
  words: number;
  at: number;
}

const DRAFTS_KEPT = 50;

const drafts = childRecords("writing", (): Draft[] => []);

const worth = ({ score, words }: Draft) =>
  words < FEWEST_WORDS || score < 10 ? 0 : score < 50 ? 3 : score < 80 ? 6 : 10;

/**
 * Marks a draft and keeps it. Each prompt pays once a day, and a better draft pays what it is better
 * by: the same draft again, after a lost reply, pays nothing.
 */
export function keepWriting(
  child: Child,
  { prompt, task, body }: { prompt: string; task: WritingTask; body: string },
  now: number,
): WritingFeedback {
  const feedback = markWriting(prompt, task, body);
  const words = feedback.stats?.words ?? 0;
  const draft: Draft = { prompt, body, score: feedback.score, words, at: now };
  const kept = drafts(child);
  const today = kept.filter(
    (one) => one.prompt === prompt && dayOf(child, one.at) === dayOf(child, now),
  );
  const paid = Math.max(0, ...today.map(worth));
  if (!today.some((one) => one.body === body)) kept.push(draft);
  keepLast(kept, DRAFTS_KEPT);
  markActive(child, now);
  const points = worth(draft) - paid;
  const awarded = points > 0 ? earnStudyPoints(child, points, "Writing studio", now) : 0;
  return { awarded, words, feedback };
}
