import type { ReactNode } from "react";
import { COLORS, HAIRLINE, INK, RADII } from "../../../../core/design/tokens.ts";
import { percentOf } from "../../../../core/numbers.ts";
import { getRegion, gradeName } from "../../../../core/region.ts";
import type { TestReport } from "../types.ts";
import { ordinalSuffix } from "../words.ts";
import { readinessBand } from "./bands.ts";
import { QUIET, ROW, SHEET, TEXT, TITLE } from "./reportStyles.ts";

function Tile({ value, name, note }: { value: string; name: string; note: ReactNode }) {
  return (
    <div
      style={{
        flex: 1,
        padding: 12,
        textAlign: "center",
        borderRadius: RADII.md,
        background: COLORS.surfaceHi,
      }}
    >
      <div style={{ fontSize: 24, fontWeight: 900 }}>{value}</div>
      <div style={{ fontSize: 13, fontWeight: 700 }}>{name}</div>
      <div style={QUIET}>{note}</div>
    </div>
  );
}

interface ReadinessCardProps {
  report: TestReport;
  year: number;
}

/** How a readiness check stands to what is expected by the end of the year. */
export function ReadinessCard({ report, year }: ReadinessCardProps) {
  const { pct, label, sas, percentile, sasBasis, cohortSize, perSection = [] } = report;
  const band = readinessBand(pct);
  const title = label || `${gradeName(getRegion(), year)} readiness`;
  return (
    <section
      aria-label="Readiness"
      style={{ ...SHEET, borderTop: `5px solid ${COLORS[band.tone]}` }}
    >
      <div role="heading" aria-level={2} style={{ ...TITLE, color: INK[band.tone] }}>
        {band.label}
      </div>
      <p style={TEXT}>
        {title} · {pct}% overall
      </p>
      {typeof sas === "number" && (
        <div style={{ display: "flex", gap: 10, marginTop: 14 }}>
          <Tile value={String(sas)} name="Standardised score" note="age-adjusted · 100 = average" />
          {typeof percentile === "number" && (
            <Tile
              value={`${percentile}${ordinalSuffix(percentile)}`}
              name="Percentile"
              note={sasBasis === "cohort" ? `vs ${cohortSize} learners` : "estimated"}
            />
          )}
        </div>
      )}
      <div style={{ margin: "14px 0" }}>
        {perSection.map(({ section, marksEarned, marksTotal }) => {
          const percent = percentOf(marksEarned, marksTotal);
          const own = readinessBand(percent);
          return (
            <div
              key={section}
              style={{ ...ROW, ...TEXT, padding: "8px 0", borderTop: `1px solid ${HAIRLINE}` }}
            >
              <strong>{section}</strong>
              <span style={{ color: INK[own.tone], textAlign: "right" }}>
                {own.label} · {percent}%
              </span>
            </div>
          );
        })}
      </div>
      <p style={QUIET}>
        Meeting = 60%+ · Exceeding = 85%+. A snapshot against what children are typically expected
        to know worldwide by the end of this year — not an official grade.
      </p>
    </section>
  );
}
