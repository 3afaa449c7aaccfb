import type { Child } from "../core/store.ts";
import { dayRecords } from "../learner/days.ts";

/** Lets points of one kind through, up to a day's most. What it gives says how many there were. */
export function dailyLimit(name: string, most: number) {
  const given = dayRecords(name, () => ({ points: 0 }));
  return (child: Child, amount: number, time: number): number => {
    const record = given(child, time);
    const points = Math.min(amount, Math.max(0, most - record.points));
    record.points += points;
    return points;
  };
}
