import { useEffect, useRef, useState } from "react";
import { Arrived } from "../../../core/access/Arrived.tsx";
import { isDoubleTap } from "../../../core/access/doubleTap.ts";
import { MessageBox } from "../../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { COLORS, INK, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { recognitionMaker } from "../../../core/media/speech.ts";
import { type Earned, postDone } from "../../../core/progress.ts";
import { forgetResume } from "../../../core/resume.ts";
import { AtHand } from "../AtHand.tsx";
import { PassageText } from "../PassageText.tsx";
import type { LibraryStory, ReadAloudResult } from "../readingRecords.ts";
import { AloudScore } from "./AloudScore.tsx";
import { type ReadingScore, scoreReading } from "./heardWords.ts";
import { listenToReading } from "./listening.ts";

interface Reading {
  startedAt: number;
  heard: string[];
  stop: () => void;
}

const LEFT = "I stopped listening because you went away. Start again when you are ready.";

/** One passage: read to the device, then scored word by word. */
export function AloudPassage({ story, onClose }: { story: LibraryStory; onClose: () => void }) {
  const { id, title, text } = story;
  const reading = useRef<Reading | null>(null);
  const [isListening, setListening] = useState(false);
  const [done, setDone] = useState<{ score: ReadingScore; awarded: number } | null>(null);
  const [message, setMessage] = useState<string | null>(null);

  const stopListening = () => {
    const ended = reading.current;
    reading.current = null;
    ended?.stop();
    setListening(false);
    return ended;
  };

  useEffect(() => {
    const leave = () => {
      if (document.hidden && stopListening()) setMessage(LEFT);
    };
    document.addEventListener("visibilitychange", leave);
    return () => {
      document.removeEventListener("visibilitychange", leave);
      stopListening();
    };
  }, []);

  const start = () => {
    setMessage(null);
    if (!recognitionMaker()) {
      return setMessage("This device can't listen — try Chrome on a phone or laptop.");
    }
    const own: Reading = { startedAt: Date.now(), heard: [], stop: () => {} };
    reading.current = own;
    setListening(true);
    own.stop = listenToReading({
      onHeard: (heard) => {
        own.heard = heard;
      },
      onFailed: (failure) => {
        stopListening();
        setMessage(failure);
      },
    });
  };

  const finish = () => {
    const ended = stopListening();
    if (!ended) return;
    const seconds = Math.max(1, (Date.now() - ended.startedAt) / 1000);
    const score = scoreReading(text, ended.heard, seconds);
    const { accuracy, wpm, target } = score;
    const sent: ReadAloudResult = {
      passageId: id,
      wpm,
      accuracy,
      words: target.length,
      seconds: Math.round(seconds),
    };
    // The child sees their score at once; the Glowbits follow, unless it is another reading's by then.
    setDone({ score, awarded: 0 });
    forgetResume("readaloud");
    const show = (reply: Earned | null) => {
      const awarded = reply?.awarded ?? 0;
      setDone((shown) => (shown?.score === score ? { score, awarded } : shown));
    };
    postDone("/kid/read-aloud", sent, show)
      .then(show)
      .catch(() => {});
  };

  return (
    <ScreenFrame title={`🎤 ${title}`} theme="reading" back={onClose}>
      <Arrived answer={message}>
        <MessageBox message={message === null ? null : { text: message, failed: true }} />
      </Arrived>
      {done ? (
        <AloudScore {...done} onAgain={() => setDone(null)} onAnother={onClose} />
      ) : (
        <>
          <PassageText>{text}</PassageText>
          <AtHand>
            {isListening && (
              <p role="status" style={{ margin: "0 4px 8px", fontWeight: 700, color: INK.danger }}>
                ● Listening… read the passage above
              </p>
            )}
            <button
              type="button"
              // The second of two quick taps must not end what the first has begun.
              onClick={(press) => !isDoubleTap(press) && (isListening ? finish() : start())}
              style={{
                ...touchPrimaryButton(isListening ? COLORS.success : COLORS.primary),
                width: "100%",
              }}
            >
              {isListening ? "I've finished reading ✓" : "🎤 Start reading aloud"}
            </button>
          </AtHand>
        </>
      )}
    </ScreenFrame>
  );
}
