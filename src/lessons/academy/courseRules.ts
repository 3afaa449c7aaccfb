import type { AcademyCourse, CourseUnit } from "../../core/dataFiles.ts";
import { type Random, shuffle } from "../../core/random.ts";

interface CourseMeta {
  /** First and last school year that the course is made for. */
  years: [first: number, last: number];
  theme: string;
}

/** Looked up by a course's title, letter by letter. */
const COURSE_META = new Map<string, CourseMeta>([
  ["Money Skills", { years: [2, 11], theme: "life" }],
  ["Music Theory", { years: [3, 11], theme: "music" }],
  ["French Grammar", { years: [3, 11], theme: "language" }],
  ["Spanish Grammar", { years: [3, 11], theme: "language" }],
  ["Coding Concepts", { years: [3, 11], theme: "code" }],
  ["Geography", { years: [2, 11], theme: "geo" }],
  ["Chess Tactics", { years: [3, 11], theme: "chess" }],
  ["Phonics", { years: [1, 3], theme: "language" }],
  ["Wellbeing & Feelings", { years: [1, 11], theme: "life" }],
  ["World Cultures", { years: [2, 11], theme: "geo" }],
  ["Online Safety", { years: [2, 11], theme: "life" }],
  ["German grammar", { years: [3, 11], theme: "language" }],
  ["First Aid Basics", { years: [3, 11], theme: "life" }],
  ["Study Skills", { years: [5, 11], theme: "practice" }],
]);

const COURSE_YEARS = new Map([...COURSE_META].map(([title, { years }]) => [title, years]));
const COURSE_THEMES = new Map([...COURSE_META].map(([title, { theme }]) => [title, theme]));

/** Whether a course suits a school year; without a year, or in Reception, every course does. */
export function courseFitsYear(course: AcademyCourse, year?: number | null): boolean {
  if (!year) return true;
  const [first, last] = COURSE_YEARS.get(course.title) ?? [1, 11];
  return first <= year && year <= last;
}

export function courseTheme(course?: AcademyCourse | null): string {
  return COURSE_THEMES.get(course?.title ?? "") ?? "practice";
}

/** Progress is kept under the course's title, on the device and by the back-end. */
export function progressKey(course?: AcademyCourse | null): string {
  return `course_${course?.title || "x"}`;
}

/** Unit positions out of stored or received progress: numbers, or texts that are numbers. */
export function unitPositions(list: unknown): number[] {
  if (!Array.isArray(list)) return [];
  return list
    .filter((entry) => entry !== null && String(entry).trim() !== "")
    .map(Number)
    .filter(Number.isInteger);
}

/** The positions of the units that a child has mastered in a course. */
export type CourseProgress = ReadonlySet<number>;

/** A unit opens once the one before it is mastered; a mastered one stays open. */
export function isUnitOpen(position: number, mastered: CourseProgress): boolean {
  return position === 0 || mastered.has(position - 1) || mastered.has(position);
}

const PASS_SHARE = 0.6;

export function isPassed(right: number, questions: number): boolean {
  return questions === 0 || right / questions >= PASS_SHARE;
}

export type TopicQuestion = CourseUnit["quiz"][number] & { topic: string };

export function unitQuestions(unit: CourseUnit): TopicQuestion[] {
  return unit.quiz.map((question) => ({ ...question, topic: unit.title }));
}

const REVIEW_LENGTH = 8;

/** Questions from the units that are not mastered yet, or from all once all are. */
export function reviewQuestions(
  course: AcademyCourse,
  mastered: CourseProgress,
  random?: Random,
): TopicQuestion[] {
  const open = course.units.filter((_, position) => !mastered.has(position));
  const source = open.length > 0 ? open : course.units;
  return shuffle(source.flatMap(unitQuestions), random).slice(0, REVIEW_LENGTH);
}
