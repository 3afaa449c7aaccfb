import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice } from "../../make.ts";
import type { Random, Topic } from "../../types.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  type Idea,
  matchThem,
  type Pairs,
  some,
  whichMeaning,
  whichName,
} from "../makers/forms.ts";
import { withUnit } from "../makers/formulas.ts";
import { changeOneThing } from "../makers/rules.ts";
import { type Investigation, investigations } from "./investigations.ts";

/* ---- Measuring ---- */

const tools: Pairs = {
  pairs: {
    thermometer: "how warm it is",
    ruler: "how long a pencil is",
    scales: "how heavy an apple is",
    stopwatch: "how long a race takes",
    "measuring jug": "how much juice is in a bottle",
    "rain gauge": "how much it has rained today",
  },
  says: (tool, what) => `Use the ${tool} to find out ${what}.`,
};

const toolIdea: Idea = {
  hint: "Think of the unit: degrees, centimetres, grams, seconds or millilitres.",
  rule: "Choose the tool that measures what you want to know.",
  ruleId: "the-right-measuring-tool",
  concept:
    "“Hot” or “long” means something else to everybody. A number with a unit means the same to all.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["cm: length", "g: weight", "s: time", "°C: warmth"],
      xs: [22, 78, 22, 78],
      ys: [80, 80, 25, 25],
      shape: "rect",
      title: "Units and what they measure",
    },
  },
};

const units: Pairs = {
  pairs: {
    "the length of a worm": "centimetres",
    "the weight of an apple": "grams",
    "the warmth of bath water": "degrees Celsius",
    "the water in a glass": "millilitres",
    "the time of a short race": "seconds",
    "the distance between two cities": "kilometres",
  },
  says: (what, unit) => `For ${what} we use ${unit}.`,
};

/** Place a reading on a scale. */
const readScale: Form = (random) => {
  const { thing, unit, max, step } = pick(
    [
      { thing: "The water", unit: "°C", max: 50, step: 5 },
      { thing: "The air", unit: "°C", max: 30, step: 2 },
      { thing: "The juice in the jug", unit: "ml", max: 500, step: 50 },
      { thing: "The bean plant", unit: "cm", max: 20, step: 2 },
      { thing: "The ball of clay", unit: "g", max: 200, step: 20 },
    ],
    random,
  );
  const value = step * randInt(1, max / step - 1, random);
  const verb =
    unit === "°C" ? "is at" : unit === "cm" ? "is" : unit === "g" ? "weighs" : "measures";
  return {
    type: "number-line",
    question: `${thing} ${verb} ${withUnit(value, unit)}${unit === "cm" ? " tall" : ""}. Mark it on the scale.`,
    payload: {
      min: 0,
      max,
      step,
      marks: [0, max / 2, max].filter((mark) => mark % step === 0),
      leftLabel: withUnit(0, unit),
      rightLabel: withUnit(max, unit),
    },
    answer: String(value),
    ...explained(
      toolIdea,
      [`Each mark is ${withUnit(step, unit)} more. Count on from 0 until you reach ${value}.`],
      {
        hint: "First find out how much one step of the scale is worth.",
        visual: { kind: "number-line", params: { min: 0, max, step, mark: value } },
      },
    ),
  };
};

/* ---- Tables and charts ---- */

const counts: readonly { title: string; names: readonly string[]; noun: string }[] = [
  {
    title: "Small animals under a log",
    names: ["woodlice", "worms", "spiders", "slugs"],
    noun: "animals",
  },
  {
    title: "Birds at the feeder in one hour",
    names: ["sparrows", "robins", "pigeons", "magpies"],
    noun: "birds",
  },
  {
    title: "Flowers in a square metre of meadow",
    names: ["daisies", "buttercups", "clovers", "poppies"],
    noun: "flowers",
  },
  {
    title: "Shells on the beach",
    names: ["limpets", "mussels", "cockles", "whelks"],
    noun: "shells",
  },
];

const chartIdea: Idea = {
  hint: "Read the title first, then the name under each bar, then the number.",
  rule: "Read a chart in this order: title, names, numbers.",
  ruleId: "title-names-numbers",
  concept: "A number means nothing until you know what was counted.",
};

function countData(random: Random) {
  const { title, names, noun } = pick(counts, random);
  const values = some([2, 3, 4, 5, 6, 7, 8, 9, 11, 12], names.length, random);
  const data = names.map((label, i) => ({ label, value: values[i] as number }));
  return {
    data,
    noun,
    own: {
      diagram: { kind: "bar", caption: title, data },
      visual: {
        kind: "pictogram",
        params: { categories: [...names], counts: values, each: 2, unit: noun, title },
      },
    },
  };
}

const readChart =
  (level: "most" | "compare" | "total"): Form =>
  (random) => {
    const { data, noun, own } = countData(random);
    const sorted = [...data].sort((a, b) => b.value - a.value);
    const [most, second, , least] = sorted as [
      (typeof data)[number],
      (typeof data)[number],
      (typeof data)[number],
      (typeof data)[number],
    ];
    if (level === "most") {
      const wantMost = random() < 0.5;
      const answer = wantMost ? most : least;
      return choice(
        `Which ${noun} were there the ${wantMost ? "most" : "fewest"} of?`,
        answer.label,
        sorted
          .filter((one) => one !== answer)
          .map(({ label, value }) => [
            label,
            `There were ${value} ${label}. Look for the ${wantMost ? "tallest" : "shortest"} bar.`,
          ]),
        random,
        explained(
          chartIdea,
          [
            `The ${wantMost ? "tallest" : "shortest"} bar is ${answer.label}, with ${answer.value}.`,
          ],
          own,
        ),
      );
    }
    if (level === "compare") {
      const difference = most.value - second.value;
      return numberChoice(
        `How many more ${most.label} than ${second.label} were there?`,
        difference,
        [
          [most.value, `That is the number of ${most.label}. Take away the ${second.label}.`],
          [most.value + second.value, "You added. “How many more” asks for the difference."],
        ],
        random,
        explained(
          chartIdea,
          [
            {
              say: "Take the smaller number from the larger one.",
              expr: `${most.value} − ${second.value}`,
              value: difference,
            },
          ],
          { ...own, hint: "Read the two bars and compare them." },
        ),
      );
    }
    const total = data.reduce((sum, { value }) => sum + value, 0);
    return numberChoice(
      `How many ${noun} were counted in all?`,
      total,
      [
        [most.value, "That is only the tallest bar."],
        [total - least.value, "You left one bar out."],
        [data.length, "That is the number of kinds."],
      ],
      random,
      explained(
        chartIdea,
        [
          {
            say: "Add all the bars.",
            expr: data.map(({ value }) => value).join(" + "),
            value: total,
          },
        ],
        { ...own, hint: "“In all” means everything together." },
      ),
    );
  };

const fillTable: Form = (random) => {
  const { title, names } = pick(counts, random);
  const rows = names.slice(0, 3).map((name) => {
    const [morning, afternoon] = [randInt(2, 12, random), randInt(2, 12, random)];
    return { name, morning, afternoon, total: morning + afternoon };
  });
  const blanks = rows.map((_, i) => (i === 1 ? "afternoon" : "total") as "afternoon" | "total");
  return {
    type: "table-fill",
    question: `${title}, counted twice. Fill in the missing numbers.`,
    payload: {
      table: {
        headers: ["", "morning", "afternoon", "total"],
        rows: rows.map((row, i) => [
          { v: row.name },
          { v: row.morning },
          ...(["afternoon", "total"] as const).map((column) =>
            blanks[i] === column ? { blank: true, val: String(row[column]) } : { v: row[column] },
          ),
        ]),
      },
    },
    answer: rows.map((row, i) => row[blanks[i] as "total"]).join("|"),
    ...explained(
      chartIdea,
      rows.map((row, i) =>
        blanks[i] === "total"
          ? {
              say: `Add the two numbers of the ${row.name}.`,
              expr: `${row.morning} + ${row.afternoon}`,
              value: row.total,
            }
          : {
              say: `Take the morning from the total of the ${row.name}.`,
              expr: `${row.total} − ${row.morning}`,
              value: row.afternoon,
            },
      ),
      {
        hint: "Morning and afternoon together make the total.",
        visual: {
          kind: "part-whole",
          params: {
            whole: rows[0]?.total,
            parts: [rows[0]?.morning, rows[0]?.afternoon],
            labels: ["morning", "afternoon"],
          },
        },
      },
    ),
  };
};

/* ---- Fair tests ---- */

const fairIdea: Idea = {
  ...changeOneThing,
  hint: "Say the question aloud: “Does … change …?” The first gap is what you change, the second what you measure.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["change 1", "measure 1", "keep the rest"],
      title: "A fair test",
    },
  },
  exam: {
    archetype: "Say how to make a test fair.",
    trap: "“Do it fairly” earns nothing: name what must stay the same.",
    check: "Have you named one thing to change and at least one to keep?",
    marks: 2,
    commandWord: "Plan",
  },
};

function told({ who, asks }: Investigation): string {
  return `${who} wants to find out: ${asks}`;
}

const sortVariables: Form = (random) => {
  const test = pick(investigations, random);
  const kept = some(test.keep, 2, random);
  const bins = ["change", "measure", "keep the same"];
  const items = some([test.change, test.measure, ...kept], 4, random);
  const binOf = (item: string) =>
    (item === test.change ? bins[0] : item === test.measure ? bins[1] : bins[2]) as string;
  return {
    type: "categorize",
    question: `${told(test)} What should happen to each of these?`,
    payload: { items, bins },
    answer: items.map((item) => `${item}::${binOf(item)}`).join("|"),
    ...explained(fairIdea, [
      `Change ${test.change}.`,
      `Measure ${test.measure}.`,
      `Keep ${kept.join(" and ")} the same.`,
    ]),
  };
};

const whichVariable: Form = (random) => {
  const test = pick(investigations, random);
  const wanted = pick(["change", "measure"] as const, random);
  const answer = test[wanted];
  const other = wanted === "change" ? test.measure : test.change;
  return choice(
    `${told(test)} What should ${wanted === "change" ? "be changed on purpose" : "be measured"}?`,
    answer,
    [
      [
        other,
        wanted === "change"
          ? "That is the result. You measure it and see what happens."
          : "That is what is changed on purpose.",
      ],
      ...some(test.keep, 2, random).map((kept): [string, string] => [
        kept,
        "That must stay the same, or the test is not fair.",
      ]),
    ],
    random,
    explained(fairIdea, [
      `The question is whether ${test.change} makes a difference to ${test.measure}.`,
    ]),
  );
};

/** Something that should have stayed the same has changed as well. */
const spotTheFault: Form = (random) => {
  const test = pick(investigations, random);
  const { did, fault } = pick(test.faults, random);
  const others = test.keep.filter((kept) => kept !== fault);
  return choice(
    `${told(test)} ${did} Why is this not a fair test?`,
    `Also different: ${fault}`,
    [
      [`Different: ${test.change}`, "That is meant to be different. It is what the test is about."],
      ...some(others, 1, random).map((kept): [string, string] => [
        `Also different: ${kept}`,
        "Nothing says that this was different. Read it once more.",
      ]),
      [
        "It is a fair test: the result can be trusted",
        "Two things were different at once, so nobody can tell which of them mattered.",
      ],
    ],
    random,
    explained(
      fairIdea,
      [
        `Both ${test.change} and ${fault} were different, so you cannot tell which of them made the difference.`,
      ],
      {
        hint: "List everything that was different. How many things are there?",
      },
    ),
  );
};

export const beingAScientistTopic: Topic = {
  id: "being-a-scientist",
  title: "Being a scientist",
  year: 3,
  emoji: "🔎",
  intro:
    "Scientists do not just guess. They measure, they count, and they make sure that a test is fair. You can do all of that in the kitchen.",
  skills: [
    {
      id: "measuring-tools",
      label: "Measuring things",
      year: 2,
      emoji: "📏",
      make: byLevel(
        [
          whichName(toolIdea, tools, (what) => `What do you use to find out ${what}?`),
          matchThem(toolIdea, tools, { ask: "What does each one measure?", count: 3 }),
        ],
        [
          readScale,
          whichMeaning(toolIdea, units, (what) => `In which unit do you measure ${what}?`),
        ],
        [
          readScale,
          matchThem(toolIdea, units, { ask: "Match each thing with its unit.", count: 4 }),
          facts(toolIdea, [
            {
              ask: "Sam puts one end of a worm at 2 cm on the ruler. The other end is at 9 cm. How long is the worm?",
              answer: "7 cm",
              wrong: [
                ["9 cm", "The worm does not start at 0. Count from 2 to 9."],
                ["11 cm", "You added. Count the centimetres from one end to the other."],
                ["2 cm", "That is where the worm starts."],
              ],
              why: "From 2 to 9 are 7 centimetres.",
              hint: "Count the centimetres between the two ends.",
            },
            {
              ask: "Three children measure the same desk and get 60 cm, 61 cm and 95 cm. What should they do?",
              answer: "measure again",
              wrong: [
                ["take the largest number", "The largest one does not fit with the other two."],
                ["believe the oldest child", "Everybody can make a mistake."],
                ["give up", "Then they never find out."],
              ],
              why: "95 is far from the others, so somebody has made a mistake.",
              hint: "Which number does not fit?",
            },
          ]),
        ],
      ),
    },
    {
      id: "reading-results",
      label: "Reading tables and charts",
      year: 3,
      emoji: "📊",
      needs: ["measuring-tools"],
      make: byLevel(
        [readChart("most")],
        [readChart("compare"), readChart("most")],
        [readChart("total"), fillTable],
      ),
    },
    {
      id: "fair-tests",
      label: "Fair tests",
      year: 4,
      emoji: "⚖️",
      needs: ["reading-results"],
      make: byLevel([whichVariable], [sortVariables, whichVariable], [spotTheFault, sortVariables]),
    },
  ],
};
