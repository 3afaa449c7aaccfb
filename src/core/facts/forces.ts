import { pick, type Random, shuffle } from "../random.ts";

/** Rows with the lowest tier that is asked about them. */
function banded<Row>(bands: Readonly<Record<number, readonly Row[]>>): (Row & { band: number })[] {
  return Object.entries(bands).flatMap(([band, rows]) =>
    rows.map((row) => ({ ...row, band: Number(band) })),
  );
}

type Act = "push" | "pull";

const acts = (act: Act, scenes: string[]) => scenes.map((s) => ({ s, act }));

export const PUSH_PULL_SCENES = banded({
  1: [
    ...acts("push", [
      "Kicking a football",
      "Pressing a doorbell",
      "Shutting a drawer",
      "Sliding a toy car away from you",
    ]),
    ...acts("pull", [
      "Opening a drawer",
      "Dragging a sledge by its rope",
      "Playing tug of war",
      "Putting on your socks",
    ]),
  ],
  2: [
    ...acts("push", [
      "Typing on a keyboard",
      "A bulldozer moving a heap of soil",
      "A bat hitting a ball",
    ]),
    ...acts("pull", [
      "A tractor towing a trailer",
      "Hauling a fishing net into a boat",
      "A horse drawing a cart",
    ]),
  ],
});

const FORCE_EXPLANATIONS = {
  gravity: "Gravity pulls things down towards the Earth.",
  magnetism: "Magnetism is the pull (or push) between a magnet and certain metals.",
  friction: "Friction is the force that slows things sliding against each other.",
  "air resistance": "Air resistance is friction from the air pushing back on a moving object.",
} as const;

type ForceKind = keyof typeof FORCE_EXPLANATIONS;

export const FORCE_KINDS = Object.keys(FORCE_EXPLANATIONS) as ForceKind[];

const forces = (force: ForceKind, scenes: string[]) => scenes.map((s) => ({ s, force }));

export const FORCE_SCENES = banded({
  3: [
    ...forces("gravity", [
      "An apple falls from a tree",
      "A ball thrown upwards comes back down",
      "A dropped spoon lands on the floor",
    ]),
    ...forces("magnetism", [
      "Steel pins jump up to a magnet",
      "A toy fishing rod lifts steel fish without a hook",
      "Two toy trains snap together end to end without hooks",
    ]),
  ],
  4: [
    ...forces("gravity", [
      "Water pours over a cliff into the pool below",
      "The Moon stays on its path around the Earth",
    ]),
    ...forces("magnetism", [
      "A compass needle turns to point north",
      "A scrapyard crane lifts a steel car without a hook",
    ]),
  ],
  5: [
    ...forces("friction", [
      "A sledge slows down on rough grass",
      "Brake pads grip the wheel of a bicycle",
      "Rubbing your hands together warms them",
    ]),
    ...forces("air resistance", [
      "A parachute slows a skydiver",
      "A cyclist crouches low to go faster",
    ]),
  ],
  6: [
    ...forces("friction", [
      "Walking boots grip a steep path",
      "A rope slipping through your hands makes them hot",
    ]),
    ...forces("air resistance", [
      "An open umbrella is hard to run with",
      "A fast train is built with a long, pointed nose",
    ]),
  ],
});

const magnets = (mag: boolean, things: string[]) => things.map((s) => ({ s, mag }));

export const MAGNET_ITEMS = banded({
  3: [
    ...magnets(true, ["an iron nail", "a steel paperclip", "a steel needle"]),
    ...magnets(false, ["a wooden ruler", "a plastic cup", "a rubber ball", "a woollen sock"]),
  ],
  4: [
    ...magnets(true, ["a steel food tin"]),
    ...magnets(false, ["a glass marble", "a cardboard box"]),
  ],
  5: [
    ...magnets(true, ["an iron frying pan"]),
    ...magnets(false, ["a sheet of aluminium foil", "a copper pipe"]),
  ],
  6: [
    ...magnets(true, ["a lump of pure nickel"]),
    ...magnets(false, ["a brass key", "a silver spoon"]),
  ],
});

const OTHER_ACTS = ["twist", "squeeze", "stretch"];
const MAGNETIC_OPTIONS = ["Magnetic", "Not magnetic", "Only if it's metal", "Only when wet"];

interface ForcesQuestion {
  type: "pushpull" | "force" | "magnetic";
  /** The scene. */
  prompt: string;
  q: string;
  ans: string;
  opts: readonly string[];
  why: string;
}

/** The answer among three others. */
function forceOptions(answer: string, pool: readonly string[], random: Random): string[] {
  const others = pool.filter((option) => option !== answer);
  return shuffle([answer, ...shuffle(others, random).slice(0, 3)], random);
}

function upTo<Row extends { band: number }>(rows: readonly Row[], tier: number): Row[] {
  return rows.filter(({ band }) => band <= tier);
}

function pushPullQuestion(tier: number, random: Random): ForcesQuestion {
  const { s, act } = pick(upTo(PUSH_PULL_SCENES, tier), random);
  const why = {
    push: "A push moves something away from you.",
    pull: "A pull moves something towards you.",
  };
  return {
    type: "pushpull",
    prompt: s,
    q: "Is this a push or a pull?",
    ans: act,
    // The question names both: where one were missing, the other would have to be right.
    opts: shuffle(["push", "pull", ...shuffle(OTHER_ACTS, random).slice(0, 2)], random),
    why: why[act],
  };
}

function forceQuestion(tier: number, random: Random): ForcesQuestion {
  const { s, force } = pick(upTo(FORCE_SCENES, tier), random);
  return {
    type: "force",
    prompt: s,
    q: "Which force is at work?",
    ans: force,
    opts: forceOptions(force, FORCE_KINDS, random),
    why: FORCE_EXPLANATIONS[force],
  };
}

function magneticQuestion(tier: number, random: Random): ForcesQuestion {
  const { s, mag } = pick(upTo(MAGNET_ITEMS, tier), random);
  const ans = mag ? "Magnetic" : "Not magnetic";
  return {
    type: "magnetic",
    prompt: `A magnet is held near ${s}.`,
    q: "Is this material magnetic?",
    ans,
    opts: forceOptions(ans, MAGNETIC_OPTIONS, random),
    why: mag
      ? "Iron, steel, nickel and cobalt are magnetic — a magnet attracts them."
      : "Only iron, steel, nickel and cobalt are magnetic; this is not one of them.",
  };
}

export function forcesQuestion(tier: number, random: Random = Math.random): ForcesQuestion {
  const kinds = [pushPullQuestion, ...(tier >= 3 ? [forceQuestion, magneticQuestion] : [])];
  return pick(kinds, random)(tier, random);
}
