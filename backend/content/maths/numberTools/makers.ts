import { randInt, shuffled } from "../../../../src/core/random.ts";
import type { FigureSpec, TeachBlock } from "../../../../src/questions/types.ts";
import { choice, type Mistake, numberChoice, typed } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { minus } from "../shapeTools/formulas.ts";
import { grouped, tidy } from "./words.ts";

type Extras = NonNullable<Parameters<typeof typed>[2]>;

/** A rule that several skills teach: one wording, so that its cards and its place on the map are one. */
export type Rule = Required<Pick<TeachBlock, "ruleId" | "rule" | "concept">>;

/** The one of three values that belongs to a level. */
export function byLevel<T>(level: Level, easy: T, medium: T, hard: T): T {
  return [easy, medium, hard][level]!;
}

type Range = readonly [low: number, high: number];

/** A whole number from the range of a level. */
export function sized(level: Level, random: Random, easy: Range, medium: Range, hard: Range) {
  const [low, high] = byLevel(level, easy, medium, hard);
  return randInt(low, high, random);
}

/** How a number is written on a button, and what else a child may type for it. */
interface Writing {
  show: (value: number) => string;
  also: (value: number) => string[];
}

const PLAIN: Writing = {
  show: minus,
  also: (value) => [String(value)],
};

/** The sign may be left out. */
export const PERCENT: Writing = {
  show: (value) => `${grouped(value)}%`,
  also: (value) => [String(value)],
};

/** So many wrong answers stand beside the right one. */
const MOST_SLIPS = 3;

/** A wrong number that a child really gives, and what to tell the child who gave it. */
export type Slip = readonly [value: number, feedback: string];

/** A number to type. Who falls into a usual trap is told so, as with options. */
export function typedNumber(
  question: string,
  answer: number,
  slips: readonly Slip[],
  { writing = PLAIN, ...extras }: Extras & { writing?: Writing } = {},
): MadeQuestion {
  const waysToWrite = (value: number) => new Set([writing.show(value), ...writing.also(value)]);
  const [shown, ...accept] = waysToWrite(answer);
  const feedback: Record<string, string> = {};
  for (const [value, says] of slips) {
    if (value === answer) continue;
    for (const text of waysToWrite(value)) feedback[text] ??= says;
  }
  return typed(question, shown!, { feedback, ...(accept.length > 0 ? { accept } : {}), ...extras });
}

/** A number as far from the answer as `slip` is, on the other side, but never wildly off. */
function across(answer: number, slip: number): number {
  const distance = Math.abs(answer - slip);
  const half = Math.abs(answer) / 2;
  const grain = [10, 5, 1].find((size) => answer % size === 0 && size < Math.abs(answer));
  const step = distance > half && grain ? Math.max(grain, half - (half % grain)) : distance;
  return tidy(slip > answer ? answer - step : answer + step);
}

/**
 * When all the usual slips come out greater, as they do when something is taken away, children soon
 * press the smallest number without reading. So in most of these questions the slip that is furthest
 * off makes room for a number on the other side.
 */
function onBothSides(answer: number, slips: readonly Slip[], random: Random): readonly Slip[] {
  const known = new Map<number, string>();
  for (const [value, says] of slips) {
    // Where two slips end in the same number, the more usual one is explained.
    if (Number.isFinite(value) && value !== answer && !known.has(value)) known.set(value, says);
  }
  const values = [...known.keys()];
  const [one, two, three] = values
    .slice(0, MOST_SLIPS)
    .sort((a, b) => Math.abs(a - answer) - Math.abs(b - answer));
  if (one === undefined || two === undefined || three === undefined) return slips;
  const isBeyond = (value: number) => value > answer !== one > answer;
  if (isBeyond(two) || isBeyond(three) || random() < 0.4) return slips;
  const other = values.find(isBeyond) ?? across(answer, one);
  if (answer > 0 && other <= 0) return slips;
  return [one, two, other].map((value) => [value, known.get(value) ?? ""]);
}

/** A number to find: the easy level offers answers, the hard one mostly leaves the child to type. */
export function askNumber(
  question: string,
  answer: number,
  slips: readonly Slip[],
  level: Level,
  random: Random,
  extras: Extras & { writing?: Writing; step?: number } = {},
): MadeQuestion {
  const { step, ...rest } = extras;
  if (random() < byLevel(level, 0, 0.4, 0.7)) return typedNumber(question, answer, slips, rest);
  const { writing = PLAIN, ...others } = rest;
  // Above 100% there is mostly nothing to choose.
  const balanced = writing === PERCENT ? slips : onBothSides(answer, slips, random);
  return numberChoice(question, answer, balanced, random, { show: writing.show, step, ...others });
}

/** Like `askNumber`, for fractions and other answers in writing; `form` says how to type them. */
export function askText(
  question: string,
  answer: string,
  mistakes: readonly Mistake[],
  level: Level,
  random: Random,
  { form, ...extras }: Extras & { form: string },
): MadeQuestion {
  if (random() >= byLevel(level, 0, 0.4, 0.6)) {
    return choice(question, answer, mistakes, random, extras);
  }
  const wrong = mistakes.filter(([mistake]) => String(mistake) !== answer);
  return typed(`${question} ${form}`, answer, { feedback: Object.fromEntries(wrong), ...extras });
}

/** A value to place on a line. `min` is a whole multiple of `step`, as placed values are. */
export function placeOnLine(
  question: string,
  answer: number,
  line: { min: number; max: number; step: number; marks?: number[] },
  extras: Extras,
): MadeQuestion {
  return { type: "number-line", question, answer, payload: { ...line }, ...extras };
}

/** Texts to put in order; they are given in the right order and shown in another. */
export function putInOrder(
  question: string,
  ordered: readonly (string | number)[],
  [leftLabel, rightLabel]: readonly [string, string],
  random: Random,
  extras: Extras,
): MadeQuestion {
  const right = ordered.map(String);
  let items = shuffled(right, random);
  // The answer must not be there before the child has moved anything.
  if (items.join() === right.join()) items = [...right.slice(1), right[0]!];
  const payload = { items, leftLabel, rightLabel };
  return { type: "drag-order", question, answer: right.join("|"), payload, ...extras };
}

/** A cell of a table that the child fills in. */
interface Gap {
  blank: true;
  val: string;
}

export function gap(value: string | number): Gap {
  return { blank: true, val: String(value) };
}

export function fillTable(
  question: string,
  headers: readonly string[],
  rows: readonly (readonly (string | number | Gap)[])[],
  extras: Extras,
): MadeQuestion {
  const answer = rows
    .flat()
    .flatMap((cell) => (typeof cell === "object" ? [cell.val] : []))
    .join("|");
  const cells = rows.map((row) =>
    row.map((cell) => (typeof cell === "object" ? cell : { v: String(cell) })),
  );
  const payload = { table: { ...(headers.length > 0 ? { headers } : {}), rows: cells } };
  return { type: "table-fill", question, answer, payload, ...extras };
}

/** A number to build from hundreds, tens and ones blocks. */
export function buildFromBlocks(question: string, answer: number, extras: Extras): MadeQuestion {
  const cols = answer < 100 ? ["t", "o"] : ["h", "t", "o"];
  return { type: "base-ten", question, answer, payload: { cols, max: 9 }, ...extras };
}

/** Counters to put in a frame until `answer` of them lie there; `given` are there already. */
export function putCounters(
  question: string,
  answer: number,
  grid: { rows: number; cols: number; given?: number; frame?: boolean },
  extras: Extras,
): MadeQuestion {
  return { type: "counter-grid", question, answer, payload: { ...grid }, ...extras };
}

export function shadeBar(
  question: string,
  shaded: number,
  parts: number,
  extras: Extras,
): MadeQuestion {
  return { type: "fraction-bar", question, answer: shaded, payload: { parts }, ...extras };
}

/** A bar of equal parts, some of them shaded from the left, as a picture above a question. */
export function barPicture(shaded: number, parts: number): FigureSpec {
  return {
    type: "area-model",
    alt: `A bar with ${parts} equal parts. ${shaded} shaded.`,
    rowParts: [1],
    colParts: Array(parts).fill(1),
    rowLabels: [""],
    colLabels: Array(parts).fill(""),
    shade: { r: 1, c: shaded },
  };
}

/** Scales with `bags` equal bags and `loose` weights on the left: how much does one bag hold? */
export function balanceBags(
  question: string,
  answer: number,
  { bags, loose, most }: { bags: number; loose: number; most: number },
  extras: Extras,
): MadeQuestion {
  const payload = {
    coeff: bags,
    leftConst: loose,
    rightConst: bags * answer + loose,
    maxX: most,
  };
  return { type: "balance", question, answer, payload, ...extras };
}

/** One of two: the options keep their order, as "True" comes before "False". */
export function eitherOr(
  question: string,
  options: readonly [string, string],
  answer: string,
  feedback: string,
  extras: Extras,
): MadeQuestion {
  const wrong = options[0] === answer ? options[1] : options[0];
  return {
    type: "binary",
    question,
    answer,
    options: [...options],
    feedback: { [wrong]: feedback },
    ...extras,
  };
}

/** Several answers are right, and the child finds them all. */
export function chooseAll(
  question: string,
  right: readonly (string | number)[],
  wrong: readonly (string | number)[],
  random: Random,
  extras: Extras,
): MadeQuestion {
  // Stored answers are kept in plain text order, so "10" comes before "2".
  const answer = right.map(String).sort().join("|");
  const options = shuffled([...right, ...wrong].map(String), random);
  return { type: "multi-select", question, answer, payload: { options }, ...extras };
}

/** Pairs to match; no two pairs may share a text on either side. */
export function matchPairs(
  question: string,
  pairs: readonly (readonly [left: string, right: string])[],
  random: Random,
  extras: Extras,
): MadeQuestion {
  const payload = {
    left: pairs.map(([left]) => left),
    right: shuffled(
      pairs.map(([, right]) => right),
      random,
    ),
  };
  const answer = pairs.map(([left, right]) => `${left}::${right}`).join("|");
  return { type: "matching", question, answer, payload, ...extras };
}
