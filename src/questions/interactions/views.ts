import { type LazyScreen, lazyScreen } from "../../core/lazyScreen.tsx";
import type { InteractiveType } from "../types.ts";

const picturePuzzle = lazyScreen(async () => (await import("./PicturePuzzle.tsx")).PicturePuzzle);

/** How each interactive type is answered: one module a type, fetched when first shown. */
export const ANSWER_VIEWS: Record<InteractiveType, LazyScreen> = {
  "multi-select": lazyScreen(async () => (await import("./MultiSelect.tsx")).MultiSelect),
  "drag-order": lazyScreen(async () => (await import("./DragOrder.tsx")).DragOrder),
  "number-line": lazyScreen(async () => (await import("./NumberLineInput.tsx")).NumberLineInput),
  "point-plot": lazyScreen(async () => (await import("./PointPlotInput.tsx")).PointPlotInput),
  "table-fill": lazyScreen(async () => (await import("./TableFill.tsx")).TableFill),
  categorize: lazyScreen(async () => (await import("./Categorize.tsx")).Categorize),
  matching: lazyScreen(async () => (await import("./Matching.tsx")).Matching),
  "shape-series": picturePuzzle,
  "shape-odd": picturePuzzle,
  "shape-matrix": picturePuzzle,
  "shape-code": picturePuzzle,
  "fold-punch": picturePuzzle,
  "cube-count": picturePuzzle,
  "label-pick": picturePuzzle,
  clock: lazyScreen(async () => (await import("./ClockAnswer.tsx")).ClockAnswer),
  "fraction-bar": lazyScreen(async () => (await import("./FractionBar.tsx")).FractionBar),
  "base-ten": lazyScreen(async () => (await import("./BaseTen.tsx")).BaseTen),
  balance: lazyScreen(async () => (await import("./Balance.tsx")).Balance),
  hottext: lazyScreen(async () => (await import("./HotText.tsx")).HotText),
  "gap-match": lazyScreen(async () => (await import("./GapMatch.tsx")).GapMatch),
  binary: lazyScreen(async () => (await import("./Binary.tsx")).Binary),
  hotspot: lazyScreen(async () => (await import("./Hotspot.tsx")).Hotspot),
  "graphic-gap-match": lazyScreen(
    async () => (await import("./GraphicGapMatch.tsx")).GraphicGapMatch,
  ),
  "draw-line": lazyScreen(async () => (await import("./DrawLineInput.tsx")).DrawLineInput),
  "counter-grid": lazyScreen(async () => (await import("./CounterGrid.tsx")).CounterGrid),
  "free-text": lazyScreen(async () => (await import("./FreeTextAnswer.tsx")).FreeTextAnswer),
};
