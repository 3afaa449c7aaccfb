import type { Route } from "../router.ts";

/** Photos. */
export const uploadsRoutes: Route[] = [];
