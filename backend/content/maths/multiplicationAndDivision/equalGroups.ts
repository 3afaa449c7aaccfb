import { pick } from "../../../../src/core/random.ts";
import { numberChoice, taught } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, putCounters, type Rule, sized } from "../numberTools/makers.ts";
import { child, SNACKS } from "../numberTools/words.ts";

const EQUAL_GROUPS: Rule = {
  ruleId: "equal-groups",
  rule: "When every group has the same size, count the groups and multiply.",
  concept:
    "3 groups of 5 is 5 + 5 + 5. Multiplying is a quick way to add the same number again and again.",
};

const SHARE_EQUALLY: Rule = {
  ruleId: "share-equally",
  rule: "Give one to each in turn until all are gone. Everyone has the same.",
  concept: "Sharing undoes equal groups: if 3 children have 5 each, there were 15.",
};

const TAKE_OUT_GROUPS: Rule = {
  ruleId: "take-out-groups",
  rule: "Take out one group after another until all are gone. Then count the groups.",
  concept: "Making groups undoes multiplying: if 3 bags hold 5 each, there were 15.",
};

const DOUBLE_AND_HALVE: Rule = {
  ruleId: "double-and-halve",
  rule: "To double, add the number to itself. To halve, split it into two equal parts.",
  concept: "Doubling and halving undo each other: double 6 is 12, and half of 12 is 6.",
};

const HOLDERS = [
  ["plates", "on each plate"],
  ["bowls", "in each bowl"],
  ["bags", "in each bag"],
  ["boxes", "in each box"],
] as const;

export const equalGroups: Topic = {
  id: "equal-groups",
  title: "Equal groups",
  year: 1,
  emoji: "🍓",
  intro:
    "Three plates with five strawberries each: when groups are equal, you can count much faster.",
  skills: [
    {
      id: "groups-of-the-same-size",
      label: "Groups of the same size",
      year: 1,
      emoji: "🍓",
      standardCode: "Year 1 calculations · 1C8",
      needs: ["count-in-steps"],
      make(level, random) {
        const size = pick(byLevel(level, [2, 5], [2, 5, 10], [3, 4, 5]), random);
        const groups = sized(level, random, [2, 4], [3, 6], [3, 6]);
        const total = groups * size;
        const jumps = Array.from({ length: groups }, (_, i) => (i + 1) * size).join(", ");
        const help = {
          hint: `Count in ${size}s, once for each group.`,
          ...taught({
            ...EQUAL_GROUPS,
            steps: [
              { say: `There are ${groups} groups of ${size}.` },
              { say: `Count in ${size}s: ${jumps}.`, expr: `${groups} × ${size}`, value: total },
            ],
            visual: { kind: "array-grid", params: { rows: groups, cols: size } },
          }),
        };
        if (size <= 5 && random() < 0.3) {
          return putCounters(
            `Make ${groups} rows of ${size}. Fill the rows from the top.`,
            total,
            { rows: groups + 2, cols: size },
            help,
          );
        }
        const [holders, where] = pick(HOLDERS, random);
        const [, snacks] = pick(SNACKS, random);
        return askNumber(
          `There are ${groups} ${holders} with ${size} ${snacks} ${where}. How many ${snacks} are there?`,
          total,
          [
            [groups + size, `You added the two numbers. Count ${size} for each of the ${holders}.`],
            [total - size, "One group is missing."],
            [total + size, "That is one group too many."],
            [size, `That is only what is ${where}.`],
          ],
          level,
          random,
          {
            ...(level < 2 ? { figure: { type: "array", rows: groups, cols: size } } : {}),
            ...help,
          },
        );
      },
    },
    {
      id: "share-equally",
      label: "Share equally",
      year: 1,
      emoji: "🍪",
      standardCode: "Year 1 calculations · 1C8",
      needs: ["groups-of-the-same-size"],
      make(level, random) {
        const friends = pick(byLevel(level, [2], [2, 3, 5], [3, 4, 5, 10]), random);
        const each = sized(level, random, [2, 6], [2, 5], [3, 6]);
        const total = friends * each;
        const [, snacks] = pick(SNACKS, random);
        const asksGroups = level === 2 && random() < 0.4;
        const question = asksGroups
          ? `${child(random)} has ${total} ${snacks} and puts ${each} in each bag. How many bags are filled?`
          : `${friends} friends share ${total} ${snacks} equally. How many does each friend get?`;
        const answer = asksGroups ? friends : each;
        const by = asksGroups ? each : friends;
        const deal = "Give one to each friend, then one more, until none are left.";
        return numberChoice(
          question,
          answer,
          [
            [total - by, "You took away. Deal them out in equal groups instead."],
            [
              answer + 1,
              `Check: ${by} × ${answer + 1} is ${by * (answer + 1)}. There are not that many.`,
            ],
            [answer - 1, "Some are left over. Deal out the rest."],
            [total, "That is all of them together."],
          ],
          random,
          {
            hint: asksGroups ? `Take out ${each} again and again. How often can you do it?` : deal,
            ...taught({
              ...(asksGroups ? TAKE_OUT_GROUPS : SHARE_EQUALLY),
              steps: [
                {
                  say: asksGroups ? `Take out ${each} again and again, until none are left.` : deal,
                },
                {
                  say: asksGroups
                    ? `You can do it ${friends} times.`
                    : `Count what one friend has: ${each}.`,
                  expr: `${total} ÷ ${by}`,
                  value: answer,
                },
              ],
              visual: { kind: "array-grid", params: { rows: friends, cols: each } },
            }),
          },
        );
      },
    },
    {
      id: "doubles-and-halves",
      label: "Doubles and halves",
      year: 1,
      emoji: "🦋",
      standardCode: "Year 1 calculations · 1C8",
      needs: ["add-within-20"],
      make(level, random) {
        const one = sized(level, random, [2, 5], [4, 10], [11, 24]);
        const two = 2 * one;
        const isDouble = random() < 0.5;
        const name = child(random);
        const question = isDouble
          ? pick(
              [
                `What is double ${one}?`,
                `A butterfly has ${one} spots on its left side and as many on its right side. How many spots is that?`,
                `${name} scores ${one} points, and then the points are doubled. How many points is that?`,
              ],
              random,
            )
          : pick(
              [
                `What is half of ${two}?`,
                `${two} children make two equal teams. How many are in each team?`,
                `${name} has ${two} stickers and gives half of them away. How many does ${name} give away?`,
              ],
              random,
            );
        const [from, answer] = isDouble ? [one, two] : [two, one];
        const [tens, ones] = [from - (from % 10), from % 10];
        const does = isDouble ? "Double" : "Halve";
        const sum = (n: number) => (isDouble ? `${n} + ${n}` : `${n} ÷ 2`);
        const result = (n: number) => (isDouble ? 2 * n : n / 2);
        return askNumber(
          question,
          answer,
          isDouble
            ? [
                [one, "That is only one of the two."],
                [one + 2, "You added 2. Double means the same number twice."],
                [two + 1, `Check: ${one} + ${one}.`],
              ]
            : [
                [two, "That is all of it. Half is one of two equal parts."],
                [two - 2, "You took 2 away. Half means two equal parts."],
                [2 * two, "You doubled it. Half is less."],
                [one + 1, `Check: ${one + 1} + ${one + 1} is ${two + 2}.`],
              ],
          level,
          random,
          {
            hint: isDouble ? "Take the number twice." : "Split it into two equal parts.",
            ...taught({
              ...DOUBLE_AND_HALVE,
              steps:
                from > 10
                  ? [
                      { say: `${does} the tens.`, expr: sum(tens), value: result(tens) },
                      { say: `${does} the ones.`, expr: sum(ones), value: result(ones) },
                      {
                        say: "Put them together.",
                        expr: `${result(tens)} + ${result(ones)}`,
                        value: answer,
                      },
                    ]
                  : [{ say: `${does} the number.`, expr: sum(from), value: answer }],
              visual: { kind: "part-whole", params: { whole: two, parts: [one, one] } },
            }),
          },
        );
      },
    },
  ],
};
