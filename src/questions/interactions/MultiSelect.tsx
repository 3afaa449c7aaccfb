import type { AnswerViewProps } from "./types.ts";

export function MultiSelect(_props: AnswerViewProps) {
  return null;
}
