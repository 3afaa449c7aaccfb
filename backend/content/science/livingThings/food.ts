import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, shuffled } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Random, Topic } from "../../types.ts";
import {
  byLevel,
  chooseAll,
  explained,
  type Form,
  facts,
  hinted,
  type Idea,
  trueOrFalse,
} from "../makers/forms.ts";
import { plain } from "../makers/formulas.ts";
import { energyEntersAsLight } from "../makers/rules.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Food chains ---- */

/** Short names, so that four of them fit side by side in the drawing. */
const chains = [
  ["grass", "rabbit", "fox"],
  ["wheat", "mouse", "owl"],
  ["grass", "cricket", "frog", "snake"],
  ["clover", "hare", "eagle"],
  ["lettuce", "slug", "thrush", "hawk"],
  ["kelp", "urchin", "otter", "orca"],
  ["nettle", "aphid", "ladybird", "robin"],
  ["plankton", "krill", "penguin", "seal"],
  ["seaweed", "limpet", "crab", "gull"],
  ["pondweed", "tadpole", "newt", "heron"],
] as const;

const chainIdea: Idea = {
  ...energyEntersAsLight,
  hint: "Read each arrow as “is eaten by”.",
  visual: {
    kind: "food-chain",
    params: { items: ["grass", "rabbit", "fox"] },
    caption: "Each arrow means “is eaten by”.",
  },
  exam: {
    archetype: "Read a food chain, or draw its arrows.",
    trap: "The arrow points to the one that eats, not to the one that is eaten.",
    check: "Read your chain aloud with “is eaten by” for every arrow.",
    marks: 1,
    commandWord: "Name",
  },
};

/** A question about one chain, which is drawn above it. */
function aboutChain(
  ask: (
    chain: readonly string[],
    random: Random,
  ) => { question: string; answer: string; wrong: [string, string][]; why: string; hint?: string },
  atLeast = 3,
): Form {
  return (random) => {
    const chain = pick(
      chains.filter(({ length }) => length >= atLeast),
      random,
    );
    const { question, answer, wrong, why, hint } = ask(chain, random);
    const items = [...chain];
    return choice(
      question,
      answer,
      wrong,
      random,
      explained(chainIdea, [why], {
        ...(hint ? { hint } : {}),
        figure: { type: "food-chain", items, alt: `Food chain: ${items.join(", then ")}` },
        visual: {
          kind: "food-chain",
          params: { items },
          caption: "Each arrow means “is eaten by”.",
        },
      }),
    );
  };
}

const whoEats = aboutChain((chain, random) => {
  const i = Math.floor(random() * (chain.length - 1));
  const [food, eater] = [chain[i] as string, chain[i + 1] as string];
  return {
    question: `What eats the ${food} in this food chain?`,
    answer: eater,
    wrong: [
      ...chain.flatMap((one, k): [string, string][] =>
        k === i || k === i + 1
          ? []
          : [
              [
                one,
                k < i
                  ? `The arrow goes from the ${one} to its eater, so the ${one} is food.`
                  : `The arrow from the ${food} does not lead to the ${one}.`,
              ],
            ],
      ),
      ["nothing", `An arrow leads away from the ${food}, so something eats it.`],
    ],
    why: `The arrow leads from the ${food} to the ${eater}: the ${food} is eaten by the ${eater}.`,
  };
});

const producer = aboutChain((chain) => ({
  question: "Which one is the producer in this food chain?",
  answer: chain[0] as string,
  wrong: chain.slice(1).map((one) => [one, `The ${one} has to eat, so it is a consumer.`]),
  why: `The producer makes its own food from light. Here it is the ${chain[0]}.`,
  hint: "A producer makes its own food and eats nobody.",
}));

const bothRoles = aboutChain((chain, random) => {
  const i = 2 - (random() < 0.5 ? 0 : 1);
  const last = chain[chain.length - 1] as string;
  return i === 2
    ? {
        question: "Which animal is a predator, but also the prey of another animal?",
        answer: chain[2] as string,
        wrong: [
          [last, `Nothing eats the ${last} in this chain.`],
          [chain[1] as string, `The ${chain[1]} eats no animals. It only eats the ${chain[0]}.`],
          [chain[0] as string, `The ${chain[0]} makes its own food. It is no animal.`],
        ],
        why: `The ${chain[2]} eats the ${chain[1]} and is eaten by the ${last}.`,
        hint: "A predator hunts animals. Prey is hunted.",
      }
    : {
        question: "Which animal is a herbivore?",
        answer: chain[1] as string,
        wrong: [
          [chain[2] as string, `The ${chain[2]} eats the ${chain[1]}, and that is an animal.`],
          [last, `The ${last} eats the ${chain[2]}, and that is an animal.`],
          [chain[0] as string, `The ${chain[0]} makes its own food. It eats nobody.`],
        ],
        why: `A herbivore eats only plants or algae. The ${chain[1]} eats the ${chain[0]}.`,
        hint: "A herbivore eats only plants.",
      };
}, 4);

const whatIf = aboutChain((chain, random) => {
  const i = 1 + Math.floor(random() * (chain.length - 2));
  const [food, gone, eater] = [chain[i - 1] as string, chain[i] as string, chain[i + 1] as string];
  const isAbove = random() < 0.5;
  return isAbove
    ? {
        question: `A disease kills nearly every ${gone}. What happens to the ${eater} next?`,
        answer: "It finds less food, so there will be fewer",
        wrong: [
          [
            "There will be more, because it has more room",
            `The ${eater} lives on the ${gone}. Room does not fill its stomach.`,
          ],
          ["Nothing changes", "In a food chain every link depends on the one before it."],
          ["It starts to make its own food", "Only plants and algae can make their own food."],
        ],
        why: `The ${eater} eats the ${gone}. With less food, fewer survive.`,
        hint: `Does the ${eater} eat the ${gone}, or is it eaten by it?`,
      }
    : {
        question: `A disease kills nearly every ${gone}. What happens to the ${food} next?`,
        answer: "There will be more, because fewer eat it",
        wrong: [
          [
            "It will die out, because the chain is broken",
            `The ${food} does not need the ${gone}. It is eaten by it.`,
          ],
          ["Nothing changes", "In a food chain every link matters to its neighbours."],
          ["The disease kills it as well", `The question only says that the ${gone} falls ill.`],
        ],
        why: `Fewer eaters means that more of the ${food} is left.`,
        hint: `Who eats the ${food}?`,
      };
});

const chainInOrder: Form = (random) => {
  const chain = pick(chains, random);
  const shown = shuffled(chain, random);
  const items = shown.join() === chain.join() ? [...chain].reverse() : shown;
  return {
    type: "drag-order",
    question: "Make a food chain: start with the producer and end with the top predator.",
    payload: { items, leftLabel: "makes food", rightLabel: "eats last" },
    answer: chain.join("|"),
    ...explained(
      hinted(chainIdea, "Find the plant first. Then ask who eats it."),
      [
        `The ${chain[0]} makes its own food.`,
        ...chain.slice(1).map((eater, i) => `The ${chain[i]} is eaten by the ${eater}.`),
      ],
      { visual: { kind: "food-chain", params: { items: [...chain] } } },
    ),
  };
};

/* ---- Keys ---- */

interface Fork {
  ask: string;
  yes: Fork | string;
  no: Fork | string;
  /** What the answer says about the animal. */
  yesSays: string;
  noSays: string;
}

const keys: readonly { title: string; thing: string; top: Fork }[] = [
  {
    title: "A key to small animals",
    thing: "small animal",
    top: {
      ask: "Does it have legs?",
      yesSays: "has legs",
      noSays: "has no legs",
      yes: {
        ask: "Does it have wings?",
        yesSays: "has wings",
        noSays: "has no wings",
        yes: {
          ask: "Does it have spots?",
          yesSays: "has spots",
          noSays: "has no spots",
          yes: "ladybird",
          no: "honey bee",
        },
        no: {
          ask: "Does it spin silk?",
          yesSays: "spins silk",
          noSays: "spins no silk",
          yes: "spider",
          no: "ant",
        },
      },
      no: {
        ask: "Does it have a shell?",
        yesSays: "has a shell",
        noSays: "has no shell",
        yes: "snail",
        no: "earthworm",
      },
    },
  },
  {
    title: "A key to animals with a backbone",
    thing: "animal",
    top: {
      ask: "Does it have feathers?",
      yesSays: "has feathers",
      noSays: "has no feathers",
      yes: {
        // “Can it fly?” would tell the bat from the badger as well.
        ask: "Does it have a red chest?",
        yesSays: "has a red chest",
        noSays: "has no red chest",
        yes: "robin",
        no: "penguin",
      },
      no: {
        ask: "Does it have fur?",
        yesSays: "has fur",
        noSays: "has no fur",
        yes: {
          ask: "Does it have wings?",
          yesSays: "has wings",
          noSays: "has no wings",
          yes: "bat",
          no: "badger",
        },
        no: {
          ask: "Does it have fins?",
          yesSays: "has fins",
          noSays: "has no fins",
          yes: "trout",
          no: "lizard",
        },
      },
    },
  },
  {
    title: "A key to leaves",
    thing: "leaf",
    top: {
      ask: "Is it shaped like a needle?",
      yesSays: "is shaped like a needle",
      noSays: "is flat and wide",
      yes: {
        ask: "Do the needles grow in pairs?",
        yesSays: "grows in pairs",
        noSays: "grows singly",
        yes: "pine",
        no: "spruce",
      },
      no: {
        ask: "Does it have prickles?",
        yesSays: "has prickles",
        noSays: "has no prickles",
        yes: "holly",
        no: {
          ask: "Is its edge wavy with round lobes?",
          yesSays: "has an edge with round lobes",
          noSays: "has an edge with tiny teeth",
          yes: "oak",
          no: "beech",
        },
      },
    },
  },
];

interface Path {
  name: string;
  says: string[];
  last: Fork;
}

function pathsOf(fork: Fork, says: string[] = []): Path[] {
  return (["yes", "no"] as const).flatMap((way) => {
    const next = fork[way];
    const path = [...says, way === "yes" ? fork.yesSays : fork.noSays];
    return typeof next === "string"
      ? [{ name: next, says: path, last: fork }]
      : pathsOf(next, path);
  });
}

/** The key as numbered questions, as it stands in a field guide. */
function keyText(top: Fork): string {
  const forks = [top];
  for (const fork of forks) {
    for (const next of [fork.yes, fork.no]) if (typeof next !== "string") forks.push(next);
  }
  const go = (next: Fork | string) =>
    typeof next === "string" ? next : `go to ${forks.indexOf(next) + 1}`;
  return forks
    .map((fork, i) => `${i + 1}. ${fork.ask} Yes: ${go(fork.yes)}. No: ${go(fork.no)}.`)
    .join("\n");
}

const keyIdea: Idea = {
  hint: "Start at question 1 and do only what the answer tells you.",
  rule: "A key sorts living things with yes-or-no questions, one at a time.",
  ruleId: "a-key-asks-yes-or-no",
  concept:
    "Each question splits the group in two, so a few questions are enough to name one of many.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["look", "yes or no?", "next", "name"],
      title: "How to use a key",
    },
  },
};

const useKey: Form = (random) => {
  const key = pick(keys, random);
  const paths = pathsOf(key.top);
  const { name, says } = pick(paths, random);
  const described =
    says.length > 1 ? `${says.slice(0, -1).join(", ")} and ${says.at(-1)}` : says[0];
  return choice(
    `Use the key. This ${key.thing} ${described}. What is it?`,
    name,
    shuffled(paths, random).flatMap((path) =>
      path.name === name
        ? []
        : [[path.name, `The key gives “${path.name}” only if it ${path.says.join(", ")}.`]],
    ),
    random,
    explained(
      keyIdea,
      says.map((one) => `It ${one}: follow that answer.`),
      {
        passage: { title: key.title, text: keyText(key.top) },
      },
    ),
  );
};

const tellApart: Form = (random) => {
  const key = pick(keys, random);
  const paths = pathsOf(key.top);
  const { last } = pick(
    paths.filter((path) => typeof path.last.yes === "string" && typeof path.last.no === "string"),
    random,
  );
  const others = [...new Set(paths.map((path) => path.last).concat(key.top))].filter(
    (fork) => fork !== last,
  );
  return choice(
    `Which question in this key tells ${last.yes} and ${last.no} apart?`,
    last.ask,
    shuffled(others, random).map((fork) => [
      fork.ask,
      `The key does not need this question to tell ${last.yes} from ${last.no}.`,
    ]),
    random,
    explained(
      hinted(keyIdea, "Find the two names in the key. Which question leads to both?"),
      [`${last.ask} Yes leads to ${last.yes}, no leads to ${last.no}.`],
      { passage: { title: key.title, text: keyText(key.top) } },
    ),
  );
};

/* ---- Food webs ---- */

interface Web {
  place: string;
  plants: readonly string[];
  /** Who eats what. */
  eats: Readonly<Record<string, readonly string[]>>;
}

const webs: readonly Web[] = [
  {
    place: "a meadow",
    plants: ["grass", "clover"],
    eats: {
      rabbits: ["grass", "clover"],
      voles: ["grass"],
      grasshoppers: ["grass", "clover"],
      shrews: ["grasshoppers"],
      foxes: ["rabbits", "voles"],
      owls: ["voles", "shrews"],
    },
  },
  {
    place: "a pond",
    plants: ["algae", "pondweed"],
    eats: {
      "water fleas": ["algae"],
      tadpoles: ["algae", "pondweed"],
      "pond snails": ["pondweed"],
      sticklebacks: ["water fleas", "tadpoles"],
      "diving beetles": ["tadpoles"],
      herons: ["sticklebacks"],
    },
  },
  {
    place: "the sea",
    plants: ["plankton plants", "seaweed"],
    eats: {
      krill: ["plankton plants"],
      limpets: ["seaweed"],
      shrimps: ["plankton plants", "seaweed"],
      herring: ["krill", "shrimps"],
      gulls: ["limpets", "herring"],
      seals: ["herring"],
    },
  },
];

function webText({ plants, eats }: Web): string {
  return [
    `${capitalise(plants.join(" and "))} make their own food.`,
    ...Object.entries(eats).map(
      ([eater, foods]) => `${capitalise(eater)} eat ${foods.join(" and ")}.`,
    ),
  ].join("\n");
}

const webIdea: Idea = {
  ...energyEntersAsLight,
  hint: "Draw it: write the names down and draw an arrow from each food to its eater.",
  concept:
    "Food chains are joined into a web, because most animals eat more than one thing. A change in one place is felt in many others.",
  visual: {
    kind: "food-chain",
    params: { items: ["grass", "vole", "owl"], title: "One chain out of a web" },
  },
  exam: {
    archetype: "Say what happens in a food web when one species becomes rare.",
    trap: "Following only one arrow: an animal may have other food, or other enemies.",
    check: "Have you said more or fewer, and given the reason?",
    marks: 2,
    commandWord: "Predict",
    earns: ["the number goes up or down", "because of its food or its predator"],
  },
};

function eatersOf(web: Web, food: string): string[] {
  return Object.keys(web.eats).filter((eater) => web.eats[eater]?.includes(food));
}

const whoEatsInWeb: Form = (random) => {
  const web = pick(webs, random);
  const foods = [...web.plants, ...Object.keys(web.eats)].filter(
    (food) => eatersOf(web, food).length > 1,
  );
  const food = pick(foods, random);
  const right = eatersOf(web, food);
  const options = shuffled(
    Object.keys(web.eats).filter((one) => one !== food),
    random,
  );
  return chooseAll(
    webIdea,
    `Which animals eat the ${food}? Choose them all.`,
    right,
    options,
    right.map((eater) => `${capitalise(eater)} eat ${(web.eats[eater] ?? []).join(" and ")}.`),
    {
      hint: `Look for “${food}” at the end of each line.`,
      passage: { title: `The food web of ${web.place}`, text: webText(web) },
    },
  );
};

const onlyFood: Form = (random) => {
  const web = pick(webs, random);
  const single = Object.entries(web.eats).filter(
    ([, foods]) => foods.length === 1 && eatersOf(web, foods[0] as string).length > 1,
  );
  const [eater, foods] = pick(single, random) as [string, readonly string[]];
  const gone = foods[0] as string;
  const rivals = eatersOf(web, gone).filter(
    (one) => one !== eater && (web.eats[one]?.length ?? 0) > 1,
  );
  const rival = rivals[0] as string;
  return choice(
    `Something kills nearly all the ${gone} in ${web.place}. Who is in more trouble, ${eater} or ${rival}?`,
    capitalise(eater),
    [
      [
        capitalise(rival),
        `${capitalise(rival)} can turn to other food: ${web.eats[rival]?.filter((food) => food !== gone).join(" and ")}.`,
      ],
      ["Both", `Count the foods of each: ${eater} have one, ${rival} have more.`],
      ["Neither of them", `Both eat ${gone}, so both find less to eat.`],
    ],
    random,
    explained(webIdea, [`${capitalise(eater)} eat nothing else in this web, and ${rival} do.`], {
      hint: "Which of the two has something else to eat?",
      passage: { title: `The food web of ${web.place}`, text: webText(web) },
    }),
  );
};

const energyLeft: Form = (random) => {
  const steps = random() < 0.5 ? 1 : 2;
  const chain = pick(chains, random);
  const start = pick([2, 3, 4, 5, 6, 8, 12, 15, 20], random) * 1000;
  const left = start / 10 ** steps;
  const eater = chain[steps] as string;
  return numberChoice(
    `About one tenth of the energy passes on at each step of a food chain. The ${chain[0]} in a field study held ${plain(start)} kJ. About how much reaches the ${eater}?`,
    left,
    [
      [start - start / 10, "That is what gets lost at the first step. One tenth is passed on."],
      [
        steps === 1 ? start / 100 : start / 10,
        steps === 1
          ? "You divided by 10 twice. There is only one arrow between them."
          : "You divided by 10 once. There are two arrows between them.",
      ],
      [start, "Energy is lost at each step: living things move, keep warm and leave waste."],
    ],
    random,
    {
      ...explained(
        webIdea,
        [
          {
            say: `There ${steps === 1 ? "is one arrow" : "are two arrows"} from the ${chain[0]} to the ${eater}, so divide by 10 ${steps === 1 ? "once" : "twice"}.`,
            expr: `${plain(start)} ÷ ${10 ** steps}`,
            value: left,
            valueText: `${plain(left)} kJ`,
            why: "Most of the energy is used for moving and keeping warm, or leaves the body as waste.",
          },
        ],
        {
          hint: "Count the arrows from the plant to this animal.",
          figure: {
            type: "food-chain",
            items: [...chain],
            alt: `Food chain: ${chain.join(", then ")}`,
          },
          visual: { kind: "food-chain", params: { items: [...chain] } },
        },
      ),
      step: left / 2,
      show: (energy) => `${plain(energy)} kJ`,
    },
  );
};

export const foodTopic: Topic = {
  id: "who-eats-whom",
  title: "Who eats whom",
  year: 4,
  emoji: "🦉",
  intro:
    "Nothing lives alone. Sunlight turns into grass, grass into rabbit, and rabbit into fox. Follow the food and you can tell what happens when one of them is gone.",
  skills: [
    {
      id: "food-chains",
      label: "Food chains",
      year: 4,
      emoji: "🦊",
      needs: ["animal-and-plant-habitats"],
      make: byLevel(
        [whoEats, producer],
        [bothRoles, chainInOrder, whoEats],
        [
          whatIf,
          trueOrFalse(chainIdea, [
            [
              "The arrow in a food chain points to the animal that eats.",
              true,
              "It shows where the food and its energy go: into the eater.",
            ],
            [
              "Every food chain starts with a plant or with algae.",
              true,
              "Only they can make food from light, so they have to come first.",
              "Which living things can make their own food?",
            ],
            [
              "A top predator needs no plants.",
              false,
              "It eats animals that ate plants. Without plants the whole chain falls.",
              "What does its prey eat?",
            ],
            [
              "An animal can be in only one food chain.",
              false,
              "Most animals eat several things, so they are part of many chains.",
              "Think of a fox. What does it eat?",
            ],
            [
              "Prey is the animal that hunts.",
              false,
              "Prey is hunted. The hunter is called the predator.",
              "What do you call an animal that hunts?",
            ],
          ]),
        ],
      ),
    },
    {
      id: "sorting-keys",
      label: "Naming with a key",
      year: 4,
      emoji: "🔑",
      needs: ["groups-of-animals"],
      make: byLevel(
        [useKey],
        [useKey, tellApart],
        [
          tellApart,
          useKey,
          facts(keyIdea, [
            {
              ask: "Which is the best question for a key?",
              answer: "Does it have six legs?",
              wrong: [
                [
                  "Is it beautiful?",
                  "People do not agree on what is beautiful. A key needs one clear answer.",
                ],
                ["Is it big?", "Big compared with what? A key needs one clear answer."],
                [
                  "How many legs does it have?",
                  "A key question has to be answered with yes or no.",
                ],
              ],
              why: "Anybody who looks at the animal gives the same answer, and it is yes or no.",
              hint: "Would everybody give the same answer?",
            },
            {
              ask: "You want to tell apart a shark, a dolphin, a trout and a whale. Which question splits them into two pairs?",
              answer: "Does it breathe with gills?",
              wrong: [
                ["Does it live in water?", "All four say yes, so nothing is split."],
                ["Does it have feathers?", "All four say no, so nothing is split."],
                ["Does it have legs?", "All four say no, so nothing is split."],
              ],
              why: "The shark and the trout have gills. The dolphin and the whale come up for air.",
              hint: "Try each question on all four animals.",
            },
            {
              ask: "Why is “Was it sitting on a flower?” a poor question for a key?",
              answer: "The animal may sit somewhere else next time",
              wrong: [
                ["Flowers are too small", "The size of a flower does not matter here."],
                [
                  "It cannot be answered with yes or no",
                  "It can. But the answer changes from day to day.",
                ],
                ["No animal sits on flowers", "Many do: bees, beetles and butterflies."],
              ],
              why: "A key asks about the body, because the body stays the same.",
              hint: "Will the answer be the same tomorrow?",
            },
            {
              ask: "A key has to tell eight animals apart. Each question splits a group in half. How many questions must you answer to name one animal?",
              answer: "3",
              wrong: [
                [
                  "8",
                  "You do not need a question for each animal: every answer rules out half of them.",
                ],
                ["4", "After the first question 4 animals are left. How many more questions?"],
                ["2", "After two questions there are still 2 animals left."],
              ],
              why: "8 becomes 4, 4 becomes 2, 2 becomes 1: three questions.",
              hint: "Halve 8 again and again until one is left.",
            },
          ]),
        ],
      ),
    },
    {
      id: "food-webs",
      label: "Food webs",
      year: 7,
      emoji: "🕸️",
      needs: ["food-chains"],
      make: byLevel(
        [whoEatsInWeb, whatIf],
        [whoEatsInWeb, onlyFood],
        [
          energyLeft,
          writeAbout(webIdea, [
            {
              ask: "In a wood, hawks eat small birds, and small birds eat caterpillars. Caterpillars eat oak leaves. One year most of the small birds die. Predict what happens to the caterpillars and to the oak leaves, and explain why.",
              model:
                "There will be more caterpillars, because fewer birds eat them. The oak will have fewer leaves, because more caterpillars feed on it.",
              minWords: 18,
              criteria: [
                mentions(
                  "caterpillars",
                  "More caterpillars",
                  "Say what happens to the caterpillars.",
                  [
                    "more/extra caterpillar",
                    "more_of caterpillar/them",
                    "caterpillar more/increase/up/grow/multiply/high/many/survive/live/thrive/everywhere/boom/explode/double/bigger",
                    "increase caterpillar",
                    "loads/too_many caterpillar",
                    "number/population caterpillar up/grow/rise/high/big/more",
                    "~many/too_many caterpillar",
                    "?caterpillar/they/them/more/population/number",
                  ],
                ),
                mentions("reason", "Fewer birds eat them", "Say why: who eats the caterpillars?", [
                  "@no bird/predator/thing/one/anything/anyone eat/hunt/catch/kill/left/them/around",
                  "@no eat/hunt/catch/kill them/caterpillar & caterpillar",
                  "@no bird/predator/enemy eat/left/them/about/around/keep/to",
                  "enemy/predator gone/dead/die/less",
                  "?bird/predator/tit/nothing/nobody/noone/none/eat/hunt/enemy/hungry/safe",
                ]),
                mentions("leaves", "Fewer oak leaves", "Say what happens to the leaves.", [
                  "less/fewer/no/hardly leaf/leaves",
                  "leaf/leaves/tree/oak decrease/less/fewer/disappear/eat/go_down/vanish/shrink/strip/bare/damage/holes/suffer/bald",
                  "eat/strip/destroy/damage/finish more/all/lots/most/too/up/every/the leaf/leaves",
                  "eat more/all/lots/most/too & leaf/leaves",
                  "lose most/all/many/more leaf/leaves",
                  "?leaf/leaves/they/oak/tree down/decrease/less/fewer/die/eat",
                  "?eat more/all/lots",
                  "?leaf/leaves/oak/tree/hole/bare",
                ]),
              ],
              wrong: [
                "be_less_caterpillars/be_fewer_caterpillars/are_fewer_caterpillars/eat_fewer_caterpillars",
                "caterpillars_go_down/caterpillars_will_go_down/caterpillars_would_go_down/caterpillars_will_also/caterpillars_will_fall",
                "caterpillars_die/caterpillars_will_die/caterpillars_would_die/caterpillars_starve/caterpillars_will_starve/caterpillars_decrease/caterpillars_will_decrease",
                "number_of_caterpillars go_down/fall/decrease",
                "be_more_leaves/be_more_oak_leaves",
                "leaves will/would increase/grow/go_up",
              ],
            },
            {
              ask: "Explain why a field of grass can feed many rabbits but only a few foxes.",
              model:
                "At each step of the food chain energy is lost. Rabbits use most of it to move and to keep warm, so only a little is left for the foxes.",
              minWords: 12,
              criteria: [
                mentions(
                  "lost",
                  "Energy is lost at each step",
                  "Say what happens to the energy in a food chain.",
                  [
                    "most/much eat/eaten burn/use/lose",
                    "fox get/receive little/rest/remains",
                    "fox get/has/have/eat/gets/with/for only/just/crumb/leftovers/scraps/bits",
                    "fox + crumb",
                    "crumb/leftovers/scraps left/for/by/only",
                    "fox need/eat/have_to/has_to/must hundred/dozen/lots/many/thousand rabbit",
                    "rabbit use/burn it_up/up running/moving/warm",
                    "@no all/much grass/food into/becomes meat/rabbit",
                    "energy lose/waste/use/used/disappear/go/gone/burn/escape each/every/step/level/time/along/stage/way/chain/heat/move/warm/between/most/before",
                    "lose/waste/use/burn/spend most/lots/some/much/energy/90 energy/heat/move/warm/of_it/food",
                    "only/just/about/tiny/10/tenth/bit/fraction/part energy/10/percent/passed",
                    "less/fewer/little/hardly energy",
                    "energy @no pass/get/reach/all/much",
                    "@no much/all/enough/lot energy",
                    "most/lots/much/nearly food/energy/grass burn/use/lose/waste/gone/disappear",
                    "rabbit use/burn/lose/waste/spend most/all/lots/nearly/energy",
                    "energy runs_out/decrease/smaller/drop/shrink/lost",
                    "fox/each/one need/eat/has/have many/ten/more/several rabbit",
                    "rabbit use/burn/lose/waste energy/most/food",
                    "?energy/tenth/10/90/lose/use/burn/waste/heat/step/level/chain/little/bit/most/goodness/food/much/enough",
                  ],
                ),
                mentions(
                  "how",
                  "What that means for the foxes",
                  "Say where the energy goes, or what is left for the foxes.",
                  [
                    "use_it_up/use_up/used_up/burn + run/warm/move",
                    "rabbit use/burn/lose/waste/spend energy/most/food/it move/run/warm/hop/heat/breathe/live/alive/jump/keep",
                    "energy/most/food move/run/warm/hop/heat/breathe/movement/alive/jump/living/respiration",
                    "use/burn/lose/waste + energy/most/food & move/run/warm/hop/heat/breathe/alive/living",
                    "less/little/not/hardly/only/bit left/reach/pass/get/for fox/next/top/them",
                    "crumb/leftovers/scraps left/for/fox/only",
                    "fox + crumb",
                    "fox run/ran/runs out",
                    "run/ran/runs out & fox",
                    "fox/top less/little/not/hardly/only energy/food/left",
                    "fox need/eat/has/have many/ten/more/several rabbit",
                    "?move/run/warm/heat/breathe/alive/hop/poo/respiration/keep/left/pass/enough/next/top/less/few/fox/little/dinner",
                  ],
                ),
              ],
              wrong: [
                "rabbit has/have more energy & fox",
                "energy grows/increases/gets_more/gets_bigger",
                "gain energy",
                "fox eat grass",
                "fox give energy",
                "fox make/have/get more_energy",
                "fox are/is scared/lazy/shy/clever",
                "fox need/want more_space/more_room/space/room",
                "fox not_like/dont_like/hate/hates grass",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
