import type { Level, MadeQuestion, Random } from "../types.ts";
import {
  askFact,
  type DatedEvent,
  type Fact,
  IN_ORDER,
  type Lesson,
  matchFacts,
  orderEvents,
  type Reasoned,
  tickAll,
  timelineOf,
} from "./facts.ts";

/** People or words of a time; what they are asked about. */
interface Known {
  facts: readonly Fact[];
  /** 0 asks for the name, 1 for what belongs to it. */
  wanted: 0 | 1;
  ask: (given: string) => string;
}

/** A part of a country's history: who and what belonged to it, why it came so, and in which order. */
interface Past {
  known: Known;
  /** Missing where the names themselves are what there is to know: they are matched instead. */
  why?: { question: string; right: readonly Reasoned[]; wrong: readonly Reasoned[] };
  events: readonly DatedEvent[];
  lesson: Omit<Lesson, "visual">;
}

export function pastOf({ known, why, events, lesson: own }: Past) {
  const lesson: Lesson = { ...own, visual: timelineOf(events.slice(0, 4)) };
  return (level: Level, random: Random): MadeQuestion => {
    if (level === 0) return askFact(known.facts, known.wanted, known.ask, lesson, random);
    if (level === 1) {
      return why
        ? tickAll(why.question, why.right, why.wrong, lesson, random)
        : matchFacts("Match what belongs together.", known.facts, 4, lesson, random);
    }
    const inOrder = { ...lesson, ...IN_ORDER };
    return orderEvents("Put these events in order.", events, 4, inOrder, random);
  };
}
