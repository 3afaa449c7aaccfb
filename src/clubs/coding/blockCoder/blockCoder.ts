import { type Random, randInt } from "../../../core/random.ts";

export const SIZE = 5;

export interface GridPlace {
  x: number;
  y: number;
}

export interface RobotState extends GridPlace {
  /** 0 is north, 1 east, 2 south, 3 west. */
  dir: number;
}

export type Block = "move" | "left" | "right";

export const START: RobotState = { x: 0, y: SIZE - 1, dir: 1 };

export const isAt = (a: GridPlace, b: GridPlace) => a.x === b.x && a.y === b.y;

export function placeStar(random?: Random): GridPlace {
  const star = { x: randInt(0, SIZE - 1, random), y: randInt(0, SIZE - 1, random) };
  return isAt(star, START) ? placeStar(random) : star;
}

const MOVES = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
] as const;

/** The robot after one block; null when it has driven off the grid. */
function afterBlock(robot: RobotState, block: Block): RobotState | null {
  if (block !== "move") return { ...robot, dir: (robot.dir + (block === "left" ? 3 : 1)) % 4 };
  const [right, down] = MOVES[robot.dir] as (typeof MOVES)[number];
  const next = { ...robot, x: robot.x + right, y: robot.y + down };
  const isInside = Math.min(next.x, next.y) >= 0 && Math.max(next.x, next.y) < SIZE;
  return isInside ? next : null;
}

/** The robot after each block in turn; a null, off the grid, ends the list. */
export function robotStates(program: Block[]): (RobotState | null)[] {
  const states: (RobotState | null)[] = [];
  let robot: RobotState | null = START;
  for (const block of program) {
    if (!robot) break;
    robot = afterBlock(robot, block);
    states.push(robot);
  }
  return states;
}
