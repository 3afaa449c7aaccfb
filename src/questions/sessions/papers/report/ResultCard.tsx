import type { ReactNode } from "react";
import { INK } from "../../../../core/design/tokens.ts";
import { counted } from "../../../../core/text.ts";
import { SOFT } from "../../../card/softGrounds.ts";
import type { TestReport } from "../types.ts";
import { ordinalSuffix } from "../words.ts";
import { gradeTone } from "./bands.ts";
import { GradingChip } from "./GradingChip.tsx";
import { PercentRing } from "./PercentRing.tsx";
import { QUIET, resultChip, SHEET, TEXT } from "./reportStyles.ts";

/** What the standardised score is measured against. */
function basisOf({ sasBasis, cohortSize, ageAdj = 0 }: TestReport): string {
  const basis =
    sasBasis === "cohort"
      ? `Age-standardised score (70–140, average 100) vs ${cohortSize} others who sat this paper. Not a national score.`
      : "Age-standardised estimate (70–140, average 100) — becomes peer-standardised once 30+ children have sat this paper.";
  if (ageAdj === 0) return basis;
  const allowance = ageAdj > 0 ? `+${ageAdj}` : ageAdj;
  return `${basis} Includes a ${allowance} age allowance (${ageAdj > 0 ? "younger" : "older"} in the year).`;
}

function Figure({ color, value, children }: { color: string; value: string; children: ReactNode }) {
  return (
    <div>
      <div style={{ color, fontSize: 30, fontWeight: 900, lineHeight: 1.2 }}>{value}</div>
      <div style={QUIET}>{children}</div>
    </div>
  );
}

/** How it went, at a glance. */
export function ResultCard({ report }: { report: TestReport }) {
  const { pct, score, total, marksEarned, marksTotal, markPct, grade, grading } = report;
  const { gcseGrade, sas, percentile, awarded = 0 } = report;
  const tone = gradeTone(markPct);
  const unread = report.review.filter(({ undecided }) => undecided).length;
  return (
    <section aria-label="Result" style={{ ...SHEET, textAlign: "center" }}>
      <PercentRing pct={pct} />
      <p style={{ ...TEXT, fontSize: 17, fontWeight: 700 }}>
        {score} / {total} correct
        {!!marksTotal && ` · ${marksEarned}/${marksTotal} marks`}
      </p>
      {unread > 0 && (
        <p style={{ ...TEXT, marginTop: 8 }}>
          🕓 {counted(unread, "answer")} in your own words could not be marked here. A grown-up may
          find that you did better than this.
        </p>
      )}
      {grade && (
        <div>
          <span style={resultChip(SOFT[tone], INK[tone])}>{grade}</span>
        </div>
      )}
      <GradingChip grading={grading} legacy={gcseGrade} />
      {typeof sas === "number" && (
        <div style={{ marginTop: 16 }}>
          <div style={{ display: "flex", justifyContent: "center", gap: 32 }}>
            <Figure color={INK.primary} value={String(sas)}>
              Standardised score
            </Figure>
            {typeof percentile === "number" && (
              <Figure color={INK.teal} value={`${percentile}${ordinalSuffix(percentile)}`}>
                percentile
              </Figure>
            )}
          </div>
          <p style={{ ...QUIET, marginTop: 8 }}>{basisOf(report)}</p>
        </div>
      )}
      {awarded > 0 && (
        <p style={{ ...TEXT, marginTop: 14, fontSize: 17, fontWeight: 800 }}>
          +{awarded} Glowbits ⭐
        </p>
      )}
    </section>
  );
}
