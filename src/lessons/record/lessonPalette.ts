import { MIN_CONTRAST, readableInk, shiftHue } from "../../core/design/colour.ts";
import type { SlideKind } from "../types.ts";

type Turn = [hue: number, lightness: number];

const TITLE: Turn = [20, 0.44];

/** How far each kind's colour is turned from the section's own. */
const SLIDE_KIND_RAMP: Record<SlideKind, Turn> = {
  title: TITLE,
  teach: TITLE,
  question: [-42, 0.32],
  step: [-78, 0.25],
  answer: [149, 0.36],
  fade: [44, 0.55],
  check: [-42, 0.32],
  more: TITLE,
  outro: TITLE,
};

export type LessonPalette = Record<SlideKind, string>;

const palettes = new Map<string, LessonPalette>();

/** One colour for each kind of slide, dark enough for white words. */
export function lessonPalette(accent: string, min = MIN_CONTRAST): LessonPalette {
  const key = `${accent}|${min}`;
  let palette = palettes.get(key);
  if (!palette) {
    const colours = Object.entries(SLIDE_KIND_RAMP).map(([kind, [hue, l]]) => [
      kind,
      readableInk(shiftHue(accent, hue, { l }), min),
    ]);
    palette = Object.fromEntries(colours) as LessonPalette;
    palettes.set(key, palette);
  }
  return palette;
}
