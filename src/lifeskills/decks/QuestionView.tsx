import { useState } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { GoOnButton } from "../../core/design/GoOnButton.tsx";
import { OptionGrid } from "../../core/design/OptionGrid.tsx";
import { CARD, COLORS, GHOST_BUTTON, TYPE_SCALE } from "../../core/design/tokens.ts";
import { explain, SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { speak } from "../../core/media/speech.ts";
import { shuffled } from "../../core/random.ts";
import type { PlayedCard, QuestionCard } from "./types.ts";

export function QuestionView({ card, nextLabel, onScore, onNext }: PlayedCard<QuestionCard>) {
  const { prompt, answer, why } = card;
  const [options] = useState(() => shuffled([answer, ...card.options]));
  const [chosen, setChosen] = useState<string | null>(null);

  const choose = (option: string) => {
    setChosen(option);
    onScore(option === answer);
    if (option === answer) celebrate();
    else if (why) explain(why);
  };

  return (
    <FreshPart label="Question" isHeard>
      <div style={{ ...CARD, marginBottom: 14 }}>
        <h2 style={{ ...TYPE_SCALE.heading, margin: "0 0 14px", fontSize: 18, lineHeight: 1.45 }}>
          {prompt}
        </h2>
        <button type="button" onClick={() => speak(prompt)} {...SAYS_ITSELF} style={GHOST_BUTTON}>
          🔊 Hear it
        </button>
      </div>
      <OptionGrid options={options} answer={answer} picked={chosen} onPick={choose} />
      {chosen !== null && (
        <Arrived>
          {why && (
            <p style={WHY}>
              <strong>Why:</strong> {why}
            </p>
          )}
          <GoOnButton color={COLORS.success} marginTop={14} onPress={onNext}>
            {nextLabel}
          </GoOnButton>
        </Arrived>
      )}
    </FreshPart>
  );
}

const WHY = {
  ...CARD,
  margin: "14px 0 0",
  padding: 16,
  borderLeft: `5px solid ${COLORS.teal}`,
  lineHeight: 1.55,
};
