import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Random, Topic } from "../../types.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  hinted,
  type Idea,
  type Kind,
  matchThem,
  type Pairs,
  sortThem,
  trueOrFalse,
  whichKind,
  withRule,
} from "../makers/forms.ts";
import { calculate, type Formula, plain, tidy, typedNumber } from "../makers/formulas.ts";
import { changeOneThing, coverWhatYouWant } from "../makers/rules.ts";
import { mentions, pointsFrom, writeAbout } from "../makers/written.ts";
import { investigations } from "./investigations.ts";

/* ---- Variables and conclusions ---- */

const variableIdea: Idea = {
  ...changeOneThing,
  hint: "The independent variable is the one that you decide. The dependent variable depends on it.",
  visual: {
    kind: "graph",
    params: {
      kind: "line",
      xs: [1, 2, 3, 4],
      ys: [2, 4, 6, 8],
      xLabel: "independent (you change it)",
      yLabel: "dependent",
      title: "Where the variables go",
    },
  },
  exam: {
    archetype: "Name the variables of an investigation.",
    trap: "Mixing up independent and dependent.",
    check: "“I change …, and I measure …”: does it make sense?",
    marks: 3,
    commandWord: "Identify",
    earns: ["independent variable", "dependent variable", "one control variable"],
  },
};

const kindsOfVariable = {
  change: "independent variable",
  measure: "dependent variable",
  keep: "control variable",
} as const;

const nameVariable: Form = (random) => {
  const test = pick(investigations, random);
  const role = pick(["change", "measure", "keep"] as const, random);
  const thing = role === "keep" ? pick(test.keep, random) : test[role];
  const why = {
    change: "is changed on purpose",
    measure: "is measured",
    keep: "has to stay the same",
  };
  return choice(
    `${test.who} wants to find out: ${test.asks} What kind of variable is this: ${thing}?`,
    `the ${kindsOfVariable[role]}`,
    (["change", "measure", "keep"] as const)
      .filter((other) => other !== role)
      .map((other) => [
        `the ${kindsOfVariable[other]}`,
        `The ${kindsOfVariable[other]} ${why[other]}.`,
      ]),
    random,
    explained(variableIdea, [
      `${capitalise(thing)} ${why[role]}, so it is the ${kindsOfVariable[role]}.`,
    ]),
  );
};

const conclude: Form = (random) => {
  const { who, asks, change, measure, rises, finds, opposite } = pick(investigations, random);
  const start = randInt(8, 14, random);
  const step = randInt(3, 6, random);
  const data = [0, 1, 2, 3, 4].map((i) => ({
    x: i + 1,
    xLabel: String(i + 1),
    y: start + step * (rises ? i : 4 - i),
  }));
  const line = `The line ${rises ? "rises" : "falls"}: the more of what was changed, the ${rises ? "larger" : "smaller"} the reading.`;
  return choice(
    "Which conclusion fits the graph?",
    finds,
    [
      [opposite, line],
      ["What was changed makes no difference", "Then the line would be flat."],
      [
        "Nobody can say, because the test was not fair",
        "Nothing in the text says that anything else was different.",
      ],
    ],
    random,
    explained(variableIdea, [line, `${finds}.`], {
      hint: "Read what stands at the bottom and at the side. Then follow the line from left to right.",
      passage: {
        title: `${who}'s investigation`,
        text: `${capitalise(asks)}\nAlong the bottom: ${change}, from little to much. Up the side: ${measure}.`,
      },
      diagram: { kind: "line", caption: capitalise(measure), data },
    }),
  );
};

/* ---- Means and anomalies ---- */

const meanIdea: Idea = {
  hint: "First look for a reading that does not fit. Leave it out.",
  rule: "Leave out anomalies, add the rest and divide by how many there are.",
  ruleId: "mean-without-anomalies",
  visual: {
    kind: "graph",
    params: {
      kind: "points",
      xs: [1, 2, 3, 4],
      ys: [30, 31, 52, 29],
      xLabel: "try",
      yLabel: "cm",
      title: "The third one does not fit",
    },
  },
  concept:
    "Small errors go up and down and cancel out in a mean. One big mistake does not, so it has to go first.",
  exam: {
    archetype: "Calculate a mean from repeated readings.",
    trap: "Keeping the anomaly, or dividing by the old number of readings.",
    check: "Does your mean lie between the smallest and the largest reading that you used?",
    marks: 2,
    commandWord: "Calculate",
    earns: ["leaves out the anomaly", "divides by the right number"],
  },
};

/** Three readings that agree, with a whole number as their mean, and one that does not fit. */
function readings(random: Random) {
  const mean = randInt(25, 60, random);
  const good = pick(
    [
      [-1, 0, 1],
      [-2, 0, 2],
      [-3, 1, 2],
      [-2, -1, 3],
    ],
    random,
  ).map((off) => mean + off);
  const odd = mean + pick([-1, 1], random) * randInt(15, 22, random);
  return { mean, good, odd, all: shuffled([...good, odd], random) };
}

const anomaly: Form = (random) => {
  const { all, odd } = readings(random);
  return numberChoice(
    `A ball is dropped four times from the same height, and the bounces are ${all.map((one) => `${one} cm`).join(", ")}. Which reading is an anomaly?`,
    odd,
    all.filter((one) => one !== odd).map((one) => [one, "Two other readings are close to it."]),
    random,
    {
      ...explained(meanIdea, [`Three readings are close together. ${odd} cm is far from them.`], {
        hint: "Put the readings in order. Which one stands alone?",
        visual: {
          kind: "graph",
          params: { kind: "points", xs: [1, 2, 3, 4], ys: all, xLabel: "try", yLabel: "cm" },
        },
      }),
      show: (cm) => `${cm} cm`,
    },
  );
};

const meanOfRest =
  (withOdd: boolean): Form =>
  (random) => {
    const { all, good, odd, mean } = readings(random);
    const shown = withOdd ? all : shuffled(good, random);
    const sum = good.reduce((total, one) => total + one, 0);
    return typedNumber(
      `Repeated readings are ${shown.map((one) => `${one} cm`).join(", ")}. ${withOdd ? "Leave out the anomaly. " : ""}What is the mean in cm?`,
      mean,
      "cm",
      {
        ...explained(
          meanIdea,
          [
            ...(withOdd ? [`${odd} cm does not fit, so leave it out.`] : []),
            { say: "Add the readings.", expr: good.join(" + "), value: sum },
            {
              say: "Divide by how many you added.",
              expr: `${sum} ÷ 3`,
              value: mean,
              valueText: `${mean} cm`,
            },
          ],
          {
            ...(withOdd ? {} : { hint: "Add them up and share the total out equally." }),
            visual: {
              kind: "graph",
              params: {
                kind: "points",
                xs: shown.map((_, i) => i + 1),
                ys: shown,
                xLabel: "try",
                yLabel: "cm",
              },
            },
          },
        ),
        feedback: {
          [sum]: "That is the total. Divide it by the number of readings.",
          ...(withOdd
            ? {
                [plain(tidy((sum + odd) / 4))]: "You kept the anomaly. Leave it out.",
                [plain(tidy(sum / 4))]: "You left out the anomaly, but still divided by 4.",
              }
            : {}),
        },
      },
    );
  };

/** The missing point of a straight line through the origin. */
const plotPoint: Form = (random) => {
  const slope = pick([1, 2, 3], random);
  const missing = randInt(1, 4, random);
  const { x, y } = pick(
    [
      { x: "weights on a spring", y: "stretch in cm" },
      { x: "minutes", y: "drops from a tap" },
      { x: "layers of cardboard", y: "thickness in mm" },
    ],
    random,
  );
  const known = [1, 2, 3, 4, 5].filter((one) => one !== missing);
  return {
    type: "point-plot",
    question: `${capitalise(x)} and ${y} go up in step: ${known.map((one) => `(${one}, ${one * slope})`).join(", ")}. Plot the point that is missing at ${missing}.`,
    payload: { xMin: 0, xMax: 6, yMin: 0, yMax: 15, xStep: 1, yStep: 1, nPoints: 1, xLabel: x },
    answer: `${missing},${missing * slope}`,
    ...explained(
      withRule(meanIdea, {
        rule: "Go along to the first number, then up to the second.",
        ruleId: "along-then-up",
        concept: "What you change goes along the bottom, and what you measure goes up the side.",
      }),
      [
        {
          say: `Each step along adds ${slope}.`,
          expr: `${missing} × ${slope}`,
          value: missing * slope,
        },
        `So the point is (${missing}, ${missing * slope}).`,
      ],
      {
        hint: "How much is added with each step?",
        visual: {
          kind: "graph",
          params: {
            kind: "line",
            xs: [0, 1, 2, 3, 4, 5],
            ys: [0, 1, 2, 3, 4, 5].map((one) => one * slope),
            xLabel: x,
            yLabel: y,
            markX: missing,
            markY: missing * slope,
          },
        },
      },
    ),
  };
};

/* ---- Using formulas ---- */

const formulas: readonly (Formula & {
  about: string;
  symbols: readonly [string, string, string];
})[] = [
  {
    about: "weight",
    top: { name: "weight", unit: "N" },
    left: { name: "mass", unit: "kg" },
    right: { name: "field strength", unit: "N/kg" },
    symbols: ["W", "m", "g"],
  },
  {
    about: "pressure",
    top: { name: "force", unit: "N" },
    left: { name: "pressure", unit: "N/cm²" },
    right: { name: "area", unit: "cm²" },
    symbols: ["F", "p", "A"],
  },
  {
    about: "moments",
    top: { name: "moment", unit: "N m" },
    left: { name: "force", unit: "N" },
    right: { name: "distance", unit: "m" },
    symbols: ["M", "F", "d"],
  },
  {
    about: "work",
    top: { name: "work", unit: "J" },
    left: { name: "force", unit: "N" },
    right: { name: "distance", unit: "m" },
    symbols: ["E", "F", "s"],
  },
  {
    about: "springs",
    top: { name: "force", unit: "N" },
    left: { name: "spring constant", unit: "N/m" },
    right: { name: "extension", unit: "m" },
    symbols: ["F", "k", "e"],
  },
];

const formulaIdea: Idea = {
  ...coverWhatYouWant,
  hint: "Draw the triangle and cover the quantity that you want.",
  visual: {
    kind: "formula-triangle",
    params: { top: "top", left: "left", right: "right", solveFor: "left" },
  },
  exam: {
    archetype: "Rearrange a formula and put the numbers in.",
    trap: "Dividing the wrong way round.",
    check: "Put your answer back into the formula: does it come out right?",
    marks: 2,
    commandWord: "Calculate",
    earns: ["the formula rearranged", "the right number with its unit"],
  },
};

const rearrange: Form = (random) => {
  const { about, symbols, top, left, right } = pick(formulas, random);
  const [t, l, r] = symbols;
  const solve = pick(["left", "right"] as const, random);
  const [wanted, other] = solve === "left" ? [l, r] : [r, l];
  return choice(
    `The formula for ${about} is ${t} = ${l} × ${r}. Which one gives ${wanted}?`,
    `${wanted} = ${t} ÷ ${other}`,
    [
      [`${wanted} = ${t} × ${other}`, "To undo a multiplication, divide."],
      [`${wanted} = ${other} ÷ ${t}`, "That is upside down. What stood alone goes first."],
      [`${wanted} = ${t} − ${other}`, "Taking away undoes adding. Here it is a multiplication."],
    ],
    random,
    explained(formulaIdea, [`Cover ${wanted}: ${t} stands above ${other}, so divide.`], {
      visual: {
        kind: "formula-triangle",
        params: { top: top.name, left: left.name, right: right.name, solveFor: solve },
      },
    }),
  );
};

const substitute =
  (choose: boolean): Form =>
  (random) => {
    const formula = pick(formulas, random);
    const solve = choose ? "top" : pick(["left", "right", "top"] as const, random);
    const isWeight = formula.about === "weight";
    const [left, right] = [
      pick([2, 3, 4, 5, 8, 12, 20], random),
      isWeight ? 10 : pick([0.5, 2, 4, 5, 6], random),
    ];
    const top = tidy(left * right);
    const value = { top, left, right };
    const given = (["top", "left", "right"] as const)
      .filter((place) => place !== solve)
      .map((place) => `${formula[place].name} = ${plain(value[place])} ${formula[place].unit}`);
    return calculate(
      formulaIdea,
      formula,
      {
        question: `${capitalise(formula.top.name)} = ${formula.left.name} × ${formula.right.name}. What is the ${formula[solve].name} in ${formula[solve].unit}, if ${given.join(" and ")}?`,
        solve,
        left,
        right,
        choose,
      },
      random,
    );
  };

/* ---- Uncertainty ---- */

const errorKindIdea: Idea = {
  hint: "Would it help to repeat the reading?",
  rule: "Repeating helps against random errors. Against systematic ones you have to check your tools.",
  ruleId: "two-kinds-of-error",
  concept:
    "Random errors go both ways and cancel out in a mean. Systematic ones all go the same way.",
  visual: {
    kind: "graph",
    params: {
      kind: "points",
      xs: [1, 2, 3, 4, 5],
      ys: [9, 11, 10, 12, 8],
      xLabel: "try",
      yLabel: "reading",
      title: "Random errors scatter both ways",
    },
  },
};

const errorKinds: Kind[] = [
  {
    name: "random error",
    tells: "A random error scatters the readings both ways, and repeating helps.",
    members: {
      "reaction time with a stopwatch": "Sometimes you press too early and sometimes too late.",
      "draughts on a sensitive balance": "The readings jump up and down.",
      "reading between two marks": "Sometimes you guess too high and sometimes too low.",
    },
  },
  {
    name: "systematic error",
    tells: "A systematic error shifts all readings the same way, and repeating does not help.",
    members: {
      "a balance that shows 2 g when empty": "Every reading is 2 g too high.",
      "a ruler with a worn end": "Every length comes out too large by the same amount.",
      "always looking at the scale from above": "Every reading is off the same way.",
    },
  },
];

const errorIdea: Idea = {
  hint: "Compare the uncertainty with the value itself.",
  rule: "Percentage uncertainty = uncertainty ÷ value × 100.",
  ruleId: "percentage-uncertainty",
  concept:
    "Half a millimetre is a lot on the width of a hair and nothing on the length of a room, so it is the ratio that counts.",
  visual: {
    kind: "number-line",
    params: { min: 24, max: 26, mark: 25, step: 0.5 },
    caption: "25.0 ± 0.5: the true value is most likely between 24.5 and 25.5.",
  },
  exam: {
    archetype: "Combine the percentage uncertainties of a calculated quantity.",
    trap: "When you multiply or divide, add the percentages, not the absolute uncertainties.",
    check: "A squared quantity counts twice.",
    marks: 2,
    commandWord: "Calculate",
    earns: ["each percentage uncertainty", "their sum"],
  },
};

const terms: Pairs = {
  pairs: {
    accurate: "close to the true value",
    precise: "close to each other",
    repeatable: "the same again for the same person with the same kit",
    reproducible: "the same again for other people or other kit",
    valid: "from a test that really answers the question",
  },
  says: (term, meaning) => `${capitalise(term)} results are ${meaning}.`,
};

const percentage: Form = (random) => {
  const { what, unit, value, off } = pick(
    [
      { what: "length", unit: "cm", value: 50, off: 0.5 },
      { what: "volume", unit: "cm³", value: 25, off: 0.5 },
      { what: "mass", unit: "g", value: 20, off: 0.1 },
      { what: "time", unit: "s", value: 8, off: 0.2 },
      { what: "voltage", unit: "V", value: 5, off: 0.1 },
      { what: "temperature rise", unit: "°C", value: 12.5, off: 0.5 },
      { what: "current", unit: "A", value: 0.4, off: 0.01 },
      { what: "length", unit: "mm", value: 16, off: 0.4 },
    ],
    random,
  );
  const answer = tidy((off / value) * 100);
  return typedNumber(
    `A ${what} is ${value} ± ${off} ${unit}. What is the percentage uncertainty?`,
    answer,
    "%",
    {
      ...explained(errorIdea, [
        {
          say: "Divide the uncertainty by the value.",
          expr: `${off} ÷ ${value} × 100`,
          value: answer,
          valueText: `${answer}%`,
        },
      ]),
      feedback: {
        [plain(tidy(off / value))]: "That is the fraction. Multiply by 100 for per cent.",
        [plain(tidy((value / off) * 100))]: "You divided the wrong way round.",
        [plain(tidy(off * 100))]: "Divide by the value first.",
      },
    },
  );
};

const combined: Form = (random) => {
  const [first, second] = [randInt(1, 5, random), randInt(1, 6, random)];
  const both = first + second;
  const difference = {
    [Math.abs(first - second)]: "Errors do not cancel for certain. Add the percentages.",
  };
  const { text, total, why, feedback } = pick(
    [
      {
        text: `Resistance = voltage ÷ current. The voltage is uncertain by ${first}% and the current by ${second}%. By how many per cent is the resistance uncertain?`,
        total: both,
        why: "When you divide, the percentages add.",
        feedback: difference,
      },
      {
        text: `Area = length × width. The length is uncertain by ${first}% and the width by ${second}%. By how many per cent is the area uncertain?`,
        total: both,
        why: "When you multiply, the percentages add.",
        feedback: { ...difference, [first * second]: "Add the percentages. Do not multiply them." },
      },
      {
        text: `The area of a circle is πr². The radius is uncertain by ${first}%. By how many per cent is the area uncertain?`,
        total: 2 * first,
        why: "r² is r × r, so its percentage counts twice.",
        feedback: { [first]: "r appears twice in r²." },
      },
      {
        text: `The volume of a cube is a³. The side is uncertain by ${first}%. By how many per cent is the volume uncertain?`,
        total: 3 * first,
        why: "a³ is a × a × a, so its percentage counts three times.",
        feedback: { [first]: "a appears three times in a³." },
      },
    ],
    random,
  );
  return typedNumber(text, total, "%", {
    ...explained(
      withRule(errorIdea, {
        rule: "When quantities are multiplied or divided, add their percentage uncertainties.",
        ruleId: "percentages-add",
      }),
      [why, `That makes ${total}%.`],
      { hint: "In the worst case all errors push the result the same way." },
    ),
    feedback,
  });
};

const figures: Form = (random) => {
  // The last digit is neither 0, which would not be shown, nor 5, which lies between two answers.
  const last = pick([1, 2, 3, 4, 6, 7, 8, 9], random);
  const value = (randInt(100, 989, random) * 10 + last) / 1000;
  const count = pick([2, 3], random);
  const answer = value.toPrecision(count);
  const cut = String(value).slice(0, count + 1);
  return choice(
    `A calculator shows ${value}. How do you write it to ${count} significant figures?`,
    answer,
    [
      [
        value.toFixed(count),
        `That has ${count} decimal places. Significant figures count from the first digit.`,
      ],
      [cut, "Look at the next digit to see whether to round up."],
      [value.toPrecision(1), "That is one significant figure."],
      [
        value.toPrecision(count === 2 ? 4 : 2),
        `That has ${count === 2 ? 4 : 2} significant figures.`,
      ],
    ],
    random,
    explained(
      withRule(errorIdea, {
        rule: "Give a result to no more figures than your least exact reading.",
        ruleId: "no-more-figures-than-readings",
        concept: "More figures would claim that you measured better than you did.",
      }),
      [`Count ${count} digits from the left and round: ${answer}.`],
      { hint: "Start counting at the first digit that is not zero." },
    ),
  );
};

export const thinkingWithDataTopic: Topic = {
  id: "thinking-with-data",
  title: "Thinking with data",
  year: 9,
  emoji: "📈",
  intro:
    "One reading can fool you, and so can a line on a graph. Learn to tell a good result from a lucky one, and to say how sure you are.",
  skills: [
    {
      id: "variables-and-conclusions",
      label: "Variables and conclusions",
      year: 7,
      emoji: "🧪",
      needs: ["fair-tests"],
      make: byLevel(
        [nameVariable],
        [conclude, nameVariable],
        [
          conclude,
          trueOrFalse(
            hinted(variableIdea, "Would it convince somebody who does not believe you?"),
            [
              [
                "A hypothesis is a guess that you can test.",
                true,
                "If no result could show that it is wrong, it is no use to science.",
                "What do scientists do before a test?",
              ],
              [
                "If the result is not what you expected, the test has failed.",
                false,
                "A surprise is a result too. Often it is the most interesting one.",
                "What can you learn from a surprise?",
              ],
              [
                "A larger sample makes a result more reliable.",
                true,
                "Chance evens out when you look at many.",
              ],
              [
                "Peer review means that other scientists check the work before it is published.",
                true,
                "They look for mistakes in the method and in the conclusion.",
                "Peers are people who do the same work as you.",
              ],
              [
                "One test is enough to prove a theory for ever.",
                false,
                "A theory stands for as long as the evidence fits it.",
              ],
            ],
          ),
          facts(variableIdea, [
            {
              ask: "On days when more ice cream is sold, more people get sunburnt. What can you conclude?",
              answer: "Both have something to do with sunny days",
              wrong: [
                [
                  "Ice cream causes sunburn",
                  "Two things can rise together without one causing the other.",
                ],
                [
                  "Sunburn makes people buy ice cream",
                  "Two things can rise together without one causing the other.",
                ],
                ["Nothing links them at all", "They do rise together. Look for a common cause."],
              ],
              why: "A link between two things does not prove that one causes the other.",
              hint: "What is different on such days?",
            },
            {
              ask: "Only two people tried a new medicine, and both got better. Why is that weak evidence?",
              answer: "Two people are too few",
              wrong: [
                ["Medicines never work", "Many do. But this test cannot show it."],
                [
                  "They should have been doctors",
                  "Anybody can take part. There should be many of them.",
                ],
                [
                  "Getting better is bad evidence",
                  "It is what you would look for, in more people and against a control group.",
                ],
              ],
              why: "They might have recovered anyway. You need many people, and a group without the medicine.",
              hint: "Could it have happened without the medicine?",
            },
            {
              ask: "A scientist repeats somebody else's test and gets another result. What is the best next step?",
              answer: "check the method and repeat it again",
              wrong: [
                ["keep quiet about it", "Science gets better because others check."],
                ["believe the more famous one", "Results count, not names."],
                ["take the mean of both and stop", "First find out why they differ."],
              ],
              why: "Something may have been different. Only more tests can tell.",
              hint: "How could you find out who is right?",
            },
          ]),
          writeAbout(variableIdea, [
            {
              ask: "Plan a fair test to find out which of three paper towels soaks up the most water.",
              model:
                "Use the same size of each paper and dip each one into the same amount of water for 10 seconds. Measure how much water is left. Repeat it three times and take the mean.",
              minWords: 25,
              maxWords: 120,
              hint: "What do you change, what do you measure, and what do you keep the same?",
              criteria: [
                pointsFrom(
                  "keep",
                  "What stays the same",
                  "Name two things that you keep the same for each paper.",
                  2,
                  [
                    [
                      "same/equal/identical size/piece/length/shape/area/big/square/cut/amount_of_towel/paper",
                      "size/piece/square/sheet/area same/each/all/equal",
                      "cut piece/square/them/towel/strip/each/ten/10/cm/same",
                      "?size/square/sheet/piece/one_sheet",
                    ],
                    [
                      "same/equal/identical/exactly amount/volume/water/ml/much/bowl/liquid/cup/jug",
                      "ml/millilitre/litre/spoon/cup/drop water/each",
                      "amount/water/ml same/each/equal",
                      "?ml/millilitre/same",
                    ],
                    [
                      "same/equal time/second/minute",
                      "time same",
                      "each for/in second/minute",
                      "for/wait/leave/count/after/10/ten/thirty/30/20/five/5/one/a/two second/minute",
                      "?time/second/minute",
                    ],
                    [
                      "same/identical way/place/temperature/kind/type/everything/else/thing/method/person/container",
                      "everything/all_else/else same",
                      "?same",
                    ],
                  ],
                ),
                mentions("measure", "Something is measured", "Say what you measure.", [
                  "measure/squeeze how_much/how_heavy/water/amount/it/them/left/before/after/towel/each",
                  "weighing",
                  "see/look/check/read/find/record/write/note how_much/how_many/how_heavy water/left/soak/take/ml/weigh/jug",
                  "?measure/weigh/weight/jug/cylinder/scale/squeeze/left/see/ml/gram/how_much/height/high/record/result/count/compare",
                ]),
                mentions(
                  "repeat",
                  "Repeat or compare",
                  "Say that you do it again, and how you find the winner.",
                  [
                    "repeat/average test/it/three/times/experiment/measure/twice",
                    "work_out/find/calculate/take mean/average",
                    "?most/best/heaviest/winner/compare/highest/least/driest/wettest/absorbent/heavy/twice/times/three/more/again/other/repeat/average/mean/next/both",
                  ],
                ),
              ],
              wrong: [
                "different_amount/different_amounts/different_size/different_sizes/different_times",
                "~not_measure/dont_measure",
                "guess/prettiest/favourite/ask_your/ask_my/tastes",
                "a_lot_of_water & a_little",
                "strongest",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "means-and-anomalies",
      label: "Repeated readings and graphs",
      year: 8,
      emoji: "🎯",
      needs: ["variables-and-conclusions"],
      make: byLevel(
        [anomaly, meanOfRest(false)],
        [meanOfRest(true), plotPoint, anomaly],
        [
          meanOfRest(true),
          plotPoint,
          trueOrFalse(meanIdea, [
            [
              "Repeating a test shows whether the result was an accident.",
              true,
              "If it comes out the same again, you can trust it more.",
              "What would you know if you had tested only once?",
            ],
            [
              "An anomaly must always be hidden.",
              false,
              "Say that you left it out, and try to find out why it happened.",
              "What would other scientists want to know?",
            ],
            [
              "If all repeats agree, the result must be true.",
              false,
              "The tool may be wrong every time in the same way.",
              "How could you check the tool that you measure with?",
            ],
            [
              "A line of best fit has to go through every point.",
              false,
              "It shows the trend, with about as many points above as below.",
              "Picture points that are scattered a little.",
            ],
          ]),
        ],
      ),
    },
    {
      id: "using-formulas",
      label: "Using formulas",
      year: 9,
      emoji: "🔺",
      needs: ["measuring-speed"],
      make: byLevel(
        [substitute(true), rearrange],
        [rearrange, substitute(false)],
        [substitute(false)],
      ),
    },
    {
      id: "errors-and-uncertainty",
      label: "Errors and uncertainty",
      year: 12,
      emoji: "📐",
      needs: ["means-and-anomalies", "using-formulas"],
      make: byLevel(
        [
          sortThem(errorKindIdea, errorKinds, {
            ask: "What kind of error is it?",
            count: 4,
          }),
          whichKind(errorKindIdea, errorKinds, (error) => `What kind of error is this: ${error}?`),
          percentage,
          figures,
        ],
        [
          percentage,
          figures,
          matchThem(
            withRule(errorIdea, {
              hint: "Think of darts: near the bull's eye, or near each other?",
              rule: "Accurate means close to the true value, precise means close to each other.",
              ruleId: "accurate-or-precise",
              concept: "Readings can agree with each other and all be wrong.",
            }),
            terms,
            { ask: "Match each word with its meaning.", count: 4 },
          ),
        ],
        [combined, percentage],
      ),
    },
  ],
};
