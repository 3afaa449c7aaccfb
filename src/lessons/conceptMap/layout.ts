import { clamp } from "../../core/numbers.ts";
import type { ConceptEdge, ConceptGraph, ConceptNode, NodeKind } from "./types.ts";

export interface LayoutPoint {
  x: number;
  y: number;
  /** Its angle, from -π (included) to π; it grows clockwise. */
  a: number;
  /** Its distance from the centre. */
  r: number;
  ring: number;
  /** 1 on the right half, -1 on the left. */
  side: 1 | -1;
}

export interface ConceptLayout {
  pos: Map<string, LayoutPoint>;
  /** Side of the square that the map fills. */
  size: number;
  cx: number;
  cy: number;
  radii: number[];
}

/** How far a node reaches from its point. */
export const MARK_SIZES: Record<NodeKind, number> = {
  subject: 26,
  strand: 15,
  macro: 11,
  skill: 6,
  rule: 9,
};

const SIZE = 960;
const LEAST_SIZE = 320;
const PADDING = 128;
const RINGS = [0, 0.26, 0.52, 0.78, 0.97];
const TOP = -Math.PI / 2;
const TURN = 2 * Math.PI;
/** Between the outlines of neighbours on a ring. */
const CLEARANCE = 10;

/** The subject in the middle, and everything that hangs from it on rings around it. */
export function layoutConceptMap(graph: ConceptGraph, { size = SIZE } = {}): ConceptLayout {
  const { nodes, edges } = graph;
  const places = new Map<string, { a: number; ring: number }>();
  const root = nodes.find(({ kind }) => kind === "subject") ?? nodes[0];
  if (root) placeTree(root.id, childrenOf(edges), places);
  placeRules(nodes, root, places);
  for (const { id } of nodes) if (!places.has(id)) places.set(id, { a: TOP, ring: 1 });

  const radiusAt = (side: number) => Math.max(40, side / 2 - PADDING);
  const asked = Math.max(LEAST_SIZE, size);
  const needed = radiusNeeded(nodes, places);
  const side = Math.ceil(needed > radiusAt(asked) ? 2 * (needed + PADDING) : asked);
  const radii = RINGS.map((part) => part * radiusAt(side));
  const centre = side / 2;
  const pos = new Map<string, LayoutPoint>();
  for (const [id, { a, ring }] of places) {
    const r = radii[ring] as number;
    pos.set(id, {
      x: centre + r * Math.cos(a),
      y: centre + r * Math.sin(a),
      a: ((((a + Math.PI) % TURN) + TURN) % TURN) - Math.PI,
      r,
      ring,
      side: Math.cos(a) >= 0 ? 1 : -1,
    });
  }
  return { pos, size: side, cx: centre, cy: centre, radii };
}

type Places = Map<string, { a: number; ring: number }>;

function childrenOf(edges: ConceptEdge[]): Map<string, string[]> {
  const children = new Map<string, string[]>();
  for (const { from, to, kind } of edges) {
    if (kind === "tree") children.set(from, [...(children.get(from) ?? []), to]);
  }
  return children;
}

/** Gives every branch a part of the turn, as wide as it has ends. */
function placeTree(root: string, children: Map<string, string[]>, places: Places): void {
  const weights = new Map<string, number>();
  const weigh = (id: string): number => {
    const known = weights.get(id);
    if (known !== undefined) return known;
    weights.set(id, 1);
    const sum = (children.get(id) ?? []).reduce((total, child) => total + weigh(child), 0);
    weights.set(id, sum || 1);
    return sum || 1;
  };
  const place = (id: string, from: number, to: number, depth: number, path: Set<string>) => {
    if (path.has(id)) return;
    places.set(id, { a: depth === 0 ? TOP : (from + to) / 2, ring: Math.min(depth, 4) });
    const gap = depth === 0 ? 0 : Math.min(0.06 * (to - from), 0.05);
    const below = children.get(id) ?? [];
    const total = below.reduce((sum, child) => sum + weigh(child), 0) || 1;
    let start = from + gap / 2;
    for (const child of below) {
      const end = start + ((to - from - gap) * weigh(child)) / total;
      place(child, start, end, depth + 1, new Set(path).add(id));
      start = end;
    }
  };
  place(root, TOP, TOP + TURN, 0, new Set());
}

/** Between rules on the outer ring, so that their names have room. */
const RULE_GAP = 0.22;

/** Puts each rule outside of what it hangs from, or as near to that as its neighbours allow. */
function placeRules(nodes: ConceptNode[], root: ConceptNode | undefined, places: Places): void {
  const angleOf = ({ parent }: ConceptNode) =>
    (places.get(parent ?? "") ?? places.get(root?.id ?? ""))?.a ?? TOP;
  const rules = nodes
    .filter(({ kind }) => kind === "rule")
    .map((node) => ({ id: node.id, a: angleOf(node) }))
    .sort((one, other) => one.a - other.a);
  const angles = spread(
    rules.map(({ a }) => a),
    Math.min(RULE_GAP, TURN / rules.length),
  );
  for (const [i, { id }] of rules.entries()) places.set(id, { a: angles[i] as number, ring: 4 });
}

/** Moves rising angles as little as it takes for each to keep its distance from the next. */
function spread(angles: number[], gap: number): number[] {
  /** Runs of neighbours that touch; each stands around the middle of its wishes. */
  const runs: { sum: number; count: number }[] = [];
  const startOf = (run: { sum: number; count: number }) => run.sum / run.count;
  for (const [i, a] of angles.entries()) {
    let run = { sum: a - i * gap, count: 1 };
    for (let last = runs.at(-1); last && startOf(last) >= startOf(run); last = runs.at(-1)) {
      run = { sum: last.sum + run.sum, count: last.count + run.count };
      runs.pop();
    }
    runs.push(run);
  }
  const placed = runs
    .flatMap((run) => Array.from({ length: run.count }, () => startOf(run)))
    .map((start, i) => start + i * gap);
  const [first = 0, last = 0] = [placed[0], placed.at(-1)];
  // Too many for the ring: the last would stand on the first.
  if (last - first <= TURN - gap) return placed;
  return angles.map((_, i) => first + (i * TURN) / angles.length);
}

/** How wide the map must be for neighbours on a ring not to touch. */
function radiusNeeded(nodes: ConceptNode[], places: Places): number {
  const rings = RINGS.map((): { a: number; reach: number }[] => []);
  for (const { id, kind } of nodes) {
    const { a, ring } = places.get(id) as { a: number; ring: number };
    rings[ring]?.push({ a: (a + 2 * TURN) % TURN, reach: MARK_SIZES[kind] });
  }
  let needed = 0;
  for (const [ring, around] of rings.entries()) {
    around.sort((one, other) => one.a - other.a);
    for (const [i, { a, reach }] of around.entries()) {
      const next = around[(i + 1) % around.length] as { a: number; reach: number };
      const half = Math.sin(((next.a - a + TURN) % TURN) / 2);
      if (half < 1e-6 || ring === 0) continue;
      const chord = reach + next.reach + CLEARANCE;
      needed = Math.max(needed, chord / (2 * half) / (RINGS[ring] as number));
    }
  }
  return needed;
}

export const LEAST_ZOOM = 0.6;
export const MOST_ZOOM = 4;

export interface Place {
  x: number;
  y: number;
}

/** What the child sees of the map. */
export interface MapView {
  zoom: number;
  /** What is in the middle; null: the subject. */
  centre: Place | null;
}

/** The square window on the map: its corner and its side. */
export function conceptWindow({ size }: ConceptLayout, { zoom, centre }: MapView) {
  const w = size / clamp(zoom, LEAST_ZOOM, MOST_ZOOM);
  const middle = centre ?? { x: size / 2, y: size / 2 };
  const cornerOf = (at: number) => Math.max(-0.15 * size, Math.min(1.15 * size - w, at - w / 2));
  return { x: cornerOf(middle.x), y: cornerOf(middle.y), w };
}

const round = (n: number) => Math.round(n * 10) / 10;

export function conceptViewBox(layout: ConceptLayout, view: MapView): string {
  const { x, y, w } = conceptWindow(layout, view);
  return [x, y, w, w].map(round).join(" ");
}

/** What stays bright around a node: all it hangs from, all that hangs from it, and their rules. */
export function neighbourhoodOf(graph: ConceptGraph, id: string | null): Set<string> | null {
  if (!id || !graph.byId.has(id)) return null;
  const bright = new Set<string>();
  for (
    let at = graph.byId.get(id);
    at && !bright.has(at.id);
    at = graph.byId.get(at.parent ?? "")
  ) {
    bright.add(at.id);
  }
  const children = childrenOf(graph.edges);
  const below = [id];
  for (const at of below) {
    for (const child of children.get(at) ?? []) if (!bright.has(child)) below.push(child);
    bright.add(at);
  }
  for (const { from, to, kind } of graph.edges) {
    if (kind === "tree") continue;
    if (bright.has(from)) bright.add(to);
    else if (bright.has(to)) bright.add(from);
  }
  return bright;
}

/** A curve between two nodes. Tree edges follow the rays from the centre, others bend towards it. */
export function edgePath(layout: ConceptLayout, { from, to, kind }: ConceptEdge): string | null {
  const { pos, cx, cy } = layout;
  const [start, end] = [pos.get(from), pos.get(to)];
  if (!start || !end) return null;
  const at = (x: number, y: number) => `${round(x)} ${round(y)}`;
  const line = `M${at(start.x, start.y)}`;
  if (kind === "tree") {
    const r = (start.r + end.r) / 2;
    const onRay = ({ a }: LayoutPoint) => at(cx + r * Math.cos(a), cy + r * Math.sin(a));
    return `${line}C${onRay(start)} ${onRay(end)} ${at(end.x, end.y)}`;
  }
  const pull = kind === "rule" ? 0.35 : 0.62;
  const [x, y] = [(start.x + end.x) / 2, (start.y + end.y) / 2];
  return `${line}Q${at(x + (cx - x) * pull, y + (cy - y) * pull)} ${at(end.x, end.y)}`;
}

/** The node that a press means: the nearest within reach, so that small marks can be hit. */
export function nodeNear(layout: ConceptLayout, at: Place, reach: number): string | null {
  let best: string | null = null;
  let least = reach;
  for (const [id, { x, y }] of layout.pos) {
    const distance = Math.hypot(x - at.x, y - at.y);
    if (distance < least) [best, least] = [id, distance];
  }
  return best;
}

/** Where an arrow key leads: inwards, outwards, or round the ring. Every node can be reached. */
export function nodeTowards(
  graph: ConceptGraph,
  layout: ConceptLayout,
  id: string,
  key: string,
): string | null {
  const here = layout.pos.get(id);
  if (key === "ArrowUp") return graph.byId.get(id)?.parent ?? null;
  if (!here) return null;
  if (key === "ArrowDown") {
    const child = graph.nodes.find(({ parent }) => parent === id);
    return child?.id ?? nearestOutside(layout, here);
  }
  if (key !== "ArrowRight" && key !== "ArrowLeft") return null;
  const ring = [...layout.pos]
    .filter(([, { ring }]) => ring === here.ring)
    .sort(([, one], [, other]) => one.a - other.a)
    .map(([other]) => other);
  const step = key === "ArrowRight" ? 1 : -1;
  return ring.at((ring.indexOf(id) + step) % ring.length) ?? null;
}

function nearestOutside({ pos }: ConceptLayout, { x, y, ring }: LayoutPoint): string | null {
  const outside = [...pos]
    .filter(([, other]) => other.ring > ring)
    .map(([id, other]) => ({ id, away: Math.hypot(other.x - x, other.y - y) }))
    .sort((one, other) => one.away - other.away);
  return outside[0]?.id ?? null;
}
