import type { Cell } from "./world.ts";

const read = (drawing: string): Cell[] =>
  drawing
    .trim()
    .split("\n")
    .flatMap((line, y) =>
      [...line.trim()].flatMap((sign, x) => (sign === "O" ? [[x, y] as const] : [])),
    );

interface Pattern {
  name: string;
  cells: readonly Cell[];
}

export const PATTERNS = {
  glider: {
    name: "Glider",
    cells: read(`
      .O.
      ..O
      OOO`),
  },
  spaceship: {
    name: "Spaceship",
    cells: read(`
      .O..O
      O....
      O...O
      OOOO.`),
  },
  pulsar: {
    name: "Pulsar",
    cells: read(`
      ..OOO...OOO..
      .............
      O....O.O....O
      O....O.O....O
      O....O.O....O
      ..OOO...OOO..
      .............
      ..OOO...OOO..
      O....O.O....O
      O....O.O....O
      O....O.O....O
      .............
      ..OOO...OOO..`),
  },
  acorn: {
    name: "Acorn",
    cells: read(`
      .O.....
      ...O...
      OO..OOO`),
  },
  gun: {
    name: "Glider gun",
    cells: read(`
      ........................O...........
      ......................O.O...........
      ............OO......OO............OO
      ...........O...O....OO............OO
      OO........O.....O...OO..............
      OO........O...O.OO....O.O...........
      ..........O.....O.......O...........
      ...........O...O....................
      ............OO......................`),
  },
  replicator: {
    name: "Copier",
    cells: read(`
      ..OOO
      .O..O
      O...O
      O..O.
      OOO..`),
  },
} satisfies Record<string, Pattern>;

export type PatternName = keyof typeof PATTERNS;

/** How many cells a pattern takes, across and down. */
export const sizeOf = (cells: readonly Cell[]): [width: number, height: number] => [
  Math.max(...cells.map(([x]) => x)) + 1,
  Math.max(...cells.map(([, y]) => y)) + 1,
];

/** A pattern turned by so many quarters, with its middle at a place. */
export function placed(cells: readonly Cell[], quarters: number, [x, y]: Cell): Cell[] {
  let turned = cells;
  for (let i = 0; i < quarters; i++) {
    const [, height] = sizeOf(turned);
    turned = turned.map(([a, b]) => [height - 1 - b, a] as const);
  }
  const [width, height] = sizeOf(turned);
  const [left, top] = [x - Math.floor(width / 2), y - Math.floor(height / 2)];
  return turned.map(([a, b]) => [a + left, b + top] as const);
}
