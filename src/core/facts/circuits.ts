import { pick, type Random, shuffle } from "../random.ts";
import { capitalise } from "./capitalise.ts";

interface CircuitMaterial {
  /** As it stands inside a sentence. */
  name: string;
  cond: boolean;
  why: string;
}

const A_METAL = "a metal — metals let electricity flow";
const OF_METAL = "made of metal, which conducts";

const CONDUCTORS: Readonly<Record<string, readonly string[]>> = {
  [A_METAL]: ["copper", "iron", "steel", "aluminium", "gold", "silver"],
  [OF_METAL]: ["a steel paperclip", "an iron nail", "a metal coin", "aluminium foil"],
  "graphite is a rare non-metal that conducts": ["graphite (pencil lead)"],
};

const INSULATORS: Readonly<Record<string, readonly string[]>> = {
  "wood does not let electricity flow": ["wood"],
  "plastic is an insulator": ["plastic", "a plastic spoon"],
  "rubber is an insulator — it's used to coat wires": ["rubber"],
  "glass is an insulator": ["glass", "a glass marble"],
  "wood is an insulator": ["a wooden ruler"],
  "rubber is an insulator": ["a rubber band"],
  "card/paper is an insulator": ["cardboard", "paper"],
  "fabric is an insulator": ["a cotton sock"],
};

const materials = (table: typeof CONDUCTORS, cond: boolean): CircuitMaterial[] =>
  Object.entries(table).flatMap(([why, names]) => names.map((name) => ({ name, cond, why })));

export const CIRCUIT_MATERIALS: readonly CircuitMaterial[] = [
  ...materials(CONDUCTORS, true),
  ...materials(INSULATORS, false),
];

/** Some reasons are a sentence of their own. */
function reasonOf({ name, why }: CircuitMaterial): string {
  const isPart = why === A_METAL || why === OF_METAL;
  return capitalise(isPart ? `${name} is ${why}` : why);
}

const CIRCUIT_PARTS = [
  { name: "a battery (cell)", role: "it pushes the electricity around the circuit" },
  { name: "a bulb", role: "it is the thing that lights up" },
  { name: "wires", role: "they carry the electricity between parts" },
];

const NO_HELP = ["a magnet", "a piece of string", "a fan"];

const CIRCUIT_FAULTS = [
  {
    label: "the switch is open",
    why: "an open switch leaves a gap, so no electricity flows",
  },
  {
    label: "a wire is broken",
    why: "a broken wire breaks the loop, so no electricity flows",
  },
  {
    label: "a wire has come loose from the battery",
    why: "a loose connection breaks the loop",
  },
  {
    label: "the battery is flat",
    why: "a flat battery cannot push electricity round",
  },
];

/** None of these keeps a bulb from lighting. */
const NO_FAULTS = [
  "the bulb is the right way up",
  "the battery is new",
  "the wires are made of copper",
  "the wires are covered in plastic",
  "the bulb is made of glass",
  "the wires are of two colours",
];

export interface CircuitQuestion {
  mode: "mcq" | "tf";
  q: string;
  /** What to look for. */
  sub: string;
  ans: string;
  opts: readonly string[];
  why: string;
}

/** The answer among three others. */
function circuitOptions(answer: string, others: readonly string[], random: Random): string[] {
  return shuffle([answer, ...shuffle(others, random).slice(0, 3)], random);
}

const kindOf = (cond: boolean) => (cond ? "conductor" : "insulator");
const trueOrFalse = (isTrue: boolean) =>
  ({ mode: "tf", ans: isTrue ? "True" : "False", opts: ["True", "False"] }) as const;

function conductorPickQuestion(random: Random): CircuitQuestion {
  const cond = random() < 0.5;
  const material = pick(
    CIRCUIT_MATERIALS.filter((one) => one.cond === cond),
    random,
  );
  const others = CIRCUIT_MATERIALS.filter((one) => one.cond !== cond).map(({ name }) => name);
  return {
    mode: "mcq",
    q: `Which of these is an electrical ${kindOf(cond)}?`,
    sub: cond ? "(lets electricity flow through it)" : "(does NOT let electricity flow)",
    ans: material.name,
    opts: circuitOptions(material.name, others, random),
    why: `${reasonOf(material)}.`,
  };
}

function conductorTrueFalseQuestion(random: Random): CircuitQuestion {
  const material = pick(CIRCUIT_MATERIALS, random);
  const claim = random() < 0.5;
  const isTrue = claim === material.cond;
  return {
    ...trueOrFalse(isTrue),
    q: `${capitalise(material.name)} is an electrical ${kindOf(claim)}.`,
    sub: "True or false?",
    why: `${reasonOf(material)}, so that is ${isTrue}.`,
  };
}

function bulbLightsQuestion(random: Random): CircuitQuestion {
  const material = pick(CIRCUIT_MATERIALS, random);
  const outcome = material.cond ? "complete and it lights" : "broken and it stays off";
  return {
    ...trueOrFalse(material.cond),
    q: `A bulb, battery and wires form a complete loop. The gap is bridged with ${material.name}. Will the bulb light?`,
    sub: "True (it lights) or False (it stays off)?",
    why: `${reasonOf(material)}, so the loop is ${outcome}.`,
  };
}

function missingPartQuestion(withSwitch: boolean, random: Random): CircuitQuestion {
  const missing = pick(CIRCUIT_PARTS, random);
  const present = CIRCUIT_PARTS.filter((part) => part !== missing).map(({ name }) => name);
  const others = [...NO_HELP];
  if (withSwitch) present.push("a switch");
  else others.push("a switch");
  // It would be a bulb as good as any other.
  if (missing.name !== "a bulb") others.push("another bulb");
  return {
    mode: "mcq",
    q: `A circuit has: ${shuffle(present, random).join(", ")}. What is missing so the bulb can light?`,
    sub: "Pick the one part that is needed but not there.",
    ans: missing.name,
    opts: circuitOptions(missing.name, others, random),
    why: `You need ${missing.name} because ${missing.role}.`,
  };
}

function circuitFaultQuestion(random: Random): CircuitQuestion {
  const { label, why } = pick(CIRCUIT_FAULTS, random);
  return {
    mode: "mcq",
    q: "A circuit has a battery, bulb and wires, but the bulb is OFF. What is the most likely reason?",
    sub: "Find the fault that breaks the loop.",
    ans: label,
    opts: circuitOptions(label, NO_FAULTS, random),
    why: `If ${label}, ${why}.`,
  };
}

function seriesCircuitQuestion(random: Random): CircuitQuestion {
  const ans = "the other bulb goes out too";
  const others = [
    "the other bulb stays just as bright",
    "the other bulb gets brighter",
    "the other bulb stays lit but dimmer",
    "nothing changes",
  ];
  return {
    mode: "mcq",
    q: "Two bulbs are in a single loop (a series circuit). One bulb is taken out. What happens to the other bulb?",
    sub: "Think about the loop being broken.",
    ans,
    opts: circuitOptions(ans, others, random),
    why: "In a series circuit there is one loop, so removing one bulb breaks the loop and the other bulb goes out too.",
  };
}

/** From tier 1 on, one kind of question more at each tier. */
const KINDS: readonly ((random: Random) => CircuitQuestion)[] = [
  conductorPickQuestion,
  conductorTrueFalseQuestion,
  bulbLightsQuestion,
  (random) => missingPartQuestion(false, random),
  (random) => missingPartQuestion(true, random),
  circuitFaultQuestion,
  seriesCircuitQuestion,
];

export function circuitQuestion(tier: number, random: Random = Math.random): CircuitQuestion {
  return pick(KINDS.slice(0, tier), random)(random);
}
