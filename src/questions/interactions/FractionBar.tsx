import type { AnswerViewProps } from "./types.ts";

export function FractionBar(_props: AnswerViewProps) {
  return null;
}
