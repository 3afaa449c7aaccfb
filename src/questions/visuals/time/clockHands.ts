import type { ClockTime } from "../../interactions/clockTime.ts";

/** How far the hands have turned from 12, in degrees. */
export function handsAt({ h, m }: ClockTime): { hour: number; minute: number } {
  return { hour: ((h % 12) + m / 60) * 30, minute: m * 6 };
}
