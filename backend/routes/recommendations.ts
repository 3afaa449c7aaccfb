import { recommend } from "../recommend.ts";
import type { Route } from "../router.ts";
import { inWordsOf } from "../wording.ts";

/** What to practise next. */
export const recommendationsRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/recommendations",
    answer: ({ child, region, now }) => inWordsOf(region, recommend(child, region, now)),
  },
];
