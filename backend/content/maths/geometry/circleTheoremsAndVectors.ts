import { pick, randInt } from "../../../../src/core/random.ts";
import type { FigureSpec, VisualSpec } from "../../../../src/questions/types.ts";
import { another, choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { commonFactor, tidy } from "../numberTools/words.ts";
import { measured, powerOf, toPlaces, wholeSlips } from "../shapeTools/answers.ts";
import { minus } from "../shapeTools/formulas.ts";

const DEGREES = measured("°");
const CM = toPlaces(1, measured("cm"));

const CENTRE_TWICE: Rule = {
  ruleId: "circle-theorems",
  rule: "The angle at the centre is twice the angle at the circumference on the same arc.",
  concept:
    "A radius to the point on the circle makes two isosceles triangles, and each outside angle is twice one of their equal angles.",
};

const IN_A_SEMICIRCLE: Rule = {
  ruleId: "angle-in-a-semicircle",
  rule: "The angle in a semicircle is a right angle.",
  concept: "At the centre a diameter makes 180°, and the angle on the circle is half of that.",
};

const CYCLIC_QUADRILATERAL: Rule = {
  ruleId: "cyclic-quadrilateral",
  rule: "Opposite angles of a cyclic quadrilateral add up to 180°.",
  concept:
    "The two angles stand on the two arcs that make the whole circle, so they are half of 360° together.",
};

const TANGENT_AND_RADIUS: Rule = {
  ruleId: "tangent-and-radius",
  rule: "A tangent meets the radius at a right angle.",
  concept: "The radius is the shortest way from the centre to the tangent, and that is upright.",
};

/** A and B lie at the top of the circle and P at its bottom, so that both angles open upwards. */
function onCircle(centre: number, labels: { centre?: string; edge?: string }): FigureSpec {
  return {
    type: "circle",
    aAngle: 90 + centre / 2,
    bAngle: 90 - centre / 2,
    pAngle: 270,
    centreAngle: labels.centre ?? "",
    circAngle: labels.edge ?? "",
    alt: `A circle with centre O. The angle at O is ${labels.centre || "not given"}, the angle at the circumference on the same arc is ${labels.edge || "not given"}.`,
  };
}

function circleTheorems(level: Level, random: Random): MadeQuestion {
  const edge = randInt(35, 80, random);
  const centre = 2 * edge;
  const visual: VisualSpec = {
    kind: "angle",
    params: { degrees: centre, on: "point", unknownLabel: "the rest" },
  };
  const exam = {
    archetype: "An angle in a circle, with a reason",
    trap: "Writing the number without naming the theorem.",
    check: "The angle at the centre is always the larger one on the same arc.",
    marks: 3,
    commandWord: "Give a reason",
    earns: ["The right angle", "The theorem in words"],
  };
  if (level === 0) {
    const fromCentre = random() < 0.5;
    const [known, answer] = fromCentre ? [centre, edge] : [edge, centre];
    return askNumber(
      "How big is the angle x?",
      answer,
      [
        [known, "They stand on the same arc, but they are not equal."],
        fromCentre
          ? [2 * centre, "You doubled. The angle at the circumference is the smaller one."]
          : [edge / 2, "You halved. The angle at the centre is the larger one."],
        [180 - known, "Angles on the same arc do not add up to 180°."],
        [360 - known, "That is the rest of the turn round O."],
      ],
      level,
      random,
      {
        writing: DEGREES,
        figure: onCircle(centre, {
          centre: fromCentre ? DEGREES.show(centre) : "x",
          edge: fromCentre ? "x" : DEGREES.show(edge),
        }),
        hint: "One of them is at the centre, the other on the circle. Which is larger?",
        ...taught({
          ...CENTRE_TWICE,
          steps: [
            { say: "Both angles stand on the same arc." },
            fromCentre
              ? { say: "Halve the angle at the centre.", expr: `${centre} ÷ 2`, value: edge }
              : {
                  say: "Double the angle at the circumference.",
                  expr: `2 × ${edge}`,
                  value: centre,
                },
          ],
          visual,
          exam,
        }),
      },
    );
  }
  if (level === 1) {
    const kind = randInt(0, 2, random);
    const other = 90 - edge;
    const { rule, question, answer, why, slips } = [
      {
        rule: IN_A_SEMICIRCLE,
        question: `AB is a diameter of a circle and P is a point on it. Angle PAB is ${edge}°. How big is angle PBA?`,
        answer: other,
        why: "The angle in a semicircle is 90°, so angle APB is 90°.",
        slips: [
          [180 - edge, "Angle APB takes 90° of the 180°."],
          [edge, "The two sides need not be equal."],
          [90, "That is angle APB."],
        ],
      },
      {
        rule: CYCLIC_QUADRILATERAL,
        question: `A, B, C and D lie on a circle in this order. Angle ABC is ${edge}°. How big is angle ADC?`,
        answer: 180 - edge,
        why: "Opposite angles of a cyclic quadrilateral add up to 180°.",
        slips: [
          [edge, "They are opposite each other, on different arcs. They make 180° together."],
          [2 * edge, "Neither of them is at the centre."],
          [360 - edge, "Two opposite angles make 180°, not 360°."],
        ],
      },
      {
        rule: TANGENT_AND_RADIUS,
        question: `A tangent touches a circle with centre O at T. P lies on the tangent, and angle TOP is ${edge}°. How big is angle TPO?`,
        answer: other,
        why: "A tangent meets the radius at 90°, so angle OTP is 90°.",
        slips: [
          [180 - edge, "Angle OTP takes 90° of the 180°."],
          [edge, "Triangle OTP need not be isosceles."],
          [90, "That is angle OTP."],
        ],
      },
    ][kind] as {
      rule: Rule;
      question: string;
      answer: number;
      why: string;
      slips: [number, string][];
    };
    return askNumber(question, answer, slips, level, random, {
      writing: DEGREES,
      hint: "Make a sketch. Is there a right angle, or a four-sided shape on the circle?",
      ...taught({
        ...rule,
        steps: [
          { say: why },
          {
            say: "Take away what you know.",
            expr: kind === 1 ? `180 − ${edge}` : `180 − 90 − ${edge}`,
            value: answer,
          },
        ],
        visual: { kind: "angle", params: { degrees: kind === 1 ? edge : 90, on: "line" } },
        exam: {
          ...exam,
          check:
            kind === 1
              ? "Add the two opposite angles: is it 180°?"
              : "Add the three angles of the triangle: is it 180°?",
        },
      }),
    });
  }
  // Triangle OAB is isosceles, because two of its sides are radii.
  const base = 90 - edge;
  return askNumber(
    `A, B and P lie on a circle with centre O. Angle OAB is ${base}°. How big is angle APB?`,
    edge,
    wholeSlips(
      [centre, "That is angle AOB, at the centre. P is on the circle."],
      [180 - base, "Triangle OAB has two equal angles. Take both away."],
      [base, "Find the angle at the centre first."],
      [base * 2, "Those are the two equal angles of triangle OAB together."],
    ),
    level,
    random,
    {
      writing: DEGREES,
      figure: onCircle(centre, { edge: "?" }),
      hint: "OA and OB are radii. What kind of triangle is OAB?",
      ...taught({
        ...CENTRE_TWICE,
        steps: [
          {
            say: "OA = OB, so angle OBA is the same.",
            expr: `180 − 2 × ${base}`,
            value: centre,
            why: "That leaves the angle at the centre.",
          },
          { say: "Halve it for the angle at P.", expr: `${centre} ÷ 2`, value: edge },
        ],
        visual,
        exam,
      }),
    },
  );
}

const ANY_TRIANGLE: Rule = {
  ruleId: "sine-and-cosine-rules",
  rule: "Sine rule: a/sin A = b/sin B. Cosine rule: a² = b² + c² − 2bc cos A.",
  concept: "Both come from cutting the triangle along its height into two right-angled triangles.",
};

const HALF_AB_SIN_C: Rule = {
  ruleId: "area-from-two-sides-and-an-angle",
  rule: "Area of a triangle = ½ab sin C, where C is the angle between the sides a and b.",
  concept: "The height on one side is the other side times the sine of the angle between them.",
};

const sin = (degrees: number) => Math.sin((degrees * Math.PI) / 180);
const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180);

function sineAndCosineRules(level: Level, random: Random): MadeQuestion {
  const A = randInt(35, 75, random);
  const exam = {
    archetype: "A side or an area in a triangle without a right angle",
    trap: "Using sin, cos or tan as if there were a right angle.",
    check: "The longest side lies opposite the largest angle.",
    marks: 3,
    commandWord: "Calculate",
    earns: ["The right rule", "The numbers put in", "The rounded answer"],
  };
  const visual: VisualSpec = { kind: "angle", params: { degrees: A, label: "Angle A" } };
  const figure = (labels: Record<string, string>): FigureSpec => ({
    type: "triangle",
    labels,
    alt: `A triangle: ${Object.entries(labels)
      .map(([part, label]) => `${part} is ${label}`)
      .join(", ")}`,
  });
  const scale = "(Lengths are in cm. The drawing is not to scale.)";
  if (level === 0) {
    const B = another(A, 40, 75, random);
    const b = randInt(6, 15, random);
    const a = tidy((b * sin(A)) / sin(B), 1);
    return askNumber(
      `How long is the side x, to 1 decimal place? ${scale}`,
      a,
      [
        [
          tidy((b * sin(B)) / sin(A), 1),
          "You turned the ratio round: x belongs to the angle opposite it.",
        ],
        [tidy(b * sin(A), 1), "That needs a right angle. Divide by sin B as well."],
        [tidy((b * A) / B, 1), "Sides go with the sines of the angles, not with the angles."],
      ],
      level,
      random,
      {
        writing: CM,
        figure: figure({ A: DEGREES.show(A), B: DEGREES.show(B), b: String(b), a: "x" }),
        hint: "Each side goes with the angle opposite it.",
        ...taught({
          ...ANY_TRIANGLE,
          steps: [
            {
              say: "Pair each side with the angle opposite it.",
              expr: `x/sin ${A}° = ${b}/sin ${B}°`,
            },
            { say: "Rearrange.", expr: `${b} × sin ${A}° ÷ sin ${B}°`, valueText: CM.show(a) },
          ],
          visual,
          exam,
        }),
      },
    );
  }
  const b = randInt(5, 12, random);
  const c = randInt(5, 12, random);
  const known = figure({
    A: DEGREES.show(A),
    b: String(b),
    c: String(c),
    ...(level === 1 ? { a: "x" } : {}),
  });
  if (level === 1) {
    const square = b * b + c * c - 2 * b * c * cos(A);
    const a = tidy(Math.sqrt(square), 1);
    return askNumber(
      `How long is the side x, to 1 decimal place? ${scale}`,
      a,
      [
        [tidy(Math.hypot(b, c), 1), "That is Pythagoras, which needs a right angle at A."],
        [tidy(square, 1), "That is x². Take the square root."],
        [
          tidy(Math.sqrt(square + 4 * b * c * cos(A)), 1),
          "In the cosine rule the last part is taken away.",
        ],
      ],
      level,
      random,
      {
        writing: CM,
        figure: known,
        hint: "You know two sides and the angle between them. Which rule is that?",
        ...taught({
          ...ANY_TRIANGLE,
          steps: [
            {
              say: "Use the cosine rule.",
              expr: `x² = ${b}² + ${c}² − 2 × ${b} × ${c} × cos ${A}° = ${tidy(square, 2)}`,
            },
            { say: "Take the square root.", expr: `√${tidy(square, 2)}`, valueText: CM.show(a) },
          ],
          visual,
          exam,
        }),
      },
    );
  }
  const area = tidy((b * c * sin(A)) / 2, 1);
  return askNumber(
    `What is the area of this triangle, to 1 decimal place? ${scale}`,
    area,
    [
      [tidy(b * c * sin(A), 1), "Halve it: the triangle is half of a parallelogram."],
      [tidy((b * c) / 2, 1), "That needs a right angle at A. Multiply by sin A as well."],
      [tidy((b * c * cos(A)) / 2, 1), "The height comes from the sine, not from the cosine."],
    ],
    level,
    random,
    {
      writing: toPlaces(1, powerOf("cm", 2)),
      figure: known,
      hint: "How high is the triangle when one known side is its base?",
      ...taught({
        ...HALF_AB_SIN_C,
        steps: [
          {
            say: "The height on side c is b × sin A.",
            expr: `${b} × sin ${A}°`,
            value: tidy(b * sin(A), 2),
          },
          {
            say: "Half of base × height.",
            expr: `${c} × ${b} × sin ${A}° ÷ 2`,
            valueText: toPlaces(1, powerOf("cm", 2)).show(area),
          },
        ],
        visual,
        exam,
      }),
    },
  );
}

const STEP_BY_STEP: Rule = {
  ruleId: "vectors",
  rule: "Add vectors part by part: across with across, up with up. A minus turns a vector round.",
  concept:
    "A vector is a journey. Two journeys, one after the other, are one journey from start to end.",
};

const ROUND_ABOUT: Rule = {
  ruleId: "vectors-by-another-way",
  rule: "To get from one point to another, go any way that you know, and add its vectors.",
  concept:
    "A vector says only how far apart two points are, so every way between them adds up to it.",
};

const vector = (x: number, y: number) => `(${minus(x)}, ${minus(y)})`;

/** The parts into which a point can divide a line, in their simplest form. */
const DIVISIONS = [1, 2, 3, 4, 5].flatMap((k) =>
  [1, 2, 3, 4, 5].flatMap((l) => (commonFactor(k, l) === 1 && k + l < 8 ? [[k, l] as const] : [])),
);

function vectors(level: Level, random: Random): MadeQuestion {
  const part = () => randInt(1, 6, random) * pick([-1, 1], random);
  const [a, b] = [
    [part(), part()],
    [part(), part()],
  ] as [[number, number], [number, number]];
  const walk = (points: [number, number][]): VisualSpec => ({
    kind: "graph",
    params: {
      kind: "line",
      xs: points.map(([x]) => x),
      ys: points.map(([, y]) => y),
      xLabel: "across",
      yLabel: "up",
    },
  });
  if (level === 2) {
    // M lies on AB: k parts from A, l parts from B.
    const [k, l] = pick(DIVISIONS, random);
    const whole = k + l;
    const term = (count: number, letter: string) => `${count}/${whole} ${letter}`;
    const sum = (fromA: number, fromB: number) => `${term(fromA, "a")} + ${term(fromB, "b")}`;
    const mistakes: Mistake[] = [
      [sum(k, l), "You swapped the parts: near A there is more of a."],
      [`${term(k, "b")} − ${term(k, "a")}`, "That is the way from A to M. Start at O."],
      ["b − a", "That is the whole way from A to B."],
      ["a + b", "That leads beyond the line AB."],
    ];
    return choice(
      `OA = a and OB = b. The point M divides AB so that AM : MB = ${k} : ${l}. What is OM?`,
      sum(l, k),
      mistakes,
      random,
      {
        hint: "Go from O to A first, then a part of the way to B.",
        ...taught({
          ...ROUND_ABOUT,
          steps: [
            { say: "From A to B you go back along a and out along b.", expr: "AB = b − a" },
            {
              say: `M is ${k}/${whole} of the way.`,
              expr: `OM = a + ${k}/${whole}(b − a)`,
            },
            { say: "Collect the a's.", expr: `OM = ${sum(l, k)}` },
          ],
          visual: walk([
            [0, 0],
            [1, 4],
            [1 + (4 * k) / whole, 4 - (2 * k) / whole],
          ]),
          exam: {
            archetype: "A point on a line, written with vectors",
            trap: "Writing a − b for the way from A to B.",
            check: "The two fractions must add up to 1.",
            marks: 3,
            commandWord: "Express",
            earns: ["AB = b − a", "The right fraction", "The answer in its simplest form"],
          },
        }),
      },
    );
  }
  const times = level === 0 ? 1 : randInt(2, 3, random);
  const minusB = level === 1 && random() < 0.5;
  const s = minusB ? -1 : 1;
  const end: [number, number] = [times * a[0] + s * b[0], times * a[1] + s * b[1]];
  const first: [number, number] = [times * a[0], times * a[1]];
  const task = `${times > 1 ? times : ""}a ${minusB ? "−" : "+"} b`;
  return choice(
    `a = ${vector(...a)} and b = ${vector(...b)}. What is ${task}?`,
    vector(...end),
    [
      [
        vector(first[0] - s * b[0], first[1] - s * b[1]),
        minusB ? "You added b. Here it is taken away." : "You took b away. Here it is added.",
      ],
      ...(times > 1
        ? ([
            [
              vector(a[0] + s * b[0], a[1] + s * b[1]),
              `Multiply both parts of a by ${times} first.`,
            ],
            [
              vector(first[0] + s * b[0], a[1] + s * b[1]),
              `The ${times} belongs to both parts of a.`,
            ],
          ] as const)
        : ([
            [vector(a[0] + b[1], a[1] + b[0]), "Add across to across and up to up."],
            [vector(end[0], -end[1]), "Check the signs of the second parts."],
          ] as const)),
      [vector(-end[0], end[1]), "Check the signs of the first parts."],
    ],
    random,
    {
      hint: "The first parts lead across, the second parts up. Work them out one by one.",
      ...taught({
        ...STEP_BY_STEP,
        steps: [
          ...(times > 1
            ? [
                {
                  say: `Multiply both parts of a by ${times}.`,
                  expr: `${times}a = ${vector(...first)}`,
                },
              ]
            : []),
          {
            say: "First parts.",
            expr: `${minus(first[0])} ${minusB ? "−" : "+"} ${b[0] < 0 ? `(${minus(b[0])})` : b[0]}`,
            valueText: minus(end[0]),
          },
          {
            say: "Second parts.",
            expr: `${minus(first[1])} ${minusB ? "−" : "+"} ${b[1] < 0 ? `(${minus(b[1])})` : b[1]}`,
            valueText: minus(end[1]),
          },
          { say: "Write them together.", expr: `${task} = ${vector(...end)}` },
        ],
        visual: walk([[0, 0], first, end]),
      }),
    },
  );
}

export const circleTheoremsAndVectors: Topic = {
  id: "circle-theorems-and-vectors",
  title: "Theorems, rules and vectors",
  year: 11,
  emoji: "🧭",
  intro:
    "The tools of navigators and game designers: angles in circles, any triangle, and journeys.",
  skills: [
    {
      id: "circle-theorems",
      label: "Circle theorems",
      year: 10,
      tier: "higher",
      emoji: "🎯",
      needs: ["angles-in-triangles", "radius-and-diameter"],
      make: circleTheorems,
    },
    {
      id: "vectors",
      label: "Vectors",
      year: 10,
      tier: "both",
      emoji: "🧭",
      needs: ["translating-shapes"],
      make: vectors,
    },
    {
      id: "sine-and-cosine-rules",
      label: "Sine and cosine rules",
      year: 11,
      tier: "higher",
      emoji: "📡",
      needs: ["trigonometry-angles"],
      make: sineAndCosineRules,
    },
  ],
};
