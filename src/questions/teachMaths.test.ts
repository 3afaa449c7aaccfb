import { expect, test } from "vitest";
import { addMinutes, digitAt, surfaceArea, tenFrameCapacity, topPlace } from "./teachMaths.ts";

test.each([
  [3472, 2, 4],
  [3.47, -1, 4],
  [0.3, -1, 3],
  [-58, 1, 5],
  [58, 4, 0],
])("the digit of %s at power %s is %s", (n, power, digit) => {
  expect(digitAt(n, power)).toBe(digit);
});

test.each([
  [0, 0],
  [1000, 3],
  [999, 2],
  [0.05, -2],
  [-3472, 3],
])("%s starts at power %s", (n, power) => {
  expect(topPlace(n)).toBe(power);
});

test.each([
  [{ counters: 0 }, 10],
  [{ counters: 7, add: 3 }, 10],
  [{ counters: 7, add: 5 }, 20],
  [{ counters: 47, frames: 3 }, 30],
])("ten frames for %o hold %s", (frames, capacity) => {
  expect(tenFrameCapacity(frames)).toBe(capacity);
});

test.each([
  [11, 50, 20, { h: 12, m: 10 }],
  [23, 50, 20, { h: 0, m: 10 }],
  [0, 10, -20, { h: 23, m: 50 }],
])("%s:%s and %s minutes is %o", (hour, minute, add, time) => {
  expect(addMinutes(hour, minute, add)).toEqual(time);
});

test.each([
  [{ solid: "cube", h: 3 }, 54],
  [{ solid: "cube" }, null],
  [{ solid: "cuboid", w: 2, d: 3, h: 4 }, 52],
  [{ solid: "cuboid", w: 2, d: 3 }, null],
  [{ solid: "tetrahedron", w: 2, d: 3, h: 4 }, null],
])("the surface of %o is %s", (solid, area) => {
  expect(surfaceArea(solid)).toBe(area);
});
