import type { TypingResult } from "../../src/activities/typing/types.ts";
import { fields, whole } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { childRecords } from "../core/store.ts";
import { markActive } from "../learner/days.ts";
import { earnStudyPoints } from "../rewards/studyPoints.ts";

/** The lessons and races that a child has typed. */
export const typingRecord = childRecords("typing", () => ({ times: 0, best: 0 }));

/** A pasted line counts as typed in a moment. */
const MOST_WPM = 10_000;
/** From here on a result says something about the child's speed. */
const CAREFUL = 90;
const HALF = 50;

function pointsFor({ wpm, accuracy }: TypingResult): number {
  if (wpm === 0 || accuracy < HALF) return 0;
  return accuracy >= CAREFUL ? 3 : 1;
}

/** The typing club. */
export const typingRoutes: Route[] = [
  {
    method: "POST",
    path: "/kid/typing",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const result: TypingResult = {
        wpm: whole(given, "wpm", 0, MOST_WPM),
        accuracy: whole(given, "accuracy", 0, 100),
      };
      markActive(child, doneAt);
      const record = typingRecord(child);
      record.times += 1;
      if (result.accuracy >= CAREFUL) record.best = Math.max(record.best, result.wpm);
      return { awarded: earnStudyPoints(child, pointsFor(result), "Typing", doneAt) };
    },
  },
];
