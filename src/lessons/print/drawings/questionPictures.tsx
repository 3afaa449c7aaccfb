import { COLORS, type Palette } from "../../../core/design/tokens.ts";
import { ChartDiagram } from "../../../questions/card/ChartDiagram.tsx";
import { AnglesPointFigure } from "../../../questions/figures/AnglesPointFigure.tsx";
import { AreaModelFigure } from "../../../questions/figures/AreaModelFigure.tsx";
import { ArrayFigure } from "../../../questions/figures/ArrayFigure.tsx";
import { BarModelFigure } from "../../../questions/figures/BarModelFigure.tsx";
import { CellFigure } from "../../../questions/figures/CellFigure.tsx";
import { CircleFigure } from "../../../questions/figures/CircleFigure.tsx";
import { CircuitFigure } from "../../../questions/figures/CircuitFigure.tsx";
import { CoordFigure } from "../../../questions/figures/CoordFigure.tsx";
import { FoodChainFigure } from "../../../questions/figures/FoodChainFigure.tsx";
import { PlotFigure } from "../../../questions/figures/PlotFigure.tsx";
import { RectangleFigure } from "../../../questions/figures/RectangleFigure.tsx";
import { RightTriangleFigure } from "../../../questions/figures/RightTriangleFigure.tsx";
import { SectorFigure } from "../../../questions/figures/SectorFigure.tsx";
import { TenFrameFigure } from "../../../questions/figures/TenFrameFigure.tsx";
import { TriangleFigure } from "../../../questions/figures/TriangleFigure.tsx";
import type { Picture } from "../../../questions/visuals/types.ts";
import type { LessonExample } from "../../types.ts";
import type { Markup } from "../markup.ts";
import { inGrey } from "./inGrey.ts";

/** The figures that questions refer to, by type. */
const PAPER_FIGURES = new Map<string, Picture>([
  ["right-triangle", RightTriangleFigure],
  ["rectangle", RectangleFigure],
  ["triangle", TriangleFigure],
  ["sector", SectorFigure],
  ["plot", PlotFigure],
  ["coord", CoordFigure],
  ["angles-point", AnglesPointFigure],
  ["circle", CircleFigure],
  ["circuit", CircuitFigure],
  ["food-chain", FoodChainFigure],
  ["cell", CellFigure],
  ["ten-frame", TenFrameFigure],
  ["array", ArrayFigure],
  ["bar-model", BarModelFigure],
  ["area-model", AreaModelFigure],
]);

/** Colours that are still apart when they are grey. */
export const GREYS: Palette = {
  ...COLORS,
  text: "#111111",
  muted: "#444444",
  dim: "#999999",
  surfaceHi: "#ffffff",
  primary: "#555555",
  warning: "#dddddd",
  success: "#999999",
  teal: "#c4c4c4",
  danger: "#222222",
};

/** The chart and the figure that a question asks about; null for one that cannot be drawn. */
export function questionPictures({ figure, diagram }: LessonExample): (Markup | null)[] {
  const Figure = PAPER_FIGURES.get(figure?.type ?? "");
  return [
    ...(diagram ? [inGrey(<ChartDiagram diagram={diagram} colors={GREYS} />)] : []),
    ...(figure ? [inGrey(Figure && <Figure params={figure} accent={GREYS.primary} />)] : []),
  ];
}
