import { COLORS } from "../design/tokens.ts";
import { pick, type Random, shuffle } from "../random.ts";

type WordClass =
  "noun" | "verb" | "adjective" | "adverb" | "pronoun" | "preposition" | "conjunction";

const wordsOf = (line: string): readonly string[] => line.split(" ");

/**
 * Words that belong to one class wherever they stand. Most common words don't: "play", "fast", "after"
 * and "his" all change with the sentence.
 */
export const WORD_CLASS_WORDS: Readonly<Record<WordClass, readonly string[]>> = {
  noun: wordsOf(
    "banana city courage cousin giraffe guitar hospital idea kindness kitchen library mountain penguin teacher umbrella volcano",
  ),
  verb: wordsOf(
    "arrive become begin believe bring choose destroy eat enjoy explain forget grow hear learn lose write",
  ),
  adjective: wordsOf(
    "angry careful clever curious dangerous enormous famous fierce fluffy happy huge hungry noisy polite sleepy tiny",
  ),
  adverb: wordsOf(
    "again almost always carefully gently happily loudly never often quickly quietly slowly sometimes soon suddenly",
  ),
  pronoun: wordsOf("they we us them him myself herself themselves ours theirs everyone someone"),
  preposition: wordsOf("against among at beside despite during from into of onto towards with"),
  conjunction: wordsOf("and or nor if because although unless whereas whether whilst lest albeit"),
};

export const WORD_CLASS_LABELS: Readonly<Record<WordClass, string>> = {
  noun: "Noun",
  verb: "Verb",
  adjective: "Adjective",
  adverb: "Adverb",
  pronoun: "Pronoun",
  preposition: "Preposition",
  conjunction: "Conjunction",
};

export const WORD_CLASS_COLOURS: Readonly<Record<WordClass, string>> = {
  noun: COLORS.primary,
  verb: COLORS.success,
  adjective: COLORS.warning,
  adverb: COLORS.teal,
  pronoun: COLORS.accent,
  preposition: COLORS.danger,
  conjunction: "#7c3aed",
};

/** Those that are not asked from the start. */
const FROM_TIER: Partial<Record<WordClass, number>> = {
  pronoun: 4,
  preposition: 6,
  conjunction: 7,
};

export function wordClassesForTier(tier: number): WordClass[] {
  const all = Object.keys(WORD_CLASS_WORDS) as WordClass[];
  return all.filter((wordClass) => (FROM_TIER[wordClass] ?? 1) <= tier);
}

interface WordClassQuestion {
  word: string;
  pos: WordClass;
  options: WordClass[];
}

export function wordClassQuestion(
  classes: readonly WordClass[],
  random: Random = Math.random,
): WordClassQuestion {
  const pos = pick(classes, random);
  const word = pick(WORD_CLASS_WORDS[pos], random);
  return { word, pos, options: shuffle(classes, random) };
}
