import type { AnswerViewProps } from "./types.ts";

export function Hotspot(_props: AnswerViewProps) {
  return null;
}
