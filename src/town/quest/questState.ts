import type { TownContext } from "../context.ts";
import type { CompanionState } from "../people/companion.ts";
import type { TownBuilding } from "../records.ts";
import type { TownQuest } from "./quests.ts";
import { placeOf, type QuestTaskState } from "./tasks.ts";

/** A task and the light over its building have one colour. */
export const TASK_COLOURS = ["#ffd060", "#ff8fa3", "#7fd7ff"] as const;

/** How it stands with somebody's small problem. */
export interface QuestState {
  quest: TownQuest;
  tasks: QuestTaskState[];
  questDone: boolean;
  /** What the friend still has to tell before it begins. */
  opening: string[];
  friend: CompanionState;
  /** Says something in the friend's voice. */
  say(text: string, seconds?: number): void;
}

/** Where the tasks that are open lead, each in its place. */
export const placesOf = ({ tasks }: QuestState, { buildings, player }: TownContext) =>
  TASK_COLOURS.map((_, i): TownBuilding | null => {
    const task = tasks[i];
    return task && !task.done ? placeOf(task, buildings, player) : null;
  });
