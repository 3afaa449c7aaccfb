import type { SubskillRecord } from "../sagas.ts";
import type { BiomeId } from "./biomes.ts";

/**
 * Parts of words, and the place or the emoji that they mean; the first row with a hit decides. They also
 * match inside longer words, "ice" in "device": a test shows what every group of sagas gets.
 */
type Rules<T extends string> = readonly (readonly [parts: string, means: T])[];

const BIOME_RULES: Rules<BiomeId> = [
  ["lava caldera volcan magma ember ash forge anvil crusher", "volcanic"],
  ["frozen ice frost glacier aurora snow fjord", "ice"],
  ["reef ocean sea tide underwater lagoon wave", "ocean"],
  ["dojo rooftop lantern pagoda temple shrine cherry", "dojo"],
  ["space orbit star nebula asteroid cosmic galaxy moon", "space"],
  ["carnival funhouse circus trampoline spring fairground splatter inflatable", "carnival"],
  ["manor haunted fog-drowned museum vault secret mirror_maze", "haunt"],
  ["colosseum ruin pillar amphitheat", "ruins"],
  ["neon arcade cyber hologram skate circuit synth concert speaker stage", "neon"],
  ["server data lab factory gear mech robot wire antenna biodome", "tech"],
  ["storm thunder lightning cyclone monsoon cloud-sea cloudsea", "storm"],
  ["desert dune sand canyon mesa oasis savanna", "desert"],
  ["cave crystal mine underground geode cavern", "cave"],
  ["forest jungle grove canopy wood vine swamp overgrown valley", "forest"],
  ["meadow garden bloom field orchard petal backyard fort yard clearing", "meadow"],
  ["city skyline street harbour harbor bridge", "city"],
  ["sky cloud float air wind balloon", "sky"],
];

const PROJECTILE_RULES: Rules<string> = [
  ["fire flame ember blaz magma lava", "🔥"],
  ["ice frost snow glacier", "❄️"],
  ["bolt lightning spark volt electric", "⚡"],
  ["water wave jet splash soak", "💧"],
  ["arrow dart", "🏹"],
  ["leaf vine petal thorn seed", "🍃"],
  ["rock stone boulder earth", "🪨"],
  ["crystal shard gem prism", "💎"],
  ["bubble foam", "🫧"],
  ["note sound sonic shout echo", "🎵"],
  ["shadow ink smoke umbra", "🌑"],
  ["laser beam photon light ray", "🔆"],
  ["star comet meteor cosmic", "⭐"],
  ["goo slime glue tar", "🟢"],
  ["punch fist rocket missile", "🚀"],
  ["sand dust grit", "🌪️"],
];

function firstMeant<T extends string>(rules: Rules<T>, text: string): T | undefined {
  const words = text.toLowerCase();
  const isMeant = (part: string) => words.includes(part.replace("_", " "));
  return rules.find(([parts]) => parts.split(" ").some(isMeant))?.[1];
}

/** The place where a saga is played. */
export function biomeFor(record: SubskillRecord | null): BiomeId {
  const text = `${record?.theme?.world ?? ""} ${record?.sceneKey ?? ""}`;
  return firstMeant(BIOME_RULES, text) ?? "sky";
}

/** What flies in a saga's games. */
export const projectileFor = (record: SubskillRecord | null): string =>
  firstMeant(PROJECTILE_RULES, record?.theme?.projectile ?? "") ?? "✴️";
