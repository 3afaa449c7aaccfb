import { expect, test } from "vitest";
import { timelineLayout } from "./timeline.ts";
import { periodText } from "./years.ts";

test("events lie on a timeline as far apart as they are in time", () => {
  const entries = [0, 0.25, 1].map((share) => ({ share, height: 20 }));
  const { start, end, dots } = timelineLayout(entries);
  expect(dots).toEqual([start, start + (end - start) / 4, end]);
});

test.each([
  [-100, -43, "BCE/CE", "100 to 43 BCE"],
  [-55, 410, "BCE/CE", "55 BCE to 410 CE"],
  [1485, 1603, "", "1485 to 1603"],
  [2500, 800, "BC", "2500 to 800 BC"],
])("from %s to %s in the era %j is %j", (from, to, era, period) => {
  expect(periodText(from, to, era)).toBe(period);
});
