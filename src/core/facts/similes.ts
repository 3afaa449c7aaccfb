import { pick, type Random, shuffle } from "../random.ts";

interface Simile {
  /** Up to the gap, with the article that goes with the answer. */
  lead: string;
  answer: string;
  band: number;
  /** The answer is a thing, not an animal. */
  noun?: true;
  /** Answers of other similes that would do here too, so they are never offered beside this one. */
  also: readonly string[];
}

type Row = readonly [lead: string, answer: string, also?: string];

const ANIMALS: readonly (readonly Row[])[] = [
  [
    ["as brave as a", "lion", "wolf dog"],
    ["as busy as a", "bee", "beaver"],
    ["as quiet as a", "mouse", "snail lamb swan fox hedgehog"],
    ["as slow as a", "snail", "hedgehog dodo mule"],
    ["as sly as a", "fox", "wolf monkey"],
    ["as wise as an", "owl"],
    ["as strong as an", "ox"],
    ["as proud as a", "peacock", "lion swan"],
    ["as stubborn as a", "mule", "pig"],
    ["as playful as a", "kitten", "monkey dog lamb fox"],
    ["as tall as a", "giraffe"],
    ["as greedy as a", "pig", "wolf dog fox"],
  ],
  [
    ["as slippery as an", "eel"],
    ["as free as a", "bird", "lark swan parrot peacock"],
    ["as graceful as a", "swan", "giraffe bird lark peacock kitten"],
    ["as hungry as a", "wolf", "lion pig dog"],
    ["as happy as a", "lark", "pig dog bird kitten monkey lamb cricket"],
    ["as prickly as a", "hedgehog"],
    ["as loyal as a", "dog", "wolf"],
    ["as cheeky as a", "monkey", "parrot kitten fox"],
    ["as sick as a", "parrot", "dog"],
    ["as eager as a", "beaver", "dog bee kitten"],
  ],
  [
    ["as dead as a", "dodo"],
    ["as merry as a", "cricket", "lark monkey kitten bird lamb"],
    ["as innocent as a", "lamb", "kitten mouse bird"],
  ],
];

const THINGS: readonly (readonly Row[])[] = [
  [
    ["as cold as", "ice"],
    ["as good as", "gold"],
    ["as loud as", "thunder"],
    ["as light as a", "feather", "flash"],
    ["as flat as a", "pancake", "razor"],
    ["as cool as a", "cucumber"],
    ["as dry as a", "bone"],
    ["as quick as a", "flash"],
  ],
  [
    ["as fit as a", "fiddle"],
    ["as clear as a", "bell"],
    ["as red as a", "beetroot"],
    ["as sharp as a", "razor"],
    ["as regular as", "clockwork"],
  ],
  [
    ["as keen as", "mustard"],
    ["as tight as a", "drum", "fiddle"],
  ],
];

function similes(bands: readonly (readonly Row[])[], kind: Pick<Simile, "noun">): Simile[] {
  return bands.flatMap((rows, i) =>
    rows.map(([lead, answer, also = ""]) => ({
      lead,
      answer,
      band: i + 1,
      ...kind,
      also: also.split(" "),
    })),
  );
}

export const SIMILES: readonly Simile[] = [
  ...similes(ANIMALS, {}),
  ...similes(THINGS, { noun: true }),
];

/** Animals that are known for nothing that a simile here speaks of. */
export const SIMILE_ANIMALS: readonly string[] = [
  "antelope armadillo emu iguana",
  "badger buffalo cow crab frog gorilla lizard lobster",
  "moose rhino sardine skunk squid toad walrus zebra",
].flatMap((line) => line.split(" "));

const MATERIALS = "cardboard cotton glue plastic rubber sand soap straw wool".split(" ");

export const SIMILE_THINGS: readonly string[] = [
  ..."bathtub bucket cupboard kettle sofa staircase teapot wardrobe wheelbarrow".split(" "),
  ...MATERIALS,
];

/** The last word of a lead that this word could follow: another one would rule it out at once. */
function goesAfter(word: string): string {
  if (MATERIALS.includes(word)) return "as";
  return /^[aeiou]/.test(word) ? "an" : "a";
}

const lastWord = (lead: string) => lead.slice(lead.lastIndexOf(" ") + 1);

interface SimileQuestion {
  lead: string;
  answer: string;
  /** Four in random order, the answer among them. */
  choices: string[];
}

export function simileQuestion(tier: number, random: Random = Math.random): SimileQuestion {
  const limit = tier <= 3 ? 1 : tier <= 6 ? 2 : 3;
  const simile = pick(
    SIMILES.filter(({ band }) => band <= limit),
    random,
  );
  const { lead, answer, noun, also } = simile;
  const article = lastWord(lead);
  const pool = (noun ? SIMILE_THINGS : SIMILE_ANIMALS).filter(
    (word) => goesAfter(word) === article,
  );
  const nearMisses = SIMILES.filter(
    (other) =>
      other.answer !== answer &&
      other.noun === noun &&
      lastWord(other.lead) === article &&
      !also.includes(other.answer),
  );
  const wrong = shuffle(pool, random);
  if (tier >= 5) wrong.unshift(pick(nearMisses, random).answer);
  return { lead, answer, choices: shuffle([answer, ...wrong.slice(0, 3)], random) };
}
