import { inWordsOf } from "../../src/core/wording.ts";
import { fields, flag, text, whole } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { hero, heroStatus, hone, needPower, RUNGS } from "../heroes/hero.ts";
import { ladderOf } from "../heroes/ladder.ts";
import { solveClue, weekStatus, wholeWeek } from "../heroes/week.ts";
import { attempts } from "./offline.ts";

const ANSWERS = 10;
const MOST = 100;

/** Hero City: powers, instruments and the villain of the week. */
export const heroCityRoutes: Route[] = [
  {
    method: "GET",
    path: "/hero/me",
    answer: (call) => inWordsOf(call.region, { ...heroStatus(call.child), week: weekStatus(call) }),
  },
  {
    method: "POST",
    path: "/hero/choose",
    repeatable: true,
    answer: ({ child, body }) => {
      hero(child).power = needPower(text(fields(body), "powerId")).id;
    },
  },
  {
    method: "GET",
    path: "/hero/ladder/:power",
    answer: ({ region, child, params }) =>
      inWordsOf(region, { rungs: ladderOf(region, child, needPower(params.power!)) }),
  },
  {
    method: "POST",
    path: "/hero/hone",
    answer: ({ child, body, now, doneAt }) => {
      const given = fields(body);
      const total = whole(given, "total", 1, ANSWERS);
      whole(given, "right", 0, total);
      const game =
        given.powerId === undefined
          ? { categoryId: text(given, "categoryId"), difficulty: whole(given, "difficulty", 1, 3) }
          : { powerId: text(given, "powerId"), rung: whole(given, "rung", 1, RUNGS) };
      return hone(child, game, { total, heard: attempts(child), now, doneAt });
    },
  },
  {
    method: "GET",
    path: "/hero/week",
    answer: (call) => inWordsOf(call.region, wholeWeek(call)),
  },
  {
    method: "POST",
    path: "/hero/week/solve",
    answer: (call) => {
      const given = fields(call.body);
      const mystery = whole(given, "mystery", 1, MOST);
      const clue = whole(given, "clue", 1, MOST);
      return solveClue({ ...call, now: call.doneAt }, { mystery, clue, ok: flag(given, "ok") });
    },
  },
];
