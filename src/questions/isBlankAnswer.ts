import { initialResponse } from "./answers.ts";
import type { QuestionRecord } from "./types.ts";

function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined) return true;
  if (typeof value === "string") return value.trim() === "";
  return typeof value === "object" && Object.values(value).every(isEmpty);
}

/**
 * Whether a child has left a question unanswered. Some ways to answer put a first value in place by
 * themselves: that is no answer either, as long as it stands as it was.
 */
export function isBlankAnswer(question: QuestionRecord, response: unknown): boolean {
  return (
    isEmpty(response) || JSON.stringify(response) === JSON.stringify(initialResponse(question))
  );
}
