import { clamp } from "../../core/numbers.ts";

/** What can stand on a block. The first three grow by themselves, where people like to be. */
export const BUILDINGS = {
  homes: { name: "Homes", price: 100, upkeep: 1, power: 0 },
  shops: { name: "Shops", price: 120, upkeep: 1, power: 0 },
  factories: { name: "Factories", price: 150, upkeep: 1, power: 0 },
  park: { name: "Park", price: 80, upkeep: 4, power: 0 },
  school: { name: "School", price: 400, upkeep: 30, power: 0 },
  wind: { name: "Wind power", price: 300, upkeep: 4, power: 8 },
  coal: { name: "Coal power", price: 500, upkeep: 18, power: 40 },
} as const;

export type Building = keyof typeof BUILDINGS;

export interface Block {
  kind: Building | "water" | null;
  /** How far homes, shops and factories have grown, from 0 to 4. */
  level: number;
}

export interface City {
  blocks: readonly Block[];
  money: number;
  /** Since the city was founded. */
  month: number;
  /** In percent of what people and firms earn. */
  tax: number;
  /** What schools get, in percent of what they need. */
  schooling: number;
}

export const COLUMNS = 6;
export const ROWS = 8;

const PEOPLE = [0, 20, 50, 100, 180];
const SHOP_JOBS = [0, 8, 18, 35, 60];
const FACTORY_JOBS = [0, 20, 45, 80, 130];
/** How much people must like a block before homes there grow to the next level. */
const LIKED = [0, 25, 40, 54, 66];

const RIVER = [4, 10, 9, 15, 21, 27, 26, 32, 38, 44];

export const NEW_CITY: City = {
  blocks: Array.from({ length: COLUMNS * ROWS }, (_, i) => ({
    kind: RIVER.includes(i) ? "water" : null,
    level: 0,
  })),
  money: 3000,
  month: 0,
  tax: 8,
  schooling: 100,
};

const far = (a: number, b: number) =>
  Math.hypot((a % COLUMNS) - (b % COLUMNS), Math.floor(a / COLUMNS) - Math.floor(b / COLUMNS));

/** How many blocks of a kind lie within so many blocks of a place. */
function near({ blocks }: City, place: number, kind: Block["kind"], reach: number): number {
  return blocks.filter(
    (block, i) =>
      block.kind === kind &&
      i !== place &&
      far(i, place) <= reach &&
      (kind !== "shops" || block.level > 0),
  ).length;
}

/** How clean the air is over a block, from 0 to 100. */
export function airAt(city: City, place: number): number {
  const soot = city.blocks.reduce((sum, { kind, level }, i) => {
    const made = kind === "coal" ? 60 : kind === "factories" ? 9 * level : 0;
    return sum + made * Math.exp(-Math.max(0, far(i, place) - 1) / 1.1);
  }, 0);
  return clamp(100 - soot + 8 * near(city, place, "park", 1.5), 0, 100);
}

interface Census {
  people: number;
  /** Those who want to work. */
  workers: number;
  jobs: number;
  shopJobs: number;
  powerMade: number;
  powerUsed: number;
  income: number;
  costs: number;
}

/** The numbers on the mayor's desk. */
export function census({ blocks, tax, schooling }: City): Census {
  const sum = (value: (block: Block) => number) =>
    blocks.reduce((total, block) => total + value(block), 0);
  const people = sum(({ kind, level }) => (kind === "homes" ? (PEOPLE[level] ?? 0) : 0));
  const shopJobs = sum(({ kind, level }) => (kind === "shops" ? (SHOP_JOBS[level] ?? 0) : 0));
  const factoryJobs = sum(({ kind, level }) =>
    kind === "factories" ? (FACTORY_JOBS[level] ?? 0) : 0,
  );
  const schools = sum(({ kind }) => (kind === "school" ? 1 : 0));
  const jobs = shopJobs + factoryJobs + 15 * schools;
  const workers = Math.round(people / 2);
  const upkeep = sum(({ kind }) => (kind && kind !== "water" ? BUILDINGS[kind].upkeep : 0));
  return {
    people,
    workers,
    jobs,
    shopJobs,
    powerMade: sum(({ kind }) => (kind && kind !== "water" ? BUILDINGS[kind].power : 0)),
    powerUsed: sum(({ kind, level }) => (kind === "factories" ? 2 * level : level)),
    // Only those who work have something to give.
    income: Math.round(tax * (0.06 * Math.min(workers, jobs) + 0.03 * jobs)),
    // Streets, water, police: everybody costs something.
    costs: Math.round(
      0.18 * people + upkeep - schools * BUILDINGS.school.upkeep * (1 - schooling / 100),
    ),
  };
}

/** Whether children who live on a block can walk to a school. */
export const hasSchool = (city: City, place: number) => near(city, place, "school", 3.2) > 0;

/** How gladly people live on a block, from 0 to 100. */
export function likingOf(city: City, place: number, { workers, jobs }: Census): number {
  const idle = workers > 20 ? Math.max(0, 1 - jobs / workers) : 0;
  return clamp(
    42 +
      (hasSchool(city, place) ? 0.16 * city.schooling : 0) +
      Math.min(20, 8 * near(city, place, "park", 2.3)) +
      (near(city, place, "shops", 2.3) > 0 ? 8 : 0) +
      (near(city, place, "water", 1) > 0 ? 6 : 0) -
      0.55 * (100 - airAt(city, place)) -
      2.5 * (city.tax - 8) -
      50 * idle,
    0,
    100,
  );
}

/** How gladly people live in the city; nobody is asked in an empty one. */
export function happiness(city: City): number {
  const now = census(city);
  if (now.people === 0) return 0;
  const all = city.blocks.reduce(
    (sum, { kind, level }, i) =>
      kind === "homes" ? sum + (PEOPLE[level] ?? 0) * likingOf(city, i, now) : sum,
    0,
  );
  return Math.round(all / now.people);
}

/** Which way a block goes this month: one level up, one down, or neither. */
function growth(city: City, place: number, now: Census): -1 | 0 | 1 {
  const { kind, level } = city.blocks[place] as Block;
  const { people, workers, jobs, shopJobs } = now;
  const hasPower = now.powerMade >= now.powerUsed + (kind === "factories" ? 2 : 1);
  if (now.powerMade < now.powerUsed && level > 0) return -1;
  const canGrow = hasPower && level < 4;
  if (kind === "homes") {
    const liking = likingOf(city, place, now);
    if (liking < (LIKED[level] ?? 0) - 12) return -1;
    // The first settlers come without work; all others want some.
    return canGrow && liking >= (LIKED[level + 1] ?? 0) && workers <= jobs + 12 ? 1 : 0;
  }
  if (kind === "shops") {
    if (level > 0 && 0.2 * people < 0.7 * shopJobs) return -1;
    return canGrow && 0.2 * people >= shopJobs + 6 ? 1 : 0;
  }
  if (kind === "factories") {
    if (level > 0 && city.tax > 14) return -1;
    return canGrow && city.tax <= 12 && workers + 20 >= jobs ? 1 : 0;
  }
  return 0;
}

/** Blocks take turns, so that each gets a look once in so many months. */
const TURNS = 3;

function nextMonth(city: City): City {
  let blocks = city.blocks;
  for (const i of blocks.keys()) {
    if ((i + city.month) % TURNS !== 0) continue;
    const grown = { ...city, blocks };
    const step = growth(grown, i, census(grown));
    if (step !== 0)
      blocks = blocks.map((block, at) =>
        at === i ? { ...block, level: Math.max(0, block.level + step) } : block,
      );
  }
  const { income, costs } = census({ ...city, blocks });
  return { ...city, blocks, month: city.month + 1, money: city.money + income - costs };
}

export function pass(city: City, months: number): City {
  let now = city;
  for (let i = 0; i < months; i++) now = nextMonth(now);
  return now;
}

export const CLEARING = 20;

/** What a press on a block does; a sentence when it cannot be done. */
export function build(city: City, place: number, tool: Building | "clear"): City | string {
  const { kind } = city.blocks[place] as Block;
  if (kind === "water") return "That is the river. People like to live beside it.";
  if (tool === "clear" ? kind === null : kind !== null)
    return tool === "clear"
      ? "There is nothing to clear."
      : "Something stands here. Clear it first.";
  const price = tool === "clear" ? CLEARING : BUILDINGS[tool].price;
  if (city.money < price) return `That costs ${price}, and there is not so much money.`;
  const block: Block = { kind: tool === "clear" ? null : tool, level: 0 };
  return {
    ...city,
    money: city.money - price,
    blocks: city.blocks.map((old, i) => (i === place ? block : old)),
  };
}

/** What keeps the city from growing, in the words of the mayor's clerk. */
export function advice(city: City): string {
  const now = census(city);
  const count = (kind: Building) => city.blocks.filter((block) => block.kind === kind).length;
  if (city.money < 0) return "We are in debt. Raise the taxes, or save.";
  if (count("homes") === 0) return "An empty valley! Begin with homes, and some power.";
  if (now.powerMade <= now.powerUsed) return "There is no power left. Nothing can grow without.";
  if (now.workers > now.jobs + 12) return "People look for work. Build shops and factories.";
  if (now.income < now.costs) return "We spend more than we earn.";
  const full = city.blocks.every(({ kind, level }) => kind !== "homes" || level === 4);
  if (full) return "Every home is full. There is room for more.";
  if (happiness(city) < 60) return "People would like parks, schools, shops and clean air.";
  return "The city is doing well.";
}

/** A block in words: what stands there, and how it does. */
export function describe(city: City, place: number): string {
  const { kind, level } = city.blocks[place] as Block;
  const air = `air ${Math.round(airAt(city, place))}`;
  if (kind === null) return `An empty block, ${air}.`;
  if (kind === "water") return "The river.";
  const { name } = BUILDINGS[kind];
  if (kind === "homes") {
    const liking = Math.round(likingOf(city, place, census(city)));
    return `Homes of ${PEOPLE[level]} people: they like it ${liking} out of 100, ${air}.`;
  }
  if (kind === "shops") return `Shops with ${SHOP_JOBS[level]} jobs, ${air}.`;
  if (kind === "factories") return `Factories with ${FACTORY_JOBS[level]} jobs, ${air}.`;
  return `${name}, ${air}.`;
}

/** Whether what was kept from another day is a city that can be gone on with. */
export function isCity(kept: unknown): boolean {
  const { blocks, money, month, tax, schooling } = (kept ?? {}) as Partial<City>;
  return (
    [money, month, tax, schooling].every(Number.isFinite) &&
    Array.isArray(blocks) &&
    blocks.length === NEW_CITY.blocks.length &&
    blocks.every(
      (block, i) =>
        PEOPLE[block?.level] !== undefined &&
        (block.kind === null || block.kind === "water" || Object.hasOwn(BUILDINGS, block.kind)) &&
        (block.kind === "water") === (NEW_CITY.blocks[i]?.kind === "water"),
    )
  );
}
