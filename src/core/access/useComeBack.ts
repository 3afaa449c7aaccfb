import { type RefObject, useLayoutEffect, useRef } from "react";

/** For the row of a long list that the child has just been in: the page and the keyboard go on there. */
export function useComeBack<T extends HTMLElement>(wasHere: boolean): RefObject<T | null> {
  const row = useRef<T>(null);
  // Before anything is seen: a page that jumps later puts another row under the finger.
  useLayoutEffect(() => {
    if (!wasHere) return;
    row.current?.scrollIntoView({ block: "center" });
    row.current?.focus({ preventScroll: true });
  }, []);
  return row;
}
