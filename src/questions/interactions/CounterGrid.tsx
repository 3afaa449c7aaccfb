import type { AnswerViewProps } from "./types.ts";

export function CounterGrid(_props: AnswerViewProps) {
  return null;
}
