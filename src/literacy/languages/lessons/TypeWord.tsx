import { type FormEvent, useLayoutEffect, useRef, useState } from "react";
import { CARD, INPUT, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { answeredLook } from "../answeredLook.ts";
import { typedText, UNAIDED } from "../unaided.ts";
import { isTypedRight } from "./answers.ts";
import type { AskedWord } from "./askedWord.ts";
import { ASKED } from "./lessonStyles.ts";
import { NextButton } from "./NextButton.tsx";
import { Verdict } from "./Verdict.tsx";

/** Reads the English and types the target. */
export function TypeWord({ code, language, pairs, at, report, onNext }: AskedWord) {
  const [english, target] = pairs[at]!;
  const [typed, setTyped] = useState("");
  const [isRight, setRight] = useState<boolean | null>(null);
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
    field.current?.focus({ preventScroll: true });
  }, []);

  const isBlank = typed.trim() === "";
  const check = (event: FormEvent) => {
    event.preventDefault();
    if (isBlank || isRight !== null) return;
    const right = isTypedRight(typed, target);
    setRight(right);
    report(right);
  };

  return (
    <>
      <form onSubmit={check} style={{ ...CARD, textAlign: "center" }}>
        Type this in {language.name}:<p style={ASKED}>{english}</p>
        <input
          {...UNAIDED}
          ref={field}
          lang={code}
          aria-label={`In ${language.name}`}
          value={typed}
          onInput={(event) => setTyped(typedText(event))}
          disabled={isRight !== null}
          placeholder="Type here…"
          enterKeyHint="done"
          style={{ ...FIELD, ...answeredLook(isRight) }}
        />
        {isRight === null && (
          <button
            type="submit"
            disabled={isBlank}
            style={{
              ...touchPrimaryButton(),
              width: "100%",
              marginTop: 12,
              opacity: isBlank ? 0.5 : 1,
            }}
          >
            Check ✓
          </button>
        )}
      </form>
      <Verdict isRight={isRight} praise="✅ Correct!" code={code} target={target} />
      {isRight !== null && (
        <NextButton
          isLast={at + 1 === pairs.length}
          isRight={isRight}
          onNext={() => onNext(isRight)}
        />
      )}
    </>
  );
}

const FIELD = {
  ...INPUT,
  minHeight: 52,
  marginTop: 16,
  textAlign: "center",
  fontSize: 20,
} as const;
