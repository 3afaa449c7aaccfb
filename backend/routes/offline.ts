import type { Route } from "../router.ts";

/** The offline pack, queued attempts and spaced repetition. */
export const offlineRoutes: Route[] = [];
