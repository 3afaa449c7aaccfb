import { type Random, shuffle } from "../random.ts";

/** Something that has its place in an order, such as a stage of a life. */
export interface OrderStep {
  e: string;
  label: string;
}

export interface OrderingQuestion {
  /** In the right order. */
  steps: readonly OrderStep[];
  /** The same ones, mixed. */
  bag: readonly OrderStep[];
}

export function orderingQuestion(steps: readonly OrderStep[], random: Random): OrderingQuestion {
  const bag = shuffle(steps, random);
  const isInOrder = bag.every((step, i) => step === steps[i]);
  return { steps, bag: isInOrder ? shuffle(steps, random) : bag };
}
