import type { ArcadeFitMap } from "../../arcade/feed/skillLanes.ts";
import type { HeroPower, InstrumentCategory } from "../data/heroes.ts";
import type { TownSkill } from "../records.ts";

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

/** How a game ended. */
export type HoneReport = { right: number; total: number } & (
  | { powerId: string; rung: number }
  | { categoryId: string; difficulty: number }
);

/** A case that the child is at. */
export interface RunningCase {
  mystery: HeroCase;
  /** The place of the clue that is next. */
  clue: number;
  right: number;
  /** When it comes by itself, on the town's clock; null while one is being asked. */
  nextAt: number | null;
  /** It ends with the stay in which it was begun. */
  visit: number;
}

/** An instrument that can be used on the clue. */
interface HeroHelp {
  instrument: string;
  category: string;
  help: string;
  used: boolean;
}

/** What the rooms of Hero City share. */
export interface HeroCity {
  heroStatus: HeroStatus | null;
  /** Reads it anew; null where it can't be had. */
  fetchHeroStatus(): Promise<HeroStatus | null>;
  /** The power of the dojo that was entered last. */
  heroPower: HeroPower | null;
  heroGame: HeroGameRun | null;
  heroLast: HeroCityStatus["last"];
  heroCase: RunningCase | null;
  heroHelp: HeroHelp | null;
  heroWeek: HeroWeek | null;
}

/** How it stands in Hero City; a subject's town has nothing of it. */
export type HeroCityStatus = {
  city: boolean;
  chosen: string | null;
  level: number | null;
  game: HeroGameRun | null;
  last: { id: string; asked: number; right: number; result: HoneResult | null } | null;
  week: HeroStatus["week"];
  kase: {
    mystery: number;
    clue: number;
    right: number;
    frame: string | null;
    title: string;
  } | null;
  help: Omit<HeroHelp, "help"> | null;
  landing: {
    shield: number;
    target: number;
    players: number;
    saved: boolean;
    squads: number;
    mySquad: string | null;
  } | null;
};

export const NO_HEROES: HeroCityStatus = {
  city: false,
  chosen: null,
  level: null,
  game: null,
  last: null,
  week: null,
  kase: null,
  help: null,
  landing: null,
};
