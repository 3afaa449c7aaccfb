import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { distillation } from "../drawings/distillation.ts";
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
  whichOne,
  withRule,
} from "../makers/forms.ts";
import { findThePart, labelTheParts, nameThePart } from "../makers/pictures.ts";
import { hotParticles } from "../makers/rules.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Solids, liquids and gases ---- */

const states: Kind[] = [
  {
    name: "solid",
    tells: "A solid keeps its own shape.",
    members: {
      ice: "Ice keeps its shape, so it is a solid.",
      sand: "You can pour sand, but each grain keeps its shape, so sand is a solid.",
      sponge:
        "You can squash a sponge because of the air in its holes. The sponge itself is a solid.",
      butter: "Cold butter keeps its shape, so it is a solid.",
      salt: "Each grain of salt keeps its shape, so salt is a solid.",
    },
  },
  {
    name: "liquid",
    tells: "A liquid flows and takes the shape of its container.",
    members: {
      milk: "Milk flows and takes the shape of the glass.",
      honey: "Honey flows slowly, but it does flow, so it is a liquid.",
      oil: "Oil flows and takes the shape of the bottle.",
      "orange juice": "Juice flows and takes the shape of the glass.",
    },
  },
  {
    name: "gas",
    tells: "A gas spreads out and fills all the space it can get.",
    members: {
      air: "Air fills the whole room.",
      helium: "Helium fills the whole balloon.",
      "water vapour": "Water vapour spreads out in the air. You cannot see it.",
      "the bubbles in lemonade":
        "The bubbles are a gas, carbon dioxide, and it escapes into the air.",
    },
  },
];

const changeIdea: Idea = {
  ...hotParticles,
  hint: "What is it before, and what is it after?",
  visual: {
    kind: "cycle",
    params: {
      stages: ["solid", "liquid", "gas", "liquid again"],
      arrowLabels: ["melt", "evaporate", "condense", "freeze"],
      title: "Warm it up, cool it down",
    },
  },
};

const stateIdea: Idea = {
  ...changeIdea,
  rule: "A solid keeps its shape, a liquid flows, and a gas spreads out into all the room there is.",
  ruleId: "solid-liquid-gas",
  concept:
    "In a solid the particles hold each other in place, in a liquid they slide past each other, and in a gas they fly about.",
  hint: "Does it keep its shape, does it flow, or does it spread out everywhere?",
};

const changes: Pairs = {
  pairs: {
    melting: "a solid turns into a liquid",
    freezing: "a liquid turns into a solid",
    evaporating: "a liquid turns into a gas",
    condensing: "a gas turns into a liquid",
  },
  says: (change, what) => `${capitalise(change)}: ${what}.`,
};

const examples: Kind[] = [
  {
    name: "melting",
    tells: "Melting turns a solid into a liquid.",
    members: {
      "an ice cube in the sun": "The solid ice turns into a liquid.",
      "chocolate in a warm hand": "Solid chocolate turns into a liquid.",
      "candle wax near the flame": "Solid wax turns into a liquid.",
    },
  },
  {
    name: "freezing",
    tells: "Freezing turns a liquid into a solid.",
    members: {
      "a puddle on an icy night": "The liquid water turns into solid ice.",
      "juice in an ice-cube tray": "The liquid juice turns into a solid.",
    },
  },
  {
    name: "evaporating",
    tells: "Evaporating turns a liquid into a gas.",
    members: {
      "wet hair that dries": "The liquid water turns into a gas and goes into the air.",
      "a puddle that vanishes": "The liquid water turns into a gas and goes into the air.",
      "washing on the line": "The liquid water in the clothes turns into a gas.",
    },
  },
  {
    name: "condensing",
    tells: "Condensing turns a gas into a liquid.",
    members: {
      "drops on a cold bathroom mirror": "Water vapour from the air turns into liquid drops.",
      "a cold can that gets wet outside":
        "Water vapour from the air turns into liquid on the cold can. It does not come through the metal.",
      "your breath on a cold window": "The vapour in your breath turns into liquid drops.",
    },
  },
];

const meltingPoints = [
  { name: "water", melts: 0, boils: 100 },
  { name: "mercury", melts: -39, boils: 357 },
  { name: "alcohol", melts: -114, boils: 78 },
  { name: "sulfur", melts: 115, boils: 445 },
  { name: "oxygen", melts: -219, boils: -183 },
] as const;

const meltIdea = withRule(stateIdea, {
  hint: "Put the three temperatures on a line, from cold to hot.",
  rule: "Below its melting point a material is solid, above its boiling point it is a gas, and in between it is liquid.",
  ruleId: "melting-and-boiling-points",
});

const stateAt: Form = (random) => {
  const { name, melts, boils } = pick(meltingPoints, random);
  const state = pick(["solid", "liquid", "gas"] as const, random);
  const temperature =
    state === "solid"
      ? melts - randInt(5, 30, random)
      : state === "gas"
        ? boils + randInt(5, 40, random)
        : randInt(melts + 5, boils - 5, random);
  const write = (degrees: number) => `${degrees < 0 ? "−" : ""}${Math.abs(degrees)} °C`;
  const why = {
    solid: `${write(temperature)} is colder than its melting point of ${write(melts)}.`,
    liquid: `${write(temperature)} lies between its melting point and its boiling point.`,
    gas: `${write(temperature)} is hotter than its boiling point of ${write(boils)}.`,
  };
  // Tens, twenties or hundreds, and ends that lie on a mark: such a scale can be read.
  const range = boils - melts;
  const step = range < 100 ? 10 : range < 250 ? 20 : 100;
  return choice(
    `${capitalise(name)} melts at ${write(melts)} and boils at ${write(boils)}. What is it at ${write(temperature)}?`,
    state,
    (["solid", "liquid", "gas"] as const)
      .filter((one) => one !== state)
      .map((one) => [one, why[state]]),
    random,
    explained(meltIdea, [why[state]], {
      visual: {
        kind: "number-line",
        params: {
          min: Math.floor(Math.min(melts, temperature) / step) * step,
          max: Math.ceil(Math.max(boils, temperature) / step) * step,
          mark: temperature,
          step,
        },
        caption: `Below ${write(melts)} solid, above ${write(boils)} gas, in between liquid.`,
      },
    }),
  );
};

/* ---- Separating mixtures ---- */

const methods: Kind[] = [
  {
    name: "sieve",
    tells: "A sieve holds back large pieces.",
    members: {
      "peas and rice": "Rice falls through the holes, and the peas stay in the sieve.",
      "stones in sand": "Sand falls through the holes, and the stones stay in the sieve.",
    },
  },
  {
    name: "filter",
    tells: "A filter lets the liquid through and holds back an undissolved solid.",
    members: {
      "sand in water": "Sand does not dissolve, so the filter paper holds it back.",
      "muddy water": "The mud stays in the filter paper, and clearer water runs through.",
      "coffee grounds in coffee": "The grounds do not dissolve, so the filter holds them back.",
    },
  },
  {
    name: "let the water evaporate",
    tells: "Evaporating takes the water away and leaves a dissolved solid behind.",
    members: {
      "salt dissolved in water":
        "Dissolved salt runs through any filter, but it stays behind when the water evaporates.",
      "sugar dissolved in water":
        "Dissolved sugar runs through any filter, but it stays behind when the water evaporates.",
    },
  },
  {
    name: "use a magnet",
    tells: "A magnet pulls out iron and steel.",
    members: {
      "iron nails in sawdust": "The magnet picks up the iron nails, and the sawdust stays.",
      "steel pins in rice": "The magnet picks up the steel pins, and the rice stays.",
    },
  },
];

const mixIdea: Idea = {
  hint: "In what way are the two parts different: size, magnetic or not, dissolved or not?",
  rule: "To separate a mixture, find something that is true of one part and not of the other.",
  ruleId: "separate-by-a-difference",
  concept: "In a mixture the parts are only side by side, so each keeps its own properties.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["magnet", "add water", "filter", "dry"],
      title: "Iron out, sand out, salt left",
    },
  },
  exam: {
    archetype: "Plan how to separate a mixture of three solids.",
    trap: "Salt water runs straight through a filter: a dissolved solid needs evaporation.",
    check: "Does each step take out exactly one part?",
    marks: 3,
    commandWord: "Describe",
    earns: ["dissolve the salt", "filter off the sand", "evaporate the water"],
  },
};

const dissolving = limited(3, (random) => {
  const warmer = randInt(5, 8, random);
  const start = randInt(20, 30, random);
  const data = [20, 40, 60, 80].map((degrees, i) => ({
    x: degrees,
    xLabel: `${degrees} °C`,
    y: start + warmer * i + i * i,
  }));
  const [cold, hot] = [data[0], data[3]] as [(typeof data)[number], (typeof data)[number]];
  const own = {
    passage: {
      title: "How much dissolves?",
      text: "Zoe stirs a blue salt into 100 ml of water until no more dissolves. She does it at four temperatures.",
    },
    diagram: { kind: "line", caption: "Grams dissolved in 100 ml of water", data },
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: data.map(({ x }) => x),
        ys: data.map(({ y }) => y),
        xLabel: "temperature in °C",
        yLabel: "grams",
      },
    },
  };
  const idea = withRule(mixIdea, {
    rule: "Most solids dissolve better in hot water.",
    ruleId: "hot-water-dissolves-more",
    concept: hotParticles.concept,
  });
  return random() < 0.5
    ? choice(
        "What does the graph show?",
        "The warmer the water, the more dissolves",
        [
          [
            "The warmer the water, the less dissolves",
            "Follow the line from left to right. Does it go up or down?",
          ],
          ["The temperature makes no difference", "Then the line would be flat."],
          ["The salt melts at 80 °C", "The salt dissolves in the water. It does not melt."],
        ],
        random,
        explained(idea, ["To the right it is warmer, and the line rises."], {
          ...own,
          hint: "Follow the line from left to right.",
        }),
      )
    : numberChoice(
        "How many more grams dissolve at 80 °C than at 20 °C?",
        hot.y - cold.y,
        [
          [hot.y, "That is the amount at 80 °C. How many more is it than at 20 °C?"],
          [60, "That is the difference of the temperatures. Look at the grams."],
          [hot.y + cold.y, "You added. “How many more” asks for the difference."],
        ],
        random,
        {
          ...explained(
            idea,
            [
              {
                say: `At 20 °C it is ${cold.y} g, at 80 °C it is ${hot.y} g.`,
                expr: `${hot.y} − ${cold.y}`,
                value: hot.y - cold.y,
                valueText: `${hot.y - cold.y} g`,
              },
            ],
            {
              ...own,
              hint: "Go up from 20 °C to the line, then across to the grams. Do the same at 80 °C.",
            },
          ),
          show: (grams) => `${grams} g`,
        },
      );
});

/* ---- Changes that can and cannot be undone ---- */

const undone: Kind[] = [
  {
    name: "can be undone",
    tells: "A change can be undone when no new material is made.",
    members: {
      "melting chocolate": "Cool it, and it is solid chocolate again.",
      "freezing water": "Warm the ice, and it is water again.",
      "dissolving salt": "Let the water evaporate, and the salt is back.",
      "mixing sand and stones": "A sieve separates them again.",
      "folding paper": "It is still paper. You can flatten it.",
    },
  },
  {
    name: "cannot be undone",
    tells: "A change cannot easily be undone when a new material is made.",
    members: {
      "burning wood": "Wood turns into ash and gases, and nobody can turn them back into wood.",
      "baking a cake": "The heat turns the batter into something new.",
      "frying an egg": "The clear part turns white and firm, and stays so.",
      "a nail that rusts": "Iron, air and water have made rust, a new material.",
      "vinegar on bicarbonate of soda": "It fizzes: a new gas is made, and it escapes.",
    },
  },
];

const undoneIdea: Idea = {
  hint: "Is it still the same material, only in another shape? Or is there something new?",
  rule: "A change that makes a new material is usually hard to undo.",
  ruleId: "new-materials-are-hard-to-undo",
  concept:
    "In melting and mixing the particles stay what they are. In burning they join up in new ways.",
  visual: {
    kind: "venn",
    params: {
      a: "makes a new material",
      b: "needs heat",
      onlyA: 1,
      both: 2,
      onlyB: 1,
      title: "Rusting, burning, baking, melting",
    },
    caption: "Melting needs heat but makes nothing new. Rusting makes something new without heat.",
  },
};

export const changingMaterialsTopic: Topic = {
  id: "changing-materials",
  title: "Changing materials",
  year: 5,
  emoji: "🧊",
  intro:
    "Ice melts and freezes again, but nobody can unfry an egg. Find out what changes, what stays, and how to get things apart again.",
  skills: [
    {
      id: "solids-liquids-and-gases",
      label: "Solids, liquids and gases",
      year: 4,
      emoji: "💧",
      needs: ["choosing-materials"],
      make: byLevel(
        [
          whichKind(stateIdea, states, (stuff) => `Solid, liquid or gas? ${capitalise(stuff)}`),
          sortThem(stateIdea, states, {
            ask: "Sort them into solids, liquids and gases.",
            count: 5,
          }),
        ],
        [
          whichKind(changeIdea, examples, (example) => `What is happening here: ${example}?`),
          matchThem(changeIdea, changes, {
            ask: "Match each change with what happens.",
            count: 4,
          }),
          sortThem(changeIdea, examples, {
            ask: "Which change is it?",
            count: 4,
            bins: 3,
          }),
        ],
        [
          stateAt,
          facts(hinted(changeIdea, "Water can hide in the air as a gas that nobody sees."), [
            {
              ask: "A cold can from the fridge gets wet on the outside. Where does the water come from?",
              answer: "from the air",
              wrong: [
                ["out of the can", "Metal has no holes for the drink to get through."],
                ["from the fridge", "A can stays dry in the fridge and gets wet outside it."],
                [
                  "The cold turns into water",
                  "Cold is not a material. It cannot turn into anything.",
                ],
              ],
              why: "There is water vapour in the air. On the cold can it condenses into drops.",
            },
            {
              ask: "What is inside the big bubbles in boiling water?",
              answer: "water vapour",
              wrong: [
                [
                  "air",
                  "The first tiny bubbles are air. The big ones in boiling water are something else.",
                ],
                ["nothing", "If there were nothing inside, the water would press them shut."],
                ["heat", "Heat is not a material that could fill a bubble."],
              ],
              why: "At 100 °C the liquid turns into a gas everywhere in the pan.",
            },
            {
              ask: "Where do wet clothes dry fastest?",
              answer: "in the warm wind",
              wrong: [
                ["in a closed wardrobe", "The air there soon holds as much water as it can."],
                ["in the cold shade", "In the cold, water evaporates slowly."],
                ["in a plastic bag", "The water cannot get out of the bag."],
              ],
              why: "Warmth speeds up evaporation, and the wind carries the damp air away.",
              hint: "What makes wet hair dry faster?",
            },
          ]),
          trueOrFalse(hinted(stateIdea, "Does it keep its shape? Does it have weight?"), [
            [
              "Air weighs something.",
              true,
              "A full football weighs a little more than an empty one.",
              "Compare a flat football with one that is pumped up.",
            ],
            [
              "When water evaporates, it stops existing.",
              false,
              "It is still there as a gas in the air, and it can condense again.",
              "Where does the water of a puddle go?",
            ],
            [
              "Sand is a liquid, because you can pour it.",
              false,
              "Every grain keeps its shape, so it is a solid.",
              "Look closely at one grain of sand.",
            ],
            [
              "Water evaporates only when it boils.",
              false,
              "Puddles dry on cool days as well. Boiling is only much faster.",
              "Think of a puddle on a warm day.",
            ],
            [
              "Different solids melt at different temperatures.",
              true,
              "Chocolate melts in your hand, and iron needs more than 1,500 °C.",
              "Think of chocolate, ice and iron.",
            ],
          ]),
        ],
      ),
    },
    {
      id: "separating-mixtures",
      label: "Separating mixtures",
      year: 5,
      emoji: "🫗",
      needs: ["solids-liquids-and-gases"],
      make: byLevel(
        [
          whichKind(
            mixIdea,
            methods,
            (mixture) => `How would you separate this mixture: ${mixture}?`,
          ),
          sortThem(mixIdea, methods, {
            ask: "How would you separate each mixture?",
            count: 4,
            bins: 3,
          }),
        ],
        [
          dissolving,
          whichOne(
            mixIdea,
            methods,
            (method) => `For which mixture is this the best way: ${method}?`,
          ),
          inOrder(mixIdea, [
            {
              ask: "Iron filings, sand and salt are mixed up. Put the steps of separating them in order.",
              items: [
                "Pull out the iron with a magnet",
                "Stir the rest into water",
                "Pour it through a filter",
                "Let the water evaporate",
              ],
              why: "The magnet works best while all is dry. Then the salt dissolves and the sand does not.",
            },
          ]),
        ],
        [
          nameThePart(
            hinted(mixIdea, "Follow the water: it boils, it cools, it drips."),
            distillation,
          ),
          findThePart(
            hinted(mixIdea, "Follow the water: it boils, it cools, it drips."),
            distillation,
            ({ name }) =>
              ({
                thermometer:
                  "Salt water is boiled here. Press the part that measures the temperature.",
                flask: "Press the place where the salt stays behind.",
                condenser: "Press the place where vapour turns back into water.",
                beaker: "Press the place where the pure water collects.",
              })[name] as string,
          ),
          labelTheParts(
            hinted(mixIdea, "Follow the water: it boils, it cools, it drips."),
            distillation,
            3,
          ),
          facts(mixIdea, [
            {
              ask: "100 g of water and 5 g of salt are stirred until the salt cannot be seen. What does the salt water weigh?",
              answer: "105 g",
              wrong: [
                ["100 g", "The salt has not gone. You can taste it."],
                ["95 g", "Nothing was taken away."],
                ["less than 100 g, because salt is light", "Salt has weight, dissolved or not."],
              ],
              why: "The salt is still there, in pieces too small to see, and all of it still weighs something.",
              hint: "Has anything left the glass?",
            },
          ]),
          writeAbout(mixIdea, [
            {
              ask: "Sand has fallen into salt. Explain how you can get clean, dry salt back.",
              model:
                "Stir the mixture into warm water, so that the salt dissolves. Pour it through a filter, which holds back the sand. Then let the water evaporate, and the salt is left.",
              minWords: 18,
              criteria: [
                mentions(
                  "dissolve",
                  "The salt dissolves",
                  "Say how to part the salt from the sand: what does water do with it?",
                  [
                    "salt/it dissolve/disappear/vanish/soak in/into/water/but/and",
                    "dissolve salt/it/mixture",
                    "salt dissolve",
                    "add/put/stir/pour/use/soak/wash/rinse water & salt/sand/filter/dissolve/it",
                    "add/put/mix/stir/pour/tip/drop/place/throw/chuck/shake/soak/wash/rinse/dump it/mixture/salt/sand/them/both/everything/all into/in/with/under water/bowl/jug/beaker",
                    "?dissolve/water/wet/stir/mix/vanish/disappear/soak",
                  ],
                ),
                mentions("filter", "The sand is filtered out", "Say how to hold back the sand.", [
                  "filter/sieve/sift/strain/strainer/colander/drain sand/salty/solution/liquid/mixture",
                  "filter/sieve/strain & water/dissolve",
                  "sand sink/settle/left/stay/catch/behind/bottom/stuck/trap/remain",
                  "leave/catch/trap/hold/keep/remove/take sand",
                  "pour/tip/scoop/suck water/salty/liquid/it/clear off/out/other/away/into/another/carefully",
                  "?filter/sieve/strain/sift/cloth/towel/net/mesh/sock/tights/pour/paper/sand/sink/bottom/settle/separate",
                ]),
                mentions("evaporate", "The water evaporates", "Say how to get rid of the water.", [
                  "evaporate/boil/heat/simmer/cook/warm water/salty/until/till/liquid/solution/mixture/rest",
                  "evaporate/boil/heat it",
                  "water/liquid evaporate/boil/steam/vanish/disappear/gone & salt",
                  "leave/put/let/stand/keep it/water/salty/rest/dish/that/plate/them sun/sunny/dry_out/dry_up/days/radiator/warm/heat/evaporate/shelf/windowsill/window",
                  "until/till/when/once water/all/only dry/disappear/go/gone/evaporate/left/salt",
                  "?evaporate/boil/heat/dry/sun/warm/window/radiator/leave/left/steam",
                ]),
              ],
              wrong: [
                "sand_dissolves/sand_melts/sand_has_dissolved/sand_evaporates/sand_has_evaporated",
                "sand will/would/can dissolve/evaporate/melt",
                "salt doesnt/not/wont/cant/never/isnt dissolve",
                "filter_out_the_salt/sieve_out_the_salt/sieve_the_salt/filter_the_salt_out",
                "salt_is_bigger/salt_is_too_big/salt_grains_are_bigger",
                "salt stay/caught/trap/left in/on/by filter/sieve/paper",
                "salt stay/stays/is_left/gets_stuck in_the_filter/in_the_sieve/in_the_paper/on_the_filter/on_the_paper",
                "salt float/swim top",
                "magnet",
                "heat/until/when/oven salt_melts/the_salt_melts/salt_has_melted",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "changes-that-last",
      label: "Changes that can and cannot be undone",
      year: 5,
      emoji: "🍳",
      needs: ["solids-liquids-and-gases"],
      make: byLevel(
        [
          whichKind(undoneIdea, undone, (change) => `Can this change be undone: ${change}?`),
          sortThem(undoneIdea, undone, { ask: "Can each change be undone?", count: 4 }),
        ],
        [
          allOfKind(undoneIdea, undone, (kind) => `Choose every change that ${kind}.`),
          fillGaps(undoneIdea, [
            {
              text: "When a candle burns, some wax only [melts], and that can be undone. Some wax [burns], and that makes new [gases].",
              extra: ["freezes", "metals"],
              why: "The liquid wax round the wick sets again. The wax in the flame has turned into gases.",
            },
            {
              text: "Iron rusts when it meets water and [air]. Paint keeps both [out], and so does [oil].",
              extra: ["sand", "in", "sugar"],
              why: "Without air or without water, no rust can form.",
            },
          ]),
          whichOne(undoneIdea, undone, (kind) => `Which of these changes ${kind}?`),
        ],
        [
          facts(undoneIdea, [
            {
              ask: "Three nails lie in three tubes for a week: one in dry air, one in boiled water under oil, one in water and air. Which one rusts?",
              answer: "the one in water and air",
              wrong: [
                ["the one in dry air", "There is air, but no water."],
                [
                  "the one in boiled water under oil",
                  "Boiling drives the air out, and the oil keeps it out. There is only water.",
                ],
                ["all three", "Two of them lack something that rust needs."],
              ],
              why: "Rust needs both air and water.",
              hint: "List for each tube: air? water?",
            },
            {
              ask: "Which sign tells you that a new material has been made?",
              answer: "A new gas bubbles up",
              wrong: [
                ["It changes its shape", "Clay changes its shape and is still clay."],
                ["It melts", "Melted butter is still butter."],
                ["It breaks into pieces", "Broken glass is still glass."],
              ],
              why: "The fizz is a gas that was not there before.",
            },
            {
              ask: "A candle in a closed jar goes out after a minute. Why?",
              answer: "It runs short of oxygen",
              wrong: [
                ["The glass makes the flame too cold", "The flame keeps the jar warm."],
                ["The wax is used up", "Take the jar away, and you can light it again."],
                ["The jar is too heavy", "The jar does not touch the flame."],
              ],
              why: "Burning needs oxygen from the air, and no fresh air gets in.",
              hint: "What does a fire need besides something to burn?",
            },
            {
              ask: "Vinegar and bicarbonate of soda fizz in an open cup on a scale. What does the scale show?",
              answer: "a little less than before, because a gas escapes",
              wrong: [
                [
                  "more than before, because of the bubbles",
                  "The bubbles are made out of what was in the cup.",
                ],
                ["nothing at all", "Most of the liquid is still there."],
                [
                  "exactly the same, whatever escapes",
                  "In a closed bottle that would be true. This cup is open.",
                ],
              ],
              why: "Gas has weight too, and some of it leaves the cup.",
              hint: "Does anything leave the cup?",
            },
          ]),
          writeAbout(undoneIdea, [
            {
              ask: "Explain why melting chocolate can be undone, but baking a cake cannot.",
              model:
                "Melted chocolate is still chocolate, so it turns solid again when it cools. Baking makes a new material, and you cannot turn the cake back into eggs and flour.",
              minWords: 15,
              criteria: [
                mentions(
                  "same",
                  "Chocolate turns solid again",
                  "Say what melted chocolate does when it cools.",
                  [
                    "cold get/bring chocolate back",
                    "chocolate/it/that turn/go/get/become/set/harden/solidify/freeze/cool/change/put hard/solid/again/fridge/freezer/cool/cold/normal/back_to_solid/back_to_chocolate/back_to_hard/back_to_a/back_to_being/back_to_normal/back_into/bar",
                    "chocolate/it/melted hard/harden/solidify/set/refreeze/reversible/unmelt/resolidify",
                    "cool/chill/freeze/put/leave/stick it/chocolate/melted down/again/back/fridge/freezer/and/cold/hard/solid/until",
                    "still/same chocolate",
                    "melt @no new/reaction/react/different",
                    "@no new/different & melt",
                    "chocolate/melting only/just/still/physical/reversible change/shape/state/liquid/melted/solid/form/same",
                    "reversible/physical/state change/process/chocolate/melting",
                    "fridge/freezer/freeze/hard/solid/harden & chocolate",
                    "?chocolate/it hard/solid/set/cool/fridge/freezer",
                    "?reversible/physical/state/harden/solidify/fridge/freezer/freeze/solid/hard/set/still/runny/liquid",
                  ],
                ),
                mentions(
                  "new",
                  "Baking makes something new",
                  "Say why you cannot get the eggs and the flour back.",
                  [
                    "~cant/cannot/never/not unbake/uncook/unmix",
                    "@no/impossible get/turn/change/unbake/take/separate/go/make/reverse/unmix/put/have back/egg/flour/ingredient/mixture/unbake/batter/raw",
                    "cake/baking new/different/irreversible/permanent/forever/chemical/react",
                    "cake/bake/it/oven/flour/egg new/different/another substance/thing/material/something/stuff",
                    "cake/bake new/different",
                    "?something/anything new/different/else",
                    "irreversible/permanent",
                    "egg/flour/ingredient/batter/mixture react/join/combine/change/mix/become/turn together/with/new/cake/into/chemical/forever/different",
                    "chemical reaction/change",
                    "?new/different/another/forever/one_way/egg/flour/ingredient/batter/reaction/react/chemical/mixture/permanent/irreversible/cannot/cant/never/cooked/apart/separate",
                  ],
                ),
              ],
              wrong: [
                "cake/baking is_reversible",
                "cake can melt/reverse/undone/undo/turn_back",
                "chocolate turn/become something_new/something_different/a_new",
                "melted/chocolate never/cant/cannot hard/solid/set/harden",
                "melting/chocolate makes/is/become/turn a_new/new substance/material/thing",
                "chocolate/melting is/are irreversible/chemical/baked/permanent",
                "cake/baking is just/only/still physical/same",
                "chocolate stay/remain liquid/melted/runny",
              ],
            },
            {
              ask: "A bicycle stands in the rain all winter and goes rusty. Explain why, and say one way to prevent it.",
              model:
                "The steel rusts because it meets water and air. You could paint it or oil it, so that the water cannot get to the metal.",
              minWords: 12,
              criteria: [
                mentions(
                  "cause",
                  "What makes iron rust",
                  "Name the two things that make iron rust: water and air.",
                  [
                    "water/rain/wet/damp/moisture + air/oxygen",
                    "metal/iron/steel/chain/bike/it/bicycle rust/react/oxidise/corrode when/because/if/with/from/in/get/as/after water/rain/wet/damp/moisture/air/oxygen",
                    "metal/iron/steel/chain/bike/bicycle get/is/was/be/being/been/stay/sit/touch/meet/mix/with/in/left wet/water/rain/damp",
                    "water/rain/wet/damp/moisture/rainwater + make/cause/turn/react/get/attack/give/touch/on/hit metal/iron/steel/rust/chain/bike/it",
                    "rust need/happen/is/come/form water/rain/wet/damp/moisture/air/oxygen",
                    "iron/steel/metal react/rust",
                    "sit/stand/leave/lie/left in/out puddle/rain/wet",
                    "?water/rain/wet/damp/oxygen/moisture/air/iron/steel/metal/react",
                  ],
                ),
                mentions(
                  "prevent",
                  "One way to prevent it",
                  "Say how to keep water away from the metal.",
                  [
                    "paint_it/paint_them/paint_the/oil_it/oil_the/oil_them/grease_it/grease_the/grease_them/wax_it/wax_the/varnish_it/varnish_the/galvanise_it/galvanise_the",
                    "paint/oil/grease/cover/coat/wax/spray/varnish/galvanise/wrap/wipe/protect bike/metal/chain/frame/bicycle/parts/them/over/with/paint/cover/plastic/sheet",
                    "put/keep/store/leave/park/bring/take/lock/have/left/move/wheel/stand it/bike/bicycle/them/that inside/indoors/shed/garage/roof/shelter/house/under/cover/dry/hall/porch/away",
                    "put/rub/use/add/spray/get paint/oil/grease/cover/wax/plastic/tarpaulin/bag/sheet/varnish/waterproof",
                    "dry/wipe it/bike/off/after/chain",
                    "indoors/shed/garage/shelter/dry_place",
                    "?paint/oil/grease/cover/coat/varnish/wax/dry/plastic/galvanise/spray/tarpaulin/umbrella/hall/house/shed/garage/inside/indoors/wipe/roof/bag/shelter/squirt/keep/put/bring",
                  ],
                ),
              ],
              wrong: [
                "too_dry/was_dry/it_was_not_wet",
                "keep_it_wet/make_it_wet",
                "scrape/take/wash/rub/get off paint/oil",
                "paint keep/hold water/rain in",
                "leave_it_out/leave_it_outside/leave_it_in_the_rain/leave_it_in_the_wind stop/prevent/to_dry/so_it",
                "could/should leave/ride rain/more/often/every_day",
                "~ride_in_the_rain/ride_it_more",
                "rain_has_rust/rain_contains_rust/rust_in_it/rust_in_the_rain/rust_falls",
                "wash_it/wash_the/pour_water/pour_some_water",
                "because_nobody/because_it_was_not ride/use",
                "cold/frost make/turn/shrink metal/iron/bike",
              ],
            },
          ]),
          sortThem(undoneIdea, undone, { ask: "Can each change be undone?", count: 6 }),
        ],
      ),
    },
  ],
};
