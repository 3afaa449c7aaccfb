import { responseInWords } from "../../questions/answerInWords.ts";
import type { GradeResult, PracticeItem } from "../../questions/sessions/practice/types.ts";
import type { QuestionRecord, QuestionResponse } from "../../questions/types.ts";

export const SPRINT_MS = 60_000;

interface SprintBelt {
  name: string;
  color: string;
}

const BELTS: [from: number, name: string, color: string][] = [
  [30, "Black belt", "#111827"],
  [22, "Blue belt", "#2563eb"],
  [16, "Green belt", "#16a34a"],
  [10, "Orange belt", "#ea580c"],
  [5, "Yellow belt", "#ca8a04"],
  [Number.NEGATIVE_INFINITY, "White belt", "#9ca3af"],
];

export function sprintBelt(score: number): SprintBelt {
  const [, name, color] = BELTS.find(([from]) => score >= from)!;
  return { name, color };
}

/** One answer of a sprint, to be looked at when it is over. */
export interface ReviewEntry {
  practiceId: string;
  /** With its right answer and all that its grading has told. */
  question: QuestionRecord;
  yourAnswer: QuestionResponse;
  correct: boolean;
}

export function reviewEntry(
  { practiceId, question }: PracticeItem,
  yourAnswer: QuestionResponse,
  verdict: GradeResult,
): ReviewEntry {
  const { correct, answer, workingSteps = [], hint, feedback, teach } = verdict;
  return {
    practiceId,
    question: { ...question, correctAnswer: answer, workingSteps, hint, feedback, teach },
    yourAnswer,
    correct: !!correct,
  };
}

/** A child's answer in words; a dash for none. */
export function formatAnswer(question: QuestionRecord, answer: QuestionResponse): string {
  return responseInWords(question, answer) ?? "—";
}
