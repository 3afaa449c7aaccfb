import type { WritingTask } from "../forms.ts";

/** A text to read, with everything that questions about it are made from. */
export interface ReadingText {
  title: string;
  text: string;
  /** Statements that the text makes. */
  truths: readonly string[];
  /** Statements that the text does not make, and what it says instead. */
  errors: readonly (readonly [statement: string, correction: string])[];
  /** What happens, in order. */
  events?: readonly string[];
  /** Words as they stand in the text, with their meaning there and two meanings they do not have. */
  words?: readonly (readonly [word: string, meaning: string, wrong: string, wrong: string])[];
  clues: readonly Clue[];
  summary?: {
    best: string;
    others: readonly (readonly [summary: string, fault: string])[];
  };
  tasks?: readonly WritingTask[];
}

/** Something the text shows without saying it. */
interface Clue {
  ask: string;
  answer: string;
  wrong: readonly (readonly [answer: string, feedback: string])[];
  /** The words of the text, letter for letter, that show it. */
  evidence: string;
}

/** A piece of fiction as it stands in an exam. */
export interface ExamText {
  title: string;
  text: string;
  /** What the reader looks at, in order. */
  focus: readonly string[];
  /** Phrases of the text, letter for letter, with their method and what it does. */
  methods: readonly {
    quote: string;
    method: "simile" | "metaphor" | "personification" | "repetition" | "contrast" | "list";
    effect: string;
    wrong: readonly (readonly [effect: string, feedback: string])[];
  }[];
  /** Questions about how the text is built. */
  structure: readonly {
    ask: string;
    answer: string;
    wrong: readonly (readonly [answer: string, feedback: string])[];
  }[];
  languageTasks: readonly WritingTask[];
  structureTask: WritingTask;
}

/** Two texts with different views of the same thing. */
export interface TextPair {
  title: string;
  text: string;
  /** Statements that are true of the first text, of the second, and of both. */
  first: readonly string[];
  second: readonly string[];
  both: readonly string[];
  questions: readonly {
    ask: string;
    answer: string;
    wrong: readonly (readonly [answer: string, feedback: string])[];
  }[];
  task: WritingTask;
}
