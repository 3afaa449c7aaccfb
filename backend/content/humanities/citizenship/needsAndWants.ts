import { randInt } from "../../../../src/core/random.ts";
import { numberChoice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Lesson, type Reasoned, sortInto } from "../facts.ts";

const NEEDS_AND_WANTS = {
  need: [
    ["clean water", "Nobody can live without it."],
    ["food every day", "Your body needs it."],
    ["a warm, dry home", "It protects you."],
    ["medicine when you are ill", "It helps you to get well."],
    ["a coat in winter", "It keeps you warm."],
  ],
  want: [
    ["a new computer game", "It is fun, but you can live without it."],
    ["a bag of sweets", "It tastes nice, but your body does not need it."],
    ["a second bike", "One bike is enough to ride."],
    ["a toy robot", "It is fun, but you can live without it."],
    ["a ticket for the cinema", "It is a treat."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const NEEDS_LESSON: Lesson = {
  hint: "Could you stay healthy and safe without it?",
  method: "Ask of each thing: could I stay healthy and safe without it?",
  rule: "Needs come first. Wants come from what is left.",
  ruleId: "needs-come-first",
  concept:
    "Money runs out, so people choose. Wanting things is fine; it helps to know that they can wait.",
  visual: {
    kind: "pictogram",
    params: {
      categories: ["needs", "wants", "saved"],
      counts: [6, 3, 1],
      symbol: "🪙",
      title: "Where 10 coins may go",
      pick: 0,
    },
  },
};

export function needsAndWants(level: Level, random: Random, { money } = HOMES.uk): MadeQuestion {
  if (level < 2) {
    return sortInto(
      "Is it a need or a want?",
      NEEDS_AND_WANTS,
      level === 0 ? 3 : 5,
      NEEDS_LESSON,
      random,
    );
  }
  const amount = (least: number, most: number) => money.dear * randInt(least, most, random);
  const [one, two, left] = [amount(2, 6), amount(2, 6), amount(2, 8)] as const;
  const all = one + two + left;
  const { hint: _, method, ...teach } = NEEDS_LESSON;
  return numberChoice(
    `You have ${money.price(all)}. You need lunch for ${money.price(one)} and a bus ticket for ${money.price(two)}. How much is left for things you want?`,
    left,
    [
      [one + two, "That is what you spend on needs. What is left?"],
      [all - one, "You forgot the bus ticket."],
      [all - two, "You forgot the lunch."],
    ],
    random,
    {
      show: money.price,
      step: money.dear,
      hint: "Pay for the needs first.",
      ...taught({
        ...teach,
        steps: [
          { say: method },
          {
            say: "Add the needs.",
            expr: `${money.sign}${one} + ${money.sign}${two}`,
            value: money.price(one + two),
          },
          {
            say: "Take them away.",
            expr: `${money.sign}${all} − ${money.sign}${one + two}`,
            value: money.price(left),
          },
        ],
      }),
    },
  );
}
