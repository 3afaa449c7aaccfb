import { pick, randInt } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, placeOnLine, type Rule } from "../numberTools/makers.ts";
import { count, grouped } from "../numberTools/words.ts";
import { measured, wholeSlips } from "../shapeTools/answers.ts";
import {
  askPicture,
  line,
  PAINTS,
  type Paint,
  type Picture,
  text,
} from "../shapeTools/pictures.ts";

const COUNT_THE_SPACES: Rule = {
  ruleId: "count-the-spaces",
  rule: "A length is the number of spaces from one end to the other, not the number at one end.",
  concept: "A ruler counts steps of the same length. Before the first step you are at 0, not at 1.",
};

/** Things lying above a ruler of 0 to 10 cm. */
function ruler(things: { from: number; to: number; name: string; paint: Paint }[]): Picture {
  const at = (cm: number) => 14 + 28 * cm;
  const top = 12 + 34 * things.length;
  return {
    w: 308,
    h: top + 44,
    draw: [
      ...things.flatMap(({ from, to, name, paint }, i) => [
        {
          t: "rect",
          x: at(from),
          y: 10 + 34 * i,
          w: at(to) - at(from),
          h: 22,
          rx: 3,
          fill: PAINTS[paint],
        },
        text(name, [(at(from) + at(to)) / 2, 26 + 34 * i], 12),
      ]),
      { t: "rect", x: 4, y: top, w: 300, h: 38, fill: "#fef9c3", sw: 1.5 },
      ...Array.from({ length: 11 }, (_, cm) => [
        line([at(cm), top], [at(cm), top + 14], 1.5),
        text(cm, [at(cm), top + 30], 12),
      ]).flat(),
    ],
  };
}

function rulerLengths(level: Level, random: Random, { rulers } = HOMES.uk): MadeQuestion {
  const unit = pick(rulers, random);
  const long = (n: number) => `${n} ${unit}`;
  const from = level === 0 ? 0 : randInt(1, 4, random);
  const length = level === 0 ? randInt(3, 10, random) : randInt(3, 10 - from, random);
  const to = from + length;
  const name = pick(["pencil", "crayon", "ribbon", "straw"], random);
  const paint = pick(Object.keys(PAINTS) as Paint[], random);
  const measuring = [
    { say: `The ${name} starts at ${from} and ends at ${to}.` },
    { say: "Count the spaces between.", expr: `${to} − ${from}`, value: length },
  ];
  const visual = {
    kind: "number-line",
    params: { min: from, max: 10, mark: to, step: 1 },
    caption: `Count the steps from ${from} to ${to}.`,
  };
  if (level < 2) {
    return askPicture(
      `How long is the ${name}?`,
      ruler([{ from, to, name, paint }]),
      long(length),
      [
        ...(from > 0
          ? ([[long(to), `That is where it ends. But it starts at ${from}, not at 0.`]] as const)
          : []),
        [long(length + 1), "Count the spaces, not the marks."],
        [long(length - 1), "One space is missing. Count again from the very start."],
        [long(length + 2), "Look straight down from each end to the ruler."],
      ],
      random,
      {
        hint: "Find the number at each end. How many spaces lie between them?",
        ...taught({ ...COUNT_THE_SPACES, steps: measuring, visual }),
      },
    );
  }
  const other = randInt(1, length - 1, random);
  const start = randInt(0, 10 - other, random);
  return askPicture(
    `How much longer is the ${name} than the eraser?`,
    ruler([
      { from, to, name, paint },
      { from: start, to: start + other, name: other > 1 ? "eraser" : "", paint: "purple" },
    ]),
    long(length - other),
    [
      [long(length), `That is the length of the ${name}. How much longer is it?`],
      [long(Math.abs(to - start - other)), "You compared where they end, but they start apart."],
      [long(length + other), "You added the lengths. Find the difference."],
      [long(length - other + 1), "Count the spaces, not the marks."],
    ],
    random,
    {
      hint: "Measure each one first. Neither has to start at 0.",
      ...taught({
        ...COUNT_THE_SPACES,
        steps: [
          ...measuring,
          { say: "Measure the eraser.", expr: `${start + other} − ${start}`, value: other },
          { say: "Find the difference.", expr: `${length} − ${other}`, value: length - other },
        ],
        visual: { kind: "bar-model", params: { op: "compare", x: length, y: other, sym: unit } },
      }),
    },
  );
}

const SHARE_THE_GAP: Rule = {
  ruleId: "share-the-gap",
  rule: "Find what one small step is worth: the gap between two numbers ÷ the steps in it.",
  concept:
    "The marks on a scale are evenly spaced, so every step in a gap gets an equal share of it.",
};

/** Scales with 20 to 25 small steps, so that only the named marks carry a number. */
const SCALES = [
  { thing: "A bag of potatoes", does: "weighs", unit: "kg", max: 20, step: 1, gap: 5 },
  { thing: "A puppy", does: "weighs", unit: "kg", max: 20, step: 1, gap: 5 },
  { thing: "A bag of flour", does: "weighs", unit: "g", max: 1000, step: 50, gap: 200 },
  { thing: "The water in a jug", does: "fills it to", unit: "ml", max: 1000, step: 50, gap: 200 },
  { thing: "A box of berries", does: "weighs", unit: "g", max: 500, step: 20, gap: 100 },
  { thing: "The milk in a jug", does: "fills it to", unit: "ml", max: 500, step: 20, gap: 100 },
];

function readScales(level: Level, random: Random): MadeQuestion {
  const { thing, does, unit, max, step, gap } = SCALES[2 * level + randInt(0, 1, random)]!;
  const steps = gap / step;
  const below = gap * randInt(0, max / gap - 1, random);
  const extra = randInt(1, steps - 1, random);
  const value = below + extra * step;
  const asksForStep = level > 0 && random() < 0.4;
  const teaching = taught({
    ...SHARE_THE_GAP,
    steps: [
      { say: `There are ${steps} steps in each gap of ${gap} ${unit}.` },
      { say: "Share the gap between the steps.", expr: `${gap} ÷ ${steps}`, value: step },
      ...(asksForStep
        ? []
        : [
            {
              say: `Go ${count(extra, ["step", "steps"])} on from ${below}.`,
              expr: `${below} + ${extra * step}`,
              value,
            },
          ]),
    ],
    visual: { kind: "number-line", params: { min: below, max: below + gap, mark: value, step } },
    exam: {
      archetype: "Reading a scale on which not every mark has a number",
      trap: "Taking every small step as 1 or as 10.",
      check: "Count on in your steps: do you land on the next number?",
      marks: 1,
    },
  });
  if (asksForStep) {
    return askNumber(
      `A scale has the numbers ${grouped(below)} ${unit} and ${grouped(below + gap)} ${unit}. There are ${steps} equal steps between them. How much is one step worth?`,
      step,
      wholeSlips(
        [gap, "That is the whole gap. Share it between the steps."],
        [steps, "That is how many steps there are, not what one is worth."],
        [10, `${gap / 10} steps of 10 would fit in, but there are only ${steps}.`],
        [gap / (steps - 1), "Divide by the number of steps, not by the marks between."],
      ),
      level,
      random,
      {
        writing: measured(unit),
        hint: `How big is the gap from ${below} to ${grouped(below + gap)}? Share it equally.`,
        ...teaching,
      },
    );
  }
  const marks = Array.from({ length: max / gap + 1 }, (_, i) => i * gap);
  return placeOnLine(
    `${thing} ${does} ${grouped(value)} ${unit}. Put the pointer in the right place on the scale.`,
    value,
    { min: 0, max, step, marks },
    {
      hint: `How many small steps are there from 0 to ${gap}? What is each one worth?`,
      ...teaching,
    },
  );
}

export const rulersAndScales: Topic = {
  id: "rulers-and-scales",
  title: "Reading rulers and scales",
  year: 3,
  emoji: "📏",
  intro:
    "Bakers, builders and vets read scales all day. Learn what every little mark is telling you.",
  skills: [
    {
      id: "ruler-lengths",
      label: "Measuring with a ruler",
      year: 2,
      emoji: "📏",
      needs: ["compare-lengths"],
      make: rulerLengths,
    },
    {
      id: "reading-scales",
      label: "Reading scales",
      year: 3,
      emoji: "🌡️",
      needs: ["ruler-lengths"],
      make: readScales,
    },
  ],
};
