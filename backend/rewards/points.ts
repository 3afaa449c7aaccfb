import { Refusal } from "../core/http.ts";
import { type Child, childRecords, keepLast } from "../core/store.ts";
import { markActive, today } from "../learner/days.ts";

interface PointsEntry {
  at: number;
  /** Above 0 when earned, below 0 when spent. */
  amount: number;
  reason: string;
}

interface Purse {
  /** What the child can spend. */
  points: number;
  /** Everything ever earned: it never goes down. */
  earned: number;
  saved: number;
  given: number;
  /** For the avatar's things. */
  coins: number;
  entries: PointsEntry[];
}

const ENTRIES_KEPT = 250;

export const POINTS_PER_GBP = 1000;

export const purse = childRecords(
  "purse",
  (): Purse => ({ points: 0, earned: 0, saved: 0, given: 0, coins: 0, entries: [] }),
);

/** The one place where what a child can spend changes. */
function move(child: Child, amount: number, reason: string, now: number): void {
  const own = purse(child);
  own.points += amount;
  own.entries.push({ at: now, amount, reason });
  keepLast(own.entries, ENTRIES_KEPT);
}

/** Gives a child points for something they did, and counts the day. Returns what was given. */
export function earn(child: Child, amount: number, reason: string, now: number): number {
  const given = Math.max(0, Math.round(amount));
  markActive(child, now);
  earnLater(child, given, reason, { doneAt: now, now });
  return given;
}

/** Gives points for something done earlier: they count for the day when it was done. */
export function earnLater(
  child: Child,
  amount: number,
  reason: string,
  { doneAt, now }: { doneAt: number; now: number },
): void {
  if (!(amount > 0)) return;
  purse(child).earned += amount;
  today(child, doneAt).points += amount;
  move(child, amount, reason, now);
}

/** Gives points that the child has done nothing for today: they count for no day and no streak. */
export function receive(child: Child, amount: number, reason: string, now: number): void {
  if (amount > 0) move(child, amount, reason, now);
}

/** The same for what was earned, but on other days or by others as well. */
export function receiveEarned(child: Child, amount: number, reason: string, now: number): void {
  purse(child).earned += amount;
  receive(child, amount, reason, now);
}

const needMore = (count: number, what: string) =>
  `You need ${count} more ${what}${count === 1 ? "" : "s"} for this`;

/** Takes points, or refuses: nobody spends what is not there. */
export function spend(child: Child, amount: number, reason: string, now: number): void {
  const own = purse(child);
  if (own.points < amount) {
    throw new Refusal(422, needMore(amount - own.points, "Glowbit"));
  }
  move(child, -amount, reason, now);
}

export function spendCoins(child: Child, amount: number): void {
  const own = purse(child);
  if (own.coins < amount) throw new Refusal(422, needMore(amount - own.coins, "coin"));
  own.coins -= amount;
}
