import { pick, randInt } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, type Rule } from "../numberTools/makers.ts";
import { power, tidy } from "../numberTools/words.ts";
import { toPlaces } from "../shapeTools/answers.ts";
import { minus } from "../shapeTools/formulas.ts";
import { choose } from "./formulas.ts";

const WAYS_TIMES_CHANCE: Rule = {
  ruleId: "binomial-distribution",
  rule: "For X ~ B(n, p): P(X = r) = ⁿCᵣ × pʳ × (1 − p)ⁿ⁻ʳ, the mean is np and the variance np(1 − p).",
  concept:
    "Each way of getting r successes is equally likely, and ⁿCᵣ says how many ways there are.",
};

const TRIALS = [
  { one: "a seed grows", most: 8, start: "A gardener plants # seeds", succeed: "grow" },
  { one: "a shot goes in", most: 8, start: "A player takes # shots", succeed: "go in" },
  { one: "a bus is late", most: 4, start: "You take # buses", succeed: "are late" },
  { one: "a lamp is faulty", most: 2, start: "A shop tests # lamps", succeed: "are faulty" },
];

function binomialDistribution(level: Level, random: Random): MadeQuestion {
  const { one, most, start, succeed } = pick(TRIALS, random);
  // Where nearly all succeed, "at least one" would round to 1.
  const p = randInt(1, level === 2 ? Math.min(most, 5) : most, random) / 10;
  const q = tidy(1 - p);
  const n = level === 0 ? 10 * randInt(2, 9, random) : randInt(4, 8, random);
  const story = `The probability that ${one} is ${p}. ${start.replace("#", String(n))}.`;
  const chance = (r: number) => choose(n, r) * p ** r * q ** (n - r);
  const show = (value: number) => Math.round(value * 1000) / 1000;
  const shown = level === 0 ? [] : Array.from({ length: n + 1 }, (_, r) => r);
  const visual: VisualSpec =
    level === 0
      ? { kind: "percent-grid", params: { pct: 100 * p } }
      : {
          kind: "graph",
          params: {
            kind: "bar",
            xs: shown,
            ys: shown.map((r) => show(chance(r))),
            categories: shown.map(String),
            xLabel: `how many ${succeed}`,
            yLabel: "probability",
          },
        };
  if (level === 0) {
    const mean = tidy(n * p);
    const variance = tidy(n * p * q, 2);
    const askMean = random() < 0.6;
    return askNumber(
      `${story} X is the number that ${succeed}. What is the ${askMean ? "mean" : "variance"} of X?`,
      askMean ? mean : variance,
      [
        askMean ? [variance, "That is the variance, np(1 − p)."] : [mean, "That is the mean, np."],
        [tidy(n * q), "You used 1 − p in the place of p."],
        [tidy(Math.sqrt(n * p * q), 2), "That is the standard deviation."],
        [tidy(n / 2), "It is not an even chance."],
      ],
      level,
      random,
      {
        hint: askMean ? "How many would you expect?" : "The variance is np(1 − p).",
        ...taught({
          ...WAYS_TIMES_CHANCE,
          steps: [
            { say: "Multiply n and p.", expr: `${n} × ${p}`, value: mean },
            ...(askMean
              ? []
              : [{ say: "Multiply by 1 − p as well.", expr: `${mean} × ${q}`, value: variance }]),
          ],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    // Numbers that hardly ever come up would round to 0.
    const r = pick(
      shown.filter((number) => number > 1 && number < n - 1 && chance(number) > 0.01),
      random,
    );
    return askNumber(
      `${story} What is the probability that exactly ${r} of them ${succeed}? Give 3 decimal places.`,
      show(chance(r)),
      [
        [
          show(p ** r * q ** (n - r)),
          `There are several ways to choose which ${r}. Multiply by ⁿCᵣ.`,
        ],
        [
          show(choose(n, r) * p ** r),
          "The others have a probability, too: multiply by the power of 1 − p.",
        ],
        [show(choose(n, r) * q ** r * p ** (n - r)), "You swapped p and 1 − p."],
        [show(1 - chance(r)), "That is the probability of any other number."],
      ],
      level,
      random,
      {
        writing: toPlaces(3),
        step: 0.05,
        hint: `In how many ways can ${r} of ${n} be chosen?`,
        ...taught({
          ...WAYS_TIMES_CHANCE,
          steps: [
            { say: `Count the ways to choose ${r} of ${n}.`, value: choose(n, r) },
            {
              say: "Multiply by the probabilities.",
              expr: `${choose(n, r)} × ${power(p, r)} × ${power(q, n - r)}`,
              value: show(chance(r)),
            },
          ],
          visual,
          exam: {
            archetype: "A binomial probability",
            trap: "Leaving out the number of ways.",
            check: "The two powers must add up to n.",
            marks: 2,
            commandWord: "Find",
            earns: ["The right formula with its numbers", "The probability"],
          },
        }),
      },
    );
  }
  return askNumber(
    `${story} What is the probability that at least one of them ${one.split(" ").slice(2).join(" ")}? Give 3 decimal places.`,
    show(1 - q ** n),
    [
      [show(q ** n), "That is the probability of none. Take it from 1."],
      [show(chance(1)), "That is exactly one. More than one counts as well."],
      [
        show(1 - p ** n),
        "You took away the case in which all do. Take away the case in which none does.",
      ],
      [show(1 - q ** n - chance(1)), "You left out exactly one."],
    ],
    level,
    random,
    {
      writing: toPlaces(3),
      step: 0.05,
      hint: "What is the opposite of “at least one”?",
      ...taught({
        ...WAYS_TIMES_CHANCE,
        steps: [
          {
            say: "Find the probability of none.",
            expr: power(q, n),
            value: toPlaces(3).show(show(q ** n)),
          },
          {
            say: "Take it from 1.",
            expr: `1 − ${power(q, n)}`,
            value: toPlaces(3).show(show(1 - q ** n)),
          },
        ],
        visual,
        exam: {
          archetype: "“At least one”",
          trap: "Adding up many cases in place of taking one from 1.",
          check: "With more tries, “at least one” gets more likely.",
          marks: 2,
          commandWord: "Find",
          earns: ["The probability of none", "Taking it from 1"],
        },
      }),
    },
  );
}

const COUNT_IN_DEVIATIONS: Rule = {
  ruleId: "normal-distribution",
  rule: "z = (x − mean) ÷ standard deviation. About 68% lie within 1, 95% within 2 and 99.7% within 3 deviations.",
  concept: "Counted in standard deviations, every normal distribution has the same shape.",
};

const NORMAL = [
  { what: "Heights in a club", unit: "cm", mean: 170, sd: 8 },
  { what: "Points in a quiz", unit: "points", mean: 60, sd: 10 },
  { what: "Weights of eggs", unit: "g", mean: 58, sd: 4 },
  { what: "Times for a race", unit: "minutes", mean: 50, sd: 6 },
  { what: "The lifetimes of some batteries", unit: "hours", mean: 120, sd: 15 },
];

/** P(Z < z) as printed in tables. */
const BELOW = [
  { z: 0.5, below: 0.6915 },
  { z: 1, below: 0.8413 },
  { z: 1.5, below: 0.9332 },
  { z: 2, below: 0.9772 },
  { z: 2.5, below: 0.9938 },
];

function normalDistribution(level: Level, random: Random): MadeQuestion {
  const { what, unit, mean, sd } = pick(NORMAL, random);
  const story = `${what} are normally distributed with a mean of ${mean} ${unit} and a standard deviation of ${sd} ${unit}.`;
  const bell: VisualSpec = {
    kind: "graph",
    params: {
      kind: "line",
      xs: [-3, -2, -1, 0, 1, 2, 3].map((z) => mean + z * sd),
      ys: [1, 14, 61, 100, 61, 14, 1],
      markX: mean,
      markY: 100,
      xLabel: unit,
      yLabel: "how common",
    },
  };
  if (level === 0) {
    const half = pick([-5, -4, -3, -2, -1, 1, 2, 3, 4, 5], random);
    const z = half / 2;
    const x = mean + z * sd;
    return askNumber(
      `${story} What is the z-value of ${x} ${unit}?`,
      z,
      [
        [-z, `${x} is ${z > 0 ? "above" : "below"} the mean.`],
        [x - mean, "That is the distance from the mean. Count it in standard deviations."],
        [tidy(x / sd, 2), "Take away the mean first."],
        [z + 1, "Divide the distance from the mean by the standard deviation."],
      ],
      level,
      random,
      {
        step: 0.5,
        hint: "How many standard deviations is it from the mean?",
        ...taught({
          ...COUNT_IN_DEVIATIONS,
          steps: [
            {
              say: "Find the distance from the mean.",
              expr: `${x} − ${mean}`,
              valueText: minus(x - mean),
            },
            {
              say: "Divide by the standard deviation.",
              expr: `${minus(x - mean)} ÷ ${sd}`,
              valueText: minus(z),
            },
          ],
          visual: bell,
        }),
      },
    );
  }
  if (level === 1) {
    const deviations = randInt(1, 3, random);
    const share = ["68%", "95%", "99.7%"][deviations - 1]!;
    const [low, high] = [mean - deviations * sd, mean + deviations * sd];
    return choice(
      `${story} About how many lie between ${low} and ${high} ${unit}?`,
      share,
      [
        ...["68%", "95%", "99.7%"]
          .filter((other) => other !== share)
          .map(
            (other) =>
              [
                other,
                `${low} and ${high} are ${deviations} standard ${deviations === 1 ? "deviation" : "deviations"} from the mean.`,
              ] as const,
          ),
        ["50%", "Half lie below the mean. Here both sides count."],
      ],
      random,
      {
        hint: `How many times does ${sd} fit between ${mean} and ${high}?`,
        ...taught({
          ...COUNT_IN_DEVIATIONS,
          steps: [
            {
              say: "Count the standard deviations.",
              expr: `(${high} − ${mean}) ÷ ${sd}`,
              value: deviations,
            },
            { say: `Within ${deviations} lie about ${share}.` },
          ],
          visual: bell,
        }),
      },
    );
  }
  const { z, below } = pick(BELOW, random);
  const side = pick([-1, 1], random);
  const x = mean + side * z * sd;
  const more = random() < 0.5;
  const answer = more === side > 0 ? tidy(1 - below) : below;
  return askNumber(
    `${story} P(Z < ${z}) = ${below}. What is the probability of ${more ? "more" : "less"} than ${x} ${unit}?`,
    answer,
    [
      [tidy(1 - answer), `That is the probability of ${more ? "less" : "more"} than ${x}.`],
      [tidy(below - 0.5), "That is the part between the mean and this value."],
      [tidy(2 * below - 1), "That is the part on both sides of the mean."],
      [0.5, "Half would be right for the mean itself."],
    ],
    level,
    random,
    {
      step: 0.1,
      hint: "Sketch the curve and shade the part that is wanted. Is it more or less than half?",
      ...taught({
        ...COUNT_IN_DEVIATIONS,
        steps: [
          { say: "Find z.", expr: `(${x} − ${mean}) ÷ ${sd}`, valueText: minus(side * z) },
          {
            say:
              answer === below
                ? "The wanted part is the large one, by symmetry."
                : "The wanted part is the small one, so take it from 1.",
            expr: answer === below ? String(below) : `1 − ${below}`,
            ...(answer === below ? {} : { value: answer }),
          },
        ],
        visual: bell,
        exam: {
          archetype: "A probability from a normal distribution",
          trap: "Reading off the wrong side of the curve.",
          check: "Is the shaded part more or less than half?",
          marks: 3,
          commandWord: "Find",
          earns: ["The z-value", "The right side", "The probability"],
        },
      }),
    },
  );
}

export const distributions: Topic = {
  id: "distributions",
  title: "Binomial and normal distributions",
  year: 13,
  emoji: "🔔",
  intro: "One coin is luck, a thousand coins are a curve. See the order behind chance.",
  skills: [
    {
      id: "binomial-distribution",
      label: "Binomial distribution",
      year: 12,
      emoji: "🪙",
      needs: ["combined-events", "binomial-expansion"],
      make: binomialDistribution,
    },
    {
      id: "normal-distribution",
      label: "Normal distribution",
      year: 13,
      emoji: "🔔",
      needs: ["binomial-distribution"],
      make: normalDistribution,
    },
  ],
};
