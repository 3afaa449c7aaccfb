import { type MouseEvent, type ReactNode, useRef } from "react";
import { isDoubleTap } from "../../../core/access/doubleTap.ts";

/**
 * What comes up when a card's button is pressed. The second tap of a double tap was meant for that
 * button: here it would answer a question that the child has not even seen.
 */
export function NewCard({ children }: { children: ReactNode }) {
  const isUntouched = useRef(true);
  const guard = (press: MouseEvent) => {
    // Asked about every tap: it knows a second one only by the first.
    if (isDoubleTap(press) && isUntouched.current) {
      press.preventDefault();
      press.stopPropagation();
    } else isUntouched.current = false;
  };
  // Drills speak British English everywhere.
  return (
    <div lang="en-GB" onClickCapture={guard}>
      {children}
    </div>
  );
}
