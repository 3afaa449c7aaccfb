import { readFileSync } from "node:fs";
import type { ScreenContext } from "../../src/shell/navigation.ts";

const { courses } = JSON.parse(
  readFileSync(new URL("../../public/data/courses.json", import.meta.url), "utf8"),
);

/** What a screen is opened with, where it is nothing without. */
export const CONTEXTS: Record<string, ScreenContext> = {
  exam: { subject: "maths", year: 5 },
  diag: { subject: "maths", year: 5 },
  course: { course: courses.music },
  activity: { type: "reading" },
};
