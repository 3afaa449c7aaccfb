import type { Point } from "../../core/points.ts";
import { OUTLINES } from "./outlines.ts";
import { unpackLines } from "./packedLine.ts";

export const MAP_WIDTH = 720;
export const MAP_HEIGHT = 360;

interface MapOutline {
  name: string;
  /** Mainland and islands, each a closed line. */
  pieces: readonly (readonly Point[])[];
  /** The same as a path. */
  d: string;
}

/** Small countries stand after the large ones, which may lie all around them. */
export const WORLD_MAP: readonly MapOutline[] = OUTLINES.map(([name, packed]) => {
  const pieces = unpackLines(packed).map((line) => line.map(([x, y]): Point => [x / 10, y / 10]));
  return { name, pieces, d: pieces.map((piece) => `M${piece.join("L")}Z`).join("") };
});
