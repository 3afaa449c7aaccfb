import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught, typed } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  type Bank,
  chain,
  type Extras,
  eitherOr,
  fillTable,
  pairUp,
  type Rule,
  sentenceParts,
  some,
  sortInto,
} from "./forms.ts";
import { spellWord, type WordToLearn } from "./spellWord.ts";

const PLURAL: Rule = {
  ruleId: "plural-endings",
  rule: "A plural is the word for more than one. Most nouns add s; the last letters can change that.",
  concept: "The ending follows what is easy to say: “foxes” needs an extra beat, “cats” does not.",
};

const JOIN_ENDING: Rule = {
  ruleId: "join-an-ending",
  rule: "Before you add an ending, look at the last letters: add, double, drop the e, or change y to i.",
  concept:
    "The change protects the vowel sound: “hopping” keeps it short and “hoping” keeps it long.",
};

const SUFFIX: Rule = {
  ruleId: "suffix-meaning",
  rule: "A suffix is a group of letters at the end of a word that changes its meaning or its job.",
  concept: "One ending does the same job in many words, so each one you learn unlocks dozens.",
};

const PREFIX: Rule = {
  ruleId: "prefix-meaning",
  rule: "A prefix is a group of letters at the start of a word that changes its meaning.",
  concept: "The spelling of the main word stays the same: mis + spell keeps both of its s’s.",
};

const SHUN: Rule = {
  ruleId: "shun-endings",
  rule: "The ending that sounds like “shun” follows the last letters of the word it is made from.",
  concept: "Word families keep their letters: the t of “act” is still there in “action”.",
};

const HOMOPHONES: Rule = {
  ruleId: "homophone-meaning",
  rule: "Homophones are words that sound the same but have different meanings and spellings.",
  concept:
    "Your ear cannot help you here. The meaning of the sentence tells you which word to write.",
};

const SILENT: Rule = {
  ruleId: "silent-letters",
  rule: "A silent letter is a letter that you write but do not say.",
  concept:
    "Long ago people did say the k of “knight”. The sound has gone, but the letter has stayed.",
};

/** Why a plural has the ending it has. */
const PLURAL_KINDS = {
  s: "Nothing special at the end, so just add s.",
  es: "After s, x, ch and sh you need es, which adds a beat.",
  ies: "A consonant stands before the y, so the y changes to i and you add es.",
  ys: "A vowel stands before the y, so the y stays and you add s.",
  ves: "In this word the f changes to v before es.",
  fs: "This f stays as it is, so just add s.",
  change: "This old word changes in its own way. It needs no s at all.",
} as const;

type PluralKind = keyof typeof PLURAL_KINDS;

const PLURALS: Bank<readonly [kind: PluralKind, nouns: string]> = [
  [
    ["s", "cat/cats book/books apple/apples shoe/shoes chair/chairs tree/trees"],
    ["es", "fox/foxes box/boxes bus/buses dish/dishes brush/brushes peach/peaches"],
    ["es", "glass/glasses witch/witches wish/wishes lunch/lunches dress/dresses"],
  ],
  [
    ["ies", "baby/babies fly/flies lady/ladies city/cities puppy/puppies story/stories"],
    ["ies", "party/parties cherry/cherries family/families jelly/jellies pony/ponies"],
    ["ys", "monkey/monkeys key/keys toy/toys day/days donkey/donkeys tray/trays boy/boys"],
  ],
  [
    ["ves", "leaf/leaves wolf/wolves shelf/shelves knife/knives loaf/loaves thief/thieves"],
    ["fs", "cliff/cliffs reef/reefs chef/chefs cuff/cuffs"],
    ["change", "child/children mouse/mice tooth/teeth foot/feet goose/geese woman/women"],
  ],
];

/** What a child writes who uses the wrong rule. */
function pluralSlips(noun: string, plural: string, kind: PluralKind): string[] {
  const byKind: Record<PluralKind, string[]> = {
    s: [`${noun}es`],
    es: [`${noun}s`, `${noun}ies`],
    ies: [`${noun}s`, `${noun}es`, `${noun.slice(0, -1)}is`],
    ys: [`${noun.slice(0, -1)}ies`, `${noun}es`],
    ves: [`${noun}s`, `${noun.replace(/fe?$/, "")}vs`],
    fs: [`${noun.replace(/f+$/, "")}ves`, `${noun}es`],
    change: [`${noun}s`, `${plural}s`],
  };
  return byKind[kind];
}

function plurals(level: Level, random: Random): MadeQuestion {
  const groups = shuffled(PLURALS[level], random).map(([kind, nouns]) => {
    const [one, many] = pick(nouns.split(" "), random).split("/") as [string, string];
    return { kind, one, many, why: PLURAL_KINDS[kind] };
  });
  const { kind, one, many, why } = groups[0] as (typeof groups)[number];
  const extras: Extras = {
    hint: "Look at the last two letters. What do they do when there is more than one?",
    ...taught({
      ...PLURAL,
      steps: [
        { say: `Look at the end of “${one}”.`, expr: one.slice(-2) },
        { say: why, value: many },
      ],
      visual: chain([one, many]),
      exam: {
        archetype: "Write the plural of a noun",
        trap: "Putting an apostrophe before the s. Apostrophes never make a plural.",
        check: "Say it: can you hear every letter you wrote?",
        marks: 1,
        commandWord: "Write",
        earns: ["The whole word spelled right"],
      },
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `One ${one}, two …?`,
      many,
      [
        ...pluralSlips(one, many, kind).map((slip): Mistake => [slip, why]),
        [
          `${one}'s`,
          "An apostrophe shows that something belongs to someone, not that there are more.",
        ],
      ],
      random,
      extras,
    );
  }
  if (form < 0.75) return typed(`Write the plural: one ${one}, two …`, many, extras);
  return fillTable(
    "Complete the table.",
    ["One", "More than one"],
    groups.map((group) => [group.one, `*${group.many}`]),
    extras,
  );
}

/** What happens to the end of a word before an ending is added, and what children do instead. */
const JOINS = {
  add: {
    why: "Nothing changes here: just add the ending.",
    join: (word: string, ending: string) => word + ending,
    slips: (word: string, ending: string) => [
      word.endsWith("y") ? `${word.slice(0, -1)}i${ending}` : word + word.slice(-1) + ending,
      ending === "ed" ? `${word}d` : `${word}e${ending}`,
    ],
  },
  double: {
    why: "One short vowel and one consonant stand at the end: double the consonant.",
    join: (word: string, ending: string) => word + word.slice(-1) + ending,
    slips: (word: string, ending: string) => [
      word + ending,
      ending === "ing" ? `${word}eing` : `${word}i${ending}`,
    ],
  },
  drop: {
    why: "The word ends in e and the ending starts with a vowel: drop the e.",
    join: (word: string, ending: string) => word.slice(0, -1) + ending,
    slips: (word: string, ending: string) => [
      word + ending,
      word.slice(0, -1) + word.slice(-2, -1) + ending,
    ],
  },
  swap: {
    why: "A consonant stands before the y: change the y to i.",
    join: (word: string, ending: string) => `${word.slice(0, -1)}i${ending}`,
    slips: (word: string, ending: string) => [word + ending, word.slice(0, -1) + ending],
  },
} as const;

type Join = keyof typeof JOINS;

const ENDINGS: Bank<readonly [Join, endings: string, words: string]> = [
  [
    ["add", "ing ed", "jump play help look kick paint clean shout"],
    ["drop", "ing ed", "bake smile skate dance wave close race like"],
  ],
  [
    ["double", "ing ed", "hop stop clap hug jog plan skip nod drop tap"],
    ["drop", "ing ed", "hope tape use score chase explore"],
    ["add", "ing ed", "rain float melt bark turn"],
  ],
  [
    ["swap", "ed", "carry cry try hurry copy reply worry tidy"],
    ["add", "ing", "carry cry try hurry copy reply worry tidy"],
    ["swap", "er est", "happy funny easy heavy noisy early"],
    ["double", "er est", "big hot thin wet sad flat"],
    ["drop", "er est", "nice large late brave wide"],
  ],
];

function wordEndings(level: Level, random: Random): MadeQuestion {
  const [kind, endings, list] = pick(ENDINGS[level], random);
  const { join, slips, why } = JOINS[kind];
  const words = shuffled(list.split(" "), random);
  const word = words[0] as string;
  const ending = pick(endings.split(" "), random);
  const right = join(word, ending);
  const extras: Extras = {
    hint: "Say the word. Is its vowel short or long? Then look at the last letter.",
    ...taught({
      ...JOIN_ENDING,
      steps: [
        { say: `Look at the end of “${word}”.`, expr: word.slice(-2) },
        { say: why, expr: `${word} + ${ending}`, value: right },
      ],
      visual: chain([word, `+ ${ending}`, right]),
    }),
  };
  const form = random();
  if (form < 0.45) {
    return choice(
      `${word} + ${ending} = ?`,
      right,
      slips(word, ending).map((slip): Mistake => [slip, why]),
      random,
      extras,
    );
  }
  if (form < 0.8) return typed(`Add “${ending}” to “${word}”. Write the new word.`, right, extras);
  return fillTable(
    `Add “${ending}” to each word.`,
    ["Word", `With ${ending}`],
    words.slice(0, 3).map((other) => [other, `*${join(other, ending)}`]),
    extras,
  );
}

const SUFFIX_JOBS: Record<string, string> = {
  ful: "“-ful” means full of. It has only one l.",
  less: "“-less” means without.",
  ness: "“-ness” makes a noun for how something is.",
  ment: "“-ment” makes a noun out of a verb.",
  ly: "“-ly” tells how something is done.",
};

/** What the new word means, the parts, the whole, and how children write it. */
const SUFFIXED: Bank<readonly [meaning: string, sum: string, whole: string, slips: string]> = [
  [
    ["full of hope", "hope + ful", "hopeful", "hopefull hopful"],
    ["full of joy", "joy + ful", "joyful", "joyfull joiful"],
    ["full of care", "care + ful", "careful", "carefull carful"],
    ["without fear", "fear + less", "fearless", "fearles fearful"],
    ["without an end", "end + less", "endless", "endles endful"],
    ["without any use", "use + less", "useless", "usless useles"],
    ["in a quick way", "quick + ly", "quickly", "quickley quickily"],
    ["in a kind way", "kind + ly", "kindly", "kindley kindely"],
    ["in a slow way", "slow + ly", "slowly", "slowley slowely"],
    ["full of power", "power + ful", "powerful", "powerfull powful"],
    ["without a home", "home + less", "homeless", "homles homeles"],
    ["in a brave way", "brave + ly", "bravely", "bravly braveley"],
  ],
  [
    ["being kind", "kind + ness", "kindness", "kindnes kindniss"],
    ["being dark", "dark + ness", "darkness", "darknes darkniss"],
    ["being ill", "ill + ness", "illness", "ilness illnes"],
    ["what you feel when you enjoy something", "enjoy + ment", "enjoyment", "enjoiment enjoymant"],
    ["what people pay", "pay + ment", "payment", "paiment paymant"],
    ["when something moves", "move + ment", "movement", "movment moovement"],
    [
      "how you feel when you are thankful",
      "thankful + ness",
      "thankfulness",
      "thankfullness thankfulnes",
    ],
    ["in a careful way", "careful + ly", "carefully", "carefuly carefullly"],
    ["in a final way, at last", "final + ly", "finally", "finaly finnally"],
    ["in the usual way", "usual + ly", "usually", "usualy usally"],
    ["in a sudden way", "sudden + ly", "suddenly", "suddenley sudenly"],
    ["being sad", "sad + ness", "sadness", "saddness sadnes"],
  ],
  [
    ["being happy", "happy + ness", "happiness", "happyness happness"],
    ["being lazy", "lazy + ness", "laziness", "lazyness lazness"],
    ["full of beauty", "beauty + ful", "beautiful", "beautyful beautifull"],
    ["in an angry way", "angry + ly", "angrily", "angryly angerly"],
    ["in an easy way", "easy + ly", "easily", "easyly easly"],
    ["in a gentle way", "gentle + ly", "gently", "gentlely gentely"],
    ["in a true way", "true + ly", "truly", "truely trully"],
    ["when people argue", "argue + ment", "argument", "arguement argumant"],
    ["without pity", "pity + less", "pitiless", "pityless pitless"],
    ["in a simple way", "simple + ly", "simply", "simplely simpley"],
    ["full of plenty", "plenty + ful", "plentiful", "plentyful plentifull"],
    ["being lonely", "lonely + ness", "loneliness", "lonelyness lonliness"],
  ],
];

function suffixes(level: Level, random: Random): MadeQuestion {
  const [meaning, sum, whole, slips] = pick(SUFFIXED[level], random);
  const [root, ending] = sum.split(" + ") as [string, string];
  const job = SUFFIX_JOBS[ending] as string;
  const change = whole.startsWith(root)
    ? `“${root}” keeps all its letters.`
    : `The end of “${root}” changes before the suffix.`;
  const extras: Extras = {
    hint: "Write the main word first. Does its last letter stay when the ending comes?",
    ...taught({
      ...SUFFIX,
      steps: [
        { say: "Find the main word and the ending that gives the meaning.", expr: sum, why: job },
        { say: change, value: whole },
      ],
      visual: chain([root, `+ ${ending}`, whole]),
    }),
  };
  if (random() < 0.4) {
    return typed(`${sum}\nWrite the word that means “${meaning}”.`, whole, extras);
  }
  return choice(
    `Which word is spelled right and means “${meaning}”?`,
    whole,
    slips.split(" ").map((slip) => [slip, `${change} ${job}`]),
    random,
    extras,
  );
}

const PREFIX_JOBS: Record<string, string> = {
  un: "not, or the opposite",
  dis: "not, or the opposite",
  mis: "wrongly",
  re: "again or back",
  pre: "before",
  in: "not",
  im: "not, before m or p",
  il: "not, before l",
  ir: "not, before r",
  sub: "under",
  super: "over or beyond",
  inter: "between",
  anti: "against",
  auto: "self",
};

/** What the word means, its parts, and prefixes that do not go with it. */
const PREFIXED: Bank<readonly [meaning: string, sum: string, others: string]> = [
  [
    ["not happy", "un + happy", "dis mis"],
    ["not kind", "un + kind", "dis re"],
    ["to open a lock", "un + lock", "dis mis"],
    ["not fair", "un + fair", "dis mis"],
    ["to do again", "re + do", "mis dis"],
    ["to fill again", "re + fill", "un mis"],
    ["to play again", "re + play", "un im"],
    ["to not like", "dis + like", "re mis"],
    ["to not agree", "dis + agree", "un mis"],
    ["to write again", "re + write", "un dis"],
    ["to open a zip", "un + zip", "dis mis"],
    ["to build again", "re + build", "un dis"],
  ],
  [
    ["to vanish", "dis + appear", "un mis"],
    ["to not obey", "dis + obey", "un mis"],
    ["to spell wrongly", "mis + spell", "dis un"],
    ["to behave badly", "mis + behave", "dis un"],
    ["to understand wrongly", "mis + understand", "dis un"],
    ["to lead someone the wrong way", "mis + lead", "dis un"],
    ["not honest", "dis + honest", "un mis"],
    ["to judge wrongly", "mis + judge", "dis un"],
    ["to visit again", "re + visit", "mis un"],
    ["to come into view again", "re + appear", "un mis"],
    ["not necessary", "un + necessary", "dis in"],
    ["to tell again", "re + tell", "un dis"],
  ],
  [
    ["not possible", "im + possible", "in un"],
    ["not patient", "im + patient", "in un"],
    ["not legal", "il + legal", "in un"],
    ["not regular", "ir + regular", "in un"],
    ["not responsible", "ir + responsible", "in un"],
    ["not correct", "in + correct", "un im"],
    ["not active", "in + active", "un im"],
    ["a boat that travels under water", "sub + marine", "auto inter"],
    ["between nations", "inter + national", "auto mis"],
    ["your own name, written by yourself", "auto + graph", "sub anti"],
    ["working against germs in a cut", "anti + septic", "auto sub"],
    ["a hero with powers beyond all others", "super + hero", "sub inter"],
  ],
];

function prefixes(level: Level, random: Random): MadeQuestion {
  const [meaning, sum, others] = pick(PREFIXED[level], random);
  const [prefix, root] = sum.split(" + ") as [string, string];
  const whole = prefix + root;
  const extras: Extras = {
    hint: "Which little word part gives the meaning? The main word does not change.",
    ...taught({
      ...PREFIX,
      steps: [
        { say: `Find the prefix for the meaning “${PREFIX_JOBS[prefix]}”.`, value: prefix },
        { say: "Put it in front. Keep every letter of the main word.", expr: sum, value: whole },
      ],
      visual: sentenceParts(whole, [
        [prefix, PREFIX_JOBS[prefix] as string],
        [root, "main word"],
      ]),
    }),
  };
  const form = random();
  if (form < 0.5) {
    return choice(
      `Which word means “${meaning}”?`,
      whole,
      others
        .split(" ")
        .map(
          (other): Mistake => [
            other + root,
            `“${other}-” does not go with “${root}”. You need “${prefix}-”: ${PREFIX_JOBS[prefix]}.`,
          ],
        ),
      random,
      extras,
    );
  }
  if (form < 0.75) {
    return typed(
      `Add a prefix to “${root}” to make a word that means “${meaning}”.`,
      whole,
      extras,
    );
  }
  return pairUp(
    "Match each word to its meaning.",
    some(PREFIXED[level], 4, random).map(([about, parts]) => [parts.replace(" + ", ""), about]),
    random,
    extras,
  );
}

/** The word a “shun” word is made from, its stem, and its ending. */
const SHUN_WORDS: Bank<readonly [from: string, stem: string, ending: string]> = [
  [
    ["act", "ac", "tion"],
    ["invent", "inven", "tion"],
    ["collect", "collec", "tion"],
    ["direct", "direc", "tion"],
    ["inject", "injec", "tion"],
    ["select", "selec", "tion"],
    ["music", "musi", "cian"],
    ["magic", "magi", "cian"],
    ["electric", "electri", "cian"],
    ["politics", "politi", "cian"],
  ],
  [
    ["discuss", "discu", "ssion"],
    ["express", "expre", "ssion"],
    ["confess", "confe", "ssion"],
    ["possess", "posse", "ssion"],
    ["permit", "permi", "ssion"],
    ["admit", "admi", "ssion"],
    ["hesitate", "hesita", "tion"],
    ["complete", "comple", "tion"],
    ["celebrate", "celebra", "tion"],
    ["decorate", "decora", "tion"],
    ["mathematics", "mathemati", "cian"],
  ],
  [
    ["expand", "expan", "sion"],
    ["extend", "exten", "sion"],
    ["tense", "ten", "sion"],
    ["comprehend", "comprehen", "sion"],
    ["suspend", "suspen", "sion"],
    ["submit", "submi", "ssion"],
    ["oppress", "oppre", "ssion"],
    ["educate", "educa", "tion"],
    ["optics", "opti", "cian"],
    ["technical", "techni", "cian"],
    ["ascend", "ascen", "sion"],
  ],
];

const SHUN_REASONS: Record<string, string> = {
  tion: "Most words that end in t or te take “-tion”.",
  ssion: "Words that end in ss or mit take “-ssion”.",
  sion: "Words that end in d, de or se take “-sion”.",
  cian: "Words about a c or cs subject give “-cian”: the person who does it.",
};

function shunEndings(level: Level, random: Random): MadeQuestion {
  const [from, stem, ending] = pick(SHUN_WORDS[level], random);
  const why = SHUN_REASONS[ending] as string;
  const extras: Extras = {
    hint: `Look at the last letters of “${from}”. Is the new word a person or a thing?`,
    ...taught({
      ...SHUN,
      steps: [
        { say: `Start from the word family: “${from}”.` },
        { say: why, expr: `${stem} + ${ending}`, value: stem + ending },
      ],
      visual: sentenceParts(stem + ending, [[ending, "sounds like “shun”"]], 0),
    }),
  };
  if (random() < 0.7) {
    return choice(
      `Which word belongs to the family of “${from}”?`,
      stem + ending,
      Object.keys(SHUN_REASONS)
        .filter((other) => other !== ending)
        .map((other): Mistake => [stem + other, why]),
      random,
      extras,
    );
  }
  const bins = (["tion cian", "tion ssion", "sion ssion"][level] as string).split(" ");
  return sortInto(
    "Which ending does each word family take?",
    bins.map((bin) => `-${bin}`),
    bins.flatMap((bin) =>
      some(
        SHUN_WORDS.flat().filter((word) => word[2] === bin),
        2,
        random,
      ).map((word): [string, string] => [word[0], `-${bin}`]),
    ),
    random,
    extras,
  );
}

/** Words that sound alike, each with its meaning and a sentence where only it is right. */
const SOUND_ALIKE: Bank<readonly (readonly [word: string, meaning: string, sentence: string])[]> = [
  [
    [
      ["see", "to look at with your eyes", "I can ___ a bird in the tree."],
      ["sea", "the salty water by the beach", "The ship sailed across the ___."],
    ],
    [
      ["hear", "to notice with your ears", "Did you ___ that noise?"],
      ["here", "in this place", "Please come ___ and sit down."],
    ],
    [
      ["blue", "a colour", "Her new coat is ___."],
      ["blew", "what the wind did", "The wind ___ my hat away."],
    ],
    [
      ["knight", "a soldier in armour", "The ___ got on his horse."],
      ["night", "when it is dark", "Owls hunt at ___."],
    ],
    [
      ["won", "came first", "Our team ___ the match."],
      ["one", "the number 1", "I have ___ brother."],
    ],
    [
      ["bear", "a big furry animal", "A brown ___ was asleep in the cave."],
      ["bare", "with nothing on it", "In winter the branches are ___."],
    ],
    [
      ["son", "a boy child", "Mrs Khan has a ___ and a daughter."],
      ["sun", "the star that warms us", "The ___ is shining."],
    ],
    [
      ["to", "towards, or before a verb", "We walked ___ the shop."],
      ["too", "also, or more than enough", "This soup is ___ hot to eat."],
      ["two", "the number 2", "A bike has ___ wheels."],
    ],
  ],
  [
    [
      ["there", "in that place", "Put the box over ___."],
      ["their", "belonging to them", "The twins lost ___ coats."],
      ["they're", "short for ‘they are’", "I think ___ late again."],
    ],
    [
      ["break", "to snap or smash; a rest", "Be careful not to ___ the vase."],
      ["brake", "the part that stops a bike", "Pull the ___ before the corner."],
    ],
    [
      ["piece", "a part of something", "Would you like a ___ of cake?"],
      ["peace", "calm, with no fighting", "After the war there was ___."],
    ],
    [
      ["great", "very good or very big", "We had a ___ time at the zoo."],
      ["grate", "to rub into small bits", "First ___ the cheese."],
    ],
    [
      ["weather", "sun, rain, wind and snow", "The ___ is cold today."],
      ["whether", "if", "I do not know ___ to laugh or cry."],
    ],
    [
      ["meet", "to come together with someone", "Let's ___ at the park gate."],
      ["meat", "food from animals", "A vegetarian does not eat ___."],
    ],
    [
      ["plain", "simple, with no pattern", "He wore a ___ white shirt."],
      ["plane", "a machine that flies", "The ___ landed on time."],
    ],
    [
      ["knot", "where a string is tied", "Tie a ___ in the rope."],
      ["not", "the word that says no", "This is ___ my pencil."],
    ],
    [
      ["your", "belonging to you", "Is this ___ jumper?"],
      ["you're", "short for ‘you are’", "Hurry up, ___ going to be late!"],
    ],
  ],
  [
    [
      ["passed", "went by; did well in a test", "We ___ a windmill on the way."],
      ["past", "the time before now; beyond", "In the ___, people travelled by horse."],
    ],
    [
      ["whose", "belonging to whom", "Do you know ___ bag this is?"],
      ["who's", "short for ‘who is’ or ‘who has’", "Guess ___ coming to tea!"],
    ],
    [
      ["stationary", "not moving", "The bus was ___ at the red light."],
      ["stationery", "pens, paper and envelopes", "Keep the ___ in this drawer."],
    ],
    [
      ["aisle", "the way between rows of seats", "The bride walked down the ___."],
      ["isle", "a small island", "They sailed to a lonely ___."],
    ],
    [
      ["principal", "main; the head of a college", "The ___ reason was the cost."],
      ["principle", "a rule you believe in", "It is against my ___ to tell lies."],
    ],
    [
      ["its", "belonging to it", "The dog wagged ___ tail."],
      ["it's", "short for ‘it is’ or ‘it has’", "Take a coat, because ___ raining."],
    ],
    [
      ["allowed", "given permission", "You are not ___ to run indoors."],
      ["aloud", "so that others can hear", "She read the poem ___."],
    ],
    [
      ["guessed", "said without being sure", "He ___ the answer at once."],
      ["guest", "a visitor", "Our ___ slept in the spare room."],
    ],
    [
      ["led", "was in front and showed the way", "The guide ___ us out of the cave."],
      ["lead", "a heavy grey metal", "The old pipes were made of ___."],
    ],
    [
      ["affect", "a verb: to change something", "Rain will ___ the match."],
      ["effect", "a noun: the result", "The new rule had an ___ at once."],
    ],
  ],
];

function homophones(level: Level, random: Random): MadeQuestion {
  const [group, other] = shuffled(SOUND_ALIKE[level], random) as [
    (typeof SOUND_ALIKE)[0][number],
    (typeof SOUND_ALIKE)[0][number],
  ];
  const [word, meaning, sentence] = pick(group, random);
  const extras: Extras = {
    hint: "What must the word mean in this sentence? Do not trust the sound.",
    ...taught({
      ...HOMOPHONES,
      steps: [
        { say: `Read the sentence. The missing word means “${meaning}”.`, expr: sentence },
        { say: "Write the word that has this meaning.", value: word },
      ],
      visual: sentenceParts(sentence.replace("___", word), [[word, meaning]], 0),
      exam: {
        archetype: "Choose the right homophone",
        trap: "Writing the spelling you use most often, without thinking of the meaning.",
        check: "Put the meaning in place of the word. Does the sentence still make sense?",
        marks: 1,
        commandWord: "Circle",
        earns: ["The one word that fits the meaning"],
      },
    }),
  };
  const form = random();
  if (form < 0.25) {
    return pairUp(
      "Match each word to its meaning.",
      [...group, ...other].map(([left, right]) => [left, right]),
      random,
      extras,
    );
  }
  const wrong = group.filter(([candidate]) => candidate !== word);
  if (wrong.length === 1) {
    const [slip, slipMeans] = wrong[0] as (typeof group)[number];
    return eitherOr(
      `${sentence}\nWhich word fits?`,
      [group[0]?.[0] as string, group[1]?.[0] as string],
      word,
      `“${slip}” means: ${slipMeans}.`,
      extras,
    );
  }
  return choice(
    `${sentence}\nWhich word fits?`,
    word,
    wrong.map(([slip, slipMeans]) => [slip, `“${slip}” means: ${slipMeans}.`]),
    random,
    extras,
  );
}

/** A clue, the word with a * before its silent letter, and letters of it that you do hear. */
const SILENT_LETTERS: Bank<readonly [clue: string, marked: string, heard: string]> = [
  [
    ["the joint in the middle of your leg", "*knee", "n e"],
    ["a soldier in armour", "*knight", "n i t"],
    ["you cut bread with it", "*knife", "n i f"],
    ["to tap on a door", "*knock", "n o c"],
    ["a baby sheep", "lam*b", "l a m"],
    ["the short, thick finger", "thum*b", "u m"],
    ["you use it to tidy your hair", "com*b", "c o m"],
    ["to put words on paper", "*write", "r i t"],
    ["not right", "*wrong", "r o n"],
    ["it joins your hand to your arm", "*wrist", "r i s"],
    ["to go up a tree or a hill", "clim*b", "c l m"],
    ["to make a scarf from wool", "*knit", "n i t"],
  ],
  [
    ["a garden statue with a pointed hat", "*gnome", "n o m"],
    ["a board that tells you something", "si*gn", "s i n"],
    ["land with water all round it", "i*sland", "i l n"],
    ["a strong building with towers", "cas*tle", "c a s"],
    ["to pay attention to a sound", "lis*ten", "l i s"],
    ["one of two equal parts", "ha*lf", "h a f"],
    ["to go on foot, but not run", "wa*lk", "w a k"],
    ["a spirit in a spooky story", "g*host", "g o s"],
    ["sixty minutes", "*hour", "o u"],
    ["a tiny brown garden bird", "*wren", "r e n"],
    ["a tool for cutting paper", "s*cissors", "s i"],
    ["what you give to a question", "ans*wer", "a n s"],
  ],
  [
    ["the season before winter", "autum*n", "a t m"],
    ["to be unsure about something", "dou*bt", "d o t"],
    ["money that you owe", "de*bt", "d e t"],
    ["the paper you get when you pay", "recei*pt", "r c t"],
    ["a pink fish that swims up rivers", "sa*lmon", "s m n"],
    ["two lines of a poem that end alike do this", "r*hyme", "r y m"],
    ["a person who mends pipes", "plum*ber", "p l m"],
    ["a tall stone post that holds up a roof", "colum*n", "c l m"],
    ["very serious", "solem*n", "s l m"],
    ["telling the truth", "*honest", "o n s"],
    ["a part of your body that moves your bones", "mus*cle", "m u l"],
    ["to make a high sound by blowing through your lips", "whis*tle", "w i l"],
  ],
];

function silentLetters(level: Level, random: Random): MadeQuestion {
  const [clue, marked, voiced] = pick(SILENT_LETTERS[level], random);
  const at = marked.indexOf("*");
  const word = marked.replace("*", "");
  const silent = word.charAt(at);
  const heard = word.slice(0, at) + word.slice(at + 1);
  const extras: Extras = {
    hint: "Say every letter as it is written, even the silent one. It helps you to remember it.",
    ...taught({
      ...SILENT,
      steps: [
        { say: "Write the letters that you do hear.", expr: heard },
        { say: `Put the silent ${silent} in its place.`, value: word },
      ],
      visual: sentenceParts(word, [[silent, "silent"]], 0),
    }),
  };
  if (random() < 0.5) {
    return typed(
      `Clue: ${clue}.\n“${heard}” has lost its silent letter. Write the whole word.`,
      word,
      extras,
    );
  }
  return choice(
    `Which letter is silent in “${word}”?`,
    silent,
    voiced
      .split(" ")
      .map((letter) => [letter, `Say “${word}” slowly: you can hear the ${letter}.`]),
    random,
    extras,
  );
}

const YEAR_4_WORDS: Bank<WordToLearn> = [
  [
    [
      "heart",
      "Her ___ was beating fast.",
      ["hart", "heaart", "haert"],
      "ear",
      "You h-ear your heart.",
    ],
    [
      "build",
      "Let's ___ a den in the woods.",
      ["bild", "biuld", "buld"],
      "ui",
      "U and I build it together: b-u-i-ld.",
    ],
    [
      "early",
      "The bus came ten minutes ___.",
      ["erly", "earley", "urly"],
      "ear",
      "There is an ear in early.",
    ],
    [
      "learn",
      "I want to ___ to juggle.",
      ["lern", "laern", "lurn"],
      "ear",
      "Use your ear to l-ear-n.",
    ],
    [
      "fruit",
      "Plums are a sweet ___.",
      ["froot", "friut", "frute"],
      "ui",
      "U and I share the fruit: fr-u-i-t.",
    ],
    [
      "group",
      "A ___ of children waited outside.",
      ["groop", "gruop", "grupe"],
      "ou",
      "You join the group: gr-ou-p.",
    ],
    [
      "minute",
      "Please wait a ___.",
      ["minit", "minuite", "mineut"],
      "ute",
      "A minute is a minute (tiny) bit of time.",
    ],
    [
      "believe",
      "I do not ___ in ghosts.",
      ["beleive", "belive", "beleve"],
      "lie",
      "Never believe a lie: be-lie-ve.",
    ],
    [
      "answer",
      "Nobody knew the ___.",
      ["anser", "awnser", "ansure"],
      "w",
      "Say ans-W-er in your head.",
    ],
    [
      "caught",
      "She ___ the ball with one hand.",
      ["cort", "cawt", "caut"],
      "augh",
      "Cats Are Usually Good Hunters: they caught a mouse.",
    ],
  ],
  [
    [
      "different",
      "We each chose a ___ colour.",
      ["diffrent", "diferent", "diffarent"],
      "fere",
      "Say all three beats: diff-er-ent.",
    ],
    [
      "breathe",
      "Fish can ___ under water.",
      ["breeth", "breath", "breethe"],
      "eathe",
      "Breath is the noun. To breathe you need an e at the end.",
    ],
    [
      "February",
      "My birthday is in ___.",
      ["Febuary", "Febury", "Feburary"],
      "bru",
      "Feb-RU-ary: brrr, it is cold.",
    ],
    [
      "library",
      "I borrowed this book from the ___.",
      ["libary", "libery", "librery"],
      "bra",
      "Say both r’s: li-brar-y.",
    ],
    [
      "important",
      "Sleep is ___ for your brain.",
      ["importent", "inportant", "importunt"],
      "ant",
      "An ant can be import-ant.",
    ],
    [
      "separate",
      "Keep the wet towels ___.",
      ["seperate", "sepprate", "seprate"],
      "para",
      "There is a rat in sep-a-rat-e.",
    ],
    [
      "remember",
      "Did you ___ your lunch?",
      ["rember", "rememeber", "remeber"],
      "mem",
      "Your mem-ory helps you re-mem-ber.",
    ],
    [
      "surprise",
      "The party was a ___.",
      ["suprise", "surprize", "serprise"],
      "r",
      "Do not lose the first r: sur-prise.",
    ],
    [
      "weight",
      "The ___ of the box was two kilos.",
      ["wieght", "wait", "waight"],
      "eigh",
      "Eight is hiding in w-eight.",
    ],
    [
      "strange",
      "We heard a ___ noise.",
      ["strainge", "stranje", "strandge"],
      "ange",
      "Strange rhymes with change, and is spelled like it.",
    ],
  ],
  [
    [
      "interest",
      "She read the letter with ___.",
      ["intrest", "intarest", "interist"],
      "ere",
      "Say in-ter-est, with three beats.",
    ],
    [
      "knowledge",
      "His ___ of trains is amazing.",
      ["knowlege", "nowledge", "knowladge"],
      "ledge",
      "Know what is on the ledge: know-ledge.",
    ],
    [
      "naughty",
      "The ___ puppy chewed a shoe.",
      ["norty", "naugty", "nawghty"],
      "augh",
      "Naughty Aunts Use Giant Hats: n-augh-ty.",
    ],
    [
      "occasion",
      "A wedding is a special ___.",
      ["ocassion", "occassion", "ocasion"],
      "ccas",
      "Two c’s but only one s: o-cc-a-s-ion.",
    ],
    [
      "possession",
      "This ring is her dearest ___.",
      ["posession", "possesion", "pocession"],
      "ssess",
      "It possesses four s’s.",
    ],
    [
      "therefore",
      "It was late, and ___ we went home.",
      ["therefor", "therfore", "thearfore"],
      "efore",
      "There + fore makes therefore.",
    ],
    [
      "thought",
      "I ___ I heard a bell.",
      ["thort", "thourt", "thougt"],
      "ough",
      "O U Great Hero: th-ough-t.",
    ],
    [
      "various",
      "She has lived in ___ countries.",
      ["varius", "varyous", "verious"],
      "iou",
      "I owe you: var-i-o-u-s.",
    ],
    [
      "experiment",
      "Our science ___ worked.",
      ["experament", "expirement", "experimant"],
      "eri",
      "Ex-per-i-ment: say the i in the middle.",
    ],
    [
      "exercise",
      "Swimming is good ___.",
      ["excercise", "exersise", "exercize"],
      "xerc",
      "No c after the x: ex-er-cise.",
    ],
  ],
];

function commonWords(level: Level, random: Random): MadeQuestion {
  return spellWord(pick(YEAR_4_WORDS[level], random), ["choose", "write", "find"], random);
}

const YEAR_6_WORDS: Bank<WordToLearn> = [
  [
    [
      "disappear",
      "The magician made the coin ___.",
      ["dissapear", "disapear", "dissappear"],
      "sapp",
      "Dis + appear: one s, two p’s.",
    ],
    [
      "excellent",
      "The food was ___.",
      ["excelent", "exellent", "excellant"],
      "cell",
      "An excellent cell phone: ex-cell-ent.",
    ],
    [
      "familiar",
      "His face looked ___.",
      ["familar", "familier", "fammiliar"],
      "liar",
      "There is a liar in fami-liar.",
    ],
    [
      "forty",
      "Four tens make ___.",
      ["fourty", "fortey", "fourtey"],
      "or",
      "Four loses its u in forty.",
    ],
    [
      "language",
      "French is a beautiful ___.",
      ["langauge", "languege", "langwage"],
      "gua",
      "Lan-gu-age: the u comes before the age.",
    ],
    [
      "muscle",
      "He pulled a ___ in his leg.",
      ["mussle", "muscel", "musle"],
      "sc",
      "Muscles are a bit scary: mu-sc-le.",
    ],
    [
      "lightning",
      "Thunder comes after ___.",
      ["lightening", "litening", "lightnin"],
      "tn",
      "Lightning is quick: it has no time for an e.",
    ],
    [
      "soldier",
      "The ___ stood very still.",
      ["soilder", "soldger", "solider"],
      "die",
      "There is a die, for a board game, in sol-die-r.",
    ],
    [
      "stomach",
      "My ___ is rumbling.",
      ["stomack", "stumach", "stomache"],
      "ach",
      "A stomach can ach-e.",
    ],
    [
      "vegetable",
      "Name a green ___.",
      ["vegtable", "vegetible", "vegatable"],
      "eta",
      "Get the veg on the table: ve-get-able.",
    ],
  ],
  [
    [
      "necessary",
      "It is not ___ to shout.",
      ["neccessary", "necesary", "nessecary"],
      "cess",
      "One collar and two sleeves: one c, two s’s.",
    ],
    [
      "definite",
      "Is that a ___ yes?",
      ["definate", "deffinite", "definat"],
      "ini",
      "It is finite: de-finite.",
    ],
    [
      "government",
      "The ___ passed a new law.",
      ["goverment", "govenment", "governmant"],
      "nm",
      "A government governs: keep the n.",
    ],
    [
      "immediately",
      "Stop that ___!",
      ["immediatly", "imediately", "immedietely"],
      "ately",
      "Immediate + ly: keep the e.",
    ],
    [
      "temperature",
      "The ___ fell below zero.",
      ["temprature", "tempreture", "temperture"],
      "era",
      "There is a temper in temper-ature.",
    ],
    [
      "recommend",
      "I ___ the soup.",
      ["reccomend", "recomend", "reccommend"],
      "comm",
      "Re + commend: one c, two m’s.",
    ],
    [
      "environment",
      "Litter harms the ___.",
      ["enviroment", "enviornment", "envirament"],
      "ron",
      "There is iron in the env-iron-ment.",
    ],
    [
      "queue",
      "We waited in a long ___.",
      ["que", "queu", "cue"],
      "ueue",
      "A q with four vowels waiting in line.",
    ],
    [
      "rhythm",
      "Clap to the ___ of the music.",
      ["rythm", "rhythum", "rythem"],
      "hyth",
      "Rhythm Helps Your Two Hips Move.",
    ],
    [
      "interrupt",
      "Please do not ___ me.",
      ["interupt", "intterupt", "interrup"],
      "rr",
      "It is rude to inte-rr-upt: two r’s.",
    ],
  ],
  [
    [
      "accommodate",
      "The hotel can ___ ninety guests.",
      ["accomodate", "acommodate", "acomodate"],
      "ccomm",
      "It has room for two c’s and two m’s.",
    ],
    [
      "conscience",
      "A guilty ___ kept him awake.",
      ["concience", "consience", "conshience"],
      "scie",
      "There is science in con-science.",
    ],
    [
      "embarrass",
      "I did not mean to ___ you.",
      ["embarass", "embaras", "embarress"],
      "rrass",
      "Really Red And Silly Smile: two r’s, two s’s.",
    ],
    [
      "mischievous",
      "The ___ monkey stole a hat.",
      ["mischievious", "mischevous", "mischeivous"],
      "iev",
      "Only three beats: mis-chiev-ous.",
    ],
    [
      "parliament",
      "She was elected to ___.",
      ["parliment", "parlament", "parlimant"],
      "lia",
      "I am in parl-i-am-ent.",
    ],
    [
      "privilege",
      "It was a ___ to meet her.",
      ["priviledge", "privelege", "privlege"],
      "ile",
      "It has no d: privi-lege.",
    ],
    [
      "conscious",
      "The patient was awake and ___.",
      ["concious", "conshus", "consious"],
      "sci",
      "Like science, it has sci in it.",
    ],
    [
      "exaggerate",
      "Do not ___ the size of the fish.",
      ["exagerate", "exxagerate", "exadgerate"],
      "gg",
      "Two g’s, like a Giant Goose: exa-gg-erate.",
    ],
    [
      "guarantee",
      "We ___ that you will like it.",
      ["garantee", "guarentee", "gaurantee"],
      "uara",
      "Gu-ard the gu-arantee.",
    ],
    [
      "occurred",
      "The accident ___ at noon.",
      ["occured", "ocurred", "ocured"],
      "ccurr",
      "Double both: two c’s and two r’s.",
    ],
  ],
];

function longerWords(level: Level, random: Random): MadeQuestion {
  return spellWord(pick(YEAR_6_WORDS[level], random), ["choose", "write", "find"], random);
}

export const spellingStrand: Strand = {
  strand: "Spelling",
  standard: "National curriculum in England: spelling",
  topics: [
    {
      id: "adding-endings",
      title: "Adding endings",
      year: 2,
      emoji: "➕",
      intro:
        "One word can become many when you change its end. A few rules tell you how to join them.",
      skills: [
        {
          id: "spelling-plurals",
          label: "More than one: plurals",
          year: 2,
          emoji: "🦊",
          standardCode: "Year 2 spelling · Plurals",
          make: plurals,
        },
        {
          id: "spelling-word-endings",
          label: "Adding -ing, -ed, -er and -est",
          year: 2,
          emoji: "🏃",
          standardCode: "Year 2 spelling · Endings",
          make: wordEndings,
        },
        {
          id: "spelling-suffixes",
          label: "-ful, -less, -ness, -ment and -ly",
          year: 3,
          emoji: "🧲",
          standardCode: "Key Stage 2 vocabulary · G6.3",
          needs: ["spelling-word-endings"],
          make: suffixes,
        },
      ],
    },
    {
      id: "word-building",
      title: "Word building",
      year: 4,
      emoji: "🧱",
      intro:
        "Long words are built from short parts. Learn the parts and long words stop being scary.",
      skills: [
        {
          id: "spelling-prefixes",
          label: "Prefixes",
          year: 4,
          emoji: "🔁",
          standardCode: "Key Stage 2 vocabulary · G6.2",
          needs: ["spelling-suffixes"],
          make: prefixes,
        },
        {
          id: "spelling-shun-endings",
          label: "-tion, -sion, -ssion and -cian",
          year: 4,
          emoji: "🎩",
          standardCode: "Year 4 spelling · Endings",
          needs: ["spelling-suffixes"],
          make: shunEndings,
        },
      ],
    },
    {
      id: "words-to-watch",
      title: "Words to watch",
      year: 5,
      emoji: "🔍",
      intro:
        "Some words try to trick your ears. Here you learn to catch them before they catch you.",
      skills: [
        {
          id: "spelling-homophones",
          label: "Words that sound the same",
          year: 3,
          emoji: "👯",
          standardCode: "Key Stage 2 spelling · Homophones",
          make: homophones,
        },
        {
          id: "spelling-silent-letters",
          label: "Silent letters",
          year: 5,
          emoji: "🤫",
          standardCode: "Year 5 spelling · Silent letters",
          make: silentLetters,
        },
      ],
    },
    {
      id: "words-by-heart",
      title: "Words by heart",
      year: 6,
      emoji: "💛",
      intro:
        "These are the words that even grown-ups get wrong. A silly trick for each makes it stick.",
      skills: [
        {
          id: "spelling-common-words",
          label: "Common words with a catch",
          year: 4,
          emoji: "🎣",
          standardCode: "Years 3 and 4 word list",
          needs: ["phonics-tricky-words"],
          make: commonWords,
        },
        {
          id: "spelling-longer-words",
          label: "Longer words with a catch",
          year: 6,
          emoji: "🏔️",
          standardCode: "Years 5 and 6 word list",
          needs: ["spelling-common-words"],
          make: longerWords,
        },
      ],
    },
  ],
};
