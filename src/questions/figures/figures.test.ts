import { expect, test } from "vitest";
import { countersIn, linesOf } from "./counters.ts";
import { drawnSize } from "./drawnSize.ts";
import { runsInside } from "./runs.ts";
import { shares } from "./shares.ts";

test.each([
  [3, 4, [105, 140]],
  [10, 1, [140, 50]],
  [undefined, 4, [176, 118]],
  [0, 4, [176, 118]],
])("a triangle of %s by %s is drawn %j", (w, h, size) => {
  expect(drawnSize(w, h, { usual: [176, 118], longest: 140, least: [60, 50] })).toEqual(size);
});

test("a curve is broken where it leaves the grid or misses a point", () => {
  const range = { min: 0, max: 10, step: 1 };
  const points = [[0, 1], [1, 5], [2, 11], [3, 9], null, [4, 2], [5, 0], [11, 1]];
  expect(runsInside(points, range, range)).toEqual([
    [
      [0, 1],
      [1, 5],
    ],
    [[3, 9]],
    [
      [4, 2],
      [5, 0],
    ],
  ]);
});

test.each([
  [
    { counters: 12, add: 3 },
    { there: 10, coming: 0 },
  ],
  [
    { counters: 8, add: 5 },
    { there: 8, coming: 2 },
  ],
  [{ counters: -2 }, { there: 0, coming: 0 }],
])("ten places hold of %o only %o", (fields, counters) => {
  expect(countersIn(fields, 10)).toEqual(counters);
});

test("an array has 1 to 12 whole rows", () => {
  expect([15, 2.7, 0, "many"].map(linesOf)).toEqual([12, 2, 1, 1]);
});

test("small parts are drawn larger than they are, and all together fill the whole", () => {
  const [large, small] = shares([90, 10], 0.18) as [number, number];
  expect(large).toBeCloseTo(0.833, 3);
  expect(small).toBeCloseTo(0.167, 3);
});
