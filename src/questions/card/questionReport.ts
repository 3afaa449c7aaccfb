import type { QuestionRecord } from "../types.ts";

export const REPORT_REASONS = [
  { id: "wrong-answer", emoji: "❌", label: "The answer is wrong" },
  { id: "confusing", emoji: "🤔", label: "I could not understand it" },
  { id: "not-my-level", emoji: "📈", label: "Too hard / too easy for me" },
  { id: "looks-broken", emoji: "🧩", label: "Something looks broken" },
] as const;

export type ReportReason = (typeof REPORT_REASONS)[number]["id"];

/** What a report tells of the question; free-text surfaces have no whole record. */
export type ReportedQuestion = Pick<QuestionRecord, "question" | "questionId" | "_skillId">;

/** The body of a report to the grown-ups. */
interface QuestionReport {
  practiceId: string | null;
  skillId: string | null;
  questionText: string;
  answerGiven: string | null;
  reason: ReportReason;
  surface: string;
}

function answerText(answer: unknown): string | null {
  if (answer === null || answer === undefined || answer === "") return null;
  const text = typeof answer === "object" ? JSON.stringify(answer) : String(answer);
  return text.slice(0, 200);
}

export function questionReport(
  q: ReportedQuestion,
  reason: ReportReason,
  { practiceId, answer, surface }: { practiceId?: string; answer: unknown; surface: string },
): QuestionReport {
  return {
    practiceId: practiceId ?? q.questionId ?? null,
    skillId: q._skillId ?? null,
    questionText: q.question.slice(0, 300),
    answerGiven: answerText(answer),
    reason,
    surface,
  };
}
