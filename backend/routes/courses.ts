import type { Route } from "../router.ts";

/** The course library and course progress. */
export const coursesRoutes: Route[] = [];
