import type { Route } from "../router.ts";

/** What the app reports: views, time, faulty questions. */
export const reportsRoutes: Route[] = [];
