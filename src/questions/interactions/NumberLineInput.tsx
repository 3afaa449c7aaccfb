import type { AnswerViewProps } from "./types.ts";

export function NumberLineInput(_props: AnswerViewProps) {
  return null;
}
