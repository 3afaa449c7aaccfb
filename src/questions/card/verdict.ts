import { textOf } from "../../core/fields.ts";
import { ANSWERED_BY_PLACE } from "../answerInWords.ts";
import { isAnswerCorrect, isRevealCorrect } from "../answers.ts";
import { markFreeText } from "../marking/markFreeText.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";

/** Of written answers, "part" has earned some of its marks, and "open" takes a person to judge. */
export type Verdict = "right" | "wrong" | "part" | "open" | null;

export const TAKES_A_PERSON = "This could be right, but it takes a person to read it.";
/** What a child hears when nobody can say yet whether a written answer is right. */
export const READ_BY_A_PERSON = `${TAKES_A_PERSON} Show it to a grown-up: it does not count against you.`;

function writtenVerdict(q: QuestionRecord, response: QuestionResponse): Verdict {
  if (isAnswerCorrect(q, response)) return "right";
  const mark = q._mark ?? (q._markScheme && markFreeText(q, textOf(response)));
  if (!mark) return "wrong";
  if (mark.unresolved > 0) return "open";
  return mark.awarded > 0 ? "part" : "wrong";
}

/** How an answer compares with the one that is shown; nothing can be said while none is shown. */
export function verdictOn(
  q: QuestionRecord,
  response: QuestionResponse,
  shownAnswer: string | number | null | undefined,
): Verdict {
  if (shownAnswer === null || shownAnswer === undefined) return null;
  if (q.type === "free-text") return writtenVerdict(q, response);
  const right = ANSWERED_BY_PLACE.has(q.type)
    ? isRevealCorrect(q, response, shownAnswer)
    : isAnswerCorrect({ ...q, answer: shownAnswer }, response);
  return right ? "right" : "wrong";
}
