import { pick, shuffled } from "../../../src/core/random.ts";
import type { TeachStep } from "../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  type Bank,
  chain,
  type Extras,
  inOrder,
  pairUp,
  point,
  type Rule,
  some,
  sortInto,
  written,
} from "./forms.ts";

const SENTENCE: Rule = {
  ruleId: "whole-sentence",
  rule: "A sentence is a group of words that tells a whole thought. It begins with a capital and ends with a mark.",
  concept: "A sentence needs someone or something, and what they do or are.",
};

const STORY: Rule = {
  ruleId: "story-shape",
  rule: "A story has a beginning, a problem, a way out and an ending.",
  concept: "The problem makes readers want to know more, and the ending lets them breathe again.",
};

const INSTRUCTIONS: Rule = {
  ruleId: "instructions",
  rule: "An instruction is a sentence that tells someone what to do. It starts with its verb, and the order matters.",
  concept: "Readers have their hands full, so they need short steps that come in the right order.",
};

const SHOW: Rule = {
  ruleId: "show-not-tell",
  rule: "Show what someone does, sees and hears, and let the reader work out the feeling.",
  concept: "A picture in the reader's head is stronger than the name of a feeling.",
};

const LETTER: Rule = {
  ruleId: "formal-letter",
  rule: "A formal letter gives a greeting, the reason for writing, the details and a polite ending.",
  concept: "A reader who does not know you judges you by your letter.",
};

const COHESION: Rule = {
  ruleId: "cohesion",
  rule: "Linking words show how one sentence follows from another. A new time, place, topic or speaker starts a new paragraph.",
  concept: "Links and paragraphs are signposts: without them the reader gets lost.",
};

const VIEWPOINT: Rule = {
  ruleId: "viewpoint-writing",
  rule: "State your view, support it with reasons and examples, and answer the other side.",
  concept: "Readers trust a writer who knows the other side and has an answer.",
};

/** Sentences whose words fit together in one order only. */
const SENTENCES_TO_BUILD: readonly (readonly string[])[] = [
  [
    "My hat is red.",
    "I can see a frog.",
    "We went to the park.",
    "She fed the ducks.",
    "It is my turn.",
    "The bus was late.",
    "Ben can ride a bike.",
    "Look at my tower.",
    "Mum made some soup.",
    "You are my friend.",
    "Dad lost his keys.",
    "They ran up the hill.",
  ],
  [
    "We had jam sandwiches for our lunch.",
    "I wore my boots because it rained.",
    "My sister can swim like a fish.",
    "There are six eggs in the box.",
    "After lunch we played in the snow.",
    "Grandpa told me a funny story.",
    "You can come with us tomorrow.",
    "Our cat likes to sleep on my bed.",
    "They were late so they missed the film.",
    "It was too dark to see the path.",
    "Nobody knows where the treasure is hidden.",
    "She never forgets to feed her goldfish.",
  ],
];

const SENTENCE_IDEAS = [
  ["a dog", "because", "The dog is wet because it jumped in the pond."],
  ["the sea", "and", "The sea is blue and the waves are big."],
  ["your breakfast", "but", "I like toast but I do not like eggs."],
  ["a dragon", "when", "The dragon smiles when it eats soup."],
  ["a friend", "because", "I like Sam because he is kind."],
  ["the weather today", "so", "It is cold today so I have a hat on."],
  ["a monster", "but", "The monster is big but it is not scary."],
  ["a birthday party", "and", "We played games and we ate cake."],
  ["a lost sock", "because", "I have one cold foot because my sock is lost."],
  ["a bird", "when", "The bird sings when the sun comes up."],
  ["a train", "so", "The train was late so we sat on a bench."],
  ["a snowman", "but", "The snowman has a nose but he has no ears."],
] as const;

function buildSentences(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    const [topic, link, model] = pick(SENTENCE_IDEAS, random);
    return written(
      {
        question: `Write one sentence about ${topic}. Use the word “${link}”.`,
        model,
        guidance: "Start with a capital letter. Say your sentence aloud before you write it.",
        rows: 3,
        criteria: [
          point("link", `The word “${link}”`, `Join two ideas with the word “${link}”.`, {
            kind: "all-of",
            terms: [link],
          }),
          point("whole", "A whole sentence, with at least six words", "Say a little more.", {
            kind: "length",
            minWords: 6,
          }),
          point("mark", "A mark at the end", "Put a full stop at the end.", {
            kind: "writing-quality",
            trait: "punctuation-range",
            min: 1,
          }),
        ],
      },
      {
        hint: `Say something about ${topic}. Then say “${link}” and add more.`,
        ...taught({
          ...SENTENCE,
          steps: [
            { say: "Say one idea." },
            { say: "Join a second idea to it.", expr: link },
            { say: "Write it down and read it aloud.", value: model },
          ],
        }),
      },
    );
  }
  const sentence = pick(SENTENCES_TO_BUILD[level] ?? [], random);
  const words = sentence.split(" ");
  return inOrder("Put the words in order to make a sentence.", words, random, {
    hint: "Which word has a capital letter? Which one has a full stop?",
    ...taught({
      ...SENTENCE,
      steps: [
        { say: "The word with the capital letter comes first.", value: words[0] as string },
        { say: "The word with the full stop comes last.", value: words.at(-1) as string },
        { say: "Read the words in between aloud until they sound right.", value: sentence },
      ],
    }),
  });
}

/** Little stories: beginning, problem, way out, ending. */
const STORIES: readonly (readonly [string, string, string, string])[] = [
  [
    "Mia planted a tiny seed.",
    "One night, a snail ate its first leaf.",
    "Mia built a little wall of eggshells round it.",
    "By summer, her sunflower was taller than Dad.",
  ],
  [
    "Otis the owl was afraid of the dark.",
    "One evening, he heard a baby mouse crying outside.",
    "He took a deep breath, shut his eyes and flew out to help.",
    "When he opened his eyes, he saw a thousand stars.",
  ],
  [
    "The king ordered the best cake in the land.",
    "But the cook had run out of sugar.",
    "She stirred in ripe bananas and honey instead.",
    "“More!” cried the king, with crumbs in his beard.",
  ],
  [
    "Jay took his new kite to the hill.",
    "A strong wind blew it into a tall tree.",
    "A girl with a ladder climbed up and untied it.",
    "From that day on, they flew their kites together.",
  ],
  [
    "A small robot swept the streets every night.",
    "One night, its battery ran flat.",
    "The street cats pushed it all the way home.",
    "In the morning, every cat found a bowl of milk.",
  ],
  [
    "Lena walked on to the stage in her silver crown.",
    "Then she forgot every word of the play.",
    "She saw Grandad in the front row, waving his hat.",
    "She smiled, remembered her words, and took a bow.",
  ],
  [
    "Two snails decided to have a race.",
    "Halfway along, one of them got stuck in the mud.",
    "The other one turned back and pulled him out.",
    "They crossed the line side by side.",
  ],
  [
    "Captain Pru found an old map in a bottle.",
    "Half of it had been washed away by the sea.",
    "She asked the gulls what they could see from above.",
    "They led her to a chest full of books.",
  ],
  [
    "Every morning, Mr Oak fed the birds in his garden.",
    "One winter, he was too ill to get up.",
    "The birds sang at his window until he felt better.",
    "In spring he was back, with twice as many seeds.",
  ],
  [
    "Zed the alien landed in a school playground.",
    "Nobody could understand a word he said.",
    "Then Amy drew a star, and he drew one too.",
    "Soon the whole wall was covered in stars.",
  ],
];

const STORY_PARTS = ["beginning", "problem", "way out", "ending"] as const;

function planStories(level: Level, random: Random): MadeQuestion {
  const [story, ...others] = shuffled(STORIES, random) as [
    (typeof STORIES)[number],
    ...(typeof STORIES)[number][],
  ];
  const extras: Extras = {
    hint: "What goes wrong in this story? Everything else comes before or after that.",
    ...taught({
      ...STORY,
      steps: STORY_PARTS.map((part, i) => ({
        say: `Find the ${part}.`,
        value: story[i] as string,
      })),
      visual: chain(STORY_PARTS),
    }),
  };
  const form = random();
  if (level === 0 || form < 0.4) {
    const start = level === 0 && random() < 0.5 ? 1 : 0;
    const shown = level === 0 ? story.slice(start, start + 3) : story;
    return inOrder("Put the story in order.", shown, random, extras);
  }
  if (level === 1) {
    return choice(
      `${story.slice(0, 3).join(" ")}\nWhich ending belongs to this story?`,
      story[3],
      others
        .slice(0, 2)
        .map((other) => [other[3], "This belongs to another story. Who is this one about?"]),
      random,
      extras,
    );
  }
  return pairUp(
    "Match each sentence to its job in the story.",
    story.map((sentence, i): [string, string] => [sentence, STORY_PARTS[i] as string]),
    random,
    extras,
  );
}

/** Something to do, its steps, and verbs that belong to it. */
const TASKS: readonly (readonly [task: string, steps: readonly string[]])[] = [
  [
    "make a cheese sandwich",
    [
      "Take two slices of bread.",
      "Spread butter on both slices.",
      "Lay the cheese on one of them.",
      "Put the other slice on top.",
      "Cut the sandwich in half.",
    ],
  ],
  [
    "plant a bean",
    [
      "Fill a pot with soil.",
      "Make a hole with your finger.",
      "Drop the bean into the hole.",
      "Cover the bean with soil.",
      "Water the soil.",
    ],
  ],
  [
    "brush your teeth",
    [
      "Squeeze some toothpaste on to your brush.",
      "Brush every tooth for two minutes.",
      "Spit out the foam.",
      "Rinse the brush.",
      "Put the brush back.",
    ],
  ],
  [
    "wrap a present",
    [
      "Lay the paper flat on the table.",
      "Place the present in the middle.",
      "Fold the paper over the present.",
      "Stick the edges down with tape.",
      "Tie a ribbon round it.",
    ],
  ],
  [
    "send a neighbour a birthday card",
    [
      "Fold a piece of card in half.",
      "Write your wishes inside.",
      "Slide the card into an envelope.",
      "Seal the envelope.",
      "Push it through the letter box.",
    ],
  ],
  [
    "cross a quiet road",
    [
      "Stop at the kerb.",
      "Look and listen in both directions.",
      "Wait until the road is clear.",
      "Walk straight across.",
    ],
  ],
];

/** Tasks to explain to somebody else, with the verbs of their steps and a model. */
const TASKS_TO_EXPLAIN: readonly (readonly [task: string, verbs: string, model: string])[] = [
  [
    "how to wash your hands",
    "wet|wash|rub|rinse|dry|turn on|turn off|use|put|scrub|take",
    "First, wet your hands. Next, put some soap on them. Then rub them for twenty seconds. After that, rinse off the soap. Finally, dry your hands on a towel.",
  ],
  [
    "how to build a snowman",
    "roll|make|put|push|press|add|find|lift|place|build|give|stick",
    "First, roll a big ball of snow. Next, roll a smaller ball and put it on top. Then add a small ball for the head. Finally, give him a carrot for a nose.",
  ],
  [
    "how to make your bed",
    "pull|shake|put|smooth|fold|tuck|straighten|take|lay|place",
    "First, shake your pillow. Next, pull the sheet flat. Then lay the cover over the bed. Finally, put your teddy on top.",
  ],
  [
    "how to get ready for school",
    "get|wash|put|eat|pack|brush|take|check|comb|dress|find|say",
    "First, get up and wash your face. Next, put on your clothes. Then eat your breakfast. Finally, pack your bag and put on your coat.",
  ],
  [
    "how to look after a pet rabbit",
    "feed|give|clean|brush|stroke|fill|check|put|change|play|make|let",
    "First, give the rabbit some hay. Next, fill its bowl with fresh water. Then clean its hutch. Finally, let it run about on the grass.",
  ],
  [
    "how to play hide and seek",
    "choose|count|hide|close|shut|look|find|run|pick|shout|stay|cover|wait",
    "First, choose a seeker. Next, the seeker must shut both eyes and count to twenty. Then run away and hide. Finally, stay quiet and wait until you are found.",
  ],
];

function writeInstructions(level: Level, random: Random): MadeQuestion {
  if (level === 2 && random() < 0.7) {
    const [task, verbs, model] = pick(TASKS_TO_EXPLAIN, random);
    return written(
      {
        question: `Write instructions: ${task}. Write at least four steps.`,
        model,
        guidance: "Imagine that your reader has never done this before.",
        minWords: 20,
        maxWords: 120,
        criteria: [
          point("steps", "Four steps or more", "Write each step as a sentence of its own.", {
            kind: "structure",
            minSentences: 4,
          }),
          point(
            "order",
            "Words or numbers that show the order",
            "Use words such as first, next, then and finally, or number your steps.",
            {
              kind: "any-of",
              terms: [
                "first|firstly|to start|begin by|1",
                "next|then|after that|second|secondly|2",
                "finally|lastly|at the end|in the end|last",
              ],
              min: 2,
            },
          ),
          point(
            "verbs",
            "Verbs that tell the reader what to do",
            "Start your steps with a verb: what should the reader do?",
            {
              kind: "any-of",
              terms: verbs.split("|"),
              min: 3,
            },
          ),
        ],
      },
      {
        hint: "Do it in your head, and stop after every movement. Each stop is a step.",
        ...instructionsTeach([
          {
            say: "Think through the job from start to end.",
            expr: "first → next → then → finally",
          },
          { say: "Begin each step with its verb, in the right order.", value: model },
        ]),
      },
    );
  }
  const [task, steps] = pick(TASKS, random);
  if (level === 0 || random() < 0.5) {
    const count = level === 0 ? 3 : 4;
    const shown = some([...steps.keys()], count, random)
      .sort()
      .map((i) => steps[i] as string);
    return inOrder(`How do you ${task}? Put the steps in order.`, shown, random, {
      hint: "Do it in your head. What do you need first?",
      ...instructionsTeach([
        { say: "Do the job in your head. What comes first?", value: shown[0] as string },
        { say: "Go on to the end.", value: shown.slice(1).join(" ") },
      ]),
    });
  }
  const step = pick(steps, random);
  const lower = step.charAt(0).toLowerCase() + step.slice(1);
  return choice(
    `You are writing instructions: how to ${task}. Which sentence fits?`,
    step,
    [
      [
        `I always ${lower.replace("your", "my")}`,
        "This tells about you. An instruction tells the reader what to do.",
      ],
      ["It is easy.", "That may be true, but it does not tell the reader what to do."],
      [`You could perhaps ${lower}`, "Too unsure! The reader needs to know exactly what to do."],
    ],
    random,
    {
      hint: "An instruction gets to the point: its verb comes first.",
      ...instructionsTeach([
        { say: "Look for the verb that says what to do.", value: `“${step.split(" ")[0]}”` },
        { say: "An instruction begins with it.", value: step },
      ]),
    },
  );
}

function instructionsTeach(steps: TeachStep[]) {
  return taught({
    ...INSTRUCTIONS,
    steps,
    visual: chain(["first", "next", "then", "finally"]),
  });
}

/** A feeling, the sentence that shows it, and one that shows another feeling. */
const SHOWN_FEELINGS: Bank<readonly [told: string, shown: string, other: string]> = [
  [
    [
      "Sam was cold.",
      "Sam's teeth chattered, and he blew on his fingers.",
      "Sam wiped his hot forehead.",
    ],
    ["Ava was happy.", "Ava skipped all the way home.", "Ava kicked a stone and said nothing."],
    ["Leo was tired.", "Leo yawned, and his eyes kept closing.", "Leo jumped out of bed."],
    [
      "The soup was hot.",
      "Steam rose from the soup, and Zoe blew on her spoon.",
      "Zoe drank the soup in one gulp.",
    ],
    [
      "Ben was scared.",
      "Ben hid behind the door and held his breath.",
      "Ben marched into the dark cave, singing.",
    ],
    [
      "Mum was cross.",
      "Mum folded her arms and tapped her foot.",
      "Mum hummed and gave me a wink.",
    ],
    [
      "The dog was hungry.",
      "The dog licked its bowl and looked up at me.",
      "The dog turned away from its bowl.",
    ],
    ["It was windy.", "Hats rolled down the street like wheels.", "Not a leaf moved."],
  ],
  [
    [
      "Nina was nervous.",
      "Nina chewed her sleeve and looked at the clock again.",
      "Nina leaned back and put her feet up.",
    ],
    [
      "The house was old.",
      "The floor creaked, and ivy grew in through the window.",
      "The paint on the door was still wet.",
    ],
    [
      "Grandad was proud.",
      "Grandad showed my photo to everyone on the bus.",
      "Grandad put my photo in a drawer.",
    ],
    [
      "The road was busy.",
      "Horns blared, and we waited five minutes to cross.",
      "A cat lay asleep in the middle of the road.",
    ],
    [
      "Ravi was bored.",
      "Ravi counted the tiles on the ceiling for the third time.",
      "Ravi leaned forward so as not to miss a word.",
    ],
    [
      "She was surprised.",
      "Her mouth fell open, and the cup slipped from her hand.",
      "She nodded as if she had known it all along.",
    ],
    [
      "The lake was calm.",
      "The mountains stood upside down in the water.",
      "Waves slapped against the boats.",
    ],
    [
      "He was in a hurry.",
      "He ran out with one arm in his coat and toast in his mouth.",
      "He tied his laces with great care, and then tied them again.",
    ],
  ],
  [
    [
      "The teacher was disappointed.",
      "The teacher closed the book quietly and looked out of the window.",
      "The teacher punched the air.",
    ],
    [
      "The town was poor.",
      "Half the shops were boarded up, and nobody mended the street lamps.",
      "New cars stood outside every house.",
    ],
    [
      "She was jealous.",
      "She smiled at her sister's prize, but her nails dug into her palm.",
      "She hugged her sister until they both fell over.",
    ],
    [
      "He was lonely.",
      "He laid the table for two, as he always had, and ate by himself.",
      "He could hardly hear himself over the laughter of his guests.",
    ],
    [
      "The meeting was tense.",
      "Nobody touched the biscuits, and a pen clicked on and off.",
      "Someone told a joke, and even the chairman wept with laughter.",
    ],
    [
      "The old man was generous.",
      "He gave away his umbrella and walked home in the rain.",
      "He counted his coins twice and put them all back.",
    ],
    [
      "The air was fresh.",
      "Somebody had left a window open, and the room smelled of cut grass.",
      "The room smelled of old socks and smoke.",
    ],
    [
      "She was determined.",
      "She wiped the mud from her knees and walked back to the start.",
      "She looked at the hill and took the bus.",
    ],
  ],
];

const SENSES: Record<string, readonly string[]> = {
  sight: [
    "a thin red line of sunset",
    "lanterns swinging in the dark",
    "silver fish flashing past",
    "a long shadow on the wall",
  ],
  hearing: ["the crunch of gravel", "a door creaking", "gulls shrieking", "the hum of a fridge"],
  smell: [
    "a whiff of bonfire smoke",
    "the scent of damp earth",
    "the stink of old socks",
    "a breath of fresh coffee",
  ],
  touch: [
    "rough bark under my palm",
    "a prickly blanket",
    "sand between my toes",
    "icy metal on my skin",
  ],
  taste: [
    "salt on my lips",
    "the sharp tang of lemon",
    "sweet, sticky toffee",
    "bitter dark chocolate",
  ],
};

const PLACES_TO_DESCRIBE: readonly (readonly [place: string, model: string])[] = [
  [
    "a forest at night",
    "The trees leaned together as if they were whispering. Somewhere above me an owl called. I could smell damp earth and old leaves, and when I reached out, my fingers met rough, cold bark. I stood still. Then, far away between the trunks, a tiny light began to dance.",
  ],
  [
    "a busy market",
    "Shouts flew over the stalls like birds. “Fresh plums! Last ones!” A smell of warm bread pulled me round the corner, where towers of oranges glowed in the sun. Somebody's basket bumped my elbow. I bit into a plum. Sweet juice ran down my chin.",
  ],
  [
    "a beach in winter",
    "Nobody had left a footprint on the grey sand. The wind tasted of salt and pulled at my hood. Far out, a single boat rose and fell. I listened to the long hiss of the waves, picked up a shell, and felt how cold it was. It was smooth, white and perfect.",
  ],
  [
    "an empty school",
    "My steps sounded far too loud in the corridor. The coats had gone from their pegs, and the air smelled of floor polish. I touched the cold handle of our classroom door. Inside, thirty chairs stood on thirty tables with their legs in the air. A clock ticked. It was waiting for us.",
  ],
  [
    "a kitchen before a party",
    "Every bowl in the house stood on the table. Steam hissed from a pan, and the smell of hot chocolate made my stomach growl. Dad's sleeves were white with flour. I dipped one finger into the icing. It was smooth and sweet, and nobody saw me. Then the doorbell rang!",
  ],
  [
    "a storm at sea",
    "The deck tipped, and a wall of black water rose above us. I clung to the wet rope until it burned my hands. Thunder cracked. Salt stung my eyes and filled my mouth. For one second the lightning showed everything: the torn sail, the white faces, and the rocks.",
  ],
];

function describe(level: Level, random: Random): MadeQuestion {
  const [told, shown, other] = pick(SHOWN_FEELINGS[level], random);
  const teaching = (value: string) =>
    taught({
      ...SHOW,
      steps: [
        { say: "Ask: what could I see, hear, smell, touch or taste there?" },
        { say: "Write that down, and leave out the name of the feeling.", value },
      ],
      visual: {
        kind: "labelled-diagram",
        params: {
          parts: ["see", "hear", "smell", "taste", "touch"],
          xs: [34, 92, 50, 50, 74],
          ys: [54, 48, 41, 15, 32],
          shape: "face",
          title: "Five ways into a place",
        },
      },
    });
  const form = random();
  if (level === 2 && form < 0.5) {
    const [place, model] = pick(PLACES_TO_DESCRIBE, random);
    return written(
      {
        question: `Describe ${place}, so that the reader feels that they are there.`,
        model,
        guidance: "Use more than one sense. Mix short sentences with long ones.",
        minWords: 40,
        maxWords: 150,
        criteria: [
          point(
            "senses",
            "At least three senses",
            "Add a sound, a smell, a taste or something you can touch.",
            {
              kind: "any-of",
              terms: [
                "see|saw|look|looked|watched|glowed|glow|light|dark|bright|shone|shining|colour|red|green|blue|black|white|grey|golden|silver|showed",
                "hear|heard|sound|sounds|sounded|noise|listened|called|ticked|shout|shouts|whispering|whispered|hiss|hissed|cracked|crunch|creaked|rang|silence|silent|loud|quiet",
                "smell|smelled|smelt|scent|stink|whiff|aroma",
                "taste|tasted|sweet|salt|salty|bitter|sour",
                "touch|touched|felt|feel|rough|smooth|cold|warm|hot|soft|wet|icy|sharp",
              ],
              min: 3,
            },
          ),
          point(
            "sentences",
            "Short and long sentences",
            "Put a very short sentence next to a long one.",
            {
              kind: "writing-quality",
              trait: "sentence-variety",
            },
          ),
          point(
            "words",
            "Ambitious words that fit",
            "Swap a tired word such as “nice” for a stronger one.",
            {
              kind: "writing-quality",
              trait: "vocabulary",
            },
          ),
          point(
            "length",
            "Between 40 and 150 words",
            "Add one more detail, or cut what is not needed.",
            {
              kind: "length",
              minWords: 40,
              maxWords: 150,
            },
          ),
        ],
      },
      { hint: "Close your eyes and stand there. What do you notice first?", ...teaching(model) },
    );
  }
  if (level < 2 && form < 0.4) {
    const bins = some(Object.keys(SENSES), level === 0 ? 2 : 3, random);
    return sortInto(
      "Which sense does each detail use?",
      bins,
      bins.flatMap((bin) =>
        some(SENSES[bin] ?? [], 2, random).map((item): [string, string] => [item, bin]),
      ),
      random,
      {
        hint: "Which part of your body would notice it?",
        ...teaching("one detail for each sense"),
      },
    );
  }
  return choice(
    `${told}\nWhich sentence shows this instead of telling it?`,
    shown,
    [
      [
        told.replace(" was ", " was really, really "),
        "“Really” makes it longer, but there is still no picture.",
      ],
      [
        told.replace(/ was (.*)\.$/, " was so $1 that I cannot find the words to describe it."),
        "Now it is even longer, but what would you draw?",
      ],
      [other, "This does show something, but it is the opposite."],
    ],
    random,
    { hint: "Which sentence could you draw or film?", ...teaching(shown) },
  );
}

const GREETINGS: readonly (readonly [reader: string, greeting: string, ending: string])[] = [
  ["a manager whose name you do not know", "Dear Sir or Madam,", "Yours faithfully,"],
  ["a doctor whose name you know", "Dear Dr Khan,", "Yours sincerely,"],
  ["your best friend", "Hi Sam,", "See you soon,"],
];

/** What the writer wants, how to put it, and how not to: too casual, then too rude. */
const LETTER_SENTENCES: readonly (readonly [
  aim: string,
  polite: string,
  casual: string,
  rude: string,
])[] = [
  [
    "complain about a torch",
    "I am writing to complain about a torch that does not work.",
    "Hey, what's up with this torch?",
    "Your torch is rubbish, and only a fool would buy anything from you.",
  ],
  [
    "thank a fire station",
    "Thank you for showing our class round the fire station.",
    "Cheers for the tour, guys!",
    "The tour of your fire station was not nearly as bad as I had feared.",
  ],
  [
    "ask for a map",
    "I would be grateful if you could send me a map.",
    "Got a map for me?",
    "Send me a map at once, because I do not like to wait.",
  ],
  [
    "say sorry for a broken fence",
    "I apologise for the damage to your fence.",
    "Oops, sorry about the fence!",
    "It is not my fault that your fence broke.",
  ],
  [
    "invite the mayor",
    "We would be delighted if you could open our summer fair.",
    "Hiya! Fancy coming along to our fair for a laugh and some cake?",
    "You have to open our fair.",
  ],
  [
    "suggest a bicycle rack",
    "I would like to suggest a bicycle rack near the gate.",
    "Bike rack? Pretty please?",
    "Anyone with a brain would have built a bicycle rack.",
  ],
  [
    "apply to be a school librarian",
    "I would like to apply for the post of librarian.",
    "I'm up for that library thing.",
    "You would be very silly not to choose me for the library.",
  ],
  [
    "ask about opening times",
    "Could you please tell me when the pool opens?",
    "When are you lot open?",
    "Why can you people never say when your pool opens?",
  ],
];

const LETTER_PARTS = [
  "your address and the date",
  "the greeting",
  "your reason for writing",
  "the details",
  "what you would like to happen",
  "the polite ending and your name",
] as const;

/** Who the letter is to and why, words that name the reason, and the middle of a model. */
const LETTERS_TO_WRITE: readonly (readonly [task: string, terms: string, body: string])[] = [
  [
    "to your head teacher, Mrs Lane, to ask for a new club",
    "club",
    "I am writing to ask whether our school could start a chess club.\n\nTwelve pupils in Year 5 would like to join. We could use the library on Tuesdays, and my mother has offered to help.\n\nI would be grateful if you could tell us what you think.",
  ],
  [
    "to the manager of a museum, Mr Reed, to thank him for a visit",
    "thank|thanks|grateful",
    "I am writing to thank you for our visit to the museum last Friday.\n\nWe loved the mummy, and your guide answered all our questions. I have already told my family about the secret door.\n\nWe hope to come again next year.",
  ],
  [
    "to the council, to ask for a safe crossing near your school",
    "crossing|cross|road",
    "I am writing to ask for a crossing in Park Road.\n\nOver two hundred children cross this road every morning. The cars are fast, and the bend hides them until the last moment.\n\nPlease visit us at half past eight and see for yourselves.",
  ],
  [
    "to a toy shop, to complain about a broken robot",
    "broken|broke|does not work|doesn't work|stopped working|complain|faulty",
    "I am writing to complain about a robot that I bought in your shop on Saturday.\n\nIt walked for two minutes and then stopped. New batteries did not help, so I think that it is broken.\n\nPlease could you send me a new one, or return my money?",
  ],
  [
    "to an author you like, Ms Bird, to invite her to your school",
    "invite|come to our school|visit our school|visit us",
    "I am writing to invite you to our school.\n\nOur class has read all your books, and we have written a play about your brave hedgehog. We perform it on the third of May.\n\nIt would make us very happy if you could be there.",
  ],
];

function letters(level: Level, random: Random): MadeQuestion {
  const [reader, greeting, ending] = pick(GREETINGS, random);
  const teaching = (value: string) =>
    taught({
      ...LETTER,
      steps: [
        { say: "Who is going to read the letter, and do you know the name?" },
        { say: "Choose the words that suit this reader.", value },
      ],
      visual: {
        kind: "labelled-diagram",
        params: {
          parts: ["address, date", "greeting", "reason", "details", "polite ending"],
          xs: [80, 15, 25, 75, 20],
          ys: [92, 75, 60, 42, 12],
          shape: "rect",
          title: "A formal letter",
        },
      },
    });
  const form = random();
  if (level === 0 && form < 0.4) {
    return pairUp(
      "Match each beginning of a letter to its ending.",
      GREETINGS.map(([, left, right]) => [left, right]),
      random,
      { hint: "“Sincerely” goes with a name you know.", ...teaching(`${greeting} … ${ending}`) },
    );
  }
  if (level === 0 && form < 0.7) {
    return choice(
      `You are writing to ${reader}. Your letter begins “${greeting}”. How does it end?`,
      ending,
      GREETINGS.filter(([other]) => other !== reader).map(([other, , wrong]) => [
        wrong,
        `That suits ${other}.`,
      ]),
      random,
      { hint: "Do you know the name? Do you know the person well?", ...teaching(ending) },
    );
  }
  if (level === 2 && form < 0.6) {
    const [task, terms, body] = pick(LETTERS_TO_WRITE, random);
    const name = /(?:Mrs|Mr|Ms) \w+/.exec(task)?.[0];
    const model = `Dear ${name ?? "Sir or Madam"},\n\n${body}\n\nYours ${name ? "sincerely" : "faithfully"},\nAlex Green`;
    return written(
      {
        question: `Write a formal letter ${task}.`,
        model,
        guidance: "Leave an empty line between your paragraphs. You need not write the address.",
        minWords: 40,
        maxWords: 180,
        rows: 12,
        criteria: [
          point(
            "greeting",
            "A greeting",
            "Begin with “Dear” and the name, or with “Dear Sir or Madam”.",
            {
              kind: "any-of",
              terms: ["dear"],
            },
          ),
          point(
            "reason",
            "The reason for writing",
            "Say in your first sentence why you are writing.",
            {
              kind: "any-of",
              terms: [terms],
            },
          ),
          point(
            "ending",
            "A polite ending that fits",
            "End with “Yours sincerely” after a name, or “Yours faithfully” without one.",
            {
              kind: "any-of",
              terms: [name ? "yours sincerely" : "yours faithfully"],
            },
          ),
          point(
            "paragraphs",
            "At least three paragraphs",
            "Give the reason, the details and your wish a paragraph each.",
            {
              kind: "structure",
              minParagraphs: 3,
            },
          ),
          point(
            "tone",
            "A polite tone from start to end",
            "Read it aloud as if you were the person who gets it.",
            {
              kind: "human",
              why: "Whether a letter is polite depends on more than single words.",
            },
          ),
        ],
      },
      {
        hint: "Why are you writing? What should the reader know? What should the reader do?",
        ...teaching(model),
      },
    );
  }
  if (level > 0 && form < 0.8) {
    const parts = some([0, 1, 2, 3, 4, 5], level === 1 ? 4 : 5, random)
      .sort()
      .map((i) => LETTER_PARTS[i] as string);
    return inOrder(
      "Put the parts of a formal letter in order, from top to bottom.",
      parts,
      random,
      {
        hint: "Think of a letter you have seen. What stands at the top?",
        ...teaching(parts.join(", ")),
      },
      ["top", "bottom"],
    );
  }
  const [aim, polite, casual, rude] = pick(LETTER_SENTENCES, random);
  return choice(
    `You write a formal letter to ${aim}. Which sentence fits?`,
    polite,
    [
      [casual, "This would suit a friend, but not a formal letter."],
      [rude, "This sounds rude. Would you help someone who writes like this?"],
    ],
    random,
    { hint: "Imagine that you are the person who opens the letter.", ...teaching(polite) },
  );
}

/** What a linking word announces. */
const LINK_JOBS: Record<string, string> = {
  However: "brings in something that does not fit what came before",
  Therefore: "brings in a result",
  "For example": "brings in an example",
  Meanwhile: "tells what happens at the same time",
  "In addition": "adds another point of the same kind",
  Finally: "brings in the last thing",
  Instead: "tells what happened in place of something",
  Afterwards: "tells what came later",
  Nevertheless: "brings in something that happened in spite of this",
  Consequently: "brings in a result",
  "In contrast": "brings in a difference",
  Similarly: "brings in something alike",
  Furthermore: "adds another point of the same kind",
  "In other words": "says the same thing again more simply",
};

/** Two sentences with the link between them, and links that do not fit. */
const LINKED: readonly (readonly (readonly [line: string, wrong: string])[])[] = [
  [
    ["We wanted to go to the beach. {However}, it was raining.", "Therefore/For example"],
    ["The road was icy. {Therefore}, the school was closed.", "However/For example"],
    [
      "Many animals sleep in winter. {For example}, hedgehogs sleep for months.",
      "However/Meanwhile",
    ],
    ["Mum cooked the dinner. {Meanwhile}, Dad put up the tent.", "Therefore/For example"],
    ["The park has a pond. {In addition}, there is a playground.", "Therefore/Instead"],
    ["We climbed for six hours. {Finally}, we reached the top.", "For example/Instead"],
    ["She did not take the bus. {Instead}, she walked.", "For example/Meanwhile"],
    ["First we had lunch. {Afterwards}, we played cards.", "However/For example"],
    [
      "Sharks have lived for a very long time. {For example}, some were here before the trees.",
      "However/Therefore",
    ],
    ["He practised every day. {Therefore}, he won the race.", "However/Instead"],
    ["The shop was about to close. {However}, the owner let us in.", "Therefore/For example"],
    ["The cake was in the oven. {Meanwhile}, we washed the bowls.", "For example/Instead"],
  ],
  [
    ["The climb was dangerous. {Nevertheless}, they kept going.", "Consequently/Similarly"],
    [
      "The river burst its banks. {Consequently}, the fields were flooded.",
      "Nevertheless/In contrast",
    ],
    ["A dog needs a walk every day. {In contrast}, a cat walks alone.", "Consequently/Furthermore"],
    [
      "Bats hunt at night. {Similarly}, owls look for food in the dark.",
      "In contrast/Consequently",
    ],
    [
      "The soup is cheap and quick to make. {Furthermore}, it is healthy.",
      "Nevertheless/In contrast",
    ],
    [
      "Hedgehogs are nocturnal. {In other words}, they are awake at night.",
      "Nevertheless/Similarly",
    ],
    [
      "The film got dreadful reviews. {Nevertheless}, the cinema was full.",
      "Consequently/Similarly",
    ],
    ["Nobody had watered the plants. {Consequently}, they had died.", "Nevertheless/In contrast"],
    [
      "The village has no shop. {Furthermore}, it has lost its last bus.",
      "Nevertheless/In contrast",
    ],
    [
      "Summers here are hot and dry. {In contrast}, the winters are very wet.",
      "Consequently/In other words",
    ],
    ["The map was out of date. {Consequently}, we got lost.", "Nevertheless/Similarly"],
    ["Deserts are arid. {In other words}, they hardly ever have rain.", "Nevertheless/In contrast"],
  ],
];

/** Sentences that ought to be two paragraphs, where the second begins, and why. */
const PARAGRAPHS: readonly (readonly [sentences: readonly string[], at: number, change: string])[] =
  [
    [
      [
        "We packed the car and drove to the lake.",
        "Dad sang all the way there.",
        "The next morning, I woke to the sound of rain.",
        "Water was dripping on my nose.",
      ],
      2,
      "time",
    ],
    [
      [
        "The kitchen was warm and smelled of soup.",
        "Gran was humming at the stove.",
        "Outside, in the frozen yard, a fox was waiting.",
        "Its breath hung in the air.",
      ],
      2,
      "place",
    ],
    [
      [
        "Foxes are clever hunters.",
        "They can hear a mouse under the snow.",
        "Badgers live mostly on worms.",
        "A badger can eat hundreds of them in a night.",
      ],
      2,
      "topic",
    ],
    [
      [
        "“Where have you been?” asked Dad.",
        "He looked at the clock.",
        "“I missed the bus,” said Lila.",
        "She took off her wet shoes.",
      ],
      2,
      "speaker",
    ],
    [
      [
        "Tom hid the letter under his bed.",
        "He told nobody.",
        "He hoped that everyone would forget about it.",
        "Three weeks later, a second letter came.",
      ],
      3,
      "time",
    ],
    [
      [
        "The ship left the harbour at dawn.",
        "On the other side of the world, Kai was going to bed.",
        "He put his shell to his ear.",
        "He thought that he could hear a whistle.",
      ],
      1,
      "place",
    ],
    [
      [
        "“This path is the right one,” said Bea.",
        "She pointed at the map.",
        "She was quite sure of herself.",
        "“The map is upside down,” said Theo.",
      ],
      3,
      "speaker",
    ],
    [
      [
        "Volcanoes can destroy whole towns.",
        "Yet millions of people live close to one.",
        "The soil there is good for farming.",
        "Earthquakes come without any warning.",
      ],
      3,
      "topic",
    ],
    [
      [
        "In 1900, most people here worked on farms.",
        "They rose at five.",
        "Today, most of them work in offices.",
        "Many rise at seven.",
      ],
      2,
      "time",
    ],
    [
      [
        "The attic was dark and full of dust.",
        "Nobody had been there for years.",
        "Down in the garden, the party had begun.",
        "Music floated over the hedge.",
      ],
      2,
      "place",
    ],
    [
      [
        "Bicycles need no petrol.",
        "They keep you fit as well.",
        "They take up hardly any room.",
        "Buses are better for long journeys.",
      ],
      3,
      "topic",
    ],
    [
      [
        "“Can you keep a secret?” whispered Finn.",
        "“Of course I can,” said Maya.",
        "She moved closer.",
        "She had never told one in her life.",
      ],
      1,
      "speaker",
    ],
  ];

function linkIdeas(level: Level, random: Random): MadeQuestion {
  if (level < 2) {
    const [line, wrong] = pick(LINKED[level] ?? [], random);
    const [before, link, after] = line.split(/[{}]/) as [string, string, string];
    return choice(
      `${before}___${after}\nWhich link fits best?`,
      link,
      wrong.split("/").map((other) => [other, `“${other}” ${LINK_JOBS[other]}.`]),
      random,
      {
        hint: "How does the second sentence follow: as a result, a surprise, an example or an extra?",
        ...taught({
          ...COHESION,
          steps: [
            { say: "Read both sentences without a link.", expr: `${before}…${after}` },
            { say: `You need a word that ${LINK_JOBS[link]}.`, value: link },
          ],
          visual: chain([before.trim().split(" ").slice(0, 2).join(" "), link, "…"]),
        }),
      },
    );
  }
  const [sentences, at, change] = pick(PARAGRAPHS, random);
  const right = sentences[at] as string;
  return choice(
    `${sentences.join(" ")}\nThis should be two paragraphs. Which sentence starts the second one?`,
    right,
    sentences
      .filter((sentence) => sentence !== right)
      .map(
        (sentence, i): Mistake => [
          sentence,
          i === 0
            ? "This starts the first paragraph. Where does something change?"
            : `No new ${change} begins here.`,
        ],
      ),
    random,
    {
      hint: "Look for a new time, a new place, a new topic or a new speaker.",
      ...taught({
        ...COHESION,
        steps: [
          { say: "Read on until something changes: time, place, topic or speaker.", value: change },
          { say: "Start a new paragraph there.", value: right },
        ],
        visual: chain(["time", "place", "topic", "speaker"]),
        exam: {
          archetype: "Organise a text into paragraphs",
          trap: "Starting a new paragraph after a fixed number of lines.",
          check: "Can you name what changes: time, place, topic or speaker?",
          marks: 1,
          commandWord: "Mark",
          earns: ["The paragraph break where the change happens"],
        },
      }),
    },
  );
}

/** The parts of an argument: view, reason, example, the other side, and an answer to it. */
const ARGUMENTS: readonly (readonly [
  view: string,
  reason: string,
  example: string,
  otherSide: string,
  reply: string,
])[] = [
  [
    "Our town needs more trees.",
    "Trees cool the streets in summer.",
    "On one hot day in July, the shady side of Mill Road was five degrees cooler.",
    "Some people say that leaves make a mess in autumn.",
    "A broom is cheaper than a heatwave.",
  ],
  [
    "Phones should stay in bags during lessons.",
    "Every message breaks your concentration.",
    "In my last maths lesson, I looked at my phone six times.",
    "Some people say that phones are useful for looking things up.",
    "A teacher can allow them for that, and only for that.",
  ],
  [
    "Everyone should learn to cook.",
    "Food that you cook yourself is cheaper and healthier.",
    "A bowl of my lentil soup costs forty pence.",
    "Some people say that they have no time.",
    "An omelette is ready before a delivery has left the shop.",
  ],
  [
    "The school library should open on Saturdays.",
    "Many pupils have no quiet place at home.",
    "My friend does his homework on the stairs.",
    "Some people say that a librarian would cost too much.",
    "Four parents have already offered to help.",
  ],
  [
    "Cyclists need lanes of their own.",
    "Separate lanes prevent accidents.",
    "Two pupils were knocked off their bikes in Station Road last year.",
    "Some people say that there is no room for them.",
    "One row of parked cars would be room enough.",
  ],
  [
    "Homework should be shorter.",
    "Tired pupils learn nothing.",
    "Last night I copied the same line twice and did not notice.",
    "Some people say that practice makes perfect.",
    "It does, but only if you are awake.",
  ],
  [
    "Every school should keep chickens.",
    "Animals teach children to care for others.",
    "In our school, the quietest boy in the class now leads the egg team.",
    "Some people say that chickens are too much work.",
    "Ten minutes a day are enough when a class shares the job.",
  ],
  [
    "Schools should teach us to repair things.",
    "Every year we throw away things that only need a new screw.",
    "Last week I mended our lamp with a piece of wire from the shed.",
    "Some people say that new things are cheap.",
    "They are cheap for us, but not for the planet.",
  ],
  [
    "Our street should close to cars on Sundays.",
    "Children need a place to play that is close to home.",
    "When the road was closed for repairs, eleven of us played cricket there all day.",
    "Some people say that they need their cars on Sundays.",
    "They could park round the corner for one day a week.",
  ],
];

const ARGUMENT_PARTS = [
  "view",
  "reason",
  "example",
  "other side",
  "answer to the other side",
] as const;

function viewpoint(level: Level, random: Random): MadeQuestion {
  const argument = pick(ARGUMENTS, random);
  const [view, reason, example, otherSide, reply] = argument;
  const teaching = (value: string) =>
    taught({
      ...VIEWPOINT,
      steps: [
        { say: "Say what you think.", expr: view },
        { say: "Give a reason and prove it.", expr: `${reason} ${example}` },
        { say: "Name the other side and answer it.", value },
      ],
      visual: chain(["view", "reason", "example", "but some say", "answer"]),
      exam: {
        archetype: "Write to present a point of view",
        trap: "Saying the same thing three times in different words.",
        check: "Cover your first paragraph. Do your reasons still prove it?",
        marks: 7,
        commandWord: "Argue",
        earns: [
          "A clear view",
          "Reasons with examples",
          "An answer to the other side",
          "Varied sentences and accurate marks",
        ],
      },
    });
  if (level === 0) {
    const shown = some([0, 1, 2, 3, 4], 4, random).sort();
    return pairUp(
      "Match each sentence to its job in the argument.",
      shown.map((i): [string, string] => [argument[i] as string, ARGUMENT_PARTS[i] as string]),
      random,
      { hint: "The view is the sentence that all the others talk about.", ...teaching(reply) },
    );
  }
  if (level === 1) {
    return random() < 0.5
      ? choice(
          `${view}\n${otherSide}\nWhich sentence answers the other side?`,
          reply,
          [
            [reason, "This is a reason for your own view. It does not answer what others say."],
            [example, "This is an example. It does not answer what others say."],
            ["That is just silly.", "An insult is not an answer. It makes readers trust you less."],
          ],
          random,
          {
            hint: "Which sentence talks about the same thing as the other side?",
            ...teaching(reply),
          },
        )
      : choice(
          `${view} ${reason}\nWhich sentence proves this with an example?`,
          example,
          [
            [otherSide, "This is what the other side says."],
            [
              "Everybody knows that this is true.",
              "This only sounds like proof. What exactly do they know?",
            ],
            ["This is really, really important.", "Saying it louder does not prove it."],
          ],
          random,
          { hint: "Look for a place, a number or something that happened.", ...teaching(example) },
        );
  }
  const claim = view.charAt(0).toLowerCase() + view.slice(1);
  const model = `I believe that ${claim} Who could be against that?\n\n${reason} ${example} That is why we should act now, and not wait until somebody else does it for us.\n\n${otherSide} However, that argument is weak. ${reply} So what are we waiting for?`;
  return written(
    {
      question: `“${view}” Write an article for your school's website in which you argue for or against this view.`,
      model,
      guidance:
        "Plan for five minutes: your view, two reasons, the other side and your answer to it.",
      minWords: 60,
      maxWords: 350,
      rows: 14,
      criteria: [
        point("view", "A clear view", "Say in your first paragraph whether you agree.", {
          kind: "any-of",
          terms: [
            "i believe|i think|in my opinion|in my view|i am convinced|i agree|i disagree|we must|we need|should|should not",
          ],
        }),
        point(
          "reasons",
          "Reasons that support your view",
          "Give each reason an example that the reader can picture.",
          {
            kind: "judged",
            criterion: "Reasons support the view",
          },
          2,
        ),
        point(
          "other-side",
          "An answer to the other side",
          "Name what others say, and answer it with “however”.",
          {
            kind: "all-of",
            terms: [
              "some people|some say|others|critics|opponents|you may say|you might say|it is true|many people",
              "however|but|yet|nevertheless|although|on the other hand",
            ],
          },
        ),
        point(
          "paragraphs",
          "At least three paragraphs",
          "Leave an empty line where a new point begins.",
          {
            kind: "structure",
            minParagraphs: 3,
          },
        ),
        point(
          "variety",
          "Short and long sentences",
          "Follow a long sentence with a very short one.",
          {
            kind: "writing-quality",
            trait: "sentence-variety",
            min: 8,
          },
        ),
        point(
          "punctuation",
          "Three different marks or more",
          "Try a question mark, a colon or a pair of dashes.",
          {
            kind: "writing-quality",
            trait: "punctuation-range",
            min: 3,
          },
        ),
      ],
    },
    {
      hint: "Which of your reasons would convince somebody who disagrees? Put that one last.",
      ...teaching(reply),
    },
  );
}

export const writingStrand: Strand = {
  strand: "Writing",
  standard: "National curriculum in England: composition",
  topics: [
    {
      id: "first-writing",
      title: "Sentences and stories",
      year: 2,
      emoji: "✏️",
      intro: "One good sentence is a start. Four good sentences can be a story.",
      skills: [
        {
          id: "writing-sentences",
          label: "Build a sentence",
          year: 1,
          emoji: "🧱",
          standardCode: "Year 1 writing · Sentences",
          needs: ["punctuation-capitals"],
          make: buildSentences,
        },
        {
          id: "writing-stories",
          label: "Plan a story",
          year: 2,
          emoji: "🐌",
          standardCode: "Year 2 writing · Planning",
          needs: ["writing-sentences"],
          make: planStories,
        },
      ],
    },
    {
      id: "writing-for-readers",
      title: "Writing for a reader",
      year: 4,
      emoji: "💌",
      intro:
        "A recipe, a letter and a spooky forest need different words. Think of who will read yours.",
      skills: [
        {
          id: "writing-instructions",
          label: "Write instructions",
          year: 3,
          emoji: "🥪",
          standardCode: "Year 3 writing · Instructions",
          needs: ["writing-sentences"],
          make: writeInstructions,
        },
        {
          id: "writing-descriptions",
          label: "Show, don't tell",
          year: 4,
          emoji: "🌲",
          standardCode: "Year 4 writing · Description",
          needs: ["writing-stories"],
          make: describe,
        },
        {
          id: "writing-letters",
          label: "Formal letters",
          year: 5,
          emoji: "✉️",
          standardCode: "Year 5 writing · Letters",
          needs: ["writing-instructions"],
          make: letters,
        },
      ],
    },
    {
      id: "writing-that-convinces",
      title: "Writing that convinces",
      year: 8,
      emoji: "📣",
      intro: "Order your ideas, link them well, and readers will follow you to the last line.",
      skills: [
        {
          id: "writing-links-paragraphs",
          label: "Links and paragraphs",
          year: 6,
          emoji: "⛓️",
          standardCode: "Year 6 writing · Cohesion",
          needs: ["grammar-conjunctions"],
          make: linkIdeas,
        },
        {
          id: "writing-viewpoint",
          label: "Argue your point",
          year: 9,
          emoji: "🎤",
          standardCode: "GCSE English Language · AO5",
          needs: ["writing-links-paragraphs"],
          make: viewpoint,
        },
      ],
    },
  ],
};
