import { About } from "../../../../core/access/Unseen.tsx";
import { COLORS, primaryButton } from "../../../../core/design/tokens.ts";
import type { Practise } from "../types.ts";
import { edged, ROW, TEXT, TITLE } from "./reportStyles.ts";

interface FixItPlanProps {
  plan: { skillId: string; label: string }[];
  practise: Practise;
}

/** What to practise next, one press away. */
export function FixItPlan({ plan, practise }: FixItPlanProps) {
  const skills = plan.map(({ skillId, label }) => ({ id: skillId, label }));
  const button = { ...primaryButton(COLORS.warning), minHeight: 44 };
  return (
    <section aria-label="Your fix-it plan" style={edged(COLORS.warning)}>
      <div role="heading" aria-level={2} style={TITLE}>
        🎯 Your fix-it plan
      </div>
      <p style={TEXT}>A few skills to strengthen from this test — start right here:</p>
      <ul style={{ display: "grid", gap: 10, margin: "14px 0 0", padding: 0, listStyle: "none" }}>
        {skills.map((skill) => (
          <li key={skill.id} style={{ ...ROW, ...TEXT, fontWeight: 600 }}>
            <span>📌 {skill.label}</span>
            <button
              type="button"
              onClick={() => practise([skill])}
              style={{ ...button, flexShrink: 0 }}
            >
              Practise →<About>{skill.label}</About>
            </button>
          </li>
        ))}
      </ul>
      {skills.length > 1 && (
        <button
          type="button"
          onClick={() => practise(skills)}
          style={{ ...button, width: "100%", marginTop: 14 }}
        >
          Practise all my weak spots →
        </button>
      )}
    </section>
  );
}
