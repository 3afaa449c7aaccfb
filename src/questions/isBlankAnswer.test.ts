import { expect, test } from "vitest";
import { initialResponse } from "./answers.ts";
import { ANSWER_EXAMPLES } from "./interactions/examples.ts";
import { isBlankAnswer } from "./isBlankAnswer.ts";

test.each(Object.entries(ANSWER_EXAMPLES))("%s: blank until it is touched", (_type, example) => {
  const { question, right, wrong } = example;
  expect(isBlankAnswer(question, initialResponse(question))).toBe(true);
  expect([right, wrong].map((response) => isBlankAnswer(question, response))).toEqual([
    false,
    false,
  ]);
});

test.each([
  [undefined, true],
  ["  ", true],
  [["", null], true],
  [{ cat: "" }, true],
  ["0", false],
  [0, false],
  [["", "x"], false],
])("%j is blank: %s", (response, blank) => {
  expect(isBlankAnswer({ type: "fill", question: "?" }, response)).toBe(blank);
});
