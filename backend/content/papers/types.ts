import type { SubjectContent } from "../types.ts";
import type { ScaleId } from "./gradeBoundaries.ts";

export interface PaperSection {
  name: string;
  /** Ids of skills, with blanks between them. They are asked in turn. */
  skills: string;
  questions: number;
  /** What each question is worth. From 2 marks on, the working can earn some of them. */
  marks: number;
  /** How the real exam wants its answers here, unless it has options to choose from: a word, or sentences. */
  written?: "short" | "long";
}

export interface Paper {
  /** Lower-case words joined by "-", never changed once it is out: results are kept under it. */
  id: string;
  /** The heading that it is listed under. */
  group: string;
  emoji: string;
  label: string;
  sublabel?: string;
  tier?: string;
  subject: SubjectContent["subject"];
  /** The first and the last school year that it is meant for. */
  years: [first: number, last: number];
  durationMin: number;
  /** A calculator is allowed. */
  calc?: boolean;
  /** The change of marks for a wrong answer, in quarters: they add up without rounding. */
  perWrong?: number;
  /** Small print. */
  note?: string;
  sections: PaperSection[];
  /** How the marks become a grade; a paper without one has a plain word for how it went. */
  scale?: ScaleId;
  /** Also gives a score that compares children, as entrance exams do. */
  standardised?: boolean;
}
