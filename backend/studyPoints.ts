import { dayOf } from "./days.ts";
import { earn } from "./points.ts";
import { STUDY_POINTS_A_DAY } from "./settings.ts";
import { type Child, childRecords } from "./store.ts";

const given = childRecords("studyPoints", () => ({ day: "", points: 0 }));

/**
 * Gives points for an activity that can be repeated without end: all of them together earn a child
 * only so much in a day. Returns what was given.
 */
export function earnStudyPoints(child: Child, amount: number, reason: string, now: number): number {
  const record = given(child);
  const day = dayOf(now);
  if (record.day !== day) Object.assign(record, { day, points: 0 });
  const left = Math.max(0, STUDY_POINTS_A_DAY - record.points);
  const points = earn(child, Math.min(amount, left), reason, now);
  record.points += points;
  return points;
}
