import type { Topic } from "../../types.ts";
import {
  a,
  allOfKind,
  byLevel,
  facts,
  type Idea,
  type Kind,
  matchThem,
  type Pairs,
  sortThem,
  trueOrFalse,
  whichKind,
  whichMeaning,
  whichName,
  whichOne,
} from "../makers/forms.ts";

/* ---- Animals and their babies ---- */

const babies: Pairs = {
  pairs: {
    "🐕 dog": "puppy",
    "🐈 cat": "kitten",
    "🐄 cow": "calf",
    "🐑 sheep": "lamb",
    "🐔 hen": "chick",
    "🦆 duck": "duckling",
    "🐸 frog": "tadpole",
    "🐖 pig": "piglet",
    "🐎 horse": "foal",
    "🦋 butterfly": "caterpillar",
    "🦁 lion": "cub",
    "🐐 goat": "kid",
    "🪿 goose": "gosling",
  },
  says: (parent, baby) => `The baby of a ${parent} is a ${baby}.`,
};

const babyIdea: Idea = {
  hint: "Think of a farm, a garden or a pond. Who is with the mum?",
  rule: "Every baby animal grows up to be like its parents.",
  ruleId: "babies-grow-up-like-parents",
  concept: "Animals have babies of their own kind: a dog can only have puppies.",
  visual: {
    kind: "cycle",
    params: { stages: ["egg", "chick", "hen"], title: "A chick grows up" },
    caption: "The hen lays an egg, and it all starts again.",
  },
};

const births: Kind[] = [
  {
    name: "from an egg 🥚",
    tells: "Birds, turtles and insects hatch from eggs.",
    members: {
      "🐥 chick": "A chick pecks its way out of an egg.",
      "🦆 duckling": "A duckling hatches from an egg in a nest.",
      "🐢 baby turtle": "A baby turtle hatches from an egg in the sand.",
      "🐧 baby penguin": "A baby penguin hatches from an egg that its parents keep warm.",
      "🐛 caterpillar": "A caterpillar hatches from a tiny egg on a leaf.",
    },
  },
  {
    name: "from mum's tummy",
    tells: "Babies that drink milk grow inside their mum first.",
    members: {
      "🐶 puppy": "A puppy grows inside its mum and drinks her milk.",
      "🐱 kitten": "A kitten grows inside its mum and drinks her milk.",
      "🐑 lamb": "A lamb grows inside its mum and drinks her milk.",
      "🐷 piglet": "A piglet grows inside its mum and drinks her milk.",
      "🐘 baby elephant": "A baby elephant grows inside its mum for almost two years.",
    },
  },
];

/* ---- Five groups of animals ---- */

const groups: Kind[] = [
  {
    name: "mammal",
    tells: "Mammals have hair or fur, and the babies drink milk.",
    members: {
      fox: "A fox has fur, and its cubs drink milk.",
      rabbit: "A rabbit has fur, and its babies drink milk.",
      mouse: "A mouse has fur, and its babies drink milk.",
      cow: "A cow has hair and makes milk for its calf.",
      bear: "A bear has thick fur, and its cubs drink milk.",
    },
  },
  {
    name: "bird",
    tells: "Birds have feathers, a beak and two wings.",
    members: {
      robin: "A robin has feathers, a beak and wings.",
      owl: "An owl has soft feathers and a hooked beak.",
      duck: "A duck has feathers and a flat beak.",
      eagle: "An eagle has feathers and big wings.",
      pigeon: "A pigeon has feathers, a beak and wings.",
    },
  },
  {
    name: "fish",
    tells: "Fish live in water, have fins and breathe with gills.",
    members: {
      salmon: "A salmon has fins and scales and breathes with gills.",
      goldfish: "A goldfish has fins and breathes with gills.",
      tuna: "A tuna has fins and breathes with gills.",
      shark: "A shark has fins and breathes with gills.",
    },
  },
  {
    name: "reptile",
    tells: "Reptiles have dry skin with scales.",
    members: {
      snake: "A snake has dry skin with scales.",
      lizard: "A lizard has dry skin with scales.",
      crocodile: "A crocodile has dry skin with thick scales.",
      tortoise: "A tortoise has dry skin with scales, and a shell.",
    },
  },
  {
    name: "amphibian",
    tells: "Amphibians have smooth, damp skin. They start life in water and later live on land.",
    members: {
      frog: "A frog has damp skin and starts life in water as a tadpole.",
      toad: "A toad starts life in water as a tadpole and later lives on land.",
      newt: "A newt has damp skin and lays its eggs in water.",
    },
  },
];

const [mammals, birds, fish, reptiles] = groups as [Kind, Kind, Kind, Kind, Kind];

/** Animals that look as if they belonged to another group. */
const tricky: Kind[] = [
  {
    ...mammals,
    members: {
      bat: "A bat has fur and feeds its baby milk. Its wings are made of skin.",
      dolphin: "A dolphin comes up to breathe air and feeds its baby milk.",
      whale: "A whale comes up to breathe air and feeds its baby milk.",
      seal: "A seal has fur and feeds its pup milk.",
    },
  },
  {
    ...birds,
    members: {
      penguin: "A penguin has feathers and a beak, though it swims and cannot fly.",
      ostrich: "An ostrich has feathers and a beak, though it runs and cannot fly.",
      swan: "A swan has feathers and a beak, though it spends the day on the water.",
    },
  },
  {
    ...fish,
    members: {
      eel: "An eel looks like a snake, but it has fins and gills.",
      seahorse: "A seahorse has fins and gills, though it swims upright.",
    },
  },
  {
    ...reptiles,
    members: {
      "sea turtle":
        "A sea turtle swims, but it has scales, breathes air and lays eggs on the beach.",
      "slow-worm": "A slow-worm is a lizard without legs: its skin is dry, with scales.",
    },
  },
];

const groupIdea: Idea = {
  hint: "What covers its body: fur, feathers, dry scales or damp skin?",
  rule: "We sort animals by what their bodies are like, not by where they live.",
  ruleId: "sort-animals-by-their-bodies",
  concept:
    "Animals of one group are built alike, because they are related. Many kinds share one home.",
  visual: {
    kind: "venn",
    params: {
      a: "lives in the sea",
      b: "drinks milk as a baby",
      onlyA: 3,
      both: 2,
      onlyB: 4,
      title: "Nine animals",
    },
    caption:
      "The two in the middle are a dolphin and a whale: they live in the sea, but they are mammals.",
  },
};

/* ---- Habitats ---- */

const habitats: Kind[] = [
  {
    name: "in a pond",
    tells: "A pond is still, fresh water with plants in it.",
    members: {
      tadpole: "A tadpole breathes under water and eats tiny pond plants.",
      "water lily": "A water lily grows from the mud and floats its leaves on still water.",
      "pond snail": "A pond snail eats the plants under water.",
      "pond skater": "A pond skater runs on top of still water.",
    },
  },
  {
    name: "in a forest",
    tells: "A forest has many trees, shade and fallen leaves.",
    members: {
      squirrel: "A squirrel climbs trees and eats nuts.",
      woodpecker: "A woodpecker pecks its nest hole into a tree.",
      "wild boar": "A wild boar digs for roots and nuts under the trees.",
      woodlouse: "A woodlouse keeps damp under logs and eats dead leaves.",
    },
  },
  {
    name: "on the seashore",
    tells: "On the seashore, salt water comes and goes twice a day.",
    members: {
      crab: "A crab hides in rock pools and under seaweed.",
      limpet: "A limpet clings to its rock, so that the waves cannot pull it off.",
      starfish: "A starfish creeps over the rocks and eats mussels.",
      seaweed: "Seaweed needs salt water and holds on to the rocks.",
    },
  },
  {
    name: "in a desert",
    tells: "A desert is very dry: it hardly ever rains.",
    members: {
      camel: "A camel can go without water for many days.",
      cactus: "A cactus keeps water in its thick stem.",
      scorpion: "A scorpion hides from the heat and needs very little water.",
    },
  },
  {
    name: "in the Arctic",
    tells: "The Arctic is cold, with snow and ice for most of the year.",
    members: {
      "polar bear": "A polar bear has thick fur and hunts on the sea ice.",
      "snowy owl": "A snowy owl has thick white feathers, down to its toes.",
      "Arctic fox": "An Arctic fox has fur that turns white like the snow.",
    },
  },
];

const habitatIdea: Idea = {
  hint: "Think of what it needs: food, water, shelter and a safe place for its young.",
  rule: "A habitat is a place that gives an animal or a plant what it needs to live.",
  ruleId: "a-habitat-gives-what-is-needed",
  concept: "Living things are suited to their habitat, so they may die in a very different one.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["food", "water", "shelter", "air"],
      xs: [25, 75, 30, 72],
      ys: [72, 70, 30, 28],
      shape: "blob",
      title: "What a habitat gives",
    },
  },
};

export const animalsTopic: Topic = {
  id: "animals-around-us",
  title: "Animals around us",
  year: 1,
  emoji: "🦊",
  intro:
    "There are animals in the garden, in the pond and under every stone. When you know what to look at, you can tell who belongs together.",
  skills: [
    {
      id: "animals-and-their-babies",
      label: "Animals and their babies",
      year: 0,
      emoji: "🐣",
      make: byLevel(
        [whichMeaning(babyIdea, babies, (parent) => `What is the baby of a ${parent} called?`)],
        [
          whichName(babyIdea, babies, (baby) => `Who is the mum of a ${baby}?`),
          matchThem(babyIdea, babies, { ask: "Match each animal with its baby.", count: 3 }),
        ],
        [
          sortThem(babyIdea, births, { ask: "Where does each baby come from?", count: 4 }),
          whichOne(babyIdea, births, (birth) => `Which baby comes ${birth}?`),
        ],
      ),
    },
    {
      id: "groups-of-animals",
      label: "Mammals, birds, fish, reptiles and amphibians",
      year: 1,
      emoji: "🐸",
      needs: ["animals-and-their-babies"],
      make: byLevel(
        [
          whichKind(groupIdea, groups, (animal) => `What kind of animal is ${a(animal)}?`),
          whichOne(groupIdea, groups, (group) => `Which of these is ${a(group)}?`),
        ],
        [
          sortThem(groupIdea, groups, { ask: "Sort the animals.", count: 5, bins: 3 }),
          allOfKind(groupIdea, groups.slice(0, 4), (group) => `Choose every ${group}.`),
        ],
        [
          whichKind(groupIdea, tricky, (animal) => `What kind of animal is ${a(animal)}?`),
          sortThem(groupIdea, tricky, {
            ask: "Careful, these animals can trick you! Sort them.",
            count: 4,
            bins: 3,
          }),
          trueOrFalse(groupIdea, [
            [
              "Everything that lives in the sea is a fish.",
              false,
              "Whales, dolphins and seals live in the sea, and they are mammals.",
              "Name some animals of the sea. What covers their bodies?",
            ],
            [
              "Every bird can fly.",
              false,
              "Penguins and ostriches cannot fly, but they have feathers, so they are birds.",
              "Name some birds, big ones too.",
            ],
            [
              "Every bird has feathers.",
              true,
              "Feathers are what makes a bird a bird: no other animal has them today.",
            ],
            [
              "An animal that can fly must be a bird.",
              false,
              "Bats and many insects fly as well. Only birds have feathers.",
              "Name all the animals you know that can fly.",
            ],
            [
              "Humans are mammals.",
              true,
              "We have hair, and babies can drink their mother's milk.",
              "What do mammals have that other animals do not?",
            ],
          ]),
        ],
      ),
    },
    {
      id: "animal-and-plant-habitats",
      label: "Habitats",
      year: 2,
      emoji: "🏞️",
      needs: ["groups-of-animals"],
      make: byLevel(
        [
          whichKind(habitatIdea, habitats, (thing) =>
            thing === "seaweed" ? "Where does seaweed grow?" : `Where is ${a(thing)} at home?`,
          ),
        ],
        [
          sortThem(habitatIdea, habitats, { ask: "Where does each one live?", count: 5, bins: 3 }),
          whichOne(habitatIdea, habitats, (home) => `Which of these is at home ${home}?`),
        ],
        [
          facts(habitatIdea, [
            {
              ask: "Jo lifts an old log and finds woodlice. Why do they like it there?",
              answer: "It is dark and damp",
              wrong: [
                [
                  "It is warm and sunny",
                  "Under a log there is no sun. Woodlice dry out in the sun.",
                ],
                ["It is dry there", "Woodlice dry out quickly, so they stay away from dry places."],
                [
                  "There are no other animals",
                  "Many small animals live under logs: worms, beetles and slugs.",
                ],
              ],
              why: "Woodlice lose water easily, so they choose dark, damp places.",
              hint: "What is it like under a log: light or dark, wet or dry?",
            },
            {
              ask: "Why could a polar bear not live in a hot desert?",
              answer: "Its thick fur would make it too hot",
              wrong: [
                ["There is too much snow", "A hot desert has no snow. It is dry and hot."],
                [
                  "It would get too cold",
                  "A desert is very hot by day. The bear's fur is made for the cold.",
                ],
                [
                  "Polar bears only eat fish",
                  "Polar bears mostly hunt seals. There are no seals in a desert.",
                ],
              ],
              why: "A polar bear is suited to the cold: its fur and fat keep the heat in.",
              hint: "What is a polar bear's coat made for?",
            },
            {
              ask: "A pond dries up in a hot summer. Who is in the most trouble?",
              answer: "the fish",
              wrong: [
                ["the duck", "Birds can fly to another pond to drink."],
                ["the frogs", "Grown-up frogs can hop to another damp place. They breathe air."],
                ["the dragonflies", "Grown-up dragonflies can fly to another pond."],
              ],
              why: "Fish breathe with gills and cannot leave the water.",
              hint: "Who cannot leave the water?",
            },
            {
              ask: "Why does a limpet hold on so tightly to its rock?",
              answer: "So that the waves do not wash it away",
              wrong: [
                [
                  "Because it eats the rock",
                  "It eats the thin green layer of tiny plants on the rock.",
                ],
                ["Because it is afraid of the dark", "A limpet holds on by day and by night."],
                [
                  "To keep the rock warm through the night",
                  "A rock does not need a limpet. The limpet needs the rock.",
                ],
              ],
              why: "Waves hit the shore all day, so shore animals must hold on or hide.",
              hint: "What hits the rocks all day long?",
            },
            {
              ask: "Many bees and butterflies visit one garden and not the next. What does the first garden have?",
              answer: "more flowers",
              wrong: [
                ["a taller fence", "A fence gives no food. Bees and butterflies fly over it."],
                ["more stones", "Insects may warm up on a stone, but they come for food."],
                ["shorter grass", "Short grass has few flowers, so there is little to eat."],
              ],
              why: "Bees and butterflies drink nectar, and nectar is in flowers.",
              hint: "What do bees and butterflies eat?",
            },
          ]),
          sortThem(habitatIdea, habitats, { ask: "Where does each one live?", count: 6, bins: 4 }),
          allOfKind(habitatIdea, habitats.slice(0, 3), (home) => `Choose all that live ${home}.`),
        ],
      ),
    },
  ],
};
