import type { QuestionRecord, QuestionResponse } from "../types.ts";

/** What the Coach is told about a wrong answer. */
export interface MentorContext {
  questionText: string;
  yourAnswer: unknown;
  correctAnswer: unknown;
  feedback: string | null;
  workingSteps: string[];
  misconceptionId: string | null;
  subject: string | null;
  skillLabel: string | null;
  topicLabel: string | null;
}

export interface WorkedSolutionProps {
  q: QuestionRecord;
  wrong: boolean;
  chosen: QuestionResponse;
  /** Posts to the Coach and gives the reply's text; offers the Coach when given. */
  askWhy?: (context: MentorContext) => Promise<string>;
  practiceId?: string;
  examQuestionId?: string;
  struggling?: boolean;
}

/** What a child sees under a graded question. */
export function WorkedSolution(_props: WorkedSolutionProps) {
  return null;
}
