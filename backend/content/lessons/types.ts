import type { RegionId } from "../../../src/core/region.ts";
import type { ExamPaper, LessonAuthored, LessonCycle } from "../../../src/lessons/types.ts";
import type { Shown } from "../ideas/drawn.ts";

type Teaching =
  | "title"
  | "objective"
  | "hook"
  | "bigIdea"
  | "cycles"
  | "representation"
  | "misconception"
  | "transfer"
  | "recap"
  | "nextStep"
  | "accessibility";

/** Teaching that was written for one skill. Its examples still come from the skill itself. */
export interface WrittenLesson extends Required<Pick<LessonAuthored, Teaching>> {
  skillId: string;
  /** With what each explanation names, to be drawn beside it. */
  cycles: (LessonCycle & { shows?: Shown })[];
  /** Where it is told this way; everywhere when this is missing. */
  regions?: readonly RegionId[];
  /** The skill's rule in the words of the subject: the lesson explains these words. */
  method: { rule: string; concept: string };
  /** How an exam asks it; the youngest sit none. */
  exam?: Required<Pick<ExamPaper, "commandWord" | "marks" | "markScheme">>;
  /** Leads through the exam question from the start. The app's words for that speak of maths. */
  archetype?: "walkthrough";
}
