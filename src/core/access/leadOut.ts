import { useLayoutEffect } from "react";

type Way = () => HTMLElement | null | undefined;

/**
 * Escape leads out of a game, to the button that ends it, wherever the focus has got to. Below another layer nothing
 * can take it, so that only the topmost game is left.
 */
export function useLeadOut(next: Way): void {
  useLayoutEffect(() => {
    const hear = ({ key }: KeyboardEvent) => {
      if (key === "Escape") next()?.focus();
    };
    // Before the game: it may change with the same key.
    window.addEventListener("keydown", hear, true);
    return () => window.removeEventListener("keydown", hear, true);
  }, []);
}

/**
 * The same for a page in a frame: the app hears no key that is pressed there. A page that has a use
 * for it itself keeps it. Call it when the page has loaded.
 */
export function leadOut(frame: HTMLIFrameElement, next: Way): void {
  try {
    frame.contentWindow!.addEventListener("keydown", (event) => {
      if (event.key === "Escape" && !event.defaultPrevented) next()?.focus();
    });
  } catch {
    // A page of another site keeps its keys.
  }
}
