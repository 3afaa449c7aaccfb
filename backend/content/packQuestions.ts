import { shuffled } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { ServedItem } from "../../src/sw-register/offlinePack.ts";
import { makeClearly } from "./make.ts";
import { HOMES } from "./moneyAndRulers.ts";
import { SUBJECTS } from "./subjects.ts";
import type { Level, MadeQuestion, Random, Skill } from "./types.ts";

/** Types that can be asked with nothing but text; choosing a number is choosing a text. */
const TEXT_TYPES = new Map([
  ["mcq", "mcq"],
  ["numeric", "mcq"],
  ["binary", "binary"],
  ["fill", "fill"],
]);

/** Whether a question is whole without a picture, a tool or a text to read. */
function isPlainText({ payload, figure, diagram, passage }: MadeQuestion): boolean {
  return !payload && !figure && !diagram && !passage;
}

/**
 * Questions for practice without a network: of the child's year, or the nearest one that is taught,
 * spread over its skills, easy ones first.
 */
export function packQuestions(
  region: RegionId,
  year: number,
  count: number,
  random: Random,
  subjects = SUBJECTS,
): ServedItem[] {
  const topics = subjects.flatMap(({ strands }) => strands.flatMap((strand) => strand.topics));
  const skills = topics.flatMap((topic) => topic.skills);
  const distance = (skill: Skill) => Math.abs(skill.year - year);
  const nearest = Math.min(...skills.map(distance));
  const suited = shuffled(
    skills.filter((skill) => distance(skill) === nearest),
    random,
  );
  const items = new Map<string, ServedItem>();
  for (const level of [0, 0, 1, 1, 2, 2] as Level[]) {
    for (const skill of suited) {
      if (items.size === count) return [...items.values()];
      const made = makeClearly(skill, level, random, HOMES[region]);
      const type = TEXT_TYPES.get(made.type);
      if (!type || !isPlainText(made)) continue;
      const { question, options, answer } = inWordsOf(region, { ...made, skillId: skill.id });
      // The app finds the skill again by its name in the catalogue.
      const label = inWordsOf(region, skill.label);
      items.set(question, { question, options, answer, type, skill: label });
    }
  }
  return [...items.values()];
}
