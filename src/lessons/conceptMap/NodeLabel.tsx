import { COLORS } from "../../core/design/tokens.ts";
import type { PlacedLabel } from "./labels.ts";
import { RULE_INK } from "./mastery.ts";
import type { NodeKind } from "./types.ts";

/** A node's name on the map. */
export function NodeLabel({ kind, label }: { kind: NodeKind; label: PlacedLabel }) {
  const { lines, x, y, anchor, size } = label;
  return (
    <text
      x={x}
      y={y}
      textAnchor={anchor}
      fontSize={size}
      fontWeight={kind === "subject" || kind === "strand" ? 800 : 650}
      letterSpacing="-0.01em"
      fill={kind === "rule" ? RULE_INK : COLORS.text}
      stroke="#fffdf8"
      strokeWidth={size * 0.28}
      strokeLinejoin="round"
      paintOrder="stroke"
    >
      {lines.map((line, i) => (
        <tspan key={i} x={x} dy={i === 0 ? 0 : size * 1.15}>
          {line}
        </tspan>
      ))}
    </text>
  );
}
