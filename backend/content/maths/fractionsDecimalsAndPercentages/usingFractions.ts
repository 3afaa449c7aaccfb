import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import {
  askNumber,
  askText,
  barPicture,
  byLevel,
  eitherOr,
  putInOrder,
  type Rule,
  sized,
} from "../numberTools/makers.ts";
import { child, commonFactor, count, fraction, simplest } from "../numberTools/words.ts";
import { EQUIVALENT, lastBar, properFraction } from "./fractionsAsNumbers.ts";

const FRACTION_OF_AMOUNT: Rule = {
  ruleId: "fraction-of-an-amount",
  rule: "Divide by the bottom to find one part. Multiply by the top to take as many parts as you need.",
  concept: "3/5 of an amount is three of its five equal parts.",
};

const MIXED_NUMBERS: Rule = {
  ruleId: "mixed-numbers",
  rule: "Every whole is as many parts as the bottom says. Multiply to break wholes up, divide to put them together.",
  concept: "2 whole pizzas cut into quarters are 8 quarters. Nothing is added or lost.",
};

export const usingFractions: Topic = {
  id: "using-fractions",
  title: "Using fractions",
  year: 5,
  emoji: "🥧",
  intro:
    "Three quarters of an hour, two and a half pizzas: fractions are everywhere once you look.",
  skills: [
    {
      id: "fractions-of-amounts",
      label: "Fractions of amounts",
      year: 4,
      emoji: "🍒",
      standardCode: "Year 4 fractions · 4F10a",
      needs: ["name-fractions", "times-table-8"],
      make(level, random, { money } = HOMES.uk) {
        const [top, bottom] =
          level === 0
            ? [1, pick([3, 4, 5, 10], random)]
            : properFraction(byLevel(level, [], [3, 4, 5, 6, 8], [5, 6, 7, 8, 9]), random);
        const one = sized(level, random, [3, 9], [4, 12], [6, 15]);
        const whole = bottom * one;
        const part = top * one;
        const name = child(random);
        const isBackwards = level === 2 && random() < 0.5;
        const exam = {
          archetype: "Find a fraction of an amount.",
          trap: "Dividing by the top, or forgetting to multiply by it.",
          check: "Is your answer smaller than the whole amount?",
          marks: 1,
          commandWord: "Find",
          earns: ["the right amount"],
        };
        if (isBackwards) {
          return askNumber(
            `${name} has read ${top}/${bottom} of a book. That is ${part} pages. How many pages does the book have?`,
            whole,
            [
              [one, `That is 1/${bottom} of the book.`],
              [part + one, `That is only ${top + 1}/${bottom} of the book.`],
              [part * bottom, `First divide by ${top}: the pages are ${top} parts, not one.`],
            ],
            level,
            random,
            {
              figure: barPicture(top, bottom),
              hint:
                top === 1
                  ? `${part} pages are one of ${bottom} equal parts. How many pages are all of them?`
                  : `${part} pages are ${top} equal parts. How many pages are in one part?`,
              ...taught({
                ...FRACTION_OF_AMOUNT,
                steps: [
                  { say: "Find one part.", expr: `${part} ÷ ${top}`, value: one },
                  { say: "Find all the parts.", expr: `${bottom} × ${one}`, value: whole },
                ],
                visual: { kind: "fraction-bar", params: { parts: bottom, shaded: top, of: whole } },
                exam: {
                  ...exam,
                  trap: "Taking the fraction of the number you are given: it is only a part.",
                },
              }),
            },
          );
        }
        const question = pick(
          [
            `A class has ${whole} pencils. ${top}/${bottom} of them are blunt. How many are blunt?`,
            `${name} has ${money.price(whole)} and spends ${top}/${bottom} of it. How many ${money.many} does ${name} spend?`,
            `A film is ${whole} minutes long. ${name} has seen ${top}/${bottom} of it. How many minutes is that?`,
            `What is ${top}/${bottom} of ${whole}?`,
          ],
          random,
        );
        return askNumber(
          question,
          part,
          [
            top === 1
              ? [whole - one, "That is what is left over."]
              : [one, `That is 1/${bottom}. Take ${top} of them.`],
            [whole - part, "That is what is left over."],
            [bottom, "That is how many parts there are. How much is in one?"],
            [whole, "That is the whole amount."],
            [part + top, `Check one part: ${bottom} × ${one + 1} is more than ${whole}.`],
            [whole - bottom, "Do not take the bottom number away. Divide by it."],
          ],
          level,
          random,
          {
            ...(level === 1 ? { figure: barPicture(top, bottom) } : {}),
            hint: `Cut ${whole} into ${bottom} equal parts. How much is one part?`,
            ...taught({
              ...FRACTION_OF_AMOUNT,
              steps: [
                { say: "Find one part.", expr: `${whole} ÷ ${bottom}`, value: one },
                ...(top > 1
                  ? [{ say: `Take ${top} parts.`, expr: `${top} × ${one}`, value: part }]
                  : []),
              ],
              visual: { kind: "fraction-bar", params: { parts: bottom, shaded: top, of: whole } },
              exam,
            }),
          },
        );
      },
    },
    {
      id: "mixed-numbers",
      label: "Mixed numbers and improper fractions",
      year: 5,
      emoji: "🍕",
      standardCode: "Year 5 fractions · 5F2a",
      needs: ["equivalent-fractions"],
      make(level, random) {
        const [top, bottom] = properFraction(
          byLevel(level, [2, 3, 4], [3, 4, 5, 6], [5, 6, 7, 8, 9]),
          random,
        );
        const wholes = sized(level, random, [1, 3], [2, 5], [3, 8]);
        const all = wholes * bottom + top;
        const mixed = `${wholes} ${top}/${bottom}`;
        const improper = fraction(all, bottom);
        const visual = lastBar(all, bottom);
        if (random() < 0.5) {
          return askNumber(
            `Each slice is 1/${bottom} of a pizza. How many slices make ${mixed} pizzas?`,
            all,
            [
              [
                wholes * bottom,
                `Those are the whole pizzas. Add the ${top === 1 ? "last slice" : `last ${top} slices`}.`,
              ],
              [wholes + top, `One whole pizza has ${bottom} slices.`],
              [
                wholes * top + bottom,
                "Multiply the wholes by the bottom number, then add the top.",
              ],
              [wholes * bottom * top, "Add the top, do not multiply by it."],
              [
                all + 1,
                `Check: ${count(wholes, ["whole pizza has", "whole pizzas have"])} ${wholes * bottom} slices.`,
              ],
            ],
            level,
            random,
            {
              hint: "How many slices does one whole pizza have?",
              ...taught({
                ...MIXED_NUMBERS,
                steps: [
                  {
                    say: "Cut up the whole pizzas.",
                    expr: `${wholes} × ${bottom}`,
                    value: wholes * bottom,
                  },
                  {
                    say: "Add the slices that are left.",
                    expr: `${wholes * bottom} + ${top}`,
                    value: all,
                  },
                ],
                visual,
              }),
            },
          );
        }
        return askText(
          `Write ${improper} as a mixed number.`,
          mixed,
          [
            [`${top} ${wholes}/${bottom}`, "The wholes come first, then what is left."],
            [`${wholes} ${top}/${wholes * bottom}`, "The bottom number stays the same."],
            [
              `${wholes + 1} ${top}/${bottom}`,
              `Check: ${wholes + 1} wholes are already ${(wholes + 1) * bottom}/${bottom}.`,
            ],
            [fraction(top, bottom), "That is what is left over. How many wholes are there?"],
          ],
          level,
          random,
          {
            form: "Write it like 20 1/2.",
            hint: `How often does ${bottom} fit into ${all}?`,
            ...taught({
              ...MIXED_NUMBERS,
              steps: [
                {
                  say: "Find the wholes.",
                  expr: `${all} ÷ ${bottom}`,
                  value: `${wholes} r ${top}`,
                },
                { say: `The remainder stays as ${top}/${bottom}.`, expr: improper, value: mixed },
              ],
              visual,
            }),
          },
        );
      },
    },
    {
      id: "compare-fractions",
      label: "Compare and order fractions",
      year: 5,
      emoji: "🏔️",
      standardCode: "Year 5 fractions · 5F3",
      needs: ["equivalent-fractions"],
      make(level, random) {
        if (level === 0) {
          // The same top: the more parts, the smaller they are.
          const top = randInt(1, 3, random);
          const few = randInt(top + 1, 6, random);
          const many = few + randInt(1, 5, random);
          const [a, b] = shuffled([fraction(top, few), fraction(top, many)], random) as [
            string,
            string,
          ];
          const more = fraction(top, few);
          return eitherOr(
            `Which is more: ${a} or ${b} of the same cake?`,
            [a, b],
            more,
            `A cake cut into ${many} has smaller pieces than one cut into ${few}.`,
            {
              hint: "Which pieces are bigger: when you cut a cake into few parts or into many?",
              ...taught({
                ruleId: "more-parts-are-smaller",
                rule: "With the same top, the fraction with the smaller bottom is greater.",
                concept: "The more people share a cake, the smaller each piece is.",
                steps: [
                  {
                    say: `Both are ${top === 1 ? "one piece" : `${top} pieces`}. Compare the size of a piece.`,
                  },
                  { say: `1/${few} is bigger than 1/${many}, so ${more} is more.`, value: more },
                ],
                visual: {
                  kind: "fraction-bar",
                  params: { parts: few, shaded: top },
                  caption: more,
                },
              }),
            },
          );
        }
        // Out of all the twelfths (or twentieths, or twenty-fourths), those that can be simplified.
        const common = pick(byLevel(level, [12], [12], [20, 24]), random);
        const simple = Array.from({ length: common }, (_, n) => n).filter(
          (n) => n > 0 && commonFactor(n, common) > 1,
        );
        const tops = shuffled(simple, random)
          .slice(0, level + 2)
          .sort((a, b) => a - b);
        const ordered = tops.map((top) => simplest(top, common));
        // The lowest bottom that fits them all: quarters and halves need no twelfths.
        const shared = tops.reduce((factor, top) => commonFactor(factor, top), common);
        const bottom = common / shared;
        const same = tops.map((top) => `${top / shared}/${bottom}`);
        return putInOrder(
          "Put the fractions in order, smallest first.",
          ordered,
          ["smallest", "greatest"],
          random,
          {
            hint: `Turn them all into fractions with ${bottom} at the bottom.`,
            ...taught({
              ...EQUIVALENT,
              steps: [
                {
                  say: `Give them all the same bottom, ${bottom}.`,
                  expr: ordered[0]!,
                  value: same[0]!,
                },
                { say: `Now compare the tops: ${same.join(", ")}.` },
              ],
              visual: {
                kind: "fraction-bar",
                params: { parts: bottom, shaded: tops[0]! / shared },
                caption: `${ordered[0]} is the smallest.`,
              },
              exam: {
                archetype: "Put fractions in order.",
                trap: "Looking at the tops or the bottoms alone.",
                check: "Is each one more or less than a half? Does your order agree?",
                marks: 2,
                commandWord: "Order",
                earns: ["a common denominator", "the right order"],
              },
            }),
          },
        );
      },
    },
  ],
};
