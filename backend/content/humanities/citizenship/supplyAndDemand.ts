import { pick, shuffled } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Reasoned, sortInto } from "../facts.ts";

type Shift = "demand rises" | "demand falls" | "supply rises" | "supply falls";

const MARKETS: readonly (readonly [event: string, shift: Shift])[] = [
  ["Frost destroys half of the strawberries.", "supply falls"],
  ["A famous singer wears a certain hat, and everybody wants one.", "demand rises"],
  ["With a new machine, the factories can build twice as many bicycles.", "supply rises"],
  ["Doctors warn people not to eat a certain cheese.", "demand falls"],
  ["A heatwave begins, and everybody wants a fan.", "demand rises"],
  ["A ship with half of the country's coffee sinks.", "supply falls"],
  ["The summer brings a record harvest of apples.", "supply rises"],
  ["A better phone comes out, and nobody wants the old one.", "demand falls"],
  ["Three new bakeries open in one street.", "supply rises"],
  ["The largest brick factory closes for a year.", "supply falls"],
  ["A town grows, and many more people look for flats.", "demand rises"],
  ["Warm weather comes early, and few people still want coats.", "demand falls"],
];

function effectOf(shift: Shift): string {
  const up = shift === "demand rises" || shift === "supply falls";
  return `It ${up ? "rises" : "falls"}, because ${shift}.`;
}

export function supplyAndDemand(level: Level, random: Random): MadeQuestion {
  const [event, shift] = pick(MARKETS, random);
  const up = shift === "demand rises" || shift === "supply falls";
  const question = `${event} What will probably happen to the price?`;
  const teaching = {
    hint: "Ask first: has the number of buyers changed, or the amount for sale?",
    ...taught({
      steps: [
        { say: `See what has changed: ${shift}.` },
        {
          say: "See what that does to the price.",
          expr: shift,
          value: up ? "price rises" : "price falls",
        },
      ],
      rule: "More buyers or fewer goods push a price up. Fewer buyers or more goods push it down.",
      ruleId: "buyers-and-goods-move-prices",
      concept:
        "A price is a kind of balance. When many people want few things, sellers can ask for more.",
      visual: {
        kind: "graph",
        params: {
          kind: "line",
          xs: [1, 2, 3, 4, 5],
          ys: [10, 8, 6, 4, 2],
          xLabel: "amount for sale",
          yLabel: "price",
          title: "The more there is, the lower the price",
        },
      },
    }),
  };
  if (level === 0) {
    const [answer, other] = up ? ["It rises", "It falls"] : ["It falls", "It rises"];
    return {
      type: "binary",
      question,
      answer,
      options: ["It rises", "It falls"],
      feedback: { [other]: effectOf(shift) },
      ...teaching,
    };
  }
  if (level === 1) {
    const shifts: Shift[] = ["demand rises", "demand falls", "supply rises", "supply falls"];
    return choice(
      question,
      effectOf(shift),
      shifts
        .filter((other) => other !== shift)
        .map(
          (other): Mistake => [
            effectOf(other),
            `Look at what changed: ${shift.startsWith("demand") ? "how many people want it" : "how much there is to buy"}.`,
          ],
        ),
      random,
      teaching,
    );
  }
  const rising = shuffled(MARKETS, random).filter(([, s]) => effectOf(s).startsWith("It rises"));
  const falling = shuffled(MARKETS, random).filter(([, s]) => effectOf(s).startsWith("It falls"));
  const asCase = ([text, s]: (typeof MARKETS)[number]): Reasoned => [
    text.replace(/\.$/, ""),
    effectOf(s),
  ];
  const { hint, teach } = teaching;
  const { steps: _, visual, rule = "", ruleId = "", concept = "" } = teach ?? {};
  return sortInto(
    "What happens to the price in each case?",
    {
      "price rises": rising.map(asCase),
      "price falls": falling.map(asCase),
    },
    4,
    {
      hint,
      method: "Ask in each case: are there more or fewer buyers, more or fewer goods?",
      rule,
      ruleId,
      concept,
      visual: visual ?? { kind: "graph" },
    },
    random,
  );
}
