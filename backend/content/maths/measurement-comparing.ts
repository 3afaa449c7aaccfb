import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import { taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import {
  askPicture,
  line,
  outline,
  PAINTS,
  type Paint,
  type Picture,
  tapPicture,
  text,
} from "./geometry-pictures.ts";
import {
  askNumber,
  eitherOr,
  measured,
  placeOnLine,
  putInOrder,
  type Rule,
} from "./number-makers.ts";
import { count, grouped, type Thing } from "./number-words.ts";

const CUBE: Thing = ["cube", "cubes"];

const START_TOGETHER: Rule = {
  ruleId: "start-together",
  rule: "Line things up at one end. The one that reaches further is longer.",
  concept: "When two things start at the same place, only their length can make one stick out.",
};

const LONG_THINGS = ["pencil", "spoon", "sock", "feather", "paintbrush", "leaf", "scarf", "worm"];

function compareLengths(level: Level, random: Random): MadeQuestion {
  const short = randInt(2, 4, random);
  const middle = short + randInt(1, 3, random);
  const long = middle + randInt(1, 3, random);
  const teach = (say: string) =>
    taught({
      ...START_TOGETHER,
      steps: [
        { say: "Look at the end where they all start." },
        { say: "Now look at the other end.", why: "The one that reaches further is longer." },
        { say },
      ],
      visual: { kind: "bar-model", params: { op: "compare", x: long, y: short, sym: "cubes" } },
    });
  if (level === 0) {
    const wanted = pick(["longest", "shortest"], random);
    const sizes = shuffled([short, middle, long], random);
    const paints = shuffled(Object.keys(PAINTS) as Paint[], random);
    const ribbons = sizes.map((size, i) => ({ size, paint: paints[i]!, y: 10 + 45 * i }));
    const right = ribbons.find(({ size }) => size === (wanted === "longest" ? long : short))!;
    const picture: Picture = {
      w: 240,
      h: 145,
      draw: ribbons.map(({ size, paint, y }) => ({
        t: "rect",
        x: 12,
        y: y + 6,
        w: 21 * size,
        h: 22,
        rx: 4,
        fill: PAINTS[paint],
      })),
    };
    return tapPicture(
      `Tap the ${wanted} ribbon.`,
      picture,
      ribbons.map(({ size, paint, y }) => ({
        id: `${paint} ribbon`,
        x: 4,
        y,
        w: 232,
        h: 35,
        says:
          size === middle
            ? "This one is in the middle. Look for the one at the very end of the order."
            : `This is the ${wanted === "longest" ? "shortest" : "longest"} one.`,
      })),
      `${right.paint} ribbon`,
      {
        hint: "All the ribbons start at the same line. Look at where they stop.",
        ...teach(`The ${right.paint} ribbon is the ${wanted}.`),
      },
    );
  }
  const [first, second] = shuffled(LONG_THINGS, random) as [string, string];
  const bars = `${"🟦".repeat(long)} ${first}\n${"🟧".repeat(short)} ${second}`;
  if (level === 1) {
    const [word, right, wrong] = pick(
      [
        ["longer", first, second],
        ["shorter", second, first],
      ] as const,
      random,
    );
    return eitherOr(
      `${bars}\nWhich is ${word}?`,
      random() < 0.5 ? [right, wrong] : [wrong, right],
      right,
      `The ${wrong} is ${wrong === first ? "longer: it has more cubes" : "shorter: it has fewer cubes"}.`,
      {
        hint: "Which row of cubes reaches further?",
        ...teach(`The ${first} is longer than the ${second}.`),
      },
    );
  }
  return askNumber(
    `${bars}\nHow many cubes longer is the ${first}?`,
    long - short,
    [
      [long, `That is how long the ${first} is. How much does it stick out?`],
      [short, `That is how long the ${second} is. Count the cubes that stick out.`],
      [long + short, "You counted all the cubes. Count only the ones that stick out."],
      [long - short + 1, "That is one too many. Point at each cube as you count."],
    ],
    0,
    random,
    {
      hint: "Count only the blue cubes that have no orange cube below them.",
      ...taught({
        ...START_TOGETHER,
        steps: [
          { say: `Cover the part of the ${first} that is as long as the ${second}.` },
          {
            say: "Count the cubes that stick out.",
            expr: `${long} − ${short}`,
            value: long - short,
          },
        ],
        visual: { kind: "bar-model", params: { op: "compare", x: long, y: short, sym: "cubes" } },
      }),
    },
  );
}

const HEAVY_SIDE_DOWN: Rule = {
  ruleId: "heavy-side-down",
  rule: "On a balance, the heavier side goes down and the lighter side goes up.",
  concept: "Everything is pulled towards the ground, and the heavier thing is pulled harder.",
};

const PARCELS = ["teddy", "toy car", "ball", "book", "apple", "shoe", "mug", "orange", "drum"];

function seesaw(left: Paint, right: Paint, leftIsDown: boolean): Picture {
  const [leftY, rightY] = leftIsDown ? [88, 52] : [52, 88];
  const box = (x: number, y: number, paint: Paint) => ({
    t: "rect",
    x,
    y: y - 36,
    w: 44,
    h: 34,
    rx: 4,
    fill: PAINTS[paint],
  });
  return {
    w: 240,
    h: 120,
    draw: [
      outline(
        [
          [120, 70],
          [104, 112],
          [136, 112],
        ],
        "#cbd5e1",
      ),
      line([28, leftY], [212, rightY], 5),
      box(30, leftY, left),
      box(166, rightY, right),
    ],
  };
}

function heavierOrLighter(level: Level, random: Random): MadeQuestion {
  const light = randInt(2, 4, random);
  const middle = light + randInt(1, 3, random);
  const heavy = middle + randInt(1, 3, random);
  const teach = (say: string) =>
    taught({
      ...HEAVY_SIDE_DOWN,
      steps: [
        { say: "Think of the two things on a balance." },
        { say: "The heavier one makes its side go down.", why: "It is pulled down harder." },
        { say },
      ],
      visual: { kind: "bar-model", params: { op: "compare", x: heavy, y: light, sym: "cubes" } },
    });
  if (level === 0) {
    const [left, right] = shuffled(Object.keys(PAINTS) as Paint[], random) as [Paint, Paint];
    const leftIsDown = random() < 0.5;
    const wanted = pick(["heavier", "lighter"], random);
    const answer = (wanted === "heavier") === leftIsDown ? left : right;
    const says =
      wanted === "heavier"
        ? "This side went up, so this parcel is lighter."
        : "This side went down, so this parcel is heavier.";
    return tapPicture(
      `Tap the ${wanted} parcel.`,
      seesaw(left, right, leftIsDown),
      [
        { id: `${left} parcel`, x: 4, y: 4, w: 94, h: 110, says },
        { id: `${right} parcel`, x: 142, y: 4, w: 94, h: 110, says },
      ],
      `${answer} parcel`,
      {
        hint: "Which side of the seesaw went down?",
        ...teach(`The ${answer} parcel is ${wanted}.`),
      },
    );
  }
  const [a, b, c] = shuffled(PARCELS, random) as [string, string, string];
  if (level === 1) {
    const wanted = pick(["heavier", "lighter"], random);
    const [answer, other] = wanted === "heavier" ? [a, b] : [b, a];
    return eitherOr(
      `The ${a} balances ${count(heavy, CUBE)}.\nThe ${b} balances ${count(light, CUBE)}.\nWhich is ${wanted}?`,
      random() < 0.5 ? [answer, other] : [other, answer],
      answer,
      `The ${other} needs ${wanted === "heavier" ? "fewer" : "more"} cubes, so it is ${wanted === "heavier" ? "lighter" : "heavier"}.`,
      {
        hint: "The heavier thing needs more cubes to balance it.",
        ...teach(`${count(heavy, CUBE)} are heavier than ${count(light, CUBE)}.`),
      },
    );
  }
  return putInOrder(
    "Each thing balances some cubes. Put them in order, lightest first.",
    [`${a}: ${count(light, CUBE)}`, `${b}: ${count(middle, CUBE)}`, `${c}: ${count(heavy, CUBE)}`],
    ["lightest", "heaviest"],
    random,
    {
      hint: "The lightest thing needs the fewest cubes.",
      ...teach(`The order is ${a}, ${b}, ${c}.`),
    },
  );
}

const COUNT_THE_SPACES: Rule = {
  ruleId: "count-the-spaces",
  rule: "A length is the number of spaces from one end to the other, not the number at one end.",
  concept: "A ruler counts steps of one centimetre. Before the first step you are at 0, not at 1.",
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

function rulerLengths(level: Level, random: Random): MadeQuestion {
  const cm = (n: number) => `${n} cm`;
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
      cm(length),
      [
        ...(from > 0
          ? ([[cm(to), `That is where it ends. But it starts at ${from}, not at 0.`]] as const)
          : []),
        [cm(length + 1), "Count the spaces, not the marks."],
        [cm(length - 1), "One space is missing. Count again from the very start."],
        [cm(length + 2), "Look straight down from each end to the ruler."],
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
    `How much longer is the ${name} than the rubber?`,
    ruler([
      { from, to, name, paint },
      { from: start, to: start + other, name: other > 1 ? "rubber" : "", paint: "purple" },
    ]),
    cm(length - other),
    [
      [cm(length), `That is the length of the ${name}. How much longer is it?`],
      [cm(Math.abs(to - start - other)), "You compared where they end, but they start apart."],
      [cm(length + other), "You added the lengths. Find the difference."],
      [cm(length - other + 1), "Count the spaces, not the marks."],
    ],
    random,
    {
      hint: "Measure each one first. Neither has to start at 0.",
      ...taught({
        ...COUNT_THE_SPACES,
        steps: [
          ...measuring,
          { say: "Measure the rubber.", expr: `${start + other} − ${start}`, value: other },
          { say: "Find the difference.", expr: `${length} − ${other}`, value: length - other },
        ],
        visual: { kind: "bar-model", params: { op: "compare", x: length, y: other, sym: "cm" } },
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
  const teaching = taught({
    ...SHARE_THE_GAP,
    steps: [
      { say: `There are ${steps} steps in each gap of ${gap} ${unit}.` },
      { say: "Share the gap between the steps.", expr: `${gap} ÷ ${steps}`, value: step },
      {
        say: `Go ${count(extra, ["step", "steps"])} on from ${below}.`,
        expr: `${below} + ${extra * step}`,
        value,
      },
    ],
    visual: { kind: "number-line", params: { min: below, max: below + gap, mark: value, step } },
    exam: {
      archetype: "Reading a scale on which not every mark has a number",
      trap: "Taking every small step as 1 or as 10.",
      check: "Count on in your steps: do you land on the next number?",
      marks: 1,
    },
  });
  if (level > 0 && random() < 0.4) {
    return askNumber(
      `A scale has the numbers ${grouped(below)} ${unit} and ${grouped(below + gap)} ${unit}. There are ${steps} equal steps between them. How much is one step worth?`,
      step,
      [
        [gap, "That is the whole gap. Share it between the steps."],
        [steps, "That is how many steps there are, not what one is worth."],
        [10, `Try it: count on in tens from ${below}. You do not land on ${grouped(below + gap)}.`],
        [gap / (steps - 1), "Divide by the number of steps, not by the marks between."],
      ].filter(([wrong]) => Number.isInteger(wrong)) as [number, string][],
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

export const comparingTopic: Topic = {
  id: "longer-heavier",
  title: "Longer and heavier",
  year: 0,
  emoji: "🐛",
  intro: "Which ribbon goes round the present? Which bag is too heavy? Let's compare and find out.",
  skills: [
    {
      id: "compare-lengths",
      label: "Longer and shorter",
      year: 0,
      emoji: "🎀",
      make: compareLengths,
    },
    {
      id: "compare-weights",
      label: "Heavier and lighter",
      year: 0,
      emoji: "⚖️",
      make: heavierOrLighter,
    },
  ],
};

export const scalesTopic: Topic = {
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
