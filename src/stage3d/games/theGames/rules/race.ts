import { clamp } from "../../../../core/numbers.ts";
import { hundredths } from "./aim.ts";
import type { EventModule, Hands, Match, Target } from "./match.ts";

/** Obstacles in every lane; distances are from the start. */
interface Jumps {
  rows: readonly number[];
  /** So far before an obstacle a jump is right. */
  takeOff: number;
  lift: number;
  /** So high the feet must be. */
  clear: number;
  /** Coming down, it can take off again from here: the next row may be nearer than the landing. */
  again?: number;
}

interface Course {
  start: number;
  length: number;
  lanes: number;
  rivals: number;
  /** How good the worst of them is: who answers well in good rhythm should be among the first. */
  skill: number;
  base: number;
  top: number;
  /** Where questions are answered. */
  gates: readonly number[];
  jumps?: Jumps;
  /** Seconds between two strokes or steps, and what the rhythm loses in a second. */
  rhythm?: { ideal: number; fades: number };
  water?: boolean;
  /** On horseback. */
  isRidden?: boolean;
  /** How fast time goes on before a question, where it is not the level's. */
  slowest?: number;
  /** Right on the keys is right on the screen. */
  right: 1 | -1;
}

const HURDLE_COUNT = 10;
const HURDLE_HEIGHT = 1.067;
const FIRST_HURDLE = 13.72;
const HURDLE_SPACING = 9.14;
const HURDLES = Array.from({ length: HURDLE_COUNT }, (_, i) => FIRST_HURDLE + HURDLE_SPACING * i);
const FENCE_DISTANCES = [16, 30, 44, 58, 72];
const TRACK = { lanes: 8, rivals: 7, right: -1 } as const;

export const RACE_EVENTS = {
  sprint: {
    ...TRACK,
    skill: 0.1,
    start: 45,
    length: 100,
    base: 7.4,
    top: 12.2,
    gates: [28, 55, 82],
    rhythm: { ideal: 0.28, fades: 0.9 },
  },
  hurdles: {
    ...TRACK,
    skill: 0.35,
    start: 55,
    length: 110,
    base: 8,
    top: 10.4,
    gates: [HURDLES[2]!, HURDLES[5]!, HURDLES[8]!],
    jumps: { rows: HURDLES, takeOff: 2.2, lift: 4.3, clear: 0.4 * HURDLE_HEIGHT },
  },
  swimming: {
    lanes: 8,
    rivals: 7,
    skill: 0,
    right: 1,
    start: 25,
    length: 50,
    base: 1.6,
    top: 2.7,
    gates: [14, 27, 40],
    rhythm: { ideal: 0.55, fades: 0.55 },
    water: true,
  },
  riding: {
    isRidden: true,
    // A horse is there before anybody has read.
    slowest: 0.3,
    lanes: 5,
    rivals: 0,
    skill: 0,
    right: 1,
    start: 45,
    length: 90,
    base: 9,
    top: 13,
    gates: [FENCE_DISTANCES[0]!, FENCE_DISTANCES[2]!, FENCE_DISTANCES[4]!],
    jumps: { rows: FENCE_DISTANCES, takeOff: 3.2, lift: 5.2, clear: 0.75, again: 0.6 },
  },
} satisfies Record<string, Course>;

export interface Rival {
  lane: number;
  far: number;
  speed: number;
  pace: number;
  /** Above the ground, and how fast it rises. */
  y: number;
  up: number;
  time?: number;
}

/** A question across the lanes: a value in each from `first` on. */
export interface Gate {
  far: number;
  first: number;
  values: readonly string[];
  rightAt: number;
  /** Once it is passed: the runner's lane, and that of the answer. */
  taken?: number;
  right?: number;
  isRight?: boolean;
}

const GRAVITY = 9.81;
/** So far before a gate time goes on more slowly. */
const NEAR = 22;
const NEAR_IN_WATER = 5;
/** So far before a row the feet must be up. */
const BEFORE_ROW = 0.6;
const AFTER_FINISH = 2.6;
/** From a question at the marks until everybody runs. */
const AT_START = 3.6;
/** What is slower still is no race: long questions stand at a later gate instead. Swimmers look busy at any pace. */
const LEAST_HASTE = 0.7;
const LEAST_IN_WATER = 0.35;
const PLACES = ["1ST!", "2ND", "3RD"];
const tenths = (value: number) => Math.round(10 * value) / 10;

/** Eases towards a value alike at any length of a step; `rate` is the share of a sixtieth of a second. */
export const approach = (value: number, target: number, rate: number, seconds: number): number =>
  value + (target - value) * (1 - (1 - rate) ** (seconds * 60));

/**
 * Race after race until enough was answered: who takes the lane of the right answer is faster. Places
 * and times count for nothing.
 */
export class Race implements EventModule {
  readonly isLive = true;
  readonly moreValues = 1;
  isOpen = false;
  phase: "marks" | "set" | "race" | "done" = "done";
  rivals: Rival[] = [];
  /** All gates of this race so far; the last one asks. */
  gates: Gate[] = [];
  /** Of every row of obstacles: the lane that was knocked over. */
  knocked: number[] = [];
  far = 0;
  speed = 0;
  y = 0;
  /** Where across the lanes: wanted, and on the way there. */
  wanted = 0;
  lane = 0;
  cadence = 0;
  boost = 0;
  stumble = 0;
  /** How fast time goes on, before a question. */
  slow = 1;
  time = 0;
  races = 0;
  place = 1;
  readonly results: { place: number; time: number }[] = [];
  up = 0;
  /** How long the last question takes, and how fast time goes on when one is near: usually, and at least. */
  private thinking = 0;
  private usualSlow = 1;
  private leastSlow = 1;
  private timer = 0;
  private wait = 0;
  private passed = 0;
  private hasPressed = false;
  private isJudged = false;
  private sinceTap = Number.POSITIVE_INFINITY;
  private isSlowing = false;

  constructor(readonly course: Course) {}

  get mostValues(): number {
    return this.course.lanes;
  }

  /** No gate ahead leaves time for a question like the last: the next belongs to the next race. */
  get isBusy(): boolean {
    if (this.phase === "done") return this.gates.length > 0;
    return this.phase !== "marks" && !this.leavesTime(this.course.gates.at(-1)!);
  }

  get gate(): Gate | undefined {
    const last = this.gates.at(-1);
    return last && last.taken === undefined ? last : undefined;
  }

  /** Where a value stands: they are read from left to right, and lanes may count from the right. */
  laneOf({ first, values }: Gate, value: number): number {
    return first + (this.course.right > 0 ? value : values.length - 1 - value);
  }

  get targets(): Target[] {
    const gate = this.gates.at(-1);
    if (!gate) return [];
    return gate.values.map((_, i) => ({ x: this.laneOf(gate, i) + 1 }));
  }

  get aimedAt(): number {
    const { gate } = this;
    return gate ? this.valueAt(gate) : -1;
  }

  begin(match: Match): void {
    if (this.phase === "done") this.reset(match);
    const { lanes, gates, water, slowest } = this.course;
    const { values, rightAt, timeToThink, level } = match;
    const first = Math.round(this.lane) - Math.floor(values.length / 2);
    this.thinking = timeToThink;
    this.usualSlow =
      slowest ?? (water ? Math.min(0.9, 0.62 + 0.045 * level.L) : 0.32 + 0.01 * level.L);
    this.leastSlow = this.usualSlow * (water ? LEAST_IN_WATER : LEAST_HASTE);
    this.gates.push({
      far: gates.find((far) => this.leavesTime(far)) ?? gates.at(-1)!,
      first: clamp(first, 0, lanes - values.length),
      values,
      rightAt,
    });
    this.isOpen = true;
  }

  /** Stands in a value's lane at once, and runs. */
  takeLane(match: Match, value: number): boolean {
    const { gate } = this;
    if (!gate) return false;
    this.wanted = this.lane = this.laneOf(gate, value);
    this.hasPressed = true;
    if (this.phase !== "race") this.enter("race", match, 0);
    return true;
  }

  /** Jumps, or runs in the best of rhythms. */
  spur(): void {
    const { jumps } = this.course;
    if (jumps) this.up = jumps.lift;
    else this.cadence = 1;
  }

  sim(match: Match, hands: Hands, seconds: number): void {
    this.timer += seconds;
    const isAwake = hands.isPressed || hands.turn !== 0;
    if (this.phase === "marks") {
      this.hasPressed ||= isAwake;
      this.isJudged ||= hands.isPressed;
      if (this.timer > this.wait) this.enter("set", match, match.randomBetween(0.9, 2.1));
    } else if (this.phase === "set") {
      this.hasPressed ||= isAwake;
      if (hands.isPressed && !this.isJudged) {
        this.isJudged = true;
        this.stumble = 1.6;
        match.say("FALSE START", "bad");
      }
      if (this.timer > this.wait) this.enter("race", match, 0);
    } else {
      this.run(match, hands, seconds);
      // Nobody is sent off who has not pressed anything yet.
      this.hasPressed ||= isAwake;
    }
  }

  status() {
    const { phase, place, races, results, course } = this;
    const gates = this.gates.map((gate) => this.rowStatus(gate.far, gate));
    const rows = course.gates.map((far) => {
      const { items, ...row } = this.rowStatus(
        far,
        this.gates.find((gate) => gate.far === far),
      );
      return { ...row, lanes: items };
    });
    return {
      phase,
      racePhase: phase,
      place,
      races,
      results,
      z: tenths(course.start - this.far),
      gates: course.jumps ? [] : gates,
      rows: course.jumps ? rows : [],
      lane: Math.round(this.lane) + 1,
      left: this.gate && Math.round(this.gate.far - this.far),
      rest: this.phase === "done" ? this.timer : 0,
      airborne: this.y > 0.15,
      speed: tenths(this.speed),
      raceTime: hundredths(this.time),
      cadence: Math.round(100 * this.cadence),
    };
  }

  private rowStatus(far: number, gate?: Gate) {
    return {
      z: tenths(this.course.start - far),
      done: gate?.taken !== undefined,
      items: (gate?.values ?? []).map((v, i) => {
        return { lane: this.laneOf(gate!, i) + 1, v, ok: i === gate!.rightAt };
      }),
    };
  }

  /** Whether a good runner can read the last question before a gate. */
  private leavesTime(far: number): boolean {
    const left = far - this.far;
    const { top, water } = this.course;
    const slowly = Math.min(left, water ? NEAR_IN_WATER : NEAR);
    const start = this.phase === "marks" ? AT_START : 0;
    const seconds = start + (left - slowly + slowly / this.leastSlow) / (0.9 * top);
    return left > 0 && seconds >= this.thinking;
  }

  /** Which value stands in the runner's lane; -1 for none. */
  private valueAt(gate: Gate): number {
    const lane = Math.round(this.lane);
    return gate.values.findIndex((_, i) => this.laneOf(gate, i) === lane);
  }

  private reset(match: Match) {
    const { lanes, rivals, skill, base, top } = this.course;
    const own = Math.floor(lanes / 2);
    Object.assign(this, { far: 0, speed: 0, y: 0, up: 0, cadence: 0, boost: 0, stumble: 0 });
    Object.assign(this, { wanted: own, lane: own, slow: 1, time: 0, passed: 0, isSlowing: false });
    Object.assign(this, { hasPressed: false, isJudged: false, gates: [], knocked: [] });
    this.sinceTap = Number.POSITIVE_INFINITY;
    const others = Array.from({ length: lanes }, (_, lane) => lane).filter((lane) => lane !== own);
    this.rivals = others.slice(0, rivals).map((lane) => {
      const share = (skill + 0.4 * match.draw()) * (0.82 + 0.02 * match.level.L);
      return { lane, far: 0, speed: 0, pace: base + (top - base) * share, y: 0, up: 0 };
    });
    this.enter("marks", match, match.randomBetween(1.4, 3));
  }

  private enter(phase: "marks" | "set" | "race", match: Match, wait: number) {
    Object.assign(this, { phase, wait, timer: 0 });
    if (phase === "marks")
      match.say(this.course.water ? "TAKE YOUR MARKS" : "ON YOUR MARKS", "news");
    if (phase === "set") match.say("SET");
    if (phase !== "race") return;
    match.say("GO!", "good");
    match.hear("zap");
    for (const rival of this.rivals) rival.speed = 0.4 * rival.pace;
  }

  private run(match: Match, hands: Hands, seconds: number) {
    const { course } = this;
    const isRacing = this.phase === "race";
    this.time += seconds;
    if (isRacing) this.keepRhythm(match, hands, seconds);
    const { base, top, jumps, water } = course;
    const pace = jumps ? 0.86 * top : base + (top - base) * this.cadence;
    const wanted = pace * (1 + 0.35 * this.boost) * (this.stumble > 0 ? 0.45 : 1);
    const goes = isRacing && this.hasPressed;
    this.speed = approach(this.speed, goes ? wanted : 0, water ? 0.06 : 0.12, seconds);
    this.boost = Math.max(0, this.boost - seconds);
    this.stumble = Math.max(0, this.stumble - seconds);
    const turn = isRacing ? hands.turn * course.right : 0;
    this.wanted = clamp(this.wanted + turn, 0, course.lanes - 1);
    this.lane = approach(this.lane, this.wanted, 0.1, seconds);
    this.slowDown(match, seconds);
    const moved = seconds * this.slow;
    if (jumps) this.jump(match, hands, jumps, moved);
    this.far += this.speed * moved;
    const { gate } = this;
    if (!jumps && gate && this.far >= gate.far) this.pass(match, gate);
    for (const rival of this.rivals) this.moveRival(rival, seconds, moved);
    if (isRacing && this.far >= course.length) this.finish(match);
    if (this.phase === "done" && this.timer > AFTER_FINISH) this.gates = [];
  }

  private keepRhythm(match: Match, { isPressed }: Hands, seconds: number) {
    const { rhythm } = this.course;
    this.sinceTap += seconds;
    if (!rhythm) return;
    if (isPressed) {
      const since = Number.isFinite(this.sinceTap) ? this.sinceTap : 0.3;
      this.sinceTap = 0;
      match.hear(this.course.water ? "splash" : "step");
      if (since < 0.45 * rhythm.ideal) {
        this.stumble = Math.max(0.5, this.stumble);
        match.say("TOO FAST");
      } else this.cadence = Math.min(1, this.cadence + (since < 1.6 * rhythm.ideal ? 0.22 : 0.1));
    }
    this.cadence = Math.max(0, this.cadence - rhythm.fades * seconds);
  }

  /** There is time to read before a question comes. */
  private slowDown(match: Match, seconds: number) {
    const { water } = this.course;
    const left = (this.gate?.far ?? Number.POSITIVE_INFINITY) - this.far;
    const isNear = this.phase === "race" && left < (water ? NEAR_IN_WATER : NEAR);
    // Slower than usual only for whoever would be there before the time to think is over.
    const inTime = left / (this.speed * Math.max(0.1, match.timeToThink - match.thought));
    const slowest = clamp(inTime, this.leastSlow, this.usualSlow);
    this.slow = approach(this.slow, isNear ? slowest : 1, 0.15, seconds);
    if (isNear && !this.isSlowing) match.say(water ? "WHICH LANE?" : "PICK YOUR LANE");
    this.isSlowing = isNear;
  }

  private jump(match: Match, { isPressed }: Hands, jumps: Jumps, moved: number) {
    const { rows, takeOff, lift, clear, again = 0 } = jumps;
    const next = rows.find((row) => row > this.far + 0.2);
    const isDown = this.y <= 0.01 || (this.up < 0 && this.y < again);
    if (isPressed && this.phase === "race" && this.hasPressed && isDown) {
      const gap = (next ?? 99) - this.far;
      const off = Math.abs(gap - takeOff);
      if (off < 0.7) this.boost = Math.max(0.5, this.boost);
      if (off < 1.6) match.say(off < 0.7 ? "PERFECT" : "GOOD", "good");
      else match.say(gap < takeOff ? "LATE" : "EARLY");
      this.up = lift * (off < 1.6 ? 1 : 0.8);
      match.hear("boing");
    }
    Object.assign(this, fallen(this, moved));
    const row = rows[this.passed];
    if (row === undefined || this.far < row - BEFORE_ROW) return;
    const isCleared = this.y > clear;
    this.passed++;
    if (!isCleared) {
      this.knocked[this.passed - 1] = Math.round(this.lane);
      this.stumble = 1.1;
    }
    const { gate } = this;
    if (gate && gate.far === row) this.pass(match, gate, isCleared);
    else if (!isCleared) match.say("CLIPPED IT");
  }

  private pass(match: Match, gate: Gate, isCleared = true) {
    const { jumps } = this.course;
    const at = this.valueAt(gate);
    gate.taken = Math.round(this.lane);
    gate.right = this.laneOf(gate, match.rightAt);
    gate.isRight = at === match.rightAt && isCleared;
    if (at < 0) match.slip(jumps ? "NO NUMBER" : "MISSED");
    else if (at === match.rightAt && !isCleared) match.slip("CLIPPED IT");
    else
      match.choose(at, {
        right: jumps ? "PERFECT!" : "SPEED UP!",
        wrong: jumps ? "WRONG ONE" : "WRONG GATE",
      });
    if (gate.isRight) this.boost = Math.max(this.boost, jumps ? 1.2 : 1.4);
    else if (!jumps) this.stumble = Math.max(this.stumble, 0.8);
  }

  private moveRival(rival: Rival, seconds: number, moved: number) {
    const { length, jumps } = this.course;
    if (rival.time !== undefined) return;
    const sway = 0.9 + 0.1 * Math.sin(1.3 * this.time + rival.lane);
    rival.speed = approach(rival.speed, rival.pace * sway, 0.08, seconds);
    rival.far += rival.speed * moved;
    if (jumps && rival.y <= 0.01) {
      const next = jumps.rows.find((row) => row > rival.far + 0.2) ?? 999;
      if (next - rival.far < jumps.takeOff + 0.1) rival.up = jumps.lift;
    }
    Object.assign(rival, fallen(rival, moved));
    if (rival.far >= length) rival.time = this.time;
  }

  private finish(match: Match) {
    this.phase = "done";
    this.timer = 0;
    this.races++;
    this.place =
      1 + this.rivals.filter(({ time }) => time !== undefined && time < this.time).length;
    this.results.push({ place: this.place, time: hundredths(this.time) });
    if (this.place === 1) match.hear("fanfare");
    match.say(PLACES[this.place - 1] ?? `${this.place}TH`, this.place === 1 ? "good" : "news");
  }
}

/** A jump goes on: how high, and how fast up. */
function fallen({ y, up }: { y: number; up: number }, seconds: number) {
  const faster = up - GRAVITY * seconds;
  const high = Math.max(0, y + faster * seconds);
  return { y: high, up: high > 0 ? faster : 0 };
}
