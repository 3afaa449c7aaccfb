import type { TownContext } from "../context.ts";
import { ON_THE_WAY } from "./onTheWay.ts";
import { placesOf, type QuestState } from "./questState.ts";

/** Seconds from the start to the first line, and from one to the next. */
const FIRST_LINE = 4.5;
const NEXT_LINE = 7.5;
/** Who has done nothing for so long, out of doors, is told the way again. */
const LOST_AFTER = 60;

/** The friend tells what has happened, then where to go; and once more when the child has lost the way. */
export function tellStory(town: TownContext, state: QuestState) {
  const { tasks, opening, quest, say } = state;
  let [next, idle, hasShown] = [FIRST_LINE, 0, false];
  let doneBefore = 0;

  const showTheWay = () => {
    const place = placesOf(state, town).find(Boolean);
    const [first, later] = town.tell(ON_THE_WAY[quest.tutor]);
    const line = hasShown ? later : first;
    if (place)
      say(
        line.replace("{building}", () => place.topic.display),
        7,
      );
  };
  town.steps.always.push((seconds) => {
    if (state.questDone || tasks.length === 0) return;
    next -= seconds;
    const done = tasks.filter((task) => task.done).length;
    idle = town.isInside || done !== doneBefore ? 0 : idle + seconds;
    doneBefore = done;
    // In a hall they would talk into the lesson.
    if (next > 0 || town.isInside) return;
    const line = opening.shift();
    if (line) {
      say(line, 7);
      next = NEXT_LINE;
    } else if (!hasShown || idle > LOST_AFTER) {
      showTheWay();
      hasShown = true;
      idle = 0;
    }
  });
}
