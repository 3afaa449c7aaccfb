import type { HomeExtras } from "./types.ts";

export type DailyReason = "bonus" | "challenge" | "coop" | "pet";

function dailyReasons({ bonus, challenge, coop, pet }: HomeExtras): DailyReason[] {
  const reasons: [DailyReason, boolean][] = [
    ["bonus", !!bonus?.available],
    ["challenge", !!challenge?.title],
    ["coop", !!coop?.title && coop.active !== false],
    ["pet", !!pet],
  ];
  return reasons.filter(([, there]) => there).map(([reason]) => reason);
}

/** Whether there is a small reason to come back tomorrow. */
export function hasDailyReason(extras: HomeExtras): boolean {
  return dailyReasons(extras).length > 0;
}

/** A bonus that can be claimed always wins; the others take turns by the day of the month. */
export function chooseDailyReason(
  extras: HomeExtras,
  dayOfMonth = new Date().getDate(),
): DailyReason | undefined {
  const reasons = dailyReasons(extras);
  return reasons[0] === "bonus" ? "bonus" : reasons[dayOfMonth % reasons.length];
}
