import type { Route } from "../router.ts";

/** The placement check. */
export const diagnosticRoutes: Route[] = [];
