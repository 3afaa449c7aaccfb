import { STORY_CARDS } from "../../storybooks/cards.ts";
import type { WorldEntry } from "./types.ts";

/** The story books that are written; their own writers tell what is in them. */
export const STORY_BOOK_WORLDS: WorldEntry[] = Object.entries(STORY_CARDS).map(([name, card]) => ({
  ...card,
  id: `story-${name}`,
  controls: "read, then choose — the choices are the answers",
  // Where one more mistake is forgiven, there is more to choose from.
  answers: card.pressure.startsWith("three hearts")
    ? "the three choices under the story text"
    : "the answers you give",
  iframe: true,
  built: true,
}));
