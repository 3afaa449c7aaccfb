import { pick, randInt } from "../../../../src/core/random.ts";
import type { FigureSpec, VisualSpec } from "../../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { commonFactor, simplest, tidy } from "../numberTools/words.ts";
import { measured, powerOf, toPlaces } from "../shapeTools/answers.ts";

const SQUARES_MAKE_ONE: Rule = {
  ruleId: "trigonometric-identities",
  rule: "sin²θ + cos²θ = 1, and tan θ = sin θ ÷ cos θ.",
  concept: "sin θ and cos θ are the sides of a right-angled triangle whose hypotenuse is 1.",
};

const TRIPLES = [
  [3, 4, 5],
  [5, 12, 13],
  [8, 15, 17],
  [7, 24, 25],
  [20, 21, 29],
] as const;

const SIMPLIFY: { from: string; to: string; why: string; wrong: [string, string][] }[] = [
  {
    from: "(1 − cos²θ) ÷ sin θ",
    to: "sin θ",
    why: "1 − cos²θ = sin²θ",
    wrong: [
      ["cos θ", "1 − cos²θ is sin²θ."],
      ["1", "Only one sin θ cancels."],
      ["tan θ", "There is no cos θ left to divide by."],
    ],
  },
  {
    from: "tan θ × cos θ",
    to: "sin θ",
    why: "tan θ = sin θ ÷ cos θ",
    wrong: [
      ["1", "tan θ is sin θ ÷ cos θ, so sin θ is left."],
      ["cos θ", "The cos θ cancels."],
      ["sin²θ", "There is only one sin θ."],
    ],
  },
  {
    from: "sin θ ÷ tan θ",
    to: "cos θ",
    why: "tan θ = sin θ ÷ cos θ",
    wrong: [
      ["sin θ", "Dividing by a fraction turns it over."],
      ["1 ÷ cos θ", "Dividing by a fraction turns it over."],
      ["1", "sin θ cancels, but cos θ is left."],
    ],
  },
  {
    from: "(1 − sin²θ) ÷ cos²θ",
    to: "1",
    why: "1 − sin²θ = cos²θ",
    wrong: [
      ["cos θ", "Both are squares, so they cancel completely."],
      ["tan²θ", "The top is cos²θ, not sin²θ."],
      ["0", "Something divided by itself is 1."],
    ],
  },
  {
    from: "5sin²θ + 5cos²θ",
    to: "5",
    why: "sin²θ + cos²θ = 1",
    wrong: [
      ["10", "sin²θ + cos²θ is 1, not 2."],
      ["1", "The 5 stays in front."],
      ["25", "The 5 is not squared."],
    ],
  },
  {
    from: "(sin θ + cos θ)² − 1",
    to: "2 sin θ cos θ",
    why: "(sin θ + cos θ)² = sin²θ + 2 sin θ cos θ + cos²θ",
    wrong: [
      ["0", "When you square a sum, a product appears in the middle."],
      ["sin θ cos θ", "The middle product comes twice."],
      ["2", "The middle part is a product of sin θ and cos θ."],
    ],
  },
  {
    from: "(1 − cos²θ) ÷ (1 − sin²θ)",
    to: "tan²θ",
    why: "1 − cos²θ = sin²θ and 1 − sin²θ = cos²θ",
    wrong: [
      ["1", "The top is sin²θ and the bottom is cos²θ."],
      ["tan θ", "Both parts are squares, and so is the answer."],
      ["cos²θ ÷ sin²θ", "You turned the fraction over."],
    ],
  },
  {
    from: "3 − 3sin²θ",
    to: "3cos²θ",
    why: "1 − sin²θ = cos²θ",
    wrong: [
      ["0", "Take out the 3: 1 − sin²θ is not 0."],
      ["cos²θ", "The 3 stays in front."],
      ["3cos θ", "1 − sin²θ is cos²θ, a square."],
    ],
  },
  {
    from: "(1 + sin θ)(1 − sin θ)",
    to: "cos²θ",
    why: "(1 + sin θ)(1 − sin θ) = 1 − sin²θ",
    wrong: [
      ["1 − sin θ", "Expand the brackets: the last term is a square."],
      ["cos θ", "1 − sin²θ is cos²θ, a square."],
      ["1 + sin²θ", "The last term has a minus."],
    ],
  },
  {
    from: "tan²θ × cos²θ",
    to: "sin²θ",
    why: "tan²θ = sin²θ ÷ cos²θ",
    wrong: [
      ["1", "cos²θ cancels, but sin²θ is left."],
      ["cos²θ", "The cos²θ cancels."],
      ["sin θ", "Everything here is squared, and so is the answer."],
    ],
  },
  {
    from: "(4 − 4cos²θ) ÷ sin²θ",
    to: "4",
    why: "4 − 4cos²θ = 4sin²θ",
    wrong: [
      ["1", "The 4 stays in front."],
      ["4cos²θ", "1 − cos²θ is sin²θ, and that cancels."],
      ["0", "Something divided by itself is 1."],
    ],
  },
  {
    from: "sin θ ÷ (cos θ × tan θ)",
    to: "1",
    why: "cos θ × tan θ = sin θ",
    wrong: [
      ["tan θ", "cos θ × tan θ is sin θ, and that cancels."],
      ["cos θ", "cos θ × tan θ is sin θ, and that cancels."],
      ["0", "Something divided by itself is 1."],
    ],
  },
];

const SAME_VALUE_AGAIN: Rule = {
  ruleId: "trigonometric-equations",
  rule: "θ and 180° − θ have the same sine, θ and 360° − θ the same cosine, θ and θ + 180° the same tangent.",
  concept:
    "The graphs are symmetrical and repeat, so they reach most heights twice in a full turn.",
};

/** Angles of a full turn whose sine, cosine or tangent everybody should know. */
const KNOWN = [
  { ratio: "sin", value: "1/2", solutions: [30, 150] },
  { ratio: "sin", value: "√3/2", solutions: [60, 120] },
  { ratio: "sin", value: "−1/2", solutions: [210, 330] },
  { ratio: "sin", value: "√2/2", solutions: [45, 135] },
  { ratio: "cos", value: "1/2", solutions: [60, 300] },
  { ratio: "cos", value: "−1/2", solutions: [120, 240] },
  { ratio: "cos", value: "√3/2", solutions: [30, 330] },
  { ratio: "cos", value: "√2/2", solutions: [45, 315] },
  { ratio: "cos", value: "−√3/2", solutions: [150, 210] },
  { ratio: "tan", value: "1", solutions: [45, 225] },
  { ratio: "tan", value: "√3", solutions: [60, 240] },
  { ratio: "tan", value: "−1", solutions: [135, 315] },
  { ratio: "tan", value: "−√3", solutions: [120, 300] },
] as const;

const wave = (ratio: "sin" | "cos" | "tan", at: number): VisualSpec => {
  const angles = Array.from({ length: 25 }, (_, i) => 15 * i);
  // A tangent runs off the page, so its picture shows the sine, which has the same period twice over.
  const height = (degrees: number) =>
    Math.round(1000 * (ratio === "cos" ? Math.cos : Math.sin)((degrees * Math.PI) / 180)) / 1000;
  return {
    kind: "graph",
    params: {
      kind: "line",
      xs: angles,
      ys: angles.map(height),
      ...(ratio === "tan" ? {} : { markX: at, markY: height(at) }),
      xLabel: "angle in degrees",
      yLabel: ratio === "cos" ? "cos" : "sin",
    },
  };
};

function trigonometricIdentities(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    const [a, b, c] = pick(TRIPLES, random);
    const [given, other] = random() < 0.5 ? [a, b] : [b, a];
    const [known, wanted] = random() < 0.5 ? ["sin", "cos"] : ["cos", "sin"];
    const wantTan = random() < 0.3;
    const tangent = known === "sin" ? simplest(given, other) : simplest(other, given);
    return choice(
      `θ is an acute angle and ${known} θ = ${given}/${c}. What is ${wantTan ? "tan" : wanted} θ?`,
      wantTan ? tangent : `${other}/${c}`,
      [
        wantTan
          ? [`${other}/${c}`, `That is ${wanted} θ.`]
          : [simplest(c - given, c), "Take the squares from 1, then the root."],
        wantTan
          ? [
              known === "sin" ? simplest(other, given) : simplest(given, other),
              "tan θ is sin θ ÷ cos θ, not the other way round.",
            ]
          : [tangent, "That is tan θ."],
        [`${c}/${given}`, "You turned the fraction over."],
        [`${given}/${c}`, `That is ${known} θ. They are equal only at 45°.`],
      ],
      random,
      {
        hint: "Draw a right-angled triangle with these sides.",
        ...taught({
          ...SQUARES_MAKE_ONE,
          steps: [
            { say: "Find the third side.", expr: `√(${c}² − ${given}²)`, value: other },
            {
              say: `Read off ${wantTan ? "tan" : wanted} θ.`,
              expr: wantTan ? tangent : `${other}/${c}`,
            },
          ],
          visual: { kind: "area-rect", params: { base: other, height: given, half: true } },
        }),
      },
    );
  }
  if (level === 1) {
    const { from, to, why, wrong } = pick(SIMPLIFY, random);
    return choice(`Simplify ${from}.`, to, wrong, random, {
      hint: "Look for something that you can replace with an identity.",
      ...taught({
        ...SQUARES_MAKE_ONE,
        steps: [
          { say: "Replace with an identity.", expr: why },
          { say: "Cancel what you can.", expr: `${from} = ${to}` },
        ],
        visual: wave("sin", 30),
        exam: {
          archetype: "Proving or simplifying with identities",
          trap: "Working on both sides at once.",
          check: "Put in θ = 30° on both sides.",
          marks: 3,
          commandWord: "Show that",
          earns: ["Using an identity", "Simplifying", "Reaching the given form"],
        },
      }),
    });
  }
  const { ratio, value, solutions } = pick(KNOWN, random);
  const [first, second] = solutions;
  const both = (a: number, b: number) => `${Math.min(a, b)}° and ${Math.max(a, b)}°`;
  const turned = (angle: number) => (angle % 360) + (angle < 0 ? 360 : 0);
  const mistakes: Mistake[] = [
    [`${first}° only`, "There is a second angle with the same value in a full turn."],
    ratio === "sin"
      ? [
          both(first, turned(360 - first)),
          `That would be right for cos. sin repeats at 180° − the angle.`,
        ]
      : ratio === "cos"
        ? [
            both(first, turned(540 - first)),
            "That would be right for sin. cos repeats at 360° − the angle.",
          ]
        : [both(first, turned(360 - first)), "tan repeats every 180°."],
    [both(turned(first + 180), turned(second + 180)), "There the value has the other sign."],
    [both(turned(first + 90), turned(second + 90)), "Test one of them on your calculator."],
  ];
  return choice(
    `Solve ${ratio} θ = ${value} for 0° ≤ θ < 360°.`,
    both(first, second),
    mistakes,
    random,
    {
      hint: `Sketch the graph of ${ratio}. Where does it have this value?`,
      ...taught({
        ...SAME_VALUE_AGAIN,
        steps: [
          { say: "One solution comes from the special triangles.", expr: `θ = ${first}°` },
          {
            say: "Find the other one from the graph.",
            expr:
              ratio === "tan"
                ? `${first} + 180 = ${second}`
                : ratio === "cos"
                  ? `360 − ${first} = ${second}`
                  : `${first < 180 ? 180 : 540} − ${first} = ${second}`,
          },
        ],
        visual: wave(ratio, first),
      }),
    },
  );
}

const RADIUS_ROUND_THE_EDGE: Rule = {
  ruleId: "radians",
  rule: "180° = π radians. Arc = rθ and sector area = ½r²θ, with θ in radians.",
  concept:
    "One radian is the angle whose arc is as long as the radius, so arcs are simply r times θ.",
};

/** A part of π: "π/3", "3π/4", "2π". */
function piPart(top: number, bottom: number): string {
  const shared = commonFactor(top, bottom);
  const [a, b] = [top / shared, bottom / shared];
  return `${a === 1 ? "" : a}π${b === 1 ? "" : `/${b}`}`;
}

function radians(level: Level, random: Random): MadeQuestion {
  const degrees = pick(
    [30, 36, 45, 60, 72, 90, 120, 135, 150, 210, 225, 240, 270, 300, 315],
    random,
  );
  const turn: VisualSpec = { kind: "angle", params: { degrees } };
  if (level === 0) {
    const toRadians = random() < 0.5;
    const shown = piPart(degrees, 180);
    return toRadians
      ? choice(
          `Write ${degrees}° in radians.`,
          shown,
          [
            [piPart(degrees, 360), "180° are π radians, not 360°."],
            [piPart(degrees, 90), "180° are π radians, not 90°."],
            [piPart(180, degrees), "You divided the wrong way round."],
            [piPart(degrees + 30, 180), `That is ${degrees + 30}°.`],
          ],
          random,
          {
            hint: `What part of 180° is ${degrees}°?`,
            ...taught({
              ...RADIUS_ROUND_THE_EDGE,
              steps: [{ say: "Take that part of π.", expr: `${degrees} ÷ 180 × π = ${shown}` }],
              visual: turn,
            }),
          },
        )
      : askNumber(
          `Write ${shown} radians in degrees.`,
          degrees,
          [
            [degrees * 2, "π radians are 180°, not 360°."],
            [degrees / 2, "π radians are 180°, not 90°."],
            [degrees + 30, `That is ${piPart(degrees + 30, 180)}.`],
          ],
          0,
          random,
          {
            writing: measured("°"),
            hint: "Put 180° in the place of π.",
            ...taught({
              ...RADIUS_ROUND_THE_EDGE,
              steps: [
                {
                  say: "Put 180 in the place of π.",
                  expr: shown.replace(
                    "π",
                    degrees % 180 === 0 || shown.startsWith("π") ? "180" : " × 180",
                  ),
                  value: degrees,
                },
              ],
              visual: turn,
            }),
          },
        );
  }
  const r = randInt(3, 12, random);
  const theta = randInt(5, 25, random) / 10;
  const inDegrees = (theta * 180) / Math.PI;
  const figure: FigureSpec = {
    type: "sector",
    angle: inDegrees,
    labels: { angle: String(theta), r: `${r} cm`, ...(level === 1 ? { arc: "?" } : {}) },
    alt: `A sector with a radius of ${r} cm and an angle of ${theta} radians`,
  };
  const arc = tidy(r * theta, 2);
  const area = tidy((r * r * theta) / 2, 2);
  const visual: VisualSpec = {
    kind: "formula-triangle",
    params: {
      top: "arc",
      left: "radius",
      right: "angle",
      topValue: arc,
      leftValue: r,
      rightValue: theta,
      solveFor: "top",
    },
  };
  if (level === 1) {
    return askNumber(
      "The angle is in radians. How long is the arc?",
      arc,
      [
        [tidy((r * theta * Math.PI) / 180, 2), "The angle is in radians already. Just multiply."],
        [area, "That is the area of the sector."],
        [tidy(2 * Math.PI * r, 2), "That is the whole circumference."],
      ],
      level,
      random,
      {
        writing: measured("cm"),
        figure,
        hint: "With radians the formula is very short.",
        ...taught({
          ...RADIUS_ROUND_THE_EDGE,
          steps: [
            { say: "Multiply radius and angle.", expr: `${r} × ${theta}`, valueText: `${arc} cm` },
          ],
          visual,
        }),
      },
    );
  }
  const segment = tidy((r * r * (theta - Math.sin(theta))) / 2, 2);
  return askNumber(
    `The angle is in radians. A straight line joins the ends of the arc. What is the area between this line and the arc, to 2 decimal places?`,
    segment,
    [
      [area, "That is the whole sector. Take away the triangle."],
      [tidy((r * r * Math.sin(theta)) / 2, 2), "That is the triangle. Take it from the sector."],
      [
        tidy((r * r * (theta - Math.sin((theta * Math.PI) / 180))) / 2, 2),
        "Your calculator is set to degrees.",
      ],
    ],
    level,
    random,
    {
      writing: toPlaces(2, powerOf("cm", 2)),
      figure,
      hint: "Which triangle must you take away from the sector?",
      ...taught({
        ...RADIUS_ROUND_THE_EDGE,
        steps: [
          { say: "Area of the sector.", expr: `½ × ${r}² × ${theta}`, value: area },
          {
            say: "Area of the triangle.",
            expr: `½ × ${r}² × sin ${theta}`,
            value: tidy((r * r * Math.sin(theta)) / 2, 2),
          },
          {
            say: "Subtract.",
            expr: `½ × ${r}² × (${theta} − sin ${theta})`,
            valueText: toPlaces(2, powerOf("cm", 2)).show(segment),
          },
        ],
        visual: {
          kind: "angle",
          params: { degrees: tidy(inDegrees, 0), label: `${theta} radians` },
        },
        exam: {
          archetype: "The area of a segment",
          trap: "A calculator that is set to degrees.",
          check: "The segment must be smaller than the sector.",
          marks: 4,
          commandWord: "Find",
          earns: ["The sector", "The triangle", "Subtracting", "The rounded answer"],
        },
      }),
    },
  );
}

export const trigonometryBeyondTriangles: Topic = {
  id: "trigonometry-beyond-triangles",
  title: "Trigonometry beyond triangles",
  year: 12,
  emoji: "〰️",
  intro: "Tides, sounds and heartbeats swing up and down. Sine and cosine describe them all.",
  skills: [
    {
      id: "trigonometric-identities",
      label: "Identities and equations",
      year: 12,
      emoji: "〰️",
      needs: ["trigonometry-angles"],
      make: trigonometricIdentities,
    },
    {
      id: "radians",
      label: "Radians",
      year: 13,
      emoji: "🎡",
      needs: ["sectors"],
      make: radians,
    },
  ],
};
