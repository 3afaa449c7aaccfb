import type { Route } from "../router.ts";

/** Gift links. */
export const giftsRoutes: Route[] = [];
