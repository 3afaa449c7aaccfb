import { type ConceptLayout, type LayoutPoint, MARK_SIZES } from "./layout.ts";
import type { ConceptGraph, ConceptNode, NodeKind } from "./types.ts";

/** A name on the screen, in pixels from the corner of what is seen of the map. */
export interface PlacedLabel {
  lines: string[];
  x: number;
  /** The base line of the first line. */
  y: number;
  anchor: "start" | "middle" | "end";
  /** Height of the letters. */
  size: number;
}

/** Whatever the zoom: letters that shrink with the map cannot be read. */
const LETTERS: Record<NodeKind, number> = {
  subject: 15,
  strand: 13,
  macro: 12,
  skill: 11.5,
  rule: 11.5,
};
/** Who gets the room first. */
const RANKS: Record<NodeKind, number> = { strand: 0, subject: 1, macro: 2, rule: 3, skill: 4 };
const LONGEST = 42;
/** Letters on a line: a name that has no room may have it when it is narrower. */
const LINE_WIDTHS = [17, 11];
const LINE_HEIGHT = 1.15;
/** Of a letter, as a part of its height. */
const LETTER_WIDTH = 0.65;

/** The words beside a node: cut when long, on as few lines as they need. */
function labelLines(label: string, width: number): string[] {
  const short = label.length > LONGEST ? `${label.slice(0, LONGEST - 1).trimEnd()}…` : label;
  const lines: string[] = [];
  for (const word of short.split(" ")) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && longer.length <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const overlap = (one: Box, other: Box) =>
  one.left < other.right &&
  other.left < one.right &&
  one.top < other.bottom &&
  other.top < one.bottom;

const contains = (frame: Box, box: Box) =>
  box.left >= frame.left &&
  box.right <= frame.right &&
  box.top >= frame.top &&
  box.bottom <= frame.bottom;

/** Directions from a node to its name; the best are beside it, away from the middle of the map. */
const DIRECTIONS = [0, 90, -90, 180, 45, -45, 20, -20, 65, -65, 135, -135].map((degrees) => {
  const angle = (degrees * Math.PI) / 180;
  return [Math.cos(angle), Math.sin(angle)] as const;
});

interface LabelOptions {
  /** What is seen of the map. A name across its border would be cut. */
  frame: Box;
  /** Pixels on the screen for one unit of the map. */
  scale: number;
  showSkills: boolean;
  /** While a node is selected: what stays bright. The rest has no names then. */
  bright: Set<string> | null;
  selected: string | null;
}

/**
 * Names as many nodes as there is room for, the most important first, as maps of cities do. Zooming
 * in makes room for more.
 */
export function placeLabels(
  graph: ConceptGraph,
  layout: ConceptLayout,
  { frame, scale, showSkills, bright, selected }: LabelOptions,
): Map<string, PlacedLabel> {
  // What the next drag can bring into sight; a faint mark may be covered.
  const [beyondX, beyondY] = [(frame.right - frame.left) / 2, (frame.bottom - frame.top) / 2];
  const shown = graph.nodes.filter(({ id }) => {
    const { x, y } = layout.pos.get(id) as LayoutPoint;
    const isNear =
      x > frame.left - beyondX &&
      x < frame.right + beyondX &&
      y > frame.top - beyondY &&
      y < frame.bottom + beyondY;
    return isNear && (!bright || bright.has(id));
  });
  const taken = shown.map(({ id, kind }): Box => {
    const { x, y } = layout.pos.get(id) as LayoutPoint;
    const u = MARK_SIZES[kind];
    return { left: x - u, top: y - u, right: x + u, bottom: y + u };
  });
  const isFree = (box: Box) =>
    (contains(frame, box) || !overlap(frame, box)) && !taken.some((other) => overlap(box, other));

  const labels = new Map<string, PlacedLabel>();
  const rank = ({ id, kind }: ConceptNode) => (id === selected ? -1 : RANKS[kind]);
  const named = shown
    .filter(({ id, kind }) => showSkills || kind !== "skill" || id === selected)
    .sort((one, other) => rank(one) - rank(other));
  for (const { id, kind, label } of named) {
    const point = layout.pos.get(id) as LayoutPoint;
    for (const letters of LINE_WIDTHS) {
      const lines = labelLines(label, letters);
      const place = freePlace(lines, kind, point, scale, isFree);
      if (!place) continue;
      const { box, side } = place;
      taken.push(box);
      const x = side === 0 ? (box.left + box.right) / 2 : side > 0 ? box.left : box.right;
      const size = LETTERS[kind];
      labels.set(id, {
        lines,
        x: (x - frame.left) * scale,
        y: (box.top - frame.top) * scale + size * 0.95,
        anchor: side === 0 ? "middle" : side > 0 ? "start" : "end",
        size,
      });
      break;
    }
  }
  return labels;
}

/** The best place around its node that a name may have, and the side of the node that it is on. */
function freePlace(
  lines: string[],
  kind: NodeKind,
  point: LayoutPoint,
  scale: number,
  isFree: (box: Box) => boolean,
) {
  const size = LETTERS[kind] / scale;
  const width = Math.max(...lines.map((line) => line.length)) * size * LETTER_WIDTH;
  const height = lines.length * size * LINE_HEIGHT;
  const away = MARK_SIZES[kind] + 5 / scale;
  const down = Math.sin(point.a) >= 0 ? 1 : -1;
  for (const [across, along] of DIRECTIONS) {
    const left = point.x + across * point.side * (away + width / 2) - width / 2;
    const top = point.y + along * down * (away + height / 2) - height / 2;
    const box: Box = { left, top, right: left + width, bottom: top + height };
    if (isFree(box)) return { box, side: Math.abs(across) > 0.8 ? across * point.side : 0 };
  }
  return null;
}
