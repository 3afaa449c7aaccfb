import { useEffect } from "react";
import { INK } from "../../core/design/tokens.ts";
import { initialResponse, isAnswerCorrect } from "../answers.ts";
import type { InteractiveType } from "../types.ts";
import { markColor } from "./parts.tsx";
import { canBeAnswered, isInteractive } from "./payload.ts";
import type { Mark, QuestionInteractionProps } from "./types.ts";
import { ANSWER_VIEWS } from "./views.ts";

/** Draws a question of an interactive type and takes the child's answer. */
export function QuestionInteraction(props: QuestionInteractionProps) {
  const { type } = props.q;
  if (!isInteractive(type)) return null;
  if (!canBeAnswered(props.q)) {
    return <p style={{ margin: 0, color: INK.danger }}>Unsupported question type: {type}</p>;
  }
  return <Answer {...props} type={type} />;
}

function Answer({ type, ...props }: QuestionInteractionProps & { type: InteractiveType }) {
  const { q, selected, setSelected, revealed, colors } = props;

  useEffect(() => {
    // A graded question comes as a new record too, but its answer is no longer open.
    if (!revealed && selected == null) setSelected(initialResponse(q));
  }, [q]);

  const View = ANSWER_VIEWS[type];
  let verdict: Mark = "chosen";
  // A written answer is marked elsewhere: its view says nothing about right and wrong.
  if (revealed && type !== "free-text") verdict = isAnswerCorrect(q, selected) ? "right" : "wrong";
  return <View {...props} verdict={verdict} edge={markColor(verdict, colors)} />;
}
