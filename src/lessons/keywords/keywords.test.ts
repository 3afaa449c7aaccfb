import { describe, expect, test } from "vitest";
import type { TeachBlock } from "../../questions/types.ts";
import type { MacroskillLesson } from "../types.ts";
import { findTerms, segmentByTerms } from "./findTerms.ts";
import { COMMAND_WORD_GLOSSARY, GLOSSARIES } from "./glossaries.ts";
import { blockVocabulary, buildLessonVocabulary } from "./keyWords.ts";
import { glossaryFor } from "./lexicon.ts";

const TERMS = {
  command:
    "altogether, approximately, arrange, ascending, calculate, compare, consecutive, convert, decrease, define, descending, describe, determine, diagram, estimate, evidence, exactly, explain, identify, increase, justify, method, opposite, original, predict, remaining, represent, sequence, similar, source, statement, sufficient, summarise, total, twice, unit",
  maths:
    "array, base, bracket, coefficient, common factor, common multiple, cube number, decimal, denominator, difference, digit, divisible, equation, equivalent, expression, factor, factorise, formula, fraction, gradient, highest common factor, improper fraction, integer, inverse, lowest terms, mean, median, mixed number, mode, multiple, negative, numerator, number line, operation, order of operations, origin, parallel, percentage, perimeter, perpendicular, perpendicular height, place value, positive, prime number, product, proportion, quotient, ratio, reciprocal, remainder, right angle, rounding, sequence, simplify, square number, substitute, sum, term, vertex, volume",
  english:
    "adjective, adverb, antonym, apostrophe, clause, colon, comma, conjunction, consonant, contraction, determiner, homophone, infinitive, inference, main clause, metaphor, noun, object, past tense, personification, phrase, plural, possessive, prefix, preposition, pronoun, proper noun, punctuation, root word, semicolon, simile, singular, subject, subordinate clause, suffix, syllable, synonym, tense, verb, vowel",
  science:
    "absorb, atom, carbon dioxide, cell, chlorophyll, circuit, compound, concentration, condense, conductor, density, diffusion, digestion, element, energy, evaporate, force, friction, gravity, habitat, insulator, mass, mixture, molecule, moment, nutrient, organ, organelle, particle, photosynthesis, pivot, pressure, reaction, reflect, resistance, respiration, solution, temperature, transparent, vibration",
  humanities:
    "ally, century, civilisation, climate, colony, constitution, decade, democracy, empire, erosion, export, famine, government, import, independence, industry, latitude, longitude, migration, monarch, parliament, population, reign, republic, revolution, rural, settlement, tributary, urban",
};

test.each(Object.entries(TERMS))("defines every %s word in a short line", (subject, terms) => {
  const glossary = GLOSSARIES.get(subject) ?? COMMAND_WORD_GLOSSARY;
  expect([...glossary.keys()]).toEqual(terms.split(", "));
  const odd = [...glossary].filter(([, def]) => !/^[^A-Z].{4,82}[^.]$/.test(def));
  expect(odd).toEqual([]);
});

describe("finding words", () => {
  test.each([
    ["The highest common factor of 12 and 18", ["highest common factor"]],
    ["Denominators and a vertex's angle", ["denominator", "vertex"]],
    ["She factorises over two bases, in Lowest  Terms", ["factorise", "base", "lowest terms"]],
    ["A summary based on resumed terminals means nothing", []],
    ["", []],
  ])("%s → %j", (text, keys) => {
    expect(findTerms(text, glossaryFor("maths")).map(({ key }) => key)).toEqual(keys);
  });

  test("cuts a text around the given words only", () => {
    const text = "Add the numerators, not the denominators.";
    expect(segmentByTerms(text, ["numerator"], glossaryFor("maths"))).toEqual([
      { text: "Add the ", term: null },
      { text: "numerators", term: "numerator" },
      { text: ", not the denominators.", term: null },
    ]);
  });

  test("gives a word the meaning that it has in the subject", () => {
    const sequence = (subject: string | null) => glossaryFor(subject).get("sequence");
    expect(sequence("Maths")).toBe(GLOSSARIES.get("maths")!.get("sequence"));
    expect(sequence("science")).toBe(COMMAND_WORD_GLOSSARY.get("sequence"));
    expect([...glossaryFor("hindi").keys()]).toEqual([...COMMAND_WORD_GLOSSARY.keys()]);
    expect(glossaryFor(null).has("noun") && glossaryFor(null).has("atom")).toBe(true);
  });
});

function taught(...blocks: TeachBlock[]): MacroskillLesson {
  const examples = blocks.map((teach) => ({
    teachTier: "declared",
    teach: { steps: [{ say: "Look." }], ...teach },
  }));
  return { subject: "maths", examples };
}

function wordsOf(lesson: MacroskillLesson) {
  return buildLessonVocabulary(lesson).terms.map(({ term, defSource }) => [term, defSource]);
}

describe("the key words of a lesson", () => {
  test("takes a definition from the lesson itself when it has one", () => {
    const concept = "Look at it! A factor is a number that divides exactly into another.";
    const { terms } = buildLessonVocabulary({ subject: "maths", ruleId: "r1", concept });
    expect(terms.find(({ term }) => term === "factor")).toEqual({
      term: "factor",
      surface: "factor",
      def: "A factor is a number that divides exactly into another.",
      defSource: "projected",
      from: "concept",
      fromLabel: "why it works",
      gloss: GLOSSARIES.get("maths")!.get("factor"),
      pack: "subject",
      ruleId: "r1",
      ruleRef: null,
      fields: ["concept"],
    });
  });

  test.each([
    ["Work out the mean of this data.", "gloss"],
    ["Find the mean of the data.", "gloss"],
    ["The mean of the data is its total shared out.", "projected"],
    ["The mean = 5 here.", "gloss"],
    ["The mean =5 here.", "projected"],
    ["Put the mean beside all of the other values; it is 4.", "gloss"],
  ])("%s → %s", (say, defSource) => {
    const [mean] = blockVocabulary(
      { steps: [{ say }] },
      { lexicon: new Map([["mean", "average"]]) },
    );
    expect(mean).toMatchObject({ defSource, def: defSource === "gloss" ? "average" : say });
  });

  test("prefers the sentence of the source that explains most", () => {
    const [digit] = blockVocabulary(
      {
        rule: "A digit shows its value by its place.",
        steps: [
          { id: "a", say: "A digit is a sign.", why: "Each digit has a place.", ruleRef: "places" },
        ],
      },
      { lexicon: new Map([["digit", "a sign from 0 to 9"]]), core: new Map() },
    );
    expect(digit).toMatchObject({
      def: "Each digit has a place.",
      fromLabel: "why step 1 works",
      ruleRef: "places",
      pack: "academic",
      fields: ["rule", "step:a:why", "step:a:say"],
    });
  });

  test("keeps the plain words when examples differ", () => {
    const lesson = taught({ rule: "A digit is a sign." }, { rule: "Write each digit." });
    expect(wordsOf(lesson)).toEqual([["digit", "gloss"]]);
  });

  test("shows eight at most, the subject's own first", () => {
    const rule =
      "Compare, estimate, find the sum, product, ratio, mode, median, mean, factor, digit, volume.";
    const { terms, stats } = buildLessonVocabulary(taught({ rule }));
    expect(terms.map(({ term }) => term)).toEqual([
      "digit",
      "factor",
      "mean",
      "median",
      "mode",
      "product",
      "ratio",
      "sum",
    ]);
    expect(stats).toEqual({ blocks: 1, projected: 0, gloss: 11, context: 0, dropped: 3 });
  });

  test.each<[string, MacroskillLesson | null]>([
    ["no lesson", null],
    ["teaching of another question", { examples: [{ teach: { rule: "A digit." } }] }],
  ])("has none for %s", (_, lesson) => {
    expect(buildLessonVocabulary(lesson)).toMatchObject({ declared: false, terms: [] });
  });
});
