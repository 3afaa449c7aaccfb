import type { Route } from "../router.ts";

/** Tests, mock papers and readiness checks. */
export const examsRoutes: Route[] = [];
