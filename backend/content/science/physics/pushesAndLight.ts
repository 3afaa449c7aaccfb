import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import {
  allOfKind,
  byLevel,
  explained,
  facts,
  hinted,
  type Idea,
  type Kind,
  limited,
  sortThem,
  trueOrFalse,
  whichKind,
  whichOne,
} from "../makers/forms.ts";

/* ---- Pushes and pulls ---- */

const moves: Kind[] = [
  {
    name: "push",
    tells: "A push moves a thing away from you.",
    members: {
      "🛒 a full trolley in front of you":
        "You stand behind the trolley and push it away from you.",
      "🔔 a doorbell": "You press the button in: that is a push.",
      "⚽ kicking a ball": "Your foot pushes the ball away.",
      "🛝 helping a friend down the slide": "Your hands push your friend away from you.",
      "🚼 a pram": "You walk behind the pram and push it.",
    },
  },
  {
    name: "pull",
    tells: "A pull moves a thing towards you.",
    members: {
      "🧦 putting on a sock": "You pull the sock up towards you.",
      "🪢 a tug of war": "Both teams pull the rope towards themselves.",
      "🛷 a sledge on a rope": "You walk in front and pull the sledge behind you.",
      "🥕 getting a carrot out of the ground": "You pull the carrot up towards you.",
      "🎣 winding in a fish": "The line pulls the fish towards you.",
    },
  },
];

const pushIdea: Idea = {
  hint: "Do it with your hands. Does it go away from you or come towards you?",
  rule: "A push moves things away. A pull brings them closer.",
  ruleId: "push-away-pull-closer",
  concept: "Things do not start to move by themselves. Something has to push or pull them.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["you", "push", "it moves away"], title: "A push" },
  },
};

/* ---- Magnets ---- */

const magnetic: Kind[] = [
  {
    name: "sticks to a magnet",
    tells: "Magnets pull iron and steel.",
    members: {
      "steel paper clip": "Steel has iron in it, and magnets pull iron.",
      "iron nail": "Magnets pull iron.",
      "steel scissors": "The blades are steel, and magnets pull steel.",
      "fridge door": "Most fridge doors are steel under the paint.",
      "steel food tin": "Food tins are mostly steel, and magnets pull steel.",
    },
  },
  {
    name: "does not stick to a magnet",
    tells: "Magnets do not pull wood, plastic, glass, or metals such as copper and aluminium.",
    members: {
      "aluminium foil": "Aluminium is a metal, but magnets do not pull it.",
      "gold ring": "Gold is a metal, but magnets do not pull it.",
      "copper wire": "Copper is a metal, but magnets do not pull it.",
      "wooden pencil": "Magnets do not pull wood.",
      "plastic comb": "Magnets do not pull plastic.",
      "glass marble": "Magnets do not pull glass.",
    },
  },
];

const magnetIdea: Idea = {
  hint: "Metal alone is not enough. Is there iron or steel in it?",
  rule: "Magnets pull iron and steel. Two different poles pull each other, two equal poles push each other away.",
  ruleId: "magnets-and-poles",
  concept:
    "A magnet has two ends, a north pole and a south pole. Its force works even without touching.",
  visual: {
    kind: "venn",
    params: {
      a: "metal",
      b: "sticks to a magnet",
      onlyA: 3,
      both: 2,
      onlyB: 0,
      title: "Gold, copper, aluminium, iron, steel",
    },
    caption: "Everything on the right is metal, but not every metal is on the right.",
  },
};

const poles = limited(4, (random) => {
  const [one, other] = [pick(["N", "S"] as const, random), pick(["N", "S"] as const, random)];
  const attract = one !== other;
  const name = { N: "north", S: "south" };
  const answer = attract ? "They pull each other" : "They push each other away";
  const why = attract
    ? "A north and a south pole are different, so they pull."
    : `Two ${name[one]} poles are equal, so they push.`;
  return choice(
    `The ${name[one]} pole of one magnet comes close to the ${name[other]} pole of another. What happens?`,
    answer,
    [
      [attract ? "They push each other away" : "They pull each other", why],
      ["Nothing happens", "Close together, two magnets always pull or push."],
      ["Both lose their magnetism", "Magnets stay magnetic when they meet."],
    ],
    random,
    explained(hinted(magnetIdea, "Are the two poles the same or different?"), [why]),
  );
});

const magnetTest = limited(4, (random) => {
  const counts = [randInt(3, 6, random), randInt(8, 11, random), randInt(13, 18, random)];
  const names = ["ring magnet", "bar magnet", "horseshoe magnet"];
  const data = names.map((label, i) => ({ label, value: counts[(i + counts[0]!) % 3] as number }));
  const sorted = [...data].sort((a, b) => b.value - a.value) as [
    (typeof data)[number],
    (typeof data)[number],
    (typeof data)[number],
  ];
  const own = {
    passage: {
      title: "Which magnet is the strongest?",
      text: "Amir hangs steel paper clips on three magnets, one under the other, until the next one falls off.",
    },
    diagram: { kind: "bar", caption: "Paper clips that each magnet held", data },
    visual: {
      kind: "pictogram",
      params: {
        categories: names,
        counts: data.map(({ value }) => value),
        each: 2,
        symbol: "📎",
        unit: "clips",
      },
    },
  };
  return random() < 0.5
    ? choice(
        "Which magnet is the strongest?",
        sorted[0].label,
        sorted
          .slice(1)
          .map(({ label, value }) => [label, `It held ${value} clips. Another one held more.`]),
        random,
        explained(magnetIdea, [`The ${sorted[0].label} held the most clips: ${sorted[0].value}.`], {
          ...own,
          hint: "The strongest magnet holds the most clips.",
        }),
      )
    : numberChoice(
        `How many more clips did the ${sorted[0].label} hold than the ${sorted[2].label}?`,
        sorted[0].value - sorted[2].value,
        [
          [
            sorted[0].value,
            `That is what the ${sorted[0].label} held. Take away the clips of the other one.`,
          ],
          [
            sorted[0].value + sorted[2].value,
            "You added. “How many more” asks for the difference.",
          ],
        ],
        random,
        explained(
          magnetIdea,
          [
            {
              say: "Take the smaller number from the larger one.",
              expr: `${sorted[0].value} − ${sorted[2].value}`,
              value: sorted[0].value - sorted[2].value,
            },
          ],
          { ...own, hint: "Read both bars and compare the numbers." },
        ),
      );
});

/* ---- Light and shadows ---- */

const sourceIdea: Idea = {
  hint: "Would you see it in a completely dark room?",
  rule: "A light source makes its own light. Everything else only reflects light.",
  ruleId: "sources-make-light",
  concept: "Without a light source there is nothing to reflect, and then all is dark.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["lamp", "book", "your eye"], title: "How you see a book" },
  },
};

const lights: Kind[] = [
  {
    name: "makes its own light",
    tells: "A light source makes light itself.",
    members: {
      "the Sun": "The Sun is so hot that it glows.",
      "a candle flame": "The flame glows because it is hot.",
      "a torch that is switched on": "The torch turns electricity into light.",
      "a firefly": "A firefly makes light in its body.",
      "a star": "A star is a faraway sun, and it glows.",
    },
  },
  {
    name: "only reflects light",
    tells: "Most things only send back the light that falls on them.",
    members: {
      "the Moon": "The Moon reflects the light of the Sun.",
      "a mirror": "In a dark room a mirror is dark too.",
      "a shiny spoon": "A spoon shines only when light falls on it.",
      "a white wall": "You see the wall because light bounces off it.",
      "a cat's eyes": "A cat's eyes reflect the light of your torch.",
    },
  },
];

const passes: Kind[] = [
  {
    name: "lets nearly all light through",
    tells: "Light goes straight through a clear material, so it makes hardly any shadow.",
    members: {
      "window glass": "You can see through window glass clearly.",
      water: "You can see through clean water.",
      "cling film": "You can see through cling film clearly.",
    },
  },
  {
    name: "lets only some light through",
    tells: "A translucent material lets some light through, but you cannot see clearly.",
    members: {
      "greaseproof paper": "Light comes through greaseproof paper, but you see only blurry shapes.",
      "a thin curtain": "Some light comes through, but you cannot see clearly.",
      "frosted glass": "Light comes through frosted glass, but you see only blurry shapes.",
    },
  },
  {
    name: "lets no light through",
    tells: "An opaque material stops the light and makes a dark shadow.",
    members: {
      cardboard: "Cardboard stops the light completely.",
      "a wooden door": "You cannot see through a wooden door.",
      foil: "Foil throws the light back.",
      "your hand": "Your hand stops the light and makes a shadow.",
    },
  },
];

const shadowIdea: Idea = {
  hint: "Light travels in straight lines. Where can it not get to?",
  rule: "A shadow forms where an object blocks the light.",
  ruleId: "shadows-are-blocked-light",
  concept: "Light cannot bend round a corner, so the place behind the object stays dark.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["torch", "ball", "shadow"],
      xs: [8, 48, 96],
      ys: [50, 50, 50],
      shape: "torch-and-shadow",
      title: "Light, object, shadow",
    },
  },
};

const shadowLengths = limited(2, (random) => {
  const shortest = randInt(60, 90, random);
  const times = ["9 am", "11 am", "1 pm", "3 pm", "5 pm"];
  const lengths = [shortest + 120, shortest + 30, shortest, shortest + 40, shortest + 150];
  const own = {
    passage: {
      title: "A stick in the sun",
      text: "On a sunny day Nia measures the shadow of the same stick every two hours.",
    },
    diagram: {
      kind: "bar",
      caption: "Length of the shadow (cm)",
      data: times.map((label, i) => ({ label, value: lengths[i] as number })),
    },
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: [9, 11, 13, 15, 17],
        ys: lengths,
        categories: times,
        yLabel: "cm",
      },
    },
  };
  return random() < 0.5
    ? choice(
        "When is the Sun highest in the sky?",
        "about 1 pm",
        [
          ["about 9 am", "Then the shadow is long, because the Sun is still low."],
          ["about 5 pm", "Then the shadow is the longest, because the Sun is low."],
          ["It is always equally high", "Then the shadow would always be equally long."],
        ],
        random,
        explained(
          shadowIdea,
          ["A high Sun makes a short shadow, and the shortest one is at 1 pm."],
          {
            ...own,
            hint: "Hold a torch above a pencil, and then low beside it. When is the shadow short?",
          },
        ),
      )
    : choice(
        "How long could the shadow be at 10 am?",
        `about ${shortest + 75} cm`,
        [
          [`about ${shortest - 20} cm`, "That is shorter than the shadow at midday."],
          [
            `about ${shortest + 200} cm`,
            "That is longer than it was at 9 am, and it is getting shorter.",
          ],
          ["There is no shadow at 10 am", "The Sun shines, so the stick has a shadow."],
        ],
        random,
        explained(
          shadowIdea,
          [
            `At 9 am it is ${lengths[0]} cm and at 11 am ${lengths[1]} cm, so at 10 am it is in between.`,
          ],
          { ...own, hint: "10 am lies between two of the bars." },
        ),
      );
});

export const pushesAndLightTopic: Topic = {
  id: "pushes-magnets-and-light",
  title: "Pushes, magnets and light",
  year: 3,
  emoji: "🧲",
  intro:
    "Some forces you feel in your hands, and one works without touching at all. And light? It always goes straight on, until something is in its way.",
  skills: [
    {
      id: "pushes-and-pulls",
      label: "Pushes and pulls",
      year: 0,
      emoji: "🛒",
      make: byLevel(
        [
          whichKind(pushIdea, moves, (move) => `Push or pull? ${move}`),
          whichOne(pushIdea, moves, (kind) => `Which one is a ${kind}?`),
        ],
        [
          sortThem(pushIdea, moves, { ask: "Sort the pushes and the pulls.", count: 4 }),
          allOfKind(pushIdea, moves, (kind) => `Choose every ${kind}.`),
        ],
        [
          facts(pushIdea, [
            {
              ask: "A ball rolls slowly. 👟 You kick it in the same direction. What happens?",
              answer: "It goes faster",
              wrong: [
                ["It stops", "You would have to push against it to stop it."],
                ["It goes slower", "A push in the same direction speeds it up."],
                ["It gets bigger", "A kick cannot make a ball grow."],
              ],
              why: "A push from behind makes things go faster.",
            },
            {
              ask: "🚗 A toy car rolls down a ramp. How can you make it go faster?",
              answer: "make the ramp steeper",
              wrong: [
                ["make the ramp flat", "On a flat ramp the car does not roll at all."],
                ["put a towel on the ramp", "A rough towel slows the wheels down."],
                ["paint the car red", "Colours do not make cars faster."],
              ],
              why: "The steeper the ramp, the faster the car gets.",
              hint: "Think of a slide. When do you go fast?",
            },
            {
              ask: "A ball rolls towards you. How do you stop it?",
              answer: "push against it",
              wrong: [
                ["tell the ball to stop", "A ball cannot hear."],
                ["pull it closer", "Then it comes even faster."],
                ["look away", "The ball rolls on."],
              ],
              why: "A push against it slows it down and stops it.",
              hint: "What do your hands do when you catch a ball?",
            },
            {
              ask: "You squeeze a sponge. 🧽 What changes?",
              answer: "its shape",
              wrong: [
                ["its colour", "It stays the same colour."],
                ["its name", "It is still a sponge."],
                ["nothing", "Look: it gets flat in your hand."],
              ],
              why: "A push can change the shape of soft things.",
              hint: "Squeeze something soft and watch it.",
            },
          ]),
          sortThem(pushIdea, moves, { ask: "Sort the pushes and the pulls.", count: 5 }),
        ],
      ),
    },
    {
      id: "magnets",
      label: "Magnets",
      year: 3,
      emoji: "🧲",
      needs: ["pushes-and-pulls", "what-things-are-made-of"],
      make: byLevel(
        [
          whichKind(magnetIdea, magnetic, (thing) => `Does a magnet pull it? ${capitalise(thing)}`),
          sortThem(magnetIdea, magnetic, { ask: "Which ones stick to a magnet?", count: 5 }),
        ],
        [
          allOfKind(magnetIdea, magnetic.slice(0, 2), (kind) => `Choose everything that ${kind}.`),
          poles,
          magnetTest,
        ],
        [
          magnetTest,
          trueOrFalse(magnetIdea, [
            [
              "A magnet sticks to every metal.",
              false,
              "It sticks to iron and steel, but not to gold, copper or aluminium.",
              "Try it in your mind with a paper clip, a gold ring and kitchen foil.",
            ],
            [
              "A magnet can pull a paper clip through a sheet of paper.",
              true,
              "The force works without touching, and paper does not stop it.",
              "Think of a magnet that holds a drawing on the fridge.",
            ],
            [
              "If you cut a magnet in half, one half is only north and the other only south.",
              false,
              "Each half is a whole magnet with a north and a south pole.",
              "What does every magnet have at its ends?",
            ],
            [
              "A bigger magnet is always stronger.",
              false,
              "Small magnets can be very strong. You have to test them.",
              "How would you test which of two magnets is stronger?",
            ],
            [
              "A compass needle is a small magnet.",
              true,
              "It turns until one end points north.",
              "What does a compass needle do when a magnet comes near?",
            ],
          ]),
          facts(magnetIdea, [
            {
              ask: "A magnet hovers above another one on a stick. Why does it not fall?",
              answer: "Equal poles face each other",
              wrong: [
                [
                  "Different poles face each other",
                  "Different poles pull, so the magnets would snap together.",
                ],
                ["The air holds it up", "Without the lower magnet it would fall."],
                ["Magnets weigh nothing", "Put it in your hand: it has weight."],
              ],
              why: "The push of the lower magnet holds the upper one up.",
              hint: "Which way must the force on the upper magnet go?",
            },
            {
              ask: "Drink cans are of steel or of aluminium. How can a recycling centre sort them quickly?",
              answer: "with a large magnet",
              wrong: [
                ["with a large sieve", "The cans have the same size."],
                ["with water", "Empty cans of both kinds can float or sink."],
                ["by colour", "The paint does not tell which metal is under it."],
              ],
              why: "The magnet lifts out the steel cans and leaves the aluminium ones.",
              hint: "What is true of steel but not of aluminium?",
            },
          ]),
        ],
      ),
    },
    {
      id: "light-and-shadows",
      label: "Light and shadows",
      year: 3,
      emoji: "🔦",
      make: byLevel(
        [
          whichKind(sourceIdea, lights, (thing) => `What is true of ${thing}?`),
          sortThem(sourceIdea, lights, {
            ask: "Does it make its own light?",
            count: 4,
          }),
        ],
        [
          sortThem(hinted(shadowIdea, "Hold it up to a window. What do you see?"), passes, {
            ask: "How much light does each material let through?",
            count: 5,
          }),
          whichOne(
            hinted(shadowIdea, "Hold it up to a window. What do you see?"),
            passes,
            (does) => `Which of these ${does}?`,
          ),
          shadowLengths,
        ],
        [
          shadowLengths,
          sortThem(hinted(shadowIdea, "Hold it up to a window. What do you see?"), passes, {
            ask: "How much light does each material let through?",
            count: 6,
          }),
          trueOrFalse(shadowIdea, [
            [
              "Light can bend round a corner by itself.",
              false,
              "It travels in straight lines. A mirror can send it round the corner.",
            ],
            [
              "We need light to see.",
              true,
              "In complete darkness nobody can see, not even a cat.",
              "Think of a room without any light at all.",
            ],
            [
              "A shadow is always as long as the thing.",
              false,
              "A low lamp makes a long shadow, and a high one makes a short one.",
              "Think of your shadow at noon and in the evening.",
            ],
            [
              "Smooth, shiny things reflect light better than rough, dark ones.",
              true,
              "That is why cyclists wear shiny strips.",
              "Compare a mirror with a brick.",
            ],
            [
              "The dark is a thing that comes at night.",
              false,
              "Dark is only the lack of light.",
              "What is missing in the dark?",
            ],
          ]),
          facts(shadowIdea, [
            {
              ask: "You hold your hand between a torch and the wall. How do you make the shadow bigger?",
              answer: "move the hand closer to the torch",
              wrong: [
                [
                  "move the hand closer to the wall",
                  "Then the shadow gets smaller, almost as small as your hand.",
                ],
                [
                  "use a brighter torch",
                  "The wall round the shadow gets brighter. The shadow stays as big.",
                ],
                ["spread glitter on the wall", "The wall does not change the size of the shadow."],
              ],
              why: "Close to the torch, your hand blocks more of the light.",
              hint: "Try it with a lamp and your hand.",
            },
            {
              ask: "How do we see a book?",
              answer: "Light bounces off the book into our eyes",
              wrong: [
                [
                  "Our eyes send out rays that meet the book",
                  "Then we could read in complete darkness.",
                ],
                ["The book makes light", "In a dark room the book is dark."],
                ["The light stays on the page", "It has to reach your eyes."],
              ],
              why: "Light goes from the lamp to the book and from the book to your eyes.",
              hint: "Why can you not read in complete darkness?",
            },
            {
              ask: "A shadow of a red ball falls on a white wall. What colour is the shadow?",
              answer: "dark grey",
              wrong: [
                ["red", "The ball blocks the light. It does not colour it."],
                ["white", "White is where the light reaches the wall."],
                [
                  "It has the colour of the torch",
                  "In the shadow there is hardly any light of the torch.",
                ],
              ],
              why: "A shadow is a place with less light, whatever the colour of the thing.",
              hint: "How much light is there inside a shadow?",
            },
            {
              ask: "Why should you never look straight at the Sun?",
              answer: "It can damage your eyes for good",
              wrong: [
                [
                  "It makes your eyes change colour",
                  "Eyes keep their colour. But the inside can be burned.",
                ],
                ["The Sun would get darker", "The Sun does not notice you."],
                ["It is safe with sunglasses", "Sunglasses are not dark enough for that."],
              ],
              why: "The light of the Sun is so strong that it burns the back of the eye, and you do not feel it.",
              hint: "What does very strong light do to your eyes?",
            },
          ]),
        ],
      ),
    },
  ],
};
