import { FREE_POINTS_A_DAY, STUDY_POINTS_A_DAY } from "../core/settings.ts";
import { type Child, childRecords } from "../core/store.ts";
import { dailyLimit } from "./dailyLimit.ts";
import { earn, receiveEarned } from "./points.ts";

/**
 * Takes points out of what a day has to give for everything that a program could claim as well as a
 * child. Returns how many there were.
 */
export const reserveFreePoints = dailyLimit("freePoints", FREE_POINTS_A_DAY);

const studyPoints = dailyLimit("studyPoints", STUDY_POINTS_A_DAY);

/** The same for activities that can be repeated without end: there is less for them. */
export const reserveStudyPoints = (child: Child, amount: number, now: number) =>
  reserveFreePoints(child, studyPoints(child, amount, now), now);

/** Gives points for an activity that can be repeated without end. Returns what was given. */
export function earnStudyPoints(child: Child, amount: number, reason: string, now: number): number {
  return earn(child, reserveStudyPoints(child, amount, now), reason, now);
}

const owed = childRecords("owedPoints", () => ({ points: 0 }));

/**
 * Gives points out of what a day has for all that nobody can check, with those that earlier days had no room
 * for. What finds none waits for the next day. Returns what was given.
 */
export function payInTime(child: Child, amount: number, now: number): number {
  const due = owed(child);
  due.points += amount;
  if (due.points === 0) return 0;
  const given = reserveFreePoints(child, due.points, now);
  due.points -= given;
  receiveEarned(child, given, "Quests", now);
  return given;
}
