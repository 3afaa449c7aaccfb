import { COLORS, INK } from "../../core/design/tokens.ts";
import type { ExamTeach } from "../types.ts";
import { BOX, HEADING, LABEL } from "./solutionStyles.ts";

function Note({ label, children }: { label: string; children?: string }) {
  return (
    <div>
      <div style={{ ...LABEL, color: INK.muted }}>{label}</div>
      {children}
    </div>
  );
}

/** What an examiner looks for in this kind of question. */
export function ExamNotes({ exam }: { exam: ExamTeach }) {
  const { archetype, trap, check, marks, commandWord, earns } = exam;
  return (
    <div
      style={{
        ...BOX,
        display: "grid",
        gap: 10,
        background: COLORS.surfaceHi,
        border: `1px solid ${COLORS.border}`,
      }}
    >
      <h3 style={HEADING}>
        In the exam
        {marks ? ` · ${marks} ${marks === 1 ? "mark" : "marks"}` : ""}
        {commandWord ? ` · “${commandWord}”` : ""}
      </h3>
      <Note label="This kind of question">{archetype}</Note>
      <Note label="⚠ The trap">{trap}</Note>
      <Note label="✓ Two-second check">{check}</Note>
      {Array.isArray(earns) && earns.length > 0 && (
        <Note label="Where the marks go">{earns.map((item) => `· ${item}`).join("\n")}</Note>
      )}
    </div>
  );
}
