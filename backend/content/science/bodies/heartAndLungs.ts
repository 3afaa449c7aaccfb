import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { heart } from "../drawings/heart.ts";
import { lungs } from "../drawings/lungs.ts";
import {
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
  withRule,
} from "../makers/forms.ts";
import { calculate, tidy, typedNumber } from "../makers/formulas.ts";
import { findThePart, labelTheParts, nameThePart } from "../makers/pictures.ts";
import { mentions, pointsFrom, writeAbout } from "../makers/written.ts";

const circuitVisual = {
  kind: "cycle",
  params: {
    stages: ["heart, right side", "lungs", "heart, left side", "body"],
    title: "Blood goes round in two loops",
  },
};

/* ---- Heart and blood ---- */

const bloodIdea: Idea = {
  hint: "The heart is a pump. What does it push, and where to?",
  rule: "The heart pumps blood to the lungs to fetch oxygen, and then round the body to deliver it.",
  ruleId: "blood-goes-round-twice",
  concept:
    "Every part of the body needs oxygen and food all the time, and only blood reaches them all.",
  visual: circuitVisual,
};

const vessels: Pairs = {
  pairs: {
    heart: "pumping blood round the body",
    arteries: "carrying blood away from the heart",
    veins: "carrying blood back to the heart",
    capillaries: "letting oxygen and food out to the cells",
    lungs: "putting oxygen into the blood",
  },
  says: (part, job) => `The job of the ${part} is ${job}.`,
};

const pulse: Form = (random) => {
  const [seconds, times] = pick(
    [
      [15, 4],
      [20, 3],
      [30, 2],
      [10, 6],
    ] as const,
    random,
  );
  const beats = randInt(Math.ceil(66 / times), Math.floor(130 / times), random);
  return typedNumber(
    `Lena feels her pulse and counts ${beats} beats in ${seconds} seconds. How many beats is that in one minute?`,
    beats * times,
    "beats",
    {
      ...explained(
        bloodIdea,
        [
          {
            say: `There are ${times} lots of ${seconds} seconds in a minute.`,
            expr: `60 ÷ ${seconds}`,
            value: times,
          },
          {
            say: "So there are as many times more beats.",
            expr: `${beats} × ${times}`,
            value: beats * times,
          },
        ],
        { hint: `How many times do ${seconds} seconds fit into a minute?` },
      ),
      feedback: {
        [beats * seconds]:
          `You multiplied by ${seconds}. Count how many times ${seconds} seconds fit into 60.`,
        [beats * 60]: "That would be the beats in a minute if she had counted for one second.",
      },
    },
  );
};

/** Pulse before, during and after running. */
const pulseChart = limited(4, (random) => {
  const rest = randInt(70, 84, random);
  const top = rest + randInt(50, 70, random);
  const rates = [rest, rest, rest + 40, top, top - 28, rest + 14, rest];
  const own = {
    passage: {
      title: "Running on the spot",
      text: "Jay wears a watch that measures his pulse. He sits still, runs on the spot from minute 1 to minute 3, and then sits down again.",
    },
    diagram: {
      kind: "line",
      caption: "Pulse in beats a minute, minute by minute",
      data: rates.map((y, x) => ({ x, xLabel: String(x), y })),
    },
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: rates.map((_, i) => i),
        ys: rates,
        xLabel: "minutes",
        yLabel: "beats a minute",
        markX: 3,
        markY: top,
      },
    },
  };
  const forms = [
    () =>
      choice(
        "When is his pulse highest?",
        "after 3 minutes",
        [
          ["after 1 minute", "Then he has only just started to run."],
          ["after 4 minutes", "He is already resting, and the line has begun to fall."],
          ["after 6 minutes", "By then his pulse is back to where it started."],
        ],
        random,
        explained(
          bloodIdea,
          ["The highest point of the line is above minute 3, at the end of the run."],
          { ...own, hint: "Find the top of the line and look down from it." },
        ),
      ),
    () =>
      choice(
        "Why does his pulse not fall at once when he sits down?",
        "His muscles need more oxygen",
        [
          ["His watch is slow", "The watch shows each beat as it comes."],
          ["His heart cannot beat any more slowly", "It does slow down, a little every minute."],
          ["He is still running", "He sits from minute 3 on."],
        ],
        random,
        explained(
          bloodIdea,
          ["The body has to catch up: it clears away waste and brings back oxygen."],
          { ...own, hint: "What was the fast pulse for?" },
        ),
      ),
    () =>
      numberChoice(
        "By how many beats a minute did his pulse rise from rest to the top?",
        top - rest,
        [
          [top, "That is the highest pulse. By how much is it more than at rest?"],
          [rest, "That is his pulse at rest."],
          [top + rest, "You added. “By how many” asks for the difference."],
        ],
        random,
        explained(
          bloodIdea,
          [
            {
              say: `He rests at ${rest} and reaches ${top}.`,
              expr: `${top} − ${rest}`,
              value: top - rest,
            },
          ],
          { ...own, hint: `At rest his pulse is ${rest}, at the top it is ${top}.` },
        ),
      ),
  ];
  return pick(forms, random)();
});

/* ---- Breathing ---- */

const breathIdea: Idea = {
  hint: "Put your hands on your ribs and breathe in deeply. What moves?",
  rule: "To breathe in, the chest gets bigger: the ribs move up and out, and the diaphragm flattens.",
  ruleId: "a-bigger-chest-draws-air-in",
  concept: "More room means lower pressure inside, so air flows in from outside.",
  visual: {
    kind: "cycle",
    params: {
      stages: [
        "diaphragm flattens",
        "chest grows",
        "air flows in",
        "diaphragm rises",
        "chest shrinks",
        "air flows out",
      ],
      title: "One breath",
    },
  },
};

const airWay = hinted(breathIdea, "Follow the air on its way in.");

const airIdea: Idea = {
  hint: "What does your body use up, what does it make, and what does it leave alone?",
  rule: "The body takes oxygen out of the air and puts carbon dioxide into it.",
  ruleId: "oxygen-in-carbon-dioxide-out",
  concept: "Cells use oxygen to release energy from food, and carbon dioxide is what is left over.",
  visual: {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [0, 1, 2, 3],
      ys: [21, 16, 0, 4],
      categories: ["O₂ in", "O₂ out", "CO₂ in", "CO₂ out"],
      yLabel: "per cent",
    },
  },
};

const airs: Kind[] = [
  {
    name: "more in the air we breathe in",
    tells: "The air we breathe in has more of what the body uses.",
    members: {
      oxygen: "The body takes oxygen out of the air: 21% goes in and about 16% comes out.",
    },
  },
  {
    name: "more in the air we breathe out",
    tells: "The air we breathe out has more of what the body gets rid of.",
    members: {
      "carbon dioxide": "The body makes carbon dioxide: 0.04% goes in and about 4% comes out.",
      "water vapour": "Your breath is damp. You can see it on a cold window.",
    },
  },
  {
    name: "as much in one as in the other",
    tells: "Some of the air goes in and out unchanged.",
    members: { nitrogen: "The body does not use nitrogen gas: 78% goes in, and 78% comes out." },
  },
];

const breathRate: Form = (random) => {
  const litres = randInt(4, 6, random) / 10;
  const rest = randInt(12, 18, random);
  return calculate(
    {
      ...breathIdea,
      hint: "Each breath brings in the same amount. What do you do with the number of breaths?",
      rule: "Air a minute = air per breath × breath rate.",
      ruleId: "air-a-minute",
      concept: "It is the same amount again and again, so you multiply.",
    },
    {
      top: { name: "air a minute", unit: "litres" },
      left: { name: "air per breath", unit: "litres" },
      right: { name: "breath rate", unit: "breaths" },
    },
    random() < 0.6
      ? {
          question: `Rosa takes ${rest} breaths a minute, and each one brings in ${litres} litres of air. How many litres does she breathe in a minute?`,
          solve: "top",
          left: litres,
          right: rest,
        }
      : {
          question: `Rosa breathes in ${tidy(litres * rest)} litres of air a minute, ${litres} litres with each breath. How many breaths a minute does she take?`,
          solve: "right",
          left: litres,
          right: rest,
        },
    random,
  );
};

/* ---- The heart as a pump ---- */

const pumpIdea: Idea = {
  ...bloodIdea,
  hint: "Blood comes into an atrium, goes down into the ventricle and is pumped out. The right side serves the lungs, the left side the body.",
  exam: {
    archetype: "Explain how a part of the heart is suited to its job.",
    trap: "In diagrams the right side of the heart is drawn on the left.",
    check: "Have you linked the structure to what it does?",
    marks: 2,
    commandWord: "Explain",
    earns: ["the left ventricle has a thicker wall", "because it pumps blood round the whole body"],
  },
};

const output: Form = (random) => {
  const volume = randInt(6, 11, random) * 10;
  const rate = randInt(12, 34, random) * 5;
  const solve = pick(["top", "top", "left", "right"] as const, random);
  const total = volume * rate;
  const questions = {
    top: `At each beat a heart pumps out ${volume} cm³ of blood. It beats ${rate} times a minute. What is the cardiac output in cm³ a minute?`,
    left: `A heart pumps out ${total.toLocaleString("en-GB")} cm³ of blood a minute and beats ${rate} times a minute. What is the stroke volume in cm³?`,
    right: `A heart pumps out ${total.toLocaleString("en-GB")} cm³ of blood a minute, ${volume} cm³ at each beat. What is the heart rate in beats a minute?`,
  };
  return calculate(
    withRule(pumpIdea, {
      hint: "Cardiac output is what leaves the heart in a whole minute.",
      rule: "Cardiac output = stroke volume × heart rate.",
      ruleId: "cardiac-output",
      concept:
        "Every beat pumps about the same volume, so a minute holds that volume once for each beat.",
    }),
    {
      top: { name: "cardiac output", unit: "cm³" },
      left: { name: "stroke volume", unit: "cm³" },
      right: { name: "heart rate", unit: "beats" },
    },
    { question: questions[solve], solve, left: volume, right: rate },
    random,
  );
};

export const heartAndLungsTopic: Topic = {
  id: "heart-and-lungs",
  title: "Heart and lungs",
  year: 8,
  emoji: "🫀",
  intro:
    "Your heart beats about a hundred thousand times a day, and you never have to think of it. Find out what it is all for.",
  skills: [
    {
      id: "heart-and-blood",
      label: "Heart, blood and pulse",
      year: 6,
      emoji: "🩸",
      needs: ["staying-healthy"],
      make: byLevel(
        [
          whichName(bloodIdea, vessels, (job) => `Which part has this job: ${job}?`),
          matchThem(bloodIdea, vessels, { ask: "Match each part with its job.", count: 4 }),
          pulse,
        ],
        [
          inOrder(bloodIdea, [
            {
              ask: "Follow a drop of blood that has just come back from the legs. Put its stops in order.",
              items: ["heart", "lungs", "heart again", "arm muscle"],
              leftLabel: "first stop",
              rightLabel: "last stop",
              why: "Blood that comes back is low in oxygen. The heart first sends it to the lungs.",
            },
            {
              ask: "How does oxygen get from the air to a muscle? Put the steps in order.",
              items: [
                "You breathe air in",
                "Oxygen passes into the blood",
                "The heart pumps the blood out",
                "The muscle takes the oxygen",
              ],
              why: "Oxygen enters the blood in the lungs, and the heart then sends it on.",
            },
          ]),
          pulse,
          matchThem(bloodIdea, vessels, { ask: "Match each part with its job.", count: 4 }),
          pulseChart,
          fillGaps(bloodIdea, [
            {
              text: "The heart pumps blood to the [lungs], where it picks up [oxygen]. Then the blood goes back to the [heart] and out to the body.",
              extra: ["stomach", "carbon dioxide", "kidneys"],
              why: "The blood passes through the heart twice on each trip.",
            },
            {
              text: "Blood leaves the heart through [arteries] and comes back through [veins]. Between them are the tiny [capillaries].",
              extra: ["muscles", "nerves"],
              why: "A for artery, A for away.",
            },
          ]),
        ],
        [
          pulseChart,
          pulse,
          trueOrFalse(bloodIdea, [
            [
              "Blood in your veins is blue.",
              false,
              "It is dark red. Veins only look blue through the skin.",
              "What colour is the blood that a doctor takes from your arm?",
            ],
            [
              "Your heart is a muscle.",
              true,
              "It squeezes about 70 times a minute, all your life.",
              "What does your heart do again and again?",
            ],
            [
              "A trained runner's heart often beats more slowly at rest.",
              true,
              "A strong heart pumps more with each beat, so it needs fewer beats.",
              "How much blood does a strong heart move with one beat?",
            ],
            ["Blood carries only oxygen.", false, "It also carries food, water, warmth and waste."],
            [
              "Smoking harms only the lungs.",
              false,
              "It narrows the arteries too, so the heart has to work harder.",
              "Where does the blood take the poisons from the smoke?",
            ],
          ]),
          writeAbout(bloodIdea, [
            {
              ask: "Explain why your heart beats faster when you run.",
              model:
                "When I run, my muscles work harder and need more oxygen. The blood brings the oxygen, so the heart beats faster to pump more blood to the muscles.",
              minWords: 15,
              hint: "What do hard-working muscles need, and who brings it?",
              criteria: [
                mentions("muscles", "Muscles need more oxygen", "Say what your muscles need.", [
                  "more/enough oxygen/blood/energy & muscle/leg",
                  "muscle/leg/body/cell/you/we/they/i need/use/want/get/take/demand/run_out more_energy/more_oxygen/extra/lots/energy/oxygen/food/glucose/sugar/more_air/more_blood/fuel",
                  "muscle/leg/body work hard",
                  "supply/give/provide/feed/send muscle/leg/cell/body oxygen/energy/blood/glucose",
                  "more/extra/enough/lots/fresh/much/supply/need/use/get/deliver/pump oxygen/energy/glucose/sugar/fuel/blood muscle/leg/body/cell",
                  "need/use more/extra/lots/up oxygen/energy/glucose",
                  "muscle/leg/cell work/move hard/more/fast/lot",
                  "more/extra oxygen/energy/blood get/go/to muscle/leg",
                  "oxygen/energy/glucose/sugar/food/fuel to/into/reach/get/round/around muscle/leg/body/cell/your/them/it",
                  "?oxygen/energy/food/glucose/sugar/muscle/leg/cell/air/work/body/fuel/need",
                ]),
                mentions("blood", "Blood brings it", "Say what the heart pumps, and where.", [
                  "heart/it/to/has/must/and/can/so pump/push/send/carry/move/get/take/circulate/squeeze/rush/supply blood/oxygen round/around/to/fast/more/body/muscle/leg/through/hard/there",
                  "pump/push/send/carry/get/move/take/circulate more/blood/extra/fast blood/oxygen/round/around/to/muscle/leg/quick",
                  "blood carry/take/has/with/to/round/around/full/fast/contain/move/flow/get oxygen/energy/food/muscle/leg/body/sugar/round/around/glucose/fast/more",
                  "more/extra blood round/to/there/goes/gets/through/reach/flow/for",
                  "heart/it job/get/bring/deliver/send/take/rush it/oxygen/sugar/energy/food there/to/muscle/them/round",
                  "?blood/work/fast/pump/carry/round/around/send/supply/bus",
                ]),
              ],
              wrong: [
                "need/use less/fewer oxygen/blood/energy",
                "no/without oxygen/blood need/when",
                "blood/heart/it is/get/gets hot/cold/scared/tired/bored/excited/thick",
                "heart bounce/shake/shaken",
                "make/makes more_blood",
                "heart too_full",
                "heart make/makes/breathes the_oxygen/oxygen",
                "rid_of_oxygen/rid_of_the_oxygen/rid_of_all_the_oxygen",
                "oxygen out_of/away_from/from muscle/leg",
                "breathe out all/your blood",
                "cool blood/heart/you/body down",
                "lungs push/turn blood",
                "blood stands_still/runs_out",
              ],
            },
            {
              ask: "What does blood carry round your body? Name two things.",
              model:
                "Blood carries oxygen from the lungs to the muscles. It also carries food from the gut to every part of the body.",
              minWords: 3,
              hint: "What does your body need everywhere, and what must it get rid of?",
              criteria: [
                pointsFrom(
                  "carries",
                  "Two things that blood carries",
                  "Name two things that blood takes to the body or away from it.",
                  2,
                  [
                    [
                      "carry/take/move/give/supply/send/get/pump/pass/collect/drop/pick oxygen/air/o2",
                      "oxygen/o2",
                      "oxygen/air to/round/around/and/from",
                    ],
                    [
                      "food/sugar/glucose/nutrient/vitamin/mineral/energy/protein",
                      "drop/deliver/and goodness/dinner",
                      "feed/feeds/feeding body/all/every/bits/cell/muscle/organ/you/parts",
                      "carry/take/move/give/supply/send/get/pass/drop/pick/collect food/sugar/glucose/nutrient/vitamin/mineral/energy/goodness/protein",
                      "oxygen and food/sugar/glucose/nutrient/vitamin/energy",
                      "food/sugar/glucose/nutrient/vitamin/mineral/energy to/round/around/from",
                    ],
                    [
                      "carry/take/remove/move/clean/collect/rid/wash/pick waste/dioxide/co2/toxin/poison/urea",
                      "waste/dioxide/co2/toxin/urea",
                    ],
                    "carry water/salt",
                    "carry/take/move/spread/keep/share heat/warmth/warm",
                    "hormone/medicine/insulin/adrenaline",
                    [
                      "carry/move/contain/send cell/antibody/platelet",
                      "cell fight/kill/attack germ/disease",
                    ],
                  ],
                ),
              ],
              wrong: [
                "carries_bones/carries_your_bones/carry_bones/carries_the_bones/bones_to/bones_and_hair/carries_your_skin/carries_the_heart/carries_the_muscles/carries_muscles/carries_your_voice/carries_your_thoughts/carries_the_food_from_your_mouth",
                "to_your_stomach/to_the_stomach/to_your_ears/to_your_mouth",
                "blood_pumps/it_pumps_the_heart",
                "never_carry/cannot_carry",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "breathing",
      label: "Breathing",
      year: 8,
      emoji: "🫁",
      needs: ["heart-and-blood"],
      make: byLevel(
        [nameThePart(airWay, lungs), findThePart(airWay, lungs), labelTheParts(airWay, lungs, 4)],
        [
          inOrder(breathIdea, [
            {
              ask: "What happens when you breathe in? Put the steps in order.",
              items: [
                "Muscles pull the ribs up and flatten the diaphragm",
                "The chest gets bigger",
                "The pressure in the lungs falls",
                "Air flows in",
              ],
              why: "The movement comes first. Air follows because the pressure has fallen.",
            },
            {
              ask: "Which way does air take on the way in? Put the parts in order.",
              items: ["nose", "windpipe", "bronchus", "alveoli"],
              hint: "The way gets narrower and narrower.",
              why: "The tubes branch and get narrower until they end in the air sacs.",
            },
          ]),
          sortThem(airIdea, airs, {
            ask: "Compare the air that you breathe in with the air that you breathe out.",
            count: 3,
          }),
          whichKind(
            airIdea,
            airs,
            (gas) =>
              `Compare the air that goes in and the air that comes out. What is true of ${gas}?`,
          ),
          breathRate,
        ],
        [
          breathRate,
          facts(breathIdea, [
            {
              ask: "The lungs have about 300 million tiny alveoli instead of two large bags. Why is that better?",
              answer: "There is much more surface",
              wrong: [
                [
                  "There is room for more air",
                  "The room is about the same. What grows is the surface.",
                ],
                ["The air stays inside for longer", "Air should be changed quickly, not kept."],
                ["Small bags are lighter", "The weight does not matter much for breathing."],
              ],
              why: "Spread out, the alveoli would cover about half a tennis court.",
              hint: "Through what does oxygen get into the blood?",
            },
            {
              ask: "In a model, balloons hang in a bottle whose bottom is a rubber sheet. You pull the sheet down. What happens?",
              answer: "The balloons fill with air",
              wrong: [
                ["The balloons shrink", "They shrink when you let the sheet go up again."],
                [
                  "Nothing happens",
                  "Pulling the sheet makes more room, and the pressure in the bottle falls.",
                ],
                [
                  "The bottle gets smaller",
                  "Pulling the sheet down makes more room inside, not less.",
                ],
              ],
              why: "The sheet plays the diaphragm. More room means lower pressure, and air flows into the balloons.",
              hint: "Does the room in the bottle get bigger or smaller?",
            },
            {
              ask: "Breathing and respiration are not the same. What is respiration?",
              answer: "getting energy from glucose",
              wrong: [
                [
                  "moving air in and out of the lungs",
                  "That is breathing. It only brings the oxygen.",
                ],
                [
                  "passing oxygen into the blood",
                  "That is gas exchange. The oxygen is used later, in the cells.",
                ],
                ["holding your breath", "Respiration goes on in your cells even then."],
              ],
              why: "Respiration happens in every living cell, all the time.",
              hint: "One is done by the chest, the other by every cell.",
            },
            {
              ask: "In asthma, the muscles round the small airways tighten. Why is it hard to breathe?",
              answer: "Less air gets through",
              wrong: [
                ["The lungs are full of water", "The airways are narrow, not flooded."],
                ["The diaphragm has stopped", "It works harder than usual."],
                [
                  "There is no oxygen in the air",
                  "The air is the same. It just cannot get in easily.",
                ],
              ],
              why: "An inhaler relaxes these muscles, so the tubes widen again.",
              hint: "Think of drinking through a very thin straw.",
            },
          ]),
          writeAbout(breathIdea, [
            {
              ask: "Explain how the alveoli are suited to gas exchange.",
              model:
                "There are millions of alveoli, which gives a large surface area. Their walls are only one cell thick, so oxygen has a short way into the blood.",
              minWords: 15,
              maxWords: 90,
              hint: "How many are there, how thick are their walls, and what lies next to them?",
              criteria: [
                pointsFrom(
                  "features",
                  "Two things about their build",
                  "Name two things about the alveoli: how many, how thick, what lies round them?",
                  2,
                  [
                    [
                      "?layer/tiny",
                      "large/great/high/lots/more/increase/wide/much/good surface/area/space",
                      "surface/area large/high/great/lots",
                      "millions/thousands/hundreds",
                      "many/so_many/number_of + alveoli/them/sac/bubble",
                      "there_are/have millions/loads_of_them/so_many_of",
                      "?surface/millions/many",
                    ],
                    [
                      "thin/one_cell/single_cell wall/membrane/cell/lining/skin/thick/so/they/surface/barrier/layer/for",
                      "wall/membrane/lining/they/skin/alveoli thin/one_cell/single_cell",
                      "~not/isnt/arent thick",
                      "?thin/one_cell",
                    ],
                    [
                      "capillary near/surround/round/around/cover/next/lots/wrap/network/good/blood/right/on/with/and/by/outside",
                      "surround/near/cover/wrap/next/lots/network/good/rich/round/around/touch/beside/past/right blood/capillary",
                      "blood supply/vessel/flow/around/near/next/all/right",
                      "?capillary/blood/vessels",
                    ],
                    [
                      "moist/damp/wet lining/surface/wall/inside/so/dissolve/gas/and/they/oxygen/help/layer/to/which",
                      "wall/surface/lining/they/inside/are/is/keep moist/damp/wet",
                    ],
                    ["steep/concentration gradient", "elastic/stretchy/stretch"],
                  ],
                ),
                mentions(
                  "why",
                  "What that is good for",
                  "Say what gets through more easily.",
                  "?oxygen/dioxide/co2/diffuse/diffusion/gas/quick/easy/air/short/through/in/across/blood/exchange/travel/far/slip/absorb",
                ),
              ],
              wrong: [
                "thick_walls/thick_wall/thick_membrane/thick_strong_walls/strong_thick_walls",
                "walls_are_thick/they_are_thick/walls_are_very_thick",
                "small_surface/little_surface/tiny_surface/low_surface",
                "hardly_any_blood/no_blood/without_blood/few_blood/little_blood/fewer_blood",
                "dry wall/surface",
                "alveoli/they pump/squeeze/clean/filter/sweep blood/air/dust",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "heart-as-a-pump",
      label: "The heart as a pump",
      year: 10,
      emoji: "💓",
      needs: ["heart-and-blood", "breathing"],
      tier: "both",
      make: byLevel(
        [
          nameThePart(pumpIdea, heart),
          findThePart(pumpIdea, heart, ({ name }) => `Press the ${name}.`),
        ],
        [
          labelTheParts(pumpIdea, heart, 4),
          output,
          inOrder(pumpIdea, [
            {
              ask: "Blood comes back from the body. Put its way through the heart in order.",
              items: [
                "right atrium",
                "right ventricle",
                "lungs",
                "left atrium",
                "left ventricle",
                "aorta",
              ],
              count: 5,
              why: "Atrium before ventricle, and the lungs between the right side and the left side.",
            },
          ]),
        ],
        [
          output,
          facts(pumpIdea, [
            {
              ask: "Why is the wall of the left ventricle thicker than that of the right one?",
              answer: "It pumps blood to the body",
              wrong: [
                ["It holds more blood", "Both pump out the same volume at each beat."],
                [
                  "It pumps blood to the lungs",
                  "The right ventricle does that, and the lungs are close.",
                ],
                ["Its blood is thicker", "It is the same blood, only with more oxygen."],
              ],
              why: "The way round the body is long, so the blood needs more pressure.",
            },
            {
              ask: "What do the valves in the heart do?",
              answer: "They let blood flow one way only",
              wrong: [
                [
                  "They push the blood out of the chambers",
                  "The muscle pushes. Valves only open and shut.",
                ],
                ["They add oxygen", "That happens in the lungs."],
                ["They set the heart rate", "A group of cells in the right atrium does that."],
              ],
              why: "When a ventricle squeezes, the valve to its atrium snaps shut. You hear it as a heartbeat.",
              hint: "What could the blood do when the heart relaxes?",
            },
            {
              ask: "Which artery carries blood that is low in oxygen?",
              answer: "the one from the heart to the lungs",
              wrong: [
                ["the aorta", "The aorta carries fresh blood from the left ventricle."],
                [
                  "the one to the heart muscle",
                  "The coronary arteries bring oxygen to the heart itself.",
                ],
                [
                  "none: arteries always carry oxygen-rich blood",
                  "An artery leads away from the heart. That says nothing about the oxygen.",
                ],
              ],
              why: "Arteries lead away from the heart. The pulmonary artery takes used blood to the lungs.",
              hint: "Where does the heart send blood that needs oxygen?",
            },
            {
              ask: "Fat builds up in a coronary artery. What can happen to the heart?",
              answer: "Its muscle gets too little oxygen",
              wrong: [
                ["It fills with fat", "The fat sits in the artery wall, not in the chambers."],
                ["It pumps more blood than it did before", "A muscle without oxygen gets weaker."],
                ["The blood flows backwards", "Valves prevent that."],
              ],
              why: "The coronary arteries feed the heart muscle. If one is blocked, that is a heart attack.",
              hint: "What does a muscle need to work?",
            },
          ]),
          writeAbout(pumpIdea, [
            {
              ask: "Compare the structure of arteries and veins, and explain the differences.",
              model:
                "Arteries have thick, elastic walls, because the blood in them is under high pressure. Veins have thinner walls and a wider space inside, and they have valves, because the pressure is low and blood could flow backwards.",
              minWords: 25,
              maxWords: 120,
              hint: "Think of the pressure in each. What must a vessel have to stand it, or to make up for the lack of it?",
              criteria: [
                mentions("walls", "Thick and thin walls", "Compare the walls.", [
                  "artery & thick_wall/strong/elastic/muscular/stretchy/tough",
                  "vein & thin/weak/floppy",
                  "artery/wall thick/strong/elastic/muscular/stretchy/tough/muscle",
                  "vein/wall thin/weak",
                  "thick/strong/elastic/muscular/stretchy/tough/muscle wall/artery/layer/than",
                  "thin wall/vein",
                  "?thick/thin/muscular/strong/elastic/stretchy/tough/muscle/floppy/narrow/wide/lumen",
                ]),
                mentions("valves", "Veins have valves", "Say what only veins have.", [
                  "vein valve",
                  "valve vein/stop/prevent/back/backward",
                  "?valve/flap/gate/door/back/backwards/one_way/backflow/wrong_way/slide/sink/return",
                ]),
                mentions(
                  "pressure",
                  "The pressure explains it",
                  "Say what makes the difference: how does the blood push?",
                  [
                    "artery/blood/heart/high/strong/great/big pressure/force",
                    "pressure high/low/less/more/in/from/of/strong/weak",
                    "low/less/little/slow pressure/force/push",
                    "take/stand/cope/get battering/pounding/beating/beat/thump/shove",
                    "easy/easier/quiet/gentle life/ride/flow/job",
                    "?pressure/hard/force/blast/push/pump/slow/fast/thump/trickle/burst/stretch/straight_from/strong/crawl/shoot/speed/weak/gravity/squeeze",
                  ],
                ),
              ],
              wrong: [
                "vein has/have/are/is/walls/with thick/strong/muscular/elastic",
                "vein thick",
                "artery has/have/are/is/walls/with thin/valves/weak",
                "artery thin/valve",
                "vein high/more pressure",
                "artery low/less pressure",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
