import { type LazyPicture, lazyPicture } from "./lazyPicture.tsx";

/** How each kind of teaching picture is drawn: one module a kind, fetched when first shown. */
export const TEACH_VISUALS: Record<string, LazyPicture> = {
  "fraction-bar": lazyPicture(
    async () => (await import("./numbers/FractionBarPicture.tsx")).FractionBarPicture,
  ),
  "percent-grid": lazyPicture(
    async () => (await import("./numbers/PercentGridPicture.tsx")).PercentGridPicture,
  ),
  "bar-model": lazyPicture(
    async () => (await import("./numbers/BarModelPicture.tsx")).BarModelPicture,
  ),
  "array-grid": lazyPicture(
    async () => (await import("./numbers/ArrayGridPicture.tsx")).ArrayGridPicture,
  ),
  "number-line": lazyPicture(
    async () => (await import("./numbers/NumberLinePicture.tsx")).NumberLinePicture,
  ),
  "area-rect": lazyPicture(
    async () => (await import("./shapes/AreaRectPicture.tsx")).AreaRectPicture,
  ),
  "formula-triangle": lazyPicture(
    async () => (await import("./numbers/FormulaTrianglePicture.tsx")).FormulaTrianglePicture,
  ),
  "text-parts": lazyPicture(
    async () => (await import("./words/TextPartsPicture.tsx")).TextPartsPicture,
  ),
  "place-value-chart": lazyPicture(
    async () => (await import("./numbers/PlaceValueChartPicture.tsx")).PlaceValueChartPicture,
  ),
  "ten-frame": lazyPicture(
    async () => (await import("./numbers/TenFramePicture.tsx")).TenFramePicture,
  ),
  "part-whole": lazyPicture(
    async () => (await import("./numbers/PartWholePicture.tsx")).PartWholePicture,
  ),
  timeline: lazyPicture(async () => (await import("./time/TimelinePicture.tsx")).TimelinePicture),
  clock: lazyPicture(async () => (await import("./time/ClockPicture.tsx")).ClockPicture),
  map: lazyPicture(async () => (await import("./diagrams/MapPicture.tsx")).MapPicture),
  "labelled-diagram": lazyPicture(
    async () => (await import("./diagrams/LabelledDiagramPicture.tsx")).LabelledDiagramPicture,
  ),
  cycle: lazyPicture(async () => (await import("./diagrams/CyclePicture.tsx")).CyclePicture),
  "cell-diagram": lazyPicture(
    async () => (await import("./diagrams/CellDiagramPicture.tsx")).CellDiagramPicture,
  ),
  "circuit-diagram": lazyPicture(
    async () => (await import("./diagrams/CircuitDiagramPicture.tsx")).CircuitDiagramPicture,
  ),
  "food-chain": lazyPicture(
    async () => (await import("./diagrams/FoodChainPicture.tsx")).FoodChainPicture,
  ),
  pictogram: lazyPicture(
    async () => (await import("./charts/PictogramPicture.tsx")).PictogramPicture,
  ),
  graph: lazyPicture(async () => (await import("./charts/GraphPicture.tsx")).GraphPicture),
  venn: lazyPicture(async () => (await import("./charts/VennPicture.tsx")).VennPicture),
  angle: lazyPicture(async () => (await import("./shapes/AnglePicture.tsx")).AnglePicture),
  net: lazyPicture(async () => (await import("./shapes/NetPicture.tsx")).NetPicture),
};

export function pictureOf(kind: string | undefined): LazyPicture | undefined {
  return kind && Object.hasOwn(TEACH_VISUALS, kind) ? TEACH_VISUALS[kind] : undefined;
}
