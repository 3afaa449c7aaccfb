import { isRecord } from "../../core/fields.ts";
import type { TeachStep, VisualSpec } from "../types.ts";

/** One slide of a film. A step has the fields of a teaching step. */
export interface ReelSlide extends TeachStep {
  /** "rule", "setup", "step", "answer" or "recap". */
  kind?: string;
  /** A short heading. */
  head?: string;
  /** The first is the slide's main line. */
  lines?: string[];
  /** What is answered. */
  question?: string;
  visual?: VisualSpec;
  /** When it starts and ends, in milliseconds. */
  t: number;
  end: number;
  /** How it comes in: "fade", "slide-up", "zoom" or "wipe". */
  transition?: string;
}

/** What is said on the slide of the same place. */
interface ReelCue {
  start: number;
  end: number;
  text?: string;
}

/** A narrated film, as the back-end composes it. */
export interface ReelManifest {
  slides: ReelSlide[];
  cues: ReelCue[];
  /** The recorded voice of each slide, where there is one. */
  audio?: ({ url?: string } | null)[];
  durationMs: number;
  title?: string;
  skillLabel?: string;
  skillId?: string;
  /** With the version: which film this is. */
  key?: string;
  v?: number;
  /** "en", "hi" or "hinglish". */
  lang?: string;
  band?: string;
  /** The device voice to use. */
  speechLang?: string;
  /** How many worked examples it plays. */
  coverage?: { played?: number };
}

/** Null for a film that can be played, else the first thing that is wrong with it. */
export function checkReelManifest(manifest: unknown): string | null {
  if (!isRecord(manifest)) return "manifest-shape";
  const { slides, cues, durationMs } = manifest;
  if (!Array.isArray(slides) || !Array.isArray(cues) || typeof durationMs !== "number")
    return "manifest-shape";
  if (cues.length === 0) return "cues-empty";
  if (cues.length !== slides.length)
    return `cue-parity:${cues.length}-cues-vs-${slides.length}-slides`;
  for (const [n, cue] of cues.entries()) {
    const slide = slides[n];
    if (!isRecord(cue) || !isRecord(slide)) return "manifest-shape";
    const [start, end] = [Number(cue.start), Number(cue.end)];
    if (start !== slide.t || end !== slide.end) return `cue-${n}-off-slide`;
    if (end <= start) return `cue-${n}-not-forward`;
    if (n > 0 && start < cues[n - 1].end) return `cue-${n}-overlaps-previous`;
  }
  return null;
}

export function isPlayableReel(manifest: unknown): manifest is ReelManifest {
  return checkReelManifest(manifest) === null;
}
