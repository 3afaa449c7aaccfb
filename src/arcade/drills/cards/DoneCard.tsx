import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { CARD, INK, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { Heard } from "../../../core/media/Heard.tsx";
import type { Cards, Result } from "../types.ts";

/** A game as it ended: a new level changes neither its verdict nor its target. */
export interface Ended extends Result {
  success: boolean;
  target: number;
  rounds?: number;
}

function Score({ drill, ended }: { drill: Cards; ended: Ended }) {
  const { score, rounds, headline } = ended;
  if (headline) return <>{headline}</>;
  const { scoreStyle = "plain" } = drill;
  if (scoreStyle === "plain") return <>{score}</>;
  if (scoreStyle === "inline") return <>{`${score}/${rounds}`}</>;
  return (
    <>
      {score}
      <span style={{ fontSize: 22, color: INK.muted }}>
        {scoreStyle === "small" ? ` / ${rounds}` : `/${rounds}`}
      </span>
    </>
  );
}

interface DoneCardProps {
  drill: Cards;
  ended: Ended;
  /** Missing until the back-end has given it. */
  newLevel?: number;
  onAgain: () => void;
}

export function DoneCard({ drill, ended, newLevel, onAgain }: DoneCardProps) {
  const { success, target, line } = ended;
  const { unitWord = "correct", failLine = "So close — try again to level up!" } = drill;
  const start = useFreshStart<HTMLElement>();
  return (
    <section ref={start} tabIndex={-1} style={{ ...CARD, textAlign: "center" }}>
      <Heard>
        <div aria-hidden="true" style={{ fontSize: 52 }}>
          {success ? "🏆" : "🔁"}
        </div>
        <div role="status">
          <div style={{ fontSize: 40, fontWeight: 900, color: INK.primary }}>
            <Score drill={drill} ended={ended} />
          </div>
          <div style={{ fontSize: 14, color: INK.muted }}>
            {line ?? `${unitWord} · target ${target}`}
          </div>
          <p
            style={{
              margin: "12px 0 16px",
              fontWeight: 700,
              color: success ? INK.success : INK.muted,
            }}
          >
            {success ? `Levelled up!${newLevel ? ` → Level ${newLevel}` : ""}` : failLine}
          </p>
        </div>
        <button type="button" onClick={onAgain} style={{ ...touchPrimaryButton(), width: "100%" }}>
          Play again ↻
        </button>
      </Heard>
    </section>
  );
}
