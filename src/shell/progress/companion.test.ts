import { expect, test } from "vitest";
import { companionGrowth } from "./companion.ts";

test.each([
  [0, 0, "Mystery Egg", 60, 3],
  [59, 0, "Mystery Egg", 1, 98],
  [60, 0, "Hatchling", 120, 3],
  [900, 1, "Soaring Eagle", 400, 27],
  // Raised by the rank, it still needs the points of the next stage.
  [0, 2, "Bright Parrot", 750, 3],
  [0, 9, "Star Dragon", undefined, 100],
  [9999, 0, "Star Dragon", undefined, 100],
])("%d points and rank %d make a %s", (points, rankIndex, name, missing, percent) => {
  const { stage, next, percent: shown } = companionGrowth(points, rankIndex);
  expect([stage.name, next?.missing, shown]).toEqual([name, missing, percent]);
});
