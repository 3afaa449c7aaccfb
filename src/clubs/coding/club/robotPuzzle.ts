import type { Outcome } from "../parts.tsx";
import {
  type Cell,
  includesCell,
  isSame,
  type RobotGridLevel,
  robotPath,
  STEP_ARROWS,
  type Step,
} from "../robot/robotGrid.ts";

/** How often a loop puzzle's program may run; each level starts with the first. */
export const REPEATS = [2, 3, 4, 5];

export const writtenOut = <T>(program: T[], repeat: number): T[] =>
  Array.from({ length: repeat }, () => program).flat();

interface PuzzleRun {
  robot: Cell;
  /** The gems that are still there. */
  gems: Cell[];
  outcome: Outcome;
}

export function runPuzzle(level: RobotGridLevel, steps: Step[]): PuzzleRun {
  const path = robotPath(level, steps);
  const robot = path.at(-1) as Cell;
  const gems = (level.gems ?? []).filter((gem) => !includesCell(path, gem));
  const isWon = gems.length === 0 && isSame(robot, level.goal);
  const missed =
    gems.length > 0 ? "Collect all the gems 💎 first!" : "Not at the star yet — try again!";
  return { robot, gems, outcome: { isWon, text: isWon ? "🎉 You did it!" : missed } };
}

/** The program as the child sees it; a loop stands in brackets. */
export function programText(program: Step[], repeat: number | null): string {
  if (program.length === 0) return "Your program appears here…";
  const arrows = program.map((step) => STEP_ARROWS[step]).join("");
  return repeat === null ? arrows : `🔁(${arrows})×${repeat}`;
}
