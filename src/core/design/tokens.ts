import type { CSSProperties } from "react";
import { alpha, readableInk, shade, tint } from "./colour.ts";

export const COLORS = {
  bg: "#fff7ec",
  surface: "#ffffff",
  surfaceHi: "#fdf1df",
  border: "#efe4d2",
  text: "#37302a",
  muted: "#7a6a52",
  dim: "#b3a794",
  primary: "#3f6fe0",
  accent: "#2f56b0",
  success: "#16a34a",
  danger: "#e11d48",
  warning: "#ea7a15",
  teal: "#0d9488",
};

export type Palette = typeof COLORS;

/** Small text in a colour of any kind stays legible on every light ground of the app. */
export function textInk(color: string): string {
  return readableInk(color, 4.6, COLORS.surfaceHi);
}

/** The palette's colours for words: the same hues, dark enough to be read. */
export const INK = {
  muted: textInk(COLORS.muted),
  dim: textInk(COLORS.dim),
  primary: textInk(COLORS.primary),
  success: textInk(COLORS.success),
  danger: textInk(COLORS.danger),
  warning: textInk(COLORS.warning),
  teal: textInk(COLORS.teal),
};

export const PAPER = {
  paper: "#fffdfa",
  paperHi: "#fffefc",
  sunken: "#faf3e8",
  /** Dims the page behind a dialog. */
  veil: "rgba(40, 30, 18, 0.42)",
};

export const RADII = { sm: 9, md: 13, lg: 18, xl: 22, pill: 999 };

export const HAIRLINE = "rgba(120, 92, 48, 0.14)";
export const HAIRLINE_STRONG = "rgba(120, 92, 48, 0.22)";

type Layer = [offset: number, blur: number, spread: number, opacity: number];

function shadow(rgb: string, layers: Layer[]): string {
  return layers
    .map(([y, blur, spread, opacity]) => `0 ${y}px ${blur}px ${spread}px rgba(${rgb}, ${opacity})`)
    .join(", ");
}

const BROWN = "74, 52, 22";

export const ELEVATION = {
  flat: "none",
  xs: shadow(BROWN, [[1, 1, 0, 0.045]]),
  sm: shadow(BROWN, [
    [1, 2, 0, 0.05],
    [2, 6, -1, 0.045],
  ]),
  md: shadow(BROWN, [
    [1, 2, 0, 0.045],
    [4, 10, -2, 0.05],
    [12, 26, -10, 0.07],
  ]),
  lg: shadow(BROWN, [
    [1, 2, 0, 0.04],
    [8, 18, -4, 0.06],
    [24, 48, -16, 0.1],
  ]),
  ledge: (color: string) => `0 2px 0 ${color}, ${shadow(BROWN, [[4, 10, -2, 0.16]])}`,
};

function type(size: number, weight: number, spacing: number, lineHeight: number): CSSProperties {
  return { fontSize: size, fontWeight: weight, letterSpacing: `${spacing}em`, lineHeight };
}

export const TYPE_SCALE = {
  display: type(30, 800, -0.035, 1.12),
  title: type(21, 800, -0.025, 1.2),
  heading: type(17, 750, -0.015, 1.3),
  body: type(14.5, 500, 0, 1.55),
  label: type(12.5, 700, -0.005, 1.4),
  eyebrow: {
    fontSize: 10.5,
    fontWeight: 800,
    letterSpacing: "0.15em",
    textTransform: "uppercase",
  } as CSSProperties,
  num: { fontVariantNumeric: "tabular-nums" } as CSSProperties,
};

/** Ink for text on coloured grounds. */
export const ON_COLOR = {
  primary: "#fffdf8",
  secondary: alpha("#fffdf8", 0.88),
  muted: alpha("#fffdf8", 0.66),
  hairline: "rgba(255, 255, 255, 0.22)",
  well: "rgba(255, 255, 255, 0.15)",
};

function paperGradient(top = PAPER.paperHi, bottom = PAPER.paper): string {
  return `linear-gradient(180deg, ${top} 0%, ${bottom} 58%)`;
}

const CENTRED_ROW: CSSProperties = {
  display: "inline-flex",
  alignItems: "center",
  justifyContent: "center",
  gap: 8,
  cursor: "pointer",
};

/** The look of a main action. The ground is darkened where white words would not be legible. */
export function primaryButton(color: string = COLORS.primary): CSSProperties {
  const ground = readableInk(color, 4.5, ON_COLOR.primary);
  return {
    ...CENTRED_ROW,
    background: `linear-gradient(180deg, ${readableInk(tint(color, 0.1), 4.5)}, ${ground})`,
    color: ON_COLOR.primary,
    fontSize: 15,
    fontWeight: 750,
    letterSpacing: "-0.01em",
    border: "none",
    borderRadius: RADII.md,
    padding: "12px 20px",
    boxShadow: ELEVATION.ledge(shade(color, 0.22)),
  };
}

export function touchPrimaryButton(color?: string): CSSProperties {
  return { ...primaryButton(color), minHeight: 44 };
}

export const GHOST_BUTTON: CSSProperties = {
  ...CENTRED_ROW,
  background: paperGradient(),
  color: COLORS.text,
  fontSize: 14,
  fontWeight: 650,
  letterSpacing: "-0.005em",
  border: `1px solid ${HAIRLINE_STRONG}`,
  borderRadius: RADII.md,
  padding: "10px 16px",
  minHeight: 44,
  boxShadow: ELEVATION.xs,
};

export const CARD: CSSProperties = {
  background: paperGradient(),
  border: `1px solid ${HAIRLINE}`,
  borderRadius: RADII.lg,
  padding: 20,
  boxShadow: ELEVATION.md,
};

export const INPUT: CSSProperties = {
  width: "100%",
  boxSizing: "border-box",
  padding: "11px 13px",
  borderRadius: RADII.md,
  border: `1px solid ${HAIRLINE_STRONG}`,
  fontSize: 15,
  color: COLORS.text,
  background: PAPER.paper,
  boxShadow: `inset 0 1px 2px rgba(${BROWN}, 0.05)`,
};

/** What a right answer stands on, and a wrong one. */
export const RIGHT_GROUND = "#dcfce7";
export const WRONG_GROUND = "#fee2e2";

/** Soft grounds that take turns, so that a shelf looks like a shop and not like a list. */
export const SOFT_GROUNDS = ["#ffe9c7", "#dff1ff", "#e6f6df", "#fde3ea", "#ece5ff", "#d9f5f0"];

/** The ground of the nth thing on a shelf. */
export function softGround(n: number): string {
  return SOFT_GROUNDS[n % SOFT_GROUNDS.length] as string;
}

/** Muted words that can be read on each of the soft grounds. */
export const SOFT_INK = readableInk(INK.muted, 4.6, "#ece5ff");
