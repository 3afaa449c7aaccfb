import { shuffled } from "../../../../src/core/random.ts";
import type { QuestionRecord } from "../../../../src/questions/types.ts";
import type { MadeQuestion, Random } from "../../types.ts";

type PickType =
  | "shape-series"
  | "shape-odd"
  | "shape-matrix"
  | "shape-code"
  | "fold-punch"
  | "cube-count"
  | "label-pick";

/** A wrong option, and what to tell the child who chose it. */
export type WrongPick<T> = readonly [option: T, feedback: string];

/**
 * A question answered by pressing one of several pictures or labels. The stored answer is the place
 * of the right option, so feedback is kept by place as well.
 */
export function pickOne<T>(
  type: PickType,
  question: string,
  right: T,
  wrong: readonly WrongPick<T>[],
  random: Random,
  extras: Omit<Partial<QuestionRecord>, "type" | "question" | "answer" | "options" | "feedback">,
): MadeQuestion {
  const all = shuffled([[right, ""] as WrongPick<T>, ...wrong], random);
  const feedback: Record<string, string> = {};
  let answer = 0;
  all.forEach(([option, says], place) => {
    if (option === right) answer = place;
    else if (says) feedback[place] = says;
  });
  return {
    type,
    question,
    answer,
    feedback,
    ...extras,
    payload: { ...extras.payload, options: all.map(([option]) => option) },
  };
}

/** The first wrong options that look different from the right one and from each other. */
export function unlike<T>(
  right: T,
  wrong: readonly WrongPick<T>[],
  look: (option: T) => string = JSON.stringify,
  most = 3,
): WrongPick<T>[] {
  const seen = new Set([look(right)]);
  const kept = wrong.filter(([option]) => {
    const isNew = !seen.has(look(option));
    seen.add(look(option));
    return isNew;
  });
  return kept.slice(0, most);
}
