import type { Level, MadeQuestion, Random } from "../types.ts";
import {
  type Fact,
  type Lesson,
  matchFacts,
  orderSteps,
  type Reasoned,
  sortInto,
} from "./facts.ts";

/** How a country makes its laws. */
interface Lawmaking {
  country: string;
  whoDoesWhat: readonly Fact[];
  powers: Readonly<Record<string, readonly Reasoned[]>>;
  /** The way of a bill, from the first step to the last. */
  bill: readonly string[];
  /** The same in a few words, as a picture. */
  stages: readonly string[];
}

/** Who rules, who does what, and how a bill becomes law, for any country with a parliament. */
export function lawmaking({ country, whoDoesWhat, powers, bill, stages }: Lawmaking) {
  const lesson: Lesson = {
    hint: "Who was elected, who checks, and who signs at the end?",
    method: "Ask who makes the rules, who carries them out and who judges.",
    rule: "Power is shared, so that nobody can make, carry out and judge the rules alone.",
    ruleId: "power-is-shared",
    concept:
      "It takes many steps to make a law. Each step gives somebody the chance to find a mistake.",
    visual: { kind: "cycle", params: { linear: true, stages }, caption: "The way of a bill." },
  };
  return (level: Level, random: Random): MadeQuestion => {
    if (level === 0) {
      const question = `Match each with its part in running ${country}.`;
      return matchFacts(question, whoDoesWhat, 4, lesson, random);
    }
    if (level === 1) return sortInto("Who is at work here?", powers, 5, lesson, random);
    const question = "How does a bill become law? Put the steps in order.";
    return orderSteps(question, bill, 5, lesson, random);
  };
}
