import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { FigureSpec, QuestionChart, VisualSpec } from "../../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { simplest, tidy } from "../numberTools/words.ts";
import { measured, wholeSlips } from "../shapeTools/answers.ts";
import type { Point } from "../shapeTools/pictures.ts";

const PARTS_OF_360: Rule = {
  ruleId: "pie-charts",
  rule: "The whole pie is 360° and stands for everybody. A slice's part of 360° is its part of the people.",
  concept: "Equal angles cut equal slices, so the angle grows just as the number does.",
};

const CHOICES = [
  { about: "How students come to school", names: ["Walk", "Bus", "Car", "Bike"] },
  { about: "Favourite sports of a club", names: ["Tennis", "Football", "Hockey", "Judo"] },
  { about: "Favourite ice cream", names: ["Vanilla", "Mint", "Mango", "Berry"] },
  { about: "Favourite instruments", names: ["Drums", "Guitar", "Keys", "Brass"] },
];

/** Slices in twelfths of the pie, so that counts and angles are whole. */
const SLICES = [
  [6, 3, 2, 1],
  [5, 4, 2, 1],
  [4, 3, 3, 2],
  [6, 4, 1, 1],
  [5, 3, 3, 1],
];

function pieCharts(level: Level, random: Random): MadeQuestion {
  const { about, names } = pick(CHOICES, random);
  const parts = shuffled(pick(SLICES, random), random);
  // Totals that divide 360 well.
  const each = pick([2, 3, 5, 6, 10], random);
  const people = 12 * each;
  const asked = randInt(0, 3, random);
  const part = parts[asked]!;
  const value = part * each;
  const angle = part * 30;
  const name = names[asked]!;
  const pie = (show: (part: number) => number): QuestionChart => ({
    kind: "pie",
    data: parts.map((size, i) => ({ label: names[i], value: show(size), deg: size * 30 })),
  });
  const visual: VisualSpec = {
    kind: "angle",
    params: { degrees: angle, on: "point", unknownLabel: "the others", label: name },
  };
  const exam = {
    archetype: "From a pie chart to numbers, and back",
    trap: "Comparing two pies by their slices when they stand for different totals.",
    check: "All the slices together must make 360°.",
    marks: 2,
    commandWord: "Work out",
    earns: ["The right fraction of 360°", "The answer"],
  };
  if (level === 0) {
    const fraction = simplest(part, 12);
    const wrong: Mistake[] = parts
      .filter((size) => size !== part)
      .map((size) => [simplest(size, 12), `That is the slice for ${names[parts.indexOf(size)]}.`]);
    return choice(
      `${about}: what fraction is ${name}?`,
      fraction,
      [
        ...wrong,
        [simplest(part, 12 - part), `Compare ${name} with everybody, not with the others.`],
        [simplest(1, value), "Put the number of this slice over the number of all."],
      ],
      random,
      {
        diagram: pie((size) => size * each),
        hint: "How many are there altogether? How many of them are in this slice?",
        ...taught({
          ...PARTS_OF_360,
          steps: [
            {
              say: "Add all the numbers.",
              expr: parts.map((size) => size * each).join(" + "),
              value: people,
            },
            {
              say: "Write it as a fraction and simplify.",
              expr: `${value}/${people} = ${fraction}`,
            },
          ],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    return askNumber(
      `${people} people were asked. ${value} of them chose ${name}. What angle does ${name} get in a pie chart?`,
      angle,
      wholeSlips(
        [value, "That is the number of people, not the angle."],
        [tidy((value / people) * 100), "That is the percentage. A whole pie has 360°."],
        [angle / 2, "A whole pie has 360°, not 180°."],
        [360 - angle, "That is the angle of all the others."],
      ),
      level,
      random,
      {
        writing: measured("°"),
        hint: "How many degrees does one person get?",
        ...taught({
          ...PARTS_OF_360,
          steps: [
            {
              say: "Find the angle for one person.",
              expr: `360 ÷ ${people}`,
              value: tidy(360 / people, 2),
            },
            { say: "Multiply.", expr: `${value} × 360 ÷ ${people}`, value: angle },
          ],
          visual,
          exam,
        }),
      },
    );
  }
  return askNumber(
    `${about}: the chart shows the angle of each slice in degrees. It stands for ${people} people. How many people are in the slice for ${name}?`,
    value,
    wholeSlips(
      [angle, "That is the angle, not the number of people."],
      [people - value, "That is everybody else."],
      [value / 2, "A whole pie has 360°, not 180°."],
      [2 * value, `What part of 360° is ${angle}°?`],
      [value + each, `What part of 360° is ${angle}°?`],
    ),
    level,
    random,
    {
      diagram: pie((size) => size * 30),
      hint: `What part of 360° is ${angle}°?`,
      ...taught({
        ...PARTS_OF_360,
        steps: [
          { say: "Find the part of the pie.", expr: `${angle} ÷ 360 = ${simplest(part, 12)}` },
          { say: "Take that part of the people.", expr: `${people} × ${angle} ÷ 360`, value },
        ],
        visual,
        exam,
      }),
    },
  );
}

const PATTERN_OF_POINTS: Rule = {
  ruleId: "correlation",
  rule: "Points that rise together: positive correlation. One up, the other down: negative. No pattern: none.",
  concept:
    "A line of best fit runs through the middle of the points and shows the trend, not every case.",
};

const LINE_OF_BEST_FIT: Rule = {
  ruleId: "line-of-best-fit",
  rule: "A line of best fit follows the points, with about as many above it as below.",
  concept: "It shows the trend, not every case, so it need not pass through any of the points.",
};

const RELATED = [
  { x: "hours of practice", y: "notes played right", trend: 1 },
  { x: "height of a child", y: "shoe size", trend: 1 },
  { x: "warmth of the day", y: "ice creams sold", trend: 1 },
  { x: "age of a car", y: "price", trend: -1 },
  { x: "speed of a runner", y: "time for the race", trend: -1 },
  { x: "warmth of the day", y: "hot drinks sold", trend: -1 },
  { x: "age of a tree", y: "width of its trunk", trend: 1 },
  { x: "size of a flat", y: "rent", trend: 1 },
  { x: "price of a toy", y: "number sold", trend: -1 },
  { x: "height of a mountain", y: "warmth at its top", trend: -1 },
  { x: "house number", y: "pets at home", trend: 0 },
  { x: "shoe size of a teacher", y: "results of the class", trend: 0 },
];

const NAMES = { 1: "positive", [-1]: "negative", 0: "none" } as Record<number, string>;

function scatterGraphs(level: Level, random: Random): MadeQuestion {
  if (level === 2) return bestFit(random);
  const { x, y, trend } = pick(RELATED, random);
  const points = Array.from({ length: 9 }, (_, i): Point => {
    const across = i + 1;
    const up = trend === 0 ? randInt(1, 9, random) : trend > 0 ? across : 10 - across;
    return [across, trend === 0 ? up : Math.min(10, Math.max(0, up + randInt(-1, 1, random)))];
  });
  if (trend === 0) {
    // The same heights on the way back: nothing rises or falls from left to right.
    for (const i of [0, 1, 2, 3]) points[8 - i] = [9 - i, points[i]![1]];
  }
  const figure: FigureSpec = {
    type: "plot",
    grid: { xMin: 0, xMax: 10, yMin: 0, yMax: 10, xStep: 2, yStep: 2 },
    xLabel: x,
    yLabel: y,
    points: points.map(([a, b]) => ({ x: a, y: b })),
    alt: `A scatter graph of ${y} against ${x}: ${points.map((point) => `(${point.join(", ")})`).join(" ")}`,
  };
  const seen: VisualSpec = {
    kind: "graph",
    params: { xs: points.map(([a]) => a), ys: points.map(([, b]) => b), xLabel: x, yLabel: y },
  };
  const meaning = {
    1: "when one grows, the other grows",
    [-1]: "when one grows, the other shrinks",
    0: "one says nothing about the other",
  } as Record<number, string>;
  const steps = [
    { say: "Follow the points from left to right." },
    { say: `Here ${meaning[trend]}.` },
    { say: trend === 0 ? "There is no correlation." : `The correlation is ${NAMES[trend]}.` },
  ];
  const kinds = [1, -1, 0];
  if (level === 0) {
    return choice(
      "What kind of correlation does the graph show?",
      NAMES[trend]!,
      kinds
        .filter((kind) => kind !== trend)
        .map((kind) => [NAMES[kind]!, `That would mean: ${meaning[kind]}.`]),
      random,
      {
        figure,
        hint: "Do the points climb, fall, or lie anywhere?",
        ...taught({ ...PATTERN_OF_POINTS, steps, visual: seen }),
      },
    );
  }
  return choice(
    `A scatter graph compares the ${x} and the ${y}. What would you expect it to show?`,
    `${NAMES[trend] === "none" ? "no" : NAMES[trend]} correlation: ${meaning[trend]}`,
    [
      ...kinds
        .filter((kind) => kind !== trend)
        .map(
          (kind): Mistake => [
            `${kind === 0 ? "no" : NAMES[kind]} correlation: ${meaning[kind]}`,
            "Think of a real case. What happens to one when the other grows?",
          ],
        ),
      [
        `${trend === -1 ? "positive" : "negative"} correlation: ${meaning[trend]}`,
        "You saw what happens, but that is not its name.",
      ],
    ],
    random,
    {
      hint: "Imagine a small one and a large one. Compare.",
      ...taught({ ...PATTERN_OF_POINTS, steps: steps.slice(1), visual: seen }),
    },
  );
}

function bestFit(random: Random): MadeQuestion {
  const slope = pick([1, -1], random);
  const start = slope > 0 ? randInt(0, 3, random) : randInt(8, 10, random);
  const xs = [1, 2, 3, 4, 5, 6];
  // As far above the line as below it, first and last alike, so that no other line fits better.
  const off = pick(
    [
      [1, -1, 0, 0, -1, 1],
      [-1, 1, 0, 0, 1, -1],
      [0, 1, -1, -1, 1, 0],
      [0, -1, 1, 1, -1, 0],
    ],
    random,
  );
  const points = xs.map((x, i): Point => [x, slope * x + start + off[i]!]);
  const line = `y = ${slope < 0 ? "−" : ""}x${start > 0 ? ` + ${start}` : ""}`;
  return {
    type: "draw-line",
    question: "Draw a line of best fit through these points.",
    answer: line,
    payload: {
      grid: { xMin: 0, xMax: 10, yMin: 0, yMax: 10, xStep: 1, yStep: 1 },
      points,
      target: { m: slope, c: start },
      // Several lines drawn by eye are good enough.
      tolM: 0.35,
      tolC: 1.2,
    },
    hint: "About as many points should lie above the line as below it.",
    ...taught({
      ...LINE_OF_BEST_FIT,
      steps: [
        { say: `The points ${slope > 0 ? "climb" : "fall"} by about 1 for each step across.` },
        { say: "Lay the line through their middle.", expr: line },
        { say: "Check: as many above as below.", why: "Then no side pulls the line away." },
      ],
      visual: {
        kind: "graph",
        params: { xs, ys: points.map(([, y]) => y), xLabel: "x", yLabel: "y" },
      },
      exam: {
        archetype: "Drawing and using a line of best fit",
        trap: "Joining the first point to the last one.",
        check: "Count the points above and below your line.",
        marks: 1,
        commandWord: "Draw",
      },
    }),
  };
}

const MEASURED = [
  { about: "time for a puzzle", verb: "needed", unit: "minutes" },
  { about: "way to school", verb: "needed", unit: "minutes" },
  { about: "points in a quiz", verb: "had", unit: "points" },
  { about: "points in a game", verb: "scored", unit: "points" },
];

const RUNNING_TOTAL: Rule = {
  ruleId: "cumulative-frequency",
  rule: "Median: read off at half of the total. Quartiles: at a quarter and at three quarters.",
  concept:
    "A running total says how many lie below each value, so half of it splits the data in two.",
};

const READ_THE_TOTAL: Rule = {
  ruleId: "read-a-running-total",
  rule: "Go up to the curve and across: so many have that much or less. All the others have more.",
  concept: "The curve adds up everybody from the left, so it never falls.",
};

function cumulativeFrequency(level: Level, random: Random): MadeQuestion {
  const quarter = pick([5, 10, 20], random);
  const total = 4 * quarter;
  // The curve passes through the quartiles on lines of the grid, so that they can be read exactly.
  const lower = 10 * randInt(1, 2, random);
  const median = lower + 10 * randInt(1, 2, random);
  const upper = median + 10 * randInt(1, 2, random);
  const end = upper + 10 * randInt(1, 2, random);
  const curve: Point[] = [
    [0, 0],
    [lower, quarter],
    [median, 2 * quarter],
    [upper, 3 * quarter],
    [end, total],
  ];
  const { about, verb, unit } = pick(MEASURED, random);
  const figure: FigureSpec = {
    type: "plot",
    grid: { xMin: 0, xMax: 80, yMin: 0, yMax: total, xStep: 10, yStep: quarter },
    xLabel: unit,
    yLabel: "students so far",
    curves: [{ points: curve }],
    alt: `Cumulative frequency of ${about}: ${curve.map(([x, y]) => `${y} students up to ${x}`).join(", ")}`,
  };
  const visual = (x: number, y: number): VisualSpec => ({
    kind: "graph",
    params: {
      kind: "line",
      xs: curve.map(([a]) => a),
      ys: curve.map(([, b]) => b),
      markX: x,
      markY: y,
      xLabel: unit,
      yLabel: "students",
    },
  });
  const exam = {
    archetype: "Median and quartiles from a cumulative frequency graph",
    trap: "Taking half of the scale at the bottom in place of half of the students.",
    check: "Half of the students must lie below your median.",
    marks: 2,
    commandWord: "Estimate",
    earns: ["Reading across at the right height", "The right value"],
  };
  if (level === 0) {
    const [x, y] = curve[randInt(1, 3, random)]!;
    const more = random() < 0.5;
    return askNumber(
      `${capitalise(about)}: the graph shows ${total} students. How many of them ${verb} ${more ? "more than" : "up to"} ${x} ${unit}?`,
      more ? total - y : y,
      wholeSlips(
        [more ? y : total - y, `That is how many ${verb} ${more ? "up to" : "more than"} ${x}.`],
        [x, "That is the number at the bottom. Read the height of the curve."],
        [total, "That is all of them."],
        [y + quarter, "You read one line too high."],
        [y - quarter, "You read one line too low."],
      ),
      level,
      random,
      {
        figure,
        hint: `Go up from ${x} to the curve, then across.`,
        ...taught({
          ...READ_THE_TOTAL,
          steps: [
            { say: `At ${x} the curve is at ${y}.`, why: "So many had that much or less." },
            ...(more
              ? [{ say: "The others had more.", expr: `${total} − ${y}`, value: total - y }]
              : []),
          ],
          visual: visual(x, y),
        }),
      },
    );
  }
  const wantMedian = level === 1;
  const answer = wantMedian ? median : upper - lower;
  return askNumber(
    `${capitalise(about)}: the graph shows ${total} students. Estimate the ${wantMedian ? "median" : "interquartile range"}, in ${unit}.`,
    answer,
    wantMedian
      ? [
          [2 * quarter, "That is half of the students. Read off the value below it."],
          [40, "That is half of the scale, not half of the students."],
          [lower, "That is the lower quartile, at a quarter of the students."],
          [upper, "That is the upper quartile, at three quarters of the students."],
          [median + 5, `Go across at exactly ${2 * quarter} students.`],
        ]
      : [
          [
            2 * quarter,
            "That is a number of students. Take the difference of the two values below.",
          ],
          [median, "That is the median."],
          [end, "That is the whole range."],
          [upper, "That is the upper quartile. Take the lower one away."],
        ],
    level,
    random,
    {
      step: 5,
      figure,
      hint: wantMedian
        ? `Go across at ${2 * quarter} students, then down.`
        : "Read off the values at one quarter and at three quarters of the students.",
      ...taught({
        ...RUNNING_TOTAL,
        steps: wantMedian
          ? [
              { say: "Halve the number of students.", expr: `${total} ÷ 2`, value: 2 * quarter },
              { say: `Go across to the curve and down: ${median}.`, value: median },
            ]
          : [
              { say: `At ${quarter} students read the lower quartile: ${lower}.` },
              { say: `At ${3 * quarter} students read the upper quartile: ${upper}.` },
              { say: "Take one from the other.", expr: `${upper} − ${lower}`, value: answer },
            ],
        visual: visual(wantMedian ? median : upper, wantMedian ? 2 * quarter : 3 * quarter),
        exam,
      }),
    },
  );
}

export const comparingData: Topic = {
  id: "comparing-data",
  title: "Pie charts, scatter and cumulative graphs",
  year: 9,
  emoji: "🥧",
  intro:
    "Some pictures show parts, some show connections, some show who comes first. Learn to read them all.",
  skills: [
    {
      id: "pie-charts",
      label: "Pie charts",
      year: 7,
      emoji: "🥧",
      needs: ["angles-on-a-line"],
      make: pieCharts,
    },
    {
      id: "scatter-graphs",
      label: "Scatter graphs",
      year: 8,
      emoji: "✨",
      needs: ["plotting-points"],
      make: scatterGraphs,
    },
    {
      id: "cumulative-frequency",
      label: "Cumulative frequency",
      year: 10,
      tier: "higher",
      emoji: "📈",
      needs: ["median-mode-range", "line-graphs"],
      make: cumulativeFrequency,
    },
  ],
};
