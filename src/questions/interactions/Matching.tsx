import type { AnswerViewProps } from "./types.ts";

export function Matching(_props: AnswerViewProps) {
  return null;
}
