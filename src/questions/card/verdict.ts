import { ANSWERED_BY_PLACE } from "../answerInWords.ts";
import { isAnswerCorrect, isRevealCorrect } from "../answers.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";

export type Verdict = "right" | "wrong" | null;

/** How an answer compares with the one that is shown; nothing can be said while none is shown. */
export function verdictOn(
  q: QuestionRecord,
  response: QuestionResponse,
  shownAnswer: string | number | null | undefined,
): Verdict {
  if (shownAnswer === null || shownAnswer === undefined) return null;
  const right = ANSWERED_BY_PLACE.has(q.type)
    ? isRevealCorrect(q, response, shownAnswer)
    : isAnswerCorrect({ ...q, answer: shownAnswer }, response);
  return right ? "right" : "wrong";
}
