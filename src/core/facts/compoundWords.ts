import { pick, type Random, shuffle } from "../random.ts";

interface CompoundWord {
  a: string;
  b: string;
  w: string;
  /** From everyday nouns, 1, to rarer and more abstract words, 8. */
  band: number;
}

/** None is still a word when its parts are swapped, as "houseboat" is. */
const BY_BAND = [
  "foot+ball rain+bow cup+cake snow+man bed+room gold+fish tea+pot tooth+brush sand+castle butter+fly",
  "sun+flower star+fish play+ground rain+coat door+bell hair+brush tooth+paste bath+room book+shelf pine+apple",
  "news+paper scare+crow foot+print sea+weed fire+work wheel+chair straw+berry birth+day key+ring moon+light",
  "grand+mother skate+board water+fall finger+nail note+book week+end stair+case wind+mill space+ship rattle+snake",
  "thunder+storm earth+quake head+ache pass+port air+port night+mare suit+case eye+brow toad+stool wheel+barrow",
  "master+piece break+fast back+bone land+mark heart+break ship+wreck day+dream cup+board pass+word court+yard",
  "there+fore wide+spread worth+while life+time hind+sight frame+work clock+wise broad+cast mile+stone bottle+neck",
  "fore+sight stale+mate bench+mark brain+storm safe+guard water+shed corner+stone head+strong wave+length further+more",
];

export const COMPOUND_WORDS: readonly CompoundWord[] = BY_BAND.flatMap((words, i) =>
  words.split(" ").map((parts) => {
    const [a, b] = parts.split("+") as [string, string];
    return { a, b, w: a + b, band: i + 1 };
  }),
);

/** As long as the compounds. Many hold a shorter word, but none is made of two. */
export const NON_COMPOUND_WORDS: readonly string[] = [
  "ambulance astronaut badminton mosquito blizzard broccoli candle character chimpanzee crocodile",
  "cucumber detective dinosaur dolphin elephant furniture hamster hospital cinnamon kitchen magazine",
  "octopus orchestra passenger penguin porcupine pyjamas restaurant sandwich calendar skeleton",
  "spaghetti squirrel tambourine tangerine trampoline treasure library umbrella vegetable volcano",
].flatMap((line) => line.split(" "));

export interface CompoundQuestion {
  type: "spot" | "build";
  /** The parts to join, in a question that asks to build the word. */
  a?: string;
  b?: string;
  /** The right one of the four options. */
  key: string;
  opts: string[];
  parts: string;
}

function compoundSpotQuestion(
  pool: readonly CompoundWord[],
  random: Random = Math.random,
): CompoundQuestion {
  const { a, b, w } = pick(pool, random);
  const others = shuffle(NON_COMPOUND_WORDS, random).slice(0, 3);
  return { type: "spot", key: w, opts: shuffle([w, ...others], random), parts: `${a} + ${b}` };
}

/** The other options look like the word: its parts swapped, a wrong part, a doubled letter. */
function compoundBuildQuestion(
  pool: readonly CompoundWord[],
  random: Random = Math.random,
): CompoundQuestion {
  const { a, b, w } = pick(pool, random);
  const others = pool.filter((other) => other.w !== w);
  const another = () => pick(others, random);
  // The last one stands in where another word has the same second part.
  const wrong = new Set([b + a, a + another().b, a + b[0] + b, a + another().w]);
  wrong.delete(w);
  const opts = shuffle([w, ...[...wrong].slice(0, 3)], random);
  return { type: "build", a, b, key: w, opts, parts: `${a} + ${b}` };
}

export function compoundQuestion(tier: number, random: Random = Math.random): CompoundQuestion {
  const pool = COMPOUND_WORDS.filter(({ band }) => band <= Math.max(2, tier));
  const builds = tier >= 3 && random() < (tier >= 5 ? 0.6 : 0.45);
  return builds ? compoundBuildQuestion(pool, random) : compoundSpotQuestion(pool, random);
}
