import type { Passage, QuestionRecord, TeachBlock } from "../questions/types.ts";

/** One worked example of a lesson. */
export interface LessonExample {
  question?: string | QuestionRecord;
  answer?: string | number;
  answerText?: string;
  workingSteps?: string[];
  teach?: TeachBlock | null;
  teachTier?: string;
  passage?: Passage;
  /** True when its last step is left to the child. */
  faded?: boolean;
  [field: string]: unknown;
}

/** A topic's lesson, as the back-end sends it; every field may be missing. */
export interface MacroskillLesson {
  id?: string;
  title?: string;
  examples?: LessonExample[];
  /** A one-example lesson has its question here instead. */
  q?: QuestionRecord | string;
  lessonEventId?: string | number;
  [field: string]: unknown;
}
