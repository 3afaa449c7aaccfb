import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { CARD, COLORS, INK, touchPrimaryButton } from "../../../core/design/tokens.ts";
import type { LibraryGrade, QuizReview } from "../readingRecords.ts";

interface PassageResultProps {
  result: LibraryGrade;
  onClose: () => void;
}

/** What came of a quiz, question by question. */
export function PassageResult({ result, onClose }: PassageResultProps) {
  const { score, total, awarded = 0, badge, review } = result;
  return (
    <FreshPart label="Result">
      <div style={{ ...CARD, marginBottom: 12, textAlign: "center" }}>
        <div style={{ fontSize: 40, fontWeight: 800, lineHeight: 1.1 }}>{`${score}/${total}`}</div>
        <div style={{ color: INK.muted }}>comprehension</div>
        {awarded > 0 && <p style={GAIN}>{`+${awarded} Glowbits ⭐`}</p>}
        {badge && <p style={GAIN}>{`${badge.emoji ?? "🏅"} Badge earned: ${badge.name}!`}</p>}
      </div>
      {review.map((one) => (
        <ReviewCard key={one.q} review={one} />
      ))}
      <button
        type="button"
        onClick={onClose}
        style={{ ...touchPrimaryButton(), width: "100%", marginTop: 6 }}
      >
        Back to library →
      </button>
    </FreshPart>
  );
}

function ReviewCard({ review: { q, correct, answer, your } }: { review: QuizReview }) {
  const edge = correct ? COLORS.success : COLORS.danger;
  return (
    <div
      style={{
        ...CARD,
        marginBottom: 10,
        padding: "12px 14px 12px 20px",
        background: `linear-gradient(90deg, ${edge} 6px, ${COLORS.surface} 6px) border-box`,
        lineHeight: 1.45,
      }}
    >
      <div style={{ marginBottom: 4, fontWeight: 700 }}>{q}</div>
      <div style={{ color: INK.success }}>
        {!correct && (
          <span
            translate={false}
            style={{ color: INK.danger }}
          >{`Your answer: ${your ?? "—"} · `}</span>
        )}
        {correct ? `✓ ${answer}` : `Correct: ${answer}`}
      </div>
    </div>
  );
}

const GAIN = { margin: "10px 0 0", fontSize: 18, fontWeight: 750 } as const;
