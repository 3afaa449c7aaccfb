import type { Point } from "../../core/points.ts";
import { type Curve, crossingsOf, distance } from "./crossings.ts";

/** The board, in squares. */
export const WIDTH = 12;
export const HEIGHT = 10;

/** All things on the board are known by their place in its list: later ones stand on earlier ones. */
export type Item =
  | { kind: "point"; at: Point }
  /** A point where two curves cross: it goes with them. */
  | { kind: "crossing"; of: [number, number]; which: number }
  | { kind: "line"; of: [from: number, to: number] }
  | { kind: "circle"; of: [centre: number, rim: number] }
  | { kind: "angle"; of: [arm: number, corner: number, arm: number] };

export type Tool = "move" | "point" | "line" | "circle" | "angle";

/** How many points a tool needs. */
const NEEDED = { move: 0, point: 1, line: 2, circle: 2, angle: 3 };

export interface Board {
  items: readonly Item[];
  /** Points that were chosen for what is being drawn. */
  chosen: readonly number[];
}

export const FIRST_ITEMS: readonly Item[] = [
  { kind: "point", at: [2, 8] },
  { kind: "point", at: [9, 8] },
  { kind: "point", at: [4, 3] },
  { kind: "line", of: [0, 1] },
  { kind: "line", of: [1, 2] },
  { kind: "line", of: [2, 0] },
  { kind: "angle", of: [1, 0, 2] },
];

const isPoint = ({ kind }: Item) => kind === "point" || kind === "crossing";

/** Where the points are now. A crossing is missing as long as its curves don't meet. */
export type Places = ReadonlyMap<number, Point>;

export function placesOf(items: readonly Item[]): Places {
  const places = new Map<number, Point>();
  items.forEach((item, id) => {
    if (item.kind === "point") places.set(id, item.at);
    if (item.kind !== "crossing") return;
    const [a, b] = item.of.map((curve) => curveOf(items[curve], places));
    const found = a && b && crossingsOf(a, b)[item.which];
    if (found) places.set(id, found);
  });
  return places;
}

function curveOf(item: Item | undefined, places: Places): Curve | null {
  if (item?.kind !== "line" && item?.kind !== "circle") return null;
  const [a, b] = item.of.map((id) => places.get(id));
  if (!a || !b) return null;
  return item.kind === "line" ? { from: a, to: b } : { centre: a, radius: distance(a, b) };
}

/** What was kept from another day, if all things in it stand on earlier ones. */
export function isItems(kept: unknown): boolean {
  return (
    Array.isArray(kept) &&
    kept.every((item: Item, id) =>
      item.kind === "point"
        ? Array.isArray(item.at) && item.at.length === 2
        : Array.isArray(item.of) && item.of.every((on) => Number.isInteger(on) && on < id),
    )
  );
}

/** Points are called A, B, C… */
export function namesOf(items: readonly Item[]): ReadonlyMap<number, string> {
  const ids = items.flatMap((item, id) => (isPoint(item) ? [id] : []));
  const nameOf = (i: number) =>
    `${String.fromCharCode(65 + (i % 26))}${i < 26 ? "" : Math.floor(i / 26)}`;
  return new Map(ids.map((id, i) => [id, nameOf(i)]));
}

/** As near as a finger has to come to a point. */
const REACH = 0.6;

/** The nearest of some places that is within reach. */
function nearest<T>(options: readonly (readonly [T, Point])[], at: Point): T | null {
  const [best] = options
    .map(([option, place]) => ({ option, away: distance(place, at) }))
    .filter(({ away }) => away < REACH)
    .sort((a, b) => a.away - b.away);
  return best ? best.option : null;
}

export const pointAt = (items: readonly Item[], at: Point) => nearest([...placesOf(items)], at);

/** A place on the grid, half squares included, and on the board. */
export function onGrid([x, y]: Point): Point {
  const snap = (value: number, end: number) =>
    Math.min(end, Math.max(0, Math.round(value * 2) / 2));
  return [snap(x, WIDTH), snap(y, HEIGHT)];
}

function newPoint(items: readonly Item[], at: Point): Item {
  const places = placesOf(items);
  const curves = items.flatMap((item, id) => {
    const curve = curveOf(item, places);
    return curve ? [{ id, curve }] : [];
  });
  const crossings = curves.flatMap((a, i) =>
    curves.slice(i + 1).flatMap((b) =>
      crossingsOf(a.curve, b.curve).flatMap((place, which) => {
        const crossing: Item = { kind: "crossing", of: [a.id, b.id], which };
        return place ? [[crossing, place] as const] : [];
      }),
    ),
  );
  return nearest(crossings, at) ?? { kind: "point", at: onGrid(at) };
}

/** Whether something is drawn already. Only a circle has a beginning: AB is the same line as BA. */
function isDrawn(items: readonly Item[], drawn: Exclude<Item, { kind: "point" }>): boolean {
  const { kind, of } = drawn;
  const ways = [String(of), ...(kind === "circle" ? [] : [String([...of].reverse())])];
  return items.some((item) => item.kind === kind && "of" in item && ways.includes(String(item.of)));
}

/** The board after a press with a tool: a point is chosen or made, and with the last one the thing is drawn. */
export function press({ items, chosen }: Board, tool: Tool, at: Point): Board {
  if (tool === "move") return { items, chosen };
  const found = pointAt(items, at);
  const all = found === null ? [...items, newPoint(items, at)] : items;
  const id = found ?? items.length;
  if (chosen.includes(id)) return { items, chosen };
  const points = [...chosen, id];
  if (points.length < NEEDED[tool]) return { items: all, chosen: points };
  if (tool === "point") return { items: all, chosen: [] };
  const drawn = { kind: tool, of: points } as Exclude<Item, { kind: "point" }>;
  return { items: isDrawn(all, drawn) ? all : [...all, drawn], chosen: [] };
}

/** The items with a point moved; the same ones where it cannot go or is already. */
export function move(items: readonly Item[], id: number, to: Point): readonly Item[] {
  const at = onGrid(to);
  const point = items[id];
  if (point?.kind !== "point" || String(point.at) === String(at)) return items;
  return items.map((item, i) => (i === id ? { kind: "point", at } : item));
}
