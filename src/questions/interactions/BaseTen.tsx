import type { AnswerViewProps } from "./types.ts";

export function BaseTen(_props: AnswerViewProps) {
  return null;
}
