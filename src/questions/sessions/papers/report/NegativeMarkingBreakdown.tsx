import type { ReactNode } from "react";
import { COLORS, HAIRLINE, INK, RADII } from "../../../../core/design/tokens.ts";
import { SOFT } from "../../../card/softGrounds.ts";
import type { NegativeMarking, TestReport } from "../types.ts";
import { signedMarks } from "../words.ts";
import { finalMarksTone } from "./bands.ts";
import { edged, QUIET, ROW, TEXT, TITLE } from "./reportStyles.ts";

function Line({
  color,
  value,
  children,
}: {
  color: string;
  value: ReactNode;
  children: ReactNode;
}) {
  return (
    <div style={{ ...ROW, ...TEXT, padding: "8px 0", borderTop: `1px solid ${HAIRLINE}` }}>
      <span>{children}</span>
      <strong style={{ color, whiteSpace: "nowrap" }}>{value}</strong>
    </div>
  );
}

function Tip({ deducted, wrongAnswered, blank }: NegativeMarking) {
  if (deducted >= 0) {
    return (
      <>
        💡 Nothing was deducted
        {blank > 0
          ? ` — you skipped ${blank} rather than guessing, which is exactly right on this paper.`
          : "."}
      </>
    );
  }
  const lost = Math.abs(deducted);
  const isOne = wrongAnswered === 1;
  return (
    <>
      💡 Guessing cost you{" "}
      <strong>
        {lost} {lost === 1 ? "mark" : "marks"}
      </strong>
      . Those {wrongAnswered} wrong {isOne ? "answer" : "answers"} would have scored{" "}
      <strong>0</strong> — not a deduction — if you had left {isOne ? "it" : "them"} blank. Only
      answer when you can rule out at least one option.
    </>
  );
}

/** How the marks of a paper came about on which wrong answers cost some. */
export function NegativeMarkingBreakdown({ report }: { report: TestReport }) {
  const { negative, marksEarned, marksTotal, markPct } = report;
  if (!negative) return null;
  const { note, rawMarksEarned, wrongAnswered, perWrong, deducted, blank, perBlank } = negative;
  return (
    <section aria-label="Negative marking" style={edged(COLORS.warning)}>
      <div role="heading" aria-level={2} style={TITLE}>
        ⚠️ Negative marking
      </div>
      {note && <p style={{ ...QUIET, marginBottom: 10 }}>{note}</p>}
      <Line color={INK.success} value={rawMarksEarned}>
        Marks from correct answers
      </Line>
      <Line color={deducted < 0 ? INK.danger : INK.muted} value={signedMarks(deducted)}>
        Wrong answers · {wrongAnswered} × {signedMarks(perWrong)}
      </Line>
      <Line color={INK.muted} value="0">
        Left blank · {blank} × {signedMarks(perBlank)}
      </Line>
      <Line color={INK[finalMarksTone(markPct)]} value={`${marksEarned}/${marksTotal}`}>
        <strong>Final marks</strong>
      </Line>
      {negative.floored && (
        <p style={{ ...QUIET, marginBottom: 10 }}>
          The deduction took this below zero; this paper's score floors at 0.
        </p>
      )}
      <p
        style={{
          ...TEXT,
          marginTop: 6,
          padding: "10px 12px",
          borderRadius: RADII.md,
          background: SOFT.warning,
        }}
      >
        <Tip {...negative} />
      </p>
    </section>
  );
}
