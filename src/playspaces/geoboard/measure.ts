import type { Point } from "../../core/points.ts";
import { type Item, namesOf, placesOf } from "./board.ts";
import { crossingsOf, distance } from "./crossings.ts";

export interface Line {
  name: string;
  ends: [Point, Point];
  length: number;
  /** Whether both its ends lie where circles cross. */
  isConstructed: boolean;
}

export interface Shape {
  name: string;
  corners: Point[];
  sides: number[];
  angles: number[];
  area: number;
}

export interface Measures {
  lines: Line[];
  circles: { name: string; centre: Point; radius: number }[];
  angles: { name: string; arms: [Point, Point, Point]; degrees: number }[];
  shapes: Shape[];
}

function angleAt(a: Point, corner: Point, b: Point): number {
  const turn =
    Math.atan2(a[1] - corner[1], a[0] - corner[0]) - Math.atan2(b[1] - corner[1], b[0] - corner[0]);
  const degrees = Math.abs((turn * 180) / Math.PI);
  return degrees > 180 ? 360 - degrees : degrees;
}

/** Rings of lines in which each corner joins two of them. */
function ringsOf(items: readonly Item[]): number[][] {
  const next = new Map<number, number[]>();
  for (const item of items) {
    if (item.kind !== "line") continue;
    const [a, b] = item.of;
    next.set(a, [...(next.get(a) ?? []), b]);
    next.set(b, [...(next.get(b) ?? []), a]);
  }
  const rings: number[][] = [];
  const seen = new Set<number>();
  for (const start of next.keys()) {
    const ring: number[] = [];
    let at: number | undefined = start;
    while (at !== undefined && !seen.has(at)) {
      seen.add(at);
      ring.push(at);
      at = next.get(at)?.find((id) => !seen.has(id));
    }
    const last = ring.at(-1) ?? start;
    const isClosed = ring.length > 2 && next.get(last)?.includes(start);
    if (isClosed && ring.every((id) => next.get(id)?.length === 2)) rings.push(ring);
  }
  return rings;
}

/** Whether two sides cross that have no corner in common: what such a shape holds has no one area. */
function isTangled(corners: readonly Point[]): boolean {
  const sides = corners.map((from, i) => ({
    from,
    to: corners[(i + 1) % corners.length] as Point,
  }));
  return sides.some((a, i) =>
    sides.some(
      (b, j) =>
        j > i + 1 && (j + 1) % sides.length !== i && crossingsOf(a, b).some((place) => place),
    ),
  );
}

function shapeOf(corners: Point[], name: string): Shape {
  const beside = (i: number) => corners[(i + corners.length) % corners.length] as Point;
  let doubled = 0;
  corners.forEach(([x, y], i) => {
    doubled += x * beside(i + 1)[1] - beside(i + 1)[0] * y;
  });
  const isLeft = doubled > 0;
  return {
    name,
    corners,
    sides: corners.map((corner, i) => distance(corner, beside(i + 1))),
    angles: corners.map((corner, i) => {
      const [before, after] = [beside(i - 1), beside(i + 1)];
      const turn =
        (corner[0] - before[0]) * (after[1] - corner[1]) -
        (corner[1] - before[1]) * (after[0] - corner[0]);
      const degrees = angleAt(before, corner, after);
      // At a corner that points inwards the shape holds the larger angle.
      return turn !== 0 && turn > 0 !== isLeft ? 360 - degrees : degrees;
    }),
    area: Math.abs(doubled) / 2,
  };
}

/** All that can be measured on the board. */
export function measure(items: readonly Item[]): Measures {
  const places = placesOf(items);
  const names = namesOf(items);
  const measures: Measures = { lines: [], circles: [], angles: [], shapes: [] };
  const isRound = (id: number) => {
    const point = items[id];
    return point?.kind === "crossing" && point.of.every((on) => items[on]?.kind === "circle");
  };
  for (const item of items) {
    if (item.kind === "point" || item.kind === "crossing") continue;
    const [a, b, c] = item.of.map((id) => places.get(id));
    if (!a || !b) continue;
    const name = item.of.map((id) => names.get(id)).join("");
    if (item.kind === "line") {
      const isConstructed = item.of.every(isRound);
      measures.lines.push({ name, ends: [a, b], length: distance(a, b), isConstructed });
    } else if (item.kind === "circle")
      measures.circles.push({ name, centre: a, radius: distance(a, b) });
    else if (c) measures.angles.push({ name, arms: [a, b, c], degrees: angleAt(a, b, c) });
  }
  for (const ring of ringsOf(items)) {
    const corners = ring.map((id) => places.get(id)).filter((place) => place !== undefined);
    if (corners.length === ring.length && !isTangled(corners))
      measures.shapes.push(shapeOf(corners, ring.map((id) => names.get(id)).join("")));
  }
  return measures;
}
