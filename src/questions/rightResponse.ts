import { answerAsResponse } from "./answers.ts";
import type { QuestionRecord, QuestionResponse } from "./types.ts";

/**
 * The response of a child who is right. Of two types the stored answer is no response yet: pressed
 * words are stored as a text, and a line as the words that describe it.
 */
export function rightResponse(question: QuestionRecord): QuestionResponse {
  if (question.type === "hottext") return String(question.answer ?? "").split("|");
  if (question.type !== "draw-line") return answerAsResponse(question);
  const { m, c, vertical } = (question.payload?.target ?? {}) as Record<string, number>;
  if (typeof vertical === "number") {
    return [
      [vertical, 0],
      [vertical, 1],
    ];
  }
  return [
    [0, Number(c)],
    [1, Number(c) + Number(m)],
  ];
}
