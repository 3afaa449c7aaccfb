import {
  closeEnough,
  isSolvedBy,
  numbersBeside,
  type Problem,
  parsePlainNumber,
  usesOnlyOperands,
} from "../problemNumbers.ts";
import type { ProblemModel } from "../types.ts";
import { type Detector, findAll, phrase } from "./phrases.ts";

const PERCENT = phrase("<D3>~%(?:~of~<M>)?");

export const percent: Detector = (problem) => {
  const [found, another] = findAll(problem.text, PERCENT);
  if (!found || another) return null;
  const [pct, named] = found.numbers as [number, number?];
  if (pct < 1 || pct > 100) return null;
  const wholes = named === undefined ? numbersBeside(problem.text, found.phrase) : [named];
  const of = wholes.find(
    (whole) => whole > 0 && isSolvedBy(problem, found.phrase, [pct, whole], (pct * whole) / 100),
  );
  return of === undefined ? null : { kind: "percent", pct, of };
};

/** A fraction of a number in the text, or the fraction itself when that is the answer. */
function fractionOf(
  problem: Problem,
  words: string,
  n: number,
  d: number,
  named?: number,
): ProblemModel | null {
  const { text, answer } = problem;
  if (d < 2 || d > 12 || n < 1 || n > d) return null;
  const wholes = named === undefined ? numbersBeside(text, words) : [named];
  const of = wholes.find(
    (whole) => whole > 0 && isSolvedBy(problem, words, [n, d, whole], (whole * n) / d),
  );
  if (of !== undefined) return { kind: "fraction", n, d, of };
  const inPercent = answer.v !== null && /per ?cent|%/i.test(text) ? answer.v / 100 : null;
  const isAnswer = [answer.v, answer.pct, inPercent].some((value) => closeEnough(value, n / d));
  return isAnswer && !/\bnot\b/i.test(text) && usesOnlyOperands(text, words, [n, d])
    ? { kind: "fraction", n, d, of: null }
    : null;
}

const FRACTION = phrase("(?<!/~)<D2>~/~<D2>(?!~/)(?:~of~<M>)?");

export const fraction: Detector = (problem) => {
  const [found, another] = findAll(problem.text, FRACTION);
  if (!found || another) return null;
  const [n, d, named] = found.numbers as [number, number, number?];
  return fractionOf(problem, found.phrase, n, d, named);
};

const COUNTS = new Map([
  ["a", 1],
  ["an", 1],
  ["one", 1],
  ["two", 2],
  ["three", 3],
  ["four", 4],
  ["five", 5],
]);

const PARTS = new Map([
  ["half", 2],
  ["halves", 2],
  ["third", 3],
  ["quarter", 4],
  ["fourth", 4],
  ["fifth", 5],
  ["sixth", 6],
  ["eighth", 8],
  ["tenth", 10],
]);

const FRACTION_WORDS = phrase(
  String.raw`\b(${[...COUNTS.keys()].join("|")})[\s-](${[...PARTS.keys()].join("|")})s?\b(?:~of~<M>)?`,
);

export const fractionInWords: Detector = (problem) => {
  const [match] = problem.text.matchAll(FRACTION_WORDS);
  if (!match) return null;
  const [words, count, part, named] = match;
  const n = COUNTS.get(count!.toLowerCase()) as number;
  const d = PARTS.get(part!.toLowerCase()) as number;
  return fractionOf(problem, words, n, d, parsePlainNumber(named) ?? undefined);
};

const RATIO = phrase(String.raw`ratio(?:~of[^\d:]{0,30})?~<D2>~:~<D2>(?!~:~\d)`);
const OTHER_RATIOS = /increas|decreas|scal|similar|enlarg|reduc|\bmap\b/i;

export const ratio: Detector = (problem) => {
  const [found] = findAll(problem.text, RATIO);
  if (!found || OTHER_RATIOS.test(problem.text)) return null;
  const [x, y] = found.numbers as [number, number];
  if (x < 1 || y < 1 || x + y > 16) return null;
  const parts = [x, y, x + y];
  for (const known of numbersBeside(problem.text, found.phrase)) {
    for (const part of parts) {
      const unit = known / part;
      const isSolved = parts.some(
        (asked) => asked !== part && isSolvedBy(problem, found.phrase, [x, y, known], asked * unit),
      );
      if (unit > 0 && isSolved) return { kind: "ratio", x, y, unit };
    }
  }
  return null;
};
