import { Children, type ReactNode, useEffect, useState } from "react";

interface InTurnProps {
  children: ReactNode;
  /** How many at a time. */
  step?: number;
}

/**
 * Draws its children one after another, a frame each: the top of a long screen is there at once, and
 * a cheap phone never stands still while the rest is made.
 */
export function InTurn({ children, step = 1 }: InTurnProps) {
  const parts = Children.toArray(children);
  const [drawn, setDrawn] = useState(step);
  useEffect(() => {
    // An effect runs after its frame was painted.
    if (drawn < parts.length) setDrawn(drawn + step);
  }, [drawn, parts.length]);
  return <>{parts.slice(0, drawn)}</>;
}
