import { pick, randInt } from "../../../../src/core/random.ts";
import { curveOf } from "../../curve.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, fillTable, gap, type Rule, sized } from "../numberTools/makers.ts";
import { tidy } from "../numberTools/words.ts";
import { FIND_ONE_FIRST } from "./proportionEveryDay.ts";

const DIRECT: Rule = {
  ruleId: "direct-proportion",
  rule: "In direct proportion, y = kx. Divide a known y by its x to find k, then use k for the rest.",
  concept: "When x doubles, y doubles too, so y ÷ x is always the same number.",
};

const DIRECT_TO_SQUARE: Rule = {
  ruleId: "direct-proportion-to-the-square",
  rule: "When y is proportional to the square of x, y = kx². Divide a known y by its x² to find k, then use k for the rest.",
  concept: "When x doubles, y is four times as big, so y ÷ x² is always the same number.",
};

const INVERSE: Rule = {
  ruleId: "inverse-proportion",
  rule: "In inverse proportion, the product stays the same. Multiply a known pair, then divide.",
  concept: "Twice as many hands need half the time: the work to be done does not change.",
};

/** Jobs that many can share: who does it, and how long it takes, counted in what. */
const JOBS = [
  ["painters", "paint a school", "days"],
  ["pumps", "empty a pool", "hours"],
  ["harvesters", "cut a field", "hours"],
  ["printers", "print a book", "minutes"],
] as const;

export const directAndInverse: Topic = {
  id: "direct-and-inverse-proportion",
  title: "Direct and inverse proportion",
  year: 9,
  emoji: "⚙️",
  intro:
    "More petrol, more miles. More helpers, less time. Two kinds of proportion describe much of the world.",
  skills: [
    {
      id: "direct-proportion",
      label: "Direct proportion",
      year: 9,
      emoji: "⛽",
      standardCode: "GCSE ratio · R10",
      needs: ["scale-a-recipe"],
      make(level, random, { money } = HOMES.uk) {
        const k = byLevel(
          level,
          randInt(2, 9, random),
          pick([1.5, 2.5, 3.5, 4.5], random),
          pick([3, 4, 5, 6, 7], random),
        );
        const x = sized(level, random, [2, 6], [2, 8], [2, 5]) * (level === 1 ? 2 : 1);
        const newX = x + randInt(1, 5, random) * (level === 1 ? 2 : 1);
        const isSquare = level === 2;
        const yOf = (value: number) => tidy(k * (isSquare ? value * value : value));
        const [y, newY] = [yOf(x), yOf(newX)];
        const [on, onNew] = isSquare ? [`${x}²`, `${newX}²`] : [String(x), String(newX)];
        const help = {
          hint: isSquare ? "Compare y with x², not with x." : "How much is it for one?",
          ...taught({
            ...([FIND_ONE_FIRST, DIRECT, DIRECT_TO_SQUARE][level] as Rule),
            steps: [
              {
                say: level === 0 ? "Find the amount for one." : "Find k from the pair you know.",
                expr: `${y} ÷ ${on}`,
                value: k,
              },
              ...(level === 0
                ? []
                : [{ say: `Write the formula: y = ${k}x${isSquare ? "²" : ""}.` }]),
              {
                say: level === 0 ? `Take it ${newX} times.` : "Put in the new x.",
                expr: `${k} × ${onNew}`,
                value: newY,
              },
            ],
            visual: {
              kind: "graph",
              params: {
                ...(isSquare ? curveOf(0, newX, yOf) : { xs: [0, x, newX], ys: [0, y, newY] }),
                kind: "line",
                markX: newX,
                markY: newY,
              },
            },
            exam: {
              archetype: "Find a value in direct proportion.",
              trap: "Adding the same amount to both, or forgetting the square.",
              check: "Divide y by x (or x²) for both pairs. Is it the same number?",
              marks: 3,
              commandWord: "Find",
              earns: ["an equation with k", "the right k", "the right value"],
            },
          }),
        };
        if (level < 2 && random() < 0.4) {
          return fillTable(
            "y is directly proportional to x. Fill in the missing values.",
            ["x", "y"],
            [
              [x, y],
              [newX, gap(newY)],
              [2 * x + newX, gap(yOf(2 * x + newX))],
            ],
            help,
          );
        }
        const story =
          level === 0
            ? pick(
                [
                  `${x} tickets cost ${money.price(y)}. How many ${money.many} do ${newX} tickets cost?`,
                  `A tap fills ${y} litres in ${x} minutes. How many litres does it fill in ${newX} minutes?`,
                ],
                random,
              )
            : `y is directly proportional to ${isSquare ? "the square of x" : "x"}. When x = ${x}, y = ${y}. What is y when x = ${newX}?`;
        return askNumber(
          story,
          newY,
          [
            [
              tidy(y + newX - x),
              "Do not add the difference. Both are multiplied by the same number.",
            ],
            isSquare
              ? [tidy((y / x) * newX), "y depends on the square of x."]
              : [tidy(y * newX), "Find the value for one first."],
            [tidy(newY + k), "Check the multiplication."],
            [k, "That is k, the value for one. Now use it."],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "inverse-proportion",
      label: "Inverse proportion",
      year: 9,
      emoji: "👷",
      standardCode: "GCSE ratio · R10",
      needs: ["direct-proportion"],
      make(level, random) {
        const product = pick(
          byLevel(level, [12, 18, 20, 24], [36, 40, 48, 60], [36, 48, 60, 72, 120]),
          random,
        );
        const fits = Array.from({ length: product }, (_, i) => i + 1).filter(
          (n) => product % n === 0 && n > 1 && n <= 12 && n < product,
        );
        const x = pick(fits, random);
        const newX = pick(
          fits.filter((n) => n !== x),
          random,
        );
        const [y, newY] = [product / x, product / newX];
        const [who, job, unit] = pick(JOBS, random);
        const help = {
          hint: `The first number goes ${newX > x ? "up" : "down"}. What must the other one do?`,
          ...taught({
            ...INVERSE,
            steps: [
              { say: "Multiply the pair you know.", expr: `${x} × ${y}`, value: product },
              { say: "Divide by the new number.", expr: `${product} ÷ ${newX}`, value: newY },
            ],
          }),
        };
        if (level === 1 && random() < 0.3) {
          const saying = pick(
            [
              ["The number of cooks and the time to peel a sack of potatoes", true],
              ["The speed of a train and the time for a journey", true],
              ["The number of apples and their price", false],
              ["The side of a square and its perimeter", false],
              ["The number of friends and each one's share of a pizza", true],
              ["The time a tap runs and the water in the bath", false],
            ] as const,
            random,
          );
          return choice(
            `${saying[0]}: what kind of proportion is this?`,
            saying[1] ? "Inverse" : "Direct",
            [
              [saying[1] ? "Direct" : "Inverse", "Double the first. What happens to the second?"],
              ["Neither", "Double the first. Does the second double or halve?"],
            ],
            random,
            {
              hint: "Double the first. What happens to the second?",
              ...taught({
                ...(saying[1] ? INVERSE : FIND_ONE_FIRST),
                steps: [
                  { say: "Imagine twice as much of the first." },
                  {
                    say: saying[1]
                      ? "The second is halved, so it is inverse."
                      : "The second doubles too, so it is direct.",
                  },
                ],
              }),
            },
          );
        }
        return askNumber(
          level === 2
            ? `y is inversely proportional to x. When x = ${x}, y = ${y}. What is y when x = ${newX}?`
            : `${x} ${who} ${job} in ${y} ${unit}. How many ${unit} do ${newX} ${who} need?`,
          newY,
          [
            [
              tidy((y * newX) / x, 1),
              "That is direct proportion. Here one goes up when the other goes down.",
            ],
            [y, "The number changed, so this must change as well."],
            [product, "That is the product. Now divide it by the new number."],
            [Math.abs(y + x - newX) || x, "Do not add or subtract. The product stays the same."],
          ],
          level,
          random,
          help,
        );
      },
    },
  ],
};
