import { clamp } from "../../../core/numbers.ts";
import { pick, type Random } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { answerOptions } from "../../kit/signs.ts";

/** How far from the middle the hero runs, and things fall. */
export const HALF = 24;
const FALLS_WITHIN = 20;
const SPEED = 17;
/** The basket's height, and how far from its middle it still catches. */
const BASKET = 3.2;
const REACH = 3;
const LIVES = 4;
/** It hangs for a moment before it falls, so that it can be read. */
const HANGS = 0.9;

/** Fruit or stone: that shows only in the basket. */
export interface Falling {
  x: number;
  y: number;
  z: number;
  value: string;
  ok: boolean;
  question: GameQuestion;
  hangs: number;
}

export type News = { kind: "caught"; thing: Falling } | { kind: "end" };

export interface Harvest {
  level: number;
  target: number;
  lives: number;
  /** Things in a second, and how fast they fall. */
  rate: number;
  pace: number;
  x: number;
  z: number;
  /** In the air, the oldest first. */
  things: Falling[];
  question: GameQuestion;
  values: string[];
  answer: string;
  due: number;
  caught: number;
  hurt: number;
  missed: number;
  end: "won" | "lost" | null;
  news: News[];
  ask: () => GameQuestion;
  random: Random;
}

export interface Hand {
  /** From −1 to 1: to the right, and away. */
  x: number;
  y: number;
}

interface Start {
  level: number;
  ask: () => GameQuestion;
  random?: Random;
}

export function newHarvest({ level, ask, random = Math.random }: Start): Harvest {
  const harvest: Harvest = {
    level,
    target: 8 + level,
    lives: LIVES,
    rate: 0.75 + 0.16 * level,
    pace: 8 + 0.9 * level,
    x: 0,
    z: 4,
    things: [],
    question: { prompt: "", opts: [], ans: "" },
    values: [],
    answer: "",
    due: 0,
    caught: 0,
    hurt: 0,
    missed: 0,
    end: null,
    news: [],
    ask,
    random,
  };
  askNext(harvest);
  return harvest;
}

function askNext(harvest: Harvest): void {
  const { ask, random } = harvest;
  harvest.question = ask();
  const { values, correctIndex } = answerOptions(harvest.question, 3, random);
  harvest.values = values;
  harvest.answer = values[correctIndex]!;
  // What was wrong before and would be right now must not punish who has read well.
  harvest.things = harvest.things.filter(({ ok, value }) => ok || value !== harvest.answer);
}

export function step(harvest: Harvest, { x, y }: Hand, dt: number): void {
  if (!harvest.end) {
    const fast = SPEED * dt;
    harvest.x = clamp(harvest.x + clamp(x, -1, 1) * fast, -HALF, HALF);
    harvest.z = clamp(harvest.z - clamp(y, -1, 1) * fast, -HALF, HALF);
    harvest.due -= dt;
    if (harvest.due <= 0) shake(harvest);
  }
  for (const thing of [...harvest.things]) {
    if (thing.hangs > 0) thing.hangs -= dt;
    else thing.y -= harvest.pace * dt;
    if (thing.y > BASKET) continue;
    if (Math.hypot(thing.x - harvest.x, thing.z - harvest.z) <= REACH) land(harvest, thing);
    else if (thing.y < -1) {
      drop(harvest, thing);
      harvest.missed += Number(thing.ok);
    }
  }
}

/** The storm shakes something loose. */
function shake(harvest: Harvest): void {
  const { random, values, answer, question, rate } = harvest;
  harvest.due = 1 / rate;
  const across = () => FALLS_WITHIN * (2 * random() - 1);
  const value = pick(values, random);
  const [x, z, y] = [across(), across(), 16 + 6 * random()];
  harvest.things.push({ x, y, z, value, ok: value === answer, question, hangs: HANGS });
}

function drop(harvest: Harvest, thing: Falling): void {
  harvest.things = harvest.things.filter((other) => other !== thing);
}

function land(harvest: Harvest, thing: Falling): void {
  // A new question may just have taken it out of the air.
  if (!harvest.things.includes(thing)) return;
  drop(harvest, thing);
  if (thing.ok) harvest.caught += 1;
  else harvest.hurt += 1;
  harvest.news.push({ kind: "caught", thing });
  if (harvest.end) return;
  if (harvest.caught === harvest.target) finish(harvest, "won");
  else if (harvest.hurt === harvest.lives) finish(harvest, "lost");
  else if (thing.ok) askNext(harvest);
}

function finish(harvest: Harvest, end: NonNullable<Harvest["end"]>): void {
  harvest.end = end;
  harvest.news.push({ kind: "end" });
}
