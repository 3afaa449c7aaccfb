import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, type Rule, sized, typedNumber } from "../numberTools/makers.ts";
import { grouped, power, tidy } from "../numberTools/words.ts";
import { minus } from "../shapeTools/formulas.ts";

const POWERS: Rule = {
  ruleId: "powers-and-roots",
  rule: "A power multiplies a number by itself: 5² is 5 × 5. A root goes back: √25 is 5.",
  concept: "5 rows of 5 dots make a square. The root asks how long the side of that square is.",
};

const INDEX_LAWS: Rule = {
  ruleId: "index-laws",
  rule: "With the same base, add the indices to multiply, subtract them to divide, and multiply them for a power of a power.",
  concept: "The index counts the factors: 2³ × 2² is (2 × 2 × 2) × (2 × 2), five factors in all.",
};

const STANDARD_FORM: Rule = {
  ruleId: "standard-form",
  rule: "Write a number from 1 up to 10, then × a power of ten. The index counts the places that the digits move.",
  concept: "Every place is worth ten times the next, so a move by one place is a factor of ten.",
};

/** "3.4 × 10⁶" from 34 tenths and the index 6. */
function standardForm(tenths: number, index: number): string {
  return `${tenths / 10} × ${power(10, index)}`;
}

/** The same number written out: 3,400,000 or 0.0000034. */
function writtenOut(tenths: number, index: number): string {
  return index > 0
    ? grouped(tenths * 10 ** (index - 1))
    : (tenths / 10 ** (1 - index)).toFixed(1 - index);
}

const BIG = ["A space probe has flown # km.", "A website had # visits.", "A forest has # trees."];
const SMALL = [
  "A speck of dust weighs # grams.",
  "A crystal is # metres wide.",
  "A coat of paint is # metres thick.",
];

export const powersAndStandardForm: Topic = {
  id: "powers-and-standard-form",
  title: "Powers and standard form",
  year: 7,
  emoji: "🚀",
  intro:
    "Stars are far away and germs are tiny. Powers let you write both without running out of paper.",
  skills: [
    {
      id: "squares-cubes-and-roots",
      label: "Squares, cubes and roots",
      year: 7,
      emoji: "🟦",
      standardCode: "Year 5 calculations · 5C5d",
      needs: ["times-table-12"],
      make(level, random) {
        const isRoot = random() < byLevel(level, 0, 0.5, 0.7);
        const isCube = level === 2 ? !isRoot || random() < 0.5 : level === 1 && random() < 0.4;
        const index = isCube ? 3 : 2;
        const side = isCube
          ? randInt(2, 6, random)
          : sized(level, random, [3, 12], [7, 15], [11, 15]);
        const product = side ** index;
        const factors = Array(index).fill(side).join(" × ");
        const root = isCube ? `∛${product}` : `√${product}`;
        const smaller = [10, 5, 2, 1].find((known) => known < side) ?? 1;
        const help = {
          hint: isRoot
            ? `Which number makes ${product} when you multiply it by itself${isCube ? " and by itself again" : ""}?`
            : `Write the number ${isCube ? "three times" : "twice"} with × between.`,
          ...taught({
            ...POWERS,
            steps: isRoot
              ? [
                  {
                    say: "Try a number whose power you know. Is it too small?",
                    expr: Array(index).fill(smaller).join(" × "),
                    value: smaller ** index,
                  },
                  {
                    say: `Go up until it fits: ${factors} = ${product}.`,
                    expr: root,
                    value: side,
                  },
                ]
              : [
                  {
                    say: "Write the power as a product.",
                    expr: power(side, index),
                    value: factors,
                  },
                  { say: "Multiply.", expr: factors, value: product },
                ],
            visual: { kind: "array-grid", params: { rows: side, cols: side } },
          }),
        };
        if (isRoot) {
          return askNumber(
            isCube
              ? `A cube is built from ${product} small cubes. How many small cubes long is one edge?`
              : pick(
                  [
                    `A square garden has an area of ${product} m². How many metres long is one side?`,
                    `Work out ${root}.`,
                  ],
                  random,
                ),
            side,
            [
              [
                tidy(product / index, 1),
                `You divided by ${index}. Which ${index} equal numbers make ${product} when you multiply them?`,
              ],
              [side + 1, `Check: ${side + 1} gives ${(side + 1) ** index}.`],
              [side - 1, `Check: ${side - 1} gives ${(side - 1) ** index}.`],
            ],
            level,
            random,
            help,
          );
        }
        const hasPicture = !isCube && level === 0 && random() < 0.6;
        return askNumber(
          hasPicture
            ? `A square patio has ${side} rows of ${side} tiles. How many tiles is ${power(side, 2)}?`
            : `Work out ${power(side, index)}.`,
          product,
          [
            [
              side * index,
              `${power(side, index)} is not ${side} × ${index}. Multiply ${side} by itself.`,
            ],
            [
              side ** (5 - index),
              `Look at the index: it says ${isCube ? "three" : "two"} factors.`,
            ],
            isCube
              ? [side * side + side, `Multiply by ${side} again, do not add it.`]
              : [product + side, `That is one row too many: ${side + 1} × ${side}.`],
          ],
          level,
          random,
          { ...(hasPicture ? { figure: { type: "array", rows: side, cols: side } } : {}), ...help },
        );
      },
    },
    {
      id: "index-laws",
      label: "Index laws",
      year: 8,
      emoji: "🧮",
      needs: ["squares-cubes-and-roots"],
      make(level, random) {
        const base = level === 2 ? pick(["a", "x", 3, 7], random) : randInt(2, 9, random);
        const [a, b] = [randInt(6, 9, random), randInt(2, 4, random)];
        const law = pick(byLevel(level, ["×"], ["×", "÷"], ["÷", "( )"]), random);
        const [sum, index, how] =
          law === "×"
            ? [`${power(base, a)} × ${power(base, b)}`, a + b, `${a} + ${b}`]
            : law === "÷"
              ? [`${power(base, a)} ÷ ${power(base, b)}`, a - b, `${a} − ${b}`]
              : [`(${power(base, a)})${power("", b)}`, a * b, `${a} × ${b}`];
        const help = {
          hint: "Write out a small case, such as 2³ and 2². How many factors are there in the end?",
          ...taught({
            ...INDEX_LAWS,
            steps: [
              { say: `The base stays ${base}.`, why: "Only the number of factors changes." },
              { say: "Work out the new index.", expr: how, value: index },
              { say: "Write it as one power.", expr: sum, value: power(base, index) },
            ],
            exam: {
              archetype: "Simplify a calculation with powers.",
              trap: "Multiplying the indices when the powers are multiplied, or changing the base.",
              check: "Is the base still the same?",
              marks: 1,
              commandWord: "Simplify",
              earns: ["the same base with the right index"],
            },
          }),
        };
        const others = [
          [a * b, "The indices were multiplied. That is the law for a power of a power."],
          [a + b, "The indices were added. That is the law for multiplying."],
          [a - b, "The indices were subtracted. That is the law for dividing."],
        ] as const;
        if (random() < 0.4) {
          return typedNumber(
            `Write ${sum} as one power of ${base}. What is its index?`,
            index,
            others,
            help,
          );
        }
        return choice(
          `Which of these is the same as ${sum}?`,
          power(base, index),
          [
            ...others.map(([value, says]) => [power(base, value), says] as const),
            [
              typeof base === "number" ? power(base * base, index) : `2${power(base, index)}`,
              "The base must stay as it is.",
            ],
            [power(base, index - 1), "One factor is missing. Count them again."],
            [power(base, index + 1), "That is one factor too many. Count them again."],
          ],
          random,
          help,
        );
      },
    },
    {
      id: "standard-form",
      label: "Standard form",
      year: 8,
      emoji: "🪐",
      needs: ["index-laws", "multiply-divide-by-10-100-1000"],
      make(level, random) {
        const tenths = 10 * randInt(1, 9, random) + randInt(1, 9, random);
        const isSmall = level === 1 || (level === 2 && random() < 0.5);
        const index = isSmall ? -randInt(3, 6, random) : randInt(4, 8, random);
        const out = writtenOut(tenths, index);
        const form = standardForm(tenths, index);
        const places = Math.abs(index);
        const help = {
          hint: "Put the point after the first digit that is not 0. How many places did it jump?",
          ...taught({
            ...STANDARD_FORM,
            steps: [
              {
                say: `Make a number from 1 up to 10 from its digits: ${tenths / 10}.`,
                value: tenths / 10,
              },
              {
                say: `Its digits move ${places} places to the ${isSmall ? "right" : "left"}.`,
                expr: out,
                value: form,
                why: isSmall
                  ? "Numbers below 1 have a negative index."
                  : "Each place is a factor of ten.",
              },
            ],
            exam: {
              archetype: "Write a number in standard form.",
              trap: "Counting the zeros instead of the places, or a first number of 10 or more.",
              check: "Is the first number at least 1 and less than 10?",
              marks: 1,
              commandWord: "Write",
              earns: ["a number from 1 up to 10 times the right power of ten"],
            },
          }),
        };
        if (level === 2 && random() < 0.5) {
          return choice(
            `Write ${form} as an ordinary number.`,
            out,
            [
              [
                writtenOut(tenths, index + 1),
                "The digits moved one place off. Count the places again.",
              ],
              [
                writtenOut(tenths, index - 1),
                "The digits moved one place off. Count the places again.",
              ],
              [
                writtenOut(tenths, -index),
                isSmall
                  ? "A negative index makes a number below 1."
                  : "A positive index makes a big number.",
              ],
            ],
            random,
            {
              hint: `Start with ${tenths / 10}. Does it get bigger or smaller?`,
              ...taught({
                ...STANDARD_FORM,
                steps: [
                  {
                    say: `The index is ${minus(index)}, so the digits move ${places} places to the ${isSmall ? "right" : "left"}.`,
                    expr: form,
                    value: out,
                  },
                ],
              }),
            },
          );
        }
        return choice(
          `${pick(isSmall ? SMALL : BIG, random).replace("#", out)} Write ${out} in standard form.`,
          form,
          [
            [`${tenths} × ${power(10, index - 1)}`, "The first number must be less than 10."],
            [
              standardForm(tenths, index + (isSmall ? 1 : -1)),
              "Those are the zeros. Count the places that the digits move.",
            ],
            [
              standardForm(tenths, -index),
              isSmall
                ? "The number is below 1, so the index is negative."
                : "The number is big, so the index is positive.",
            ],
            [`${tenths / 100} × ${power(10, index + 1)}`, "The first number must be at least 1."],
            [standardForm(tenths, index - 1), "Count the places that the digits move once more."],
          ],
          random,
          help,
        );
      },
    },
    {
      id: "calculate-in-standard-form",
      label: "Calculate in standard form",
      year: 9,
      emoji: "🛰️",
      needs: ["standard-form", "index-laws"],
      make(level, random) {
        const [m, n] = [sized(level, random, [3, 6], [3, 6], [5, 8]), randInt(2, 4, random)];
        if (level === 2) {
          const [a, b] = [randInt(2, 9, random), randInt(2, 9, random)];
          const sum = `${a} × ${power(10, m)} + ${b} × ${power(10, m - 1)}`;
          return choice(
            `Work out ${sum}. Give your answer in standard form.`,
            standardForm(10 * a + b, m),
            [
              [
                `${a + b} × ${power(10, 2 * m - 1)}`,
                "Indices are added when you multiply, not when you add.",
              ],
              [`${a + b} × ${power(10, m)}`, "The powers of ten differ. Make them the same first."],
              [standardForm(10 * b + a, m), "Check which number has the greater power of ten."],
              [
                standardForm(10 * a + b, m - 1),
                "Check the size: the sum is greater than the first number.",
              ],
            ],
            random,
            {
              hint: "Write both numbers with the same power of ten, or write them out in full.",
              ...taught({
                ruleId: "add-in-standard-form",
                rule: "To add in standard form, first give both numbers the same power of ten.",
                concept: "Only equal units can be added, just as metres and centimetres cannot.",
                steps: [
                  {
                    say: "Give the smaller one the greater power.",
                    expr: `${b} × ${power(10, m - 1)}`,
                    value: `${b / 10} × ${power(10, m)}`,
                  },
                  { say: "Add the first numbers.", expr: `${a} + ${b / 10}`, value: a + b / 10 },
                  { say: "Keep the power of ten.", expr: sum, value: standardForm(10 * a + b, m) },
                ],
              }),
            },
          );
        }
        const a = randInt(2, level === 0 ? 3 : 9, random);
        const b = level === 0 ? randInt(2, 3, random) : randInt(Math.ceil(10 / a) + 1, 9, random);
        const product = a * b;
        const isOver = product >= 10;
        const answer = isOver
          ? standardForm(product, m + n + 1)
          : `${product} × ${power(10, m + n)}`;
        const [first, second] = [`${a} × ${power(10, m)}`, `${b} × ${power(10, n)}`];
        const story = pick(
          [
            `A probe travels ${first} metres every hour. How far does it travel in ${second} hours, in metres?`,
            `One machine makes ${first} chips. How many do ${second} machines make?`,
            `Work out (${first}) × (${second}).`,
          ],
          random,
        );
        return choice(
          `${story} Give your answer in standard form.`,
          answer,
          [
            ...(isOver
              ? [
                  [
                    `${product} × ${power(10, m + n)}`,
                    "The first number must be less than 10.",
                  ] as const,
                ]
              : []),
            [
              isOver ? standardForm(product, m * n + 1) : `${product} × ${power(10, m * n)}`,
              "Add the indices: the factors of ten are put together.",
            ],
            [`${a + b} × ${power(10, m + n)}`, "Multiply the first numbers."],
            [
              isOver ? standardForm(product, m + n - 1) : `${product} × ${power(10, m + n + 1)}`,
              "Check the index again.",
            ],
            [
              isOver ? standardForm(product, m + n + 2) : `${product} × ${power(10, m + n - 1)}`,
              "Check the index again.",
            ],
          ],
          random,
          {
            hint: "Multiply the first numbers. Then multiply the powers of ten.",
            ...taught({
              ...INDEX_LAWS,
              steps: [
                { say: "Multiply the first numbers.", expr: `${a} × ${b}`, value: product },
                {
                  say: "Add the indices.",
                  expr: `${power(10, m)} × ${power(10, n)}`,
                  value: power(10, m + n),
                },
                isOver
                  ? {
                      say: "Move one factor of ten across, so that the first number is below 10.",
                      expr: `${product} × ${power(10, m + n)}`,
                      value: answer,
                      ruleRef: "standard-form",
                    }
                  : { say: `Put the two parts together: ${answer}.`, value: answer },
              ],
            }),
          },
        );
      },
    },
  ],
};
