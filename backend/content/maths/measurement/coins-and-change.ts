import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, byLevel, MONEY, type Rule } from "../number-tools/makers.ts";
import { child, money } from "../number-tools/words.ts";

const COINS = [
  [1, 2, 5, 10],
  [2, 5, 10, 20],
  [10, 20, 50, 100, 200],
] as const;

const BIGGEST_COIN_FIRST: Rule = {
  ruleId: "biggest-coin-first",
  rule: "Add the coins by what they are worth. Start with the biggest.",
  concept: "A coin stands for several pennies at once, so counting coins does not count the money.",
};

function coinTotals(level: Level, random: Random): MadeQuestion {
  const coins = Array.from({ length: byLevel(level, 3, 4, 4) }, () =>
    pick(COINS[level] as readonly number[], random),
  ).sort((a, b) => b - a);
  const total = coins.reduce((sum, coin) => sum + coin, 0);
  const last = coins.at(-1)!;
  let running = coins[0]!;
  return askNumber(
    `${child(random)} has these coins:\n${shuffled(coins, random)
      .map((coin) => `🪙 ${money(coin)}`)
      .join(" ")}\nHow much money is that?`,
    total,
    [
      [coins.length, "That is the number of coins. What is each one worth?"],
      [total - last, `One coin is missing: did you count every ${money(last)}?`],
      [total + coins[0]!, `You counted a ${money(coins[0]!)} coin twice.`],
      [total + last, `You counted a ${money(last)} coin twice.`],
    ],
    0,
    random,
    {
      writing: MONEY,
      hint: `Start with ${money(coins[0]!)} and count on.`,
      ...taught({
        ...BIGGEST_COIN_FIRST,
        steps: [
          { say: `Start with the biggest coin: ${money(running)}.` },
          ...coins.slice(1).map((coin) => {
            const before = running;
            running += coin;
            return {
              say: `Add ${money(coin)}.`,
              expr: `${money(before)} + ${money(coin)}`,
              valueText: money(running),
            };
          }),
        ],
        visual: {
          kind: "part-whole",
          params: { whole: total, parts: coins, unit: "p" },
        },
      }),
    },
  );
}

const COUNT_UP_FOR_CHANGE: Rule = {
  ruleId: "count-up-for-change",
  rule: "Change is what you pay minus the price. Count up from the price to what you paid.",
  concept: "The price and the change together make the money that was handed over.",
};

const GOODS = [
  ["a rubber", "a pencil"],
  ["an apple", "a banana"],
  ["a comic", "a bouncy ball"],
  ["a sandwich", "a carton of juice"],
  ["a birthday card", "a balloon"],
  ["a notebook", "a felt-tip pen"],
] as const;

function givingChange(level: Level, random: Random): MadeQuestion {
  const [one, other] = pick(GOODS, random);
  const paid = byLevel(level, pick([50, 100], random), 500, 1000);
  const price =
    level === 0
      ? 5 * randInt(2, paid / 5 - 2, random)
      : 5 * randInt(25, level === 1 ? 90 : 110, random);
  const second = level === 2 ? 5 * randInt(15, 60, random) : 0;
  const spent = price + second;
  const change = paid - spent;
  const name = child(random);
  const nextPound = Math.ceil(spent / 100) * 100;
  const bought =
    level === 2
      ? `${one} for ${money(price)} and ${other} for ${money(second)}`
      : `${one} for ${money(price)}`;
  const countUp =
    level === 0 || nextPound === spent || nextPound === paid
      ? [
          {
            say: `Count up from ${money(spent)} to ${money(paid)}.`,
            expr: `${money(paid)} − ${money(spent)}`,
            valueText: money(change),
          },
        ]
      : [
          { say: `From ${money(spent)} to ${money(nextPound)} is ${money(nextPound - spent)}.` },
          { say: `From ${money(nextPound)} to ${money(paid)} is ${money(paid - nextPound)}.` },
          {
            say: "Add the two jumps.",
            expr: `${money(nextPound - spent)} + ${money(paid - nextPound)}`,
            valueText: money(change),
          },
        ];
  return askNumber(
    `${name} buys ${bought} and pays with ${paid === 50 ? "a 50p coin" : paid === 100 ? "a £1 coin" : `a £${paid / 100} note`}. How much change does ${name} get?`,
    change,
    [
      ...(level === 2
        ? ([
            [
              paid - price,
              `You forgot to take off the price of ${other.replace(/^an? /, "the ")}.`,
            ],
          ] as const)
        : []),
      [spent, "That is what was spent. How much of the money is left?"],
      [change + (level === 0 ? 10 : 100), `Add it to ${money(spent)}: that is more than was paid.`],
      [change - 5, `Add it to ${money(spent)}: that is 5p less than was paid.`],
      [change - 10, `Add it to ${money(spent)}: that is 10p less than was paid.`],
    ],
    level === 2 ? 1 : 0,
    random,
    {
      writing: MONEY,
      hint: "Count up from the price to the money that was paid.",
      ...taught({
        ...COUNT_UP_FOR_CHANGE,
        steps: [
          ...(level === 2
            ? [
                {
                  say: "Add the two prices.",
                  expr: `${money(price)} + ${money(second)}`,
                  valueText: money(spent),
                },
              ]
            : []),
          ...countUp,
        ],
        visual: {
          kind: "bar-model",
          params: { op: "sub", x: paid, y: spent, sym: "p" },
          caption: "The price and the change make up what was paid.",
        },
        exam: {
          archetype: "Spending money and working out the change",
          trap: "Stopping at the total of the prices.",
          check: "The price and your change must add up to the money paid.",
          marks: level === 2 ? 2 : 1,
          earns: level === 2 ? ["Adding the prices", "The right change"] : ["The right change"],
        },
      }),
    },
  );
}

export const coinsAndChange: Topic = {
  id: "coins-and-change",
  title: "Coins and change",
  year: 3,
  emoji: "💷",
  intro: "Count the coins in your purse and make sure that the change you get is right.",
  skills: [
    { id: "coin-totals", label: "Counting coins", year: 2, emoji: "🪙", make: coinTotals },
    {
      id: "giving-change",
      label: "Giving change",
      year: 3,
      emoji: "🧾",
      needs: ["coin-totals"],
      make: givingChange,
    },
  ],
};
