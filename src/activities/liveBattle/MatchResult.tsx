import { themeFor } from "../../core/design/themes.ts";
import { COLORS, GHOST_BUTTON, INK, primaryButton, RADII } from "../../core/design/tokens.ts";
import { GameCard, HEADLINE, LINE, WIDE } from "../parts/GameCard.tsx";
import type { BattleClaim, BattleState } from "./types.ts";

const WIN = { emoji: "🏆", headline: "You win!", color: INK.success };
const LOSE = { emoji: "💪", headline: "So close! Good game.", color: INK.warning };
const DRAW = { emoji: "🤝", headline: "It's a draw!", color: INK.primary };

interface MatchResultProps {
  state: BattleState;
  claim: BattleClaim | null;
  onAgain: () => void;
  onDone: () => void;
}

/** How a match ended, and what it earned. */
export function MatchResult({ state, claim, onAgain, onDone }: MatchResultProps) {
  const { result, finalScores = [] } = state;
  const { emoji, headline, color } = result === "win" ? WIN : result === "lose" ? LOSE : DRAW;
  const awarded = claim?.awarded ?? 0;
  return (
    <GameCard label="Result" emoji={emoji}>
      <p role="status" style={{ ...HEADLINE, fontSize: 24, color }}>
        {headline}
      </p>
      <div style={{ display: "flex", gap: 10, margin: "14px 0" }}>
        {finalScores.map(({ name, score, correct }, i) => (
          <div
            key={i}
            style={{
              flex: 1,
              minWidth: 0,
              padding: "12px 8px",
              borderRadius: RADII.md,
              background: COLORS.surfaceHi,
              overflowWrap: "anywhere",
            }}
          >
            <b translate={false}>{name}</b>
            <div style={{ fontSize: 36, fontWeight: 900, lineHeight: 1.3 }}>{score}</div>
            <div style={{ color: INK.muted }}>{`${correct} correct`}</div>
          </div>
        ))}
      </div>
      <p aria-live="polite" style={{ ...LINE, fontWeight: 750 }}>
        {awarded > 0 && `+${awarded} Glowbits ⭐${claim?.win ? " (win bonus!)" : ""}`}
      </p>
      <button
        type="button"
        onClick={onAgain}
        style={{ ...primaryButton(themeFor("battle").accent), ...WIDE }}
      >
        Play again ⚔️
      </button>
      <button type="button" onClick={onDone} style={{ ...GHOST_BUTTON, ...WIDE }}>
        Done
      </button>
    </GameCard>
  );
}
