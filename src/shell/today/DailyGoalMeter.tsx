import { COLORS, INK, RADII } from "../../core/design/tokens.ts";
import { percentOf } from "../../core/numbers.ts";
import { hourName } from "./dayWords.ts";
import type { BlockProps } from "./types.ts";

/** How far the day's goal is. */
export function DailyGoalMeter({ data }: BlockProps<"goal">) {
  const { answered, goal, streak, habitDue, usualHour } = data;
  if (!goal) return null;
  const met = answered >= goal;
  const percent = percentOf(answered, goal);
  const usual = usualHour === null ? "" : ` — you normally start around ${hourName(usualHour)}`;
  return (
    <section aria-label="Today's goal">
      {habitDue && (
        <p style={{ margin: "0 0 8px", fontSize: 14, color: INK.muted }}>
          ⏰ This is usually your time{usual}.
        </p>
      )}
      <div style={{ display: "flex", justifyContent: "space-between", fontWeight: 750 }}>
        <span>{met ? "Goal smashed!" : `${answered} / ${goal} questions today`}</span>
        {streak > 0 && <span title="Day streak">🔥 {streak}</span>}
      </div>
      <div
        role="progressbar"
        aria-label="Today's goal"
        aria-valuenow={percent}
        style={{
          height: 12,
          marginTop: 8,
          borderRadius: RADII.pill,
          background: COLORS.border,
          overflow: "hidden",
        }}
      >
        <div
          style={{
            width: `${percent}%`,
            height: "100%",
            borderRadius: RADII.pill,
            background: met ? COLORS.success : COLORS.primary,
            transition: "width 0.4s",
          }}
        />
      </div>
    </section>
  );
}
