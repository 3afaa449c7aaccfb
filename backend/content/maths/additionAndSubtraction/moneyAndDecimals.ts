import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, type Rule, sized } from "../numberTools/makers.ts";
import { child, listed, tidy } from "../numberTools/words.ts";

const COUNT_UP_FOR_CHANGE: Rule = {
  ruleId: "count-up-for-change",
  rule: "Add up what it costs. Then count up from the cost to the money you gave.",
  concept: "The cost and the change together are exactly what you handed over.",
};

const LINE_UP_THE_POINTS: Rule = {
  ruleId: "line-up-the-points",
  rule: "Write the decimal points under each other and fill empty places with 0. Then add or subtract as usual.",
  concept: "Tenths must meet tenths. The point shows where the ones end.",
};

/** What a shop sells, and for how many of the smallest coins. */
type Priced = readonly [item: string, price: number];

const IN_HUNDREDTHS: readonly (readonly Priced[])[] = [
  [
    ["a pencil", 35],
    ["an eraser", 45],
    ["an apple", 40],
    ["a sticker", 25],
  ],
  [
    ["a notebook", 165],
    ["a milkshake", 230],
    ["a sandwich", 285],
    ["a comic", 345],
    ["a ball", 420],
  ],
];

const IN_RUPEES: readonly (readonly Priced[])[] = [
  [
    ["a pencil", 5],
    ["an eraser", 7],
    ["a banana", 6],
    ["a packet of biscuits", 10],
  ],
  [
    ["a notebook", 45],
    ["a glass of juice", 38],
    ["a plate of idlis", 52],
    ["a comic", 75],
    ["a ball", 86],
  ],
];

export const moneyAndDecimals: Topic = {
  id: "adding-money-and-decimals",
  title: "Adding money and decimals",
  year: 5,
  emoji: "💷",
  intro:
    "Prices, weights and race times have a decimal point. Keep it in line and the rest is easy.",
  skills: [
    {
      id: "money-and-change",
      label: "Money and change",
      year: 3,
      emoji: "🪙",
      standardCode: "Year 3 measurement · 3M9a",
      needs: ["add-two-digit-numbers", "subtract-two-digit-numbers"],
      make(level, random, { money } = HOMES.uk) {
        const name = child(random);
        const [cheap = [], dear = []] = money.each === 1 ? IN_RUPEES : IN_HUNDREDTHS;
        const step = money.each === 1 ? 1 : 5;
        const bought = shuffled(level === 0 ? cheap : dear, random)
          .slice(0, byLevel(level, 2, randInt(1, 2, random), 3))
          // Prices differ a little from shop to shop.
          .map(([item, price]) => [item, price + step * randInt(0, 2, random)] as const);
        const cost = bought.reduce((sum, [, price]) => sum + price, 0);
        const [paid, kind] = money.payments.find(([amount]) => amount > cost)!;
        const change = paid - cost;
        const items = listed(bought.map(([item, price]) => `${item} for ${money.show(price)}`));
        const [round, roundName] = money.round;
        const nextRound = Math.ceil(cost / round) * round;
        return askNumber(
          `${name} buys ${items} and pays with a ${money.show(paid)} ${kind}. How much change does ${name} get?`,
          change,
          [
            [cost, "That is what it costs. How much comes back?"],
            [
              change + round,
              `That is ${money.show(round)} too much. Count up from the cost to check.`,
            ],
            bought.length > 1
              ? [paid - bought[0]![1], "You only paid for the first thing."]
              : [
                  change + 2 * step,
                  `That is ${money.show(2 * step)} too much. Count up from the cost to check.`,
                ],
            [
              change - 2 * step,
              `That is ${money.show(2 * step)} too little. Count up from the cost to check.`,
            ],
          ],
          level,
          random,
          {
            writing: money,
            step,
            hint: `What does it cost in all? How much is missing to the next ${roundName}?`,
            ...taught({
              ...COUNT_UP_FOR_CHANGE,
              steps: [
                ...(bought.length > 1
                  ? [
                      {
                        say: "Add the prices.",
                        expr: bought.map(([, price]) => money.show(price)).join(" + "),
                        value: money.show(cost),
                      },
                    ]
                  : []),
                ...(nextRound > cost && nextRound < paid
                  ? [
                      {
                        say: `Count up to the next ${roundName}.`,
                        expr: `${money.show(nextRound)} − ${money.show(cost)}`,
                        value: money.show(nextRound - cost),
                      },
                      {
                        say: `Count on to ${money.show(paid)}.`,
                        expr: `${money.show(paid)} − ${money.show(nextRound)}`,
                        value: money.show(paid - nextRound),
                      },
                      {
                        say: "Put the two together.",
                        expr: `${money.show(nextRound - cost)} + ${money.show(paid - nextRound)}`,
                        value: money.show(change),
                      },
                    ]
                  : [
                      {
                        say: `Count up to ${money.show(paid)}.`,
                        expr: `${money.show(paid)} − ${money.show(cost)}`,
                        value: money.show(change),
                      },
                    ]),
              ],
              visual: {
                kind: "bar-model",
                params: { op: "sub", x: paid / money.each, y: cost / money.each, sym: money.sign },
              },
              exam: {
                archetype: "Work out the change.",
                trap: "Giving the total cost as the answer.",
                check: "Add the cost and the change. Is that what was paid?",
                marks: 2,
                commandWord: "How much",
                earns: ["the total cost", "the right change with its unit"],
              },
            }),
          },
        );
      },
    },
    {
      id: "add-subtract-decimals",
      label: "Add and subtract decimals",
      year: 5,
      emoji: "🏊",
      standardCode: "Year 5 fractions · 5F10",
      needs: ["column-addition", "column-subtraction", "tenths-and-hundredths"],
      make(level, random) {
        // Whole numbers keep the sums exact: tenths for the easy level, hundredths after it.
        const places = byLevel(level, 1, 2, 2);
        const unit = 10 ** places;
        const a = sized(level, random, [21, 89], [31, 89], [3, 9]) * byLevel(level, 1, 10, 100);
        const b = sized(level, random, [12, 79], [111, 289], [111, 289]);
        const isSum = level === 1 || (level === 0 && (b >= a || random() < 0.5));
        const [x, y] = [tidy(a / unit), tidy(b / unit)];
        const answer = tidy((isSum ? a + b : a - b) / unit);
        const [xInLine, yInLine] = [x.toFixed(places), y.toFixed(places)];
        const sign = isSum ? "+" : "−";
        const question = isSum
          ? pick(
              [
                `One bag weighs ${x} kg and another ${y} kg. How many kilograms is that together?`,
                `${child(random)} swims ${x} km in one week and ${y} km in the next. How many kilometres is that?`,
                `Work out ${x} + ${y}.`,
              ],
              random,
            )
          : pick(
              [
                `A rope is ${x} m long. You cut off ${y} m. How many metres are left?`,
                `A bottle holds ${x} litres. You pour out ${y} litres. How many litres are left?`,
                `Work out ${x} − ${y}.`,
              ],
              random,
            );
        // Lining up the last digits instead of the points, as with whole numbers.
        const [lastX, lastY] = [x, y].map((n) => Number(String(n).replace(".", ""))) as [
          number,
          number,
        ];
        return askNumber(
          question,
          answer,
          [
            [
              tidy(Math.abs(isSum ? lastX + lastY : lastY - lastX) / unit),
              "You lined up the last digits. Line up the decimal points.",
            ],
            [tidy(answer + 1), "Check the ones: that is one too many."],
            [tidy(answer + 0.1), "Check the tenths: there is one too many."],
            [tidy(answer * 10), "Check where the point goes."],
          ],
          level,
          random,
          {
            step: 0.1,
            hint: "Write one number under the other, point under point. Is a place empty?",
            ...taught({
              ...LINE_UP_THE_POINTS,
              steps: [
                { say: `Write both with as many decimal places: ${xInLine} and ${yInLine}.` },
                {
                  say: `${isSum ? "Add" : "Subtract"} as usual, with the point under the points.`,
                  expr: `${xInLine} ${sign} ${yInLine}`,
                  value: answer,
                },
              ],
              visual: {
                kind: "bar-model",
                params: { op: isSum ? "add" : "sub", x, y },
              },
            }),
          },
        );
      },
    },
  ],
};
