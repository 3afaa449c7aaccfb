import { pick, type Random, randInt } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Level, Topic } from "../../types.ts";
import {
  askNumber,
  byLevel,
  eitherOr,
  fillTable,
  gap,
  type Rule,
  sized,
} from "../numberTools/makers.ts";
import { grouped, tidy } from "../numberTools/words.ts";
import { bracketed, minus } from "../shapeTools/formulas.ts";

const MOVE_THE_DIGITS: Rule = {
  ruleId: "digits-move-places",
  rule: "To multiply by 10, 100 or 1,000, move the digits 1, 2 or 3 places up. To divide, move them down.",
  concept: "Each place is worth ten times the next. The point stays where it is: the digits move.",
};

const ORDER_OF_OPERATIONS: Rule = {
  ruleId: "order-of-operations",
  rule: "Brackets first, then powers, then × and ÷, and + and − last. Equals go from left to right.",
  concept: "Everybody must read a sum in the same way, so people agreed on one order.",
};

const SIGNS: Rule = {
  ruleId: "signs-when-multiplying",
  rule: "Same signs give a positive answer, different signs a negative one. It is so for × and for ÷.",
  concept:
    "Three debts of £5 are a debt of £15. Taking three such debts away makes you £15 richer.",
};

/** A sum in which the order matters: its value, and what comes out from left to right. */
interface Mixed {
  text: string;
  value: number;
  leftToRight: number;
  first: readonly [say: string, expr: string, value: number];
  rest: string;
}

function mixedSum(level: Level, random: Random): Mixed {
  const [a, b, c] = [randInt(3, 9, random), randInt(2, 6, random), randInt(2, 5, random)];
  const times = ["Multiply first.", `${b} × ${c}`, b * c] as const;
  const plus = {
    text: `${a} + ${b} × ${c}`,
    value: a + b * c,
    leftToRight: (a + b) * c,
    first: times,
    rest: `${a} + ${b * c}`,
  };
  const big = b * c + a;
  const minus = {
    text: `${big} − ${b} × ${c}`,
    value: a,
    leftToRight: (big - b) * c,
    first: times,
    rest: `${big} − ${b * c}`,
  };
  const brackets: Mixed = {
    text: `${a} × (${b} + ${c})`,
    value: a * (b + c),
    leftToRight: a * b + c,
    first: ["Work out the bracket first.", `${b} + ${c}`, b + c],
    rest: `${a} × ${b + c}`,
  };
  const shared: Mixed = {
    text: `${a} + ${b * c} ÷ ${b}`,
    value: a + c,
    leftToRight: tidy((a + b * c) / b),
    first: ["Divide first.", `${b * c} ÷ ${b}`, c],
    rest: `${a} + ${c}`,
  };
  const squared: Mixed = {
    text: `${a} + ${b}² × ${c}`,
    value: a + b * b * c,
    leftToRight: (a + b) ** 2 * c,
    first: ["The power comes first, then the product.", `${b} × ${b} × ${c}`, b * b * c],
    rest: `${a} + ${b * b * c}`,
  };
  const takenAway: Mixed = {
    text: `${a} × ${b + 2} − (${c} + 3)`,
    value: a * (b + 2) - (c + 3),
    leftToRight: a * (b + 2) - c + 3,
    first: ["Work out the bracket first.", `${c} + 3`, c + 3],
    rest: `${a} × ${b + 2} − ${c + 3}`,
  };
  return pick(
    byLevel(level, [plus, minus], [brackets, shared, minus], [squared, takenAway]),
    random,
  );
}

export const calculatingRules: Topic = {
  id: "rules-for-calculating",
  title: "Rules for calculating",
  year: 6,
  emoji: "🚦",
  intro: "Which part comes first? Where do the digits go? A few rules keep every sum in order.",
  skills: [
    {
      id: "multiply-divide-by-10-100-1000",
      label: "Multiply and divide by 10, 100 and 1,000",
      year: 5,
      emoji: "🔟",
      standardCode: "Year 5 calculations · 5C6b",
      needs: ["times-table-10", "numbers-to-ten-million"],
      make(level, random) {
        const places = sized(level, random, [1, 2], [1, 3], [2, 3]);
        const factor = 10 ** places;
        const isTimes = random() < 0.5;
        const digits = 10 * randInt(2, 98, random) + randInt(1, 9, random);
        // Whole numbers first; then decimals on one side; then on both.
        const start = byLevel(
          level,
          isTimes ? digits : digits * factor,
          isTimes ? tidy(digits / 10) : digits,
          // No answer has more than three decimal places.
          tidy(digits / (isTimes ? 100 : 10 ** (3 - places))),
        );
        const answer = tidy(isTimes ? start * factor : start / factor);
        const sign = isTimes ? "×" : "÷";
        const way = `${places} ${places === 1 ? "place" : "places"}`;
        const help = {
          hint: `How many places do the digits move? Count the zeros of ${grouped(factor)}.`,
          ...taught({
            ...MOVE_THE_DIGITS,
            steps: [
              {
                say: `Move every digit ${way} to the ${isTimes ? "left" : "right"}.`,
                expr: `${grouped(start)} ${sign} ${grouped(factor)}`,
                value: grouped(answer),
                why: "Empty places before the point are filled with 0.",
              },
            ],
            visual: { kind: "place-value-chart", params: { value: answer } },
          }),
        };
        if (level < 2 && random() < 0.25) {
          const powers = [10, 100, 1000];
          return fillTable(
            "Fill in the missing numbers.",
            ["Number", ...powers.map((n) => `${sign} ${grouped(n)}`)],
            [[grouped(start), ...powers.map((n) => gap(tidy(isTimes ? start * n : start / n)))]],
            help,
          );
        }
        const thing = start < 10 ? "bead" : "packet";
        const story = isTimes
          ? `One ${thing} weighs ${grouped(start)} g. How many grams do ${grouped(factor)} ${thing}s weigh?`
          : answer > 2
            ? `${grouped(factor)} equal tiles in a row are ${grouped(start)} mm long. How many millimetres long is one tile?`
            : `${grouped(factor)} equal cards are stacked ${grouped(start)} mm high. How many millimetres thick is one card?`;
        const sum = `Work out ${grouped(start)} ${sign} ${grouped(factor)}.`;
        // Thinner cards than this do not exist.
        const question = isTimes || answer > 0.05 ? pick([story, sum], random) : sum;
        return askNumber(
          question,
          answer,
          [
            [tidy(answer * 10), "That is one place too far to the left."],
            [tidy(answer / 10), "That is one place too far to the right."],
            [
              tidy(isTimes ? start / factor : start * factor),
              isTimes ? "Multiplying makes it greater here." : "Dividing makes it smaller here.",
            ],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "order-of-operations",
      label: "Order of operations",
      year: 6,
      emoji: "🥇",
      standardCode: "Year 6 calculations · 6C9",
      needs: ["times-table-12"],
      make(level, random) {
        const { text, value, leftToRight, first, rest } = mixedSum(level, random);
        const [say, expr, part] = first;
        const help = {
          hint: "Which part has to be done first? Underline it.",
          ...taught({
            ...ORDER_OF_OPERATIONS,
            steps: [
              { say, expr, value: part },
              { say: "Then do the rest.", expr: rest, value },
            ],
            exam: {
              archetype: "Work out a sum with several operations.",
              trap: "Working from left to right, as a simple calculator does.",
              check: "Did you multiply and divide before you added and subtracted?",
              marks: 1,
              commandWord: "Calculate",
              earns: ["the right answer"],
            },
          }),
        };
        const says =
          "You worked from left to right. Brackets, powers, × and ÷ come before + and −.";
        const checkAgain = "The order is right. Check the sum again.";
        if (random() < 0.25) {
          const isTrue = random() < 0.5;
          return eitherOr(
            `True or false?  ${text} = ${isTrue ? value : leftToRight}`,
            ["True", "False"],
            isTrue || value === leftToRight ? "True" : "False",
            says,
            help,
          );
        }
        return askNumber(
          `Work out ${text}.`,
          value,
          [
            [leftToRight, says],
            // On the other side of the answer, so that the first one need not make room for it.
            [leftToRight > value ? value - 1 : value + 1, checkAgain],
            [part, "That is only the first part. Now do the rest."],
            [leftToRight > value ? value + 1 : value - 1, checkAgain],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "multiply-divide-negative-numbers",
      label: "Multiply and divide negative numbers",
      year: 7,
      emoji: "🌗",
      needs: ["add-subtract-negative-numbers", "times-table-12"],
      make(level, random) {
        const isDivision = level > 0 && random() < 0.5;
        const [a, b] = [randInt(2, byLevel(level, 6, 9, 12), random), randInt(2, 9, random)];
        const [signA, signB] = pick(
          byLevel(
            level,
            [
              [1, -1],
              [-1, 1],
            ],
            [
              [-1, -1],
              [-1, 1],
              [1, -1],
            ],
            [
              [-1, -1],
              [1, -1],
            ],
          ),
          random,
        ) as [number, number];
        // The hard level has a third number, so the signs count twice.
        const third = level === 2 ? -randInt(2, 4, random) : 1;
        const [left, right] = isDivision ? [signA * a * b, signB * b] : [signA * a, signB * b];
        const pair = isDivision ? left / right : left * right;
        const answer = pair * third;
        const sign = isDivision ? "÷" : "×";
        const sum = `${minus(left)} ${sign} ${bracketed(right)}`;
        const isSame = left < 0 === right < 0;
        return askNumber(
          level === 2 ? `Work out ${sum} × ${bracketed(third)}.` : `Work out ${sum}.`,
          answer,
          [
            [-answer, "The size is right. Now look at the signs again."],
            [left + right, "You added the two numbers."],
            [
              level === 2 ? pair : left - right,
              level === 2 ? "Now use the third number." : "You subtracted the numbers.",
            ],
          ],
          level,
          random,
          {
            hint: "Work out the size first. Then ask: are the signs the same or different?",
            ...taught({
              ...SIGNS,
              steps: [
                {
                  say: "Leave the signs out at first.",
                  expr: `${Math.abs(left)} ${sign} ${Math.abs(right)}`,
                  value: Math.abs(pair),
                },
                {
                  say: `The signs are ${isSame ? "the same, so it is positive" : "different, so it is negative"}.`,
                  expr: sum,
                  value: pair,
                },
                ...(level === 2
                  ? [
                      {
                        say: "Do the same with the third number.",
                        expr: `${minus(pair)} × ${bracketed(third)}`,
                        value: answer,
                      },
                    ]
                  : []),
              ],
              visual: {
                kind: "number-line",
                params: { min: -Math.abs(answer), max: Math.abs(answer), mark: answer },
              },
            }),
          },
        );
      },
    },
  ],
};
