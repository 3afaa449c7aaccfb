import { fraction, fractionInWords, percent, ratio } from "./detectors/fractionsAndRatios.ts";
import { repeatedAddition, sharing, times, timesAsMany } from "./detectors/groups.ts";
import { difference, rounding, sum, takeAway } from "./detectors/sums.ts";
import { worded } from "./detectors/worded.ts";
import { parseAnswerValue } from "./problemNumbers.ts";
import type { ProblemPicture } from "./types.ts";

/** The surest first: the first that finds its model wins. */
const DETECTORS = [
  percent,
  fraction,
  fractionInWords,
  ratio,
  rounding,
  difference,
  times,
  repeatedAddition,
  timesAsMany,
  sharing,
  sum,
  takeAway,
  worded,
];

const LONGEST_TEXT = 300;

/**
 * The picture of the arithmetic in a word problem. There is none unless its numbers make up the
 * stored answer and the text has no others: a wrong picture teaches worse than none.
 */
export function wordProblemPicture(
  question: string | null | undefined,
  answer: string | number | null | undefined,
): ProblemPicture | null {
  const value = parseAnswerValue(answer);
  if (!question || question.length > LONGEST_TEXT || value.multi) return null;
  const text = question.replace(/\((?:e\.?\s*g\b|for example\b)[^)]*\)/gi, " ");
  for (const detect of DETECTORS) {
    const model = detect({ text, answer: value });
    if (model) return { ...model, a: value.v, aText: value.raw };
  }
  return null;
}
