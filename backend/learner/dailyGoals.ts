import type { Child } from "../core/store.ts";

interface DailyGoals {
  questions: number;
  /** A notice says when they are over. */
  screenMinutes: number;
}

export function dailyGoals({ yearGroup }: Child): DailyGoals {
  if (yearGroup <= 2) return { questions: 5, screenMinutes: 45 };
  if (yearGroup <= 6) return { questions: 10, screenMinutes: 60 };
  return { questions: 15, screenMinutes: 90 };
}
