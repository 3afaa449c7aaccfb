import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, typed } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { atom } from "../drawings/atom.ts";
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
  matchThem,
  type Pairs,
  some,
  sortThem,
  trueOrFalse,
  whichKind,
  whichName,
  withRule,
} from "../makers/forms.ts";
import { typedNumber } from "../makers/formulas.ts";
import { findThePart, nameThePart } from "../makers/pictures.ts";
import { mentions, writeAbout } from "../makers/written.ts";
import { atomsIn, SUBSTANCES } from "./substances.ts";

/* ---- Acids and alkalis ---- */

const phKinds: Kind[] = [
  {
    name: "acid",
    tells: "Acids have a pH below 7 and turn universal indicator red, orange or yellow.",
    members: {
      "lemon juice": "Lemon juice is sour, with a pH of about 2.",
      vinegar: "Vinegar is sour, with a pH of about 3.",
      cola: "Cola has a pH of about 3, though the sugar hides the sourness.",
      "stomach juice": "Stomach juice holds hydrochloric acid, with a pH of about 1.",
    },
  },
  {
    name: "neutral",
    tells: "Neutral substances have a pH of 7 and turn universal indicator green.",
    members: {
      "pure water": "Pure water has a pH of exactly 7.",
      "salt water": "Dissolved table salt does not change the pH: it stays at 7.",
      "sugar water": "Dissolved sugar does not change the pH: it stays at 7.",
    },
  },
  {
    name: "alkali",
    tells: "Alkalis have a pH above 7 and turn universal indicator blue or purple.",
    members: {
      "soapy water": "Soapy water feels slippery and has a pH of about 9.",
      "oven cleaner": "Oven cleaner is a strong alkali, with a pH of about 13.",
      "toothpaste in water": "Toothpaste is a weak alkali, so it neutralises acid in your mouth.",
      "drain cleaner": "Drain cleaner is a strong alkali, with a pH of about 14.",
    },
  },
];

const acidIdea: Idea = {
  hint: "The scale runs from 0 to 14, and 7 is in the middle.",
  rule: "Acid + alkali → salt + water.",
  ruleId: "acid-and-alkali-make-salt-and-water",
  concept:
    "What makes a liquid acid and what makes one alkaline join up to water, and the rest forms a salt.",
  visual: {
    kind: "number-line",
    params: { min: 0, max: 14, mark: 7, step: 1 },
    caption: "Below 7 acid, above 7 alkaline.",
  },
};

const phIdea = withRule(acidIdea, {
  rule: "Below pH 7 a liquid is acid, at 7 it is neutral, and above 7 it is alkaline.",
  ruleId: "ph-scale",
  concept: "The further from 7, the stronger the acid or the alkali.",
});

const phScale = [
  { name: "battery acid", ph: 0 },
  { name: "lemon juice", ph: 2 },
  { name: "black coffee", ph: 5 },
  { name: "pure water", ph: 7 },
  { name: "soapy water", ph: 9 },
  { name: "bleach", ph: 12 },
] as const;

const salts: { acid: string; gives: string }[] = [
  { acid: "hydrochloric acid", gives: "chloride" },
  { acid: "sulfuric acid", gives: "sulfate" },
  { acid: "nitric acid", gives: "nitrate" },
];
const alkalis = ["sodium", "potassium", "calcium", "lithium"] as const;

const whichSalt: Form = (random) => {
  const [right, ...others] = some(salts, 3, random) as [(typeof salts)[number], ...typeof salts];
  const metal = pick(alkalis, random);
  const another = alkalis.find((one) => one !== metal) as string;
  const answer = `${metal} ${right.gives}`;
  return choice(
    `Which salt is made from ${right.acid} and ${metal} hydroxide?`,
    answer,
    [
      ...others.map(({ acid, gives }): [string, string] => [
        `${metal} ${gives}`,
        `${capitalise(gives)}s are made from ${acid}.`,
      ]),
      [
        `${another} ${right.gives}`,
        `There is no ${another} here. The metal comes from the alkali.`,
      ],
    ],
    random,
    explained(
      acidIdea,
      [
        `The first name is the metal of the alkali: ${metal}.`,
        `${capitalise(right.acid)} always gives ${right.gives}s.`,
      ],
      {
        hint: "The first name comes from the alkali, the second from the acid.",
        visual: {
          kind: "cycle",
          params: {
            linear: true,
            stages: ["acid", "+ alkali", "salt", "+ water"],
            title: "Neutralisation",
          },
        },
      },
    ),
  );
};

const whatPh: Form = (random) => {
  // Near 3 and 11 nobody can say whether it is strong or weak.
  const ph = pick([0, 1, 5, 6, 7, 8, 9, 13, 14], random);
  const name =
    ph === 7
      ? "neutral"
      : `a ${ph <= 2 || ph >= 12 ? "strong" : "weak"} ${ph < 7 ? "acid" : "alkali"}`;
  const names = ["a strong acid", "a weak acid", "neutral", "a weak alkali", "a strong alkali"];
  const why =
    ph === 7
      ? "7 is the middle of the scale."
      : `${ph} is ${ph < 7 ? "below" : "above"} 7, and ${name.includes("strong") ? "near the end" : "not far from the middle"}.`;
  return choice(
    `A liquid has a pH of ${ph}. What is it?`,
    name,
    some(
      names.filter((one) => one !== name),
      3,
      random,
    ).map((one) => [one, why]),
    random,
    explained(phIdea, [why], {
      visual: {
        kind: "number-line",
        params: { min: 0, max: 14, mark: ph, step: 1 },
        caption: "Below 7 acid, above 7 alkaline.",
      },
    }),
  );
};

/* ---- Elements and compounds ---- */

const symbols: Pairs = {
  pairs: {
    H: "hydrogen",
    C: "carbon",
    N: "nitrogen",
    O: "oxygen",
    Na: "sodium",
    Mg: "magnesium",
    Cl: "chlorine",
    K: "potassium",
    Ca: "calcium",
    Fe: "iron",
    Cu: "copper",
    S: "sulfur",
  },
  says: (symbol, element) => `${symbol} stands for ${element}.`,
};

const symbolIdea: Idea = {
  hint: "Say the name aloud. Some symbols come from Latin, though.",
  rule: "Each element has a symbol: one capital letter, sometimes with a small one after it.",
  ruleId: "elements-have-symbols",
  concept: "The same symbols are used in every country, so chemists can read each other.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["C: carbon", "O: oxygen", "Fe: iron", "Na: sodium"],
      xs: [25, 75, 25, 75],
      ys: [78, 78, 25, 25],
      shape: "rect",
      title: "Four of about 118",
    },
  },
};

const purity: Kind[] = [
  {
    name: "element",
    tells: "An element has only one kind of atom.",
    members: {
      gold: "Gold has only gold atoms. It stands in the periodic table.",
      oxygen: "Oxygen has only oxygen atoms, joined in pairs.",
      copper: "Copper has only copper atoms. It stands in the periodic table.",
      "diamond (carbon)": "A diamond has only carbon atoms.",
    },
  },
  {
    name: "compound",
    tells: "A compound has different atoms that are chemically joined.",
    members: {
      "pure water": "Water has hydrogen and oxygen atoms joined together.",
      "carbon dioxide": "Carbon dioxide has carbon and oxygen atoms joined together.",
      "table salt": "Table salt is sodium joined with chlorine.",
      "iron sulfide": "Iron sulfide has iron and sulfur atoms joined together.",
    },
  },
  {
    name: "mixture",
    tells: "A mixture has different substances that are not joined, so it can be separated.",
    members: {
      air: "Air is nitrogen, oxygen and other gases side by side.",
      "sea water": "Sea water is water with salts in it. You can evaporate the water.",
      "iron filings and sulfur": "A magnet still pulls the iron out, so nothing is joined yet.",
      milk: "Milk is water, fat, sugar and protein side by side.",
    },
  },
];

const elementIdea: Idea = {
  hint: "One kind of atom? Different atoms joined? Or different things side by side?",
  rule: "Elements have one kind of atom. Compounds have different atoms joined together.",
  ruleId: "elements-and-compounds",
  concept:
    "When atoms join, they make a new substance with its own properties: poisonous chlorine and explosive sodium make table salt.",
  visual: {
    kind: "venn",
    params: {
      a: "one substance",
      b: "different atoms",
      onlyA: 4,
      both: 4,
      onlyB: 4,
      title: "Elements, compounds, mixtures",
    },
    caption: "Left: elements. Middle: compounds. Right: mixtures.",
  },
};

/** Formulas in which each symbol comes once. */
const simple = Object.entries(SUBSTANCES).filter(([, formula]) => !/OH/.test(formula));

const countIdea: Idea = {
  hint: "A small number says how many atoms of the symbol before it. No number means one.",
  rule: "The small number in a formula counts the atoms of the symbol before it.",
  ruleId: "small-numbers-count-atoms",
  concept:
    "A molecule of a compound always has the same atoms in the same numbers. Another number makes another substance.",
  visual: {
    kind: "pictogram",
    params: { categories: ["hydrogen", "oxygen"], counts: [2, 1], unit: "atoms", title: "H₂O" },
  },
  exam: {
    archetype: "Count the atoms in a formula.",
    trap: "The small number belongs only to the symbol just before it.",
    check: "No number behind a symbol means one atom.",
    marks: 1,
    commandWord: "Give",
  },
};

const countAtoms: Form = (random) => {
  const [name, formula] = pick(simple, random);
  const parts = atomsIn(formula);
  const total = parts.reduce((sum, [, count]) => sum + count, 0);
  const perElement = random() < 0.4;
  const [symbol, count] = pick(parts, random);
  const element = symbols.pairs[symbol] as string;
  return typedNumber(
    perElement
      ? `The formula of ${name} is ${formula}. How many ${element} atoms does it have?`
      : `The formula of ${name} is ${formula}. How many atoms is that in all?`,
    perElement ? count : total,
    "",
    {
      ...explained(countIdea, [
        ...parts.map(([one, atoms]) => `${symbols.pairs[one]}: ${atoms}`),
        ...(perElement
          ? []
          : [
              {
                say: "Add them up.",
                expr: parts.map(([, atoms]) => atoms).join(" + "),
                value: total,
              },
            ]),
      ]),
      feedback: perElement
        ? { [total]: `That is all atoms together. Count only ${element}.` }
        : {
            [parts.length]: "That is the number of elements. Count every atom.",
            [total - 1]:
              "Have you counted the symbols without a number? They stand for one atom each.",
          },
    },
  );
};

const writeSymbol: Form = (random) => {
  const [symbol, element] = pick(Object.entries(symbols.pairs), random);
  const start = capitalise(element.slice(0, 2));
  return typed(`What is the chemical symbol for ${element}?`, symbol, {
    ...explained(
      symbolIdea,
      [
        {
          say: `Some symbols come from old names, such as Fe from the Latin ferrum.`,
          expr: element,
          value: symbol,
        },
      ],
      {
        hint: `It has ${symbol.length === 1 ? "one letter" : "two letters"}.`,
      },
    ),
    ...(start === symbol
      ? {}
      : { feedback: { [start]: "Not every symbol is the first two letters of the name." } }),
  });
};

/* ---- Inside the atom ---- */

/** The first twenty elements with the mass number of their commonest atom. */
const elements = [
  ["hydrogen", 1],
  ["helium", 4],
  ["lithium", 7],
  ["beryllium", 9],
  ["boron", 11],
  ["carbon", 12],
  ["nitrogen", 14],
  ["oxygen", 16],
  ["fluorine", 19],
  ["neon", 20],
  ["sodium", 23],
  ["magnesium", 24],
  ["aluminium", 27],
  ["silicon", 28],
  ["phosphorus", 31],
  ["sulfur", 32],
  ["chlorine", 35],
  ["argon", 40],
  ["potassium", 39],
  ["calcium", 40],
] as const;

const atomIdea: Idea = {
  hint: "The smaller number counts the protons. The larger one counts protons and neutrons together.",
  rule: "Atomic number = protons. Mass number = protons + neutrons.",
  ruleId: "atomic-number-and-mass-number",
  concept:
    "Electrons weigh almost nothing, so only the nucleus counts for the mass. A neutral atom has as many electrons as protons.",
  visual: {
    kind: "part-whole",
    params: { whole: 23, parts: [11, 12], labels: ["protons", "neutrons"] },
    caption: "The nucleus of sodium.",
  },
  exam: {
    archetype:
      "Give the numbers of protons, neutrons and electrons from the two numbers of an atom.",
    trap: "The mass number is not the number of neutrons.",
    check: "Do protons and neutrons add up to the mass number?",
    marks: 3,
    commandWord: "Give",
  },
};

const countParticles: Form = (random) => {
  const i = randInt(2, 19, random);
  const [name, mass] = elements[i] as (typeof elements)[number];
  const protons = i + 1;
  const neutrons = mass - protons;
  const wanted = pick(["neutrons", "neutrons", "protons", "electrons"] as const, random);
  const value = wanted === "neutrons" ? neutrons : protons;
  return typedNumber(
    `An atom of ${name} has the atomic number ${protons} and the mass number ${mass}. How many ${wanted} does it have?`,
    value,
    wanted,
    {
      ...explained(
        atomIdea,
        [
          wanted === "neutrons"
            ? {
                say: "Take the protons away from the mass number.",
                expr: `${mass} − ${protons}`,
                value: neutrons,
                why: "The mass number counts protons and neutrons.",
              }
            : `The atomic number is the number of protons${wanted === "electrons" ? ", and a neutral atom has as many electrons" : ""}: ${protons}.`,
        ],
        {
          visual: {
            kind: "part-whole",
            params: { whole: mass, parts: [protons, neutrons], labels: ["protons", "neutrons"] },
          },
        },
      ),
      feedback: {
        [mass]: "That is the mass number: protons and neutrons together.",
        [mass + protons]: "You added. The mass number already includes the protons.",
        [wanted === "neutrons" ? protons : neutrons]:
          wanted === "neutrons"
            ? "That is the number of protons."
            : "That is the number of neutrons.",
      },
    },
  );
};

const shells: Form = (random) => {
  const number = randInt(3, 20, random);
  const [name] = elements[number - 1] as (typeof elements)[number];
  const fill = (limits: number[]) => {
    let left = number;
    return limits
      .map((limit) => {
        const here = Math.min(limit, left);
        left -= here;
        return here;
      })
      .filter((count) => count > 0)
      .join(",");
  };
  const answer = fill([2, 8, 8, 8]);
  return choice(
    `An atom of ${name} has ${number} electrons. How are they arranged in shells?`,
    answer,
    (
      [
        [fill([8, 8, 8]), "The first shell has room for only 2 electrons."],
        [fill([2, 2, 8, 8]), "The second shell has room for 8."],
        [
          `2,${number - 2}`,
          "The second shell is full with 8 electrons. The rest go into the next one.",
        ],
        [answer.split(",").reverse().join(","), "Shells are written from the inside out."],
        [`${number}`, "The electrons do not all fit into one shell."],
        [fill([2, 6, 8, 8]), "The second shell has room for 8."],
      ] as [string, string][]
    ).filter(([wrong]) => wrong !== answer),
    random,
    explained(
      withRule(atomIdea, {
        rule: "Fill the shells from the inside: 2, then 8, then 8.",
        ruleId: "shells-hold-2-8-8",
        concept:
          "Electrons take the place of lowest energy, and that is the innermost one with room.",
      }),
      [`The first shell takes 2, the next ones 8 each: ${answer}.`],
      {
        hint: "Fill the inner shells first. How many fit into each?",
        visual: {
          kind: "cycle",
          params: {
            linear: true,
            stages: ["2", "8", "8", "the rest"],
            title: "Room in each shell",
          },
        },
      },
    ),
  );
};

export const atomsAndReactionsTopic: Topic = {
  id: "atoms-and-reactions",
  title: "Atoms and reactions",
  year: 8,
  emoji: "⚗️",
  intro:
    "Everything around you is built of about a hundred kinds of atom. Learn their names, what they are made of, and what happens when they meet.",
  skills: [
    {
      id: "acids-and-alkalis",
      label: "Acids and alkalis",
      year: 7,
      emoji: "🍋",
      needs: ["separating-mixtures"],
      make: byLevel(
        [
          whichKind(phIdea, phKinds, (stuff) => `Acid, neutral or alkali? ${capitalise(stuff)}`),
          sortThem(phIdea, phKinds, { ask: "Sort them by their pH.", count: 5 }),
          whatPh,
        ],
        [
          whatPh,
          inOrder(phIdea, [
            {
              ask: "Put these in order of pH, from the lowest to the highest.",
              items: phScale.map(({ name }) => name),
              count: 4,
              leftLabel: "lowest pH",
              rightLabel: "highest pH",
              why: `The pH values are: ${phScale.map(({ name, ph }) => `${name} ${ph}`).join(", ")}.`,
            },
          ]),
          whichSalt,
        ],
        [
          whichSalt,
          facts(acidIdea, [
            {
              ask: "A little acid has been spilled on a bench. What would neutralise it safely?",
              answer: "bicarbonate of soda",
              wrong: [
                ["vinegar", "Vinegar is an acid as well. It neutralises nothing here."],
                ["lemon juice", "Lemon juice is an acid as well. It neutralises nothing here."],
                [
                  "a strong drain cleaner",
                  "It is an alkali, but such a strong one that it burns the skin.",
                ],
              ],
              why: "A weak alkali neutralises the acid, and it does no harm if there is too much of it.",
              hint: "What neutralises an acid without being dangerous itself?",
            },
            {
              ask: "Alkali is dripped into acid with universal indicator in it. The colour goes from red to green and then to blue. When was it neutral?",
              answer: "when it was green",
              wrong: [
                ["when it was red", "Red means a strong acid."],
                ["when it was blue", "Blue means that there is too much alkali."],
                ["It was never neutral", "On the way from acid to alkali it passes pH 7."],
              ],
              why: "Universal indicator is green at pH 7.",
              hint: "Which colour belongs to pH 7?",
            },
            {
              ask: "Acid and magnesium make hydrogen. How can you test for this gas?",
              answer: "A lit splint makes a squeaky pop",
              wrong: [
                ["A glowing splint lights up again", "That is the test for oxygen."],
                ["Limewater turns cloudy", "That is the test for carbon dioxide."],
                ["It smells of bleach", "That would be chlorine. Hydrogen has no smell."],
              ],
              why: "Hydrogen burns very quickly with the oxygen of the air, and you hear it pop.",
              hint: "Hydrogen burns.",
            },
            {
              ask: "Farmers spread lime on acid soil. What happens to the pH?",
              answer: "It rises towards 7",
              wrong: [
                ["It falls further", "That would happen with an acid. Lime is alkaline."],
                ["It rises to 14", "Lime is a weak alkali, and only a little is used."],
                ["It does not change", "Lime neutralises some of the acid."],
              ],
              why: "Lime is alkaline and neutralises acid, so the pH goes up.",
              hint: "Lime is an alkali. Which way does an alkali move the pH?",
            },
          ]),
          writeAbout(acidIdea, [
            {
              ask: "Indigestion tablets hold a weak alkali. Explain how they help when there is too much acid in the stomach.",
              model:
                "The alkali neutralises some of the acid. This makes a salt and water, so the pH in the stomach rises and it hurts less.",
              minWords: 10,
              hint: "What happens when an alkali meets an acid?",
              criteria: [
                mentions(
                  "neutralise",
                  "The alkali neutralises the acid",
                  "Use the word for what an alkali does to an acid.",
                  [
                    "alkali/tablet/it/they/base neutralise/neutral/cancel/balance/react/attack/fight/reduce/remove/lower/weaken/counteract/kill/destroy/break/cut/dissolve/mop acid",
                    "neutralise/cancel/counteract/balance acid/it/some/stomach/out",
                    "acid react/meet/mix/neutralise/cancel/combine alkali/tablet/base/by/out/it/with",
                    "alkali opposite/react/meet/mix/cancel acid",
                    "salt + water & acid/alkali/react",
                    "ph rise/raise/go_up/higher/nearer/back_to/more_neutral",
                    "raise/increase/bring/put/move ph",
                    "neutralisation",
                    "?neutralise/neutral/opposite/balance/cancel/react/fight/acid/alkali/mop/salt/ph",
                  ],
                ),
                mentions("result", "There is less acid", "Say what that changes in the stomach.", [
                  "less/fewer/reduce/lower/decrease/lessen/weak_acid/weaker acid/acidic/acidity/strong",
                  "acid/stomach less/weaker/gone/neutral/reduce/normal",
                  "~not/isnt/wont/doesnt/no/stop as/so/too/much/longer/any acid/acidic/much/strong/burn/hurt",
                  "ph rise/raise/go_up/higher/nearer/back_to/more_neutral",
                  "raise/increase/bring/put/move ph",
                  "cancel/neutralise/reduce/fight/remove acid/stomach",
                  "make/become/turn/go more/nearer/into/to/back neutral/7/seven/normal",
                  "?stop/less/wont/doesnt/not/ease/relieve/reduce hurt/burn/strong/acid/much",
                  "?better/normal/salt/water/neutral/away/calm/even/less/stop/hurt/burn/reduce/weak/gone/ph/extra/left/spare/lower",
                ]),
              ],
              wrong: [
                "add/put/give/make more/extra/strong acid",
                "adds_acid/gives_acid/puts_acid/puts_the_acid/gives_back",
                "make/makes acid strong/stronger/worse",
                "make stomach/it more_acidic",
                "acid neutralise/cancel/kill/destroy tablet/alkali",
                "alkali/tablet is_an_acid/are_acids/turn_into_acid/becomes_acid",
                "turn/turns/change/changes into_acid/into_an_acid/into_a_strong_acid/into_a_stronger_acid",
                "ph goes_down/falls/drops",
                "lower/reduce ph",
                "tablet/alkali coat/line/cover/block/push stomach/food/acid/hole",
                "alkali is/too/so too_weak/sleep",
                "neutralise_the_food/neutralises_the_food/neutralises_food/neutralise_food",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "elements-and-compounds",
      label: "Elements, compounds and mixtures",
      year: 8,
      emoji: "🧪",
      needs: ["acids-and-alkalis"],
      make: byLevel(
        [
          whichName(symbolIdea, symbols, (element) => `What is the symbol for ${element}?`),
          matchThem(symbolIdea, symbols, {
            ask: "Match each symbol with its element.",
            count: 4,
          }),
          whichKind(
            elementIdea,
            purity,
            (stuff) => `Element, compound or mixture? ${capitalise(stuff)}`,
          ),
        ],
        [
          sortThem(elementIdea, purity, { ask: "Sort the substances.", count: 5 }),
          countAtoms,
          writeSymbol,
        ],
        [
          countAtoms,
          facts(elementIdea, [
            {
              ask: "Iron filings and sulfur are heated until they glow. Afterwards a magnet does not pull out any iron. Why?",
              answer: "A compound has formed",
              wrong: [
                [
                  "The iron has melted",
                  "It is solid again. Iron that has melted and set is still magnetic.",
                ],
                ["The iron has burned away", "The iron atoms are all still there."],
                ["The magnet has got weaker", "The magnet still picks up other iron."],
              ],
              why: "The atoms are joined now: iron sulfide has properties of its own.",
            },
            {
              ask: "Which formula shows an element?",
              answer: "O₂",
              wrong: [
                ["CO", "C and O are two elements: carbon monoxide is a compound."],
                ["H₂O", "H and O are two elements: water is a compound."],
                ["NaCl", "Na and Cl are two elements: table salt is a compound."],
              ],
              why: "O₂ has two atoms, but both are oxygen.",
              hint: "Count the capital letters.",
            },
            {
              ask: "Which formula shows a compound?",
              answer: "CO",
              wrong: [
                ["Co", "Co is one symbol: cobalt. The second letter is small."],
                ["Cl₂", "There are two atoms, but both are chlorine."],
                ["Cu", "Cu is one symbol: copper."],
              ],
              why: "Two capital letters mean two elements: carbon and oxygen.",
              hint: "Count the capital letters.",
            },
            {
              ask: "Magnesium burns with a white flame. Why does the white powder weigh more than the magnesium?",
              answer: "Oxygen from the air has joined it",
              wrong: [
                ["The flame has weight", "A flame is hot gas. It rises and is gone."],
                ["Powder is heavier than metal", "Grinding does not change the weight."],
                [
                  "The magnesium has grown new atoms",
                  "No atoms are made or destroyed in a reaction.",
                ],
              ],
              why: "Magnesium oxide holds all the magnesium and the oxygen that joined it.",
              hint: "What in the air takes part in burning?",
            },
          ]),
          sortThem(elementIdea, purity, { ask: "Sort the substances.", count: 6 }),
        ],
      ),
    },
    {
      id: "inside-the-atom",
      label: "Inside the atom",
      year: 9,
      emoji: "⚛️",
      needs: ["elements-and-compounds"],
      tier: "both",
      make: byLevel(
        [
          nameThePart(
            hinted(atomIdea, "Look at the charge and at the place: in the middle or outside?"),
            atom,
          ),
          findThePart(
            hinted(atomIdea, "Look at the charge and at the place: in the middle or outside?"),
            atom,
            ({ name }) => `Press ${name === "electron" ? "an electron" : `a ${name}`}.`,
          ),
          countParticles,
        ],
        [
          countParticles,
          shells,
          fillGaps(atomIdea, [
            {
              text: "The nucleus holds protons and [neutrons]. The [electrons] move round it in [shells].",
              extra: ["molecules", "cells"],
              why: "Protons and neutrons sit in the nucleus. Electrons are outside.",
            },
            {
              text: "A proton has a [positive] charge, an electron a [negative] one. A neutron is [neutral].",
              extra: ["magnetic", "heavy"],
              why: "Proton: plus. Electron: minus. Neutron: neutral, as its name says.",
            },
          ]),
        ],
        [
          shells,
          facts(atomIdea, [
            {
              ask: "Carbon-12 and carbon-14 are isotopes. What is different about their atoms?",
              answer: "the number of neutrons",
              wrong: [
                ["the number of protons", "Then they would be different elements."],
                ["the number of electrons", "Both have 6 electrons, like 6 protons."],
                ["the number of shells", "Both have the same electrons in the same shells."],
              ],
              why: "12 − 6 = 6 neutrons, and 14 − 6 = 8 neutrons.",
            },
            {
              ask: "A sodium atom loses one electron. What is its charge now?",
              answer: "+1",
              wrong: [
                ["−1", "An electron is negative. Without it, the protons have the upper hand."],
                ["0", "Now there are 11 protons and only 10 electrons."],
                ["+11", "There are still 10 electrons that balance 10 of the 11 protons."],
              ],
              why: "11 plus charges and 10 minus charges leave +1.",
              hint: "Count the plus charges and the minus charges.",
            },
            {
              ask: "Lithium (2,1), sodium (2,8,1) and potassium (2,8,8,1) react in a similar way. Why?",
              answer: "They have one electron in the outer shell",
              wrong: [
                ["They have the same number of shells", "They have 2, 3 and 4 shells."],
                [
                  "They have the same mass",
                  "Potassium atoms are more than five times as heavy as lithium atoms.",
                ],
                ["They have the same number of protons", "Then they would be one element."],
              ],
              why: "The outer electrons take part in reactions, and each of these has just one to give away.",
              hint: "Look at the last number of each.",
            },
            {
              ask: "Most alpha particles fly straight through gold foil, and very few bounce back. What does that show?",
              answer: "Atoms are mostly empty space",
              wrong: [
                ["Atoms are solid balls", "Then hardly any particle would get through."],
                ["Gold has no nucleus", "Something must have thrown a few of them back."],
                [
                  "Alpha particles are very light",
                  "They are much heavier than electrons, and yet some bounced back.",
                ],
              ],
              why: "Only a particle that heads straight for a heavy, positive nucleus is thrown back.",
              hint: "What would happen if you threw peas at a fence with very few posts?",
            },
          ]),
          trueOrFalse(atomIdea, [
            [
              "All atoms of an element have the same number of protons.",
              true,
              "The number of protons decides which element it is.",
            ],
            [
              "Most of the mass of an atom is in its electrons.",
              false,
              "An electron weighs almost 2,000 times less than a proton.",
              "Compare the mass of an electron with that of a proton.",
            ],
            [
              "A neutral atom has as many protons as neutrons.",
              false,
              "It has as many protons as electrons. The neutrons can differ.",
              "Which particles of an atom carry a charge?",
            ],
            [
              "Argon (2,8,8) hardly reacts with anything.",
              true,
              "Its outer shell is full, so it has no reason to gain or lose electrons.",
              "How full is its outer shell?",
            ],
          ]),
        ],
      ),
    },
  ],
};
