import { useEffect, useRef, useState } from "react";
import { audioFirstOn, explain, isTelling } from "../../core/media/audioFirst.ts";
import { beep } from "../../core/media/sound.ts";
import { speak, speakNext, stopSpeaking } from "../../core/media/speech.ts";
import { answered, beginGame, type Game, movedOn, pauseAfter, skipped } from "./game.ts";
import type { Difficulty, Outcome, QuestionDrill, Speech, Tone } from "./types.ts";

const RIGHT: Tone = [760, 70];
const WRONG: Tone = [200, 120];

/** No device speaks so long, but some forget to say that they have ended. */
const LONGEST_TOLD_MS = 8000;

export function say(speech: Speech, how: typeof speak | typeof speakNext = speak): void {
  if (typeof speech === "string") how(speech);
  else how(speech.text, "en-GB", speech.rate);
}

/** One game of questions: the only place of a drill that knows timers, tones and speech. */
export function useDrill(
  drill: QuestionDrill,
  difficulty: Difficulty,
  finish: (score: number) => void,
) {
  // The level may arrive in the middle of the game: the next question is made for it.
  const latest = useRef({ difficulty, finish });
  latest.current = { difficulty, finish };
  const setting = () => ({ ...latest.current.difficulty, random: Math.random });

  const [game, setGame] = useState(() => beginGame(drill, setting()));
  // Two quick taps come before the view is drawn again.
  const current = useRef(game);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = (next: Game) => {
    current.current = next;
    setGame(next);
  };

  useEffect(
    () => () => {
      // A finished game counts although the child leaves before the done card.
      if (!current.current.isOver) clearTimeout(timer.current);
      stopSpeaking();
    },
    [],
  );

  const { question } = game;
  useEffect(() => {
    const { says } = question;
    if (!says) return undefined;
    // Who cannot read yet hears the whole question first.
    const how = audioFirstOn() ? speakNext : speak;
    const wait = setTimeout(() => say(says, how), typeof says === "string" ? 0 : says.afterMs);
    return () => clearTimeout(wait);
  }, [question]);

  const answer = (outcome: Outcome) => {
    const before = current.current;
    const after = answered(drill, before, outcome, setting());
    if (after === before) return;
    const tones = { right: RIGHT, wrong: WRONG, ...drill.tones, ...before.question.tones };
    const tone = outcome.right ? tones.right : tones.wrong;
    if (tone) beep(...tone);
    if (outcome.right && before.question.saysWhenRight) explain(before.question.saysWhenRight);
    show(after);
    clearTimeout(timer.current);
    const toldBy = Date.now() + LONGEST_TOLD_MS;
    const goOn = () => {
      // What was right is heard to its end before anything else is asked.
      if (!after.isOpen && isTelling() && Date.now() < toldBy)
        timer.current = setTimeout(goOn, 100);
      else if (after.isOver) latest.current.finish(after.score);
      else show(movedOn(drill, current.current, setting()));
    };
    timer.current = setTimeout(goOn, pauseAfter(drill, after));
  };

  const skip = () => {
    if (drill.skip) beep(...drill.skip.tone);
    clearTimeout(timer.current);
    show(skipped(drill, current.current, setting()));
  };

  const timeUp = () => latest.current.finish(current.current.score);

  return { game, answer, skip, timeUp };
}
