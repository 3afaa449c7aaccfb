import { expect, test } from "vitest";
import { timelineLayout } from "./timeline.ts";

test("events lie on a timeline as far apart as they are in time", () => {
  const entries = [0, 0.25, 1].map((share) => ({ share, height: 20 }));
  const { start, end, dots } = timelineLayout(entries);
  expect(dots).toEqual([start, start + (end - start) / 4, end]);
});
