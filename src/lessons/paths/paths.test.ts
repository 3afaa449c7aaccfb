import { expect, test } from "vitest";
import { mathCourses } from "./mathCourses.ts";
import { packDetails, packTitle, penalty } from "./mockPacks.ts";

test.each([
  ["ALGEBRA", 10, "alg1"],
  ["ALGEBRA", 11, "alg2"],
  ["ALGEBRA", 12, "alg2 precalc"],
  ["GEOMETRY", 6, ""],
  ["TRIGONOMETRY", 11, "geom"],
  ["CALCULUS", 12, "precalc"],
  ["PROBABILITY", 8, "stats"],
  ["Statistics and probability", 9, "stats"],
  ["Number and place value", 9, ""],
])("%s of year %i belongs to: %s", (strand, year, expected) => {
  const skills = [{ id: "s", label: "S", year }];
  const found = mathCourses({ subjects: [{ subject: "maths", strands: [{ strand, skills }] }] });
  expect(found.map(({ id }) => id).join(" ")).toBe(expected);
});

test("advanced maths is sorted by what each skill is about", () => {
  const skills = ["logarithms", "radians", "integrate-powers", "normal-distribution"].map((id) => ({
    id,
    label: id,
    year: 12,
  }));
  const strands = [{ strand: "Advanced maths", skills }];
  const found = mathCourses({ subjects: [{ subject: "maths", strands }] });
  expect(found.map((course) => [course.id, course.skills.map(({ id }) => id).join(" ")])).toEqual([
    ["alg2", "logarithms"],
    ["precalc", "logarithms radians integrate-powers"],
    ["stats", "normal-distribution"],
  ]);
});

test("a mock paper is told in two lines", () => {
  const pack = {
    id: "p",
    group: "SATs",
    label: "Maths",
    questions: 20,
    marks: 30,
    durationMin: 25,
  };
  expect(packTitle({ ...pack, tier: "Higher", board: "Board A" })).toBe("Maths · Higher · Board A");
  expect(packDetails(pack)).toBe("20 questions · 30 marks · 25 min");
  expect(packDetails({ ...pack, sublabel: "Paper 1", calc: true, years: [5, 6] })).toBe(
    "Paper 1 · 20 questions · 30 marks · 25 min · calc · Year 5–Year 6",
  );
  expect(packDetails({ ...pack, years: [5, 5] })).toMatch(/min · Year 5$/);
});

test.each([
  [0.25, "−¼ per wrong answer"],
  [-0.25, "−¼ per wrong answer"],
  [1, "−1 per wrong answer"],
  [-0.5, "−0.5 per wrong answer"],
])("a wrong answer worth %d is told as %s", (wrong, expected) => {
  expect(penalty({ wrong })).toBe(expected);
});
