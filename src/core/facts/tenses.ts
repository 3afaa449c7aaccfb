import { pick, type Random, shuffle } from "../random.ts";

interface TenseVerb {
  base: string;
  /** After "she". */
  pres: string;
  past: string;
  /** The past is irregular. */
  hard?: true;
}

const verbsOf = (lines: readonly string[], marks: Pick<TenseVerb, "hard">): TenseVerb[] =>
  lines.map((line) => {
    const [base, pres, past] = line.split(" ") as [string, string, string];
    return { base, pres, past, ...marks };
  });

/** None has a second past, as "learnt" beside "learned", or one that looks like its base, as "put". */
// biome-ignore format: a table reads best with one verb after another
export const TENSE_VERBS: readonly TenseVerb[] = [
  ...verbsOf([
    "walk walks walked", "play plays played", "jump jumps jumped", "help helps helped",
    "paint paints painted", "laugh laughs laughed", "wash washes washed", "watch watches watched",
    "bake bakes baked", "dance dances danced", "smile smiles smiled", "chase chases chased",
    "stop stops stopped", "clap claps clapped", "skip skips skipped", "hug hugs hugged",
    "carry carries carried", "try tries tried", "cry cries cried", "hurry hurries hurried",
  ], {}),
  ...verbsOf([
    "go goes went", "see sees saw", "eat eats ate", "run runs ran", "come comes came",
    "take takes took", "give gives gave", "make makes made", "find finds found", "buy buys bought",
    "bring brings brought", "think thinks thought", "catch catches caught", "teach teaches taught",
    "write writes wrote", "speak speaks spoke", "drink drinks drank", "swim swims swam",
    "fly flies flew", "sleep sleeps slept",
  ], { hard: true }),
];

export interface Tense {
  key: "past" | "present" | "future";
  label: string;
  hint: string;
}

const TENSES: readonly Tense[] = [
  { key: "past", label: "PAST", hint: "yesterday I…" },
  { key: "present", label: "PRESENT", hint: "every day she…" },
  { key: "future", label: "FUTURE", hint: "tomorrow I…" },
];

function formOf({ base, pres, past }: TenseVerb, { key }: Tense): string {
  return { past, present: pres, future: `will ${base}` }[key];
}

interface VerbTenseQuestion {
  base: string;
  tense: Tense;
  answer: string;
  choices: string[];
}

export function verbTenseQuestion(tier: number, random: Random = Math.random): VerbTenseQuestion {
  const verb = pick(
    TENSE_VERBS.filter(({ hard }) => tier >= 4 || !hard),
    random,
  );
  const tense = pick(TENSES, random);
  const forms = TENSES.map((each) => formOf(verb, each));
  const choices = shuffle([...forms, verb.base], random);
  return { base: verb.base, tense, answer: formOf(verb, tense), choices };
}
