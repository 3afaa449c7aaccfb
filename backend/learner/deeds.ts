import type { Child } from "../core/store.ts";
import { findSkill } from "../questions/bank.ts";
import { dayOf, daysBefore, diary } from "./days.ts";
import { lessonsSeen, progress } from "./learning.ts";

/** What a child has done in some time: quests, challenges and trophies count these. */
export interface Deeds {
  answered: number;
  correct: number;
  /** Right answers that were marked here. */
  proven: number;
  /** Points earned. */
  points: number;
  minutes: number;
  days: number;
  skills: number;
  subjects: number;
  lessons: number;
}

/** The Monday with which a day's week began. */
export function mondayOf(day: string): string {
  return daysBefore(day, (new Date(day).getUTCDay() + 6) % 7);
}

/** Counts what was done since a day began. */
export function deedsSince(child: Child, firstDay: string): Deeds {
  const isSince = (time: number) => dayOf(child, time) >= firstDay;
  const days = Object.entries(diary(child).days).flatMap(([day, record]) =>
    day >= firstDay ? [record] : [],
  );
  const sum = (field: "answered" | "correct" | "proven" | "points" | "seconds") =>
    days.reduce((total, record) => total + (record[field] ?? 0), 0);
  const skills = Object.entries(progress(child)).flatMap(([id, { answered, lastAt }]) =>
    answered > 0 && isSince(lastAt) ? [id] : [],
  );
  return {
    answered: sum("answered"),
    correct: sum("correct"),
    proven: sum("proven"),
    points: sum("points"),
    minutes: Math.floor(sum("seconds") / 60),
    days: days.length,
    skills: skills.length,
    subjects: new Set(skills.flatMap((id) => findSkill(id)?.subject ?? [])).size,
    lessons: Object.values(lessonsSeen(child)).filter(isSince).length,
  };
}
