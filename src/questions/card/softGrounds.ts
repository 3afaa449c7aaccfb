import { tint } from "../../core/design/colour.ts";
import { COLORS } from "../../core/design/tokens.ts";

/** Pale grounds in the palette's colours; words in `INK` are legible on them, on any card. */
export const SOFT = {
  primary: tint(COLORS.primary, 0.91),
  success: tint(COLORS.success, 0.91),
  danger: tint(COLORS.danger, 0.93),
  // Yellower than the palette's orange, which would pass for the pink of a wrong answer.
  warning: "#fff0cf",
  teal: tint(COLORS.teal, 0.91),
};
