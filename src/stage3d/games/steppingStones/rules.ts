import { lerp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { answerOptions } from "../../kit/signs.ts";

/** How far it is from row to row, and from stone to stone. */
export const AHEAD = 11;
const BESIDE = 7;
/** Stones are so high, and the tide drowns them all. */
export const DROWNED = 3.2;
/** What the tide leaves for each stone: time to read, to think and to hop. */
const SECONDS_EACH = 8;
const HOP = 1 / 2.1;
const SOAKINGS = 3;
/** Who still taps when a new row comes has not read it. */
const CALM = 0.6;

export interface Stone {
  x: number;
  z: number;
  value: string;
  ok: boolean;
  isSunk: boolean;
}

export type News =
  | { kind: "hop" }
  | { kind: "answer"; ok: boolean; question: GameQuestion; stone: Stone }
  | { kind: "end" };

export interface Crossing {
  level: number;
  of: number;
  rise: number;
  tide: number;
  /** Where the hero is. */
  x: number;
  y: number;
  z: number;
  /** The stone that has borne, and those before it. */
  base: Stone;
  behind: Stone[];
  row: Stone[];
  chosen: number;
  question: GameQuestion;
  hop: { from: Stone; to: Stone; share: number } | null;
  calm: number;
  step: number;
  right: number;
  asked: number;
  wet: number;
  end: "won" | "wet" | "tide" | null;
  news: News[];
  ask: () => GameQuestion;
  random: Random;
}

export interface Hand {
  /** One stone to the left or right. */
  side: number;
  hop: boolean;
}

interface Start {
  level: number;
  ask: () => GameQuestion;
  random?: Random;
}

export function newCrossing({ level, ask, random = Math.random }: Start): Crossing {
  const of = 5 + Math.floor(level / 2);
  const base = { x: 0, z: 0, value: "", ok: true, isSunk: false };
  const crossing: Crossing = {
    level,
    of,
    rise: DROWNED / (SECONDS_EACH * of),
    tide: 0,
    x: 0,
    y: 0,
    z: 0,
    base,
    behind: [],
    row: [],
    chosen: 0,
    question: { prompt: "", opts: [], ans: "" },
    hop: null,
    calm: 0,
    step: 0,
    right: 0,
    asked: 0,
    wet: 0,
    end: null,
    news: [],
    ask,
    random,
  };
  deal(crossing);
  return crossing;
}

function deal(crossing: Crossing): void {
  const { level, base, ask, random } = crossing;
  const count = Math.min(3 + Math.floor(level / 5), 4);
  crossing.question = ask();
  const { values, correctIndex } = answerOptions(crossing.question, count, random);
  crossing.row = values.map((value, i) => {
    const z = (i - (values.length - 1) / 2) * BESIDE;
    return { x: base.x + AHEAD, z, value, ok: i === correctIndex, isSunk: false };
  });
  crossing.chosen = Math.floor(values.length / 2);
  crossing.calm = CALM;
}

/** The next stone to one side that still stands; where there is none, the chosen one. */
function beside({ row, chosen }: Crossing, side: number): number {
  let next = chosen + side;
  while (side !== 0 && row[next]?.isSunk) next += side;
  return row[next] ? next : chosen;
}

export function hopOnto(crossing: Crossing, index: number): void {
  const to = crossing.row[index];
  if (!to || to.isSunk || crossing.hop || crossing.end) return;
  crossing.chosen = index;
  crossing.hop = { from: crossing.base, to, share: 0 };
  crossing.news.push({ kind: "hop" });
}

export function step(crossing: Crossing, hand: Hand, dt: number): void {
  if (crossing.end) return;
  crossing.tide += crossing.rise * dt;
  crossing.calm = Math.max(0, crossing.calm - dt);
  if (crossing.hop) fly(crossing, crossing.hop, dt);
  else {
    crossing.chosen = beside(crossing, hand.side);
    if (hand.hop && crossing.calm === 0) hopOnto(crossing, crossing.chosen);
  }
  // After the landing: who arrives in the last moment has arrived.
  if (!crossing.end && crossing.tide > DROWNED) finish(crossing, "tide");
}

function fly(crossing: Crossing, hop: NonNullable<Crossing["hop"]>, dt: number): void {
  const { from, to } = hop;
  hop.share = Math.min(1, hop.share + dt / HOP);
  crossing.x = lerp(from.x, to.x, hop.share);
  crossing.z = lerp(from.z, to.z, hop.share);
  crossing.y = 2.6 * Math.sin(Math.PI * hop.share);
  if (hop.share < 1) return;
  crossing.hop = null;
  crossing.y = 0;
  crossing.asked += 1;
  crossing.news.push({ kind: "answer", ok: to.ok, question: crossing.question, stone: to });
  if (to.ok) arrive(crossing, to);
  else {
    crossing.wet += 1;
    to.isSunk = true;
    // Or a second press would be a second soaking, where there is no stone any more.
    crossing.chosen = beside(crossing, -1);
    if (crossing.row[crossing.chosen] === to) crossing.chosen = beside(crossing, 1);
    crossing.x = from.x;
    crossing.z = from.z;
    crossing.calm = CALM;
    if (crossing.wet === SOAKINGS) finish(crossing, "wet");
  }
}

function arrive(crossing: Crossing, stone: Stone): void {
  crossing.right += 1;
  crossing.step += 1;
  crossing.behind.push(crossing.base);
  crossing.base = stone;
  if (crossing.step === crossing.of) finish(crossing, "won");
  else deal(crossing);
}

function finish(crossing: Crossing, end: NonNullable<Crossing["end"]>): void {
  crossing.end = end;
  crossing.news.push({ kind: "end" });
}
