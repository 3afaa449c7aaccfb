import type { MarkCriterion } from "../../../../src/questions/types.ts";
import { explained, type Form, type Idea, type Own, oneOf } from "./forms.ts";

/** A question answered in sentences. */
export interface Written extends Own {
  ask: string;
  /** An answer that earns every mark. */
  model: string;
  criteria: readonly MarkCriterion[];
  minWords: number;
  maxWords?: number;
  guidance?: string;
}

export function writeAbout(idea: Idea, questions: readonly Written[]): Form {
  return oneOf(questions, (question) => {
    const { ask, model, criteria, minWords, maxWords, guidance, ...own } = question;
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
      _markScheme: { marks, criteria: [...criteria], ...length },
      ...explained(
        idea,
        criteria.filter(({ detect }) => detect.kind !== "length").map(({ says }) => says),
        own,
      ),
    };
  });
}

/* Ways to judge a point. `says` speaks to the child who missed it. */

/** One mark for any of the terms; "a|b" are two forms of one term. */
export function mentions(
  id: string,
  label: string,
  says: string,
  ...terms: string[]
): MarkCriterion {
  return { id, label, says, marks: 1, detect: { kind: "any-of", terms } };
}

/** One mark for all of the terms together. */
export function mentionsAll(
  id: string,
  label: string,
  says: string,
  ...terms: string[]
): MarkCriterion {
  return { id, label, says, marks: 1, detect: { kind: "all-of", terms } };
}

/** One mark for each point made, up to `marks`. */
export function pointsFrom(
  id: string,
  label: string,
  says: string,
  marks: number,
  points: Readonly<Record<string, string[]>>,
): MarkCriterion {
  return {
    id,
    label,
    says,
    marks,
    detect: {
      kind: "points-pool",
      points: Object.entries(points).map(([point, terms]) => ({ label: point, terms })),
    },
  };
}

export function longEnough(minWords: number): MarkCriterion {
  return {
    id: "length",
    label: "Explained in full sentences",
    says: `Write at least ${minWords} words, so that each idea gets a sentence.`,
    marks: 1,
    detect: { kind: "length", minWords },
  };
}

/** A mark that only a person can give. */
export function forTeacher(id: string, label: string, says: string, why: string): MarkCriterion {
  return { id, label, says, marks: 1, detect: { kind: "human", why } };
}
