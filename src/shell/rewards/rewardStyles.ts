import type { CSSProperties } from "react";
import { cardGrid } from "../../core/design/cardGrid.ts";
import { readableInk, shade, tint } from "../../core/design/colour.ts";
import { themeFor } from "../../core/design/themes.ts";
import { ELEVATION, RADII } from "../../core/design/tokens.ts";

const { accent, deep } = themeFor("rewards");

/** Gold, as the stars are: dark words are legible on it, white ones would ask for brown. */
export const GOLD: CSSProperties = {
  color: readableInk(deep, 7, accent),
  background: `linear-gradient(120deg, ${tint(accent, 0.55)}, ${accent})`,
  boxShadow: ELEVATION.ledge(shade(accent, 0.2)),
};

/** For what the child came to press. */
export const GOLD_BUTTON: CSSProperties = {
  ...GOLD,
  border: "none",
  borderRadius: RADII.md,
  fontSize: 15,
  fontWeight: 800,
};

/** A small label in a colour of its own. */
export function pill(color: string): CSSProperties {
  const ground = tint(color, 0.9);
  return { borderRadius: RADII.pill, background: ground, color: readableInk(color, 4.6, ground) };
}

/** Things on a shelf: two beside each other on a phone, also a small one or with bigger text. */
export const SHELF: CSSProperties = {
  ...cardGrid(148),
  gap: 12,
  margin: 0,
  padding: 0,
  listStyle: "none",
};
