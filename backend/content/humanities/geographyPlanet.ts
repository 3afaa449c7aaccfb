import { withMinus } from "../../../src/core/numbers.ts";
import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import type { QuestionChart } from "../../../src/questions/types.ts";
import { choice, numberChoice, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import {
  askFact,
  type Claim,
  type Fact,
  type Lesson,
  matchFacts,
  orderSteps,
  type Reasoned,
  sortInto,
  tickAll,
  trueOrFalse,
  WORD_MEANINGS,
} from "./facts.ts";
import {
  INK,
  labelTheParts,
  nameThePart,
  type Picture,
  pressThePart,
  type Stroke,
  word,
} from "./pictures.ts";
import { type Explained, explainWhy } from "./reasons.ts";

const SKY = "#e0f2fe";
const WATER = "#60a5fa";
const GRASS = "#bbf7d0";
const ROCK = "#d6d3d1";

function ground(w: number, h: number, fill: string): Stroke {
  return { t: "rect", x: 0, y: 0, w, h, fill, stroke: fill };
}

const VOLCANO: Picture = {
  w: 320,
  h: 270,
  draw: [
    ground(320, 270, SKY),
    { t: "ellipse", cx: 160, cy: 34, rx: 44, ry: 20, fill: "#9ca3af", stroke: "#6b7280" },
    { t: "ellipse", cx: 192, cy: 24, rx: 34, ry: 16, fill: "#9ca3af", stroke: "#6b7280" },
    { t: "rect", x: 0, y: 176, w: 320, h: 94, fill: "#a8a29e", stroke: "#78716c", sw: 1.5 },
    { t: "poly", points: "36,176 138,62 182,62 284,176", fill: ROCK, stroke: INK },
    { t: "line", x1: 72, y1: 160, x2: 140, y2: 82, stroke: "#78716c", w: 2 },
    { t: "line", x1: 248, y1: 160, x2: 180, y2: 82, stroke: "#78716c", w: 2 },
    { t: "poly", points: "153,66 167,66 169,214 151,214", fill: "#f97316", stroke: "#c2410c" },
    { t: "ellipse", cx: 160, cy: 222, rx: 74, ry: 22, fill: "#f97316", stroke: "#c2410c" },
    { t: "path", d: "M 176 62 Q 200 92 214 108 Q 232 130 250 150", stroke: "#dc2626", w: 8 },
    { t: "ellipse", cx: 160, cy: 62, rx: 22, ry: 6, fill: "#7c2d12", stroke: INK },
  ],
  parts: [
    {
      name: "ash cloud",
      x: 176,
      y: 38,
      label: [266, 30],
      says: "The ash cloud is made of tiny pieces of rock blown high into the air.",
    },
    { name: "crater", x: 160, y: 60, label: [54, 46], says: "The crater is the bowl at the top." },
    {
      name: "main vent",
      x: 160,
      y: 130,
      label: [54, 110],
      says: "The main vent is the pipe through which the magma rises.",
    },
    {
      name: "lava flow",
      x: 224,
      y: 120,
      label: [268, 100],
      says: "A lava flow is melted rock running down the side.",
    },
    {
      name: "magma chamber",
      x: 130,
      y: 224,
      label: [52, 248],
      says: "The magma chamber is the store of melted rock deep under the volcano.",
    },
  ],
};

const VOLCANO_LESSON: Lesson = {
  hint: "Follow the melted rock on its way: from deep below, up, out and down the side.",
  method: "Follow the melted rock from the bottom to the top.",
  rule: "Magma under the ground is called lava as soon as it comes out.",
  ruleId: "magma-below-lava-above",
  concept:
    "Deep inside, the Earth is hot enough to melt rock. Where the crust has gaps, it can rise.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["crater", "main vent", "magma chamber", "lava flow"],
      xs: [43, 50, 42, 74],
      ys: [82, 50, 12, 52],
      shape: "volcano",
    },
  },
};

function volcanoes(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return nameThePart(
      VOLCANO,
      "What is the marked part of the volcano called?",
      VOLCANO_LESSON,
      random,
    );
  }
  if (level === 1) {
    return labelTheParts(VOLCANO, "Give every marked part its name.", 3, VOLCANO_LESSON, random);
  }
  return tickAll(
    "Why do many people live near volcanoes?",
    [
      ["The soil is very good for farming", "Old ash turns into rich soil."],
      ["Visitors come to see them", "So there are jobs in hotels and as guides."],
      ["Hot water from the ground heats homes", "In Iceland most homes are heated in this way."],
      ["Useful rocks and minerals are found there", "People can sell them."],
    ],
    [
      ["It never rains there", "Volcanoes do not stop the rain."],
      ["Volcanoes never erupt twice", "Many erupt again and again."],
      ["Ash is healthy to breathe", "Ash harms the lungs."],
      ["The ground there is always flat", "The slopes are steep."],
    ],
    {
      ...VOLCANO_LESSON,
      hint: "What could be useful about warm ground, old ash and a famous mountain?",
      method: "Ask of each sentence whether it is true, and whether it would help people.",
    },
    random,
  );
}

const WATER_WORDS: readonly Fact[] = [
  [
    "evaporation",
    "liquid water turns into vapour",
    "In evaporation, warm water turns into vapour and rises.",
  ],
  [
    "condensation",
    "vapour cools and turns into tiny drops",
    "In condensation, vapour cools into the drops of a cloud.",
  ],
  [
    "precipitation",
    "water falls as rain, snow or hail",
    "Precipitation is rain, snow, sleet or hail.",
  ],
  [
    "run-off",
    "water flows over the land into rivers",
    "Run-off is water that flows over the land into rivers.",
  ],
];

const WATER_CLAIMS: readonly Claim[] = [
  [
    "The heat of the sun keeps the water cycle going.",
    "The pull of the Moon keeps the water cycle going.",
    "The sun's heat lifts water into the air. The Moon moves the tides.",
  ],
  [
    "Rain is not salty, even when the water comes from the sea.",
    "Rain is salty when the water comes from the sea.",
    "When sea water evaporates, the salt stays behind.",
  ],
  [
    "Some of the rain sinks into the ground.",
    "All of the rain runs straight into rivers.",
    "The rain that sinks in feeds springs and wells.",
  ],
  [
    "Plants give off water vapour through their leaves.",
    "Plants keep all the water that they take in.",
    "They give off most of it again. This is called transpiration.",
  ],
  [
    "It often rains more on hills than on flat land beside them.",
    "It hardly ever rains on hills.",
    "Air that has to rise over a hill cools, and its vapour turns into drops.",
  ],
  [
    "More rain runs off a car park than off the soil of a wood.",
    "More rain runs off the soil of a wood than off a car park.",
    "Soil and roots soak water up. Tarmac does not.",
  ],
];

const WATER_STORY = [
  "The sun warms the sea",
  "Water rises into the air as vapour",
  "The vapour cools and makes clouds",
  "Rain falls on the hills",
  "Rivers carry the water back to the sea",
];

const WATER_CYCLE: Picture = {
  w: 320,
  h: 250,
  draw: [
    ground(320, 250, SKY),
    { t: "circle", cx: 286, cy: 32, r: 18, fill: "#fde047", stroke: "#ca8a04" },
    { t: "poly", points: "0,190 60,86 110,150 150,196 0,196", fill: ROCK, stroke: INK },
    { t: "rect", x: 0, y: 190, w: 170, h: 60, fill: GRASS, stroke: GRASS },
    { t: "rect", x: 166, y: 200, w: 154, h: 50, fill: WATER, stroke: "#2563eb", sw: 1.5 },
    { t: "path", d: "M 62 120 Q 80 160 96 184 Q 130 216 168 212", stroke: WATER, w: 7 },
    { t: "ellipse", cx: 122, cy: 46, rx: 38, ry: 16, fill: "#ffffff", stroke: "#64748b" },
    { t: "ellipse", cx: 92, cy: 52, rx: 26, ry: 13, fill: "#ffffff", stroke: "#64748b" },
    ...[70, 84, 98].map(
      (x): Stroke => ({ t: "line", x1: x, y1: 72, x2: x - 6, y2: 92, stroke: "#2563eb", w: 2 }),
    ),
    ...[220, 240, 260].map(
      (x): Stroke => ({
        t: "path",
        d: `M ${x} 192 q 8 -14 0 -28 q -8 -14 0 -28 m -5 8 l 5 -9 l 5 9`,
        stroke: "#0284c7",
        w: 2,
      }),
    ),
  ],
  parts: [
    {
      name: "evaporation",
      x: 240,
      y: 164,
      label: [268, 104],
      says: "Evaporation: the sun warms the sea and water rises as vapour.",
    },
    {
      name: "condensation",
      x: 130,
      y: 44,
      label: [196, 20],
      says: "Condensation: high up it is cold, so the vapour turns into the drops of a cloud.",
    },
    {
      name: "precipitation",
      x: 78,
      y: 86,
      label: [52, 22],
      says: "Precipitation: the drops grow heavy and fall as rain.",
    },
    {
      name: "run-off",
      x: 112,
      y: 202,
      label: [56, 230],
      says: "Run-off: the water flows down in streams and rivers.",
    },
  ],
};

const WATER_LESSON: Lesson = {
  hint: "Warm water rises as vapour; cold vapour turns back into water.",
  method: "Follow one drop of water on its way.",
  rule: "Warming turns water into vapour. Cooling turns vapour into water.",
  ruleId: "warm-up-cool-down",
  concept:
    "No new water is made. The rain on your coat may once have been in an ocean, a plant or a dinosaur.",
  visual: {
    kind: "cycle",
    params: { stages: ["evaporation", "condensation", "precipitation", "run-off"] },
  },
};

function waterCycle(level: Level, random: Random): MadeQuestion {
  // A cycle has no first step of its own, so the sun always stands in the list and comes first.
  const inOrder = (steps: number) =>
    orderSteps(
      "Put the journey of the water in order. Begin with the sun.",
      WATER_STORY.slice(0, steps),
      steps,
      WATER_LESSON,
      random,
    );
  const label = (count: number) =>
    labelTheParts(
      WATER_CYCLE,
      "Name the marked steps of the water cycle.",
      count,
      WATER_LESSON,
      random,
    );
  if (level === 2) {
    return random() < 0.3 ? label(3) : trueOrFalse(WATER_CLAIMS, WATER_LESSON, random);
  }
  if (random() < 0.5) return inOrder(4 + level);
  return level === 1
    ? label(2)
    : askFact(WATER_WORDS, 0, (means) => `What is it called when ${means}?`, WATER_LESSON, random);
}

const RIVER: Picture = {
  w: 320,
  h: 250,
  draw: [
    ground(320, 250, GRASS),
    { t: "poly", points: "0,70 24,16 48,60 72,10 104,70 84,92 0,92", fill: ROCK, stroke: INK },
    {
      t: "path",
      d: "M 260 250 Q 250 210 276 186 Q 300 168 320 164 V 250 Z",
      fill: WATER,
      stroke: "#2563eb",
    },
    {
      t: "path",
      d: "M 70 52 C 84 90 110 84 112 112 C 114 140 70 146 78 172 C 88 202 150 190 152 160 C 154 132 196 128 204 152 C 214 184 240 200 264 206",
      stroke: WATER,
      w: 8,
    },
    { t: "path", d: "M 196 52 C 176 84 140 84 112 108", stroke: WATER, w: 4 },
    word(296, 232, "sea", 14),
  ],
  parts: [
    {
      name: "source",
      x: 70,
      y: 54,
      label: [150, 22],
      says: "The source is where a river begins, often in the hills.",
    },
    {
      name: "tributary",
      x: 160,
      y: 84,
      label: [256, 76],
      says: "A tributary is a smaller river that joins a larger one.",
    },
    {
      name: "meander",
      x: 80,
      y: 170,
      label: [54, 226],
      says: "A meander is a bend. The river wears away its outer bank.",
    },
    {
      name: "mouth",
      x: 262,
      y: 206,
      label: [186, 230],
      says: "The mouth is where a river flows into the sea or a lake.",
    },
  ],
};

const RIVER_WORDS: readonly Fact[] = [
  ["source", "the place where a river begins", "The source is where a river begins."],
  ["mouth", "the place where a river meets the sea", "The mouth is where a river meets the sea."],
  ["tributary", "a river that joins a larger one", "A tributary joins a larger river."],
  ["meander", "a wide bend in a river", "A meander is a wide bend in a river."],
  ["bank", "the land along the side of a river", "The bank is the land along the side of a river."],
  [
    "waterfall",
    "a place where a river drops over a step of rock",
    "At a waterfall the river drops.",
  ],
  [
    "flood plain",
    "the flat land that a river can cover with water",
    "A flood plain is flat land that a river can cover with water.",
  ],
  [
    "delta",
    "land that a river has built of mud at the sea",
    "A delta is land that a river has built of mud at the sea.",
  ],
];

const COURSES = {
  "upper course": [
    ["steep, narrow valleys", "The young river cuts downwards."],
    ["waterfalls", "Water drops where hard rock lies above soft rock."],
    ["large, sharp stones in the bed", "They have not travelled far."],
  ],
  "lower course": [
    ["a wide, flat flood plain", "Floods have left fine soil on both sides."],
    ["fine mud in the bed", "Stones have been ground down on the way."],
    ["a wide mouth at the sea", "All tributaries have joined by then."],
    ["a lot of water", "Many tributaries have joined the river."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const RIVER_LESSON: Lesson = {
  hint: "Rivers run downhill: start in the mountains and end at the sea.",
  method: "Start in the hills and follow the water down to the sea.",
  rule: "A river wears away, carries and drops. Fast water wears away; slow water drops.",
  ruleId: "fast-wears-slow-drops",
  concept: "Over thousands of years a stream you can step over carves a valley for a whole town.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["source", "tributary", "meander", "mouth"] },
  },
};

function rivers(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return random() < 0.35
      ? nameThePart(RIVER, "What is the marked part of the river called?", RIVER_LESSON, random)
      : askFact(RIVER_WORDS, 0, (means) => `What do we call ${means}?`, RIVER_LESSON, random);
  }
  if (level === 1) {
    return random() < 0.5
      ? pressThePart(
          RIVER,
          ({ name }) =>
            `Press the ${name} of the river.`.replace(
              "the tributary of the river",
              "the tributary",
            ),
          [56, 44],
          RIVER_LESSON,
          random,
        )
      : labelTheParts(RIVER, "Give every marked part its name.", 3, RIVER_LESSON, random);
  }
  return sortInto(
    "Do you find this in the upper course of a river, near its source, or in the lower course, near its mouth?",
    COURSES,
    5,
    RIVER_LESSON,
    random,
  );
}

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

function climateGraphs(level: Level, random: Random): MadeQuestion {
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
    const [season, first] = pick(
      [
        ["spring", 2],
        ["summer", 5],
        ["autumn", 8],
      ] as const,
      random,
    );
    const bars = rain.slice(first, first + 3);
    const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
    return numberChoice(
      `How much rain falls in ${place} in ${season}, from ${month(first)} to ${month(first + 2)}?`,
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

const COAST: Picture = {
  w: 320,
  h: 240,
  draw: [
    ground(320, 240, SKY),
    { t: "rect", x: 0, y: 168, w: 320, h: 72, fill: WATER, stroke: "#2563eb", sw: 1.5 },
    {
      t: "path",
      d: "M 0 70 H 176 V 184 H 154 V 132 Q 138 104 122 132 V 184 H 74 V 168 Q 64 146 52 168 V 184 H 0 Z",
      fill: "#fef3c7",
      stroke: INK,
    },
    { t: "rect", x: 0, y: 62, w: 176, h: 10, fill: "#86efac", stroke: INK, sw: 1.5 },
    { t: "poly", points: "208,184 214,84 236,84 242,184", fill: "#fef3c7", stroke: INK },
    { t: "poly", points: "272,184 276,160 296,160 302,184", fill: "#fef3c7", stroke: INK },
    { t: "rect", x: 0, y: 184, w: 320, h: 56, fill: WATER, stroke: WATER },
  ],
  parts: [
    {
      name: "cave",
      x: 63,
      y: 170,
      label: [54, 214],
      says: "A cave forms where waves widen a crack in the cliff.",
    },
    {
      name: "arch",
      x: 138,
      y: 140,
      label: [160, 214],
      says: "An arch forms when a cave breaks through to the other side.",
    },
    {
      name: "stack",
      x: 225,
      y: 110,
      label: [262, 40],
      says: "A stack is a pillar that is left when the roof of an arch falls.",
    },
    {
      name: "stump",
      x: 287,
      y: 168,
      label: [266, 214],
      says: "A stump is what is left when waves have worn a stack down.",
    },
  ],
};

const LANDFORMS: readonly Fact[] = [
  ["headland", "hard rock that juts out into the sea", "A headland juts out into the sea."],
  ["bay", "a wide curve of coast between two headlands", "A bay lies between two headlands."],
  ["cliff", "a steep wall of rock at the sea", "A cliff is a steep wall of rock at the sea."],
  ["spit", "a long finger of sand that grows into the sea", "A spit is a long finger of sand."],
  ["dune", "a hill of sand that the wind has built", "A dune is built by the wind."],
  ["arch", "a hole that waves have cut right through rock", "An arch is open on both sides."],
  ["stack", "a pillar of rock that stands alone in the sea", "A stack stands alone in the sea."],
  ["cave", "a hollow that waves have cut into a cliff", "A cave is closed at its end."],
];

const COAST_WORDS: readonly Fact[] = [
  [
    "hydraulic action",
    "waves force water and air into cracks",
    "In hydraulic action waves force water and air into cracks until the rock breaks.",
  ],
  [
    "abrasion",
    "waves throw stones against the cliff",
    "In abrasion waves scrape the cliff with stones.",
  ],
  [
    "attrition",
    "stones knock against each other and become round",
    "In attrition stones knock against each other and become smaller and rounder.",
  ],
  [
    "solution",
    "seawater dissolves chalk or limestone",
    "In solution seawater slowly dissolves some rocks.",
  ],
  [
    "longshore drift",
    "waves move sand along the beach",
    "In longshore drift waves carry sand along the coast.",
  ],
];

const STACK_STORY = [
  "Waves open a crack in the headland",
  "The crack grows into a cave",
  "The cave breaks through and becomes an arch",
  "The roof of the arch falls and leaves a stack",
  "The stack is worn down to a stump",
];

const COAST_LESSON: Lesson = {
  hint: "Waves attack at the bottom. What happens to the rock above?",
  method: "Think of the waves working at the foot of the cliff.",
  rule: "Crack, cave, arch, stack, stump: each one grows out of the one before.",
  ruleId: "crack-cave-arch-stack-stump",
  concept:
    "Weak places wear away first. What stands longest is not the highest rock but the hardest.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["crack", "cave", "arch", "stack", "stump"] },
  },
  exam: {
    archetype: "Explain how a landform is made",
    trap: "Describing what it looks like instead of how it was made.",
    check: "Have you named the process and every step in order?",
    marks: 4,
    commandWord: "Explain",
    earns: ["the steps in order", "named processes such as abrasion"],
  },
};

function coasts(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return random() < 0.35
      ? nameThePart(COAST, "What is the marked landform called?", COAST_LESSON, random)
      : askFact(
          LANDFORMS,
          0,
          (means) => `What do we call ${means}?`,
          { ...COAST_LESSON, ...WORD_MEANINGS },
          random,
        );
  }
  if (level === 1) {
    return random() < 0.5
      ? orderSteps(
          "How does a stump form? Put the steps in order.",
          STACK_STORY,
          5,
          COAST_LESSON,
          random,
        )
      : labelTheParts(COAST, "Name the marked landforms.", 3, COAST_LESSON, random);
  }
  return random() < 0.5
    ? askFact(
        COAST_WORDS,
        0,
        (means) => `What is it called when ${means}?`,
        { ...COAST_LESSON, ...WORD_MEANINGS },
        random,
      )
    : matchFacts(
        "Match each process with what happens.",
        COAST_WORDS,
        4,
        { ...COAST_LESSON, ...WORD_MEANINGS },
        random,
      );
}

const RESPONSES = {
  mitigation: [
    ["building wind farms", "Wind power puts hardly any carbon dioxide into the air."],
    ["planting new forests", "Trees take carbon dioxide out of the air."],
    ["insulating homes", "Less fuel is burned for heating."],
    ["travelling by train instead of by plane", "Trains cause far less carbon dioxide."],
  ],
  adaptation: [
    ["raising sea walls", "They protect against a higher sea; they do not stop it rising."],
    ["growing crops that need less water", "Farmers prepare for drier summers."],
    ["painting roofs white", "Houses stay cooler in a heatwave."],
    ["building homes on stilts", "Floods can pass below them."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const WHY_CLIMATE: readonly Explained[] = [
  {
    why: "the Earth is getting warmer",
    verdict:
      "I think burning fossil fuels is the most important reason, because it causes most of the extra carbon dioxide.",
    reasons: [
      {
        label: "burning coal, oil and gas",
        terms: [
          "fossil fuel",
          "fossil fuels",
          "coal",
          "oil",
          "gas",
          "petrol",
          "cars",
          "planes",
          "factories",
          "power stations",
        ],
        says: "We burn coal, oil and gas, which gives off carbon dioxide, so more heat is trapped in the atmosphere.",
      },
      {
        label: "cutting down forests",
        terms: ["deforestation", "trees", "forest", "forests"],
        says: "Forests are cut down, so fewer trees are left to take carbon dioxide out of the air.",
      },
      {
        label: "methane from farming",
        terms: ["methane", "cattle", "cows", "rice"],
        says: "Cattle and rice fields give off methane, and as a result even more heat is trapped.",
      },
    ],
  },
  {
    why: "the sea level is rising",
    verdict:
      "I think melting ice on land is the most important reason, because the great ice sheets hold enough water to flood whole coasts.",
    reasons: [
      {
        label: "ice on land is melting",
        terms: ["ice", "glacier", "glaciers", "melt", "melts", "melting"],
        says: "Glaciers and ice sheets on land are melting, so more water flows into the sea.",
      },
      {
        label: "warm water takes up more space",
        terms: ["expand", "expands", "expansion", "more space", "more room"],
        says: "The oceans are getting warmer, and because warm water expands it needs more room.",
      },
    ],
  },
  {
    why: "climate change hits some poorer countries hardest",
    verdict:
      "I think the lack of money is the most important reason, because with money a country can protect itself even in a dangerous place.",
    reasons: [
      {
        label: "little money for protection",
        terms: ["money", "afford", "poor", "expensive", "cost"],
        says: "Poorer countries have less money for sea walls and warning systems, so floods and storms do more harm.",
      },
      {
        label: "many people live from farming",
        terms: ["farming", "farmers", "crops", "harvest", "harvests"],
        says: "Many families live from their own crops, so a drought takes away their food and their income at once.",
      },
      {
        label: "their place on the map",
        terms: [
          "low-lying",
          "coast",
          "coasts",
          "near the sea",
          "by the sea",
          "islands",
          "delta",
          "hot",
          "drought",
          "droughts",
        ],
        says: "Many of these countries are already hot or have low-lying coasts, and this means that small changes matter more.",
      },
    ],
  },
  {
    why: "many cities plant more trees",
    verdict:
      "I think shade is the most important reason, because heatwaves are dangerous for old people and small children.",
    reasons: [
      {
        label: "shade in heatwaves",
        terms: ["shade", "cool", "cooler", "heat", "heatwave", "heatwaves"],
        says: "Trees give shade, so streets and homes stay cooler in a heatwave.",
      },
      {
        label: "cleaner air",
        terms: ["carbon dioxide", "air", "pollution"],
        says: "Trees take in carbon dioxide and catch dust, which makes the air cleaner.",
      },
      {
        label: "less flooding",
        terms: ["flood", "floods", "flooding", "rainwater", "roots"],
        says: "Roots and soil soak up rainwater, so streets flood less often.",
      },
    ],
  },
];

const CLIMATE_LESSON: Lesson = {
  hint: "Does it tackle the cause, or does it protect people from the effects?",
  method: "Ask what the measure changes: the gases in the air, or the harm they do.",
  rule: "Mitigation tackles the cause. Adaptation prepares for the effects.",
  ruleId: "cause-or-effects",
  concept:
    "Both are needed. Cutting greenhouse gases slows the change, but some of it has already begun.",
  visual: {
    kind: "graph",
    params: {
      kind: "line",
      xs: [1960, 1970, 1980, 1990, 2000, 2010, 2020],
      ys: [317, 326, 339, 354, 370, 390, 414],
      title: "Carbon dioxide in the air",
      xLabel: "year",
      yLabel: "parts per million",
    },
  },
};

function climateChange(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return sortInto(
      "Does it slow climate change (mitigation) or help people to live with it (adaptation)?",
      RESPONSES,
      5,
      CLIMATE_LESSON,
      random,
    );
  }
  return explainWhy(
    WHY_CLIMATE,
    level === 1 ? 0 : 2,
    {
      ...CLIMATE_LESSON,
      hint: "Name one reason. Then finish this sentence: “This matters because …”",
      method: "Name a reason, then say what it leads to.",
      rule: "Reason + “because” or “so” + what it led to = an explanation.",
      ruleId: "name-it-then-explain-it",
    },
    random,
  );
}

const PUSH_OR_PULL = {
  "push factor": [
    ["there is a war at home", "People flee from danger."],
    ["harvests fail year after year", "People cannot feed their families."],
    ["there are hardly any jobs at home", "People have to look for work elsewhere."],
    ["people are punished for their beliefs", "People flee to be safe."],
    ["the nearest doctor is a day away", "People leave because something is missing."],
  ],
  "pull factor": [
    ["the city has good schools", "They attract families."],
    ["wages are higher there", "They attract workers."],
    ["relatives already live there", "They can help newcomers."],
    ["the country is known to be safe", "Safety attracts people."],
    ["hospitals there are very good", "Good care attracts people."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const WHY_PEOPLE_MOVE: readonly Explained[] = [
  {
    why: "people in many countries move from villages to cities",
    verdict:
      "I think work is the most important reason, because without a wage a family cannot pay for anything else the city offers.",
    reasons: [
      {
        label: "jobs and wages",
        terms: ["job", "jobs", "work", "wage", "wages", "money"],
        says: "There are more jobs in cities, so people hope to earn a better wage there.",
      },
      {
        label: "schools and hospitals",
        terms: ["school", "schools", "hospital", "hospitals", "doctor", "doctors", "university"],
        says: "Cities have more schools and hospitals, which makes them attractive to families.",
      },
      {
        label: "hard life in the countryside",
        terms: [
          "drought",
          "droughts",
          "harvest",
          "harvests",
          "farm",
          "farms",
          "farming",
          "machines",
        ],
        says: "Machines do much of the work on farms now, so fewer people find work in the villages.",
      },
    ],
  },
  {
    why: "people leave their country as refugees",
    verdict:
      "I think war is the most important reason, because people give up everything else before they give up their lives.",
    reasons: [
      {
        label: "war",
        terms: [
          "war",
          "wars",
          "fighting",
          "bombs",
          "violence",
          "killed",
          "soldiers",
          "attacked",
          "danger",
          "dangerous",
        ],
        says: "There is war in their country, so they have to flee to save their lives.",
      },
      {
        label: "persecution",
        terms: [
          "persecution",
          "persecuted",
          "religion",
          "beliefs",
          "opinion",
          "opinions",
          "prison",
        ],
        says: "Some people are persecuted for their religion or opinions, and as a result they are not safe at home.",
      },
    ],
  },
];

const MOVING_LESSON: Lesson = {
  hint: "Does it drive people away from home, or does it draw them to a new place?",
  method: "Ask where the reason lies: in the old home or in the new place.",
  rule: "Push factors drive people away. Pull factors draw people in.",
  ruleId: "push-and-pull",
  concept:
    "Most people who move have several reasons at once. Some choose freely; refugees have hardly any choice.",
  visual: {
    kind: "map",
    params: {
      places: ["old home", "new home"],
      xs: [18, 80],
      ys: [40, 60],
      routes: [0, 1],
      title: "Push and pull",
    },
    caption: "Push factors lie at the start of the arrow, pull factors at its end.",
  },
};

function migration(level: Level, random: Random): MadeQuestion {
  if (level < 2) {
    return sortInto(
      "Why do people move? Sort the reasons into push and pull factors.",
      PUSH_OR_PULL,
      level === 0 ? 4 : 6,
      MOVING_LESSON,
      random,
    );
  }
  return explainWhy(
    WHY_PEOPLE_MOVE,
    pick([0, 1] as const, random),
    {
      ...MOVING_LESSON,
      hint: "Think of one thing that drives people away and one that draws them in.",
      method: "Name a reason, then say what it leads to.",
    },
    random,
  );
}

const MEASURES: readonly Fact[] = [
  [
    "life expectancy",
    "how many years a newborn can expect to live",
    "Life expectancy is the number of years a newborn can expect to live.",
  ],
  [
    "literacy rate",
    "what share of adults can read and write",
    "The literacy rate is the share of adults who can read and write.",
  ],
  [
    "infant mortality",
    "how many babies die before their first birthday",
    "Infant mortality counts babies who die before their first birthday, per 1,000 births.",
  ],
  [
    "GNI per head",
    "the income of a country divided by its people",
    "GNI per head is a country's income divided by the number of its people.",
  ],
  [
    "birth rate",
    "how many babies are born per 1,000 people in a year",
    "The birth rate counts the babies born per 1,000 people in a year.",
  ],
  [
    "HDI",
    "health, education and income in one number",
    "The Human Development Index (HDI) joins health, education and income in one number.",
  ],
  [
    "death rate",
    "how many people die per 1,000 people in a year",
    "The death rate counts the people who die in a year, per 1,000 people.",
  ],
  [
    "unemployment rate",
    "what share of people look for work and find none",
    "The unemployment rate is the share of people who look for work and find none.",
  ],
  [
    "population density",
    "how many people live on each square kilometre",
    "Population density is the number of people on each square kilometre.",
  ],
];

const RISE_OR_FALL = {
  "usually rises": [
    ["life expectancy", "Better food and hospitals let people live longer."],
    ["literacy rate", "More children can go to school."],
    ["income per head", "More people have better-paid work."],
    ["share of people living in cities", "Factories and services are in cities."],
    ["number of doctors per 1,000 people", "There is money to train doctors."],
  ],
  "usually falls": [
    ["infant mortality", "Vaccines, clean water and care save babies."],
    ["birth rate", "Parents can be sure that their children will live, and more women have jobs."],
    ["share of people who work on farms", "Machines do more of the work."],
    ["number of people without clean water", "Pipes and wells are built."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const DEVELOPMENT_LESSON: Lesson = {
  hint: "Ask what more money, schools and hospitals would change.",
  method: "Ask what changes when there are more schools, hospitals and jobs.",
  rule: "No single number tells how people live. Compare several.",
  ruleId: "compare-several-measures",
  concept: "An average hides differences: a country can be rich while many of its people are poor.",
  visual: {
    kind: "graph",
    params: {
      kind: "points",
      xs: [2, 6, 14, 30, 48],
      ys: [60, 68, 74, 79, 82],
      title: "Richer countries, longer lives",
      xLabel: "income per head (thousand dollars)",
      yLabel: "years",
    },
    caption: "The gain is largest where people start out poor.",
  },
  exam: {
    archetype: "How useful is one measure of development?",
    trap: "Saying that a measure is bad without saying what it leaves out.",
    check: "Have you named one thing it shows and one thing it hides?",
    marks: 4,
    commandWord: "Evaluate",
    earns: ["what the measure shows", "what it hides", "a judgement"],
  },
};

function development(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return askFact(
      MEASURES,
      0,
      (means) => `Which measure tells ${means}?`,
      { ...DEVELOPMENT_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  if (level === 1) {
    return sortInto(
      "What usually happens to these numbers as a country develops?",
      RISE_OR_FALL,
      5,
      DEVELOPMENT_LESSON,
      random,
    );
  }
  return tickAll(
    "Why can the average income give a wrong picture of a country?",
    [
      ["A few rich people can pull it up", "Most people may earn far less than the average."],
      [
        "It leaves out unpaid work",
        "Growing food for the family or caring for children is not counted.",
      ],
      ["It says nothing about health", "A rich country can still have poor hospitals for many."],
      [
        "Prices differ between countries",
        "The same money can buy more in one country than in another.",
      ],
    ],
    [
      ["It ignores how many people there are", "The total is divided by the number of people."],
      [
        "It rises only when everybody earns more",
        "It also rises when only a few people earn more.",
      ],
      ["It counts only what the government earns", "It counts people and companies as well."],
      ["It cannot be compared over the years", "It is worked out every year and can be compared."],
    ],
    DEVELOPMENT_LESSON,
    random,
  );
}

export const planetTopics: Topic[] = [
  {
    id: "geography-water-and-rock",
    title: "Water and rock",
    year: 4,
    emoji: "🌋",
    intro:
      "The ground seems still, but it is always changing. Fire builds mountains, and water takes them away again, grain by grain.",
    skills: [
      { id: "geography-volcanoes", label: "Volcanoes", year: 3, emoji: "🌋", make: volcanoes },
      {
        id: "geography-water-cycle",
        label: "The water cycle",
        year: 4,
        emoji: "💧",
        make: waterCycle,
      },
      {
        id: "geography-rivers",
        label: "Rivers from source to mouth",
        year: 5,
        emoji: "🏞️",
        needs: ["geography-water-cycle"],
        make: rivers,
      },
    ],
  },
  {
    id: "geography-a-changing-planet",
    title: "A changing planet",
    year: 9,
    emoji: "🌡️",
    intro:
      "Climate shapes coasts, crops and cities, and people now shape the climate. Learn to read the signs and to explain them.",
    skills: [
      {
        id: "geography-climate-graphs",
        label: "Climate graphs",
        year: 8,
        emoji: "📊",
        make: climateGraphs,
      },
      {
        id: "geography-coasts",
        label: "Coasts and their landforms",
        year: 9,
        emoji: "🌊",
        needs: ["geography-rivers"],
        make: coasts,
      },
      {
        id: "geography-climate-change",
        label: "Climate change",
        year: 10,
        emoji: "🌡️",
        needs: ["geography-climate-graphs"],
        make: climateChange,
      },
    ],
  },
  {
    id: "geography-people-on-the-move",
    title: "People and places",
    year: 9,
    emoji: "🧳",
    intro:
      "Why do people leave, and what do they hope to find? Numbers help to compare countries, if you know what the numbers hide.",
    skills: [
      {
        id: "geography-migration",
        label: "Why people move",
        year: 8,
        emoji: "🧳",
        make: migration,
      },
      {
        id: "geography-development",
        label: "Measuring development",
        year: 11,
        emoji: "📈",
        needs: ["geography-migration"],
        make: development,
      },
    ],
  },
];
