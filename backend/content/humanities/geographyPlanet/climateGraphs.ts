import { withMinus } from "../../../../src/core/numbers.ts";
import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { QuestionChart } from "../../../../src/questions/types.ts";
import { choice, numberChoice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";

interface Climate {
  place: string;
  kind: string;
  /** Degrees Celsius and millimetres of rain, January to December, rounded. */
  heat: readonly number[];
  rain: readonly number[];
}

const CLIMATES: readonly Climate[] = [
  {
    place: "London",
    kind: "mild, with rain all year",
    heat: [6, 6, 8, 10, 14, 17, 19, 19, 16, 12, 9, 6],
    rain: [59, 45, 41, 43, 46, 47, 46, 53, 50, 65, 67, 57],
  },
  {
    place: "Cairo",
    kind: "hot desert, almost no rain",
    heat: [14, 15, 18, 22, 25, 28, 29, 29, 27, 24, 19, 15],
    rain: [5, 4, 4, 1, 0, 0, 0, 0, 0, 1, 4, 6],
  },
  {
    place: "Mumbai",
    kind: "hot, with heavy summer rain",
    heat: [24, 25, 27, 29, 30, 29, 28, 27, 28, 29, 28, 26],
    rain: [0, 0, 0, 1, 11, 537, 920, 560, 383, 91, 11, 2],
  },
  {
    place: "Athens",
    kind: "hot, dry summers and wet winters",
    heat: [10, 11, 13, 17, 22, 27, 29, 29, 25, 20, 15, 11],
    rain: [56, 47, 41, 30, 22, 12, 6, 6, 20, 52, 62, 70],
  },
  {
    place: "Moscow",
    kind: "freezing winters and warm summers",
    heat: [-6, -6, 0, 7, 14, 17, 20, 18, 12, 6, 0, -4],
    rain: [53, 44, 39, 37, 61, 78, 84, 78, 66, 70, 52, 51],
  },
];

const MONTHS =
  "January February March April May June July August September October November December".split(
    " ",
  );

function monthChart(values: readonly number[], caption: string): QuestionChart {
  return {
    kind: "bar",
    caption,
    data: values.map((value, i) => ({ label: MONTHS[i]?.slice(0, 1), value })),
  };
}

export function climateGraphs(level: Level, random: Random): MadeQuestion {
  const [shown, ...others] = shuffled(CLIMATES, random) as [Climate, ...Climate[]];
  const { place, kind, heat, rain } = shown;
  const lesson = {
    rule: "Read the title, the axes and the highest and lowest bar before anything else.",
    ruleId: "title-axes-highest-lowest",
    concept:
      "Weather is what you see today. Climate is the pattern of many years, and a graph shows it at a glance.",
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: heat.map((_, i) => i + 1),
        ys: heat,
        categories: MONTHS.map((month) => month.slice(0, 1)),
        yLabel: "°C",
        title: `Temperature in ${place}`,
      },
    },
  };
  const month = (i: number) => MONTHS[i] as string;
  if (level === 0 && random() < 0.6) {
    const asked = randInt(1, 10, random);
    const bar = (i: number) => heat[i] as number;
    return numberChoice(
      `What is the temperature in ${place} in ${month(asked)}?`,
      bar(asked),
      [asked - 1, asked + 1, (asked + 6) % 12].map((i) => [
        bar(i),
        `That is ${month(i)}. Count the months from the left.`,
      ]),
      random,
      {
        show: (value) => `${withMinus(value)} °C`,
        diagram: monthChart(heat, `Temperature in ${place} (°C)`),
        hint: "The letters are the months, from January to December.",
        ...taught({
          steps: [
            { say: "Find the month.", expr: month(asked), value: `bar ${asked + 1}` },
            {
              say: "Read its bar.",
              expr: `bar ${asked + 1}`,
              value: `${withMinus(bar(asked))} °C`,
            },
          ],
          ...lesson,
        }),
      },
    );
  }
  if (level === 0) {
    const wettest = rain.indexOf(Math.max(...rain));
    return choice(
      `In which month does ${place} get the most rain?`,
      month(wettest),
      [
        [
          month(rain.indexOf(Math.min(...rain))),
          "That is the driest month. Look for the highest bar.",
        ],
        [month((wettest + 11) % 12), "That is the month before. Check the letter under the bar."],
        [month((wettest + 1) % 12), "That is the month after. Check the letter under the bar."],
      ],
      random,
      {
        diagram: monthChart(rain, `Rain in ${place} (mm)`),
        hint: "Find the highest bar. Then count the months from the left.",
        ...taught({
          steps: [
            { say: "Find the highest bar.", expr: "highest bar", value: `${rain[wettest]} mm` },
            { say: "Read the month below it.", expr: `bar ${wettest + 1}`, value: month(wettest) },
          ],
          ...lesson,
          visual: {
            kind: "graph",
            params: {
              ...lesson.visual.params,
              kind: "bar",
              ys: rain,
              markX: wettest + 1,
              markY: rain[wettest],
              yLabel: "mm",
              title: `Rain in ${place}`,
            },
          },
        }),
      },
    );
  }
  if (level === 2 && random() < 0.6) {
    // Without the name of a season: July is summer in London and the monsoon in Mumbai.
    const first = pick([2, 5, 8], random);
    const bars = rain.slice(first, first + 3);
    const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
    return numberChoice(
      `How much rain falls in ${place} from ${month(first)} to ${month(first + 2)}?`,
      sum(bars),
      [
        [Math.max(...bars), "That is one month only. Add all three."],
        [sum(bars.slice(0, 2)), `You left out ${month(first + 2)}.`],
        [sum(rain), "That is the rain of the whole year."],
      ],
      random,
      {
        show: (value) => `${value} mm`,
        diagram: monthChart(rain, `Rain in ${place} (mm)`),
        hint: `Find the bars of ${month(first)}, ${month(first + 1)} and ${month(first + 2)}.`,
        ...taught({
          steps: [{ say: "Add the three bars.", expr: bars.join(" + "), value: `${sum(bars)} mm` }],
          ...lesson,
        }),
      },
    );
  }
  if (level === 1 && random() < 0.6) {
    const [warm, cold] = [randInt(5, 8, random), pick([0, 1, 2, 3, 10, 11], random)];
    const [more, less] = [heat[warm] as number, heat[cold] as number];
    return numberChoice(
      `How many degrees warmer is ${month(warm)} than ${month(cold)} in ${place}?`,
      more - less,
      [
        [more, `That is the temperature in ${month(warm)}.`],
        [more + less, "You added. “How many degrees warmer” asks for the difference."],
        [less, `That is the temperature in ${month(cold)}.`],
      ],
      random,
      {
        show: (value) => `${withMinus(value)} °C`,
        diagram: monthChart(heat, `Temperature in ${place} (°C)`),
        hint: "Find both bars. How far apart are they?",
        ...taught({
          steps: [
            {
              say: `Take ${month(cold)} from ${month(warm)}.`,
              expr: less < 0 ? `${more} − (${withMinus(less)})` : `${more} − ${less}`,
              value: more - less,
              valueText: `${more - less} °C`,
            },
          ],
          ...lesson,
        }),
      },
    );
  }
  if (level === 1) {
    const [most, least] = [Math.max(...heat), Math.min(...heat)];
    return numberChoice(
      `What is the temperature range of ${place}, from the coldest to the warmest month?`,
      most - least,
      [
        [most, "That is the warmest month. The range is the distance to the coldest one."],
        [most + least, "You added. The range is a difference."],
        [least, "That is the coldest month."],
      ],
      random,
      {
        show: (value) => `${withMinus(value)} °C`,
        diagram: monthChart(heat, `Temperature in ${place} (°C)`),
        hint: "Find the highest and the lowest bar. How far apart are they?",
        ...taught({
          steps: [
            {
              say: "Take the lowest value from the highest one.",
              expr: least < 0 ? `${most} − (${withMinus(least)})` : `${most} − ${least}`,
              value: most - least,
              valueText: `${most - least} °C`,
            },
          ],
          ...lesson,
        }),
      },
    );
  }
  const isRain = kind.includes("rain") || kind.includes("wet");
  return choice(
    "Which climate does this graph show?",
    kind,
    others
      .filter((other) => (isRain ? other.place !== "Moscow" : true))
      .map((other) => [
        other.kind,
        `That is the climate of ${other.place}. Compare summer and winter in the graph again.`,
      ]),
    random,
    {
      diagram: monthChart(isRain ? rain : heat, isRain ? "Rain (mm)" : "Temperature (°C)"),
      hint: "Is it the same all year, or does one season stand out?",
      ...taught({
        steps: [
          { say: "Compare the bars of summer (June to August) with those of winter." },
          { say: "Find the description that fits both.", expr: "climate", value: kind },
        ],
        ...lesson,
        exam: {
          archetype: "Describe a climate graph",
          trap: "Reading out every month instead of describing the pattern.",
          check: "Have you named the highest value, the lowest value and the season of each?",
          marks: 3,
          commandWord: "Describe",
          earns: ["the pattern over the year", "figures from the graph with their unit"],
        },
      }),
    },
  );
}
