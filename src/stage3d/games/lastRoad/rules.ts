import { clamp, lerp } from "../../../core/numbers.ts";
import { type Random, seededRandom, shuffled } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { answerOptions } from "../../kit/signs.ts";

/** Half the road, from its middle to its edge. */
export const HALF_ROAD = 22;
const LANES = [-16.5, -5.5, 5.5, 16.5];
/** Time to read, to think and to steer, at full speed. */
const ROW_EVERY = 320;
/** A row that stands in the depot's yard would be passed unread. */
const LAST_ROW = 30;
const SLOWEST = 9;
const FASTEST = 45;
const REFUEL = 50;
const SPILL = 12;
const NAMES = ["Varo's runner", "Bex", "The Grey", "Tollman 9"];
/** Rivals follow so far behind; one at a time draws level while the next row is still far. */
const FOLLOW = 28;
const DUEL = 12;
const DUEL_UNTIL = 105;

export interface RoadOptions {
  rivalCount?: number;
  /** Wrecked cars on the road. */
  wrecks?: number;
  /** Where the depot stands. */
  goal?: number;
  startFuel?: number;
  drainMul?: number;
}

export interface FuelDrum {
  x: number;
  z: number;
  value: string;
  ok: boolean;
  q: GameQuestion;
  hit: boolean;
  byRival: boolean;
}

export interface Row {
  x: number;
  question: GameQuestion;
  /** From left to right. */
  drums: FuelDrum[];
}

interface RivalTruck {
  name: string;
  x: number;
  z: number;
  v: number;
  targetZ: number;
  taken: number;
}

interface Wreck {
  x: number;
  z: number;
  turn: number;
  hit: boolean;
}

/** What has just happened, for whoever draws it and lets it be heard. */
export type News =
  | { kind: "drum"; drum: FuelDrum }
  | { kind: "wreck"; wreck: Wreck }
  | { kind: "row" }
  | { kind: "end" };

export interface Run {
  level: number;
  drain: number;
  /** How often rivals choose the right drum. */
  accuracy: number;
  goal: number;
  /** Distance travelled, and place across the road. */
  x: number;
  z: number;
  speed: number;
  fuel: number;
  /** How far the wheel is turned, from −1 to 1. */
  steer: number;
  right: number;
  wrong: number;
  taken: number;
  stolen: number;
  clipped: number;
  /** The newest last; the one that comes next is asked now. None in the last stretch. */
  rows: Row[];
  next: Row | null;
  rowsLaid: number;
  rivals: RivalTruck[];
  wrecks: Wreck[];
  end: "arrived" | "out-of-fuel" | null;
  news: News[];
  ask: () => GameQuestion;
  random: Random;
}

/** What the driver does. */
export interface Hand {
  x: number;
  up: boolean;
  down: boolean;
}

interface Start extends RoadOptions {
  level: number;
  ask: () => GameQuestion;
  random?: Random;
}

export function newRun(start: Start): Run {
  const { level, ask, random = Math.random, wrecks = 0, drainMul = 1 } = start;
  const { rivalCount = Math.min(1 + Math.floor(level / 2), 4), startFuel = 100 } = start;
  const run: Run = {
    level,
    drain: (2.1 + 0.02 * level) * drainMul,
    accuracy: Math.min(0.35 + 0.09 * level, 0.92),
    goal: start.goal ?? 900 + 420 * level,
    x: 0,
    z: 0,
    speed: 14,
    fuel: startFuel,
    steer: 0,
    right: 0,
    wrong: 0,
    taken: 0,
    stolen: 0,
    clipped: 0,
    rows: [],
    next: null,
    rowsLaid: 0,
    end: null,
    news: [],
    rivals: Array.from({ length: rivalCount }, (_, k) => {
      const z = (k - 1.5) * 7;
      return { name: NAMES[k % 4]!, x: -8 - 9 * k, z, v: 15 + 1.5 * k, targetZ: z, taken: 0 };
    }),
    wrecks: scatterWrecks(wrecks),
    ask,
    random,
  };
  layRow(run);
  return run;
}

/** The same wrecks in every run. */
function scatterWrecks(count: number): Wreck[] {
  const draw = seededRandom(99173);
  return Array.from({ length: count }, () => {
    const [x, z] = [70 + 5200 * draw(), (draw() - 0.5) * 40.7];
    return { x, z, turn: 3.14 * draw(), hit: false };
  });
}

/** The answer and three others, each in a lane that chance gives it. */
function layRow(run: Run): void {
  const x = (run.rowsLaid + 1) * ROW_EVERY;
  run.next = null;
  if (x > run.goal - LAST_ROW) return;
  const question = run.ask();
  const { values, correctIndex } = answerOptions(question, LANES.length, run.random);
  const lanes = shuffled(LANES, run.random).slice(0, values.length);
  lanes.sort((a, b) => a - b);
  const drums = values.map((value, i): FuelDrum => {
    const z = lanes[i]!;
    return { x, z, value, ok: i === correctIndex, q: question, hit: false, byRival: false };
  });
  run.next = { x, question, drums };
  run.rows = [...run.rows.slice(-2), run.next];
  run.rowsLaid += 1;
  run.news.push({ kind: "row" });
}

export const placeOf = ({ x, rivals }: Run): number =>
  1 + rivals.filter((rival) => rival.x > x).length;

/** Drums that nobody has taken and that are still ahead, the nearest first. */
export const drumsAfter = ({ rows }: Run, x: number): FuelDrum[] =>
  rows.flatMap(({ drums }) => drums).filter((drum) => !drum.hit && drum.x > x);

export function step(run: Run, hand: Hand, dt: number): void {
  drive(run, hand, dt);
  run.rivals.forEach((rival, k) => {
    driveRival(run, rival, k, dt);
    takeAsRival(run, rival);
  });
  if (run.end) return;
  hitWrecks(run);
  const drum = drumAt(run, run);
  if (drum) take(run, drum);
  if (run.next && run.x > run.next.x + 3) layRow(run);
}

function drive(run: Run, hand: Hand, dt: number): void {
  run.steer = clamp(hand.x, -1, 1);
  if (run.end) run.speed = lerp(run.speed, 0, 1.6 * dt);
  else {
    const push = hand.up ? 26 : hand.down ? -34 : -4;
    run.speed = clamp(run.speed + push * dt, SLOWEST, FASTEST);
    const way = run.z + run.steer * dt * (26 + 0.35 * run.speed);
    run.z = clamp(way, -HALF_ROAD, HALF_ROAD);
    run.fuel -= dt * (run.drain + 0.075 * run.speed);
  }
  run.x += run.speed * dt;
  if (run.end) return;
  if (run.fuel <= 0) {
    run.fuel = 0;
    finish(run, "out-of-fuel");
  } else if (run.x >= run.goal) finish(run, "arrived");
}

function finish(run: Run, reason: NonNullable<Run["end"]>): void {
  run.end = reason;
  run.news.push({ kind: "end" });
}

/**
 * Rivals chase the truck, and between two rows one of them draws level. None is in front when a row comes:
 * they would take the right drum from whoever stops to think.
 */
function driveRival(run: Run, rival: RivalTruck, k: number, dt: number): void {
  if (run.end) rival.v = lerp(rival.v, 0, 1.5 * dt);
  else {
    const gap = rival.x - run.x;
    const toRow = (run.next?.x ?? run.goal) - run.x;
    const turn = (k + run.rowsLaid) % run.rivals.length;
    const isDuel = turn === 0 && run.rowsLaid > 1 && toRow > DUEL_UNTIL;
    const wanted = isDuel ? DUEL : -FOLLOW - 9 * turn;
    const pace = run.speed + clamp(1.6 * (wanted - gap), -20, 21);
    rival.v = clamp(lerp(rival.v, pace, 3 * dt), 12, 66);
    if (gap > -FOLLOW) {
      // Past the truck, not through it.
      const side = rival.z < run.z ? -1 : 1;
      const beside = run.z + side * 9;
      rival.targetZ = Math.abs(beside) > HALF_ROAD ? run.z - side * 9 : beside;
    } else rival.targetZ = chosenLane(run, rival);
  }
  rival.z = lerp(rival.z, rival.targetZ, 1 - 0.02 ** dt);
  rival.x += rival.v * dt;
}

function chosenLane(run: Run, rival: RivalTruck): number {
  const row = run.rows.find(({ x }) => x > rival.x + 4);
  const wantsRight = ((rival.x * 7.3 + rival.taken * 11) % 1000) / 1000 < run.accuracy;
  const left = (drum: FuelDrum) => !drum.hit;
  const wanted = row?.drums.find((drum) => left(drum) && drum.ok === wantsRight);
  return (wanted ?? row?.drums.find(left))?.z ?? rival.targetZ;
}

const touches = (thing: { x: number; z: number }, truck: { x: number; z: number }, wide = 2.8) =>
  Math.abs(thing.x - truck.x) < 2.6 && Math.abs(thing.z - truck.z) < wide;

/** The drum that a truck drives into now. */
function drumAt({ rows }: Run, truck: { x: number; z: number }): FuelDrum | undefined {
  const row = rows.find(({ x }) => Math.abs(x - truck.x) < 2.6);
  return row?.drums.find((drum) => !drum.hit && touches(drum, truck));
}

function takeAsRival(run: Run, rival: RivalTruck): void {
  const drum = drumAt(run, rival);
  if (!drum) return;
  drum.hit = drum.byRival = true;
  rival.taken += 1;
  if (drum.ok) run.stolen += 1;
}

function hitWrecks(run: Run): void {
  for (const wreck of run.wrecks) {
    if (wreck.hit || Math.abs(wreck.x - run.x) >= 3.2 || !touches(wreck, run, 2.6)) continue;
    wreck.hit = true;
    run.clipped += 1;
    run.speed *= 0.55;
    run.fuel = Math.max(0, run.fuel - 4);
    run.news.push({ kind: "wreck", wreck });
  }
}

function take(run: Run, drum: FuelDrum): void {
  drum.hit = true;
  run.taken += 1;
  if (drum.ok) {
    run.right += 1;
    run.fuel = Math.min(100, run.fuel + REFUEL);
  } else {
    run.wrong += 1;
    run.fuel = Math.max(0, run.fuel - SPILL);
  }
  run.news.push({ kind: "drum", drum });
}
