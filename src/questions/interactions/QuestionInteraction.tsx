import type { QuestionInteractionProps } from "./types.ts";

/** Draws a question of an interactive type and takes the child's answer. */
export function QuestionInteraction(_props: QuestionInteractionProps) {
  return null;
}
