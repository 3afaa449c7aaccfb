import type { AnswerViewProps } from "./types.ts";

export function ClockAnswer(_props: AnswerViewProps) {
  return null;
}
