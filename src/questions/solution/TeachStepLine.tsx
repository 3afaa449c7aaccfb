import { type CSSProperties, type ReactNode, useMemo, useState } from "react";
import { mixColor, readableInk } from "../../core/design/colour.ts";
import { COLORS, INK, RADII, textInk } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import { rem } from "../card/rem.ts";
import { CALC_TEXT } from "./CalcChip.tsx";
import { StepMotion } from "./StepMotion.tsx";
import type { DisplayStep } from "./teachSteps.ts";

interface TeachStepLineProps {
  step: DisplayStep;
  /** The step that is being taught now. */
  current: boolean;
  /** The slide's colour. */
  col: string;
  accent?: string;
  /** Lights up parts of a text in a colour. */
  hl?: (text: string, colour: string) => ReactNode;
}

const BODY: CSSProperties = { fontSize: rem(16), fontWeight: 600, lineHeight: 1.45 };
const WHY: CSSProperties = { marginTop: 4, fontSize: rem(14), lineHeight: 1.5, color: INK.muted };
const WHY_LINK: CSSProperties = {
  minHeight: 44,
  padding: "0 8px 0 0",
  fontFamily: "inherit",
  fontSize: rem(14),
  fontWeight: 700,
  background: "none",
  border: "none",
  cursor: "pointer",
};

/** One worked step of a lesson; the reason behind the current one waits until it is asked for. */
export function TeachStepLine({ step, current, col, accent, hl }: TeachStepLineProps) {
  const [asked, setAsked] = useState(false);
  const chip = useMemo<CSSProperties>(() => {
    const ground = mixColor(COLORS.surface, col, 0.1);
    return {
      ...CALC_TEXT,
      display: "inline-block",
      marginTop: 6,
      padding: "5px 10px",
      borderRadius: RADII.sm,
      color: readableInk(col, 4.5, ground),
      background: ground,
    };
  }, [col]);
  const linkInk = useMemo(() => textInk(accent ?? COLORS.primary), [accent]);
  return (
    <div className={current ? "zq-step-in" : undefined} style={{ padding: "6px 0" }}>
      {current && <StepMotion />}
      <div style={{ ...BODY, color: current ? COLORS.text : INK.muted }}>
        {hl ? hl(step.body, col) : step.body}
      </div>
      {step.calc && <span style={chip}>{step.calc}</span>}
      {step.why &&
        (current && !asked ? (
          <button
            type="button"
            onClick={() => setAsked(true)}
            style={{ ...WHY_LINK, display: "block", color: linkInk }}
          >
            💡 {translate("why_q")}
          </button>
        ) : (
          <div style={WHY}>{step.why}</div>
        ))}
    </div>
  );
}
