import type { ScreenContext } from "../../src/shell/navigation.ts";

/** What a screen is opened with, where it is nothing without. */
export const CONTEXTS: Record<string, ScreenContext> = {
  exam: { subject: "maths", year: 5 },
  diag: { subject: "maths", year: 5 },
  activity: { type: "reading" },
};
