import { type CSSProperties, type ReactNode, useState } from "react";
import { useFreshStart } from "../../core/access/useFreshStart.ts";
import { alpha } from "../../core/design/colour.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  INK,
  RADII,
  TYPE_SCALE,
  textInk,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { translate } from "../../core/language.ts";
import { percentOf } from "../../core/numbers.ts";
import type { Go } from "../../core/screens.ts";
import { recordReview } from "../../core/srs.ts";
import { counted } from "../../core/text.ts";
import { TEACH_CARDS_DECK } from "../teachCards/teachCards.ts";
import { type OpenDeck, queueOf } from "./deck.ts";
import { RuleCardFace } from "./RuleCardFace.tsx";
import { RuleSummary } from "./RuleSummary.tsx";

interface DeckViewProps {
  opened: OpenDeck;
  go?: Go;
  /** Back to the topics. */
  close: () => void;
}

/** A topic's cards one after the other, then its rule in one piece. */
export function DeckView({ opened, go, close }: DeckViewProps) {
  const { deck, stats, levels } = opened;
  const [queue, setQueue] = useState(opened.queue);
  const [position, setPosition] = useState(0);
  const [revealed, setRevealed] = useState(false);
  const { accent } = themeFor("practice");
  const card = queue[position];

  const showCard = (next: number) => {
    setPosition(next);
    setRevealed(false);
  };
  const answer = (known: boolean) => {
    if (card) recordReview(TEACH_CARDS_DECK, card.id, known);
    showCard(position + 1);
  };
  const again = () => {
    setQueue(queueOf(deck, levels));
    showCard(0);
  };

  let view: ReactNode;
  if (queue.length === 0) {
    view = (
      <NoCards hasExamples={deck.totalExamples > 0} go={deck.id ? go : undefined} close={close} />
    );
  } else if (card) {
    view = (
      <>
        <DeckLine part={percentOf(position, queue.length)} stats={stats} ink={textInk(accent)} />
        <CardPlace key={position}>
          <RuleCardFace
            card={card}
            revealed={revealed}
            onReveal={() => setRevealed(true)}
            accent={accent}
            count={`${position + 1}/${queue.length}`}
          />
        </CardPlace>
        <div style={BUTTONS}>
          {revealed ? (
            <>
              <button type="button" onClick={() => answer(false)} style={MISSED}>
                🔁 Show me again
              </button>
              <button type="button" onClick={() => answer(true)} style={KNOWN}>
                ✅ I knew it
              </button>
            </>
          ) : (
            <button
              type="button"
              onClick={() => setRevealed(true)}
              style={{ ...touchPrimaryButton(accent), flex: 1 }}
            >
              {translate("check")}
            </button>
          )}
        </div>
        <p style={{ margin: "14px 2px", fontSize: 12.5, lineHeight: 1.5, color: INK.muted }}>
          Every card on this deck is generated from this topic's own stated rule and worked steps —
          the same ones your questions are built from.
        </p>
      </>
    );
  } else {
    view = (
      <>
        <div role="status" style={{ ...CARD, textAlign: "center" }}>
          <Picture>🎉</Picture>
          <Title>{`Deck finished — ${counted(queue.length, "card")}`}</Title>
          <div style={{ lineHeight: 1.5 }}>
            {`✅ ${stats.mastered} known · 🔁 ${stats.due} to review · ✨ ${stats.fresh} new`}
          </div>
          {levels && (
            <div style={{ marginTop: 4, fontSize: 13, color: INK.muted }}>
              Ordered by what you are still working on
            </div>
          )}
        </div>
        <RuleSummary summary={deck.summary} accent={accent} />
        <div style={BUTTONS}>
          <button type="button" onClick={again} style={{ ...touchPrimaryButton(accent), flex: 1 }}>
            🔁 Go again
          </button>
          <button type="button" onClick={close} style={{ ...GHOST_BUTTON, flex: 1 }}>
            ← Another topic
          </button>
        </div>
      </>
    );
  }
  return (
    <ScreenFrame
      title="🃏 Rule Cards"
      subtitle={deck.topic || deck.title || ""}
      theme="practice"
      back={close}
      maxWidth={720}
    >
      {view}
    </ScreenFrame>
  );
}

interface DeckLineProps {
  /** How much of the deck is done, in percent. */
  part: number;
  stats: OpenDeck["stats"];
  ink: string;
}

function DeckLine({ part, stats, ink }: DeckLineProps) {
  return (
    <div style={{ display: "flex", alignItems: "center", gap: 12, marginBottom: 12 }}>
      <div aria-hidden="true" style={{ ...TRACK, background: alpha(ink, 0.12) }}>
        <div
          style={{
            width: `${part}%`,
            height: "100%",
            borderRadius: RADII.pill,
            background: ink,
            transition: "width 0.3s ease",
          }}
        />
      </div>
      <span style={{ ...TYPE_SCALE.num, fontSize: 13, color: INK.muted }}>
        {`✅ ${stats.mastered} · 🔁 ${stats.due} · ✨ ${stats.fresh}`}
      </span>
    </div>
  );
}

/** Where a new card starts: the answer of the one before may have been long. */
function CardPlace({ children }: { children: ReactNode }) {
  const start = useFreshStart<HTMLDivElement>();
  return (
    <div ref={start} tabIndex={-1}>
      {children}
    </div>
  );
}

interface NoCardsProps {
  hasExamples: boolean;
  go?: Go;
  close: () => void;
}

function NoCards({ hasExamples, go, close }: NoCardsProps) {
  return (
    <div style={{ ...CARD, textAlign: "center" }}>
      <Picture>🗂️</Picture>
      <Title>No cards for this topic yet</Title>
      <p style={{ margin: "0 0 16px", lineHeight: 1.55, color: INK.muted }}>
        Cards are generated from a topic's stated rule and worked method — they are never written by
        hand, so a topic that hasn't had its rule written down yet gets no cards rather than made-up
        ones.
        {hasExamples && " Its lesson still teaches it with worked examples."}
      </p>
      <div style={BUTTONS}>
        {go && featureOn("learn") && (
          <button
            type="button"
            onClick={() => go("learn")}
            style={{ ...touchPrimaryButton(), flex: "1 1 auto" }}
          >
            {`🎬 ${translate("learn_topic")} →`}
          </button>
        )}
        <button type="button" onClick={close} style={{ ...GHOST_BUTTON, flex: "1 1 auto" }}>
          ← Pick another topic
        </button>
      </div>
    </div>
  );
}

function Picture({ children }: { children: string }) {
  return (
    <div aria-hidden="true" style={{ fontSize: 42, lineHeight: 1.25 }}>
      {children}
    </div>
  );
}

function Title({ children }: { children: string }) {
  return (
    <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.title, margin: "6px 0" }}>
      {children}
    </div>
  );
}

const TRACK: CSSProperties = { flex: 1, height: 8, borderRadius: RADII.pill };

const BUTTONS: CSSProperties = { display: "flex", flexWrap: "wrap", gap: 10, marginTop: 14 };

const KNOWN: CSSProperties = { ...touchPrimaryButton(COLORS.success), flex: "1 1 130px" };

const MISSED: CSSProperties = {
  ...GHOST_BUTTON,
  flex: "1 1 130px",
  borderColor: COLORS.danger,
  color: INK.danger,
};
