import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, taught } from "../make.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import { type Bank, clickWords, type Extras, namedWords, type Rule, sortInto } from "./forms.ts";

/** The word classes by the letter that marks them in the sentences below. */
const CLASSES = {
  n: {
    name: "noun",
    rule: "A noun is a word that names a person, an animal, a place, a thing or an idea.",
    job: "names someone or something",
    ask: "Which words name someone or something?",
  },
  v: {
    name: "verb",
    rule: "A verb is a word that says what someone or something does, is or has.",
    job: "says what happens",
    ask: "Which word says what happens?",
  },
  a: {
    name: "adjective",
    rule: "An adjective is a word that describes a noun.",
    job: "describes a noun",
    ask: "Which words tell you what something is like?",
  },
  r: {
    name: "adverb",
    rule: "An adverb is a word that says how, when, where or how often something happens.",
    job: "says how, when or how often something happens",
    ask: "Which word tells you more about the verb?",
  },
  p: {
    name: "preposition",
    rule: "A preposition is a word that shows where or when something is, linked to a noun after it.",
    job: "shows where or when, with a noun after it",
    ask: "Which word shows a place or a time and comes before a noun?",
  },
  d: {
    name: "determiner",
    rule: "A determiner is a word that stands before a noun and shows which one or how many.",
    job: "shows which one or how many",
    ask: "Which words come before a noun and show which one or how many?",
  },
  o: {
    name: "pronoun",
    rule: "A pronoun is a word that takes the place of a noun.",
    job: "takes the place of a noun",
    ask: "Which words could you swap for a name?",
  },
  c: {
    name: "conjunction",
    rule: "A conjunction is a word that joins words or clauses.",
    job: "joins two parts",
    ask: "Which word joins two parts together?",
  },
} as const;

type WordClass = keyof typeof CLASSES;

const FIRST_CLASSES: readonly WordClass[] = ["n", "v", "a", "r"];

const CONCEPT =
  "The class of a word depends on its job in the sentence, so always read the whole sentence.";

/** Every word with its class. The hard ones hold traps such as “lonely”, which is no adverb. */
const SENTENCES: Bank<string> = [
  [
    "The/d frog/n jumped/v into/p the/d pond/n.",
    "A/d small/a bird/n sang/v in/p the/d tree/n.",
    "Mum/n baked/v a/d big/a cake/n.",
    "The/d tired/a dog/n slept/v under/p the/d table/n.",
    "Tom/n found/v a/d shiny/a coin/n.",
    "The/d children/n painted/v a/d red/a boat/n.",
    "A/d brown/a rabbit/n hid/v in/p the/d grass/n.",
    "The/d farmer/n fed/v the/d hungry/a sheep/n.",
    "Amina/n drew/v a/d funny/a monster/n.",
    "The/d old/a clock/n stopped/v at/p midnight/n.",
    "A/d cold/a wind/n blew/v from/p the/d sea/n.",
    "The/d baby/n dropped/v a/d soft/a toy/n.",
    "Grandad/n grows/v tasty/a tomatoes/n.",
    "The/d train/n crossed/v a/d long/a bridge/n.",
  ],
  [
    "The/d brave/a knight/n rode/v quickly/r through/p the/d forest/n.",
    "She/o quietly/r opened/v the/d heavy/a door/n.",
    "We/o often/r play/v football/n after/p school/n.",
    "The/d cat/n sat/v on/p the/d wall/n and/c watched/v us/o.",
    "He/o carefully/r carried/v the/d glass/n across/p the/d room/n.",
    "The/d dog/n barked/v loudly/r because/c it/o heard/v a/d noise/n.",
    "I/o never/r eat/v cheese/n before/p bedtime/n.",
    "An/d enormous/a whale/n swam/v slowly/r beneath/p the/d ship/n.",
    "They/o wrote/v a/d brilliant/a story/n about/p dragons/n.",
    "Suddenly/r the/d tall/a tower/n shook/v.",
    "The/d twins/n laughed/v but/c they/o felt/v nervous/a.",
    "Some/d children/n waited/v patiently/r outside/p the/d hall/n.",
    "The/d singer/n cheerfully/r sang/v a/d song/n with/p them/o.",
    "She/o won/v the/d race/n although/c a/d shoe/n broke/v.",
  ],
  [
    "Several/d visitors/n silently/r admired/v the/d ancient/a painting/n.",
    "Although/c it/o rained/v, we/o thoroughly/r enjoyed/v the/d festival/n.",
    "The/d exhausted/a climber/n rested/v briefly/r beside/p a/d frozen/a stream/n.",
    "Those/d curious/a penguins/n always/r follow/v the/d leader/n.",
    "Nobody/o noticed/v the/d tiny/a crack/n until/c the/d window/n shattered/v.",
    "The/d generous/a neighbour/n rarely/r complains/v about/p the/d noise/n.",
    "When/c the/d curtain/n rose/v, everyone/o cheered/v wildly/r.",
    "This/d recipe/n needs/v fresh/a herbs/n and/c three/d lemons/n.",
    "He/o gently/r placed/v the/d fragile/a vase/n between/p two/d cushions/n.",
    "The/d lonely/a sailor/n gazed/v hopefully/r towards/p the/d horizon/n.",
    "The/d friendly/a giant/n spoke/v softly/r because/c he/o feared/v loud/a noises/n.",
    "Both/d teams/n played/v hard/r during/p the/d game/n.",
    "She/o lives/v near/p us/o, but/c we/o seldom/r meet/v her/o.",
    "Every/d lively/a puppy/n needs/v a/d long/a walk/n.",
  ],
];

interface TaggedWord {
  word: string;
  class: WordClass;
  /** The punctuation after the word. */
  tail: string;
}

function tagged(sentence: string): TaggedWord[] {
  return sentence.split(" ").map((token) => {
    const [word, rest] = token.split("/") as [string, string];
    return { word, class: rest.charAt(0) as WordClass, tail: rest.slice(1) };
  });
}

function ruleOf(wordClass: WordClass): Rule {
  const { name, rule } = CLASSES[wordClass];
  return { ruleId: `word-class-${name}`, rule, concept: CONCEPT };
}

function nameWithArticle(wordClass: WordClass): string {
  const { name } = CLASSES[wordClass];
  return `${name.startsWith("a") ? "an" : "a"} ${name}`;
}

/** A question about the words of one class, in a sentence that holds them. */
export function findWordClass(
  classes: readonly WordClass[],
  sentenceLevel: Level,
  random: Random,
): MadeQuestion {
  const sought = pick(classes, random);
  const { name, ask, job } = CLASSES[sought];
  const candidates = SENTENCES[sentenceLevel].filter((line) => line.includes(`/${sought}`));
  const words = tagged(pick(candidates, random));
  const sentence = words.map(({ word, tail }) => word + tail).join(" ");
  const right = words.filter((word) => word.class === sought);
  const target = right[0] as TaggedWord;
  const extras: Extras = {
    hint: ask,
    ...taught({
      ...ruleOf(sought),
      steps: [
        { say: `Ask: ${ask.charAt(0).toLowerCase()}${ask.slice(1)}`, expr: sentence },
        {
          say: `“${target.word}” ${job}, so it is ${nameWithArticle(sought)}.`,
          value: right.map(({ word }) => word).join(", "),
        },
      ],
      visual: namedWords(
        sentence,
        right.map(({ word }) => [word, name]),
      ),
      exam: {
        archetype: "Find a word class in a sentence",
        trap: "Going by the look of a word. Not every word that ends in -ly is an adverb.",
        check: "Take the word out. What is the sentence missing now?",
        marks: 1,
        commandWord: "Circle",
        earns: [`Every ${name}, and no other word`],
      },
    }),
  };
  const form = random();
  if (form < 0.45) {
    return clickWords(
      right.length === 1 ? `Click the ${name}.` : `Click all the ${name}s.`,
      words
        .map(({ word, tail, class: own }) => `${own === sought ? "*" : ""}${word}${tail}`)
        .join(" "),
      extras,
    );
  }
  const others = shuffled(words, random).filter(
    ({ word, class: own }, i, all) =>
      own !== sought &&
      all.findIndex((other) => other.word.toLowerCase() === word.toLowerCase()) === i,
  );
  if (form < 0.8) {
    return choice(
      `${sentence}\nWhich word is ${nameWithArticle(sought)}?`,
      target.word,
      others.map((word) => [
        word.word,
        `“${word.word}” is ${nameWithArticle(word.class)}: it ${CLASSES[word.class].job}.`,
      ]),
      random,
      extras,
    );
  }
  // The youngest are asked about the first four kinds of word only, and know no other names.
  const isForBeginners = classes.every((wanted) => FIRST_CLASSES.includes(wanted));
  const known = isForBeginners ? FIRST_CLASSES : (Object.keys(CLASSES) as WordClass[]);
  const otherClasses = shuffled(known, random).filter((other) => other !== sought);
  return choice(
    `${sentence}\nWhat kind of word is “${target.word}” here?`,
    name,
    otherClasses.map((other) => [
      CLASSES[other].name,
      `${CLASSES[other].rule} “${target.word}” ${job}.`,
    ]),
    random,
    extras,
  );
}

/** Words of one sentence to sort by their class. */
export function sortWordClasses(
  classes: readonly [WordClass, WordClass, ...WordClass[]],
  sentenceLevel: Level,
  random: Random,
): MadeQuestion {
  const candidates = SENTENCES[sentenceLevel].filter(
    (line) =>
      classes.every((wanted) => line.includes(`/${wanted}`)) &&
      tagged(line).filter((word) => classes.includes(word.class)).length > 2,
  );
  const words = tagged(pick(candidates, random));
  const sentence = words.map(({ word, tail }) => word + tail).join(" ");
  const items = words
    .filter((word) => classes.includes(word.class))
    .filter(
      ({ word }, i, all) =>
        all.findIndex((other) => other.word.toLowerCase() === word.toLowerCase()) === i,
    )
    .slice(0, 6)
    .map(({ word, class: own }) => ({ word, ...CLASSES[own] }));
  return sortInto(
    `${sentence}\nSort these words from the sentence.`,
    classes.map((wanted) => CLASSES[wanted].name),
    items.map(({ word, name }) => [word, name]),
    random,
    {
      hint: classes.map((wanted) => CLASSES[wanted].ask).join(" "),
      ...taught({
        ...ruleOf(classes[0]),
        steps: [
          { say: "Find each word in the sentence and ask what its job is.", expr: sentence },
          ...items.map(({ word, job, name }) => ({ say: `“${word}” ${job}.`, value: name })),
        ],
        visual: namedWords(
          sentence,
          items.map(({ word, name }) => [word, name]),
        ),
      }),
    },
  );
}
