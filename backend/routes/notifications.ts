import type { Route } from "../router.ts";

/** Notifications. */
export const notificationsRoutes: Route[] = [];
