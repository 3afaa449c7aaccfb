import { type CSSProperties, type MouseEvent, type ReactNode, useEffect, useState } from "react";
import { isDoubleTap } from "../../core/access/doubleTap.ts";
import { About } from "../../core/access/Unseen.tsx";
import { COLORS, touchPrimaryButton } from "../../core/design/tokens.ts";

const ARMED_MS = 3000;

interface ConfirmBuyButtonProps {
  label: ReactNode;
  cost: number;
  /** The thing's name, where the label does not tell it: fifty buttons say "Awaken". */
  about?: string;
  onBuy: () => void;
  disabled?: boolean;
  color?: string;
  style?: CSSProperties;
}

/** Buys with the second of two taps: points are hard to come by. */
export function ConfirmBuyButton(props: ConfirmBuyButtonProps) {
  const { label, cost, about, onBuy, disabled = false, color = COLORS.primary, style } = props;
  /** As wide as it was at the first tap: the second one comes down in the same place. */
  const [armed, setArmed] = useState<{ minWidth: number } | null>(null);
  const isArmed = !!armed;
  useEffect(() => {
    if (!isArmed) return undefined;
    const timer = setTimeout(() => setArmed(null), ARMED_MS);
    return () => clearTimeout(timer);
  }, [isArmed]);

  const press = (event: MouseEvent<HTMLButtonElement>) => {
    // Nobody has read the question yet.
    if (isDoubleTap(event)) return;
    setArmed(isArmed ? null : { minWidth: event.currentTarget.offsetWidth });
    if (isArmed) onBuy();
  };
  return (
    <button
      type="button"
      onClick={press}
      disabled={disabled}
      style={{
        ...touchPrimaryButton(isArmed ? COLORS.warning : color),
        padding: "10px 12px",
        fontSize: 14,
        opacity: disabled ? 0.5 : 1,
        cursor: disabled ? "default" : "pointer",
        ...style,
        ...armed,
      }}
    >
      <span style={{ minWidth: 0, lineHeight: 1.35, overflowWrap: "anywhere" }}>
        {isArmed ? (
          `Sure? −${cost} ⭐`
        ) : (
          <>
            {label} <span style={{ whiteSpace: "nowrap" }}>· {cost} ⭐</span>
          </>
        )}
        {about && <About>{about}</About>}
      </span>
    </button>
  );
}
