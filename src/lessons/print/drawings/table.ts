import { angle } from "./angle.ts";
import { areaRect } from "./areaRect.ts";
import { arrayGrid } from "./arrayGrid.ts";
import { barModel } from "./barModel.ts";
import { cellDiagram } from "./cellDiagram.ts";
import { circuitDiagram } from "./circuitDiagram.ts";
import { clock } from "./clock.ts";
import { cycle } from "./cycle.ts";
import { foodChain } from "./foodChain.ts";
import { formulaTriangle } from "./formulaTriangle.ts";
import { fractionBar } from "./fractionBar.ts";
import { graph } from "./graph.ts";
import { labelledDiagram } from "./labelledDiagram.ts";
import { map } from "./map.ts";
import { net } from "./net.ts";
import { numberLine } from "./numberLine.ts";
import { partWhole } from "./partWhole.ts";
import { percentGrid } from "./percentGrid.ts";
import { pictogram } from "./pictogram.ts";
import { placeValueChart } from "./placeValueChart.ts";
import { tenFrame } from "./tenFrame.ts";
import { textParts } from "./textParts.ts";
import { timeline } from "./timeline.ts";
import type { PaperPicture } from "./types.ts";
import { venn } from "./venn.ts";

/** How each kind of teaching picture is drawn on paper. */
export const PAPER_VISUALS = new Map<string, PaperPicture>([
  ["fraction-bar", fractionBar],
  ["percent-grid", percentGrid],
  ["bar-model", barModel],
  ["array-grid", arrayGrid],
  ["number-line", numberLine],
  ["area-rect", areaRect],
  ["formula-triangle", formulaTriangle],
  ["text-parts", textParts],
  ["place-value-chart", placeValueChart],
  ["ten-frame", tenFrame],
  ["part-whole", partWhole],
  ["timeline", timeline],
  ["clock", clock],
  ["map", map],
  ["labelled-diagram", labelledDiagram],
  ["cycle", cycle],
  ["cell-diagram", cellDiagram],
  ["circuit-diagram", circuitDiagram],
  ["food-chain", foodChain],
  ["pictogram", pictogram],
  ["graph", graph],
  ["venn", venn],
  ["angle", angle],
  ["net", net],
]);
