import { COLORS } from "../design/tokens.ts";
import { pick, type Random, shuffle } from "../random.ts";

type MatterState = "solid" | "liquid" | "gas";

export const MATTER_STATES = [
  { id: "solid", label: "Solid", e: "🧊", c: COLORS.primary },
  { id: "liquid", label: "Liquid", e: "💧", c: COLORS.teal },
  { id: "gas", label: "Gas", e: "💨", c: COLORS.warning },
] as const;

type Row = readonly [item: string, e: string];

/** No steam: what is seen of it has turned to drops again. */
const ITEMS: Readonly<Record<MatterState, readonly Row[]>> = {
  solid: [
    ["Brick", "🧱"],
    ["Spoon", "🥄"],
    ["Key", "🔑"],
    ["Pencil", "✏️"],
    ["Hammer", "🔨"],
    ["Gold ring", "💍"],
    ["Scissors", "✂️"],
    ["Wooden door", "🚪"],
  ],
  liquid: [
    ["Milk", "🥛"],
    ["Honey", "🍯"],
    ["Sea water", "🌊"],
    ["Tea", "🍵"],
    ["Petrol", "⛽"],
    ["Ink in a pen", "🖋️"],
    ["Shampoo", "🧴"],
    ["Orange juice", "🍹"],
  ],
  gas: [
    ["Helium in a balloon", "🎈"],
    ["Air in a tyre", "🚲"],
    ["Wind", "🌬️"],
    ["Oxygen in a spacesuit", "👩‍🚀"],
    ["Bubbles in lemonade", "🥤"],
    ["The breath you blow out", "😮"],
    ["Air in a football", "⚽"],
    ["What fills an empty box", "📦"],
  ],
};

export const MATTER_ITEMS = (Object.keys(ITEMS) as MatterState[]).flatMap((state) =>
  ITEMS[state].map(([item, e]) => ({ item, state, e })),
);

export const CHANGE_NAMES = ["melting", "freezing", "evaporating", "condensing"] as const;

type ChangeName = (typeof CHANGE_NAMES)[number];

interface StateChange {
  q: string;
  answer: ChangeName;
  from: string;
  to: string;
}

const changes = (answer: ChangeName, from: string, to: string, seen: string[]): StateChange[] =>
  seen.map((q) => ({ q, answer, from, to }));

export const STATE_CHANGES: readonly StateChange[] = [
  ...changes("melting", "🧊", "💧", [
    "An ice lolly drips in the sun",
    "Butter turns runny in a hot pan",
  ]),
  ...changes("freezing", "💧", "🧊", [
    "A puddle turns to ice overnight",
    "Fruit juice becomes an ice lolly",
  ]),
  ...changes("evaporating", "💧", "💨", [
    "Wet clothes dry on the line",
    "A puddle disappears on a sunny day",
  ]),
  ...changes("condensing", "💨", "💧", [
    "A mirror mists up after a hot shower",
    "Drops form on the outside of a cold can",
  ]),
];

export type StatesQuestion = {
  /** Large emoji. */
  prompt: string;
  label: string;
} & (
  | { kind: "state"; answer: MatterState; opts: typeof MATTER_STATES }
  | { kind: "change"; answer: ChangeName; opts: readonly ChangeName[] }
);

export function statesQuestion(tier: number, random: Random = Math.random): StatesQuestion {
  if (tier >= 4 && random() < Math.min(0.55, 0.15 + 0.05 * tier)) {
    const { q, answer, from, to } = pick(STATE_CHANGES, random);
    const others = shuffle(
      CHANGE_NAMES.filter((name) => name !== answer),
      random,
    );
    const opts = shuffle([answer, ...others.slice(0, 2)], random);
    return { kind: "change", prompt: `${from} → ${to}`, label: q, answer, opts };
  }
  const { item, state, e } = pick(MATTER_ITEMS, random);
  return { kind: "state", prompt: e, label: item, answer: state, opts: MATTER_STATES };
}
