import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import { isAnswerCorrect } from "../../src/questions/answers.ts";
import { makeClearly, numberChoice, taught, typed } from "./make.ts";

test("plain working says what every step comes to, and says it once", () => {
  const { workingSteps } = taught({
    steps: [
      { say: "First:", value: "Pip ran out." },
      { say: "Add the ones.", expr: "2 + 3", value: 5 },
      { say: "The last number you say is 5.", value: 5 },
      { say: "Write the letter of that sound.", value: "h" },
      { say: "Take 10 from 15.", value: 5 },
    ],
  });
  expect(workingSteps).toEqual([
    "First: Pip ran out.",
    "Add the ones. 2 + 3 = 5",
    "The last number you say is 5.",
    "Write the letter of that sound. h",
    "Take 10 from 15. 5",
  ]);
});

test.each([
  ["lunches", "lunches.", true],
  ["35", "35.", true],
  ["1.5", "15.", false],
  ["?", "?.", false],
  ["पानी", "पानी।", true],
])("%s may be typed as “%s”: %s", (answer, response, isRight) => {
  expect(isAnswerCorrect(typed("Which one?", answer), response)).toBe(isRight);
});

test.each([
  ["mcq", (options: string[]) => ({ options })],
  ["multi-select", (options: string[]) => ({ payload: { options } })],
  ["matching", (left: string[]) => ({ payload: { left } })],
] as const)(
  "no %s has an option that is empty or stands twice, whoever wrote it",
  (type, holding) => {
    const lists = [
      ["", "a"],
      ["a", "b", "a"],
      ["a", "b"],
    ];
    const make = () => ({ type, question: "?", answer: "a", ...holding(lists.shift() ?? []) });
    expect(makeClearly({ id: "any", make }, 0, Math.random)).toMatchObject(holding(["a", "b"]));
    const onlyEmpty = () => ({ type, question: "?", answer: "a", ...holding([""]) });
    expect(() => makeClearly({ id: "any", make: onlyEmpty }, 0, Math.random)).toThrow("any");
  },
);

test.each([
  [7, /^(\d|10)$/],
  [36_000, /^\d\d000$/],
  [-4, /^−?\d$/],
])("%s stands among numbers that a child may get", (answer, believable) => {
  for (let seed = 1; seed <= 20; seed++) {
    const { options } = numberChoice("How many?", answer, [], seededRandom(seed));
    expect(options).toHaveLength(4);
    for (const option of options ?? []) expect(option).toMatch(believable);
  }
});
