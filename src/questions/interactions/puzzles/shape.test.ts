import { expect, test } from "vitest";
import { proportioned, ring, shapeName } from "./shape.ts";

test("the first corner or dot stands straight above the centre, the others follow clockwise", () => {
  const rounded = ring(4, 10, 50).map((point) => point.map(Math.round));
  expect(rounded).toEqual([
    [50, 40],
    [60, 50],
    [50, 60],
    [40, 50],
  ]);
});

test("rectangles and ovals keep their proportions, or take the usual ones", () => {
  expect(proportioned(1, 2, 40)).toEqual([20, 40]);
  expect(proportioned(0, undefined, 30)).toEqual([30, 20]);
});

test.each([
  [{}, "empty square"],
  [{ sides: 20, fill: "solid", dots: 1 }, "filled circle with 1 dot"],
  [{ kind: "solid", solid: "triangular-prism" }, "empty triangular prism"],
  [
    { kind: "poly", points: ["0,0", "1,0", "0,1"], rot: 90 },
    "empty shape with 3 corners turned 90 degrees",
  ],
  [{ kind: "solid", solid: "banana" }, "empty cube"],
  [null, "empty square"],
])("%j is called %j", (shape, name) => {
  expect(shapeName(shape)).toBe(name);
});
