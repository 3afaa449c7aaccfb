import type { AnswerViewProps } from "./types.ts";

export function FreeTextAnswer(_props: AnswerViewProps) {
  return null;
}
