import { randRange } from "../../arcade/kit/motion.ts";
import { type Size, type Spot, shown, stageSize } from "../../arcade/kit/shape.ts";
import { shuffled } from "../../core/random.ts";
import { below } from "./room.ts";

/** Where something is hidden: in a cell of the stage, and how far from its middle, from -1 to 1. */
export interface Hideout {
  cell: number;
  aside: Spot;
}

const CELLS = 6;
/** In a corner of a wide stage the hero stands, and below everything on a narrow one. */
const FIELDS = { wide: { left: 62, floor: 308 }, narrow: { left: 0, floor: 268 } };

/** A hideout for each of so many things, where nobody expects it. */
export function hideouts(count: number): Hideout[] {
  const cells = Array.from({ length: Math.max(CELLS, count) }, (_, cell) => cell);
  return shuffled(cells)
    .slice(0, count)
    .map((cell) => ({ cell, aside: { x: randRange(-1, 1), y: randRange(-1, 1) } }));
}

/** Finds each hideout on the stage as it is now shown. All things there take the same room. */
export function hidden(places: readonly Hideout[], room: Size): Spot[] {
  const isNarrow = shown.h > shown.w;
  const columns = isNarrow ? 2 : 3;
  const { left, floor } = FIELDS[isNarrow ? "narrow" : "wide"];
  const rows = Math.ceil(Math.max(CELLS, places.length) / columns);
  const top = below(6);
  const [w, h] = [(stageSize.w - left) / columns, (floor - top) / rows];
  const spare = { w: Math.max(0, (w - room.w) / 2 - 4), h: Math.max(0, (h - room.h) / 2 - 3) };
  return places.map(({ cell, aside }) => ({
    x: left + ((cell % columns) + 0.5) * w + aside.x * spare.w,
    y: top + (Math.floor(cell / columns) + 0.5) * h + aside.y * spare.h,
  }));
}
