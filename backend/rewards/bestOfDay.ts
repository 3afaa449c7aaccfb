import type { Child } from "../core/store.ts";
import { dayRecords } from "../learner/days.ts";
import { earn } from "./points.ts";
import { reserveFreePoints } from "./studyPoints.ts";

/** What each deck and quiz has paid on a day. */
const paid = dayRecords("paidToday", () => ({ points: {} as Record<string, number> }));

/**
 * Pays for the best result of a day: doing the same again earns only what it was better by, so that
 * neither a lost reply nor a hundred rounds pay twice. Returns what was given.
 */
export function earnBestOfDay(
  child: Child,
  { what, points, reason }: { what: string; points: number; reason: string },
  now: number,
): number {
  const record = paid(child, now);
  const before = record.points[what] ?? 0;
  record.points[what] = Math.max(before, points);
  const more = reserveFreePoints(child, Math.max(0, points - before), now);
  return earn(child, more, reason, now);
}
