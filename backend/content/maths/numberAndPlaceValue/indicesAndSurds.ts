import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { askNumber, type Rule, typedNumber } from "../numberTools/makers.ts";
import { commonFactor, fraction, power, tidy } from "../numberTools/words.ts";

const UNUSUAL_INDICES: Rule = {
  ruleId: "unusual-indices",
  rule: "A negative index means one over the power. In a fraction as index, the bottom is the root and the top is the power.",
  concept: "The index laws go on working: 2³ × 2⁻³ must be 2⁰, which is 1, so 2⁻³ is 1/8.",
};

const SQUARE_FACTOR: Rule = {
  ruleId: "take-out-the-square",
  rule: "Split the number under the root into a square number and the rest. The root of the square goes in front.",
  concept: "√(a × b) is √a × √b, and the root of a square number is whole.",
};

const RATIONALISE: Rule = {
  ruleId: "rationalise-the-denominator",
  rule: "Multiply top and bottom by the surd. With a sum below, multiply by the same sum with the other sign.",
  concept: "Top and bottom by the same amount is multiplying by 1, and √a × √a is whole.",
};

const NOT_SQUARE = [2, 3, 5, 6, 7];

/** "3√2", and without a 1 in front: "√2". */
function surd(times: number, under: number): string {
  return `${times === 1 ? "" : times}√${under}`;
}

/** A surd over a whole number, in its simplest form: 8√6 over 6 is "4√6/3". */
function surdOver(times: number, under: number, below: number): string {
  const shared = commonFactor(times, below);
  return fraction(surd(times / shared, under), below / shared);
}

export const indicesAndSurds: Topic = {
  id: "indices-and-surds",
  title: "Indices and surds",
  year: 10,
  emoji: "🌱",
  intro: "√2 never ends as a decimal. Written as a surd it is short, exact and easy to work with.",
  skills: [
    {
      id: "negative-and-fractional-indices",
      label: "Negative and fractional indices",
      year: 10,
      emoji: "🪜",
      tier: "higher",
      standardCode: "GCSE number · N7",
      needs: ["index-laws"],
      make(level, random) {
        if (level === 0) {
          const base = randInt(2, 10, random);
          const index = randInt(1, base > 5 ? 2 : 3, random);
          const value = base ** index;
          return choice(
            `Work out ${power(base, -index)}.`,
            fraction(1, value),
            [
              [`−${value}`, "A negative index does not make a negative number. It means one over."],
              [`−1/${value}`, "It is one over the power, but it stays positive."],
              [String(value), "That is the power without the minus sign. Now put it under 1."],
              [fraction(1, base * index), `${power(base, index)} is not ${base} × ${index}.`],
            ],
            random,
            {
              hint: "Each time the index goes down by 1, you divide by the base. Go on past index 0.",
              ...taught({
                ...UNUSUAL_INDICES,
                steps: [
                  {
                    say: "Write one over the power.",
                    expr: power(base, -index),
                    value: `1/${power(base, index)}`,
                  },
                  { say: "Work out the power.", expr: power(base, index), value },
                  { say: `So it is ${fraction(1, value)}.`, value: fraction(1, value) },
                ],
              }),
            },
          );
        }
        const [bottom, side] = pick(
          [
            [2, randInt(2, 10, random)],
            [3, randInt(2, 5, random)],
            [4, randInt(2, 3, random)],
          ] as const,
          random,
        );
        const base = side ** bottom;
        const top = level === 1 ? 1 : bottom === 3 ? 2 : 3;
        const isNegative = level === 2 && random() < 0.4;
        const value = side ** top;
        const index = `${isNegative ? "−" : ""}${top}/${bottom}`;
        const root = ["square", "cube", "fourth"][bottom - 2];
        const help = {
          hint: `The ${bottom} at the bottom asks for the ${root} root.`,
          ...taught({
            ...UNUSUAL_INDICES,
            steps: [
              {
                say: `The ${root} root of ${base} is ${side}.`,
                value: side,
                why: `${power(side, bottom)} is ${base}.`,
              },
              ...(top > 1
                ? [{ say: "Then use the top as the power.", expr: power(side, top), value }]
                : []),
              ...(isNegative
                ? [
                    {
                      say: `The minus sign means one over: ${fraction(1, value)}.`,
                      value: fraction(1, value),
                    },
                  ]
                : []),
            ],
          }),
        };
        const question = `What is ${base} to the power ${index}?`;
        if (isNegative) {
          return choice(
            question,
            fraction(1, value),
            [
              [`−${value}`, "A negative index means one over. The number stays positive."],
              [String(value), "That is right for the index without its minus sign."],
              [fraction(1, side), "Use the top of the index as well."],
              [`−1/${value}`, "It is one over the power, but it stays positive."],
              [fraction(1, side * top), "Use the top as a power, not to multiply."],
            ],
            random,
            help,
          );
        }
        return askNumber(
          question,
          value,
          [
            [
              tidy((base * top) / bottom, 1),
              "An index does not multiply. The bottom of the fraction asks for a root.",
            ],
            [side, "That is the root. Use the top of the index as well."],
            [base * bottom, "The bottom asks for a root, so the number gets smaller."],
            [side + 1, `Check the root: ${power(side + 1, bottom)} is ${(side + 1) ** bottom}.`],
            [side - 1, `Check the root: ${power(side - 1, bottom)} is ${(side - 1) ** bottom}.`],
            [side * top, "Use the top as a power, not to multiply."],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "simplify-surds",
      label: "Simplify surds",
      year: 10,
      emoji: "🌿",
      tier: "higher",
      standardCode: "GCSE number · N8",
      needs: ["squares-cubes-and-roots"],
      make(level, random) {
        const under = pick(NOT_SQUARE, random);
        const a = randInt(2, 6, random);
        const b = a === 6 ? 2 : a + 1;
        const [big, other] = [a * a * under, b * b * under];
        const split = {
          say: "Find the greatest square number that divides it.",
          expr: `√${big}`,
          value: `√${a * a} × √${under}`,
        };
        if (level === 2) {
          const [sum, product] = [a + b, a * b + under];
          return choice(
            `Expand and simplify (${a} + √${under})(${b} + √${under}).`,
            `${product} + ${surd(sum, under)}`,
            [
              [
                `${a * b} + √${under * under}`,
                "All four products count: two of them are in the middle.",
              ],
              [
                `${a * b + under * under} + ${surd(sum, under)}`,
                `√${under} × √${under} is ${under}, not ${under * under}.`,
              ],
              [`${product} + ${surd(a * b, under)}`, "Add the two products in the middle."],
              [`${a * b} + ${surd(sum + 1, under)}`, `√${under} × √${under} is a whole number.`],
            ],
            random,
            {
              hint: "Multiply each part of the first bracket by each part of the second.",
              ...taught({
                ruleId: "expand-surd-brackets",
                rule: "Expand the brackets as usual, then use √a × √a = a and collect the surds.",
                concept: "A surd is a number like any other, so brackets open in the same way.",
                steps: [
                  { say: "Multiply the whole numbers.", expr: `${a} × ${b}`, value: a * b },
                  { say: "Multiply the roots.", expr: `√${under} × √${under}`, value: under },
                  {
                    say: "Collect the products in the middle.",
                    expr: `${surd(a, under)} + ${surd(b, under)}`,
                    value: surd(sum, under),
                  },
                  {
                    say: "Put it together.",
                    expr: `${a * b} + ${under} + ${surd(sum, under)}`,
                    value: `${product} + ${surd(sum, under)}`,
                  },
                ],
              }),
            },
          );
        }
        if (level === 1) {
          return choice(
            `Simplify √${big} + √${other}.`,
            surd(a + b, under),
            [
              [
                `√${big + other}`,
                "Roots cannot be added under one root: √9 + √16 is 7, but √25 is 5.",
              ],
              [surd(a * b, under), "Add the numbers in front, do not multiply them."],
              [surd(a + b, 2 * under), "The number under the root stays as it is."],
              [surd(Math.abs(a - b), under), "Add the two. Do not take one away."],
              [surd(b, under), "That is the second root alone. Add the first one."],
            ],
            random,
            {
              hint: "Simplify each root first. Do they then have the same root?",
              ...taught({
                ...SQUARE_FACTOR,
                steps: [
                  { say: "Simplify the first.", expr: `√${big}`, value: surd(a, under) },
                  { say: "Simplify the second.", expr: `√${other}`, value: surd(b, under) },
                  {
                    say: "Add the numbers in front.",
                    expr: `${surd(a, under)} + ${surd(b, under)}`,
                    value: surd(a + b, under),
                  },
                ],
              }),
            },
          );
        }
        const help = {
          hint: `Which square number (4, 9, 16, 25 or 36) divides ${big}?`,
          ...taught({
            ...SQUARE_FACTOR,
            steps: [
              split,
              {
                say: `√${a * a} is ${a}, and that goes in front.`,
                expr: `√${big}`,
                value: surd(a, under),
              },
            ],
          }),
        };
        if (random() < 0.5) {
          return typedNumber(
            `√${big} can be written as k√${under}. What is k?`,
            a,
            [
              [a * a, `Take the root of ${a * a} before it goes in front.`],
              [big / under / 2, "Take the square root, not half."],
            ],
            help,
          );
        }
        return choice(
          `Simplify √${big} as far as you can.`,
          surd(a, under),
          [
            [surd(a * a, under), `Take the root of ${a * a} before it goes in front.`],
            [surd(under, a), "The square number goes in front, the rest stays under the root."],
            [`${big / 2}`, "A square root is not half of the number."],
          ],
          random,
          help,
        );
      },
    },
    {
      id: "rationalise-denominators",
      label: "Rationalise the denominator",
      year: 11,
      emoji: "🌳",
      tier: "higher",
      standardCode: "GCSE number · N8",
      needs: ["simplify-surds"],
      make(level, random) {
        const under = pick(NOT_SQUARE, random);
        const times = randInt(2, 9, random);
        const exam = {
          archetype: "Rationalise the denominator.",
          trap: "Multiplying only the bottom, or leaving a fraction that still cancels.",
          check: "Is there no root left below, and does nothing cancel?",
          marks: 2,
          commandWord: "Rationalise",
          earns: ["top and bottom multiplied by the right surd", "the answer in its simplest form"],
        };
        if (level === 2) {
          const whole = randInt(3, 6, random);
          const below = whole * whole - under;
          const top = times * below;
          return choice(
            `Rationalise the denominator and simplify: ${top}/(${whole} + √${under})`,
            `${times * whole} − ${surd(times, under)}`,
            [
              [
                `${times * whole} + ${surd(times, under)}`,
                "Multiply by the bracket with the other sign.",
              ],
              [
                `${whole} − √${under}`,
                `${top} ÷ ${below} is ${times}, and that multiplies the bracket.`,
              ],
              [`${top * whole} − ${surd(top, under)}`, `Divide by the new denominator, ${below}.`],
            ],
            random,
            {
              hint: `What happens when you multiply ${whole} + √${under} by ${whole} − √${under}?`,
              ...taught({
                ...RATIONALISE,
                steps: [
                  {
                    say: `Multiply top and bottom by ${whole} − √${under}.`,
                    expr: `(${whole} + √${under})(${whole} − √${under})`,
                    value: below,
                    why: "The products in the middle cancel.",
                  },
                  { say: "Divide the top by it.", expr: `${top} ÷ ${below}`, value: times },
                  {
                    say: "Multiply out.",
                    expr: `${times}(${whole} − √${under})`,
                    value: `${times * whole} − ${surd(times, under)}`,
                  },
                ],
                exam,
              }),
            },
          );
        }
        // The easy level cancels to a whole number in front: 6/√3 is 2√3.
        const top = level === 0 ? times * under : under + randInt(1, under - 1, random);
        const whole = `${surd(top, under)}/${under}`;
        const answer = surdOver(top, under, under);
        return choice(
          `Rationalise the denominator: ${top}/√${under}`,
          answer,
          level === 0
            ? [
                [
                  surd(top, under),
                  `√${under} × √${under} is ${under}, and it stays below the line.`,
                ],
                [`${times}/${under}`, `The top was multiplied by √${under} as well.`],
                [surd(under, times), "What was under the root stays there."],
              ]
            : [
                [
                  surd(top, under),
                  `√${under} × √${under} is ${under}, and it stays below the line.`,
                ],
                [
                  `${surd(top, under)}/${under * under}`,
                  `√${under} × √${under} is ${under}, not ${under * under}.`,
                ],
                [`${surd(under, top)}/${under}`, `${top} is not under the root.`],
              ],
          random,
          {
            hint: `What do you get when you multiply √${under} by itself?`,
            ...taught({
              ...RATIONALISE,
              steps: [
                {
                  say: `Multiply top and bottom by √${under}.`,
                  expr: `${top}/√${under}`,
                  value: whole,
                },
                answer === whole
                  ? { say: "Nothing cancels, so this is the answer.", value: answer }
                  : { say: "Cancel.", expr: whole, value: answer },
              ],
              exam,
            }),
          },
        );
      },
    },
  ],
};
