import { type ReactNode, useEffect, useRef } from "react";
import { audioFirstOn, readOut, SAYS_TOUCHED } from "./audioFirst.ts";
import { shownWords } from "./shownWords.ts";

interface HeardProps {
  /** What is shown; with another one it is read anew. */
  turn?: unknown;
  children: ReactNode;
}

/**
 * A part of a page as it is heard by a child who cannot read yet: all that is written in it, as it appears,
 * and then whatever is touched, also while the rest is still being read.
 */
export function Heard({ turn, children }: HeardProps) {
  const part = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const words = audioFirstOn() && shownWords(part.current!);
    return words ? readOut(words) : undefined;
  }, [turn]);
  return (
    <div ref={part} {...SAYS_TOUCHED} style={{ display: "contents" }}>
      {children}
    </div>
  );
}
