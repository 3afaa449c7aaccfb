import type { AcademyCourse, CourseUnit } from "./dataFiles.ts";
import type { RegionId } from "./region.ts";
import { inWordsOf } from "./wording.ts";

/** What a region says otherwise in the courses, beyond its words. */
export interface RegionalCourses {
  /** A sentence → what stands in its place. */
  texts?: Record<string, string>;
  /** "money 0", the first unit of that course → the unit that stands in its place. */
  units?: Record<string, CourseUnit>;
}

/** Courses whose words are the matter itself: other languages, letters, code, the names of moves. */
const EXACT = new Set([
  "frGrammar",
  "esGrammar",
  "deGrammar",
  "phonics",
  "codingConcepts",
  "chessTactics",
]);

/** "20p" alone could be algebra, but not in a course about money. */
const asPrice = (text: string) =>
  text.replace(/^(\d+)p$/, (_, pence) => `£${(pence / 100).toFixed(2)}`);

function replaced<T>(value: T, say: (text: string) => string): T {
  if (typeof value === "string") return say(value) as T;
  if (Array.isArray(value)) return value.map((item) => replaced(item, say)) as T;
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, replaced(field, say)]),
  ) as T;
}

/** The courses as the children of a region read them. */
export function regionalCourses(
  region: RegionId,
  courses: Record<string, AcademyCourse>,
  { texts = {}, units = {} }: RegionalCourses,
): Record<string, AcademyCourse> {
  const sentences = Object.entries(texts);
  const say = (text: string) =>
    sentences.reduce((said, [from, to]) => said.replaceAll(from, to), text);
  return Object.fromEntries(
    Object.entries(courses).map(([key, course]) => {
      if (EXACT.has(key)) return [key, course];
      const told = replaced(course, (text) => say(key === "money" ? asPrice(text) : text));
      return [
        key,
        {
          // Progress is kept under the title.
          title: course.title,
          emoji: course.emoji,
          units: told.units.map((unit, i) => units[`${key} ${i}`] ?? inWordsOf(region, unit)),
        },
      ];
    }),
  );
}
