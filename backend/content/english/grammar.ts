import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught, typed } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  type Bank,
  chain,
  clickWords,
  type Extras,
  eitherOr,
  filled,
  fillTable,
  inOrder,
  markedWords,
  namedWords,
  type Rule,
  sentenceParts,
  some,
  sortInto,
  typedWords,
  unmarked,
} from "./forms.ts";
import { findWordClass, sortWordClasses } from "./wordClasses.ts";

function nounsVerbsAdjectives(level: Level, random: Random): MadeQuestion {
  if (level === 0) return findWordClass(["n", "v"], 0, random);
  if (level === 1) return findWordClass(["a", "n", "v"], 0, random);
  return random() < 0.4
    ? sortWordClasses(["n", "v", "a"], 0, random)
    : findWordClass(["a", "n", "v"], 1, random);
}

function adverbsPrepositions(level: Level, random: Random): MadeQuestion {
  if (level === 2 && random() < 0.3) return sortWordClasses(["r", "p", "a"], 2, random);
  return findWordClass(["r", "p"], level === 2 ? 2 : 1, random);
}

function smallWords(level: Level, random: Random): MadeQuestion {
  if (level === 0) return findWordClass(["o"], 1, random);
  if (level === 1) return findWordClass(["o", "d", "c"], 1, random);
  return random() < 0.3
    ? sortWordClasses(["d", "o", "c"], 2, random)
    : findWordClass(["o", "d", "c"], 2, random);
}

const PAST: Rule = {
  ruleId: "past-tense",
  rule: "The past tense is the form of a verb for what has already happened. Most verbs add ed.",
  concept: "The verbs we use most are the oldest ones, and they keep their own old past forms.",
};

const PERFECT: Rule = {
  ruleId: "progressive-and-perfect",
  rule: "The progressive (was + -ing) shows an action going on. The perfect (has, had + past form) looks back.",
  concept: "Two verbs share the work: the first sets the time and the second says what happens.",
};

const STANDARD: Rule = {
  ruleId: "verb-agrees",
  rule: "In Standard English the verb agrees with its subject: I was, we were, she does, they do.",
  concept:
    "Standard English is the form that everyone shares in writing. What you say at home is not wrong there.",
};

const MODALS: Rule = {
  ruleId: "modal-verbs",
  rule: "A modal verb is a verb such as might, must or will that shows how sure or how necessary something is.",
  concept: "One small word changes a fact into a wish, a duty or a guess.",
};

const SENTENCE_TYPES: Rule = {
  ruleId: "sentence-types",
  rule: "A statement tells, a question asks, a command gives an order, and an exclamation starts with What or How.",
  concept: "The job of a sentence decides its word order and its last mark.",
};

const CONJUNCTIONS: Rule = {
  ruleId: "joining-clauses",
  rule: "A conjunction is a word that joins two parts of a sentence and shows how they belong together.",
  concept:
    "“Because” gives a reason and “but” a surprise, so the joining word carries part of the meaning.",
};

const RELATIVE: Rule = {
  ruleId: "relative-clauses",
  rule: "A relative clause is a part of a sentence that tells more about a noun. It starts with who, which, that, whose, where or when.",
  concept: "It works like a long adjective that comes after the noun.",
};

const VOICE: Rule = {
  ruleId: "active-passive",
  rule: "In the active voice the subject does the action. In the passive voice the action is done to the subject.",
  concept: "The passive is made with a form of be, and it lets you leave out who did it.",
};

/** The verb now, in the past, and how children write the past. */
const PAST_FORMS: Bank<readonly [now: string, past: string, slips: string]> = [
  [
    ["walk", "walked", "walkt walken"],
    ["play", "played", "playd plaid"],
    ["go", "went", "goed wented"],
    ["see", "saw", "seed sawed"],
    ["eat", "ate", "eated ated"],
    ["run", "ran", "runned ranned"],
    ["come", "came", "comed camed"],
    ["make", "made", "maked maded"],
    ["sit", "sat", "sitted satted"],
    ["tell", "told", "telled tolded"],
    ["get", "got", "getted gotted"],
    ["say", "said", "sayed saided"],
  ],
  [
    ["swim", "swam", "swimmed swammed"],
    ["drink", "drank", "drinked dranked"],
    ["buy", "bought", "buyed boughted"],
    ["bring", "brought", "bringed brung"],
    ["catch", "caught", "catched caughted"],
    ["write", "wrote", "writed wroted"],
    ["fall", "fell", "falled felled"],
    ["keep", "kept", "keeped kepted"],
    ["draw", "drew", "drawed drewed"],
    ["teach", "taught", "teached taughted"],
    ["throw", "threw", "throwed threwed"],
    ["begin", "began", "beginned beganned"],
  ],
  [
    ["choose", "chose", "choosed chosed"],
    ["fly", "flew", "flied flewed"],
    ["freeze", "froze", "freezed frozed"],
    ["seek", "sought", "seeked soughted"],
    ["steal", "stole", "stealed stoled"],
    ["tear", "tore", "teared tored"],
    ["shake", "shook", "shaked shooked"],
    ["creep", "crept", "creeped crepted"],
    ["drive", "drove", "drived droved"],
    ["hide", "hid", "hided hidded"],
    ["wear", "wore", "weared wored"],
    ["sink", "sank", "sinked sanked"],
  ],
];

function pastTense(level: Level, random: Random): MadeQuestion {
  const verbs = shuffled(PAST_FORMS[level], random);
  const [now, past, slips] = verbs[0] as (typeof verbs)[number];
  const isRegular = past.endsWith("ed");
  const extras: Extras = {
    hint: "Say a sentence with “yesterday” in it. Which form sounds right?",
    ...taught({
      ...PAST,
      steps: [
        { say: "Put the verb after “Yesterday I …”.", expr: now },
        {
          say: isRegular ? "This verb is regular: add ed." : "This verb has its own past form.",
          value: past,
        },
      ],
      visual: chain([`today: ${now}`, `yesterday: ${past}`]),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `Today I ${now}. Yesterday I …`,
      past,
      slips
        .split(" ")
        .map(
          (slip): Mistake => [
            slip,
            isRegular
              ? "You can hear a t or d at the end, but it is written ed."
              : `“${now}” does not follow the ed rule. Try it again after “Yesterday I …”.`,
          ],
        ),
      random,
      extras,
    );
  }
  if (form < 0.75)
    return typed(`Today I ${now}. Yesterday I … Write the missing verb.`, past, extras);
  return fillTable(
    "Write each verb in the past tense.",
    ["Today I …", "Yesterday I …"],
    verbs.slice(0, 3).map(([present, before]) => [present, `*${before}`]),
    extras,
  );
}

/** Who does what: the verb comes as -ing form, past and the form after “has”. */
const ACTIONS = [
  ["Ella", "painting painted painted", "the fence"],
  ["The dog", "burying buried buried", "a bone"],
  ["My brother", "writing wrote written", "a song"],
  ["Mr Patel", "driving drove driven", "the bus"],
  ["The baker", "making made made", "fresh bread"],
  ["Grandma", "knitting knitted knitted", "a scarf"],
  ["Amina", "building built built", "a raft"],
  ["Yusuf", "drawing drew drawn", "a treasure map"],
  ["The mouse", "eating ate eaten", "the cheese"],
  ["Our teacher", "singing sang sung", "a funny tune"],
  ["The artist", "hiding hid hidden", "a tiny fox in the picture"],
  ["Rosa", "choosing chose chosen", "a new book"],
] as const;

const VERB_FORMS = {
  "simple past": {
    means: "an action that is over",
    verb: (_ing: string, past: string, _done: string) => past,
  },
  "present progressive": {
    means: "an action that is going on now",
    verb: (ing: string, _past: string, _done: string) => `is ${ing}`,
  },
  "past progressive": {
    means: "an action that was going on for a while in the past",
    verb: (ing: string, _past: string, _done: string) => `was ${ing}`,
  },
  "present perfect": {
    means: "something in the past that still matters now",
    verb: (_ing: string, _past: string, done: string) => `has ${done}`,
  },
  "past perfect": {
    means: "something that happened before another time in the past",
    verb: (_ing: string, _past: string, done: string) => `had ${done}`,
  },
} as const;

type VerbForm = keyof typeof VERB_FORMS;

const FORMS_BY_LEVEL: Bank<VerbForm> = [
  ["simple past", "present progressive", "past progressive"],
  ["simple past", "past progressive", "present perfect"],
  ["simple past", "past progressive", "present perfect", "past perfect"],
];

function verbForms(level: Level, random: Random): MadeQuestion {
  const [who, verbs, what] = pick(ACTIONS, random);
  const [ing, past, done] = verbs.split(" ") as [string, string, string];
  const forms = shuffled(FORMS_BY_LEVEL[level], random);
  const sought = forms.find((form) => form !== "simple past") as VerbForm;
  const verbOf = (form: VerbForm) => VERB_FORMS[form].verb(ing, past, done);
  const sentence = (form: VerbForm) => `${who} ${verbOf(form)} ${what}.`;
  const extras: Extras = {
    hint: "Look for a small verb (is, was, has, had) before the main verb. What does it tell you?",
    ...taught({
      ...PERFECT,
      steps: [
        { say: `The ${sought} shows ${VERB_FORMS[sought].means}.` },
        { say: "Take the small verb and the right form of the main verb.", value: verbOf(sought) },
      ],
      visual: sentenceParts(sentence(sought), [[verbOf(sought), sought]], 0),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `Which sentence shows ${VERB_FORMS[sought].means}?`,
      sentence(sought),
      forms
        .filter((other) => other !== sought)
        .map((other) => [sentence(other), `This is the ${other}: ${VERB_FORMS[other].means}.`]),
      random,
      extras,
    );
  }
  if (form < 0.7) {
    return choice(
      `${sentence(sought)}\nWhich form of the verb is this?`,
      sought,
      forms
        .filter((other) => other !== sought)
        .map((other) => [other, `The ${other} would be “${verbOf(other)}”.`]),
      random,
      extras,
    );
  }
  return typed(
    `${sentence("simple past")}\nChange “${past}” to the ${sought}. Write two words.`,
    verbOf(sought),
    extras,
  );
}

/** A sentence with the right word, what some people say instead, and other right words; and why. */
const STANDARD_ENGLISH: Bank<readonly [sentence: string, why: string]> = [
  [
    [
      "We {were/was} late for the film.",
      "“Was” goes with I, he, she and it; “were” goes with we, you and they.",
    ],
    ["You {were/was} very brave.", "“You” always takes “were”."],
    ["They {were/was} in the garden.", "“They” takes “were”."],
    ["I {did/done} my homework.", "“Done” needs a helper: I have done. Alone, use “did”."],
    ["She {saw/seen} a fox last night.", "“Seen” needs a helper: she has seen. Alone, use “saw”."],
    ["He {doesn't/don't/does not} like peas.", "“He” takes “does not”, or “doesn't”."],
    ["The dogs {are/is} hungry.", "“Dogs” means more than one, so the verb is “are”."],
    ["My friends {play/plays} outside.", "“Friends” means more than one: they play."],
    ["I {came/come} home at six yesterday.", "“Yesterday” needs the past: came."],
    ["It {was/were} raining this morning.", "“It” takes “was”."],
  ],
  [
    ["Can I have {those/them/these} pencils?", "“Them” cannot stand before a noun. Use “those”."],
    ["I haven't got {any/no} money.", "Two negatives cancel out. Use one: haven't … any."],
    ["She sings really {well/good}.", "How does she sing? You need the adverb “well”."],
    ["He ran as {quickly/quick} as he could.", "How did he run? You need an adverb in -ly."],
    ["We should {have/of} left earlier.", "It sounds like “of”, but the verb is “have”."],
    [
      "The book {that/what/which} I read was funny.",
      "“What” cannot point back to “the book”. Use “that”.",
    ],
    ["My sister and {I/me} went swimming.", "Take your sister away: “I went swimming”."],
    ["He has {gone/went} home already.", "After “has” you need “gone”."],
    ["I didn't see {anybody/nobody/anyone}.", "Use one negative only: didn't … anybody."],
    ["She has {broken/broke} her arm.", "After “has” you need “broken”."],
  ],
  [
    ["The box of toys {is/are} heavy.", "The subject is “the box”, not “toys”."],
    ["Each of the players {has/have} a number.", "The subject is “each”, and each is one."],
    [
      "Neither answer {is/are} right.",
      "“Neither” means not one and not the other, so it is single.",
    ],
    ["There {were/was} six eggs in the nest.", "Look after the verb: six eggs were there."],
    ["Please give the tickets to Ben and {me/I}.", "Take Ben away: “give the tickets to me”."],
    ["If I had {known/knew}, I would have called.", "After “had” you need “known”."],
    [
      "He {lay/laid} on the sofa all afternoon.",
      "You lay something down; alone, the past of “lie” is “lay”.",
    ],
    ["There were {fewer/less} people than last year.", "You can count people, so use “fewer”."],
    ["The news {was/were} good.", "“News” looks like more than one, but it is single."],
    ["I could {have/of} danced all night.", "It sounds like “of”, but the verb is “have”."],
  ],
];

function standardEnglish(level: Level, random: Random): MadeQuestion {
  const [line, why] = pick(STANDARD_ENGLISH[level], random);
  const [start, pair, end] = line.split(/[{}]/) as [string, string, string];
  const [right, slip, ...alsoRight] = pair.split("/") as [string, string, ...string[]];
  const sentence = `${start}${right}${end}`;
  const extras: Extras = {
    hint: "Read it aloud like a newsreader. Which word would you change?",
    ...taught({
      ...STANDARD,
      steps: [
        { say: "Find the word that people say in different ways.", expr: `${slip} or ${right}?` },
        { say: why, value: right },
      ],
      visual: namedWords(sentence, [[right, "standard"]]),
      exam: {
        archetype: "Choose the Standard English form",
        trap: "Writing what you would say to a friend.",
        check: "Would a newsreader say it like this?",
        marks: 1,
        commandWord: "Underline",
        earns: ["The one form that fits the subject"],
      },
    }),
  };
  const form = random();
  // Either of two negatives could go, so there is no single word to click.
  const hasOneFault = !/n't/.test(start);
  if (form < 0.4) {
    return eitherOr(
      `${start}___${end}\nWhich word belongs in Standard English?`,
      random() < 0.5 ? [right, slip] : [slip, right],
      right,
      why,
      extras,
    );
  }
  if (form < 0.7 && hasOneFault) {
    return clickWords(
      "One word is not Standard English. Click it.",
      `${start}*${slip}${end}`,
      extras,
    );
  }
  return typedWords(
    `${start}${slip}${end}\n“${slip}” is not Standard English here. Write the word that should be there, in the same tense.`,
    right,
    { ...extras, accept: alsoRight },
  );
}

const MODAL_MEANINGS = {
  ability: "that someone is able to do it",
  possibility: "that it is possible, but nobody is sure",
  certainty: "that it is sure to happen",
  duty: "that it has to be done",
  advice: "that it is a good idea",
  permission: "that someone is allowed to do it",
} as const;

type ModalMeaning = keyof typeof MODAL_MEANINGS;

const MODAL_SENTENCES: readonly (readonly [marked: string, meaning: ModalMeaning])[] = [
  ["Penguins *can swim very fast.", "ability"],
  ["My gran *could ski when she was five.", "ability"],
  ["Parrots *can copy human voices.", "ability"],
  ["It *might snow tonight.", "possibility"],
  ["The shop *may be closed, so take some food.", "possibility"],
  ["We *might see a seal from the boat.", "possibility"],
  ["The sun *will rise tomorrow.", "certainty"],
  ["I *will be eleven on Friday.", "certainty"],
  ["You *must wear a seat belt in the car.", "duty"],
  ["Visitors *must sign the book at the door.", "duty"],
  ["You *should drink more water.", "advice"],
  ["He *should see a doctor about that cough.", "advice"],
  ["Yes, you *may leave the table now.", "permission"],
  ["Year 6 *may use the front gate from today.", "permission"],
];

const UNSURE_EVENTS = [
  ["The parcel", "arrive today"],
  ["Our team", "win the cup"],
  ["The train", "be on time"],
  ["The egg", "hatch this week"],
  ["The old bridge", "hold our weight"],
  ["The rain", "stop before lunch"],
] as const;

function modalVerbs(level: Level, random: Random): MadeQuestion {
  const [marked, meaning] = pick(MODAL_SENTENCES, random);
  const sentence = unmarked(marked);
  const modal = markedWords(marked)[0] as string;
  const extras: Extras = {
    hint: "Modal verbs stand before another verb. Take the word out: does the sentence turn into a plain fact?",
    ...taught({
      ...MODALS,
      steps: [
        { say: "Find the helper in front of the main verb.", value: modal },
        { say: `Here it shows ${MODAL_MEANINGS[meaning]}.`, value: meaning },
      ],
      visual: namedWords(sentence, [[modal, `modal verb: ${meaning}`]]),
    }),
  };
  if (level === 0) return clickWords("Click the modal verb.", marked, extras);
  if (level === 1 || random() < 0.5) {
    const others = shuffled(Object.keys(MODAL_MEANINGS) as ModalMeaning[], random);
    return choice(
      `${sentence}\nWhat does “${modal}” show here?`,
      MODAL_MEANINGS[meaning],
      others
        .filter((other) => other !== meaning)
        .slice(0, 3)
        .map((other) => [
          MODAL_MEANINGS[other],
          `That would be ${other}. Read the whole sentence again: “${modal}” shows ${meaning} here.`,
        ]),
      random,
      extras,
    );
  }
  const [who, what] = pick(UNSURE_EVENTS, random);
  return inOrder(
    "Put the sentences in order, from sure that it will not happen to sure that it will.",
    ["cannot", "might", "should", "will"].map((verb) => `${who} ${verb} ${what}.`),
    random,
    {
      hint: "“Should” means that you expect it. “Might” means that anything is possible.",
      ...taught({
        ...MODALS,
        steps: [
          { say: "Start with the sentence that says no.", value: "cannot" },
          { say: "A guess is weaker than something you expect.", expr: "might, then should" },
          { say: "End with the one that leaves no doubt.", value: "will" },
        ],
        visual: chain(["cannot", "might", "should", "will"]),
      }),
    },
    ["will not happen", "will happen"],
  );
}

const TYPE_TESTS = {
  statement: "A statement tells you something.",
  question: "A question asks for an answer.",
  command: "A command tells someone to do something, and starts with its verb or “please”.",
  exclamation: "An exclamation starts with “What” or “How” and is full of feeling.",
} as const;

type SentenceType = keyof typeof TYPE_TESTS;

/** Sentences without their last mark, which would give the type away. */
const TYPED_SENTENCES: Record<SentenceType, Bank<string>> = {
  statement: [
    ["The bus is late", "I like pears", "My shoe is wet", "Dogs can swim", "We have two cats"],
    [
      "Our team won the match",
      "The moon is bright tonight",
      "My cousin lives in Leeds",
      "Snails have no legs",
    ],
    [
      "I wonder where my glove is",
      "She asked me to close the door",
      "Nobody knows what time it is",
      "The sign tells you to stop",
    ],
  ],
  question: [
    ["Where is my hat", "Can you swim", "Who is at the door", "Is it raining", "What is your name"],
    [
      "How old is your brother",
      "What time does the film start",
      "Did you feed the fish",
      "Why is the sky blue",
    ],
    [
      "Have you seen my glove",
      "What kind of dog is that",
      "How far is it to the station",
      "Would you pass me the salt",
    ],
  ],
  command: [
    ["Close the door", "Sit down", "Wash your hands", "Stop that noise", "Open your book"],
    [
      "Please pass the butter",
      "Mix the flour and the eggs",
      "Do not feed the ducks",
      "Turn left at the shop",
    ],
    [
      "Before you eat, wash your hands",
      "Never run near the pool",
      "Ask your teacher for help",
      "Tell me what happened",
    ],
  ],
  exclamation: [
    [
      "What a big dog that is",
      "How fast you are",
      "What fun we had",
      "How cold it is",
      "What a mess you made",
    ],
    [
      "What a brilliant goal that was",
      "How kind you are",
      "What sharp teeth it has",
      "How loudly he snores",
    ],
    [
      "What strange weather we are having",
      "How far away the stars are",
      "What a long time you took",
      "How she has grown",
    ],
  ],
};

function sentenceTypes(level: Level, random: Random): MadeQuestion {
  const types = shuffled(Object.keys(TYPE_TESTS) as SentenceType[], random);
  const [type, ...others] = types as [SentenceType, ...SentenceType[]];
  const sentence = pick(TYPED_SENTENCES[type][level], random);
  const extras: Extras = {
    hint: "What does the speaker want: to tell, to ask, to give an order, or to show a strong feeling?",
    ...taught({
      ...SENTENCE_TYPES,
      steps: [
        { say: "Look at the first words and ask what the sentence is for.", expr: sentence },
        { say: TYPE_TESTS[type], value: type },
      ],
      visual: sentenceParts(sentence, [[sentence.split(" ")[0] as string, "first word"]], 0),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `${sentence}\nThe last mark is missing. What type of sentence is this?`,
      type,
      others.map((other) => [other, TYPE_TESTS[other]]),
      random,
      extras,
    );
  }
  if (form < 0.75) {
    return choice(
      `Which of these is ${type === "exclamation" ? "an" : "a"} ${type}?`,
      sentence,
      others.map(
        (other): Mistake => [
          pick(TYPED_SENTENCES[other][level], random),
          `That is ${other === "exclamation" ? "an" : "a"} ${other}. ${TYPE_TESTS[other]}`,
        ],
      ),
      random,
      extras,
    );
  }
  const bins = types.slice(0, 2);
  return sortInto(
    "What type of sentence is each of these?",
    bins,
    bins.flatMap((bin) =>
      some(TYPED_SENTENCES[bin][level], 2, random).map((item): [string, string] => [item, bin]),
    ),
    random,
    extras,
  );
}

/** What each conjunction tells the reader. */
const CONJUNCTION_JOBS: Record<string, string> = {
  and: "adds something",
  but: "shows a surprise or a difference",
  or: "gives a choice",
  so: "shows a result",
  because: "gives a reason",
  when: "shows the time",
  if: "shows what has to be true first",
  until: "shows when something ends",
  before: "shows what comes later",
  although: "shows something surprising",
  while: "shows two things at the same time",
  unless: "means “if not”",
  since: "gives a reason, or a starting time",
  whenever: "means every time that",
  whereas: "sets two facts side by side to show a difference",
};

/** A sentence with its conjunction in the gap, and conjunctions that do not make sense there. */
const JOINED: Bank<readonly [sentence: string, wrong: string]> = [
  [
    ["I put on my coat {because} it was cold.", "or but"],
    ["We can go by bus {or} we can walk.", "so because"],
    ["The soup was hot, {so} I blew on it.", "or but"],
    ["I like apples {but} I do not like pears.", "so because"],
    ["She opened the door {and} walked in.", "but or"],
    ["Leo was sad {because} he lost his teddy.", "or but"],
    ["It was raining, {so} we stayed inside.", "or but"],
    ["The puppy is small {but} it is very loud.", "so or"],
    ["Do you want milk {or} do you want juice?", "so because"],
    ["I washed my hands {because} they were dirty.", "or but"],
    ["My tower fell down, {so} I built a new one.", "or because"],
    ["Hold my hand {or} you will get lost.", "so because"],
    ["He kicked the ball {and} it flew over the fence.", "or because"],
    ["I looked everywhere {but} I could not find my sock.", "because or"],
  ],
  [
    ["You can play outside {when} you have finished your lunch.", "or although"],
    ["We will miss the bus {if} we do not hurry.", "although until"],
    ["Stay in the car {until} I come back.", "although so"],
    ["Brush your teeth {before} you go to bed.", "although because"],
    ["The plant will die {if} nobody waters it.", "although before"],
    ["She waited at the gate {until} her friend arrived.", "although so"],
    ["He laughed {when} he saw my hat.", "although unless"],
    ["Take an umbrella {because} it is going to rain.", "although until"],
    ["Look both ways {before} you cross the road.", "although because"],
    ["The lights went out {while} we were eating.", "so unless"],
  ],
  [
    ["We went for a swim {although} the sea was freezing.", "because if"],
    ["You will not hear the birds {unless} you keep quiet.", "if because"],
    ["My cat hides {whenever} the doorbell rings.", "although whereas"],
    ["Mina loves maths, {whereas} her twin prefers art.", "because if"],
    ["She kept running {although} her legs were aching.", "because unless"],
    ["The game will go ahead {unless} the pitch is flooded.", "because whereas"],
    ["Dad cooked the pasta {while} I laid the table.", "unless although"],
    ["Nobody has lived there {since} the roof fell in.", "unless whereas"],
    ["I still felt nervous {although} I had practised for weeks.", "because unless"],
    ["Frogs have smooth skin, {whereas} toads are bumpy.", "because if"],
  ],
];

function conjunctions(level: Level, random: Random): MadeQuestion {
  const [line, wrong] = pick(JOINED[level], random);
  const [first, word, second] = line.split(/[{}]/) as [string, string, string];
  const sentence = filled(line);
  const visual = namedWords(sentence, [[word, CONJUNCTION_JOBS[word] as string]]);
  const extras: Extras = {
    hint: "Read both parts. Is the second one a reason, a surprise, a choice, a time or a result?",
    ...taught({
      ...CONJUNCTIONS,
      steps: [
        { say: "Read the two parts alone.", expr: `${first.trim()} … ${second.trim()}` },
        { say: `Take the word that ${CONJUNCTION_JOBS[word]}.`, value: word },
      ],
      visual,
    }),
  };
  if (level > 0 && random() < 0.35) {
    const main = first.trim().replace(/,$/, "");
    const clause = `${word}${second.replace(/\.$/, "")}`;
    return choice(
      `${sentence}\nWhich part is the subordinate clause?`,
      clause,
      [
        [main, "This part makes sense alone, so it is the main clause."],
        [
          second.trim().replace(/\.$/, ""),
          `Nearly! The clause begins with its conjunction, “${word}”.`,
        ],
        [`${main} ${word}`, "A clause goes with the conjunction in front of it, not after it."],
      ],
      random,
      {
        ...extras,
        hint: "Which part cannot stand alone as a sentence?",
        ...taught({
          ...CONJUNCTIONS,
          steps: [
            { say: "Find the part that makes sense alone: the main clause.", value: main },
            { say: "The other part begins with the conjunction.", value: clause },
          ],
          visual,
        }),
      },
    );
  }
  return choice(
    `${first}___${second}\nWhich word joins the two parts best?`,
    word,
    wrong
      .split(" ")
      .map((other) => [
        other,
        `“${other}” ${CONJUNCTION_JOBS[other]}. Does that fit the second part?`,
      ]),
    random,
    extras,
  );
}

/** A noun, its relative pronoun, the rest of the clause, the rest of the sentence, wrong words. */
const RELATIVE_CLAUSES: Bank<
  readonly [noun: string, link: string, clause: string, rest: string, wrong: string]
> = [
  [
    ["The girl", "who", "lives next door", "plays the drums", "which where"],
    ["The dog", "which", "stole my sandwich", "looked very pleased", "who where"],
    ["The park", "where", "we play football", "is closed today", "which who"],
    ["The man", "who", "drives the school bus", "tells good jokes", "which where"],
    ["The tree", "which", "fell down last night", "was very old", "who where"],
    ["The beach", "where", "we found the shells", "is near my house", "which who"],
    ["The boy", "who", "won the race", "is my cousin", "which where"],
    ["The bike", "which", "I got for my birthday", "is red", "who where"],
  ],
  [
    ["The author", "who", "wrote this story", "grew up in Wales", "which whose"],
    ["The boy", "whose", "shoe was missing", "hopped home", "who which"],
    ["The cave", "where", "the bats sleep", "is deep and dark", "which who"],
    ["The day", "when", "we moved house", "was the hottest of the year", "which where"],
    ["The house", "which", "stands on the hill", "has nine chimneys", "where who"],
    ["The singer", "whose", "voice you can hear", "is only twelve", "who which"],
    ["The year", "when", "I was born", "had a very snowy winter", "which where"],
    ["The clock", "which", "hangs in the hall", "has stopped", "where whose"],
  ],
  [
    ["My uncle,", "who", "is afraid of heights,", "climbed the tower", "which that"],
    ["The castle,", "which", "was built in 1350,", "has secret tunnels", "that where"],
    ["Dr Shah,", "whose", "dog is famous,", "lives in Bath", "who which"],
    ["Lake Morra,", "where", "the swans nest,", "freezes every winter", "which that"],
    ["Our teacher,", "who", "speaks four languages,", "is learning a fifth", "which that"],
    ["The comet,", "which", "returns every 76 years,", "was bright last night", "that who"],
    ["My sister,", "whose", "room is next to mine,", "snores loudly", "who which"],
    ["The old mill,", "where", "my gran worked,", "is a museum now", "which that"],
  ],
];

const RELATIVE_JOBS: Record<string, string> = {
  who: "stands for a person and is followed by what that person does",
  which: "stands for a thing or an animal",
  where: "stands for a place in which something happens",
  whose: "shows that something belongs to the noun",
  when: "stands for a time",
  that: "cannot begin a clause that stands between commas",
};

function relativeClauses(level: Level, random: Random): MadeQuestion {
  const [noun, link, clause, rest, wrong] = pick(RELATIVE_CLAUSES[level], random);
  const sentence = `${noun} ${link} ${clause} ${rest}.`;
  const whole = `${link} ${clause.replace(/,$/, "")}`;
  const plainNoun = noun.replace(/,$/, "");
  const extras: Extras = {
    hint: "Find the noun first. Is it a person, a thing, a place or a time? Or does it own something?",
    ...taught({
      ...RELATIVE,
      steps: [
        { say: "Find the noun that the clause tells you more about.", value: plainNoun },
        { say: `“${link}” ${RELATIVE_JOBS[link]}.`, value: whole },
        {
          say: "Check: without the clause the sentence still works.",
          expr: `${plainNoun} ${rest}.`,
        },
      ],
      visual: sentenceParts(sentence, [
        [plainNoun, "noun"],
        [whole, "relative clause"],
      ]),
      exam: {
        archetype: "Find or complete a relative clause",
        trap: "Leaving out the first word of the clause, or taking the verb of the main clause with it.",
        check: "Cross out your clause. A whole sentence must be left.",
        marks: 1,
        commandWord: "Underline",
        earns: ["The whole clause, from its first word to its last"],
      },
    }),
  };
  if (random() < 0.55) {
    return choice(
      `${noun} ___ ${clause} ${rest}.\nWhich word is missing?`,
      link,
      wrong.split(" ").map((other) => [other, `“${other}” ${RELATIVE_JOBS[other]}.`]),
      random,
      extras,
    );
  }
  return choice(
    `${sentence}\nWhich part is the relative clause?`,
    whole,
    [
      [
        `${plainNoun} ${whole}`,
        `The clause tells more about “${plainNoun}”, but the noun is not part of it.`,
      ],
      [rest, "This belongs to the main clause: it tells what the sentence is mostly about."],
      [clause.replace(/,$/, ""), `Nearly! The clause starts with “${link}”.`],
    ],
    random,
    extras,
  );
}

/** Who does it, the verb in the past and after “was”, and what it is done to. */
const DEEDS: Bank<readonly [doer: string, past: string, done: string, target: string]> = [
  [
    ["the dog", "chased", "chased", "the cat"],
    ["the chef", "cooked", "cooked", "the meal"],
    ["the storm", "damaged", "damaged", "the roof"],
    ["the pirates", "buried", "buried", "the treasure"],
    ["the nurse", "cleaned", "cleaned", "the cut"],
    ["the spider", "trapped", "trapped", "the fly"],
    ["the girl", "painted", "painted", "the fence"],
    ["the goalkeeper", "saved", "saved", "the penalty"],
  ],
  [
    ["the mouse", "ate", "eaten", "the cheese"],
    ["the wind", "broke", "broken", "the branch"],
    ["the thief", "stole", "stolen", "the painting"],
    ["the mayor", "opened", "opened", "the new bridge"],
    ["the twins", "wrote", "written", "the play"],
    ["the eagle", "caught", "caught", "the fish"],
    ["the artist", "drew", "drawn", "the portrait"],
    ["the farmer", "drove", "driven", "the tractor"],
  ],
  [
    ["the committee", "chose", "chosen", "the winner"],
    ["the flood", "swept away", "swept away", "the footpath"],
    ["the detective", "found", "found", "the missing key"],
    ["the queen", "wore", "worn", "the golden crown"],
    ["the scientists", "began", "begun", "the experiment"],
    ["the frost", "froze", "frozen", "the pond"],
    ["the crowd", "sang", "sung", "the anthem"],
    ["the builders", "took down", "taken down", "the old wall"],
  ],
];

function capital(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

function activePassive(level: Level, random: Random): MadeQuestion {
  const [doer, past, done, target] = pick(DEEDS[level], random);
  const active = `${capital(doer)} ${past} ${target}.`;
  const passive = `${capital(target)} was ${done} by ${doer}.`;
  const whoDoesIt = { say: "Who or what does the action?", value: doer };
  const extras: Extras = {
    hint: "Find who does the action. Does that person or thing stand before the verb?",
    ...taught({
      ...VOICE,
      steps: [
        whoDoesIt,
        { say: "Who or what is it done to? In the passive this comes first.", value: target },
        {
          say: "Use “was” and the form of the verb that goes with it.",
          value: `was ${done}`,
          ruleRef: "past-tense",
        },
      ],
      visual: sentenceParts(passive, [
        [capital(target), "subject"],
        [`was ${done}`, "passive verb"],
        [`by ${doer}`, "who did it"],
      ]),
      exam: {
        archetype: "Change a sentence from active to passive",
        trap: "Changing the tense as well, or using the simple past after “was”.",
        check: "Does your sentence still tell the same story?",
        marks: 1,
        commandWord: "Rewrite",
        earns: [
          "“was” or “were” with the right form of the verb",
          "The same meaning and the same tense",
        ],
      },
    }),
  };
  const form = random();
  if (level === 0 && form < 0.6) {
    const isActive = random() < 0.5;
    const why = isActive
      ? `${capital(doer)} comes first and does the action.`
      : `The action is done to ${target}, which comes first.`;
    const answer = isActive ? "active" : "passive";
    return eitherOr(
      `${isActive ? active : passive}\nIs this sentence active or passive?`,
      ["active", "passive"],
      answer,
      why,
      {
        hint: extras.hint,
        ...taught({ ...VOICE, steps: [whoDoesIt, { say: why, value: answer }] }),
      },
    );
  }
  if (form < 0.75) {
    return choice(
      `${active}\nWhich sentence says the same in the passive voice?`,
      passive,
      [
        [
          `${capital(target)} ${past} ${doer}.`,
          "This swaps the roles: now the wrong one does the action.",
        ],
        [
          `${capital(target)} ${pick(["is", "is being", "will be", "had never been"], random)} ${done} by ${doer}.`,
          "This is passive, but it tells of another time.",
        ],
        [
          `${capital(doer)} had ${done} ${target}.`,
          `Here ${doer} still does the action, so it is active.`,
        ],
      ],
      random,
      extras,
    );
  }
  return typed(
    `${active}\nComplete the passive sentence: ${capital(target)} … by ${doer}. Write the missing verb words.`,
    `was ${done}`,
    extras,
  );
}

export const grammarStrand: Strand = {
  strand: "Grammar",
  standard: "National curriculum in England: grammar",
  topics: [
    {
      id: "word-classes",
      title: "Word classes",
      year: 2,
      emoji: "🏷️",
      intro:
        "Every word has a job. When you know the jobs, you can talk about how a sentence works.",
      skills: [
        {
          id: "grammar-nouns-verbs-adjectives",
          label: "Nouns, verbs and adjectives",
          year: 2,
          emoji: "🐕",
          standardCode: "Key Stage 1 grammar · G1.1",
          make: nounsVerbsAdjectives,
        },
        {
          id: "grammar-adverbs-prepositions",
          label: "Adverbs and prepositions",
          year: 4,
          emoji: "🧭",
          standardCode: "Key Stage 2 grammar · G1.6",
          needs: ["grammar-nouns-verbs-adjectives"],
          make: adverbsPrepositions,
        },
        {
          id: "grammar-small-words",
          label: "Pronouns, determiners and conjunctions",
          year: 5,
          emoji: "🔩",
          standardCode: "Key Stage 2 grammar · G1.8",
          needs: ["grammar-nouns-verbs-adjectives"],
          make: smallWords,
        },
      ],
    },
    {
      id: "verbs-at-work",
      title: "Verbs at work",
      year: 4,
      emoji: "⏳",
      intro: "Verbs tell when things happen, how sure you are, and who is doing them.",
      skills: [
        {
          id: "grammar-past-tense",
          label: "The past tense",
          year: 2,
          emoji: "🦕",
          standardCode: "Key Stage 1 grammar · G4.1a",
          make: pastTense,
        },
        {
          id: "grammar-verb-forms",
          label: "Was going and has gone",
          year: 4,
          emoji: "⏱️",
          standardCode: "Key Stage 2 grammar · G4.1b",
          needs: ["grammar-past-tense"],
          make: verbForms,
        },
        {
          id: "grammar-standard-english",
          label: "Standard English",
          year: 4,
          emoji: "📺",
          standardCode: "Key Stage 2 grammar · G7.1",
          needs: ["grammar-past-tense"],
          make: standardEnglish,
        },
        {
          id: "grammar-modal-verbs",
          label: "Modal verbs",
          year: 5,
          emoji: "🌦️",
          standardCode: "Key Stage 2 grammar · G4.1c",
          needs: ["grammar-verb-forms"],
          make: modalVerbs,
        },
      ],
    },
    {
      id: "building-sentences",
      title: "Building sentences",
      year: 5,
      emoji: "🏗️",
      intro: "Good writers can say one thing in many ways. These are the tools they build with.",
      skills: [
        {
          id: "grammar-sentence-types",
          label: "Four types of sentence",
          year: 2,
          emoji: "🗣️",
          standardCode: "Key Stage 1 grammar · G2",
          make: sentenceTypes,
        },
        {
          id: "grammar-conjunctions",
          label: "Joining with conjunctions",
          year: 3,
          emoji: "🔗",
          standardCode: "Key Stage 2 grammar · G3.4",
          needs: ["grammar-sentence-types"],
          make: conjunctions,
        },
        {
          id: "grammar-relative-clauses",
          label: "Relative clauses",
          year: 5,
          emoji: "🪆",
          standardCode: "Key Stage 2 grammar · G3.1a",
          needs: ["grammar-conjunctions"],
          make: relativeClauses,
        },
        {
          id: "grammar-active-passive",
          label: "Active and passive",
          year: 6,
          emoji: "🔄",
          standardCode: "Key Stage 2 grammar · G4.4",
          needs: ["grammar-verb-forms"],
          make: activePassive,
        },
      ],
    },
  ],
};
