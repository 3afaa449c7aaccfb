import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Topic } from "../../types.ts";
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
import { typedNumber } from "../makers/formulas.ts";
import { changeOneThing } from "../makers/rules.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Infection and immunity ---- */

const germs: Kind[] = [
  {
    name: "virus",
    tells: "Viruses live inside cells, and antibiotics do nothing to them.",
    members: {
      measles: "Measles is caused by a virus that spreads through the air.",
      flu: "Flu is caused by a virus that changes every year.",
      "a common cold": "Colds are caused by many kinds of virus. Antibiotics do not help.",
      AIDS: "AIDS is caused by HIV, a virus that attacks the immune system.",
    },
  },
  {
    name: "bacterium",
    tells: "Bacteria are living cells, and antibiotics can kill them.",
    members: {
      "food poisoning by salmonella":
        "Salmonella are bacteria in food that was not cooked through.",
      gonorrhoea: "Gonorrhoea is caused by a bacterium and spreads through sex.",
      cholera: "Cholera is caused by a bacterium in dirty water.",
      tuberculosis: "Tuberculosis is caused by a bacterium that attacks the lungs.",
    },
  },
  {
    name: "fungus",
    tells: "Fungi grow as threads and spread by spores.",
    members: {
      "athlete's foot": "Athlete's foot is a fungus that likes warm, damp skin.",
      ringworm: "Ringworm is no worm: it is a fungus that grows in the skin.",
      "rose black spot": "Rose black spot is a fungus on the leaves of roses.",
    },
  },
  {
    name: "protist",
    tells: "Protists are single cells with a nucleus, and some are carried by insects.",
    members: {
      "sleeping sickness": "Sleeping sickness is caused by a protist that tsetse flies carry.",
      malaria: "Malaria is caused by a protist that mosquitoes carry.",
    },
  },
];

const germIdea: Idea = {
  hint: "Which of these illnesses can antibiotics treat?",
  rule: "Antibiotics kill bacteria. They do nothing to viruses.",
  ruleId: "antibiotics-kill-bacteria",
  concept:
    "Antibiotics attack parts that only bacteria have, such as their cell walls. Viruses have none.",
  visual: {
    kind: "venn",
    params: {
      a: "made of cells",
      b: "causes disease",
      onlyA: 0,
      both: 3,
      onlyB: 1,
      title: "Four kinds of pathogen",
    },
    caption: "Bacteria, fungi and protists are cells. Viruses are not.",
  },
};

const immuneIdea: Idea = {
  hint: "White blood cells remember what they have met before.",
  rule: "After an infection or a vaccination, memory cells make antibodies faster and in larger numbers.",
  ruleId: "memory-cells-are-faster",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["vaccine", "antibodies", "memory cells", "quick answer"],
      title: "What a vaccine sets off",
    },
  },
  concept:
    "An antibody fits one antigen only. The first time, the body has to find the right one; after that it keeps the cells that make it.",
  exam: {
    archetype: "Explain how a vaccine protects somebody.",
    trap: "A vaccine does not contain antibodies. It makes the body produce them.",
    check: "Do the words antigen, antibody and memory cell each do their own job in your answer?",
    marks: 3,
    commandWord: "Explain",
    earns: [
      "dead or inactive pathogen",
      "white blood cells make antibodies",
      "memory cells act faster next time",
    ],
  },
};

const antibodyGraph = limited(3, (random) => {
  const first = randInt(8, 14, random);
  const times = randInt(4, 7, random);
  const levels = [
    0,
    2,
    first,
    Math.round(first / 2),
    2,
    first * times - 10,
    first * times,
    first * (times - 1),
  ];
  const own = {
    hint: "There are two humps. Which one is higher, and which one rises faster?",
    diagram: {
      kind: "line",
      caption: "Antibodies in the blood, week by week (units)",
      data: levels.map((y, x) => ({ x, xLabel: String(x), y })),
    },
    passage: {
      title: "Meeting the same virus twice",
      text: "A person meets a virus at the start of week 0 and again at the start of week 4.",
    },
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: levels.map((_, i) => i),
        ys: levels,
        xLabel: "weeks",
        yLabel: "antibodies",
        markX: 6,
        markY: first * times,
      },
    },
  };
  const forms = [
    () =>
      numberChoice(
        "How many times as high is the second peak as the first?",
        times,
        [
          [first * times - first, "You took away. “How many times” asks you to divide."],
          [first * times, "That is the height of the second peak itself."],
          [1, "The two humps are not equally high."],
        ],
        random,
        explained(
          immuneIdea,
          [
            {
              say: "Divide the second peak by the first.",
              expr: `${first * times} ÷ ${first}`,
              value: times,
            },
          ],
          {
            ...own,
            hint: `The first peak is ${first} units, the second is ${first * times}.`,
          },
        ),
      ),
    () =>
      choice(
        "Why is the person unlikely to fall ill in week 4?",
        "Antibodies now come much faster",
        [
          ["The virus has grown weaker", "It is the same virus. The body has changed."],
          [
            "The antibodies of week 2 are all still there",
            "The line shows that most of them had gone by week 4.",
          ],
          [
            "The white blood cells have eaten all viruses in the world",
            "They can only deal with what is in this body.",
          ],
        ],
        random,
        explained(
          immuneIdea,
          ["Memory cells were left over from the first infection, and they start at once."],
          own,
        ),
      ),
  ];
  return pick(forms, random)();
});

/** Bacteria that double: 1, 2, 4, 8. */
const doubling: Form = (random) => {
  const minutes = pick([20, 30], random);
  const hours = minutes === 20 ? pick([1, 2], random) : pick([1, 2, 3], random);
  const times = (hours * 60) / minutes;
  const start = pick([2, 5, 10, 100], random);
  const answer = start * 2 ** times;
  return typedNumber(
    `Some bacteria divide every ${minutes} minutes. There are ${start} of them on a warm sandwich. How many are there after ${hours} ${hours === 1 ? "hour" : "hours"}?`,
    answer,
    "bacteria",
    {
      ...explained(
        withRule(immuneIdea, {
          rule: "At each division the number of bacteria doubles.",
          ruleId: "bacteria-double",
          concept: "One cell becomes two, and both of them divide again.",
        }),
        [
          { say: `Count the divisions.`, expr: `${hours * 60} ÷ ${minutes}`, value: times },
          {
            say: `Double ${start} that many times.`,
            expr: `${start}${" × 2".repeat(times)}`,
            value: answer,
          },
        ],
        {
          hint: `How many times do they divide? Double the number each time.`,
          visual: {
            kind: "graph",
            params: {
              kind: "bar",
              xs: [0, 1, 2, 3, 4],
              ys: [1, 2, 4, 8, 16],
              categories: ["0", "1", "2", "3", "4"],
              xLabel: "divisions",
              yLabel: "bacteria",
            },
          },
        },
      ),
      feedback: {
        [start * 2 * times]:
          "You multiplied by 2 once for each division and added them up. Double the new number every time.",
        [start * 2]: "That is after the first division only.",
      },
    },
  );
};

/* ---- Nerves and hormones ---- */

const controlIdea: Idea = {
  hint: "Nerves act fast and for a short time. Hormones travel in the blood: slower, but for longer.",
  rule: "The body measures, compares and corrects: it keeps its inside steady.",
  ruleId: "the-body-keeps-itself-steady",
  concept:
    "Enzymes and cells work only within narrow limits, so every change sets off something that undoes it.",
  visual: {
    kind: "cycle",
    params: {
      stages: ["blood sugar rises", "insulin released", "cells take in sugar", "blood sugar falls"],
      title: "Insulin at work",
    },
  },
};

const hormones: Pairs = {
  pairs: {
    insulin: "lowering the blood sugar",
    glucagon: "raising the blood sugar",
    adrenaline: "getting the body ready to fight or run",
    ADH: "saving water in the kidneys",
    thyroxine: "setting the speed of the metabolism",
    oestrogen: "building up the lining of the womb",
  },
  says: (hormone, job) => `The job of ${hormone} is ${job}.`,
};

const messengers: Kind[] = [
  {
    name: "nerves",
    tells: "Nerves send electrical signals: fast, and over quickly.",
    members: {
      "pulling your hand off a hot pan":
        "A reflex takes a fraction of a second. Only nerves are that fast.",
      "blinking when dust flies at your eye":
        "Blinking is a reflex, and reflexes run along nerves.",
      "catching a ball": "Eyes, brain and muscles talk to each other through nerves.",
    },
  },
  {
    name: "hormones",
    tells: "Hormones travel in the blood: slower, and for longer.",
    members: {
      "growing taller at thirteen":
        "Growth takes years. Growth hormone and sex hormones control it.",
      "storing sugar after a meal": "Insulin in the blood tells the liver to store sugar.",
      "releasing an egg once a month": "The menstrual cycle is controlled by four hormones.",
    },
  },
];

const reaction: Form = (random) => {
  const times = Array.from({ length: 3 }, () => randInt(18, 27, random));
  const rest = (3 - (times.reduce((sum, time) => sum + time, 0) % 3)) % 3;
  times[2] = (times[2] as number) + rest;
  const sum = times.reduce((total, time) => total + time, 0);
  const mean = sum / 3;
  const shown = times.map((time) => (time / 100).toFixed(2));
  return typedNumber(
    `Kit catches a falling ruler three times. His reaction times are ${shown.join(" s, ")} s. What is the mean, in seconds?`,
    mean / 100,
    "s",
    {
      ...explained(
        controlIdea,
        [
          { say: "Add the times.", expr: shown.join(" + "), value: Number((sum / 100).toFixed(2)) },
          {
            say: "Divide by how many there are.",
            expr: `${(sum / 100).toFixed(2)} ÷ 3`,
            value: mean / 100,
            why: "One catch can be lucky or unlucky. The mean evens that out.",
          },
        ],
        {
          hint: "The mean shares the total out equally.",
          visual: {
            kind: "graph",
            params: {
              kind: "bar",
              xs: [1, 2, 3],
              ys: times.map((time) => time / 100),
              categories: ["1st", "2nd", "3rd"],
              yLabel: "seconds",
            },
          },
        },
      ),
      feedback: { [String(sum / 100)]: "That is the total. Divide it by the number of catches." },
    },
  );
};

export const defenceAndControlTopic: Topic = {
  id: "defence-and-control",
  title: "Defence and control",
  year: 10,
  emoji: "🛡️",
  intro:
    "At this moment your body fights off germs and keeps its temperature and its sugar steady, all without asking you.",
  skills: [
    {
      id: "fighting-disease",
      label: "How the body fights disease",
      year: 10,
      emoji: "💉",
      needs: ["animal-and-plant-cells", "staying-healthy"],
      tier: "both",
      make: byLevel(
        [
          whichKind(germIdea, germs, (illness) => `What kind of pathogen causes ${illness}?`),
          sortThem(germIdea, germs.slice(0, 3), {
            ask: "What kind of pathogen causes each of these?",
            count: 4,
          }),
        ],
        [
          doubling,
          antibodyGraph,
          fillGaps(immuneIdea, [
            {
              text: "A vaccine holds dead or inactive [pathogens]. White blood cells answer with [antibodies], and [memory cells] stay in the blood.",
              extra: ["antibiotics", "red blood cells", "hormones"],
              why: "The body learns from the harmless pathogen and keeps the cells that know it.",
            },
            {
              text: "Bacteria can be killed with [antibiotics], but [viruses] cannot. If the medicine is used too often, bacteria become [resistant].",
              extra: ["antibodies", "vaccines", "immune"],
              why: "Antibiotics are medicines. Antibodies are made by your own white blood cells.",
            },
          ]),
        ],
        [
          antibodyGraph,
          facts(immuneIdea, [
            {
              ask: "Most children in a town are vaccinated against measles. Why does that also protect a baby who is too young for the vaccine?",
              answer: "The virus hardly ever gets to the baby",
              wrong: [
                [
                  "The baby gets the vaccine through the air",
                  "A vaccine does not spread from person to person.",
                ],
                [
                  "The other children give the baby antibodies",
                  "Antibodies stay in the body that makes them, apart from those passed on in the womb and in milk.",
                ],
                ["Babies cannot catch measles", "They can, and it is dangerous for them."],
              ],
              why: "This is herd immunity: a chain of infection breaks where it meets immune people.",
              hint: "How would the virus get to the baby?",
            },
            {
              ask: "A patient feels better after two days and stops taking her antibiotics. What is the risk?",
              answer: "The hardiest bacteria survive",
              wrong: [
                [
                  "She becomes immune to the medicine",
                  "It is the bacteria that can become resistant, not the patient.",
                ],
                ["The virus comes back", "Antibiotics are for bacteria."],
                [
                  "There is none, because she feels well",
                  "Feeling well means fewer bacteria, not none.",
                ],
              ],
              why: "The last survivors are those that stood the medicine best, and they pass that on.",
              hint: "Which bacteria are still alive after two days?",
            },
          ]),
          facts(
            { ...changeOneThing, hint: "What is the same for all patients, and what is not?" },
            [
              {
                ask: "In a drug trial, half of the patients get a tablet without the drug, and nobody knows who. Why?",
                answer: "To see what the drug itself does",
                wrong: [
                  [
                    "To save money",
                    "The tablets without the drug cost work too. They are there for comparison.",
                  ],
                  ["To make half of the patients wait", "They are compared at the same time."],
                  ["To find the right dose", "Doses are tested by giving different amounts."],
                ],
                why: "People often feel better because they expect to. A double-blind trial takes that out.",
                hint: "What else, apart from the drug, can make people feel better?",
              },
            ],
          ),
          doubling,
          trueOrFalse(immuneIdea, [
            [
              "Antibiotics help against a cold.",
              false,
              "Colds are caused by viruses, and antibiotics act only on bacteria.",
              "What causes a cold: bacteria or viruses?",
            ],
            [
              "Skin, mucus and stomach acid keep germs out.",
              true,
              "They are the first line of defence, before any white blood cell is needed.",
              "What does a germ meet first on its way into the body?",
            ],
            [
              "Once you have had flu, you can never have it again.",
              false,
              "The flu virus changes, so last year's antibodies may not fit.",
              "Why is there a new flu jab every year?",
            ],
            [
              "Some white blood cells swallow pathogens whole.",
              true,
              "This is called phagocytosis.",
              "How could one cell get rid of another?",
            ],
            [
              "Antibodies that fit measles also work against tetanus.",
              false,
              "An antibody fits only one antigen.",
              "An antibody fits its pathogen as a key fits its lock.",
            ],
          ]),
          writeAbout(immuneIdea, [
            {
              ask: "Explain how a vaccine protects a person from a disease.",
              model:
                "The vaccine contains dead or weakened pathogens. The white blood cells make antibodies against them. Memory cells stay in the blood, so when the real pathogen comes, antibodies are made quickly and the person does not fall ill.",
              minWords: 25,
              maxWords: 120,
              criteria: [
                mentions("what", "Dead or weak germs", "Say what is in the vaccine.", [
                  "dead/inactive/weak/harmless/inactivated/safe/killed/weakened/mild/small_amount/tiny_amount/little_bit/bit_of/part_of/piece_of/dose/copy/form_of/version_of/fake germ/disease/illness/it/bug/one/flu/covid/antigen",
                  "germ/disease/illness/antigen/bug dead/killed/inactive/weakened/weak/harmless/inactivated/tiny/mild",
                  "?dead/weak/harmless/inactive/bit/part/piece/small/weakened/mild/germ/antigen/look_like/without_making/version/copy/safe/fake/form/dummy/sample/inject/wanted_poster/training/practice",
                ]),
                mentions(
                  "antibodies",
                  "White blood cells make antibodies",
                  "Say what the white blood cells make.",
                  [
                    "antibody + make/body/cell/fight/against/immune/white/system/blood/develop/ready/kill/release/get/build/attack/learn/right/form/so/more",
                    "white/immune/blood/defence/body/system fight/attack/kill/make/learn/react/respond/practise/train/destroy germ/disease/antibody/it/to/against/them/how/illness",
                    "?antibody/white/fight/army/defence/soldier/immune/system/weapon",
                  ],
                ),
                mentions("memory", "The body remembers", "Say why you do not fall ill later.", [
                  "?after/later",
                  "body/cell/system/immune/you/blood/memory remember/recognise/know/learn/ready/prepared/practise/train how/it/them/what/germ/to/real/for/disease/which",
                  "memory cell",
                  "fast/straight_away/immediately/ready/next_time/again fight/react/kill/respond/antibody/attack/beat",
                  "fight/react/kill/respond/attack/beat/destroy fast/straight_away/immediately/next_time/again/easily",
                  "?memory/remember/recognise/learn/ready/know/next/again/prepared/quick/immune/later/real/practise/straight",
                ]),
              ],
              wrong: [
                "antibiotics/painkiller",
                "~not/dont/doesnt/cannot/cant make/need antibody",
                "vaccine_kills/vaccine_destroys/vaccine_attacks/vaccine_cures/vaccine_cleans/vaccine_makes_the_white/it_kills_the/it_kills_all",
                "already making_you_ill/in_you",
                "no_memory/body_forgets/cells_forget",
                "vaccine makes cells weak",
                "strong_living/full_of_living/living_germs_in/real_germs_into",
                "vaccine/injection full_of/contains/gives/has/adds antibodies/vitamins/energy",
                "wall/shield/hole round/around/in/block",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "nerves-and-hormones",
      label: "Nerves and hormones",
      year: 11,
      emoji: "⚡",
      needs: ["heart-and-blood"],
      tier: "both",
      make: byLevel(
        [
          sortThem(controlIdea, messengers, {
            ask: "What controls each of these: nerves or hormones?",
            count: 4,
          }),
          whichName(
            hinted(
              controlIdea,
              "Think of when the body would need that: after a meal, in a fright, on a hot day.",
            ),
            hormones,
            (job) => `Which hormone has this job: ${job}?`,
          ),
        ],
        [
          matchThem(
            hinted(
              controlIdea,
              "Think of when the body would need each: after a meal, in a fright, on a hot day.",
            ),
            hormones,
            { ask: "Match each hormone with its job.", count: 4 },
          ),
          inOrder(
            hinted(controlIdea, "Start where the body notices something, and end where it moves."),
            [
              {
                ask: "You touch a hot pan. Put the parts of the reflex arc in order.",
                items: [
                  "receptor in the skin",
                  "sensory neurone",
                  "relay neurone",
                  "motor neurone",
                  "arm muscle",
                ],
                leftLabel: "first",
                rightLabel: "last",
                why: "The signal runs in through the sensory neurone and out through the motor neurone. It does not wait for the brain.",
              },
            ],
          ),
          reaction,
        ],
        [
          facts(controlIdea, [
            {
              ask: "In type 1 diabetes the pancreas makes hardly any insulin. What happens after a sweet meal?",
              answer: "The blood sugar rises and stays high",
              wrong: [
                [
                  "The blood sugar falls too low",
                  "That happens with too much insulin, not with too little.",
                ],
                [
                  "Nothing, because sugar is stored anyway",
                  "Without insulin, the cells and the liver do not take the sugar in.",
                ],
                ["The sugar stays in the stomach", "It is digested and enters the blood as usual."],
              ],
              why: "Insulin is the signal to take sugar out of the blood. Without it, the sugar stays there.",
              hint: "What is insulin for?",
            },
            {
              ask: "Why are reflexes faster than actions that you think about?",
              answer: "The signal takes a shorter way",
              wrong: [
                ["The nerves of reflexes are warmer", "They are as warm as the rest of the body."],
                ["The brain thinks harder", "The brain is told only afterwards."],
                [
                  "Hormones carry the signal",
                  "Hormones travel with the blood, and that takes seconds.",
                ],
              ],
              why: "Only three neurones are needed, and nothing has to be decided.",
              hint: "Does the signal have to wait for the brain?",
            },
            {
              ask: "It is hot and you sweat. How does sweat cool you?",
              answer: "It takes heat with it when it evaporates",
              wrong: [
                [
                  "It is colder than the skin",
                  "Sweat is as warm as you are. It cools when it evaporates.",
                ],
                ["It keeps the sunlight out", "A thin layer of water lets light through."],
                ["It carries hot blood out of the body", "No blood leaves with the sweat."],
              ],
              why: "To turn into vapour, water needs energy, and it takes it from your skin.",
              hint: "How does wet skin feel in the wind?",
            },
            {
              ask: "After a long run without drinking, your urine is dark and there is little of it. Which hormone is high?",
              answer: "ADH",
              wrong: [
                ["insulin", "Insulin controls sugar, not water."],
                ["oestrogen", "Oestrogen belongs to the menstrual cycle."],
                ["glucagon", "Glucagon raises the blood sugar."],
              ],
              why: "ADH tells the kidneys to take more water back into the blood.",
              hint: "Which hormone deals with water?",
            },
          ]),
          matchThem(
            hinted(controlIdea, "Is it too much or too little? What would undo it?"),
            {
              pairs: {
                "blood sugar too high": "insulin is released",
                "blood sugar too low": "glucagon is released",
                "body too hot": "you sweat",
                "body too cold": "you shiver",
                "too little water in the blood": "the kidneys save water",
              },
              says: (problem, answer) => `${capitalise(problem)}: ${answer}.`,
            },
            { ask: "Match each change with the answer of the body.", count: 4 },
          ),
          trueOrFalse(controlIdea, [
            [
              "Glucagon and insulin do opposite jobs.",
              true,
              "Insulin lowers the blood sugar and glucagon raises it.",
              "What does each of them do to the sugar in the blood?",
            ],
            [
              "When you are cold, the blood vessels in your skin get wider.",
              false,
              "They get narrower, so that less heat is lost through the skin.",
              "What does your skin look like when you are cold?",
            ],
            [
              "A synapse is a gap between two neurones.",
              true,
              "Chemicals carry the signal across it.",
              "How does a signal get from one neurone to the next?",
            ],
            ["Hormones are carried along nerves.", false, "They travel in the blood."],
          ]),
          writeAbout(controlIdea, [
            {
              ask: "Explain how the body brings its blood sugar back down after a meal.",
              model:
                "The pancreas notices that the blood sugar is high and releases insulin. The insulin makes the cells take in glucose, and the liver stores it as glycogen, so the blood sugar falls.",
              minWords: 20,
              maxWords: 100,
              hint: "Who notices it? What is released? Where does the sugar go?",
              criteria: [
                mentions("pancreas", "The pancreas notices", "Name the organ that notices it.", [
                  "pancreas notice/detect/release/sense/produce/secrete/insulin/react/respond/monitor/hormone",
                  "pancreas make/send/give/put/let insulin/hormone/it",
                  "insulin from/by/made pancreas",
                  "?pancreas/notice/detect/hormone/gland/too_high/too_much",
                ]),
                mentions("insulin", "Insulin is released", "Name the hormone.", [
                  "insulin release/tell/help/let/make/lower/bring/reduce/allow/cause/send/secrete/come/open cell/liver/sugar/glucose/blood/body/muscle/out/from/it/level",
                  "release/secrete insulin",
                  "release/make/send/give/secrete/let/put/more/use/with/by insulin",
                  "?insulin/hormone/signal/messenger",
                ]),
                mentions("stored", "Sugar is stored", "Say where the sugar goes.", [
                  "liver/cell/muscle take/absorb/store/keep/turn/change/convert/save sugar/glucose/it/glycogen/in",
                  "sugar/glucose store/turn/change/convert/into/take/to/put/save/move/go/leave/absorb liver/glycogen/cell/muscle/out_of/away/later",
                  "store it/as/glucose/sugar/in glycogen/liver/muscle/cell/later",
                  "store/convert/turn/change glucose/sugar/it/as/into/in glycogen/liver/muscle/cell",
                  "?liver/glycogen/muscle/store/cell/absorb/take/save/pack/hoard/away/later/out_of/leave/fall/down/lower",
                ]),
              ],
              wrong: [
                "insulin is_a_sugar/add/contain/raise/increase sugar/glucose",
                "insulin make/give more sugar/glucose",
                "insulin_turns/insulin_becomes/insulin_changes into sugar/glucose",
                "insulin eat/dissolve/digest/enzyme",
                "stomach/kidney/heart/brain/lungs/liver release/make/send/notice/detect insulin",
                "from_the_stomach/from_the_liver",
                "kidneys",
                "adrenaline/adrenalin",
                "brain tell/tells/stop",
                "when you sleep",
                "liver release/make/let glucose/sugar",
                "glycogen into/to/become glucose/sugar",
                "pancreas store/absorb/eat/filter/clean/keep sugar/glucose",
                "pancreas make/release glucagon",
                "pancreas_turns",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
