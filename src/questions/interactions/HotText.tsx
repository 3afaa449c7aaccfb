import type { AnswerViewProps } from "./types.ts";

export function HotText(_props: AnswerViewProps) {
  return null;
}
