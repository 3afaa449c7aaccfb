import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, byLevel, fillTable, gap, type Rule } from "../numberTools/makers.ts";
import { count, grouped, listed, type Thing, tidy } from "../numberTools/words.ts";
import { wholeSlips } from "../shapeTools/answers.ts";

const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);
const ascending = (values: readonly number[]) => [...values].sort((a, b) => a - b);

const STUDENT: Thing = ["student", "students"];

const COUNTED = [
  "Points in some quiz rounds",
  "Goals in some games",
  "Minutes on some bus rides",
  "Visitors on some days",
  "Pages read on some evenings",
  "Songs sung at some concerts",
];

const SHARE_EQUALLY: Rule = {
  ruleId: "mean",
  rule: "Mean = total ÷ how many numbers there are.",
  concept:
    "The mean shares everything out equally: it is what each would have if all had the same.",
};

/** So many numbers whose mean is whole. */
function evenSet(size: number, low: number, high: number, random: Random): number[] {
  const values = Array.from({ length: size }, () => randInt(low, high, random));
  const over = sum(values) % size;
  const largest = values.indexOf(Math.max(...values));
  values[largest] = values[largest]! + (over === 0 ? 0 : size - over);
  return values;
}

function mean(level: Level, random: Random): MadeQuestion {
  const size = byLevel(level, randInt(3, 4, random), randInt(5, 6, random), randInt(4, 5, random));
  const values = evenSet(size, 2, byLevel(level, 10, 20, 15), random);
  const total = sum(values);
  const average = total / size;
  const story = pick(COUNTED, random);
  const visual: VisualSpec = {
    kind: "graph",
    params: {
      kind: "bar",
      xs: values.map((_, i) => i),
      ys: values,
      markX: size - 1,
      markY: average,
      title: "The dashed line is the mean",
    },
  };
  if (level === 2) {
    const shown = values.slice(0, -1);
    const missing = values.at(-1)!;
    return askNumber(
      `${story}: ${shown.join(", ")} and one more number. The mean of all ${size} is ${average}. What is the missing number?`,
      missing,
      wholeSlips(
        [average, "That is the mean. The missing number need not be equal to it."],
        [total, `That is the total of all ${size}. Take off the ones you know.`],
        [
          Math.abs(average * (size - 1) - sum(shown)),
          `There are ${size} numbers, not ${size - 1}.`,
        ],
        [missing + size, "Add them all up: the mean would be 1 more."],
      ),
      level,
      random,
      {
        hint: `What must all ${size} numbers add up to?`,
        ...taught({
          ...SHARE_EQUALLY,
          steps: [
            { say: "Find the total.", expr: `${size} × ${average}`, value: total },
            { say: "Add the numbers you know.", expr: shown.join(" + "), value: sum(shown) },
            { say: "Take them away.", expr: `${total} − ${sum(shown)}`, value: missing },
          ],
          visual,
          exam: {
            archetype: "A missing number from the mean",
            trap: "Taking the mean itself as the missing number.",
            check: "Work out the mean with your number in place.",
            marks: 2,
            earns: ["The total", "The missing number"],
          },
        }),
      },
    );
  }
  return askNumber(
    `${story}: ${values.join(", ")}. What is the mean?`,
    average,
    wholeSlips(
      [total, `That is the total. Share it between ${size}.`],
      [
        ascending(values)[Math.floor(size / 2)]!,
        "That is a number from the middle. The mean shares out the total.",
      ],
      [Math.max(...values) - Math.min(...values), "That is the range."],
      [average + 1, `${size} × ${average + 1} is more than the total.`],
      [average - 1, `${size} × ${average - 1} is less than the total.`],
    ),
    level,
    random,
    {
      hint: "Put everything together, then share it out equally.",
      ...taught({
        ...SHARE_EQUALLY,
        steps: [
          { say: "Add them all.", expr: values.join(" + "), value: total },
          { say: `Divide by ${size}.`, expr: `${total} ÷ ${size}`, value: average },
        ],
        visual,
      }),
    },
  );
}

const MIDDLE_MOST_SPREAD: Rule = {
  ruleId: "median-mode-range",
  rule: "Median: the middle in order. Mode: the most common. Range: largest minus smallest.",
  concept:
    "Each says something else: where the middle is, what is usual, and how far apart things lie.",
};

const FAVOURITES = [
  ["colour", "blue, red, green, red, yellow, red, blue"],
  ["fruit", "plum, apple, pear, apple, grape, plum, apple"],
  ["pet", "cat, dog, rabbit, dog, cat, fish, dog"],
  ["sport", "tennis, football, running, football, judo, tennis, football"],
] as const;

/** Words can be counted, but not added up or put in order of size. */
function averageOfWords(random: Random): MadeQuestion {
  const [what, votes] = pick(FAVOURITES, random);
  return choice(
    `Seven children name their favourite ${what}: ${votes}. Which of these can you find?`,
    "the mode",
    [
      ["the mean", "You cannot add words up and share them out."],
      ["the median", "Words have no order of size, so there is no middle."],
      ["the range", "You cannot take one word away from another."],
    ],
    random,
    {
      hint: "Which of them needs no sums and no order?",
      ...taught({
        ...MIDDLE_MOST_SPREAD,
        steps: [
          { say: "These are words, so you can only count them." },
          { say: "What comes most often is the mode.", value: "the mode" },
        ],
      }),
    },
  );
}

function medianModeRange(level: Level, random: Random): MadeQuestion {
  const size = byLevel(level, 5, 6, 7);
  // One value stands twice, so that there is one mode.
  const different = shuffled(
    Array.from({ length: 15 }, (_, i) => i + 2),
    random,
  ).slice(0, size - 1);
  const mode = different[0]!;
  const values = shuffled([...different, mode], random);
  const order = ascending(values);
  const middle = (size - 1) / 2;
  const median = (order[Math.floor(middle)]! + order[Math.ceil(middle)]!) / 2;
  const range = order.at(-1)! - order[0]!;
  const story = pick(COUNTED, random);
  const visual: VisualSpec = {
    kind: "number-line",
    params: { min: order[0], max: order.at(-1), mark: median, step: 1 },
    caption: `From ${order[0]} to ${order.at(-1)}, with the median marked`,
  };
  if (level === 2 && random() < 0.3) return averageOfWords(random);
  if (level === 2) {
    const outlier = 10 * randInt(8, 15, random);
    const extremes = shuffled([...values.slice(0, 6), outlier], random);
    const [word, why] = pick(
      [
        ["median", "It stays in the middle, however large the largest number is."],
        ["mean", "One very large number pulls the whole total up."],
      ] as const,
      random,
    );
    return choice(
      `${story}: ${extremes.join(", ")}. ${
        word === "median"
          ? "Which average describes a usual value best?"
          : `Which average changes most because of the ${outlier}?`
      }`,
      `the ${word}`,
      [
        word === "median"
          ? ["the mean", `The ${outlier} pulls it far above all the other numbers.`]
          : ["the median", "It only asks which number is in the middle."],
        word === "median"
          ? ["the largest number", `That is the ${outlier}, the only one of its kind.`]
          : ["none of them", `The mean shares out the total, and the ${outlier} is part of it.`],
        ["the mode", "The mode only asks which number comes most often."],
      ],
      random,
      {
        hint: `Imagine the ${outlier} were 1,000. Which of them would notice?`,
        ...taught({
          ...MIDDLE_MOST_SPREAD,
          steps: [{ say: `One number, ${outlier}, is far from the rest.` }, { say: why }],
          visual: {
            kind: "number-line",
            params: { min: 0, max: outlier, mark: ascending(extremes)[3], step: 10 },
            caption: "The median stays where most numbers are.",
          },
          exam: {
            archetype: "Choosing the right average and saying why",
            trap: "Giving a reason that would fit any average.",
            check: "Does your reason mention the unusual number?",
            marks: 2,
            commandWord: "Explain",
            earns: ["The right average", "A reason about the extreme value"],
          },
        }),
      },
    );
  }
  const asked = pick(["median", "mode", "range"] as const, random);
  const answer = { median, mode, range }[asked];
  const unordered = (values[Math.floor(middle)]! + values[Math.ceil(middle)]!) / 2;
  return askNumber(
    `${story}: ${values.join(", ")}. What is the ${asked}?`,
    answer,
    [
      ...(asked === "median"
        ? ([[unordered, "Put the numbers in order first, then find the middle."]] as const)
        : ([[median, "That is the median, the middle number."]] as const)),
      ...(asked === "mode"
        ? []
        : ([[mode, "That is the mode: the number that comes most often."]] as const)),
      ...(asked === "range"
        ? []
        : ([[range, "That is the range: largest minus smallest."]] as const)),
      [order.at(-1)!, "That is the largest number."],
      [order[0]!, "That is the smallest number."],
    ],
    level,
    random,
    {
      hint: byHint[asked],
      ...taught({
        ...MIDDLE_MOST_SPREAD,
        steps: [
          { say: "Put the numbers in order.", expr: order.join(", ") },
          asked === "median"
            ? size % 2 === 1
              ? { say: "Take the one in the middle.", value: median }
              : {
                  say: "Two are in the middle. Go half way between them.",
                  expr: `(${order[Math.floor(middle)]} + ${order[Math.ceil(middle)]}) ÷ 2`,
                  value: median,
                }
            : asked === "mode"
              ? { say: `${mode} comes twice, all others once.`, value: mode }
              : {
                  say: "Take the smallest from the largest.",
                  expr: `${order.at(-1)} − ${order[0]}`,
                  value: range,
                },
        ],
        visual,
      }),
    },
  );
}

const byHint = {
  median: "Put them in order. Cross off one at each end until you reach the middle.",
  mode: "Which number comes up most often?",
  range: "How far is it from the smallest to the largest?",
};

const TABLES = [
  { value: "Goals", times: "Matches", each: "match" },
  { value: "Pets", times: "Children", each: "child" },
  { value: "Eggs", times: "Nests", each: "nest" },
  { value: "Texts", times: "Students", each: "student" },
];

const VALUE_TIMES_FREQUENCY: Rule = {
  ruleId: "mean-from-table",
  rule: "Mean from a table = total of (value × frequency) ÷ total frequency.",
  concept:
    "A frequency says how often a value comes. Multiplying is a short way of adding it that often.",
};

function meanFromTable(level: Level, random: Random): MadeQuestion {
  const { value, times, each } = pick(TABLES, random);
  // The frequencies are chosen so that the mean has one decimal place at most.
  const all = pick([10, 20], random);
  const split = [randInt(1, 3, random), randInt(2, 4, random), randInt(1, 2, random)].map(
    (part) => (part * all) / 10,
  );
  const frequencies = [all - sum(split), ...split] as number[];
  const start = level === 0 ? 1 : 0;
  const values = frequencies.map((_, i) => i + start);
  const products = values.map((size, i) => size * frequencies[i]!);
  const total = sum(products);
  const average = tidy(total / all, 2);
  const steps = [
    { say: "Multiply each value by its frequency.", expr: products.join(", ") },
    { say: "Add these up.", expr: products.join(" + "), value: total },
    { say: "Divide by the total frequency.", expr: `${total} ÷ ${all}`, value: average },
  ];
  const visual: VisualSpec = {
    kind: "graph",
    params: {
      kind: "bar",
      xs: values,
      ys: frequencies,
      categories: values.map(String),
      xLabel: value,
      yLabel: times,
    },
  };
  const exam = {
    archetype: "The mean from a frequency table",
    trap: "Dividing by the number of rows.",
    check: `Your mean must lie between ${values[0]} and ${values.at(-1)}.`,
    marks: 3,
    commandWord: "Work out",
    earns: ["Value × frequency", "The total", "Dividing by the total frequency"],
  };
  if (level === 0) {
    return fillTable(
      "Fill in the last column and the totals.",
      [value, times, `${value} × ${times}`],
      [
        ...values.map((size, i) => [size, frequencies[i]!, gap(products[i]!)]),
        ["Total", gap(all), gap(total)],
      ],
      {
        hint: `Row 2: how much is ${frequencies[1]} times ${values[1]}?`,
        ...taught({ ...VALUE_TIMES_FREQUENCY, steps: steps.slice(0, 2), visual, exam }),
      },
    );
  }
  if (level === 1) {
    const table = values
      .map((size, i) => `${value}: ${size}, ${times.toLowerCase()}: ${frequencies[i]}`)
      .join("\n");
    return askNumber(
      `${table}\nWhat is the mean number of ${value.toLowerCase()} per ${each}?`,
      average,
      [
        [
          tidy(total / values.length, 2),
          `Divide by all ${all} ${times.toLowerCase()}, not by the ${values.length} rows.`,
        ],
        [tidy(sum(values) / values.length, 2), "That leaves out how often each value comes."],
        [total, `That is all ${value.toLowerCase()} together. Share them out.`],
        [tidy(all / values.length, 2), "That is the mean of the frequencies."],
      ],
      level,
      random,
      {
        step: 0.5,
        hint: `How many ${value.toLowerCase()} are there altogether? How many ${times.toLowerCase()}?`,
        ...taught({ ...VALUE_TIMES_FREQUENCY, steps, visual, exam }),
      },
    );
  }
  const width = pick([10, 20, 30], random);
  const groups = frequencies.map((_, i) => [i * width, (i + 1) * width] as const);
  const middles = groups.map(([from, to]) => (from + to) / 2);
  const weighed = middles.map((middle, i) => middle * frequencies[i]!);
  const estimate = tidy(sum(weighed) / all, 2);
  const upper = tidy(sum(groups.map(([, to], i) => to * frequencies[i]!)) / all, 2);
  const lower = tidy(sum(groups.map(([from], i) => from * frequencies[i]!)) / all, 2);
  return askNumber(
    `Minutes spent on homework:\n${groups.map(([from, to], i) => `${from} to ${to}: ${count(frequencies[i]!, STUDENT)}`).join("\n")}\nEstimate the mean.`,
    estimate,
    [
      [upper, "You used the top of each group. Use its middle."],
      [lower, "You used the bottom of each group. Use its middle."],
      [
        tidy(sum(middles) / middles.length, 2),
        "That leaves out how many students are in each group.",
      ],
      [
        tidy(sum(weighed) / groups.length, 2),
        `Divide by all ${all} students, not by the ${groups.length} groups.`,
      ],
    ],
    level,
    random,
    {
      hint: "Nobody knows the exact times, so take the middle of each group.",
      ...taught({
        ...VALUE_TIMES_FREQUENCY,
        steps: [
          { say: "Take the middle of each group.", expr: listed(middles) },
          {
            say: "Multiply by the frequencies and add.",
            expr: weighed.join(" + "),
            valueText: grouped(sum(weighed)),
          },
          {
            say: "Divide by the total frequency.",
            expr: `${grouped(sum(weighed))} ÷ ${all}`,
            value: estimate,
          },
        ],
        visual: {
          ...visual,
          params: { kind: "bar", xs: middles, ys: frequencies, categories: middles.map(String) },
        },
        exam: { ...exam, check: `Your estimate must lie between ${lower} and ${upper}.` },
      }),
    },
  );
}

export const averages: Topic = {
  id: "averages",
  title: "Averages",
  year: 7,
  emoji: "⚖️",
  intro:
    "One number for a whole season, a whole class, a whole summer: that is what an average is for.",
  skills: [
    { id: "mean", label: "The mean", year: 6, emoji: "⚖️", make: mean },
    {
      id: "median-mode-range",
      label: "Median, mode and range",
      year: 7,
      emoji: "🎯",
      needs: ["mean"],
      make: medianModeRange,
    },
    {
      id: "mean-from-a-table",
      label: "The mean from a table",
      year: 9,
      emoji: "🗒️",
      needs: ["mean"],
      make: meanFromTable,
    },
  ],
};
