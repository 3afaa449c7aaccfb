import { clamp } from "../../core/numbers.ts";
import { type Random, randInt } from "../../core/random.ts";
import { GASPS_BELOW, type Pond } from "./pond.ts";

type Animal = keyof typeof GASPS_BELOW;

/** One animal on view. Places go from 0 to 1, over and down the water. */
export interface Swimmer {
  kind: Animal;
  x: number;
  y: number;
  toX: number;
  toY: number;
  /** Whether it looks to the left. */
  isTurned: boolean;
  age: number;
  /** For how long it has drifted, belly up; 0 while it lives. */
  dead: number;
}

export interface Crumb {
  x: number;
  y: number;
}

/** How many are shown for a gram, how many at most, and how fast they swim, in tanks a second. */
const SHOWN = {
  fleas: { each: 9, most: 130, speed: 0.03 },
  sticklebacks: { each: 4, most: 48, speed: 0.1 },
  perch: { each: 1.5, most: 8, speed: 0.07 },
} as const;

const DRIFTS = 5;

/** How many animals stand for what the pond holds; the last gram of fish is still one fish. */
export function countOf(pond: Pond, kind: Animal): number {
  const { each, most } = SHOWN[kind];
  return Math.min(most, Math.ceil(pond[kind] * each - 0.15));
}

function newAim(swimmer: Swimmer, oxygen: number, random: Random): void {
  const { kind } = swimmer;
  const isGasping = oxygen < GASPS_BELOW[kind];
  swimmer.toX = clamp(swimmer.x + (random() - 0.5) * (kind === "fleas" ? 0.12 : 1.1), 0.05, 0.95);
  swimmer.toY = isGasping ? 0.03 + 0.03 * random() : 0.1 + 0.74 * random();
}

/** As many animals as the pond has now. Those that choked drift up; those that were eaten are gone. */
export function keepCount(shoal: readonly Swimmer[], pond: Pond, random: Random): Swimmer[] {
  const next = shoal.filter(({ dead }) => dead < DRIFTS);
  for (const kind of Object.keys(SHOWN) as Animal[]) {
    const living = next.filter((one) => one.kind === kind && one.dead === 0);
    const wanted = countOf(pond, kind);
    for (const one of living.slice(wanted)) {
      if (kind !== "fleas" && pond.oxygen < GASPS_BELOW[kind]) one.dead = 0.01;
      else next.splice(next.indexOf(one), 1);
    }
    for (let missing = wanted - living.length; missing > 0; missing--) {
      const [x, y] = [random(), 0.15 + 0.7 * random()];
      const isTurned = randInt(0, 1, random) === 1;
      next.push({ kind, x, y, toX: x, toY: y, isTurned, age: 9 * random(), dead: 0 });
    }
  }
  return next;
}

/** Lets them swim for a moment: where they like, to food, or up for air. */
export function swim(
  shoal: readonly Swimmer[],
  crumbs: readonly Crumb[],
  oxygen: number,
  seconds: number,
  random: Random,
): void {
  shoal.forEach((one, i) => {
    one.age += seconds;
    if (one.dead > 0) {
      one.dead += seconds;
      one.y = Math.max(0.02, one.y - 0.25 * seconds);
      return;
    }
    const crumb = one.kind === "sticklebacks" && crumbs[i % (crumbs.length || 1)];
    if (crumb) [one.toX, one.toY] = [crumb.x, crumb.y];
    const [dx, dy] = [one.toX - one.x, one.toY - one.y];
    const far = Math.hypot(dx, dy);
    const pace = SHOWN[one.kind].speed * seconds * (crumb ? 3.5 : 1);
    if (far < 0.03) {
      if (!crumb && random() < 2 * seconds) newAim(one, oxygen, random);
      return;
    }
    one.x += (dx / far) * pace;
    // Water fleas hop up and sink again.
    const hop = one.kind === "fleas" ? 0.05 * Math.sin(7 * one.age) * seconds : 0;
    one.y += (dy / far) * pace + hop;
    if (Math.abs(dx) > 0.02) one.isTurned = dx < 0;
  });
}
