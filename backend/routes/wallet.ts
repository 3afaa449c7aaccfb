import type { Route } from "../router.ts";

/** Points: wallet, saving, giving, study points. */
export const walletRoutes: Route[] = [];
