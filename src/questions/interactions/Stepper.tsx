import type { ReactNode } from "react";
import { GHOST_BUTTON } from "../../core/design/tokens.ts";

interface StepperProps {
  /** What the "−" and "+" buttons do, as a screen reader says it. */
  less: string;
  more: string;
  onStep: (direction: 1 | -1) => void;
  /** The buttons stand one above the other, where there is no room side by side. */
  upright?: boolean;
  /** Stands between the buttons. */
  children: ReactNode;
}

const STEP_BUTTON = { ...GHOST_BUTTON, width: 48, height: 48, padding: 0, fontSize: 22 };

/** Two buttons that make something less or more. */
export function Stepper({ less, more, onStep, upright = false, children }: StepperProps) {
  return (
    <div
      style={{
        display: "flex",
        flexDirection: upright ? "column-reverse" : "row",
        alignItems: "center",
        justifyContent: "center",
        gap: upright ? 4 : 8,
      }}
    >
      <button type="button" aria-label={less} onClick={() => onStep(-1)} style={STEP_BUTTON}>
        −
      </button>
      <div style={{ minWidth: 36, textAlign: "center", fontWeight: 700 }}>{children}</div>
      <button type="button" aria-label={more} onClick={() => onStep(1)} style={STEP_BUTTON}>
        +
      </button>
    </div>
  );
}
