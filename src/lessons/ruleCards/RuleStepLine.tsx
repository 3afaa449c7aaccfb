import { alpha } from "../../core/design/colour.ts";
import { INK, TYPE_SCALE, textInk } from "../../core/design/tokens.ts";
import { stepCalcText } from "../../questions/teach.ts";
import type { SummaryStep } from "../teachCards/teachCards.ts";

interface RuleStepLineProps {
  step: SummaryStep;
  accent: string;
}

/** One step of a method: what to do and why, and the sum beside it. */
export function RuleStepLine({ step, accent }: RuleStepLineProps) {
  const calc = stepCalcText(step);
  return (
    <div
      style={{
        display: "flex",
        // A long sum goes below the words.
        flexWrap: "wrap",
        justifyContent: "space-between",
        gap: "4px 14px",
        padding: "9px 0",
        borderTop: `1px solid ${alpha(accent, 0.14)}`,
        fontSize: 14.5,
        lineHeight: 1.45,
      }}
    >
      <div style={{ flex: "1 1 150px" }}>
        {step.say}
        {step.why && <div style={{ fontSize: 13, color: INK.muted }}>{step.why}</div>}
      </div>
      {calc && (
        <b style={{ ...TYPE_SCALE.num, color: textInk(accent), overflowWrap: "anywhere" }}>
          {calc}
        </b>
      )}
    </div>
  );
}
