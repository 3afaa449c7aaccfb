import type { FigureSpec } from "../types.ts";

/** The small labelled diagram that a question's text refers to. */
export function GeometryFigure(_props: { figure?: FigureSpec | null }) {
  return null;
}
