import { type LazyPicture, lazyPicture } from "../visuals/lazyPicture.tsx";

/** How each type of question figure is drawn: one module a type, fetched when first shown. */
export const FIGURES: Record<string, LazyPicture> = {
  "right-triangle": lazyPicture(
    async () => (await import("./RightTriangleFigure.tsx")).RightTriangleFigure,
  ),
  rectangle: lazyPicture(async () => (await import("./RectangleFigure.tsx")).RectangleFigure),
  triangle: lazyPicture(async () => (await import("./TriangleFigure.tsx")).TriangleFigure),
  sector: lazyPicture(async () => (await import("./SectorFigure.tsx")).SectorFigure),
  plot: lazyPicture(async () => (await import("./PlotFigure.tsx")).PlotFigure),
  coord: lazyPicture(async () => (await import("./CoordFigure.tsx")).CoordFigure),
  "angles-point": lazyPicture(
    async () => (await import("./AnglesPointFigure.tsx")).AnglesPointFigure,
  ),
  circle: lazyPicture(async () => (await import("./CircleFigure.tsx")).CircleFigure),
  circuit: lazyPicture(async () => (await import("./CircuitFigure.tsx")).CircuitFigure),
  "food-chain": lazyPicture(async () => (await import("./FoodChainFigure.tsx")).FoodChainFigure),
  cell: lazyPicture(async () => (await import("./CellFigure.tsx")).CellFigure),
  "ten-frame": lazyPicture(async () => (await import("./TenFrameFigure.tsx")).TenFrameFigure),
  array: lazyPicture(async () => (await import("./ArrayFigure.tsx")).ArrayFigure),
  "bar-model": lazyPicture(async () => (await import("./BarModelFigure.tsx")).BarModelFigure),
  "area-model": lazyPicture(async () => (await import("./AreaModelFigure.tsx")).AreaModelFigure),
};

export function figureOf(type: string | undefined): LazyPicture | undefined {
  return type && Object.hasOwn(FIGURES, type) ? FIGURES[type] : undefined;
}
