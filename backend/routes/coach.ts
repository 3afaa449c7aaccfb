import type { Route } from "../router.ts";

/** The Coach and ask-for-help. */
export const coachRoutes: Route[] = [];
