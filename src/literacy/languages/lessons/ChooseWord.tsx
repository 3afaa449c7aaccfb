import { useEffect, useState } from "react";
import { OptionGrid } from "../../../core/design/OptionGrid.tsx";
import { CARD, GHOST_BUTTON } from "../../../core/design/tokens.ts";
import type { AskedWord } from "./askedWord.ts";
import { ASKED } from "./lessonStyles.ts";
import { NextButton } from "./NextButton.tsx";
import { type OptionSide, wordOptions } from "./wordOptions.ts";

/** The voice comes when the child has seen the question. */
const FIRST_VOICE_MS = 300;
const NEXT_VOICE_MS = 200;

/** Reads the English and picks the target; or hears the target and picks the English. */
export function ChooseWord(props: AskedWord & { options: OptionSide }) {
  const { code, pairs, at, options: side, say, report, onNext } = props;
  const [english, target] = pairs[at]!;
  const isHeard = side === "english";
  const answer = isHeard ? english : target;
  const [options] = useState(() => wordOptions(pairs, at, side));
  const [picked, setPicked] = useState<string | null>(null);

  useEffect(() => {
    if (!isHeard) return undefined;
    const voice = setTimeout(say, at === 0 ? FIRST_VOICE_MS : NEXT_VOICE_MS);
    return () => clearTimeout(voice);
  }, []);

  const pick = (option: string) => {
    setPicked(option);
    report(option === answer);
    if (!isHeard) say();
  };

  return (
    <>
      <div style={{ ...CARD, marginBottom: 14, textAlign: "center" }}>
        {isHeard ? (
          <>
            <p style={{ margin: "0 0 12px" }}>Listen — what does it mean?</p>
            <button type="button" onClick={say} style={GHOST_BUTTON}>
              🔊 Play again
            </button>
            {!("speechSynthesis" in globalThis) && (
              <p style={{ margin: "12px 0 0" }}>
                This device can't speak. Read it instead: <b lang={code}>{target}</b>
              </p>
            )}
          </>
        ) : (
          <>
            How do you say…
            <p style={ASKED}>{english}</p>
          </>
        )}
      </div>
      <div lang={isHeard ? undefined : code}>
        <OptionGrid options={options} answer={answer} picked={picked} onPick={pick} />
      </div>
      {picked !== null && (
        <NextButton
          isLast={at + 1 === pairs.length}
          isRight={picked === answer}
          onNext={() => onNext(picked === answer)}
        />
      )}
    </>
  );
}
