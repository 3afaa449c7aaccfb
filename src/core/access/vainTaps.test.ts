import { expect, test } from "vitest";
import { besideAll, countTap, isAtALoss, NO_TAPS } from "./vainTaps.ts";

test.each([
  ["one tap", [[0, 0]], false],
  [
    "a double tap",
    [
      [0, 0],
      [200, 0],
    ],
    false,
  ],
  [
    "two taps",
    [
      [0, 0],
      [900, 0],
    ],
    true,
  ],
  [
    "two taps, of which something came of the first",
    [
      [0, 0],
      [900, 1],
    ],
    false,
  ],
] as [string, [at: number, heeded: number][], boolean][])(
  "a child is at a loss after %s: %s",
  (_, taps, expected) => {
    const counted = taps.reduce((so, [at, heeded]) => countTap(so, at, heeded), NO_TAPS);
    expect(isAtALoss(counted, taps.at(-1)![1])).toBe(expected);
    expect(isAtALoss(counted, 9), "something came of it after all").toBe(false);
  },
);

const box = (x: number, y: number, w: number, h = 40) => {
  return { left: x - w / 2, right: x + w / 2, top: y - h / 2, bottom: y + h / 2 };
};

test.each([
  ["three in a row", [70, 200, 330].map((x) => box(x, 300, 60))],
  ["three in a column", [300, 400, 500].map((y) => box(200, y, 96))],
  ["steps", [box(128, 225, 96), box(198, 297, 96), box(270, 378, 96)]],
  ["four large buttons", [100, 300].flatMap((x) => [700, 764].map((y) => box(x, y, 180, 54)))],
  ["two buttons over one", [box(100, 694, 180), box(295, 694, 190), box(200, 760, 260)]],
])("a finger that shows what to do with %s is neither on one of them nor under it", (_, things) => {
  const { x, y } = besideAll(things, { width: 400, height: 800 });
  const isMeant = things.some(
    ({ left, right, top, bottom }) => x > left + 4 && x < right - 4 && y > top && y < bottom + 40,
  );
  expect(isMeant, `${x}, ${y}`).toBe(false);
});
