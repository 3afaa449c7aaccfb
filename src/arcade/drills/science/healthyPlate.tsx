import { COLORS, INK } from "../../../core/design/tokens.ts";
import { capitalise } from "../../../core/facts/capitalise.ts";
import { FOOD_GROUPS, type HealthyPlateTask, healthyPlateTask } from "../../../core/facts/foods.ts";
import { Icon } from "../../../core/facts/Icon.tsx";
import type { Draw, PictureProps, Question, QuestionDrill } from "../types.ts";

interface PlateAsked extends Question {
  task: HealthyPlateTask;
}

const BUTTONS = FOOD_GROUPS.map(({ id, label, e, col }) => ({
  key: id,
  // Where it has to break, in large type on a small phone.
  label: label.replace("Carbohydrates", "Carbo\u00adhydrates"),
  e,
  colour: col,
}));

function plateAsked({ tier, random }: Draw): PlateAsked {
  const task = healthyPlateTask(tier, random);
  const { e, label } = FOOD_GROUPS.find(({ id }) => id === task.answer)!;
  return {
    task,
    reveal: `It's ${e} ${label}!`,
    answer: {
      by: "choosing",
      right: task.answer,
      from: BUTTONS,
      optionLook: "edged",
      fontSize: 16,
    },
  };
}

/** One food to sort, or a plate on which a group is missing. */
function Foods({ question: { task } }: PictureProps<PlateAsked>) {
  if (task.type === "sort") {
    const { e, n } = task.food;
    return (
      <div style={{ fontSize: 14, color: INK.muted }}>
        <div style={{ fontSize: 72, lineHeight: 1.25 }}>
          <Icon e={e} />
        </div>
        <strong style={{ display: "block", fontSize: 24, color: COLORS.text }}>
          {n.split(" ").map(capitalise).join(" ")}
        </strong>
        Which food group does it belong to?
      </div>
    );
  }
  return (
    <>
      A balanced plate needs <strong>all 5 groups</strong>. This plate has:
      <div style={{ display: "flex", justifyContent: "center", gap: 8, margin: "12px 0" }}>
        {task.plate.map(({ e, n }) => (
          <div key={n} style={{ width: 58, fontSize: 12, lineHeight: 1.2 }}>
            <div style={TILE}>
              <Icon e={e} />
            </div>
            {n}
          </div>
        ))}
      </div>
      <strong>
        Which group is <span style={{ color: INK.danger }}>MISSING</span>?
      </strong>
    </>
  );
}

const TILE = {
  display: "grid",
  placeItems: "center",
  height: 54,
  marginBottom: 4,
  border: `2px solid ${COLORS.border}`,
  borderRadius: "50%",
  background: COLORS.surface,
  fontSize: 28,
} as const;

export const healthyPlate: QuestionDrill<PlateAsked> = {
  length: { rounds: 8, base: 5 },
  delay: 950,
  tones: { right: [740, 70] },
  readyBanner: "🥗",
  ruleSentence:
    "Sort each food into its *food group*! {rounds} rounds — get {target} right to level up.",
  unitWord: "sorted",
  scoreStyle: "small",
  ask: plateAsked,
  Above: Foods,
};
