import type { SubjectContent } from "../types.ts";

/** The teaching of one unit. Texts that are lists are paragraphs, or the lines of a working. */
export interface Chapter {
  title: string;
  overview: string[];
  sections: { heading: string; body: string[] }[];
  examples: { problem: string; working: string[]; answer: string }[];
  keyIdeas: string[];
  /** Mistakes that children really make. */
  misconceptions: { error: string; whyTempting: string; howToCatch: string }[];
}

export interface CourseUnit {
  /** Its topic's id where it teaches a topic. Its chapter is kept under the same id. */
  id: string;
  title: string;
  aim: string;
  /** Without any, its questions are not written yet. */
  skillIds: string[];
  /** A whole paper against the clock. */
  mock?: { count: number; minutes: number };
}

/** What a course prepares for. */
export interface Preparation {
  /** A sentence without its full stop. */
  for: string;
  exam: { questions: number; minutes: number; format: string; passMark?: string };
  /** Parts of the exam, with their weight in percent and the ids of their units. */
  domains: { name: string; weight: number; units: string[] }[];
}

export interface Course {
  id: string;
  emoji: string;
  title: string;
  blurb: string;
  family: "exam" | "year" | "subject" | "certification";
  subject: SubjectContent["subject"];
  /** The school year that it belongs to. */
  year?: number;
  /** The first and the last school year that it is offered to. */
  suits: [first: number, last: number];
  /** The syllabus that it follows. */
  source?: string;
  prepares?: Preparation;
  units: CourseUnit[];
}
