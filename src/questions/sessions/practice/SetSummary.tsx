import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { CARD, COLORS, GHOST_BUTTON, primaryButton } from "../../../core/design/tokens.ts";
import { type Practice, praiseFor } from "./session.ts";

interface SetSummaryProps {
  practice: Practice;
  onNewSet: () => void;
  onDone: () => void;
}

/** Never broken over two lines. */
const WHOLE = { whiteSpace: "nowrap" } as const;

/** What the child sees after the last question of a set. */
export function SetSummary({ practice, onNewSet, onDone }: SetSummaryProps) {
  const { correct, answered, earned, score } = practice;
  const { emoji, words } = praiseFor(practice);
  const start = useFreshStart<HTMLElement>();
  const wide = { width: "100%", minHeight: 52 };
  return (
    <section
      ref={start}
      tabIndex={-1}
      aria-label="Your set"
      style={{ ...CARD, padding: 24, textAlign: "center", textWrap: "balance" }}
    >
      <div aria-hidden="true" style={{ fontSize: 64, lineHeight: 1.2 }}>
        {emoji}
      </div>
      <h2 style={{ margin: "8px 0 4px", fontSize: 26 }}>
        {correct}/{answered} correct
      </h2>
      <p style={{ margin: 0, fontSize: 15, fontWeight: 600 }}>
        <span style={WHOLE}>You earned ⭐ {earned} this set</span>
        {score !== null && (
          <>
            {" · "}
            <span style={WHOLE}>DezurOzuzu {Math.round(score)}</span>
          </>
        )}
      </p>
      <p style={{ margin: "14px 0 22px", fontSize: 16 }}>{words}</p>
      <div style={{ display: "grid", gap: 10 }}>
        <button
          type="button"
          onClick={onNewSet}
          style={{ ...primaryButton(COLORS.success), ...wide }}
        >
          Keep going — new set →
        </button>
        <button type="button" onClick={onDone} style={{ ...GHOST_BUTTON, ...wide }}>
          Done for now
        </button>
      </div>
    </section>
  );
}
