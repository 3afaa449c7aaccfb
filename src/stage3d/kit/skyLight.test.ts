import { DataUtils } from "three";
import { expect, test } from "vitest";
import { skyLight } from "./skyLight.ts";

test("a sky lights from above, and its ground from below", () => {
  const [width, height] = [64, 32];
  const red = [1, 0, 0, 1].map(DataUtils.toHalfFloat);
  const blue = [0, 0, 2, 1].map(DataUtils.toHalfFloat);
  const pixels = Array.from({ length: width * height }, (_, i) =>
    i < (width * height) / 2 ? red : blue,
  );
  const image = { data: new Uint16Array(pixels.flat()), width, height };
  const { color, groundColor } = skyLight({ image });
  // An even sky as bright as a white wall gives that wall π.
  expect(color.r).toBeCloseTo(Math.PI, 1);
  expect(color.b).toBe(0);
  expect(groundColor.b).toBeCloseTo(2 * Math.PI, 1);
  expect(groundColor.r).toBe(0);
});
