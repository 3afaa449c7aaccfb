import { getRegion } from "../../core/region.ts";
import type { Fields, WorldOutcome } from "./types.ts";

interface Counted {
  won?: boolean;
  right?: number;
  wrong?: number;
}

/** "✅ 3" and "❌ 1". */
export const rightWrong = ({ right = 0, wrong = 0 }: Counted): string[] => [
  `✅ ${right}`,
  `❌ ${wrong}`,
];

/** A pill that is there only when its count is. */
export const ifAny = (glyph: string, count: unknown): string => (count ? `${glyph} ${count}` : "");

/** A value that a page has not told yet reads "…". */
export const orDots = (value: unknown): unknown => value ?? "…";

/** As it stands on a speedometer where the child lives: "56 km/h", "35 mph". */
export const perHour = (km: number): string =>
  getRegion() === "us" ? `${Math.round(km / 1.609)} mph` : `${Math.round(km)} km/h`;

/** One or several: "1 ring", "2 rings". */
export const counted = (count: number, one: string): string =>
  `${count} ${one}${count === 1 ? "" : "s"}`;

/** The end of most worlds: won as they say, and the right answers as its score. */
export function ending<End extends Counted = Fields>(
  line: (record: End) => string,
): (record: End) => WorldOutcome {
  return (record) => ({ won: !!record.won, score: record.right ?? 0, line: line(record) });
}
