import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import {
  a,
  byLevel,
  explained,
  type Form,
  facts,
  type Idea,
  inOrder,
  type Kind,
  matchThem,
  type Pairs,
  some,
  sortThem,
  trueOrFalse,
  whichKind,
  whichMeaning,
} from "../makers/forms.ts";
import { mentions, pointsFrom, writeAbout } from "../makers/written.ts";

/* ---- Life cycles ---- */

const lives: Readonly<Record<string, readonly string[]>> = {
  frog: ["frogspawn", "tadpole", "froglet with a tail", "adult frog"],
  butterfly: ["egg", "caterpillar", "pupa", "adult butterfly"],
  ladybird: ["egg", "larva", "pupa", "adult ladybird"],
  robin: ["egg", "chick in the nest", "young bird that learns to fly", "adult robin"],
  human: ["baby", "child", "teenager", "adult"],
  dragonfly: ["egg", "nymph in the pond", "nymph that climbs out", "adult dragonfly"],
};

const lifeIdea: Idea = {
  hint: "Start with the egg or the baby and ask: what has to grow next?",
  rule: "A life cycle runs from the start of life to an adult that has young of its own.",
  ruleId: "a-life-cycle-comes-round",
  concept: "Every animal dies one day, but its young carry the cycle on.",
  visual: lifePicture("frog"),
};

function lifePicture(animal: string, picked?: number) {
  return {
    kind: "cycle",
    params: {
      stages: lives[animal],
      title: `The life cycle of ${a(animal)}`,
      ...(picked === undefined ? {} : { pick: picked }),
    },
  };
}

const nextStage: Form = (random) => {
  const animal = pick(Object.keys(lives), random);
  const stages = lives[animal] as readonly string[];
  const next = 1 + Math.floor(random() * (stages.length - 1));
  const order = `The order is ${stages.join(", ")}.`;
  return choice(
    `Think of the life of ${a(animal)}. What comes straight after this stage: ${stages[next - 1]}?`,
    stages[next] as string,
    stages.flatMap((stage, i) => (i === next || i === next - 1 ? [] : [[stage, order]])),
    random,
    explained(lifeIdea, [order], { visual: lifePicture(animal, next) }),
  );
};

const growIdea: Idea = {
  hint: "Picture the young animal next to its parents. Could you tell that they belong together?",
  rule: "Some young animals look like small adults. Others change their whole shape: this is metamorphosis.",
  ruleId: "metamorphosis",
  concept: "A new shape can live in another place and eat other food than the young one did.",
  visual: lifePicture("butterfly"),
};

const growingUp: Kind[] = [
  {
    name: "looks like a small adult",
    tells: "Some young animals only have to grow.",
    members: {
      kitten: "A kitten looks like a small cat.",
      lamb: "A lamb looks like a small sheep.",
      "baby snake": "A baby snake looks like its parents, only shorter.",
      "young spider": "A young spider already has eight legs.",
      "young fish": "A young fish has fins and gills like its parents.",
    },
  },
  {
    name: "changes its whole shape",
    tells: "Some young animals change their bodies completely. This is called metamorphosis.",
    members: {
      tadpole: "A tadpole loses its tail and grows legs and lungs.",
      caterpillar: "A caterpillar turns into a pupa and comes out with wings.",
      maggot: "A maggot turns into a pupa and comes out as a fly.",
      "ladybird larva": "A ladybird larva is long and dark, and has no wings at all.",
    },
  },
];

/** Days from the start of life inside the mother to the birth. */
const carried = [
  ["mouse", 20],
  ["rabbit", 31],
  ["cat", 65],
  ["sheep", 150],
  ["human", 270],
  ["horse", 340],
] as const;

const carriedChart: Form = (random) => {
  const chosen = some(carried, 4, random);
  const shown = carried.filter((row) => chosen.includes(row));
  const [short, long] = some(shown, 2, random).sort((one, other) => one[1] - other[1]) as [
    (typeof carried)[number],
    (typeof carried)[number],
  ];
  return numberChoice(
    `How many more days does ${a(long[0])} grow inside its mother than ${a(short[0])}?`,
    long[1] - short[1],
    [
      [long[1] + short[1], "You added. “How many more” asks for the difference."],
      [long[1], `That is how long ${a(long[0])} takes. Now take away the days of the ${short[0]}.`],
      [short[1], `That is how long ${a(short[0])} takes. How many more does the ${long[0]} need?`],
    ],
    random,
    {
      ...explained(
        {
          ...lifeIdea,
          rule: "Most large mammals grow inside their mother for longer than small ones.",
          ruleId: "large-mammals-take-longer",
        },
        [
          {
            say: `Read both bars and take the smaller number from the larger one.`,
            expr: `${long[1]} − ${short[1]}`,
            value: long[1] - short[1],
            valueText: `${long[1] - short[1]} days`,
          },
        ],
        {
          hint: "Find the two bars and read the numbers on top of them.",
          visual: {
            kind: "graph",
            params: {
              kind: "bar",
              xs: carried.map((_, i) => i),
              ys: carried.map(([, days]) => days),
              categories: carried.map(([name]) => name),
              yLabel: "days",
              title: "Days inside the mother",
            },
          },
          diagram: {
            kind: "bar",
            caption: "Days that a baby grows inside its mother",
            data: shown.map(([label, value]) => ({ label, value })),
          },
        },
      ),
      step: 10,
      show: (days) => `${days} days`,
    },
  );
};

/* ---- Adaptation and evolution ---- */

const adapted: Pairs = {
  pairs: {
    "a camel's wide feet": "walking on soft sand",
    "a polar bear's thick fat": "keeping the heat in",
    "a cactus's thick stem": "storing water for dry months",
    "a duck's webbed feet": "pushing against water",
    "a mole's broad claws": "digging through soil",
    "an owl's large eyes": "seeing in the dark",
    "a giraffe's long neck": "reaching leaves high up",
  },
  says: (feature, use) => `Good for ${use}: ${feature}.`,
};

const adaptedIdea: Idea = {
  hint: "Picture the place where it lives. What is hard about living there?",
  rule: "Living things that are suited to their habitat survive more often and have more young.",
  ruleId: "the-suited-survive",
  concept:
    "The young are all a little different. Those with a helpful feature live longer and pass it on, so over many generations it becomes common.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["young differ", "some survive", "they breed", "feature spreads"],
      title: "How a species changes",
    },
    caption: "This takes many generations, not one life.",
  },
  exam: {
    archetype: "Explain how a feature helps an animal or a plant to survive.",
    trap: "Naming the feature is only half: say what it does in this habitat.",
    check: "Does your sentence have a “so that” or a “because”?",
    marks: 2,
    commandWord: "Explain",
    earns: ["names a feature", "says how it helps in this habitat"],
  },
};

const inheritedIdea: Idea = {
  hint: "Would a baby be born with it?",
  rule: "Only features that are there from birth are passed on to the young.",
  ruleId: "only-inborn-features-pass-on",
  concept:
    "What happens to a body does not change the genes, and genes are all that the young get.",
  visual: {
    kind: "venn",
    params: {
      a: "from the parents",
      b: "from life",
      onlyA: 1,
      both: 1,
      onlyB: 1,
      title: "Eye colour, height, a scar",
    },
    caption: "Height is in the middle: it depends on the parents and on food.",
  },
};

const passedOn: Kind[] = [
  {
    name: "inherited from the parents",
    tells: "Inherited features are there from the start of life.",
    members: {
      "eye colour": "Nobody learns an eye colour. It comes from the parents.",
      "the shape of the ears": "The shape of the ears comes from the parents.",
      "a leopard's spots": "A leopard cub is born with its spots.",
      "a rose's scent": "A rose smells as it does because its parent plants did.",
      "naturally curly hair": "Naturally curly hair runs in families.",
    },
  },
  {
    name: "picked up during life",
    tells: "Things that are learned or happen to a body are not passed on to its young.",
    members: {
      "a scar on the knee":
        "A scar comes from a cut. Babies are not born with their parents' scars.",
      "riding a bicycle": "Everybody has to learn to ride a bicycle.",
      "a dog's trick": "A puppy has to learn its mother's tricks again.",
      "dyed hair": "Colour from a bottle is not passed on.",
      "a clipped hedge": "A seed from a clipped hedge grows into an ordinary bush.",
    },
  },
];

export const survivalTopic: Topic = {
  id: "life-cycles-and-survival",
  title: "Life cycles and survival",
  year: 6,
  emoji: "🦋",
  intro:
    "A caterpillar dissolves half its body to become a butterfly. See how lives begin and change, and why each animal fits the place where it lives.",
  skills: [
    {
      id: "life-cycles-of-animals",
      label: "Life cycles of animals",
      year: 5,
      emoji: "🐛",
      needs: ["animals-and-their-babies"],
      make: byLevel(
        [
          nextStage,
          inOrder(
            lifeIdea,
            ["butterfly", "robin", "human", "frog"].map((animal) => ({
              ask: `Put the life of ${a(animal)} in order.`,
              items: lives[animal] as readonly string[],
              leftLabel: "youngest",
              rightLabel: "oldest",
              why: "Each stage grows out of the one before it.",
            })),
          ),
        ],
        [
          sortThem(growIdea, growingUp, {
            ask: "How does each young animal grow up?",
            count: 5,
          }),
          nextStage,
          whichKind(
            growIdea,
            growingUp,
            (young) => `Finish the sentence. ${capitalise(a(young))} …`,
          ),
        ],
        [
          carriedChart,
          facts(lifeIdea, [
            {
              ask: "In which way are the life cycles of a frog and a butterfly alike?",
              answer: "Both change their whole shape",
              wrong: [
                [
                  "Both have a pupa",
                  "A butterfly has a pupa. A tadpole changes bit by bit while it swims.",
                ],
                [
                  "Both start life in water",
                  "Frogspawn lies in water. Butterfly eggs are laid on leaves.",
                ],
                ["Both drink their mother's milk", "Only baby mammals drink milk."],
              ],
              why: "A tadpole and a caterpillar look nothing like their parents: both go through metamorphosis.",
              hint: "Compare what hatches from the egg with what it turns into.",
              visual: lifePicture("frog"),
            },
            {
              ask: "A tuna lays millions of eggs. An elephant has one calf at a time. Why are there not millions more tuna each year?",
              answer: "Most of the young are eaten",
              wrong: [
                ["Tuna eggs never hatch", "Many hatch. But nobody looks after the tiny fish."],
                [
                  "Tuna live for only a day",
                  "A tuna can live for more than ten years, if it survives the start.",
                ],
                [
                  "The parents eat nothing all year",
                  "Tuna eat well. It is the eggs and the young that are in danger.",
                ],
              ],
              why: "Tuna do not guard their young, so only a few of the millions grow up. An elephant cares for its calf for years.",
              hint: "What happens to an egg that nobody guards?",
              visual: {
                kind: "cycle",
                params: {
                  stages: ["eggs", "young fish", "adult tuna"],
                  arrowLabels: ["few hatch", "few survive", "many eggs"],
                },
              },
            },
            {
              ask: "Why is it useful for caterpillars and butterflies to eat different things?",
              answer: "There is more food for both",
              wrong: [
                [
                  "Butterflies do not like leaves",
                  "That is true, but it does not say what use it is.",
                ],
                ["Caterpillars cannot taste", "They can: many eat only one kind of plant."],
                ["Butterflies do not need any food", "Most butterflies drink nectar from flowers."],
              ],
              why: "Caterpillars chew leaves and butterflies drink nectar, so there is more food for both.",
              hint: "What would happen if both ate the same leaves?",
              visual: lifePicture("butterfly"),
            },
            {
              ask: "What happens to a tadpole's gills as it turns into a frog?",
              answer: "Lungs take their place",
              wrong: [
                [
                  "They turn into legs",
                  "The legs grow from buds on the sides, not from the gills.",
                ],
                [
                  "They stay for the whole life of the frog",
                  "An adult frog breathes air. It has lungs and takes in air through its skin.",
                ],
                ["They turn into ears", "The gills are taken back into the body."],
              ],
              why: "A tadpole breathes in water and a frog breathes air, so it needs other organs.",
              hint: "Where does a tadpole breathe, and where does a frog?",
              visual: lifePicture("frog", 2),
            },
          ]),
        ],
      ),
    },
    {
      id: "adaptation-and-evolution",
      label: "Adaptation and evolution",
      year: 6,
      emoji: "🦒",
      needs: ["animal-and-plant-habitats"],
      make: byLevel(
        [
          matchThem(adaptedIdea, adapted, {
            ask: "Match each feature with what it is good for.",
            count: 4,
          }),
          whichMeaning(adaptedIdea, adapted, (feature) => `What is this good for: ${feature}?`),
        ],
        [
          sortThem(inheritedIdea, passedOn, {
            ask: "Is it passed on to the young, or not?",
            count: 5,
          }),
          whichKind(inheritedIdea, passedOn, (feature) => `Where does it come from: ${feature}?`),
          trueOrFalse(adaptedIdea, [
            [
              "Children look exactly like one of their parents.",
              false,
              "Each child has a mix of features from both parents.",
              "Think of a family that you know.",
            ],
            [
              "An animal can decide to grow thicker fur for its children.",
              false,
              "No animal can choose its features. Some are simply born with thicker fur.",
              "What decides how thick an animal's fur is?",
            ],
            [
              "Fossils show that some animals of long ago looked very different from those of today.",
              true,
              "Fossils are what is left of living things from long ago, and many of them have no living copies.",
              "Think of the skeleton of a dinosaur.",
            ],
            [
              "Evolution happens within one animal's life.",
              false,
              "One animal does not evolve. A species changes over many generations.",
              "How old are the fossils that show how animals have changed?",
            ],
            [
              "If its habitat changes quickly, a species can die out.",
              true,
              "Features that fitted the old habitat may not fit the new one.",
              "What if a pond dried up within a year?",
            ],
          ]),
        ],
        [
          facts(adaptedIdea, [
            {
              ask: "Long ago, giraffes had shorter necks. How did their necks become long?",
              answer: "Those born with longer necks ate more and had more young",
              wrong: [
                [
                  "They stretched, and their young were born with stretched necks",
                  "What a body does in its life is not passed on. A weightlifter's baby has no big muscles.",
                ],
                ["They wanted longer necks and grew them", "No animal can choose its features."],
                [
                  "Each giraffe's neck grew a little every year until today",
                  "One giraffe does not evolve. The change came from one generation to the next.",
                ],
              ],
              why: "Giraffes differ a little from birth. The taller ones reached more leaves, survived, and passed their long necks on.",
              hint: "Who still found food when the low leaves were gone?",
            },
            {
              ask: "Soot from factories turned tree trunks dark. Before, most peppered moths were pale. Soon most were dark. Why?",
              answer: "Birds ate more of the pale ones",
              wrong: [
                [
                  "The soot coloured the moths",
                  "Dark moths were born dark: their colour comes from their parents.",
                ],
                ["The moths changed colour to hide", "A moth cannot change its colour."],
                [
                  "The dark moths came from another country",
                  "There had always been a few dark ones in the woods.",
                ],
              ],
              why: "On dark trunks the dark moths were hidden. They survived and had dark young.",
              hint: "Which moths could a bird see on a dark trunk?",
            },
            {
              ask: "In one place, the birds with thick beaks survived a dry summer best. What does that tell you about the food?",
              answer: "Only hard seeds were left",
              wrong: [
                ["There was plenty of nectar", "For nectar a long thin beak is best."],
                ["There was no food at all", "Then none of the birds would have survived."],
                ["The birds ate fish", "Fishing birds have long, pointed beaks."],
              ],
              why: "A thick beak cracks hard seeds. Birds with thin beaks could not open them.",
              hint: "What can a thick beak do that a thin one cannot?",
            },
            {
              ask: "A fossil is found in a deep layer of rock, another one higher up. What can you say about the deep one?",
              answer: "It is most likely older",
              wrong: [
                [
                  "It is most likely younger",
                  "New layers settle on top, so the deeper one was there first.",
                ],
                ["It must be bigger", "The depth tells you about time, not about size."],
                ["Both are the same age", "The layers were laid down one after the other."],
              ],
              why: "Mud and sand settle in layers, and the lowest layer is the oldest.",
              hint: "Think of a pile of newspapers. Where is the oldest?",
            },
          ]),
          trueOrFalse(adaptedIdea, [
            [
              "Humans and chimpanzees share ancestors that lived long ago.",
              true,
              "We did not come from today's chimpanzees. Both of us come from the same older apes.",
              "Compare your hands and your face with those of a chimpanzee.",
            ],
            [
              "The strongest animal always survives.",
              false,
              "The best suited one does. That can be the smallest, or the one that hides best.",
              "Picture a hard winter with little food. Who gets through it?",
            ],
            [
              "Dogs of very different shapes all come from wolves.",
              true,
              "People chose which dogs had puppies, for thousands of years.",
              "Where did people get the first dogs from?",
            ],
            [
              "A polar bear has white fur because it wanted to hide.",
              false,
              "Bears that happened to be paler caught more seals and had more cubs.",
              "How does an animal get the colour of its fur?",
            ],
            [
              "Two animals that live in the same place must be related.",
              false,
              "A shark and a dolphin have the same shape because it suits the sea, not because they are close relatives.",
              "Name two animals that live in the same pond.",
            ],
          ]),
          matchThem(adaptedIdea, adapted, {
            ask: "Match each feature with what it is good for.",
            count: 5,
          }),
          writeAbout(adaptedIdea, [
            {
              ask: "Explain two ways in which a polar bear is suited to life in the Arctic.",
              model:
                "It has thick fur and a layer of fat, which keep it warm on the ice. Its fur looks white, so that seals do not see it against the snow.",
              minWords: 15,
              criteria: [
                pointsFrom(
                  "features",
                  "Two parts that suit it",
                  "Name two things about its body.",
                  2,
                  [
                    [
                      "look/looks like snow/ice",
                      "thick/warm/furry/fluffy/long/fur/dense/woolly/big fur/coat/hair",
                      "fur/coat/hair keep/stop/protect/insulate/hold warm/cold/heat/it/him/them",
                      "fur_is/fur_and_fat/coat_is/hair_is thick/warm",
                      "?fur/coat",
                    ],
                    [
                      "fat/blubber/lard keep/stop/warm/store/insulate/energy/layer/protect/hold/under/thick/for/so/cold/to",
                      "thick/layer/lots/much/extra/store/have/has fat/blubber/lard",
                      "?fat/blubber/lard",
                    ],
                    [
                      "white/camouflage/blend/colour/hide/disguise + snow/ice/see/blend/hide/sneak/spot/notice",
                      "?white/camouflage/blend",
                    ],
                    [
                      "big/wide/hairy/furry/flat/strong/sharp/webbed paw/foot/claw",
                      "paw/foot/claw big/wide/hairy/furry/flat/grip/spread/sink/swim/sharp/snow/ice",
                    ],
                    ["pad/paw/claw/foot/sole slip/grip/rough", "?paw/claw/foot"],
                    [
                      "smell/nose seal/food/prey/good/great/far/strong/away/ice/hunt",
                      "good/great/strong/amazing sense/smell/nose",
                      "?smell/nose",
                    ],
                    ["small/short ear/tail", "ear/tail small/short"],
                    [
                      "swim/swimmer good/well/strong/far/ice/food/seal/fast/can/long/water/between",
                      "good/great/strong swim/swimmer",
                    ],
                    "black skin/nose heat/sun/warm/warmth/soak",
                    ["hibernate/sleep winter", "sharp/strong/big teeth/jaw"],
                  ],
                ),
                mentions(
                  "use",
                  "What they are good for",
                  "Say how these things help the bear.",
                  "?warm/cold/heat/freeze/warmth/insulate/insulation/temperature/see/hide/spot/notice/camouflage/blend/hunt/catch/sneak/prey/food/seal/eat/kill/grip/slip/sink/swim/walk/balance/weight/run/water/snow/ice/energy/keep/stop/help/protect/live/survive/fat",
                ),
              ],
              wrong: [
                "thin_fur/thin_coat/black_fur/dark_fur/brown_fur/green_fur",
                "fur_is/coat_is thin/black/brown/dark",
                "fur/fat/coat let heat/warmth out",
                "keep_cool/stay_cool/stays_cool/keeps_cool/keep_it_cool",
                "paws_are_small/feet_are_small/so_that_it_sinks/so_it_sinks",
                "small_feet/small_paws/big_ears/long_ears",
                "sink into",
              ],
            },
            {
              ask: "Explain how a cactus is suited to the desert.",
              model:
                "A cactus stores water in its thick stem. It has spines instead of leaves, so it loses less water, and animals do not eat it.",
              minWords: 12,
              criteria: [
                pointsFrom(
                  "features",
                  "Two parts that suit it",
                  "Name two things about the cactus.",
                  2,
                  [
                    [
                      "store/hold/keep/save/soak/full/fill/lock water/rain/moisture",
                      "?thick/fat/big/swollen/fleshy/juicy stem/trunk/body",
                      "water store/keep/inside/hold/save",
                      "stem store/hold/keep/tank/sponge/swell",
                      "?stem/trunk",
                    ],
                    [
                      "spine/spike/thorn/prickle/needle/spiky/prickly/sharp + animal/camel/leaf/leaves/protect/instead/lose/thirsty/touch/steal/defend",
                      "~spine/spike/thorn/prickle/needle/spiky/prickly/sharp + not/stop/cant/dont/wont/doesnt/so_nothing/nothing/nobody/keep eat/bite/away",
                      "small/no/few/without/instead leaf/leaves",
                      "leaf/leaves hasnt_got_any/havent_got_any/hasnt_any/not_have_any/doesnt_have_any/just_hasnt_got",
                      "?dry_out",
                      "~dry_out/lose_water/lose_it/escape through leaf/leaves",
                      "leaf/leaves small/no/few/thin/spike/spine/thorn/needle",
                      "?spine/spike/thorn/prickle/needle/spiky/prickly/leaf/leaves",
                    ],
                    [
                      "root spread/reach/water/far/rain/suck/surface",
                      "?deep/long/wide/shallow/big/lots root",
                      "?root",
                    ],
                    [
                      "wax/waxy skin/coat/layer/outside/surface/stop/keep/water/cover/stem",
                      "thick/tough/waxy/hard skin/outside/layer/coat",
                      "skin thick/tough/waxy/hard",
                      "?skin",
                    ],
                    "?save/swell/drink/spine/spike/prickle/needle",
                    [
                      "@no need much/water/rain",
                      "survive/live/last/go long/ages/months/years/without water/rain/drink",
                    ],
                  ],
                ),
                mentions(
                  "water",
                  "What they are good for",
                  "Say how they help where it is hot and dry.",
                  "?water/rain/dry/moisture/drought/thirsty/thirst/desert/evaporate/evaporation/drink/hot/sun/eat/animal/bite/protect/away/safe/save/store/lose/keep/shade",
                ),
              ],
              wrong: [
                "full_of_air/from_the_air/from_the_hot_air/catch_insects/catch_flies",
                "has/have/grows/its big_leaves/wide_leaves/flat_leaves/big_flat_leaves/big_green_leaves/lots_of_leaves/thin_leaves",
                "it_loses/cactus_loses lots/more water",
                "@no store/hold/keep water",
                "not_need_any/doesnt_need_any/never_needs water",
                "stem/spine/spike/skin/leaves/it let/lets/letting water out/in",
                "spine/spike/thorn/needle/leaves suck/drink/collect/catch/store water/rain",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
