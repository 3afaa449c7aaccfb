import type {
  FigureSpec,
  Passage,
  Payload,
  QuestionChart,
  QuestionRecord,
  TeachBlock,
  VisualSpec,
} from "../questions/types.ts";

/**
 * Records of a lesson. They come from outside, so a field may be missing, and a text may be blank,
 * which counts as missing.
 */

/** One worked example of a lesson. */
export interface LessonExample {
  question?: string;
  answer?: string | number;
  /** The answer as it is shown and spoken; preferred to `answer`. */
  answerText?: string;
  /** Plain steps, for an example whose `teach` has none. */
  workingSteps?: string[];
  teach?: TeachBlock | null;
  /** "declared" when `teach` was written for this example. */
  teachTier?: string;
  passage?: string | Passage | null;
  diagram?: QuestionChart | null;
  figure?: FigureSpec | null;
  payload?: Payload | null;
  options?: string[] | null;
  /** A `QuestionType`; missing means "mcq". */
  format?: string;
  /** True when the child finishes this example. */
  faded?: boolean;
  /** The story that the example is told in. */
  theme?: string;
  skillId?: string;
  /** The skill's name. */
  skill?: string;
}

/** The shape of exam question that a walkthrough lesson leads through. */
export interface ExamPaper {
  board?: string;
  qualification?: string;
  commandWord?: string;
  marks?: number | string;
  /** One line a mark. */
  markScheme?: string[];
}

/** The same idea another way, for a child who is stuck. */
interface LessonAccessibility {
  /** "concrete", "verbal" or "spatial". */
  kind?: string;
  says?: string;
}

/** The one method behind all examples. */
export interface LessonMethod {
  rule?: string;
  ruleId?: string;
  concept?: string | null;
}

/** A question that the lesson asks and answers itself. */
interface SelfCheck {
  ask?: string;
  answer?: string;
  why?: string;
}

export interface LessonCycle {
  explain?: string;
  /** What it names, drawn beside it. */
  picture?: VisualSpec;
  model?: string;
  check?: SelfCheck;
}

/** A teaching picture; drawn only when `validateFigure` accepts it. */
export interface LessonFigure {
  kind: string;
  params: Record<string, unknown>;
  caption?: string;
}

/** Teaching that was written for the lesson as a whole. */
export interface LessonAuthored {
  title?: string;
  objective?: string;
  hook?: string;
  bigIdea?: string;
  cycles?: LessonCycle[];
  representation?: Partial<LessonFigure> & {
    says?: string;
    /** Its description is not read aloud, since the youngest do not know such words. */
    isOnlyShown?: boolean;
  };
  misconception?: {
    error?: string;
    whyTempting?: string;
    howToCatch?: string;
    /** What is true instead, where there is nothing to catch. */
    truth?: string;
  };
  transfer?: SelfCheck;
  recap?: string;
  nextStep?: { skillId?: string; says?: string };
  archetype?: string;
  paper?: ExamPaper;
  accessibility?: LessonAccessibility;
}

/** A part of a lesson, such as "worked", "reasoning", "misconception", "rule" or "hint". */
export interface LessonPart {
  kind?: string;
  text?: string;
}

/** How the lesson was fitted to the child. */
export interface LessonPersonal {
  /** "easy", "medium", "hard" or "expert". */
  band?: string;
  language?: {
    /** The language to speak when the child has chosen none. */
    suggest?: string;
    /** "simple" for short sentences, spoken slowly. */
    support?: string;
  };
  /** "read" starts in silence, "video" with a video, anything else with narration. */
  leadModality?: string;
  depth?: {
    /** The lesson's parts in their order. */
    parts?: LessonPart[];
    /** Parts kept back from the slides; the child may ask for them. */
    held?: LessonPart[];
    /** Why the lesson was shortened. */
    why?: string[];
  };
}

export interface LessonVideo {
  id?: string;
  url?: string;
  /** Plays inside the lesson. */
  embedUrl?: string;
  /** True when `url` is opened in a new tab instead. */
  linkOut?: boolean;
  title?: string;
  channel?: string;
  /** "skill" when it was made for this very skill. */
  scope?: string;
  /** An animated explainer. */
  animated?: boolean;
}

/** Teaching in the plain form that games read. */
interface LessonBlock {
  kind?: string;
  title?: string;
  concept?: string;
  rule?: string;
  text?: string;
  steps?: (string | { say?: string })[];
}

/** A topic's lesson, as the back-end sends it. */
export interface MacroskillLesson {
  /** The topic that the lesson teaches; without it nothing is reported about the lesson. */
  id?: string;
  title?: string;
  /** A shorter name than `title`. */
  topic?: string;
  subject?: string;
  intro?: string;
  rule?: string;
  /** Why the rule works. */
  concept?: string;
  ruleId?: string;
  ruleSkillId?: string;
  misconception?: string;
  examples?: LessonExample[];
  /** A one-example lesson has its question here, and its answer and steps beside it. */
  q?: QuestionRecord | string;
  answer?: string | number;
  answerText?: string;
  workingSteps?: string[];
  hint?: string;
  teach?: TeachBlock | null;
  check?: QuestionRecord;
  /** What the check question is graded under. */
  checkPracticeId?: string;
  /** The lesson as the back-end counts it: with it, the player reports the completion itself. */
  lessonEventId?: string | number | null;
  personal?: LessonPersonal;
  authored?: LessonAuthored;
  accessibility?: LessonAccessibility;
  /** "walkthrough" for a lesson that leads through an exam question. */
  archetype?: string;
  paper?: ExamPaper;
  method?: LessonMethod;
  videos?: LessonVideo[];
  /** The skill that the lesson leads into. */
  spineSkillId?: string;
  spineSkillLabel?: string;
  /** The skill that the lesson was asked for, when it was asked for by skill. */
  requestedSkillId?: string;
  variant?: number | string;
  /** The difficulty that the lesson was built at. */
  band?: string;
  blocks?: LessonBlock[];
}

interface Slide {
  /** The small heading above the slide. */
  head: string;
  body: string;
  /**
   * The example that the slide belongs to, from 0. Slides of no example have a number below 0;
   * together with `kind` it finds the slide's recorded voice.
   */
  ex: number;
  /** What is said; empty when there is nothing to say. */
  narrate: string;
  /** The body is a wrong idea, and must not look or sound as if it were true. */
  isMistake?: true;
}

export interface TitleSlide extends Slide {
  kind: "title";
  rule?: string;
  concept?: string;
  paper?: WalkthroughPaper | null;
  /** Shown under the rule. */
  lede?: string;
}

export interface TeachSlide extends Slide {
  kind: "teach";
  /** Shown before the body. */
  lede?: string;
  /** Shown after the body. */
  note?: string;
  paper?: WalkthroughPaper | null;
  figure?: LessonFigure;
  /** A picture of another kind, as it stands beside questions. */
  visual?: VisualSpec;
  /** The lines of a mark scheme. */
  marks?: string[];
}

export interface ExampleSlide extends Slide {
  kind: "question" | "answer" | "fade";
  q: string;
  exObj: LessonExample;
}

export interface StepSlide extends Slide {
  kind: "step";
  q: string;
  exObj: LessonExample;
  calc: string | null;
  why: string | null;
}

interface CheckSlide extends Slide {
  kind: "check";
}

/** A part that was kept back from the slides. */
export interface HeldPart {
  kind: string;
  label: string;
  text: string;
}

export interface MoreSlide extends Slide {
  kind: "more";
  items: HeldPart[];
  why: string[];
}

interface OutroSlide extends Slide {
  kind: "outro";
}

export type LessonSlide =
  TitleSlide | TeachSlide | ExampleSlide | StepSlide | CheckSlide | MoreSlide | OutroSlide;

export type SlideKind = LessonSlide["kind"];

/** An exam paper that has all that a walkthrough needs; other texts are empty when missing. */
export interface WalkthroughPaper {
  board: string;
  qualification: string;
  commandWord: string;
  marks: number;
  markScheme: string[];
}
