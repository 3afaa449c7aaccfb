import type { Route } from "../router.ts";

/** The curriculum: catalogue, topics and their skills. */
export const catalogRoutes: Route[] = [];
