import { FreshPart } from "../../core/access/FreshPart.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import { speak } from "../../core/media/speech.ts";
import { QuestionView } from "./QuestionView.tsx";
import { ScenarioView } from "./ScenarioView.tsx";
import type { DeckCard, InfoCard, PlayedCard } from "./types.ts";

export function CardView({ card, ...play }: PlayedCard<DeckCard>) {
  if (card.type === "q") return <QuestionView card={card} {...play} />;
  if (card.type === "scenario") return <ScenarioView card={card} {...play} />;
  return <InfoView card={card} onNext={play.onNext} />;
}

function InfoView({ card, onNext }: { card: InfoCard; onNext: () => void }) {
  return (
    <FreshPart label="To read" isHeard>
      <div style={{ ...CARD, marginBottom: 14 }}>
        <h2 style={{ ...TYPE_SCALE.title, margin: "0 0 10px" }}>💡 {card.title}</h2>
        <p style={{ margin: "0 0 16px", fontSize: 17, lineHeight: 1.6 }}>{card.body}</p>
        <button
          type="button"
          onClick={() => speak(card.body)}
          {...SAYS_ITSELF}
          style={GHOST_BUTTON}
        >
          🔊 Read it
        </button>
      </div>
      <button
        type="button"
        onClick={onNext}
        style={{ ...touchPrimaryButton(COLORS.success), width: "100%" }}
      >
        Got it →
      </button>
    </FreshPart>
  );
}
