import { pick, type Random, shuffle } from "../random.ts";
import { type OrderingQuestion, type OrderStep, orderingQuestion } from "./orderingQuestion.ts";

type Row = readonly [label: string, e: string];

/**
 * From the plant to the top predator. Each animal eats the link before it and none of those before that
 * one, or two answers would be right.
 */
const CHAINS: readonly (readonly Row[])[] = [
  [
    ["grass", "🌱"],
    ["rabbit", "🐇"],
    ["fox", "🦊"],
  ],
  [
    ["grass", "🌾"],
    ["zebra", "🦓"],
    ["lion", "🦁"],
  ],
  [
    ["leaves", "🍃"],
    ["deer", "🦌"],
    ["tiger", "🐅"],
  ],
  [
    ["leaves", "🍃"],
    ["caterpillar", "🐛"],
    ["blue tit", "🐦"],
    ["sparrowhawk", "🦅"],
  ],
  [
    ["grass", "🌱"],
    ["grasshopper", "🦗"],
    ["frog", "🐸"],
    ["snake", "🐍"],
  ],
  [
    ["nettles", "🌿"],
    ["snail", "🐌"],
    ["thrush", "🐦"],
    ["cat", "🐈"],
  ],
  [
    ["plant plankton", "plankton"],
    ["shrimp", "🦐"],
    ["squid", "🦑"],
    ["sperm whale", "🐋"],
  ],
  [
    ["algae", "plankton"],
    ["tadpole", "tadpole"],
    ["perch", "🐟"],
    ["osprey", "🦅"],
  ],
];

export const FOOD_CHAINS: readonly { links: readonly OrderStep[] }[] = CHAINS.map((rows) => ({
  links: rows.map(([label, e]) => ({ label, e })),
}));

interface FoodChainRole {
  prompt: string;
  answer: OrderStep;
  opts: readonly OrderStep[];
  /** All links in their order. */
  chain: readonly OrderStep[];
}

export function foodChainRoleTask(random: Random = Math.random): FoodChainRole {
  const chain = pick(FOOD_CHAINS, random).links;
  const top = chain.at(-1)!;
  const { prompt, answer } = pick(
    [
      { prompt: "Which is the producer? (makes its own food)", answer: chain[0]! },
      { prompt: "Which is the top predator? (eats, isn't eaten)", answer: top },
      { prompt: `What does the ${top.label} eat?`, answer: chain.at(-2)! },
    ],
    random,
  );
  const others = chain.filter((link) => link !== answer);
  return { prompt, answer, opts: shuffle([answer, ...others], random), chain };
}

function chainLength(tier: number): number {
  return tier <= 2 ? 3 : 4;
}

function foodChainOrderQuestion(tier: number, random: Random = Math.random): OrderingQuestion {
  const pool = FOOD_CHAINS.filter(({ links }) => links.length <= chainLength(tier));
  return orderingQuestion(pick(pool, random).links, random);
}

export function foodChainQuestion(
  tier: number,
  random: Random = Math.random,
): OrderingQuestion | FoodChainRole {
  const asksRole = tier >= 4 && random() < 0.4;
  return asksRole ? foodChainRoleTask(random) : foodChainOrderQuestion(tier, random);
}
