import type { Route } from "../router.ts";

/** Logged activities, timers, completions and game levels. */
export const activitiesRoutes: Route[] = [];
