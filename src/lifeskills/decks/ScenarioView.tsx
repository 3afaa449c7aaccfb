import { useState } from "react";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { alpha } from "../../core/design/colour.ts";
import { GoOnButton } from "../../core/design/GoOnButton.tsx";
import { CARD, COLORS, GHOST_BUTTON, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import { audioFirstOn } from "../../core/media/audioFirst.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { speak } from "../../core/media/speech.ts";
import type { PlayedCard, ScenarioCard, ScenarioChoice } from "./types.ts";

export function ScenarioView({ card, nextLabel, onScore, onNext }: PlayedCard<ScenarioCard>) {
  const [at, setAt] = useState(0);
  const [ending, setEnding] = useState<ScenarioChoice | null>(null);
  const step = card.steps[at];

  const choose = (choice: ScenarioChoice) => {
    const { to, outcome, good = false } = choice;
    if (to !== undefined && card.steps[to]) {
      setAt(to);
      return;
    }
    setEnding(choice);
    onScore(good);
    if (good) celebrate();
    // Who cannot read yet hears every ending, as all that comes up.
    else if (outcome && !audioFirstOn()) speak(outcome);
  };

  return (
    <FreshPart key={ending ? "end" : at} label="Story" isHeard>
      <div style={{ ...CARD, marginBottom: 14, borderLeft: `5px solid ${COLORS.primary}` }}>
        <h2 style={{ ...TYPE_SCALE.title, margin: "0 0 10px" }}>🎬 {card.title}</h2>
        <p style={{ margin: 0, fontSize: 17, lineHeight: 1.6 }}>
          {ending ? ending.outcome : step?.text}
        </p>
      </div>
      {ending ? (
        <>
          <Verdict isGood={ending.good === true} />
          <GoOnButton color={COLORS.success} marginTop={14} onPress={onNext}>
            {nextLabel}
          </GoOnButton>
        </>
      ) : (
        <div style={{ display: "grid", gap: 10 }}>
          {step?.choices.map((choice) => (
            <button
              key={choice.label}
              type="button"
              onClick={() => choose(choice)}
              style={{
                ...GHOST_BUTTON,
                justifyContent: "flex-start",
                minHeight: 52,
                fontSize: 16,
                textAlign: "left",
              }}
            >
              {choice.label}
            </button>
          ))}
        </div>
      )}
    </FreshPart>
  );
}

function Verdict({ isGood }: { isGood: boolean }) {
  const hue = isGood ? COLORS.success : COLORS.warning;
  return (
    <p
      style={{
        margin: 0,
        padding: "12px 16px",
        border: `2px solid ${hue}`,
        borderRadius: RADII.md,
        background: alpha(hue, 0.12),
        fontWeight: 700,
      }}
    >
      {isGood ? "✅ Great choice!" : "💡 Something to think about"}
    </p>
  );
}
