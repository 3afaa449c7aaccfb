import { expect, test } from "vitest";
import { seededRandom } from "../random.ts";
import { APOSTROPHE_BANDS } from "./apostrophes.ts";
import { CAPITAL_LETTER_BANK, capitalCategories } from "./capitalLetters.ts";
import { CONJUNCTION_BANK } from "./connectives.ts";
import { PLURAL_BANK, pluralDistractors, wrongPlurals } from "./plurals.ts";
import { PUNCTUATION_BANK, punctuationCategories } from "./punctuation.ts";
import { SENTENCE_BANK, sentenceTypeQuestion } from "./sentenceTypes.ts";
import { SPELLING_RULE_BANDS } from "./spellingRules.ts";
import { TENSE_VERBS, verbTenseQuestion } from "./tenses.ts";
import { WORD_CLASS_WORDS, wordClassesForTier } from "./wordClasses.ts";

const sizesOf = (bank: Readonly<Record<string, readonly unknown[]>>) =>
  Object.fromEntries(Object.entries(bank).map(([key, list]) => [key, list.length]));
const repeated = (words: readonly string[]) => words.filter((word, i) => words.indexOf(word) !== i);

/** How many rows of each kind stand in the bands 1 to 8. */
function perBand<Row extends { band: number }>(rows: readonly Row[], kindOf: (row: Row) => string) {
  const counts: Record<string, number[]> = {};
  for (const row of rows) {
    counts[kindOf(row)] ??= Array(8).fill(0);
    counts[kindOf(row)]![row.band - 1]! += 1;
  }
  return counts;
}

test("the banks are whole", () => {
  expect(sizesOf(WORD_CLASS_WORDS)).toEqual({
    noun: 16,
    verb: 16,
    adjective: 16,
    adverb: 15,
    pronoun: 12,
    preposition: 12,
    conjunction: 12,
  });
  expect(sizesOf(PUNCTUATION_BANK)).toEqual({
    caps: 6,
    question: 5,
    commas: 5,
    apostrophe: 5,
    speech: 5,
  });
  expect(sizesOf(SPELLING_RULE_BANDS)).toEqual({ 1: 10, 3: 12, 6: 12 });
  expect(sizesOf(APOSTROPHE_BANDS)).toEqual({ 1: 8, 3: 8, 6: 9 });
  expect(sizesOf(CAPITAL_LETTER_BANK)).toEqual({ name: 8, place: 8, iword: 6, start: 6, day: 6 });
  expect(sizesOf(PLURAL_BANK)).toEqual({ s: 12, es: 11, ies: 12, ves: 9, irreg: 12 });
  expect(perBand(SENTENCE_BANK, ({ t }) => t)).toEqual({
    statement: [3, 3, 1, 1, 1, 1, 1, 1],
    question: [2, 2, 2, 0, 1, 1, 1, 1],
    command: [0, 0, 3, 2, 1, 1, 1, 2],
    exclamation: [0, 0, 0, 3, 1, 2, 1, 1],
  });
  expect(perBand(CONJUNCTION_BANK, ({ ans }) => ans)).toEqual({
    and: [2, 2, 0, 0, 0, 0, 0, 0],
    but: [2, 2, 0, 0, 0, 0, 0, 0],
    or: [2, 1, 0, 0, 0, 0, 0, 0],
    because: [0, 0, 4, 0, 0, 0, 0, 0],
    so: [0, 0, 3, 0, 0, 0, 0, 0],
    when: [0, 0, 0, 3, 0, 0, 0, 0],
    if: [0, 0, 0, 3, 0, 0, 0, 0],
    before: [0, 0, 0, 0, 2, 0, 0, 0],
    after: [0, 0, 0, 0, 2, 0, 0, 0],
    although: [0, 0, 0, 0, 0, 3, 0, 0],
    while: [0, 0, 0, 0, 0, 0, 2, 0],
    unless: [0, 0, 0, 0, 0, 0, 2, 0],
    whereas: [0, 0, 0, 0, 0, 0, 0, 3],
  });
  expect(TENSE_VERBS.filter(({ hard }) => hard)).toHaveLength(20);
  expect(TENSE_VERBS).toHaveLength(40);
});

test("no bank holds anything twice", () => {
  const nouns = Object.values(PLURAL_BANK).flat();
  for (const words of [
    Object.values(WORD_CLASS_WORDS).flat(),
    Object.values(PUNCTUATION_BANK).flatMap((items) => items.map(({ good }) => good)),
    Object.values(SPELLING_RULE_BANDS).flatMap((items) => items.map(({ correct }) => correct)),
    Object.values(APOSTROPHE_BANDS).flatMap((items) =>
      items.map(({ correct, after }) => correct + after),
    ),
    Object.values(CAPITAL_LETTER_BANK).flatMap((items) => items.map(({ w }) => w.join(" "))),
    nouns.map(({ s }) => s),
    nouns.map(({ p }) => p),
    TENSE_VERBS.map(({ base }) => base),
    SENTENCE_BANK.map(({ s }) => s),
    CONJUNCTION_BANK.map(({ a }) => a),
  ])
    expect(repeated(words)).toEqual([]);
});

test("a wrong version of a sentence differs in its capitals and marks only", () => {
  const lettersOf = (sentence: string) => sentence.toLowerCase().replace(/[^a-z]/g, "");
  for (const { good, bad } of Object.values(PUNCTUATION_BANK).flat()) {
    expect(new Set([good, ...bad]).size, good).toBe(4);
    for (const sentence of bad) expect(lettersOf(sentence), sentence).toBe(lettersOf(good));
  }
});

test("regular verbs follow the rules of their endings", () => {
  for (const { base, pres, past, hard } of TENSE_VERBS) {
    const rules: [RegExp, string, string][] = [
      [/([^aeiou])y$/, "$1ies", "$1ied"],
      [/e$/, "es", "ed"],
      [/(ch|sh|o)$/, "$1es", "$1ed"],
      [/([^aeiou][aeiou])([bgp])$/, "$1$2s", "$1$2$2ed"],
      [/$/, "s", "ed"],
    ];
    const [ending, she, before] = rules.find(([end]) => end.test(base))!;
    expect(pres).toBe(base.replace(ending, she));
    if (hard) expect(past).not.toBe(base.replace(ending, before));
    else expect(past).toBe(base.replace(ending, before));
  }
});

test("the mark at the end of a sentence fits its type", () => {
  const ends = {
    statement: /\.$/,
    question: /\?$/,
    command: /\.$/,
    exclamation: /^(What|How) .*!$/,
  };
  for (const { s, t } of SENTENCE_BANK) expect(s).toMatch(ends[t]);
});

test("only one word of a sentence lacks its capital", () => {
  const { name, place, iword, start, day } = CAPITAL_LETTER_BANK;
  for (const { w, cap } of [...name, ...iword, ...day]) expect(cap, w.join(" ")).toBeGreaterThan(0);
  expect(start.every(({ cap }) => cap === 0)).toBe(true);
  expect(place.filter(({ cap }) => cap === 0).map(({ why }) => why)).toEqual([
    "Paris is a place, and it starts the sentence",
  ]);
  const answers = [...name, ...place, ...iword, ...day].map(({ w, cap }) => w[cap]);
  for (const { w, cap } of Object.values(CAPITAL_LETTER_BANK).flat())
    expect(w.filter((word, i) => i !== cap && answers.includes(word))).toEqual([]);
});

test("wrong plurals come from the rules for other nouns", () => {
  expect(wrongPlurals("bird", "birds")).toEqual(["birdes"]);
  expect(wrongPlurals("baby", "babies")).toEqual(["babys", "babyes"]);
  expect(wrongPlurals("knife", "knives")).toEqual(["knifes", "knifees"]);
  expect(wrongPlurals("dish", "dishes")).toEqual(["dishs", "dises"]);
  for (const { s, p } of Object.values(PLURAL_BANK).flat())
    expect(new Set([p, ...pluralDistractors(s, p)]).size, s).toBe(3);
});

test("harder kinds come with the tiers", () => {
  expect([3, 5, 6, 7].map((tier) => wordClassesForTier(tier).length)).toEqual([4, 5, 6, 7]);
  expect(punctuationCategories(2)).toEqual(["caps", "question"]);
  expect(punctuationCategories(5)).not.toContain("caps");
  expect(punctuationCategories(6)).not.toContain("speech");
  expect(punctuationCategories(7)).toContain("speech");
  expect([1, 2, 4, 5].map((tier) => capitalCategories(tier).length)).toEqual([2, 3, 4, 5]);
  const drawn = <T>(make: (tier: number, random: () => number) => T, tier: number) => {
    const random = seededRandom(tier);
    return Array.from({ length: 500 }, () => make(tier, random));
  };
  const typesAt = (tier: number) =>
    new Set(drawn(sentenceTypeQuestion, tier).map(({ ans }) => ans)).size;
  expect([1, 2, 3, 4].map(typesAt)).toEqual([2, 2, 3, 4]);
  const irregular = new Set(TENSE_VERBS.filter(({ hard }) => hard).map(({ base }) => base));
  const asksIrregular = (tier: number) =>
    drawn(verbTenseQuestion, tier).some(({ base }) => irregular.has(base));
  expect([3, 4].map(asksIrregular)).toEqual([false, true]);
});
