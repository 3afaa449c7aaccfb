import type { CatalogReply, CatalogSkill } from "../../core/cachedReads.ts";

const MOST_SHOWN = 60;

/** The subjects that have something to explain, in the catalogue's order. */
export function subjectsWithTopics(subjects: CatalogReply["subjects"]): string[] {
  return subjects
    .filter(({ strands }) => strands.some(({ skills }) => skills.length > 0))
    .map(({ subject }) => subject);
}

/** The topics of a subject whose name holds what the child typed. */
export function findTopics(
  subjects: CatalogReply["subjects"],
  subject: string,
  search: string,
): CatalogSkill[] {
  const wanted = search.trim().toLowerCase();
  return subjects
    .filter((entry) => entry.subject === subject)
    .flatMap(({ strands }) => strands.flatMap(({ skills }) => skills))
    .filter(({ label }) => label.toLowerCase().includes(wanted))
    .slice(0, MOST_SHOWN);
}
