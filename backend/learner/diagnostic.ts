import type { RegionId } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { Level } from "../content/types.ts";
import { LEVEL_NAMES, type TaughtSkill } from "../questions/bank.ts";

/** What a check has found out about one area of a subject. */
export interface Area {
  strand: string;
  skillIds: string[];
  /** The level of its next question. */
  level: Level;
  /** Answers so far, by level. */
  right: [number, number, number];
  wrong: [number, number, number];
}

const ABOUT_SO_MANY = 12;

/**
 * The areas to check for a school year, each with the skills nearest to that year. An area that is
 * taught at another age only is left out, unless they all are.
 */
export function areasFor(skills: TaughtSkill[], year: number): Area[] {
  const distance = (skill: TaughtSkill) => Math.abs(skill.year - year);
  const nearest = Math.min(...skills.map(distance));
  // In Reception, fractions and times tables are not a year away but a world.
  const furthest = year === 0 ? nearest : Math.max(1, nearest);
  const strands = [...new Set(skills.map(({ strand }) => strand))];
  return strands.flatMap((strand) => {
    const own = skills.filter((skill) => skill.strand === strand);
    const near = Math.min(...own.map(distance));
    if (near > furthest) return [];
    const skillIds = own.filter((skill) => distance(skill) === near).map(({ id }) => id);
    return [{ strand, skillIds, level: 1, right: [0, 0, 0], wrong: [0, 0, 0] }];
  });
}

/** Two questions tell the least about an area; where there are few areas, each gets more. */
export function questionCount(areas: number): number {
  return areas * Math.min(5, Math.max(2, Math.floor(ABOUT_SO_MANY / areas)));
}

/** A right answer makes the area's next question harder, a wrong one easier. */
export function noteAnswer(area: Area, isRight: boolean): void {
  area[isRight ? "right" : "wrong"][area.level] += 1;
  area.level = Math.min(2, Math.max(0, area.level + (isRight ? 1 : -1))) as Level;
}

/** The highest level at which the child was right at least as often as wrong. */
function levelOf({ right, wrong }: Area): Level {
  const isHeld = (level: Level) => right[level] > 0 && right[level] >= wrong[level];
  return isHeld(2) ? 2 : isHeld(1) ? 1 : 0;
}

/** The result as the child reads it. */
export function levelByStrand(region: RegionId, areas: Area[]): Record<string, string> {
  return Object.fromEntries(
    areas.map((area) => [inWordsOf(region, area.strand), LEVEL_NAMES[levelOf(area)]]),
  );
}

/** Where practice starts: one level higher on what is taught earlier, nowhere yet on what is later. */
export function startLevel(area: Area, skill: TaughtSkill, year: number): Level | null {
  if (area.skillIds.includes(skill.id)) return levelOf(area);
  return skill.year < year ? (Math.min(2, levelOf(area) + 1) as Level) : null;
}
