import type { Level, MadeQuestion, Random } from "../types.ts";
import {
  askFact,
  type Fact,
  IN_ORDER,
  type Lesson,
  orderSteps,
  type Reasoned,
  sortInto,
} from "./facts.ts";

/** The days that a country keeps together. */
interface NationalDays {
  /** Each with what it is about. */
  days: readonly Fact[];
  sort: { question: string; groups: Readonly<Record<string, readonly Reasoned[]>> };
  /** Days with a fixed place in the year, from January on. */
  calendar: readonly string[];
}

export function nationalDays({ days, sort, calendar }: NationalDays) {
  const lesson: Lesson = {
    hint: "What do people do on that day? Whom or what do they think of?",
    method: "Think of what people do on the day.",
    rule: "A holiday keeps a memory alive, or gives thanks together.",
    ruleId: "holidays-keep-memories",
    concept:
      "People who share a country have different beliefs and families. Some days belong to them all.",
    visual: { kind: "cycle", params: { linear: true, stages: calendar.slice(0, 4) } },
  };
  return (level: Level, random: Random): MadeQuestion => {
    if (level === 0) return askFact(days, 1, (day) => `What is ${day} about?`, lesson, random);
    if (level === 1) return sortInto(sort.question, sort.groups, 5, lesson, random);
    const question = "Put these days in order, from January to December.";
    return orderSteps(question, calendar, 4, { ...lesson, ...IN_ORDER }, random);
  };
}
