import { type RefObject, useLayoutEffect, useRef } from "react";

/**
 * For what comes up when the pressed button goes: the page shows it from the top on, and keyboard
 * and screen reader go on there.
 */
export function useFreshStart<T extends HTMLElement>(): RefObject<T | null> {
  const start = useRef<T>(null);
  useLayoutEffect(() => {
    if (document.activeElement !== document.body) return;
    start.current?.focus({ preventScroll: true });
    window.scrollTo(0, 0);
  }, []);
  return start;
}
