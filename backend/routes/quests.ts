import type { Route } from "../router.ts";

/** Quests, the chest, challenges and trophies. */
export const questsRoutes: Route[] = [];
