import { expect, test } from "vitest";
import { splitSpans } from "./splitSpans.ts";

/** Pieces as one text: each span in brackets with its number. */
function marked(text: string, spans: string[]): string {
  return splitSpans(text, spans)
    .map((piece) => (piece.span === undefined ? piece.text : `[${piece.span} ${piece.text}]`))
    .join("");
}

test.each([
  ["The cat sat.", ["sat", "The cat"], "[1 The cat] [0 sat]."],
  ["cheese", ["ch"], "[0 ch]eese"],
  // Of two that overlap the earlier stays; what is not there, or empty, is left out.
  ["The cat sat.", ["cat sat", "The cat", "dog", ""], "[1 The cat] sat."],
  ["The cat", [], "The cat"],
])("%j with the parts %j", (text, spans, pieces) => {
  expect(marked(text, spans)).toBe(pieces);
});
