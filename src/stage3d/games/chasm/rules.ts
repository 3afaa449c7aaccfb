import { clamp, lerp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { answerOptions } from "../../kit/signs.ts";

/** The nearest stone, and how far it is from one to the next. */
const NEAREST = 13;
const APART = 6.5;
/** The shortest leap, and what a full charge adds. */
const SHORT = 11;
const FURTHER = 26;
const CHARGE = 0.6;
const TAP = 0.04;
const LEAP = 1 / 1.5;
const FALL = 0.9;
const FALLS = 3;
/** Seconds more on the first ledge: whoever has just arrived looks round before reading. */
const FIRST_LOOK = 6;
/** How far from a stone's middle a foot still finds it. */
const FOOTING = 3.6;
/** How far to the side the ledge reaches. */
const HALF_LEDGE = 7;

export interface Stone {
  x: number;
  z: number;
  value: string;
  ok: boolean;
  isGone: boolean;
}

export type News =
  | { kind: "leap" }
  | { kind: "answer"; ok: boolean; question: GameQuestion; stone: Stone }
  | { kind: "fall" }
  | { kind: "end" };

export interface Trek {
  level: number;
  of: number;
  /** How long a ledge holds, and how long this one still does. */
  hold: number;
  crumble: number;
  /** Where the hero is. */
  x: number;
  y: number;
  z: number;
  ledge: { x: number; z: number };
  /** From near to far. */
  stones: Stone[];
  question: GameQuestion;
  charge: number;
  leap: { from: { x: number; z: number }; x: number; share: number } | null;
  /** Seconds until who has fallen stands up again. */
  falling: number;
  /** What was held during a fall charges nothing. */
  mustLetGo: boolean;
  span: number;
  right: number;
  asked: number;
  falls: number;
  end: "won" | "lost" | null;
  news: News[];
  ask: () => GameQuestion;
  random: Random;
}

export interface Hand {
  /** From −1 to 1, to the right. */
  side: number;
  isHeld: boolean;
}

interface Start {
  level: number;
  ask: () => GameQuestion;
  random?: Random;
}

export function newTrek({ level, ask, random = Math.random }: Start): Trek {
  const hold = 10 - 0.28 * level;
  const trek: Trek = {
    level,
    of: 4 + Math.floor(level / 2),
    hold,
    crumble: hold,
    x: 0,
    y: 0,
    z: 0,
    ledge: { x: 0, z: 0 },
    stones: [],
    question: { prompt: "", opts: [], ans: "" },
    charge: 0,
    leap: null,
    falling: 0,
    mustLetGo: false,
    span: 0,
    right: 0,
    asked: 0,
    falls: 0,
    end: null,
    news: [],
    ask,
    random,
  };
  deal(trek);
  trek.crumble += FIRST_LOOK;
  return trek;
}

function deal(trek: Trek): void {
  const { level, ledge, ask, random } = trek;
  trek.question = ask();
  const count = Math.min(3 + Math.floor(level / 4), 5);
  const { values, correctIndex } = answerOptions(trek.question, count, random);
  trek.stones = values.map((value, i) => {
    const z = 0.9 * i * (i % 2 ? 1 : -1);
    const x = ledge.x + NEAREST + APART * i;
    return { x, z, value, ok: i === correctIndex, isGone: false };
  });
  trek.crumble = trek.hold;
}

/** Where a leap with this charge would land. */
export const landingOf = ({ ledge, charge }: Trek): number => ledge.x + SHORT + FURTHER * charge;

/** What a foot would find there. */
export const stoneAt = ({ stones }: Trek, x: number, z: number): Stone | undefined =>
  stones.find((stone) => Math.abs(stone.x - x) <= FOOTING && Math.abs(stone.z - z) <= FOOTING);

export function step(trek: Trek, hand: Hand, dt: number): void {
  if (trek.end) return;
  if (trek.falling > 0) {
    trek.falling = Math.max(0, trek.falling - dt);
    if (trek.falling === 0) standUp(trek);
  } else if (trek.leap) fly(trek, trek.leap, dt);
  else stand(trek, hand, dt);
}

function stand(trek: Trek, { side, isHeld }: Hand, dt: number): void {
  const { ledge } = trek;
  trek.z = clamp(trek.z + 9 * side * dt, ledge.z - HALF_LEDGE, ledge.z + HALF_LEDGE);
  trek.crumble = Math.max(0, trek.crumble - dt);
  if (!isHeld) trek.mustLetGo = false;
  if (isHeld && !trek.mustLetGo) trek.charge = Math.min(1, trek.charge + CHARGE * dt);
  else if (trek.charge > TAP) leapTo(trek, landingOf(trek));
  if (!trek.leap && trek.crumble === 0) fall(trek);
}

export function leapTo(trek: Trek, x: number): void {
  trek.leap = { from: { x: trek.x, z: trek.z }, x, share: 0 };
  trek.charge = 0;
  trek.news.push({ kind: "leap" });
}

function fly(trek: Trek, leap: NonNullable<Trek["leap"]>, dt: number): void {
  leap.share = Math.min(1, leap.share + dt / LEAP);
  trek.x = lerp(leap.from.x, leap.x, leap.share);
  trek.y = 7.5 * Math.sin(Math.PI * leap.share);
  if (leap.share < 1) return;
  trek.leap = null;
  trek.y = 0;
  const stone = stoneAt(trek, trek.x, trek.z);
  if (!stone) {
    fall(trek);
    return;
  }
  trek.asked += 1;
  trek.news.push({ kind: "answer", ok: stone.ok, question: trek.question, stone });
  if (stone.ok) arrive(trek, stone);
  else {
    stone.isGone = true;
    fall(trek);
  }
}

function arrive(trek: Trek, { x, z }: Stone): void {
  trek.right += 1;
  trek.span += 1;
  trek.ledge = { x, z };
  trek.x = x;
  if (trek.span === trek.of) finish(trek, "won");
  else deal(trek);
}

function fall(trek: Trek): void {
  trek.falls += 1;
  trek.charge = 0;
  trek.falling = FALL;
  trek.mustLetGo = true;
  trek.news.push({ kind: "fall" });
  if (trek.falls === FALLS) finish(trek, "lost");
}

function standUp(trek: Trek): void {
  // From the middle all stones can be reached.
  Object.assign(trek, { x: trek.ledge.x, y: 0, z: 0 });
  deal(trek);
}

function finish(trek: Trek, end: NonNullable<Trek["end"]>): void {
  trek.end = end;
  trek.news.push({ kind: "end" });
}
