import { expect, test } from "vitest";
import { contrastRatio, MIN_CONTRAST } from "../../core/design/colour.ts";
import type { QuestionRecord } from "../types.ts";
import { chartScale, pieAngles, slicePath } from "./chartScale.ts";
import { CARD_FLAVOURS, cardFlavour } from "./flavours.ts";
import { questionSpeechText } from "./questionAloud.ts";
import { questionReport } from "./questionReport.ts";
import { verdictOn } from "./verdict.ts";

const record = (type: string, rest: Partial<QuestionRecord> = {}): QuestionRecord => ({
  type,
  question: "?",
  ...rest,
});

test.each(Object.entries(CARD_FLAVOURS))("every word on a %s card can be read", (_id, flavour) => {
  const grounds = String(flavour.card.background).match(/#[0-9a-f]{6}/g) ?? [];
  expect(grounds).not.toHaveLength(0);
  const inks = [flavour.qFont.color, flavour.eyebrow?.color, flavour.quietInk].filter(
    (ink) => !!ink,
  );
  const pairs = grounds.flatMap((ground) => inks.map((ink) => [String(ink), ground] as const));
  pairs.push(...(flavour.quadColors ?? []).map((ground) => ["#ffffff", ground] as const));
  expect(pairs.filter(([ink, ground]) => contrastRatio(ink, ground) < MIN_CONTRAST)).toEqual([]);
});

test.each([undefined, "practice-latin", "constructor"])(
  "a surface %s looks like practice",
  (id) => {
    expect(cardFlavour(id)).toBe(CARD_FLAVOURS.practice);
  },
);

const turns = { kind: "meaning", terms: ["earth spins"] };
const written = record("free-text", {
  _markScheme: {
    marks: 1,
    criteria: [{ id: "a", label: "A", says: "A", marks: 1, detect: turns }],
  },
});
const inTwoParts = record("free-text", {
  _markScheme: {
    marks: 2,
    criteria: [
      { id: "a", label: "A", says: "A", marks: 1, detect: turns },
      { id: "b", label: "B", says: "B", marks: 1, detect: { kind: "lines", min: 2 } },
    ],
  },
});
const numbers = { options: ["3", "1", "2", "0"] };

test.each<[QuestionRecord, string, string | null, string | null]>([
  [record("mcq", numbers), "0", "0", "right"],
  // "3" is an answer here, not the option in fourth place.
  [record("mcq", numbers), "3", "0", "wrong"],
  [record("numeric", { accept: ["0.5"] }), "0.5", "1/2", "right"],
  [record("shape-odd", { payload: { options: [{}, {}, {}] } }), "2", "Option 3", "right"],
  [record("mcq", numbers), "0", null, null],
  [written, "The Earth spins round once a day.", "It turns.", "right"],
  [written, "Our planet never keeps still for a moment.", "It turns.", "open"],
  [inTwoParts, "The Earth spins round once a day.", "It turns.", "part"],
  [written, "No idea", "It turns.", "wrong"],
])("%j answered with %j while %j is shown is %s", (q, response, shown, verdict) => {
  expect(verdictOn(q, response, shown)).toBe(verdict);
});

test("choices are read aloud after their question, other options are not", () => {
  const options = ["red", "blue"];
  const q = { question: "Which colour?", options };
  expect(questionSpeechText({ ...q, type: "mcq" })).toBe(
    "Which colour?. Option A. red. Option B. blue",
  );
  expect(questionSpeechText({ ...q, type: "binary" })).toBe("Which colour?");
});

test.each([
  ["Which one rhymes with 🐷 pig?", "Which one rhymes with pig?"],
  ["3️⃣ three, 👁️ eye, 🧑‍🏫 teacher", "three, eye, teacher"],
  ["➡️ the swings, 🪙 10p, 🍎 🍐 ❓", "➡️ the swings, 🪙 10p, 🍎 🍐 ❓"],
])("“%s” is read aloud as “%s”", (question, said) => {
  expect(questionSpeechText({ question, type: "binary" })).toBe(said);
});

test.each([
  [[3, -2], { hi: 3, lo: -2, span: 5, hasNegative: true }, 156 - (2 / 5) * 124],
  [["4", null, "many", 8], { hi: 8, lo: 0, span: 8, hasNegative: false }, 156],
  [[0, 0], { hi: 0, lo: 0, span: 1, hasNegative: false }, 156],
])("a chart of %j has room for all values and zero", (values, expected, zeroY) => {
  const scale = chartScale(values);
  expect(scale).toMatchObject(expected);
  expect(scale.zeroY).toBeCloseTo(zeroY);
  expect(scale.py(scale.lo)).toBe(156);
});

test("slices share the circle by value, unless their angle is fixed", () => {
  const angles = (...values: number[]) => pieAngles(values.map((value) => ({ value })));
  expect(angles(1, 1, 2)).toEqual([90, 90, 180]);
  expect(angles(3, -1)).toEqual([360, 0]);
  expect(angles(0)).toEqual([0]);
  expect(pieAngles([{ value: 9, deg: 120 }, { value: 1 }])).toEqual([120, 36]);
});

test("slices run clockwise from the top, and a whole pie is drawn", () => {
  expect(slicePath([90, 90, 64], 0, 90)).toBe("M90 90L90.00 26.00A64 64 0 0 1 154.00 90.00Z");
  expect(slicePath([90, 90, 64], 0, 180)).toContain("0 0 1");
  expect(slicePath([90, 90, 64], 0, 270)).toContain("0 1 1");
  expect(slicePath([90, 90, 64], 0, 360)).toContain("90.00 154.00A64 64 0 0 1 90.00 26.00");
});

test.each([
  [{ x: 1 }, '{"x":1}'],
  [0, "0"],
  [null, null],
  ["a".repeat(500), "a".repeat(200)],
])("a report on the answer %j sends %j", (answer, answerGiven) => {
  const q = { question: "q".repeat(500), questionId: "q1", _skillId: "add" };
  expect(questionReport(q, "confusing", { answer, surface: "exam" })).toEqual({
    practiceId: "q1",
    skillId: "add",
    questionText: "q".repeat(300),
    answerGiven,
    reason: "confusing",
    surface: "exam",
  });
});
