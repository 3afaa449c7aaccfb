import { useEffect, useState } from "react";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import type { WordPair } from "../../../core/dataFiles.ts";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { speak, stopSpeaking } from "../../../core/media/speech.ts";
import { postDone } from "../../../core/progress.ts";
import { spokenText } from "./answers.ts";
import type { AskedWord } from "./askedWord.ts";
import { BuildSentence } from "./BuildSentence.tsx";
import { ChooseWord } from "./ChooseWord.tsx";
import { type LanguageCode, LESSON_LANGUAGES } from "./lessonLanguages.ts";
import type { RoundName } from "./rounds.ts";
import { SayWord } from "./SayWord.tsx";
import { TypeWord } from "./TypeWord.tsx";

const QUESTIONS = {
  quiz: (props: AskedWord) => <ChooseWord {...props} options="target" />,
  listen: (props: AskedWord) => <ChooseWord {...props} options="english" />,
  type: TypeWord,
  speak: SayWord,
  build: BuildSentence,
};

interface WordRoundProps {
  title: string;
  back: () => void;
  code: LanguageCode;
  round: RoundName;
  pairs: WordPair[];
  onDone: (score: number) => void;
}

/** Asks for one word or phrase after the other. */
export function WordRound({ title, back, code, round, pairs, onDone }: WordRoundProps) {
  const [at, setAt] = useState(0);
  const [score, setScore] = useState(0);
  useEffect(() => stopSpeaking, []);

  const [en, target] = pairs[at]!;
  const language = LESSON_LANGUAGES[code];
  const next = (isRight: boolean) => {
    const total = isRight ? score + 1 : score;
    if (at + 1 === pairs.length) return onDone(total);
    setScore(total);
    setAt(at + 1);
  };
  const Question = QUESTIONS[round];
  return (
    <ScreenFrame
      title={title}
      theme="language"
      back={back}
      right={<strong>{`${at + 1}/${pairs.length}`}</strong>}
    >
      <FreshPart key={at} label={`Question ${at + 1}`}>
        <Question
          code={code}
          language={language}
          pairs={pairs}
          at={at}
          say={() => speak(spokenText(target), language.locale)}
          report={(correct) => {
            const attempt = { lang: code, target, en, correct };
            postDone("/kid/lang/attempt", attempt).catch(() => {});
          }}
          onNext={next}
        />
      </FreshPart>
    </ScreenFrame>
  );
}
