import { pick, randInt } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, PERCENT, type Rule, sized } from "../numberTools/makers.ts";
import { child, tidy } from "../numberTools/words.ts";

const MULTIPLIER: Rule = {
  ruleId: "percentage-multiplier",
  rule: "Add the percentage to 100%, or take it off. Turn that into a decimal and multiply.",
  concept: "After 20% off you pay 80% of the price, and 80% of it is 0.8 times the price.",
};

const CHANGE_OVER_START: Rule = {
  ruleId: "change-over-the-start",
  rule: "Percentage change is the change divided by what it was at the start, times 100.",
  concept: "The start is the 100% that the change is compared with.",
};

const BACK_TO_100: Rule = {
  ruleId: "back-to-100-per-cent",
  rule: "Ask which percentage the new amount is. Divide by it to get 1%, and multiply by 100.",
  concept: "The percentage was taken from the old amount, not from the new one.",
};

const COMPOUND: Rule = {
  ruleId: "compound-change",
  rule: "Multiply by the multiplier once for every year.",
  concept:
    "The second year starts from the new amount, so there is a percentage of the percentage too.",
};

const GOODS = ["jacket", "bike", "skateboard", "game console", "pair of trainers", "tent"];

export const percentageChange: Topic = {
  id: "percentage-change",
  title: "Percentage change",
  year: 8,
  emoji: "📈",
  intro: "Sales, savings and rising prices: whoever knows percentage change is not easily fooled.",
  skills: [
    {
      id: "percentage-increase-decrease",
      label: "Increase and decrease by a percentage",
      year: 8,
      emoji: "🏷️",
      standardCode: "GCSE ratio · R9",
      needs: ["percentages-of-amounts"],
      make(level, random, { money } = HOMES.uk) {
        const percent = pick(
          byLevel(level, [10, 20, 25, 50], [5, 15, 30, 35, 40], [3, 4, 6, 7, 8, 12, 18]),
          random,
        );
        const isUp = random() < 0.5;
        const [sign, now] = isUp ? ["+", 100 + percent] : ["−", 100 - percent];
        const multiplier = now / 100;
        if (level === 2 && random() < 0.5) {
          return askNumber(
            `${isUp ? "Rents rise" : "Prices fall"} by ${percent}%. By which decimal do you multiply the old ${isUp ? "rent" : "price"} to get the new one?`,
            multiplier,
            [
              [tidy(percent / 100), `That gives only the ${percent}%. What happens to the 100%?`],
              [
                tidy(1 + (isUp ? percent : -percent) / 10),
                `${percent}% is ${percent / 100}, not ${percent / 10}.`,
              ],
              [tidy((200 - now) / 100), isUp ? "That makes it smaller." : "That makes it greater."],
            ],
            level,
            random,
            {
              step: 0.01,
              hint: "What percentage of the old amount is the new one?",
              ...taught({
                ...MULTIPLIER,
                steps: [
                  { say: "Start from 100%.", expr: `100 ${sign} ${percent}`, value: `${now}%` },
                  { say: "Write it as a decimal.", expr: `${now} ÷ 100`, value: multiplier },
                ],
                visual: {
                  kind: "bar-model",
                  params: { op: isUp ? "add" : "sub", x: 100, y: percent, sym: "%" },
                },
              }),
            },
          );
        }
        const price = 2000 * randInt(1, 12, random);
        const change = (price * percent) / 100;
        const answer = isUp ? price + change : price - change;
        const goods = pick(GOODS, random);
        return askNumber(
          isUp
            ? pick(
                [
                  `A ${goods} costs ${money.show(price)}. Then the price goes up by ${percent}%. What is the new price?`,
                  `${child(random)} earns ${money.show(price)} a week and gets ${percent}% more. How much is that a week now?`,
                ],
                random,
              )
            : `A ${goods} costs ${money.show(price)}. In the sale it is ${percent}% off. What is the sale price?`,
          answer,
          [
            [change, "That is only the change. Now work out the new amount."],
            [
              isUp ? price - change : price + change,
              isUp ? "It goes up, so add." : "It goes down, so subtract.",
            ],
            [
              isUp ? price + money.each * percent : price - money.each * percent,
              `${percent}% is not ${money.price(percent)}. It is a part of the old amount.`,
            ],
            [price, "That is the old amount."],
          ],
          level,
          random,
          {
            writing: money,
            step: 100,
            hint: `What is ${percent}% of ${money.show(price)}? Is the new amount more or less?`,
            ...taught({
              ...MULTIPLIER,
              steps: [
                {
                  say: "What percentage of the old amount is the new one?",
                  expr: `100 ${sign} ${percent}`,
                  value: `${now}%`,
                },
                {
                  say: "Multiply by it as a decimal.",
                  expr: `${money.show(price)} × ${multiplier}`,
                  value: money.show(answer),
                },
              ],
              visual: {
                kind: "bar-model",
                params: {
                  op: isUp ? "add" : "sub",
                  x: price / money.each,
                  y: change / money.each,
                  sym: money.sign,
                },
              },
            }),
          },
        );
      },
    },
    {
      id: "find-the-percentage-change",
      label: "Find the percentage change",
      year: 9,
      emoji: "📉",
      standardCode: "GCSE ratio · R9",
      needs: ["percentage-increase-decrease", "write-as-a-percentage"],
      make(level, random, { money } = HOMES.uk) {
        const percent = pick(
          byLevel(level, [10, 20, 50], [15, 25, 30, 40], [8, 12, 35, 45, 60]),
          random,
        );
        const isUp = random() < 0.5;
        const start =
          money.dear *
          pick(
            byLevel(level, [20, 40, 50, 60, 80], [40, 60, 80, 120, 160], [200, 300, 400, 500]),
            random,
          );
        const change = (start * percent) / 100;
        const end = isUp ? start + change : start - change;
        const goods = pick(GOODS, random);
        return askNumber(
          isUp
            ? pick(
                [
                  `A shop buys a ${goods} for ${money.price(start)} and sells it for ${money.price(end)}. What is the profit as a percentage of what it paid?`,
                  `A club grows from ${start} to ${end} members. What is the percentage increase?`,
                ],
                random,
              )
            : pick(
                [
                  `A ${goods} was ${money.price(start)} and now costs ${money.price(end)}. What is the percentage decrease?`,
                  `A pond shrinks from ${start} m² to ${end} m². What is the percentage decrease?`,
                ],
                random,
              ),
          percent,
          [
            [
              tidy((100 * change) / end, 1),
              "You compared with the new amount. The start is the 100%.",
            ],
            [change, "That is the change itself. Which part of the start is it?"],
            [
              tidy((100 * end) / start),
              "That compares the new amount with the old one. Use only the change.",
            ],
            [start, "That is what it was at the start."],
          ],
          level,
          random,
          {
            writing: PERCENT,
            step: 5,
            hint: `By how much did it change? Compare that with ${start}.`,
            ...taught({
              ...CHANGE_OVER_START,
              steps: [
                {
                  say: "Find the change.",
                  expr: isUp ? `${end} − ${start}` : `${start} − ${end}`,
                  value: change,
                },
                { say: "Divide by the start.", expr: `${change} ÷ ${start}`, value: percent / 100 },
                { say: "Multiply by 100.", expr: `${percent / 100} × 100`, value: `${percent}%` },
              ],
              visual: { kind: "bar-model", params: { op: "compare", x: start, y: end } },
              exam: {
                archetype: "Find a percentage change, profit or loss.",
                trap: "Dividing by the new amount.",
                check: "Change the start by your percentage. Do you get the new amount?",
                marks: 2,
                commandWord: "Work out",
                earns: ["the change over the original amount", "the right percentage"],
              },
            }),
          },
        );
      },
    },
    {
      id: "reverse-percentages",
      label: "Reverse percentages",
      year: 9,
      emoji: "⏪",
      standardCode: "GCSE ratio · R9",
      needs: ["percentage-increase-decrease"],
      make(level, random, { money } = HOMES.uk) {
        const percent = pick(
          byLevel(level, [10, 20, 50], [15, 20, 25, 30, 40], [5, 12, 15, 35]),
          random,
        );
        const isUp = level > 0 && random() < 0.5;
        const now = isUp ? 100 + percent : 100 - percent;
        const old = 2000 * randInt(1, 15, random);
        const price = (old * now) / 100;
        const goods = pick(GOODS, random);
        const asPounds = isUp ? price - money.each * percent : price + money.each * percent;
        return askNumber(
          isUp
            ? `After a rise of ${percent}%, a ${goods} costs ${money.show(price)}. What did it cost before?`
            : `In a sale with ${percent}% off, a ${goods} costs ${money.show(price)}. What did it cost before?`,
          old,
          [
            [
              Math.round(isUp ? (price * (100 - percent)) / 100 : (price * (100 + percent)) / 100),
              `You took ${percent}% of the new price. It was ${percent}% of the old one.`,
            ],
            [price, "That is the new price."],
            // Nobody takes £50 off a price of £30.
            ...(asPounds > 0
              ? [
                  [
                    asPounds,
                    `${percent}% is not ${money.price(percent)}. It is a part of the old price.`,
                  ] as const,
                ]
              : []),
            [Math.round((price * percent) / 100), `That is ${percent}% of the new price.`],
          ],
          level,
          random,
          {
            writing: money,
            step: 100,
            hint: `The old price is 100%. What percentage is ${money.show(price)}?`,
            ...taught({
              ...BACK_TO_100,
              steps: [
                {
                  say: `Find out what percentage of the old price ${money.show(price)} is.`,
                  expr: `100 ${isUp ? "+" : "−"} ${percent}`,
                  value: `${now}%`,
                },
                {
                  say: "Find 1%.",
                  expr: `${money.show(price)} ÷ ${now}`,
                  value: money.show(old / 100),
                },
                {
                  say: "Find 100%.",
                  expr: `${money.show(old / 100)} × 100`,
                  value: money.show(old),
                },
              ],
              visual: {
                kind: "bar-model",
                params: {
                  op: "compare",
                  x: old / money.each,
                  y: price / money.each,
                  sym: money.sign,
                },
              },
              exam: {
                archetype: "Find the amount before a percentage change.",
                trap: "Taking the percentage of the amount you are given.",
                check:
                  "Change your answer by the percentage. Do you get the amount in the question?",
                marks: 3,
                commandWord: "Work out",
                earns: [
                  "the new amount as a percentage of the old",
                  "a division by it",
                  "the right amount",
                ],
              },
            }),
          },
        );
      },
    },
    {
      id: "compound-percentage-change",
      label: "Compound percentage change",
      year: 10,
      emoji: "🏦",
      tier: "both",
      standardCode: "GCSE ratio · R16",
      needs: ["percentage-increase-decrease", "squares-cubes-and-roots"],
      make(level, random, { money } = HOMES.uk) {
        const isGrowth = level < 2 || random() < 0.5;
        const percent = pick(
          byLevel(level, [10, 20, 50], [2, 3, 4, 5], isGrowth ? [2, 3, 4, 6] : [10, 15, 20]),
          random,
        );
        const years = byLevel(level, 2, 2, 3);
        const start = 1000 * money.dear * sized(level, random, [1, 9], [1, 9], [2, 9]);
        const now = isGrowth ? 100 + percent : 100 - percent;
        const multiplier = now / 100;
        const first = start * money.each;
        /** The value, in the smallest coins, after so many years. */
        const after = (n: number) => Math.round((first * now ** n) / 100 ** n);
        const simple = first + ((isGrowth ? 1 : -1) * first * percent * years) / 100;
        const sign = isGrowth ? "gains" : "loses";
        const name = child(random);
        const question = isGrowth
          ? percent < 10
            ? `${name} puts ${money.show(first)} into a bank at ${percent}% compound interest a year. How much is it worth after ${years} years?`
            : `A rare stamp is worth ${money.show(first)} and gains ${percent}% in value each year. How much is it worth after ${years} years?`
          : `A car costs ${money.show(first)} and loses ${percent}% of its value each year. How much is it worth after ${years} years?`;
        return askNumber(
          `${question}${years === 3 ? ` Round to the nearest ${money.each === 1 ? "rupee" : "penny"}.` : ""}`,
          after(years),
          [
            [simple, `Each year it ${sign} ${percent}% of the new amount, not of the first one.`],
            [after(1), `That is after one year. There are ${years}.`],
            [
              Math.abs(after(years) - first),
              "That is only the change. How much is it worth in all?",
            ],
            [after(years + 1), "That is one year too many."],
          ],
          level,
          random,
          {
            writing: money,
            step: 10 * money.dear * money.each,
            hint: `Work out the first year. Then take ${percent}% of the new amount.`,
            ...taught({
              ...COMPOUND,
              steps: [
                {
                  say: "Find the multiplier for one year.",
                  expr: `${now} ÷ 100`,
                  value: multiplier,
                },
                ...Array.from({ length: years }, (_, i) => ({
                  say: i === 0 ? "After one year:" : `After ${i + 1} years:`,
                  expr: `${money.show(after(i))} × ${multiplier}`,
                  value: money.show(after(i + 1)),
                })),
              ],
              visual: {
                kind: "graph",
                params: {
                  xs: Array.from({ length: years + 1 }, (_, i) => i),
                  ys: Array.from({ length: years + 1 }, (_, i) => after(i) / money.each),
                  kind: "bar",
                  xLabel: "years",
                  yLabel: money.sign,
                },
              },
              exam: {
                archetype: "Compound interest, growth or loss in value.",
                trap: "Adding the same amount every year.",
                check: "Is your answer a little more than with the same amount each year?",
                marks: 3,
                commandWord: "Calculate",
                earns: [
                  "the multiplier",
                  "the multiplier used once for each year",
                  "the right amount",
                ],
              },
            }),
          },
        );
      },
    },
  ],
};
