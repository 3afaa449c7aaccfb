import { gradeName, placeOfYear, subjectMeta } from "../../core/region.ts";
import type { Macroskill, WorkingLevel, WorkingLevels } from "./types.ts";

export const ALL_SUBJECTS = "all";

const partsOf = (title: string) => title.split(" · ");

/** The area that a topic belongs to; a plain title names none, so its subject stands in. */
function macroskillHeading({ title, subject }: Pick<Macroskill, "title" | "subject">) {
  const parts = partsOf(title);
  return parts.length >= 3 ? (parts[0] as string) : subjectMeta(subject)[1];
}

/** A topic made ready to be searched and drawn at every keystroke. */
export interface ListedTopic extends Macroskill {
  year: number;
  /** The name of its school year. */
  grade: string;
  heading: string;
  /** What tells it from other topics under the same heading. */
  name: string;
  searched: string;
  /** Its place in the order of years and headings. */
  rank: number;
}

/** The topics in the order of the curriculum. */
export function listTopics(macroskills: Macroskill[], region: string): ListedTopic[] {
  const topics = macroskills.map((topic) => {
    const year = placeOfYear(Number(topic.year));
    const grade = gradeName(region, year);
    const heading = macroskillHeading(topic);
    const name = partsOf(topic.title)
      .filter((part) => part !== heading && part !== grade)
      .join(" · ");
    const searched = `${heading}\n${topic.title}`.toLowerCase();
    return { ...topic, year, grade, heading, name, searched, rank: 0 };
  });
  const { compare } = new Intl.Collator();
  const sorted = [...topics].sort((a, b) => a.year - b.year || compare(a.heading, b.heading));
  sorted.forEach((topic, i) => {
    topic.rank = i;
  });
  return topics;
}

export interface TopicFilter {
  year: number;
  /** A subject's id, or "all". */
  subject: string;
  search: string;
}

/** All that a child of a school year should see first; a child without one starts in Year 3. */
export function filterFor(yearGroup: number | null | undefined): TopicFilter {
  return { year: yearGroup ?? 3, subject: ALL_SUBJECTS, search: "" };
}

export const isSearching = ({ search }: TopicFilter) => search.trim() !== "";

/** A search looks through every school year. */
function inView(topics: ListedTopic[], filter: TopicFilter): ListedTopic[] {
  const place = placeOfYear(filter.year);
  return isSearching(filter) ? topics : topics.filter(({ year }) => year === place);
}

export function yearsOf(topics: ListedTopic[]): number[] {
  return [...new Set(topics.map(({ year }) => year))].sort((a, b) => a - b);
}

/** The subjects that can be chosen from. */
export function subjectsInView(topics: ListedTopic[], filter: TopicFilter): string[] {
  return [...new Set(inView(topics, filter).map(({ subject }) => subject))];
}

export function findTopics(topics: ListedTopic[], filter: TopicFilter): ListedTopic[] {
  const wanted = filter.search.trim().toLowerCase();
  return inView(topics, filter)
    .filter(
      ({ subject, searched }) =>
        (filter.subject === ALL_SUBJECTS || subject === filter.subject) &&
        searched.includes(wanted),
    )
    .sort((a, b) => a.rank - b.rank);
}

/** The filter without a subject that the topics in view do not have. */
export function withKnownSubject(topics: ListedTopic[], filter: TopicFilter): TopicFilter {
  const { subject } = filter;
  const isKnown = subject === ALL_SUBJECTS || subjectsInView(topics, filter).includes(subject);
  return isKnown ? filter : { ...filter, subject: ALL_SUBJECTS };
}

interface SubjectGroup {
  subject: string;
  topics: ListedTopic[];
  /** How many there are, also when fewer are drawn. */
  total: number;
}

/** Topics by subject, and of them all only the first `most`. */
export function groupBySubject(topics: ListedTopic[], most: number): SubjectGroup[] {
  const groups = new Map<string, ListedTopic[]>();
  for (const topic of topics) {
    const group = groups.get(topic.subject);
    if (group) group.push(topic);
    else groups.set(topic.subject, [topic]);
  }
  let left = most;
  return [...groups].flatMap(([subject, all]) => {
    const drawn = all.slice(0, left);
    left -= drawn.length;
    return drawn.length > 0 ? [{ subject, topics: drawn, total: all.length }] : [];
  });
}

const plain = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}\p{N}]+/gu, "");

/** Names an area of a subject, however it is written. */
export function areaKey(subject: string, area: string): string {
  return `${plain(subject)}|${plain(area)}`;
}

export function indexLevels({ subjects = [] }: WorkingLevels): Map<string, WorkingLevel> {
  return new Map(
    subjects.flatMap(({ subject, strands = [] }) =>
      strands.map((strand) => [areaKey(subject, strand.strand), strand] as const),
    ),
  );
}
