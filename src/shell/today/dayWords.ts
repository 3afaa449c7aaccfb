import type { GoalProgress } from "./types.ts";

/** The line under the greeting: how far the day's goal is, wherever its meter stands. */
export function greetingLine(goal?: Pick<GoalProgress, "answered" | "goal">): string {
  if (!goal?.goal) return "It's good to see you.";
  const left = goal.goal - goal.answered;
  if (left <= 0) return "You have reached today's goal. Lovely work!";
  if (goal.answered === 0) return `${left} questions today, one at a time.`;
  return `${left} more question${left === 1 ? "" : "s"} to today's goal.`;
}

/** An hour from 0 to 23 as it is said. */
export function hourName(hour: number): string {
  if (hour === 0) return "midnight";
  if (hour === 12) return "midday";
  return hour < 12 ? `${hour}am` : `${hour - 12}pm`;
}

const MINUTE_MS = 60_000;
const OVER_AFTER_MIN = 90;
const SOON_MIN = 5;

interface ClassStart {
  /** For example "in 3 min". */
  when: string;
  /** It runs, or is about to begin. */
  urgent: boolean;
}

/** When a live class starts; null when there is nothing left to join. */
export function classStart(startsAt: string, now: number): ClassStart | null {
  const start = new Date(startsAt);
  const minutes = Math.round((start.getTime() - now) / MINUTE_MS);
  if (!(minutes > -OVER_AFTER_MIN)) return null;
  const urgent = minutes <= SOON_MIN;
  if (minutes <= 0) return { when: "happening now", urgent };
  if (minutes < 60) return { when: `in ${minutes} min`, urgent };
  if (minutes < 24 * 60) return { when: `in ${Math.round(minutes / 60)} hr`, urgent };
  const day = { weekday: "short", hour: "2-digit", minute: "2-digit" } as const;
  return { when: start.toLocaleString([], day), urgent };
}
