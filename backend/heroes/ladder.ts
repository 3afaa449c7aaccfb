import { clamp } from "../../src/core/numbers.ts";
import type { RegionId } from "../../src/core/region.ts";
import { type HeroPower, NEIGHBOURS } from "../../src/town/data/heroes.ts";
import { matchesQuery, queriesOf } from "../../src/town/data/queries.ts";
import { LADDERS } from "../content/heroes/ladders.ts";
import type { Child } from "../core/store.ts";
import { subjectsOf } from "../questions/bank.ts";
import { clearedRungs, RUNGS } from "./hero.ts";

/** A ladder begins so many years before the child's own: who is older takes no step among the sounds of letters. */
const YEARS = 2;
/** It has at least so many skills, from farther away where there are no others, and not many more. */
const SKILLS = { least: 4, most: 24 };
const SKILLS_A_RUNG = 3;

/** The skills that a power hones: those of its own topics, or of the nearest where it has none. */
function skillsFor(region: RegionId, child: Child, { id, query }: HeroPower) {
  const { yearGroup } = child;
  const topics = subjectsOf(region).flatMap(({ subject, strands }) =>
    strands.flatMap(({ strand, topics }) => topics.map((topic) => ({ ...topic, subject, strand }))),
  );
  const distance = ({ year }: { year: number }) => Math.abs(year - yearGroup);
  for (const wanted of [query, NEIGHBOURS[id], null]) {
    if (wanted === undefined) continue;
    const skills = topics
      .filter((topic) => !wanted || matchesQuery(topic, queriesOf(wanted)))
      .flatMap((topic) => topic.skills)
      .filter(({ year }) => year <= yearGroup + 1);
    const isNear = (skill: { year: number }) => distance(skill) <= YEARS;
    const count = clamp(skills.filter(isNear).length, SKILLS.least, SKILLS.most);
    const near = skills.toSorted((a, b) => distance(a) - distance(b)).slice(0, count);
    if (near.length > 0) return near.sort((a, b) => a.year - b.year);
  }
  return [];
}

/** Ten rungs, from what is easy for the child to what is new. */
export function ladderOf(region: RegionId, child: Child, power: HeroPower) {
  const skills = skillsFor(region, child, power);
  const level = clearedRungs(child, power.id);
  const last = Math.max(0, skills.length - SKILLS_A_RUNG);
  return LADDERS[power.id]!.map((title, i) => {
    const from = Math.round((i * last) / (RUNGS - 1));
    const own = skills.slice(from, from + SKILLS_A_RUNG);
    return {
      index: i + 1,
      title,
      cleared: i < level,
      skills: own.map(({ id, label }) => ({ id, label })),
    };
  });
}
