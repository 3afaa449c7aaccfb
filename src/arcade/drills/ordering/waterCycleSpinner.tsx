import { COLORS } from "../../../core/design/tokens.ts";
import { AT_ONCE, waterCycleTask } from "../../../core/facts/waterCycle.ts";
import type { Draw, PictureProps, Question, QuestionDrill } from "../types.ts";

interface StageAsked extends Question {
  clue?: string;
}

function stageAsked({ tier, random }: Draw): StageAsked {
  const task = waterCycleTask(tier, random);
  const from = task.opts.map(({ id, name, e }) => ({ key: id, label: name, e }));
  if (task.kind === "which") {
    return {
      lead: "Which stage is this? 🔍",
      clue: task.prompt,
      tones: { right: [740, 70] },
      answer: { by: "choosing", right: task.ansId, from, optionLook: "markedBold", fontSize: 15 },
    };
  }
  const start = task.seq[0]!;
  return {
    lead: "Tap the water cycle *in order*, starting from:",
    words: `${start.e} ${start.name}`,
    ink: "primary",
    answer: {
      by: "ordering",
      from,
      right: task.seq.map(({ id }) => id),
      together: AT_ONCE,
      tone: 600,
      columns: 2,
      shows: "marks",
      endsAtSlip: true,
    },
  };
}

function Clue({ question: { clue } }: PictureProps<StageAsked>) {
  if (!clue) return null;
  return (
    <p
      style={{
        margin: "10px 0 14px",
        padding: 12,
        border: `2px solid ${COLORS.border}`,
        borderRadius: 12,
        background: COLORS.surfaceHi,
        fontSize: 17,
        fontWeight: 700,
        lineHeight: 1.4,
      }}
    >
      {clue}
    </p>
  );
}

export const waterCycleSpinner: QuestionDrill<StageAsked> = {
  length: { rounds: 8, base: 5 },
  delay: 950,
  // The taps in order have sounded already.
  tones: { right: null },
  readyBanner: "💧☀️☁️🌧️",
  ruleSentence:
    "Spin the water cycle! Tap the stages *in order*, or spot the stage from its clue. {rounds} rounds — get {target} right to level up.",
  unitWord: "cycles spun",
  scoreStyle: "small",
  ask: stageAsked,
  Picture: Clue,
};
