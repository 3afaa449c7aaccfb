import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import {
  askNumber,
  byLevel,
  fillTable,
  gap,
  type Rule,
  sized,
  typedNumber,
} from "../numberTools/makers.ts";
import { grouped } from "../numberTools/words.ts";

const MULTIPLY_THE_PARTS: Rule = {
  ruleId: "multiply-the-parts",
  rule: "Split the numbers into their places. Multiply every part by every part, then add it all up.",
  concept: "A rectangle can be cut into pieces. Together the pieces cover the same area.",
};

const SHORT_DIVISION: Rule = {
  ruleId: "short-division",
  rule: "Divide from the left, one digit at a time. Carry what is left over to the next digit as tens.",
  concept: "Hundreds that cannot be shared are broken into tens, and tens into ones.",
};

const READ_THE_REMAINDER: Rule = {
  ruleId: "what-the-remainder-means",
  rule: "Ask what happens to the rest. Does it need one more, or does it not count?",
  concept: "The sum is the same in both stories. Only the story tells you to round up or down.",
};

/** 347 as 300, 40 and 7; places with a 0 are left out. */
function placeParts(n: number): number[] {
  return [...String(n)]
    .map((digit, i, digits) => Number(digit) * 10 ** (digits.length - 1 - i))
    .filter((part) => part > 0);
}

export const writtenMethods: Topic = {
  id: "written-multiplication-and-division",
  title: "Written multiplication and division",
  year: 5,
  emoji: "📝",
  intro: "Know your tables? Then you can multiply and divide numbers of any size on paper.",
  skills: [
    {
      id: "short-multiplication",
      label: "Multiply by one digit",
      year: 4,
      emoji: "📦",
      standardCode: "Year 4 calculations · 4C7",
      needs: ["times-table-9", "column-addition"],
      isWritten: true,
      make(level, random) {
        const by = sized(level, random, [3, 5], [4, 9], [6, 9]);
        const n = byLevel(
          level,
          10 * randInt(1, 4, random) + randInt(2, 9, random),
          10 * randInt(3, 9, random) + randInt(3, 9, random),
          100 * randInt(2, 9, random) + 10 * randInt(0, 9, random) + randInt(3, 9, random),
        );
        const parts = placeParts(n);
        const products = parts.map((part) => part * by);
        const total = n * by;
        const help = {
          hint: `Split ${n} into ${parts.join(" and ")}. Multiply each part.`,
          ...taught({
            ...MULTIPLY_THE_PARTS,
            steps: [
              ...parts.map((part, i) => ({
                say: i === 0 ? "Multiply the first part." : "Multiply the next part.",
                expr: `${part} × ${by}`,
                value: grouped(products[i]!),
              })),
              {
                say: "Add the parts.",
                expr: products.map(grouped).join(" + "),
                value: grouped(total),
              },
            ],
            visual: { kind: "part-whole", params: { whole: total, parts: products } },
          }),
        };
        if (random() < 0.3) {
          return fillTable(
            `Use the grid to work out ${n} × ${by}.`,
            ["×", ...parts.map(String), "Total"],
            [[by, ...products.map(gap), gap(total)]],
            help,
          );
        }
        // Some hundreds of pens do not go into a box, nor so many seats onto a deck.
        const [small, seats] =
          level === 2
            ? ["paper clips", `stadium has ${by} blocks`]
            : ["pens", `ferry has ${by} decks`];
        const question = pick(
          [
            `A box holds ${n} ${small}. How many ${small} are in ${by} boxes?`,
            `A ${seats} with ${n} seats each. How many seats is that?`,
            `Work out ${n} × ${by}.`,
          ],
          random,
        );
        const ones = n % 10;
        return askNumber(
          question,
          total,
          [
            [total - 10 * Math.floor((ones * by) / 10), "The tens you carried got lost. Add them."],
            [(n - ones) * by + ones, "Multiply the ones as well."],
            [n + by, "You added. Here there are equal groups, so multiply."],
            [total + by, `That is ${by} too many. Check the ones.`],
          ],
          level,
          random,
          {
            ...(level === 0
              ? {
                  figure: {
                    type: "area-model",
                    rowParts: [by],
                    colParts: parts,
                    cells: [parts.map(() => "?")],
                  },
                }
              : {}),
            ...help,
          },
        );
      },
    },
    {
      id: "long-multiplication",
      label: "Long multiplication",
      year: 5,
      emoji: "🏨",
      standardCode: "Year 5 calculations · 5C7a",
      needs: ["short-multiplication"],
      isWritten: true,
      make(level, random, { money } = HOMES.uk) {
        const a = byLevel(
          level,
          10 + randInt(2, 9, random),
          10 * randInt(2, 8, random) + randInt(2, 9, random),
          100 * randInt(1, 4, random) + 10 * randInt(1, 9, random) + randInt(2, 9, random),
        );
        const tens = 10 * sized(level, random, [1, 1], [2, 4], [2, 6]);
        const ones = randInt(2, level === 0 ? 5 : 9, random);
        const by = tens + ones;
        const total = a * by;
        const question = pick(
          [
            `A warehouse has ${by} shelves with ${a} parcels on each. How many parcels is that?`,
            `One ticket costs ${money.price(a)}. How many ${money.many} do ${by} tickets cost?`,
            `Work out ${a} × ${by}.`,
          ],
          random,
        );
        return askNumber(
          question,
          total,
          [
            [
              a * ones + (a * tens) / 10,
              `The ${tens / 10} stands for ${tens}. Put a 0 at the end of that row.`,
            ],
            [a * tens, `Multiply by the ${ones} as well.`],
            [
              Math.floor(a / 10) * 10 * tens + (a % 10) * ones,
              "Every part must meet every part. Two are missing.",
            ],
            [total + 100, "Check how you added the rows."],
          ],
          level,
          random,
          {
            ...(level < 2
              ? {
                  figure: {
                    type: "area-model",
                    rowParts: [tens, ones],
                    colParts: placeParts(a),
                    cells: [tens, ones].map(() => placeParts(a).map(() => "?")),
                  },
                }
              : {}),
            hint: `Multiply by ${tens} first, then by ${ones}.`,
            ...taught({
              ...MULTIPLY_THE_PARTS,
              steps: [
                { say: "Multiply by the ones.", expr: `${a} × ${ones}`, value: grouped(a * ones) },
                { say: "Multiply by the tens.", expr: `${a} × ${tens}`, value: grouped(a * tens) },
                {
                  say: "Add the two rows.",
                  expr: `${grouped(a * ones)} + ${grouped(a * tens)}`,
                  value: grouped(total),
                },
              ],
              visual: {
                kind: "part-whole",
                params: {
                  whole: total,
                  parts: [a * tens, a * ones],
                  labels: [`× ${tens}`, `× ${ones}`],
                },
              },
              exam: {
                archetype: "Multiply with a written method.",
                trap: "Leaving out the 0 when you multiply by the tens.",
                check: "Round both numbers. Is your answer about that big?",
                marks: 2,
                commandWord: "Show your method",
                earns: ["a right method with no more than one slip", "the right answer"],
              },
            }),
          },
        );
      },
    },
    {
      id: "short-division",
      label: "Short division",
      year: 5,
      emoji: "🚌",
      standardCode: "Year 5 calculations · 5C7b",
      needs: ["times-table-9", "column-subtraction"],
      isWritten: true,
      make(level, random) {
        const by = sized(level, random, [3, 5], [3, 8], [4, 9]);
        const quotient = sized(level, random, [12, 19], [43, 198], [112, 489]);
        const rest = level === 2 ? randInt(1, by - 1, random) : 0;
        const n = quotient * by + rest;
        let carried = 0;
        const shares = [...String(n)].map((digit) => {
          const now = carried * 10 + Number(digit);
          const before = carried;
          carried = now % by;
          return { before, now, fits: Math.floor(now / by), left: carried };
        });
        const steps = shares
          .slice(shares.findIndex(({ fits }) => fits > 0))
          .map(({ before, now, fits, left }, i) => ({
            say: `${i > 0 && before ? `With the ${before} carried, it is ${now}.` : `Take the ${now}.`} How often does ${by} fit?`,
            expr: `${now} ÷ ${by}`,
            value: left ? `${fits} r ${left}` : fits,
          }));
        const firstShare = by * 10 ** (String(quotient).length - 1) * Number(String(quotient)[0]);
        const help = {
          hint: `Start from the left. How often does ${by} fit into the first digit, or the first two?`,
          ...taught({
            ...SHORT_DIVISION,
            steps: [
              ...steps,
              {
                say: `Read the answer from the left: ${quotient}${rest ? ` remainder ${rest}` : ""}.`,
              },
            ],
            visual: {
              kind: "part-whole",
              params: { whole: n, parts: [firstShare, n - firstShare] },
              caption: `${grouped(firstShare)} is easy to divide by ${by}. Then divide the rest.`,
            },
          }),
        };
        if (rest > 0) {
          return typedNumber(
            `${grouped(n)} ÷ ${by} leaves a remainder. What is the remainder?`,
            rest,
            [
              [quotient, "That is how often it fits. How much is left over?"],
              [by - rest, "That is what is missing to the next full group. How much is left over?"],
              [0, `Check: ${quotient} × ${by} is ${grouped(quotient * by)}. Is that all?`],
            ],
            help,
          );
        }
        const question = pick(
          [
            level === 0
              ? `${n} children go on ${by} buses, the same number on each. How many are on each bus?`
              : `${grouped(n)} trees are planted in ${by} equal rows. How many are in each row?`,
            `A rope of ${grouped(n)} cm is cut into ${by} equal pieces. How many centimetres long is each piece?`,
            `Work out ${grouped(n)} ÷ ${by}.`,
          ],
          random,
        );
        return askNumber(
          question,
          quotient,
          [
            [quotient + 10, `Check: ${quotient + 10} × ${by} is too much.`],
            [quotient - 10, "There is more to share. Check the tens."],
            [quotient + 1, `Check: ${quotient + 1} × ${by} is too much.`],
            [n - by, "You took away. Share into equal groups."],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "remainders-in-real-life",
      label: "Remainders in real life",
      year: 5,
      emoji: "🥚",
      standardCode: "Year 5 calculations · 5C7b",
      needs: ["short-division"],
      make(level, random) {
        const size = pick(byLevel(level, [4, 5, 6], [6, 8, 9], [12, 15, 25]), random);
        const groups = sized(level, random, [4, 9], [11, 29], [8, 24]);
        const rest = randInt(1, size - 1, random);
        const n = size * groups + rest;
        const [story, isUp, why] = pick(
          [
            [
              `${n} people want to cross a river. A boat takes ${size}. How many trips does it need?`,
              true,
              "Nobody is left behind, so the rest needs a trip too.",
            ],
            [
              `${n} eggs are packed into boxes of ${size}. How many full boxes are there?`,
              false,
              "The last box is not full, so it does not count.",
            ],
            [
              `${n} campers sleep in tents for ${size}. How many tents do they need?`,
              true,
              "Everybody needs a place, so the rest gets a tent too.",
            ],
            [
              `A ribbon is ${n} cm long. How many bows can you make if each takes ${size} cm?`,
              false,
              "The piece that is left is too short for a bow.",
            ],
          ] as const,
          random,
        );
        const answer = isUp ? groups + 1 : groups;
        return choice(
          story,
          String(answer),
          [
            [String(isUp ? groups : groups + 1), why],
            [`${groups} remainder ${rest}`, "That is the sum, but not an answer to the question."],
            [String(rest), "That is only what is left over."],
          ],
          random,
          {
            hint: "What happens to the ones that are left over?",
            ...taught({
              ...READ_THE_REMAINDER,
              steps: [
                { say: "Divide.", expr: `${n} ÷ ${size}`, value: `${groups} r ${rest}` },
                { say: why, value: answer },
              ],
              visual: {
                kind: "number-line",
                params: { min: size * groups, max: size * (groups + 1), mark: n, step: size },
              },
              exam: {
                archetype: "Divide and make sense of the remainder.",
                trap: "Writing the remainder as part of the answer, or rounding the usual way.",
                check: "Put your answer into the story. Does it work?",
                marks: 2,
                commandWord: "How many",
                earns: ["the division", "the whole number that fits the story"],
              },
            }),
          },
        );
      },
    },
  ],
};
