import { useFreshStart } from "../../../../core/access/useFreshStart.ts";
import { ScreenFrame } from "../../../../core/design/ScreenFrame.tsx";
import { GHOST_BUTTON, INK, primaryButton } from "../../../../core/design/tokens.ts";
import type { Practise, TestMode, TestReport } from "../types.ts";
import { signedMarks } from "../words.ts";
import { FixItPlan } from "./FixItPlan.tsx";
import { NegativeMarkingBreakdown } from "./NegativeMarkingBreakdown.tsx";
import { ReadinessCard } from "./ReadinessCard.tsx";
import { ResultBars } from "./ResultBars.tsx";
import { ResultCard } from "./ResultCard.tsx";
import { ReviewItem } from "./ReviewItem.tsx";
import { HEADING, REMARK } from "./reportStyles.ts";
import { WorldComparisonCard } from "./WorldComparisonCard.tsx";

/** With every solution in sight, a paper that went badly would be a very long page. */
const OPEN_AT_FIRST = 3;

interface TestReportViewProps {
  report: TestReport;
  mode: TestMode;
  readinessYear: number;
  practise: Practise;
  retake: () => void;
  done: () => void;
}

/** What a child sees once a paper is marked. */
export function TestReportView(props: TestReportViewProps) {
  const { report, mode, readinessYear, practise, retake, done } = props;
  const { perSection, remediation = [], global, perSkill, review } = report;
  const open = review.filter(({ correct }) => !correct).slice(0, OPEN_AT_FIRST);
  const isReadiness = mode === "readiness";
  const isCompared = !!(global?.standing.systems?.length || global?.ahead?.length);
  const start = useFreshStart<HTMLDivElement>();
  const button = { flex: 1, minHeight: 52 };
  return (
    <ScreenFrame
      theme={mode}
      title="📊 Test results"
      subtitle={report.label || "Marked and explained"}
      back={done}
    >
      <div ref={start} tabIndex={-1}>
        <ResultCard report={report} />
        <NegativeMarkingBreakdown report={report} />
        {remediation.length > 0 && <FixItPlan plan={remediation} practise={practise} />}
        {isReadiness && perSection && <ReadinessCard report={report} year={readinessYear} />}
        {isReadiness && global && isCompared && (
          <WorldComparisonCard global={global} practise={practise} />
        )}
        {!!perSection?.length && (
          <ResultBars
            title="By section"
            rows={perSection.map(({ section, marksEarned, marksTotal, deducted = 0 }) => ({
              id: section,
              name: section,
              value: (
                <>
                  {marksEarned}/{marksTotal} marks
                  {deducted < 0 && (
                    <span style={{ color: INK.danger }}> ({signedMarks(deducted)} guessed)</span>
                  )}
                </>
              ),
              part: marksEarned,
              total: marksTotal,
            }))}
          />
        )}
        <ResultBars
          title="By topic"
          rows={perSkill.map(({ skillId, label, correct, total }) => ({
            id: skillId,
            name: label,
            value: `${correct}/${total}`,
            part: correct,
            total,
          }))}
        />
        <div role="heading" aria-level={2} style={HEADING}>
          Review{" "}
          <span style={REMARK}>
            · stuck on one? Ask your tutor why — it talks you through it, not just the answer
          </span>
        </div>
        {review.map((entry, i) => (
          <ReviewItem
            key={entry.examQuestionId ?? i}
            entry={entry}
            pct={report.pct}
            isOpen={open.includes(entry)}
          />
        ))}
        <div style={{ display: "flex", gap: 10, marginTop: 20 }}>
          <button type="button" onClick={retake} style={{ ...GHOST_BUTTON, ...button }}>
            🔁 Retake this test
          </button>
          <button type="button" onClick={done} style={{ ...primaryButton(), ...button }}>
            Done
          </button>
        </div>
      </div>
    </ScreenFrame>
  );
}
