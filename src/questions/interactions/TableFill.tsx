import type { AnswerViewProps } from "./types.ts";

export function TableFill(_props: AnswerViewProps) {
  return null;
}
