import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  type Bank,
  chain,
  type Extras,
  inOrder,
  namedWords,
  pairUp,
  type Rule,
  some,
  sortInto,
  tickAll,
} from "./forms.ts";

const OPPOSITES: Rule = {
  ruleId: "antonyms",
  rule: "An antonym is a word that means the opposite of another word.",
  concept: "Opposites are about the same thing, such as heat, but they stand at its two ends.",
};

const SYNONYMS: Rule = {
  ruleId: "synonyms",
  rule: "A synonym is a word that means the same, or nearly the same, as another word.",
  concept: "No two words are quite the same, so the one you choose changes the picture a little.",
};

const SHADES: Rule = {
  ruleId: "shades-of-meaning",
  rule: "Words for the same idea can be weak or strong, so you can put them in order of strength.",
  concept: "A strong word paints the picture alone; a weak one needs “very” to help it.",
};

const ALPHABET: Rule = {
  ruleId: "alphabetical-order",
  rule: "Order words by their first letter. When letters are the same, look at the next letter.",
  concept:
    "Dictionaries, lists and shelves all use this order, so you can find one word in thousands.",
};

const IDIOMS: Rule = {
  ruleId: "idioms",
  rule: "An idiom is a saying whose meaning is different from the meaning of its words.",
  concept:
    "People who share a language share its little jokes. You learn an idiom whole, like a new word.",
};

const ROOTS: Rule = {
  ruleId: "word-roots",
  rule: "A root is a part of a word, often from Latin or Greek, that carries its main meaning.",
  concept: "One root lives in many words, so it helps you to guess words you have never seen.",
};

const REGISTER: Rule = {
  ruleId: "formal-informal",
  rule: "Formal words suit people you do not know well. Informal words suit friends.",
  concept: "Readers hear a voice in your words, and they expect it to fit the occasion.",
};

const CONNOTATION: Rule = {
  ruleId: "connotation",
  rule: "A connotation is the feeling that a word brings with it, on top of its meaning.",
  concept: "Two words can name the same thing, yet one praises and the other blames.",
};

/** A word, its opposite, a word that means nearly the same, and one that only goes with it. */
const OPPOSITE_WORDS: Bank<readonly [string, string, string, string]> = [
  [
    ["hot", "cold", "warm", "sun"],
    ["big", "small", "huge", "elephant"],
    ["happy", "sad", "glad", "smile"],
    ["fast", "slow", "quick", "run"],
    ["wet", "dry", "damp", "rain"],
    ["up", "down", "above", "stairs"],
    ["open", "shut", "wide", "door"],
    ["day", "night", "morning", "clock"],
    ["full", "empty", "packed", "cup"],
    ["old", "new", "ancient", "grandad"],
    ["loud", "quiet", "noisy", "drum"],
    ["long", "short", "tall", "snake"],
  ],
  [
    ["begin", "end", "start", "race"],
    ["clean", "dirty", "spotless", "soap"],
    ["rough", "smooth", "bumpy", "bark"],
    ["brave", "cowardly", "bold", "knight"],
    ["noisy", "silent", "loud", "crowd"],
    ["wide", "narrow", "broad", "river"],
    ["sweet", "sour", "sugary", "honey"],
    ["strong", "weak", "powerful", "muscle"],
    ["arrive", "leave", "come", "station"],
    ["kind", "cruel", "gentle", "friend"],
    ["asleep", "awake", "dozing", "bed"],
    ["remember", "forget", "recall", "brain"],
  ],
  [
    ["generous", "selfish", "giving", "present"],
    ["ancient", "modern", "aged", "museum"],
    ["permanent", "temporary", "lasting", "marker"],
    ["expand", "shrink", "grow", "balloon"],
    ["victory", "defeat", "triumph", "trophy"],
    ["shallow", "deep", "low", "paddle"],
    ["humble", "boastful", "modest", "bow"],
    ["scarce", "plentiful", "rare", "treasure"],
    ["admit", "deny", "confess", "mistake"],
    ["rigid", "flexible", "stiff", "ruler"],
    ["praise", "criticise", "compliment", "teacher"],
    ["drowsy", "alert", "sleepy", "pillow"],
  ],
];

function opposites(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(OPPOSITE_WORDS[level], random);
  const [word, opposite, same, related] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: `When would you say “${word}”? What would you say if it were the other way round?`,
    ...taught({
      ...OPPOSITES,
      steps: [
        { say: `Think of a moment when you would say “${word}”.` },
        { say: "Now turn it round completely.", value: opposite },
      ],
      visual: { kind: "cycle", params: { stages: [word, opposite] } },
    }),
  };
  if (random() < 0.7) {
    return choice(
      `What is the opposite of “${word}”?`,
      opposite,
      [
        [same, `“${same}” is close in meaning to “${word}”. Look for the other end.`],
        [related, `“${related}” makes you think of “${word}”, but it is not its opposite.`],
      ],
      random,
      extras,
    );
  }
  return pairUp(
    "Match each word to its opposite.",
    rows.slice(0, 4).map(([left, right]) => [left, right]),
    random,
    { ...extras, hint: "Start with the pair you are sure about." },
  );
}

/** A sentence with the word, two synonyms that fit, its opposite, and a word that only looks near. */
const SYNONYM_WORDS: Bank<
  readonly [sentence: string, synonyms: string, opposite: string, near: string]
> = [
  [
    ["The giant was {big}.", "large huge", "small", "bag"],
    ["I was {glad} to see her.", "happy pleased", "sad", "late"],
    ["The {little} mouse hid.", "small tiny", "large", "light"],
    ["We {shouted} for help.", "yelled called", "whispered", "looked"],
    ["The {quick} fox ran off.", "fast speedy", "slow", "quiet"],
    ["The {angry} bull snorted.", "cross furious", "calm", "hungry"],
    ["The water was {cold}.", "chilly freezing", "hot", "clean"],
    ["What a {pretty} garden!", "beautiful lovely", "ugly", "private"],
    ["The film was {scary}.", "frightening spooky", "funny", "long"],
    ["She is a {clever} girl.", "bright smart", "foolish", "clean"],
    ["The {brave} boy dived in.", "bold fearless", "timid", "brown"],
    ["I {like} this song.", "enjoy love", "hate", "know"],
  ],
  [
    ["She {noticed} a tiny door.", "spotted saw", "missed", "needed"],
    ["The old man was {weary}.", "tired exhausted", "lively", "worried"],
    ["They {built} a tall tower.", "made constructed", "destroyed", "bought"],
    ["It was a {terrible} mistake.", "dreadful awful", "wonderful", "terrific"],
    ["The {entire} class laughed.", "whole complete", "half", "noisy"],
    ["He gave a {brief} answer.", "short quick", "lengthy", "brave"],
    ["We {hurried} to the station.", "rushed dashed", "strolled", "hurt"],
    ["The soup was {delicious}.", "tasty scrumptious", "disgusting", "delicate"],
    ["The path was {dangerous}.", "unsafe risky", "safe", "distant"],
    ["Her answer was {correct}.", "right accurate", "wrong", "polite"],
    ["The children were {excited}.", "thrilled eager", "bored", "exhausted"],
    ["Her desk is always {tidy}.", "neat orderly", "messy", "tiny"],
  ],
  [
    ["Her reply was {courteous}.", "polite respectful", "rude", "courageous"],
    ["The guard was {vigilant}.", "watchful alert", "careless", "violent"],
    ["He was {reluctant} to jump.", "unwilling hesitant", "eager", "relaxed"],
    ["The {abundant} harvest fed the village.", "plentiful ample", "scanty", "absent"],
    ["The judge was {impartial}.", "fair unbiased", "prejudiced", "impatient"],
    ["She {concealed} the letter.", "hid covered", "revealed", "cancelled"],
    ["It was a {tedious} journey.", "boring dull", "fascinating", "tidy"],
    ["He gave a {candid} answer.", "honest frank", "dishonest", "cautious"],
    ["The plan was {feasible}.", "possible workable", "impossible", "feeble"],
    ["The {frail} old dog lay down.", "weak feeble", "strong", "fearful"],
    ["Her {peculiar} hat made us stare.", "odd strange", "ordinary", "particular"],
    ["The {jubilant} fans ran on to the pitch.", "joyful overjoyed", "miserable", "juvenile"],
  ],
];

/** A new word may need "an" where the old one had "a". */
function withRightArticle(sentence: string): string {
  return sentence.replace(/\ba (?=[aeiou]|honest)/g, "an ");
}

function synonyms(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(SYNONYM_WORDS[level], random);
  const [line, list, opposite, near] = rows[0] as (typeof rows)[number];
  const [start, word, end] = line.split(/[{}]/) as [string, string, string];
  const sentence = start + word + end;
  const right = list.split(" ");
  const synonym = pick(right, random);
  const extras: Extras = {
    hint: `Take “${word}” out and try each word in its place. When does the meaning stay the same?`,
    ...taught({
      ...SYNONYMS,
      steps: [
        { say: `What does “${word}” mean in this sentence?`, expr: sentence },
        {
          say: "Swap it for another word and keep the meaning.",
          value: withRightArticle(start + synonym + end),
        },
      ],
      visual: namedWords(sentence, [[word, synonym]]),
      exam: {
        archetype: "Find a word closest in meaning",
        trap: "Choosing a word that looks like the first one, or its opposite.",
        check: "Read the sentence with your word in it. Has the meaning changed?",
        marks: 1,
        commandWord: "Find",
        earns: ["A word that could take the place of the first one"],
      },
    }),
  };
  const form = random();
  if (form < 0.5) {
    return choice(
      `${sentence}\nWhich word means nearly the same as “${word}”?`,
      synonym,
      [
        [opposite, `“${opposite}” is the opposite of “${word}”.`],
        [near, `“${near}” changes the meaning. Try it in the sentence.`],
      ],
      random,
      extras,
    );
  }
  if (form < 0.8) {
    return tickAll(
      `${sentence}\nTick the two words that could take the place of “${word}”.`,
      right,
      [opposite, near],
      random,
      extras,
    );
  }
  return pairUp(
    "Match the words that mean nearly the same.",
    rows
      .slice(0, 4)
      .map(([other, others]) => [other.split(/[{}]/)[1] as string, others.split(" ")[0] as string]),
    random,
    extras,
  );
}

/** Scales from one end to the other; any part of a scale is in order too. */
const SCALES: Bank<readonly [about: string, words: string]> = [
  [
    ["coldest to hottest", "freezing cool warm boiling"],
    ["smallest to biggest", "tiny small large gigantic"],
    ["quietest to loudest", "whisper talk shout roar"],
    ["slowest to fastest", "crawl walk jog sprint"],
    ["least often to most often", "never sometimes often always"],
    ["worst to best", "awful poor good superb"],
    ["driest to wettest", "dry damp wet soaking"],
    ["darkest to brightest", "dark dim bright dazzling"],
  ],
  [
    ["calmest to angriest", "calm annoyed angry furious"],
    ["saddest to happiest", "miserable sad cheerful overjoyed"],
    ["least hungry to hungriest", "full peckish hungry starving"],
    ["least liking to most liking", "detest dislike like adore"],
    ["weakest to strongest", "breeze gale storm hurricane"],
    ["least likely to most likely", "impossible unlikely likely certain"],
    ["emptiest to fullest", "empty half-full full overflowing"],
    ["least often to most often", "never rarely often always"],
  ],
  [
    ["calmest to most frightened", "calm uneasy afraid terrified"],
    ["gentlest to roughest", "nudge push shove hurl"],
    ["politest to bossiest", "hint suggest urge order"],
    ["poorest to richest", "penniless poor comfortable wealthy"],
    ["coldest to hottest", "icy chilly tepid scalding"],
    ["least surprised to most surprised", "unmoved surprised amazed dumbfounded"],
    ["least damaged to most damaged", "intact scratched broken shattered"],
    ["least clever to most clever", "foolish average bright brilliant"],
  ],
];

function shadesOfMeaning(level: Level, random: Random): MadeQuestion {
  const [about, list] = pick(SCALES[level], random);
  const words = list.split(" ");
  const [lowest, highest] = about.split(" to ") as [string, string];
  const count = level === 0 || random() < 0.5 ? 3 : 4;
  const shown = some([0, 1, 2, 3], count, random)
    .sort()
    .map((i) => words[i] as string);
  return inOrder(
    `Put the words in order, from ${about}.`,
    shown,
    random,
    {
      hint: "Find the two ends first. Then fit in what is left.",
      ...taught({
        ...SHADES,
        steps: [
          { say: "Find the word for each end.", expr: `${shown[0]} … ${shown.at(-1)}` },
          { say: "Compare the others two at a time.", value: shown.join(", ") },
        ],
        visual: chain(shown),
      }),
    },
    [lowest, highest],
  );
}

/** Words that share their first letters: none at the easy level, then one, then two or three. */
const WORDS_TO_SORT: Bank<string> = [
  [
    "apple bear cake door egg fish goat hat ice jam kite lemon moon nest orange pen queen rain sun tent van web yellow zoo",
    "ant bike cow drum elbow fox gate hill ink jelly king leaf mouse nut owl pond rabbit snail tiger umbrella whale",
  ],
  [
    "bag bell bird boat brick bus",
    "cake cement city clock coat cup",
    "face feather fish flag fork fur",
    "hair hen hill horse hut",
    "map melon milk moon mud",
    "paint pencil pig plum pond puddle",
    "sand seal ship skate snow sun",
    "table tent tiger toast tree tunnel",
  ],
  [
    "brain bread brick broom brush",
    "chalk cheese chin chop chunk",
    "plane plenty plimsoll plough plum",
    "scale scene school scream scuttle",
    "strand stream string strong struggle",
    "thank then thin thorn thunder",
    "transfer treasure trial trophy trumpet",
    "marble march margin market maroon",
  ],
];

function alphabeticalOrder(level: Level, random: Random): MadeQuestion {
  const pool = pick(WORDS_TO_SORT[level], random).split(" ");
  const words = some(pool, 4, random).sort();
  const [first, second, third] = words as [string, string, string, string];
  const same = [...first].findIndex((letter, i) => letter !== second.charAt(i));
  const extras: Extras = {
    hint: same === 0 ? "Sing the alphabet." : "Skip the letters that are the same in every word.",
    ...taught({
      ...ALPHABET,
      steps: [
        {
          say:
            same === 0
              ? "Look at the first letter of each word."
              : "The words start alike, so look at the first letter that is different.",
          expr: words.map((word) => word.charAt(same)).join(", "),
        },
        { say: "Put those letters in the order of the alphabet.", value: words.join(", ") },
      ],
      visual: chain(words),
    }),
  };
  const outside = pool.filter((word) => word < first || word > third);
  if (outside.length < 2 || random() < 0.6) {
    return inOrder("Put the words in alphabetical order.", words, random, extras, ["A", "Z"]);
  }
  return choice(
    `In a dictionary, which of these words comes between “${first}” and “${third}”?`,
    second,
    outside.map(
      (word): Mistake => [
        word,
        word < first ? `“${word}” comes before “${first}”.` : `“${word}” comes after “${third}”.`,
      ],
    ),
    random,
    extras,
  );
}

/** What people say, what they mean, what the words seem to say, and another wrong guess. */
const SAYINGS: Bank<readonly [saying: string, meaning: string, literal: string, guess: string]> = [
  [
    [
      "It is raining cats and dogs.",
      "It is raining very hard.",
      "Animals are falling from the sky.",
      "The rain has stopped.",
    ],
    ["Hold your horses!", "Wait a moment!", "Keep your animals still!", "Hurry up!"],
    ["I am all ears.", "I am listening carefully.", "My ears are huge.", "I cannot hear you."],
    [
      "That test was a piece of cake.",
      "The test was very easy.",
      "The test was about baking.",
      "The test was very short.",
    ],
    [
      "He has a sweet tooth.",
      "He loves sugary food.",
      "One of his teeth is made of sugar.",
      "He has toothache.",
    ],
    [
      "I feel under the weather.",
      "I feel a bit ill.",
      "I am standing in the rain.",
      "I feel cheerful.",
    ],
    [
      "She let the cat out of the bag.",
      "She told a secret.",
      "She set a pet free.",
      "She told a lie.",
    ],
    ["Break a leg!", "Good luck!", "Hurt yourself!", "Slow down!"],
    ["My lips are sealed.", "I will not tell anyone.", "My mouth is stuck.", "I am not hungry."],
    [
      "Dad is pulling your leg.",
      "Dad is joking with you.",
      "Dad is holding your foot.",
      "Dad is angry with you.",
    ],
  ],
  [
    [
      "That coat cost an arm and a leg.",
      "The coat was very expensive.",
      "The coat has no sleeves.",
      "The coat was very hard to find in the right size.",
    ],
    [
      "You hit the nail on the head.",
      "You said exactly the right thing.",
      "You are good with a hammer.",
      "You gave yourself a headache.",
    ],
    [
      "We are all in the same boat.",
      "We all have the same problem.",
      "We are sailing together.",
      "We have all been good friends for years.",
    ],
    [
      "He got cold feet.",
      "He became too nervous to do it.",
      "He needed warmer socks.",
      "He arrived much too late to do it.",
    ],
    [
      "She was over the moon.",
      "She was delighted.",
      "She was flying in space.",
      "She was very tired.",
    ],
    [
      "He has turned over a new leaf.",
      "He has started to behave better.",
      "He has been gardening.",
      "He has begun to read another good book.",
    ],
    [
      "That name rings a bell.",
      "The name sounds familiar.",
      "The name makes a noise.",
      "The name is very loud.",
    ],
    [
      "We see him once in a blue moon.",
      "We hardly ever see him.",
      "We see him when the moon is blue.",
      "We see him every month.",
    ],
    [
      "It was just the tip of the iceberg.",
      "It was a small part of a bigger problem.",
      "It was the very top of a high, frozen mountain.",
      "It was the best part of all.",
    ],
    [
      "You must bite the bullet.",
      "You must do something hard without complaining.",
      "You must chew some metal.",
      "You must argue until the other side gives up.",
    ],
  ],
  [
    [
      "Don't count your chickens before they hatch.",
      "Do not rely on something that has not happened yet.",
      "Only count birds, never eggs.",
      "Always finish one job before you start on the next one.",
    ],
    [
      "A stitch in time saves nine.",
      "Mend a small problem before it grows.",
      "Sewing is quicker with a clock.",
      "Save some of your money every week.",
    ],
    [
      "Actions speak louder than words.",
      "What you do matters more than what you say.",
      "Moving about is noisy.",
      "It is rude to speak loudly when others are busy.",
    ],
    [
      "Every cloud has a silver lining.",
      "There is something good in every bad event.",
      "Clouds are full of light when you look inside them.",
      "Bad luck is always followed by worse.",
    ],
    [
      "Too many cooks spoil the broth.",
      "A job goes wrong when too many people run it.",
      "Soup only tastes good when you make it all alone.",
      "People who are in a hurry make bad food.",
    ],
    [
      "Don't judge a book by its cover.",
      "Looks do not tell you what something is really like.",
      "Books with plain covers are the best.",
      "Read the whole book before you talk about it.",
    ],
    [
      "The early bird catches the worm.",
      "People who start early get the best chances.",
      "Worms come out at dawn.",
      "It is cruel to wake people up early in the morning.",
    ],
    [
      "Rome wasn't built in a day.",
      "Great things take time.",
      "Builders should work at night.",
      "Old cities are very hard to repair.",
    ],
    [
      "Don't put all your eggs in one basket.",
      "Do not risk everything on one plan.",
      "Carry eggs in several baskets.",
      "Never carry more than you can hold.",
    ],
    [
      "When in Rome, do as the Romans do.",
      "Follow the customs of the place you are in.",
      "Speak Latin when you visit Italy.",
      "Always do what older people tell you to do.",
    ],
  ],
];

function idioms(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(SAYINGS[level], random);
  const [saying, meaning, literal, guess] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "When would somebody say this? Picture the moment, not the words.",
    ...taught({
      ...IDIOMS,
      steps: [
        {
          say: "Picture what the words say. It makes no sense, or it is not the point.",
          expr: literal,
        },
        {
          say: "Think of a moment when people say it. What do they want to tell you?",
          value: meaning,
        },
      ],
    }),
  };
  const form = random();
  if (level < 2 && form < 0.35) {
    return choice(
      `What could you say instead of “${meaning}”?`,
      saying,
      rows.slice(1, 4).map(([other, means]) => [other, `This means: ${means}`]),
      random,
      { ...extras, hint: "Which of these sayings have you heard? When do people say them?" },
    );
  }
  if (level < 2 || form < 0.6) {
    return choice(
      `“${saying}”\nWhat does this mean?`,
      meaning,
      [
        [literal, "That is what the words seem to say. An idiom has a meaning of its own."],
        [guess, "Not quite. Think of a moment when people say it."],
      ],
      random,
      extras,
    );
  }
  return pairUp(
    "Match each saying to its meaning.",
    rows.slice(0, 3).map(([left, right]) => [left, right]),
    random,
    extras,
  );
}

/** A root, its meaning, and words that are built on it. */
const WORD_ROOTS: Bank<readonly [root: string, meaning: string, words: string]> = [
  [
    ["tele", "far", "telephone telescope television"],
    ["aqua", "water", "aquarium aquatic aquamarine"],
    ["port", "carry", "transport portable export"],
    ["micro", "very small", "microchip microscope microsecond"],
    ["bi", "two", "bicycle biplane bilingual"],
    ["tri", "three", "triangle tricycle triathlon"],
    ["vis", "see", "visible vision invisible"],
    ["aud", "hear", "audience audio audible"],
    ["auto", "self", "autograph automatic autobiography"],
    ["photo", "light", "photograph photocopy photosynthesis"],
  ],
  [
    ["struct", "build", "construct structure instructor"],
    ["rupt", "break", "interrupt erupt rupture"],
    ["dict", "say", "predict dictate contradict"],
    ["spect", "look", "inspect spectator spectacles"],
    ["scribe", "write", "describe inscribe subscribe"],
    ["therm", "heat", "thermometer thermal thermostat"],
    ["hydr", "water", "hydrate hydrant dehydrated"],
    ["ped", "foot", "pedal pedestrian centipede"],
    ["manu", "hand", "manual manuscript manufacture"],
    ["geo", "earth", "geography geology geologist"],
  ],
  [
    ["bene", "good", "benefit benevolent benefactor"],
    ["mal", "bad", "malfunction malice malnourished"],
    ["chron", "time", "chronological synchronise chronicle"],
    ["cred", "believe", "credible incredible discredit"],
    ["magn", "great", "magnify magnificent magnitude"],
    ["path", "feeling", "sympathy empathy sympathetic"],
    ["voc", "voice or call", "vocal vocation advocate"],
    ["terr", "land", "territory terrain terrestrial"],
    ["mort", "death", "mortal immortal mortality"],
    ["flex", "bend", "flexible reflex inflexible"],
  ],
];

function wordRoots(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(WORD_ROOTS[level], random);
  const [chosen, ...others] = rows as [(typeof rows)[number], ...typeof rows];
  const [root, meaning, list] = chosen;
  const words = list.split(" ");
  const extras: Extras = {
    hint: "Think of one word you know with this part in it. What has it to do with the others?",
    ...taught({
      ...ROOTS,
      steps: [
        { say: `Find the part that these words share: ${words.join(", ")}.`, value: root },
        { say: "Ask what all these words have in common.", value: meaning },
      ],
      visual: {
        kind: "text-parts",
        params: { text: words[0], spans: [root], roles: [meaning] },
        highlight: 0,
      },
    }),
  };
  const form = random();
  if (form < 0.5) {
    return choice(
      `${words.join(", ")}\nWhat does “${root}” mean in these words?`,
      meaning,
      others
        .slice(0, 3)
        .map(([otherRoot, other, otherWords]) => [
          other,
          `That is “${otherRoot}”, as in “${otherWords.split(" ")[0]}”.`,
        ]),
      random,
      extras,
    );
  }
  if (form < 0.75) {
    return tickAll(
      `Tick the two words with a part that means “${meaning}”.`,
      words.slice(0, 2),
      others.slice(0, 2).map(([, , otherWords]) => otherWords.split(" ")[0] as string),
      random,
      { ...extras, hint: "Which words share a part that you know?" },
    );
  }
  return pairUp(
    "Match each root to its meaning.",
    rows.slice(0, 4).map(([left, right]) => [left, right]),
    random,
    extras,
  );
}

/** Informal words, their formal partners, and a sentence from a formal letter. */
const FORMAL_WORDS: readonly (readonly [informal: string, formal: string, sentence: string])[] = [
  ["ask for", "request", "I am writing to ___ a refund."],
  ["buy", "purchase", "Visitors may ___ tickets at the desk."],
  ["help", "assist", "Our staff will gladly ___ you."],
  ["sort out", "resolve", "We hope to ___ the problem soon."],
  ["start", "commence", "The concert will ___ at seven o'clock."],
  ["tell", "inform", "We regret to ___ you that the pool is closed."],
  ["find out", "discover", "We were surprised to ___ that the lift was broken."],
  ["say sorry", "apologise", "I wish to ___ for the delay."],
  ["go up", "increase", "Prices will ___ in April."],
  ["put up with", "tolerate", "We cannot ___ such noise."],
  ["look into", "investigate", "Please ___ this matter at once."],
  ["get", "receive", "You will ___ a reply within a week."],
  ["kids", "children", "All ___ must be accompanied by an adult."],
  ["get rid of", "remove", "Please ___ all litter from the beach."],
];

/** What someone does, and the words of a friend and of a critic for it. */
const LOADED_WORDS: readonly (readonly [does: string, kind: string, unkind: string])[] = [
  ["asks many questions", "curious", "nosy"],
  ["is careful with money", "thrifty", "stingy"],
  ["is sure of their skills", "confident", "arrogant"],
  ["does not give up", "determined", "stubborn"],
  ["takes things easy", "relaxed", "lazy"],
  ["says exactly what they think", "honest", "tactless"],
  ["keeps everything tidy", "neat", "fussy"],
  ["loves games and jokes", "playful", "childish"],
  ["takes risks", "daring", "reckless"],
  ["thinks before acting", "careful", "timid"],
  ["spends a lot on presents", "generous", "wasteful"],
  ["talks a lot", "sociable", "long-winded"],
];

function formalWords(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(FORMAL_WORDS, random);
  const [informal, formal, sentence] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "Imagine the word on a notice from the council. Then imagine it in a text to a friend.",
    ...taught({
      ...REGISTER,
      steps: [
        { say: "Who is going to read it? Somebody you do not know needs a formal word." },
        { say: `“${informal}” is what you would say to a friend.`, value: formal },
      ],
      visual: chain([informal, formal]),
    }),
  };
  if (level === 0) {
    return sortInto(
      "Sort the words: everyday or formal?",
      ["everyday", "formal"],
      rows.slice(0, 2).flatMap(([casual, polite]): [string, string][] => [
        [casual, "everyday"],
        [polite, "formal"],
      ]),
      random,
      extras,
    );
  }
  return choice(
    `${sentence}\nThis is from a formal letter. Which word fits best?`,
    formal,
    [
      [informal, `“${informal}” means the same, but it is informal.`],
      ...rows
        .slice(1, 3)
        .map(
          ([casual, other]): Mistake => [other, `“${other}” is formal, but it means “${casual}”.`],
        ),
    ],
    random,
    extras,
  );
}

function wordChoice(level: Level, random: Random): MadeQuestion {
  if (level < 2) return formalWords(level, random);
  const rows = shuffled(LOADED_WORDS, random);
  const [does, kind, unkind] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "Which word would you like to hear about yourself?",
    ...taught({
      ...CONNOTATION,
      steps: [
        { say: `Both words are for someone who ${does}.`, expr: `${kind}, ${unkind}` },
        { say: `The word “${kind}” praises the person, and “${unkind}” finds fault.` },
      ],
      visual: chain([unkind, kind]),
      exam: {
        archetype: "Explain the effect of a word",
        trap: "Saying only what the word means, and not how it makes the reader feel.",
        check: "Swap the word for a plain one. What is lost?",
        marks: 2,
        commandWord: "Explain",
        earns: ["The meaning of the word", "The feeling it gives the reader"],
      },
    }),
  };
  if (random() < 0.6) {
    const isPraise = random() < 0.5;
    const answer = isPraise ? kind : unkind;
    return choice(
      `Dana ${does}. Which word would ${isPraise ? "an admirer" : "a critic"} use for Dana?`,
      answer,
      [
        [isPraise ? unkind : kind, `This word ${isPraise ? "finds fault" : "praises"}.`],
        ...rows
          .slice(1, 3)
          .map(
            (row): Mistake => [isPraise ? row[1] : row[2], `This is for someone who ${row[0]}.`],
          ),
      ],
      random,
      extras,
    );
  }
  return sortInto(
    "Does each word praise or criticise?",
    ["praises", "criticises"],
    rows.slice(0, 3).flatMap(([, good, bad]): [string, string][] => [
      [good, "praises"],
      [bad, "criticises"],
    ]),
    random,
    extras,
  );
}

export const vocabularyStrand: Strand = {
  strand: "Vocabulary",
  standard: "National curriculum in England: vocabulary",
  topics: [
    {
      id: "word-meanings",
      title: "Word meanings",
      year: 3,
      emoji: "🎨",
      intro: "The more words you own, the more exactly you can say what you mean.",
      skills: [
        {
          id: "vocabulary-opposites",
          label: "Opposites",
          year: 1,
          emoji: "🌗",
          standardCode: "Key Stage 1 vocabulary · G6.1",
          make: opposites,
        },
        {
          id: "vocabulary-synonyms",
          label: "Words that mean the same",
          year: 3,
          emoji: "👥",
          standardCode: "Key Stage 2 vocabulary · G6.1",
          needs: ["vocabulary-opposites"],
          make: synonyms,
        },
        {
          id: "vocabulary-shades",
          label: "Weak words and strong words",
          year: 4,
          emoji: "🌡️",
          standardCode: "Key Stage 2 vocabulary · G6.1",
          needs: ["vocabulary-synonyms"],
          make: shadesOfMeaning,
        },
      ],
    },
    {
      id: "word-detective",
      title: "Word detective",
      year: 5,
      emoji: "🕵️",
      intro: "You can crack a word you have never met: look it up, or look inside it.",
      skills: [
        {
          id: "vocabulary-alphabetical-order",
          label: "Alphabetical order",
          year: 3,
          emoji: "🗂️",
          make: alphabeticalOrder,
        },
        {
          id: "vocabulary-word-roots",
          label: "Latin and Greek roots",
          year: 6,
          emoji: "🏛️",
          standardCode: "Key Stage 2 vocabulary · G6.4",
          needs: ["spelling-prefixes"],
          make: wordRoots,
        },
      ],
    },
    {
      id: "words-with-a-voice",
      title: "Words with a voice",
      year: 6,
      emoji: "🎭",
      intro:
        "Some words joke, some bow politely and some have a sting. Learn to hear the difference.",
      skills: [
        {
          id: "vocabulary-idioms",
          label: "Sayings and idioms",
          year: 5,
          emoji: "🐱",
          make: idioms,
        },
        {
          id: "vocabulary-word-choice",
          label: "Formal words and loaded words",
          year: 7,
          emoji: "🎩",
          standardCode: "Key Stage 3 English · Vocabulary",
          needs: ["vocabulary-synonyms"],
          make: wordChoice,
        },
      ],
    },
  ],
};
