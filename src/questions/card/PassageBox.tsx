import { type CSSProperties, memo, useMemo } from "react";
import { type Palette, textInk } from "../../core/design/tokens.ts";
import type { Passage } from "../types.ts";
import { rem } from "./rem.ts";

const TITLE: CSSProperties = { marginBottom: 4, fontSize: rem(13), fontWeight: 800 };
const TEXT: CSSProperties = { fontSize: rem(14), lineHeight: 1.6, whiteSpace: "pre-line" };

interface PassageBoxProps {
  passage?: Passage | null;
  /** `primary` sets the accent. */
  colors: Palette;
}

/** The text that a question asks about. */
export const PassageBox = memo(function PassageBox({ passage, colors }: PassageBoxProps) {
  const titleInk = useMemo(() => textInk(colors.primary), [colors.primary]);
  if (!passage) return null;
  return (
    <div
      style={{
        marginBottom: 14,
        padding: "12px 14px",
        color: colors.text,
        background: colors.surfaceHi,
        border: `1px solid ${colors.border}`,
        borderLeft: `4px solid ${colors.primary}`,
        borderRadius: 12,
        overflowWrap: "anywhere",
      }}
    >
      {passage.title && <div style={{ ...TITLE, color: titleInk }}>{passage.title}</div>}
      <div style={TEXT}>{passage.text}</div>
    </div>
  );
});
