import { INK } from "../../../../core/design/tokens.ts";
import { articleFor } from "../../../../lessons/record/walkthrough.ts";
import { SOFT } from "../../../card/softGrounds.ts";
import type { TestGrading } from "../types.ts";
import { marksLabel } from "../words.ts";
import { QUIET, resultChip, TEXT } from "./reportStyles.ts";

interface GradingChipProps {
  grading?: TestGrading | null;
  /** A single grade, where there is no more than that. */
  legacy?: string | number | null;
}

/** What a board would make of the paper, and how far the next grade is. */
export function GradingChip({ grading, legacy }: GradingChipProps) {
  if (!grading) {
    if ((legacy ?? "") === "") return null;
    return (
      <div>
        <span style={resultChip(SOFT.primary, INK.primary)}>≈ GCSE grade {legacy}</span>
      </div>
    );
  }
  const { scaleLabel, grade, tier, metBenchmark, benchmark, benchmarkLabel } = grading;
  const { passed, passPct, nextGrade, tierCeiling, note } = grading;
  const isScaled = grading.kind === "scaled";
  const tone = isScaled && metBenchmark ? "success" : "primary";
  return (
    <div style={{ display: "grid", justifyItems: "center", gap: 6, marginTop: 4 }}>
      <span style={resultChip(SOFT[tone], INK[tone])}>
        {scaleLabel}: {grade}
        {tier && ` (${tier})`}
      </span>
      {isScaled &&
        benchmark !== undefined &&
        (metBenchmark ? (
          <p style={{ ...TEXT, color: INK.success }}>
            At or above {benchmark} — {benchmarkLabel}
          </p>
        ) : (
          <p style={{ ...TEXT, color: INK.muted }}>
            {benchmark} is {benchmarkLabel}
          </p>
        ))}
      {passed === false && !!passPct && (
        <p style={{ ...TEXT, color: INK.warning }}>{passPct}% is the pass mark for this board</p>
      )}
      {!!nextGrade?.marksNeeded && (
        <p style={{ ...TEXT, color: INK.teal, fontWeight: 700 }}>
          {marksLabel(nextGrade.marksNeeded)} from{" "}
          {isScaled ? "" : `${articleFor(String(nextGrade.grade))} `}
          {nextGrade.grade}
          {nextGrade.label && ` — ${nextGrade.label}`}
        </p>
      )}
      {tierCeiling && <p style={QUIET}>This tier is graded up to {tierCeiling}.</p>}
      {note && <p style={QUIET}>{note}</p>}
    </div>
  );
}
