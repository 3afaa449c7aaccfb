import { pick, randInt } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { grouped, power, tidy } from "../numberTools/words.ts";
import { toPlaces } from "../shapeTools/answers.ts";
import { minus, terms } from "../shapeTools/formulas.ts";
import { choose } from "./formulas.ts";

const WHICH_POWER: Rule = {
  ruleId: "logarithms",
  rule: "logₐ b is the power to which a must be raised to give b. log x + log y = log xy, and log xⁿ = n log x.",
  concept: "Multiplying powers adds their indices, and logarithms are indices.",
};

/** "log₂" */
const log = (base: number) =>
  `log${[...String(base)].map((digit) => "₀₁₂₃₄₅₆₇₈₉"[Number(digit)]).join("")}`;

function logarithms(level: Level, random: Random): MadeQuestion {
  const base = pick([2, 3, 4, 5, 10], random);
  const most = base > 4 ? 4 : base > 2 ? 4 : 8;
  const visual = (index: number): VisualSpec => {
    const steps = Array.from({ length: index + 1 }, (_, i) => i);
    return {
      kind: "graph",
      params: {
        kind: "line",
        xs: steps,
        ys: steps.map((step) => base ** step),
        markX: index,
        markY: base ** index,
        xLabel: "power",
        yLabel: `${base} to that power`,
      },
    };
  };
  if (level === 0) {
    const index = randInt(-2, most, random) || 1;
    const value = index < 0 ? `1/${grouped(base ** -index)}` : grouped(base ** index);
    return askNumber(
      `What is ${log(base)} ${index < 0 ? `(${value})` : value}?`,
      index,
      [
        [
          -index,
          index < 0
            ? "A fraction needs a negative power."
            : "A negative power would give a fraction.",
        ],
        [index + 1, `${power(base, index + 1)} is too much.`],
        [index - 1, `${power(base, index - 1)} is not enough.`],
        [base ** Math.abs(index) / base, "Do not divide: ask for the power."],
      ],
      level,
      random,
      {
        hint: `${base} to the power of what is ${value}?`,
        ...taught({
          ...WHICH_POWER,
          steps: [
            { say: "Write it as a power.", expr: `${value} = ${power(base, index)}` },
            {
              say: "The logarithm is that power.",
              expr: `${log(base)} ${value} = ${minus(index)}`,
            },
          ],
          visual: visual(Math.abs(index)),
        }),
      },
    );
  }
  if (level === 1) {
    const a = randInt(2, 9, random);
    const b = randInt(2, 6, random);
    const plus = random() < 0.5;
    const n = randInt(2, 3, random);
    const first = plus ? a ** n : a ** n * b;
    const answer = plus ? first * b : first / b;
    const start = plus ? `${n} log ${a}` : `log ${grouped(first)}`;
    return choice(
      `Write ${start} ${plus ? "+" : "−"} log ${b} as one logarithm.`,
      `log ${grouped(answer)}`,
      [
        [
          `log ${grouped(plus ? first + b : first - b)}`,
          plus
            ? "Adding logarithms multiplies the numbers."
            : "Subtracting logarithms divides the numbers.",
        ],
        plus
          ? [`log ${grouped(n * a * b)}`, `${n} log ${a} is log ${power(a, n)}, not log ${n * a}.`]
          : [`log ${grouped(first * b)}`, "Subtracting logarithms divides the numbers."],
        plus
          ? [`log ${grouped(tidy(first / b, 2))}`, "Adding logarithms multiplies the numbers."]
          : [`log ${grouped(first)} ÷ log ${b}`, "The division happens inside the logarithm."],
        plus
          ? [`log ${grouped(a * b)}`, `First bring the ${n} back as a power of ${a}.`]
          : [`log ${b}`, "That is the logarithm you take away."],
        [`log ${grouped(answer + 1)}`, `Check ${grouped(first)} ${plus ? "×" : "÷"} ${b} again.`],
        [`log ${grouped(answer - 1)}`, `Check ${grouped(first)} ${plus ? "×" : "÷"} ${b} again.`],
      ],
      random,
      {
        hint: plus
          ? "First bring the number in front back as a power."
          : "Which operation turns into minus?",
        ...taught({
          ...WHICH_POWER,
          steps: [
            ...(plus
              ? [{ say: "Bring back the power.", expr: `${n} log ${a} = log ${grouped(first)}` }]
              : []),
            {
              say: plus ? "Adding means multiplying inside." : "Subtracting means dividing inside.",
              expr: `log (${grouped(first)} ${plus ? "×" : "÷"} ${b}) = log ${grouped(answer)}`,
            },
          ],
          visual: visual(3),
        }),
      },
    );
  }
  const grows = randInt(2, 9, random);
  const target = randInt(grows + 3, 200, random);
  const answer = tidy(Math.log(target) / Math.log(grows), 2);
  return askNumber(
    `Solve ${grows}ˣ = ${target}. Give x to 2 decimal places.`,
    answer,
    [
      [tidy(target / grows, 2), "x is a power. Take logarithms of both sides."],
      [tidy(Math.log10(target / grows), 2), "Divide the logarithms, not the numbers."],
      [tidy(Math.log(grows) / Math.log(target), 2), "You divided the wrong way round."],
      [tidy(Math.log10(target), 2), `Divide by log ${grows} as well.`],
    ],
    level,
    random,
    {
      writing: toPlaces(2),
      hint: "Take the logarithm of both sides. What becomes of the power?",
      ...taught({
        ...WHICH_POWER,
        steps: [
          { say: "Take logarithms.", expr: `x log ${grows} = log ${target}` },
          { say: "Divide.", expr: `log ${target} ÷ log ${grows}`, value: answer },
        ],
        visual: {
          kind: "graph",
          params: {
            kind: "line",
            xs: [0, 1, answer],
            ys: [1, grows, target],
            markX: answer,
            markY: target,
            xLabel: "x",
            yLabel: `${grows}ˣ`,
          },
        },
        exam: {
          archetype: "An equation with x as the power",
          trap: "Dividing before taking logarithms.",
          check: `${grows} to your answer must give about ${target}.`,
          marks: 3,
          commandWord: "Solve",
          earns: ["Taking logarithms", "Bringing down x", "The rounded answer"],
        },
      }),
    },
  );
}

const CHOOSE_THE_PLACES: Rule = {
  ruleId: "binomial-expansion",
  rule: "(a + b)ⁿ has the terms ⁿCᵣ aⁿ⁻ʳ bʳ, with ⁿCᵣ = n! ÷ (r! (n − r)!).",
  concept: "ⁿCᵣ counts the ways of choosing b from r of the n brackets and a from the rest.",
};

/** "⁵C₂" */
const ways = (n: number, r: number) => `${power("", n)}C${"₀₁₂₃₄₅₆₇₈₉"[r]}`;

function binomialExpansion(level: Level, random: Random): MadeQuestion {
  const n = randInt(4, level === 0 ? 8 : 6, random);
  const r = randInt(2, level === 0 ? n - 2 : 3, random);
  const row: VisualSpec = {
    kind: "graph",
    params: {
      kind: "bar",
      xs: Array.from({ length: n + 1 }, (_, i) => i),
      ys: Array.from({ length: n + 1 }, (_, i) => choose(n, i)),
      categories: Array.from({ length: n + 1 }, (_, i) => String(choose(n, i))),
      title: `Row ${n} of Pascal's triangle`,
    },
  };
  if (level === 0) {
    const people = random() < 0.5;
    return askNumber(
      people
        ? `In how many ways can you choose ${r} of ${n} people for a team?`
        : `What is ${ways(n, r)}?`,
      choose(n, r),
      [
        [n * r, "Do not multiply the two numbers. Use factorials."],
        [
          Array.from({ length: r }, (_, i) => n - i).reduce((a, b) => a * b, 1),
          `That counts each choice in every order. Divide by ${r}!.`,
        ],
        [choose(n, r - 1), `That is ${ways(n, r - 1)}.`],
        [choose(n, r + 1), `That is ${ways(n, r + 1)}.`],
      ],
      level,
      random,
      {
        hint: "The order in which they are chosen does not matter.",
        ...taught({
          ...CHOOSE_THE_PLACES,
          steps: [
            {
              say: "Multiply down from n, as many numbers as you choose.",
              expr: Array.from({ length: r }, (_, i) => n - i).join(" × "),
            },
            { say: `Divide by ${r}!.`, expr: `${ways(n, r)} = ${choose(n, r)}` },
          ],
          visual: row,
        }),
      },
    );
  }
  const a = level === 1 ? 1 : randInt(2, 3, random);
  const b = randInt(2, 3, random) * (level === 2 ? pick([-1, 1], random) : 1);
  const answer = choose(n, r) * a ** (n - r) * b ** r;
  const signed = (value: number) => (value < 0 ? `(${minus(value)})` : String(value));
  const inside = `(${terms([a, ""], [b, "x"])})`;
  return askNumber(
    `What is the coefficient of ${power("x", r)} in the expansion of ${power(inside, n)}?`,
    answer,
    [
      [choose(n, r) * a ** (n - r) * b, `The ${minus(b)} is raised to the power ${r} as well.`],
      [
        choose(n, r),
        `That is only ${ways(n, r)}. Multiply by the powers of ${a === 1 ? "" : `${a} and `}${minus(b)}.`,
      ],
      ...(a > 1
        ? ([[choose(n, r) * b ** r, `The ${a} has a power, too: ${power(a, n - r)}.`]] as const)
        : []),
      [b ** r * a ** (n - r), `Multiply by ${ways(n, r)}.`],
      ...(b < 0
        ? ([
            [
              -answer,
              `Check the sign: an ${r % 2 ? "odd" : "even"} power of a negative number is ${r % 2 ? "negative" : "positive"}.`,
            ],
          ] as const)
        : []),
    ],
    level,
    random,
    {
      hint: `From how many brackets do you take the ${terms([b, "x"])}?`,
      ...taught({
        ...CHOOSE_THE_PLACES,
        steps: [
          {
            say: `Choose ${terms([b, "x"])} from ${r} of the ${n} brackets.`,
            expr: ways(n, r),
            value: choose(n, r),
          },
          {
            say: "Multiply by the powers.",
            expr: `${choose(n, r)} × ${a > 1 ? `${power(a, n - r)} × ` : ""}${power(signed(b), r)}`,
            valueText: minus(answer),
          },
        ],
        visual: row,
        exam: {
          archetype: "One coefficient of a binomial expansion",
          trap: `Raising x to the power, but not the number in front of it.`,
          check: `The two powers must add up to ${n}.`,
          marks: 3,
          commandWord: "Find the coefficient",
          earns: ["The right binomial coefficient", "Both powers", "The answer"],
        },
      }),
    },
  );
}

export const logarithmsAndBinomials: Topic = {
  id: "logarithms-and-binomials",
  title: "Logarithms and binomial expansion",
  year: 12,
  emoji: "🐚",
  intro:
    "How long until the money doubles? How many teams are possible? Powers, undone and unfolded.",
  skills: [
    {
      id: "logarithms",
      label: "Logarithms",
      year: 12,
      emoji: "🐚",
      make: logarithms,
    },
    {
      id: "binomial-expansion",
      label: "Binomial expansion",
      year: 12,
      emoji: "🔺",
      needs: ["factorising-quadratics"],
      make: binomialExpansion,
    },
  ],
};
