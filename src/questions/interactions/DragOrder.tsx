import type { AnswerViewProps } from "./types.ts";

export function DragOrder(_props: AnswerViewProps) {
  return null;
}
