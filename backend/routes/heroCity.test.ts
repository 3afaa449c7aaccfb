import { beforeEach, expect, test } from "vitest";
import { HERO_POWERS } from "../../src/town/data/heroes.ts";
import { DAY_MS } from "../learner/days.ts";
import { findSkill } from "../questions/bank.ts";
import { startTestApi, type TestApi, type TestClient } from "../testClient.ts";

let api: TestApi;
let amber: TestClient;
beforeEach(async () => {
  api = await startTestApi();
  amber = await api.signIn("Amber");
});

const SKILL = "number-bonds";

/** A game's answers, and what it is told in the end. */
async function play(answers: string, game: object) {
  api.clock.now += 60_000;
  for (const answer of answers) {
    const attempt = { topic: SKILL, difficulty: "easy", correct: answer === "+" };
    await amber.post("/study/attempt", attempt);
  }
  return amber.post("/hero/hone", { ...game, right: 10, total: 10 });
}

test("a power is chosen, and its rungs are cleared one by one by what was answered", async () => {
  const powerId = "gauge";
  await amber.post("/hero/choose", { powerId });
  expect(await play("+++++++---", { powerId, rung: 1 })).toMatchObject({
    cleared: false,
    level: 0,
  });
  const cleared = { cleared: true, master: false, level: 1, awarded: 10 };
  expect(await play("++++-+++-+", { powerId, rung: 1 })).toEqual(cleared);
  // Now, while the day has points left: what was cleared earns no more.
  expect(await play("++++++++++", { powerId, rung: 1 })).toEqual({ ...cleared, awarded: 0 });
  // The same answers clear nothing twice, and no rung is left out.
  expect(await play("", { powerId, rung: 2 })).toMatchObject({ cleared: false, level: 1 });
  expect(await play("++++++++++", { powerId, rung: 3 })).toMatchObject({ cleared: false });
  for (let rung = 2; rung < 10; rung++) await play("++++++++++", { powerId, rung });
  const master = { cleared: true, master: true, level: 10 };
  expect(await play("++++++++++", { powerId, rung: 10 })).toMatchObject(master);

  const { chosen, powers } = await amber.get("/hero/me");
  expect(chosen).toBe("Gauge");
  expect(powers[3]).toMatchObject({ id: powerId, level: 10, chosen: true });
  const { rungs } = await amber.get(`/hero/ladder/${powerId}`);
  expect(rungs.filter((rung: { cleared: boolean }) => rung.cleared)).toHaveLength(10);
});

test("a honed instrument is a better one", async () => {
  const instrument = async () => (await amber.get("/hero/me")).instruments[2].instrument;
  const seen = [await instrument()];
  for (const difficulty of [1, 2, 3]) {
    await play("++++++++++", { categoryId: "maps", difficulty });
    seen.push(await instrument());
  }
  expect(seen).toEqual(["street map", "atlas", "globe", "star map"]);
});

test.each(["uk", "us", "in"] as const)("no rung is empty or out of reach (%s)", async (region) => {
  const own = await startTestApi(region);
  const milo = await own.signIn("Milo");
  for (const year of [0, 1, 5, 12]) {
    milo.child.yearGroup = year;
    for (const { id } of HERO_POWERS) {
      const { rungs } = await milo.get(`/hero/ladder/${id}`);
      expect(rungs).toHaveLength(10);
      for (const { title, skills } of rungs) {
        const years = skills.map((skill: { id: string }) => findSkill(skill.id)!.year);
        expect(years.length, `${id}, ${title}`).toBeGreaterThan(0);
        expect(Math.max(...years), `${id}, ${title}`).toBeLessThanOrEqual(year + 1);
      }
    }
  }
});

test("who is older begins where the others of that age are, not among the sounds of letters", async () => {
  for (const year of [5, 8]) {
    amber.child.yearGroup = year;
    const { rungs } = await amber.get("/hero/ladder/word-smith");
    const years = rungs[0].skills.map(({ id }: { id: string }) => findSkill(id)!.year);
    expect(Math.min(...years)).toBeGreaterThanOrEqual(year - 3);
  }
});

test("all children hold one shield; a clue counts once for each, and two can save a city", async () => {
  const milo = await api.signIn("Milo");
  await milo.post("/hero/choose", { powerId: "gauge" });
  const clue = { mystery: 1, clue: 1 };
  const wrong = await amber.post("/hero/week/solve", { ...clue, ok: false });
  expect(wrong).toEqual({ shield: 0, target: 30, saved: false, counted: false, awarded: 0 });
  const solve = (kid: TestClient) => kid.post("/hero/week/solve", { ...clue, ok: true });
  expect(await solve(amber)).toMatchObject({ shield: 1, counted: true, awarded: 3 });
  expect(await solve(amber)).toMatchObject({ shield: 1, counted: false, awarded: 0 });
  expect(await solve(milo)).toMatchObject({ shield: 2, counted: true });

  const { mysteries, ...week } = await milo.get("/hero/week");
  const squads = { squads: [{ name: "Gauge", solves: 1 }], mySquad: "Gauge" };
  expect(week).toMatchObject({ shield: 2, players: 2, solved: [clue], ...squads });
  for (const { index, clues } of mysteries) {
    for (const { index: clue } of clues) {
      for (const kid of [amber, milo]) {
        await kid.post("/hero/week/solve", { mystery: index, clue, ok: true });
      }
    }
  }
  expect((await amber.get("/hero/me")).week).toMatchObject({ saved: true });
  await expect(
    amber.post("/hero/week/solve", { mystery: 6, clue: 1, ok: true }),
  ).rejects.toMatchObject({ status: 400 });
});

test("on Monday another city is attacked, for ever", async () => {
  await amber.post("/hero/week/solve", { mystery: 1, clue: 1, ok: true });
  // It is Wednesday.
  api.clock.now += 4 * DAY_MS;
  expect((await amber.get("/hero/me")).week).toMatchObject({ shield: 1, mySolves: 1 });
  api.clock.now += DAY_MS;
  expect((await amber.get("/hero/me")).week).toMatchObject({ shield: 0, mySolves: 0 });
  api.clock.now += 5000 * DAY_MS;
  amber = await api.signIn("Amber");
  expect((await amber.get("/hero/week")).mysteries).toHaveLength(5);
});
