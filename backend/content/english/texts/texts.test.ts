import { expect, test } from "vitest";
import { EXAM_TEXTS } from "./exam.ts";
import { FIRST_TEXTS } from "./first.ts";
import { MIDDLE_TEXTS } from "./middle.ts";
import { UPPER_TEXTS } from "./upper.ts";

test("words quoted in questions stand in their text, letter for letter", () => {
  const quoted = [
    ...[...FIRST_TEXTS, ...MIDDLE_TEXTS, ...UPPER_TEXTS].map(({ text, clues, words = [] }) => ({
      text,
      quotes: [...clues.map(({ evidence }) => evidence), ...words.map(([word]) => word)],
    })),
    ...EXAM_TEXTS.map(({ text, methods }) => ({ text, quotes: methods.map(({ quote }) => quote) })),
  ];
  const missing = quoted.flatMap(({ text, quotes }) =>
    quotes.filter((quote) => !text.includes(quote)),
  );
  expect(missing).toEqual([]);
});
