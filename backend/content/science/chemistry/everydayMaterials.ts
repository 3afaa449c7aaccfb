import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick } from "../../../../src/core/random.ts";
import { choice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import {
  allOfKind,
  byLevel,
  explained,
  facts,
  type Idea,
  type Kind,
  limited,
  listed,
  some,
  sortThem,
  trueOrFalse,
  whichKind,
  whichOne,
} from "../makers/forms.ts";

/* ---- Floating and sinking ---- */

const floating: Kind[] = [
  {
    name: "floats",
    tells: "Light things and things full of air stay on top.",
    members: {
      "🦆 rubber duck": "A rubber duck is full of air, so it floats.",
      "🍎 apple": "An apple has air inside, so it floats.",
      "🪵 log": "Wood floats, even a big log.",
      "🪶 feather": "A feather is very light, so it floats.",
      "🏖️ beach ball": "A beach ball is full of air, so it floats.",
      "🍃 leaf": "A leaf is thin and light, so it floats.",
    },
  },
  {
    name: "sinks",
    tells: "Stones and most metal things go down.",
    members: {
      "🔑 key": "A key is made of metal, so it sinks.",
      "🪨 stone": "A stone sinks, even a small one.",
      "🪙 coin": "A coin is small, but it is metal, so it sinks.",
      "🥄 metal spoon": "A metal spoon sinks. A wooden one floats.",
      "🔩 bolt": "A bolt is made of metal, so it sinks.",
    },
  },
];

const floatIdea: Idea = {
  hint: "Think of bath time. Does it stay on top or go down?",
  rule: "Some things float and some things sink. Try it to find out.",
  ruleId: "float-or-sink",
  concept: "It does not matter how big a thing is. It matters how heavy it is for its size.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["log floats", "stone sinks"],
      xs: [32, 74],
      ys: [67, 11],
      shape: "tub",
      title: "In a tub of water",
    },
  },
};

/* ---- What things are made of ---- */

const madeOf: Kind[] = [
  {
    name: "wood",
    tells: "Wood comes from trees. It is hard, and you can often see lines in it.",
    members: {
      log: "A log is a piece of a tree.",
      broomstick: "It is a long stick that was cut from a tree.",
      "pencil (the outside)":
        "The outside of a pencil is wood. You can see it when you sharpen it.",
      "tree house": "A tree house is built of planks, and planks are wood.",
    },
  },
  {
    name: "metal",
    tells: "Metal is hard, shiny and cold to touch.",
    members: {
      key: "A key is hard and shiny: it is metal.",
      saucepan: "A saucepan is metal, so that it can get hot without burning.",
      coin: "A coin is hard and shiny: it is metal.",
      nail: "A nail is metal, so that it does not bend easily.",
    },
  },
  {
    name: "glass",
    tells: "Glass is hard and see-through, and it can break.",
    members: {
      "window pane": "You can see through a window pane: it is glass.",
      "jam jar": "A jam jar is glass: hard, see-through and easy to break.",
      mirror: "A mirror is glass with a shiny back.",
    },
  },
  {
    name: "fabric",
    tells: "Fabric is soft and bends easily. It is made of threads.",
    members: {
      scarf: "A scarf is soft fabric.",
      curtain: "A curtain is fabric that hangs down in folds.",
      "T-shirt": "A T-shirt is soft fabric, made of cotton threads.",
      towel: "A towel is soft fabric that soaks up water.",
    },
  },
  {
    name: "paper",
    tells: "Paper is thin, and it is easy to fold and tear.",
    members: {
      newspaper: "A newspaper is thin and easy to tear: it is paper.",
      envelope: "An envelope is folded paper.",
      tissue: "A tissue is soft, thin paper.",
    },
  },
];

const madeIdea: Idea = {
  hint: "Imagine touching it. Is it hard or soft, shiny or see-through?",
  rule: "An object is a thing. A material is what the thing is made of.",
  ruleId: "object-and-material",
  concept:
    "The same object can be made of different materials: a spoon can be metal, wood or plastic.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["rubber", "metal", "paint", "wood"],
      xs: [50, 58, 41, 50],
      ys: [93, 82, 52, 18],
      shape: "pencil",
      title: "One pencil, many materials",
    },
  },
};

/* ---- The right material for a job ---- */

const properties = {
  rubber: ["waterproof", "bendy", "strong"],
  glass: ["waterproof", "see-through", "hard"],
  wood: ["hard", "strong", "light enough to float"],
  steel: ["waterproof", "hard", "strong", "magnetic"],
  cotton: ["soft", "bendy", "good at soaking up water"],
  paper: ["bendy", "good at soaking up water"],
  "clear plastic film": ["waterproof", "see-through", "bendy"],
} as const;

type Material = keyof typeof properties;

const jobs: readonly { job: string; needs: readonly string[]; material: Material }[] = [
  { job: "a window", needs: ["see-through", "hard"], material: "glass" },
  { job: "wellington boots", needs: ["waterproof", "bendy"], material: "rubber" },
  { job: "a bath towel", needs: ["soft", "good at soaking up water"], material: "cotton" },
  {
    job: "a wrap that shows the sandwich inside",
    needs: ["see-through", "bendy"],
    material: "clear plastic film",
  },
  { job: "a fridge door that magnets stick to", needs: ["strong", "magnetic"], material: "steel" },
  { job: "a raft", needs: ["strong", "light enough to float"], material: "wood" },
  { job: "a car tyre", needs: ["bendy", "strong"], material: "rubber" },
  { job: "a T-shirt", needs: ["soft", "bendy"], material: "cotton" },
  {
    job: "a cover that shows the book inside",
    needs: ["see-through", "bendy"],
    material: "clear plastic film",
  },
  { job: "a railway line", needs: ["hard", "strong", "waterproof"], material: "steel" },
  {
    job: "gloves for washing dishes",
    needs: ["waterproof", "bendy", "strong"],
    material: "rubber",
  },
  {
    job: "a paddle that floats when you drop it",
    needs: ["strong", "light enough to float"],
    material: "wood",
  },
  { job: "a fish tank", needs: ["waterproof", "see-through", "hard"], material: "glass" },
];

const jobIdea: Idea = {
  hint: "What must it be able to do? Check each material for every one of those things.",
  rule: "Choose a material for what it can do: its properties.",
  ruleId: "properties-decide-the-use",
  concept: "A beautiful material is useless if it breaks, leaks or tears when you need it.",
  visual: {
    kind: "venn",
    params: { a: "see-through", b: "bendy", onlyA: 1, both: 1, onlyB: 3, title: "Five materials" },
    caption:
      "In the middle is clear plastic film. Glass is on the left, rubber, cotton and paper are on the right.",
  },
};

function has(material: Material, needs: readonly string[]): boolean {
  return needs.every((need) => (properties[material] as readonly string[]).includes(need));
}

const bestMaterial = limited(jobs.length, (random) => {
  const { job, needs, material } = pick(jobs, random);
  const others = (Object.keys(properties) as Material[]).filter((other) => !has(other, needs));
  return choice(
    `Which material is best for ${job}? It has to be ${listed(needs)}.`,
    material,
    some(others, 3, random).map((other) => {
      const missing = needs.filter((need) => !has(other, [need]));
      return [other, `${capitalise(other)} is not ${listed(missing).replace(" and ", " or ")}.`];
    }),
    random,
    explained(jobIdea, [`${capitalise(material)} is ${listed(needs)}.`]),
  );
});

/** How many drops of water each cloth soaked up. */
const soaking = limited(2, (random) => {
  const [first, second, third, fourth] = some([6, 9, 13, 18, 22, 27], 4, random).sort(
    (one, other) => other - one,
  ) as [number, number, number, number];
  const data = some(
    [
      { label: "sponge", value: first },
      { label: "cotton", value: second },
      { label: "newspaper", value: third },
      { label: "foil", value: 0 },
    ],
    4,
    random,
  );
  const own = {
    hint: "The taller the bar, the more drops it soaked up.",
    passage: {
      title: "Which one mops up best?",
      text: "Ben drips water on four materials of the same size and counts the drops until water runs out at the side.",
    },
    diagram: { kind: "bar", caption: "Drops of water soaked up", data },
  };
  const asks = [
    {
      ask: "Ben spilled his juice. Which material should he use to wipe it up?",
      answer: "sponge",
      why: "It soaked up the most drops.",
    },
    {
      ask: "Which material would keep the rain out best?",
      answer: "foil",
      why: "It soaked up nothing: foil is waterproof.",
    },
  ];
  const { ask, answer, why } = pick(asks, random);
  return choice(
    ask,
    answer,
    data
      .filter(({ label }) => label !== answer)
      .map(({ label, value }) => [
        label,
        `It soaked up ${value} drops. Is that what is needed here?`,
      ]),
    random,
    explained({ ...jobIdea, hint: own.hint }, [why], {
      ...own,
      visual: {
        kind: "pictogram",
        params: {
          categories: data.map(({ label }) => label),
          counts: data.map(({ value }) => value),
          each: Math.max(2, Math.round(fourth / 2)),
          symbol: "💧",
          unit: "drops",
        },
      },
    }),
  );
});

export const everydayMaterialsTopic: Topic = {
  id: "materials-all-around",
  title: "Materials all around",
  year: 2,
  emoji: "🧱",
  intro:
    "Why are boots not made of paper? Touch, bend and soak the things around you, and you will know what each one is good for.",
  skills: [
    {
      id: "floating-and-sinking",
      label: "Floating and sinking",
      year: 0,
      emoji: "🦆",
      make: byLevel(
        [
          whichKind(
            floatIdea,
            floating,
            (thing) => `You put it in water. Does it float or sink? ${thing}`,
          ),
          whichOne(floatIdea, floating, (does) => `Which of these ${does}?`),
        ],
        [
          sortThem(floatIdea, floating, {
            ask: "Which ones float, and which ones sink?",
            count: 4,
          }),
          allOfKind(floatIdea, floating, (does) => `Choose everything that ${does}.`),
        ],
        [
          facts(floatIdea, [
            {
              ask: "Here are a big log 🪵 and a tiny stone 🪨. Which one sinks?",
              answer: "the tiny stone",
              wrong: [
                ["the big log", "A log is big, but wood floats."],
                ["both", "Wood floats, even when it is big."],
                ["neither of the two", "A stone sinks, even when it is tiny."],
              ],
              why: "Big or small does not matter. Wood floats, and stone sinks.",
            },
            {
              ask: "A lump of clay sinks. What can you do to make the clay float?",
              answer: "shape it like a boat",
              wrong: [
                ["paint it blue", "The colour does not matter. The clay still sinks."],
                ["roll it into a smooth ball", "A ball has no air inside, so it still sinks."],
                ["add more clay", "A bigger lump sinks too."],
              ],
              why: "A boat shape has room for air, and that helps it float.",
            },
            {
              ask: "A toy boat floats. You fill it with water. What happens?",
              answer: "It sinks",
              wrong: [
                ["It floats higher", "Water is heavy. It pushes the boat down."],
                ["It flies", "Boats do not fly!"],
                ["Nothing", "The boat gets heavier and heavier."],
              ],
              why: "The air in the boat was what kept it up.",
            },
          ]),
          sortThem(floatIdea, floating, {
            ask: "Which ones float, and which ones sink?",
            count: 5,
          }),
          trueOrFalse(floatIdea, [
            ["All big things sink.", false, "A big ship floats."],
            ["All small things float.", false, "A small coin sinks."],
            ["An empty bottle with its lid on floats.", true, "It is full of air."],
          ]),
        ],
      ),
    },
    {
      id: "what-things-are-made-of",
      label: "What things are made of",
      year: 1,
      emoji: "🪟",
      needs: ["floating-and-sinking"],
      make: byLevel(
        [
          whichKind(madeIdea, madeOf, (thing) => `What is it made of? ${capitalise(thing)}`),
          whichOne(madeIdea, madeOf, (material) => `Which of these is made of ${material}?`),
        ],
        [
          sortThem(madeIdea, madeOf, { ask: "What is each thing made of?", count: 5, bins: 3 }),
          allOfKind(
            madeIdea,
            madeOf,
            (material) => `Choose everything that is made of ${material}.`,
          ),
        ],
        [
          facts(madeIdea, [
            {
              ask: "Which of these is a material and not an object?",
              answer: "wood",
              wrong: [
                ["a chair", "A chair is a thing. It can be made of wood."],
                ["a spoon", "A spoon is a thing. It can be made of metal."],
                ["a window", "A window is a thing. Its pane is made of glass."],
              ],
              why: "Wood is what things are made of.",
              hint: "Which one can you make things out of?",
            },
            {
              ask: "Which of these is an object and not a material?",
              answer: "a cup",
              wrong: [
                ["plastic", "Plastic is what things are made of."],
                ["glass", "Here glass is what things are made of."],
                ["metal", "Metal is what things are made of."],
              ],
              why: "A cup is a thing, and it can be made of many materials.",
              hint: "Which one can you hold and drink from?",
            },
            {
              ask: "Which material comes from a tree?",
              answer: "paper",
              wrong: [
                ["glass", "Glass is made of melted sand."],
                ["metal", "Metal is dug out of the ground as rock."],
                ["wool", "Wool grows on sheep."],
              ],
              why: "Paper is made of tiny pieces of wood, pressed flat.",
              hint: "What is left of a tree when it is ground up and pressed flat?",
            },
            {
              ask: "Which word fits a window pane?",
              answer: "see-through",
              wrong: [
                ["soft", "Glass is hard."],
                ["bendy", "Glass does not bend. It breaks."],
                ["fluffy", "Wool is fluffy. Glass is smooth."],
              ],
              why: "You can look through it: it is see-through, or transparent.",
            },
          ]),
          sortThem(madeIdea, madeOf, { ask: "What is each thing made of?", count: 6, bins: 4 }),
        ],
      ),
    },
    {
      id: "choosing-materials",
      label: "The right material for the job",
      year: 2,
      emoji: "☂️",
      needs: ["what-things-are-made-of"],
      make: byLevel(
        [bestMaterial],
        [bestMaterial, soaking],
        [
          soaking,
          facts(jobIdea, [
            {
              ask: "Why is an umbrella not made of paper?",
              answer: "Paper gets soggy",
              wrong: [
                ["Paper is too heavy", "Paper is light. What does rain do to it?"],
                ["Paper is see-through", "Most paper is not, and it would not matter."],
                ["Paper is magnetic", "Magnets do not stick to paper."],
              ],
              why: "An umbrella has to be waterproof.",
            },
            {
              ask: "Saucepans are metal, but many have a plastic or wooden handle. Why?",
              answer: "So that the handle does not get hot",
              wrong: [
                ["So that the pan floats", "Nobody needs a pan that floats."],
                ["So that the handle is shiny", "Metal is shinier than wood."],
                ["So that the soup in the pan tastes better", "The handle never touches the soup."],
              ],
              why: "Heat travels easily through metal, but slowly through wood and plastic.",
              hint: "What does metal do on a hot cooker?",
            },
            {
              ask: "Which of these can you squash, twist and bend into a new shape that stays?",
              answer: "modelling clay",
              wrong: [
                ["a rubber band", "You can stretch it, but it jumps back."],
                ["a glass marble", "Glass does not bend. It breaks."],
                ["a wooden block", "A block of wood keeps its shape."],
              ],
              why: "Clay changes its shape and does not jump back.",
              hint: "Try each of them with your hands, in your mind.",
            },
            {
              ask: "Why are there spoons of metal, wood and plastic?",
              answer: "Each one is good for another job",
              wrong: [
                [
                  "They all do the same job equally well",
                  "Would you stir boiling jam with a thin plastic spoon?",
                ],
                [
                  "There is not enough metal",
                  "There is plenty. But metal gets hot and scratches pans.",
                ],
                ["Wood is for children only", "Grown-ups cook with wooden spoons as well."],
              ],
              why: "A wooden spoon stays cool in a hot pot, a metal one is strong, and a plastic one is light for a picnic.",
              hint: "When would you choose each of them?",
            },
            {
              ask: "A rubber band is pulled and let go. What happens?",
              answer: "It jumps back",
              wrong: [
                ["It stays long", "Clay would stay long. Rubber is different."],
                ["It turns hard", "Pulling does not make it hard."],
                ["It melts", "It would have to be very hot for that."],
              ],
              why: "Rubber is stretchy: it goes back when you let go.",
              hint: "Have you ever let go of one?",
            },
          ]),
          bestMaterial,
        ],
      ),
    },
  ],
};
