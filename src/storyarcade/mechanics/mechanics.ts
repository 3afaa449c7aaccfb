import type { MechanicArgs } from "./types.ts";

/** How a mechanic is played: `makeMechanic.ts` has the rules and the brush of each. */
export type Family =
  | "race"
  | "tug of war"
  | "defend"
  | "hop"
  | "climb"
  | "catch"
  | "guardian duel"
  | "bridge"
  | "balloon";

export interface MechanicEntry {
  label: string;
  fam: Family;
  args: MechanicArgs;
  desc: string;
}

const row = (label: string, fam: Family, args: MechanicArgs, desc: string): MechanicEntry => ({
  label,
  fam,
  args,
  desc,
});

/** In this order games are dealt out: new ones go to the end. */
export const MECHANICS = {
  "race-track": row(
    "Track Race",
    "race",
    { surface: "road" },
    "Answers are your engine — beat three rivals to the flag.",
  ),
  "race-river": row(
    "River Race",
    "race",
    { surface: "water" },
    "Paddle-power sprint down the rapids.",
  ),
  "race-sky": row("Sky Race", "race", { surface: "air" }, "Wing-to-wing dash through the clouds."),
  "race-snow": row(
    "Snow Sprint",
    "race",
    { surface: "snow" },
    "A glacier dash where right answers grip best.",
  ),
  "race-long": row(
    "Marathon",
    "race",
    { surface: "road", dist: 1.4 },
    "The long haul — pace beats panic.",
  ),
  "tug-of-war": row("Tug of War", "tug of war", {}, "Every right answer is a team heave."),
  "defend-city": row(
    "Sky Defense",
    "defend",
    { skyline: true },
    "Invaders carry problems — zap the match.",
  ),
  "defend-wild": row(
    "Meadow Defense",
    "defend",
    { skyline: false },
    "Guard the glade from problem-carrying pests.",
  ),
  "hop-lily": row(
    "Lily Leap",
    "hop",
    { padKind: "lily" },
    "The right answer is the only safe pad.",
  ),
  "hop-ice": row("Iceberg Hop", "hop", { padKind: "ice" }, "Cross the floes — wrong ones wobble."),
  "hop-long": row(
    "Great Crossing",
    "hop",
    { padKind: "lily", steps: 8 },
    "Eight pads, one pond, zero splashes.",
  ),
  "climb-stalk": row(
    "Beanstalk Climb",
    "climb",
    { rungs: 10 },
    "Each answer is a rung; slips cost one.",
  ),
  "climb-tower": row("Tower Ascent", "climb", { rungs: 14 }, "The long ladder to the bell."),
  "catch-fall": row(
    "Star Catch",
    "catch",
    { target: 8 },
    "Catch only what matches — let the rest fall.",
  ),
  "catch-storm": row("Harvest Rush", "catch", { target: 12 }, "A faster sky, a fuller basket."),
  "boss-duel": row(
    "Guardian Duel",
    "guardian duel",
    {},
    "Streaks shatter shields; then strike true.",
  ),
  "bridge-build": row(
    "Bridge Builder",
    "bridge",
    { need: 4 },
    "Four true planks, then the crossing.",
  ),
  "bridge-long": row("Great Bridge", "bridge", { need: 6 }, "A wider chasm for surer builders."),
  "balloon-rise": row(
    "Balloon Flight",
    "balloon",
    { target: 8 },
    "Right answers are hot air — climb the sky.",
  ),
  "balloon-high": row("Stratosphere", "balloon", { target: 12 }, "How high can a streak lift you?"),
} satisfies Record<string, MechanicEntry>;

export type MechanicId = keyof typeof MECHANICS;
