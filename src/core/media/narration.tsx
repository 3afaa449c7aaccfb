import { type CSSProperties, useCallback, useEffect, useRef, useState } from "react";
import { pressable } from "../access/pressable.ts";
import { toldAloud } from "../ownWords.ts";
import { stopSpeaking } from "./speech.ts";

interface NarrationToken {
  text: string;
  start: number;
  /** Exclusive. */
  end: number;
  /** A run of blanks between words. */
  space: boolean;
}

/** Words and the blanks between them, every character kept. */
export function narrationTokens(text: unknown): NarrationToken[] {
  return Array.from(String(text ?? "").matchAll(/\s+|\S+/g), (match) => ({
    text: match[0],
    start: match.index,
    end: match.index + match[0].length,
    space: match[0].trim() === "",
  }));
}

/** The word that holds a character, or -1. */
export function wordAtCharacter(tokens: NarrationToken[], character: number): number {
  return tokens.findIndex(
    (token) => !token.space && token.start <= character && character < token.end,
  );
}

/** Reads a text aloud and tells which word is being said. */
export function useNarration() {
  const [wordAt, setWordAt] = useState(-1);
  const [playing, setPlaying] = useState(false);
  const [tokens, setTokens] = useState<NarrationToken[]>([]);
  const built = useRef<NarrationToken[]>([]);
  const latest = useRef<SpeechSynthesisUtterance | null>(null);

  const build = useCallback((text: string) => {
    built.current = narrationTokens(toldAloud(text));
    setTokens(built.current);
    return built.current;
  }, []);

  const stop = useCallback(() => {
    latest.current = null;
    stopSpeaking();
    setPlaying(false);
    setWordAt(-1);
  }, []);

  const narrate = useCallback(
    (text: string, lang = "en-GB", rate = 0.9): boolean => {
      stopSpeaking();
      setWordAt(-1);
      if (!globalThis.speechSynthesis) {
        setPlaying(false);
        return false;
      }
      if (built.current.length === 0) build(text);
      try {
        const utterance = new SpeechSynthesisUtterance(toldAloud(text, lang));
        utterance.lang = lang;
        utterance.rate = rate;
        // One that is cut off says so when the next has begun.
        const isLatest = () => latest.current === utterance;
        latest.current = utterance;
        utterance.onboundary = (event) => {
          if (!isLatest()) return;
          if (event.name && event.name !== "word") return;
          const word = wordAtCharacter(built.current, event.charIndex);
          if (word >= 0) setWordAt(word);
        };
        const finish = () => {
          if (!isLatest()) return;
          setWordAt(-1);
          setPlaying(false);
        };
        utterance.onend = finish;
        utterance.onerror = finish;
        setPlaying(true);
        speechSynthesis.speak(utterance);
      } catch {
        setPlaying(false);
      }
      return true;
    },
    [build],
  );

  useEffect(() => stopSpeaking, []);

  return { wordAt, playing, tokens, build, narrate, stop };
}

interface NarratedTextProps {
  tokens: NarrationToken[];
  wordAt: number;
  text: string;
  style?: CSSProperties;
  onWord?: (index: number, word: string) => void;
}

/** Large enough for a small finger, also where the word is "a", with gaps that look alike. */
const PRESSED_WORD: CSSProperties = {
  display: "inline-block",
  minWidth: 44,
  padding: "8px 11px",
  lineHeight: 1.2,
  textAlign: "center",
  cursor: "pointer",
};

/** The room around the words stands in for the spaces, and the first word begins at the edge. */
const PRESSED_WORDS: CSSProperties = { marginInline: -11, wordSpacing: "-0.25em" };

/** A text whose spoken word is lit up; its words can be pressed when `onWord` is given. */
export function NarratedText({ tokens, wordAt, text, style, onWord }: NarratedTextProps) {
  if (tokens.length === 0) return <div style={style}>{text}</div>;
  return (
    <div style={onWord ? { ...style, ...PRESSED_WORDS } : style}>
      {tokens.map((token, i) => {
        if (token.space) return token.text;
        const spoken = i === wordAt;
        return (
          <span
            key={token.start}
            {...pressable(onWord && (() => onWord(i, token.text)), {
              label: `Hear "${token.text}"`,
            })}
            style={{
              borderRadius: 4,
              background: spoken ? "#fde68a" : "transparent",
              ...(onWord ? PRESSED_WORD : { padding: spoken ? "1px 3px" : 0 }),
            }}
          >
            {token.text}
          </span>
        );
      })}
    </div>
  );
}
