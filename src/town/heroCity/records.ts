import type { ArcadeFitMap } from "../../arcade/feed/skillLanes.ts";
import type { TownSkill } from "../context.ts";
import type { HeroPower, InstrumentCategory } from "../data/heroes.ts";

/** What the back-end keeps of a hero, of the week that all share, and of its cases. */
export interface HeroStatus {
  /** The name of the chosen power. */
  chosen: string | null;
  powers: { id: string; name: string; emoji: string; level: number; chosen: boolean }[];
  /** Each category by the instrument that the child has of it now. */
  instruments: { id: string; instrument: string; emoji: string; level: number; help: string }[];
  week: {
    city: string;
    villain: { name: string; line: string };
    shield: number;
    target: number;
    saved: boolean;
    mySolves: number;
  } | null;
}

export interface HeroLadder {
  rungs: { index: number; title: string; cleared: boolean; skills: TownSkill[] }[];
}

export interface HoneResult {
  cleared: boolean;
  master?: boolean;
  level: number;
}

export interface HeroClue {
  index: number;
  power: string;
  powerName: string;
  category: string;
  categoryName: string;
  /** "{instrument}" stands for the instrument's name. */
  lead?: string;
}

export interface HeroCase {
  index: number;
  title: string;
  place?: string;
  move?: string;
  scene?: string;
  reveal?: string;
  frame?: string;
  clues: HeroClue[];
}

export interface HeroWeek {
  city: string;
  villain: { name: string; line: string };
  shield: number;
  target: number;
  saved: boolean;
  players: number;
  squads: { name: string; solves: number }[];
  mySquad?: string | null;
  solved: { mystery: number; clue: number }[];
  mysteries: HeroCase[];
}

export interface WeekSolve {
  shield?: number;
  target?: number;
  saved?: boolean;
  counted?: boolean;
}

/** A game that is being played over the hall. */
export interface HeroGameRun {
  id: string;
  kind: "dojo" | "workshop";
  ready: boolean;
  asked: number;
  right: number;
  wrong: number;
}

/** What a pad of a dojo or of a workshop opens. */
export interface HeroTraining {
  game: string;
  gameName: string;
  skills: TownSkill[];
  /** So many of them take turns: the first, which are its own. The others follow when these have nothing new. */
  turns: number;
  /** Which of them have questions, once that is known. */
  fit?: ArcadeFitMap;
  power?: HeroPower;
  category?: InstrumentCategory;
  /** The rung, or the level of an instrument. */
  step: number;
}

/** What the rooms of Hero City share. */
export interface HeroCity {
  status: HeroStatus | null;
  /** Reads it anew; null where it can't be had. */
  fetchStatus(): Promise<HeroStatus | null>;
  /** The power of the dojo that was entered last. */
  power: HeroPower | null;
}
