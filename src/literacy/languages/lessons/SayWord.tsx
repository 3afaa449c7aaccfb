import { useEffect, useState } from "react";
import { Arrived } from "../../../core/access/Arrived.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  INK,
  touchPrimaryButton,
} from "../../../core/design/tokens.ts";
import { type Heard, listenOnce, stopSpeaking } from "../../../core/media/speech.ts";
import { isSaidRight } from "./answers.ts";
import type { AskedWord } from "./askedWord.ts";
import { ASKED } from "./lessonStyles.ts";
import { NextButton } from "./NextButton.tsx";

/** Reads and hears the target and says it. A word that the device cannot make out holds nobody up. */
export function SayWord({ code, language, pairs, at, say, onNext }: AskedWord) {
  const [english, target] = pairs[at]!;
  const [result, setResult] = useState<Heard | "listening" | null>(null);
  const [leaving] = useState(() => new AbortController());
  useEffect(() => () => leaving.abort(), []);

  const listen = async () => {
    // The device would hear itself.
    stopSpeaking();
    setResult("listening");
    const heard = await listenOnce(language.locale, leaving.signal);
    if (!leaving.signal.aborted) setResult(heard);
  };
  const heard = result === "listening" ? null : result;
  const isRight = !!heard && "text" in heard && isSaidRight(heard.text, english, target);

  return (
    <>
      <div style={{ ...CARD, textAlign: "center" }}>
        Say this in {language.name}:
        <p lang={code} style={ASKED}>
          {target}
        </p>
        <p style={{ margin: "4px 0 14px", color: INK.muted }}>({english})</p>
        <button type="button" onClick={say} style={GHOST_BUTTON}>
          🔊 Hear it
        </button>
      </div>
      <button
        type="button"
        onClick={listen}
        style={{ ...touchPrimaryButton(COLORS.teal), width: "100%", marginTop: 14 }}
      >
        {result === "listening" ? "🎤 Listening…" : "🎤 Tap & speak"}
      </button>
      <Arrived answer={heard}>
        <div role="status" style={{ marginTop: 14, textAlign: "center", lineHeight: 1.5 }}>
          {heard && <Result heard={heard} isRight={isRight} />}
        </div>
      </Arrived>
      {heard && ("error" in heard || isRight) && (
        <NextButton
          isLast={at + 1 === pairs.length}
          isRight={isRight}
          onNext={() => onNext(isRight)}
          words="Next word →"
        />
      )}
    </>
  );
}

function Result({ heard, isRight }: { heard: Heard; isRight: boolean }) {
  if ("error" in heard) {
    return (
      <>
        {heard.error === "unsupported"
          ? "🎤 Speaking practice needs Chrome (phone or computer) with a microphone."
          : "Didn't catch that — tap and try again."}
      </>
    );
  }
  return (
    <>
      <b style={{ color: isRight ? INK.success : INK.danger, fontSize: 18 }}>
        {isRight ? "✅ Great pronunciation!" : "🤏 Close — try again!"}
      </b>
      <br />
      {`I heard: "${heard.text}"`}
    </>
  );
}
