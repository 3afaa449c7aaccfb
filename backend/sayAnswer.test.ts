import { expect, test } from "vitest";
import type { QuestionResponse } from "../src/questions/types.ts";
import { sayAnswer, sayRightAnswer } from "./sayAnswer.ts";

test.each<[type: string, response: QuestionResponse, says: string | null]>([
  ["drag-order", ["0.75", "1,500"], "0.75, 1,500"],
  ["drag-order", ["You", "can", "come."], "You can come."],
  ["drag-order", ["A snail came.", "It ate a leaf."], "A snail came. It ate a leaf."],
  ["multi-select", ["Slowly, it rose.", "It fell."], "Slowly, it rose; It fell"],
  ["categorize", { "Homework is too long.": "view" }, "Homework is too long → view"],
  ["drag-order", ["", ""], null],
])("%s: %j is said as %s", (type, response, says) => {
  expect(sayAnswer({ type, question: "What goes where?" }, response)).toBe(says);
});

test("a stored answer is said like a child's", () => {
  const items = ["can", "come.", "You"];
  const question = { type: "drag-order", question: "In order?", payload: { items } };
  expect(sayRightAnswer({ ...question, answer: "You|can|come." })).toBe("You can come.");
});
