import { type LazyPicture, lazyPicture } from "../../questions/visuals/lazyPicture.tsx";
import { pictureOf } from "../../questions/visuals/table.ts";

/** Figures that show more than the teaching picture of the same name; fetched when first shown. */
const FIGURE_DRAWERS = new Map<string, LazyPicture>([
  [
    "number-line",
    lazyPicture(async () => (await import("./NumberLineFigure.tsx")).NumberLineFigure),
  ],
  ["bar-model", lazyPicture(async () => (await import("./BarModelFigure.tsx")).BarModelFigure)],
  ["array-grid", lazyPicture(async () => (await import("./ArrayGridFigure.tsx")).ArrayGridFigure)],
  [
    "fraction-bar",
    lazyPicture(async () => (await import("./FractionBarFigure.tsx")).FractionBarFigure),
  ],
  ["ten-frame", lazyPicture(async () => (await import("./TenFrameFigure.tsx")).TenFrameFigure)],
  ["part-whole", lazyPicture(async () => (await import("./PartWholeFigure.tsx")).PartWholeFigure)],
  ["graph", lazyPicture(async () => (await import("./GraphFigure.tsx")).GraphFigure)],
]);

/** How a kind of figure is drawn. The others look as they do beside a question. */
export function drawingOf(kind: string): LazyPicture | undefined {
  return FIGURE_DRAWERS.get(kind) ?? pictureOf(kind);
}
