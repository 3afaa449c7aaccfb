import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, fillTable, gap, type Rule, sized } from "../numberTools/makers.ts";
import { child, grouped, tidy } from "../numberTools/words.ts";

export const FIND_ONE_FIRST: Rule = {
  ruleId: "find-one-first",
  rule: "Find out how much it is for one. Then multiply by as many as you need.",
  concept: "When everything grows together, one and its share always belong together.",
};

const SCALE: Rule = {
  ruleId: "read-a-scale",
  rule: "A scale of 1:n means that 1 cm on the map is n cm in the world. Multiply to get out, divide to get in.",
  concept: "The map is the same shape, only n times smaller in every direction.",
};

/** What a recipe needs for one person. */
const RECIPES = [
  { dish: "pancakes", what: "g of flour", full: "grams of flour", heading: "Flour (g)", one: 50 },
  {
    dish: "soup",
    what: "ml of stock",
    full: "millilitres of stock",
    heading: "Stock (ml)",
    one: 150,
  },
  { dish: "fruit salad", what: "grapes", full: "grapes", heading: "Grapes", one: 8 },
  { dish: "pasta", what: "g of cheese", full: "grams of cheese", heading: "Cheese (g)", one: 30 },
  {
    dish: "milkshakes",
    what: "ml of milk",
    full: "millilitres of milk",
    heading: "Milk (ml)",
    one: 120,
  },
];

const PACKS = [
  ["yoghurts", 40],
  ["pens", 30],
  ["cans of juice", 55],
  ["bread rolls", 25],
  ["batteries", 60],
] as const;

const SAME_VALUE = "They are the same value";

export const proportionEveryDay: Topic = {
  id: "proportion-every-day",
  title: "Proportion every day",
  year: 6,
  emoji: "🥞",
  intro: "Pancakes for two or for ten? Which pack is the better buy? Proportion gives the answer.",
  skills: [
    {
      id: "scale-a-recipe",
      label: "Scale a recipe",
      year: 6,
      emoji: "🥞",
      standardCode: "Year 6 ratio · 6R1",
      needs: ["short-multiplication", "short-division"],
      make(level, random) {
        const { dish, what, full, heading, one } = pick(RECIPES, random);
        const people = sized(level, random, [2, 4], [4, 6], [4, 6]);
        const times = sized(level, random, [2, 3], [2, 3], [2, 2]);
        // The hard level asks for a number of people that is no multiple of the first.
        const more = level === 2 ? people + randInt(1, 3, random) : people * times;
        const [amount, answer] = [people * one, more * one];
        const help = {
          hint: "How much is it for one person?",
          ...taught({
            ...FIND_ONE_FIRST,
            steps: [
              { say: "Find the amount for one.", expr: `${amount} ÷ ${people}`, value: one },
              { say: `Multiply by ${more}.`, expr: `${more} × ${one}`, value: grouped(answer) },
            ],
            visual: { kind: "bar-model", params: { op: "compare", x: amount, y: answer } },
          }),
        };
        if (random() < 0.3) {
          return fillTable(
            `A recipe for ${dish}: fill in how much it takes.`,
            ["People", heading],
            [
              [people, amount],
              [1, gap(one)],
              [more, gap(answer)],
            ],
            help,
          );
        }
        return askNumber(
          `A recipe for ${dish} for ${people} people takes ${amount} ${what}. How many ${full} does it take for ${more} people?`,
          answer,
          [
            [
              amount + (more - people),
              "Do not add the extra people. Each of them needs a whole portion.",
            ],
            [
              amount * more,
              `${amount} is already enough for ${people}. Find the amount for one first.`,
            ],
            [one, "That is for one person."],
            [answer + one, "That is one portion too many."],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "best-buys",
      label: "Best buys: compare prices",
      year: 7,
      emoji: "🛒",
      standardCode: "GCSE ratio · R5",
      needs: ["scale-a-recipe", "money-and-change"],
      make(level, random, { money } = HOMES.uk) {
        const [things, base] = pick(PACKS, random);
        const each = base + randInt(0, 5, random);
        const sizes = byLevel(level, [2, 4], [4, 6], [6, 10]);
        // One pack is dearer by a few pence a piece, so the total alone does not tell.
        const isSame = random() < 0.15;
        const extra = isSame ? 0 : byLevel(level, 5, 4, 2);
        const cheapIsBig = random() < 0.6;
        const prices = [each + (cheapIsBig ? extra : 0), each + (cheapIsBig ? 0 : extra)];
        const packs = sizes.map((size, i) => ({
          label: `${size} for ${money.show(size * prices[i]!)}`,
          size,
          one: prices[i]!,
        }));
        const [best, other] = (cheapIsBig ? packs.toReversed() : packs) as [
          (typeof packs)[number],
          (typeof packs)[number],
        ];
        return choice(
          `A shop sells ${things} in two packs: ${packs[0]!.label} or ${packs[1]!.label}. Which is the better value?`,
          isSame ? SAME_VALUE : best.label,
          [
            [
              other.label,
              `There one costs ${money.show(other.one)}. In the other pack it is ${money.show(best.one)}.`,
            ],
            isSame
              ? [best.label, `One costs ${money.show(best.one)} in both packs.`]
              : [SAME_VALUE, "Find out what one costs in each pack."],
          ],
          random,
          {
            hint: "What does one cost in each pack?",
            ...taught({
              ...FIND_ONE_FIRST,
              steps: [
                ...packs.map(({ size, one }, i) => ({
                  say:
                    i === 0
                      ? "Find the price of one in the first pack."
                      : "Do the same for the second.",
                  expr: `${money.show(size * one)} ÷ ${size}`,
                  value: money.show(one),
                })),
                isSame
                  ? { say: "One costs the same in both packs." }
                  : { say: `Choose the lower price for one: ${best.label}.`, value: best.label },
              ],
              visual: {
                kind: "bar-model",
                params: { op: "compare", x: packs[0]!.one, y: packs[1]!.one, sym: money.mark },
              },
              exam: {
                archetype: "Find the better value.",
                trap: "Choosing the lower price without looking at the size.",
                check: "Did you compare the same amount of both?",
                marks: 3,
                commandWord: "Which",
                earns: ["the price of one in each pack", "a right comparison", "a clear decision"],
              },
            }),
          },
        );
      },
    },
    {
      id: "maps-and-scales",
      label: "Maps and scales",
      year: 7,
      emoji: "🗺️",
      standardCode: "GCSE ratio · R2",
      needs: ["simplify-ratios", "multiply-divide-by-10-100-1000"],
      make(level, random) {
        const onMap = sized(level, random, [2, 9], [3, 12], [3, 15]);
        if (level === 0) {
          const km = randInt(2, 5, random);
          return askNumber(
            `On a map, 1 cm stands for ${km} km. Two towns are ${onMap} cm apart on the map. How many kilometres is that?`,
            onMap * km,
            [
              [onMap + km, "Every centimetre stands for the same distance, so multiply."],
              [onMap, "That is the distance on the map, in centimetres."],
              [(onMap + 1) * km, `That is ${km} km too far.`],
            ],
            level,
            random,
            {
              hint: "How far is 1 cm on the map? And 2 cm?",
              ...taught({
                ...SCALE,
                steps: [
                  {
                    say: `Take ${km} km for every centimetre.`,
                    expr: `${onMap} × ${km}`,
                    value: onMap * km,
                  },
                ],
                visual: { kind: "array-grid", params: { rows: onMap, cols: km } },
              }),
            },
          );
        }
        const scale = pick(byLevel(level, [100], [50, 200, 500], [20_000, 25_000, 50_000]), random);
        const inWorld = (onMap * scale) / (level === 1 ? 100 : 100_000);
        const [unit, short, size] =
          level === 1 ? ["metres", "m", 100] : ["kilometres", "km", 100_000];
        const isOut = random() < 0.6;
        const what = level === 1 ? "plan" : "map";
        return askNumber(
          isOut
            ? `A ${what} has a scale of 1:${grouped(scale)}. ${level === 1 ? "A wall" : "A path"} is ${onMap} cm long on it. How many ${unit} long is it really?`
            : `A ${what} has a scale of 1:${grouped(scale)}. ${child(random)} knows that ${level === 1 ? "a wall" : "a path"} is ${inWorld} ${short} long. How many centimetres is it on the ${what}?`,
          isOut ? inWorld : onMap,
          isOut
            ? [
                [onMap * scale, `Those are centimetres. Turn them into ${unit}.`],
                [
                  tidy(inWorld * 10),
                  `${grouped(Number(size))} cm are 1 ${short}. Check the zeros.`,
                ],
                [
                  tidy(inWorld / 10),
                  `${grouped(Number(size))} cm are 1 ${short}. Check the zeros.`,
                ],
              ]
            : [
                [
                  tidy(onMap * 10),
                  `Turn ${inWorld} ${short} into centimetres first. Check the zeros.`,
                ],
                [
                  tidy(onMap / 10),
                  `Turn ${inWorld} ${short} into centimetres first. Check the zeros.`,
                ],
                [inWorld, `That is the real length in ${unit}.`],
              ],
          level,
          random,
          {
            hint: `How long is 1 cm of the ${what} really, in ${unit}?`,
            ...taught({
              ...SCALE,
              steps: isOut
                ? [
                    {
                      say: "Multiply by the scale.",
                      expr: `${onMap} × ${grouped(scale)}`,
                      value: `${grouped(onMap * scale)} cm`,
                    },
                    {
                      say: `Turn centimetres into ${unit}.`,
                      expr: `${grouped(onMap * scale)} ÷ ${grouped(Number(size))}`,
                      value: `${inWorld} ${short}`,
                    },
                  ]
                : [
                    {
                      say: `Turn ${unit} into centimetres.`,
                      expr: `${inWorld} × ${grouped(Number(size))}`,
                      value: `${grouped(onMap * scale)} cm`,
                    },
                    {
                      say: "Divide by the scale.",
                      expr: `${grouped(onMap * scale)} ÷ ${grouped(scale)}`,
                      value: `${onMap} cm`,
                    },
                  ],
            }),
          },
        );
      },
    },
  ],
};
