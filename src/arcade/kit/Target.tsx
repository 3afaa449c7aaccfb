import type { ReactNode } from "react";
import { pressable } from "../../core/access/pressable.ts";
import { sayAnswer } from "../../core/media/audioFirst.ts";

interface TargetProps {
  label: string;
  onTap: () => void;
  transform?: string;
  opacity?: number;
  children?: ReactNode;
}

/** Something on the stage to be pressed by itself: by finger at once when touched, or by keyboard. */
export function Target({ label, onTap, transform, opacity, children }: TargetProps) {
  // The stage has already answered to a finger; the browser's own click comes when it is lifted.
  const press = pressable(
    ({ type, detail }) => {
      if (detail > 0) return;
      if (type === "keydown") sayAnswer(label);
      onTap();
    },
    { label },
  );
  // In an SVG the name's case counts, and "tabIndex" would be no name at all.
  const focusable = { tabindex: 0 };
  return (
    <g
      data-target=""
      {...focusable}
      cursor="pointer"
      transform={transform}
      opacity={opacity}
      {...press}
    >
      {children}
    </g>
  );
}
