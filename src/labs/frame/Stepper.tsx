import { type MouseEvent, useEffect, useRef } from "react";
import { GHOST_BUTTON, INK } from "../../core/design/tokens.ts";
import { clamp } from "../../core/numbers.ts";

interface StepperProps {
  label: string;
  v: number;
  set: (value: number) => void;
  min: number;
  max: number;
  /** Written right after the value. */
  unit?: string;
  /** While it is true, presses are ignored. */
  checked?: boolean;
}

/** A number that goes up and down by one. */
export function Stepper({ label, v, set, min, max, unit = "", checked = false }: StepperProps) {
  const move = (by: number) => {
    if (!checked) set(clamp(v + by, min, max));
  };
  // As wide as its longest value: "−" must not slide away from under the finger.
  const longest = Math.max(...[min, max, v].map((value) => `${value}${unit}`.length));
  return (
    <div role="group" aria-label={label} style={ROW}>
      <span style={{ flex: "1 1 84px", fontSize: 14.5, fontWeight: 750, lineHeight: 1.25 }}>
        {label}
      </span>
      <span style={{ display: "flex", alignItems: "center", marginLeft: "auto" }}>
        <StepButton sign="−" label={label} isLocked={checked} step={() => move(-1)} />
        <span aria-live="polite" style={{ ...VALUE, minWidth: `max(56px, ${longest}ch)` }}>
          {v}
          {unit}
        </span>
        <StepButton sign="+" label={label} isLocked={checked} step={() => move(1)} />
      </span>
    </div>
  );
}

const ROW = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: "2px 8px",
  minHeight: 52,
} as const;

const VALUE = {
  padding: "0 4px",
  textAlign: "center",
  fontSize: 16,
  fontWeight: 800,
  fontVariantNumeric: "tabular-nums",
} as const;

/** How long a button is held before it goes on by itself, and then from step to step. */
function waitAfter(steps: number): number {
  if (steps === 0) return 450;
  if (steps < 8) return 110;
  return steps < 25 ? 50 : 16;
}

interface StepButtonProps {
  sign: string;
  /** What it changes. */
  label: string;
  isLocked: boolean;
  step: () => void;
}

/** Steps once for a press, and on and on, faster and faster, while it is held. */
function StepButton({ sign, label, isLocked, step }: StepButtonProps) {
  const latest = useRef(step);
  latest.current = step;
  const hold = useRef({ timer: 0, steps: 0 });
  const letGo = () => clearTimeout(hold.current.timer);
  useEffect(() => letGo, []);
  const wait = () => {
    hold.current.timer = window.setTimeout(() => {
      latest.current();
      hold.current.steps += 1;
      wait();
    }, waitAfter(hold.current.steps));
  };
  return (
    <button
      type="button"
      aria-label={`${sign} ${label}`}
      onPointerDown={() => {
        letGo();
        hold.current.steps = 0;
        wait();
      }}
      onPointerUp={letGo}
      onPointerLeave={letGo}
      onPointerCancel={letGo}
      // A long press on a phone would open a menu.
      onContextMenu={(event: MouseEvent) => event.preventDefault()}
      onClick={(event: MouseEvent) => {
        // The click that ends a long press is no further step; the keyboard's clicks count none.
        if (event.detail === 0 || hold.current.steps === 0) step();
      }}
      style={isLocked ? LOCKED_STEP : STEP}
    >
      {sign}
    </button>
  );
}

const STEP = {
  ...GHOST_BUTTON,
  width: 46,
  minHeight: 46,
  padding: 0,
  fontSize: 22,
  fontWeight: 800,
  lineHeight: 1,
  userSelect: "none",
  WebkitUserSelect: "none",
  touchAction: "manipulation",
} as const;

/** Flat and pale, but legible: it looks as if it did nothing, and it does nothing. */
const LOCKED_STEP = {
  ...STEP,
  background: "transparent",
  boxShadow: "none",
  color: INK.muted,
  cursor: "default",
} as const;
