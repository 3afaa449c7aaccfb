import type { Route } from "../router.ts";

/** Learning path, mock papers and textbook chapters. */
export const pathsRoutes: Route[] = [];
