import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { flower } from "../drawings/flower.ts";
import { plant } from "../drawings/plant.ts";
import {
  allOfKind,
  byLevel,
  explained,
  type Form,
  facts,
  fillGaps,
  hinted,
  type Idea,
  inOrder,
  type Kind,
  limited,
  matchThem,
  type Pairs,
  sortThem,
  trueOrFalse,
  whichKind,
  whichName,
  whichOne,
  withRule,
} from "../makers/forms.ts";
import { findThePart, labelTheParts, nameThePart } from "../makers/pictures.ts";
import { changeOneThing } from "../makers/rules.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Parts of a plant ---- */

const partsIdea: Idea = {
  hint: "Start under the ground and follow the plant up to the top.",
  rule: "A plant has roots, a stem, leaves and flowers, and each part has a job.",
  ruleId: "each-plant-part-has-a-job",
  concept: "A plant cannot walk to its food and water, so its parts reach out for them.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["flower", "leaf", "stem", "roots"],
      xs: [57, 76, 50, 42],
      ys: [82, 50, 60, 10],
      shape: "plant",
      title: "From the top to the ground",
    },
  },
};

const jobs: Pairs = {
  pairs: {
    roots: "take in water from the soil",
    stem: "hold the plant up",
    leaves: "catch sunlight to make food",
    flowers: "make seeds",
    seeds: "grow into new plants",
  },
  says: (part, job) => `The job of the ${part} is to ${job}.`,
};

const eatenIdea = hinted(
  partsIdea,
  "Picture the whole plant in the garden. Is this piece under the ground, green and flat, long and thin, or something that you could plant?",
);

const eaten: Kind[] = [
  {
    name: "root",
    tells: "Roots grow down into the soil.",
    members: {
      carrot: "A carrot is a thick root that grows in the soil.",
      radish: "A radish is a root that grows in the soil.",
      turnip: "A turnip is a round root that grows in the soil.",
    },
  },
  {
    name: "leaf",
    tells: "Leaves are flat and mostly green.",
    members: {
      lettuce: "Lettuce is a bunch of leaves.",
      spinach: "Spinach is made of green leaves.",
      cabbage: "A cabbage is a ball of leaves.",
    },
  },
  {
    name: "stem",
    tells: "Stems hold up the leaves and carry water.",
    members: {
      asparagus: "Asparagus is a young stem.",
      "sugar cane": "Sugar cane is a tall stem, full of sweet juice.",
    },
  },
  {
    name: "seed",
    tells: "Seeds can grow into new plants.",
    members: {
      pea: "Plant a dry pea, and a new pea plant grows.",
      "sunflower seed": "Plant a sunflower seed, and a sunflower grows.",
      sweetcorn: "Each yellow piece of sweetcorn is a seed.",
    },
  },
];

/* ---- What plants need ---- */

const needsIdea: Idea = {
  hint: "Think of a plant on a sunny windowsill that somebody looks after.",
  rule: "Plants need light, water, air, warmth and room to grow.",
  ruleId: "what-plants-need",
  concept: "A plant makes its own food from water and air, with the energy of light.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["light", "air", "water", "warmth"],
      xs: [78, 24, 42, 88],
      ys: [52, 38, 10, 14],
      shape: "plant",
      title: "What a plant needs",
    },
  },
};

const needs: Kind[] = [
  {
    name: "needed",
    tells: "A plant needs a thing if it dies or stays weak without it.",
    members: {
      water: "Without water, a plant wilts and dies.",
      light: "Without light, a plant turns pale and weak.",
      air: "A plant takes in air through tiny holes in its leaves.",
      warmth: "Frost kills many plants, and in the cold they hardly grow.",
      "room for its roots": "Roots need room to spread and find water.",
    },
  },
  {
    name: "not needed",
    tells: "A plant does not need a thing if it grows well without it.",
    members: {
      music: "A plant has no ears. It grows well in a quiet room.",
      milk: "Milk goes sour in the soil. A plant drinks water.",
      "a lamp at night": "Daylight is enough. Plants rest at night.",
      "a pretty pot": "The pot only has to hold soil and let water out.",
    },
  },
];

const seedlings = ["bean", "sunflower", "tomato", "pea", "pumpkin"] as const;
const children = ["Mia", "Omar", "Ella", "Kofi", "Priya", "Tom"] as const;

/** Three pots, of which two lack something, under letters that change. */
function threePots(
  ask: (letters: { good: string; dark: string; dry: string }) => {
    question: string;
    answer: string;
    wrong: [string, string][];
    why: string;
  },
): Form {
  return (random) => {
    const [good, dark, dry] = shuffled(["A", "B", "C"], random) as [string, string, string];
    const child = pick(children, random);
    const seedling = pick(seedlings, random);
    const pots = [
      [good, "stands on a sunny windowsill and is watered"],
      [dark, "stands in a dark cupboard and is watered"],
      [dry, "stands on a sunny windowsill and gets no water"],
    ] as const;
    const { question, answer, wrong, why } = ask({ good, dark, dry });
    return choice(
      question,
      answer,
      wrong,
      random,
      explained({ ...needsIdea, ...changeOneThing }, [why], {
        hint: "Say for each pot: does it get light? Does it get water?",
        passage: {
          title: `${child}'s ${seedling} plants`,
          text: [...pots]
            .sort(([one], [other]) => (one < other ? -1 : 1))
            .map(([letter, treatment]) => `Pot ${letter} ${treatment}.`)
            .join("\n"),
        },
      }),
    );
  };
}

const whichPot = (question: string, wanted: "good" | "dark" | "dry", why: string): Form =>
  threePots((pots) => {
    const says = {
      good: "This pot has everything that a plant needs.",
      dark: "This pot gets water but no light, so its plant turns pale and thin.",
      dry: "This pot gets light but no water, so its plant wilts.",
    };
    return {
      question,
      answer: `Pot ${pots[wanted]}`,
      wrong: (["good", "dark", "dry"] as const)
        .filter((pot) => pot !== wanted)
        .map((pot) => [`Pot ${pots[pot]}`, says[pot]]),
      why,
    };
  });

/** A bar chart of plants that got different amounts of water. */
const waterChart = limited(5, (random) => {
  const best = randInt(1, 2, random);
  const heights = [randInt(1, 3, random), 0, 0, 0];
  for (const i of [1, 2, 3]) {
    heights[i] =
      i === best ? randInt(17, 20, random) : randInt(6, 8, random) + 4 * (3 - Math.abs(i - best));
  }
  const amounts = [0, 20, 40, 60];
  const asked = randInt(1, 3, random);
  const own = {
    diagram: {
      kind: "bar",
      caption: `Height of ${pick(seedlings, random)} plants after 3 weeks (cm)`,
      data: amounts.map((amount, i) => ({ label: `${amount} ml`, value: heights[i] as number })),
    },
    hint: "Each bar is one plant. The label under it says how much water it got every day.",
  };
  const readings = [
    `The plant with ${amounts[asked]} ml a day grew ${heights[asked]} cm tall.`,
    `The tallest bar stands over ${amounts[best]} ml.`,
  ];
  if (random() < 0.5) {
    return numberChoice(
      `How tall was the plant that got ${amounts[asked]} ml of water a day?`,
      heights[asked] as number,
      amounts.flatMap((amount, i) =>
        i === asked ? [] : [[heights[i] as number, `That is the plant with ${amount} ml a day.`]],
      ),
      random,
      { ...explained(needsIdea, readings, own), show: (cm) => `${cm} cm` },
    );
  }
  return choice(
    "How much water a day was best for these plants?",
    `${amounts[best]} ml`,
    amounts.flatMap((amount, i) =>
      i === best
        ? []
        : [
            [
              `${amount} ml`,
              i > best
                ? "More is not always better: with too much water, roots get no air and rot."
                : "Look for the tallest bar. This plant had less water than it could use.",
            ],
          ],
    ),
    random,
    explained(needsIdea, readings, own),
  );
});

/* ---- From flower to seed ---- */

const seedIdea: Idea = {
  hint: "Follow the pollen: where is it made, who carries it, where does it land?",
  rule: "Pollen has to reach the stigma of a flower of the same kind before seeds can form.",
  ruleId: "pollen-then-seeds",
  concept:
    "A seed needs a male cell from the pollen and an egg cell from the ovary. Together they start a new plant.",
  visual: {
    kind: "cycle",
    params: {
      stages: [
        "seed sprouts",
        "plant grows",
        "flower opens",
        "pollen arrives",
        "seeds form",
        "seeds travel",
      ],
      title: "The life cycle of a flowering plant",
    },
  },
  exam: {
    archetype: "Name a part of a flower and say what it does.",
    trap: "Pollination is not the same as seeds travelling: pollen comes first, seeds come last.",
    check: "Have you used the words pollen, stigma and ovary in the right places?",
    marks: 2,
    commandWord: "Explain",
    earns: ["pollen lands on the stigma", "seeds form in the ovary"],
  },
};

const runnerIdea = withRule(seedIdea, {
  hint: "How many parents does it have?",
  rule: "A new plant from a runner, a bulb or a cutting has one parent and is just like it.",
  ruleId: "one-parent",
  concept: "Without pollen there is no second parent, so nothing is mixed.",
});

const travelIdea: Idea = {
  hint: "Look at the seed: is it light, tasty or prickly, or can it float?",
  rule: "Seeds travel away from their parent by wind, by water or with animals.",
  ruleId: "seeds-travel",
  concept: "Far from the parent plant there is more light, water and room.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["seed", "journey", "plant"],
      title: "Away from the parent",
    },
  },
};

const travellers: Kind[] = [
  {
    name: "wind",
    tells: "Seeds that travel by wind are light, with wings or hairs.",
    members: {
      dandelion: "A dandelion seed hangs from a parachute of hairs.",
      sycamore: "A sycamore seed has a wing and spins down slowly.",
      poppy: "A poppy shakes its tiny seeds out like a pepper pot when the wind blows.",
    },
  },
  {
    name: "animals",
    tells: "Animals carry seeds that are tasty, or that stick to fur.",
    members: {
      cherry: "Birds eat cherries and drop the stones somewhere else.",
      burr: "A burr has tiny hooks that catch in fur.",
      acorn: "Squirrels and jays bury acorns and forget some of them.",
    },
  },
  {
    name: "water",
    tells: "Seeds that travel by water can float.",
    members: {
      coconut: "A coconut floats across the sea to a new beach.",
      "water lily": "Water lily seeds float away on the pond.",
    },
  },
];

export const plantsTopic: Topic = {
  id: "how-plants-live",
  title: "How plants live",
  year: 3,
  emoji: "🌻",
  intro:
    "Plants feed nearly everything that lives on land. They do it without moving from the spot, and their parts show you how.",
  skills: [
    {
      id: "parts-of-a-plant",
      label: "Parts of a plant",
      year: 1,
      emoji: "🌱",
      make: byLevel(
        [nameThePart(partsIdea, plant), findThePart(partsIdea, plant)],
        [
          labelTheParts(partsIdea, plant, 3),
          sortThem(eatenIdea, eaten.slice(0, 3), {
            ask: "Which part of the plant do we eat?",
            count: 3,
          }),
          whichName(partsIdea, jobs, (job) => `Which part of a plant has to ${job}?`),
        ],
        [
          matchThem(partsIdea, jobs, { ask: "Match each part with its job.", count: 4 }),
          sortThem(eatenIdea, eaten, {
            ask: "Which part of the plant do we eat?",
            count: 4,
            bins: 3,
          }),
          whichKind(
            eatenIdea,
            eaten,
            (food) => `We eat many parts of plants. Which part is this: ${food}?`,
          ),
        ],
      ),
    },
    {
      id: "what-plants-need",
      label: "What plants need to grow",
      year: 3,
      emoji: "🪴",
      needs: ["parts-of-a-plant"],
      make: byLevel(
        [
          sortThem(needsIdea, needs, { ask: "Does a plant need it to grow?", count: 4 }),
          whichOne(needsIdea, needs, (kind) => `Which of these is ${kind} by a plant?`),
          whichPot(
            "Which plant will be the healthiest after three weeks?",
            "good",
            "The healthiest plant has both light and water.",
          ),
        ],
        [
          allOfKind(
            needsIdea,
            needs.slice(0, 2),
            (kind) => `Choose everything that is ${kind} by a plant.`,
          ),
          whichPot(
            "Which plant will turn pale and thin?",
            "dark",
            "Without light a plant cannot make food, and it loses its green.",
          ),
          whichPot(
            "Which plant will wilt first?",
            "dry",
            "Water keeps the stem and the leaves firm.",
          ),
          waterChart,
        ],
        [
          threePots(({ good, dark, dry }) => ({
            question: "Which two pots show whether plants need light?",
            answer: `Pots ${[good, dark].sort().join(" and ")}`,
            wrong: [
              [
                `Pots ${[good, dry].sort().join(" and ")}`,
                "Both of these get light. They show whether plants need water.",
              ],
              [
                `Pots ${[dark, dry].sort().join(" and ")}`,
                "Two things differ here: the light and the water. So you cannot tell which one matters.",
              ],
            ],
            why: "Both pots must be watered, so that only the light is different.",
          })),
          threePots(({ good, dark, dry }) => ({
            question: "Which two pots show whether plants need water?",
            answer: `Pots ${[good, dry].sort().join(" and ")}`,
            wrong: [
              [
                `Pots ${[good, dark].sort().join(" and ")}`,
                "Both of these get water. They show whether plants need light.",
              ],
              [
                `Pots ${[dark, dry].sort().join(" and ")}`,
                "Two things differ here: the light and the water. So you cannot tell which one matters.",
              ],
            ],
            why: "Both pots must stand in the light, so that only the water is different.",
          })),
          waterChart,
          fillGaps(needsIdea, [
            {
              text: "Plants make their food in the [leaves]. The [roots] bring water from the soil, and the energy comes from [light].",
              extra: ["flowers", "milk", "music"],
              why: "Leaves catch the light and take in air. The water comes up from the roots.",
            },
            {
              text: "A plant without water [wilts]. A plant without light turns [pale]. In frost many plants [freeze].",
              extra: ["sings", "flowers", "green"],
              why: "Each thing that is missing shows in its own way.",
            },
          ]),
          trueOrFalse(needsIdea, [
            [
              "Plants get their food from the soil.",
              false,
              "Plants make their food themselves, in their leaves. From the soil they take water and minerals.",
              "What are the leaves of a plant for?",
            ],
            [
              "A seed needs light to start growing under the soil.",
              false,
              "Most seeds sprout in the dark. They need water and warmth, and live on the food inside them.",
              "Where do you put a seed, so that it starts to grow?",
            ],
            [
              "The more water a plant gets, the better it grows.",
              false,
              "With too much water the roots get no air and rot.",
            ],
            [
              "Weeds can stop other plants from growing well.",
              true,
              "They take light, water and room that the other plants need.",
              "What do weeds need to live?",
            ],
            [
              "A cactus needs some water.",
              true,
              "Every plant needs water. A cactus stores it for a long time.",
            ],
          ]),
        ],
      ),
    },
    {
      id: "from-flower-to-seed",
      label: "From flower to seed",
      year: 5,
      emoji: "🌸",
      needs: ["what-plants-need", "parts-of-a-plant"],
      make: byLevel(
        [
          nameThePart(seedIdea, flower),
          findThePart(seedIdea, flower),
          sortThem(travelIdea, travellers, {
            ask: "How do the seeds of each plant travel?",
            count: 4,
            bins: 2,
          }),
        ],
        [
          labelTheParts(seedIdea, flower, 4),
          findThePart(
            seedIdea,
            flower,
            ({ name }) =>
              ({
                stigma: "Press the part where pollen has to land.",
                anther: "Press the part that makes the pollen.",
                petal: "Press the part that calls insects with its colour.",
                ovary: "Press the part where the seeds grow.",
                sepal: "Press the part that covered the bud.",
              })[name] as string,
          ),
          inOrder(hinted(seedIdea, "What must be there before the next thing can happen?"), [
            {
              ask: "Put the life of a bean plant in order.",
              items: [
                "A seed takes in water",
                "A root grows down",
                "Leaves open in the light",
                "Flowers open",
                "Pods with new seeds grow",
              ],
              count: 4,
              why: "The root comes first, because the seedling needs water before anything else.",
            },
            {
              ask: "How does an apple come to be? Put the steps in order.",
              items: [
                "Blossom opens on the tree",
                "A bee brings pollen",
                "Seeds begin to form",
                "The fruit swells round the seeds",
              ],
              why: "No pollen, no seeds. And without seeds, no apple grows round them.",
            },
          ]),
        ],
        [
          fillGaps(seedIdea, [
            {
              text: "A bee carries [pollen] from the anther of one flower to the [stigma] of another. Then seeds form in the [ovary].",
              extra: ["sepal", "nectar"],
              why: "Pollen starts at the anther, lands on the stigma, and its male cell meets the egg cell in the ovary.",
            },
            {
              text: "The spreading of pollen is called [pollination]. The spreading of seeds is called [dispersal]. When a seed starts to grow, that is [germination].",
              extra: ["digestion", "evaporation"],
              why: "First pollination, then dispersal, last germination.",
            },
          ]),
          facts(travelIdea, [
            {
              ask: "Why is it good for a plant when its seeds land far away?",
              answer: "The young plants get more light and water",
              wrong: [
                ["The seeds get bigger on the way", "Seeds do not grow while they travel."],
                [
                  "The parent plant wants to be alone",
                  "Plants do not want things. But crowded plants do grow badly.",
                ],
                [
                  "Seeds cannot grow near their own kind",
                  "They can. They would only have less light, water and room.",
                ],
              ],
              why: "Under its parent, a seedling stands in the shade and shares the water.",
              hint: "What is it like to grow up in the shade of a big plant?",
            },
          ]),
          facts(runnerIdea, [
            {
              ask: "A strawberry plant sends out a long runner, and a new plant grows at its end. Why is the new plant exactly like the old one?",
              answer: "It has only one parent",
              wrong: [
                ["It grows in the same soil", "Soil does not decide what a plant is like."],
                ["It has been pollinated twice", "No pollen was needed at all."],
                [
                  "All strawberry plants are the same",
                  "Plants from seeds differ, because they have two parents.",
                ],
              ],
              why: "Without pollen there is no second parent, so nothing is mixed.",
              hint: "How many parents does it have?",
            },
          ]),
          facts(seedIdea, [
            {
              ask: "Grass flowers are small and green and have no scent. How does their pollen travel?",
              answer: "by wind",
              wrong: [
                [
                  "on bees",
                  "Bees look for colour, scent and nectar, and grass flowers have none of them.",
                ],
                ["by water", "Grass grows on dry land, and its pollen is light enough to fly."],
                ["on birds", "Birds have no reason to visit a flower without nectar."],
              ],
              why: "A flower that needs no insects can do without colour and scent. It makes a lot of light pollen.",
            },
            {
              ask: "A gardener keeps all insects away from her strawberry flowers. What happens?",
              answer: "Hardly any strawberries grow",
              wrong: [
                [
                  "More strawberries grow, because nothing eats them",
                  "Some insects eat plants, but without bees the pollen does not reach the stigma.",
                ],
                [
                  "The flowers never open",
                  "Flowers open without insects. It is the next step that fails.",
                ],
                ["The strawberries grow without water", "Insects bring pollen, not water."],
              ],
              why: "Without pollination no seeds form, and then the fruit does not grow.",
              hint: "What do insects do for a flower?",
            },
            {
              ask: "Some orchids look and smell like a female wasp. What is the use for the orchid?",
              answer: "Male wasps come and carry its pollen",
              wrong: [
                [
                  "It scares away animals that eat it",
                  "Some plants do that, but here the wasps are meant to come.",
                ],
                [
                  "It can catch and eat the wasps",
                  "Only a few plants eat insects, and orchids are not among them.",
                ],
                ["It warns other orchids", "Flowers cannot see each other."],
              ],
              why: "The wasp lands on one flower after another and takes the pollen along.",
              hint: "Who would come to visit a female wasp?",
            },
            {
              ask: "Which part of a flower turns into the fruit?",
              answer: "the ovary",
              wrong: [
                ["the petal", "Petals wither and fall off after pollination."],
                ["the anther", "The anther has done its job when the pollen is gone."],
                ["the stigma", "The stigma catches the pollen and then dries up."],
              ],
              why: "The seeds grow inside the ovary, and the ovary swells round them.",
              hint: "Where in the flower do the seeds grow?",
            },
          ]),
          matchThem(
            hinted(seedIdea, "Follow the pollen, and then the seed."),
            {
              pairs: {
                pollination: "pollen lands on the stigma",
                fertilisation: "a male cell joins an egg cell",
                dispersal: "seeds are carried away",
                germination: "a seed starts to grow",
              },
              says: (step, what) => `In ${step}, ${what}.`,
            },
            { ask: "Match each step with what happens.", count: 3 },
          ),
          sortThem(travelIdea, travellers, {
            ask: "How do the seeds of each plant travel?",
            count: 5,
          }),
          writeAbout(seedIdea, [
            {
              ask: "Explain how a bee helps a plant to make seeds.",
              model:
                "The bee visits a flower to drink nectar. Pollen sticks to its body. When it flies to another flower, the pollen rubs off on the stigma. Then the plant can make seeds.",
              minWords: 15,
              criteria: [
                mentions("pollen", "The bee carries pollen", "Name what sticks to the bee.", [
                  "~flower/plant to next/other/another/flower carry/take/bring dust/pollen/it",
                  "carry/take/bring/pick_up/picks_up/get/collect/have dust/powder",
                  "dust/powder + another/other/next/end_up/end",
                  "pollen one & next/another/other",
                  "drop/leave/rub it/some/them next/other/another",
                  "pollinate flower/plant/it/them/other",
                  "pollen stick/cling/catch/get/go/rub/fall/land/brush/on/in leg/body/fur/hair/back/foot/bee/wing/it/them/him/her",
                  "bee/it/body/leg/fur/hair cover/full/dusty/yellow pollen",
                  "carry/take/move/spread/drop/leave/transfer/put/rub/shake/pass/swap/share/pick/collect/get/have pollen other/another/next/different/new/second/between/around/elsewhere/along/for_them/with_it",
                  "pollen + other/another/next/different/second/between/around flower/plant/bloom/one",
                  "pollen reach/get/onto/to/on/into stigma/female",
                  "rub/fall/brush/drop/come/leave off/on/onto/some/it/pollen other/another/next/different/second flower/plant/bloom/one",
                  "dust/powder/dusty stick/carry/take/leg/body/fur/other/another/next",
                  "bee/it/they/leg/body/fur/bum/bottom/tummy get/full/cover/dusty dust/powder/dusty",
                  "move/take/carry pollen about/around/across/over",
                  "yellow stuff stick/carry/take/leg/body/fur/other/another",
                  "spread/transfer/move/carry/take pollen flower_to flower/plant",
                  "~flower/plant/bloom to flower/plant/bloom & pollen",
                  "pollen from_one/from_a/from_the_male/off_one to",
                  "?pollen/pollinate/dust/powder/yellow/stuff/stick/sticky/hairy/furry",
                ]),
                mentions("move", "It goes to another flower", "Say where the bee takes it.", [
                  "pollen + other/another/next/different/second/between/around flower/plant/bloom/one",
                  "pollen reach/get/onto/to/on/into stigma/female",
                  "?rub/fall/brush/drop/come off/onto/on",
                  "cant/dont/cannot walk/move/travel & bee",
                  "?spread/around/everywhere/stigma/fertilise/pollinate/flower/plant/bloom/next/another/other/one/different/female/male",
                ]),
              ],
              wrong: [
                "eat all pollen",
                "pollen turn_into seed/honey",
                "sting the_flower/the_plant",
              ],
            },
            {
              ask: "Dandelion seeds have a parachute of fine hairs. Explain how this helps the plant.",
              model:
                "The wind can carry the seeds far away, because the hairs catch the air. The new plants then have more light, water and room, so they do not crowd each other.",
              minWords: 12,
              criteria: [
                mentions(
                  "wind",
                  "The wind carries the seeds",
                  "Say what moves the seeds and where.",
                  [
                    "?thanks",
                    "?all_over/everywhere",
                    "wind/air/breeze/gust carry/blow/take/pick/catch/move/spread/lift/push/send/help/scatter/let seed/them/it/away/far/off/new/along/up/around",
                    "catch/ride/use wind/air/breeze",
                    "in/on/by/through wind/air/breeze fly/travel/float/go/carry/away/far/blow/spread/land",
                    "float/fly/travel/blow/carry/take/spread/move + wind/air/breeze",
                    "float/fly/travel/blow/carry/spread/land away/far/off/further/long_way/long_distance/different/new/elsewhere/somewhere",
                    "?wind/air/breeze/blow/float/fly/travel/light/parachute/lift/carry/kite/drop/spread/area",
                  ],
                ),
                mentions(
                  "room",
                  "New plants get more room",
                  "Say why it is good for the new plants to be far away.",
                  [
                    "land/grow in_a/in field/garden/place/spot",
                    "grow/land/start/live/go/fly/spread/carry/take/settle/come_down somewhere/elsewhere/different/new/other/another/further/places",
                    "~not/dont/doesnt/wont/isnt/arent/cant/without/less/no/stop crowd/compete/fight/squash/competition/share/steal",
                    "~not/dont/doesnt/wont/isnt/arent next/near/under/beside parent/plant/each/other/dandelion",
                    "away/far/distance from parent/plant/other/each/dandelion",
                    "own/more/enough room/space",
                    "?more/own/enough/plenty/get/have/better room/space/light/sun/water/sunlight/soil",
                    "?same/one/own spot/place",
                    "?further/distance/elsewhere/somewhere/everywhere/places/all_over/apart/spread/scatter/area/garden/field/lawn/squash/crowd/compete/fight/together/space/room/grow/land/new/share/sun/light/water/soil/own/different",
                  ],
                ),
              ],
              wrong: [
                "seed/parachute/hairs heavy/heavier",
                "stay/land/fall close/next/beside/under parent/plant",
                "hairs/parachute keep warm/dry/safe",
                "parachute/hairs catch/drink/collect rain/water/flies",
                "insects/animals_can/birds_can see/eat",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
