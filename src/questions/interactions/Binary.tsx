import type { AnswerViewProps } from "./types.ts";

export function Binary(_props: AnswerViewProps) {
  return null;
}
