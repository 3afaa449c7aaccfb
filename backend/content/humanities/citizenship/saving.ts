import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, numberChoice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";

export function saving(level: Level, random: Random, { money } = HOMES.uk): MadeQuestion {
  const lesson = {
    rule: "Weeks to save = price ÷ what you put aside each week.",
    ruleId: "price-by-weekly-saving",
    concept: "A large wish becomes a row of small steps. That is what a savings plan is.",
  };
  if (level === 2) {
    // Two packs of the same thing; the dearer pack is the better value or not, as it falls.
    const [small, large] = [randInt(2, 4, random), randInt(5, 8, random)];
    const [first, other] = shuffled([20, 25, 30, 35, 40], random) as [number, number];
    const each = [first, random() < 0.3 ? first : other] as const;
    const prices = [small * each[0], large * each[1]] as const;
    const thing = pick(["pens", "apples", "stickers", "pencils"], random);
    const pack = (n: number, price: number) => `${n} ${thing} for ${money.show(price)}`;
    const packs = [pack(small, prices[0]), pack(large, prices[1])] as const;
    const options = [...packs, "both cost the same for each one"];
    const best = each[0] === each[1] ? 2 : each[0] < each[1] ? 0 : 1;
    const says = `One costs ${money.show(each[0])} in the first pack and ${money.show(each[1])} in the second.`;
    return choice(
      `Which is better value: ${packs[0]}, or ${packs[1]}?`,
      options[best]!,
      options.map((option) => [option, says]),
      random,
      {
        hint: `What does one of the ${thing} cost in each pack?`,
        ...taught({
          steps: [
            {
              say: "Find the price of one in the first pack.",
              expr: `${money.show(prices[0])} ÷ ${small}`,
              value: money.show(each[0]),
            },
            {
              say: "Do the same for the second pack.",
              expr: `${money.show(prices[1])} ÷ ${large}`,
              value: money.show(each[1]),
            },
          ],
          rule: "Compare the price of one, not the price of the pack.",
          ruleId: "compare-the-price-of-one",
          concept:
            "Big packs often look like a bargain. Only the price of one tells whether they are.",
          visual: {
            kind: "graph",
            params: {
              kind: "bar",
              xs: [1, 2],
              ys: [...each],
              categories: packs,
              yLabel: `price of one (${money.mark})`,
            },
          },
        }),
      },
    );
  }
  const weekly = money.dear * randInt(2, 6, random);
  const weeks = randInt(4, 9, random);
  const have = level === 1 ? weekly * randInt(1, 3, random) : 0;
  const price = weekly * weeks + have;
  const thing = pick(
    price < 25 * money.dear
      ? ["a football", "a board game", "a torch"]
      : ["a skateboard", "a tent", "a scooter"],
    random,
  );
  return numberChoice(
    `${thing.charAt(0).toUpperCase()}${thing.slice(1)} costs ${money.price(price)}. ${have ? `You have ${money.price(have)} already and` : "You"} save ${money.price(weekly)} every week. After how many weeks can you buy it?`,
    weeks,
    [
      [
        have ? price / weekly : weeks + 1,
        have ? "You forgot the money you have already." : "Nearly. Count up in steps.",
      ],
      [price - weekly, "You took one week's money away. How often does it fit into the price?"],
      [weeks - 1, "That is one week too early."],
    ],
    random,
    {
      show: (value) => `${value} weeks`,
      hint: have ? "How much is still missing?" : `Count up in steps of ${money.price(weekly)}.`,
      ...taught({
        steps: [
          ...(have
            ? [
                {
                  say: "See how much is missing.",
                  expr: `${money.price(price)} − ${money.price(have)}`,
                  value: money.price(price - have),
                },
              ]
            : []),
          {
            say: "Divide by the weekly saving.",
            expr: `${money.price(price - have)} ÷ ${money.price(weekly)}`,
            value: weeks,
            valueText: `${weeks} weeks`,
          },
        ],
        ...lesson,
        visual: {
          kind: "number-line",
          params: { min: 0, max: price, step: weekly, mark: price },
          caption: "Every step is one week.",
        },
      }),
    },
  );
}
