import { type CSSProperties, useMemo } from "react";
import { COLORS, INK, RADII } from "../../core/design/tokens.ts";
import { QuestionInteraction } from "../interactions/QuestionInteraction.tsx";
import { INTERACTIVE_TYPES, type QuestionRecord, type QuestionResponse } from "../types.ts";
import { AnswerField } from "./AnswerField.tsx";
import { Choices } from "./Choices.tsx";
import { Drawable } from "./Drawable.tsx";
import type { CardFlavour } from "./flavours.ts";
import { rem } from "./rem.ts";
import { SOFT } from "./softGrounds.ts";
import type { Verdict } from "./verdict.ts";

const INTERACTIVE = new Set<string>(INTERACTIVE_TYPES);

interface AnswerAreaProps {
  q: QuestionRecord;
  value: QuestionResponse;
  onChange: (response: QuestionResponse) => void;
  revealed: boolean;
  correctAnswer?: string | null;
  verdict: Verdict;
  accent: string;
  flavour: CardFlavour;
}

function TypedAnswer({ value, onChange, revealed, verdict, flavour }: AnswerAreaProps) {
  const tone = verdict && (verdict === "right" ? "success" : "danger");
  const style = useMemo<CSSProperties>(
    () => ({
      minHeight: 50,
      fontFamily: flavour.qFont.fontFamily,
      fontSize: rem(16),
      fontWeight: 600,
      borderRadius: flavour.optRadius,
      ...(tone ? { border: `2px solid ${COLORS[tone]}`, background: SOFT[tone] } : {}),
    }),
    [flavour, tone],
  );
  return (
    <AnswerField
      value={value === null || value === undefined ? "" : String(value)}
      onChange={onChange}
      readOnly={revealed}
      label="Type your answer"
      placeholder="Type your answer…"
      className={verdict ? (verdict === "right" ? "zq-pop" : "zq-shake") : undefined}
      style={style}
    />
  );
}

/** The interactive views draw dark words, so a dark card lends them a light ground. */
const LIGHT_PANEL: CSSProperties = {
  padding: 14,
  borderRadius: RADII.md,
  background: COLORS.surface,
  color: COLORS.text,
};

function InteractiveAnswer(props: AnswerAreaProps) {
  const { q, value, onChange, revealed, correctAnswer, flavour } = props;
  // The view colours right and wrong by the record's own answer, which not every caller lays in.
  const graded = useMemo(
    () => (revealed && correctAnswer ? { ...q, answer: q.answer ?? correctAnswer } : q),
    [q, revealed, correctAnswer],
  );
  return (
    <div style={flavour.dark ? LIGHT_PANEL : undefined}>
      <QuestionInteraction
        q={graded}
        selected={value}
        setSelected={onChange}
        revealed={revealed}
        colors={COLORS}
      />
    </div>
  );
}

function Unsupported({ type }: { type: string }) {
  return (
    <p
      style={{
        margin: 0,
        padding: "12px 14px",
        borderRadius: RADII.md,
        color: INK.danger,
        background: SOFT.danger,
      }}
    >
      Unsupported question type: {type}
    </p>
  );
}

function viewFor(type: string) {
  if (type === "mcq" || type === "numeric") return Choices;
  if (type === "fill") return TypedAnswer;
  return INTERACTIVE.has(type) ? InteractiveAnswer : null;
}

/** Where the child answers: the control that suits the question's type. */
export function AnswerArea(props: AnswerAreaProps) {
  const View = viewFor(props.q.type);
  const unsupported = <Unsupported type={props.q.type} />;
  return View ? (
    <Drawable otherwise={unsupported}>
      <View {...props} />
    </Drawable>
  ) : (
    unsupported
  );
}
