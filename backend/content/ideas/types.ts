import type { LessonAuthored } from "../../../src/lessons/types.ts";
import type { Shown } from "./drawn.ts";

/** What a lesson tells before it asks anything: a story, or how a thing works. */
export interface Idea {
  /** A moment or a question that makes a child want to know. */
  hook: string;
  /** The story or the explanation, a slide for each part. */
  told: string[];
  /** What each part of `told` names, to be drawn beside it. */
  shows?: Shown[];
  /** Where the questions bring no picture that tells it. */
  picture?: LessonAuthored["representation"];
  /** A question that the lesson answers itself: the question, the answer, and why. */
  ask: readonly [question: string, answer: string, why: string];
  /** A wrong idea that many have, and what is true. */
  mistake: readonly [idea: string, truth: string];
  /** What should stay. */
  recap: string;
}

/** By the id of the skill that each belongs to. */
export type Ideas = Record<string, Idea>;
