import type { AnswerViewProps } from "./types.ts";

export function Balance(_props: AnswerViewProps) {
  return null;
}
