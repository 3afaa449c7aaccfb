import type { Route } from "../router.ts";

/** The child's settings: access, interests, year. */
export const profileRoutes: Route[] = [];
