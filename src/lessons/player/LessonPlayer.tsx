import type { LessonCloseInfo } from "../completion.ts";
import type { MacroskillLesson } from "../types.ts";

export interface LessonPlayerProps {
  data: MacroskillLesson;
  onClose: (seconds: number, info: LessonCloseInfo) => void;
  /** A section theme's id. */
  theme?: string;
  /** The lesson opened by itself, since the child is stuck. */
  stuck?: boolean;
}

export function LessonPlayer(_props: LessonPlayerProps) {
  return null;
}
