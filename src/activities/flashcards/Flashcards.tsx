import { useState } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { apiRequest, errorText } from "../../core/api.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { type Message, MessageBox } from "../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, softGround } from "../../core/design/tokens.ts";
import type { Earned } from "../../core/progress.ts";
import { useBusy } from "../../core/useBusy.ts";
import { praise } from "../parts/praise.ts";
import { useList } from "../parts/useList.ts";
import { DeckButton } from "./DeckButton.tsx";
import { DeckView } from "./DeckView.tsx";
import type { DeckEntry, FlashDeck } from "./types.ts";

/** The decks that a parent or a teacher has made. */
export function Flashcards({ back }: { back: () => void }) {
  const [message, setMessage] = useState<Message | null>(null);
  const [decks, reload, retry] = useList<DeckEntry>("/kid/decks", setMessage);
  const [deck, setDeck] = useState<FlashDeck | null>(null);
  const [busy, run] = useBusy();

  const open = async (id: DeckEntry["id"]) => {
    try {
      setDeck(await apiRequest<FlashDeck>("GET", `/kid/decks/${encodeURIComponent(id)}`));
      // It told of another deck.
      setMessage(null);
    } catch (failure) {
      setMessage({ text: errorText(failure), failed: true });
    }
  };

  if (deck) {
    const finished = (reply?: Earned | null) => {
      const text = "Deck complete!";
      // A deck pays once a day: who learns it again is not told of nothing.
      const isPaid = !reply || reply.awarded;
      setMessage(reply === undefined ? null : { text: isPaid ? praise(text, reply) : text });
      setDeck(null);
      reload();
    };
    return <DeckView deck={deck} back={() => setDeck(null)} onFinished={finished} />;
  }
  if (!decks) {
    return (
      <ScreenFrame title="🔤 Flashcards" theme="practice" back={back}>
        <LoadState error={message?.text ?? null} onRetry={retry} />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame title="🔤 Flashcards" theme="practice" back={back}>
      <Arrived answer={message}>
        <MessageBox message={message} />
      </Arrived>
      {decks.length === 0 && (
        <div style={CARD}>No decks yet — a parent or teacher can create one for you.</div>
      )}
      <div aria-busy={busy} style={{ display: "grid", gap: 10, opacity: busy ? 0.6 : 1 }}>
        {decks.map((entry, i) => (
          <DeckButton
            key={entry.id}
            deck={entry}
            ground={softGround(i)}
            onOpen={() => run(() => open(entry.id))}
          />
        ))}
      </div>
    </ScreenFrame>
  );
}
