import { pick, randInt } from "../../../../src/core/random.ts";
import { numberChoice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";

export function incomeTax(level: Level, random: Random, { money } = HOMES.uk): MadeQuestion {
  const free = 12_000 * money.dear;
  const higherFrom = 50_000 * money.dear;
  const income =
    1000 *
    money.dear *
    (level === 1
      ? randInt(55, 90, random)
      : level === 0
        ? randInt(15, 45, random)
        : pick([15, 16, 20, 24, 25, 30, 32, 40, 48, 50], random));
  const basic = (Math.min(income, higherFrom) - free) * 0.2;
  const higher = Math.max(0, income - higherFrom) * 0.4;
  const tax = basic + higher;
  const rules =
    level === 1
      ? `In a country the first ${money.price(free)} of a year's income is free of tax. Income above that is taxed at 20%, and the part above ${money.price(higherFrom)} at 40%.`
      : `In a country the first ${money.price(free)} of a year's income is free of tax. The rest is taxed at 20%.`;
  const steps = [
    {
      say: `Find the part that is taxed at 20%.`,
      expr: `${money.price(Math.min(income, higherFrom))} − ${money.price(free)}`,
      value: money.price(Math.min(income, higherFrom) - free),
    },
    {
      say: "Take 20% of it.",
      expr: `${money.price(Math.min(income, higherFrom) - free)} × 0.2`,
      value: money.price(basic),
    },
    ...(higher > 0
      ? [
          {
            say: "Take 40% of the part above the higher limit.",
            expr: `${money.price(income - higherFrom)} × 0.4`,
            value: money.price(higher),
          },
          {
            say: "Add both.",
            expr: `${money.price(basic)} + ${money.price(higher)}`,
            value: money.price(tax),
          },
        ]
      : []),
  ];
  const lesson = {
    rule: "Each rate applies only to the part of the income that lies in its band.",
    ruleId: "tax-band-by-band",
    concept:
      "With bands, people who earn more pay a larger share, but nobody ends up with less money because of a pay rise.",
    visual: {
      kind: "bar-model",
      params: { op: "sub", x: income, y: tax, sym: money.sign },
    },
    exam: {
      archetype: "Income tax with bands",
      trap: "Taxing the whole income at the highest rate.",
      check: "Is the tax less than the highest rate on everything?",
      marks: 3,
      commandWord: "Calculate",
      earns: ["the taxed part", "the tax of each band", "the total"],
    },
  };
  if (level === 2) {
    const share = (100 * tax) / income;
    return numberChoice(
      `${rules} Somebody earns ${money.price(income)}. What percentage of the whole income goes in tax?`,
      share,
      [
        [
          20,
          "That is the rate on the taxed part. The first part is free, so the share is smaller.",
        ],
        [(100 * free) / income, "That is the share of the income that is free of tax."],
        [100 - share, "That is the share the person keeps."],
      ],
      random,
      {
        show: (value) => `${Math.round(value * 10) / 10}%`,
        hint: "Work out the tax first. Then compare it with the whole income.",
        ...taught({
          steps: [
            ...steps,
            {
              say: "Compare the tax with the whole income.",
              expr: `${money.price(tax)} ÷ ${money.price(income)} × 100`,
              value: `${Math.round(share * 10) / 10}%`,
            },
          ],
          ...lesson,
        }),
      },
    );
  }
  return numberChoice(
    `${rules} How much tax does somebody with an income of ${money.price(income)} pay?`,
    tax,
    [
      [
        level === 1 ? (income - free) * 0.4 : income * 0.2,
        level === 1
          ? "Only the part above the higher limit is taxed at 40%."
          : `The first ${money.price(free)} is free.`,
      ],
      [
        level === 1 ? (income - free) * 0.2 : income - free,
        level === 1
          ? "The part above the higher limit is taxed at 40%."
          : "That is the part that is taxed. Take 20% of it.",
      ],
      [income - tax, "That is what the person keeps."],
    ],
    random,
    {
      show: money.price,
      step: 100 * money.dear,
      hint: "Split the income into its bands first.",
      ...taught({ steps, ...lesson }),
    },
  );
}
