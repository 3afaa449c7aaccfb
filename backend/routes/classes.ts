import type { Route } from "../router.ts";

/** Joining a class. */
export const classesRoutes: Route[] = [];
