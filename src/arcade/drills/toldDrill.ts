import type { Tell } from "../../core/useOwnWords.ts";
import type { Cards, Drill, Question } from "./types.ts";

/** A drill that explains itself and asks in the words of the child's own country. */
export function toldDrill(drill: Drill, tell: Tell): Drill {
  const { goal, readyTip } = drill;
  const cards: Pick<Cards, "goal" | "readyTip"> = {
    goal: (difficulty) => tell(typeof goal === "function" ? goal(difficulty) : goal),
    readyTip: tell(readyTip),
  };
  if ("Play" in drill) return { ...drill, ...cards };
  const { isAboutWords } = drill;
  return {
    ...drill,
    ...cards,
    // The question as a whole: what is asked, offered, counted as right and told afterwards agree.
    ask: (asking): Question => {
      const question: Question = drill.ask(asking);
      return tell(isAboutWords ? { ...question, skillId: "vocabulary" } : question);
    },
  };
}
