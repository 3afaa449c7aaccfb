import type { ProgressionReply, RankInfo } from "../../src/shell/rewards/types.ts";
import { streakOf } from "../days.ts";
import { questLog } from "../quests.ts";
import { progressionOf, rankOf } from "../ranks.ts";
import type { Route } from "../router.ts";
import { inWordsOf } from "../wording.ts";

/** Rank and progression. */
export const ranksRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/rank",
    answer: ({ child, now }): RankInfo => ({
      ...rankOf(child, now),
      facets: { streak: streakOf(child, now), questStars: questLog(child).stars },
    }),
  },
  {
    method: "GET",
    path: "/kid/progression",
    answer: ({ child, region, now }): ProgressionReply =>
      inWordsOf(region, progressionOf(child, now)),
  },
];
