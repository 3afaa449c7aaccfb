import { expect, test } from "vitest";
import { arcadeGames } from "./arcadeHall.ts";
import { withFourOptions } from "./fourOptions.ts";
import { adviceOn, gradeOf, progressRows, sheetClock, studySheets } from "./worksheetsAndTests.ts";

const halls = ["Halves", "Money", "Time", "Shapes", "Angles"].map((display, i) => ({
  display,
  skills: i === 1 ? [] : [1, 2, 3, 4].map((n) => ({ id: `${display}-${n}`, label: display })),
}));
const work = (n: number) =>
  Array.from({ length: n }, (_, i) => ({ id: `hw${i}`, title: `Sheet ${i}`, skillIds: ["x"] }));
const TEST = "Timed test · 10 in 4 minutes";
const BOARD = "My progress board";

test.each([
  [0, ["Halves", "Time", "Shapes", "Angles", TEST, BOARD]],
  [2, ["Sheet 0", "Sheet 1", "Halves", "Time", TEST, BOARD]],
  [5, ["Sheet 0", "Sheet 1", "Sheet 2", "Sheet 3", TEST, BOARD]],
])("with %i pieces of homework the pads offer %j", (count, titles) => {
  const sheets = studySheets(work(count), halls, "Pip");
  expect(sheets.map(({ title }) => title)).toEqual(titles);
  expect(sheets.at(-2)).toMatchObject({
    skillIds: ["Halves-1", "Time-1", "Shapes-1", "Angles-1"],
    timed: 240,
    total: 10,
  });
});

test("without anything to teach there is homework and the board, and no test", () => {
  const sheets = studySheets(work(1), [], "Pip");
  expect(sheets.map(({ title }) => title)).toEqual(["Sheet 0", BOARD]);
});

test("the clock rounds up, warns at half a minute and stops at nought", () => {
  const at = (ms: number) => sheetClock(240_000, ms);
  expect(at(0)).toEqual({ text: "4:00", warn: false });
  expect(at(209_000)).toEqual({ text: "0:31", warn: false });
  expect(at(209_500)).toEqual({ text: "0:31", warn: false });
  expect(at(210_000)).toEqual({ text: "0:30", warn: true });
  expect(at(300_000)).toEqual({ text: "0:00", warn: true });
});

test.each([
  [0.8, "Excellent work."],
  [0.6, "Good work."],
  [0.4, "Keep at it. The podiums outside explain these."],
])("a share of %d is called: %s", (ratio, words) => {
  expect(gradeOf(ratio).words).toBe(words);
});

test("the board names what is weak and what is strong", () => {
  const scores = [45, 59, 60, 79, 80, 95, null];
  const topics = scores.map((avgScore, i) => ({ topic: `T${i}`, avgScore }));
  const me = { kid: { points: 7 }, streak: { current: 1 } };
  expect(progressRows(me, { topics, summary: { dueForReviewCount: 2 } }, 1)).toEqual({
    rows: [
      "Points: 7 · streak 1 day",
      "Work on: T0 (45%) · T1 (59%)",
      "Strong: T4 (80%) · T5 (95%)",
      "2 skills due for review",
      "1 worksheet still to do",
    ],
    weakest: "T0",
  });
  expect(progressRows(null, null, 0).rows).toEqual(["Your record could not be loaded just now."]);
});

test("the advice names the hall that teaches the weakest topic", () => {
  const skills = [{ id: "half", label: "Halving" }];
  const both = [
    { display: "Angles", skills: [] },
    { display: "Fractions", skills },
  ];
  expect(adviceOn("Halving", both)).toContain("The hall Fractions teaches it.");
  expect(adviceOn("Poems", both)).toContain("Its lesson waits under Learn.");
});

test("of more than four options the right one stays, wherever it stood", () => {
  const opts = ["a", "b", "c", "d", "e", "f"];
  expect(withFourOptions({ opts, ans: "f" }).opts).toEqual(["a", "b", "c", "f"]);
  expect(withFourOptions({ opts, ans: "b" }).opts).toEqual(["a", "b", "c", "d"]);
});

test("the arcade fills the places of its missing games with others", () => {
  const can = ["chess", "hexgl", "darts", "grand-prix"].map((id) => ({ id, title: id }));
  expect(arcadeGames(can).map(({ title }) => title)).toEqual([
    "Grand Prix",
    "Light Racer",
    "chess",
    "darts",
  ]);
});
