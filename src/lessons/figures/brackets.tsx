import type { ReactNode } from "react";
import { COLORS, textInk } from "../../core/design/tokens.ts";

const LINE = `1.5px solid ${COLORS.muted}`;

interface SpanLabelProps {
  children: ReactNode;
  /** The label stands under what it belongs to. */
  below?: boolean;
  /** A label wider than its bracket runs out to the left, not to the right. */
  toLeft?: boolean;
  colour?: string;
}

/** A label with a bracket as wide as what it belongs to; the bracket's ends point to the label. */
export function SpanLabel({ children, below, toLeft, colour = COLORS.text }: SpanLabelProps) {
  return (
    <div style={{ display: "flex", flexDirection: below ? "column-reverse" : "column", gap: 2 }}>
      <div
        style={{
          display: "flex",
          justifyContent: toLeft ? "flex-end" : "flex-start",
          color: textInk(colour),
          fontSize: 13,
          fontWeight: 750,
          whiteSpace: "nowrap",
        }}
      >
        <span style={{ margin: "0 auto" }}>{children}</span>
      </div>
      <div
        style={{
          height: 7,
          borderLeft: LINE,
          borderRight: LINE,
          [below ? "borderTop" : "borderBottom"]: LINE,
        }}
      />
    </div>
  );
}

/** The same, standing to the left of what it belongs to. */
export function SideLabel({ children }: { children: ReactNode }) {
  return (
    <div style={{ display: "flex", alignItems: "center", gap: 4, fontSize: 13, fontWeight: 750 }}>
      <span>{children}</span>
      <div
        style={{
          alignSelf: "stretch",
          width: 7,
          borderTop: LINE,
          borderBottom: LINE,
          borderRight: LINE,
        }}
      />
    </div>
  );
}
