import type { QuestionRecord, QuestionResponse } from "../types.ts";

export interface QuestionCardProps {
  /** The question; once graded, with the grade reply's fields laid over it. */
  q: QuestionRecord;
  value: QuestionResponse;
  onChange: (response: QuestionResponse) => void;
  revealed: boolean;
  /** The answer to show; without one there is no verdict line. */
  correctAnswer?: string | null;
  accent?: string;
  flavor?: string;
  report?: boolean;
  practiceId?: string;
  surface?: string;
}

/** Draws a question wherever a child answers one. */
export function QuestionCard({ q }: QuestionCardProps) {
  return <div>{q.question}</div>;
}
