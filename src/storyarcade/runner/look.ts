import type { CSSProperties } from "react";
import { primaryButton } from "../../core/design/tokens.ts";

/** The runner is dark, so that the world is what shines. */
export const DARK = {
  ground: "#14121c",
  bar: "#221f30",
  panel: "rgba(24, 21, 36, 0.9)",
  line: "rgba(255, 255, 255, 0.24)",
  words: "#fffdf8",
  soft: "#cfc9dc",
  right: "#86efac",
  wrong: "#fca5a5",
};

export const DARK_BUTTON: CSSProperties = {
  minWidth: 44,
  minHeight: 44,
  padding: "8px 12px",
  border: `1px solid ${DARK.line}`,
  borderRadius: 12,
  background: "rgba(255, 255, 255, 0.1)",
  color: DARK.words,
  fontSize: 15,
  fontWeight: 700,
  cursor: "pointer",
};

export const WIDE: CSSProperties = {
  ...primaryButton(),
  width: "100%",
  minHeight: 52,
  fontSize: 18,
};

export const SECOND: CSSProperties = { ...DARK_BUTTON, width: "100%", marginTop: 10 };

export const WINDOW: CSSProperties = {
  padding: 0,
  alignItems: "stretch",
  background: DARK.ground,
  backdropFilter: "none",
};

export const COLUMN: CSSProperties = {
  display: "flex",
  flexDirection: "column",
  width: "100%",
  overflow: "hidden",
  color: DARK.words,
};

export const BAR: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: "4px 10px",
  padding: "6px 8px",
  background: DARK.bar,
};

export const AREA: CSSProperties = {
  position: "relative",
  flex: 1,
  minHeight: 0,
  overflow: "hidden",
};

export const CANVAS: CSSProperties = {
  position: "absolute",
  inset: 0,
  display: "block",
  width: "100%",
  height: "100%",
  touchAction: "none",
  // Outside of it a ring would be cut off.
  outlineOffset: -4,
};

export const ONE_LINE: CSSProperties = {
  display: "block",
  overflow: "hidden",
  textOverflow: "ellipsis",
  whiteSpace: "nowrap",
};
