import { useEffect, useState } from "react";
import { audioFirstOn } from "../../core/media/audioFirst.ts";
import type { PreparedLesson } from "./prepareLesson.ts";
import { type LessonNarration, soundOf } from "./recordedNarration.ts";
import { moveTo, startSlideshow, whenTold } from "./slideshow.ts";
import { useSound } from "./useSound.ts";

/** The slides of a lesson as they are told, one after the other. */
export function useSlideshow({ slides, voice }: PreparedLesson, startsPlaying: boolean) {
  const [show, setShow] = useState(() => startSlideshow(startsPlaying));
  const [narration, setNarration] = useState<LessonNarration | null>(null);
  const { wordAt, play: tell, stop } = useSound();
  const { at, playing } = show;
  const sound = soundOf(slides, at, voice, narration);

  const step = (by: number) => setShow((now) => moveTo(now, now.at + by, slides));

  // To a child who wants to hear questions, its card reads this one out, with all that can be answered.
  const isHeard = slides[at]?.kind === "check" && audioFirstOn();
  useEffect(() => {
    if (playing && !isHeard) tell(sound, () => setShow((now) => whenTold(now, at, slides)));
    return stop;
  }, [at, playing]);

  useEffect(() => {
    if (narration) tell(sound);
  }, [narration]);

  const setPlaying = (on: boolean) => setShow((now) => ({ ...now, playing: on }));
  return {
    show,
    step,
    play: () => setPlaying(true),
    pause: () => {
      // A paused lesson may still be telling its slide once more.
      stop();
      setPlaying(false);
    },
    /** Tells the slide once more, and stays on it. */
    again: () => tell(sound),
    narration,
    setNarration,
    caption: playing ? sound.text : "",
    wordAt,
  };
}
