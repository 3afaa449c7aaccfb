import { filled, recordOf, recordsOf } from "../../core/fields.ts";
import { safeUrl } from "../../core/text.ts";
import type { LessonSlide } from "../types.ts";
import type { LessonVoice } from "./voice.ts";

/** What is said on one slide, as the back-end has it. */
interface NarrationBeat {
  /** With `ex`, the kind of slide that it belongs to. */
  kind?: string;
  ex?: number;
  /** "cache" when there is a recording. */
  source?: string;
  audioUrl?: string;
  text?: string;
  /** What the device says where there is no recording. */
  fallback?: { text?: string; lang?: string; rate?: number };
}

export interface LessonNarration {
  beats?: NarrationBeat[];
  /** How much of the lesson is recorded, from 0 to 100. */
  coverage?: { pct?: number };
  /** Whose voice is recorded. */
  voiceLabel?: string;
}

/** Something to be heard: a recording, or else a text that the device says. */
export interface Sound {
  text: string;
  lang: string;
  rate: number;
  audioUrl?: string;
}

/**
 * The beat of a slide. Several slides may share their kind and example, such as the steps of one
 * sum: the beats then follow the same order. They are counted from the last one, since the lesson of
 * a child who is stuck has one more slide at its beginning.
 */
function beatOf(slides: LessonSlide[], at: number, narration: LessonNarration | null) {
  const { kind, ex } = slides[at] as LessonSlide;
  const isSame = (other: { kind?: string; ex?: number }) => other.kind === kind && other.ex === ex;
  const after = slides.slice(at + 1).filter(isSame).length;
  return recordsOf(narration?.beats)
    .filter(isSame)
    .at(-1 - after);
}

/** What is heard on a slide. Whatever its beat lacks is told in the lesson's own words and voice. */
export function soundOf(
  slides: LessonSlide[],
  at: number,
  { locale, rate }: LessonVoice,
  narration: LessonNarration | null,
): Sound {
  const { text, source, audioUrl, fallback } = recordOf(beatOf(slides, at, narration));
  const spoken = recordOf(fallback);
  const words = filled(spoken.text) ?? filled(text) ?? (slides[at] as LessonSlide).narrate;
  return {
    text: words,
    // An English voice skips Hindi letters.
    lang: filled(spoken.lang) ?? (/\p{Script=Devanagari}/u.test(words) ? "hi-IN" : locale),
    rate: Number(spoken.rate) > 0 ? Number(spoken.rate) : rate,
    audioUrl: (source === "cache" && safeUrl(audioUrl)) || undefined,
  };
}

/** Whose voice is heard, in words for the child. */
export function narratorOf({ coverage, voiceLabel }: LessonNarration): string {
  const recorded = Math.round(Number(coverage?.pct) || 0);
  return recorded > 0
    ? `${recorded}% in ${filled(voiceLabel) ?? "a teacher"}'s recorded voice, the rest read by this device`
    : "Read aloud by this device's voice";
}
