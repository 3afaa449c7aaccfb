import { expect, test } from "vitest";
import { QUEST_LANDS, stageKey } from "../../src/activities/quest/questLands.ts";
import { pick, seededRandom } from "../../src/core/random.ts";
import { DEMO_CHILDREN, STUDY_POINTS_A_DAY } from "../core/settings.ts";
import { purse } from "../rewards/points.ts";
import { startTestApi } from "../testClient.ts";
import { DAY_MS, dayOf, diary, hourOf, setClock, timeOn } from "./days.ts";

test("streak, goal, quests and bonus of a child in Los Angeles change at midnight there", async () => {
  const api = await startTestApi("us");
  const { clock } = api;
  // Half past eleven in the evening in Los Angeles, and Thursday morning in London.
  clock.now = Date.parse("2026-06-11T06:30:00Z");
  const timeZone = "America/Los_Angeles";
  const { region } = await api.visitor.post("/auth/kid/login", {
    kidId: "KID-AMBER005",
    pin: "2468",
    timeZone,
  });
  expect(region).toBe("us");
  const amber = await api.signIn("Amber");
  const now = async () => {
    const { answeredToday, streak } = await amber.get("/kid/today");
    const { available } = await amber.get("/kid/daily-bonus");
    const quests = (await amber.get("/kid/quests")) as { id: string; progress: number }[];
    const begun = quests.filter(({ progress }) => progress > 0).length;
    return { answeredToday, streak, available, hasBegunQuests: begun > 0 };
  };
  const answer = { topic: "short-division", difficulty: "easy", correct: true };
  await amber.post("/kid/daily-bonus");
  for (let i = 0; i < 3; i++) await amber.post("/study/attempt", answer);
  const late = { answeredToday: 3, streak: 1, available: false, hasBegunQuests: true };
  expect(await now()).toEqual(late);

  clock.now += 29 * 60_000;
  expect(await now()).toEqual(late);
  clock.now += 60_000;
  const early = { answeredToday: 0, streak: 1, available: true, hasBegunQuests: false };
  expect(await now()).toEqual(early);
  await amber.post("/study/attempt", answer);
  expect(await now()).toMatchObject({ answeredToday: 1, streak: 2 });
});

test("a child's clocks follow the seasons, and cannot be moved to have a day twice", async () => {
  const { child } = await (await startTestApi()).signIn("Milo");
  const now = Date.parse("2026-03-29T23:30:00Z");
  expect([dayOf(child, now), hourOf(child, now)]).toEqual(["2026-03-29", 23]);
  setClock(child, "Europe/London", now);
  expect([dayOf(child, now), hourOf(child, now)]).toEqual(["2026-03-30", 0]);
  expect(timeOn(child, "2026-03-29", 0)).toBe(Date.parse("2026-03-29T00:00:00Z"));
  expect(timeOn(child, "2026-03-29", 16)).toBe(Date.parse("2026-03-29T15:00:00Z"));
  setClock(child, "America/Los_Angeles", now + 3_600_000);
  expect(dayOf(child, now)).toBe("2026-03-30");
  setClock(child, "Nowhere/At all", now + 30 * 3_600_000);
  setClock(child, "Asia/Kolkata", now + 30 * 3_600_000);
  expect(hourOf(child, now)).toBe(5);
});

test("what was done without a network counts for its own day, once", async () => {
  const { clock, signIn } = await startTestApi();
  const amber = await signIn("Amber");
  const finish = (ref: string, daysAgo: number) => {
    const path = `/kid/learn-complete?ago=${daysAgo * DAY_MS}`;
    return amber.post(path, { kind: "routine", ref, once: true });
  };
  for (const daysAgo of [2, 1, 0]) {
    for (const ref of ["morning", "bedtime"]) {
      expect(await finish(ref, daysAgo)).toEqual({ awarded: 5 });
      await expect(finish(ref, daysAgo)).rejects.toMatchObject({ status: 409 });
    }
  }
  expect(await amber.get("/kid/today")).toMatchObject({ streak: 3 });
  // What nobody can believe was done today.
  for (const daysAgo of [8, -1, Number.NaN]) {
    await expect(finish("morning", daysAgo)).rejects.toMatchObject({ status: 409 });
  }

  // The day that seems to be missed takes a freeze, until it is told of.
  clock.now += 2 * DAY_MS;
  await finish("morning", 0);
  expect(diary(amber.child)).toMatchObject({ freezes: 0, frozen: ["2026-06-11"] });
  await finish("morning", 1);
  expect(diary(amber.child)).toMatchObject({ freezes: 1, frozen: [] });
  expect(await amber.get("/kid/today")).toMatchObject({ streak: 5 });
});

test("training, clues, levels, stages and battles count for the day, week and month of the child", async () => {
  const { clock, signIn } = await startTestApi();
  // A Monday, the first of June: yesterday was another week and another month.
  clock.now = Date.UTC(2026, 5, 1, 9);
  const amber = await signIn("Amber");
  const { days } = diary(amber.child);
  const late = (path: string, body: object) => amber.post(`${path}?ago=${DAY_MS}`, body);
  const answer = async (topic: string) => {
    for (let n = 0; n < 10; n++)
      await late("/study/attempt", { topic, difficulty: "easy", correct: true });
  };
  const clue = { mystery: 1, clue: 1, ok: true };
  await answer("number-bonds");
  for (const [path, body, points] of [
    ["/hero/hone", { powerId: "gauge", rung: 1, right: 10, total: 10 }, 10],
    ["/hero/week/solve", clue, 13],
    ["/kid/activity-level/a2-ocean-wizard", { score: 1 }, 13],
    ["/kid/activity-level/a2-ocean-wizard", { score: 1, levelUp: true }, 13],
    ["/kid/activity-level/a2-ocean-wizard", { score: 1, levelUp: true }, 18],
  ] as const) {
    await late(path, body);
    expect([path, days["2026-05-31"]!.points]).toEqual([path, points]);
  }
  expect(days["2026-06-01"]).toBeUndefined();

  const { coins } = purse(amber.child);
  const stages = QUEST_LANDS.flatMap((land) => [0, 1, 2, 3].map((i) => stageKey(land, i)));
  for (const key of stages.slice(0, 10))
    await late("/kid/quest/clear", { stageKey: key, stars: 3 });
  await amber.post("/kid/quest/clear", { stageKey: stages[10], stars: 3 });
  expect(purse(amber.child).coins).toBe(coins + 66);

  // Last week's clue, told again, is no other one; this week's is.
  expect(await late("/hero/week/solve", clue)).toMatchObject({ shield: 1, counted: false });
  expect(await amber.post("/hero/week/solve", clue)).toMatchObject({ shield: 1, counted: true });

  clock.now += 1;
  await answer("add-fractions");
  const skill = { skillLabel: "Add and subtract fractions", subject: "maths" };
  const { state, weak } = await late("/siege/battle", { ...skill, correct: 10, answered: 10 });
  // Maths is what the villain of May fears.
  expect([weak, state.damage, state.me.battlesToday]).toEqual([true, 0, 0]);
});

test("a program that makes up days has each day's points once", async () => {
  const { clock, signIn } = await startTestApi();
  const { child, post } = await signIn("Amber");
  const random = seededRandom(3);
  const days = 14;
  for (let hour = 0; hour < 24 * days; hour++) {
    const ago = Math.round((random() * 20 - 5) * DAY_MS);
    await post(`/study/points?ago=${ago}`, { points: 1000, reason: "Hello" });
    clock.now += DAY_MS / 24;
  }
  expect(purse(child).earned).toBeLessThanOrEqual((days + 8) * STUDY_POINTS_A_DAY);
});

test("whoever changes their clocks every day has no more daily bonuses than days", async () => {
  const { clock, visitor } = await startTestApi();
  const { kidId, pin } = DEMO_CHILDREN[0]!;
  const zones = ["Pacific/Kiritimati", "Pacific/Pago_Pago", "Europe/London", "Asia/Kolkata"];
  const random = seededRandom(3);
  let bonuses = 0;
  for (let hour = 0; hour < 14 * 24; hour += 3) {
    clock.now += 3 * 3_600_000;
    const timeZone = hour < 7 * 24 ? zones[Math.floor(hour / 13) % 2] : pick(zones, random);
    const { token } = await visitor.post("/auth/kid/login", { kidId, pin, timeZone });
    const headers = { Authorization: `Bearer ${token}` };
    await visitor.post("/kid/daily-bonus", {}, headers).then(
      () => {
        bonuses += 1;
      },
      () => {},
    );
  }
  // The first day began before, and the last one early, on an island in the east.
  expect(bonuses).toBeLessThanOrEqual(16);
});
