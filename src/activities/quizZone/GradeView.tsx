import { useFreshStart } from "../../core/access/useFreshStart.ts";
import { CARD, COLORS, INK, touchPrimaryButton } from "../../core/design/tokens.ts";
import type { QuizGrade } from "./types.ts";

interface GradeViewProps {
  grade: QuizGrade;
  back: () => void;
}

/** The score, and every question with its right answer. */
export function GradeView({ grade, back }: GradeViewProps) {
  const { score, total, awarded, review } = grade;
  const start = useFreshStart<HTMLDivElement>();
  return (
    <>
      <div ref={start} tabIndex={-1} style={{ ...CARD, marginBottom: 14, textAlign: "center" }}>
        <div style={{ color: INK.primary, fontSize: 44, fontWeight: 800, lineHeight: 1.2 }}>
          {score}/{total}
        </div>
        {awarded > 0 && (
          <div style={{ marginTop: 4, color: INK.warning, fontSize: 18, fontWeight: 750 }}>
            +{awarded} Glowbits ⭐
          </div>
        )}
      </div>
      {review.map(({ q, correct, answer, your }, i) => (
        <div
          key={i}
          style={{
            ...CARD,
            borderLeft: `5px solid ${correct ? COLORS.success : COLORS.danger}`,
            marginBottom: 10,
            padding: "14px 16px",
            lineHeight: 1.45,
          }}
        >
          <div style={{ marginBottom: 4, fontSize: 16, fontWeight: 650 }}>{q}</div>
          <div style={{ color: correct ? INK.success : INK.danger, fontSize: 15, fontWeight: 650 }}>
            {correct ? `✓ ${answer}` : `Your answer: ${your ?? "—"} · Correct: ${answer}`}
          </div>
        </div>
      ))}
      <button
        type="button"
        onClick={back}
        style={{ ...touchPrimaryButton(COLORS.success), width: "100%", minHeight: 50 }}
      >
        Back to quizzes →
      </button>
    </>
  );
}
