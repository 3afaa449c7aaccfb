import { type FormEvent, useState } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { apiRequest } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { ProgressBar } from "../../core/design/ProgressBar.tsx";
import { Section } from "../../core/design/Section.tsx";
import { CARD, COLORS, GHOST_BUTTON, HAIRLINE, INK, INPUT } from "../../core/design/tokens.ts";
import { useBusy } from "../../core/useBusy.ts";
import { POINTS_A_PRESS, SAVINGS_GOAL_RULES } from "./savingsGoalRules.ts";
import type { SavingsGoal } from "./types.ts";
import type { Act } from "./useActions.ts";

export function SavingsGoals({ goals, act }: { goals: SavingsGoal[]; act: Act }) {
  return (
    <Section title="Savings goals">
      <div style={{ ...CARD, padding: "0 16px" }}>
        {goals.map((goal) => (
          <GoalRow key={goal.id} goal={goal} act={act} />
        ))}
        <NewGoal act={act} />
      </div>
    </Section>
  );
}

function GoalRow({ goal, act }: { goal: SavingsGoal; act: Act }) {
  const { id, emoji, title, saved, target, achieved_at } = goal;
  const contribute = async () => {
    const path = `/kid/goals/${encodeURIComponent(id)}/contribute`;
    return (await apiRequest<{ msg?: string }>("POST", path, { points: POINTS_A_PRESS })).msg;
  };
  return (
    <div style={{ padding: "14px 0", borderBottom: `1px solid ${HAIRLINE}` }}>
      <div style={{ display: "flex", flexWrap: "wrap", alignItems: "center", gap: "8px 12px" }}>
        <div style={{ flex: "1 1 110px", minWidth: 0, overflowWrap: "anywhere" }}>
          <div style={{ fontSize: 15, fontWeight: 700 }}>
            {emoji} {title}
          </div>
          <div style={{ fontSize: 13.5, color: INK.muted }}>
            {saved.toLocaleString()}/{target.toLocaleString()}
            {achieved_at && " 🎉"}
          </div>
        </div>
        {!achieved_at && (
          <ActionButton act={() => act(contribute)}>
            {`+${POINTS_A_PRESS} from points`}
            <About>{title}</About>
          </ActionButton>
        )}
      </div>
      <ProgressBar
        label={title}
        part={saved}
        total={target}
        color={achieved_at ? COLORS.success : COLORS.warning}
        style={{ marginTop: 8 }}
      />
    </div>
  );
}

function NewGoal({ act }: { act: Act }) {
  const [title, setTitle] = useState("");
  const [target, setTarget] = useState("");
  const [busy, run] = useBusy();
  const isWhole = /^\d+$/.test(target) && Number(target) > 0;
  const isReady = title.trim() !== "" && isWhole;

  const add = async () => {
    const added = await act(async () => {
      await apiRequest("POST", "/kid/goals", { title: title.trim(), target: Number(target) });
      return undefined;
    });
    if (!added) return;
    setTitle("");
    setTarget("");
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isReady) run(add);
  };

  return (
    <form
      onSubmit={submit}
      style={{ display: "flex", flexWrap: "wrap", gap: 8, padding: "14px 0" }}
    >
      <input
        aria-label="New goal"
        placeholder="New goal…"
        maxLength={SAVINGS_GOAL_RULES.longestTitle}
        value={title}
        onInput={(event) => setTitle(event.currentTarget.value)}
        style={{ ...INPUT, flex: "1 1 120px", minWidth: 0, minHeight: 44 }}
      />
      <input
        type="number"
        aria-label="Points it takes"
        placeholder="target"
        min={1}
        max={SAVINGS_GOAL_RULES.highestTarget}
        value={target}
        onInput={(event) => setTarget(event.currentTarget.value)}
        style={{ ...INPUT, width: 88, minHeight: 44 }}
      />
      <button
        type="submit"
        disabled={!isReady}
        aria-busy={busy}
        style={{
          ...GHOST_BUTTON,
          ...(!isReady && { color: INK.muted, boxShadow: "none", cursor: "default" }),
        }}
      >
        Add
      </button>
    </form>
  );
}
