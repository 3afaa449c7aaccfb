import type { AnswerViewProps } from "./types.ts";

export function DrawLineInput(_props: AnswerViewProps) {
  return null;
}
