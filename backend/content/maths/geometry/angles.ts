import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import type { FigureSpec } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { measured, sortInto, wholeSlips } from "../shapeTools/answers.ts";

const DEGREES = measured("°");

const COMPARE_WITH_A_CORNER: Rule = {
  ruleId: "types-of-angle",
  rule: "Acute: less than 90°. Right: 90°. Obtuse: between 90° and 180°.",
  concept: "An angle measures how far you turn. The corner of a page is a quarter turn, 90°.",
};

const KINDS = [
  { kind: "acute", low: 20, high: 75, looks: "smaller than the corner of a page" },
  { kind: "right", low: 90, high: 90, looks: "exactly the corner of a page" },
  {
    kind: "obtuse",
    low: 105,
    high: 165,
    looks: "wider than a corner, but not yet a straight line",
  },
];

const named = (kind: string) => (kind === "right" ? "a right angle" : kind);

/** One angle, named by a letter. */
function oneAngle(degrees: number): FigureSpec {
  return {
    type: "angles-point",
    angles: [{ value: degrees, label: "a" }],
    alt: "An angle marked a between two straight lines",
  };
}

function typesOfAngle(level: Level, random: Random): MadeQuestion {
  const { kind, low, high, looks } = pick(KINDS, random);
  const degrees = low + 5 * randInt(0, (high - low) / 5, random);
  const visual = { kind: "angle", params: { degrees } };
  if (level === 0) {
    return choice(
      "What kind of angle is a?",
      named(kind),
      KINDS.filter((other) => other.kind !== kind).map((other) => [
        named(other.kind),
        `${other.kind === "right" ? "A" : "An"} ${other.kind} angle is ${other.looks}.`,
      ]),
      random,
      {
        figure: oneAngle(degrees),
        hint: "Hold the corner of a sheet of paper against it.",
        ...taught({
          ...COMPARE_WITH_A_CORNER,
          steps: [{ say: `It is ${looks}.` }, { say: `So it is ${named(kind)}.` }],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    const sizes = [
      [randInt(10, 55, random), "acute"],
      [randInt(60, 89, random), "acute"],
      [90, "right"],
      [randInt(91, 120, random), "obtuse"],
      [randInt(125, 170, random), "obtuse"],
    ] as const;
    const items = shuffled(sizes, random).map(([size, bin]) => [`${size}°`, bin] as const);
    return sortInto("What kind of angle is each?", ["acute", "right", "obtuse"], items, {
      hint: "Compare each one with 90°.",
      ...taught({
        ...COMPARE_WITH_A_CORNER,
        steps: [
          { say: "Less than 90° is acute." },
          { say: "Exactly 90° is a right angle." },
          { say: "Between 90° and 180° is obtuse." },
        ],
        visual,
      }),
    });
  }
  const size = 10 * pick([2, 3, 4, 5, 6, 11, 12, 13, 14, 15], random);
  return choice(
    "About how big is angle a? The letter shows which side is meant.",
    `${size}°`,
    [
      [`${180 - size}°`, "Is it smaller or larger than a right angle?"],
      size > 110
        ? [`${size - 40}°`, "That is too narrow. Compare it with 90° and 180°."]
        : [`${size + 60}°`, "That is too wide. Compare it with 90° and 180°."],
      ["90°", "That would be the corner of a page."],
    ],
    random,
    {
      figure: oneAngle(size),
      hint: "Is it more or less than 90°? More or less than 180°?",
      ...taught({
        ...COMPARE_WITH_A_CORNER,
        steps: [
          {
            say: `It is ${KINDS.find((other) => size >= other.low && size <= other.high)?.looks ?? "near a right angle"}.`,
          },
          { say: `About ${size}° fits.` },
        ],
        visual: { kind: "angle", params: { degrees: size } },
      }),
    },
  );
}

const STRAIGHT_AND_FULL: Rule = {
  ruleId: "angles-on-line-and-point",
  rule: "Angles on a straight line add up to 180°. Angles round a point add up to 360°.",
  concept: "A straight line is half a turn, and going all the way round is a whole turn of 360°.",
};

function anglesOnALine(level: Level, random: Random): MadeQuestion {
  const onLine = level === 0 || (level === 2 && random() < 0.5);
  const total = onLine ? 180 : 360;
  if (level === 2) {
    // Equal angles share what is left.
    const equal = randInt(2, 3, random);
    const angle = onLine ? randInt(25, 55, random) : randInt(50, 100, random);
    const known = total - equal * angle;
    const figure: FigureSpec = {
      type: "angles-point",
      line: onLine,
      angles: [
        { value: known },
        ...Array.from({ length: equal }, () => ({ value: angle, label: "x" })),
      ],
      alt: `An angle of ${known}° and ${equal} angles marked x ${onLine ? "on a straight line" : "round a point"}`,
    };
    return askNumber(
      `The angles marked x are equal. How big is x?`,
      angle,
      wholeSlips(
        [total - known, `That is all the x angles together. Share it between ${equal}.`],
        [(540 - total - known) / equal, `Here the angles add up to ${total}°.`],
        [Math.round(total / (equal + 1)), `Only the x angles are equal. Take off ${known}° first.`],
        [angle + 10, `Add them all up: that is more than ${total}°.`],
        [angle - 10, `Add them all up: that is less than ${total}°.`],
      ),
      level,
      random,
      {
        writing: DEGREES,
        figure,
        hint: `What do all the angles add up to? Take off the ${known}°.`,
        ...taught({
          ...STRAIGHT_AND_FULL,
          steps: [
            {
              say: `All together make ${total}°.`,
              expr: `${total} − ${known}`,
              value: total - known,
            },
            { say: "Share it equally.", expr: `${total - known} ÷ ${equal}`, value: angle },
          ],
          visual: {
            kind: "angle",
            params: { degrees: known, on: onLine ? "line" : "point", unknownLabel: `${equal} × x` },
          },
          exam: {
            archetype: "Equal angles on a line or round a point",
            trap: "Using 360° on a straight line.",
            check: `Add all the angles: is it ${total}°?`,
            marks: 2,
            commandWord: "Work out",
            earns: [`Taking ${known}° from ${total}°`, "The right angle"],
          },
        }),
      },
    );
  }
  // Of two angles round a point, one is a reflex angle.
  const isReflex = !onLine && random() < 0.5;
  const known =
    onLine || isReflex
      ? [randInt(5, 31, random) * 5]
      : [randInt(70, 130, random), randInt(60, 110, random)];
  const sum = known.reduce((all, angle) => all + angle, 0);
  const answer = total - sum;
  return askNumber(
    onLine
      ? "The two angles lie on a straight line. How big is x?"
      : `How big is the ${isReflex ? "reflex " : ""}angle marked x?`,
    answer,
    [
      [
        Math.abs((onLine ? 360 : 180) - sum),
        `${onLine ? "On a straight line" : "Round a point"} they add up to ${total}°.`,
      ],
      [
        sum,
        onLine
          ? "x is equal to it only if both are right angles."
          : isReflex
            ? "That is the other angle. A reflex angle is more than half a turn."
            : "That is the two other angles together.",
      ],
      [answer + 10, `Add them all up: that is more than ${total}°.`],
      [answer - 10, `Add them all up: that is less than ${total}°.`],
    ],
    level,
    random,
    {
      writing: DEGREES,
      figure: {
        type: "angles-point",
        line: onLine,
        angles: [...known.map((value) => ({ value })), { value: answer, label: "x" }],
        alt: `Angles of ${known.map((value) => `${value}°`).join(", ")} and x ${onLine ? "on a straight line" : "round a point"}`,
      },
      hint: onLine
        ? "How many degrees are there in half a turn?"
        : "How many degrees are there in a whole turn?",
      ...taught({
        ...STRAIGHT_AND_FULL,
        steps: [
          ...(known.length > 1
            ? [{ say: "Add the angles you know.", expr: known.join(" + "), value: sum }]
            : []),
          { say: `Take it from ${total}°.`, expr: `${total} − ${sum}`, value: answer },
        ],
        visual: {
          kind: "angle",
          params: {
            degrees: known[0],
            others: known.slice(1),
            on: onLine ? "line" : "point",
            unknownLabel: "x",
          },
        },
      }),
    },
  );
}

const TRIANGLE_180: Rule = {
  ruleId: "angles-in-triangle",
  rule: "The angles in a triangle add up to 180°.",
  concept: "Tear off the three corners and put them side by side: they make a straight line.",
};

function anglesInTriangles(level: Level, random: Random): MadeQuestion {
  const teach = (steps: { say: string; expr?: string; value?: number }[], shown: number) =>
    taught({
      ...TRIANGLE_180,
      steps,
      visual: {
        kind: "angle",
        params: { degrees: shown, on: "line", unknownLabel: "the rest" },
        caption: "The three corners of a triangle fit on a straight line.",
      },
      exam: {
        archetype: "A missing angle in a triangle",
        trap: "Forgetting that an isosceles triangle has two equal angles.",
        check: "Add all three angles: is it 180°?",
        marks: level === 2 ? 3 : 2,
        commandWord: "Give reasons",
        earns: ["The right angle", "The reason: angles in a triangle add up to 180°"],
      },
    });
  if (level === 0) {
    const a = randInt(30, 80, random);
    const b = randInt(35, 90, random);
    const c = 180 - a - b;
    return askNumber(
      "How big is the angle marked x? (The drawing is not to scale.)",
      c,
      [
        [a + b, "That is the two other angles together. Take it from 180°."],
        [180 - a, `You forgot the angle of ${b}°.`],
        [360 - a - b, "A triangle makes 180°, not 360°."],
        [180 - b, `You forgot the angle of ${a}°.`],
      ],
      level,
      random,
      {
        writing: DEGREES,
        figure: {
          type: "triangle",
          labels: { A: "x", B: `${a}°`, C: `${b}°` },
          alt: `A triangle with angles of ${a}°, ${b}° and x`,
        },
        hint: "What do the three angles make together?",
        ...teach(
          [
            { say: "Add the angles you know.", expr: `${a} + ${b}`, value: a + b },
            { say: "Take it from 180°.", expr: `180 − ${a + b}`, value: c },
          ],
          a,
        ),
      },
    );
  }
  if (level === 1) {
    const base = randInt(35, 75, random);
    const top = 180 - 2 * base;
    const askTop = random() < 0.5;
    const [known, answer] = askTop ? [base, top] : [top, base];
    return askNumber(
      `A triangle is isosceles: its sides AB and AC are equal. ${askTop ? `Angle B is ${base}°. How big is angle A?` : `Angle A is ${top}°. How big is angle B?`}`,
      answer,
      askTop
        ? wholeSlips(
            [180 - base, "Take off both equal angles, not just one."],
            [base, "The equal angles are B and C, below the equal sides."],
            [(180 - base) / 2, "Angle B has a twin: angle C. Angle A stands alone."],
            [90 - base, "The three angles make 180°, not 90°."],
          )
        : wholeSlips(
            [180 - top, "That is B and C together. They are equal, so halve it."],
            [top, "The equal angles are B and C, below the equal sides."],
            [180 - 2 * top, "Angle A stands alone. The twins are B and C."],
            [90 - top, "The three angles make 180°, not 90°."],
            [180 - top - 20, "Halve what is left after angle A."],
          ),
      level,
      random,
      {
        writing: DEGREES,
        figure: {
          type: "triangle",
          labels: { A: askTop ? "?" : `${top}°`, B: askTop ? `${base}°` : "?" },
          alt: `An isosceles triangle with an angle of ${known}°`,
        },
        hint: "Which two angles are equal? They lie opposite the equal sides.",
        ...teach(
          askTop
            ? [
                {
                  say: `Angles B and C are equal: ${base}° each.`,
                  expr: `2 × ${base}`,
                  value: 2 * base,
                },
                { say: "Take both from 180°.", expr: `180 − ${2 * base}`, value: top },
              ]
            : [
                { say: "Take angle A from 180°.", expr: `180 − ${top}`, value: 180 - top },
                { say: "B and C share it equally.", expr: `${180 - top} ÷ 2`, value: base },
              ],
          base,
        ),
      },
    );
  }
  const a = randInt(40, 70, random);
  const b = randInt(45, 80, random);
  return askNumber(
    `In a triangle, angle A is ${a}° and angle B is ${b}°. The side BC is made longer beyond C. How big is the angle outside the triangle at C?`,
    a + b,
    [
      [180 - a - b, "That is the angle inside at C. The one outside lies next to it on a line."],
      [360 - a - b, "Inside and outside make a straight line: 180°."],
      [180 - a, "Find the angle inside at C first."],
    ],
    level,
    random,
    {
      writing: DEGREES,
      figure: {
        type: "triangle",
        labels: { A: `${a}°`, B: `${b}°`, C: "?" },
        alt: `A triangle with angles of ${a}° at A and ${b}° at B`,
      },
      hint: "Find the angle inside at C. It lies on a straight line with the one outside.",
      ...teach(
        [
          { say: "Find the angle inside at C.", expr: `180 − ${a} − ${b}`, value: 180 - a - b },
          {
            say: "Inside and outside make 180°.",
            expr: `180 − ${180 - a - b}`,
            value: a + b,
          },
          { say: `It equals the two other angles together: ${a} + ${b}.` },
        ],
        a,
      ),
    },
  );
}

export const angles: Topic = {
  id: "angles",
  title: "Angles",
  year: 6,
  emoji: "📐",
  intro:
    "Skateboarders, pilots and dancers all turn through angles. Learn to name them and find them.",
  skills: [
    {
      id: "types-of-angle",
      label: "Acute, right and obtuse",
      year: 4,
      emoji: "📐",
      needs: ["turns"],
      make: typesOfAngle,
    },
    {
      id: "angles-on-a-line",
      label: "Angles on a line and at a point",
      year: 5,
      emoji: "✂️",
      needs: ["types-of-angle"],
      make: anglesOnALine,
    },
    {
      id: "angles-in-triangles",
      label: "Angles in a triangle",
      year: 6,
      emoji: "🔺",
      needs: ["angles-on-a-line"],
      make: anglesInTriangles,
    },
  ],
};
