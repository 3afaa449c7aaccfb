import { beforeEach, expect, test } from "vitest";
import { purse } from "../rewards/points.ts";
import { startTestApi, type TestApi, type TestClient } from "../testClient.ts";

const DAY = 24 * 3600 * 1000;
const [SKILL, LABEL] = ["add-fractions", "Add and subtract fractions"];

let api: TestApi;
let amber: TestClient;
let zara: TestClient;
beforeEach(async () => {
  api = await startTestApi();
  // Maths is what the villain of May fears.
  api.clock.now = Date.UTC(2026, 4, 1, 15);
  [amber, zara] = [await api.signIn("Amber"), await api.signIn("Zara")];
});

async function fight(child: TestClient, answers = "+++++", headers = {}) {
  api.clock.now += 60_000;
  for (const answer of answers) {
    await child.post("/study/attempt", {
      topic: SKILL,
      subject: "maths",
      difficulty: "easy",
      correct: answer === "+",
    });
  }
  const report = { correct: 5, answered: Math.max(5, answers.length) };
  const skill = { skillLabel: LABEL, subject: "maths" };
  return child.post("/siege/battle", { ...report, ...skill }, headers);
}

test("two children free a city together, from its reveal on, and the next month brings another", async () => {
  const first = await amber.get("/siege");
  expect(first).toMatchObject({ phase: "reveal", day: 1, daysLeft: 31, pct: 0, damage: 0 });
  const phases = new Set<string>();
  let state = first;
  for (let day = 1; day < 15 && state.phase !== "liberated"; day++) {
    phases.add(state.phase);
    for (const child of [amber, zara]) {
      if (state.phase !== "liberated") ({ state } = await fight(child));
    }
    api.clock.now += DAY;
  }
  expect(state).toMatchObject({ pct: 100, hp: first.hp, damage: first.hp });
  expect([...phases]).toEqual(["reveal", "siege"]);
  const [one, two] = [await amber.get("/siege"), await zara.get("/siege")];
  expect(one.me.damage + two.me.damage).toBe(first.hp);
  // Who was still fighting meanwhile has won all the same.
  expect(await fight(zara)).toMatchObject({ won: true, damage: 0, awarded: 10 });

  api.clock.now = Date.UTC(2026, 5, 29, 15);
  amber = await api.signIn("Amber");
  const next = await amber.get("/siege");
  expect(next).toMatchObject({ phase: "climax", damage: 0, me: { damage: 0 } });
  expect(next.city).not.toBe(first.city);
  api.clock.now += DAY;
  expect(await amber.get("/siege")).toMatchObject({ phase: "last-stand", daysLeft: 1 });
});

test("a battle is won by what was known, and paid once", async () => {
  const before = purse(amber.child).points;
  const won = await fight(amber, "+-++++", { "Idempotency-Key": "lost" });
  expect(won).toMatchObject({ won: true, weak: true, damage: 200, awarded: 10 });
  const again = { correct: 5, answered: 6, skillLabel: LABEL, subject: "maths" };
  const second = await amber.post("/siege/battle", again, { "Idempotency-Key": "lost" });
  expect(second).toEqual(won);
  expect(purse(amber.child).points).toBe(before + 10);

  // Tapping at random ends in five right answers, too. So does a report without a battle.
  const guessed = await fight(amber, "+---+---+---+---+---");
  expect(guessed).toMatchObject({ won: false, damage: 0, awarded: 0 });
  expect(await fight(amber, "")).toMatchObject({ won: false, damage: 0 });
  await expect(fight(amber)).rejects.toMatchObject({ status: 409 });
  const { me } = await amber.get("/siege");
  expect(me).toEqual({ damage: 200, battlesToday: 3, battlesLeft: 0 });
});

test("a chapter that was honed and known makes this month's hits a little harder", async () => {
  const hone = async (correct: boolean) => {
    api.clock.now += 60_000;
    const answer = { topic: SKILL, subject: "maths", difficulty: "easy", correct };
    for (let n = 0; n < 5; n++) await amber.post("/study/attempt", answer);
    await amber.post("/kid/hone-complete", { skillId: SKILL, correct: 5, seconds: 60 });
  };
  for (const correct of [true, false, true, true]) await hone(correct);
  expect(await fight(amber)).toMatchObject({ weak: true, damage: 2 * 103 });
  api.clock.now = Date.UTC(2026, 5, 1, 15);
  amber = await api.signIn("Amber");
  expect(await fight(amber)).toMatchObject({ weak: false, damage: 100 });
});
