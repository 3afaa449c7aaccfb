import type { Route } from "../router.ts";

/** Outside lessons and their licences. */
export const outsideRoutes: Route[] = [];
