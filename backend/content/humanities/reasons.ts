import { pick } from "../../../src/core/random.ts";
import type { RegionId } from "../../../src/core/region.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import { termOf, type Ways } from "../ways.ts";
import { type Lesson, type WritingTask, writtenAnswer } from "./facts.ts";

/** Ways to say that one reason counts for more than another. */
const MOST =
  "~most/more/main/biggest/bigger/major/greatest important/reason/cause/one/problem/factor | ~matter/count most/more/for_more | main/biggest/worst/strongest/key/deciding/decisive | worse/bigger/stronger because/as/since/than | ~i/id/ill/would choose/pick/go_for/say/put/rank/go_with | ~above_all/number_one/comes_first/at_the_top/more_than/less_important/without_it/without_that";

export interface Reason {
  label: string;
  /** Statements that give the reason, such as "ice + melts": see `findWay`. A word alone proves nothing. */
  ways: Ways;
  /** The reason, explained in a sentence of a good answer. */
  says: string;
}

export interface Explained {
  /** Completes "why …". */
  why: string;
  /** Where it is asked; everywhere when this is missing. */
  regions?: readonly RegionId[];
  /** The first reason comes first in importance, too: `verdict` says why. */
  reasons: readonly Reason[];
  verdict: string;
  /** What is false although its words fit a reason: such an answer earns nothing. */
  wrong?: Ways;
}

/** "Explain why …" with one reason, two reasons, or two reasons weighed against each other. */
export function explainWhy(
  cases: readonly Explained[],
  level: Level,
  lesson: Lesson,
  random: Random,
): MadeQuestion {
  const { why, reasons, verdict, wrong } = pick(cases, random);
  const [first, ...others] = reasons as [Reason, ...Reason[]];
  const second = pick(others, random);
  const wanted = level === 0 ? 1 : 2;
  const pool = {
    label: wanted === 1 ? "A reason that fits" : "Two different reasons that fit",
    says: `Reasons you could have given: ${reasons.map(({ label }) => label).join("; ")}.`,
    marks: wanted,
    detect: { kind: "meaning", terms: reasons.map(({ ways }) => termOf(ways)) },
  };
  const explained = {
    label: "Says how the reason led to it",
    says: "Explain the reason: say what it led to, with a word such as “because” or “so”.",
    detect: { kind: "consequence", asked: why },
  };
  const weighed = {
    label: "Says which reason matters most",
    says: "End by saying which reason was the most important one.",
    detect: { kind: "meaning", terms: [MOST], isForm: true },
  };
  const tasks: readonly WritingTask[] = [
    {
      question: `Explain one reason why ${why}.`,
      points: [pool, explained],
      model: first.says,
      minWords: 9,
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
    {
      ...(tasks[level] as WritingTask),
      ...(wrong ? { wrong: termOf(wrong) } : {}),
    },
    "Write in full sentences. Name a reason, then say what it led to.",
    lesson,
  );
}
