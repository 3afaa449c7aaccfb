import type { TrophyCabinet } from "../../src/shell/rewards/types.ts";
import { type LifeWork, TROPHIES } from "../content/trophies.ts";
import type { Child } from "../core/store.ts";
import { deedsSince } from "../learner/deeds.ts";
import { thingsBought } from "./avatar.ts";
import { purse } from "./points.ts";
import { questLog } from "./quests.ts";
import { progressionOf } from "./ranks.ts";
import { goalsOf } from "./savingsGoals.ts";

function lifeWork(child: Child, now: number): LifeWork {
  const { mastered, deep, streak } = progressionOf(child, now).stats;
  const { earned, given } = purse(child);
  return {
    ...deedsSince(child, ""),
    points: earned,
    mastered,
    deep,
    given,
    bestStreak: streak,
    quests: questLog(child).stars,
    goals: goalsOf(child).filter(({ achieved_at }) => achieved_at).length,
    outfits: thingsBought(child),
  };
}

export function cabinetOf(child: Child, now: number): TrophyCabinet {
  const life = lifeWork(child, now);
  const trophies = TROPHIES.map(({ emoji, name, desc, count, target }) => {
    const progress = Math.min(life[count], target);
    return { emoji, name, desc, earned: progress >= target, progress, target };
  });
  return {
    earnedCount: trophies.filter(({ earned }) => earned).length,
    total: trophies.length,
    trophies,
  };
}
