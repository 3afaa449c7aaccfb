import type { MarkCriterion } from "../../../../src/questions/types.ts";
import { termOf, type Ways } from "../../ways.ts";
import { explained, type Form, type Idea, type Own, oneOf } from "./forms.ts";

/** A question answered in sentences. */
interface Written extends Own {
  ask: string;
  /** An answer that earns every mark. */
  model: string;
  criteria: readonly MarkCriterion[];
  minWords: number;
  maxWords?: number;
  guidance?: string;
  /** Ways of saying what is false: such an answer earns nothing. */
  wrong?: Ways;
}

export function writeAbout(idea: Idea, questions: readonly Written[]): Form {
  return oneOf(questions, (question) => {
    const { ask, model, criteria, minWords, maxWords, guidance, wrong, ...own } = question;
    const marks = criteria.reduce((sum, criterion) => sum + criterion.marks, 0);
    const length = { minWords, ...(maxWords ? { maxWords } : {}) };
    return {
      type: "free-text",
      question: ask,
      answer: model,
      payload: {
        marks,
        ...length,
        ...(guidance ? { guidance } : {}),
        rows: Math.min(10, 3 + marks),
      },
      _markScheme: {
        marks,
        criteria: [...criteria],
        ...length,
        ...(wrong ? { wrong: termOf(wrong) } : {}),
      },
      ...explained(
        idea,
        criteria.map(({ says }) => says),
        own,
      ),
    };
  });
}

/*
 * Ways to judge a point. `says` speaks to the child who missed it.
 */

/** One mark for saying one thing, in any of the ways. */
export function mentions(id: string, label: string, says: string, ways: Ways): MarkCriterion {
  return { id, label, says, marks: 1, detect: { kind: "meaning", terms: [termOf(ways)] } };
}

/** One mark for each of these things that is said, up to `marks`. */
export function pointsFrom(
  id: string,
  label: string,
  says: string,
  marks: number,
  things: readonly Ways[],
): MarkCriterion {
  return { id, label, says, marks, detect: { kind: "meaning", terms: things.map(termOf) } };
}

/** A mark that only a person can give. */
export function forTeacher(id: string, label: string, says: string, why: string): MarkCriterion {
  return { id, label, says, marks: 1, detect: { kind: "human", why } };
}
