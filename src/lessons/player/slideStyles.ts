import type { CSSProperties } from "react";
import { INK } from "../../core/design/tokens.ts";

/** Things under each other; a long word makes none of them wider than the slide. */
export const STACK: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "minmax(0, 1fr)",
  gap: 14,
};

export const TEXT: CSSProperties = {
  fontSize: 17,
  lineHeight: 1.55,
  whiteSpace: "pre-line",
  overflowWrap: "anywhere",
};

export const QUESTION: CSSProperties = {
  ...TEXT,
  fontSize: 21,
  fontWeight: 750,
  lineHeight: 1.4,
};

/** Words as big as their slide has room for. */
export function bigWords(text: string): CSSProperties {
  return text.length > 120 ? QUESTION : { ...QUESTION, fontSize: 25, lineHeight: 1.35 };
}

export const QUIET: CSSProperties = { ...TEXT, fontSize: 15, color: INK.muted };
