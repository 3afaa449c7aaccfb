import { STORY_BOOK_WORLDS } from "./books.ts";
import { BUILD } from "./build.ts";
import { CARRY } from "./carry.ts";
import { CLIMB } from "./climb.ts";
import { ARENAS, FIGHTS } from "./fight.ts";
import { FLY } from "./fly.ts";
import { HERD } from "./herd.ts";
import { LAB_WORLDS } from "./labs.ts";
import { RIDE } from "./ride.ts";
import { RUN } from "./run.ts";
import { SWIM } from "./swim.ts";
import { THROW } from "./throw.ts";
import { TOWN_WORLDS } from "./towns.ts";
import type { WorldEntry } from "./types.ts";

/** Every designed story world, by what one does in it. */
const WORLD_CATALOGUE: ReadonlyMap<string, readonly WorldEntry[]> = new Map([
  ["ride", RIDE],
  ["run", RUN],
  ["climb", CLIMB],
  ["fly", FLY],
  ["swim", SWIM],
  ["fight", [...ARENAS, ...STORY_BOOK_WORLDS, ...FIGHTS]],
  ["throw", THROW],
  ["carry", CARRY],
  ["build", BUILD],
  ["herd", HERD],
  ["worlds", [...LAB_WORLDS, ...TOWN_WORLDS]],
]);

export const ALL_WORLDS = [...WORLD_CATALOGUE].flatMap(([family, worlds]) =>
  worlds.map((world) => ({ ...world, family })),
);

/** What children see. */
export const BUILT_WORLDS = ALL_WORLDS.filter(({ built }) => built);
