import { pick, randInt } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule, type Slip } from "../numberTools/makers.ts";
import { grouped, tidy } from "../numberTools/words.ts";
import { measured } from "../shapeTools/answers.ts";

/** Three quantities of which the first is the product of the other two, as on a formula triangle. */
interface Triangle {
  rule: Rule;
  top: string;
  left: string;
  right: string;
  units: { top: string; left: string; right: string };
}

type Corner = "top" | "left" | "right";

/** Finds one corner of a formula triangle from the other two. */
function fromTriangle(
  triangle: Triangle,
  solveFor: Corner,
  values: Record<Corner, number>,
  { question, hint, before = [] }: { question: string; hint: string; before?: { say: string }[] },
  level: Level,
  random: Random,
): MadeQuestion {
  const { top, left, right } = values;
  const answer = values[solveFor];
  const unit = triangle.units[solveFor];
  const [a, b] = solveFor === "top" ? [left, right] : [top, solveFor === "left" ? right : left];
  const known = (["top", "left", "right"] as const).filter((corner) => corner !== solveFor);
  const names = known.map((corner) => triangle[corner]);
  const sum = [a, b].map(grouped).join(solveFor === "top" ? " × " : " ÷ ");
  const method = solveFor === "top" ? names.join(" × ") : names.join(" ÷ ");
  // A train that takes 1,000 hours gives itself away, so some wrong answers lie near the right one.
  const near = answer >= 10 ? 2 : Number.isInteger(answer) ? 1 : answer > 1 ? 0.5 : 0.1;
  const slips: Slip[] =
    solveFor === "top"
      ? [
          [tidy(a / b, 2), `You divided. Here it is ${method}.`],
          [answer + a, `That is ${grouped(a)} too many.`],
          [tidy(a + b, 2), `You added. Here it is ${method}.`],
        ]
      : [
          [tidy(a * b, 2), `You multiplied. Here it is ${method}.`],
          ...[tidy(answer + near), tidy(answer - near)].map(
            (value): Slip => [value, `Check: ${grouped(b)} × ${value} is not ${grouped(a)}.`],
          ),
          [tidy(a + b, 2), `You added. Here it is ${method}.`],
        ];
  return askNumber(
    question,
    answer,
    // Nobody takes 0 hours.
    slips.filter(([value]) => value > 0),
    level,
    random,
    {
      writing: measured(unit),
      hint,
      ...taught({
        ...triangle.rule,
        steps: [
          ...before,
          { say: `Cover the ${triangle[solveFor]}: what is left is ${method}.` },
          { say: "Put in the numbers.", expr: sum, valueText: `${grouped(answer)} ${unit}` },
        ],
        visual: {
          kind: "formula-triangle",
          params: {
            top: triangle.top,
            left: triangle.left,
            right: triangle.right,
            ...Object.fromEntries(known.map((corner) => [`${corner}Value`, values[corner]])),
            solveFor,
            unit,
          },
        },
        exam: {
          archetype: `Finding the ${triangle[solveFor]} from the ${names.join(" and the ")}`,
          trap:
            before.length > 0
              ? "Putting in the numbers before their units match."
              : "Multiplying when you should divide.",
          check: "Read your answer with its unit: can that be true?",
          marks: before.length > 0 ? 3 : 2,
          commandWord: "Work out",
          earns: [
            "The right formula",
            "The numbers put in",
            ...(before.length > 0 ? ["Units that match"] : []),
          ],
        },
      }),
    },
  );
}

const SPEED: Triangle = {
  rule: {
    ruleId: "speed-distance-time",
    rule: "Speed = distance ÷ time, so distance = speed × time and time = distance ÷ speed.",
    concept:
      "A speed says how far you get in one hour. Each further hour adds that distance again.",
  },
  top: "distance",
  left: "speed",
  right: "time",
  units: { top: "km", left: "km/h", right: "hours" },
};

const TRAVELLERS = [
  { who: "A cyclist", slow: 12, fast: 24 },
  { who: "A train", slow: 80, fast: 160 },
  { who: "A bus", slow: 50, fast: 90 },
  { who: "A ferry", slow: 20, fast: 40 },
  { who: "A hot-air balloon", slow: 10, fast: 20 },
];

function averageSpeed(level: Level, random: Random): MadeQuestion {
  const { who, slow, fast } = pick(TRAVELLERS, random);
  if (level < 2) {
    const speed = 2 * randInt(slow / 2, fast / 2, random);
    const time = level === 0 ? randInt(2, 5, random) : pick([1.5, 2.5, 3.5], random);
    const values = { top: speed * time, left: speed, right: time };
    const solveFor = pick(["top", "left", "right"] as const, random);
    const question = {
      top: `${who} travels at ${speed} km/h for ${time} hours. How far is that?`,
      left: `${who} covers ${speed * time} km in ${time} hours. What is the average speed?`,
      right: `${who} travels ${speed * time} km at ${speed} km/h. How many hours does it take?`,
    }[solveFor];
    const hint = {
      top: "How far does it get in one hour?",
      left: "How far does it get in one hour, if every hour is the same?",
      right: `How many times does ${speed} km fit into the distance?`,
    }[solveFor];
    return fromTriangle(SPEED, solveFor, values, { question, hint }, level, random);
  }
  const minutes = pick([15, 20, 30, 45, 75, 90], random);
  const speed = 12 * randInt(Math.ceil(slow / 12), Math.floor(fast / 12), random);
  const distance = (speed * minutes) / 60;
  return askNumber(
    `${who} covers ${distance} km in ${minutes} minutes. What is the average speed in km/h?`,
    speed,
    [
      [tidy(distance / minutes, 2), "That is km per minute. The answer is wanted in km per hour."],
      [
        tidy(distance / (minutes / 100), 2),
        `${minutes} minutes are not ${minutes / 100} hours: an hour has 60 minutes.`,
      ],
      [tidy((distance * minutes) / 60, 2), "You multiplied. Divide the distance by the time."],
    ],
    level,
    random,
    {
      writing: measured("km/h"),
      hint: `What part of an hour is ${minutes} minutes?`,
      ...taught({
        ...SPEED.rule,
        steps: [
          {
            say: "Find the distance for one minute.",
            expr: `${distance} ÷ ${minutes}`,
            valueText: `${tidy(distance / minutes, 3)} km`,
          },
          { say: "An hour has 60 of them.", expr: `${distance} ÷ ${minutes} × 60`, value: speed },
        ],
        visual: {
          kind: "formula-triangle",
          params: {
            top: "distance",
            left: "speed",
            right: "time",
            topValue: distance,
            rightValue: tidy(minutes / 60, 2),
            solveFor: "left",
            unit: "km/h",
          },
        },
        exam: {
          archetype: "An average speed when the time is in minutes",
          trap: "Writing 45 minutes as 0.45 hours.",
          check: `Go ${speed} km in 60 minutes: how far is that in ${minutes}?`,
          marks: 3,
          commandWord: "Work out",
          earns: ["The time as part of an hour", "Distance ÷ time", "The speed in km/h"],
        },
      }),
    },
  );
}

const DENSITY: Triangle = {
  rule: {
    ruleId: "density-mass-volume",
    rule: "Density = mass ÷ volume, so mass = density × volume and volume = mass ÷ density.",
    concept:
      "A density says how much one cubic centimetre weighs. A bigger piece has more of them.",
  },
  top: "mass",
  left: "density",
  right: "volume",
  units: { top: "g", left: "g/cm³", right: "cm³" },
};

/** Densities in g/cm³, rounded as school books give them. */
const MATERIALS = [
  { name: "copper", density: 9 },
  { name: "iron", density: 8 },
  { name: "glass", density: 2.5 },
  { name: "oak", density: 0.75 },
  { name: "ice", density: 0.9 },
  { name: "silver", density: 10.5 },
  { name: "rubber", density: 1.5 },
];

function density(level: Level, random: Random): MadeQuestion {
  const { name, density } = pick(
    level === 0 ? MATERIALS.filter(({ density }) => Number.isInteger(density)) : MATERIALS,
    random,
  );
  const volume = (level === 0 ? 1 : 20) * randInt(2, 12, random);
  const values = { top: tidy(density * volume), left: density, right: volume };
  if (level === 2) {
    const edge = pick([2, 4, 5, 10], random);
    const cube = edge ** 3;
    const mass = tidy(density * cube);
    return fromTriangle(
      DENSITY,
      "left",
      { top: mass, left: density, right: cube },
      {
        question: `A cube of ${name} has edges of ${edge} cm and a mass of ${grouped(mass)} g. What is the density of ${name}?`,
        hint: "You need the volume of the cube first.",
        before: [
          { say: `The volume of the cube is ${edge} × ${edge} × ${edge} = ${grouped(cube)} cm³.` },
        ],
      },
      level,
      random,
    );
  }
  const solveFor = pick(["top", "left", "right"] as const, random);
  const question = {
    top: `The density of ${name} is ${density} g/cm³. What is the mass of ${volume} cm³ of ${name}?`,
    left: `${volume} cm³ of ${name} has a mass of ${grouped(values.top)} g. What is the density of ${name}?`,
    right: `The density of ${name} is ${density} g/cm³. What is the volume of ${grouped(values.top)} g of ${name}?`,
  }[solveFor];
  return fromTriangle(
    DENSITY,
    solveFor,
    values,
    { question, hint: "Density says how many grams one cubic centimetre has." },
    level,
    random,
  );
}

export const speedAndDensity: Topic = {
  id: "speed-and-density",
  title: "Speed and density",
  year: 8,
  emoji: "🚄",
  intro: "How fast is the train, how heavy the gold? Each answer compares two measurements.",
  skills: [
    {
      id: "average-speed",
      label: "Speed, distance and time",
      year: 8,
      emoji: "🚄",
      needs: ["time-gaps"],
      make: averageSpeed,
    },
    {
      id: "density",
      label: "Density, mass and volume",
      year: 9,
      emoji: "🪨",
      needs: ["cuboid-volume"],
      make: density,
    },
  ],
};
