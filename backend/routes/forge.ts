import { fields, text, whole } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { payHoning } from "../heroes/honeEarnings.ts";
import { needSkill } from "../questions/bank.ts";
import { attempts } from "./offline.ts";

/** The hero forge. */
export const forgeRoutes: Route[] = [
  {
    method: "POST",
    path: "/kid/hone-complete",
    answer: ({ child, body, ...times }) => {
      const given = fields(body);
      const skill = needSkill(text(given, "skillId"));
      whole(given, "correct", 0, 10_000);
      whole(given, "seconds", 0, 3600);
      return payHoning(child, skill.id, attempts(child), times);
    },
  },
];
