import { markActive, today } from "./days.ts";
import { Refusal } from "./http.ts";
import { type Child, childRecords } from "./store.ts";

export interface PointsEntry {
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

const ENTRIES_KEPT = 500;

export const purse = childRecords(
  "purse",
  (): Purse => ({ points: 0, earned: 0, saved: 0, given: 0, coins: 0, entries: [] }),
);

function note(child: Child, entry: PointsEntry): void {
  const { entries } = purse(child);
  entries.push(entry);
  if (entries.length > ENTRIES_KEPT) entries.splice(0, entries.length - ENTRIES_KEPT);
}

/** Gives a child points for something they did, and counts the day. Returns what was given. */
export function earn(child: Child, amount: number, reason: string, now: number): number {
  const given = Math.max(0, Math.round(amount));
  markActive(child, now);
  if (given === 0) return 0;
  const own = purse(child);
  own.points += given;
  own.earned += given;
  today(child, now).points += given;
  note(child, { at: now, amount: given, reason });
  return given;
}

/** Takes points, or refuses: nobody spends what is not there. */
export function spend(child: Child, amount: number, reason: string, now: number): void {
  const own = purse(child);
  if (own.points < amount) {
    throw new Refusal(422, `You need ${amount - own.points} more Glowbits for this`);
  }
  own.points -= amount;
  note(child, { at: now, amount: -amount, reason });
}

export function spendCoins(child: Child, amount: number): void {
  const own = purse(child);
  if (own.coins < amount)
    throw new Refusal(422, `You need ${amount - own.coins} more coins for this`);
  own.coins -= amount;
}
