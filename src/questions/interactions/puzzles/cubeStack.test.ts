import { expect, test } from "vitest";
import { cubePicture, stacksOf } from "./cubeStack.ts";

test("near cubes are drawn over far ones, and every cube over the one below", () => {
  const { width, height, faces } = cubePicture(stacksOf([[2, 1], [1]]));
  const tops = faces.filter(({ side }) => side === "top").map(({ corners }) => corners[0]);
  // Two in the far corner, then the one to its right, then the one in front of it.
  expect(tops).toEqual([
    [38, 26],
    [38, 8],
    [53, 33.5],
    [23, 33.5],
  ]);
  expect(faces).toHaveLength(12);
  expect([width, height]).toEqual([76, 82]);
});
