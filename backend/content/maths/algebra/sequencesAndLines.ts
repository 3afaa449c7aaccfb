import { pick, randInt } from "../../../../src/core/random.ts";
import type { FigureSpec, VisualSpec } from "../../../../src/questions/types.ts";
import { another, choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { wholeSlips } from "../shapeTools/answers.ts";
import { bracketed, lineEquation, minus, terms } from "../shapeTools/formulas.ts";
import { grid, type Point } from "../shapeTools/pictures.ts";

const STEP_TIMES_N: Rule = {
  ruleId: "nth-term",
  rule: "The step between the terms goes in front of n. Then adjust so that n = 1 gives the first term.",
  concept:
    "A sequence that grows by 3 runs beside the 3 times table, always the same distance away.",
};

function nthTerm(level: Level, random: Random): MadeQuestion {
  const step = randInt(2, 7, random) * (level === 2 && random() < 0.4 ? -1 : 1);
  const start = step < 0 ? randInt(20, 40, random) : randInt(1, 12, random);
  const shift = start - step;
  const at = (n: number) => step * n + shift;
  const shown = [1, 2, 3, 4].map(at);
  const rule = terms([step, "n"], [shift, ""]);
  const list = `${shown.map(minus).join(", ")}, …`;
  const visual: VisualSpec = {
    kind: "graph",
    params: { xs: [1, 2, 3, 4], ys: shown, xLabel: "n", yLabel: "term" },
  };
  const steps = [
    {
      say: `Each term is ${Math.abs(step)} ${step < 0 ? "less" : "more"} than the one before.`,
      expr: terms([step, "n"]),
    },
    {
      say: `For n = 1 that gives ${minus(step)}, ${shift === 0 ? "just the first term" : `but the first term is ${start}`}.`,
      expr: rule,
    },
  ];
  if (level === 0) {
    const n = pick([10, 20, 50, 100], random);
    return askNumber(
      `The nth term of a sequence is ${rule}. What is the ${n}th term?`,
      at(n),
      [
        [step + n + shift, `${step}n means ${step} × n.`],
        [
          step * n,
          shift === 0
            ? "Check the multiplication."
            : `Now ${shift < 0 ? "take away" : "add"} ${Math.abs(shift)}.`,
        ],
        [step * (n + shift), `Multiply only the ${n} by ${step}.`],
        [at(n + 1), `That is the ${n + 1}${n === 20 || n === 50 || n === 100 ? "st" : "th"} term.`],
        [at(n - 1), `That is the ${n - 1}th term.`],
      ],
      level,
      random,
      {
        hint: `Put ${n} in the place of n.`,
        ...taught({
          ...STEP_TIMES_N,
          steps: [
            { say: `Put in n = ${n}.`, expr: `${step} × ${n}`, value: step * n },
            ...(shift === 0
              ? []
              : [
                  {
                    say: shift < 0 ? `Take away ${-shift}.` : `Add ${shift}.`,
                    expr: `${step * n} ${shift < 0 ? "−" : "+"} ${Math.abs(shift)}`,
                    value: at(n),
                  },
                ]),
          ],
          visual,
        }),
      },
    );
  }
  if (level === 1 || step < 0) {
    return choice(
      `What is the nth term of ${list}?`,
      rule,
      [
        [
          terms([1, "n"], [step, ""]),
          `That would give ${minus(1 + step)}, ${minus(2 + step)}, … The step goes in front of n.`,
        ],
        [
          terms([step, "n"], [start, ""]),
          `For n = 1 that gives ${minus(step + start)}, not ${start}.`,
        ],
        [terms([shift || 1, "n"], [step, ""]), "You swapped the two numbers."],
        [
          terms([-step, "n"], [start + step, ""]),
          `The terms get ${step < 0 ? "smaller" : "bigger"}.`,
        ],
        [
          terms([step, "n"], [shift - step, ""]),
          `For n = 1 that gives ${minus(shift)}, not ${start}.`,
        ],
        [terms([step, "n²"], [shift, ""]), "The steps are all equal, so n is not squared."],
      ],
      random,
      {
        hint: "How big is the step from term to term? Which times table has that step?",
        ...taught({
          ...STEP_TIMES_N,
          steps,
          visual,
          exam: {
            archetype: "Finding the nth term of a sequence",
            trap: "Writing n + the step.",
            check: "Put in n = 1 and n = 2: do you get the first two terms?",
            marks: 2,
            commandWord: "Find an expression",
            earns: ["The right number in front of n", "The right number after it"],
          },
        }),
      },
    );
  }
  const n = randInt(12, 40, random);
  return askNumber(
    `${list}\nWhich term of this sequence is ${at(n)}? Give its number.`,
    n,
    wholeSlips(
      [
        (at(n) - start) / step,
        `That is how many steps come after the first term. Count the first one, too.`,
      ],
      [at(n) / step, "Undo the number at the end of the nth term first."],
      [(at(n) + shift) / step, "Check the sign when you undo the last number."],
      [n + 1, `The term with the number ${n + 1} is ${at(n + 1)}.`],
      [n - 2, `The term with the number ${n - 2} is ${at(n - 2)}.`],
    ),
    level,
    random,
    {
      hint: "Find the nth term, then solve an equation.",
      ...taught({
        ...STEP_TIMES_N,
        steps: [...steps, { say: "Solve the equation.", expr: `${rule} = ${at(n)}, so n = ${n}` }],
        visual,
      }),
    },
  );
}

const STEP_AND_START: Rule = {
  ruleId: "straight-lines",
  rule: "In y = mx + c, m is the gradient: how far up for 1 across. c is where the line crosses the y-axis.",
  concept: "At x = 0 only c is left. From there each step across adds m once more.",
};

const SAME_OR_TURNED: Rule = {
  ruleId: "parallel-and-perpendicular-lines",
  rule: "Parallel lines have the same gradient. The gradients of perpendicular lines multiply to −1.",
  concept: "After a quarter turn, what went up goes across, and one of the two ways is reversed.",
};

const ON_GRID = grid(-6, 6);

function lineVisual(slope: number, start: number): VisualSpec {
  const xs = [-4, -2, 0, 2, 4];
  return {
    kind: "graph",
    params: {
      kind: "line",
      xs,
      ys: xs.map((x) => slope * x + start),
      markX: 0,
      markY: start,
      xLabel: "x",
      yLabel: "y",
    },
  };
}

function drawLines(level: Level, random: Random): MadeQuestion {
  const squares = "One square is 1 unit, and the dark lines are the axes.";
  // Drawn on grid points, a line can be exactly right, so nothing else counts.
  const exact = { grid: ON_GRID, tolM: 0.01, tolC: 0.01 };
  if (level === 0 && random() < 0.5) {
    const at = another(0, -5, 5, random);
    const upright = random() < 0.5;
    const equation = `${upright ? "x" : "y"} = ${minus(at)}`;
    return {
      type: "draw-line",
      question: `Draw the line ${equation}. ${squares}`,
      answer: equation,
      payload: { ...exact, target: upright ? { vertical: at } : { m: 0, c: at } },
      hint: `Find two points where ${upright ? "x" : "y"} is ${minus(at)}.`,
      ...taught({
        ...STEP_AND_START,
        steps: [
          {
            say: `Everywhere on this line ${upright ? "x" : "y"} is ${minus(at)}.`,
            expr: upright
              ? `(${minus(at)}, 0) and (${minus(at)}, 3)`
              : `(0, ${minus(at)}) and (3, ${minus(at)})`,
          },
          { say: `So it runs ${upright ? "straight up" : "level"}.` },
        ],
        visual: {
          kind: "graph",
          // The first dot is the origin, so that both axes are in sight.
          params: {
            xs: upright ? [0, at, at, at] : [0, 0, 2, 4],
            ys: upright ? [0, 0, 2, 4] : [0, at, at, at],
            xLabel: "x",
            yLabel: "y",
          },
        },
      }),
    };
  }
  const slope = level === 0 ? 1 : pick([2, -1, -2, 3], random);
  const start = level === 0 ? randInt(-4, 4, random) : randInt(-3, 3, random);
  const equation =
    level === 2
      ? `${slope < 0 ? terms([-slope, "x"], [1, "y"]) : terms([1, "y"], [-slope, "x"])} = ${minus(start)}`
      : lineEquation(slope, start);
  return {
    type: "draw-line",
    question: `Draw the line ${equation}. ${squares}`,
    answer: equation,
    payload: { ...exact, target: { m: slope, c: start } },
    hint:
      level === 2 ? "Get y alone first." : "Put in x = 0, then x = 1. That gives you two points.",
    ...taught({
      ...STEP_AND_START,
      steps: [
        ...(level === 2 ? [{ say: "Get y alone.", expr: lineEquation(slope, start) }] : []),
        { say: "Start on the y-axis.", expr: `(0, ${minus(start)})` },
        {
          say: `Go 1 across and ${Math.abs(slope)} ${slope < 0 ? "down" : "up"}.`,
          expr: `(1, ${minus(slope + start)})`,
        },
        { say: "Draw the line through both points." },
      ],
      visual: lineVisual(slope, start),
      exam: {
        archetype: "Drawing a line from its equation",
        trap: "Going across for a gradient that means up.",
        check: "Take a third point from your line and test it in the equation.",
        marks: 3,
        commandWord: "Draw",
        earns: ["One right point", "A second right point", "A ruled line through them"],
      },
    }),
  };
}

const clear = (points: Point[]) => points.map(([x, y]) => ({ x, y }));

function gradients(level: Level, random: Random): MadeQuestion {
  const slope = level === 0 ? randInt(1, 3, random) : another(0, -3, 3, random);
  const start = randInt(-3, 3, random);
  const from = level === 0 ? 1 : randInt(-2, 0, random);
  const to = from + randInt(1, 2, random) + 1;
  const a: Point = [from, slope * from + start];
  const b: Point = [to, slope * to + start];
  const high = Math.max(Math.abs(a[1]), Math.abs(b[1]), 6) + 2;
  const figure: FigureSpec = {
    type: "coord",
    grid: { xMin: -6, xMax: 8, yMin: -high, yMax: high },
    line: { through: [a, b] },
    points: clear([a, b]).map((point, i) => ({ ...point, label: "AB"[i] })),
    alt: `A line through A (${minus(a[0])}, ${minus(a[1])}) and B (${minus(b[0])}, ${minus(b[1])})`,
  };
  const [up, across] = [b[1] - a[1], b[0] - a[0]];
  const steps = [
    { say: "See how far up.", expr: `${minus(b[1])} − ${bracketed(a[1])}`, valueText: minus(up) },
    {
      say: "See how far across.",
      expr: `${minus(b[0])} − ${bracketed(a[0])}`,
      valueText: minus(across),
    },
    { say: "Divide up by across.", expr: `${minus(up)} ÷ ${across}`, valueText: minus(slope) },
  ];
  if (level === 0) {
    return askNumber(
      "What is the gradient of the line through A and B?",
      slope,
      wholeSlips(
        [up, `That is how far up. Divide by how far across: ${across}.`],
        [across, "That is how far across."],
        [b[1], "That is the height of B."],
        [slope + 1, "Check: go 1 across from A. How far up is the line then?"],
        [slope + 2, "Check: go 1 across from A. How far up is the line then?"],
        [slope + 3, "Check: go 1 across from A. How far up is the line then?"],
      ),
      level,
      random,
      {
        figure,
        hint: "How far up do you go from A to B, and how far across?",
        ...taught({ ...STEP_AND_START, steps, visual: lineVisual(slope, start) }),
      },
    );
  }
  if (level === 1) {
    return choice(
      "What is the equation of the line through A and B?",
      lineEquation(slope, start),
      [
        [
          lineEquation(-slope, start),
          `From left to right the line goes ${slope < 0 ? "down" : "up"}.`,
        ],
        [lineEquation(start || 1, slope), "You swapped gradient and intercept."],
        [
          lineEquation(slope, -start),
          "Put in the point A: the number at the end has the wrong sign.",
        ],
        [
          lineEquation(slope, a[1]),
          "That number is the height of A, not of the crossing with the y-axis.",
        ],
        [lineEquation(slope, start + 1), "Put in the point A: it does not fit."],
      ],
      random,
      {
        figure,
        hint: "Find the gradient first. Where does the line cross the y-axis?",
        ...taught({
          ...STEP_AND_START,
          steps: [
            ...steps,
            {
              say: "Put in A to find where the line crosses the y-axis.",
              expr: `${minus(a[1])} − ${bracketed(slope)} × ${bracketed(a[0])} = ${minus(start)}`,
            },
            { say: "Write down the equation.", expr: lineEquation(slope, start) },
          ],
          visual: lineVisual(slope, start),
          exam: {
            archetype: "The equation of a line through two points",
            trap: "Across ÷ up in place of up ÷ across.",
            check: "Put in B: does it fit as well?",
            marks: 3,
            commandWord: "Find the equation",
            earns: ["The gradient", "The intercept", "The equation"],
          },
        }),
      },
    );
  }
  const parallel = random() < 0.5;
  const steep = pick([2, 3, 4, -2, -3, -4], random);
  const through = another(start, -6, 6, random);
  // "1/3x" could be read as 1 over 3x.
  const part = ["½", "⅓", "¼"][Math.abs(steep) - 2];
  const across90 = `${steep > 0 ? "−" : ""}${part}`;
  const equation = (gradient: string) =>
    `y = ${gradient}x${through === 0 ? "" : ` ${through < 0 ? "−" : "+"} ${Math.abs(through)}`}`;
  const answer = equation(parallel ? minus(steep) : across90);
  return choice(
    `Which line is ${parallel ? "parallel" : "perpendicular"} to ${lineEquation(steep, start)}?`,
    answer,
    [
      [
        equation(parallel ? across90 : minus(steep)),
        parallel ? "That one crosses it at a right angle." : "That one is parallel to it.",
      ],
      [
        equation(minus(-steep)),
        parallel
          ? "It leans the other way."
          : "Turn the fraction over as well as changing the sign.",
      ],
      [
        equation(`${steep < 0 ? "−" : ""}${part}`),
        parallel ? "The gradients must be equal." : "The sign has to change as well.",
      ],
    ],
    random,
    {
      hint: parallel
        ? "Parallel lines are equally steep."
        : "The gradients of perpendicular lines multiply to −1.",
      ...taught({
        ...SAME_OR_TURNED,
        steps: [
          { say: "Read the gradient.", expr: `m = ${minus(steep)}` },
          parallel
            ? { say: "A parallel line has the same gradient." }
            : {
                say: "Turn it over and change its sign.",
                expr: `${minus(steep)} × ${bracketedText(across90)} = −1`,
              },
          { say: "Look for that gradient.", expr: answer },
        ],
        visual: lineVisual(steep, start),
      }),
    },
  );
}

const bracketedText = (value: string) => (value.startsWith("−") ? `(${value})` : value);

export const sequencesAndLines: Topic = {
  id: "sequences-and-lines",
  title: "Sequences and straight lines",
  year: 9,
  emoji: "📉",
  intro: "A sequence takes equal steps, and on a graph equal steps make a straight line.",
  skills: [
    {
      id: "nth-term",
      label: "The nth term",
      year: 8,
      emoji: "🪜",
      needs: ["growing-patterns", "substitution"],
      make: nthTerm,
    },
    {
      id: "drawing-lines",
      label: "Drawing straight lines",
      year: 9,
      emoji: "📏",
      needs: ["plotting-points", "substitution"],
      make: drawLines,
    },
    {
      id: "gradients",
      label: "Gradient and equation",
      year: 9,
      emoji: "⛰️",
      needs: ["drawing-lines"],
      make: gradients,
    },
  ],
};
