import { useEffect, useState } from "react";
import { whenSilent } from "../../core/media/speech.ts";
import { type RunningRound, useRound } from "../rounds/useRound.ts";
import { game, type Level, type MusicQuestion } from "./questions.ts";

interface Listening<Question extends MusicQuestion> {
  round: RunningRound<Question>;
  level: Level;
  changeLevel(level: Level): void;
  draw(): Question[];
}

/** A game whose questions are heard: each plays by itself a moment after it is drawn, or has been read out. */
export function useListening<Question extends MusicQuestion>(
  ask: (level: Level) => Question,
  play: (question: Question) => void,
): Listening<Question> {
  const [level, setLevel] = useState<Level>("easy");
  const round = useRound("Music", () => game(() => ask("easy")));
  const { question } = round;
  useEffect(() => {
    if (!question) return undefined;
    return whenSilent(() => play(question));
  }, [question]);
  return {
    round,
    level,
    changeLevel: (next) => {
      setLevel(next);
      round.ask(game(() => ask(next)));
    },
    draw: () => game(() => ask(level)),
  };
}
