import { useEffect } from "react";
import { useFreshStart } from "../../core/access/useFreshStart.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  INK,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { NarratedText, useNarration } from "../../core/media/narration.tsx";
import { speak } from "../../core/media/speech.ts";
import { finishActivity, type LearnCompletion } from "../../core/progress.ts";
import type { DecodableReader } from "./readers/readersOf.ts";

interface DecodableBookProps {
  book: DecodableReader;
  onBack: () => void;
}

/** One book: every word can be heard, and so can the whole story. */
export function DecodableBook({ book, onBack }: DecodableBookProps) {
  const { phase, title, text, focus } = book;
  const { wordAt, playing, tokens, build, narrate, stop } = useNarration();
  const start = useFreshStart<HTMLElement>();
  useEffect(() => {
    build(text);
  }, [text]);

  const close = () => {
    stop();
    onBack();
  };
  const finish = () => {
    celebrate();
    const done: LearnCompletion = { kind: "game" };
    // Not waited for: on a weak network the child would sit before a book they have read.
    finishActivity(done);
    close();
  };
  const hear = (word: string) => {
    stop();
    speak(word.replace(/[^\p{L}']/gu, ""), "en-GB", 0.85);
  };

  return (
    <ScreenFrame title={`📖 ${title}`} theme="language" back={close}>
      <article ref={start} tabIndex={-1} aria-label={title} style={CARD}>
        <div style={{ ...TYPE_SCALE.eyebrow, color: INK.muted, marginBottom: 12 }}>
          {`Phase ${phase} decodable book`}
        </div>
        <NarratedText
          tokens={tokens}
          wordAt={wordAt}
          text={text}
          onWord={(_, word) => hear(word)}
          style={{ fontSize: 24, fontWeight: 600, lineHeight: 1.9 }}
        />
        <p style={{ margin: "16px 0 0", fontSize: 13.5, color: INK.muted }}>
          {`Tap any word to hear it${playing ? " · follow the highlight ✨" : ""}. ${focus}`}
        </p>
      </article>
      <div style={{ display: "grid", gap: 10, marginTop: 14 }}>
        <button
          type="button"
          onClick={() => (playing ? stop() : narrate(text, "en-GB", 0.85))}
          style={{ ...GHOST_BUTTON, minHeight: 48 }}
        >
          {playing ? "⏸ Stop" : "🔊 Read it to me"}
        </button>
        <button type="button" onClick={finish} style={touchPrimaryButton(COLORS.success)}>
          ✓ I read it!
        </button>
      </div>
    </ScreenFrame>
  );
}
