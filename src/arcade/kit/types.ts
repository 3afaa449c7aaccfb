import type { ComponentType } from "react";
import type { ParticleField } from "./particles.ts";

/** What an answer is: a number or a text. */
export type Option = number | string;

/** One multiple-choice question. Sources put fields of their own on it and get them back. */
export interface MechanicQuestion {
  prompt: Option;
  options: Option[];
  /** Strictly equal to one of the options. */
  answer: Option;
  /** What the question is about, drawn beside it: 60 wide and 40 high. */
  Picture?: ComponentType;
  /** Seconds to read it and think; without them, as many as a short one takes. */
  thinking?: number;
}

/** One thing to sort into the left or the right bin. */
export interface SortQuestion {
  prompt: Option;
  item: string;
  e: string;
  /** The left bin, then the right one. */
  bins: { t: string; e: string }[];
  /** 0 for the left bin, 1 for the right one. */
  answer: number;
}

export type GameQuestion = MechanicQuestion | SortQuestion;

/** Where a game gets its questions. */
export interface ContentSource<Question extends GameQuestion = GameQuestion> {
  gen(tier: number): Question;
  /**
   * Told once for each question: whether the first answer chosen was right, and whether the round ended
   * with the right one all the same.
   */
  report?(question: Question, correct: boolean, endedRight?: boolean): void;
  /** False while the next question is on its way: the game stands still until it is there. */
  isReady?(): boolean;
  /** Fetches questions ahead of the game. */
  prime?(): void;
  label?: string;
  /** With `live()`: the answers count towards the child's real skills. */
  adaptive?: boolean;
  live?(): boolean;
}

/** The look of a game. */
export interface GameTheme {
  id?: string;
  label?: string;
  e?: string;
  sky: string;
  mid?: string;
  deep: string;
  ground?: string;
  accent: string;
  chip: string;
  chipText: string;
  actor: string;
  items: string[];
  obstacle: string;
  collect?: string;
  projectile?: string;
  /** What a game shows in place of its own goo, dart or drones. */
  thrown?: string;
  burst: string[];
  /** Fills the 480 × 320 stage. */
  Backdrop: ComponentType;
}

/** A theme in which nothing that a game draws with is missing. */
export type DressedTheme = Required<Omit<GameTheme, "id" | "label" | "projectile" | "thrown">> &
  GameTheme;

export interface Twist {
  /** Times the game's own speeds. */
  speed?: number;
  /** At most so many answers to choose from. */
  options?: number;
}

/** What the view of every game takes. */
export interface MechanicProps {
  theme: GameTheme;
  // biome-ignore lint/suspicious/noExplicitAny: the host pairs a game with a source of its kind
  content: ContentSource<any>;
  /** How hard, from 1 to 8. */
  tier: number;
  /** From 1 to 5: switches a game's twists on. */
  stage?: number;
  twist?: Twist;
  rounds?: number;
  /** The child's school year: younger ones get more time to think. */
  year?: number;
  /** The game stands still and takes no press, while something else is shown over it. */
  paused?: boolean;
  /** The host tells by itself what would have been right. */
  hostTells?: boolean;
  /** Called once, when the game is over. */
  onFinish(score: number, rounds: number): void;
}

/** One game of the catalogue. */
export interface GameEntry {
  id: string;
  title: string;
  e: string;
  /** "sort" games ask `SortQuestion`s. */
  kind: "mcq" | "sort";
  /** How to play, in a line. */
  how: string;
  Mechanic: ComponentType<MechanicProps> & { preload?(): void };
}

/** A wash of green or red over the stage. It fades as `t` falls from 1 to 0. */
export interface FlashState {
  ok: boolean;
  t: number;
}

/** What every game keeps while it is played. It is changed in place, and each frame draws it. */
export interface MechanicState {
  /** Questions that are behind the child: the current one's index. */
  round: number;
  score: number;
  /** Right answers in a row. */
  streak: number;
  /** The game's clock in seconds. It stands still for a moment after a right answer. */
  t: number;
  flash: FlashState | null;
  parts: ParticleField;
  over: boolean;
  /** Seconds for which the scene still stands still. */
  freeze: number;
  shake: number;
  q: GameQuestion;
}
