import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  fillGaps,
  hinted,
  type Idea,
  type Kind,
  limited,
  matchThem,
  type Pairs,
  sortThem,
  trueOrFalse,
  whichKind,
  whichName,
} from "../makers/forms.ts";
import { calculate, tidy, typedNumber } from "../makers/formulas.ts";
import { energyEntersAsLight } from "../makers/rules.ts";
import { pointsFrom, writeAbout } from "../makers/written.ts";

/* ---- Cells ---- */

const jobs: Pairs = {
  pairs: {
    nucleus: "holding the genes and controlling the cell",
    "cell membrane": "controlling what goes in and out",
    cytoplasm: "filling the cell with jelly in which reactions happen",
    mitochondria: "releasing energy from glucose",
    "cell wall": "supporting the cell with a stiff outer layer",
    chloroplasts: "catching light to make food",
    vacuole: "storing cell sap",
  },
  says: (part, job) => `${capitalise(part)}: ${job}.`,
};

const cellIdea: Idea = {
  hint: "Ask yourself: does an animal need this part, or only a plant?",
  rule: "Animal and plant cells share a nucleus, a membrane and cytoplasm. Plant cells also have a wall, chloroplasts and a large vacuole.",
  ruleId: "plant-cells-have-extras",
  concept:
    "A plant has no bones, so its cells need stiff walls. And it cannot eat, so it needs chloroplasts to make food.",
  visual: {
    kind: "cell-diagram",
    params: {
      plant: true,
      parts: ["cell wall", "membrane", "nucleus", "cytoplasm"],
      xs: [100, 88, 50, 70],
      ys: [94, 72, 50, 30],
      title: "A plant cell",
    },
  },
};

const cellParts: Kind[] = [
  {
    name: "only in plant cells",
    tells: "Only plant cells have parts that hold a plant up and make its food.",
    members: {
      "cell wall":
        "Animal cells have only a thin membrane. Plant cells have a stiff wall round it.",
      chloroplasts: "Chloroplasts make food from light. Animals eat instead.",
      "large vacuole full of sap": "A full vacuole keeps a plant cell firm.",
    },
  },
  {
    name: "in both",
    tells: "Both kinds of cell have the parts that every cell needs to live.",
    members: {
      nucleus: "The nucleus holds the genes, in animals and in plants.",
      "cell membrane": "Every cell has a membrane that lets things in and out.",
      cytoplasm: "Cytoplasm fills every cell.",
      mitochondria: "Plants need energy from food as well, so they have mitochondria too.",
    },
  },
];

/** Where the parts lie that the drawn cell shows, from the top down. */
const drawnParts = [
  { name: "cell wall", x: 189, y: 50, onlyPlant: true },
  { name: "cell membrane", x: 160, y: 63 },
  { name: "nucleus", x: 112, y: 96 },
  { name: "cytoplasm", x: 135, y: 126 },
];

const readCell: Form = (random) => {
  const plant = random() < 0.6;
  const shown = drawnParts.filter(({ onlyPlant }) => plant || !onlyPlant);
  const letters = shown.map((_, i) => "ABCD"[i] as string);
  const asked = Math.floor(random() * shown.length);
  const { name } = shown[asked] as (typeof drawnParts)[number];
  const says = (part: string) => jobs.says(part, jobs.pairs[part] as string);
  const wrong = drawnParts.filter((part) => part.name !== name);
  return choice(
    `This is ${plant ? "a plant" : "an animal"} cell. What is part ${letters[asked]}?`,
    name,
    wrong.map((part) => [part.name, says(part.name)]),
    random,
    explained(
      hinted(
        cellIdea,
        "Follow the line from the letter. Does it end in the middle, in the jelly, or at an edge?",
      ),
      [says(name)],
      {
        figure: {
          type: "cell",
          plant,
          parts: shown.map(({ x, y }, i) => ({ p: letters[i], x, y })),
          alt: `${plant ? "Plant" : "Animal"} cell with the parts ${letters.join(", ")}`,
        },
      },
    ),
  );
};

const suitedIdea: Idea = {
  hint: "Shape follows the job. What does this cell do all day?",
  rule: "A specialised cell has a shape that suits its job.",
  ruleId: "cells-suit-their-jobs",
  concept:
    "All cells of a body have the same genes, but each kind uses other ones and grows in its own way.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["long arm", "thin wall", "nucleus"],
      xs: [8, 50, 80],
      ys: [45, 96, 40],
      shape: "blob",
      title: "A root hair cell",
    },
  },
};

const specialised: Pairs = {
  pairs: {
    "red blood cell": "has no nucleus, so there is more room to carry oxygen",
    "nerve cell": "is very long, so it can carry signals far",
    "root hair cell": "has a long thin arm that takes in water",
    "sperm cell": "has a tail to swim to the egg cell",
    "palisade cell": "is packed with chloroplasts to catch light",
    "windpipe cell": "has tiny hairs that sweep dust away",
  },
  says: (cell, feature) => `A ${cell} ${feature}.`,
};

const magnified: Form = (random) => {
  const eyepiece = pick([5, 10, 15], random);
  const objective = pick([4, 10, 20, 40], random);
  return typedNumber(
    `A microscope has an eyepiece lens of ×${eyepiece} and an objective lens of ×${objective}. By how many times does it magnify?`,
    eyepiece * objective,
    "times",
    {
      ...explained(
        {
          ...cellIdea,
          rule: "Total magnification = eyepiece × objective.",
          ruleId: "magnification-multiplies",
          concept: "The second lens enlarges what the first one has already enlarged.",
          visual: {
            kind: "formula-triangle",
            params: {
              top: "total",
              left: "eyepiece",
              right: "objective",
              leftValue: `×${eyepiece}`,
              rightValue: `×${objective}`,
              solveFor: "top",
            },
          },
        },
        [
          {
            say: "Multiply the two lenses.",
            expr: `${eyepiece} × ${objective}`,
            value: eyepiece * objective,
            why: "The image of the first lens is enlarged again by the second.",
          },
        ],
        { hint: "The second lens enlarges the image of the first. Do you add or multiply?" },
      ),
      feedback: {
        [eyepiece + objective]:
          "You added. The second lens enlarges what is already enlarged, so multiply.",
      },
    },
  );
};

const realSize: Form = (random) => {
  const magnification = pick([100, 200, 400, 500], random);
  const real = pick([0.01, 0.02, 0.05, 0.1, 0.2], random);
  const solve = pick(["top", "left", "right"] as const, random);
  const image = tidy(real * magnification);
  const questions = {
    top: `A cell is ${real} mm wide. How many millimetres wide is its image at a magnification of ×${magnification}?`,
    left: `In a photo taken at ×${magnification}, a cell is ${image} mm wide. How many millimetres wide is the real cell?`,
    right: `A cell is ${real} mm wide. In a photo it is ${image} mm wide. By how many times is it magnified?`,
  };
  return calculate(
    {
      ...cellIdea,
      hint: "The image is the large one. Do you need something larger or smaller than the number you have?",
      rule: "Image size = real size × magnification.",
      ruleId: "image-size-is-real-size-times-magnification",
      concept: "Magnification says how many times as large as the real thing the image is.",
    },
    {
      top: { name: "image size", unit: "mm" },
      left: { name: "real size", unit: "mm" },
      right: { name: "magnification", unit: "" },
    },
    { question: questions[solve], solve, left: real, right: magnification },
    random,
  );
};

/* ---- Photosynthesis ---- */

const lightIdea: Idea = {
  ...energyEntersAsLight,
  hint: "Write down what goes into the leaf, and what comes out of it.",
  rule: "Carbon dioxide + water → glucose + oxygen, with energy from light.",
  ruleId: "photosynthesis-equation",
  concept:
    "Chlorophyll catches the energy of light. The leaf uses it to build glucose out of two things that hold hardly any energy.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["light in", "carbon dioxide in", "oxygen out", "water from the roots"],
      xs: [30, 22, 78, 52],
      ys: [80, 45, 50, 4],
      shape: "leaf",
      title: "Photosynthesis in a leaf",
    },
  },
  exam: {
    archetype: "Explain the shape of a graph of photosynthesis against light.",
    trap: "Where the graph is flat, light is no longer what holds the plant back.",
    check: "Have you named what limits the rate in each part of the graph?",
    marks: 3,
    commandWord: "Explain",
    earns: [
      "more light, faster photosynthesis",
      "then it stays the same",
      "because something else is in short supply",
    ],
  },
};

const goes: Kind[] = [
  {
    name: "used up",
    tells: "“Used up” means that the leaf takes it in and turns it into something else.",
    members: {
      "carbon dioxide": "Carbon dioxide enters the leaf through tiny holes.",
      water: "Water comes up from the roots.",
    },
  },
  {
    name: "made",
    tells: "“Made” means that the reaction brings it forth.",
    members: {
      oxygen: "Oxygen leaves the leaf. We breathe it in.",
      glucose: "Glucose is the sugar that feeds the plant.",
    },
  },
  {
    name: "neither",
    tells: "“Neither” means that it takes no part in the reaction.",
    members: {
      nitrogen: "Nitrogen goes in and out of the leaf unchanged.",
      soil: "The soil holds water and minerals, but the plant does not eat it.",
      salt: "Plants take in minerals, but salt is not what sugar is made of.",
    },
  },
];

/** Bubbles of oxygen from pondweed: more with more light, until something else runs short. */
const bubbles = limited(4, (random) => {
  const step = randInt(4, 9, random);
  const top = step * 3;
  const rates = [0, step, step * 2, top, top, top];
  const data = rates.map((y, i) => ({ x: i, xLabel: String(i), y }));
  const own = {
    passage: {
      title: "Pondweed under a lamp",
      text: "Sam counts the bubbles that pondweed gives off in one minute. He does it with no lamp, with one lamp, and so on up to five lamps. The water stays at the same temperature.",
    },
    diagram: { kind: "line", caption: "Bubbles a minute against the number of lamps", data },
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: rates.map((_, i) => i),
        ys: rates,
        xLabel: "lamps",
        yLabel: "bubbles a minute",
        markX: 3,
        markY: top,
      },
      caption: "From here on, more light makes no difference.",
    },
  };
  const forms = [
    () =>
      choice(
        "What gas is in the bubbles?",
        "mostly oxygen",
        [
          ["mostly carbon dioxide", "The plant uses carbon dioxide up. What does it make?"],
          ["mostly nitrogen", "Nitrogen takes no part in photosynthesis."],
          ["steam", "The water is far from boiling."],
        ],
        random,
        explained(
          lightIdea,
          ["Photosynthesis makes oxygen, and under water you can see it rise."],
          own,
        ),
      ),
    () =>
      choice(
        `Why do four lamps give no more bubbles than three?`,
        "Something else runs short now",
        [
          ["The plant is tired", "A plant does not get tired. It lacks something that it needs."],
          [
            "The plant has stopped making oxygen",
            `It still makes ${top} bubbles a minute. The rate only stops rising.`,
          ],
          [
            "Too much light puts the leaves to sleep",
            "The rate does not fall, so the light does no harm.",
          ],
        ],
        random,
        explained(
          lightIdea,
          [
            "Up to three lamps, each lamp adds bubbles: light is what limits the rate.",
            "After that the line is flat, so light is no longer the limit. Carbon dioxide or warmth is.",
          ],
          { ...own, hint: "The plant needs more than light. What else goes into the leaf?" },
        ),
      ),
    () =>
      typedNumber(
        `How many more bubbles a minute are there with three lamps than with one?`,
        top - step,
        "bubbles",
        {
          ...explained(
            lightIdea,
            [
              {
                say: "Read both points and take away.",
                expr: `${top} − ${step}`,
                value: top - step,
              },
            ],
            { ...own, hint: "Find 1 and 3 on the axis, and go up to the line." },
          ),
          feedback: {
            [top]: "That is the number with three lamps. How many more is it than with one?",
          },
        },
      ),
  ];
  return pick(forms, random)();
});

export const cellsTopic: Topic = {
  id: "cells-at-work",
  title: "Cells at work",
  year: 8,
  emoji: "🔬",
  intro:
    "You are built of about thirty trillion cells, and a leaf is a factory of them. Look inside and see what each part does.",
  skills: [
    {
      id: "animal-and-plant-cells",
      label: "Animal and plant cells",
      year: 7,
      emoji: "🦠",
      make: byLevel(
        [
          readCell,
          whichKind(
            cellIdea,
            cellParts,
            (part) => `In which cells do you find this part: ${part}?`,
          ),
        ],
        [
          sortThem(cellIdea, cellParts, { ask: "Where do you find each part?", count: 5 }),
          whichName(
            hinted(
              cellIdea,
              "Think of the cell as a factory: who is the boss, who is the door, who is the power station?",
            ),
            jobs,
            (job) => `Which part of a cell has this job: ${job}?`,
          ),
          matchThem(
            hinted(
              cellIdea,
              "Think of the cell as a factory: who is the boss, who is the door, who is the power station?",
            ),
            jobs,
            { ask: "Match each part with its job.", count: 4 },
          ),
        ],
        [
          magnified,
          realSize,
          matchThem(suitedIdea, specialised, {
            ask: "Match each cell with the feature that suits its job.",
            count: 4,
          }),
          writeAbout(cellIdea, [
            {
              ask: "Compare a plant cell with an animal cell. Give two things that both have, and two that only the plant cell has.",
              model:
                "Both cells have a nucleus and a cell membrane. Only the plant cell has a cell wall and chloroplasts.",
              minWords: 12,
              criteria: [
                pointsFrom(
                  "both",
                  "Two things in both cells",
                  "Name two things that both cells have.",
                  2,
                  [
                    "nucleus/control_centre",
                    "membrane/thin_skin",
                    "cytoplasm/jelly",
                    "mitochondria/mitochondrion",
                    "ribosomes",
                  ],
                ),
                pointsFrom(
                  "plant",
                  "Two things in the plant cell only",
                  "Name two things that only the plant cell has.",
                  2,
                  [
                    "~wall",
                    "~chloroplast/chlorophyll/green_bits/green_parts/green_dots",
                    "~vacuole | ~bag/bubble/sac/store sap/water",
                  ],
                ),
              ],
              wrong: [
                "only/just plant nucleus/cytoplasm/membrane/mitochondria",
                "only/just plant has/have/cell nucleus/cytoplasm/membrane/mitochondria",
                "both wall/chloroplast",
                "animal has/have/cell wall/chloroplast",
                "animal no/without/dont/doesnt nucleus/membrane/cytoplasm/mitochondria",
                "only/just animal nucleus/cytoplasm/membrane/mitochondria/wall/chloroplast",
                "nucleus/cytoplasm/membrane/mitochondria only/just_in plant",
                "plant_cell_only has/have membrane/nucleus/cytoplasm",
                "both_have_roots/both_need",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "photosynthesis",
      label: "Photosynthesis in plants",
      year: 8,
      emoji: "🍃",
      needs: ["animal-and-plant-cells", "what-plants-need"],
      make: byLevel(
        [
          sortThem(lightIdea, goes, {
            ask: "What happens to each of these in photosynthesis?",
            count: 4,
          }),
          whichKind(lightIdea, goes, (thing) => `What happens to ${thing} in photosynthesis?`),
          fillGaps(lightIdea, [
            {
              text: "Carbon dioxide + [water] → [glucose] + oxygen. The energy comes from [light].",
              extra: ["nitrogen", "soil", "salt"],
              why: "On the left stands what the leaf takes in, on the right what it makes.",
            },
            {
              text: "The green substance [chlorophyll] catches the energy of [light]. It is found in the [chloroplasts].",
              extra: ["oxygen", "roots", "nucleus"],
              why: "Chlorophyll makes leaves green, and it sits in the chloroplasts.",
            },
          ]),
        ],
        [
          bubbles,
          matchThem(
            hinted(lightIdea, "What does the leaf need, and how does it get it?"),
            {
              pairs: {
                "flat, wide leaves": "catching a lot of light",
                "tiny holes under the leaf": "letting carbon dioxide in",
                "veins in the leaf": "bringing water and taking sugar away",
                chloroplasts: "turning light into food",
                "long, thin root hairs": "taking in water from the soil",
              },
              says: (part, use) => `${capitalise(part)}: good for ${use}.`,
            },
            { ask: "Match each part with what it is good for.", count: 4 },
          ),
          trueOrFalse(lightIdea, [
            [
              "Plants need oxygen too.",
              true,
              "Like us, plants release energy from food all day and all night, and that takes oxygen.",
              "How do plants get the energy out of their food?",
            ],
            [
              "A tree gets most of its wood from the soil.",
              false,
              "Wood is mostly built out of carbon dioxide from the air and water.",
            ],
            [
              "Photosynthesis goes on all night.",
              false,
              "Without light it stops. Only respiration goes on.",
              "What does photosynthesis need besides water and carbon dioxide?",
            ],
            [
              "A leaf is green because it uses up green light.",
              false,
              "It reflects green light, so that is what reaches your eye. It uses mostly red and blue.",
              "Which light comes from a leaf to your eyes?",
            ],
            [
              "Roots hidden in the soil carry out photosynthesis.",
              false,
              "There is no light in the soil, and the root cells have no chloroplasts.",
              "What does photosynthesis need besides water and carbon dioxide?",
            ],
          ]),
        ],
        [
          bubbles,
          facts(lightIdea, [
            {
              ask: "A willow in a tub gained 74 kg in five years. The soil lost only 57 g. Where did most of the new weight come from?",
              answer: "from water and carbon dioxide",
              wrong: [
                [
                  "from minerals and rotten leaves in the soil",
                  "The soil lost only 57 g, less than a thousandth of the gain.",
                ],
                ["from sunlight", "Light brings energy. It has no mass that could turn into wood."],
                [
                  "from fertiliser",
                  "None was given, and minerals make up only a small part of a tree.",
                ],
              ],
              why: "The tree built its wood from carbon dioxide and water: the soil gave only a few minerals.",
              passage: {
                title: "A famous tree",
                text: "About 400 years ago, Jan van Helmont planted a young willow in a tub of dried and weighed soil. He gave it nothing but water. After five years he weighed the tree and the soil again.",
              },
            },
            {
              ask: "Part of a leaf is covered with foil for two days. Then the leaf is tested with iodine, which turns blue-black with starch. What is seen?",
              answer: "Only the uncovered part turns blue-black",
              wrong: [
                [
                  "Only the covered part turns blue-black",
                  "Under the foil there was no light, so no new sugar to store as starch.",
                ],
                [
                  "Both parts turn blue-black in the same way",
                  "Foil keeps out the light. What does a leaf need light for?",
                ],
                [
                  "Nothing turns blue-black",
                  "The uncovered part had light and made starch as usual.",
                ],
              ],
              why: "Leaves store spare glucose as starch, and without light they make none.",
              hint: "What does a leaf need to make its starch?",
            },
            {
              ask: "A sealed bottle garden stands in the light. By day the amount of carbon dioxide in it falls, and by night it rises. Why?",
              answer: "Only photosynthesis needs light",
              wrong: [
                [
                  "The plant breathes only at night",
                  "It respires all the time. By day, photosynthesis uses up more than that.",
                ],
                ["The bottle leaks at night", "It is sealed by day and by night."],
                [
                  "The soil sleeps by day",
                  "The small living things in the soil respire all the time.",
                ],
              ],
              why: "By day more carbon dioxide is used than made. At night only the making is left.",
              hint: "Which of the two processes needs light?",
            },
            {
              ask: "Most of the tiny holes of a leaf are on its underside. Why is that useful?",
              answer: "Less water is lost in the shade below",
              wrong: [
                [
                  "More light gets in from below",
                  "The light comes from above. The holes let gases through.",
                ],
                ["Rain can run in", "Water comes from the roots. Rain would block the holes."],
                [
                  "Carbon dioxide comes only from the ground",
                  "There is carbon dioxide all round the leaf.",
                ],
              ],
              why: "It is cooler and stiller under the leaf, so less water evaporates through the holes.",
              hint: "What else gets out when the holes are open?",
            },
            {
              ask: "A grower burns a little gas in her greenhouse on bright winter days. Besides warmth, what do the tomatoes gain?",
              answer: "more carbon dioxide",
              wrong: [
                ["more oxygen", "Burning uses oxygen up."],
                [
                  "more nitrogen",
                  "Burning gas does not add nitrogen, and leaves cannot use it from the air.",
                ],
                ["more chlorophyll", "Chlorophyll is made by the plant itself."],
              ],
              why: "On a bright day light is not the limit. With more carbon dioxide and warmth, photosynthesis goes faster.",
              hint: "What does burning gas give off?",
            },
          ]),
          writeAbout(lightIdea, [
            {
              ask: "Explain why nearly all animals depend on photosynthesis.",
              model:
                "Plants make glucose by photosynthesis, and that is the food at the start of every food chain. Plants also give off oxygen, which animals need to breathe.",
              minWords: 15,
              maxWords: 80,
              criteria: [
                pointsFrom(
                  "reasons",
                  "Why animals need it",
                  "Say what plants make that animals eat, and what animals breathe.",
                  2,
                  [
                    [
                      "feed plant & animal",
                      "fill/full air oxygen",
                      "plant/leaf/grass/tree make/give/turn food/glucose/sugar/energy",
                      "photosynthesis/they/it make/give food/glucose/sugar/energy",
                      "photosynthesis turn/change sun/light/sunlight/it",
                      "plant/tree/leaf/grass use/take/turn/catch/trap sun/light/sunlight food/energy/grow/sugar",
                      "plant producer",
                      "plant/grass/leaf/tree made/make/grow/grown with/from/using/by/in sun/sunlight/light",
                      "energy/food from sun & plant/photosynthesis",
                      "only plant can/catch/make",
                      "start/bottom/first/every/all/base chain/web",
                      "chain/web start/plant",
                      "~without/no/if plant/photosynthesis/it no/nothing/not/die/starve/wouldnt/couldnt food/eat/grow/chain/live/animal/survive/oxygen/air/breathe",
                      "plant can & make food/sunlight/energy",
                      "plant/grass grow/live/survive/need photosynthesis",
                      "photosynthesis help/let/make/keep plant grow/live/alive/food",
                      "~@no plant/photosynthesis/it starve/die/dead/eat/food",
                      "?plant/photosynthesis grow/live/make",
                    ],
                    [
                      "animal/we/they/rabbit/cow/herbivore/everything/some/most/people/us/humans eat/feed plant/them/grass/leaf/that/those",
                      "eat plant/grass/leaf/herbivore",
                      "plant/grass/leaf eat/food by/animal/them/us/everything/herbivore",
                      "everything/every/all feed/live/depend on them/plant",
                      "cow/sheep/rabbit/animal eat it/grass & we/us/lion/fox/wolf",
                      "food for animal/them/us/everything/herbivore",
                      "plant_eaters/herbivores & meat_eaters/carnivores",
                      "~then/next/after_that + meat_eaters/lion/fox/wolf/carnivores/they",
                      "animal/eater/everything starve/die/no_food",
                      "@no food/eat & plant/photosynthesis/start/starve",
                      "eat other/animals/herbivore/meat/them plant/that/which/who",
                      "?eat/food/feed/dinner/starve/meat/grass",
                    ],
                    "?dinner/meal/sun/sugar/chain/alive/grow/survive/live",
                    [
                      "make/give/release/provide/need/into oxygen",
                      "put oxygen into/in",
                      "oxygen breathe/need/animal/live/survive/we/from_plants/from_photosynthesis/comes",
                      "breathe/need/no/without oxygen",
                      "@no oxygen/air",
                      "?oxygen/breathe/air",
                    ],
                  ],
                ),
              ],
              wrong: [
                "animal/human make/do own food",
                "animal/human make food",
                "animal do/doing/does/use/uses photosynthesis",
                "animal breathe_out/make/give/produce oxygen",
                "plant/photosynthesis take/use_up/remove/eat/suck oxygen",
                "photosynthesis_because_it takes oxygen",
                "animal breathe_in/eat carbon/dioxide/co2",
                "carbon_dioxide that/which they/animals breathe_in/need",
                "carbon_dioxide_that_animals",
                "they_breathe_carbon",
                "photosynthesis/plant make/give/release carbon/dioxide/co2",
                "plants_eat animals/meat/them",
                "animal/we @no need plant/oxygen/photosynthesis",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
