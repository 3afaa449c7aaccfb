import { expect, test } from "vitest";
import { isDoubleTap } from "./doubleTap.ts";

let now = 0;

test.each([
  ["double click of a mouse", { detail: 2 }, 90, true],
  ["quick click elsewhere", { detail: 1 }, 90, false],
  ["double tap on a phone", { detail: 1, pointerType: "touch" }, 390, true],
  ["first tap, asked about twice,", { detail: 1, pointerType: "touch" }, 0, false],
  ["tap after a look", { detail: 1, pointerType: "touch" }, 410, false],
])("a %s", (_what, press, after, expected) => {
  now += 1000;
  isDoubleTap({ ...press, detail: 1, timeStamp: now });
  expect(isDoubleTap({ ...press, timeStamp: now + after })).toBe(expected);
});

test.each([["touch"], ["mouse"]])("who presses on and on gets on, by %s", (pointerType) => {
  now += 1000;
  const presses = Array.from({ length: 12 }, (_, i) => i);
  const seconds = presses.filter((i) =>
    isDoubleTap({ detail: i + 1, pointerType, timeStamp: now + 220 * i }),
  );
  now += 220 * presses.length;
  expect(seconds).toEqual([1, 3, 5, 7, 9, 11]);
});
