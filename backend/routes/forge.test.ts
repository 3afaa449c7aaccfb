import { beforeEach, expect, test } from "vitest";
import { startTestApi, type TestApi, type TestClient } from "../testClient.ts";

let api: TestApi;
let amber: TestClient;
beforeEach(async () => {
  api = await startTestApi();
  amber = await api.signIn("Amber");
});

const SKILL = "add-fractions";

async function hone(answers: string) {
  api.clock.now += 60_000;
  for (const answer of answers) {
    const attempt = { topic: SKILL, difficulty: "easy", correct: answer === "+" };
    await amber.post("/study/attempt", attempt);
  }
  return amber.post("/kid/hone-complete", { skillId: SKILL, correct: 5, seconds: 60 });
}

test("a run pays by the answers that were heard of, each once", async () => {
  expect(await hone("+++++")).toMatchObject({ awarded: 10, streak: 1, milestone: false, bonus: 0 });
  expect(await hone("")).toMatchObject({ awarded: 0, streak: 1 });
  expect(await hone("+-+-+-++-")).toMatchObject({ awarded: 10 });
  // Five right answers out of twenty are what comes of tapping at random.
  expect(await hone("+---+---+---+---+---")).toMatchObject({ awarded: 0 });
});

test("when the day has no more to give, who knew the answers is told so", async () => {
  const awards = [];
  for (let run = 0; run < 7; run++) awards.push(await hone("+++++"));
  expect(awards.map(({ awarded, isFull }) => [awarded, isFull])).toEqual([
    ...Array(6).fill([10, false]),
    [0, true],
  ]);
  expect(await hone("-----")).toMatchObject({ awarded: 0, isFull: false });
});

test("three days in a row are a milestone; a missed day ends them", async () => {
  const DAY = 24 * 3600 * 1000;
  const streaks = [];
  for (const days of [0, 1, 1, 2]) {
    api.clock.now += days * DAY;
    const { streak, milestone, bonus } = await hone("+++++");
    streaks.push([streak, milestone, bonus]);
  }
  expect(streaks).toEqual([
    [1, false, 0],
    [2, false, 0],
    [3, true, 10],
    [1, false, 0],
  ]);
});

test("nothing is paid for a skill that nobody teaches", async () => {
  const body = { skillId: "no-such-skill", correct: 5, seconds: 60 };
  await expect(amber.post("/kid/hone-complete", body)).rejects.toMatchObject({ status: 404 });
});
