import { expect, test } from "vitest";
import { sayRightAnswer } from "./sayAnswer.ts";

test.each([
  ["words make a sentence", "You|can|come.", "You can come."],
  ["sentences make a story", "A snail came.|It ate a leaf.", "A snail came. It ate a leaf."],
  ["other things are a list", "1/6|1/4|1/3", "1/6, 1/4, 1/3"],
])("put in order, %s", (_, answer, said) => {
  const items = answer.split("|").sort();
  expect(
    sayRightAnswer({ type: "drag-order", question: "In order?", payload: { items }, answer }),
  ).toBe(said);
});
