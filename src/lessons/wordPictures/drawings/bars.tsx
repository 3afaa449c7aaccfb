import type { CSSProperties } from "react";
import { mixColor, readableInk } from "../../../core/design/colour.ts";
import { COLORS, INK } from "../../../core/design/tokens.ts";
import { formatFigureAmount, formatFigureNumber } from "../../figures/figureNumbers.ts";
import { growAfter, leaveAfter } from "../motion.ts";
import type { DrawingProps } from "../types.ts";

const BAR: CSSProperties = {
  // A short bar keeps room for its label.
  minWidth: "max-content",
  padding: "8px 12px",
  borderRadius: 8,
  border: "1.5px solid transparent",
  textAlign: "center",
  fontSize: 15,
  fontWeight: 800,
  lineHeight: 1.2,
  whiteSpace: "nowrap",
};

/** A bar in a colour, with its number in white. */
function filled(colour: string): CSSProperties {
  return { ...BAR, background: readableInk(colour), color: "#ffffff" };
}

/** How much of its row a bar takes. */
function share(part: number): CSSProperties {
  return { flex: `${part} 1 0` };
}

const ROW: CSSProperties = { display: "flex", gap: 4 };
const ROWS: CSSProperties = { display: "grid", gap: 8 };

export function AddBars({ picture, result, revealed }: DrawingProps<"add">) {
  const { x, y, sym } = picture;
  const total = revealed
    ? filled(COLORS.success)
    : { ...BAR, background: COLORS.border, color: COLORS.text };
  return (
    <div style={ROWS}>
      <div style={ROW}>
        <div {...growAfter(0, { ...filled(COLORS.primary), ...share(x) })}>
          {formatFigureAmount(x, sym)}
        </div>
        <div {...growAfter(0.5, { ...filled(COLORS.teal), ...share(y) })}>
          {formatFigureAmount(y, sym)}
        </div>
      </div>
      <div {...growAfter(1.1, total)}>{result}</div>
    </div>
  );
}

export function SubBars({ picture, result, revealed }: DrawingProps<"sub">) {
  const { x, y, sym } = picture;
  const ground = mixColor(COLORS.surface, COLORS.danger, 0.15);
  const taken = {
    ...BAR,
    ...share(y),
    background: ground,
    border: `1.5px dashed ${COLORS.danger}`,
    color: readableInk(COLORS.danger, 4.6, ground),
  };
  return (
    <div style={ROWS}>
      <div {...growAfter(0, filled(COLORS.primary))}>{formatFigureAmount(x, sym)}</div>
      <div style={ROW}>
        <div
          {...growAfter(0.5, {
            ...filled(revealed ? COLORS.success : COLORS.teal),
            ...share(Math.max(x - y, 0.12 * x)),
          })}
        >
          {result}
        </div>
        <div {...leaveAfter(1, taken)}>− {formatFigureAmount(y, sym)}</div>
      </div>
    </div>
  );
}

export function CompareBars({ picture, result, revealed }: DrawingProps<"compare">) {
  const { big, small } = picture;
  const colour = revealed ? COLORS.success : COLORS.warning;
  const gap = {
    ...BAR,
    ...share(big - small),
    border: `2px dashed ${colour}`,
    color: revealed ? INK.success : INK.warning,
  };
  return (
    <div style={ROWS}>
      <div {...growAfter(0, filled(COLORS.primary))}>{formatFigureNumber(big)}</div>
      <div style={{ ...ROW, gap: 0 }}>
        <div {...growAfter(0.4, { ...filled(COLORS.teal), ...share(small) })}>
          {formatFigureNumber(small)}
        </div>
        <div {...growAfter(0.9, gap)}>{result}</div>
      </div>
    </div>
  );
}
