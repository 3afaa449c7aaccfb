import type { LiveClass, RecommendedWork } from "../../src/core/cachedReads.ts";
import { seededRandom, shuffled } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { fnv1a } from "../../src/core/text.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { conflict, notFound } from "../core/http.ts";
import { type Child, childRecords } from "../core/store.ts";
import { makeQuestion, skillsOf, type TaughtSkill } from "../questions/bank.ts";
import { gameQuestion } from "../questions/gameQuestion.ts";
import { DAY_MS, dayOf, daysBefore, timeOn } from "./days.ts";
import { standing } from "./learning.ts";

/** Work that a teacher or a grown-up has set. It is about a skill, or about a topic's lesson. */
interface SetWork {
  id: string;
  kind: "practice" | "test" | "lesson";
  label: string;
  skillId?: string;
  macroId?: string;
  fromGrownUp: boolean;
  dueAt: number;
  /** Right answers that finish it; without a number the child says when it is done. */
  required?: number;
  /** Right answers that the child had on the skill before. */
  correctBefore: number;
  done: boolean;
}

const homework = childRecords("homework", (): { week: number; works: SetWork[] } => ({
  week: 0,
  works: [],
}));

interface WeeklyTask extends Pick<SetWork, "kind" | "fromGrownUp"> {
  /** Missing: whatever subject is left. */
  subject?: string;
  days: number;
  counted?: boolean;
  fromYear: number;
}

const WEEKLY_TASKS: WeeklyTask[] = [
  { kind: "practice", subject: "maths", fromGrownUp: false, days: 2, counted: true, fromYear: 0 },
  { kind: "practice", subject: "english", fromGrownUp: true, days: 3, fromYear: 0 },
  { kind: "lesson", subject: "maths", fromGrownUp: false, days: 4, fromYear: 0 },
  { kind: "test", fromGrownUp: false, days: 5, counted: true, fromYear: 3 },
];
const KEPT_AFTER_DUE_MS = 14 * DAY_MS;

/** Weeks begin on Monday; the first day of 1970 was a Thursday. */
const weekOf = (child: Child, now: number) =>
  Math.floor((Date.parse(dayOf(child, now)) / DAY_MS + 3) / 7);

/** The last year before the exams has little of its own: they ask about the two before it as well. */
const EXAM_YEAR = 11;
const yearsToSet = (year: number) => (year === EXAM_YEAR ? [year - 2, year - 1, year] : [year]);

/** Nine essays are no quick test. */
const MOST_ESSAYS = 0.5;
const DRAWN = 12;
const essayists = new Map<string, boolean>();

/** Whether a skill mostly asks for written answers at one of its levels. */
export function asksForEssays(region: RegionId, skill: TaughtSkill): boolean {
  const known = essayists.get(skill.id);
  if (known !== undefined) return known;
  const found = ([0, 1, 2] as const).some((level) => {
    const questions = Array.from({ length: DRAWN }, (_, seed) =>
      makeQuestion(region, skill, level, seed * 7919),
    );
    return questions.filter(({ type }) => type === "free-text").length > MOST_ESSAYS * DRAWN;
  });
  essayists.set(skill.id, found);
  return found;
}

/** Right answers that finish counted work: one good set, or one perfect worksheet of five in a Study Hall. */
const REQUIRED = 5;
const varied = new Map<string, boolean>();

/** Whether a skill has a new question for each right answer: one that comes again counts for nothing. */
function hasEnough(region: RegionId, skill: TaughtSkill): boolean {
  const key = `${region}/${skill.id}`;
  const known = varied.get(key);
  if (known !== undefined) return known;
  const call = { region, random: seededRandom(1) };
  const shapes = new Set<string>();
  for (let n = 0; n < REQUIRED; n++) {
    const question = gameQuestion(call, skill, 1, "detailed", skill.year, [...shapes]);
    if (question) shapes.add(question.shape);
  }
  varied.set(key, shapes.size === REQUIRED);
  return shapes.size === REQUIRED;
}

/** What may be set: the child's own year, nothing mastered, no essays, one skill from each topic. */
function skillsToSet(child: Child, region: RegionId, week: number): TaughtSkill[] {
  const topics = new Set<string>();
  const years = yearsToSet(child.yearGroup);
  const ofYear = skillsOf(region).filter(
    (skill) =>
      years.includes(skill.year) &&
      skill.subject !== "11plus" &&
      !standing(child, skill.id).masteredAt &&
      !asksForEssays(region, skill),
  );
  return shuffled(ofYear, seededRandom(fnv1a(`${child.id} ${week}`))).filter(({ topic }) => {
    const isNew = !topics.has(topic.id);
    topics.add(topic.id);
    return isNew;
  });
}

function setWeeklyWork(child: Child, region: RegionId, now: number): SetWork[] {
  const week = weekOf(child, now);
  const skills = skillsToSet(child, region, week);
  return WEEKLY_TASKS.flatMap(({ kind, subject, fromGrownUp, days, counted, fromYear }, i) => {
    const at = skills.findIndex(
      (skill) => (!subject || skill.subject === subject) && (!counted || hasEnough(region, skill)),
    );
    if (at < 0 || child.yearGroup < fromYear) return [];
    const [skill] = skills.splice(at, 1) as [TaughtSkill];
    const about =
      kind === "lesson"
        ? { macroId: skill.topic.id, label: skill.topic.title }
        : { skillId: skill.id, label: skill.label };
    return {
      id: `set-${week}-${i + 1}`,
      kind,
      ...about,
      fromGrownUp,
      dueAt: now + days * DAY_MS,
      ...(counted && { required: REQUIRED }),
      correctBefore: correctOn(child, skill.id),
      done: false,
    };
  });
}

/** Every week brings new work; what was left undone stays for a while. */
function worksOf(child: Child, region: RegionId, now: number): SetWork[] {
  const own = homework(child);
  if (own.week !== weekOf(child, now)) {
    own.week = weekOf(child, now);
    own.works = own.works.filter(({ dueAt }) => now < dueAt + KEPT_AFTER_DUE_MS);
    own.works.push(...setWeeklyWork(child, region, now));
  }
  return own.works;
}

/** Right answers on a skill that count for set work: pressing anything, unread, does no homework. */
function correctOn(child: Child, skillId: string): number {
  const { correct, rushed = 0 } = standing(child, skillId);
  return correct - rushed;
}

function correctSoFar(child: Child, { skillId, correctBefore }: SetWork): number {
  return skillId ? correctOn(child, skillId) - correctBefore : 0;
}

function isDone(child: Child, work: SetWork): boolean {
  return work.done || (!!work.required && correctSoFar(child, work) >= work.required);
}

/** The work that is still to do, what is due first before the rest. */
export function openWork(child: Child, region: RegionId, now: number): RecommendedWork[] {
  return worksOf(child, region, now)
    .filter((work) => !isDone(child, work))
    .sort((a, b) => a.dueAt - b.dueAt)
    .map((work) => {
      const { id, kind, label, skillId, macroId, fromGrownUp, dueAt, required } = work;
      return {
        id,
        kind,
        label: inWordsOf(region, label),
        ...(skillId ? { skillId } : { macroId }),
        fromGrownUp,
        overdue: now > dueAt,
        canComplete: !required,
        ...(required && { required, correctSoFar: correctSoFar(child, work) }),
      };
    });
}

/** Ticks work off. Once more changes nothing: the first reply may have been lost on its way. */
export function tickOff(child: Child, id: string): void {
  const work = homework(child).works.find((candidate) => candidate.id === id);
  if (!work) throw notFound("This homework");
  if (isDone(child, work)) return;
  if (work.required) {
    const left = work.required - correctSoFar(child, work);
    throw conflict(`${left} more right answer${left === 1 ? "" : "s"}, and this is done!`);
  }
  work.done = true;
}

/** Finishes the work that asked for a topic's lesson. */
export function lessonWatched(child: Child, macroId: string): void {
  for (const work of homework(child).works) {
    if (work.macroId === macroId) work.done = true;
  }
}

const MINUTE_MS = 60_000;
const QUARTER_MS = 15 * MINUTE_MS;
const SHOWN_AHEAD_MS = 12 * 60 * MINUTE_MS;
/** An hour on the clocks here. */
const AFTER_SCHOOL = 16;

type PlannedClass = Required<Omit<LiveClass, "id" | "startsAt" | "joinUrl">>;

/** Up to which year → a class that begins soon, and one on the day after. */
const TIMETABLE: [lastYear: number, classes: [PlannedClass, PlannedClass]][] = [
  [
    2,
    [
      {
        title: "Story time: the bear who lost a sock",
        teacher: "Miss Patel",
        className: "Ladybirds",
        durationMin: 15,
        notes: "Bring a teddy to sit with you.",
      },
      {
        title: "Sing and count to ten",
        teacher: "Miss Patel",
        className: "Ladybirds",
        durationMin: 15,
        notes: "You need your hands and your best singing voice.",
      },
    ],
  ],
  [
    6,
    [
      {
        title: "Fractions with pizza",
        teacher: "Mr Okafor",
        className: "Number club",
        durationMin: 30,
        notes: "Have a pencil and some paper ready.",
      },
      {
        title: "First lines that hook",
        teacher: "Mrs Evans",
        className: "Writing club",
        durationMin: 30,
        notes: "Bring the first line of a book you like.",
      },
    ],
  ],
  [
    13,
    [
      {
        title: "Problem clinic: bring the one that beat you",
        teacher: "Ms Lindqvist",
        className: "Study clinic",
        durationMin: 45,
        notes: "Listening in is fine. Nobody gets picked on to answer.",
      },
      {
        title: "Plan an essay in ten minutes",
        teacher: "Mr Hughes",
        className: "Essay workshop",
        durationMin: 40,
        notes: "Bring a title you have to write about.",
      },
    ],
  ],
];

const liveClasses = childRecords("liveClasses", (): LiveClass[] => []);

const endOf = ({ startsAt, durationMin = 60 }: LiveClass) =>
  Date.parse(startsAt) + durationMin * MINUTE_MS;

/** The day's classes that the child can still turn up to. When all are over, others are planned. */
export function classesToJoin(child: Child, now: number): LiveClass[] {
  const classes = liveClasses(child);
  if (classes.every((planned) => endOf(planned) <= now)) {
    const soon = Math.ceil((now + QUARTER_MS) / QUARTER_MS) * QUARTER_MS;
    const afterSchool = timeOn(child, daysBefore(dayOf(child, soon), -1), AFTER_SCHOOL);
    const [, planned] = TIMETABLE.find(([lastYear]) => child.yearGroup <= lastYear)!;
    const next = planned.map((details, i) => {
      const startsAt = new Date(i === 0 ? soon : afterSchool).toISOString();
      const id = `live-${startsAt.slice(0, 10)}`;
      return { id, ...details, startsAt, joinUrl: `https://example.com/${id}` };
    });
    classes.splice(0, classes.length, ...next);
  }
  return classes.filter(
    (planned) => endOf(planned) > now && Date.parse(planned.startsAt) < now + SHOWN_AHEAD_MS,
  );
}
