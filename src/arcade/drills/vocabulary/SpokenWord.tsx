import { pressable } from "../../../core/access/pressable.ts";
import { SAYS_ITSELF } from "../../../core/media/audioFirst.ts";
import { speak } from "../../../core/media/speech.ts";
import type { PictureProps, Question } from "../types.ts";

export interface WordAsked extends Question {
  word: string;
  /** What a screen reader calls it, where that is not "the word …". */
  called?: string;
}

/** The word of the question, which is read aloud when it is pressed. */
export function SpokenWord({ question }: Pick<PictureProps<WordAsked>, "question">) {
  const { word, called = `the word ${word}` } = question;
  return (
    <div
      {...pressable(() => speak(word), { label: `Hear ${called} read aloud` })}
      {...SAYS_ITSELF}
      style={{
        minHeight: 44,
        margin: "4px 0 12px",
        fontSize: 34,
        fontWeight: 800,
        lineHeight: 1.3,
        cursor: "pointer",
      }}
    >
      {word} <span style={{ fontSize: 20 }}>🔊</span>
    </div>
  );
}
