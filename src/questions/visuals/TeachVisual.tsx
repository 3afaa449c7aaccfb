import type { VisualSpec } from "../types.ts";

interface TeachVisualProps {
  visual?: VisualSpec | null;
  accent?: string;
  /** A new key plays the picture's motion again. */
  sceneKey?: string;
}

/** The card that shows one teaching picture. */
export function TeachVisual(_props: TeachVisualProps) {
  return null;
}
