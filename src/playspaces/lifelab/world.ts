/** Which neighbours, out of eight, bring a cell to life, and with which it lives on. */
export interface Rule {
  name: string;
  born: readonly number[];
  stays: readonly number[];
  /** What comes of it. */
  story: string;
}

export const RULES = {
  life: {
    name: "Life",
    born: [3],
    stays: [2, 3],
    story: "John Conway's rules of 1970. Things stand still, blink, fly, and build other things.",
  },
  highlife: {
    name: "HighLife",
    born: [3, 6],
    stays: [2, 3],
    story: "Almost the same, but here a pattern can copy itself.",
  },
  maze: {
    name: "Maze",
    born: [3],
    stays: [1, 2, 3, 4, 5],
    story: "A few cells grow into a labyrinth.",
  },
  seeds: {
    name: "Seeds",
    born: [2],
    stays: [],
    story: "No cell lives longer than one generation. Fireworks!",
  },
} satisfies Record<string, Rule>;

export type RuleName = keyof typeof RULES;

export type Cell = readonly [x: number, y: number];

export interface World {
  width: number;
  height: number;
  /** For each cell how many generations it has lived; below 0, how long it will still glow after its death. */
  cells: Int16Array;
  generation: number;
}

/** Cells beyond each edge that nobody sees, so that things fly out instead of hitting a wall. */
const MARGIN = 10;
const GLOW = -6;
/** Gliders and spaceships are no larger. */
const LARGEST_FLYER = 12;

const wide = ({ width }: World) => width + 2 * MARGIN;
const indexOf = (world: World, x: number, y: number) => (y + MARGIN) * wide(world) + x + MARGIN;

export const ageAt = (world: World, x: number, y: number) =>
  world.cells[indexOf(world, x, y)] as number;

export function makeWorld(width: number, height: number, living: readonly Cell[] = []): World {
  const cells = new Int16Array((width + 2 * MARGIN) * (height + 2 * MARGIN));
  return setCells({ width, height, cells, generation: 0 }, living, true);
}

/** Cells on the grid come to life, or die without a trace. What lies outside is left away. */
export function setCells(world: World, places: readonly Cell[], isAlive: boolean): World {
  const cells = world.cells.slice();
  for (const [x, y] of places)
    if (x >= 0 && y >= 0 && x < world.width && y < world.height)
      cells[indexOf(world, x, y)] = isAlive ? 1 : 0;
  return { ...world, cells };
}

/** All that live, the unseen ones too. */
export function livingCells(world: World): Cell[] {
  const living: Cell[] = [];
  const row = wide(world);
  world.cells.forEach((age, i) => {
    if (age > 0) living.push([(i % row) - MARGIN, Math.floor(i / row) - MARGIN]);
  });
  return living;
}

export function neighboursOf({ cells, ...world }: World, x: number, y: number): number {
  const row = world.width + 2 * MARGIN;
  return countRound(cells, row, (y + MARGIN) * row + x + MARGIN);
}

/** Those outside the grid are dead: reading beyond the list gives nothing, which is not above 0. */
function countRound(cells: Int16Array, row: number, i: number): number {
  let count = 0;
  for (const j of [
    i - row - 1,
    i - row,
    i - row + 1,
    i - 1,
    i + 1,
    i + row - 1,
    i + row,
    i + row + 1,
  ])
    if ((cells[j] as number) > 0) count += 1;
  return count;
}

/** The next generation. */
export function step(world: World, { born, stays }: Rule): World {
  const { cells } = world;
  const row = wide(world);
  const rows = cells.length / row;
  const next = new Int16Array(cells.length);
  for (let y = 1; y < rows - 1; y++) {
    for (let i = y * row + 1; i < (y + 1) * row - 1; i++) {
      const age = cells[i] as number;
      const count = countRound(cells, row, i);
      if (age > 0) next[i] = stays.includes(count) ? Math.min(age + 1, 999) : GLOW;
      else next[i] = born.includes(count) ? 1 : Math.min(0, age + 1);
    }
  }
  flyOff(next, row);
  return { ...world, cells: next, generation: world.generation + 1 };
}

/** Takes away what is small and has reached the end of the world. */
function flyOff(cells: Int16Array, row: number) {
  const last = cells.length / row - 2;
  cells.forEach((age, start) => {
    if (age <= 0) return;
    const [x, y] = [start % row, Math.floor(start / row)];
    if (x > 1 && y > 1 && x < row - 2 && y < last) return;
    const flyer = [start];
    for (const i of flyer) {
      for (let dy = -2; dy <= 2; dy++)
        for (let dx = -2; dx <= 2; dx++) {
          const j = i + dy * row + dx;
          if ((cells[j] ?? 0) > 0 && !flyer.includes(j)) flyer.push(j);
        }
      if (flyer.length > LARGEST_FLYER) return;
    }
    for (const i of flyer) cells[i] = 0;
  });
}
