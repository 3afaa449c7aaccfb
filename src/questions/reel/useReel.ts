import { useCallback, useEffect, useState } from "react";
import {
  playOrPause,
  positionAt,
  type ReelAction,
  type ReelClock,
  reelCueAt,
  seek,
  stepSlides,
} from "./clock.ts";
import type { ReelManifest } from "./manifest.ts";
import { narrate } from "./narrate.ts";

const REEL_TICK_MS = 100;

/** They work wherever the focus is. */
const KEYS = new Map<string, ReelAction>([
  [" ", playOrPause],
  ["ArrowRight", stepSlides(1)],
  ["ArrowLeft", stepSlides(-1)],
  ["Home", seek(0)],
  ["End", seek(Number.POSITIVE_INFINITY)],
]);

/** A film that plays, with its voice and its keys, until the view goes. */
export function useReel(manifest: ReelManifest) {
  const [clock, setClock] = useState<ReelClock>(() => ({
    playing: true,
    position: 0,
    since: Date.now(),
  }));
  const [now, setNow] = useState(clock.since);
  const [player] = useState(() => new Audio());
  const position = positionAt(clock, manifest, now);
  const at = reelCueAt(manifest, position);
  const ended = position >= manifest.durationMs;
  const running = clock.playing && !ended;

  const act = useCallback(
    (action: ReelAction) => setClock((was) => action(was, manifest, Date.now())),
    [manifest],
  );

  useEffect(() => {
    if (!running) return undefined;
    const timer = setInterval(() => setNow(Date.now()), REEL_TICK_MS);
    return () => clearInterval(timer);
  }, [running]);

  // Whatever the child did, the slide is told from its beginning. The last one is told to its end.
  useEffect(
    () => (clock.playing ? narrate(manifest, at, player) : undefined),
    [clock, at, manifest, player],
  );

  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => {
      const action = KEYS.get(event.key);
      if (!action || event.altKey || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      act(action);
    };
    window.addEventListener("keydown", onKeyDown);
    return () => window.removeEventListener("keydown", onKeyDown);
  }, [act]);

  return { position, at, ended, running, act };
}
