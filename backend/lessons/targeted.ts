import type { RegionId } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { ideaOf } from "../content/ideas/all.ts";
import type { Level } from "../content/types.ts";
import { needSkill } from "../questions/bank.ts";
import { makeLesson } from "./lessons.ts";

/** What a game has room to tell of a skill between two questions: the shortest first. */
export function targetedLesson(region: RegionId, skillId: string, level: Level) {
  const skill = needSkill(skillId);
  const plan = { skill, level, variant: null, isBrief: false, isTopic: false, year: skill.year };
  const { rule, concept, intro } = makeLesson(region, plan);
  const idea = ideaOf(region, skillId);
  return inWordsOf(region, {
    skillId,
    label: skill.label,
    rule,
    bigIdea: idea?.recap,
    concept,
    // The youngest have no rules, but a story, or at least a reason.
    steps: rule ? undefined : (idea?.told ?? intro),
  });
}
