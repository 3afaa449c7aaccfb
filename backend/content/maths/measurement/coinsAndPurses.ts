import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES, type Money } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, byLevel, chooseAll, type Rule } from "../numberTools/makers.ts";
import { child } from "../numberTools/words.ts";

/** The coins of a level, out of all that there are. */
function coinsFor(level: Level, { coins }: Money): readonly number[] {
  return [coins.slice(0, 4), coins.slice(1, 5), coins.slice(-5)][level]!;
}

const BIGGEST_COIN_FIRST: Rule = {
  ruleId: "biggest-coin-first",
  rule: "Add the coins by what they are worth. Start with the biggest.",
  concept: "One coin can be worth several others, so counting coins does not count the money.",
};

function coinTotals(level: Level, random: Random, { money } = HOMES.uk): MadeQuestion {
  const coins = Array.from({ length: byLevel(level, 3, 4, 4) }, () =>
    pick(coinsFor(level, money), random),
  ).sort((a, b) => b - a);
  const total = coins.reduce((sum, coin) => sum + coin, 0);
  const last = coins.at(-1)!;
  const worth = (coin: number) => {
    const name = money.coinNames?.get(coin);
    return money.show(coin) + (name ? ` for a ${name}` : "");
  };
  let running = coins[0]!;
  return askNumber(
    `${child(random)} has these coins:\n${shuffled(coins, random)
      .map((coin) => `🪙\u00a0${money.coinNames?.get(coin) ?? money.show(coin)}`)
      .join(" ")}\nHow much money is that?`,
    total,
    [
      [coins.length, "That is the number of coins. What is each one worth?"],
      [total - last, `One coin is missing: did you count every ${money.show(last)}?`],
      [total + coins[0]!, `You counted a ${money.show(coins[0]!)} coin twice.`],
      [total + last, `You counted a ${money.show(last)} coin twice.`],
    ],
    0,
    random,
    {
      writing: money,
      hint: `Start with ${money.show(coins[0]!)} and count on.`,
      ...taught({
        ...BIGGEST_COIN_FIRST,
        steps: [
          { say: `Start with the biggest coin: ${worth(coins[0]!)}.` },
          ...coins.slice(1).map((coin) => {
            const before = running;
            running += coin;
            return {
              say: `Add ${worth(coin)}.`,
              expr: `${money.show(before)} + ${money.show(coin)}`,
              valueText: money.show(running),
            };
          }),
        ],
        visual: {
          kind: "part-whole",
          params: { whole: total, parts: coins, unit: money.mark },
        },
      }),
    },
  );
}

const sum = (coins: readonly number[]) => coins.reduce((total, coin) => total + coin, 0);

/** The fewest coins that make an amount, out of those that there are. */
function fewestCoins(amount: number, coins: readonly number[]): number[] {
  const chosen: number[] = [];
  for (const coin of coins.toReversed()) {
    while (sum(chosen) + coin <= amount) chosen.push(coin);
  }
  return chosen;
}

/** The same amount with so many of its coins changed into smaller ones. */
function changed(
  held: readonly number[],
  times: number,
  money: Pick<Money, "coins">,
  random: Random,
): number[] {
  if (times === 0) return [...held].sort((a, b) => b - a);
  const large = held.filter((coin) => coin > 1);
  if (large.length === 0) return [...held];
  const rest = [...held];
  const [coin] = rest.splice(rest.indexOf(pick(large, random)), 1) as [number];
  const smaller = money.coins.filter((other) => other < coin);
  return changed([...rest, ...fewestCoins(coin, smaller)], times - 1, money, random);
}

const TREATS = ["A whistle", "A bouncy ball", "A paper kite", "A badge", "A balloon"];

function waysToPay(level: Level, random: Random, { money } = HOMES.uk): MadeQuestion {
  const purse = (coins: readonly number[]) => coins.map(money.show).join(" + ");
  const amount = byLevel(
    level,
    randInt(6, 20, random),
    randInt(12, 60, random),
    5 * randInt(4, 12, random),
  );
  const fewest = fewestCoins(amount, money.coins);
  const steps = [
    { say: `Take the biggest coin that is not too much: ${money.show(fewest[0]!)}.` },
    { say: "Go on until nothing is left.", expr: `${purse(fewest)} = ${money.show(amount)}` },
  ];
  const teaching = taught({
    ...BIGGEST_COIN_FIRST,
    steps:
      level === 1
        ? [...steps, { say: `Count the coins: ${fewest.length}.` }]
        : [...steps, { say: "Other coins can make the same. Add them up to be sure." }],
    visual: { kind: "part-whole", params: { whole: amount, parts: fewest, unit: money.mark } },
  });
  if (level === 1) {
    const needed = fewest.length;
    return askNumber(
      `${pick(TREATS, random)} costs ${money.show(amount)}. What is the smallest number of coins you can pay with exactly?`,
      needed,
      [
        [needed + 1, "It can be done with one coin less. Start with the biggest coin."],
        [needed + 2, "It can be done with fewer coins. Start with the biggest coin."],
        [needed - 1, "So few coins do not make that amount exactly."],
        [amount, `That would be right with ${money.show(1)} coins only.`],
      ].filter(([value]) => (value as number) > 0) as [number, string][],
      level,
      random,
      { hint: "Which is the biggest coin that is not too much?", ...teaching },
    );
  }
  const wrongBy = shuffled([-5, -2, -1, 1, 2, 5, 10], random).filter((by) => amount + by > 2);
  const wrong = wrongBy
    .slice(0, 3)
    .map((by) => changed(fewestCoins(amount + by, money.coins), 1, money, random));
  if (level === 0) {
    const coins = changed(fewest, 1, money, random);
    return choice(
      `${child(random)} wants to pay ${money.show(amount)} exactly. Which coins fit?`,
      purse(coins),
      wrong.map((other) => [purse(other), `These make ${money.show(sum(other))}.`]),
      random,
      { hint: "Add each set of coins. Start with the biggest one.", ...teaching },
    );
  }
  const right = [
    ...new Set([0, 1, 2].map((times) => purse(changed(fewest, times, money, random)))),
  ];
  return chooseAll(
    `Which purses hold exactly ${money.show(amount)}?`,
    right,
    wrong.map(purse),
    random,
    {
      hint: "Different coins can make the same amount. Add up each purse.",
      ...teaching,
    },
  );
}

export const coinsAndPurses: Topic = {
  id: "coins-and-purses",
  title: "Coins and purses",
  year: 2,
  emoji: "💷",
  intro: "A purse full of coins: how much is it, and which of them do you need to pay?",
  skills: [
    { id: "coin-totals", label: "Counting coins", year: 2, emoji: "🪙", make: coinTotals },
    {
      id: "ways-to-pay",
      label: "Ways to pay",
      year: 2,
      emoji: "👛",
      needs: ["coin-totals"],
      make: waysToPay,
    },
  ],
};
