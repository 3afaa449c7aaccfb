import type { Route } from "../router.ts";

/** Today: set work, recommendations, daily extras. */
export const todayRoutes: Route[] = [];
