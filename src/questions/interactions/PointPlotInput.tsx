import type { AnswerViewProps } from "./types.ts";

export function PointPlotInput(_props: AnswerViewProps) {
  return null;
}
