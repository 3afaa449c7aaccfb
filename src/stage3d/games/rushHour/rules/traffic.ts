import { clamp } from "../../../../core/numbers.ts";
import type { Rush } from "./rush.ts";

const TRAFFIC_MODELS = [
  "sedan",
  "sedan-sports",
  "suv",
  "suv-luxury",
  "taxi",
  "police",
  "van",
  "truck",
  "delivery",
  "hatchback-sports",
  "ambulance",
];
const CAR_LENGTHS: Record<string, number> = {
  truck: 7.2,
  delivery: 5.6,
  van: 5.2,
  ambulance: 5.6,
  firetruck: 8,
};
export const carLength = (name: string): number => CAR_LENGTHS[name] ?? 4.4;

export interface TrafficCar {
  name: string;
  s: number;
  d: number;
  lane: number;
  v: number;
  len: number;
  /** Seconds until it can be touched again. */
  cool: number;
  /** How far it has rolled. */
  far: number;
}

/** Metres between a car and those in all the other lanes: whoever weaves finds a way through. */
const WAY_THROUGH = 22;

export function layTraffic(rush: Rush, count: number): void {
  for (let i = 0; i < count; i++) {
    const name = TRAFFIC_MODELS[Math.floor(TRAFFIC_MODELS.length * rush.random())]!;
    const car = { name, s: -1000, d: 0, lane: 0, v: 0, len: carLength(name), cool: 0, far: 0 };
    rush.traffic.push(car);
    comeAgain(rush, car, 54 + 14 * i);
  }
}

/** Finds a free place from here on: none near the signs, none on top of another car. */
function comeAgain(rush: Rush, car: TrafficCar, from: number) {
  const { road, traffic, next, random, topSpeed } = rush;
  for (let tries = 0; tries < 8; tries++) {
    const s = from + 120 * random();
    const lane = Math.floor(road.lanes * random());
    const isFree = traffic.every((each) => each.lane !== lane || Math.abs(each.s - s) >= 16);
    if (!isFree || (next && Math.abs(next.s - s) < 40)) continue;
    if (wall(rush, car, lane, s, WAY_THROUGH)) continue;
    const slow = car.name === "truck" || car.name === "delivery" ? 0.8 : 1;
    const v = topSpeed * (0.32 + 0.3 * random()) * slow;
    Object.assign(car, { s, lane, d: road.laneD(lane), v, cool: 0 });
    return;
  }
}

/** The slowest pace in the other lanes, if each has a car as near as this; else null. */
function wall({ road, traffic }: Rush, car: TrafficCar, lane: number, s: number, behind: number) {
  const others = new Map<number, number>();
  for (const other of traffic) {
    const ahead = other.s - s;
    if (other === car || other.lane === lane || ahead > WAY_THROUGH || ahead < -behind) continue;
    others.set(other.lane, Math.min(other.v, others.get(other.lane) ?? other.v));
  }
  return others.size < road.lanes - 1 ? null : Math.min(...others.values());
}

/** Everybody keeps their lane and their distance; who is left behind comes again in front. */
export function moveTraffic(rush: Rush, seconds: number): void {
  for (const car of rush.traffic) {
    let pace = car.v;
    let gap = 14;
    for (const other of rush.traffic) {
      const ahead = other.s - car.s;
      if (other === car || other.lane !== car.lane || ahead <= 0 || ahead >= gap) continue;
      gap = ahead;
      pace = Math.min(car.v, other.v);
    }
    // Nobody closes the last gap: they stay behind the others.
    pace = Math.min(pace, wall(rush, car, car.lane, car.s, 0) ?? pace);
    car.s += pace * seconds;
    car.far += pace * seconds;
    car.cool -= seconds;
    const ahead = car.s - rush.s;
    if (ahead < -45 || ahead > 330 || car.s > rush.road.len + 20) comeAgain(rush, car, rush.s + 70);
    if (!rush.end) meet(rush, car, pace);
  }
}

function meet(rush: Rush, car: TrafficCar, pace: number) {
  const gap = car.s - rush.s;
  const aside = Math.abs(car.d - rush.d);
  if (gap > 0 && gap < 9 && aside < 1.6 && rush.warned <= 0) {
    rush.warned = 1.5;
    rush.news.push({ kind: "warn" });
  }
  if (Math.abs(gap) >= (car.len + rush.len) / 2 - 0.2 || aside >= 1.9) return;
  const isStill = car.cool > 0;
  if (isStill && gap <= 0.3) return;
  car.cool = 0.9;
  if (isStill) {
    // Whoever keeps pushing is held up, and has bumped once.
    rush.speed = Math.min(rush.speed, pace);
    return;
  }
  if (gap > 0.3) {
    rush.crashes++;
    rush.speed = Math.min(rush.speed, 0.7 * pace);
    rush.news.push({ kind: "crash" });
    return;
  }
  // Alongside, or hit from behind.
  const away = Math.sign(rush.d - car.d) || 1;
  rush.d = clamp(rush.d + 1.4 * away, -rush.road.limit, rush.road.limit);
  rush.speed *= 0.85;
  rush.news.push({ kind: "shove" });
}
