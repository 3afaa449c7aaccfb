import { expect, test } from "vitest";
import { regionsOf } from "./regions.ts";

test("parts of a picture are told apart by where they are", () => {
  const regions = regionsOf([
    { id: "sun", x: 70, y: 5, w: 20, h: 20 },
    { id: "sea", x: 23.4, y: 80, w: 20, h: 20 },
    { id: 3, x: 0, y: 40, w: 20, h: 20 },
    "no region",
  ]);
  expect(regions.map(({ id, name }) => [id, name])).toEqual([
    ["sun", "Part 1 of 3, top right"],
    ["sea", "Part 2 of 3, bottom centre"],
    ["3", "Part 3 of 3, middle left"],
  ]);
});
