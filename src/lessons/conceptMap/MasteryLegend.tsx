import type { CSSProperties } from "react";
import { alpha } from "../../core/design/colour.ts";
import { COLORS, HAIRLINE_STRONG, INK, RADII } from "../../core/design/tokens.ts";
import { MASTERY_COLORS, RULE_COLOR, RULE_INK } from "./mastery.ts";
import type { MapCounts } from "./types.ts";

const SWATCHES = [...Object.entries(MASTERY_COLORS), ["Not started", null] as const];

const count = (n: number, noun: string) => `${n} ${noun}${n === 1 ? "" : "s"}`;

function countsText({ strands, topics, skills, coloured }: MapCounts): string {
  const parts = [count(strands, "area"), count(topics, "topic"), count(skills, "skill")];
  return [...parts, `${coloured} coloured by your data`].join(" · ");
}

/** What the colours of the map say, and how much there is on it. */
export function MasteryLegend({ meta }: { meta: MapCounts }) {
  return (
    <div style={LEGEND}>
      {SWATCHES.map(([name, color]) => (
        <span key={name} style={ENTRY}>
          <span
            style={{
              ...SWATCH,
              borderRadius: "50%",
              border: `2px solid ${color ?? HAIRLINE_STRONG}`,
              background: color ?? COLORS.surface,
            }}
          />
          {name}
        </span>
      ))}
      <span style={{ ...ENTRY, color: RULE_INK }}>
        <span
          style={{ ...SWATCH, background: RULE_COLOR, transform: "rotate(45deg) scale(0.8)" }}
        />
        {`rule (${meta.rules})`}
      </span>
      {meta.ruleEdges > 0 && (
        <span style={{ ...ENTRY, color: RULE_INK }}>
          {`→ ${meta.ruleEdges} rule-to-rule link${meta.ruleEdges === 1 ? "" : "s"}`}
        </span>
      )}
      <span style={{ fontWeight: 500, color: INK.dim }}>{countsText(meta)}</span>
    </div>
  );
}

const LEGEND: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  gap: "6px 14px",
  marginTop: 12,
  padding: "8px 12px",
  border: `1px solid ${HAIRLINE_STRONG}`,
  borderRadius: RADII.md,
  background: alpha(COLORS.primary, 0.05),
  fontSize: 12.5,
  fontWeight: 650,
};
const ENTRY: CSSProperties = { display: "inline-flex", alignItems: "center", gap: 6 };
const SWATCH: CSSProperties = { boxSizing: "border-box", width: 11, height: 11 };
