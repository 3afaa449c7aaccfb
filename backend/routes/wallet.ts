import { inWordsOf } from "../../src/core/wording.ts";
import type { WalletReply } from "../../src/shell/rewards/types.ts";
import { CHARITIES } from "../content/charities.ts";
import { fields, oneOf, optionalText, whole } from "../core/check.ts";
import { badRequest } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { diary, streakOf } from "../learner/days.ts";
import { letParentsAnswer } from "../learner/parentsAnswer.ts";
import { POINTS_PER_GBP, purse, spendCoins } from "../rewards/points.ts";
import { MONTH_CAP_GBP, nextToSaveFor, usedThisMonth } from "../rewards/rewards.ts";
import { INTEREST_PCT, payWeeks, pledge, withdrawAll } from "../rewards/savings.ts";
import { earnStudyPoints, payInTime } from "../rewards/studyPoints.ts";

const FREEZE_COINS = 30;
const MOST_PLEDGED = 10_000;

/** Points: wallet, saving, giving, study points. */
export const walletRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/wallet",
    answer: ({ child, now }): WalletReply => {
      letParentsAnswer(child, now);
      payInTime(child, 0, now);
      const { allowance, interest } = payWeeks(child, now);
      const { points, saved, given, coins } = purse(child);
      return {
        points,
        streak: streakOf(child, now),
        save_balance: saved,
        give_balance: given,
        coins,
        conversion: { pointsPerGbp: POINTS_PER_GBP },
        rewardUsedGbp: usedThisMonth(child, now),
        rewardCapGbp: MONTH_CAP_GBP,
        streak_freezes: diary(child).freezes,
        allowanceJustPaid: allowance,
        save_interest_pct: INTEREST_PCT,
        interestJustPaid: interest,
      };
    },
  },
  {
    method: "POST",
    path: "/study/points",
    answer: ({ child, region, body, doneAt }) => {
      const given = fields(body);
      const points = whole(given, "points", 0, Number.MAX_SAFE_INTEGER);
      const reason = optionalText(given, "reason", 200) ?? "Activity";
      const awarded = earnStudyPoints(child, points, reason, doneAt);
      const next = nextToSaveFor(child);
      return {
        awarded,
        ...(next && {
          toNextReward: next.missing,
          nextRewardName: inWordsOf(region, next.name),
        }),
      };
    },
  },
  {
    method: "GET",
    path: "/charities",
    answer: ({ region }) => inWordsOf(region, CHARITIES),
  },
  {
    method: "POST",
    path: "/kid/give",
    answer: ({ child, region, body, now }) => {
      const given = fields(body);
      const charity = oneOf(given, "charity", inWordsOf(region, CHARITIES));
      const points = whole(given, "points", 1, MOST_PLEDGED);
      return { gbp: pledge(child, charity, points, now), charity };
    },
  },
  {
    method: "POST",
    path: "/kid/streak/freeze",
    answer: ({ child }) => {
      spendCoins(child, FREEZE_COINS);
      diary(child).freezes += 1;
    },
  },
  {
    method: "POST",
    path: "/kid/save/withdraw",
    answer: ({ child, body, now }) => {
      if (fields(body).all !== true) throw badRequest("Savings are moved all at once");
      return { moved: withdrawAll(child, now) };
    },
  },
];
