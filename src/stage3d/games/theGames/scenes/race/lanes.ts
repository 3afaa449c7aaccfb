import type { Race } from "../../rules/race.ts";
import { trackLane } from "../../venues/kerb.ts";
import { POOL, poolLane } from "../../venues/pool.ts";

/** What the lanes of a place are like, in metres. */
interface Place {
  /** The middle of a lane; they may count from the right. */
  at: (lane: number) => number;
  /** Hoops round the answers: how wide, how high their middle is, and how long they are drawn. */
  hoop: number;
  y: number;
  tall: number;
  /** How far ahead the answers fly, and how high the question does, in lanes. */
  ahead: number;
  board: number;
  /** So far beside the middle of an upright picture a runner may be. */
  room: number;
}

/** From lane to lane in the arena: an upright phone must show four of them. */
const FENCE = 2.5;

const PLACES = {
  track: { at: trackLane, hoop: 0.56, y: 1.15, tall: 1.75, ahead: 7, board: 3.15, room: 2.2 },
  pool: { at: poolLane, hoop: 1.05, y: POOL.surface, tall: 1.15, ahead: 9, board: 2.2, room: 3.8 },
  arena: {
    at: (lane) => FENCE * (lane - 2),
    hoop: 0,
    y: 1,
    tall: 1,
    ahead: 14,
    board: 2.5,
    room: 1.3 * FENCE,
  },
} satisfies Record<string, Place>;

/** Where things of a race are in the venue. */
export interface Lanes extends Place {
  /** From one lane to the next. */
  width: number;
  /** Along the field, by metres from the start. */
  zOf: (far: number) => number;
}

export function lanesOf({ course: { start, isRidden, water } }: Race): Lanes {
  const place: Place = PLACES[isRidden ? "arena" : water ? "pool" : "track"];
  return { ...place, width: Math.abs(place.at(1) - place.at(0)), zOf: (far) => start - far };
}
