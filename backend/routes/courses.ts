import { seededRandom } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { LessonAuthored } from "../../src/lessons/types.ts";
import { answerInWords } from "../../src/questions/answerInWords.ts";
import { CHAPTERS } from "../content/courses/chapters/all.ts";
import { coursesOf } from "../content/courses/courses.ts";
import type { Chapter, Course, CourseUnit } from "../content/courses/types.ts";
import { writtenLesson } from "../content/lessons/all.ts";
import { fields, text, texts } from "../core/check.ts";
import { badRequest, notFound } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { type Child, childRecords } from "../core/store.ts";
import { findTopic, needSkill, type TaughtSkill } from "../questions/bank.ts";
import { pickExample } from "../questions/examples.ts";

const isWritten = ({ id }: CourseUnit) => CHAPTERS.has(id);
const isUnauthored = ({ skillIds }: CourseUnit) => skillIds.length === 0;

function summaryOf({ id, emoji, title, year, family, units }: Course) {
  return {
    id,
    emoji,
    title,
    year,
    family,
    units: units.length,
    chapters: units.filter(isWritten).length,
    skills: new Set(units.flatMap(({ skillIds }) => skillIds)).size,
  };
}

function needCourse(region: RegionId, id: string | undefined): Course {
  const course = coursesOf(region).find((candidate) => candidate.id === id);
  if (!course) throw notFound("This course");
  return course;
}

function overviewOf(region: RegionId, course: Course) {
  const { emoji, title, blurb, source, prepares, units } = course;
  const unauthored = new Set(units.filter(isUnauthored).map(({ id }) => id));
  return {
    // Only the words: lists of ids keep their spelling.
    ...inWordsOf(region, { emoji, title, blurb, source: source && { name: source } }),
    chapters: units.filter(isWritten).length,
    units: units.length,
    prepares: prepares && {
      ...inWordsOf(region, { for: prepares.for, exam: prepares.exam }),
      domains: prepares.domains.map((domain) => ({
        ...domain,
        name: inWordsOf(region, domain.name),
        unauthored: domain.units.filter((id) => unauthored.has(id)).length,
      })),
    },
    unitList: units.map((unit) => ({
      ...inWordsOf(region, { id: unit.id, title: unit.title, aim: unit.aim }),
      skills: unit.skillIds,
      hasChapter: isWritten(unit),
      unauthored: isUnauthored(unit),
    })),
  };
}

function chapterOf({ overview, sections, examples, ...rest }: Chapter) {
  return {
    ...rest,
    overview: overview.join("\n\n"),
    sections: sections.map(({ heading, body }) => ({ heading, body: body.join("\n\n") })),
    examples: examples.map((example) => ({ ...example, working: example.working.join("\n") })),
  };
}

const TOLD_IN_WORDS = new Set(["mcq", "numeric", "fill", "binary"]);

/** A skill's lesson in words: the one written for it, or the teaching of one of its questions. */
function lessonOf(region: RegionId, skill: TaughtSkill): LessonAuthored {
  const lesson = writtenLesson(region, skill.id);
  if (lesson) {
    const { title, hook, bigIdea, cycles, recap } = lesson;
    return { title, hook, bigIdea, cycles, recap };
  }
  const example = pickExample(region, skill, 1, seededRandom(1));
  const { question, type, options, figure, diagram, passage, payload } = example;
  const { teach, workingSteps = [] } = example;
  const needsMore = !TOLD_IN_WORDS.has(type) || figure || diagram || passage || payload;
  const model = [
    question,
    ...(options ? [options.join(" · ")] : []),
    ...workingSteps,
    `Answer: ${answerInWords(example)}`,
  ];
  return {
    title: skill.label,
    bigIdea: teach?.rule,
    cycles: [{ explain: teach?.concept, model: needsMore ? undefined : model.join("\n") }],
    recap: teach?.exam?.check,
  };
}

function unitDetail(region: RegionId, course: Course, unit: CourseUnit) {
  const { title, subject, year } = course;
  const skills = unit.skillIds.map(needSkill);
  const chapter = CHAPTERS.get(unit.id);
  return {
    course: { title, subject, year },
    unit: {
      title: unit.title,
      aim: unit.aim,
      skills: skills.map(({ id, label }) => ({ id, label })),
      assessment: unit.mock,
      mock: !!unit.mock,
      unauthored: isUnauthored(unit),
      videos: [],
    },
    chapter: chapter ? chapterOf(chapter) : null,
    // They stand in for a chapter, so nobody downloads both.
    lessons: chapter
      ? []
      : skills.map((skill) => ({ skillId: skill.id, lesson: lessonOf(region, skill) })),
  };
}

/**
 * The unit that teaches a topic: in a course for the child's year, with most of the topic's skills, and
 * with a written chapter before one without.
 */
function unitFor(region: RegionId, { yearGroup }: Child, macroId: string) {
  const topic = findTopic(macroId);
  if (!topic) return null;
  const wanted = new Set(topic.skills.map(({ id }) => id));
  const found = coursesOf(region)
    .filter(({ suits: [first, last] }) => yearGroup >= first && yearGroup <= last)
    .flatMap((course) =>
      course.units.map((unit, i) => {
        const shared = unit.skillIds.filter((id) => wanted.has(id)).length;
        return { course, unit, i, fits: shared && shared + (isWritten(unit) ? 100 : 0) };
      }),
    )
    .filter(({ fits }) => fits > 0)
    .sort((a, b) => b.fits - a.fits)[0];
  if (!found) return null;
  const { course, unit, i } = found;
  const chapter = CHAPTERS.get(unit.id);
  return {
    courseId: course.id,
    unitId: unit.id,
    unitIndex: i + 1,
    unitCount: course.units.length,
    unitTitle: inWordsOf(region, unit.title),
    courseTitle: inWordsOf(region, course.title),
    ...(chapter && { chapterTitle: inWordsOf(region, chapter.title) }),
    hasChapter: !!chapter,
    chapterHeld: !!chapter,
  };
}

/** More than a street has halls. */
const MOST_TOPICS = 50;

/** Units that a child has finished, by the key of the course. */
const finishedUnits = childRecords("courseUnits", (): Record<string, number[]> => ({}));

/** More than there will ever be. */
const MOST_COURSES = 200;

function courseKey(key: string | undefined): string {
  if (!key?.startsWith("course_") || key.length > 200) throw notFound("This course");
  return key;
}

/** The course library and course progress. */
export const coursesRoutes: Route[] = [
  {
    method: "GET",
    path: "/courses",
    answer: ({ region, child }) => {
      const suited = coursesOf(region).filter(
        ({ suits: [first, last] }) => child.yearGroup >= first && child.yearGroup <= last,
      );
      return { courses: inWordsOf(region, suited.map(summaryOf)) };
    },
  },
  {
    method: "POST",
    path: "/course/units-for-macroskills",
    repeatable: true,
    answer: ({ region, child, body }) => {
      const ids = texts(fields(body), "ids", MOST_TOPICS);
      const units = ids.flatMap((id) => {
        const unit = unitFor(region, child, id);
        return unit ? [[id, unit] as const] : [];
      });
      return { units: Object.fromEntries(units) };
    },
  },
  {
    method: "GET",
    path: "/course/:id",
    answer: ({ region, params }) => overviewOf(region, needCourse(region, params.id)),
  },
  {
    method: "GET",
    path: "/course/:id/unit/:unitId",
    answer: ({ region, params }) => {
      const course = needCourse(region, params.id);
      const unit = course.units.find(({ id }) => id === params.unitId);
      if (!unit) throw notFound("This unit");
      return inWordsOf(region, unitDetail(region, course, unit));
    },
  },
  {
    method: "GET",
    path: "/kid/course-progress/:key",
    answer: ({ child, params }) => ({ done: finishedUnits(child)[courseKey(params.key)] ?? [] }),
  },
  {
    method: "POST",
    path: "/kid/course-progress/:key",
    answer: ({ child, params, body }) => {
      const key = courseKey(params.key);
      const place = text(fields(body), "itemId", 4);
      if (!/^\d+$/.test(place)) throw badRequest(`"itemId" must be the place of a unit`);
      const courses = finishedUnits(child);
      if (!Object.hasOwn(courses, key) && Object.keys(courses).length >= MOST_COURSES) {
        throw badRequest("There are too many courses");
      }
      const done = new Set(courses[key]).add(Number(place));
      courses[key] = [...done].sort((a, b) => a - b);
      return {};
    },
  },
];
