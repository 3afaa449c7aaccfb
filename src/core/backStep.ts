import { useLayoutEffect, useRef } from "react";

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
  history.scrollRestoration = "auto";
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

/**
 * For a screen over which something may lie, such as a game over a list of games. As long as there is a `close`, the
 * browser's Back calls it and stays on the screen.
 */
export function useBackCloses(close: (() => void) | null): void {
  const latest = useRef(close);
  latest.current = close;
  const isOpen = close !== null;
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    const layer = () => latest.current?.();
    // The screen below goes on where it was left, by itself: the browser has seen only an empty page.
    history.scrollRestoration = "manual";
    try {
      addStep({ over: layers.length + 1 });
    } catch {
      // The browser limits how often a page may add to its history.
    }
    layers.push(layer);
    return () => {
      const place = layers.indexOf(layer);
      if (place >= 0) layers.splice(place, 1);
    };
  }, [isOpen]);
}
