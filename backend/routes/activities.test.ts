import { expect, test } from "vitest";
import { makeChild } from "../core/accounts.ts";
import { type Call, makeRouter } from "../core/router.ts";
import { STUDY_POINTS_A_DAY } from "../core/settings.ts";
import { DAY_MS, diary, today } from "../learner/days.ts";
import { purse } from "../rewards/points.ts";
import { activitiesRoutes, practisedTopics } from "./activities.ts";
import { walletRoutes } from "./wallet.ts";

const find = makeRouter([...activitiesRoutes, ...walletRoutes]);
const NOW = Date.UTC(2026, 2, 10, 15);

function signedIn() {
  const child = makeChild({ id: "a", kidId: "KID-A", name: "Ada", yearGroup: 5 }, "1");
  const ask = (method: string, path: string, body: unknown = {}, now = NOW) => {
    const { route, params } = find(method, path)!;
    return route.answer({ child, params, body, now, doneAt: now } as Call);
  };
  return { child, ask };
}

test("an activity earns at once, or when a parent has agreed", () => {
  const { child, ask } = signedIn();
  expect(ask("POST", "/kid/activity", { type: "reading", title: "Matilda", minutes: 20 })).toEqual({
    status: "approved",
    awarded: 5,
  });
  const hunt = { type: "outdoors", title: "Scavenger hunt: Birds (2/5 found)" };
  expect(ask("POST", "/kid/activity", hunt)).toEqual({ status: "pending", awarded: 0 });
  expect(ask("GET", "/kid/activity")).toMatchObject([
    { ...hunt, status: "pending" },
    { type: "reading", title: "Matilda", status: "approved" },
  ]);
  expect(purse(child).points).toBe(5);
  // Whoever looks at their points on the next day finds them, and has not learned on that day.
  const nextDay = NOW + DAY_MS;
  for (let look = 0; look < 2; look++) {
    expect(ask("GET", "/kid/wallet", {}, nextDay)).toMatchObject({ points: 15, streak: 1 });
  }
  expect(ask("GET", "/kid/activity", {}, nextDay)).toMatchObject([{ status: "approved" }, {}]);
  expect(diary(child).days).toMatchObject({ "2026-03-10": { points: 15 } });
  expect(diary(child).days).not.toHaveProperty("2026-03-11");
});

test("what waits for a parent takes from the day on which it was done", () => {
  const { child, ask } = signedIn();
  for (let i = 0; i < STUDY_POINTS_A_DAY; i++) {
    ask("POST", "/kid/activity", { type: "helping", title: "Dried a plate" });
  }
  const nextDay = NOW + DAY_MS;
  ask("GET", "/kid/wallet", {}, nextDay);
  expect(purse(child).points).toBe(STUDY_POINTS_A_DAY);
  expect(ask("POST", "/kid/timer", { type: "exercise", minutes: 20 }, nextDay)).toEqual({
    awarded: 20,
  });
});

test("what can be repeated without end earns only so much in a day", () => {
  const { child, ask } = signedIn();
  const timer = (now?: number) =>
    ask("POST", "/kid/timer", { type: "exercise", minutes: 20 }, now) as { awarded: number };
  expect(timer().awarded).toBe(20);
  for (let i = 0; i < STUDY_POINTS_A_DAY; i++) {
    timer();
    ask("POST", "/kid/learn-complete", { kind: "game" });
  }
  expect(timer().awarded).toBe(0);
  expect(purse(child).points).toBe(STUDY_POINTS_A_DAY);
  expect(timer(NOW + DAY_MS).awarded).toBe(20);
});

test("what counts once a day is refused the second time, and welcome the next day", () => {
  const { child, ask } = signedIn();
  const bedtime = { kind: "routine", ref: "bedtime", once: true };
  expect(ask("POST", "/kid/learn-complete", bedtime)).toEqual({ awarded: 5 });
  expect(() => ask("POST", "/kid/learn-complete", bedtime)).toThrow(
    expect.objectContaining({ status: 409, message: expect.stringContaining("already") }),
  );
  expect(purse(child).points).toBe(5);
  ask("POST", "/kid/learn-complete", { ...bedtime, ref: "morning" });
  ask("POST", "/kid/learn-complete", bedtime, NOW + DAY_MS);
  expect(purse(child).points).toBe(15);
});

test("a game's level goes up when the game says so, and the best score stays", () => {
  const { ask } = signedIn();
  const path = "/kid/activity-level/constructor";
  expect(ask("GET", path)).toEqual({ level: 1, best: 0, plays: 0 });
  ask("POST", path, { score: 8, levelUp: true });
  expect(ask("POST", path, { score: 3, levelUp: false })).toEqual({ level: 2, best: 8, plays: 2 });
  expect(ask("GET", path)).toEqual({ level: 2, best: 8, plays: 2 });
  expect(ask("GET", "/kid/activity-level/chess")).toMatchObject({ plays: 0 });
});

test("practised topics are counted, and so is the day", () => {
  const { child, ask } = signedIn();
  const items = [
    { topic: "7 × 8", correct: false },
    { topic: "7 × 8", correct: true },
  ];
  ask("POST", "/kid/learn-attempt", { subject: "Times tables", items });
  expect(practisedTopics(child)).toMatchObject([{ topic: "7 × 8", answered: 2, correct: 1 }]);
  expect(today(child, NOW)).toMatchObject({ answered: 2, correct: 1 });
});

test("a program that makes up games and topics fills no disk", () => {
  const { child, ask } = signedIn();
  for (let i = 0; i < 50; i++) {
    const items = Array.from({ length: 500 }, (_, n) => ({ topic: `${i} ${n}`, correct: true }));
    ask("POST", "/kid/learn-attempt", { subject: "x".repeat(60), items });
  }
  const play = (id: number) =>
    ask("POST", `/kid/activity-level/g${id}`, { score: 1, levelUp: false });
  for (let i = 0; i < 2000; i++) {
    play(i);
    ask("POST", "/kid/learn-complete", { kind: "game", ref: "x".repeat(190) + i, once: true });
  }
  expect(() => play(2000)).toThrow();
  expect(play(7)).toMatchObject({ plays: 2 });
  expect(JSON.stringify(child.data).length).toBeLessThan(500_000);
});

test.each([
  ["/kid/activity", { type: "reading", title: "  " }],
  ["/kid/activity", { type: "constructor", title: "Hello" }],
  ["/kid/activity", { type: "reading", title: "Matilda", minutes: -5 }],
  ["/kid/activity", { type: "outdoors", title: "Walk", photoUrl: "/kid/upload/of-somebody-else" }],
  ["/kid/timer", { type: "sleeping", minutes: 5 }],
  ["/kid/timer", { type: "exercise", minutes: 600 }],
  ["/kid/learn-complete", { ref: "bedtime", once: true }],
  ["/kid/learn-complete", { kind: "game", once: "yes" }],
  [
    "/kid/learn-attempt",
    { subject: "Music", items: [{ topic: "C", correct: true }, { topic: 1 }] },
  ],
  ["/kid/activity-level/chess", { score: "9", levelUp: true }],
])("%s refuses %o, and nothing is half-done", (path, body) => {
  const { child, ask } = signedIn();
  expect(() => ask("POST", path, body)).toThrow(expect.objectContaining({ name: "Error" }));
  expect(ask("GET", "/kid/activity")).toEqual([]);
  expect(purse(child).points).toBe(0);
  expect(practisedTopics(child)).toEqual([]);
});
