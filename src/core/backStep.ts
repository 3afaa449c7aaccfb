import { useEffect, useRef } from "react";

/** What lies over the screen, the last on top: the browser's Back closes it before it leaves the screen. */
const layers: (() => void)[] = [];
/** So many steps of the browser's history, up to where it stands, were made for layers. */
let steps = 0;

interface Step {
  /** The layers that are open at this step. */
  over?: number;
  [field: string]: unknown;
}

const layersAt = (state: Step | null) => state?.over ?? 0;

/** Makes this the step at which the browser's history stands. */
export function nameStep(state: Step): void {
  steps = layersAt(state);
  history.replaceState(state, "");
}

/** Adds a step to the browser's history. That of a layer that a button has closed is free to take. */
export function addStep(state: Step): void {
  if (steps <= layers.length) history.pushState(null, "");
  nameStep(state);
}

/** The browser has gone one step back, to `state`. Whether that was all: else the screen before it comes. */
export function stepBack(state: Step | null): boolean {
  const isFree = steps > layers.length;
  steps = layersAt(state);
  // Nobody sees a difference between this step and the one before it.
  if (isFree) history.back();
  const close = isFree ? undefined : layers.pop();
  close?.();
  return isFree || !!close;
}

/** For whoever lies over a screen: as long as it is there, the browser's Back does what its own button does. */
export function useBackCloses(close: () => void): void {
  const latest = useRef(close);
  latest.current = close;
  useEffect(() => {
    const layer = () => latest.current();
    layers.push(layer);
    try {
      addStep({ over: layers.length });
    } catch {
      // The browser limits how often a page may add to its history.
    }
    return () => {
      const place = layers.indexOf(layer);
      if (place >= 0) layers.splice(place, 1);
    };
  }, []);
}
