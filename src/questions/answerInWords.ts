import { optionLetter } from "./card/speech.ts";
import { listOf, textOf } from "./marking/fields.ts";
import type { Payload } from "./types.ts";

/** Types answered with an option's place. Elsewhere "3" is the answer three, not the fourth option. */
export const ANSWERED_BY_PLACE = new Set([
  "shape-series",
  "shape-odd",
  "shape-matrix",
  "shape-code",
  "fold-punch",
  "cube-count",
  "label-pick",
]);

interface Answered {
  type?: string;
  payload?: Payload | null;
}

/** The words at a place of a list; pictures have none, and are called by their letter. */
function entryAt(list: unknown, place: number): string {
  return textOf(listOf(list)[place]) || `Option ${optionLetter(place)}`;
}

/** Stored numbers have a hyphen for a minus sign. */
function signed(number: string): string {
  return number.replaceAll("-", "−");
}

/**
 * Stored answers are written for machines ("cat::mammal|trout::fish"): this is for a child. Where there
 * is room, pairs are easier to read in lines.
 */
export function answerInWords(
  { type = "mcq", payload }: Answered,
  answer: unknown,
  betweenPairs = ", ",
): string {
  const text = String(answer ?? "").trim();
  const parts = text.split("|");
  switch (type) {
    case "hottext":
      return parts.map((place) => entryAt(payload?.tokens, Number(place))).join(", ");
    case "point-plot":
      return parts.map((point) => `(${signed(point).replace(",", ", ")})`).join(", ");
    case "number-line":
      return signed(text);
    case "multi-select": {
      // Stored in text order ("21|9"); read in the order in which the options stand.
      const options = Array.isArray(payload?.options) ? payload.options.map(String) : [];
      return parts.sort((a, b) => options.indexOf(a) - options.indexOf(b)).join(", ");
    }
    case "graphic-gap-match":
      // The first half only names a place on the picture.
      return parts.map((part) => part.replace(/^.*::/, "")).join(", ");
    case "drag-order":
    case "table-fill":
    case "gap-match":
      return parts.join(", ");
    case "categorize":
    case "matching":
      // A pair without its second half belongs to something that stays where it is.
      return parts
        .filter((part) => !part.endsWith("::"))
        .map((part) => part.replace("::", ": "))
        .join(betweenPairs);
    default: {
      if (!ANSWERED_BY_PLACE.has(type)) return text;
      if (/^\d+$/.test(text)) return entryAt(payload?.options, Number(text));
      // Graded pictures come back counted from 1.
      const [, count] = text.match(/^Option (\d+)$/) ?? [];
      return count ? entryAt(payload?.options, Number(count) - 1) : text;
    }
  }
}
