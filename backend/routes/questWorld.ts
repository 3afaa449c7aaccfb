import {
  QUEST_LANDS,
  type QuestProgress,
  stageKey,
} from "../../src/activities/quest/questLands.ts";
import { fields, text, whole } from "../core/check.ts";
import { notFound } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { childRecords } from "../core/store.ts";
import { dailyLimit } from "../rewards/dailyLimit.ts";
import { purse } from "../rewards/points.ts";

/** Stars by the key of their stage. */
const cleared = childRecords("questStages", (): Record<string, number> => ({}));

const STAGES = new Set(
  QUEST_LANDS.flatMap((land) => Array.from({ length: land.stages }, (_, i) => stageKey(land, i))),
);

/** For every star that is new: a stage can be played again, but not earn again. */
const COINS_PER_STAR = 2;
/** The app says itself which stages are cleared: ten in a day, with all their stars. */
const questCoins = dailyLimit("questCoins", 60);

/** Quest World: the stages that a child has cleared. */
export const questWorldRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/quest",
    answer: ({ child }): QuestProgress => ({ cleared: cleared(child) }),
  },
  {
    method: "POST",
    path: "/kid/quest/clear",
    repeatable: true,
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const key = text(given, "stageKey", 60);
      const stars = whole(given, "stars", 1, 3);
      if (!STAGES.has(key)) throw notFound("This stage");
      const own = cleared(child);
      const more = Math.max(0, stars - (own[key] ?? 0));
      own[key] = (own[key] ?? 0) + more;
      const coins = questCoins(child, more * COINS_PER_STAR, doneAt);
      purse(child).coins += coins;
      return { stars: own[key], coins };
    },
  },
];
