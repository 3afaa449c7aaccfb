import type { Route } from "../router.ts";

/** The hero academy's state. */
export const academyRoutes: Route[] = [];
