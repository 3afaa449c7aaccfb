import type { Route } from "../router.ts";

/** Practice: serving, grading, hints, examples. */
export const practiceRoutes: Route[] = [];
