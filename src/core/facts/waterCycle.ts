import { pick, type Random, shuffled } from "../random.ts";

interface WaterCycleStage {
  id: string;
  e: string;
  name: string;
  desc: readonly [string, string];
  fromTier: number;
}

/** In the order in which water goes round. */
const WATER_CYCLE_STAGES: readonly WaterCycleStage[] = [
  {
    id: "evaporation",
    e: "☀️",
    name: "Evaporation",
    desc: [
      "The sun heats water and it turns into invisible vapour that rises up.",
      "Puddles and seas warm up and water floats away into the air as vapour.",
    ],
    fromTier: 1,
  },
  {
    id: "transpiration",
    e: "🌿",
    name: "Transpiration",
    desc: [
      "Plants release water vapour into the air through their leaves.",
      "Trees and plants 'breathe out' tiny bits of water from their leaves.",
    ],
    fromTier: 6,
  },
  {
    id: "condensation",
    e: "☁️",
    name: "Condensation",
    desc: [
      "Water vapour cools high in the sky and turns into tiny droplets that make clouds.",
      "Cooling vapour squeezes together into droplets — that's how clouds form.",
    ],
    fromTier: 1,
  },
  {
    id: "precipitation",
    e: "🌧️",
    name: "Precipitation",
    desc: [
      "Clouds get heavy and water falls as rain, snow or hail.",
      "Water drops back down from the clouds — rain, sleet, snow or hail.",
    ],
    fromTier: 1,
  },
  {
    id: "runoff",
    e: "⛰️",
    name: "Runoff",
    desc: [
      "Fallen water flows downhill over the land towards streams and rivers.",
      "Rainwater trickles down slopes and hills into rivers.",
    ],
    fromTier: 4,
  },
  {
    id: "collection",
    e: "🌊",
    name: "Collection",
    desc: [
      "Water gathers in rivers, lakes and oceans, ready to start again.",
      "All the water pools together in seas, lakes and rivers.",
    ],
    fromTier: 1,
  },
];

function waterCycleStages(tier: number): readonly WaterCycleStage[] {
  return WATER_CYCLE_STAGES.filter(({ fromTier }) => fromTier <= tier);
}

/** These go on at the same time: either may be named first. */
export const AT_ONCE: readonly string[] = ["evaporation", "transpiration"];

type WaterCycleTask = { opts: readonly WaterCycleStage[] } & (
  | { kind: "order"; seq: readonly WaterCycleStage[] }
  | { kind: "which"; prompt: string; ansId: string }
);

export function waterCycleTask(tier: number, random: Random = Math.random): WaterCycleTask {
  const stages = waterCycleStages(tier);
  const opts = shuffled(stages, random);
  if (random() < (tier <= 2 ? 0.75 : 0.5)) {
    const isDouble = AT_ONCE.every((id) => stages.some((stage) => stage.id === id));
    // To start from one of two that go on at once would leave open where the other belongs.
    const starts = isDouble ? stages.filter(({ id }) => !AT_ONCE.includes(id)) : stages;
    const first = stages.indexOf(pick(starts, random));
    return { kind: "order", opts, seq: [...stages.slice(first), ...stages.slice(0, first)] };
  }
  const { id, desc } = pick(stages, random);
  return { kind: "which", opts, prompt: pick(desc, random), ansId: id };
}
