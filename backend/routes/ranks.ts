import type { Route } from "../router.ts";

/** Rank and progression. */
export const ranksRoutes: Route[] = [];
