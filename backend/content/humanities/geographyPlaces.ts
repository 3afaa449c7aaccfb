import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import { numberChoice, taught } from "../make.ts";
import { HOMES } from "../moneyAndRulers.ts";
import { pickOne, unlike } from "../reasoning/puzzles/pickOne.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import { capitalCities } from "./capitalCities.ts";
import { type Lesson, type Reasoned, sortInto } from "./facts.ts";
import { CONTINENTS_MAP, OCEANS_MAP, squares, UK_MAP } from "./maps.ts";
import { labelTheParts, type Part, type Picture, pressThePart, word } from "./pictures.ts";
import { timeZones } from "./timeZones.ts";
import { latitude } from "./unitedStates/latitude.ts";

const UK_LESSON: Lesson = {
  hint: "North is at the top. Which nation lies furthest north? Which is the largest?",
  method: "Find north first: it is at the top of the map.",
  rule: "The United Kingdom has four nations: England, Scotland, Wales and Northern Ireland.",
  ruleId: "four-nations",
  concept:
    "Great Britain is the island with England, Scotland and Wales. With Northern Ireland it makes the United Kingdom.",
  visual: {
    kind: "map",
    params: {
      places: ["London", "Edinburgh", "Cardiff", "Belfast"],
      land: "british-isles",
      xs: [80, 58, 58, 37],
      ys: [18, 66, 18, 52],
      compass: true,
      title: "The four capitals",
    },
  },
};

function ukNations(level: Level, random: Random): MadeQuestion {
  if (level === 2) return labelTheParts(UK_MAP, "Give each nation its name.", 3, UK_LESSON, random);
  const capitals: Record<string, string> = {
    England: "London",
    Scotland: "Edinburgh",
    Wales: "Cardiff",
    "Northern Ireland": "Belfast",
  };
  return pressThePart(
    UK_MAP,
    ({ name }) =>
      level === 0
        ? `Where is ${name}? Press it on the map.`
        : `${capitals[name]} is the capital of one nation. Press that nation.`,
    [48, 48],
    UK_LESSON,
    random,
  );
}

const SIGHTS = [
  ["tree", "🌳"],
  ["tent", "⛺"],
  ["boat", "⛵"],
  ["castle", "🏰"],
  ["mountain", "⛰️"],
  ["palm tree", "🌴"],
  ["fountain", "⛲"],
  ["volcano", "🌋"],
  ["cactus", "🌵"],
  ["flag", "🚩"],
  ["diamond", "💎"],
  ["anchor", "⚓"],
] as const;

const WINDS = [
  ["north", 0, -1],
  ["east", 1, 0],
  ["south", 0, 1],
  ["west", -1, 0],
  ["north-east", 1, -1],
  ["south-east", 1, 1],
  ["south-west", -1, 1],
  ["north-west", -1, -1],
] as const;

const COMPASS_LESSON: Lesson = {
  hint: "Never Eat Soggy Waffles: north, east, south, west, the way a clock goes round.",
  method: "Look at the arrow: it shows where north is.",
  rule: "With north at the top, east is on the right, south is below and west is on the left.",
  ruleId: "north-at-the-top",
  concept:
    "Left and right change when you turn round. North stays where it is, so everybody can use it.",
  visual: {
    kind: "map",
    params: {
      places: ["north", "east", "south", "west"],
      xs: [50, 88, 50, 12],
      ys: [88, 50, 12, 50],
      compass: true,
    },
  },
};

function compass(level: Level, random: Random): MadeQuestion {
  const winds = level === 0 ? WINDS.slice(0, 4) : WINDS;
  const sights = shuffled(SIGHTS, random);
  const at = (across: number, down: number) => [130 + 84 * across, 128 + 84 * down] as const;
  const parts = winds.map(([wind, across, down], i): Part => {
    const [name] = sights[i] as (typeof SIGHTS)[number];
    const [x, y] = at(across, down);
    return { name, x, y, says: `The ${name} is ${wind} of the house.` };
  });
  const picture: Picture = {
    w: 310,
    h: 256,
    draw: [
      { t: "rect", x: 0, y: 0, w: 310, h: 256, fill: "#fef9c3", stroke: "#ca8a04", sw: 2 },
      word(130, 142, "🏠", 38),
      ...parts.map(({ x, y }, i) => word(x, y + 12, (sights[i] as (typeof SIGHTS)[number])[1], 34)),
      { t: "poly", points: "282,24 272,62 282,54 292,62", fill: "#be123c", stroke: "#be123c" },
      word(282, 82, "N", 18),
    ],
    parts,
  };
  const asked = randInt(0, parts.length - 1, random);
  const [wind, across, down] = winds[asked] as (typeof WINDS)[number];
  // At the hardest level the way is told in single steps, with one step there and back.
  const steps = [
    ...(across !== 0 ? [`one step ${across > 0 ? "east" : "west"}`] : []),
    ...(down !== 0 ? [`one step ${down > 0 ? "south" : "north"}`] : []),
  ];
  const walk =
    steps.length === 2
      ? shuffled(steps, random)
      : [...steps, ...shuffled(["one step east", "one step west"], random)];
  return pressThePart(
    picture,
    () =>
      level === 2
        ? `Start at the house. Go ${walk.join(", then ")}. What do you find? Press it.`
        : `What is ${wind} of the house? Press it.`,
    [70, 64],
    COMPASS_LESSON,
    random,
    parts[asked],
  );
}

const KINDS_OF_PLACE = {
  continent: ["Africa", "Asia", "Europe", "South America", "Antarctica"].map(
    (name): Reasoned => [name, "It is one of the seven continents."],
  ),
  // Their full names would give them away, and the Arctic alone is land as well.
  ocean: ["the Pacific", "the Atlantic"].map(
    (name): Reasoned => [name, "It is one of the five oceans."],
  ),
  country: (
    [
      ["India", "Asia"],
      ["France", "Europe"],
      ["Brazil", "South America"],
      ["Egypt", "Africa"],
      ["Canada", "North America"],
      ["Kenya", "Africa"],
    ] as const
  ).map(([name, continent]): Reasoned => [name, `It is a country in ${continent}.`]),
};

const WORLD_LESSON: Lesson = {
  hint: "Find Africa in the middle of the map. What lies north, east and west of it?",
  method: "Start from Africa, in the middle of the map.",
  rule: "The world has seven continents and five oceans.",
  ruleId: "seven-continents-five-oceans",
  concept: "Continents are huge areas of land. Most of them have many countries on them.",
  visual: {
    kind: "map",
    params: {
      land: "world",
      places: [
        "Europe",
        "Africa",
        "Asia",
        "Oceania",
        "Antarctica",
        "North America",
        "South America",
      ],
      xs: [52, 53, 74, 84, 53, 24, 31],
      ys: [82, 54, 79, 36, 4, 73, 44],
      compass: true,
      title: "Around the world",
    },
  },
};

function continents(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    return sortInto(
      "Is it a continent, an ocean or a country?",
      KINDS_OF_PLACE,
      6,
      {
        ...WORLD_LESSON,
        hint: "Is it water, a huge area of land, or a land with one government?",
        method: "Ask: is it water, a huge area of land, or a land with one government?",
      },
      random,
    );
  }
  return pressThePart(
    level === 0 ? CONTINENTS_MAP : OCEANS_MAP,
    ({ name }) => `Where is ${level === 0 ? "" : "the "}${name}? Press it on the map.`,
    [50, 38],
    WORLD_LESSON,
    random,
  );
}

const GRID = {
  rule: "Along the corridor, then up the stairs: first the number below, then the number at the side.",
  ruleId: "along-then-up",
  concept:
    "A grid gives every square its own name. The name is the corner at the bottom left, where its two lines meet.",
};

function gridReference(level: Level, random: Random): MadeQuestion {
  const [east, north] = [randInt(21, 60, random), randInt(21, 60, random)];
  const side = 62;
  const spots = shuffled(
    Array.from({ length: 16 }, (_, i) => [i % 4, Math.floor(i / 4)] as const),
    random,
  ).slice(0, 6);
  const sights = shuffled(SIGHTS, random);
  const reference = (column: number, up: number) => `${east + column} ${north + up}`;
  const parts = spots.map(([column, up], i): Part => {
    const [name] = sights[i] as (typeof SIGHTS)[number];
    return {
      name,
      x: 28 + side * (column + 0.5),
      y: 10 + side * (3.5 - up),
      says: `The ${name} is in square ${reference(column, up)}.`,
    };
  });
  const columns = [0, 1, 2, 3, 4].map((i) => String(east + i));
  const rows = [4, 3, 2, 1, 0].map((i) => String(north + i));
  const picture: Picture = {
    w: 288,
    h: 288,
    draw: [
      ...squares(columns, rows, side),
      ...(level === 2
        ? []
        : parts.map(({ x, y }, i) =>
            word(x, y + 10, (sights[i] as (typeof SIGHTS)[number])[1], 30),
          )),
    ],
    parts,
  };
  const [column, up] = spots[0] as readonly [number, number];
  const answer = reference(column, up);
  const hint = "Read the line on the left of the square first, then the line below it.";
  const visual = {
    kind: "map",
    params: {
      places: [answer],
      xs: [25 * column],
      ys: [25 * up],
      title: "The corner that gives the name",
    },
  };
  if (level === 0) {
    return pressThePart(
      picture,
      () => `What is in square ${answer}? Press it.`,
      [58, 58],
      {
        hint,
        method: "Go along the bottom to the first number, then up to the second.",
        ...GRID,
        visual,
      },
      random,
      parts[0],
    );
  }
  // The hardest level marks a point: tenths of a square are counted along and up as well.
  // Over a point at the top of the map there is no room for its question mark.
  const highest = up === 3 ? 5 : 8;
  const tenths = level === 2 ? [randInt(2, 8, random), randInt(2, highest, random)] : null;
  const point = tenths
    ? {
        x: 28 + side * (column + (tenths[0] as number) / 10),
        y: 10 + side * (4 - up - (tenths[1] as number) / 10),
      }
    : (parts[0] as Part);
  const write = (c: number, u: number, t = tenths) =>
    t ? `${east + c}${t[0]} ${north + u}${t[1]}` : reference(c, u);
  const right = write(column, up);
  const swapped = tenths
    ? `${north + up}${tenths[1]} ${east + column}${tenths[0]}`
    : `${north + up} ${east + column}`;
  return pickOne(
    "label-pick",
    level === 1
      ? "What is the four-figure reference of the marked square?"
      : "What is the six-figure reference of the marked point?",
    right,
    unlike(right, [
      [swapped, "These are the right numbers in the wrong order. Go along first, then up."],
      [write(column + 1, up), "You read the line on the right of the square. Take the left one."],
      [write(column, up + 1), "You read the line above the square. Take the one below."],
      [
        write(column + 1, up + 1),
        "That is the corner at the top right. Take the one at the bottom left.",
      ],
    ]),
    random,
    {
      payload: {
        diagram: {
          w: picture.w,
          h: picture.h,
          draw: picture.draw,
          parts: [{ x: point.x, y: point.y }],
        },
        highlight: 0,
      },
      hint,
      ...taught({
        steps: [
          {
            say: `Go along: the line on the left is ${east + column}${tenths ? `, and the point lies about ${tenths[0]} tenths further` : ""}.`,
          },
          {
            say: `Go up: the line below is ${north + up}${tenths ? `, and the point lies about ${tenths[1]} tenths higher` : ""}.`,
          },
          { say: "Write both numbers, along first.", expr: "reference", value: right },
        ],
        ...GRID,
        visual,
        exam: {
          archetype: "Grid references",
          trap: "Reading up first. The numbers along the bottom always come first.",
          check: "Start from your answer and walk it on the map. Do you arrive?",
          marks: 1,
          commandWord: "Give",
        },
      }),
    },
  );
}

function mapScale(level: Level, random: Random): MadeQuestion {
  const centimetres = randInt(3, 12, random);
  const lesson = {
    rule: "Real distance = distance on the map × what 1 cm stands for.",
    ruleId: "map-times-scale",
    concept:
      "A scale of 1 : 50,000 means that everything is 50,000 times as long in reality. 100,000 cm are 1 km.",
  };
  const visual = (long: number, km: number, each: number) => ({
    kind: "graph",
    params: {
      kind: "line",
      xs: [0, long],
      ys: [0, km],
      markX: long,
      markY: km,
      xLabel: "cm on the map",
      yLabel: "km",
      title: `1 cm stands for ${each} km`,
    },
  });
  const show = (value: number) => `${value} km`;
  if (level === 0) {
    const each = pick([2, 3, 5, 10], random);
    const km = centimetres * each;
    return numberChoice(
      `On a map 1 cm stands for ${each} km. Two towns are ${centimetres} cm apart on it. How far apart are they really?`,
      km,
      [
        [
          centimetres + each,
          "You added. Every centimetre stands for that many kilometres, so multiply.",
        ],
        [centimetres, "That is the distance on the map."],
        [km * 10, "You have one zero too many."],
      ],
      random,
      {
        show,
        hint: "How far is 1 cm? How far are 2 cm?",
        ...taught({
          steps: [{ say: "Multiply.", expr: `${centimetres} × ${each} km`, value: show(km) }],
          ...lesson,
          visual: visual(centimetres, km, each),
        }),
      },
    );
  }
  const [scale, each] = pick(
    [
      ["25,000", 0.25],
      ["50,000", 0.5],
      ["200,000", 2],
    ] as const,
    random,
  );
  const long = 4 * randInt(1, 4, random);
  const km = long * each;
  const metres = each * 1000;
  const first = {
    say: `At 1 : ${scale}, 1 cm stands for ${scale} cm.`,
    expr: `${scale} cm`,
    value: each < 1 ? `${metres} m` : `${each} km`,
  };
  if (level === 1) {
    return numberChoice(
      `A map has the scale 1 : ${scale}. A path is ${long} cm long on it. How long is it really?`,
      km,
      [
        [km * 10, "Check the zeros: 100,000 cm are 1 km."],
        [km / 10, "Check the zeros: 100,000 cm are 1 km."],
        [long, "That would be right if 1 cm stood for 1 km."],
      ],
      random,
      {
        show,
        hint: "First find out what 1 cm stands for. 100 cm are 1 m, and 1,000 m are 1 km.",
        ...taught({
          steps: [first, { say: "Multiply.", expr: `${long} × ${each} km`, value: show(km) }],
          ...lesson,
          visual: visual(long, km, each),
        }),
      },
    );
  }
  return numberChoice(
    `A map has the scale 1 : ${scale}. A path is really ${km} km long. How long is it on the map?`,
    long,
    [
      [km * each, "You multiplied. To go from the real world to the map, divide."],
      [long * 10, "Check the zeros: 100,000 cm are 1 km."],
      [long / 2, "Check what 1 cm stands for."],
    ],
    random,
    {
      show: (value) => `${value} cm`,
      hint: "Find out what 1 cm stands for. How many such pieces fit into the path?",
      ...taught({
        steps: [
          first,
          { say: "Divide.", expr: `${km} km ÷ ${each} km`, value: long, valueText: `${long} cm` },
        ],
        ...lesson,
        visual: visual(long, km, each),
        exam: {
          archetype: "Using a map scale",
          trap: "Mixing units: centimetres on the map, kilometres in the question.",
          check: "Is your answer a length that fits on a sheet of paper?",
          marks: 2,
          commandWord: "Calculate",
          earns: ["one mark for what 1 cm stands for", "one mark for the length"],
        },
      }),
    },
  );
}

export const placesTopics: Topic[] = [
  {
    id: "geography-the-united-kingdom",
    title: "The United Kingdom",
    year: 1,
    emoji: "🇬🇧",
    regions: ["uk"],
    intro: "Four nations share one country. Find each of them on the map, with its capital.",
    skills: [
      {
        id: "geography-united-kingdom",
        label: "The four nations of the UK",
        year: 1,
        emoji: "🇬🇧",
        make: ukNations,
      },
    ],
  },
  {
    id: "geography-where-in-the-world",
    title: "Where in the world?",
    year: 2,
    emoji: "🗺️",
    intro:
      "A map shows places from above, as a bird sees them. With north and a few names you can find your way round the world.",
    skills: [
      {
        id: "geography-compass-points",
        label: "North, east, south and west",
        year: 2,
        emoji: "🧭",
        make: compass,
      },
      {
        id: "geography-continents-and-oceans",
        label: "Continents and oceans",
        year: 2,
        emoji: "🌍",
        needs: ["geography-compass-points"],
        make: continents,
      },
      {
        id: "geography-capital-cities",
        label: "Capital cities",
        year: 3,
        emoji: "🏙️",
        needs: ["geography-continents-and-oceans"],
        make: capitalCities,
      },
    ],
  },
  {
    id: "geography-map-skills",
    title: "Map skills",
    year: 6,
    emoji: "🧭",
    intro:
      "Mountain rescuers, pilots and game designers all need to say exactly where something is, how far away it is and what time it is there.",
    skills: [
      {
        id: "geography-grid-references",
        label: "Grid references",
        year: 5,
        emoji: "📍",
        needs: ["geography-compass-points"],
        // American children find places by latitude and longitude.
        make: (level, random, { region } = HOMES.uk) =>
          region === "us" ? latitude(level, random) : gridReference(level, random),
      },
      {
        id: "geography-time-zones",
        label: "Time zones",
        year: 6,
        emoji: "🕒",
        make: timeZones,
      },
      {
        id: "geography-map-scales",
        label: "Map scales",
        year: 7,
        emoji: "📏",
        needs: ["geography-grid-references"],
        make: mapScale,
      },
    ],
  },
];
