import type { Cell, RobotGridLevel, Step } from "../robot/robotGrid.ts";

export const DEBUG_LEVELS: RobotGridLevel[] = [
  {
    rows: 3,
    cols: 3,
    start: [2, 0],
    goal: [0, 2],
    buggy: ["U", "U", "R", "L"],
    hint: "The last step sends the robot the wrong way.",
  },
  {
    rows: 4,
    cols: 4,
    start: [3, 0],
    goal: [0, 3],
    buggy: ["U", "U", "R", "R", "R"],
    hint: "A step is missing — the robot stops one row too low.",
  },
  {
    rows: 3,
    cols: 3,
    start: [2, 0],
    goal: [2, 2],
    walls: [[2, 1]],
    buggy: ["R", "R"],
    hint: "There's a wall 🧱 ahead — go around it.",
  },
  {
    rows: 4,
    cols: 4,
    start: [3, 3],
    goal: [0, 0],
    buggy: ["U", "U", "U", "L", "L"],
    hint: "Count the squares — one move too few.",
  },
];

type MazeColour = "B" | "R" | "G" | "Y";

export const MAZE_COLOURS: Record<MazeColour, { label: string; hex: string }> = {
  B: { label: "Blue", hex: "#3b82f6" },
  R: { label: "Red", hex: "#ef4444" },
  G: { label: "Green", hex: "#22c55e" },
  Y: { label: "Yellow", hex: "#eab308" },
};

export interface MazeLevel {
  rows: number;
  cols: number;
  start: Cell;
  goal: Cell;
  /** "row,column" → the colour of that cell. */
  tiles: Record<string, MazeColour>;
  /** The colours that need a rule. */
  uses: MazeColour[];
}

export const MAZE_LEVELS: MazeLevel[] = [
  {
    rows: 3,
    cols: 3,
    start: [2, 0],
    goal: [0, 2],
    tiles: { "2,0": "B", "2,1": "B", "2,2": "R", "1,2": "R" },
    uses: ["B", "R"],
  },
  {
    rows: 4,
    cols: 4,
    start: [3, 0],
    goal: [0, 2],
    tiles: { "3,0": "B", "3,1": "B", "3,2": "Y", "2,2": "Y", "1,2": "Y" },
    uses: ["B", "Y"],
  },
  {
    rows: 3,
    cols: 3,
    start: [0, 0],
    goal: [2, 0],
    tiles: { "0,0": "R", "0,1": "R", "0,2": "B", "1,2": "B", "2,2": "G", "2,1": "G" },
    uses: ["R", "B", "G"],
  },
];

export type MazeRules = Partial<Record<MazeColour, Step>>;
