import { pick, type Random } from "../random.ts";
import { type OrderingQuestion, type OrderStep, orderingQuestion } from "./orderingQuestion.ts";

interface LifeCycle {
  name: string;
  e: string;
  steps: readonly OrderStep[];
}

type Row = readonly [label: string, e: string];

const cycle = (name: string, e: string, rows: readonly Row[]): LifeCycle => ({
  name,
  e,
  steps: rows.map(([label, picture]) => ({ label, e: picture })),
});

/** Every life begins with an egg or a seed. No emoji shows most of the stages, so they are drawn. */
export const LIFE_CYCLES: readonly LifeCycle[] = [
  cycle("Butterfly", "🦋", [
    ["Egg", "leafEggs"],
    ["Caterpillar", "🐛"],
    ["Chrysalis", "chrysalis"],
    ["Butterfly", "🦋"],
  ]),
  cycle("Frog", "🐸", [
    ["Frogspawn", "frogspawn"],
    ["Tadpole", "tadpole"],
    ["Froglet", "froglet"],
    ["Frog", "🐸"],
  ]),
  cycle("Bean plant", "🌱", [
    ["Seed", "bean"],
    ["Shoot", "🌱"],
    ["Leaves", "🌿"],
    ["Flowers", "🌸"],
  ]),
  cycle("Chicken", "🐔", [
    ["Egg", "🥚"],
    ["Hatching", "🐣"],
    ["Chick", "🐥"],
    ["Hen", "🐔"],
  ]),
];

export const LONG_LIFE_CYCLES: readonly LifeCycle[] = [
  cycle("Ladybird", "🐞", [
    ["Egg", "leafEggs"],
    ["Larva", "larva"],
    ["Pupa", "pupa"],
    ["Ladybird", "🐞"],
    ["Winter sleep", "💤"],
  ]),
  cycle("Salmon", "🐟", [
    ["Egg", "salmonEggs"],
    ["Alevin", "alevin"],
    ["Fry", "fry"],
    ["Smolt", "smolt"],
    ["Adult", "salmon"],
  ]),
];

interface LifeCycleQuestion extends OrderingQuestion {
  name: string;
  e: string;
}

export function lifeCycleQuestion(tier: number, random: Random = Math.random): LifeCycleQuestion {
  const pool = tier >= 4 ? [...LIFE_CYCLES, ...LONG_LIFE_CYCLES] : LIFE_CYCLES;
  const { name, e, steps } = pick(pool, random);
  return { name, e, ...orderingQuestion(steps, random) };
}
