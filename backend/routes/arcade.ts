import { fields, text, texts } from "../core/check.ts";
import { Refusal } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { needSkill } from "../questions/bank.ts";
import { gameFit } from "../questions/gameFit.ts";
import { nextGameQuestion } from "../questions/gameQuestion.ts";
import { tellWorldDepths } from "../rewards/worldDepths.ts";

/** As many as the app asks about at once. */
const MOST_SKILLS = 500;

/** The arcade: questions of the child's own skills, and how deep they have gone in its worlds. */
export const arcadeRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/arcade/worlds",
    answer: ({ child }) => tellWorldDepths(child),
  },
  {
    method: "POST",
    path: "/kid/arcade-fit",
    repeatable: true,
    answer: async ({ child, body, region }) => {
      const given = fields(body);
      const ids = texts(given, "skillIds", MOST_SKILLS);
      const profile = text(given, "profile", 20);
      return { fit: await gameFit(region, profile, ids, child.yearGroup) };
    },
  },
  {
    method: "GET",
    path: "/kid/hone-question/:skill",
    answer: (call) => {
      const skill = needSkill(call.params.skill as string);
      const question = nextGameQuestion(call, skill, call.query.get("profile"));
      // Games look for the number in the text to leave the skill alone.
      if (!question) throw new Refusal(404, "404: no arcade-friendly question for this skill");
      return question;
    },
  },
];
