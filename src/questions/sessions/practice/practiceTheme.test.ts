import { expect, test } from "vitest";
import { cardLook } from "./practiceTheme.ts";

test.each([
  ["of its own subject", ["maths", "science"], "science", "practice-science", "#0d9488"],
  ["of the topics' first subject", [undefined, "maths"], undefined, "practice-maths", "#2563eb"],
  ["without a subject", [undefined], "maths", "practice", "#4f46e5"],
  ["of an unknown subject", ["constructor"], undefined, "practice-constructor", "#4f46e5"],
])("a question %s has its look", (_what, subjects, subject, flavor, accent) => {
  const skills = subjects.map((of) => ({ id: "a", label: "A", subject: of }));
  expect(cardLook(skills, { type: "fill", question: "?", subject })).toEqual({ flavor, accent });
});
