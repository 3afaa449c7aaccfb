interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The point at a percentage across a box, and up from its bottom edge. */
export function boxPoint(percentX: number, percentY: number, box: Box): { x: number; y: number } {
  return {
    x: box.x + (percentX / 100) * box.w,
    y: box.y + (1 - percentY / 100) * box.h,
  };
}
