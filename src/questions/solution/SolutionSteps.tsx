import type { CSSProperties, ReactNode } from "react";
import { COLORS, INK } from "../../core/design/tokens.ts";
import { rem } from "../card/rem.ts";
import { SOFT } from "../card/softGrounds.ts";
import type { DisplayStep } from "./teachSteps.ts";

interface SolutionStepsProps {
  steps: DisplayStep[];
  /** How a step's calculation is drawn; `newest` for the last step shown. */
  calc: (text: string, newest: boolean) => ReactNode;
}

const LIST: CSSProperties = { display: "grid", gap: 12, margin: 0, padding: 0, listStyle: "none" };
const STEP: CSSProperties = { display: "flex", gap: 10 };
const NUMBER: CSSProperties = {
  display: "inline-flex",
  alignItems: "center",
  justifyContent: "center",
  flexShrink: 0,
  width: 24,
  height: 24,
  fontSize: rem(12.5),
  fontWeight: 800,
  color: INK.teal,
  background: SOFT.teal,
  borderRadius: "50%",
};
const TEXT: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "minmax(0, 1fr)",
  justifyItems: "start",
  gap: 6,
  flex: 1,
  minWidth: 0,
  fontSize: rem(15),
  lineHeight: 1.5,
  color: COLORS.text,
  overflowWrap: "anywhere",
};
const WHY: CSSProperties = { fontSize: rem(13.5), color: INK.muted };

/** Numbered worked steps; the newest one rises in. */
export function SolutionSteps({ steps, calc }: SolutionStepsProps) {
  return (
    <ol style={LIST}>
      {steps.map((step, i) => {
        const newest = i === steps.length - 1;
        return (
          <li key={i} className={newest ? "zq-step-in" : undefined} style={STEP}>
            <span style={NUMBER}>{i + 1}</span>
            <div style={TEXT}>
              <span>{step.body}</span>
              {step.calc && calc(step.calc, newest)}
              {step.why && <span style={WHY}>{step.why}</span>}
            </div>
          </li>
        );
      })}
    </ol>
  );
}
