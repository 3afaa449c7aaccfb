import { useEffect, useState } from "react";
import { Arrived } from "../../../core/access/Arrived.tsx";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { GoOnButton } from "../../../core/design/GoOnButton.tsx";
import { OptionGrid } from "../../../core/design/OptionGrid.tsx";
import { CARD, COLORS, GHOST_BUTTON, INK, TYPE_SCALE } from "../../../core/design/tokens.ts";
import { explain, SAYS_ITSELF } from "../../../core/media/audioFirst.ts";
import { celebrate } from "../../../core/media/celebrate.ts";
import { Heard } from "../../../core/media/Heard.tsx";
import { speak, stopSpeaking } from "../../../core/media/speech.ts";
import { regionLocale } from "../../../core/region.ts";
import { recordReview } from "../../../core/srs.ts";
import { buildVocabQuestion, splitAtWord, type VocabEntry, withGap } from "./vocabQuestion.ts";
import { type DeckStats, VOCAB_DECK } from "./vocabRound.ts";

interface WordQuestionProps {
  entry: VocabEntry;
  pool: VocabEntry[];
  stats: DeckStats;
  nextLabel: string;
  onRight: () => void;
  onNext: () => void;
}

/** A word in its sentences: the child finds it, or what it means. */
export function WordQuestion(props: WordQuestionProps) {
  const { entry, pool, stats, nextLabel, onRight, onNext } = props;
  const [question] = useState(() => buildVocabQuestion(entry, pool));
  const [picked, setPicked] = useState<string | null>(null);
  const { mode, word, meaning, answer, prompt, sentences, options } = question;
  const isRight = picked === answer;
  useEffect(() => stopSpeaking, []);

  const pick = (option: string) => {
    setPicked(option);
    recordReview(VOCAB_DECK, word, option === answer);
    if (option === answer) {
      onRight();
      celebrate();
    } else explain(`${word}. ${meaning}`, regionLocale());
  };

  /** Once answered, the gap is filled. */
  const shown = (sentence: string) =>
    (picked !== null && entry.contexts.find((context) => withGap(context, word) === sentence)) ||
    sentence;
  const places = sentences.length === 1 ? "Seen in context" : `Seen in ${sentences.length} places`;
  return (
    <FreshPart label="Word" lang={regionLocale()}>
      {mode === "meaning" && <WordCard word={word} />}
      <p style={{ margin: "0 2px 14px", color: INK.muted, fontSize: 14 }}>
        {`📊 ${stats.mastered} mastered · ${stats.due} to review · ${stats.fresh} new`}
      </p>
      <Heard>
        <p style={{ ...TYPE_SCALE.label, margin: "0 2px 8px", color: INK.teal }}>
          {mode === "gap" ? "Fill the gap" : places}
        </p>
        {sentences.map((sentence) => (
          <p key={sentence} style={SENTENCE}>
            {splitAtWord(shown(sentence), word).map((part, i) =>
              i % 2 ? (
                <b key={i} style={{ color: INK.primary }}>
                  {part}
                </b>
              ) : (
                part
              ),
            )}
          </p>
        ))}
        <h2 style={{ ...TYPE_SCALE.heading, margin: "18px 2px 10px" }}>{prompt}</h2>
        <div style={{ marginBottom: 14 }}>
          <OptionGrid options={options} answer={answer} picked={picked} onPick={pick} />
        </div>
        {picked !== null && (
          <Arrived>
            {/* Any earlier, the word would give its gap away. */}
            {mode === "gap" && <WordCard word={word} meaning={meaning} />}
            <GoOnButton color={isRight ? COLORS.success : COLORS.primary} onPress={onNext}>
              {nextLabel}
            </GoOnButton>
          </Arrived>
        )}
      </Heard>
    </FreshPart>
  );
}

const SENTENCE = { ...CARD, margin: "0 0 10px", padding: 16, fontSize: 17, lineHeight: 1.55 };

function WordCard({ word, meaning }: { word: string; meaning?: string }) {
  return (
    <div
      style={{
        ...CARD,
        display: "flex",
        flexWrap: "wrap",
        alignItems: "center",
        justifyContent: "space-between",
        gap: 10,
        marginBottom: 14,
        padding: "14px 16px",
      }}
    >
      <strong style={{ fontSize: 28, lineHeight: 1.2 }}>{word}</strong>
      <button
        type="button"
        onClick={() => speak(word, regionLocale())}
        {...SAYS_ITSELF}
        style={GHOST_BUTTON}
      >
        🔊 Hear it
      </button>
      {meaning && <span style={{ flexBasis: "100%", lineHeight: 1.4 }}>{meaning}</span>}
    </div>
  );
}
