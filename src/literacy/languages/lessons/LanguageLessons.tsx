import { useRef, useState } from "react";
import { apiRequest, errorText } from "../../../core/api.ts";
import type { WordPair } from "../../../core/dataFiles.ts";
import type { Message } from "../../../core/design/MessageBox.tsx";
import { GHOST_BUTTON, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { reportFinish } from "../../../core/progress.ts";
import { LessonList } from "./LessonList.tsx";
import { LessonWords } from "./LessonWords.tsx";
import { type LanguageCode, LESSON_LANGUAGES } from "./lessonLanguages.ts";
import { lessonsIn } from "./lessonsIn.ts";
import { RoundEnd } from "./RoundEnd.tsx";
import { doneText, type RoundName, resultText, roundRef } from "./rounds.ts";
import { TrickyWords } from "./TrickyWords.tsx";
import { WordRound } from "./WordRound.tsx";

/** What is shown in place of the list: a lesson's words, one of its rounds, or how that went. */
type Place = { lesson: number; round?: RoundName; score?: number } | { tricky: WordPair[] };

interface LanguageLessonsProps {
  code: LanguageCode;
  back: () => void;
}

/** One language: its lessons, the rounds of each, and the words that the child finds hard. */
export function LanguageLessons({ code, back }: LanguageLessonsProps) {
  const [place, setPlace] = useState<Place | null>(null);
  const [lastLesson, setLastLesson] = useState<number | null>(null);
  const [message, setMessage] = useState<Message | null>(null);
  /** Grows with every step forward: a reply that comes after the next one is dropped. */
  const step = useRef(0);
  const lessons = lessonsIn(code);

  const toList = () => setPlace(null);
  const open = (lesson: number) => {
    step.current += 1;
    setLastLesson(lesson);
    setPlace({ lesson });
  };
  const begin = () => {
    step.current += 1;
    setMessage(null);
  };

  const practiseTricky = async () => {
    begin();
    const mine = step.current;
    const { tricky, said } = await fetchTrickyWords(code);
    if (step.current !== mine) return;
    setMessage(said);
    if (tricky) setPlace({ tricky });
  };

  const finish = async (lesson: number, round: RoundName, score: number) => {
    const mine = step.current;
    setPlace({ lesson, round, score });
    const said = await complete(round, roundRef(round, code, lesson));
    if (said && step.current === mine) setMessage(said);
  };

  if (place && "tricky" in place) {
    return <TrickyWords code={code} words={place.tricky} back={toList} />;
  }
  const lesson = place && lessons[place.lesson];
  if (!place || !lesson) {
    return (
      <LessonList
        code={code}
        lessons={lessons}
        lastLesson={lastLesson}
        message={message}
        back={back}
        onTricky={practiseTricky}
        onLesson={open}
      />
    );
  }

  const { lesson: at, round, score } = place;
  const frame = { title: `${LESSON_LANGUAGES[code].flag} ${lesson.theme}`, back: toList };
  if (!round) {
    const start = (chosen: RoundName) => {
      begin();
      setPlace({ lesson: at, round: chosen });
    };
    return <LessonWords {...frame} code={code} lesson={lesson} onRound={start} />;
  }
  const pairs = (round === "build" && lesson.phrases) || lesson.words;
  if (score === undefined) {
    const end = (rights: number) => finish(at, round, rights);
    return <WordRound {...frame} code={code} round={round} pairs={pairs} onDone={end} />;
  }
  return (
    <RoundEnd {...frame} result={resultText(round, score, pairs.length)} message={message}>
      <button type="button" onClick={() => open(at)} style={GHOST_BUTTON}>
        Repeat
      </button>
      {at + 1 < lessons.length && (
        <button type="button" onClick={() => open(at + 1)} style={touchPrimaryButton()}>
          Next lesson →
        </button>
      )}
    </RoundEnd>
  );
}

interface TrickyWord {
  target: string;
  en: string;
}

async function fetchTrickyWords(code: LanguageCode) {
  try {
    const words = await apiRequest<TrickyWord[]>("GET", `/kid/lang/weak?lang=${code}`);
    if (Array.isArray(words) && words.length > 0) {
      return { tricky: words.map(({ en, target }): WordPair => [en, target]), said: null };
    }
    return { said: { text: "No tricky words yet — do a few lessons first! 🌟" } };
  } catch (error) {
    return { said: { text: errorText(error), failed: true } };
  }
}

/** Tells of a finished round; gives what there is to say to the child. */
async function complete(round: RoundName, ref: string): Promise<Message | null> {
  try {
    const done = { kind: "lang", ref };
    const reply = await reportFinish(done);
    // What waits for the network has no points to tell yet.
    return { text: doneText(round, reply ? (reply.awarded ?? 0) : undefined) };
  } catch (error) {
    // The other rounds were for practice alone.
    return round === "quiz" ? { text: errorText(error), failed: true } : null;
  }
}
