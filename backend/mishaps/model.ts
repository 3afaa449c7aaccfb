import type { Child } from "../core/store.ts";
import { academy } from "../heroes/academy.ts";
import { arsenal } from "../heroes/arsenal.ts";
import { dayOf, diary } from "../learner/days.ts";
import { progress } from "../learner/learning.ts";
import { purse } from "../rewards/points.ts";
import { goalsOf } from "../rewards/savingsGoals.ts";

/** What a child has, counted the plain way. */
export interface Account {
  points: number;
  coins: number;
  given: number;
  inGoals: number;
  /** What was bought for a hero. */
  gear: string[];
  /** Day or skill → answers. */
  answers: Record<string, number>;
}

export interface Deed {
  kid: string;
  /** What it does to the account, once; null when it may be done again. */
  // biome-ignore lint/suspicious/noExplicitAny: every reply has fields of its own
  count: ((account: Account, reply: any, day: string) => void) | null;
}

export function accountOf(child: Child): Account {
  const { points, coins, given } = purse(child);
  const days = Object.entries(diary(child).days).map(([day, { answered }]) => [day, answered]);
  const skills = Object.entries(progress(child)).map(([id, { answered }]) => [id, answered]);
  const inGoals = goalsOf(child).reduce((sum, { saved }) => sum + saved, 0);
  const answers = Object.fromEntries([...days, ...skills].filter(([, answered]) => answered));
  const { power, cosmetics } = arsenal(child);
  const gear = [power, academy(child).power, ...cosmetics.owned].filter((one) => one !== null);
  return { points, coins, given, inGoals, gear: gear.sort(), answers };
}

/** What is left of a reply after a day. */
const earnedIn = (text: string) => JSON.stringify({ awarded: JSON.parse(text).awarded ?? null });

/** Counts every deed once, on the day when the back-end first carried it out. */
export function makeModel(accounts: Record<string, Account>) {
  const counted = new Map<Deed, string>();
  /** The days of deeds that were carried out on a full disk: a killed process forgets them. */
  const unsaved = new Map<Deed, string>();
  const days = new Map<Deed, string>();
  const faults: string[] = [];
  return {
    accounts,
    /** Replies that were another one the second time. */
    faults,
    carriedOut(deed: Deed, reply: unknown, now: number) {
      if (!deed.count) return;
      const text = JSON.stringify(reply);
      const before = counted.get(deed);
      if (before === undefined) {
        const account = accounts[deed.kid]!;
        const was = JSON.stringify(account);
        deed.count(account, reply, days.get(deed) ?? dayOf({}, now));
        // What has changed nothing may be carried out again.
        if (JSON.stringify(account) !== was) counted.set(deed, text);
      } else if (text !== before && text !== earnedIn(before)) {
        faults.push(`First ${before}, then ${text}`);
      }
    },
    carriedOutUnsaved(deed: Deed, now: number) {
      if (!days.has(deed)) unsaved.set(deed, unsaved.get(deed) ?? dayOf({}, now));
    },
    savedAll() {
      for (const [deed, day] of unsaved) days.set(deed, day);
      unsaved.clear();
    },
    killed: () => unsaved.clear(),
  };
}
