import type { LessonPalette } from "../record/lessonPalette.ts";
import type { LessonFigure as Figure } from "../types.ts";

interface LessonFigureProps {
  figure: Figure;
  palette: LessonPalette;
}

/** The teaching picture of a slide. */
export function LessonFigure(_props: LessonFigureProps) {
  return null;
}
