import type { CSSProperties } from "react";
import { CARD, INK, TYPE_SCALE } from "../../../../core/design/tokens.ts";

export const SHEET: CSSProperties = { ...CARD, marginBottom: 14 };

/** A card that is marked with a colour at its left edge. */
export function edged(color: string): CSSProperties {
  return { ...SHEET, borderLeft: `5px solid ${color}` };
}

export const TITLE: CSSProperties = { ...TYPE_SCALE.heading, margin: "0 0 6px" };
export const HEADING: CSSProperties = { ...TYPE_SCALE.heading, margin: "24px 0 12px" };
export const TEXT: CSSProperties = { margin: 0, fontSize: 14.5, lineHeight: 1.5 };
export const QUIET: CSSProperties = { ...TEXT, color: INK.muted, fontSize: 13 };
/** A remark in the line of a heading. */
export const REMARK: CSSProperties = { color: INK.muted, fontSize: 14, fontWeight: 500 };

/** Words at the left and a number or a button at the right. */
export const ROW: CSSProperties = {
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 12,
};

/** A short result in a pill. */
export function resultChip(background: string, colour: string): CSSProperties {
  return {
    display: "inline-block",
    marginTop: 8,
    marginLeft: 8,
    marginRight: 8,
    padding: "6px 14px",
    borderRadius: 20,
    background,
    color: colour,
    fontSize: 14,
    fontWeight: 800,
  };
}
