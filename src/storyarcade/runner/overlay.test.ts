import { expect, test } from "vitest";
import type { ArcadeQuestion } from "../../arcade/feed/arcadeQuestion.ts";
import { inOneLine, keysForThumbs, lessonLines, questionInPlay } from "./overlay.ts";

const served: ArcadeQuestion[] = [
  { prompt: "2 + 3", opts: ["5", "6"], ans: "5", skillId: "adding" },
  {
    prompt: "A colour?",
    opts: ["A", "B"],
    ans: "B",
    skillId: "words",
    optsFull: ["seven", "blue"],
    lettered: true,
  },
  { prompt: "held back", opts: ["1", "2"], ans: "1" },
];
const shown = (status: object) =>
  questionInPlay(status, served)?.options.map(({ mark, text }) => `${mark} ${text}`);

test("the panel shows the question in play, in the world's order, and what its letters mean", () => {
  expect(shown({ prompt: "2 + 3", options: ["6", "5"] })).toEqual(["1 6", "2 5"]);
  expect(shown({ prompt: "A colour?", opts: ["B", "A"] })).toEqual(["B blue", "A seven"]);
  expect(shown({ prompt: "2 + 3" })).toEqual(["1 5", "2 6"]);
  const twice = ["cold", "wet"].map((word, n) => {
    return { ...served[1]!, n, optsFull: [word, "blue"] };
  });
  const [first] = questionInPlay({ prompt: "A colour?", n: 0 }, twice)!.options;
  expect(first!.text).toBe("cold");
  expect(shown({ prompt: "" })).toBeUndefined();
  expect(questionInPlay({ prompt: "A colour?" }, served)?.skillId).toBe("words");
});

test.each([
  ["🐸 🐶 🐸 ❓\nWhat belongs there?", "🐸 🐶 🐸 ❓ What belongs there?"],
  ["Solve the equations:\nx + y = 7\nx − y = 5", "Solve the equations: x + y = 7; x − y = 5"],
  [
    "Goals: 0, matches: 3\nGoals: 1, matches: 2\nWhat is the mean?",
    "Goals: 0, matches: 3; Goals: 1, matches: 2. What is the mean?",
  ],
  ["Read this.\n\nWho is it?", "Read this. Who is it?"],
  ["“I am all ears.”\nWhat does this mean?", "“I am all ears.” What does this mean?"],
])("lines of a question stay apart in one: %j", (prompt, line) => {
  expect(inOneLine(prompt)).toBe(line);
});

test("who plays by touch is told of the button, not of a space bar", () => {
  expect(keysForThumbs("HOLD SPACE to draw · SPACE", "DRAW")).toBe("HOLD DRAW to draw · DRAW");
  expect(keysForThumbs("Shift runs · E or Space at a door goes in", "GO")).toBe(
    "Run is faster · GO at a door goes in",
  );
  expect(keysForThumbs("← → steer · SPACE jump, timed", "JUMP")).toBe("← → steer · JUMP, timed");
});

test("of a lesson seven lines are told, none of them a mere word", () => {
  const lesson = {
    title: "not one of the fields that are read",
    rule: "Add the ones first.",
    concept: "short",
    blocks: [{ text: "Then add the tens.", hint: 12 }, { deep: "never read, whatever it is" }],
  };
  expect(lessonLines(lesson)).toEqual(["Add the ones first.", "Then add the tens."]);
  expect(lessonLines(Array.from({ length: 9 }, (_, i) => `This is line ${i}.`))).toHaveLength(7);
  expect(lessonLines({ text: { text: { text: { text: "too deep to be found" } } } })).toEqual([]);
});
