import type { CSSProperties } from "react";
import { mixColor, readableInk } from "../../core/design/colour.ts";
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
  /** Maps, and pictures of things outside. */
  water: "#dceaf7",
  soil: "#e4ecd2",
  coast: "#7d8f63",
};

const SERIES = [COLORS.teal, COLORS.warning, COLORS.success, COLORS.danger, COLORS.accent];

/** Six colours for things shown beside each other, the accent first; the seventh takes it again. */
export function seriesColours(accent: string = COLORS.primary): string[] {
  // An accent out of the series would give two things the same colour.
  return [accent, ...SERIES.map((colour) => (colour === accent ? COLORS.primary : colour))];
}

/** A light ground in a colour, and the same colour dark enough for words on it. */
export function tinted(colour: string, strength: number): { background: string; color: string } {
  const background = mixColor(COLORS.surface, colour, strength);
  return { background, color: readableInk(colour, 4.6, background) };
}

/** How something unknown, missing or taken away looks: an outline, not a thing. */
export function openBox(colour: string): CSSProperties {
  return { ...tinted(colour, 0.16), border: `2px dashed ${colour}` };
}
