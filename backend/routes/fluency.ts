import type { FactAnswer } from "../../src/activities/factLab/factStats.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { fields, flag, list, oneOf, whole } from "../core/check.ts";
import { badRequest } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { classBoard } from "../games/classBoard.ts";
import { FACT_IDS, factsOf, recordFacts } from "../games/factRecords.ts";
import { keepAnswer, startCheck, submitCheck } from "../games/tablesCheck.ts";

/** More than a child answers in any round. */
const MOST_ANSWERS = 500;

function answerFrom(item: unknown): FactAnswer {
  const given = fields(item);
  return {
    id: oneOf(given, "id", FACT_IDS),
    correct: flag(given, "correct"),
    // A question may stay open for as long as a phone sleeps.
    ms: whole(given, "ms", 0, Number.MAX_SAFE_INTEGER),
  };
}

/** What was typed, digits alone; empty when the time ran out. */
function typedAnswer(body: unknown): string {
  const { answer } = fields(body);
  if (typeof answer !== "string" || !/^\d{0,20}$/.test(answer)) {
    throw badRequest('"answer" must be the digits that were typed');
  }
  return answer;
}

/** Number facts, the times tables check, and the class by what it has mastered. */
export const fluencyRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/fluency",
    answer: ({ child }) => ({ facts: factsOf(child) }),
  },
  {
    method: "POST",
    path: "/kid/fluency/record",
    answer: ({ child, body, doneAt }) => {
      // All are checked before the first is counted.
      const answers = list(fields(body), "facts", MOST_ANSWERS).map(answerFrom);
      recordFacts(child, answers, doneAt);
    },
  },
  {
    method: "POST",
    path: "/kid/fluency/mtc/start",
    repeatable: true,
    answer: ({ child, random }) => startCheck(child, random),
  },
  {
    method: "POST",
    path: "/kid/fluency/mtc/:id/answer",
    answer: ({ child, params, body }) => keepAnswer(child, params.id as string, typedAnswer(body)),
  },
  {
    method: "POST",
    path: "/kid/fluency/mtc/:id/submit",
    repeatable: true,
    answer: ({ child, region, params, now }) =>
      inWordsOf(region, submitCheck(child, params.id as string, now)),
  },
  {
    method: "GET",
    path: "/kid/class-leaderboard",
    answer: ({ child, store, region }) =>
      classBoard(child, Object.values(store.region(region).children)),
  },
];
