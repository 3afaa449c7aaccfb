import type { Route } from "../router.ts";

/** Narrated reels of a method. */
export const reelsRoutes: Route[] = [];
