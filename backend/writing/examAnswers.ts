import { randomUUID } from "node:crypto";
import { pick, type Random } from "../../src/core/random.ts";
import { bandOfYear, READING_BANDS } from "../../src/core/readingBand.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { FreeTextGrade, FreeTextQuestion } from "../../src/literacy/writing/writingRecords.ts";
import { markFreeText } from "../../src/questions/marking/markFreeText.ts";
import type { MarkResult, MarkScheme, QuestionRecord } from "../../src/questions/types.ts";
import type { ExamQuestion } from "../content/writing/examQuestion.ts";
import { EXAM_QUESTIONS } from "../content/writing/examQuestions.ts";
import { notFound } from "../core/http.ts";
import type { Call } from "../core/router.ts";
import { type Child, childRecords } from "../core/store.ts";
import { markActive } from "../learner/days.ts";
import { earnStudyPoints } from "../rewards/studyPoints.ts";

/** A question that a child was given, and what the answer got. */
interface Asked {
  question: string;
  answer?: string;
  grade?: FreeTextGrade;
}

const ASKED_KEPT = 60;

/** By id, the oldest first. */
const asked = childRecords("examAnswers", (): Record<string, Asked> => ({}));

const marksOf = ({ criteria }: ExamQuestion) => criteria.reduce((sum, { marks }) => sum + marks, 0);

/** The question with its mark scheme, as the marker reads it. */
export function recordOf(exam: ExamQuestion): QuestionRecord {
  const { question, passage, criteria, minWords, maxWords, wrong, about } = exam;
  return {
    type: "free-text",
    question,
    ...(passage ? { source: passage } : {}),
    _markScheme: {
      marks: marksOf(exam),
      criteria: [...criteria],
      minWords,
      ...(maxWords ? { maxWords } : {}),
      ...(wrong ? { wrong } : {}),
      ...(about ? { about } : {}),
    },
  };
}

/**
 * The least length is advice: whoever says it all in fewer words earns it all. A short answer that
 * does not is told what is missing.
 */
export function markExam(record: QuestionRecord, answer: string): MarkResult {
  const { minWords, ...scheme } = record._markScheme as MarkScheme;
  const brief = markFreeText({ ...record, _markScheme: scheme }, answer);
  return brief.awarded === brief.marks ? brief : markFreeText(record, answer);
}

/** Those seen least lately come first, and of them the child's own band before the one below. */
function choose(child: Child, random: Random): ExamQuestion {
  const own = Math.max(1, bandOfYear(child.yearGroup));
  const bands = READING_BANDS.slice(own - 1, own + 1);
  const fitting = EXAM_QUESTIONS.filter(({ band }) => bands.includes(band));
  const seen = Object.values(asked(child)).map(({ question }) => question);
  const lastSeen = ({ id }: ExamQuestion) => seen.lastIndexOf(id);
  const longest = Math.min(...fitting.map(lastSeen));
  const next = fitting.filter((exam) => lastSeen(exam) === longest);
  const ofOwn = next.filter(({ band }) => band === READING_BANDS[own]);
  return pick(ofOwn.length > 0 ? ofOwn : next, random);
}

export function askExamQuestion(child: Child, random: Random): FreeTextQuestion {
  const exam = choose(child, random);
  const all = asked(child);
  const practiceId = randomUUID();
  all[practiceId] = { question: exam.id };
  const ids = Object.keys(all);
  for (const old of ids.slice(0, Math.max(0, ids.length - ASKED_KEPT))) delete all[old];
  const { question, passage, guidance, minWords } = exam;
  return {
    practiceId,
    question: {
      question,
      ...(passage ? { passage } : {}),
      ...(guidance ? { guidance } : {}),
      marks: marksOf(exam),
      minWords,
    },
  };
}

/** Marks an answer once: sent again, it gets the same marks and no more Glowbits. */
export function markExamAnswer(
  { child, region, now }: Pick<Call, "child" | "region" | "now">,
  practiceId: string,
  answer: string,
): FreeTextGrade {
  const all = asked(child);
  const own = Object.hasOwn(all, practiceId) ? all[practiceId] : undefined;
  const exam = EXAM_QUESTIONS.find(({ id }) => id === own?.question);
  if (!own || !exam) throw notFound("This question");
  if (own.grade) return own.grade;
  // Quotations are compared with the text as the child has read it.
  const mark = markExam(inWordsOf(region, recordOf(exam)), answer);
  markActive(child, now);
  const awarded = earnStudyPoints(child, mark.awarded, "Exam-style answer", now);
  own.answer = answer;
  own.grade = {
    awarded,
    pointsWhy:
      awarded < mark.awarded
        ? "a Glowbit for each mark, up to your limit for today"
        : "a Glowbit for each mark",
    counted: mark.markable > 0,
    forChild: {
      awarded: mark.awarded,
      markable: mark.markable,
      points: mark.points.map(({ id, label, says, earned, marks, status }) => ({
        id,
        label,
        says,
        earned,
        marks,
        status,
      })),
      waitingForTeacher: mark.unresolved > 0,
      unresolved: mark.unresolved,
    },
  };
  return own.grade;
}
