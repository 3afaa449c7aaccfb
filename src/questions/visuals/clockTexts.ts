import { type ClockTime, timeText } from "../interactions/clockTime.ts";

/** How far the hands have turned from 12, in degrees. */
export function handsAt({ h, m }: ClockTime): { hour: number; minute: number } {
  return { hour: ((h % 12) + m / 60) * 30, minute: m * 6 };
}

/** As on a clock with 12 hours. */
export function dialText({ h, m }: ClockTime): string {
  return timeText({ h: h % 12 || 12, m });
}

/** Minutes as a child says them: "3 h", "1 h 5 min". */
export function duration(minutes: number): string {
  const [h, min] = [Math.floor(minutes / 60), minutes % 60];
  return [h > 0 && `${h} h`, min > 0 && `${min} min`].filter(Boolean).join(" ");
}
