import { expect, test } from "vitest";
import { groupCourses, unitTest } from "./courses.ts";

test("courses of the child's own year stand first, and in their family once more", () => {
  const courses = [
    { id: "maths-5", family: "year", year: 5 },
    { id: "piano", family: "music", year: 5 },
    { id: "algebra", family: "subject" },
    { id: "entrance", family: "exam" },
  ];
  const shown = (year?: number) =>
    groupCourses(courses, year).map(({ heading, courses: found }) => [
      heading,
      found.map(({ id }) => id).join(" "),
    ]);
  const families = [
    ["Exams", "entrance"],
    ["By school year", "maths-5"],
    ["Subjects", "algebra"],
  ];
  expect(shown(5)).toEqual([["Your year", "maths-5 piano"], ...families]);
  expect(shown(9)).toEqual(families);
  expect(shown()).toEqual(families);
});

test.each([
  [undefined, 10, 15],
  [{ count: 20 }, 20, 30],
  [{ count: 7 }, 7, 11],
  [{ count: 5 }, 5, 10],
  [{ count: 36, minutes: 30 }, 36, 30],
])("an assessment of %o is a test of %i questions in %i minutes", (assessment, ...expected) => {
  const { count, durationMin } = unitTest({ course: {}, unit: { assessment } });
  expect([count, durationMin]).toEqual(expected);
});
