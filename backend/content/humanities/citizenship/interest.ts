import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, numberChoice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";

export function interest(level: Level, random: Random, { money } = HOMES.uk): MadeQuestion {
  const sum = 100 * money.dear * randInt(2, 9, random);
  const rate = pick([2, 3, 4, 5, 10], random);
  const gain = (sum * rate) / 100;
  const lesson = {
    rule: "Interest for a year = amount × rate ÷ 100.",
    ruleId: "amount-times-rate",
    concept:
      "Interest is the price of money. You receive it when you lend to a bank, and you pay it when you borrow.",
  };
  const grows = [0, 1, 2, 3].map((year) => Math.round(sum * (1 + rate / 100) ** year));
  const visual = {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [0, 1, 2, 3],
      ys: grows,
      categories: ["now", "1 year", "2 years", "3 years"],
      yLabel: money.sign,
    },
  };
  if (level === 0) {
    return numberChoice(
      `You put ${money.price(sum)} into a savings account that pays ${rate}% interest a year. How much interest do you get after one year?`,
      gain,
      [
        [sum + gain, "That is the whole amount. The question asks only for the interest."],
        [rate, `That would be the interest on ${money.price(100)}.`],
        [gain * 10, "Check the zeros: to find 1%, divide by 100."],
      ],
      random,
      {
        show: money.price,
        hint: "Find 1% first.",
        ...taught({
          steps: [
            { say: "Find 1%.", expr: `${money.price(sum)} ÷ 100`, value: money.price(sum / 100) },
            {
              say: "Multiply by the rate.",
              expr: `${money.price(sum / 100)} × ${rate}`,
              value: money.price(gain),
            },
          ],
          ...lesson,
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    const after = sum + gain;
    const second = (after * rate) / 100;
    return numberChoice(
      `You save ${money.price(sum)} at ${rate}% interest a year and leave the interest in the account. How much is there after two years?`,
      Math.round((after + second) * 100) / 100,
      [
        [
          sum + 2 * gain,
          "You gave the second year the same interest. It is paid on the interest as well.",
        ],
        [after, "That is the amount after one year."],
        [2 * gain, "That is interest only, and without interest on interest."],
      ],
      random,
      {
        show: money.price,
        hint: "Work out the amount after one year. The second year starts from there.",
        ...taught({
          steps: [
            {
              say: "After one year:",
              expr: `${money.price(sum)} + ${money.price(gain)}`,
              value: money.price(after),
            },
            {
              say: `Interest of the second year: ${rate}% of the new amount.`,
              expr: `${money.price(after)} × ${rate} ÷ 100`,
              value: money.price(second),
            },
            {
              say: "Add it.",
              expr: `${money.price(after)} + ${money.price(second)}`,
              value: money.price(after + second),
            },
          ],
          ...lesson,
          visual,
          exam: {
            archetype: "Compound interest",
            trap: "Working out the interest once and doubling it.",
            check: "Is the second year's interest a little larger than the first?",
            marks: 3,
            commandWord: "Calculate",
            earns: ["the amount after one year", "the second year's interest", "the total"],
          },
        }),
      },
    );
  }
  const inflation = random() < 0.25 ? rate : pick([1, 2, 3, 4, 5, 6, 8], random);
  const outcome = inflation > rate ? "less" : inflation < rate ? "more" : "same";
  const answers = {
    less: "You can buy less than before",
    more: "You can buy more than before",
    same: "You can buy exactly as much as before",
  };
  return choice(
    `Your savings earn ${rate}% a year. In the same year prices rise by ${inflation}%. What is true after a year?`,
    answers[outcome],
    (["less", "more", "same"] as const)
      .filter((other) => other !== outcome)
      .map((other) => [
        answers[other],
        other === "same"
          ? "That would be true only if both had risen by the same percentage."
          : {
              less: "You have more money, but prices have risen even faster.",
              more: "Prices have risen, but your savings have grown faster.",
              same: "Prices and savings have grown by the same percentage.",
            }[outcome],
      ]),
    random,
    {
      hint: `Think of something that costs ${money.price(100)} now. What will it cost, and what will ${money.price(100)} of savings have become?`,
      ...taught({
        steps: [
          {
            say: `${money.price(100)} of savings grow.`,
            expr: `${money.price(100)} + ${rate}%`,
            value: money.price(100 + rate),
          },
          {
            say: `Something that costs ${money.price(100)} becomes dearer.`,
            expr: `${money.price(100)} + ${inflation}%`,
            value: money.price(100 + inflation),
          },
          {
            say: {
              less: "Now the savings are no longer enough for it.",
              more: "The savings are enough for it, and something is left.",
              same: "The savings are just enough for it, as before.",
            }[outcome],
          },
        ],
        rule: "Savings keep their value only when the interest rate is at least as high as inflation.",
        ruleId: "interest-against-inflation",
        concept: `Money is worth what it can buy. When prices rise, every ${money.one} buys a little less.`,
        visual: {
          kind: "bar-model",
          params: { op: "compare", x: 100 + rate, y: 100 + inflation, sym: money.sign },
        },
      }),
    },
  );
}
