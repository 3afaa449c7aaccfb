import { FreshPart } from "../../core/access/FreshPart.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  INK,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import type { DebateQuizResult } from "./debateRecords.ts";

interface DebateResultProps {
  result: DebateQuizResult;
  onAnother: () => void;
  back: () => void;
}

export function DebateResult({ result, onAnother, back }: DebateResultProps) {
  const { right, total, points, requested, rubric, items } = result;
  return (
    <FreshPart label="Result">
      <section style={{ ...CARD, marginBottom: 12, textAlign: "center", lineHeight: 1.5 }}>
        <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.title, margin: 0 }}>
          {`${right} of ${total} facts right · +${points} points`}
        </div>
        <p style={{ margin: "8px 0 0" }}>
          {`${rubric.band} in the debate (${rubric.total} of ${rubric.max}).`}
          {points < requested && " Your daily points limit trimmed the award."}
        </p>
      </section>
      {items.map(({ ok, q, given, answer, why }) => (
        <div key={q} style={{ ...ITEM, background: edged(ok ? COLORS.success : COLORS.danger) }}>
          <b>{`${ok ? "✅" : "❌"} ${q}`}</b>
          {!ok && (
            <div>
              You said <b translate={false}>{given || "nothing"}</b>; the answer is <b>{answer}</b>.
            </div>
          )}
          <div style={{ color: INK.muted }}>{why}</div>
        </div>
      ))}
      <div style={{ display: "flex", flexWrap: "wrap", gap: 10, marginTop: 14 }}>
        <button
          type="button"
          onClick={onAnother}
          style={{ ...touchPrimaryButton(), flex: "1 1 220px" }}
        >
          Debate another motion
        </button>
        <button type="button" onClick={back} style={{ ...GHOST_BUTTON, flex: "1 1 100px" }}>
          Back
        </button>
      </div>
    </FreshPart>
  );
}

const edged = (color: string) =>
  `linear-gradient(90deg, ${color} 6px, ${COLORS.surface} 6px) border-box`;

const ITEM = {
  ...CARD,
  marginBottom: 10,
  padding: "12px 14px 12px 20px",
  lineHeight: 1.5,
} as const;
