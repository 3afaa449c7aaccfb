import { pick } from "../../../src/core/random.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import { type Lesson, type WritingTask, writtenAnswer } from "./facts.ts";

/** Words that show that a reason is explained and not only named. */
const BECAUSE =
  "because|so|therefore|as a result|since|due to|this meant|this means|which meant|which means|meant that|means that|led to|leads to|leading to|this made|this makes|which made|which makes|caused|causes|that is why|that's why";

export interface Reason {
  label: string;
  /** Any of these words shows that the reason is there; "|" parts other forms of one word. */
  terms: readonly string[];
  /** The reason, explained in a sentence of a good answer. */
  says: string;
}

export interface Explained {
  /** Completes "why …". */
  why: string;
  /** The first reason comes first in importance, too: `verdict` says why. */
  reasons: readonly Reason[];
  verdict: string;
}

/** "Explain why …" with one reason, two reasons, or two reasons weighed against each other. */
export function explainWhy(
  cases: readonly Explained[],
  level: Level,
  lesson: Lesson,
  random: Random,
): MadeQuestion {
  const { why, reasons, verdict } = pick(cases, random);
  const [first, ...others] = reasons as [Reason, ...Reason[]];
  const second = pick(others, random);
  const wanted = level === 0 ? 1 : 2;
  const pool = {
    label: wanted === 1 ? "A reason that fits" : "Two different reasons that fit",
    says: `Reasons you could have given: ${reasons.map(({ label }) => label).join("; ")}.`,
    marks: wanted,
    detect: {
      kind: "points-pool",
      points: reasons.map(({ label, terms }) => ({ label, terms })),
    },
  };
  const explained = {
    label: "Says how the reason led to it",
    says: "Explain the reason: say what it led to, with a word such as “because” or “so”.",
    detect: { kind: "any-of", terms: BECAUSE.split("|") },
  };
  const weighed = {
    label: "Says which reason matters most",
    says: "End by saying which reason was the most important one.",
    detect: {
      kind: "any-of",
      terms: ["most important", "main reason", "matters most", "mattered most", "biggest reason"],
    },
  };
  const tasks: readonly WritingTask[] = [
    {
      question: `Explain one reason why ${why}.`,
      points: [pool, explained],
      model: first.says,
      minWords: 12,
      maxWords: 80,
    },
    {
      question: `Explain two reasons why ${why}.`,
      points: [pool, explained],
      model: `${first.says} ${second.says}`,
      minWords: 25,
      maxWords: 150,
    },
    {
      question: `Explain two reasons why ${why}. Which of them matters most?`,
      points: [pool, explained, weighed],
      model: `${first.says} ${second.says} ${verdict}`,
      minWords: 40,
      maxWords: 200,
    },
  ];
  return writtenAnswer(
    tasks[level] as WritingTask,
    "Write in full sentences. Name a reason, then say what it led to.",
    lesson,
  );
}
