import { shuffled } from "../../../core/random.ts";

export interface Cell {
  c: number;
  r: number;
}

/** Something that lies round the middle of its cell. */
export interface Lying extends Cell {
  w: number;
  h: number;
}

const SIZE = 32;
const COLUMNS = 15;
/** The rows above are the question's. */
const FIRST_ROW = 2;
const ROWS = 8;
export const BOARD = {
  x: 0,
  y: FIRST_ROW * SIZE,
  width: COLUMNS * SIZE,
  height: ROWS * SIZE,
};

/** Between chips, which sway a little. */
const GAP = 7;
/** Steps from the head to the nearest chip: time enough to turn away. */
const HEADWAY = 3;
/** Chips end above the time that is left. */
const LOWEST = 304;

export const middleOf = ({ c, r }: Cell) => ({ x: SIZE * c + SIZE / 2, y: SIZE * r + SIZE / 2 });

export const isSame = (a: Cell, b: Cell) => a.c === b.c && a.r === b.r;

const within = (n: number, size: number) => ((n % size) + size) % size;

/** The cell one step on. What leaves the board comes in on its other side. */
export function stepped({ c, r }: Cell, dir: Cell): Cell {
  return {
    c: within(c + dir.c, COLUMNS),
    r: FIRST_ROW + within(r + dir.r - FIRST_ROW, ROWS),
  };
}

const WAYS: Cell[] = [
  { c: 1, r: 0 },
  { c: -1, r: 0 },
  { c: 0, r: 1 },
  { c: 0, r: -1 },
];

/** The first step of the shortest way to something, round what lies there besides. A snake can't turn back at once. */
export function wayTo(goal: Lying, from: Cell, dir: Cell, others: readonly Lying[]): Cell | null {
  const seen = [from];
  const ends = WAYS.filter(({ c, r }) => c !== -dir.c || r !== -dir.r).map((way) => {
    return { way, cell: stepped(from, way) };
  });
  for (const { cell, way } of ends) {
    if (seen.some((one) => isSame(one, cell)) || others.some((one) => covers(one, cell))) continue;
    if (covers(goal, cell)) return way;
    seen.push(cell);
    ends.push(...WAYS.map((next) => ({ way, cell: stepped(cell, next) })));
  }
  return null;
}

/** The short way from a to b along a row or column that closes on itself. */
function shortWay(a: number, b: number, size: number): number {
  const way = within(b - a, size);
  return way > size / 2 ? way - size : way;
}

/** Where something is on its way from one cell to the next; over an edge it is outside the board. */
export function between(from: Cell, to: Cell, share: number): { x: number; y: number } {
  const c = from.c + shortWay(from.c, to.c, COLUMNS) * share;
  const r = from.r + shortWay(from.r, to.r, ROWS) * share;
  return middleOf({ c, r });
}

/** Whether the middle of a cell lies under it: a long answer covers its neighbours, too. */
export function covers(thing: Lying, cell: Cell): boolean {
  const at = middleOf(thing);
  const other = middleOf(cell);
  return Math.abs(at.x - other.x) < thing.w / 2 && Math.abs(at.y - other.y) < thing.h / 2;
}

function touches(a: Lying, b: Lying): boolean {
  const one = middleOf(a);
  const other = middleOf(b);
  return (
    Math.abs(one.x - other.x) < (a.w + b.w) / 2 + GAP &&
    Math.abs(one.y - other.y) < (a.h + b.h) / 2 + GAP
  );
}

const CELLS: Cell[] = Array.from({ length: COLUMNS * ROWS }, (_, i) => ({
  c: i % COLUMNS,
  r: FIRST_ROW + Math.floor(i / COLUMNS),
}));

function isInView(thing: Lying, top: number): boolean {
  const { x, y } = middleOf(thing);
  const isHigh = y - thing.h / 2 < top;
  return !isHigh && y + thing.h / 2 <= LOWEST && Math.abs(x - BOARD.width / 2) + thing.w / 2 <= 238;
}

function isClearOf(thing: Lying, snake: Cell[]): boolean {
  const head = snake[0]!;
  const dx = Math.abs(shortWay(head.c, thing.c, COLUMNS)) - Math.floor(thing.w / 2 / SIZE);
  const dy = Math.abs(shortWay(head.r, thing.r, ROWS));
  return Math.max(0, dx) + dy >= HEADWAY && !snake.some((cell) => covers(thing, cell));
}

/** Whether a snake that nobody steers comes by: while a child reads, it must not eat. */
function isInWay(thing: Lying, [head, neck]: Cell[]): boolean {
  const isAcross = head!.r === neck?.r;
  return CELLS.some(
    (cell) => (isAcross ? cell.r === head!.r : cell.c === head!.c) && covers(thing, cell),
  );
}

/** Random cells for things of these sizes: none covers another, the snake, or what is above `top`. */
export function scatter(sizes: { w: number; h: number }[], snake: Cell[], top: number): Lying[] {
  const lying: Lying[] = [];
  for (const size of sizes) {
    const spots = shuffled(CELLS).map((cell) => ({ ...cell, ...size }));
    const isFree = (spot: Lying) =>
      isInView(spot, top) && !lying.some((other) => touches(spot, other));
    const good = spots.filter((spot) => isFree(spot) && isClearOf(spot, snake));
    const best = good.find((spot) => !isInWay(spot, snake)) ?? good[0];
    lying.push(best ?? spots.find(isFree)!);
  }
  return lying;
}
