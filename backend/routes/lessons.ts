import type { Level } from "../content/types.ts";
import { fields, oneOf, optionalText, text, whole } from "../core/check.ts";
import type { Call, Route } from "../core/router.ts";
import { standing } from "../learner/learning.ts";
import { type Choice, completeLesson, narration, openLesson } from "../lessons/openedLessons.ts";
import { targetedLesson } from "../lessons/targeted.ts";
import { LEVEL_NAMES } from "../questions/bank.ts";

/** The lesson that an address asks for: a topic or a skill, and for which level. */
function choiceFrom({ params, query }: Call, id: string): Choice {
  const asked = { level: query.get("level"), variant: Number(query.get("variant") || Number.NaN) };
  return {
    id: params[id] as string,
    ...(asked.level !== null && {
      level: LEVEL_NAMES.indexOf(oneOf(asked, "level", LEVEL_NAMES)) as Level,
    }),
    variant: query.has("variant") ? whole(asked, "variant", 0, 1_000_000) : null,
  };
}

/** Lessons, narration and completions. */
export const lessonsRoutes: Route[] = [
  {
    method: "GET",
    path: "/lesson/macroskill/:id",
    answer: (call) => openLesson(call, choiceFrom(call, "id")),
  },
  {
    method: "GET",
    path: "/lesson/narration/:skill",
    answer: (call) => {
      const { query } = call;
      const lang = query.get("lang") ?? "en";
      return narration(call, choiceFrom(call, "skill"), lang, query.get("simple") === "1");
    },
  },
  {
    method: "GET",
    path: "/lesson/targeted/:skill",
    answer: ({ region, child, params }) => {
      const skill = params.skill as string;
      return targetedLesson(region, skill, standing(child, skill).level);
    },
  },
  {
    method: "POST",
    path: "/kid/lesson-complete",
    answer: (call) => {
      const given = fields(call.body);
      return completeLesson(
        { ...call, now: call.doneAt },
        {
          macroId: text(given, "macroId", 100),
          lessonId: optionalText(given, "lessonEventId", 100),
          slidesViewed: whole(given, "slidesViewed", 0, Number.MAX_SAFE_INTEGER),
        },
      );
    },
  },
];
