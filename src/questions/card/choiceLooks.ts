import type { CSSProperties } from "react";
import { alpha, mixColor, readableInk, tint } from "../../core/design/colour.ts";
import { COLORS, HAIRLINE_STRONG, INK, PAPER } from "../../core/design/tokens.ts";
import type { CardFlavour } from "./flavours.ts";
import { rem } from "./rem.ts";

/** What a choice says: nothing yet, "mine", and after the reveal "right" or "not this one". */
export type ChoiceState = "open" | "chosen" | "right" | "wrong";

interface ChoiceLook {
  button: CSSProperties;
  badge: CSSProperties;
  /** The tick or cross. */
  mark: CSSProperties;
}

const ROW: CSSProperties = {
  position: "relative",
  display: "flex",
  alignItems: "center",
  gap: 12,
  width: "100%",
  minHeight: 52,
  fontSize: rem(15.5),
  fontWeight: 500,
  lineHeight: 1.4,
  textAlign: "left",
  cursor: "pointer",
};

const ROW_BADGE: CSSProperties = {
  display: "inline-flex",
  alignItems: "center",
  justifyContent: "center",
  flexShrink: 0,
  width: 27,
  height: 27,
  fontSize: rem(13.5),
  fontWeight: 800,
  lineHeight: 1,
};

interface Tones {
  edge: string;
  ground: string;
  /** The badge's ground. */
  badge: string;
  /** The glyph in the badge, and the tick or cross. */
  ink: string;
}

const OPEN: Tones = {
  // See-through, like that of a field: high contrast finds such edges and darkens them.
  edge: HAIRLINE_STRONG,
  ground: COLORS.surface,
  badge: PAPER.sunken,
  ink: INK.muted,
};
const OPEN_ON_DARK: Tones = {
  edge: "rgba(255, 255, 255, 0.16)",
  ground: "rgba(255, 255, 255, 0.06)",
  badge: "rgba(255, 255, 255, 0.08)",
  ink: "#aab6d6",
};

/** `share` is how much of the colour goes into the row's ground. */
function tonesOf(color: string, share: number, dark: boolean): Tones {
  if (dark) {
    const ground = alpha(color, 2 * share);
    return { edge: color, ground, badge: alpha(color, 0.14), ink: tint(color, 0.55) };
  }
  const ground = mixColor(COLORS.surface, color, share);
  const badge = mixColor(ground, color, 0.14);
  return { edge: color, ground, badge, ink: readableInk(color, 4.6, badge) };
}

function rowLook({ dark, optRadius, badge, qFont }: CardFlavour, tones: Tones): ChoiceLook {
  const open = tones === OPEN || tones === OPEN_ON_DARK;
  return {
    button: {
      ...ROW,
      fontFamily: qFont.fontFamily,
      color: dark ? "#eaf0ff" : COLORS.text,
      // The thicker edge takes its width from the padding, so that nothing moves when it comes.
      border: `${open ? 1.5 : 2}px solid ${tones.edge}`,
      padding: open ? "9.5px 13.5px" : "9px 13px",
      borderRadius: optRadius,
      background: tones.ground,
    },
    badge: {
      ...ROW_BADGE,
      borderRadius: badge === "dot" ? "50%" : 8,
      color: tones.ink,
      background: tones.badge,
    },
    mark: { color: tones.ink },
  };
}

/** How the rows of a list look in each state. */
export function rowLooks(flavour: CardFlavour, accent: string): Record<ChoiceState, ChoiceLook> {
  const { dark } = flavour;
  return {
    open: rowLook(flavour, dark ? OPEN_ON_DARK : OPEN),
    chosen: rowLook(flavour, tonesOf(accent, 0.06, dark)),
    right: rowLook(flavour, tonesOf(COLORS.success, 0.08, dark)),
    wrong: rowLook(flavour, tonesOf(COLORS.danger, 0.06, dark)),
  };
}

const FIELD: CSSProperties = {
  position: "relative",
  display: "flex",
  flexDirection: "column",
  alignItems: "center",
  justifyContent: "center",
  gap: 6,
  minHeight: 78,
  padding: "10px 12px",
  fontFamily: "inherit",
  fontSize: rem(16),
  fontWeight: 700,
  lineHeight: 1.3,
  color: "#ffffff",
  cursor: "pointer",
};

const FIELD_BADGE: CSSProperties = { fontSize: rem(20), lineHeight: 1 };
const FIELD_MARK: CSSProperties = { position: "absolute", top: 8, right: 8 };

/** The four bold fields of a quiz. */
export function fieldLook(
  { quadColors = [], optRadius }: CardFlavour,
  index: number,
  state: ChoiceState,
  { chosen, revealed }: { chosen: boolean; revealed: boolean },
): ChoiceLook {
  const plain = quadColors[index % quadColors.length];
  const ground = state === "right" ? INK.success : state === "wrong" ? INK.danger : plain;
  return {
    button: {
      ...FIELD,
      borderRadius: optRadius,
      border: `3px solid ${chosen ? "#ffffff" : ground}`,
      background: ground,
      opacity: revealed && state === "open" ? 0.45 : 1,
    },
    badge: FIELD_BADGE,
    mark: FIELD_MARK,
  };
}
