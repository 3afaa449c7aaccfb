import { clamp, lerp } from "../../../../core/numbers.ts";
import { hitObstacles } from "./obstacles.ts";
import { type Hand, layPadRow, padAt, type Race } from "./race.ts";
import { moveRival } from "./rivals.ts";

/** To read, to think and to steer. */
const SECONDS_BETWEEN_ROWS = 8.6;
const REACH = 2.3;
const MOST_BOOST = 2.4;

export function stepRace(race: Race, hand: Hand, seconds: number): void {
  const wasWaiting = race.clock < 0;
  race.clock += seconds;
  if (race.clock < 0) return;
  if (wasWaiting) race.news.push({ kind: "go" });
  if (race.isOver) {
    race.speed = lerp(race.speed, 0, 1.4 * seconds);
    race.s += race.speed * seconds;
  } else {
    accelerate(race, hand, seconds);
    steer(race, hand, seconds);
    meetEdge(race);
    hitObstacles(race, seconds);
    fly(race, seconds);
    race.s += race.speed * seconds;
  }
  for (const pad of race.row.pads) pad.gone -= seconds;
  for (const rival of race.rivals) moveRival(race, rival, seconds);
  if (race.isOver) return;
  race.place = 1 + race.rivals.filter(({ s }) => s > race.s).length;
  if (race.s >= race.row.s) passRow(race);
  if (race.s >= race.track.len * race.lap) passLine(race);
}

function accelerate(race: Race, { gas, brake }: Hand, seconds: number) {
  const push = (brake ? -34 : gas ? 30 : -7) + 40 * race.boost;
  race.speed = clamp(race.speed + push * seconds, 0, race.topSpeed + 18 * race.boost);
  if (race.slow > 0) race.speed = Math.min(race.speed, lerp(race.speed, 12, 3 * seconds));
  if (Math.abs(race.d) > race.track.W + 0.4)
    race.speed = lerp(race.speed, Math.min(race.speed, 24), 2.5 * seconds);
  race.slow -= seconds;
  race.rest -= seconds;
  race.slip -= seconds;
  race.spin = Math.max(0, race.spin - seconds / 0.75);
  race.boost = Math.max(0, race.boost - 0.77 * seconds);
}

function steer(race: Race, hand: Hand, seconds: number) {
  const { track, speed, circuit } = race;
  // A key is down or up: eased, a short press is a small turn.
  race.steer += (hand.steer - race.steer) * Math.min(1, 9 * seconds);
  const isFlying = race.height > 0;
  const isDrifting =
    hand.drift &&
    Math.abs(race.steer) > 0.25 &&
    speed > 26 &&
    !isFlying &&
    circuit.ground !== "ice";
  if (isDrifting) {
    race.drift += seconds;
    race.speed *= 1 - 0.12 * seconds;
  } else if (race.drift > 0) {
    // A row of taps is no drift.
    if (race.drift > 0.35) {
      race.boost = Math.min(race.boost + 0.2 * race.drift, MOST_BOOST);
      race.news.push({ kind: "drift" });
    }
    race.drift = 0;
  }
  const hold =
    race.grip *
    (isDrifting ? 0.45 : 1) *
    (isFlying ? 0.15 : 1) *
    (race.slow > 0 ? 0.35 : 1) *
    (race.slip > 0 ? 0.3 : 1) *
    (race.spin > 0 ? 0 : 1);
  const pace = Math.min(speed, race.topSpeed);
  const turn = race.steer * (18 + 0.32 * pace) * hold * Math.min(1, speed / 12);
  // A bend carries the kart outwards: who does not steer meets the rail, and who drifts into it floats.
  const carried = track.tilt(race.s) * (isDrifting ? 1.6 : 0.4) * speed * (isFlying ? 0 : 1);
  race.d = clamp(race.d + (turn + carried) * seconds, -track.limit, track.limit);
}

function meetEdge(race: Race) {
  const { track, circuit } = race;
  if (Math.abs(race.d) < track.limit - 0.05 || race.rest > 0) return;
  race.rest = 0.5;
  if (circuit.hasCliff && race.d < 0) {
    race.fell++;
    race.d = 0;
    race.speed = 8;
    race.drift = 0;
    race.news.push({ kind: "fall" });
    return;
  }
  race.clipped++;
  race.d = Math.sign(race.d) * (track.limit - 0.9);
  race.speed *= 0.5;
  race.news.push({ kind: "rail" });
}

function fly(race: Race, seconds: number) {
  const { track, s } = race;
  const round = s % track.len;
  const isOnRamp = track.ramps.some((ramp) => round >= ramp && round < ramp + 3);
  if (isOnRamp && Math.abs(race.d) < track.W && race.height === 0 && race.climb === 0) {
    race.climb = 7.5 + 0.06 * race.speed;
    race.news.push({ kind: "jump" });
  }
  if (race.climb === 0 && race.height === 0) return;
  race.height += race.climb * seconds;
  race.climb -= 22 * seconds;
  if (race.height > 0) return;
  race.height = race.climb = 0;
  race.news.push({ kind: "land" });
}

function passRow(race: Race) {
  const pad = padAt(race.row, race.d, REACH);
  if (pad) {
    race.taken++;
    if (pad.ok) {
      race.right++;
      race.boost = MOST_BOOST;
    } else {
      race.wrong++;
      race.slow = 2.5;
    }
    race.news.push({ kind: "pad", pad });
  }
  race.row = layPadRow(race, race.row.s + SECONDS_BETWEEN_ROWS * race.topSpeed);
}

function passLine(race: Race) {
  race.lap++;
  race.isOver = race.lap > race.laps;
  race.news.push({ kind: race.isOver ? "finish" : "lap" });
}
