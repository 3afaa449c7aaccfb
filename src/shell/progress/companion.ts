interface CompanionStage {
  /** Points from which on the buddy looks like this. */
  at: number;
  /** Its emoji. */
  e: string;
  name: string;
}

/** In rising order, the first from 0 points on. */
const COMPANION_STAGES: CompanionStage[] = [
  { at: 0, e: "🥚", name: "Mystery Egg" },
  { at: 60, e: "🐣", name: "Hatchling" },
  { at: 180, e: "🐤", name: "Chick" },
  { at: 400, e: "🦜", name: "Bright Parrot" },
  { at: 750, e: "🦅", name: "Soaring Eagle" },
  { at: 1300, e: "🦉", name: "Owl Sage" },
  { at: 2200, e: "🐉", name: "Dragon" },
  { at: 3500, e: "✨", name: "Star Dragon" },
];

interface Growth {
  stage: CompanionStage;
  /** Missing when the buddy is fully grown. */
  next?: CompanionStage & { missing: number };
  /** How far it is to the next stage; never quite empty, so that there is something to see. */
  percent: number;
}

/** What a buddy has grown into with the most points that it has seen, and with the child's rank. */
export function companionGrowth(mostPoints: number, rankIndex = 0): Growth {
  const last = COMPANION_STAGES.length - 1;
  const byPoints = COMPANION_STAGES.findLastIndex(({ at }) => at <= mostPoints);
  const byRank = rankIndex > 0 ? Math.min(rankIndex + 1, last) : 0;
  const reached = Math.max(byPoints, byRank);
  const stage = COMPANION_STAGES[reached]!;
  const next = COMPANION_STAGES[reached + 1];
  if (!next) return { stage, percent: 100 };
  const share = (mostPoints - stage.at) / (next.at - stage.at);
  return {
    stage,
    next: { ...next, missing: next.at - mostPoints },
    percent: Math.max(3, Math.round(100 * share)),
  };
}
