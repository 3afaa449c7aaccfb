import { useEffect } from "react";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { pressable } from "../../../core/access/pressable.ts";
import type { LanguageLesson } from "../../../core/dataFiles.ts";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../../core/design/themes.ts";
import {
  CARD,
  GHOST_BUTTON,
  HAIRLINE,
  INK,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../../core/design/tokens.ts";
import { speak, stopSpeaking } from "../../../core/media/speech.ts";
import { spokenText } from "./answers.ts";
import { type LanguageCode, LESSON_LANGUAGES } from "./lessonLanguages.ts";
import { PRESSED_CARD, WHOLE_PLACE } from "./lessonStyles.ts";
import type { RoundName } from "./rounds.ts";

const PRACTICE: [round: RoundName, words: string][] = [
  ["type", "⌨️ Type it — write the words yourself"],
  ["speak", "🎤 Say it — speaking practice"],
  ["listen", "👂 Listen & choose — listening practice"],
  ["build", "🧱 Build a sentence — put the words in order"],
];

interface LessonWordsProps {
  title: string;
  back: () => void;
  code: LanguageCode;
  lesson: LanguageLesson;
  onRound: (round: RoundName) => void;
}

/** A lesson's words and phrases, to be read and heard before they are asked. */
export function LessonWords({ title, back, code, lesson, onRound }: LessonWordsProps) {
  const { words, phrases = [] } = lesson;
  useEffect(() => stopSpeaking, []);
  const say = (target: string) => speak(spokenText(target), LESSON_LANGUAGES[code].locale);
  const practice = PRACTICE.filter(([round]) => round !== "build" || phrases.length > 0);

  return (
    <ScreenFrame title={title} theme="language" back={back}>
      <FreshPart label={lesson.theme}>
        <p style={{ margin: "0 2px 12px" }}>Tap a card to hear it. 🔊</p>
        <div style={GRID}>
          {words.map(([english, target]) => (
            <button key={english} type="button" onClick={() => say(target)} style={WORD}>
              <b style={{ display: "block", fontSize: 16, overflowWrap: "anywhere" }}>
                <span lang={code}>{target}</span>
                {"\u00a0🔊"}
              </b>
              <span style={{ color: INK.muted }}>{english}</span>
            </button>
          ))}
        </div>
        {phrases.length > 0 && (
          <div style={{ ...CARD, marginTop: 16, padding: "16px 16px 6px" }}>
            <h2 style={{ ...TYPE_SCALE.heading, margin: "0 0 6px" }}>Useful phrases</h2>
            {phrases.map(([english, target]) => (
              <div key={english} style={PHRASE}>
                <b lang={code}>{target}</b>{" "}
                <span style={{ color: INK.muted }}>{`— ${english}`}</span>
                <div
                  {...pressable(() => say(target), { label: `Hear "${target}" spoken` })}
                  style={WHOLE_PLACE}
                />
              </div>
            ))}
          </div>
        )}
        <div style={{ display: "grid", gap: 10, marginTop: 18 }}>
          <button
            type="button"
            onClick={() => onRound("quiz")}
            style={touchPrimaryButton(themeFor("language").accent)}
          >
            Start quiz →
          </button>
          {practice.map(([round, label]) => (
            <button key={round} type="button" onClick={() => onRound(round)} style={GHOST_BUTTON}>
              {label}
            </button>
          ))}
        </div>
      </FreshPart>
    </ScreenFrame>
  );
}

const GRID = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(min(150px, 100%), 1fr))",
  gap: 10,
};

const WORD = { ...PRESSED_CARD, padding: "12px 4px" };

const PHRASE = {
  minHeight: 44,
  padding: "10px 0",
  borderTop: `1px solid ${HAIRLINE}`,
  lineHeight: 1.45,
  position: "relative",
} as const;
