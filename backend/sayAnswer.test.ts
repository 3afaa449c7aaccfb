import { expect, test } from "vitest";
import type { QuestionResponse } from "../src/questions/types.ts";
import { sayAnswer } from "./sayAnswer.ts";

test.each<[response: QuestionResponse, says: string | null]>([
  [["0.75", "1,500"], "0.75, 1,500"],
  [["Who", "is", "there?"], "Who is there?"],
  [
    ["The lights, all of them, went out.", "Juno read."],
    "The lights, all of them, went out; Juno read",
  ],
  [{ "Homework is too long.": "view" }, "Homework is too long → view"],
  [["", ""], null],
])("%j is said as %s", (response, says) => {
  expect(sayAnswer({ type: "drag-order", question: "Put them in order." }, response)).toBe(says);
});
