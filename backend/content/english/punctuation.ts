import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  type Bank,
  chain,
  clickWords,
  type Extras,
  fillGaps,
  pairUp,
  type Rule,
  sentenceParts,
  some,
  sortInto,
  typedWords,
} from "./forms.ts";

const CAPITALS: Rule = {
  ruleId: "capital-letters",
  rule: "A capital letter starts every sentence and every name, and the word I is always a capital.",
  concept: "Capitals are signposts: they show where a new sentence begins and what is a name.",
};

const END_MARKS: Rule = {
  ruleId: "end-marks",
  rule: "A sentence ends with a full stop, a question mark or an exclamation mark.",
  concept: "The last mark tells the reader which voice to use.",
};

const COMMAS: Rule = {
  ruleId: "commas",
  rule: "A comma separates the things in a list, and it separates an opening phrase from the main sentence.",
  concept: "Commas group the words that belong together, so nobody has to read the sentence twice.",
};

const CONTRACTIONS: Rule = {
  ruleId: "apostrophe-contraction",
  rule: "In a contraction, an apostrophe stands exactly where letters have been left out.",
  concept: "The apostrophe is a tiny gravestone for the missing letters.",
};

const POSSESSION: Rule = {
  ruleId: "apostrophe-possession",
  rule: "Write the owner first. Add 's; if the owner already ends in a plural s, add only the apostrophe.",
  concept:
    "Everything before the apostrophe is the owner, so its place shows how many owners there are.",
};

const SPEECH: Rule = {
  ruleId: "direct-speech",
  rule: "Inverted commas go round the words that are spoken, together with the punctuation that ends them.",
  concept: "They work like a speech bubble: only what comes out of the mouth goes inside.",
};

const PARENTHESIS: Rule = {
  ruleId: "parenthesis",
  rule: "A parenthesis is extra information put into a sentence between two brackets, two dashes or two commas.",
  concept: "The marks come in pairs, like doors: one to go in and one to come out.",
};

const COLONS: Rule = {
  ruleId: "colon-semicolon",
  rule: "A colon introduces a list or an explanation. A semi-colon joins two sentences that belong together.",
  concept: "A colon says “here it comes”; a semi-colon says “and this goes with it”.",
};

const SENTENCES_WITH_CAPITALS: Bank<string> = [
  [
    "The dog ran home.",
    "My hat is red.",
    "We like to swim.",
    "It is time for bed.",
    "Can I have a bun?",
    "Mum and I made soup.",
    "Today I saw a frog.",
    "She can ride a bike.",
    "Dad fed the fish.",
    "Now I am six.",
  ],
  [
    "My friend Zara has a cat.",
    "On Monday we go swimming.",
    "I think Ben is in the garden.",
    "Our teacher is called Mrs Green.",
    "My birthday is in June.",
    "Yesterday Omar and I built a den.",
    "We played football on Saturday.",
    "The boat belongs to Captain Bell.",
    "Her brother Jack is two.",
    "Is it hot in August?",
  ],
  [
    "We drove to Scotland in July.",
    "My cousin Leila lives in Paris.",
    "The River Thames flows through London.",
    "On Friday I read a book about Egypt.",
    "The train stopped. Then Mr Singh got off.",
    "Every Sunday Grandpa rings us from Wales.",
    "I speak French and my aunt speaks Urdu.",
    "It snowed in April. We were amazed.",
    "Does Aunt Mary live in Oxford Street?",
    "Last Tuesday we flew over Mount Snowdon.",
  ],
];

function capitals(level: Level, random: Random): MadeQuestion {
  const sentence = pick(SENTENCES_WITH_CAPITALS[level], random);
  const words = sentence.split(" ");
  const withCapital = words.filter((word) => /^[A-Z]/.test(word));
  const extras: Extras = {
    hint: "Look for the start of a sentence, for names, and for the word I.",
    ...taught({
      ...CAPITALS,
      steps: [
        { say: "Give the first word of the sentence a capital.", value: words[0] as string },
        {
          say: "Look for names of people, places, days and months, and for the word I.",
          value: withCapital.slice(1).join(", ").replace(/[.?]/g, "") || "none here",
        },
      ],
      visual: sentenceParts(sentence, [[words[0] as string, "first word"]], 0),
    }),
  };
  if (random() < 0.6) {
    return clickWords(
      "The capital letters are missing. Click every word that needs one.",
      words.map((word) => (/^[A-Z]/.test(word) ? `*${word.toLowerCase()}` : word)).join(" "),
      extras,
    );
  }
  const last = words.at(-1) as string;
  const mark = last.slice(-1);
  const isPlainEnding = /^[a-z]/.test(last);
  return choice(
    "Which sentence is written correctly?",
    sentence,
    [
      [
        sentence.charAt(0).toLowerCase() + sentence.slice(1),
        "The first word of a sentence needs a capital letter.",
      ],
      [
        sentence.slice(0, -1),
        `Something is missing at the very end: ${mark === "?" ? "a question mark" : "a full stop"}.`,
      ],
      isPlainEnding
        ? [
            [...words.slice(0, -1), last.charAt(0).toUpperCase() + last.slice(1)].join(" "),
            `“${last.replace(/\W/g, "")}” is not a name, so it has no capital.`,
          ]
        : [
            [...words.slice(0, -1), last.toLowerCase()].join(" "),
            `“${last.replace(/\W/g, "")}” is a name, so it needs a capital.`,
          ],
    ],
    random,
    extras,
  );
}

const MARKS = {
  ".": ["full stop", "It calmly tells you something, so it ends with a full stop."],
  "?": ["question mark", "It asks for an answer, so it ends with a question mark."],
  "!": [
    "exclamation mark",
    "It starts with What or How and shows a strong feeling, or it is a shout.",
  ],
} as const;

type Mark = keyof typeof MARKS;

const SENTENCES_TO_END: Bank<string> = [
  [
    "Where is my coat?",
    "I can see a duck.",
    "Who ate my bun?",
    "We went to the shop.",
    "Can you hop?",
    "The sun is behind a cloud.",
    "What is your name?",
    "My cat has a black tail.",
    "Is it time to go?",
    "The bus was full.",
    "When is your party?",
    "I have two sisters.",
  ],
  [
    "What a lovely surprise!",
    "How tall you are!",
    "Why did the baby cry?",
    "Please sit on the carpet.",
    "What a noise that was!",
    "What time is it?",
    "How do you spell your name?",
    "How funny that clown is!",
    "My uncle is a doctor.",
    "Have you seen my glove?",
    "What a huge pumpkin!",
    "The lake was frozen.",
  ],
  [
    "I wonder what is in the box.",
    "What an amazing goal that was!",
    "What makes the sea salty?",
    "She asked me where I lived.",
    "How quickly the summer went!",
    "How quickly can you run?",
    "Nobody knows why he left.",
    "What strange shoes he is wearing!",
    "Did you ask how old she is?",
    "Tell me what you saw.",
    "How many legs has a spider?",
    "What big eyes you have!",
  ],
];

function endMarks(level: Level, random: Random): MadeQuestion {
  const sentences = shuffled(SENTENCES_TO_END[level], random);
  const sentence = sentences[0] as string;
  const mark = sentence.slice(-1) as Mark;
  const [name, why] = MARKS[mark];
  const extras: Extras = {
    hint: "Read it aloud. Are you telling, asking or calling out?",
    ...taught({
      ...END_MARKS,
      steps: [
        { say: "Read the sentence aloud and listen to your voice.", expr: sentence.slice(0, -1) },
        { say: why, value: mark },
      ],
      visual: sentenceParts(sentence, [[mark, name]], 0),
    }),
  };
  if (random() < 0.6) {
    return choice(
      `${sentence.slice(0, -1)}\nHow should this sentence end?`,
      `${name} ${mark}`,
      (Object.keys(MARKS) as Mark[])
        .filter((other) => other !== mark)
        .map((other) => [`${MARKS[other][0]} ${other}`, why]),
      random,
      extras,
    );
  }
  const second = sentences.find((other) => !other.endsWith(mark)) as string;
  return fillGaps(
    "Choose the mark that ends each sentence.",
    [sentence, second].map((text) => `${text.slice(0, -1)} {${text.slice(-1)}}`).join(" "),
    [".", "?", "!", ","],
    random,
    extras,
  );
}

/** Sentences with every comma that they need, and why they need it. */
const SENTENCES_WITH_COMMAS: Bank<readonly [why: string, sentences: readonly string[]]> = [
  [
    [
      "Put a comma between the things in a list, but not before the last “and”.",
      [
        "I packed a hat, a towel and a book.",
        "We saw lions, monkeys and a giraffe.",
        "The flag is red, white and blue.",
        "She bought eggs, milk, bread and jam.",
        "My bag is big, green and heavy.",
        "He can sing, dance and juggle.",
        "Ali, Rosie, Finn and Mei are in my group.",
        "The soup needs carrots, onions, beans and salt.",
        "You will need paper, glue and string.",
        "Cows, sheep, pigs and hens live on the farm.",
        "We ran, jumped, climbed and laughed.",
        "The old coat was long, brown and torn.",
      ],
    ],
  ],
  [
    [
      "Put a comma after the opening words that tell when, where or how.",
      [
        "Last night, we heard an owl.",
        "At the end of the road, there is a pond.",
        "Without a sound, the fox crept away.",
        "After lunch, it started to rain.",
        "Very slowly, the door opened.",
        "In the dark wood, a light flickered.",
        "Early the next morning, they set off.",
        "With a loud roar, the engine started.",
        "Far below the waves, something moved.",
        "During the storm, our tent blew away.",
        "As quick as a flash, she caught the ball.",
        "Under the old bridge, a troll was snoring.",
      ],
    ],
  ],
  [
    [
      "Put a comma after a clause that opens the sentence.",
      [
        "Although it was late, nobody felt tired.",
        "If you hear the bell, leave the building.",
        "When the music stopped, everyone froze.",
        "Because the bus was late, we missed the start.",
        "While Dad was cooking, I laid the table.",
        "Unless we hurry, we will miss the train.",
      ],
    ],
    [
      "Put a comma before the name of the person you are talking to. “Let's eat, Grandma” is kinder than “Let's eat Grandma”!",
      [
        "Can you hear me, Sam?",
        "Your shoe is undone, Leo.",
        "Where are we going, Grandma?",
        "Dinner is ready, everyone.",
        "It is your turn, Maya.",
        "I am up here, Mr Patel!",
      ],
    ],
  ],
];

function commas(level: Level, random: Random): MadeQuestion {
  const [why, sentences] = pick(SENTENCES_WITH_COMMAS[level], random);
  const sentence = pick(sentences, random);
  const words = sentence.split(" ");
  const first = words.findIndex((word) => word.endsWith(","));
  const before = words.slice(0, first + 1).join(" ");
  const extras: Extras = {
    hint: "Which words belong together? The comma stands where one group ends.",
    ...taught({
      ...COMMAS,
      steps: [
        { say: "Find the words that belong together.", expr: before.slice(0, -1) },
        { say: why, value: sentence },
      ],
      visual: sentenceParts(sentence, [[before, "comma here"]], 0),
      exam: {
        archetype: "Put in the missing commas",
        trap: "Putting a comma wherever you would breathe.",
        check: "Read only the words between your commas. Do they belong together?",
        marks: 1,
        commandWord: "Insert",
        earns: ["Every comma in its place, and no extra one"],
      },
    }),
  };
  if (random() < 0.55) {
    const marked = words.map((word) => (word.endsWith(",") ? `*${word.slice(0, -1)}` : word));
    return clickWords(
      marked.filter((word) => word.startsWith("*")).length > 1
        ? "The commas are missing. Click every word that needs a comma after it."
        : "A comma is missing. Click the word that needs a comma after it.",
      marked.join(" "),
      extras,
    );
  }
  const bare = words.map((word) => word.replace(/,$/, ""));
  const shifted = bare.map((word, i) => (words[i - 1]?.endsWith(",") ? `${word},` : word));
  const extraAt = words.at(-2)?.endsWith(",") ? words.length - 3 : words.length - 2;
  return choice(
    "Which sentence has its commas in the right places?",
    sentence,
    [
      [bare.join(" "), `There is no comma at all. ${why}`],
      [shifted.join(" ").replace(/,$|,(?=[.?!]$)/, ""), `The comma comes a word too late. ${why}`],
      [
        words.map((word, i) => (i === extraAt ? `${word},` : word)).join(" "),
        `There is one comma too many. ${why}`,
      ],
    ],
    random,
    extras,
  );
}

/** The long form, the contraction, and how children write it. */
const CONTRACTED: Bank<readonly [long: string, short: string, slips: string]> = [
  [
    ["I am", "I'm", "Im/I'am"],
    ["it is", "it's", "its/its'"],
    ["is not", "isn't", "is'nt/isnt"],
    ["cannot", "can't", "ca'nt/cant"],
    ["did not", "didn't", "did'nt/didnt"],
    ["we are", "we're", "were/wer'e"],
    ["you are", "you're", "your/youre"],
    ["I will", "I'll", "Ill/Il'l"],
    ["she is", "she's", "shes/shes'"],
    ["do not", "don't", "do'nt/dont"],
    ["let us", "let's", "lets/lets'"],
    ["has not", "hasn't", "has'nt/hasnt"],
  ],
  [
    ["they are", "they're", "their/theyre"],
    ["could not", "couldn't", "could'nt/couldnt"],
    ["I have", "I've", "Ive/Iv'e"],
    ["we will", "we'll", "well/wel'l"],
    ["who is", "who's", "whose/whos"],
    ["that is", "that's", "thats/thats'"],
    ["would not", "wouldn't", "would'nt/wouldnt"],
    ["they have", "they've", "theyve/theyv'e"],
    ["he will", "he'll", "hel'l/he'l"],
    ["does not", "doesn't", "does'nt/doesnt"],
    ["where is", "where's", "wheres/wheres'"],
    ["she would", "she'd", "shed/sh'ed"],
  ],
  [
    ["will not", "won't", "willn't/wont"],
    ["shall not", "shan't", "shalln't/sha'nt"],
    ["should have", "should've", "should of/shouldve"],
    ["could have", "could've", "could of/couldve"],
    ["might have", "might've", "might of/mightve"],
    ["of the clock", "o'clock", "oclock/o,clock"],
    ["there is", "there's", "theirs/theres"],
    ["must not", "mustn't", "must'nt/mustnt"],
    ["were not", "weren't", "were'nt/werent"],
    ["who would", "who'd", "whod/wh'od"],
    ["you have", "you've", "youve/youv'e"],
    ["they would", "they'd", "theyd/the'yd"],
  ],
];

function contractionSlip(slip: string): string {
  if (slip.endsWith(" of")) return "It sounds like “of”, but the word is “have”.";
  if (slip.endsWith("lln't")) return "This one is odd: its letters change before “n't”.";
  return slip.includes("'")
    ? "The apostrophe is in the wrong place. Where were letters left out?"
    : "Letters were left out, so there must be an apostrophe to show where.";
}

function contractions(level: Level, random: Random): MadeQuestion {
  const items = shuffled(CONTRACTED[level], random);
  const [long, short, slips] = items[0] as (typeof items)[number];
  const extras: Extras = {
    hint: "Say it fast. Which letters disappear?",
    ...taught({
      ...CONTRACTIONS,
      steps: [
        { say: "Say it quickly and hear what is left out.", expr: long },
        { say: "Put the apostrophe in the gap that the letters leave.", value: short },
      ],
      visual: chain([long, short]),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `Which is the short form of “${long}”?`,
      short,
      slips.split("/").map((slip): Mistake => [slip, contractionSlip(slip)]),
      random,
      extras,
    );
  }
  if (form < 0.75) return typedWords(`Write the short form of “${long}”.`, short, extras);
  return pairUp(
    "Match each long form to its short form.",
    items.slice(0, 4).map(([left, right]) => [left, right]),
    random,
    extras,
  );
}

/** The owner and what is owned; a plural owner is marked by its level. */
const OWNERS: Bank<readonly [owner: string, thing: string]> = [
  [
    ["girl", "bike"],
    ["dog", "lead"],
    ["teacher", "mug"],
    ["baby", "blanket"],
    ["king", "crown"],
    ["spider", "web"],
    ["farmer", "tractor"],
    ["boy", "scarf"],
    ["robot", "helmet"],
    ["pirate", "map"],
    ["nurse", "watch"],
    ["tiger", "cubs"],
  ],
  [
    ["girls", "coats"],
    ["dogs", "baskets"],
    ["teachers", "car park"],
    ["babies", "bottles"],
    ["kings", "castles"],
    ["players", "boots"],
    ["farmers", "market"],
    ["boys", "tent"],
    ["birds", "nests"],
    ["pirates", "ship"],
    ["twins", "kites"],
    ["visitors", "entrance"],
  ],
  [
    ["children", "playground"],
    ["men", "choir"],
    ["women", "team"],
    ["people", "bags"],
    ["mice", "hole"],
    ["geese", "pond"],
    ["ladies", "hats"],
    ["wolves", "den"],
    ["sheep", "wool"],
    ["oxen", "cart"],
    ["grandchildren", "photos"],
    ["families", "cars"],
  ],
];

function possession(level: Level, random: Random): MadeQuestion {
  const [owner, thing] = pick(OWNERS[level], random);
  const isPlural = level > 0;
  const takesOnlyApostrophe = isPlural && owner.endsWith("s");
  const owning = takesOnlyApostrophe ? `${owner}'` : `${owner}'s`;
  const belongs = /s$/.test(thing) ? "belong" : "belongs";
  const why = takesOnlyApostrophe
    ? `There is more than one owner and “${owner}” ends in s, so add only an apostrophe.`
    : `The owner is “${owner}”, which does not end in a plural s, so add 's.`;
  const extras: Extras = {
    hint: "Write the owner first, all of it. Only then think about the apostrophe.",
    ...taught({
      ...POSSESSION,
      steps: [
        { say: "Who owns it?", value: `the ${owner}` },
        { say: why, value: `the ${owning} ${thing}`, ruleRef: "plural-endings" },
      ],
      visual: sentenceParts(`the ${owning} ${thing}`, [
        [owner, "owner"],
        [thing, "what is owned"],
      ]),
      exam: {
        archetype: "Place an apostrophe that shows who owns something",
        trap: "Putting an apostrophe into every word that ends in s.",
        check: "Cover the apostrophe and what follows it. What is left must be the owner.",
        marks: 1,
        commandWord: "Insert",
        earns: ["The apostrophe in exactly the right place"],
      },
    }),
  };
  const form = random();
  if (form < 0.4) {
    const singular = owner.replace(/ies$/, "y").replace(/ves$/, "f").replace(/s$/, "");
    return choice(
      `The ${thing} ${belongs} to the ${owner}. How do you write that?`,
      `the ${owning} ${thing}`,
      [
        takesOnlyApostrophe
          ? [`the ${singular}'s ${thing}`, `This means that there is only one ${singular}.`]
          : [`the ${owner}s' ${thing}`, why],
        [
          `the ${owner}${owner.endsWith("s") ? "" : "s"} ${thing}`,
          "Without an apostrophe nobody can see that something is owned.",
        ],
        [`the ${owner} ${thing}'s`, `The apostrophe belongs to the owner, not to “${thing}”.`],
      ],
      random,
      extras,
    );
  }
  if (form < 0.7) {
    return typedWords(
      `The ${thing} ${belongs} to the ${owner}.\nComplete it: the … ${thing}. Write the missing word.`,
      owning,
      extras,
    );
  }
  const place = pick(
    ["near the shops", "behind the trees", "between two rocks", "by the steps"],
    random,
  );
  return clickWords(
    "One apostrophe is missing. Click the word that needs it.",
    `We found the *${owning.replace("'", "")} ${thing} ${place}.`,
    extras,
  );
}

/** What is said, without its last mark, and who says it. A comma stands for a plain statement. */
const SPOKEN: Bank<readonly [words: string, mark: string, verb: string, who: string]> = [
  [
    ["Where are you", "?", "asked", "Mum"],
    ["Look at that whale", "!", "shouted", "Ravi"],
    ["Can I come too", "?", "asked", "Lily"],
    ["Stop that bus", "!", "yelled", "Grandpa"],
    ["Who ate my porridge", "?", "growled", "the bear"],
    ["Watch out", "!", "cried", "the guide"],
    ["Is it my turn", "?", "asked", "Noah"],
    ["We won the cup", "!", "cheered", "the team"],
    ["What is in the box", "?", "wondered", "Ana"],
    ["Run for it", "!", "screamed", "the mouse"],
  ],
  [
    ["I am hungry", ",", "said", "Tom"],
    ["The door was open", ",", "whispered", "Hana"],
    ["We should turn back", ",", "muttered", "the captain"],
    ["My tooth is wobbly", ",", "said", "Ivy"],
    ["It will soon be dark", ",", "warned", "the old man"],
    ["That is my umbrella", ",", "said", "Miss Cole"],
    ["Nobody lives here now", ",", "replied", "the boy"],
    ["You can share my lunch", ",", "said", "Kofi"],
    ["This soup needs salt", ",", "grumbled", "the cook"],
    ["The tide is coming in", ",", "called", "Dad"],
  ],
  [
    ["The bridge is down", ".", "said", "The guard"],
    ["Have you seen my key", "?", "asked", "Elena"],
    ["Nobody will ever know", ".", "whispered", "The thief"],
    ["Wait for me", "!", "called", "Samir"],
    ["There is a light in the tower", ".", "murmured", "Grace"],
    ["Why is the cat green", "?", "asked", "Aunt Rose"],
    ["Your train leaves at nine", ".", "explained", "The clerk"],
    ["Do not touch that lever", "!", "roared", "The inventor"],
    ["It was an accident", ".", "insisted", "Leo"],
    ["Who is next", "?", "asked", "The dentist"],
  ],
];

function speech(level: Level, random: Random): MadeQuestion {
  const [words, mark, verb, who] = pick(SPOKEN[level], random);
  const isSpeechFirst = level < 2;
  const right = isSpeechFirst
    ? `“${words}${mark}” ${verb} ${who}.`
    : `${who} ${verb}, “${words}${mark}”`;
  const extras: Extras = {
    hint: "Imagine a speech bubble. Which words, and which mark, would stand in it?",
    ...taught({
      ...SPEECH,
      steps: [
        { say: "Find the words that come out of the speaker's mouth.", value: words },
        {
          say: "Add the mark that ends them, and put inverted commas round it all.",
          value: `“${words}${mark}”`,
        },
        isSpeechFirst
          ? {
              say: "Go on with a small letter: the sentence is not over yet.",
              value: `${verb} ${who}.`,
            }
          : { say: "A comma stands before the speech begins.", value: `${who} ${verb},` },
      ],
      visual: sentenceParts(right, [
        [`${words}${mark}`, "spoken"],
        [`${isSpeechFirst ? `${verb} ${who}` : `${who} ${verb}`}`, "who says it"],
      ]),
    }),
  };
  if (random() < 0.3) {
    const spoken = words
      .split(" ")
      .map((word) => `*${word}`)
      .join(" ");
    return clickWords(
      "The inverted commas are missing. Click every word that is spoken.",
      isSpeechFirst ? `${spoken}${mark} ${verb} ${who}.` : `${who} ${verb}, ${spoken}${mark}`,
      extras,
    );
  }
  const slips: Mistake[] = isSpeechFirst
    ? [
        [
          `“${words}”${mark} ${verb} ${who}.`,
          "The mark that ends the speech goes inside the inverted commas.",
        ],
        [
          `“${words}${mark} ${verb} ${who}.”`,
          `Nobody says “${verb} ${who}” aloud, so it stays outside.`,
        ],
        mark === ","
          ? [
              `“${words}.” ${verb} ${who}.`,
              "The whole sentence is not over yet, so the speech ends with a comma.",
            ]
          : [`“${words}”, ${verb} ${who}.`, `The “${mark}” has gone, and the comma is outside.`],
      ]
    : [
        [`${who} ${verb} “${words}${mark}”`, "A comma is missing before the speech begins."],
        [
          `${who} ${verb}, “${words.charAt(0).toLowerCase()}${words.slice(1)}${mark}”`,
          "The first spoken word starts a sentence, so it needs a capital.",
        ],
        [`${who} ${verb}, “${words}”${mark}`, "The last mark belongs inside the inverted commas."],
      ];
  return choice("Which sentence is punctuated correctly?", right, slips, random, extras);
}

/** Sentences with extra information in the middle. */
const WITH_EXTRAS: Bank<readonly [before: string, extra: string, after: string]> = [
  [
    ["Mr Bell", "our new neighbour", "plays the tuba."],
    ["The blue whale", "the largest animal on Earth", "eats tiny shrimps."],
    ["Our cat", "a fluffy grey thing", "sleeps all day."],
    ["Mount Everest", "the highest mountain", "is in Asia."],
    ["My cousin", "a keen swimmer", "won two medals."],
    ["The museum", "closed on Mondays", "has a mummy."],
    ["Ottawa", "the capital of Canada", "is very cold in winter."],
    ["The cake", "a gift from Gran", "was gone by noon."],
  ],
  [
    ["Amelia", "who hates heights", "climbed the tower."],
    ["The old clock", "made in 1820", "still keeps perfect time."],
    ["My best friend", "a girl called Suki", "moved to Leeds."],
    ["The match", "due to start at three", "was called off."],
    ["Tomatoes", "which are really fruits", "grow well in pots."],
    ["The footbridge", "closed since May", "is open again."],
    ["Our dog", "usually so brave", "hid under the bed."],
    ["The soup", "thick and green", "tasted better than it looked."],
  ],
  [
    ["The inventor", "a quiet woman from Hull", "never became rich."],
    ["The final chapter", "by far the saddest", "made me cry."],
    ["The comet", "last seen in 1986", "will return in 2061."],
    ["Her answer", "to everyone's surprise", "was no."],
    ["Honey bees", "unlike wasps", "die after they sting a person."],
    ["The north tower", "the oldest part of the castle", "is said to be haunted."],
    ["His first painting", "sold for five pounds", "now hangs in a gallery."],
    ["The volcano", "silent for centuries", "began to smoke."],
  ],
];

const PAIRS_OF_MARKS: Bank<readonly [name: string, open: string, close: string]> = [
  [["brackets", " (", ") "]],
  [
    ["brackets", " (", ") "],
    ["commas", ", ", ", "],
  ],
  [
    ["dashes", " – ", " – "],
    ["commas", ", ", ", "],
    ["brackets", " (", ") "],
  ],
];

function parenthesis(level: Level, random: Random): MadeQuestion {
  const [before, extra, after] = pick(WITH_EXTRAS[level], random);
  const [name, open, close] = pick(PAIRS_OF_MARKS[level], random);
  const right = `${before}${open}${extra}${close}${after}`;
  const extras: Extras = {
    hint: "Which words could you take out and still have a whole sentence?",
    ...taught({
      ...PARENTHESIS,
      steps: [
        {
          say: "Read the sentence without the extra words. It must still work.",
          expr: `${before} ${after}`,
        },
        { say: `Put one of the ${name} before the extra words and one after them.`, value: right },
      ],
      visual: sentenceParts(right, [[extra, "extra information"]], 0),
    }),
  };
  if (random() < 0.35) {
    const [start, ...rest] = after.replace(/\.$/, "").split(" ");
    return choice(
      `${before} ${extra} ${after}\nWhich words are extra information and belong between ${name}?`,
      extra,
      [
        [
          `${before} ${extra}`,
          `Without these words nothing is left to do the action. Keep “${before}”.`,
        ],
        [`${extra} ${start}`, `The sentence needs “${start}”.`],
        [
          [start, ...rest].join(" "),
          "Without these words the sentence stops before it says anything.",
        ],
      ],
      random,
      extras,
    );
  }
  const [firstOfAfter, ...restOfAfter] = after.split(" ");
  return choice(
    `Which sentence uses ${name} correctly?`,
    right,
    [
      [
        `${before}${open}${extra} ${after}`,
        "These marks come in pairs, and the second one is missing.",
      ],
      [
        `${before} ${extra}${close}${after}`,
        "These marks come in pairs, and the first one is missing.",
      ],
      [
        `${before}${open}${extra} ${firstOfAfter}${close}${restOfAfter.join(" ")}`,
        `Take the extra words out: “${before} ${restOfAfter.join(" ")}” is no longer a sentence.`,
      ],
    ],
    random,
    extras,
  );
}

const JOINING_MARKS = {
  ":": "A colon comes after a whole sentence and introduces a list or an explanation.",
  ";": "A semi-colon joins two whole sentences that belong together.",
  ",": "A comma is too weak to join two whole sentences or to announce what follows.",
} as const;

const JOINED_BY_MARKS: Bank<readonly [first: string, mark: ":" | ";", second: string]> = [
  [
    ["You will need three things", ":", "a pen, some glue and an old sock."],
    ["There are four seasons", ":", "spring, summer, autumn and winter."],
    ["Only one thing was missing", ":", "the key."],
    ["I have two hobbies", ":", "chess and climbing."],
    ["She packed the essentials", ":", "a map, water and chocolate."],
    ["My sister loves cats", ";", "my brother prefers dogs."],
    ["The sun set", ";", "the stars came out."],
    ["Some people like tea", ";", "others drink coffee."],
    ["Monday was sunny", ";", "Tuesday was wet."],
    ["The front door was locked", ";", "the back door was open."],
  ],
  [
    ["He had one great fear", ":", "spiders."],
    ["The reason was simple", ":", "nobody had told him."],
    ["Three teams reached the final", ":", "Leeds, Bath and York."],
    ["At last she saw what it was", ":", "a baby owl."],
    ["I know why the plant died", ":", "it had no water."],
    ["The old road is slow", ";", "the new one is dangerous."],
    ["He writes the words", ";", "she writes the music."],
    ["The film was long", ";", "the book was even longer."],
    ["Ben plays the drums", ";", "Asha plays the harp."],
    ["The days grow shorter", ";", "the nights grow colder."],
  ],
  [
    ["The message was clear", ":", "they were not welcome."],
    ["The house had everything he wanted", ":", "silence, space and a view of the sea."],
    ["She made her decision", ":", "she would go alone."],
    ["There was only one explanation", ":", "the map was upside down."],
    ["The walls are thick", ";", "the windows are small."],
    ["To ask is easy", ";", "to wait is hard."],
    ["The experiment failed twice", ";", "however, the third attempt worked."],
    ["Some inherit talent", ";", "most of us have to work for it."],
    ["The tide had turned", ";", "therefore, the boats could not leave."],
    ["Summer brings the crowds", ";", "winter brings the storms."],
  ],
];

function colonsSemicolons(level: Level, random: Random): MadeQuestion {
  const [first, mark, second] = pick(JOINED_BY_MARKS[level], random);
  const name = mark === ":" ? "colon" : "semi-colon";
  const extras: Extras = {
    hint: "Does the second part explain or list what the first part promised? Or are they two equal partners?",
    ...taught({
      ...COLONS,
      steps: [
        {
          say: "Check that the first part is a whole sentence.",
          expr: first,
          ruleRef: "whole-sentence",
        },
        {
          say:
            mark === ":"
              ? "The second part gives what the first part promised."
              : "The second part is a whole sentence too, and just as important.",
          value: name,
        },
      ],
      visual: sentenceParts(`${first}${mark} ${second}`, [
        [first, "whole sentence"],
        [second, mark === ":" ? "what was promised" : "whole sentence"],
      ]),
      exam: {
        archetype: "Choose between a colon, a semi-colon and a comma",
        trap: "Joining two whole sentences with a comma.",
        check: "Read each side alone. Two whole, equal sentences take a semi-colon.",
        marks: 1,
        commandWord: "Tick",
        earns: ["The one mark that shows how the parts belong together"],
      },
    }),
  };
  if (random() < 0.7) {
    return choice(
      `${first} ▢ ${second}\nWhich mark belongs in the box?`,
      `${name} ${mark}`,
      [
        mark === ":" ? ["semi-colon ;", JOINING_MARKS[";"]] : ["colon :", JOINING_MARKS[":"]],
        ["comma ,", JOINING_MARKS[","]],
      ],
      random,
      extras,
    );
  }
  const bins = { ":": "colon", ";": "semi-colon" } as const;
  const items = (Object.keys(bins) as (keyof typeof bins)[]).flatMap((bin) =>
    some(
      JOINED_BY_MARKS[level].filter((line) => line[1] === bin),
      2,
      random,
    ).map(([one, , two]): [string, string] => [`${one} ▢ ${two}`, bins[bin]]),
  );
  return sortInto("Which mark belongs in each box?", Object.values(bins), items, random, extras);
}

export const punctuationStrand: Strand = {
  strand: "Punctuation",
  standard: "National curriculum in England: punctuation",
  topics: [
    {
      id: "marking-sentences",
      title: "Marking sentences",
      year: 1,
      emoji: "🔴",
      intro:
        "Capitals and end marks show readers where to start, where to stop and which voice to use.",
      skills: [
        {
          id: "punctuation-capitals",
          label: "Capital letters and full stops",
          year: 1,
          emoji: "🔠",
          standardCode: "Key Stage 1 punctuation · G5.1",
          make: capitals,
        },
        {
          id: "punctuation-end-marks",
          label: "Full stop, question mark or exclamation mark?",
          year: 2,
          emoji: "❓",
          standardCode: "Key Stage 1 punctuation · G5.3",
          needs: ["punctuation-capitals"],
          make: endMarks,
        },
      ],
    },
    {
      id: "commas-and-apostrophes",
      title: "Commas and apostrophes",
      year: 3,
      emoji: "🪝",
      intro:
        "These two little hooks look alike, but one groups words and the other sits up high between letters.",
      skills: [
        {
          id: "punctuation-contractions",
          label: "Apostrophes for missing letters",
          year: 2,
          emoji: "✂️",
          standardCode: "Key Stage 1 punctuation · G5.8",
          make: contractions,
        },
        {
          id: "punctuation-commas",
          label: "Commas",
          year: 3,
          emoji: "🐾",
          standardCode: "Key Stage 2 punctuation · G5.5",
          needs: ["punctuation-end-marks"],
          make: commas,
        },
        {
          id: "punctuation-possession",
          label: "Apostrophes for owners",
          year: 4,
          emoji: "👑",
          standardCode: "Key Stage 2 punctuation · G5.8",
          needs: ["punctuation-contractions", "spelling-plurals"],
          make: possession,
        },
      ],
    },
    {
      id: "marks-for-writers",
      title: "Marks for writers",
      year: 5,
      emoji: "🖋️",
      intro:
        "With these marks you can let people speak, slip in a secret and join ideas in a new way.",
      skills: [
        {
          id: "punctuation-speech",
          label: "Inverted commas for speech",
          year: 4,
          emoji: "💬",
          standardCode: "Key Stage 2 punctuation · G5.7",
          needs: ["punctuation-commas"],
          make: speech,
        },
        {
          id: "punctuation-parenthesis",
          label: "Brackets, dashes and commas in pairs",
          year: 5,
          emoji: "🤲",
          standardCode: "Key Stage 2 punctuation · G5.9",
          needs: ["punctuation-commas"],
          make: parenthesis,
        },
        {
          id: "punctuation-colons",
          label: "Colons and semi-colons",
          year: 6,
          emoji: "⚖️",
          standardCode: "Key Stage 2 punctuation · G5.10",
          needs: ["grammar-conjunctions", "punctuation-commas"],
          make: colonsSemicolons,
        },
      ],
    },
  ],
};
