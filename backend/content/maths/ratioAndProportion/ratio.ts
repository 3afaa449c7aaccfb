import { pick } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import { askNumber, askText, type Rule, sized } from "../numberTools/makers.ts";
import {
  commonFactor,
  count,
  fraction,
  type Thing,
  tidy,
  twoChildren,
} from "../numberTools/words.ts";

const SIMPLIFY_RATIO: Rule = {
  ruleId: "simplify-a-ratio",
  rule: "Divide every part of the ratio by the same number, as far as it goes. Use the same unit first.",
  concept: "6 red and 4 blue are the same mix as 3 red and 2 blue, just twice as much of it.",
};

const COUNT_THE_PARTS: Rule = {
  ruleId: "count-the-parts",
  rule: "Add the numbers of the ratio to count the parts. Find one part, then take as many as you need.",
  concept: "A ratio of 2:3 means five equal parts: two for one side and three for the other.",
};

/** Two numbers without a common factor, the smaller one first. */
const RATIOS = [
  [
    [1, 2],
    [1, 3],
    [1, 4],
    [2, 3],
  ],
  [
    [2, 3],
    [3, 4],
    [2, 5],
    [3, 5],
    [1, 5],
  ],
  [
    [3, 4],
    [3, 5],
    [4, 5],
    [3, 7],
    [5, 7],
    [2, 7],
  ],
] as const;

const PAIRS: readonly (readonly [Thing, Thing])[] = [
  [
    ["red bead", "red beads"],
    ["blue bead", "blue beads"],
  ],
  [
    ["cat", "cats"],
    ["dog", "dogs"],
  ],
  [
    ["adult", "adults"],
    ["child", "children"],
  ],
  [
    ["lemon", "lemons"],
    ["orange", "oranges"],
  ],
];

export const ratio: Topic = {
  id: "ratio",
  title: "Ratio",
  year: 7,
  emoji: "🎨",
  intro:
    "Two parts yellow and one part blue make a bright green. Ratios keep a mix right, however much you need.",
  skills: [
    {
      id: "simplify-ratios",
      label: "Write and simplify ratios",
      year: 7,
      emoji: "🎨",
      standardCode: "GCSE ratio · R4",
      needs: ["equivalent-fractions", "factors-and-multiples"],
      make(level, random, { region } = HOMES.uk) {
        const [a, b] = pick<readonly [number, number]>(RATIOS[level], random);
        const times = sized(level, random, [2, 5], [3, 9], [2, 9]);
        const large = (b / 10).toFixed(2);
        const amounts =
          region === "in" ? `${10 * a} paise to ₹${large}` : `${10 * a}p to £${large}`;
        const [first, second] = [a * times, b * times];
        const [things, others] = pick(PAIRS, random);
        // The hard level mixes units: the ratio needs the same one on both sides.
        const [question, left, right] =
          level === 2
            ? pick<readonly [string, number, number]>(
                [
                  [
                    `Write the ratio ${10 * a} cm to ${b / 10} m in its simplest form.`,
                    10 * a,
                    10 * b,
                  ],
                  [
                    `Write the ratio ${100 * a} g to ${b / 10} kg in its simplest form.`,
                    100 * a,
                    100 * b,
                  ],
                  [`Write the ratio ${amounts} in its simplest form.`, 10 * a, 10 * b],
                ],
                random,
              )
            : [
                `There are ${count(first, things)} and ${count(second, others)}. What is the ratio of ${things[1]} to ${others[1]} in its simplest form?`,
                first,
                second,
              ];
        const shared = commonFactor(left, right);
        return askText(
          question,
          `${a}:${b}`,
          [
            [`${b}:${a}`, "The order counts: write what is named first on the left."],
            level === 2
              ? [
                  `${left}:${b / 10}`,
                  "Those are two different units. Turn both into the smaller one.",
                ]
              : [`${left}:${right}`, "That is right, but it gets simpler."],
            [`${a}:${a + b}`, "That compares the first with all of them."],
            [`${a + 1}:${b + 1}`, "Divide both numbers by the same number."],
          ],
          level,
          random,
          {
            form: "Write it like 9:10.",
            hint:
              level === 2
                ? "Write both in the smaller unit first."
                : `Which number divides both ${left} and ${right}?`,
            ...taught({
              ...SIMPLIFY_RATIO,
              steps: [
                { say: "Write the numbers in order, in the same unit.", value: `${left}:${right}` },
                {
                  say: `Divide both by ${shared}.`,
                  expr: `${left}:${right}`,
                  value: `${a}:${b}`,
                },
              ],
              visual: { kind: "bar-model", params: { op: "add", x: a, y: b } },
            }),
          },
        );
      },
    },
    {
      id: "share-in-a-ratio",
      label: "Share in a ratio",
      year: 7,
      emoji: "🍰",
      standardCode: "GCSE ratio · R5",
      needs: ["simplify-ratios"],
      make(level, random, { money } = HOMES.uk) {
        const [a, b] = pick<readonly [number, number]>(RATIOS[level], random);
        const one = money.dear * sized(level, random, [2, 9], [4, 15], [6, 25]);
        const [ann, bob] = twoChildren(random);
        const total = (a + b) * one;
        const parts = (name: string, n: number) =>
          Array.from({ length: n }, () => ({ v: 1, label: name[0] }));
        const figure = {
          type: "bar-model",
          whole: `${money.price(total)}`,
          parts: [...parts(ann, a), ...parts(bob, b)],
        };
        const exam = {
          archetype: "Share an amount in a ratio.",
          trap: "Dividing by one number of the ratio instead of by all the parts.",
          check: "Add the shares. Do they make the whole amount?",
          marks: 3,
          commandWord: "Work out",
          earns: ["the number of parts", "the value of one part", "the right share"],
        };
        if (level === 2 && random() < 0.6) {
          const more = (b - a) * one;
          return askNumber(
            `${ann} and ${bob} share some money in the ratio ${a}:${b}. ${bob} gets ${money.price(more)} more than ${ann}. How many ${money.many} do they share?`,
            total,
            [
              [b * one, `That is only what ${bob} gets.`],
              [
                more * (a + b),
                `${money.price(more)} is ${b - a === 1 ? "one part" : `${b - a} parts`}, so find one part first.`,
              ],
              [more, "That is the difference. How many parts is it?"],
              [a * one, `That is only what ${ann} gets.`],
            ],
            level,
            random,
            {
              hint: `How many more parts than ${ann} does ${bob} get?`,
              ...taught({
                ...COUNT_THE_PARTS,
                steps: [
                  { say: "Find the difference in parts.", expr: `${b} − ${a}`, value: b - a },
                  { say: "Find one part.", expr: `${more} ÷ ${b - a}`, value: one },
                  { say: "Take all the parts.", expr: `${a + b} × ${one}`, value: total },
                ],
                visual: {
                  kind: "bar-model",
                  params: { op: "compare", x: a * one, y: b * one, sym: money.sign },
                },
                exam,
              }),
            },
          );
        }
        const isFirst = random() < 0.5;
        const [who, mine, yours] = isFirst ? [ann, a, b] : [bob, b, a];
        return askNumber(
          `${ann} and ${bob} share ${money.price(total)} in the ratio ${a}:${b}. How many ${money.many} does ${who} get?`,
          mine * one,
          [
            [
              yours * one,
              "That is the other share. The names and the numbers stand in the same order.",
            ],
            [one, "That is one part. How many parts does the share have?"],
            [total, "That is all the money."],
            [total / 2, "That is half each. The ratio says that the shares differ."],
            [
              tidy(total / Math.max(a, b), 2),
              `Divide by all ${a + b} parts, not by one number of the ratio.`,
            ],
          ],
          level,
          random,
          {
            ...(level < 2 ? { figure } : {}),
            hint: "How many parts are there in all? How much is one of them?",
            ...taught({
              ...COUNT_THE_PARTS,
              steps: [
                { say: "Count the parts.", expr: `${a} + ${b}`, value: a + b },
                { say: "Find one part.", expr: `${total} ÷ ${a + b}`, value: one },
                {
                  say: `Take ${mine === 1 ? "one part" : `${mine} parts`}.`,
                  expr: `${mine} × ${one}`,
                  value: mine * one,
                },
              ],
              visual: {
                kind: "bar-model",
                params: { op: "add", x: a * one, y: b * one, sym: money.sign },
              },
              exam,
            }),
          },
        );
      },
    },
    {
      id: "ratios-and-fractions",
      label: "Ratios and fractions",
      year: 8,
      emoji: "🧃",
      standardCode: "GCSE ratio · R8",
      needs: ["share-in-a-ratio"],
      make(level, random) {
        const [a, b] = pick<readonly [number, number]>(RATIOS[level], random);
        const [things, others] = pick(PAIRS, random);
        const all = a + b;
        const isBackwards = level > 0 && random() < 0.5;
        const teach = taught({
          ...COUNT_THE_PARTS,
          steps: isBackwards
            ? [
                { say: `The ${things[1]} take ${a} of ${all} parts.` },
                { say: `The rest are ${others[1]}.`, expr: `${all} − ${a}`, value: b },
                { say: "Write the two side by side.", value: `${a}:${b}`, expr: `${a} to ${b}` },
              ]
            : [
                { say: "Count the parts.", expr: `${a} + ${b}`, value: all },
                {
                  say: `The ${things[1]} take ${a} of these ${all} parts: ${fraction(a, all)}.`,
                  value: fraction(a, all),
                },
              ],
          visual: { kind: "fraction-bar", params: { parts: all, shaded: a } },
          exam: {
            archetype: "Turn a ratio into a fraction, or back.",
            trap: "Writing 2:3 as the fraction 2/3.",
            check: "Do the fractions of both sides make 1?",
            marks: 1,
            commandWord: "Write",
            earns: ["the right fraction or ratio"],
          },
        });
        if (isBackwards) {
          return askText(
            `There are only ${things[1]} and ${others[1]}. ${fraction(a, all)} of them are ${things[1]}. What is the ratio of ${things[1]} to ${others[1]}?`,
            `${a}:${b}`,
            [
              [`${a}:${all}`, `${all} counts all of them. How many parts are ${others[1]}?`],
              [`${b}:${a}`, "The order counts: write what is named first on the left."],
              [`${all}:${a}`, "Compare the two groups with each other, not with the whole."],
            ],
            level,
            random,
            {
              form: "Write it like 9:10.",
              hint: `How many of the ${all} parts are ${others[1]}?`,
              ...teach,
            },
          );
        }
        return askText(
          `The ratio of ${things[1]} to ${others[1]} is ${a}:${b}. What fraction of them all are ${things[1]}?`,
          fraction(a, all),
          [
            [
              fraction(a, b),
              `${b} counts only the ${others[1]}. The bottom must count all the parts.`,
            ],
            [fraction(b, all), `That is the fraction of ${others[1]}.`],
            [fraction(1, all), "That is only one part."],
            [fraction(1, a + 1), "Add the two numbers of the ratio to get the bottom."],
          ],
          level,
          random,
          { form: "Write it like 99/100.", hint: "How many parts are there in all?", ...teach },
        );
      },
    },
  ],
};
