import { initialResponse } from "../../../questions/answers.ts";
import type { QuestionRecord, QuestionResponse, TeachBlock } from "../../../questions/types.ts";

/** What the back-end says to the answer of a lesson's question. */
export interface LessonGrade {
  correct?: boolean;
  /** Neither right nor wrong: a written answer that only a person can judge. */
  undecided?: boolean;
  awarded?: number;
  answer?: string | number;
  workingSteps?: string[];
  hint?: string;
  feedback?: Record<string, string>;
  teach?: TeachBlock;
}

/** The question with what its grading tells. */
export function gradedQuestion(check: QuestionRecord, grade: LessonGrade): QuestionRecord {
  const { answer, workingSteps, hint, feedback, teach } = grade;
  const told = Object.entries({ answer, workingSteps, hint, feedback, teach });
  return { ...check, ...Object.fromEntries(told.filter(([, value]) => value != null)) };
}

/** What a child has answered so far. */
interface OpenAnswer {
  value: QuestionResponse;
  /** The question's view has reported its empty state, which is no answer. */
  opened: boolean;
  touched: boolean;
}

export const OPEN: OpenAnswer = { value: null, opened: false, touched: false };

export function changed(
  { opened, touched }: OpenAnswer,
  value: QuestionResponse,
  check: QuestionRecord,
): OpenAnswer {
  const isEmpty = JSON.stringify(value) === JSON.stringify(initialResponse(check));
  const isOpening = !touched && !opened && isEmpty;
  return { value, opened: opened || isOpening, touched: !isOpening };
}

export function isReady({ value, touched }: OpenAnswer): boolean {
  return touched && value !== null && value !== "";
}
