import { fnv1a } from "../../core/text.ts";
import type { TownBuilding } from "../records.ts";
import type { QuestTask, TownQuest } from "./quests.ts";

export interface QuestTaskState {
  kind: QuestTask["kind"];
  n: number;
  /** Where it is done; looking into houses begins there. */
  building: TownBuilding;
  text: string;
  done: boolean;
}

/** Halls that teach something, in the order in which quests lead to them: the same one all day. */
export const hallsOf = (buildings: readonly TownBuilding[], hash: number): TownBuilding[] =>
  buildings
    .filter(({ topic }) => topic.skills.length > 0 && !topic.id.startsWith("__"))
    .map((building, i) => ({ building, order: fnv1a(`${hash}|${i}`) }))
    .sort((a, b) => a.order - b.order)
    .map(({ building }) => building);

const taskAt = ({ kind, text, n = 1 }: QuestTask, building: TownBuilding): QuestTaskState => {
  return { kind, n, building, text: fill(text, building, n), done: false };
};

/** A quest's tasks in this town. */
export const makeTasks = (
  { tasks }: Pick<TownQuest, "tasks">,
  halls: readonly TownBuilding[],
): QuestTaskState[] => {
  // Hero City's workshops have nothing to find beside their doors.
  const withExhibit = halls.filter(({ kind }) => kind !== "workshop");
  return tasks.flatMap((task, i) => {
    const places = task.kind === "visit" ? withExhibit : halls;
    return places.length > 0 ? [taskAt(task, places[i % places.length]!)] : [];
  });
};

/** How many halls are tried: each is a request. */
const MOST_TRIES = 8;

/**
 * Some halls only explain: there is nothing in them that could be answered on a pad. Whoever is to answer
 * is sent to another.
 */
export async function moveToQuestions(
  { tasks }: Pick<TownQuest, "tasks">,
  states: readonly QuestTaskState[],
  halls: readonly TownBuilding[],
  asks: (hall: TownBuilding) => Promise<boolean>,
): Promise<void> {
  for (const [i, state] of states.entries()) {
    if (state.kind !== "answer") continue;
    const others = halls.filter((hall) => states.every(({ building }) => building !== hall));
    for (const hall of [state.building, ...others].slice(0, MOST_TRIES)) {
      if (!(await asks(hall))) continue;
      if (!state.done && hall !== state.building) Object.assign(state, taskAt(tasks[i]!, hall));
      break;
    }
  }
}

function fill(asked: string, { exhibit, topic, kind }: TownBuilding, n: number): string {
  // Who teaches by playing gives no lessons.
  const isPlayed = kind === "dojo" || kind === "workshop";
  const text = isPlayed ? asked.replace("Hear a lesson in", "Play a game in") : asked;
  const name = exhibit.label.replace(/^(a|an|the) /i, "");
  // "the heart", but "Both sides are equal", as it says on its sign.
  const whole = name === exhibit.label ? `“${name}”` : `the ${name}`;
  return text
    .replaceAll("the {exhibit}", () => whole)
    .replace("{building}", () => topic.display)
    .replace("{n}", String(n));
}

/** Marks what is done by now, and gives what was not before. */
export function tickTasks(
  tasks: readonly QuestTaskState[],
  kind: QuestTask["kind"],
  at: TownBuilding,
  count: number,
): QuestTaskState[] {
  const done = tasks.filter((task) => {
    const isHere = kind === "tour" || task.building === at;
    const isEnough = kind === "visit" || kind === "learn" || count >= task.n;
    return !task.done && task.kind === kind && isHere && isEnough;
  });
  for (const task of done) task.done = true;
  return done;
}

/** Where an open task leads next. Who looks into houses goes to the nearest that is new. */
export function placeOf(
  { kind, building }: QuestTaskState,
  buildings: readonly TownBuilding[],
  from: { x: number; z: number },
): TownBuilding {
  if (kind !== "tour" || !building.opened) return building;
  const far = ({ door }: TownBuilding) => Math.hypot(door.x - from.x, door.z - from.z);
  const closed = buildings.filter((other) => !other.opened && other.kind !== "study");
  return closed.sort((a, b) => far(a) - far(b))[0] ?? building;
}
