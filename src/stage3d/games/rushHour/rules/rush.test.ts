import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Random, randInt, seededRandom } from "../../../../core/random.ts";
import type { GameQuestion } from "../../../contract.ts";
import { RouteRoad } from "./road.ts";
import { ROUTES, type Route, routeAt } from "./routes.ts";
import { type Hand, newRush, type Rush, type SignRow, stepRush } from "./rush.ts";

const DT = 1 / 60;
/** Drives for each route and level; `DRIVES=50` prints the figures of a wide simulation. */
const DRIVES = Number(process.env.DRIVES ?? 3);
const ask = (): GameQuestion => ({ prompt: "6 × 7", ans: 42, opts: [42, 36, 48, 40] });

// Which lane is right is drawn apart from the traffic.
beforeEach(() => {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(11));
});
afterEach(() => {
  vi.restoreAllMocks();
});

/** Looks four times a second, changes lanes by whole presses, and round a car where there is room. */
function driver(random: Random, thinks: () => number, choose: (row: SignRow) => number) {
  let row: SignRow | null = null;
  let [ready, looked, steer, lane] = [0, 0, 0, -1];
  return (rush: Rush): Hand => {
    const { road, next, time, traffic, d, s } = rush;
    if (row !== next) [row, ready, lane] = [next, time + thinks(), -1];
    if (row && lane < 0 && time > ready) lane = choose(row);
    looked -= DT;
    if (looked <= 0) {
      looked = 0.15 + 0.15 * random();
      const here = road.laneOf(d);
      const isBlocked = (way: number) =>
        traffic.some((car) => car.lane === way && car.s > s - 5 && car.s - s < 24);
      const isNear = !!row && row.s - s < 45;
      let to = lane < 0 ? here : lane;
      if (isBlocked(to) && !isNear)
        to =
          [here, here - 1, here + 1].find(
            (way) => way >= 0 && way < road.lanes && !isBlocked(way),
          ) ?? here;
      const off = road.laneD(to) - d;
      steer = Math.abs(off) < 0.7 ? 0 : Math.sign(off);
      if (Math.abs(off) < 2.5) looked = 0.1;
    }
    return { steer, gas: true, brake: false };
  };
}

const DRIVERS: Record<string, (random: Random) => (rush: Rush) => Hand> = {
  thinks: (random) =>
    driver(
      random,
      () => 4 + random(),
      ({ signs }) => signs.findIndex(({ ok }) => ok),
    ),
  guesses: (random) =>
    driver(
      random,
      () => 0.3,
      ({ signs }) => randInt(0, signs.length - 1, random),
    ),
  // Beside the road there is no sign at all.
  avoids: () => (rush) => {
    const off = rush.road.W + 1.5 - rush.d;
    return { steer: Math.max(-1, Math.min(1, off)), gas: true, brake: false };
  },
  holds: () => () => ({ steer: 0, gas: true, brake: false }),
};

function arrivals(level: number, route: Route, who: string): number {
  let arrived = 0;
  for (let seed = 1; seed <= DRIVES; seed++) {
    const random = seededRandom(seed * 7919 + level);
    const rush = newRush({ route, level, ask, random });
    const drive = DRIVERS[who]!(random);
    while (!rush.end) stepRush(rush, drive(rush), DT);
    if (rush.end === "arrived") arrived++;
  }
  return arrived;
}

test.each([1, 4, 8])("level %i: who thinks arrives, and nobody else", (level) => {
  const share = Object.fromEntries(
    Object.keys(DRIVERS).map((who) => {
      const arrived = ROUTES.map((route) => arrivals(level, route, who));
      if (process.env.DRIVES) console.log(level, who, arrived.join(" "));
      return [who, arrived.reduce((a, b) => a + b, 0) / DRIVES / ROUTES.length];
    }),
  );
  if (process.env.DRIVES) console.log(level, share);
  expect(share.thinks).toBeGreaterThan(0.85);
  expect(share.guesses).toBeLessThan(0.25);
  expect(share.avoids).toBeLessThan(0.1);
  expect(share.holds).toBeLessThan(0.25);
});

test("in dense traffic, too, there is nearly always a way between the cars", () => {
  const rush = newRush({ route: routeAt(1), level: 8, ask, random: seededRandom(3) });
  const drive = DRIVERS.thinks!(seededRandom(5));
  let [blocked, steps] = [0, 0];
  while (!rush.end) {
    stepRush(rush, drive(rush), DT);
    const ahead = rush.traffic.filter(({ s }) => s > rush.s - 5 && s < rush.s + 24);
    steps++;
    if (new Set(ahead.map(({ lane }) => lane)).size === rush.road.lanes) blocked++;
  }
  expect(blocked / steps).toBeLessThan(0.24);
});

test("the first level has 48 seconds and four signs", () => {
  const rush = newRush({ route: routeAt(1), level: 1, ask });
  expect(rush.clock).toBe(48);
  const signs: number[] = [];
  while (rush.next) {
    signs.push(rush.next.s);
    Object.assign(rush, { time: 1, clock: 48, s: rush.next.s, traffic: [] });
    stepRush(rush, { steer: 0, gas: true, brake: false }, DT);
  }
  expect(signs).toEqual([260, 440, 620, 800]);
});

test("lanes are where they are painted, and the road stops at its ends", () => {
  const [three, four] = [new RouteRoad(ROUTES[0]!), new RouteRoad(ROUTES[5]!)];
  const rounded = (road: RouteRoad) =>
    Array.from({ length: road.lanes }, (_, i) => Math.round(10 * road.laneD(i)) / 10);
  expect([rounded(three), rounded(four)]).toEqual([
    [-3.6, 0, 3.6],
    [-5.4, -1.8, 1.8, 5.4],
  ]);
  expect([three.laneOf(99), three.laneOf(-99), three.laneOf(0)]).toEqual([2, 0, 1]);
  expect(three.at(-50, 0).toArray()).toEqual([0, 0, 0]);
});

/** Just before the signs, in a lane that is right or wrong. */
function beforeSigns(isRight: boolean, more: Partial<Rush> = {}): Rush {
  const rush = newRush({ route: routeAt(1), level: 1, ask });
  const { s, signs } = rush.next!;
  const lane = signs.findIndex(({ ok }) => ok === isRight);
  const d = rush.road.laneD(lane);
  return Object.assign(rush, { time: 1, s: s - 0.1, d, speed: 20, traffic: [], ...more });
}
const hold: Hand = { steer: 0, gas: true, brake: false };

test("a right lane gives three seconds, a wrong one takes eight, and may end the drive", () => {
  const right = beforeSigns(true, { clock: 20 });
  stepRush(right, hold, DT);
  expect(right).toMatchObject({ right: 1, bonus: 3, asked: 2, boost: 1.4 });
  const late = beforeSigns(false, { clock: 3 });
  stepRush(late, hold, DT);
  expect(late).toMatchObject({ wrong: 1, clock: 0, end: "time" });
});

test("a lane without a sign is a wrong one", () => {
  const rush = beforeSigns(true);
  const question = { prompt: "Yes?", ans: "yes", opts: ["yes"] };
  rush.next = { ...rush.next!, question, signs: [{ lane: 0, value: "yes", ok: true }] };
  rush.d = rush.road.laneD(2);
  stepRush(rush, hold, DT);
  expect(rush.news).toContainEqual({ kind: "lane", ok: false, question });
});

test("who drives into a car is slower than it, and counts a crash once", () => {
  const rush = beforeSigns(true, { next: null, s: 100, speed: 25 });
  const lane = rush.road.laneOf(rush.d);
  const car = { name: "sedan", s: 104.2, d: rush.d, lane, v: 10, len: 4.4, cool: 0, far: 0 };
  rush.traffic = [car];
  stepRush(rush, hold, DT);
  expect(rush).toMatchObject({ crashes: 1, speed: 7 });
  // Pushing on is no further crash.
  for (let i = 0; i < 5 / DT; i++) stepRush(rush, hold, DT);
  expect(rush.crashes).toBe(1);
});
