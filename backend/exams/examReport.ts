import { percentOf } from "../../src/core/numbers.ts";
import type { RegionId } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { answerInWords, responseInWords } from "../../src/questions/answerInWords.ts";
import type { ReviewEntry, TestReport } from "../../src/questions/sessions/papers/types.ts";
import type { Child } from "../core/store.ts";
import { asked, explained } from "../questions/asking.ts";
import { findSkill } from "../questions/bank.ts";
import { questionOf } from "../questions/servings.ts";
import { gradeWord, gradingOf } from "./examGrades.ts";
import { isWrong, type Marked, marked, marksOf, sum } from "./examMarks.ts";
import { type Exam, findPaper } from "./exams.ts";
import { marksBeyondLuck } from "./luck.ts";
import { worldStanding } from "./worldStanding.ts";

/** What is taken off is told apart: a section can lose more than it has earned. */
function bySection(region: RegionId, exam: Exam) {
  const { perWrong = 0 } = findPaper(region, exam.paperId) ?? {};
  const items = marked(exam);
  const names = [...new Set(items.flatMap(({ section }) => section ?? []))];
  return names.map((name) => {
    const own = items.filter(({ section }) => section === name);
    return {
      section: inWordsOf(region, name),
      marksEarned: sum(own, ({ mark }) => mark.earned),
      marksTotal: sum(own, ({ marks = 0 }) => marks),
      deducted: perWrong && own.filter(isWrong).length * perWrong,
    };
  });
}

function bySkill(region: RegionId, exam: Exam) {
  const items = marked(exam);
  const ids = [...new Set(items.map(({ serving }) => serving.skillId))];
  return ids.map((skillId) => {
    const own = items.filter(({ serving }) => serving.skillId === skillId);
    return {
      skillId,
      label: inWordsOf(region, findSkill(skillId)?.label ?? skillId),
      correct: own.filter(({ mark }) => mark.correct).length,
      total: own.length,
      /** Tried and not right: that says more than what was left out. */
      missed: own.filter(({ mark }) => !mark.correct && !mark.blank && !mark.undecided).length,
    };
  });
}

const MOST_TO_FIX = 4;

function toFix(skills: ReturnType<typeof bySkill>) {
  return skills
    .filter(({ correct, total }) => correct < total)
    .sort((a, b) => b.missed - a.missed || a.correct / a.total - b.correct / b.total)
    .slice(0, MOST_TO_FIX)
    .map(({ skillId, label }) => ({ skillId, label }));
}

function reviewOf(region: RegionId, item: Marked): ReviewEntry | null {
  const question = questionOf(region, item.serving);
  if (!question) return null;
  const { id, marks, response, mark } = item;
  const { correct, blank, undecided, open, credit, earned, method } = mark;
  return {
    ...asked(question),
    ...explained(question),
    skillId: item.serving.skillId,
    examQuestionId: id,
    correct,
    ...(undecided ? { undecided } : {}),
    ...(open ? { marksOpen: open } : {}),
    yourAnswer: blank ? null : response,
    yourAnswerText: blank ? null : responseInWords(question, response),
    answer: question.answer,
    correctAnswer: answerInWords(question),
    ...(marks ? { marks, marksEarned: earned, credit } : {}),
    ...(method ? { methodMarks: method.earned, methodAvailable: method.available } : {}),
  };
}

/** Whether whoever presses anything may well have got as far. */
function isWithinLuck(region: RegionId, items: Marked[]): boolean {
  const asked = items.flatMap(({ serving, marks = 1 }) => {
    const question = questionOf(region, serving);
    return question ? [{ question, marks }] : [];
  });
  const earned = sum(items, ({ mark, marks }) => (marks ? mark.earned : Number(mark.correct)));
  return earned < marksBeyondLuck(asked);
}

/** The report on a paper that was handed in. It reads the same each time it is asked for. */
export function reportOf(region: RegionId, child: Child, exam: Exam): TestReport {
  const items = marked(exam);
  const score = items.filter(({ mark }) => mark.correct).length;
  const pct = percentOf(score, items.length);
  const marks = marksOf(region, exam);
  const markPct = marks ? percentOf(marks.earned, marks.total) : pct;
  const paper = findPaper(region, exam.paperId);
  const isReadiness = exam.subject === "readiness";
  const grading = marks && paper && gradingOf(paper, marks.earned, marks.total);
  const skills = bySkill(region, exam);
  const sections = bySection(region, exam);
  return {
    pct,
    score,
    total: items.length,
    markPct,
    ...(marks ? { marksEarned: marks.earned, marksTotal: marks.total } : {}),
    ...(marks?.negative ? { negative: marks.negative } : {}),
    ...(grading ? { grading: inWordsOf(region, grading) } : {}),
    ...(grading || isReadiness ? {} : { grade: gradeWord(markPct, isWithinLuck(region, items)) }),
    ...exam.result?.compared,
    awarded: exam.result?.awarded ?? 0,
    remediation: toFix(skills),
    ...(sections.length > 0 ? { perSection: sections } : {}),
    perSkill: skills.map(({ missed, ...skill }) => skill),
    review: items.flatMap((item) => reviewOf(region, item) ?? []),
    ...(isReadiness
      ? { label: inWordsOf(region, exam.label), global: worldStanding(region, child, exam) }
      : {}),
  };
}
