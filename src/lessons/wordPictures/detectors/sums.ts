import { isSolvedBy } from "../problemNumbers.ts";
import { type Detector, findAll, findFirst, phrase } from "./phrases.ts";

const ROUNDING = [
  phrase(String.raw`\bround(?:ing)?\b\D{0,24}?<M> to the nearest (10|100|1,?000)\b`),
  phrase(String.raw`<M>[\s,]+rounded to the nearest (10|100|1,?000)\b`),
];

export const rounding: Detector = (problem) => {
  const found = findFirst(problem.text, ROUNDING);
  if (!found) return null;
  const [v, step] = found.numbers as [number, number];
  const lo = Math.floor(v / step) * step;
  const hi = lo + step;
  const result = (v - lo) * 2 >= step ? hi : lo;
  return v !== lo && isSolvedBy(problem, found.phrase, [v, step, lo, hi], result)
    ? { kind: "roundline", v, lo, hi }
    : null;
};

const DIFFERENCE = phrase("difference between <N> and <N>");
const TWO_NUMBERS = phrase(String.raw`<N>\D{1,40}<N>`);

export const difference: Detector = (problem) => {
  const asksHowMany = /how many (?:more|fewer|less)/i.test(problem.text);
  const found = findFirst(problem.text, asksHowMany ? [DIFFERENCE, TWO_NUMBERS] : [DIFFERENCE]);
  if (!found) return null;
  const [small, big] = found.numbers.sort((a, b) => a - b) as [number, number];
  return small !== big && isSolvedBy(problem, found.phrase, [big, small], big - small)
    ? { kind: "compare", big, small }
    : null;
};

const SUM = [
  phrase(String.raw`<M>~\+~<M>`),
  phrase("sum of <N> and <N>"),
  phrase("(?:add|total of) <N> (?:and|to) <N>"),
  phrase("<N> plus <N>"),
  phrase("<N> more than <N>"),
];

export const sum: Detector = (problem) => {
  const found = findFirst(problem.text, SUM);
  if (!found) return null;
  const [x, y] = found.numbers as [number, number];
  return x > 0 && y > 0 && isSolvedBy(problem, found.phrase, [x, y], x + y)
    ? { kind: "add", x, y, sym: found.sym }
    : null;
};

/** The last two name first what is taken away. */
const TAKE_AWAY: [RegExp, takenFirst: boolean][] = [
  [phrase("<M>~[-−–]~<M>"), false],
  [phrase("<N> (?:minus|take away|subtract) <N>"), false],
  [phrase("subtract <N> from <N>"), true],
  [phrase("<N> less than <N>"), true],
];

export const takeAway: Detector = (problem) => {
  for (const [pattern, takenFirst] of TAKE_AWAY) {
    const [found] = findAll(problem.text, pattern);
    if (!found) continue;
    const [first, second] = found.numbers as [number, number];
    const [x, y] = takenFirst ? [second, first] : [first, second];
    if (x >= y && x > 0 && isSolvedBy(problem, found.phrase, [x, y], x - y)) {
      return { kind: "sub", x, y, sym: found.sym };
    }
  }
  return null;
};
