/** How far a child is in one strand of a subject. */
export interface StrandLevel {
  strand: string;
  /** 0 to 100. */
  level: number;
  /** "Mastery", "Secure", "Developing" or "Foundation". */
  band: string;
}

export interface WorkingLevels {
  subjects: { subject: string; strands: StrandLevel[] }[];
}

export interface EarnedBadge {
  emoji: string;
  title: string;
}

export interface SkillTreeEntry {
  topic: string;
  easy_passed: boolean;
  medium_passed: boolean;
  hard_passed: boolean;
  /** "easy", "medium", "hard" or "expert". */
  level: string;
}

interface LeagueTier {
  icon: string;
  name: string;
  /** Points in a week from which a child is in it. */
  min: number;
}

export interface LeagueRow {
  rank: number;
  /** A first name. */
  name: string;
  weekPoints: number;
  you: boolean;
}

/** The week's league: either a goal for a team, or a table with tiers. */
export interface LeagueStatus {
  optedIn: boolean;
  /** "cooperative"; anything else is the table. */
  mode: string;
  teamPoints?: number;
  teamGoal?: number;
  pct?: number;
  members?: number;
  yourTier?: Omit<LeagueTier, "min"> & { points: number };
  /** Missing at the top. */
  nextTier?: Omit<LeagueTier, "min"> & { toGo: number };
  tiers?: LeagueTier[];
  table?: LeagueRow[];
}

export interface WeeklyChallengeStatus {
  emoji: string;
  title: string;
  detail: string;
  reward: number;
  progress: number;
  target: number;
  complete: boolean;
  claimed: boolean;
}

export interface FamilyChallenge {
  emoji: string;
  title: string;
  done: number;
  target: number;
  /** Points that every member gets. */
  rewardEach?: number;
  complete: boolean;
  paid: boolean;
  active: boolean;
}

export interface GiftStatus {
  points: number;
  /** The child who gets it. */
  name: string;
  redeemed: boolean;
}
