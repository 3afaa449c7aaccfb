import { apiRequest, errorText } from "../../core/api.ts";
import { isInPictures, skillsInReach } from "../../core/gameSkills.ts";
import { readAhead, readOnce } from "../../core/useApiData.ts";
import type { CourseUnit, HallTopic, KidHomework, TownSkill } from "../records.ts";
import { heroHalls } from "./heroes.ts";
import { matchesQuery, neighbourQueries, townQueries } from "./queries.ts";
import type { TownSubject } from "./settings.ts";

/** A topic as the back-end lists it. Ours bring `name`, `exhibit` and `skills` along. */
export interface Macroskill {
  id: string;
  title: string;
  subject: string;
  year: number;
  strand?: string;
  emoji?: string;
  name?: string;
  exhibit?: string;
  skills?: (TownSkill & { year?: number })[];
}

export interface TownData {
  halls: HallTopic[];
  /** Hero City's dojos and workshops. */
  heroHalls: HallTopic[];
  homework: KidHomework[];
  dataError: string | null;
}

const FEWEST = 6;
const MOST = 15;

const nearest = (year: number) => (a: Macroskill, b: Macroskill) =>
  Math.abs(a.year - year) - Math.abs(b.year - year);

/**
 * The topics that get halls: those of the child's year, or of the years around it. A subject that the
 * curriculum knows little of is filled up with its neighbours, and nobody is taught what is years ahead.
 */
export function chooseTopics(all: readonly Macroskill[], subject: TownSubject, year: number) {
  const known = all.flatMap((topic) => {
    if (isInPictures(topic.id) || isInPictures(topic.strand)) return [];
    const skills = topic.skills && skillsInReach(topic.skills, year);
    return skills?.length === 0 ? [] : [{ ...topic, skills }];
  });
  const own = [
    ...new Set(
      townQueries(subject).flatMap((query) => known.filter((one) => matchesQuery(one, [query]))),
    ),
  ];
  const within = (years: number) => own.filter((topic) => Math.abs(topic.year - year) <= years);
  const chosen =
    [0, 1, 2].map(within).find(({ length }) => length >= FEWEST) ??
    own.toSorted(nearest(year)).slice(0, 8);
  for (const area of neighbourQueries(subject)) {
    const more = known.filter((topic) => !chosen.includes(topic) && matchesQuery(topic, area));
    chosen.push(...more.sort(nearest(year)).slice(0, Math.max(0, FEWEST - chosen.length)));
  }
  return chosen.sort((a, b) => a.year - b.year || a.title.localeCompare(b.title)).slice(0, MOST);
}

const shortTitle = (title: string) => title.split(" · ")[0]!;

const SUBJECT_WORDS =
  /^(science|humanities|english|maths|v\d+|y\d+|set\d*|working|scientifically|sci|phy|bio|chem|hum|geo|geog|hist|eng|mat|math|ks\d|gcse|alevel|ib|cbse|icse|isc|ap|sat|us|uk|in)$/i;

/** A short name for a topic that brings none: out of its id, else its title and first skill. */
export function displayOf({ id, title, name, skills = [] }: Macroskill): string {
  const words = id
    .replace(/^(in|us|uk|world)-/, "")
    .replace(/-?y\d+$/, "")
    .replace(/^(science|humanities|english|maths|history|geography)-/, "")
    .replace(/-(y\d+-)?/g, " ")
    .split(" ")
    .filter((word) => word && !SUBJECT_WORDS.test(word));
  if (words[0]) words[0] = words[0].charAt(0).toUpperCase() + words[0].slice(1);
  const first = skills[0]?.label.replace(/\s*\(.*\)$/s, "");
  const about = first ? `${shortTitle(title)} · ${first}` : shortTitle(title);
  const display =
    name ?? (words.length > 2 ? words.join(" · ") : words.length === 2 ? words.join(" ") : about);
  return display.length > 44 ? `${display.slice(0, 42).replace(/\s+\S*$/, "")}…` : display;
}

const encoded = (id: string) => encodeURIComponent(id);

/** The skills of a topic that did not bring them. */
const skillsOf = (id: string): Promise<TownSkill[]> =>
  apiRequest<{ skills?: TownSkill[] }>("GET", `/macroskill/${encoded(id)}/skills`).then(
    ({ skills }) => skills ?? [],
    () => [],
  );

async function asHall(topic: Macroskill): Promise<HallTopic> {
  const skills = topic.skills ?? (await skillsOf(topic.id));
  const display = displayOf({ ...topic, skills });
  const labels = skills.map(({ label }) => label).join(" ");
  const words = `${display} ${shortTitle(topic.title)} ${labels}`;
  const { strand = "", emoji = "📘" } = topic;
  return { ...topic, kind: "hall", skills, display, words, strand, emoji };
}

async function loadHalls(subject: TownSubject, year: number) {
  const { macroskills } = await readOnce<{ macroskills: Macroskill[] }>("/macroskills");
  if (subject === "hero") {
    const own = await heroHalls(macroskills, year, skillsOf);
    return { halls: own.filter(({ kind }) => kind === "dojo"), heroHalls: own };
  }
  const topics = chooseTopics(macroskills, subject, year);
  const halls = await Promise.all(topics.map(asHall));
  // Known before the child is at the first door: the street does not wait for it.
  apiRequest<{ units?: Record<string, CourseUnit> }>("POST", "/course/units-for-macroskills", {
    ids: topics.map(({ id }) => id),
  }).then(
    ({ units }) => {
      for (const hall of halls) hall.unit = units?.[hall.id] ?? null;
    },
    () => {},
  );
  return { halls, heroHalls: [] };
}

/** Homework comes with a list of skills, or with the same list as text. */
export function asHomework(reply: unknown): KidHomework[] {
  if (!Array.isArray(reply)) return [];
  return reply.flatMap((work) => {
    let ids: unknown = work?.skill_ids;
    try {
      if (typeof ids === "string") ids = JSON.parse(ids);
    } catch {
      return [];
    }
    const skillIds = Array.isArray(ids) ? ids.map(String) : [];
    return skillIds.length > 0 ? [{ ...work, skillIds }] : [];
  });
}

/** Asks for what a town is laid out by before it is made. */
export const fetchTownData = () => readAhead(["/macroskills", "/kid/homework"]);

/** What the town's halls teach, and what is open. A failure leaves the town its fixed buildings. */
export async function loadTownData(subject: TownSubject, year: number): Promise<TownData> {
  const [town, homework] = await Promise.all([
    loadHalls(subject, year).then(
      (halls) => ({ ...halls, dataError: null }),
      (error) => ({ halls: [], heroHalls: [], dataError: errorText(error) }),
    ),
    readOnce<unknown>("/kid/homework").then(asHomework, () => []),
  ]);
  return { ...town, homework };
}
