import { Children, type ReactNode, useEffect, useState } from "react";

/**
 * Draws its children one after another, a frame each: the top of a long screen is there at once, and
 * a cheap phone never stands still while the rest is made.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const parts = Children.toArray(children);
  const [drawn, setDrawn] = useState(1);
  useEffect(() => {
    // An effect runs after its frame was painted.
    if (drawn < parts.length) setDrawn(drawn + 1);
  }, [drawn, parts.length]);
  return <>{parts.slice(0, drawn)}</>;
}
