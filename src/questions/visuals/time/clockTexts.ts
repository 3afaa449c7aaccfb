import { type ClockTime, timeText } from "../../interactions/clockTime.ts";

/** As on a clock with 12 hours. */
export function dialText({ h, m }: ClockTime): string {
  return timeText({ h: h % 12 || 12, m });
}

/** Minutes as a child says them: "3 h", "1 h 5 min". */
export function duration(minutes: number): string {
  const [h, min] = [Math.floor(minutes / 60), minutes % 60];
  return [h > 0 && `${h} h`, min > 0 && `${min} min`].filter(Boolean).join(" ");
}
