import { GraphPicture } from "../../questions/visuals/charts/GraphPicture.tsx";
import type { PictureProps } from "../../questions/visuals/types.ts";

/** A lesson's graph has a line unless it says otherwise. */
export function GraphFigure({ params, accent }: PictureProps) {
  return <GraphPicture params={{ ...params, kind: params.kind ?? "line" }} accent={accent} />;
}
