import type { AnswerViewProps } from "./types.ts";

export function Categorize(_props: AnswerViewProps) {
  return null;
}
