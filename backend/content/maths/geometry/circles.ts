import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import type { FigureSpec, VisualSpec } from "../../../../src/questions/types.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, byLevel, type Rule } from "../numberTools/makers.ts";
import { grouped, tidy } from "../numberTools/words.ts";
import { measured, powerOf, toPlaces, wholeSlips } from "../shapeTools/answers.ts";
import { an } from "../shapeTools/words.ts";

const ROUND_THINGS = [
  { thing: "pizza", unit: "cm", low: 10, high: 20 },
  { thing: "bicycle wheel", unit: "cm", low: 25, high: 35 },
  { thing: "round pond", unit: "m", low: 2, high: 9 },
  { thing: "paddling pool", unit: "cm", low: 40, high: 90 },
  { thing: "coin", unit: "mm", low: 9, high: 14 },
  { thing: "clock face", unit: "cm", low: 8, high: 20 },
  { thing: "circus ring", unit: "m", low: 5, high: 8 },
];

function roundThing(random: Random) {
  const { thing, unit, low, high } = pick(ROUND_THINGS, random);
  return { thing, unit, ...sized(randInt(low, high, random)) };
}

const sized = (radius: number) => ({ radius, diameter: 2 * radius });
const WINDOW = { thing: "window", unit: "cm" };

const PARTS_OF_CIRCLE: VisualSpec = {
  kind: "labelled-diagram",
  params: {
    parts: ["circumference", "centre", "end of a radius"],
    xs: [14, 50, 100],
    ys: [85, 50, 50],
    shape: "oval",
  },
};

const TWICE_THE_RADIUS: Rule = {
  ruleId: "radius-and-diameter",
  rule: "The diameter is twice the radius.",
  concept: "A diameter runs through the centre: one radius in and one radius out again.",
};

function radiusAndDiameter(level: Level, random: Random): MadeQuestion {
  const { thing, unit, radius, diameter } = roundThing(random);
  const teach = (steps: { say: string; expr: string; value: number }[]) =>
    taught({ ...TWICE_THE_RADIUS, steps, visual: PARTS_OF_CIRCLE });
  if (level === 2) {
    const many = randInt(3, 6, random);
    const length = many * diameter;
    return askNumber(
      `${many} equal ${thing === "coin" ? "coins" : "circles"} lie in a row and touch each other. The row is ${length} ${unit} long. What is the radius of one?`,
      radius,
      [
        [diameter, "That is how wide one is: its diameter. Halve it."],
        [length / 2, `That is half of the row. Share it between ${many} first.`],
        [2 * diameter, "You doubled. The radius is half of the width."],
      ],
      level,
      random,
      {
        writing: measured(unit),
        hint: "How wide is one of them? Which part of that is the radius?",
        ...teach([
          { say: "Find the width of one.", expr: `${length} ÷ ${many}`, value: diameter },
          { say: "Halve it.", expr: `${diameter} ÷ 2`, value: radius },
        ]),
      },
    );
  }
  const askDiameter = level === 0;
  const [known, answer] = askDiameter ? [radius, diameter] : [diameter, radius];
  const [from, to] = askDiameter ? ["radius", "diameter"] : ["diameter", "radius"];
  return askNumber(
    `The ${from} of ${an(thing)} is ${known} ${unit}. What is its ${to}?`,
    answer,
    [
      askDiameter
        ? [radius / 2, "You halved. The diameter is the longer one."]
        : [2 * diameter, "You doubled. The radius is the shorter one."],
      [known, `That is the ${from} itself.`],
      askDiameter
        ? [3 * radius, "Through the centre there are just two radii."]
        : [diameter - 2, `Twice ${diameter - 2} is not ${diameter}.`],
    ],
    level,
    random,
    {
      writing: measured(unit),
      hint: "The radius goes from the centre to the edge. The diameter goes all the way across.",
      ...teach([
        askDiameter
          ? { say: "Double the radius.", expr: `2 × ${radius}`, value: diameter }
          : { say: "Halve the diameter.", expr: `${diameter} ÷ 2`, value: radius },
      ]),
    },
  );
}

/** Answers in terms of π, as "12π": also typed with "pi". */
const TIMES_PI = {
  show: (value: number) => `${grouped(value)}π`,
  also: (value: number) => [`${grouped(value)} π`, `${grouped(value)}pi`, `${grouped(value)} pi`],
};

const PI_TIMES_DIAMETER: Rule = {
  ruleId: "circumference",
  rule: "Circumference = π × diameter, or 2 × π × radius.",
  concept: "Round every circle the diameter fits a little more than 3 times. That number is π.",
};

function circumference(level: Level, random: Random): MadeQuestion {
  const { thing, unit, radius, diameter } = roundThing(random);
  const around = tidy(Math.PI * diameter, 1);
  const visual: VisualSpec = {
    kind: "formula-triangle",
    params: {
      top: "circumference",
      left: "π",
      right: "diameter",
      solveFor: level === 2 ? "right" : "top",
      unit,
    },
  };
  if (level === 0) {
    return askNumber(
      `${capitalise(an(thing))} has a diameter of ${diameter} ${unit}. What is its circumference in terms of π, in ${unit}?`,
      diameter,
      [
        [radius, "You used the radius once. Go round with the diameter, or twice the radius."],
        [2 * diameter, "You doubled the diameter. Only a radius needs doubling."],
        [radius * radius, "That is the area. The circumference is the way round."],
      ],
      level,
      random,
      {
        writing: TIMES_PI,
        hint: "The diameter fits π times round the circle.",
        ...taught({
          ...PI_TIMES_DIAMETER,
          steps: [
            {
              say: "Multiply the diameter by π.",
              expr: `π × ${diameter}`,
              valueText: `${diameter}π`,
            },
          ],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    return askNumber(
      `${capitalise(an(thing))} has a radius of ${radius} ${unit}. How far is it round the edge, to 1 decimal place?`,
      around,
      [
        [
          tidy(Math.PI * radius, 1),
          "You used the radius as if it were the diameter. Double it first.",
        ],
        [tidy(Math.PI * radius * radius, 1), "That is the area inside, πr²."],
        [tidy(2 * around, 1), "You doubled twice."],
      ],
      level,
      random,
      {
        writing: toPlaces(1, measured(unit)),
        hint: "Find the diameter first.",
        ...taught({
          ...PI_TIMES_DIAMETER,
          steps: [
            { say: "Find the diameter.", expr: `2 × ${radius}`, value: diameter },
            {
              say: "Multiply by π and round.",
              expr: `π × ${diameter}`,
              valueText: toPlaces(1, measured(unit)).show(around),
            },
          ],
          visual,
          exam: {
            archetype: "The circumference from the radius",
            trap: "Forgetting to double the radius.",
            check: `It is a little more than 3 × ${diameter}. Is yours?`,
            marks: 2,
            commandWord: "Calculate",
            earns: ["The right formula", "The answer to 1 decimal place"],
          },
        }),
      },
    );
  }
  const turns = 10 * randInt(2, 20, random);
  const wheel = 5 * randInt(4, 14, random);
  const metres = tidy((Math.PI * wheel * turns) / 100, 0);
  return askNumber(
    `A wheel has a diameter of ${wheel} cm. How many metres does it roll in ${turns} turns, to the nearest metre?`,
    metres,
    [
      [tidy(Math.PI * wheel * turns, 0), "That is in centimetres. Divide by 100."],
      [tidy((Math.PI * wheel * turns) / 200, 0), "You used the radius as if it were the diameter."],
      [tidy((wheel * turns) / 100, 0), "You left out π: in one turn it rolls its circumference."],
    ],
    level,
    random,
    {
      writing: measured("m"),
      hint: "How far does it roll in one turn?",
      ...taught({
        ...PI_TIMES_DIAMETER,
        steps: [
          {
            say: "In one turn it rolls its circumference.",
            expr: `π × ${wheel}`,
            valueText: `${tidy(Math.PI * wheel, 1)} cm`,
          },
          {
            say: "Multiply by the turns and change to metres.",
            expr: `π × ${wheel} × ${turns} ÷ 100`,
            valueText: `${grouped(metres)} m`,
          },
        ],
        visual,
      }),
    },
  );
}

const PI_R_SQUARED: Rule = {
  ruleId: "area-of-circle",
  rule: "Area of a circle = π × radius².",
  concept:
    "Cut a circle into thin slices and lay them side by side: they make a box half the circumference wide and one radius high.",
};

function circleArea(level: Level, random: Random): MadeQuestion {
  const { thing, unit, radius, diameter } =
    level === 2 ? { ...WINDOW, ...sized(randInt(20, 50, random)) } : roundThing(random);
  const square = radius * radius;
  const visual: VisualSpec = {
    kind: "area-rect",
    params: { base: tidy(Math.PI * radius, 1), height: radius, unit },
    caption: "The slices of the circle, laid side by side",
  };
  if (level === 0) {
    return askNumber(
      `${capitalise(an(thing))} has a radius of ${radius} ${unit}. What is its area in terms of π, in ${unit}²?`,
      square,
      wholeSlips(
        [diameter, "That is the circumference, 2πr. The area is πr²."],
        [4 * square, "You used the diameter. The formula takes the radius."],
        [square / 2, "There is nothing to halve in πr²."],
        [square + radius, "Square the radius: multiply it by itself."],
      ),
      level,
      random,
      {
        writing: TIMES_PI,
        hint: "Multiply the radius by itself, then by π.",
        ...taught({
          ...PI_R_SQUARED,
          steps: [
            {
              say: "Square the radius.",
              expr: `${radius} × ${radius}`,
              valueText: grouped(square),
            },
            {
              say: "Multiply by π.",
              valueText: TIMES_PI.show(square),
              expr: `π × ${grouped(square)}`,
            },
          ],
          visual,
        }),
      },
    );
  }
  const part = byLevel(level, 1, 1, 2);
  const area = tidy((Math.PI * square) / part, 1);
  return askNumber(
    level === 1
      ? `${capitalise(an(thing))} has a diameter of ${diameter} ${unit}. What is its area, to 1 decimal place?`
      : `A window is a semicircle. Its straight edge is ${diameter} ${unit} long. What is its area, to 1 decimal place?`,
    area,
    [
      [tidy((Math.PI * 4 * square) / part, 1), "You squared the diameter. Halve it first."],
      [
        tidy((Math.PI * diameter) / part, 1),
        part === 2
          ? "That is a length: half of πd. The area is half of πr²."
          : "That is a length: πd. The area is πr².",
      ],
      part === 2
        ? [tidy(Math.PI * square, 1), "That is the whole circle. A semicircle is half of it."]
        : [square, "You left out π."],
    ],
    level,
    random,
    {
      writing: toPlaces(1, powerOf(unit, 2)),
      hint: "Which length does the formula need: the radius or the diameter?",
      ...taught({
        ...PI_R_SQUARED,
        steps: [
          { say: "Halve the diameter.", expr: `${diameter} ÷ 2`, value: radius },
          {
            say: "Square it and multiply by π.",
            expr: `π × ${radius}²`,
            valueText: toPlaces(1).show(tidy(Math.PI * square, 1)),
          },
          ...(part === 2
            ? [
                {
                  say: "Take half of it.",
                  expr: `π × ${grouped(square)} ÷ 2`,
                  valueText: toPlaces(1, powerOf(unit, 2)).show(area),
                },
              ]
            : []),
        ],
        visual,
        exam: {
          archetype: "The area of a circle from its diameter",
          trap: "Squaring the diameter.",
          check: `The square around the circle has ${grouped(diameter * diameter)} ${unit}². Yours must be less.`,
          marks: 2,
          commandWord: "Calculate",
          earns: ["The right radius", "The area to 1 decimal place"],
        },
      }),
    },
  );
}

const PART_OF_THE_TURN: Rule = {
  ruleId: "sectors",
  rule: "A sector is angle ÷ 360 of its circle. Take that part of the area or of the circumference.",
  concept:
    "The angle at the centre says how much of the whole turn, and so of the circle, you have.",
};

function sectors(level: Level, random: Random): MadeQuestion {
  // The parts of a circle that keep the sums short.
  const angle = pick([30, 40, 45, 60, 72, 90, 120, 135, 150, 240, 270], random);
  // A rounded area still gives the angle back when the circle is large.
  const radius = level === 2 ? randInt(8, 15, random) : randInt(3, 12, random);
  const figure = (labels: Record<string, string>): FigureSpec => ({
    type: "sector",
    angle,
    labels,
    alt: `A sector with a radius of ${radius} cm and an angle of ${labels.angle}`,
  });
  const whole = { area: Math.PI * radius ** 2, arc: 2 * Math.PI * radius };
  const visual: VisualSpec = {
    kind: "angle",
    params: { degrees: angle, on: "point", unknownLabel: "the rest" },
  };
  if (level === 2) {
    const part = pick([30, 45, 60, 90, 120, 150], random);
    const area = tidy((whole.area * part) / 360, 1);
    return askNumber(
      `A sector has a radius of ${radius} cm and an area of ${area} cm². What is its angle, to the nearest degree?`,
      part,
      [
        [
          Math.round((area / whole.arc) * 360),
          "You compared it with the circumference. An area belongs to the area πr².",
        ],
        [360 - part, "That is the part of the circle that is missing."],
        [Math.round((area / whole.area) * 180), "A whole turn has 360°."],
      ],
      level,
      random,
      {
        writing: measured("°"),
        // Drawn as it is: a picture of another angle would be a false hint.
        figure: { ...figure({ angle: "?", r: `${radius} cm` }), angle: part },
        hint: "What part of the whole circle's area is it?",
        ...taught({
          ...PART_OF_THE_TURN,
          steps: [
            {
              say: "Find the area of the whole circle.",
              expr: `π × ${radius}²`,
              valueText: `${grouped(tidy(whole.area, 1))} cm²`,
            },
            {
              say: "See what part of the circle the sector is, and find that part of 360°.",
              expr: `${area} ÷ (π × ${radius}²) × 360`,
              valueText: `${part}°`,
            },
          ],
          visual: { ...visual, params: { ...visual.params, degrees: part } },
        }),
      },
    );
  }
  const wantArc = level === 0;
  const answer = tidy(((wantArc ? whole.arc : whole.area) * angle) / 360, 1);
  const unit = wantArc ? "cm" : "cm²";
  return askNumber(
    wantArc
      ? "How long is the arc of this sector, to 1 decimal place?"
      : "What is the area of this sector, to 1 decimal place?",
    answer,
    [
      [
        tidy(((wantArc ? whole.area : whole.arc) * angle) / 360, 1),
        wantArc
          ? "That is the area. The arc is part of the circumference."
          : "That is the arc. The area is part of πr².",
      ],
      [
        tidy(wantArc ? whole.arc : whole.area, 1),
        `That is the whole circle. Take ${angle} ÷ 360 of it.`,
      ],
      [
        tidy(((wantArc ? whole.arc : whole.area) * angle) / 180, 1),
        "A whole turn has 360°, not 180°.",
      ],
    ],
    level,
    random,
    {
      writing: toPlaces(1, wantArc ? measured("cm") : powerOf("cm", 2)),
      figure: figure({
        angle: `${angle}°`,
        r: `${radius} cm`,
        ...(wantArc ? { arc: "?" } : {}),
      }),
      hint: `What fraction of a whole turn is ${angle}°?`,
      ...taught({
        ...PART_OF_THE_TURN,
        steps: [
          {
            say: wantArc ? "Find the whole circumference." : "Find the area of the whole circle.",
            expr: wantArc ? `2 × π × ${radius}` : `π × ${radius}²`,
            valueText: grouped(tidy(wantArc ? whole.arc : whole.area, 2)),
          },
          {
            say: `Take ${angle} ÷ 360 of it.`,
            expr: wantArc
              ? `2 × π × ${radius} × ${angle} ÷ 360`
              : `π × ${radius}² × ${angle} ÷ 360`,
            valueText: toPlaces(1, measured(unit)).show(answer),
          },
        ],
        visual,
        exam: {
          archetype: "The arc or the area of a sector",
          trap: "Mixing up circumference and area.",
          check: `${angle}° is ${angle > 180 ? "more" : "less"} than half a turn. Is your answer, too?`,
          marks: 2,
          commandWord: "Calculate",
          earns: ["The right fraction of the circle", "The answer to 1 decimal place"],
        },
      }),
    },
  );
}

export const circles: Topic = {
  id: "circles",
  title: "Circles",
  year: 8,
  emoji: "⭕",
  intro: "One number, π, hides in every wheel, coin and pizza. Use it to measure round things.",
  skills: [
    {
      id: "radius-and-diameter",
      label: "Radius and diameter",
      year: 6,
      emoji: "⭕",
      make: radiusAndDiameter,
    },
    {
      id: "circumference",
      label: "Circumference",
      year: 8,
      emoji: "🚲",
      needs: ["radius-and-diameter"],
      make: circumference,
    },
    {
      id: "circle-area",
      label: "Area of a circle",
      year: 8,
      emoji: "🍕",
      needs: ["radius-and-diameter", "rectangle-area"],
      make: circleArea,
    },
    {
      id: "sectors",
      label: "Arcs and sectors",
      year: 10,
      tier: "both",
      emoji: "🥧",
      needs: ["circumference", "circle-area"],
      make: sectors,
    },
  ],
};
