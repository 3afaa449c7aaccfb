export type Side = "for" | "against";

/** Something that a child may say for a side. */
interface Thought {
  /** How children say it, as the marking of written answers reads it. */
  ways: string;
  /** What the other side says to it, however it was put. */
  answer: string;
}

/** A reason for one side of a motion: the tutor argues with it, or a child does. */
export interface Argument extends Thought {
  /** A short sentence without its full stop: a child may go on from it with “because”. */
  point: string;
  /** What backs it up. */
  proof: string;
  /** How children say what speaks against it. */
  doubts: string;
  /** What its own side says to such a doubt. */
  defence: string;
}

interface QuizQuestion {
  q: string;
  /** The right one first. */
  options: readonly [string, string, string];
  why: string;
}

export interface Motion {
  id: string;
  emoji: string;
  motion: string;
  area: string;
  facts: readonly string[];
  vocab: readonly { word: string; meaning: string }[];
  arguments: Record<Side, readonly [Argument, Argument, Argument]>;
  /** What children often say as well. The tutor has an answer, but does not bring it up. */
  further: Record<Side, readonly Thought[]>;
  quiz: readonly [QuizQuestion, QuizQuestion, QuizQuestion];
}

export const AREAS: Record<string, string> = {
  nature: "Nature",
  school: "School",
  machines: "Machines & space",
  everyday: "Everyday life",
};
