import { pick, randInt } from "../../../../src/core/random.ts";
import type { FigureSpec, VisualSpec } from "../../../../src/questions/types.ts";
import { curveOf } from "../../curve.ts";
import { another, choice, type Mistake, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule, type Slip } from "../numberTools/makers.ts";
import { commonFactor } from "../numberTools/words.ts";
import { bracketed, minus, terms } from "../shapeTools/formulas.ts";

const SUM_AND_PRODUCT: Rule = {
  ruleId: "quadratic-brackets",
  rule: "x² + bx + c = (x + p)(x + q), where p + q = b and p × q = c.",
  concept:
    "Each term of one bracket meets each term of the other: p and q are added with x, multiplied without.",
};

const TWO_SQUARES: Rule = {
  ruleId: "difference-of-two-squares",
  rule: "a² − b² = (a + b)(a − b).",
  concept: "When you expand the brackets, + ab and − ab cancel, and only the two squares are left.",
};

/** "(x + 3)" */
const bracket = (value: number, front = 1) => `(${terms([front, "x"], [value, ""])})`;
/** Two brackets always come in the same order, so that no option is another one turned round. */
const pair = (p: number, q: number) =>
  p === q ? `${bracket(p)}²` : bracket(Math.max(p, q)) + bracket(Math.min(p, q));
const quadratic = (b: number, c: number, a = 1) => terms([a, "x²"], [b, "x"], [c, ""]);

const box = (p: number, q: number): VisualSpec => ({
  kind: "area-rect",
  params: { base: 10 + p, height: 10 + q },
  caption: `With x = 10 the brackets are ${10 + p} and ${10 + q}.`,
});

function factoriseQuadratics(level: Level, random: Random): MadeQuestion {
  const p = another(0, level === 0 ? 1 : -7, 7, random);
  const q = level === 0 ? randInt(1, 7, random) : another(0, -7, 7, random);
  const b = p + q;
  const c = p * q;
  if (level === 0) {
    return choice(
      `Expand ${pair(p, q)}.`,
      quadratic(b, c),
      [
        [
          terms([1, "x²"], [c, ""]),
          "Two products are missing: outer times outer, and inner times inner.",
        ],
        [quadratic(c, b), "Add them for the x term, multiply them for the last one."],
        [quadratic(b, b), "The last term is a product, not a sum."],
        [quadratic(b + 1, c), "Add the two x terms again."],
      ],
      random,
      {
        hint: "How many products are there when each term meets each other term?",
        ...taught({
          ...SUM_AND_PRODUCT,
          steps: [
            {
              say: "Multiply each term by each term.",
              expr: `x² + ${terms([q, "x"])} + ${terms([p, "x"])} + ${c}`,
            },
            { say: "Collect the x terms.", expr: quadratic(b, c) },
          ],
          visual: box(p, q),
        }),
      },
    );
  }
  if (level === 2 && random() < 0.5) {
    const front = randInt(2, 5, random);
    // With a common factor, two brackets alone would not be the full factorisation.
    const root = pick(
      [2, 3, 4, 5, 7, 9].filter((number) => commonFactor(number, front) === 1),
      random,
    );
    const question = terms([front * front, "x²"], [-root * root, ""]);
    const right = bracket(root, front) + bracket(-root, front);
    return choice(
      `Factorise ${question}.`,
      right,
      [
        [`${bracket(-root, front)}²`, "Expand it: there would be an x term."],
        [
          `${bracket(root, front * front)}${bracket(-root)}`,
          `Take the square root of ${front * front} as well.`,
        ],
        [
          `${bracket(root * root, front)}${bracket(-1, front)}`,
          `Take the square root of ${root * root}.`,
        ],
        [`${bracket(root, front)}²`, "Expand it: the last term would be positive."],
      ],
      random,
      {
        hint: "Both terms are squares. What are they the squares of?",
        ...taught({
          ...TWO_SQUARES,
          steps: [
            {
              say: "Write both terms as squares.",
              expr: `(${front}x)² − ${root}²`,
              why: "A difference of two squares always splits like this.",
            },
            { say: "One bracket with +, one with −.", expr: right },
          ],
          visual: box(root, -root),
        }),
      },
    );
  }
  const mistakes: Mistake[] = [
    [pair(-p, -q), "Check the sign of the x term: it comes from adding the two numbers."],
    [pair(p, -q), "Check the sign of the last term: it comes from multiplying the two numbers."],
    [pair(-p, q), "Check the sign of the last term: it comes from multiplying the two numbers."],
    [pair(c, 1), `${minus(c)} and 1 multiply to ${minus(c)}, but do they add up to ${minus(b)}?`],
    [pair(p + 1, q - 1), `Those add up to ${minus(b)}, but do they multiply to ${minus(c)}?`],
    [pair(p + 2, q - 2), `Those add up to ${minus(b)}, but do they multiply to ${minus(c)}?`],
  ];
  // A bracket with nothing but x in it would need no bracket.
  const wrong = mistakes.filter(([text]) => !String(text).includes("(x)"));
  return choice(`Factorise ${quadratic(b, c)}.`, pair(p, q), wrong, random, {
    hint: `Which two numbers multiply to ${minus(c)} and add up to ${minus(b)}?`,
    ...taught({
      ...SUM_AND_PRODUCT,
      steps: [
        {
          say: `Find two numbers that multiply to ${minus(c)} and add up to ${minus(b)}.`,
          expr: `${minus(p)} × ${bracketed(q)} = ${minus(c)}, ${minus(p)} + ${bracketed(q)} = ${minus(b)}`,
        },
        { say: "Put them into the brackets.", expr: pair(p, q) },
      ],
      visual: box(p, q),
      exam: {
        archetype: "Factorising a quadratic",
        trap: "Getting both signs the wrong way round.",
        check: "Expand your brackets again.",
        marks: 2,
        commandWord: "Factorise",
        earns: ["Two numbers with the right product", "The right brackets"],
      },
    }),
  });
}

const ZERO_PRODUCT: Rule = {
  ruleId: "solve-quadratics",
  rule: "Get 0 on one side and factorise. Then one bracket or the other must be 0.",
  concept: "A product is 0 only if one of its factors is 0.",
};

const solutions = (p: number, q: number) => {
  const [low, high] = [Math.min(p, q), Math.max(p, q)];
  return low === high ? `x = ${minus(low)}` : `x = ${minus(low)} or x = ${minus(high)}`;
};

function solveQuadratics(level: Level, random: Random): MadeQuestion {
  const p = another(0, -7, 7, random);
  let q = another(0, -7, 7, random);
  // Two different solutions that are not each other's opposite.
  while (Math.abs(q) === Math.abs(p)) q = another(0, -7, 7, random);
  const b = -(p + q);
  const c = p * q;
  const brackets = bracket(-p) + bracket(-q);
  const left = quadratic(b, c);
  const side = level === 2 ? `x² = ${terms([-b, "x"], [-c, ""])}` : `${left} = 0`;
  const visual: VisualSpec = {
    kind: "graph",
    params: {
      kind: "line",
      ...curveOf(Math.min(p, q) - 1, Math.max(p, q) + 1, (x) => (x - p) * (x - q)),
      markX: p,
      markY: 0,
      xLabel: "x",
      yLabel: "y",
    },
  };
  return choice(
    `Solve ${level === 0 ? `${brackets} = 0` : side}.`,
    solutions(p, q),
    [
      [solutions(-p, -q), "Set each bracket to 0: the signs change."],
      [solutions(p, -q), `Put ${minus(-q)} back in: do you get 0?`],
      [solutions(-p, q), `Put ${minus(-p)} back in: do you get 0?`],
      [`x = ${minus(p)}`, "There is a second solution, from the other bracket."],
    ],
    random,
    {
      hint:
        level === 0
          ? "When is a product 0?"
          : level === 1
            ? "Factorise first."
            : "Bring everything to one side first.",
      ...taught({
        ...ZERO_PRODUCT,
        steps: [
          ...(level === 2 ? [{ say: "Bring everything to one side.", expr: `${left} = 0` }] : []),
          ...(level > 0 ? [{ say: "Factorise.", expr: `${brackets} = 0` }] : []),
          { say: "Set each bracket to 0.", expr: solutions(p, q) },
        ],
        visual,
        exam: {
          archetype: "Solving a quadratic equation",
          trap: "Dividing by x, which loses a solution.",
          check: "Put both solutions back into the equation.",
          marks: 3,
          commandWord: "Solve",
          earns: ["0 on one side", "The right brackets", "Both solutions"],
        },
      }),
    },
  );
}

/** Points of y = (x − p)(x − q), from two units before the first crossing to two after the second. */
function parabola(p: number, q: number): [number, number][] {
  const { xs, ys } = curveOf(p - 2, q + 2, (x) => (x - p) * (x - q));
  return xs.map((x, i) => [x, ys[i]!]);
}

const ROOTS_AND_TURN: Rule = {
  ruleId: "quadratic-graphs",
  rule: "A quadratic graph is symmetrical. Its turning point lies half way between the places where y = 0.",
  concept: "The same distance left and right of the middle gives the same height.",
};

const READ_OFF: Rule = {
  ruleId: "solve-with-a-graph",
  rule: "To solve an equation with a graph, find the points at the right height and read off x.",
  concept: "Every point of the curve pairs an x with its y. The equation says which y you want.",
};

function quadraticGraphs(level: Level, random: Random): MadeQuestion {
  // An even distance between the crossings puts the turning point on a whole number.
  const half = randInt(1, 2, random);
  const middle = randInt(-3, 3, random);
  const [p, q] = [middle - half, middle + half];
  const lowest = -half * half;
  const equation = `y = ${quadratic(-(p + q), p * q)}`;
  const lineAt = half === 1 ? 3 : 5;
  const [left, right] = [middle - half - 1, middle + half + 1];
  const figure: FigureSpec = {
    type: "plot",
    grid: { xMin: -6, xMax: 6, yMin: -6, yMax: 8, xStep: 1, yStep: 2 },
    curves: [
      { points: parabola(p, q) },
      ...(level === 2
        ? [
            {
              points: [
                [-6, lineAt],
                [6, lineAt],
              ],
              dashed: true,
              label: `y = ${lineAt}`,
            },
          ]
        : []),
    ],
    alt: `The graph of ${equation}: a curve through (${minus(p)}, 0) and (${minus(q)}, 0) with its lowest point at (${minus(middle)}, ${minus(lowest)})`,
  };
  const visual: VisualSpec = {
    kind: "graph",
    params: {
      kind: "line",
      ...curveOf(p - 2, q + 2, (x) => (x - p) * (x - q)),
      markX: level === 1 ? middle : level === 0 ? p : right,
      markY: level === 1 ? lowest : level === 0 ? 0 : lineAt,
      xLabel: "x",
      yLabel: "y",
    },
  };
  const point = (x: number, y: number) => `(${minus(x)}, ${minus(y)})`;
  const question = [
    `The graph shows ${equation}. For which x is y = 0?`,
    `The graph shows ${equation}. Where is its turning point?`,
    `The graph shows ${equation}. Use the dashed line to solve ${quadratic(-(p + q), p * q)} = ${lineAt}.`,
  ][level]!;
  const answer = [solutions(p, q), point(middle, lowest), solutions(left, right)][level]!;
  const mistakes: Mistake[][] = [
    [
      [solutions(-p, -q), "Left of the y-axis x is negative."],
      [`x = ${minus(middle)}`, "That is the turning point."],
      [solutions(p - 1, q + 1), "Look for the places where the curve crosses the x-axis."],
      [`x = ${minus(p * q)}`, "That is where the curve crosses the y-axis. There x = 0."],
      [solutions(p, q + 1), "One of them is right. Where else does the curve cross the x-axis?"],
    ],
    [
      [point(lowest, middle), "The x comes first."],
      [point(0, p * q), "That is where the curve crosses the y-axis."],
      [point(-middle, lowest), "Check the sign of x: is it left or right of the y-axis?"],
      [point(p, 0), "That is where the curve crosses the x-axis."],
      [point(middle, -lowest), "The lowest point lies below the x-axis."],
    ],
    [
      [solutions(p, q), `That is where y = 0. Here y = ${lineAt}.`],
      [solutions(-left, -right), "Left of the y-axis x is negative."],
      [`x = ${minus(right)}`, "The line meets the curve twice."],
      [`x = ${lineAt}`, "That is the value of y."],
    ],
  ];
  return choice(question, answer, mistakes[level]!, random, {
    figure,
    hint: [
      "Where does the curve cross the x-axis?",
      "Find the lowest point. Read across first, then up or down.",
      "Where do the line and the curve meet?",
    ][level],
    ...taught({
      ...(level === 1 ? ROOTS_AND_TURN : READ_OFF),
      steps: [
        [{ say: "y is 0 on the x-axis." }, { say: "Read off both crossings.", expr: answer }],
        [
          {
            say: "It lies half way between the crossings.",
            expr: `(${minus(p)} + ${bracketed(q)}) ÷ 2 = ${minus(middle)}`,
          },
          { say: "Read its height.", expr: answer },
        ],
        [
          { say: `On the dashed line y is ${lineAt}.` },
          { say: "Go down from both meeting points.", expr: answer },
        ],
      ][level]!,
      visual,
    }),
  });
}

const MAKE_ONE_VANISH: Rule = {
  ruleId: "simultaneous-equations",
  rule: "Make the numbers of one letter match. Add or subtract the equations, and that letter is gone.",
  concept:
    "Equal things can be added to equal things, or taken from them, and both sides stay equal.",
};

const TICKETS = [
  ["adult ticket", "child ticket"],
  ["burger", "juice"],
  ["pen", "notebook"],
  ["muffin", "milkshake"],
] as const;

function simultaneousEquations(
  level: Level,
  random: Random,
  { money: { dear: scale, sign } } = HOMES.uk,
): MadeQuestion {
  // Only the hard level is about prices.
  const unit = level === 2 ? scale : 1;
  const small = level === 2 ? randInt(3, 9, random) : randInt(1, 8, random);
  const other =
    level === 2 ? another(small, 1, 6, random) : another(small, level === 0 ? 1 : -4, 7, random);
  const [x, y] = [unit * small, unit * other];
  const a = randInt(2, 4, random);
  const [b, c, d] = level === 0 ? [1, 1, -1] : [randInt(1, 3, random), randInt(1, 3, random), 1];
  const first = level === 0 ? 1 : a;
  // The two equations must say different things.
  const e = first * d === b * c ? c + 1 : c;
  const one = first * x + b * y;
  const two = e * x + d * y;
  const equations = `${terms([first, "x"], [b, "y"])} = ${minus(one)}\n${terms([e, "x"], [d, "y"])} = ${minus(two)}`;
  const near = [-6, -4, -2, 0, 2].map((steps) => x + unit * steps);
  const visual: VisualSpec = {
    kind: "graph",
    params: {
      kind: "line",
      xs: near,
      ys: near.map((at) => (one - first * at) / b),
      markX: x,
      markY: y,
      xLabel: "x",
      yLabel: "y",
      title: "Points that fit the first equation. One of them fits both.",
    },
  };
  if (level === 2) {
    const [dear, cheap] = pick(TICKETS, random);
    const many = (count: number, thing: string) => `${count} ${thing}${count === 1 ? "" : "s"}`;
    const slips: Slip[] = [
      [y, `That is the price of one ${cheap}.`],
      [one - two, "That is only the difference of the two bills."],
      [x + unit, "Work out both bills with your prices."],
      [x - unit, "Work out both bills with your prices."],
    ];
    return askNumber(
      `${many(first, dear)} and ${many(b, cheap)} cost ${sign}${one}. ${many(e, dear)} and ${many(d, cheap)} cost ${sign}${two}. What does one ${dear} cost in ${sign}?`,
      x,
      slips.filter(([value]) => value > 0),
      level,
      random,
      {
        hint: "Write an equation for each bill. How can you make one of the things match?",
        ...taught({
          ...MAKE_ONE_VANISH,
          steps: [
            {
              say: `Write x for one ${dear} and y for one ${cheap}.`,
              expr: equations.replace("\n", " and "),
            },
            ...(b > 1
              ? [
                  {
                    say: `Multiply the second one by ${b}.`,
                    expr: `${terms([e * b, "x"], [b, "y"])} = ${two * b}`,
                  },
                ]
              : []),
            {
              say: "Subtract, and y is gone.",
              expr: `${terms([first - e * b, "x"])} = ${minus(one - two * b)}`,
            },
            { say: `So one ${dear} costs ${sign}${x}.` },
          ],
          visual,
          exam: {
            archetype: "Two bills, two prices",
            trap: "Subtracting before the numbers match.",
            check: "Both bills must come out right.",
            marks: 4,
            commandWord: "Work out",
            earns: ["Two equations", "Matching numbers", "One letter gone", "The right price"],
          },
        }),
      },
    );
  }
  const written = (p: number, q: number) => `x = ${minus(p)}, y = ${minus(q)}`;
  // So many x are left when y has gone.
  const left = level === 0 ? first + e : first - e * b;
  return choice(
    `Solve the equations:\n${equations}`,
    written(x, y),
    [
      [written(y, x), "You swapped x and y. Put them into both equations."],
      [written(x + 1, y - first), "That fits one equation at most. Test both."],
      [written(x, -y), "Check the sign of y in both equations."],
      [written(x - 1, y + 1), "That fits one equation at most. Test both."],
    ],
    random,
    {
      hint:
        level === 0
          ? "What happens to y when you add the two equations?"
          : `Make the numbers in front of y match.`,
      ...taught({
        ...MAKE_ONE_VANISH,
        steps: [
          ...(level === 0
            ? [
                {
                  say: "Add the equations, and y is gone.",
                  expr: `${terms([left, "x"])} = ${one + two}`,
                },
              ]
            : [
                ...(b > 1
                  ? [
                      {
                        say: `Multiply the second one by ${b}.`,
                        expr: `${terms([e * b, "x"], [b, "y"])} = ${minus(two * b)}`,
                      },
                    ]
                  : []),
                {
                  say: "Subtract, and y is gone.",
                  expr: `${terms([left, "x"])} = ${minus(one - two * b)}`,
                },
              ]),
          ...(left === 1 ? [] : [{ say: "Solve for x.", expr: `x = ${minus(x)}` }]),
          { say: "Put x into one equation to find y.", expr: `y = ${minus(y)}` },
        ],
        visual,
      }),
    },
  );
}

export const quadraticsAndPairs: Topic = {
  id: "quadratics-and-simultaneous-equations",
  title: "Quadratics and pairs of equations",
  year: 10,
  emoji: "🏀",
  intro:
    "The path of a ball is a quadratic. Where two paths cross, two equations are true at once.",
  skills: [
    {
      id: "factorising-quadratics",
      label: "Factorising quadratics",
      year: 10,
      tier: "both",
      emoji: "🧩",
      needs: ["expanding-brackets", "factorising"],
      make: factoriseQuadratics,
    },
    {
      id: "solving-quadratics",
      label: "Solving quadratics",
      year: 10,
      tier: "both",
      emoji: "🏀",
      needs: ["factorising-quadratics", "x-on-both-sides"],
      make: solveQuadratics,
    },
    {
      id: "quadratic-graphs",
      label: "Quadratic graphs",
      year: 10,
      tier: "both",
      emoji: "🎢",
      needs: ["drawing-lines"],
      make: quadraticGraphs,
    },
    {
      id: "simultaneous-equations",
      label: "Simultaneous equations",
      year: 10,
      tier: "both",
      emoji: "🤝",
      needs: ["x-on-both-sides"],
      make: simultaneousEquations,
    },
  ],
};
