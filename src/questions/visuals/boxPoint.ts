import { clamp } from "../../core/numbers.ts";

export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The point at a percentage across a box, and up from its bottom edge; never outside it. */
export function boxPoint(percentX: number, percentY: number, box: Box): { x: number; y: number } {
  return {
    x: box.x + (clamp(percentX, 0, 100) / 100) * box.w,
    y: box.y + (1 - clamp(percentY, 0, 100) / 100) * box.h,
  };
}
