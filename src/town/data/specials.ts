import type { BuildingKind, HallTopic } from "../records.ts";

const special = (
  id: string,
  kind: BuildingKind,
  title: string,
  emoji: string,
  words: string,
): HallTopic => ({ id, kind, title, display: title, emoji, words, strand: "", skills: [] });

/** The buildings that every subject's town has. */
export const TOWN_SPECIALS = [
  special("__study-hall", "study", "Study Hall", "📝", "worksheet assessment desk"),
  special("__arcade", "arcade", "Arcade Hall", "🎮", "games arcade rings targets coins"),
  special("__lab", "lab", "Discovery Lab", "🔬", "experiment bench circuit pendulum orrery"),
  special("__museum", "museum", "Museum", "🏛", "exhibit gallery fossil timeline"),
  special("__library", "library", "Library", "📚", "books reading shelves"),
  special("__shop", "shop", "Corner Shop", "🛒", "money price change shopping"),
  special("__sports", "sports", "Sports Hall", "🏀", "sport fitness heart rate"),
  special("__council", "council", "Town Hall", "🗳", "council vote debate law"),
];

export const HERO_SPECIALS = [
  special("__hq", "hq", "Hero HQ", "🦸", "powers instruments briefing"),
  special("__landing", "landing", "Landing Zone", "☄️", "villain shield mystery city"),
];

/** What stands beside the door of a building without a moving model. */
export const DOOR_LABELS: Partial<Record<BuildingKind, string>> = {
  study: "worksheets",
  arcade: "the arcade",
  lab: "the lab",
  museum: "the museum",
  library: "the library",
  shop: "the shop",
  sports: "the sports hall",
  council: "the town hall",
};

/** What the names over the doors are written in: who looks for a dojo looks for pink. */
export const SIGN_COLOURS: Record<BuildingKind, string> = {
  hall: "#fff6e6",
  study: "#ffd060",
  arcade: "#ff9ad5",
  lab: "#7fe0ff",
  museum: "#e9d8b0",
  library: "#cfe8ff",
  shop: "#b8ffb0",
  sports: "#ffb0b0",
  council: "#f0e0ff",
  hq: "#ffd060",
  landing: "#ff7a6a",
  dojo: "#ff9ad5",
  workshop: "#7fe0ff",
};
