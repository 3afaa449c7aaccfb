import type { Palette } from "../../core/design/tokens.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";

export interface QuestionInteractionProps {
  q: QuestionRecord;
  /** The child's answer so far; null when there is none yet. */
  selected: QuestionResponse;
  /** Takes the whole new answer after every change. */
  setSelected: (response: QuestionResponse) => void;
  /** Graded: no control changes the answer any more. */
  revealed: boolean;
  colors: Palette;
}

/** How a thing that can be chosen stands: "right" and "wrong" only after the reveal. */
export type Mark = "open" | "chosen" | "right" | "wrong";

/** What the view of one question type gets. */
export interface AnswerViewProps extends QuestionInteractionProps {
  /** The verdict on the whole answer; "chosen" before the reveal. */
  verdict: Mark;
  /** The verdict's colour: primary before the reveal, then success or danger. */
  edge: string;
}
