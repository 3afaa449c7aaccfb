import { inWordsOf } from "../../src/core/wording.ts";
import { fields, text, whole } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { fight, siegeOf } from "../heroes/siege.ts";
import { findSkill } from "../questions/bank.ts";
import { attempts } from "./offline.ts";

const MOST_ANSWERS = 500;

/** The city that a region's children free together, once a month. */
export const siegeRoutes: Route[] = [
  {
    method: "GET",
    path: "/siege",
    answer: siegeOf,
  },
  {
    method: "POST",
    path: "/siege/battle",
    answer: (call) => {
      const { region, child, body } = call;
      const given = fields(body);
      const skillLabel = text(given, "skillLabel");
      const answered = whole(given, "answered", 1, MOST_ANSWERS);
      const correct = whole(given, "correct", 0, answered);
      const subject = text(given, "subject");
      const heard = attempts(child).filter(({ topic }) => {
        const skill = findSkill(topic);
        return (
          skill?.subject === subject &&
          inWordsOf(region, { label: skill.label }).label === skillLabel
        );
      });
      const report = { correct, answered, skillLabel, subject };
      return fight(call, report, heard);
    },
  },
];
