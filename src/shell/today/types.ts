import type { LiveClass, TodayReply } from "../../core/cachedReads.ts";
import type { Go, ScreenContext } from "../../core/screens.ts";
import type { AgeBandId } from "../hubs/ageBands.ts";

interface RecommendedSkill {
  skillId: string;
  label: string;
  subject?: string;
  kind?: string;
}

/** What the back-end advises a child to practise. */
export interface Recommendations {
  focus?: RecommendedSkill[];
  review?: RecommendedSkill[];
  levelUp?: RecommendedSkill[];
  stretch?: RecommendedSkill[];
  /** A lesson on a topic that the child keeps getting wrong. */
  stuckVideo?: { macroskillId?: string; label: string };
  learner?: { fadesEarly?: boolean; setSize?: number };
}

/** Small reasons to come back; each is missing when it could not be read. */
export interface HomeExtras {
  bonus?: { available?: boolean };
  pet?: { name?: string; level?: number };
  challenge?: {
    title?: string;
    emoji?: string;
    desc?: string;
    progress?: number;
    target?: number;
  };
  coop?: { title?: string; active?: boolean; emoji?: string; done?: number; target?: number };
  power?: { chapterTitle?: string; chapter?: number | string };
}

/** Everything that the layout is made of; what could not be read is missing. */
export interface HomeReads {
  today?: TodayReply;
  recs?: Recommendations;
  wallet?: { points?: number } | null;
  extras?: HomeExtras;
  /** What a child has no other way to: it is offered before the rest. */
  also?: PlanItem[];
  yearGroup?: unknown;
}

/** What set work brings along, wherever it is shown. */
interface SetWorkFields {
  homeworkId?: string;
  /** The child may tick it off. */
  canComplete?: boolean;
  /** Right answers that it asks for, and those there are. */
  required?: number;
  correctSoFar?: number;
}

/** The one thing to do next. */
export interface NextUpItem extends SetWorkFields {
  kind: "continue" | "assigned" | "stuck" | "focus" | "rec" | "explore";
  label: string;
  reason: string;
  screen: string;
  ctx: ScreenContext | null;
  minutes: number | null;
  points: number | null;
  /** The word on its button. */
  cta: string;
  skillId?: string;
  macroId?: string;
  recKind?: string;
}

/** One row of the day's plan. */
export interface PlanItem extends SetWorkFields {
  skillId?: string;
  macroId?: string;
  label: string;
  reason: string;
  /** True for set work. */
  star: boolean;
  subject: string | null;
  screen?: string;
  ctx?: ScreenContext;
}

export interface MoreItem extends RecommendedSkill {
  reason: string;
}

export interface GoalProgress {
  answered: number;
  goal: number;
  streak: number;
  habitDue: boolean;
  usualHour: number | null;
}

/** Block kind → what it shows. */
export interface HomeBlockData {
  nextup: { item: NextUpItem; alternatives: NextUpItem[] };
  live: { items: LiveClass[] };
  chips: { wallet: { points?: number } | null; power: HomeExtras["power"] | null; max: number };
  /** `total` counts the next-up item too; what is in `more` waits until the child asks for it. */
  assigned: { items: PlanItem[]; total: number; more?: PlanItem[] };
  goal: GoalProgress;
  daily: Omit<HomeExtras, "power">;
  more: { items: MoreItem[] };
}

export type HomeBlockKind = keyof HomeBlockData;

export type HomeBlock = {
  [K in HomeBlockKind]: { kind: K; rank: number; data: HomeBlockData[K] };
}[HomeBlockKind];

/** What the view of one block is given. */
export interface BlockProps<K extends HomeBlockKind> {
  data: HomeBlockData[K];
  /** Opens a lesson in place, and any other screen. */
  go: Go;
  /** The least height of the main things to press, in pixels. */
  tap: number;
  /** Reads the whole screen again. */
  reload: () => Promise<void>;
}

/** The whole Today screen. The back-end may send one, and leave out what is optional here. */
export interface HomeLayout {
  v: 1;
  band: AgeBandId;
  /** The kinds that the band shows, in order. */
  bandBlocks?: string[];
  maxPlan?: number;
  maxChips: number;
  recommendedCount: number;
  avatar?: TodayReply["avatar"];
  blocks: HomeBlock[];
  /** From what the plan and the shelf are made again when another item is next. */
  resumeOverlay?: { pool: PlanItem[]; moreAll: MoreItem[] };
}
