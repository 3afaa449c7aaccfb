import { useEffect, useRef, useState } from "react";
import { isDoubleTap } from "../../core/access/doubleTap.ts";
import { useFreshStart } from "../../core/access/useFreshStart.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../core/design/themes.ts";
import {
  CARD,
  COLORS,
  HAIRLINE_STRONG,
  INK,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { SAYS_ITSELF } from "../../core/media/audioFirst.ts";
import { SaidFirst } from "../../core/media/SaidFirst.tsx";
import { type Earned, postDone } from "../../core/progress.ts";
import { useBusy } from "../../core/useBusy.ts";
import type { FlashDeck } from "./types.ts";

interface DeckViewProps {
  deck: FlashDeck;
  back: () => void;
  /** Null while it waits on the device; nothing when the back-end did not count it. */
  onFinished: (reply?: Earned | null) => void;
}

/** One deck, card after card. */
export function DeckView({ deck, back, onFinished }: DeckViewProps) {
  const { id, title, cards } = deck;
  const [position, setPosition] = useState(0);
  const [isTurned, setTurned] = useState(false);
  const [busy, run] = useBusy();
  const start = useFreshStart<HTMLButtonElement>();
  const card = cards[position];
  const side = (isTurned ? card?.back : card?.front) ?? "";
  const isLast = position >= cards.length - 1;

  const shown = useRef(true);
  useEffect(() => {
    shown.current = true;
    return () => {
      shown.current = false;
    };
  }, []);

  const finish = async () => {
    const path = `/kid/decks/${encodeURIComponent(id)}/complete`;
    const reply = await postDone<Earned>(path, {}).catch(() => undefined);
    // Whoever went back in the meantime may have another deck open by now.
    if (shown.current) onFinished(reply);
  };
  const next = () => {
    setPosition(position + 1);
    setTurned(false);
  };

  return (
    <ScreenFrame title={`🔤 ${title}`} theme="practice" back={back}>
      <div style={PLACE}>
        <span>
          Card {position + 1} of {cards.length}
        </span>
        <SaidFirst texts={[side]} turn={position} />
      </div>
      <button
        ref={start}
        type="button"
        {...SAYS_ITSELF}
        onClick={(press) => {
          if (!isDoubleTap(press)) setTurned(!isTurned);
        }}
        style={{
          ...CARD,
          display: "flex",
          flexDirection: "column",
          alignItems: "center",
          justifyContent: "center",
          gap: 14,
          width: "100%",
          minHeight: 240,
          marginBottom: 16,
          border: `1px solid ${HAIRLINE_STRONG}`,
          background: isTurned ? themeFor("practice").wash : CARD.background,
          color: COLORS.text,
          cursor: "pointer",
        }}
      >
        {/* Read out when the card is turned, and when the next one comes. */}
        <span
          aria-live="polite"
          style={{ fontSize: 28, fontWeight: 800, lineHeight: 1.3, overflowWrap: "anywhere" }}
        >
          {side}
        </span>
        <span style={{ color: INK.muted, fontSize: 14 }}>
          {isTurned ? "answer — tap to flip back" : "tap to reveal"}
        </span>
      </button>
      <button
        type="button"
        aria-busy={busy}
        onClick={(press) => {
          // The button that ends the deck stands where "Next card" stood.
          if (isDoubleTap(press)) return;
          if (isLast) run(finish);
          else next();
        }}
        style={{
          ...touchPrimaryButton(themeFor("practice").accent),
          width: "100%",
          minHeight: 50,
          opacity: busy ? 0.6 : 1,
        }}
      >
        {isLast ? "Finish (+8⭐)" : "Next card →"}
      </button>
    </ScreenFrame>
  );
}

const PLACE = {
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  margin: "0 2px 10px",
  color: INK.muted,
  fontSize: 14,
} as const;
