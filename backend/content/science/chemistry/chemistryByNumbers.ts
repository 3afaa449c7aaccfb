import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, type Mistake } from "../../make.ts";
import { power } from "../../maths/numberTools/words.ts";
import type { Topic } from "../../types.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  hinted,
  type Idea,
  oneOf,
  trueOrFalse,
  withRule,
} from "../makers/forms.ts";
import { calculate, plain, tidy, typedNumber } from "../makers/formulas.ts";
import { pointsFrom, writeAbout } from "../makers/written.ts";
import {
  ATOMIC_MASS,
  atomsIn,
  atomsOn,
  EQUATIONS,
  SUBSTANCES,
  sidesOf,
  type Term,
} from "./substances.ts";

/* ---- Balancing equations ---- */

const balanceIdea: Idea = {
  hint: "Count each kind of atom on the left and on the right.",
  rule: "An equation is balanced when each kind of atom stands on both sides equally often.",
  ruleId: "atoms-are-kept",
  concept:
    "A reaction only joins atoms in new ways. None is made and none is lost, so the mass stays the same as well.",
  visual: {
    kind: "pictogram",
    params: {
      categories: ["H before", "H after", "O before", "O after"],
      counts: [4, 4, 2, 2],
      unit: "atoms",
      title: "2H₂ + O₂ → 2H₂O",
    },
  },
  exam: {
    archetype: "Balance a symbol equation.",
    trap: "Never change the small numbers: that makes another substance.",
    check: "Count every element once more on both sides.",
    marks: 1,
    commandWord: "Balance",
  },
};

const MOST_DOTS = 12;

/** Counts an equation's own atoms, unless they are too many to be counted at a glance. */
function atomsPicture(equation: string): Idea["visual"] {
  const [left = {}, right = {}] = sidesOf(equation).map(atomsOn);
  const elements = Object.keys(left);
  const counts = elements.flatMap((symbol) => [left[symbol] as number, right[symbol] as number]);
  if (Math.max(...counts) > MOST_DOTS) return balanceIdea.visual;
  const categories = elements.flatMap((symbol) => [`${symbol} before`, `${symbol} after`]);
  return { kind: "pictogram", params: { categories, counts, title: equation } };
}

/** Equations whose largest number lies within these limits, each with one number left out. */
function balance(least: number, most: number): Form {
  const fitting = Object.entries(EQUATIONS).filter(([, equation]) => {
    const largest = Math.max(
      ...sidesOf(equation).flatMap((side) => side.map(({ count }) => count)),
    );
    return largest >= least && largest <= most;
  });
  return (random) => {
    const [name, equation] = pick(fitting, random);
    const sides = sidesOf(equation);
    const hidden = pick(
      sides.flat().filter(({ count }) => count > 1),
      random,
    );
    const write = (term: Term) =>
      `${term === hidden ? "__ " : term.count === 1 ? "" : term.count}${term.formula}`;
    const gapped = sides.map((side) => side.map(write).join(" + ")).join(" → ");
    return typedNumber(`${name}: ${gapped}. Which number belongs in the gap?`, hidden.count, "", {
      ...explained(
        balanceIdea,
        [{ say: "Choose the number that makes the atoms equal on both sides.", expr: equation }],
        { visual: atomsPicture(equation) },
      ),
      feedback: {
        "1": "Count again: with one, there are not enough atoms on that side.",
        [hidden.count * 2]: "That is twice as many as needed. Count again.",
      },
    });
  };
}

const masses: readonly {
  ask: string;
  before: string;
  first: number;
  second: number;
  after: string;
}[] = [
  { ask: "burns in", before: "magnesium", first: 24, second: 16, after: "magnesium oxide" },
  { ask: "burns in", before: "carbon", first: 12, second: 32, after: "carbon dioxide" },
  { ask: "burns in", before: "hydrogen", first: 4, second: 32, after: "water" },
  { ask: "reacts with", before: "copper", first: 64, second: 16, after: "copper oxide" },
  { ask: "reacts with", before: "calcium", first: 40, second: 16, after: "calcium oxide" },
];

const massIdea = withRule(balanceIdea, {
  rule: "What goes into a reaction weighs as much as what comes out.",
  ruleId: "mass-is-kept",
});

const keepMass: Form = (random) => {
  const { ask, before, first, second, after } = pick(masses, random);
  const times = pick([0.5, 1, 2, 3], random);
  const [a, b, total] = [first * times, second * times, (first + second) * times];
  const forwards = random() < 0.4;
  const value = forwards ? total : b;
  return typedNumber(
    forwards
      ? `${plain(a)} g of ${before} ${ask} ${plain(b)} g of oxygen, and nothing is left over. How many grams of ${after} are made?`
      : `${plain(a)} g of ${before} ${ask} oxygen and makes ${plain(total)} g of ${after}. How many grams of oxygen took part?`,
    value,
    "g",
    {
      ...explained(
        massIdea,
        [
          {
            say: forwards ? "Add what goes in." : "Take away what you know from the total.",
            expr: forwards ? `${plain(a)} + ${plain(b)}` : `${plain(total)} − ${plain(a)}`,
            value,
            valueText: `${plain(value)} g`,
            why: "No atoms are lost or made, so the mass stays the same.",
          },
        ],
        {
          hint: "What goes in weighs as much as what comes out.",
          visual: {
            kind: "part-whole",
            params: { whole: total, parts: [a, b], labels: [before, "oxygen"], unit: "g" },
          },
        },
      ),
      feedback: forwards
        ? {
            [plain(a - b)]: "You took away. Both end up in the product.",
            [plain(a)]: "The oxygen weighs something too.",
          }
        : { [plain(total + a)]: "You added. The product already holds both." },
    },
  );
};

/* ---- Moles ---- */

interface Compound {
  name: string;
  formula: string;
  /** Symbol, mass of one atom, number of atoms. */
  parts: (readonly [string, number, number])[];
}

const compounds: Compound[] = Object.entries(SUBSTANCES).map(([name, formula]) => ({
  name,
  formula,
  parts: atomsIn(formula).map(([symbol, count]) => [symbol, ATOMIC_MASS[symbol] as number, count]),
}));

function relativeMass({ parts }: Compound): number {
  return parts.reduce((sum, [, mass, count]) => sum + mass * count, 0);
}

const moleIdea: Idea = {
  hint: "One mole weighs the relative formula mass in grams.",
  rule: "Mass in grams = moles × relative formula mass.",
  ruleId: "mass-is-moles-times-mr",
  concept:
    "A mole is a fixed number of particles, 6.02 × 10²³. So a mole of heavier particles weighs more.",
  exam: {
    archetype: "Find the mass or the moles of a substance.",
    trap: "Using the atomic number instead of the relative atomic mass.",
    check: "Is the number of moles smaller than the mass? It should be.",
    marks: 2,
    commandWord: "Calculate",
    earns: ["relative formula mass", "moles = mass ÷ Mr"],
  },
};

const findMr: Form = (random) => {
  const compound = pick(compounds, random);
  const mr = relativeMass(compound);
  const unweighted = compound.parts.reduce((sum, [, mass]) => sum + mass, 0);
  const given = compound.parts.map(([symbol, mass]) => `${symbol} = ${mass}`).join(", ");
  return typedNumber(
    `What is the relative formula mass of ${compound.name}, ${compound.formula}? (${given})`,
    mr,
    "",
    {
      ...explained(
        withRule(moleIdea, {
          rule: "The relative formula mass is the sum of the masses of all atoms in the formula.",
          ruleId: "formula-mass-adds-up",
          concept: "The small numbers say how many atoms of each kind there are.",
        }),
        [
          {
            say: "Count each atom with its mass and add up.",
            expr: compound.parts
              .map(([, mass, count]) => (count === 1 ? `${mass}` : `${count} × ${mass}`))
              .join(" + "),
            value: mr,
          },
        ],
        {
          hint: "A small number means that the atom before it counts that many times.",
          visual: {
            kind: "part-whole",
            params: {
              whole: mr,
              parts: compound.parts.map(([, mass, count]) => mass * count),
              labels: compound.parts.map(([symbol, , count]) =>
                count === 1 ? symbol : `${count} × ${symbol}`,
              ),
            },
          },
        },
      ),
      feedback: {
        [unweighted]:
          "You counted every element once. The small numbers say how many atoms there are.",
      },
    },
  );
};

const molesAndMass: Form = (random) => {
  const compound = pick(compounds, random);
  const mr = relativeMass(compound);
  const moles = pick([0.1, 0.2, 0.25, 0.5, 1.5, 2, 3, 4], random);
  const solve = random() < 0.5 ? "top" : "left";
  const mass = tidy(moles * mr);
  return calculate(
    moleIdea,
    {
      top: { name: "mass", unit: "g" },
      left: { name: "moles", unit: "mol" },
      right: { name: "formula mass", unit: "" },
    },
    {
      question:
        solve === "top"
          ? `The relative formula mass of ${compound.name} is ${mr}. What is the mass of ${moles} mol in grams?`
          : `The relative formula mass of ${compound.name} is ${mr}. How many moles are in ${plain(mass)} g?`,
      solve,
      left: moles,
      right: mr,
    },
    random,
  );
};

/** From the mass of one substance to the mass of another. */
const reactingMass: Form = (random) => {
  const { from, fromMr, to, toMr, ratio, equation } = pick(
    [
      {
        from: "magnesium",
        fromMr: 24,
        to: "magnesium oxide",
        toMr: 40,
        ratio: 1,
        equation: "2Mg + O₂ → 2MgO",
      },
      {
        from: "calcium carbonate",
        fromMr: 100,
        to: "calcium oxide",
        toMr: 56,
        ratio: 1,
        equation: "CaCO₃ → CaO + CO₂",
      },
      {
        from: "methane",
        fromMr: 16,
        to: "water",
        toMr: 18,
        ratio: 2,
        equation: "CH₄ + 2O₂ → CO₂ + 2H₂O",
      },
      {
        from: "hydrogen",
        fromMr: 2,
        to: "ammonia",
        toMr: 17,
        ratio: 2 / 3,
        equation: "N₂ + 3H₂ → 2NH₃",
      },
    ],
    random,
  );
  const moles = pick(ratio === 2 / 3 ? [1.5, 3, 6] : [0.5, 2, 3, 5], random);
  const mass = tidy(moles * fromMr);
  const madeMoles = tidy(moles * ratio);
  const answer = tidy(madeMoles * toMr);
  return typedNumber(
    `${equation}. How many grams of ${to} are made from ${plain(mass)} g of ${from}? (Mr of ${from}: ${fromMr}, of ${to}: ${toMr})`,
    answer,
    "g",
    {
      ...explained(
        moleIdea,
        [
          {
            say: "Find the moles that you start with.",
            expr: `${plain(mass)} ÷ ${fromMr}`,
            value: moles,
            valueText: `${moles} mol`,
          },
          {
            say: "Use the numbers in the equation.",
            expr: `${from} : ${to}`,
            value: ratio === 1 ? "1 : 1" : ratio === 2 ? "1 : 2" : "3 : 2",
            why: `So there are ${madeMoles} mol of ${to}.`,
          },
          {
            say: "Turn the moles back into grams.",
            expr: `${madeMoles} × ${toMr}`,
            value: answer,
            valueText: `${plain(answer)} g`,
          },
        ],
        {
          hint: "Go from grams to moles, use the equation, and go back to grams.",
          visual: {
            kind: "cycle",
            params: {
              linear: true,
              stages: ["grams", "moles", "moles", "grams"],
              title: "The way through the equation",
            },
          },
        },
      ),
      feedback: {
        [plain(mass)]: `The masses are not equal: other substances take part as well.`,
        ...(ratio === 1
          ? {}
          : {
              [plain(tidy(moles * toMr))]:
                "Look at the numbers in the equation: it is not one to one.",
            }),
      },
    },
  );
};

/* ---- Concentration and titration ---- */

const concentrationIdea: Idea = {
  hint: "Turn cm³ into dm³ first: there are 1000 cm³ in 1 dm³.",
  rule: "Moles = concentration × volume, with the volume in dm³.",
  ruleId: "moles-are-concentration-times-volume",
  concept:
    "The concentration says how many moles are in each dm³, so multiply by the number of dm³.",
  exam: {
    archetype: "Work out an unknown concentration from a titration.",
    trap: "Leaving the volume in cm³ makes the answer 1000 times wrong.",
    check: "Have you used the ratio in the equation?",
    marks: 3,
    commandWord: "Calculate",
    earns: ["moles of the known solution", "moles of the unknown from the ratio", "concentration"],
  },
};

const concentration: Form = (random) => {
  const volume = pick([25, 50, 100, 200, 250, 500], random);
  const strength = pick([0.1, 0.2, 0.4, 0.5, 1, 2], random);
  const litres = volume / 1000;
  const moles = tidy(strength * litres);
  const solve = pick(["top", "left"] as const, random);
  return calculate(
    concentrationIdea,
    {
      top: { name: "moles", unit: "mol" },
      left: { name: "concentration", unit: "mol/dm³" },
      right: { name: "volume", unit: "dm³" },
    },
    {
      question:
        solve === "top"
          ? `How many moles of acid are in ${volume} cm³ of a ${strength} mol/dm³ solution?`
          : `${plain(moles)} mol of acid is dissolved in water to make ${volume} cm³ of solution. What is the concentration in mol/dm³?`,
      solve,
      left: strength,
      right: litres,
      before: [
        {
          say: "Turn the volume into dm³.",
          expr: `${volume} ÷ 1000`,
          value: litres,
          valueText: `${litres} dm³`,
        },
      ],
      slip: [
        solve === "top" ? tidy(strength * volume) : tidy(moles / volume),
        "You left the volume in cm³. Divide it by 1000 first.",
      ],
    },
    random,
  );
};

const titration: Form = (random) => {
  const double = random() < 0.4;
  const alkaliVolume = 25;
  const alkali = pick([0.1, 0.2, 0.4], random);
  const acidVolume = pick([10, 12.5, 20, 25, 40, 50], random);
  const alkaliMoles = tidy((alkali * alkaliVolume) / 1000);
  const acidMoles = tidy(double ? alkaliMoles / 2 : alkaliMoles);
  const answer = tidy((acidMoles / acidVolume) * 1000);
  return typedNumber(
    `${alkaliVolume} cm³ of ${alkali} mol/dm³ sodium hydroxide is neutralised by ${acidVolume} cm³ of ${double ? "sulfuric acid: H₂SO₄ + 2NaOH → Na₂SO₄ + 2H₂O" : "hydrochloric acid: HCl + NaOH → NaCl + H₂O"}. What is the concentration of the acid in mol/dm³?`,
    answer,
    "mol/dm³",
    {
      ...explained(
        concentrationIdea,
        [
          {
            say: "Find the moles of sodium hydroxide.",
            expr: `${alkali} × ${alkaliVolume} ÷ 1000`,
            value: alkaliMoles,
          },
          {
            say: double
              ? "Two NaOH need one acid, so halve it."
              : "One NaOH needs one acid, so it is the same number.",
            expr: double ? `${alkaliMoles} ÷ 2` : `${alkaliMoles} × 1`,
            value: acidMoles,
          },
          {
            say: "Divide by the volume of the acid in dm³.",
            expr: `${acidMoles} ÷ ${acidVolume / 1000}`,
            value: answer,
            valueText: `${answer} mol/dm³`,
          },
        ],
        {
          hint: "Start with the solution of which you know both the concentration and the volume.",
          visual: {
            kind: "cycle",
            params: {
              linear: true,
              stages: ["moles", "ratio", "moles", "÷ volume"],
              title: "Titration in four steps",
            },
          },
        },
      ),
      feedback: double
        ? {
            [plain(answer * 2)]: "Look at the equation: one acid neutralises two sodium hydroxide.",
            [plain(answer * 4)]: "Two NaOH need one acid, so halve the moles.",
          }
        : {
            [plain(tidy((alkali * acidVolume) / alkaliVolume))]:
              "You have the volumes the wrong way round.",
          },
    },
  );
};

/* ---- pH and equilibrium ---- */

const equilibriumIdea: Idea = {
  hint: "The system works against the change that is made to it.",
  rule: "A change to a system in equilibrium shifts it so that the change is partly undone.",
  ruleId: "equilibrium-opposes-change",
  concept:
    "In equilibrium both reactions run equally fast. A change speeds one of them up more, until the rates are equal again.",
  visual: {
    kind: "cycle",
    params: {
      stages: ["equilibrium", "a change", "one side faster", "rates equal again"],
      title: "Le Chatelier's principle",
    },
  },
  exam: {
    archetype: "Predict the effect of temperature or pressure on the yield.",
    trap: "A catalyst speeds up both directions. It does not change the yield.",
    check: "Have you named the side with fewer gas moles, or the endothermic direction?",
    marks: 2,
    commandWord: "Explain",
    earns: ["which way it shifts", "why it opposes the change"],
  },
};

const phOf: Form = (random) => {
  const places = randInt(1, 5, random);
  const isAlkali = random() < 0.35;
  const strength = tidy(10 ** -places);
  const answer = isAlkali ? 14 - places : places;
  return typedNumber(
    isAlkali
      ? `What is the pH of ${strength} mol/dm³ sodium hydroxide, a strong alkali, at 25 °C? (Kw = 10⁻¹⁴)`
      : `What is the pH of ${strength} mol/dm³ hydrochloric acid, a strong acid?`,
    answer,
    "",
    {
      ...explained(
        withRule(equilibriumIdea, {
          rule: "pH = −log₁₀[H⁺].",
          ruleId: "ph-is-minus-log",
          concept:
            "A logarithm counts the powers of ten, so each step on the pH scale is ten times the concentration.",
        }),
        isAlkali
          ? [
              { say: "Find [H⁺] from Kw.", expr: `10⁻¹⁴ ÷ ${strength}`, value: power(10, -answer) },
              {
                say: "Take minus the logarithm.",
                expr: `−log₁₀(${power(10, -answer)})`,
                value: answer,
              },
            ]
          : [
              {
                say: "A strong acid splits completely, so [H⁺] is its concentration.",
                expr: `−log₁₀(${strength})`,
                value: answer,
              },
            ],
        {
          hint: isAlkali
            ? "First find [H⁺]: [H⁺] × [OH⁻] = 10⁻¹⁴."
            : "Write the concentration as a power of ten.",
          visual: { kind: "number-line", params: { min: 0, max: 14, mark: answer, step: 1 } },
        },
      ),
      feedback: {
        [`-${places}`]: "pH has a minus sign in front of the logarithm, so it comes out positive.",
        ...(isAlkali
          ? { [places]: "That is pOH. Take it away from 14." }
          : { [14 - places]: "That would be an alkali." }),
      },
    },
  );
};

const acidIdea = withRule(equilibriumIdea, {
  hint: "How much of the acid splits up, and how much acid is there?",
  rule: "pH measures the concentration of H⁺ in powers of ten. Strong acids split up completely.",
  ruleId: "ph-and-strength",
  concept:
    "A strong acid can be dilute, and a weak one concentrated: these are two different things.",
});

const kc: Form = (random) => {
  const [a, b] = [pick([0.1, 0.2, 0.5, 1], random), pick([0.2, 0.4, 0.5, 1], random)];
  const c = pick([0.2, 0.4, 1, 2], random);
  const answer = tidy((c * c) / (a * b));
  return typedNumber(
    `For A + B ⇌ 2C, the equilibrium concentrations are [A] = ${a}, [B] = ${b} and [C] = ${c} mol/dm³. What is Kc?`,
    answer,
    "",
    {
      ...explained(
        withRule(equilibriumIdea, {
          rule: "Kc is the products over the reactants, each raised to its number in the equation.",
          ruleId: "kc-products-over-reactants",
          concept:
            "However you start, a mixture at the same temperature settles at the same value of this fraction.",
        }),
        [
          {
            say: "C has a 2 in front, so it is squared.",
            expr: `${c}² ÷ (${a} × ${b})`,
            value: answer,
          },
        ],
        { hint: "Products on top, reactants below. What does the 2 in front of C do?" },
      ),
      feedback: {
        [plain(tidy(c / (a * b)))]: "The 2 in the equation means that [C] is squared.",
        [plain(tidy((2 * c) / (a * b)))]: "The 2 becomes a power, not a factor.",
        [plain(tidy((a * b) / (c * c)))]: "You have it upside down: products go on top.",
      },
    },
  );
};

const shifts: readonly { change: string; way: "right" | "left" | "not"; why: string }[] = [
  {
    change: "The pressure is raised",
    way: "right",
    why: "There are 4 moles of gas on the left and 2 on the right. More pressure favours the side with fewer.",
  },
  {
    change: "The pressure is lowered",
    way: "left",
    why: "Less pressure favours the side with more moles of gas, and that is the left one with 4.",
  },
  {
    change: "The temperature is raised",
    way: "left",
    why: "The forward reaction gives out heat. Heating favours the reaction that takes heat in.",
  },
  {
    change: "The temperature is lowered",
    way: "right",
    why: "Cooling favours the reaction that gives out heat, and that is the forward one.",
  },
  {
    change: "More nitrogen is added",
    way: "right",
    why: "The system uses up some of the added nitrogen.",
  },
  { change: "Ammonia is taken out", way: "right", why: "The system makes new ammonia." },
  {
    change: "An iron catalyst is added",
    way: "not",
    why: "A catalyst speeds up both directions equally, so the balance stays where it is.",
  },
];

const shift: Form = oneOf(shifts, ({ change, way, why }, random) => {
  const names = {
    right: "to the right, more ammonia",
    left: "to the left, less ammonia",
    not: "It does not shift",
  };
  return choice(
    `N₂ + 3H₂ ⇌ 2NH₃ gives out heat. ${change}. Which way does the equilibrium shift?`,
    names[way],
    [
      ...(["right", "left", "not"] as const)
        .filter((other) => other !== way)
        .map((other): Mistake => [names[other], why]),
      way === "left"
        ? ["to the left, more ammonia", "The ammonia stands on the right, so there is less of it."]
        : [
            "to the right, less ammonia",
            "The ammonia stands on the right, so there would be more.",
          ],
    ],
    random,
    explained(equilibriumIdea, [why]),
  );
});

export const chemistryByNumbersTopic: Topic = {
  id: "chemistry-by-numbers",
  title: "Chemistry by numbers",
  year: 11,
  emoji: "⚖️",
  intro:
    "Atoms are too small to count one by one, but scales can do it for you. With a few steps you can say how much of a new substance there will be before you mix anything.",
  skills: [
    {
      id: "balancing-equations",
      label: "Balancing equations",
      year: 10,
      emoji: "⚖️",
      needs: ["inside-the-atom", "elements-and-compounds"],
      tier: "both",
      make: byLevel([keepMass, balance(2, 2)], [balance(2, 3), keepMass], [balance(3, 6)]),
    },
    {
      id: "counting-in-moles",
      label: "Moles and masses",
      year: 11,
      emoji: "🧂",
      needs: ["balancing-equations"],
      tier: "higher",
      make: byLevel([findMr], [molesAndMass, findMr], [reactingMass, molesAndMass]),
    },
    {
      id: "concentration-and-titration",
      label: "Concentration and titration",
      year: 12,
      emoji: "🧫",
      needs: ["counting-in-moles", "acids-and-alkalis"],
      make: byLevel(
        [concentration],
        [concentration, titration],
        [
          titration,
          facts(concentrationIdea, [
            {
              ask: "A pipette is rinsed with water and used at once for the acid. What does that do to the measured volume of alkali?",
              answer: "It comes out too small",
              wrong: [
                [
                  "It comes out too large",
                  "There is less acid in the flask, so it needs less alkali.",
                ],
                ["Nothing", "Drops of water in the pipette take the place of acid."],
                ["It makes the colour change invisible", "The indicator works as before."],
              ],
              why: "The acid is diluted in the pipette, so fewer moles get into the flask.",
              hint: "Is there more or less acid in the flask than you think?",
              visual: {
                kind: "formula-triangle",
                params: { top: "moles", left: "concentration", right: "volume", solveFor: "top" },
              },
            },
            {
              ask: "The conical flask still has some distilled water in it when the acid goes in. What does that do to the result?",
              answer: "The result stays as it was",
              wrong: [
                [
                  "The acid seems too weak",
                  "The number of moles of acid in the flask is the same.",
                ],
                [
                  "The acid seems too strong",
                  "The number of moles of acid in the flask is the same.",
                ],
                [
                  "The titration must be thrown away",
                  "Adding water to the flask is even allowed, to wash down drops.",
                ],
              ],
              why: "Alkali reacts with moles of acid, and water changes neither of them.",
              hint: "Does the water change the number of moles of acid?",
              visual: {
                kind: "formula-triangle",
                params: { top: "moles", left: "concentration", right: "volume", solveFor: "top" },
              },
            },
            {
              ask: "Four titres are 24.90, 24.15, 24.20 and 24.10 cm³. Which mean do you use?",
              answer: "24.15 cm³",
              wrong: [
                ["24.34 cm³", "That includes the rough first one, which is far from the others."],
                ["24.90 cm³", "The first one is only a rough trial."],
                ["24.50 cm³", "That is the middle between the largest and the smallest."],
              ],
              why: "Only titres within 0.10 cm³ of each other count: (24.15 + 24.20 + 24.10) ÷ 3.",
              hint: "Which ones agree with each other?",
              visual: {
                kind: "graph",
                params: {
                  kind: "bar",
                  xs: [1, 2, 3, 4],
                  ys: [24.9, 24.15, 24.2, 24.1],
                  categories: ["1", "2", "3", "4"],
                  yLabel: "cm³",
                },
              },
            },
          ]),
          concentration,
        ],
      ),
    },
    {
      id: "ph-and-equilibrium",
      label: "pH and equilibrium",
      year: 13,
      emoji: "🔁",
      needs: ["concentration-and-titration"],
      make: byLevel(
        [phOf, shift],
        [shift, kc, phOf],
        [
          kc,
          trueOrFalse(
            hinted(equilibriumIdea, "In equilibrium, what is equal: the amounts or the rates?"),
            [
              [
                "In equilibrium both reactions have stopped.",
                false,
                "Both go on, equally fast. That is why nothing seems to change.",
              ],
              [
                "In equilibrium there is as much product as reactant.",
                false,
                "The rates are equal, not the amounts.",
              ],
              [
                "Only a change of temperature changes the value of Kc.",
                true,
                "Pressure and concentration shift the position, but Kc stays the same.",
                "Think of adding more reactant, of raising the pressure and of heating.",
              ],
            ],
          ),
          trueOrFalse(acidIdea, [
            [
              "An acid of pH 2 has ten times the [H⁺] of one of pH 3.",
              true,
              "Each step on the scale is a factor of ten.",
              "pH is a logarithm. What does one step mean?",
            ],
            [
              "A weak acid is the same as a dilute acid.",
              false,
              "Weak means that only a few molecules split. Dilute means that there are few of them in the water.",
              "“Weak” says how much of the acid splits up. What does “dilute” say?",
            ],
          ]),
          writeAbout(equilibriumIdea, [
            {
              ask: "Ammonia is made at about 450 °C, although a lower temperature would give a higher yield. Explain why.",
              model:
                "The forward reaction is exothermic, so a lower temperature shifts the equilibrium towards ammonia. But the reaction would then be too slow. 450 °C is a compromise between yield and rate.",
              minWords: 20,
              maxWords: 120,
              hint: "A good yield that takes a year is no use to a factory.",
              criteria: [
                pointsFrom(
                  "reasons",
                  "What speaks for and against a low temperature",
                  "Say why a low temperature gives more ammonia, what is wrong with it, and what 450 °C is.",
                  3,
                  [
                    [
                      "exothermic",
                      "give_out/give_off/release/produce heat",
                      "heat given/released/comes_off",
                      "equilibrium/position shift/move/go/back/left/right/favour/push",
                      "low/cool/cold/less temperature/heat/it/hot & more/high/better/good/favour yield/ammonia/product",
                      "yield/ammonia high/more/better/increase/good/bigger low/cool/cold/less",
                      "high/hot/more/increase temperature/heat/it less/lower/reduce/fewer/worse/decrease/fall/drop/break yield/ammonia/product",
                      "yield/ammonia/percentage/product/amount big/more/high/better/less/small/lose/plenty",
                      "without losing",
                      "lose too_much/yield/product/ammonia",
                      "?yield/exothermic/equilibrium/share/more/less/amount/little",
                    ],
                    [
                      "too_slow/so_slow/very_slow/slower reaction/rate/make/temperature/cold/low",
                      "take ages/forever/too_long/years/longer/much_longer",
                      "reaction/rate/ammonia/process/be too_slow/slow/forever/years",
                      "too_slow",
                      "~less/fewer ammonia/per a day/hour/minute",
                      "high/hot/heat/450/more/enough temperature/heat/it/make/hot/for/enough fast/speed/rate/time",
                      "~collide/collision/energy/particle/molecule hard/often/enough/more/fast/less/move",
                      "fast/speed rate/reaction/enough",
                      "get/make ammonia/it/them fast",
                      "rate low/slow/high/fast/good/increase/reaction/of",
                      "~wait ever/forever/ages/long/years",
                      "rate tiny/low/slow",
                      "slow down/reaction/rate/it",
                      "?slow/fast/rate/speed/ages/time/wait/year/long/forever/lunchtime",
                    ],
                    [
                      "compromise/tradeoff/trade_off",
                      "balance/middle/between yield/rate/speed/much/fast/both/good/amount",
                      "meet middle",
                      "some/best of_both",
                      "balance/compromise between/of/is/so/best",
                      "trade_off",
                      "?compromise/balance/both/middle/between/optimum/enough/not_too",
                    ],
                    ["rate/speed/fast yield/more/amount/ammonia", "yield rate/speed/fast/slow"],
                    [
                      "reasonable/decent/good/enough amount/time/speed/rate/yield",
                      "?enough/worth/amount/yield/how_much/product/more/middle/wait/energy/less",
                    ],
                    "money/profit/economic/economical/expensive/cheap",
                  ],
                ),
              ],
              wrong: [
                "low/cold temperature/reaction make/is/be/would/go/gives fast",
                "endothermic",
                "high/hot temperature/heat give/make/gets more/higher/better yield/ammonia",
                "ammonia/gas melt/freeze/explode/boil",
                "catalyst only/needs/melts/die",
                "catalyst/iron melts",
                "temperature of_the_room/room/outside",
                "450 highest/best yield",
                "450 yield is_highest/is_best",
                "heat/450 makes_more/gives_more/gives_the_most ammonia/yield",
                "~save/saves heating",
                "takes_in/absorbs/needs heat",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
