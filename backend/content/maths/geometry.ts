import type { Strand } from "../types.ts";
import { angles } from "./geometry/angles.ts";
import { areasOfSlantedShapes } from "./geometry/areas-of-slanted-shapes.ts";
import { circleTheoremsAndVectors } from "./geometry/circle-theorems-and-vectors.ts";
import { circles } from "./geometry/circles.ts";
import { coordinates } from "./geometry/coordinates.ts";
import { flatAndSolidShapes } from "./geometry/flat-and-solid-shapes.ts";
import { linesAndPolygons } from "./geometry/lines-and-polygons.ts";
import { rightAngledTriangles } from "./geometry/right-angled-triangles.ts";
import { solidsAndNets } from "./geometry/solids-and-nets.ts";
import { symmetryAndQuadrilaterals } from "./geometry/symmetry-and-quadrilaterals.ts";

export const geometryStrand: Strand = {
  strand: "Geometry",
  topics: [
    flatAndSolidShapes,
    symmetryAndQuadrilaterals,
    angles,
    coordinates,
    solidsAndNets,
    areasOfSlantedShapes,
    circles,
    linesAndPolygons,
    rightAngledTriangles,
    circleTheoremsAndVectors,
  ],
};
