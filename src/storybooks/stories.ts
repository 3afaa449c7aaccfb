import type { StoryName } from "./cards.ts";
import type { Story } from "./story.ts";

/** What each book tells, fetched when it is opened. */
export const STORIES: Record<StoryName, () => Promise<{ story: Story }>> = {
  dragon: () => import("./stories/dragon/story.ts"),
  detective: () => import("./stories/detective/story.ts"),
  myth: () => import("./stories/myth/story.ts"),
  crown: () => import("./stories/crown/story.ts"),
  hero: () => import("./stories/hero/story.ts"),
  alchemist: () => import("./stories/alchemist/story.ts"),
  voyage: () => import("./stories/voyage/story.ts"),
  clockwork: () => import("./stories/clockwork/story.ts"),
  chronicle: () => import("./stories/chronicle/story.ts"),
  stars: () => import("./stories/stars/story.ts"),
  lighthouse: () => import("./stories/lighthouse/story.ts"),
  expedition: () => import("./stories/expedition/story.ts"),
  frost: () => import("./stories/frost/story.ts"),
  station: () => import("./stories/station/story.ts"),
  pirate: () => import("./stories/pirate/story.ts"),
  bakery: () => import("./stories/bakery/story.ts"),
  ridge: () => import("./stories/ridge/story.ts"),
  reef: () => import("./stories/reef/story.ts"),
  migration: () => import("./stories/migration/story.ts"),
};
