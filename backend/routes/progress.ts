import type { Route } from "../router.ts";

/** Levels, certificates and the league. */
export const progressRoutes: Route[] = [];
