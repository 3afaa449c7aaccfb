import type { CSSProperties } from "react";
import { alpha } from "../../core/design/colour.ts";
import { COLORS, INK, RADII, TYPE_SCALE, textInk } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import type { RuleSummary as Summary } from "../teachCards/teachCards.ts";
import { RuleStepLine } from "./RuleStepLine.tsx";

interface RuleSummaryProps {
  summary: Summary | undefined;
  accent?: string;
}

/** The rule that a deck was about, with its reason and its steps. */
export function RuleSummary({ summary, accent = COLORS.primary }: RuleSummaryProps) {
  if (!summary?.rule) return null;
  const { rule, concept, steps, skill } = summary;
  const ink = textInk(accent);
  const divider = `1px solid ${alpha(ink, 0.14)}`;
  return (
    <section
      style={{
        margin: "14px 0",
        padding: "16px 18px",
        border: `1.5px solid ${alpha(ink, 0.3)}`,
        borderRadius: RADII.lg,
        background: alpha(ink, 0.05),
      }}
    >
      <div style={{ ...LABEL, color: ink }}>{`💡 ${translate("the_rule")}`}</div>
      <div style={{ fontSize: 19, fontWeight: 700, lineHeight: 1.4 }}>{rule}</div>
      {concept && (
        <p style={{ margin: "12px 0", paddingTop: 10, borderTop: divider, lineHeight: 1.5 }}>
          <b style={{ color: ink }}>{`${translate("why_it_works")}: `}</b>
          {concept}
        </p>
      )}
      {steps.length > 0 && (
        <>
          <div style={{ ...LABEL, marginTop: 14, color: ink }}>{translate("step_by_step")}</div>
          {steps.map((step, i) => (
            <RuleStepLine key={i} step={step} accent={ink} />
          ))}
        </>
      )}
      {skill && <div style={{ marginTop: 8, fontSize: 12.5, color: INK.muted }}>{skill}</div>}
    </section>
  );
}

const LABEL: CSSProperties = { ...TYPE_SCALE.eyebrow, marginBottom: 6 };
