import { COLORS } from "../../core/design/tokens.ts";

/** The colours of every drawn picture. */
export const DIAGRAM_PALETTE = {
  stroke: COLORS.text,
  label: COLORS.text,
  fill: COLORS.surfaceHi,
  axis: COLORS.muted,
  plot: COLORS.accent,
  /** What is picked, asked for or unknown. */
  mark: "#be123c",
  fillWarm: "#ffd88a",
  fillPlain: COLORS.surface,
  organic: "#166534",
  organicFill: "#e9f5ea",
  innerFill: "#c9a86c",
};

/** Colours for things shown beside each other; the seventh takes the first again. */
export function seriesColours(accent: string = COLORS.primary): string[] {
  return [accent, COLORS.teal, COLORS.warning, COLORS.success, COLORS.danger, COLORS.accent];
}
