import { isAnswerCorrect, isRevealCorrect } from "../answers.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";

/** Types answered with an option's place. Elsewhere "3" is the answer three, not the fourth option. */
const ANSWERED_BY_PLACE = new Set([
  "shape-series",
  "shape-odd",
  "shape-matrix",
  "shape-code",
  "fold-punch",
  "cube-count",
  "label-pick",
]);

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

function optionAt(list: unknown, place: string): string {
  const option = Array.isArray(list) ? list[Number(place)] : undefined;
  return typeof option === "string" ? option : `Option ${Number(place) + 1}`;
}

/** Stored answers are written for machines ("cat::mammal|trout::fish"): this is for a child. */
export function answerInWords(q: QuestionRecord, shownAnswer: string | number): string {
  const text = String(shownAnswer);
  const parts = text.split("|");
  switch (q.type) {
    case "hottext":
      return parts.map((place) => optionAt(q.payload?.tokens, place)).join(", ");
    case "point-plot":
      return parts.map((point) => `(${point})`).join(", ");
    case "multi-select": {
      // Stored in text order ("21|9"); read in the order in which the options stand.
      const options = Array.isArray(q.payload?.options) ? q.payload.options.map(String) : [];
      return parts.sort((a, b) => options.indexOf(a) - options.indexOf(b)).join(", ");
    }
    case "drag-order":
    case "table-fill":
    case "gap-match":
    case "categorize":
    case "matching":
    case "graphic-gap-match":
      return parts.map((part) => part.replace("::", " → ")).join(", ");
    default:
      return ANSWERED_BY_PLACE.has(q.type) && /^\d+$/.test(text)
        ? optionAt(q.payload?.options, text)
        : text;
  }
}
