import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import type { AcademyCourse } from "../../core/dataFiles.ts";

const file = new URL("../../../public/data/courses.json", import.meta.url);
const { courses } = JSON.parse(readFileSync(file, "utf8")) as {
  courses: Record<string, AcademyCourse>;
};

/** Course key → units, cards, questions. The key also names the course in stored progress. */
const SHAPE = {
  money: [11, 44, 44],
  music: [12, 44, 48],
  frGrammar: [10, 34, 40],
  esGrammar: [10, 38, 40],
  codingConcepts: [10, 35, 40],
  geography: [10, 35, 40],
  chessTactics: [10, 39, 39],
  phonics: [10, 40, 40],
  wellbeing: [12, 48, 48],
  worldCultures: [10, 36, 40],
  onlineSafety: [12, 48, 48],
  deGrammar: [10, 40, 40],
  firstAid: [4, 16, 16],
  studySkills: [4, 16, 16],
};

test("every course is whole, in the order of the list on screen", () => {
  const shape = Object.entries(courses).map(([key, { units }]) => [
    key,
    [units.length, units.flatMap((u) => u.cards).length, units.flatMap((u) => u.quiz).length],
  ]);
  expect(shape).toEqual(Object.entries(SHAPE));
});

test("every question can be answered, and with one option only", () => {
  const faulty = Object.values(courses)
    .flatMap((course) => course.units.flatMap((unit) => unit.quiz))
    .filter(({ options, a }) => !options.includes(a) || new Set(options).size !== options.length);
  expect(faulty).toEqual([]);
});
