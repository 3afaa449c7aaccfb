import type { Route } from "../router.ts";

/** Rewards, treats, goals and the avatar. */
export const rewardsRoutes: Route[] = [];
