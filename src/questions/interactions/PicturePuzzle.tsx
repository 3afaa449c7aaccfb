import type { AnswerViewProps } from "./types.ts";

export function PicturePuzzle(_props: AnswerViewProps) {
  return null;
}
