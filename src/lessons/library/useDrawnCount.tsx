import { type ReactNode, useEffect, useRef, useState } from "react";
import { TOUCH_GHOST } from "./looks.ts";

/** Fills a phone's screen a few times over, and a desktop's once. */
const STEP = 24;

/**
 * How many of a long list to draw: the start at first, more whenever its end comes near. `end` goes
 * below what is drawn.
 */
export function useDrawnCount(list: readonly unknown[]): { count: number; end: ReactNode } {
  const [drawn, setDrawn] = useState({ list, count: STEP });
  const count = drawn.list === list ? drawn.count : STEP;
  const more = () => setDrawn({ list, count: count + STEP });
  return { count, end: count < list.length && <ListEnd onNear={more} /> };
}

function ListEnd({ onNear }: { onNear: () => void }) {
  const button = useRef<HTMLButtonElement>(null);
  // After every draw: the end may still be near when more has been drawn above it.
  useEffect(() => {
    const watcher = new IntersectionObserver(
      (entries) => entries.some(({ isIntersecting }) => isIntersecting) && onNear(),
      { rootMargin: "600px" },
    );
    watcher.observe(button.current as Element);
    return () => watcher.disconnect();
  });
  return (
    <button ref={button} type="button" onClick={onNear} style={{ ...TOUCH_GHOST, width: "100%" }}>
      Show more topics
    </button>
  );
}
