import { inWordsOf } from "../../src/core/wording.ts";
import { SAVINGS_GOAL_RULES } from "../../src/shell/rewards/savingsGoalRules.ts";
import type { CustomTreat } from "../../src/shell/rewards/types.ts";
import { treatsFor } from "../content/treats.ts";
import { fields, oneOf, text, whole } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { avatarOf, buyItem, takeOff, wearItem } from "../rewards/avatar.ts";
import { catalogFor, redeem } from "../rewards/rewards.ts";
import { addGoal, contribute, goalsOf } from "../rewards/savingsGoals.ts";
import { redeemTreat } from "../rewards/treats.ts";

const { longestTitle, highestTarget } = SAVINGS_GOAL_RULES;

/** Rewards, treats, goals and the avatar. */
export const rewardsRoutes: Route[] = [
  {
    method: "GET",
    path: "/rewards/catalog",
    answer: ({ child, region }) => inWordsOf(region, catalogFor(child)),
  },
  {
    method: "POST",
    path: "/kid/redeem",
    answer: ({ child, body, now }) => ({
      needsApproval: redeem(child, text(fields(body), "productId", 60), now),
    }),
  },
  {
    method: "GET",
    path: "/kid/rewards-custom",
    answer: ({ child, region }): CustomTreat[] =>
      inWordsOf(
        region,
        treatsFor(child.yearGroup).map(({ id, emoji, name, cost }) => ({ id, emoji, name, cost })),
      ),
  },
  {
    method: "POST",
    path: "/kid/redeem-custom/:id",
    answer: ({ child, region, params, now }) => ({
      redeemed: inWordsOf(region, redeemTreat(child, params.id as string, now)),
    }),
  },
  { method: "GET", path: "/kid/goals", answer: ({ child }) => goalsOf(child) },
  {
    method: "POST",
    path: "/kid/goals",
    answer: ({ child, body }) => {
      const given = fields(body);
      addGoal(child, text(given, "title", longestTitle), whole(given, "target", 1, highestTarget));
    },
  },
  {
    method: "POST",
    path: "/kid/goals/:id/contribute",
    answer: ({ child, params, body, now }) => {
      const points = whole(fields(body), "points", 1, highestTarget);
      return { msg: contribute(child, params.id as string, points, now) };
    },
  },
  {
    method: "GET",
    path: "/kid/avatar",
    answer: ({ child, region, now }) => {
      const avatar = avatarOf(child, now);
      return { ...avatar, items: inWordsOf(region, avatar.items) };
    },
  },
  {
    method: "POST",
    path: "/kid/avatar/buy",
    answer: ({ child, region, body }) => {
      const { emoji, name } = buyItem(child, text(fields(body), "itemId", 60));
      return { msg: inWordsOf(region, `${emoji} ${name}: yours! Tap Wear to put it on.`) };
    },
  },
  {
    method: "POST",
    path: "/kid/avatar/equip",
    answer: ({ child, body, now }) => {
      const given = fields(body);
      if (given.itemId === undefined) {
        takeOff(child, oneOf(given, "slot", ["bg", "cape", "hat", "pet"]));
      } else {
        wearItem(child, text(given, "itemId", 60), now);
      }
    },
  },
];
