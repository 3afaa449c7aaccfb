import { pick, type Random, shuffle } from "../random.ts";

type PluralCategory = "s" | "es" | "ies" | "ves" | "irreg";

interface Noun {
  s: string;
  p: string;
}

const nounsOf = (words: string, pluralOf: (singular: string) => string): Noun[] =>
  words.split(" ").map((s) => ({ s, p: pluralOf(s) }));

/** Every noun has one plural only: no "mangos" beside "mangoes", no "rooves" beside "roofs". */
export const PLURAL_BANK: Readonly<Record<PluralCategory, readonly Noun[]>> = {
  s: nounsOf(
    "banana bird book chair flower frog key monkey pencil spoon toy window",
    (noun) => `${noun}s`,
  ),
  es: nounsOf(
    "box brush dish dress fox glass peach potato sandwich tomato watch",
    (noun) => `${noun}es`,
  ),
  ies: nounsOf(
    "baby berry butterfly cherry city country daisy fairy family party puppy story",
    (noun) => noun.replace(/y$/, "ies"),
  ),
  ves: nounsOf("calf elf half knife leaf loaf shelf thief wolf", (noun) =>
    noun.replace(/fe?$/, "ves"),
  ),
  irreg: [
    { s: "child", p: "children" },
    { s: "foot", p: "feet" },
    { s: "goose", p: "geese" },
    { s: "louse", p: "lice" },
    { s: "man", p: "men" },
    { s: "moose", p: "moose" },
    { s: "mouse", p: "mice" },
    { s: "ox", p: "oxen" },
    { s: "sheep", p: "sheep" },
    { s: "snowman", p: "snowmen" },
    { s: "tooth", p: "teeth" },
    { s: "woman", p: "women" },
  ],
};

export const PLURAL_RULE_LABELS: Readonly<Record<PluralCategory, string>> = {
  s: "add -s",
  es: "add -es",
  ies: "-y → -ies",
  ves: "-f → -ves",
  irreg: "tricky one!",
};

function pluralCategories(tier: number): PluralCategory[] {
  if (tier <= 1) return ["s", "es"];
  if (tier <= 2) return ["s", "es", "ies"];
  return tier <= 3 ? ["s", "es", "ies", "irreg"] : ["s", "es", "ies", "ves", "irreg"];
}

/** What the rules make of a noun that they are not meant for. */
const RULES: readonly (readonly [ending: RegExp, by: string])[] = [
  [/$/, "s"],
  [/$/, "es"],
  [/y$/, "ies"],
  [/fe?$/, "ves"],
  [/[sxz]$/, "es"],
  [/ch$/, "ces"],
  [/sh$/, "ses"],
];

export function wrongPlurals(singular: string, plural: string): string[] {
  const made = RULES.filter(([ending]) => ending.test(singular)).map(([ending, by]) =>
    singular.replace(ending, by),
  );
  return [...new Set(made)].filter((wrong) => wrong !== plural);
}

/** Two wrong plurals; that of another noun stands in where the rules make only one. */
export function pluralDistractors(
  singular: string,
  plural: string,
  random: Random = Math.random,
): string[] {
  const others = Object.values(PLURAL_BANK).flatMap((nouns) => nouns.map(({ p }) => p));
  const wrong = [...shuffle(wrongPlurals(singular, plural), random), ...shuffle(others, random)];
  return [...new Set(wrong)].filter((each) => each !== plural).slice(0, 2);
}

interface PluralQuestion extends Noun {
  band: PluralCategory;
  /** Empty where the plural is typed. */
  options: string[];
}

export function pluralQuestion(
  tier: number,
  mode: "tap" | "type",
  random: Random = Math.random,
): PluralQuestion {
  const band = pick(pluralCategories(tier), random);
  const { s, p } = pick(PLURAL_BANK[band], random);
  const options = mode === "tap" ? shuffle([p, ...pluralDistractors(s, p, random)], random) : [];
  return { s, p, band, options };
}
