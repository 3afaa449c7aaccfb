import type { PictureProps } from "../../questions/visuals/types.ts";
import { PartsBar } from "./PartsBar.tsx";

export function FractionBarFigure({ params, accent }: PictureProps) {
  return <PartsBar params={params} worth={params.of} accent={accent} />;
}
