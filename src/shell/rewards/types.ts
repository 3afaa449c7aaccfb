/** A child's purses, and what a grown-up has settled about them. */
export interface WalletReply {
  /** What can be spent. */
  points: number;
  streak: number;
  save_balance: number;
  give_balance: number;
  /** For the avatar's things. */
  coins: number;
  conversion?: { pointsPerGbp?: number };
  /** Pounds spent on rewards this month, and the most that a month may cost. */
  rewardUsedGbp: number;
  rewardCapGbp: number;
  streak_freezes: number;
  /** Points of a weekly allowance that has just arrived, else 0. */
  allowanceJustPaid: number;
  /** What savings earn in a week. */
  save_interest_pct: number;
  interestJustPaid: number;
}

export interface DailyQuest {
  id: string;
  emoji: string;
  label: string;
  progress: number;
  target: number;
  reward: number;
  complete: boolean;
  claimed: boolean;
}

export interface QuestChest {
  available: boolean;
  claimed: boolean;
}

export interface SavingsGoal {
  id: string;
  emoji: string;
  title: string;
  saved: number;
  target: number;
  achieved_at: string | null;
}

export interface RewardProduct {
  id: string;
  emoji: string;
  name: string;
  supplier?: string;
  points: number;
  value_gbp?: number;
  /** "voucher" and "physical" wait for a parent's approval. */
  kind: string;
  /** How many the child has redeemed that no parent has approved yet. */
  waiting?: number;
}

export interface AvatarItem {
  id: string;
  slot: string;
  emoji: string;
  name: string;
  coins: number;
}

export interface AvatarState {
  /** Slot → id of the item worn there. */
  equipped: Record<string, string>;
  items: AvatarItem[];
  owned: string[];
  coins: number;
}

export interface InterestsReply {
  interests: string[];
  options: string[];
}

/** A real-world treat that a grown-up has set up. */
export interface CustomTreat {
  id: string;
  emoji: string;
  name: string;
  cost: number;
}

export interface Trophy {
  emoji: string;
  name: string;
  desc: string;
  earned: boolean;
  progress: number;
  target: number;
}

export interface TrophyCabinet {
  earnedCount: number;
  total: number;
  trophies: Trophy[];
}

/** What a rank asks for: facet id → count. */
export type Needs = Record<string, number>;

export interface LadderRung {
  id: string;
  n: number;
  name: string;
  held: boolean;
  need: Needs;
  unlocks: string[];
}

export interface ProgressionReply {
  stats: {
    mastered: number;
    deep: number;
    subjects: number;
    years: number;
    streak: number;
    currentStreak: number;
  };
  rank?: { n: number; of: number; name: string };
  /** Missing at the top. */
  next?: {
    name: string;
    pct: number;
    /** The facet that holds the rank back most. */
    blocking?: string;
    remaining: Record<string, { have: number; need: number }>;
  };
  /** School year (0 for Reception) → what was mastered in it. */
  byYear: { year: number; mastered: number; deep: number }[];
  ladder: LadderRung[];
  unlocked: { unlock: string; rank: string }[];
}

export interface RankInfo {
  rank: string;
  /** Higher for a higher rank. */
  rankIndex: number;
  masteredCount: number;
  /** The count that the next rank asks for; null at the top. */
  nextRankAt: number | null;
  facets?: { streak?: number; questStars?: number };
}
