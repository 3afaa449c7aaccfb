import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { QuestionChart, VisualSpec } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, byLevel, fillTable, gap, type Rule } from "../numberTools/makers.ts";
import { count, type Thing } from "../numberTools/words.ts";
import { measured } from "../shapeTools/answers.ts";

/** Things counted for four names, so that every question reads right with each of them. */
const SURVEYS: { title: string; thing: Thing; symbol: string; names: string[] }[] = [
  {
    title: "Books read this month",
    thing: ["book", "books"],
    symbol: "📕",
    names: ["Ella", "Omar", "Zara", "Tom"],
  },
  {
    title: "Goals this season",
    thing: ["goal", "goals"],
    symbol: "⚽",
    names: ["Reds", "Blues", "Greens", "Lions"],
  },
  {
    title: "Ice creams sold",
    thing: ["ice cream", "ice creams"],
    symbol: "🍦",
    names: ["Monday", "Tuesday", "Friday", "Sunday"],
  },
  {
    title: "Trees planted",
    thing: ["tree", "trees"],
    symbol: "🌳",
    names: ["Year 3", "Year 4", "Year 5", "Year 6"],
  },
  {
    title: "Eggs collected",
    thing: ["egg", "eggs"],
    symbol: "🥚",
    names: ["Monday", "Tuesday", "Wednesday", "Thursday"],
  },
  {
    title: "Pumpkins picked",
    thing: ["pumpkin", "pumpkins"],
    symbol: "🎃",
    names: ["Aisha", "Finn", "Mei", "Leo"],
  },
];

interface Result {
  name: string;
  value: number;
}

/** A survey with four different results, each a multiple of `each`. */
function survey(each: number, most: number, random: Random) {
  const { title, thing, symbol, names } = pick(SURVEYS, random);
  const sizes = shuffled(
    Array.from({ length: most }, (_, i) => (i + 1) * each),
    random,
  );
  const results: Result[] = names.map((name, i) => ({ name, value: sizes[i]! }));
  const ranked = [...results].sort((a, b) => b.value - a.value);
  return { title, thing, symbol, results, ranked, total: sum(results.map(({ value }) => value)) };
}

const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);

function chart(kind: "bar" | "pictogram", title: string, results: Result[]): QuestionChart {
  return { kind, caption: title, data: results.map(({ name, value }) => ({ label: name, value })) };
}

const READ_THE_KEY: Rule = {
  ruleId: "pictogram-key",
  rule: "In a pictogram, the key says how many each picture stands for. Count in steps of that number.",
  concept: "One picture for several things keeps a chart short when the numbers are big.",
};

function pictograms(level: Level, random: Random): MadeQuestion {
  const each = byLevel(level, 1, 2, pick([5, 10], random));
  const { title, thing, symbol, results, ranked, total } = survey(
    each,
    level === 0 ? 8 : 6,
    random,
  );
  const [most, second, third, least] = ranked as [Result, Result, Result, Result];
  const visual: VisualSpec = {
    kind: "pictogram",
    params: {
      title,
      categories: results.map(({ name }) => name),
      counts: results.map(({ value }) => value),
      each,
      symbol,
    },
  };
  if (level === 0 && random() < 0.5) {
    const wanted = pick(["most", "fewest"], random);
    const right = wanted === "most" ? most : least;
    return choice(
      `Which one has the ${wanted} ${thing[1]}?`,
      right.name,
      results
        .filter(({ name }) => name !== right.name)
        .map(({ name, value }) => [
          name,
          `There are ${value} for ${name}, but ${right.value} for ${right.name}.`,
        ]),
      random,
      {
        diagram: chart("pictogram", title, results),
        hint: `Look for the ${wanted === "most" ? "tallest" : "shortest"} column.`,
        ...taught({
          ...READ_THE_KEY,
          steps: [
            { say: `Look for the ${wanted === "most" ? "tallest" : "shortest"} column.` },
            { say: `It belongs to ${right.name}.` },
          ],
          visual,
        }),
      },
    );
  }
  const picture = results
    .map(({ name, value }) => `${name}: ${symbol.repeat(value / each)}`)
    .join("\n");
  const key = `${symbol} = ${count(each, thing)}`;
  const asked = level === 2 ? null : pick([most, second, third], random);
  const answer = asked ? asked.value : most.value - least.value;
  return askNumber(
    `${title}\n${picture}\nKey: ${key}\n${
      asked
        ? `How many ${thing[1]} are there for ${asked.name}?`
        : `How many more ${thing[1]} are there for ${most.name} than for ${least.name}?`
    }`,
    answer,
    [
      ...(each > 1
        ? ([[answer / each, `Each picture stands for ${each}. You counted the pictures.`]] as const)
        : []),
      asked
        ? [total, "That is all of them together."]
        : [most.value, `That is how many there are for ${most.name}. How many more is that?`],
      [answer + each, "That is one picture too many."],
      ...(answer > each ? ([[answer - each, "That is one picture too few."]] as const) : []),
      [answer + 2 * each, "Count the pictures again."],
    ],
    level,
    random,
    {
      hint: `Read the key first: what does one ${symbol} stand for?`,
      ...taught({
        ...READ_THE_KEY,
        steps: [
          { say: `One picture stands for ${count(each, thing)}.` },
          asked
            ? {
                say: `Count the pictures for ${asked.name}.`,
                expr: `${asked.value / each} × ${each}`,
                value: asked.value,
              }
            : {
                say: `There are ${count((most.value - least.value) / each, ["picture", "pictures"])} more for ${most.name} than for ${least.name}.`,
                expr: `${(most.value - least.value) / each} × ${each}`,
                value: answer,
              },
        ],
        visual,
      }),
    },
  );
}

const READ_THEN_WORK: Rule = {
  ruleId: "read-then-work-out",
  rule: "First read the numbers you need off the chart. Then do the sum.",
  concept: "The height of a bar is a number. Comparing bars means comparing those numbers.",
};

function barCharts(level: Level, random: Random): MadeQuestion {
  const { title, thing, results, ranked, total } = survey(level === 0 ? 1 : 2, 12, random);
  const [most, second, third, least] = ranked as [Result, Result, Result, Result];
  const tasks = [
    {
      question: `How many more ${thing[1]} are there for ${most.name} than for ${third.name}?`,
      answer: most.value - third.value,
      expr: `${most.value} − ${third.value}`,
      slips: [
        [most.value, `That is the bar for ${most.name}. Compare it with the other one.`],
        [most.value + third.value, "You added. “How many more” asks for the difference."],
        [most.value - second.value, `You compared it with ${second.name}.`],
      ],
    },
    {
      question: `How many ${thing[1]} are there altogether?`,
      answer: total,
      expr: results.map(({ value }) => value).join(" + "),
      slips: [
        [most.value, "That is only the tallest bar."],
        [total - least.value, `You forgot the bar for ${least.name}.`],
        [total - third.value, `You forgot the bar for ${third.name}.`],
      ],
    },
    {
      question: `How many more ${thing[1]} are there for ${most.name} and ${least.name} together than for ${third.name}?`,
      answer: most.value + least.value - third.value,
      expr: `${most.value} + ${least.value} − ${third.value}`,
      slips: [
        [most.value + least.value, `Now take away the bar for ${third.name}.`],
        [most.value + least.value + third.value, "You added all three bars."],
        [most.value - third.value, `You forgot to add ${least.name}.`],
      ],
    },
  ] as { question: string; answer: number; expr: string; slips: [number, string][] }[];
  const { question, answer, expr, slips } = tasks[level]!;
  return askNumber(
    question,
    answer,
    [...slips, [answer + 1, "Read the numbers on the bars again."]],
    level,
    random,
    {
      diagram: chart("bar", title, results),
      hint: "Write down the numbers of the bars that you need.",
      ...taught({
        ...READ_THEN_WORK,
        steps: [
          { say: "Read the bars that the question names." },
          { say: "Do the sum.", expr, value: answer },
        ],
        visual: {
          kind: "graph",
          params: {
            kind: "bar",
            title,
            xs: results.map((_, i) => i),
            ys: results.map(({ value }) => value),
            categories: results.map(({ name }) => name),
          },
        },
        exam: {
          archetype: "Comparing the bars of a chart",
          trap: "Giving the height of one bar when a difference is wanted.",
          check: "Does the question say “more than”, “altogether” or just “how many”?",
          marks: level === 2 ? 2 : 1,
        },
      }),
    },
  );
}

const TRIPS = [
  { rows: ["Year 3", "Year 4"], cols: ["Zoo", "Museum"] },
  { rows: ["Children", "Teachers"], cols: ["Walk", "Bus"] },
  { rows: ["Adults", "Children"], cols: ["Tea", "Juice"] },
  { rows: ["Saturday", "Sunday"], cols: ["Sun", "Rain"] },
  { rows: ["Cats", "Dogs"], cols: ["Young", "Old"] },
];

const ROWS_AND_COLUMNS: Rule = {
  ruleId: "two-way-tables",
  rule: "Every row and every column adds up to its total. Start where only one number is missing.",
  concept:
    "The same things are counted twice, once by row and once by column, so both totals agree.",
};

function twoWayTables(level: Level, random: Random): MadeQuestion {
  const { rows, cols } = pick(TRIPS, random);
  const size = () => randInt(3, byLevel(level, 12, 20, 30), random);
  const [a, b, c, d] = [size(), size(), size(), size()] as [number, number, number, number];
  const cells = [
    [a, b, a + b],
    [c, d, c + d],
    [a + c, b + d, a + b + c + d],
  ];
  // Each set leaves a way to go on: there is always a row or a column with one gap.
  const open = byLevel(level, ["02", "12"], ["01", "10", "22"], ["00", "02", "11", "12", "21"]);
  const names = [...rows, "Total"];
  const steps = byLevel(
    level,
    [
      { say: `Add the row ${rows[0]}.`, expr: `${a} + ${b}`, value: a + b },
      { say: `Add the row ${rows[1]}.`, expr: `${c} + ${d}`, value: c + d },
    ],
    [
      { say: `Row ${rows[0]}: take away from its total.`, expr: `${a + b} − ${a}`, value: b },
      { say: `Row ${rows[1]}: take away from its total.`, expr: `${c + d} − ${d}`, value: c },
      { say: "Add the two row totals.", expr: `${a + b} + ${c + d}`, value: a + b + c + d },
    ],
    [
      { say: `Start in the column ${cols[0]}.`, expr: `${a + c} − ${c}`, value: a },
      { say: `Now the row ${rows[0]} is easy.`, expr: `${a} + ${b}`, value: a + b },
      {
        say: "The bottom row has one gap.",
        expr: `${a + b + c + d} − ${a + c}`,
        value: b + d,
      },
      { say: `Finish the column ${cols[1]}.`, expr: `${b + d} − ${b}`, value: d },
      { say: `Add the row ${rows[1]}.`, expr: `${c} + ${d}`, value: c + d },
    ],
  );
  return fillTable(
    "Fill in the missing numbers.",
    ["", ...cols, "Total"],
    cells.map((row, r) => [
      names[r]!,
      ...row.map((value, col) => (open.includes(`${r}${col}`) ? gap(value) : value)),
    ]),
    {
      hint: "Look for a row or a column in which only one number is missing.",
      ...taught({
        ...ROWS_AND_COLUMNS,
        steps,
        visual: {
          kind: "part-whole",
          params: { whole: a + b, parts: [a, b], labels: cols },
          caption: `The row ${rows[0]}`,
        },
      }),
    },
  );
}

const FOLLOW_THE_LINE: Rule = {
  ruleId: "line-graphs",
  rule: "Go up from the time to the line, then across to the scale. The steeper the line, the faster the change.",
  concept: "A line joins measurements, so it also shows what happened in between.",
};

function lineGraphs(level: Level, random: Random): MadeQuestion {
  if (level === 2) return journeyGraph(random);
  if (level === 0) {
    const hours = ["8 am", "10 am", "12 noon", "2 pm", "4 pm"];
    const peak = randInt(1, 3, random);
    const top = randInt(14, 24, random);
    const degrees = hours.map((_, i) => top - randInt(2, 3, random) * Math.abs(i - peak));
    const rise = degrees.slice(1).map((value, i) => Math.abs(value - degrees[i]!));
    const warmest = random() < 0.6 || rise.filter((step) => step === Math.max(...rise)).length > 1;
    const diagram: QuestionChart = {
      kind: "line",
      caption: "Temperature in the playground",
      data: hours.map((xLabel, x) => ({ x, xLabel, y: degrees[x] })),
    };
    const visual: VisualSpec = {
      kind: "graph",
      params: {
        kind: "line",
        xs: hours.map((_, i) => i),
        ys: degrees,
        categories: hours,
        yLabel: "°C",
        markX: peak,
        markY: top,
      },
    };
    const coldest = degrees.indexOf(Math.min(...degrees));
    const onlyOne = degrees.filter((value) => value === degrees[coldest]).length === 1;
    const [question, right] =
      warmest || !onlyOne ? ["When was it warmest?", peak] : ["When was it coldest?", coldest];
    const high = right === peak;
    return choice(
      question,
      hours[right]!,
      hours
        .filter((_, i) => i !== right)
        .map((hour) => [hour, `The line is ${high ? "higher" : "lower"} at another time.`]),
      random,
      {
        diagram,
        hint: `Where is the ${high ? "highest" : "lowest"} point of the line?`,
        ...taught({
          ...FOLLOW_THE_LINE,
          steps: [
            { say: `Find the ${high ? "highest" : "lowest"} point.` },
            { say: `Go straight down: it is at ${hours[right]}.` },
          ],
          visual,
        }),
      },
    );
  }
  const weeks = Array.from({ length: 7 }, (_, week) => week);
  const heights = [0];
  for (const week of weeks.slice(1)) heights.push(heights[week - 1]! + 2 * randInt(1, 3, random));
  const from = randInt(1, 4, random);
  const to = from + randInt(1, 2, random);
  const between = random() < 0.5;
  const answer = between ? heights[to]! - heights[from]! : heights[from]!;
  const plant = pick(["bean", "sunflower", "tomato plant", "sweet pea"], random);
  return askNumber(
    between
      ? `The graph shows a ${plant}. How much did it grow from week ${from} to week ${to}?`
      : `The graph shows a ${plant}. How tall was it in week ${from}?`,
    answer,
    between
      ? [
          [heights[to]!, `That is how tall it was in week ${to}. How much taller had it become?`],
          [heights[from]!, `That is how tall it was in week ${from}.`],
          [to - from, "That is the number of weeks."],
          [answer + 2, "Read the scale again: each line is 4 cm."],
        ]
      : [
          [heights[from + 1]!, `That is week ${from + 1}.`],
          [heights[from - 1]!, `That is week ${from - 1}.`],
          [answer + 1, "Half way between two lines is 2 cm more, not 1 cm."],
          [answer - 1, "Half way between two lines is 2 cm more, not 1 cm."],
        ],
    level,
    random,
    {
      writing: measured("cm"),
      figure: {
        type: "plot",
        grid: { xMin: 0, xMax: 6, yMin: 0, yMax: 36, xStep: 1, yStep: 4 },
        xLabel: "weeks",
        yLabel: "height in cm",
        curves: [{ points: weeks.map((week) => [week, heights[week]]) }],
        points: weeks.map((week) => ({ x: week, y: heights[week] })),
        alt: `Height of a ${plant} in cm: ${weeks.map((week) => `week ${week}, ${heights[week]}`).join("; ")}`,
      },
      hint: `Find week ${from} at the bottom and go straight up to the line.`,
      ...taught({
        ...FOLLOW_THE_LINE,
        steps: between
          ? [
              { say: `In week ${from} it was ${heights[from]} cm tall.` },
              { say: `In week ${to} it was ${heights[to]} cm tall.` },
              {
                say: "Find the difference.",
                expr: `${heights[to]} − ${heights[from]}`,
                value: answer,
              },
            ]
          : [
              { say: `Go up from week ${from} to the line.` },
              { say: `Go across to the scale: ${answer} cm.`, value: answer },
            ],
        visual: {
          kind: "graph",
          params: {
            kind: "line",
            xs: weeks,
            ys: heights,
            markX: from,
            markY: heights[from],
            xLabel: "weeks",
            yLabel: "cm",
          },
        },
      }),
    },
  );
}

/** A ride with a rest in the middle: the flat part of the line. */
function journeyGraph(random: Random): MadeQuestion {
  const out = randInt(1, 2, random);
  const rest = randInt(1, 2, random);
  const back = randInt(1, 2, random);
  const first = 5 * randInt(2, 4, random);
  const second = 5 * randInt(1, 3, random);
  const times = [0, out, out + rest, out + rest + back];
  const far = [0, first, first, first + second];
  const tasks = [
    {
      question: "For how many hours did the cyclist rest?",
      answer: rest,
      slips: [
        [out + rest, "That is when the rest was over. When did it begin?"],
        [out, "That is when the rest began. How long is the flat part?"],
        [times[3]!, "That is the whole ride."],
      ],
      say: `The line is flat from hour ${out} to hour ${out + rest}.`,
      expr: `${out + rest} − ${out}`,
      unit: "h",
    },
    {
      question: "How many kilometres did the cyclist ride after the rest?",
      answer: second,
      slips: [
        [first + second, "That is the whole way. Take off what came before the rest."],
        [first, "That was before the rest."],
        [second + 5, "Read the scale again: each line is 5 km."],
      ],
      say: `The line rises from ${first} km to ${first + second} km.`,
      expr: `${first + second} − ${first}`,
      unit: "km",
    },
  ] as {
    question: string;
    answer: number;
    slips: [number, string][];
    say: string;
    expr: string;
    unit: string;
  }[];
  const { question, answer, slips, say, expr, unit } = pick(tasks, random);
  return askNumber(
    `The graph shows a bike ride. ${question}`,
    answer,
    [...slips, [answer + 2, "Read the two ends of that part of the line again."]],
    2,
    random,
    {
      writing: measured(unit),
      figure: {
        type: "plot",
        grid: { xMin: 0, xMax: 6, yMin: 0, yMax: 35, xStep: 1, yStep: 5 },
        xLabel: "hours",
        yLabel: "km from home",
        curves: [{ points: times.map((time, i) => [time, far[i]]) }],
        alt: `Distance from home in km: ${times.map((time, i) => `hour ${time}, ${far[i]}`).join("; ")}`,
      },
      hint: "What does the line do while the cyclist stands still?",
      ...taught({
        ...FOLLOW_THE_LINE,
        steps: [
          { say: "While the cyclist rests, time goes on but the distance does not change." },
          { say, expr, value: answer },
        ],
        visual: {
          kind: "graph",
          params: { kind: "line", xs: times, ys: far, xLabel: "hours", yLabel: "km" },
        },
        exam: {
          archetype: "Reading a distance–time graph",
          trap: "Reading one end of the line in place of the difference.",
          check: "A flat line means: standing still.",
          marks: 1,
        },
      }),
    },
  );
}

export const readingCharts: Topic = {
  id: "reading-charts",
  title: "Reading charts and tables",
  year: 4,
  emoji: "📊",
  intro:
    "Who scored most, and when was it warmest? A good chart answers before you have finished asking.",
  skills: [
    { id: "pictograms", label: "Pictograms", year: 2, emoji: "🍦", make: pictograms },
    {
      id: "bar-charts",
      label: "Bar charts",
      year: 3,
      emoji: "📊",
      needs: ["pictograms"],
      make: barCharts,
    },
    {
      id: "two-way-tables",
      label: "Two-way tables",
      year: 4,
      emoji: "🗒️",
      make: twoWayTables,
    },
    {
      id: "line-graphs",
      label: "Line graphs",
      year: 5,
      emoji: "📈",
      needs: ["bar-charts", "plotting-points"],
      make: lineGraphs,
    },
  ],
};
