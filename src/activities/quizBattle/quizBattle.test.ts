import { expect, test } from "vitest";
import { seededRandom } from "../../core/random.ts";
import { BATTLE_LENGTH, NO_SCORES, playRound, rivalsOf, standingsOf } from "./quizBattle.ts";

test.each([
  [1.9, 15],
  [2, 14],
  [9.9, 11],
  [10, 10],
  [20, 10],
])("a right answer after %d seconds is worth %d points", (seconds, points) => {
  expect(playRound(true, seconds, Math.random)[0]).toBe(points);
  expect(playRound(false, seconds, Math.random)[0]).toBe(0);
});

test("bots are right as often as they can be, and too late for a bonus", () => {
  const random = seededRandom(1);
  const rounds = Array.from({ length: 4000 }, () => playRound(true, 5, random).slice(1));
  for (const [i, accuracy] of [0.6, 0.76, 0.9].entries()) {
    const right = rounds.map((points) => points[i]!).filter((points) => points > 0);
    expect(right.length / rounds.length).toBeCloseTo(accuracy, 1);
    expect([Math.min(...right), Math.max(...right)]).toEqual([10, 10]);
  }
});

test("who knows every answer wins, however slowly he reads; who guesses does not", () => {
  const random = seededRandom(2);
  const winsOf = (knows: number, seconds: number) => {
    const battles = Array.from({ length: 500 }, () => {
      const scores = [...NO_SCORES];
      for (let n = 0; n < BATTLE_LENGTH; n++) {
        const points = playRound(random() < knows, seconds, random);
        for (const [i, own] of points.entries()) scores[i]! += own;
      }
      return standingsOf(scores)[0]!.me;
    });
    return battles.filter(Boolean).length / battles.length;
  };
  expect([winsOf(1, 5), winsOf(1, 30)]).toEqual([1, 1]);
  expect(winsOf(0.25, 1)).toBeLessThan(0.06);
});

test("among equals the child stands ahead, then the bots in their order", () => {
  const names = (scores: number[]) => standingsOf(scores).map(({ name }) => name);
  expect(names([20, 20, 31, 31])).toEqual(["Max", "Zara", "You", "Pip"]);
  expect(names([0, 0, 0, 0])).toEqual(["You", "Pip", "Max", "Zara"]);
});

test("no bot is called like the child", () => {
  expect(rivalsOf("Zara Khan").map(({ name }) => name)).toEqual(["Pip", "Max", "Robin"]);
  expect(rivalsOf("Amber").map(({ name }) => name)).toEqual(["Pip", "Max", "Zara"]);
});
