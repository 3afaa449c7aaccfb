import type { CSSProperties } from "react";
import { CARD, COLORS, HAIRLINE_STRONG } from "../../../core/design/tokens.ts";

/** A card that is a button. */
export const PRESSED_CARD: CSSProperties = {
  ...CARD,
  padding: "14px 12px",
  border: `1px solid ${HAIRLINE_STRONG}`,
  color: COLORS.text,
  fontSize: 15,
  lineHeight: 1.4,
  cursor: "pointer",
};

/** What a round asks about, in the middle of its card. */
export const ASKED: CSSProperties = {
  margin: "8px 0 0",
  fontSize: 26,
  fontWeight: 800,
  lineHeight: 1.3,
  overflowWrap: "anywhere",
};

/** A button over a text with a name of its own: inside, screen readers would not read the text out. */
export const WHOLE_PLACE: CSSProperties = { position: "absolute", inset: 0, cursor: "pointer" };
