import type { AnswerViewProps } from "./types.ts";

export function GraphicGapMatch(_props: AnswerViewProps) {
  return null;
}
