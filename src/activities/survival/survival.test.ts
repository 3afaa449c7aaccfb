import { expect, test } from "vitest";
import { afterAnswer, heartsOf, levelOf, START } from "./survival.ts";

function climb(answers: string) {
  return [...answers].reduce((now, sign) => afterAnswer(now, sign === "+").climb, START);
}

test.each([
  ["+++", 3, 30, "❤️❤️❤️", 1],
  ["+-+-+", 3, 30, "❤️🖤🖤", 1],
  ["++++++-+", 7, 140, "❤️❤️🖤", 2],
  ["---", 0, 0, "🖤🖤🖤", 0],
])("%s leads to round %d with %d points", (answers, round, points, hearts, level) => {
  const now = climb(answers);
  expect([now.round, now.points, heartsOf(now), levelOf(now.round)]).toEqual([
    round,
    points,
    hearts,
    level,
  ]);
});
