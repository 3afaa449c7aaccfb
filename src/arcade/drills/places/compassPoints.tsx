import type { QuestionDrill } from "../types.ts";
import { CompassBoard } from "./CompassBoard.tsx";
import { type CompassTask, compassTask } from "./compassTask.ts";

export const compassPoints: QuestionDrill<CompassTask> = {
  length: { rounds: 12, base: 9 },
  delay: 800,
  ruleSentence:
    "Read the direction task, then tap the answer on the compass. {rounds} rounds — get {target} right to level up!",
  scoreStyle: "small",
  ask: compassTask,
  Board: CompassBoard,
};
