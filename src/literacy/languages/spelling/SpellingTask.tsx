import {
  type CSSProperties,
  type FormEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { Arrived } from "../../../core/access/Arrived.tsx";
import { isDoubleTap } from "../../../core/access/doubleTap.ts";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import type { SpellingWord } from "../../../core/dataFiles.ts";
import { PillToggle } from "../../../core/design/PillToggle.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  INK,
  INPUT,
  touchPrimaryButton,
} from "../../../core/design/tokens.ts";
import { speak, stopSpeaking } from "../../../core/media/speech.ts";
import { regionLocale } from "../../../core/region.ts";
import { answeredLook } from "../answeredLook.ts";
import { typedText, UNAIDED } from "../unaided.ts";
import { isSpeltRight, type SpellingMode } from "./spelling.ts";

interface SpellingTaskProps {
  item: SpellingWord;
  mode: SpellingMode;
  onMode: (mode: SpellingMode) => void;
  nextLabel: string;
  onRight: () => void;
  onNext: () => void;
}

/** One word, or its sentence, is heard, typed and checked. */
export function SpellingTask(props: SpellingTaskProps) {
  const { item, mode, onMode, nextLabel, onRight, onNext } = props;
  const [typed, setTyped] = useState("");
  const [verdict, setVerdict] = useState<"right" | "wrong" | null>(null);
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  const button = useRef<HTMLButtonElement>(null);

  const sayWord = () => speak(item.word, regionLocale(), 0.85);
  const saySentence = () => speak(item.sentence, regionLocale(), 0.9);
  const say = mode === "spell" ? sayWord : saySentence;
  useEffect(() => {
    say();
    return stopSpeaking;
  }, []);
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
    field.current?.focus({ preventScroll: true });
  }, []);
  useLayoutEffect(() => {
    // The field is closed now: the keyboard goes on here.
    if (verdict) button.current?.focus({ preventScroll: true });
  }, [verdict]);

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (verdict) return onNext();
    const isRight = isSpeltRight(mode, typed, item);
    setVerdict(isRight ? "right" : "wrong");
    if (isRight) onRight();
  };
  const isBlank = typed.trim() === "";
  const look = answeredLook(verdict && verdict === "right");
  const fieldProps = {
    ...UNAIDED,
    ref: field,
    value: typed,
    disabled: verdict !== null,
    onInput: (event: FormEvent<HTMLInputElement | HTMLTextAreaElement>) =>
      setTyped(typedText(event)),
  };

  return (
    <FreshPart label={mode === "spell" ? "Word" : "Sentence"} lang={regionLocale()}>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 8, marginBottom: 14 }}>
        <PillToggle on={mode === "spell"} onClick={() => onMode("spell")}>
          ✍️ Spell a word
        </PillToggle>
        <PillToggle on={mode === "dictation"} onClick={() => onMode("dictation")}>
          📝 Dictation
        </PillToggle>
      </div>
      <form onSubmit={submit} style={{ ...CARD, display: "grid", gap: 14 }}>
        <div style={{ display: "flex", flexWrap: "wrap", gap: 10 }}>
          <button
            type="button"
            onClick={say}
            style={{ ...touchPrimaryButton(COLORS.teal), ...HEAR }}
          >
            {mode === "spell" ? "🔊 Hear the word" : "🔊 Hear the sentence"}
          </button>
          {mode === "spell" && (
            <button type="button" onClick={saySentence} style={{ ...GHOST_BUTTON, ...HEAR }}>
              🗣️ In a sentence
            </button>
          )}
        </div>
        {mode === "spell" ? (
          <input
            {...fieldProps}
            aria-label="The word"
            placeholder="Type the word…"
            enterKeyHint="done"
            style={{ ...FIELD, fontSize: 22, ...look }}
          />
        ) : (
          <textarea
            {...fieldProps}
            aria-label="The sentence"
            placeholder="Type the whole sentence…"
            rows={2}
            style={{ ...FIELD, ...SENTENCE_FIELD, ...look }}
          />
        )}
        <Arrived answer={verdict}>
          <div role="status">
            {verdict && <Verdict item={item} mode={mode} verdict={verdict} />}
          </div>
          <button
            ref={button}
            type="submit"
            disabled={isBlank}
            onClick={(press) => {
              // The second tap would skip the verdict.
              if (isDoubleTap(press)) press.preventDefault();
            }}
            onKeyDown={(event) => {
              // So would the key that has sent the word and is still held down.
              if (event.repeat) event.preventDefault();
            }}
            style={{
              ...touchPrimaryButton(verdict === "right" ? COLORS.success : COLORS.primary),
              width: "100%",
              opacity: isBlank ? 0.5 : 1,
            }}
          >
            {verdict ? nextLabel : "Check"}
          </button>
        </Arrived>
      </form>
    </FreshPart>
  );
}

/** Side by side, or with big text one below the other. */
const HEAR: CSSProperties = { flex: "1 1 8.5em", padding: "10px 6px" };
const FIELD: CSSProperties = { ...INPUT, minHeight: 52, fontSize: 18 };
const SENTENCE_FIELD: CSSProperties = {
  resize: "vertical",
  fontFamily: "inherit",
  lineHeight: 1.5,
};

interface VerdictProps {
  item: SpellingWord;
  mode: SpellingMode;
  verdict: "right" | "wrong";
}

function Verdict({ item, mode, verdict }: VerdictProps) {
  const { word, sentence, rule, steps = [] } = item;
  const answer = mode === "spell" ? `✗ It's spelled: ${word}` : `✗ The sentence is: "${sentence}"`;
  return (
    <div style={{ marginBottom: 14, lineHeight: 1.5 }}>
      <b style={{ color: verdict === "right" ? INK.success : INK.danger, fontSize: 18 }}>
        {verdict === "right" ? "✓ Correct!" : answer}
      </b>
      {mode === "spell" && (rule || steps.length > 0) && (
        <div style={{ marginTop: 12, padding: 14, borderRadius: 13, background: "#eef6ff" }}>
          <b>How to spell {word}</b>
          {rule && <p style={{ margin: "6px 0 0" }}>{rule}</p>}
          {steps.length > 0 && (
            <ol style={{ margin: "6px 0 0", paddingLeft: 22 }}>
              {steps.map((step) => (
                <li key={step}>{step}</li>
              ))}
            </ol>
          )}
        </div>
      )}
    </div>
  );
}
