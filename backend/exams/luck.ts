import type { QuestionRecord } from "../../src/questions/types.ts";

const orders = (count: number): number => (count > 1 ? count * orders(count - 1) : 1);

/** Counting, moving or typing anything is hardly ever right. */
const MANY = 100;

/** Among how many answers whoever presses anything takes one. */
function answersTo({ type, options, payload = {} }: QuestionRecord): number {
  const count = (name: string) => (payload[name] as unknown[]).length;
  switch (type) {
    case "free-text":
      return Number.POSITIVE_INFINITY;
    case "multi-select":
      return 2 ** count("options") - 1;
    case "drag-order":
      return orders(count("items"));
    case "matching":
      return orders(count("right"));
    case "gap-match":
    case "graphic-gap-match":
      return orders(count("choices"));
    case "categorize":
      return count("bins") ** count("items");
    case "fraction-bar":
      return Number(payload.parts);
    case "number-line":
      return (Number(payload.max) - Number(payload.min)) / Number(payload.step) + 1;
  }
  const choices = options ?? payload.options ?? payload.regions ?? payload.tokens;
  return Array.isArray(choices) ? choices.length : MANY;
}

/** So rarely may luck alone lead to a better grade than the lowest. */
const ONCE_IN = 100;

/** The fewest marks that whoever presses anything gets no more than once in a hundred papers. */
export function marksBeyondLuck(asked: { question: QuestionRecord; marks: number }[]): number {
  // At each place, how likely it is to have so many marks by now.
  let likely = [1];
  for (const { question, marks } of asked) {
    const chance = 1 / answersTo(question);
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
