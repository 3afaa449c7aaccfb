import type { Route } from "../router.ts";

/** Lessons, narration and completions. */
export const lessonsRoutes: Route[] = [];
