interface LessonReelProps {
  manifest: Record<string, unknown>;
  onClose: () => void;
  accent?: string;
}

/** Plays a narrated reel over the page. */
export function LessonReel(_props: LessonReelProps) {
  return null;
}
