import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { waterCycle } from "../drawings/waterCycle.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  fillGaps,
  type Idea,
  inOrder,
  limited,
  matchThem,
  some,
  trueOrFalse,
  withRule,
} from "../makers/forms.ts";
import { findThePart, labelTheParts, nameThePart } from "../makers/pictures.ts";
import { hotParticles } from "../makers/rules.ts";

/* ---- Rocks, soils and fossils ---- */

const rocks = [
  {
    name: "granite",
    looks: "speckled crystals",
    hard: true,
    soaks: false,
    fizzes: false,
    use: "kitchen tops and kerbs",
  },
  {
    name: "chalk",
    looks: "white powder that rubs off",
    hard: false,
    soaks: true,
    fizzes: true,
    use: "drawing on pavements",
  },
  {
    name: "slate",
    looks: "thin flat layers",
    hard: true,
    soaks: false,
    fizzes: false,
    use: "roof tiles",
  },
  {
    name: "sandstone",
    looks: "grains of sand that you can feel",
    hard: false,
    soaks: true,
    fizzes: false,
    use: "walls of old buildings",
  },
  {
    name: "marble",
    looks: "smooth, with coloured veins",
    hard: true,
    soaks: false,
    fizzes: true,
    use: "statues and floors",
  },
] as const;

type Rock = (typeof rocks)[number];

const rockIdea: Idea = {
  hint: "Test it in your mind: scratch it, drip water on it, look at it closely.",
  rule: "We tell rocks apart by their looks and by simple tests.",
  ruleId: "test-rocks-to-name-them",
  concept:
    "How a rock was made decides whether it has crystals, grains or layers, and whether water can get in.",
  visual: {
    kind: "venn",
    params: {
      a: "hard to scratch",
      b: "fizzes with acid",
      onlyA: 2,
      both: 1,
      onlyB: 1,
      neither: 1,
      title: "Five rocks",
    },
    caption: "Marble is in the middle, chalk on the right, and sandstone outside.",
  },
};

const soilIdea = withRule(rockIdea, {
  rule: "Soil is tiny pieces of rock mixed with what is left of plants and animals.",
  ruleId: "soil-is-broken-rock",
  concept:
    "The larger the pieces, the wider the gaps between them, and the faster water runs through.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["rock", "pieces", "plants", "soil"], title: "How soil forms" },
  },
});

const fossilIdea = withRule(rockIdea, {
  rule: "A fossil is the trace of a living thing in rock.",
  ruleId: "fossils-lie-in-rock",
  concept: "Mud or sand covers the animal, and layer upon layer it all turns to rock.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["animal", "mud", "rock", "fossil"],
      title: "How a fossil forms",
    },
  },
});

function tests({ name, looks, hard, soaks, fizzes }: Rock): string {
  return `${capitalise(name)}: ${looks}; ${hard ? "hard" : "easy"} to scratch; ${soaks ? "soaks up water" : "lets no water in"}; ${fizzes ? "fizzes" : "does not fizz"} with acid.`;
}

const nameRock: Form = (random) => {
  const shown = some(rocks, 4, random);
  const rock = pick(shown, random);
  const clue = pick(
    [
      `It has ${rock.looks}.`,
      `It is ${rock.hard ? "hard" : "easy"} to scratch, ${rock.soaks ? "soaks up water" : "lets no water in"} and ${rock.fizzes ? "fizzes" : "does not fizz"} with acid.`,
    ],
    random,
  );
  const matches = (other: Rock) =>
    clue.startsWith("It has")
      ? other === rock
      : other.hard === rock.hard && other.soaks === rock.soaks && other.fizzes === rock.fizzes;
  const others = shown.filter((other) => !matches(other));
  return choice(
    `Use the notes. Which rock is it? ${clue.replace("It has white", "It is a white").replace("It has smooth", "It is smooth")}`,
    rock.name,
    others.map((other) => [other.name, tests(other)]),
    random,
    explained(rockIdea, [tests(rock)], {
      passage: {
        title: "Notes on rocks",
        text: shown
          .filter((one) => one === rock || others.includes(one))
          .map(tests)
          .join("\n"),
      },
      hint: "Go through the notes one test at a time, and cross out what does not fit.",
    }),
  );
};

const useRock = limited(4, (random) => {
  const asks = [
    {
      ask: "Which rock makes the best roof tiles?",
      answer: "slate",
      wrong: {
        chalk: "Chalk soaks up water and crumbles.",
        granite: "Granite is hard, but it does not split into thin sheets.",
        sandstone: "Sandstone soaks up water.",
      },
      why: "Slate splits into thin sheets and lets no water in.",
    },
    {
      ask: "Which rock is best for a kerb that lorries drive over?",
      answer: "granite",
      wrong: {
        chalk: "Chalk would crumble.",
        sandstone: "Sandstone wears away quickly.",
        slate: "Slate is hard, but its thin layers split off.",
      },
      why: "Granite is very hard and does not split.",
    },
    {
      ask: "Which rock can you draw with on the pavement?",
      answer: "chalk",
      wrong: {
        granite: "Granite is so hard that it scratches the pavement.",
        slate: "You can draw on slate, but hardly with it.",
        marble: "Marble is too hard to rub off.",
      },
      why: "Chalk is soft, and a little of it rubs off.",
    },
    {
      ask: "Rain seeps into a garden wall, freezes and cracks the stone. Which rock is the wall probably made of?",
      answer: "sandstone",
      wrong: {
        granite: "Granite lets no water in.",
        slate: "Slate lets no water in.",
        marble: "Marble lets hardly any water in.",
      },
      why: "Water gets between the grains of sandstone.",
    },
  ];
  const { ask, answer, wrong, why } = pick(asks, random);
  return choice(
    ask,
    answer,
    Object.entries(wrong),
    random,
    explained(rockIdea, [why], { hint: "What does the job need: hard, soft, thin or waterproof?" }),
  );
});

const drainage = limited(3, (random) => {
  const data = [
    { label: "sandy soil", value: randInt(78, 90, random) },
    { label: "garden soil", value: randInt(50, 62, random) },
    { label: "clay soil", value: randInt(12, 24, random) },
  ];
  const own = {
    passage: {
      title: "Which soil lets water through?",
      text: "Kai puts the same amount of three soils into funnels and pours 100 ml of water into each. After five minutes he measures what has run through.",
    },
    diagram: { kind: "bar", caption: "Water that ran through (ml)", data },
    visual: {
      kind: "graph",
      params: {
        kind: "bar",
        xs: [0, 1, 2],
        ys: data.map(({ value }) => value),
        categories: data.map(({ label }) => label),
        yLabel: "ml",
      },
    },
  };
  const soil = pick(data, random);
  const asks = [
    () =>
      choice(
        "A football pitch is always full of puddles. Which soil is it probably on?",
        "clay soil",
        [
          ["sandy soil", "Water runs through sand quickly, so puddles vanish."],
          ["garden soil", "More than half of the water ran through garden soil."],
        ],
        random,
        explained(soilIdea, ["Clay lets the least water through, so the water stays on top."], {
          ...own,
          hint: "Through which soil did the least water run?",
        }),
      ),
    () =>
      choice(
        "A cactus rots when its roots stay wet. Which soil is best for it?",
        "sandy soil",
        [
          ["clay soil", "Clay holds most of the water, so the roots would stay wet."],
          ["garden soil", "It holds more water than sand does."],
        ],
        random,
        explained(soilIdea, ["Sand lets the most water through, so it dries first."], {
          ...own,
          hint: "Through which soil did the most water run?",
        }),
      ),
    () =>
      numberChoice(
        `How much of the 100 ml stayed in the ${soil.label}?`,
        100 - soil.value,
        [
          [soil.value, "That is the water that ran through. How much stayed?"],
          [100, "Some of it ran through."],
        ],
        random,
        {
          ...explained(
            soilIdea,
            [
              {
                say: "What did not run through has stayed.",
                expr: `100 − ${soil.value}`,
                value: 100 - soil.value,
                valueText: `${100 - soil.value} ml`,
              },
            ],
            { ...own, hint: "He poured in 100 ml. How much came out?" },
          ),
          show: (ml) => `${ml} ml`,
        },
      ),
  ];
  return pick(asks, random)();
});

/* ---- The water cycle ---- */

const cycleIdea: Idea = {
  ...hotParticles,
  hint: "Follow one drop. Where is it warm, and where is it cold?",
  rule: "Water evaporates, condenses into clouds, falls as rain and flows back to the sea.",
  ruleId: "the-water-cycle",
  concept:
    "The Sun keeps it going: it gives water the energy to rise. No water is lost, it only changes place and state.",
  visual: {
    kind: "cycle",
    params: { stages: ["sea", "vapour", "cloud", "rain", "river"], title: "The water cycle" },
  },
  exam: {
    archetype: "Name a step of the water cycle.",
    trap: "Clouds are not water vapour: they are tiny drops that have already condensed.",
    check: "Evaporation goes up, rain comes down.",
    marks: 1,
    commandWord: "Name",
  },
};

const drying = limited(3, (random) => {
  const base = randInt(5, 7, random);
  const data = [
    { label: "cold, still", value: base + 6 },
    { label: "cold, windy", value: base + 3 },
    { label: "warm, still", value: base },
    { label: "warm, windy", value: base - 3 },
  ];
  const own = {
    passage: {
      title: "Drying socks",
      text: "Four equal wet socks hang in four places. Rosie notes how many hours each one takes to dry.",
    },
    diagram: { kind: "bar", caption: "Hours until dry", data },
    visual: {
      kind: "graph",
      params: {
        kind: "bar",
        xs: [0, 1, 2, 3],
        ys: data.map(({ value }) => value),
        categories: data.map(({ label }) => label),
        yLabel: "hours",
      },
    },
  };
  const asks = [
    () =>
      choice(
        "Where did the water evaporate fastest?",
        "in the warm, windy place",
        [
          ["in the cold, still place", "That sock took the longest."],
          ["in the cold, windy place", "Wind helps, but warmth was missing."],
          ["in the warm, still place", "Warmth helps, but wind was missing."],
        ],
        random,
        explained(cycleIdea, ["The shortest bar is the sock that dried first."], {
          ...own,
          hint: "Fast drying means few hours.",
        }),
      ),
    () =>
      choice(
        "Which two socks show whether wind matters?",
        "warm, still and warm, windy",
        [
          ["cold, still and warm, windy", "Two things differ: the warmth and the wind."],
          [
            "cold, still and warm, still",
            "Neither has any wind. They show whether warmth matters.",
          ],
          ["cold, windy and warm, windy", "Both have wind. They show whether warmth matters."],
        ],
        random,
        explained(cycleIdea, ["Both are warm, and only the wind is different."], {
          ...own,
          hint: "Only one thing may be different: the wind.",
        }),
      ),
    () =>
      numberChoice(
        "How many hours faster did the sock dry in the warm, still place than in the cold, still place?",
        6,
        [
          [3, "That is what the wind did. Compare the two still places."],
          [base, "That is how long the warm sock took."],
          [base + 6, "That is how long the cold sock took."],
        ],
        random,
        explained(
          cycleIdea,
          [
            {
              say: "Take away the shorter time.",
              expr: `${base + 6} − ${base}`,
              value: 6,
              valueText: "6 hours",
            },
          ],
          { ...own, hint: "Read both bars and compare them." },
        ),
      ),
  ];
  return pick(asks, random)();
});

export const rocksAndWaterTopic: Topic = {
  id: "rocks-and-water",
  title: "Rocks, soil and water",
  year: 4,
  emoji: "🪨",
  intro:
    "The water in your glass may once have been drunk by a dinosaur, and the chalk on the board was once alive. The ground and the rain have long stories.",
  skills: [
    {
      id: "rocks-soils-and-fossils",
      label: "Rocks, soils and fossils",
      year: 3,
      emoji: "🪨",
      needs: ["choosing-materials"],
      make: byLevel(
        [nameRock, useRock],
        [
          nameRock,
          drainage,
          inOrder(fossilIdea, [
            {
              ask: "How does a fossil form? Put the steps in order.",
              items: [
                "A sea animal dies and sinks",
                "Mud and sand cover it",
                "The layers turn to rock",
                "The rock is pushed up out of the sea",
                "The rock wears away and the fossil shows",
              ],
              count: 4,
              leftLabel: "long ago",
              rightLabel: "today",
              why: "The animal has to be covered soon, or nothing is left. Turning to rock takes millions of years.",
              hint: "What must happen to the animal first?",
            },
          ]),
          inOrder(soilIdea, [
            {
              ask: "How does rock turn into soil? Put the steps in order.",
              items: [
                "Rain, frost and wind crack the rock",
                "Small pieces break off",
                "Plants grow among them and die",
                "Rotten plants mix with the pieces",
              ],
              why: "Soil is broken rock mixed with what is left of plants and animals.",
              hint: "Soil begins as solid rock. What breaks it?",
            },
          ]),
        ],
        [
          drainage,
          trueOrFalse(soilIdea, [
            [
              "Soil is made only of tiny pieces of rock.",
              false,
              "There are also rotten plants, water, air and many small animals in it.",
              "What falls onto the soil every autumn?",
            ],
            [
              "After rain, clay stays wet longer than sand.",
              true,
              "The pieces of clay are so fine that hardly any water gets through.",
              "Think of a sandpit and a muddy path after the rain.",
            ],
          ]),
          trueOrFalse(rockIdea, [
            ["All rocks are hard.", false, "You can scratch chalk with your fingernail."],
            [
              "Chalk is made of the shells of tiny sea creatures.",
              true,
              "Chalk formed at the bottom of a warm sea.",
              "Where does chalk come from?",
            ],
          ]),
          trueOrFalse(fossilIdea, [
            [
              "Fossils can be footprints.",
              true,
              "A print in mud can turn to stone as well.",
              "What can an animal leave behind in wet mud?",
            ],
            [
              "A fossil is the real bone, kept fresh.",
              false,
              "The bone has been replaced by stone, bit by bit.",
              "What is a fossil made of?",
            ],
            [
              "Most fossils are found in rocks that were made of layers.",
              true,
              "Layers of mud and sand covered the animals.",
              "How does an animal get into a rock?",
            ],
          ]),
          facts(fossilIdea, [
            {
              ask: "Fossils of sea shells are found on top of a mountain. What does that tell us?",
              answer: "The rock was once under the sea",
              wrong: [
                ["Somebody carried the shells up", "The shells are inside the solid rock."],
                [
                  "Snails climbed the mountain",
                  "These were sea animals. They cannot live on a mountain.",
                ],
                [
                  "The sea was once as high as the mountain",
                  "It was the rock that was pushed up, very slowly.",
                ],
              ],
              why: "The shells sank to the sea bed, and over millions of years the rock was lifted up.",
              hint: "Where do sea shells come from?",
            },
            {
              ask: "Why do we find few fossils of jellyfish?",
              answer: "They have no hard parts",
              wrong: [
                ["There were none long ago", "There were. But they hardly leave a trace."],
                ["They live too deep", "Many shells and fish from deep water became fossils."],
                ["Fossils must be bigger", "There are fossils smaller than a grain of sand."],
              ],
              why: "Soft bodies rot before they can turn to stone.",
              hint: "Which parts of an animal last the longest?",
            },
          ]),
        ],
      ),
    },
    {
      id: "the-water-cycle",
      label: "The water cycle",
      year: 4,
      emoji: "🌧️",
      needs: ["solids-liquids-and-gases"],
      make: byLevel(
        [
          nameThePart(cycleIdea, waterCycle, "Which word belongs to the marked place?"),
          findThePart(
            cycleIdea,
            waterCycle,
            ({ name }) =>
              ({
                evaporation: "Press the place where water rises as a gas.",
                condensation: "Press the place where the gas turns into tiny drops.",
                rain: "Press the place where drops fall.",
                river: "Press the place where water runs back to the sea.",
              })[name] as string,
          ),
          inOrder(cycleIdea, [
            {
              ask: "Follow a drop of sea water. Put the steps in order.",
              items: [
                "The Sun warms the sea",
                "Water rises as a gas",
                "It cools and forms a cloud",
                "Rain falls on the hills",
                "A river carries it to the sea",
              ],
              count: 4,
              why: "Up as a gas, down as rain, and back along the river.",
            },
          ]),
        ],
        [
          labelTheParts(cycleIdea, waterCycle, 4),
          trueOrFalse(cycleIdea, [
            [
              "Puddles dry up faster on a warm day.",
              true,
              "Warmth gives the water the energy to evaporate.",
            ],
            [
              "Clouds are made of cotton.",
              false,
              "Clouds are tiny drops of water or ice.",
              "What falls out of a cloud?",
            ],
            [
              "Snow and hail are part of the water cycle.",
              true,
              "They are frozen water that falls from clouds.",
              "What is snow made of?",
            ],
            [
              "Water evaporates only from the sea.",
              false,
              "It also evaporates from lakes, soil, plants and wet washing.",
              "Think of puddles and of wet washing.",
            ],
            [
              "The water you drink today is much older than you.",
              true,
              "The same water has been going round for billions of years.",
              "Where was this water last year, and where a thousand years ago?",
            ],
            [
              "When steam hits a cold window, it evaporates.",
              false,
              "It condenses: the gas turns into drops.",
            ],
          ]),
          drying,
          fillGaps(cycleIdea, [
            {
              text: "Warm water [evaporates] and rises. High up it is [cold], so the vapour [condenses] into clouds.",
              extra: ["melts", "hot", "freezes"],
              why: "Warmth turns water into vapour, and cold turns it back into drops.",
            },
            {
              text: "Rain that falls on a hill flows into [rivers] and then into the [sea]. The energy for all this comes from the [Sun].",
              extra: ["Moon", "clouds", "deserts"],
              why: "Water runs downhill to the sea, and the Sun lifts it up again.",
            },
          ]),
        ],
        [
          matchThem(
            cycleIdea,
            {
              pairs: {
                "a puddle that dries": "evaporation",
                "drops on a cold window": "condensation",
                "a wet umbrella": "rain",
                "a stream in the hills": "flowing back to the sea",
              },
              says: (thing, step) => `${capitalise(thing)} belongs to this step: ${step}.`,
            },
            { ask: "Match each thing with its step in the water cycle.", count: 3 },
          ),
          inOrder(cycleIdea, [
            {
              ask: "Follow a drop from a wet field. Put the steps in order.",
              items: [
                "The field is wet after rain",
                "The Sun warms the field",
                "Water vapour rises",
                "Tiny drops form a cloud",
                "The cloud rains over the sea",
              ],
              count: 4,
              why: "Warmth lifts the water up, and cold turns it back into drops.",
            },
          ]),
          drying,
          facts(cycleIdea, [
            {
              ask: "Sea water is salty. Why is rain not salty?",
              answer: "The salt stays in the sea",
              wrong: [
                ["Clouds filter the salt out", "The salt never gets as far as the clouds."],
                ["Rain comes only from lakes", "Most rain comes from the sea."],
                ["Salt is too light to fall", "Salt is heavier than water vapour."],
              ],
              why: "Only the water turns into a gas, as when you dry salt water in a dish.",
              hint: "What is left in a dish of salt water when it dries?",
            },
            {
              ask: "What are clouds made of?",
              answer: "tiny drops",
              wrong: [
                ["smoke", "Smoke comes from fires. Clouds are water."],
                ["cotton wool", "They only look like it."],
                [
                  "water vapour",
                  "Water vapour cannot be seen. What you see has already turned into drops.",
                ],
              ],
              why: "The drops are so small that the air can hold them up.",
              hint: "Can you see a gas such as water vapour?",
            },
            {
              ask: "Does the Earth get new water every year?",
              answer: "No, the same water goes round and round",
              wrong: [
                ["Yes, rain is new water", "Rain is old water that has evaporated before."],
                ["Yes, rivers make water", "Rivers carry water that fell as rain."],
                [
                  "No, and soon all of it will be used up",
                  "Used water is not gone. It goes back into the cycle.",
                ],
              ],
              why: "It changes from liquid to gas to liquid, but it is the same water.",
              hint: "Where does the rain come from?",
            },
            {
              ask: "A jar with wet soil and a plant is closed tightly. After days there are drops on the inside of the glass. Why?",
              answer: "Vapour condensed on the glass",
              wrong: [
                ["Water came in through the lid", "The lid is tight."],
                ["The glass is melting", "Glass melts only when it is red-hot."],
                ["The plant is crying", "Plants give off water, but as a gas that you cannot see."],
              ],
              why: "In the jar there is a small water cycle: up, onto the glass and down again.",
            },
          ]),
        ],
      ),
    },
  ],
};
