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

/** Fields out of a payload: each may be missing, or of another kind than it should be. */
type Fields<Name extends string> = { [name in Name]?: unknown };

/** What questions that are answered on a figure bring along. */
// biome-ignore format: one line for each type of question
export type GraphPayload = Fields<
  | "min" | "max" | "step" | "marks" | "leftLabel" | "rightLabel"
  | "xMin" | "xMax" | "yMin" | "yMax" | "xStep" | "yStep" | "nPoints" | "xLabel"
  | "grid" | "target" | "points"
  | "diagram" | "regions" | "choices"
>;

/** What questions that are answered with something to handle bring along. */
// biome-ignore format: one line for each type of question
export type ManipulativePayload = Fields<
  | "minuteStep"
  | "parts"
  | "rows" | "cols" | "given" | "frame" | "label"
  | "max"
  | "leftConst" | "rightConst" | "coeff" | "maxX"
>;

/** What picture puzzles bring along, besides their options. */
// biome-ignore format: one line for each type of question
export type PuzzlePayload = Fields<
  | "options"
  | "sequence"
  | "grid"
  | "keys" | "target"
  | "g" | "foldAxes" | "folded"
  | "heights"
  | "diagram" | "highlight"
>;

/** One shape of a picture puzzle. */
// biome-ignore format: one line for what each kind of shape has
export type ShapeSpec = Fields<
  | "kind" | "color" | "fill" | "dots" | "rot"
  | "sides"
  | "w" | "h"
  | "rx" | "ry"
  | "points"
  | "solid"
>;

/** A picture that is drawn from simple forms; questions ask about its parts. */
export type PictureDiagramSpec = Fields<"w" | "h" | "draw" | "parts">;

/** One form of such a picture. */
// biome-ignore format: one line for what each kind of form has
export type DrawPrimitive = Fields<
  | "t" | "fill" | "stroke" | "w" | "sw"
  | "x1" | "y1" | "x2" | "y2"
  | "cx" | "cy" | "r"
  | "rx" | "ry" | "rot"
  | "x" | "y" | "h"
  | "points"
  | "d"
  | "s" | "size" | "anchor"
>;
