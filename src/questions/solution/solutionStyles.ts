import type { CSSProperties } from "react";
import { alpha } from "../../core/design/colour.ts";
import { COLORS, INK, PAPER, RADII, touchPrimaryButton } from "../../core/design/tokens.ts";
import { rem } from "../card/rem.ts";
import { SOFT } from "../card/softGrounds.ts";

export const BOX: CSSProperties = {
  color: COLORS.text,
  padding: "12px 14px",
  borderRadius: RADII.md,
  fontSize: rem(14.5),
  lineHeight: 1.55,
  whiteSpace: "pre-line",
  overflowWrap: "anywhere",
};

export const STACK: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "minmax(0, 1fr)",
  gap: 12,
};

/** Says that something is not to be had. */
export const NOTICE: CSSProperties = { ...BOX, color: INK.muted, background: COLORS.surfaceHi };

/** Long reading has a light ground of its own: the card may be dark. */
export const PAGE: CSSProperties = {
  ...STACK,
  padding: 14,
  color: COLORS.text,
  background: PAPER.paper,
  border: `1px solid ${COLORS.border}`,
  borderRadius: RADII.md,
};

/** The small words over a part of the solution. */
export const LABEL: CSSProperties = {
  marginBottom: 2,
  fontSize: rem(11.5),
  fontWeight: 800,
  letterSpacing: "0.08em",
  textTransform: "uppercase",
};

export const HEADING: CSSProperties = { margin: 0, fontSize: rem(15.5), fontWeight: 800 };

/** The next move: one such button at a time. */
export const MAIN_BUTTON: CSSProperties = {
  ...touchPrimaryButton(COLORS.teal),
  width: "100%",
  fontSize: rem(15),
  fontFamily: "inherit",
};

function softButton(color: string, ink: string, ground: string): CSSProperties {
  return {
    width: "100%",
    minHeight: 46,
    padding: "10px 14px",
    fontFamily: "inherit",
    fontSize: rem(14.5),
    fontWeight: 700,
    color: ink,
    background: ground,
    border: `1px solid ${alpha(color, 0.3)}`,
    borderRadius: RADII.md,
    cursor: "pointer",
  };
}

/** Offers beside the steps. */
export const TEAL_BUTTON = softButton(COLORS.teal, INK.teal, SOFT.teal);
export const COACH_BUTTON = softButton(COLORS.primary, INK.primary, SOFT.primary);
