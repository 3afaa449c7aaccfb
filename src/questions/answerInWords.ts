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

function entryAt(list: unknown, place: string): string {
  const entry = Array.isArray(list) ? list[Number(place)] : undefined;
  return typeof entry === "string" ? entry : `Option ${Number(place) + 1}`;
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
      return parts.map((place) => entryAt(payload?.tokens, place)).join(", ");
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
    default:
      return ANSWERED_BY_PLACE.has(type) && /^\d+$/.test(text)
        ? entryAt(payload?.options, text)
        : text;
  }
}
