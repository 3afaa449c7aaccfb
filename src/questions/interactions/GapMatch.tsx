import type { AnswerViewProps } from "./types.ts";

export function GapMatch(_props: AnswerViewProps) {
  return null;
}
