import { useLayoutEffect, useMemo, useState } from "react";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK } from "../../core/design/tokens.ts";
import { stopSpeaking } from "../../core/media/speech.ts";
import { finishActivity, type LearnCompletion } from "../../core/progress.ts";
import { CardView } from "./CardView.tsx";
import { dealRound } from "./dealRound.ts";
import { RoundEnd } from "./RoundEnd.tsx";
import type { DeckCard } from "./types.ts";

export interface DeckScreenProps {
  back: () => void;
  year?: number | null;
}

interface LifeSkillsDeckProps extends DeckScreenProps {
  title: string;
  /** The same list at every draw: another one is dealt anew. */
  deck: DeckCard[];
  pointsKind?: string;
  /** How many questions and scenarios a round has at most. */
  roundSize?: number;
  intro?: string;
  theme?: string;
}

const START = { position: 0, right: 0, answered: 0 };

/** Plays a short round of a deck, card by card. */
export function LifeSkillsDeck(props: LifeSkillsDeckProps) {
  const { back, year, title, deck, pointsKind = "game", roundSize = 10, intro } = props;
  const round = useMemo(() => dealRound(deck, year, roundSize), [deck, year]);
  const [kept, setKept] = useState({ ...START, round });
  // A new round begins at its first card, whatever was kept of the old one.
  const play = kept.round === round ? kept : { ...START, round };
  const card = round[play.position];
  // At once, before the next card is read out.
  useLayoutEffect(() => stopSpeaking, [card]);

  const score = (isRight: boolean) =>
    setKept({ ...play, answered: play.answered + 1, right: play.right + (isRight ? 1 : 0) });
  const next = () => {
    const position = play.position + 1;
    setKept({ ...play, position });
    if (position < round.length) return;
    const done: LearnCompletion = { kind: pointsKind };
    finishActivity(done);
  };

  return (
    <ScreenFrame
      title={title}
      theme={props.theme ?? "life"}
      back={back}
      right={card && <strong>{`${play.position + 1}/${round.length}`}</strong>}
    >
      {round.length === 0 && (
        <p style={{ ...CARD, textAlign: "center" }}>Coming soon for this year group.</p>
      )}
      {card && intro && play.position === 0 && (
        <p style={{ margin: "0 0 12px", textAlign: "center", fontSize: 14, color: INK.muted }}>
          {intro}
        </p>
      )}
      {card && (
        <CardView
          key={`${play.position} ${"title" in card ? card.title : card.prompt}`}
          card={card}
          nextLabel={play.position + 1 < round.length ? "Next →" : "Finish 🏁"}
          onScore={score}
          onNext={next}
        />
      )}
      {round.length > 0 && !card && (
        <RoundEnd {...play} onAgain={() => setKept({ ...START, round })} />
      )}
    </ScreenFrame>
  );
}
