import type { CSSProperties } from "react";
import { COLORS } from "../../../core/design/tokens.ts";
import { growAfter, popAfter } from "../motion.ts";
import type { DrawingProps } from "../types.ts";

function cells(count: number): number[] {
  return Array.from({ length: count }, (_, i) => i);
}

const STRIP: CSSProperties = {
  display: "flex",
  height: 44,
  overflow: "hidden",
  borderRadius: 8,
  border: `2px solid ${COLORS.primary}`,
};

const DIVIDER = `1px solid ${COLORS.surface}`;

export function RatioStrip({ picture: { x, y } }: DrawingProps<"ratio">) {
  return (
    <div style={{ ...STRIP, borderColor: COLORS.border }}>
      {cells(x + y).map((i) => (
        <div
          key={i}
          {...popAfter(i * 0.12, {
            flex: 1,
            background: i < x ? COLORS.primary : COLORS.teal,
            borderLeft: i > 0 ? DIVIDER : "none",
          })}
        />
      ))}
    </div>
  );
}

export function FractionStrip({ picture: { n, d } }: DrawingProps<"fraction">) {
  return (
    <div style={STRIP}>
      {cells(d).map((i) => (
        <div
          key={i}
          style={{
            flex: 1,
            background: COLORS.surfaceHi,
            borderLeft: i > 0 ? `1px solid ${i < n ? COLORS.surface : COLORS.primary}` : "none",
          }}
        >
          {i < n && (
            <div {...growAfter(i * 0.22, { height: "100%", background: COLORS.primary })} />
          )}
        </div>
      ))}
    </div>
  );
}

export function PercentSquares({ picture: { pct } }: DrawingProps<"percent">) {
  return (
    <div
      style={{
        display: "grid",
        gridTemplateColumns: "repeat(10, 1fr)",
        gap: 2,
        maxWidth: 190,
        margin: "0 auto",
      }}
    >
      {cells(100).map((i) => (
        <div
          key={i}
          {...popAfter(i * 0.012, {
            aspectRatio: "1",
            borderRadius: 3,
            border: `1px solid ${i < pct ? COLORS.teal : COLORS.dim}`,
            background: i < pct ? COLORS.teal : COLORS.surfaceHi,
          })}
        />
      ))}
    </div>
  );
}
