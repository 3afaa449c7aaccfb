import type { CatalogReply, CatalogSkill } from "../../core/cachedReads.ts";
import { getRegion, placeOfYear, type StageBand, stageBands, yearName } from "../../core/region.ts";

/** A skill of the catalogue with the places that it stands in. */
export interface PlacedSkill extends CatalogSkill {
  subject: string;
  strand: string;
}

/** The entrance exam, which is browsed as a class of its own and not by school year. */
export const ENTRANCE_EXAM = "11plus";

/** The school's stages begin with Year 1: a child in Reception finds their own year before it. */
export function classesFor(ownYear: number | undefined): StageBand[] {
  const [youngest, ...others] = stageBands(getRegion()) as [StageBand, ...StageBand[]];
  if (ownYear !== 0) return [youngest, ...others];
  const years = [0, ...youngest.years];
  const sub = `${yearName(0)}–${yearName(years.at(-1) as number)}`;
  return [{ ...youngest, years, sub }, ...others];
}

export function placedSkills({ subjects }: CatalogReply): PlacedSkill[] {
  return subjects.flatMap(({ subject, strands }) =>
    strands.flatMap(({ strand, skills }) =>
      skills.map((skill) => ({ ...skill, year: placeOfYear(Number(skill.year)), subject, strand })),
    ),
  );
}

/** The subjects taught in a school year, with how many of its topics each has. */
export function subjectsOfYear(skills: PlacedSkill[], year: number): Map<string, number> {
  const subjects = new Map<string, number>();
  for (const skill of skills) {
    if (skill.year !== year || skill.subject === ENTRANCE_EXAM) continue;
    subjects.set(skill.subject, (subjects.get(skill.subject) ?? 0) + 1);
  }
  return subjects;
}

export type StrandGroup = [strand: string, skills: PlacedSkill[]];

export function groupByStrand(skills: PlacedSkill[]): StrandGroup[] {
  const strands = new Map<string, PlacedSkill[]>();
  for (const skill of skills) {
    const group = strands.get(skill.strand);
    if (group) group.push(skill);
    else strands.set(skill.strand, [skill]);
  }
  return [...strands];
}

export type Tier = "all" | "foundation" | "higher";

/** Only where some skills are for one tier alone, or for both, is there anything to choose. */
export function hasTiers(strands: StrandGroup[]): boolean {
  return strands.some(([, skills]) =>
    skills.some(({ tier }) => tier === "higher" || tier === "both"),
  );
}

/** The skills of a tier; those of both tiers and of none belong to each. */
export function ofTier(strands: StrandGroup[], tier: Tier): StrandGroup[] {
  if (tier === "all") return strands;
  const other = tier === "foundation" ? "higher" : "foundation";
  return strands
    .map(
      ([strand, skills]): StrandGroup => [strand, skills.filter((skill) => skill.tier !== other)],
    )
    .filter(([, skills]) => skills.length > 0);
}

/** The last part of a code such as "Year 2 number · 2N3". */
export function shortCode(standardCode: string): string {
  return standardCode.slice(standardCode.lastIndexOf("·") + 1).trim();
}
