import type { QuestionRecord } from "../../src/questions/types.ts";
import { isGuessable } from "../questions/servings.ts";

/** Matching, ordering or typing anything is hardly ever right. */
const HARDLY_EVER = 0.02;

/** How likely a press on anything is right. */
function chanceOf(question: QuestionRecord): number {
  const { type, options, payload = {} } = question;
  if (type === "free-text") return 0;
  if (!isGuessable(question) && type !== "hottext") return HARDLY_EVER;
  const choices = options ?? payload.options ?? payload.regions ?? payload.tokens;
  return 1 / (choices as unknown[]).length;
}

/** So rarely may luck alone lead to a better grade than the lowest. */
const ONCE_IN = 100;

/** The fewest marks that whoever presses anything gets no more than once in a hundred papers. */
export function marksBeyondLuck(asked: { question: QuestionRecord; marks: number }[]): number {
  // At each place, how likely it is to have so many marks by now.
  let likely = [1];
  for (const { question, marks } of asked) {
    const chance = chanceOf(question);
    const next = Array<number>(likely.length + marks).fill(0);
    likely.forEach((share, sum) => {
      next[sum]! += share * (1 - chance);
      next[sum + marks]! += share * chance;
    });
    likely = next;
  }
  let beyond = 0;
  const last = likely.findLastIndex((share) => {
    beyond += share;
    return beyond > 1 / ONCE_IN;
  });
  // A very short test: who knows it all is not held back.
  return Math.min(last + 1, likely.length - 1);
}
