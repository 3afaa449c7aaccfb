import { clamp } from "../../../core/numbers.ts";
import { spread } from "../spread.ts";

interface TimelineEntry {
  /** Where it lies from the start (0) to the end (1). */
  share: number;
  /** The room that its text needs. */
  height: number;
}

/** The room above and below the axis, for the years at its ends. */
export const TIMELINE_ENDS = 20;
const SHORTEST = 90;

/** Where the entries of a timeline lie on its axis, and where their texts stand beside it. */
export function timelineLayout(entries: TimelineEntry[]) {
  const needed = entries.reduce((sum, { height }) => sum + height, 0);
  const start = TIMELINE_ENDS;
  const end = start + Math.max(SHORTEST, needed);
  const dots = entries.map(({ share }) => start + clamp(share, 0, 1) * (end - start));
  const labels = entries.map(({ height }, i) => ({ at: dots[i]!, size: height }));
  return { start, end, dots, texts: spread(labels, start, end) };
}
