import { pick, type Random, randInt, shuffle } from "../random.ts";
import { type OrderingQuestion, type OrderStep, orderingQuestion } from "./orderingQuestion.ts";

/** From the Sun outwards. */
export const SOLAR_PLANETS: readonly OrderStep[] = [
  { label: "Mercury", e: "☿️" },
  { label: "Venus", e: "♀️" },
  { label: "Earth", e: "🌍" },
  { label: "Mars", e: "🔴" },
  { label: "Jupiter", e: "🟠" },
  { label: "Saturn", e: "🪐" },
  { label: "Uranus", e: "🔵" },
  { label: "Neptune", e: "🟦" },
];

export const ORDINALS = ["1st", "2nd", "3rd", "4th", "5th", "6th", "7th", "8th"] as const;

interface NthPlanetQuestion {
  /** The place that is asked for; 0 for the planet nearest to the Sun. */
  want: number;
  right: OrderStep;
  opts: readonly OrderStep[];
}

function planetCount(tier: number): number {
  if (tier === 1) return 3;
  if (tier <= 3) return 4;
  return tier <= 5 ? 6 : 8;
}

function planetOrderQuestion(tier: number, random: Random = Math.random): OrderingQuestion {
  const count = planetCount(tier);
  // Two in reach are left out: the first ones would be the same task each time.
  const near = SOLAR_PLANETS.slice(0, count + 2);
  const some = shuffle(near, random).slice(0, count);
  return orderingQuestion(
    near.filter((planet) => some.includes(planet)),
    random,
  );
}

function planetNthQuestion(tier: number, random: Random = Math.random): NthPlanetQuestion {
  const planets = SOLAR_PLANETS.slice(0, planetCount(tier));
  const want = randInt(0, planets.length - 1, random);
  const right = planets[want]!;
  const others = planets.filter((planet) => planet !== right);
  return { want, right, opts: shuffle([right, ...shuffle(others, random).slice(0, 3)], random) };
}

export function planetQuestion(
  tier: number,
  random: Random = Math.random,
): OrderingQuestion | NthPlanetQuestion {
  const make =
    tier >= 7 ? pick([planetNthQuestion, planetOrderQuestion], random) : planetOrderQuestion;
  return make(tier, random);
}
