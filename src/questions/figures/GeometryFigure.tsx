import { COLORS } from "../../core/design/tokens.ts";
import type { FigureSpec } from "../types.ts";
import { usePicture } from "../visuals/lazyPicture.tsx";
import { figureOf } from "./table.ts";

/** The small labelled diagram that a question's text refers to, or nothing. */
export function GeometryFigure({ figure }: { figure?: FigureSpec | null }) {
  const draw = usePicture(figureOf(figure?.type));
  const picture = figure && draw?.({ params: figure, accent: COLORS.accent });
  return picture ? <figure style={{ margin: "0 0 12px" }}>{picture}</figure> : null;
}
