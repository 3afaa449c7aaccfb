import { clamp } from "../../core/numbers.ts";
import type { LessonSlide } from "../types.ts";

/** Where a child is in the slides of a lesson. */
export interface Slideshow {
  at: number;
  /** Moves on by itself when a slide has been told. */
  playing: boolean;
  /** Every slide that was shown. */
  seen: ReadonlySet<number>;
}

export function startSlideshow(playing: boolean): Slideshow {
  return { at: 0, playing, seen: new Set([0]) };
}

/** Goes to a slide, but never past the first or the last. */
export function moveTo(show: Slideshow, slide: number, slides: LessonSlide[]): Slideshow {
  const at = clamp(slide, 0, slides.length - 1);
  return { ...show, at, seen: new Set([...show.seen, at]) };
}

/** On these the child has something to do, so they wait. They also stay as the child left them. */
export const CHILD_ACTS: ReadonlySet<LessonSlide["kind"]> = new Set([
  "fade",
  "check",
  "more",
  "outro",
]);

/** Goes on after a slide has been told, unless the child has paused or is somewhere else by now. */
export function whenTold(show: Slideshow, slide: number, slides: LessonSlide[]): Slideshow {
  const { at, playing } = show;
  const waits = !playing || at !== slide || CHILD_ACTS.has((slides[at] as LessonSlide).kind);
  return waits ? show : moveTo(show, at + 1, slides);
}

/** A lesson is done when its last slide was reached, whatever the child does then. */
export function isFinished({ seen }: Slideshow, slides: LessonSlide[]): boolean {
  return slides.some(({ kind }, i) => kind === "outro" && seen.has(i));
}
