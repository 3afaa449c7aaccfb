import type { CatalogSkill, CatalogStrand } from "../../core/cachedReads.ts";

interface SkillWords {
  subject: string;
  /** Found in the label of a skill, else in that of its strand. */
  words: RegExp;
}

/**
 * Which skills of the curriculum a question bank can ask about as well. What stands here begins a word of their labels.
 * It says no more than the bank's card: "half" would bring the clock, and "subtract" sums of fractions.
 */
const WORDS = {
  maths: {
    "add-facts": "add(?!.*subtract)|sum\\b|total",
    "sub-facts": "(?<!add and )subtract|minus|take away|difference",
    "times-tables": "times table",
    "division-facts": "division|share equally|remainder",
    "number-bonds": "number bond|make 10|make 20|fact famil",
    "doubles-halves": "doubl|halving",
    "place-value": "place value|partition|tens and ones|digit is worth",
    rounding: "round |rounding|estimat",
    "fraction-of": "fractions? of|quarters of amounts",
    "percent-of": "per ?cent",
    negatives: "negative number|directed number|integer",
    "squares-roots": "roots?\\b",
    sequences: "sequence|linear pattern|nth term",
    bidmas: "order of operation|bidmas|bodmas",
  },
  english: {
    synonyms: "synonym|mean the same|shades of meaning",
    antonyms: "antonym|opposite",
    plurals: "plural|singular",
    homophones: "homophone|homonym|sound the same",
    "spelling-pick": "spell",
    prefixes: "prefix",
    rhymes: "rhyming|the rhyme",
    "verb-tense": "tense|was going",
  },
  science: {
    planets: "planet|solar|moon|stars",
    "animal-classes": "mammal|classif",
    "states-matter": "states of matter|solid|liquid|gas",
    "human-body": "body|skelet|digest|heart|breath|nerve",
    "food-chains": "food chain|food web",
    materials: "material|made of",
  },
};

export const skillKeywords: ReadonlyMap<string, SkillWords> = new Map(
  Object.entries(WORDS).flatMap(([subject, banks]) =>
    Object.entries(banks).map(([id, words]): [string, SkillWords] => [
      id,
      { subject, words: new RegExp(`\\b(?:${words})`, "i") },
    ]),
  ),
);

/** The skills that are about the words. A strand holds much else: it is asked only where no skill says them itself. */
export function skillsAbout(
  { words }: SkillWords,
  strands: readonly CatalogStrand[],
): CatalogSkill[] {
  const own = strands.flatMap(({ skills }) => skills.filter(({ label }) => words.test(label)));
  return own.length > 0
    ? own
    : strands.flatMap(({ strand, skills }) => (words.test(strand) ? skills : []));
}
