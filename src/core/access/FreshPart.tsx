import { type ReactNode, useEffect, useState } from "react";
import { Heard } from "../media/Heard.tsx";
import { DOUBLE_TAP_MS } from "./doubleTap.ts";
import { useFreshStart } from "./useFreshStart.ts";

interface FreshPartProps {
  label: string;
  /** For a part about words themselves: they stay as they are written. */
  lang?: string | undefined;
  /** It is read out to a child who cannot read yet. */
  isHeard?: boolean;
  children: ReactNode;
}

/**
 * What comes up in place of what was pressed: keyboard and screen reader go on here. Taps count only
 * after a moment, or the second of two quick ones would answer what the child has not seen yet.
 */
export function FreshPart({ label, lang, isHeard, children }: FreshPartProps) {
  const start = useFreshStart<HTMLElement>();
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <section
      ref={start}
      tabIndex={-1}
      aria-label={label}
      lang={lang}
      style={{ pointerEvents: isSettled ? "auto" : "none" }}
    >
      {isHeard ? <Heard>{children}</Heard> : children}
    </section>
  );
}
