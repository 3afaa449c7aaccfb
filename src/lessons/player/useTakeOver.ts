import { type RefObject, useEffect, useRef } from "react";

/**
 * For what comes in place of a pressed button: it is scrolled into view, and keyboard and screen
 * reader go on there. Without it the focus would fall out of the lesson.
 */
export function useTakeOver<T extends HTMLElement>(): RefObject<T | null> {
  const place = useRef<T>(null);
  useEffect(() => {
    if (document.activeElement === document.body) place.current?.focus();
  }, []);
  return place;
}
