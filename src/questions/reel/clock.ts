import { clamp } from "../../core/numbers.ts";
import type { ReelManifest } from "./manifest.ts";

/** A film's clock: where in the film it was at a moment, and whether it has run since. */
export interface ReelClock {
  playing: boolean;
  /** In milliseconds, like all times of a film. */
  position: number;
  since: number;
}

/** What a child does to the film. */
export type ReelAction = (clock: ReelClock, reel: ReelManifest, now: number) => ReelClock;

export function positionAt(clock: ReelClock, { durationMs }: ReelManifest, now: number): number {
  const passed = clock.playing ? Math.max(0, now - clock.since) : 0;
  return Math.min(durationMs, clock.position + passed);
}

/** The slide that is on at a time. The last one stays when the film has ended. */
export function reelCueAt({ cues }: ReelManifest, position: number): number {
  return Math.max(0, cues.filter(({ start }) => start <= position).length - 1);
}

function reelSlideStart({ cues }: ReelManifest, slide: number): number {
  return cues[clamp(slide, 0, cues.length - 1)]?.start ?? 0;
}

function isRunning(clock: ReelClock, reel: ReelManifest, now: number): boolean {
  return clock.playing && positionAt(clock, reel, now) < reel.durationMs;
}

/** A film that has ended starts again. */
export const playOrPause: ReelAction = (clock, reel, now) => {
  const position = positionAt(clock, reel, now);
  if (isRunning(clock, reel, now)) return { playing: false, position, since: now };
  return { playing: true, position: position < reel.durationMs ? position : 0, since: now };
};

export function seek(time: number): ReelAction {
  return (clock, reel, now) => {
    const position = clamp(Math.round(time), 0, reel.durationMs);
    const playing = isRunning(clock, reel, now) && position < reel.durationMs;
    return { playing, position, since: now };
  };
}

/** Moves on or back by a time. */
export function skip(by: number): ReelAction {
  return (clock, reel, now) => seek(positionAt(clock, reel, now) + by)(clock, reel, now);
}

/** Goes to the start of another slide: 1 is the next one, -1 the one before. */
export function stepSlides(by: number): ReelAction {
  return (clock, reel, now) => {
    const at = reelCueAt(reel, positionAt(clock, reel, now));
    return seek(reelSlideStart(reel, at + by))(clock, reel, now);
  };
}
