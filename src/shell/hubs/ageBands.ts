import type { TabId } from "./tabs.ts";

export interface AgeBand {
  /** The tabs that children of this age see. */
  tabs: TabId[];
  /** The least height of what they press, in pixels. */
  tap: number;
  /** The blocks of their Today screen, in order. */
  homeBlocks: string[];
  /** How many items the day's plan holds. */
  maxPlan: number;
  /** How many shortcuts Today shows. */
  maxChips: number;
}

const ALL_TABS: TabId[] = ["today", "learn", "play", "forge", "rewards"];
const ALL_BLOCKS = ["nextup", "live", "chips", "assigned", "goal", "daily", "more"];

export const AGE_BANDS = {
  ks1: {
    tabs: ["today", "learn", "forge"],
    tap: 64,
    homeBlocks: ["nextup", "live", "chips", "goal"],
    maxPlan: 2,
    maxChips: 2,
  },
  ks2: { tabs: ALL_TABS, tap: 48, homeBlocks: ALL_BLOCKS, maxPlan: 3, maxChips: 3 },
  ks3: { tabs: ALL_TABS, tap: 44, homeBlocks: ALL_BLOCKS, maxPlan: 5, maxChips: 3 },
} satisfies Record<string, AgeBand>;

export type AgeBandId = keyof typeof AGE_BANDS;

/** The age band of a school year, which may come as a text; without a year, the middle one. */
export function ageBandOf(yearGroup: unknown): AgeBandId {
  const isText = typeof yearGroup === "string" && yearGroup.trim() !== "";
  const year = isText ? Number(yearGroup) : yearGroup;
  if (typeof year !== "number" || !Number.isFinite(year)) return "ks2";
  if (year <= 2) return "ks1";
  return year <= 6 ? "ks2" : "ks3";
}

export function ageBand(yearGroup: unknown): AgeBand {
  return AGE_BANDS[ageBandOf(yearGroup)];
}

export function bandShowsBlock(yearGroup: unknown, kind: string): boolean {
  return ageBand(yearGroup).homeBlocks.includes(kind);
}
