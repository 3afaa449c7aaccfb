import { expect, test } from "vitest";
import { lineTicks, numberLineOf } from "./numberLine.ts";
import { partPlaces } from "./partPlaces.ts";

test.each([
  [
    "every second one where they stand close",
    { max: 20, step: 1 },
    21,
    "0 2 4 6 8 10 12 14 16 18 20",
  ],
  [
    "the last one instead of its neighbour",
    { max: 21, step: 1 },
    22,
    "0 2 4 6 8 10 12 14 16 18 21",
  ],
  ["0 among them", { min: -7, max: 7, step: 1 }, 15, "-7 -4 -2 0 2 4 7"],
  ["round ones", { max: 1, step: 0.05 }, 21, "0 0.25 0.5 0.75 1"],
  ["none that is only nearly right", { max: 2, step: 1 / 3 }, 7, "0 1 2"],
  ["the ends of a line with far too many steps", { max: 100, step: 0.25 }, 2, "0 100"],
  ["the ends of a line without steps", { max: 5, mark: 2 }, 2, "0 5"],
])("a number line has %s", (_what, params, count, numbers) => {
  const ticks = lineTicks(numberLineOf({ min: 0, ...params }), 208, 13);
  expect(ticks).toHaveLength(count);
  const numbered = ticks.filter(({ major }) => major).map(({ value }) => Number(value.toFixed(6)));
  expect(numbered.join(" ")).toBe(numbers);
});

test("marks and jumps say their value where they have no label", () => {
  const { marks, jumps } = numberLineOf({
    min: -5,
    max: 5,
    sym: "°C",
    mark: 3,
    marks: [
      { at: "-4", open: true },
      { at: 0, label: "ice" },
    ],
    jumps: [{ from: 3, to: -1 }, { from: 0, to: 2.5 }, { from: 0, to: 4, label: "up" }, { to: 1 }],
  });
  expect(marks.map(({ label }) => label)).toEqual(["−4 °C", "ice", "3 °C"]);
  expect(jumps.map(({ label }) => label)).toEqual(["−4", "+2.5", "up"]);
});

test.each([
  [
    "side by side",
    [40, 40],
    [
      [50, 0],
      [150, 0],
    ],
  ],
  [
    "closer to each other than to the edge",
    [100, 30],
    [
      [53, 0],
      [150, 0],
    ],
  ],
  [
    "by turns in two rows",
    [90, 90, 90],
    [
      [48, 0],
      [100, 1],
      [152, 0],
    ],
  ],
  [
    "under each other",
    [150, 150],
    [
      [78, 0],
      [122, 1],
    ],
  ],
])("parts hang %s", (_how, widths, places) => {
  expect(partPlaces(widths, 200).map(({ x, row }) => [x, row])).toEqual(places);
});
