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

/** What the view of one question type gets. */
export interface AnswerViewProps extends QuestionInteractionProps {
  /** The verdict colour: primary before the reveal, then success or danger for the whole answer. */
  edge: string;
}
