import { alpha } from "../../core/design/colour.ts";
import { COLORS, INK, RADII, TYPE_SCALE, textInk } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";

interface RuleBoxProps {
  rule?: string | null;
  /** Why the rule works. */
  concept?: string | null;
  accent?: string;
}

/** The lesson's rule; nothing without one. */
export function RuleBox({ rule, concept, accent = COLORS.primary }: RuleBoxProps) {
  if (!rule) return null;
  const ink = textInk(accent);
  return (
    <div
      style={{
        background: alpha(accent, 0.07),
        border: `1.5px solid ${alpha(accent, 0.28)}`,
        borderRadius: RADII.md,
        padding: "12px 14px",
        overflowWrap: "anywhere",
      }}
    >
      <div style={{ ...TYPE_SCALE.eyebrow, fontSize: 12, color: ink }}>
        💡 {translate("the_rule")}
      </div>
      <div style={{ marginTop: 6, fontSize: 18, fontWeight: 800, lineHeight: 1.4 }}>{rule}</div>
      {concept && (
        <div
          style={{
            marginTop: 10,
            paddingTop: 10,
            borderTop: `1px solid ${alpha(accent, 0.22)}`,
            fontSize: 15,
            lineHeight: 1.5,
            color: INK.muted,
          }}
        >
          <b style={{ color: ink }}>{translate("why_it_works")}: </b>
          {concept}
        </div>
      )}
    </div>
  );
}
