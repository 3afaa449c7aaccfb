import { clamp } from "../../core/numbers.ts";

/** Whose heart it is. */
export interface Body {
  age: number;
  /** From 0 for somebody who never moves to 100 for a runner of marathons. */
  fitness: number;
}

interface ActivityFacts {
  name: string;
  /** How much work it is: 1 is all that somebody of middling fitness can give. */
  effort: number;
  /** What else it does to the pulse: fear drives it, cold water on the face slows it. */
  factor?: number;
}

export const ACTIVITIES = {
  sleep: { name: "Asleep", effort: 0, factor: 0.84 },
  sit: { name: "Sitting", effort: 0 },
  excited: { name: "Excited", effort: 0, factor: 1.45 },
  dive: { name: "Diving", effort: 0, factor: 0.75 },
  walk: { name: "Walking", effort: 0.26 },
  stairs: { name: "Stairs", effort: 0.55 },
  run: { name: "Running", effort: 0.78 },
  sprint: { name: "Sprinting", effort: 1.35 },
} satisfies Record<string, ActivityFacts>;

export type Activity = keyof typeof ACTIVITIES;

/** The fastest that a heart can beat; it falls with the years, and training does not change it. */
const highestPulse = ({ age }: Body) => 208 - 0.7 * age;

/** Small hearts beat faster, and trained ones slower. */
const restingPulse = ({ age, fitness }: Body) =>
  70 + 30 * Math.exp((4 - age) / 6) - 0.4 * (fitness - 50);

/** How hard something is for this body, from 0 to 1. */
function strain({ age, fitness }: Body, activity: Activity): number {
  const strength = 0.75 + fitness / 200 - 0.005 * Math.max(0, age - 25);
  return clamp(ACTIVITIES[activity].effort / strength, 0, 1);
}

/** The pulse that an activity leads to when it lasts. */
export function pulseFor(body: Body, activity: Activity): number {
  const { factor = 1 }: ActivityFacts = ACTIVITIES[activity];
  const rest = restingPulse(body);
  return factor * (rest + (highestPulse(body) - rest) * strain(body, activity));
}

/** The pulse some seconds later. Hearts speed up at once, and take their time to calm down. */
export function nextPulse(pulse: number, body: Body, activity: Activity, seconds: number): number {
  const aim = pulseFor(body, activity);
  const slowness = aim > pulse ? 14 : 62 - 0.4 * body.fitness;
  return aim + (pulse - aim) * Math.exp(-seconds / slowness);
}

/** Millilitres of blood that one beat pumps. */
export function beatVolume(body: Body, activity: Activity): number {
  const { age, fitness } = body;
  const size = Math.min(1, 0.3 + age / 25);
  const stretched = Math.min(1, 2 * strain(body, activity));
  return size * (55 + 0.35 * fitness + (25 + 0.35 * fitness) * stretched);
}

export function breathsFor(body: Body, activity: Activity): number {
  if (activity === "dive") return 0;
  return Math.round(13 + 8 * Math.exp((4 - body.age) / 6) + 32 * strain(body, activity) ** 1.5);
}

const hill = (t: number, at: number, width: number) => Math.exp(-(((t - at) / width) ** 2));

/**
 * What electrodes on the skin show, from about −0.3 to 1.1, some seconds after a beat began, with
 * `interval` seconds from beat to beat.
 */
export function heartTrace(since: number, interval: number): number {
  const short = Math.sqrt(Math.min(1, interval));
  const ahead = since - interval;
  return (
    0.16 * hill(ahead, -0.17 * short, 0.028 * short) -
    0.12 * (hill(since, -0.026, 0.01) + hill(ahead, -0.026, 0.01)) +
    1.1 * (hill(since, 0, 0.012) + hill(ahead, 0, 0.012)) -
    0.28 * hill(since, 0.03, 0.012) +
    0.27 * hill(since, 0.3 * short, 0.055 * short)
  );
}

/** No heart beats faster: whoever presses so fast does not feel their own. */
const FASTEST = 230;

/** Beats a minute out of the moments, in milliseconds, at which somebody felt their heart. */
export function pulseOfTaps(taps: readonly number[]): number | null {
  const last = taps.slice(-11);
  if (last.length < 4) return null;
  const pulse = Math.round((60_000 * (last.length - 1)) / ((last.at(-1) ?? 0) - (last[0] ?? 0)));
  return pulse <= FASTEST ? pulse : null;
}

/** When the spikes come in 15 seconds of paper, in rows of 5, so that none falls on the end of a row. */
export function spikeTimes(count: number): number[] {
  const interval = 15 / count;
  const timesFrom = (start: number) =>
    Array.from({ length: count }, (_, i) => (start + i) * interval);
  const toEdge = (time: number) => Math.min(time % 5, 5 - (time % 5));
  const starts = Array.from({ length: 19 }, (_, i) => timesFrom((i + 1) / 20));
  const room = (times: number[]) => Math.min(...times.map(toEdge));
  return starts.reduce((best, times) => (room(times) > room(best) ? times : best));
}
