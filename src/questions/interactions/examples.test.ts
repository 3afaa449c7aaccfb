import { expect, test } from "vitest";
import { initialResponse, isAnswerCorrect } from "../answers.ts";
import { ANSWER_EXAMPLES } from "./examples.ts";
import { canBeAnswered, isInteractive } from "./payload.ts";

test.each(Object.entries(ANSWER_EXAMPLES))("the %s example is sound", (type, example) => {
  const { question, right, wrong } = example;
  expect(question.type).toBe(type);
  expect(!isInteractive(type) || canBeAnswered(question)).toBe(true);
  expect(isAnswerCorrect(question, right)).toBe(true);
  expect(isAnswerCorrect(question, wrong)).toBe(false);
  expect(isAnswerCorrect(question, initialResponse(question))).toBe(false);
});
