import { expect, test } from "vitest";
import { GameTime, thinkingSeconds } from "./thinkingTime.ts";

/** What children need who know how: to read it at the pace of their year, and to work it out. */
test.each([
  [1, 11, "10, 20, 30, 40 … What comes next?", "45, 41, 60, 50"],
  [1, 12, "What is it made of? Coin", "paper, glass, metal, wood"],
  [1, 18, "There are 8 biscuits. Poppy eats 7. How many are left?", "2, 15, 1, 0"],
  [3, 8, "Which food has the most protein?", "bread, lettuce, fish"],
  [3, 11, "Red is 12 and blue is 7. How many more are red?", "5, 19, 7, 12"],
  [5, 5, "What is 7 × 8?", "54, 56, 63, 48"],
  [5, 12, "Work out 8.9 − 6.6.", "2.3, 3.3, 2.4, 2.2"],
  [8, 11, "Solve 4x + 9 = 3x + 17.", "7, 26, 9, 8"],
  [10, 12, "Expand (x + 7)(x + 5).", "x² + 35, x² + 12x + 35, x² + 35x + 12"],
])("year %i needs %i s: %s", (year, needed, prompt, options) => {
  const seconds = thinkingSeconds({ prompt, opts: options.split(", ") }, year);
  expect(seconds).toBeGreaterThan(0.85 * needed);
  expect(seconds).toBeLessThan(needed + 5.5);
});

test("a game is slow while a long question is read, and no longer than that", () => {
  const time = new GameTime();
  const after = (seconds: number, hasActed = false) => {
    let passed = 0;
    for (let t = 0; t < 60 * seconds; t++) passed += time.pass(1 / 60, hasActed);
    return passed;
  };
  time.asked({ thinking: 12 });
  expect(after(12)).toBeLessThan(6.5);
  expect(after(2)).toBeGreaterThan(1.8);
  time.asked({ thinking: 12 });
  after(3);
  expect(after(2, true)).toBeGreaterThan(1.8);
  time.asked({});
  expect(after(2)).toBeCloseTo(2);
});
