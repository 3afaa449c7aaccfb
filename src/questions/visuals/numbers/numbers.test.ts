import { expect, test } from "vitest";
import { barModelRows } from "./barModel.ts";
import { placeOf, placesShown } from "./places.ts";

test.each([
  [3472, undefined, undefined, [3, 2, 1, 0]],
  [3.47, undefined, -2, [0, -1, -2]],
  // Without limits no digit is left out, and a decimal begins with its ones.
  [0.36, undefined, undefined, [0, -1, -2]],
  [48, 3, 1, [3, 2, 1]],
  [5, 0, 2, []],
])("a chart of %s from %s to %s shows the places %j", (value, hi, lo, powers) => {
  expect(placesShown(value, hi, lo)).toEqual(powers);
});

test("every place has a heading that a child can read", () => {
  const headings = [11, 7, 4, -4, -7].map((power) => placeOf(power).short);
  expect(headings).toEqual(["10¹¹", "TM", "TTh", "tth", "10⁻⁷"]);
});

/** Rows as texts, each bar with its percentage of the row. */
function bars(op: string, x: number, y: number): string[][] {
  return barModelRows(op, x, y, "").map((row) =>
    row.map(({ text, share }) => `${text} (${share === null ? "rest" : Math.round(100 * share)})`),
  );
}

test.each([
  ["add", 6, 18, [["6 (25)", "18 (75)"]]],
  ["sub", 10, 4, [["10 (100)"], ["6 (60)", "− 4 (40)"]]],
  // A small rest keeps room to be seen.
  ["sub", 10, 9, [["10 (100)"], ["1 (12)", "− 9 (90)"]]],
  ["compare", 3, 8, [["8 (100)"], ["3 (38)", "5 (rest)"]]],
  ["compare", 5, 5, [["5 (100)"], ["5 (100)"]]],
  ["compare", 0.4, 0.8, [["0.8 (100)"], ["0.4 (50)", "0.4 (rest)"]]],
  ["add", 0, 0, [["0 (6)", "0 (6)"]]],
])("a bar model: %s %s and %s", (op, x, y, rows) => {
  expect(bars(op, x, y)).toEqual(rows);
});
