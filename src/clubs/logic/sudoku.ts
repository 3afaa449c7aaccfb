import { type Random, shuffle } from "../../core/random.ts";

/** Four rows of four digits from 1 to 4; null is an empty cell. */
export type SudokuGrid = (number | null)[][];

interface SudokuPuzzle {
  solution: number[][];
  puzzle: SudokuGrid;
}

const BASE = [
  [1, 2, 3, 4],
  [3, 4, 1, 2],
  [2, 1, 4, 3],
  [4, 3, 2, 1],
];

/** The four lines in an order that keeps the boxes whole: pairs stay together. */
function lineOrder(random: Random): number[] {
  const isSwapped = () => random() < 0.5;
  const first = isSwapped() ? [1, 0] : [0, 1];
  const second = isSwapped() ? [3, 2] : [2, 3];
  return isSwapped() ? [...second, ...first] : [...first, ...second];
}

export function makeSudoku(blanks: number, random: Random = Math.random): SudokuPuzzle {
  const digits = shuffle([1, 2, 3, 4], random);
  const rows = lineOrder(random);
  const columns = lineOrder(random);
  const solution = rows.map((row) =>
    columns.map((column) => digits[(BASE[row]?.[column] as number) - 1] as number),
  );
  const cells = shuffle(
    Array.from({ length: 16 }, (_, cell) => cell),
    random,
  );
  const empty = new Set(cells.slice(0, blanks));
  const puzzle = solution.map((line, row) =>
    line.map((digit, column) => (empty.has(4 * row + column) ? null : digit)),
  );
  return { solution, puzzle };
}

/** Whether every row, column and 2 × 2 box holds each digit once. Some puzzles have several answers. */
export function isSolved(grid: SudokuGrid): boolean {
  const four = [0, 1, 2, 3];
  const groups = four.flatMap((i) => [
    grid[i],
    grid.map((row) => row[i]),
    four.map((j) => grid[2 * (i >> 1) + (j >> 1)]?.[2 * (i % 2) + (j % 2)]),
  ]);
  return groups.every((group) => [1, 2, 3, 4].every((digit) => group?.includes(digit)));
}

/** What a cell holds after typing: the last digit from 1 to 4, or nothing. */
export function typedDigit(text: string): number | null {
  const digit = text.replace(/[^1-4]/g, "").at(-1);
  return digit ? Number(digit) : null;
}
