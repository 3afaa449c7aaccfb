import type { Go } from "../navigation.ts";

export function SessionCompleteDialog(_props: { go: Go }) {
  return null;
}
