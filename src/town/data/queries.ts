import type { TownSubject } from "./settings.ts";

/** Topics of a subject; with a pattern, those whose strand, title or id it matches. */
interface SubjectQuery {
  subject: string;
  strand?: RegExp;
}

interface Queried {
  id: string;
  title: string;
  subject?: string;
  strand?: string;
}

/** Whether a topic is one of those that are asked for. */
export const matchesQuery = (
  { subject, strand = "", title, id }: Queried,
  queries: readonly SubjectQuery[],
): boolean =>
  queries.some(
    (query) =>
      query.subject === subject &&
      (!query.strand || [strand, title, id].some((text) => query.strand!.test(text ?? ""))),
  );

/** "maths: ^number|^money; statistics" */
export function queriesOf(text: string): SubjectQuery[] {
  return text.split("; ").map((query) => {
    const [subject, strand] = query.split(": ");
    return { subject: subject!, ...(strand && { strand: new RegExp(strand, "i") }) };
  });
}

const TOWN_SUBJECT_QUERIES: Partial<Record<TownSubject, string>> = {
  history: "humanities: ^History|A Level History; history",
  geography: "humanities: ^Geography|A Level Geography; geography; astronomy",
  citizenship: "humanities: Civics|Politics|General|Humanities; citizenship; politics; pshe",
  business: "humanities: Economics; business; economics; finance; careers",
  elevenplus: "11plus; gk; studyskills; chess",
  arts: "art; music; dt; media; food; humanities: Culture",
  society:
    "psychology; sociology; rs; classics; oracy; humanities: Religion|A Level Psychology|A Level Sociology|A Level Religious",
  languages: "hindi; mfl; evs",
  computing: "computing; cs; digital",
  maths: "maths; statistics",
};

/** Which topics of the curriculum a town takes. */
export const townQueries = (subject: TownSubject): SubjectQuery[] =>
  queriesOf(TOWN_SUBJECT_QUERIES[subject] ?? subject);

/** Where a town looks that finds too little: one area after the other. */
const NEIGHBOURS: Partial<Record<TownSubject, string[]>> = {
  citizenship: ["humanities: citizenship", "humanities: ^religion", "humanities"],
  society: ["humanities: citizenship", "humanities: ^religion", "humanities"],
  history: ["humanities"],
  geography: ["humanities"],
  humanities: ["english"],
  business: ["humanities: citizenship", "maths"],
  computing: ["11plus", "maths"],
  elevenplus: ["maths"],
  languages: ["english"],
  arts: ["maths: ^geometry", "english"],
  pe: ["science: ^our bodies", "science: ^forces", "maths: ^measurement"],
};

export const neighbourQueries = (subject: TownSubject): SubjectQuery[][] =>
  (NEIGHBOURS[subject] ?? []).map(queriesOf);
