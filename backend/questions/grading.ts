import { counted } from "../../src/core/text.ts";
import { isAnswerCorrect } from "../../src/questions/answers.ts";
import { markFreeText } from "../../src/questions/marking/markFreeText.ts";
import type { MarkResult } from "../../src/questions/types.ts";
import type { Level, MadeQuestion } from "../content/types.ts";
import { PRACTICE_POINTS_A_DAY } from "../core/settings.ts";
import type { Child } from "../core/store.ts";
import { limitOf, recordAnswer, SECURE_SCORE, standing } from "../learner/learning.ts";
import { dailyLimit } from "../rewards/dailyLimit.ts";
import { earn } from "../rewards/points.ts";
import { answerFor } from "./asking.ts";
import { findSkill } from "./bank.ts";
import type { Serving, Verdict } from "./servings.ts";

export interface Attempt {
  response: unknown;
  /** The child's own rating. */
  confidence: "sure" | "unsure" | null;
  /** How long the question was on screen, when the app knows. */
  elapsedMs: number | null;
}

/** What a right answer earns at each level; a written one earns its marks. */
const PAY: Record<Level, number> = { 0: 1, 1: 2, 2: 3 };
const MASTERY_BONUS = 10;

/** More than anybody can learn in a day: a program that answers must not get rich. */
const MASTERY_POINTS_A_DAY = 50;

const practicePoints = dailyLimit("practicePaid", PRACTICE_POINTS_A_DAY);
const masteryPoints = dailyLimit("masteryPaid", MASTERY_POINTS_A_DAY);

/** Even a fast reader needs a moment, and a tenth of a second for every word. */
function isRushed({ question }: MadeQuestion, elapsedMs: number | null): boolean {
  return elapsedMs !== null && elapsedMs < 400 + 100 * question.trim().split(/\s+/).length;
}

/** Tells a writer what is still missing, point by point. */
function adviceOn(mark: MarkResult): string {
  const missing = mark.points.flatMap(({ says }) => says ?? []);
  if (mark.unresolved === 0) {
    return [`You have ${mark.awarded} of ${mark.marks} marks.`, ...missing].join(" ");
  }
  // "0 of 3" would call an answer wrong that nobody has judged yet.
  const soFar = mark.awarded > 0 ? [`You have ${counted(mark.awarded, "mark")} already.`] : [];
  return [...soFar, ...missing].join(" ");
}

/** A Year 10 who has never met "Staying healthy" of Year 2 here has learnt it elsewhere. */
const MOST_YEARS_BELOW = 4;

/** After a wrong answer to an easy question, the nearest skill below that is not secure yet. */
function missingBelow(child: Child, skillId: string, level: Level): Verdict["prereq"] {
  const skill = findSkill(skillId);
  if (level > 0 || !skill) return undefined;
  // Whoever catches up on an earlier year needs what lies below that year.
  const year = Math.min(child.yearGroup, skill.year);
  for (const id of skill.needs ?? []) {
    const below = findSkill(id);
    const { answered, score } = standing(child, id);
    const isNear = below && year - below.year <= MOST_YEARS_BELOW;
    if (below && score < SECURE_SCORE && (isNear || answered > 0)) {
      return { skillId: id, label: below.label, year: below.year };
    }
  }
  return undefined;
}

/** Grades an answer to a practice question, once, with all that follows from it for the child. */
export function grade(
  child: Child,
  serving: Serving,
  question: MadeQuestion,
  { response, confidence, elapsedMs }: Attempt,
  now: number,
): Verdict {
  const { skillId, level } = serving;
  const correct = isAnswerCorrect(question, response);
  const mark = question._markScheme && markFreeText(question, String(response ?? ""));
  const rushed = isRushed(question, elapsedMs);
  const undecided = !correct && !!mark && mark.unresolved > 0;
  const isHalfRight = !correct && !!mark && mark.awarded * 2 >= mark.marks;
  const { progress, justMastered } = recordAnswer(child, {
    skillId,
    correct,
    level,
    now,
    doubtful: rushed || isHalfRight || undecided,
    unsure: confidence === "unsure",
  });

  const earned = mark ? mark.awarded : correct ? PAY[level] : 0;
  const paid = earn(child, practicePoints(child, rushed ? 0 : earned, now), "Practice", now);
  const bonus = justMastered ? masteryPoints(child, MASTERY_BONUS, now) : 0;
  earn(child, bonus, "A skill mastered", now);
  const limitedBy = limitOf(progress);
  const prereq = correct || undecided ? undefined : missingBelow(child, skillId, progress.level);
  const verdict: Verdict = {
    correct,
    ...(undecided ? { undecided } : {}),
    awarded: paid + bonus,
    answer: answerFor(question, response),
    ...(mark && !correct ? { hint: adviceOn(mark) } : {}),
    mastery: { score: Math.round(progress.score), ...(limitedBy ? { limitedBy } : {}) },
    mastered: justMastered,
    level: progress.level,
    rushed,
    ...(prereq ? { prereq } : {}),
  };
  serving.gradedAt = now;
  serving.verdict = verdict;
  return verdict;
}
