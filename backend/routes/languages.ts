import { LESSON_LANGUAGES } from "../../src/literacy/languages/lessons/lessonLanguages.ts";
import { fields, flag, oneOf, text } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { countAnswer } from "../learner/days.ts";
import { keepLanguageAnswer, trickyWords } from "../learner/languageWords.ts";

const CODES = Object.keys(LESSON_LANGUAGES);

/** Foreign languages: what was answered, and the words that are hard. */
export const languagesRoutes: Route[] = [
  {
    method: "POST",
    path: "/kid/lang/attempt",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const answer = {
        lang: oneOf(given, "lang", CODES),
        target: text(given, "target", 200),
        en: text(given, "en", 200),
        correct: flag(given, "correct"),
      };
      countAnswer(child, answer.correct, doneAt);
      keepLanguageAnswer(child, answer);
    },
  },
  {
    method: "GET",
    path: "/kid/lang/weak",
    answer: ({ child, query }) =>
      trickyWords(child, oneOf({ lang: query.get("lang") }, "lang", CODES)),
  },
];
