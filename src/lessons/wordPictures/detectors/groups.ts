import { isSolvedBy, numbersBeside, type Problem } from "../problemNumbers.ts";
import type { ProblemModel } from "../types.ts";
import { type Detector, findAll, findFirst, phrase } from "./phrases.ts";

const MOST_DOTS = 100;

function arrayOf(problem: Problem, words: string, r: number, c: number): ProblemModel | null {
  const canBeDrawn = r >= 2 && c >= 2 && Number.isInteger(c) && r * c <= MOST_DOTS;
  return canBeDrawn && isSolvedBy(problem, words, [r, c], r * c) ? { kind: "array", r, c } : null;
}

const TIMES = [
  phrase("<D2>~(?:×|x|\\*|times)~<D2>"),
  phrase("product of <D2> and <D2>"),
  phrase("multiply <D2> by <D2>"),
  phrase("<D2> (?:lots|groups|sets|rows|columns) of <D2>"),
  phrase(
    String.raw`<D2> (?:equal )?rows?\b[^.!?]{0,45}?<D2>[^.!?]{0,25}?\b(?:in|per) (?:(?:each|every) )?row`,
  ),
];

export const times: Detector = (problem) => {
  const found = findFirst(problem.text, TIMES);
  return found ? arrayOf(problem, found.phrase, found.numbers[0]!, found.numbers[1]!) : null;
};

const REPEATED = phrase(String.raw`<D2>(?:~\+~\1(?!\d|[.,]\d)){2,}`);

export const repeatedAddition: Detector = (problem) => {
  const [found] = findAll(problem.text, REPEATED);
  return found
    ? arrayOf(problem, found.phrase, found.phrase.split("+").length, found.numbers[0]!)
    : null;
};

const TIMES_AS = phrase("<D2> times as (?:many|much|old|long|big|heavy|tall|fast|far)");

export const timesAsMany: Detector = (problem) => {
  const [found] = findAll(problem.text, TIMES_AS);
  if (!found) return null;
  for (const c of numbersBeside(problem.text, found.phrase)) {
    const array = arrayOf(problem, found.phrase, found.numbers[0]!, c);
    if (array) return array;
  }
  return null;
};

const SHARE = String.raw`\b(?:shares?|shared|split|put|placed|sorted|arranged|deals?|dealt)\b`;
const AMONG = String.raw`\b(?:between|among|amongst|into|onto|across|over) (?:(?:the|his|her|their|its) )?`;

const SHARING = [
  phrase("<D3>~(?:÷|divided by)~<D2>"),
  phrase("divide <D3> by <D2>"),
  phrase(`<D3>[^.!?]{0,40}?${SHARE}(?: out)?(?: equally)? ${AMONG}<D2>`),
  phrase(`${SHARE} <D3>[^.!?]{0,30}?${AMONG}<D2>`),
  phrase(`<D3>[^.!?]{0,40}?${AMONG}<D2> (?:equal )?(?:groups|parts|piles|sets|rows)`),
];

export const sharing: Detector = (problem) => {
  if (/\bgroups?\s+of\s+\d/i.test(problem.text)) return null;
  const found = findFirst(problem.text, SHARING);
  if (!found) return null;
  const [total, groups] = found.numbers as [number, number];
  const canBeDrawn =
    groups >= 2 && groups <= 10 && total >= 2 && total <= 60 && total % groups === 0;
  return canBeDrawn && isSolvedBy(problem, found.phrase, [total, groups], total / groups)
    ? { kind: "divide", total, groups }
    : null;
};
