import type { MarkCriterion } from "../types.ts";
import type { Word } from "./ways.ts";

/** What a language analyser found in the answer; it runs outside the marking and may be missing. */
export interface LanguageAnalysis {
  /** "ai" when the analyser judged the text itself; anything else is a heuristic run. */
  mode?: string;
  stats?: { wowWords?: string[] };
  criteria?: { name: string; met: boolean; comment?: string }[];
}

/** The answer as every detector receives it. */
export interface AnswerAnalysis {
  text: string;
  /** The text in lower case, with straight quotation marks and single blanks: terms are sought here. */
  lower: string;
  words: string[];
  sentences: string[];
  paragraphs: string[];
  source: string;
  sourceLower: string;
  /** The words with their places, for finding out what the answer says. */
  said: Word[];
  /** The same without quotations: words that the text holds already show nothing when they are copied. */
  own: Word[];
  /** The question's own words. */
  asked: ReadonlySet<string>;
  /** Long enough and about the subject: what it says may be right although no rule knows it. */
  isFull: boolean;
  /** It makes a statement that the scheme looks for: beside that, single words show what is meant. */
  isStated: boolean;
  analysis: LanguageAnalysis | null;
  /** The criterion being judged. */
  criterion: MarkCriterion | null;
}

export interface DetectorVerdict {
  status: "met" | "partial" | "missed" | "needs-human";
  evidence?: string | null;
  why?: string | null;
  earned?: number;
  outOf?: number;
  missing?: string[] | null;
  by?: "ai";
}

/** The fields of a criterion's `detect` differ by kind, so each detector reads its own. */
export type DetectFields = Record<string, unknown>;

/** Judges one criterion. It may throw: the point then goes to a human with the message. */
export type Detector = (detect: DetectFields, answer: AnswerAnalysis) => DetectorVerdict;
