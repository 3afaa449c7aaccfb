import { type LazyPicture, lazyPicture } from "./lazyPicture.tsx";

/** How each kind of teaching picture is drawn: one module a kind, fetched when first shown. */
export const TEACH_VISUALS: Record<string, LazyPicture> = {
  "fraction-bar": lazyPicture(
    async () => (await import("./FractionBarPicture.tsx")).FractionBarPicture,
  ),
  "percent-grid": lazyPicture(
    async () => (await import("./PercentGridPicture.tsx")).PercentGridPicture,
  ),
  "bar-model": lazyPicture(async () => (await import("./BarModelPicture.tsx")).BarModelPicture),
  "array-grid": lazyPicture(async () => (await import("./ArrayGridPicture.tsx")).ArrayGridPicture),
  "number-line": lazyPicture(
    async () => (await import("./NumberLinePicture.tsx")).NumberLinePicture,
  ),
  "area-rect": lazyPicture(async () => (await import("./AreaRectPicture.tsx")).AreaRectPicture),
  "formula-triangle": lazyPicture(
    async () => (await import("./FormulaTrianglePicture.tsx")).FormulaTrianglePicture,
  ),
  "text-parts": lazyPicture(async () => (await import("./TextPartsPicture.tsx")).TextPartsPicture),
  "place-value-chart": lazyPicture(
    async () => (await import("./PlaceValueChartPicture.tsx")).PlaceValueChartPicture,
  ),
  "ten-frame": lazyPicture(async () => (await import("./TenFramePicture.tsx")).TenFramePicture),
  "part-whole": lazyPicture(async () => (await import("./PartWholePicture.tsx")).PartWholePicture),
  timeline: lazyPicture(async () => (await import("./TimelinePicture.tsx")).TimelinePicture),
  clock: lazyPicture(async () => (await import("./ClockPicture.tsx")).ClockPicture),
  map: lazyPicture(async () => (await import("./MapPicture.tsx")).MapPicture),
  "labelled-diagram": lazyPicture(
    async () => (await import("./LabelledDiagramPicture.tsx")).LabelledDiagramPicture,
  ),
  cycle: lazyPicture(async () => (await import("./CyclePicture.tsx")).CyclePicture),
  "cell-diagram": lazyPicture(
    async () => (await import("./CellDiagramPicture.tsx")).CellDiagramPicture,
  ),
  "circuit-diagram": lazyPicture(
    async () => (await import("./CircuitDiagramPicture.tsx")).CircuitDiagramPicture,
  ),
  "food-chain": lazyPicture(async () => (await import("./FoodChainPicture.tsx")).FoodChainPicture),
  pictogram: lazyPicture(async () => (await import("./PictogramPicture.tsx")).PictogramPicture),
  graph: lazyPicture(async () => (await import("./GraphPicture.tsx")).GraphPicture),
  venn: lazyPicture(async () => (await import("./VennPicture.tsx")).VennPicture),
  angle: lazyPicture(async () => (await import("./AnglePicture.tsx")).AnglePicture),
  net: lazyPicture(async () => (await import("./NetPicture.tsx")).NetPicture),
};

export function pictureOf(kind: string | undefined): LazyPicture | undefined {
  return kind && Object.hasOwn(TEACH_VISUALS, kind) ? TEACH_VISUALS[kind] : undefined;
}
