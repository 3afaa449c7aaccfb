import { pick, randInt } from "../../../../src/core/random.ts";
import type { VisualSpec } from "../../../../src/questions/types.ts";
import { choice, type Mistake, numberChoice, taught } from "../../make.ts";
import type { MadeQuestion, Random, Topic } from "../../types.ts";
import { askNumber, barPicture, byLevel, type Rule, shadeBar } from "../numberTools/makers.ts";
import { child, SNACKS, TOYS } from "../numberTools/words.ts";

const EQUAL_PARTS: Rule = {
  ruleId: "equal-parts",
  rule: "Cut it into equal parts. Two make halves, three make thirds and four make quarters.",
  concept: "A fraction is fair: all the parts have the same size.",
};

/** A fraction of the first years, as it is said. */
interface Spoken {
  words: string;
  top: number;
  bottom: number;
  meaning: string;
}

const HALF: Spoken = {
  words: "one half",
  top: 1,
  bottom: 2,
  meaning: "One half is one of two equal parts.",
};
const THIRD: Spoken = {
  words: "one third",
  top: 1,
  bottom: 3,
  meaning: "One third is one of three equal parts.",
};
const QUARTER: Spoken = {
  words: "one quarter",
  top: 1,
  bottom: 4,
  meaning: "One quarter is one of four equal parts.",
};
const THREE_QUARTERS: Spoken = {
  words: "three quarters",
  top: 3,
  bottom: 4,
  meaning: "Three quarters are three of four equal parts.",
};

function countPieces(random: Random): MadeQuestion {
  const what = pick(["pizza", "cake", "sandwich", "melon", "pancake", "sheet of paper"], random);
  const [many, pieces, says] = pick(
    [
      ["halves", 2, HALF.meaning],
      ["quarters", 4, QUARTER.meaning],
    ] as const,
    random,
  );
  return numberChoice(
    `A ${what} is cut into ${many}. How many pieces are there?`,
    pieces,
    [
      [6 - pieces, says],
      [1, "One piece is only a part of it. Count them all."],
    ],
    random,
    {
      hint: `Cut it in your mind. How many children get one of the ${many}?`,
      ...taught({
        ...EQUAL_PARTS,
        steps: [{ say: says }, { say: `So there are ${pieces} pieces.`, value: pieces }],
        visual: { kind: "fraction-bar", params: { parts: pieces, shaded: pieces } },
      }),
    },
  );
}

export const halvesAndQuarters: Topic = {
  id: "halves-and-quarters",
  title: "Halves and quarters",
  year: 1,
  emoji: "🍕",
  intro: "Half a pizza for you and half for me: fractions are about sharing fairly.",
  skills: [
    {
      id: "halves-and-quarters-of-shapes",
      label: "Halves and quarters of shapes",
      year: 1,
      emoji: "🍕",
      standardCode: "Year 1 fractions · 1F1a",
      needs: ["share-equally"],
      make(level, random) {
        const { words, bottom, meaning } = pick([HALF, QUARTER], random);
        // Later on a half may be two of four parts.
        const parts = level === 0 ? bottom : pick([bottom, 4], random);
        const shaded = parts / bottom;
        const visual: VisualSpec = { kind: "fraction-bar", params: { parts, shaded } };
        if (level === 2 && random() < 0.4) return countPieces(random);
        if (random() < 0.6) {
          const what = pick(["bar of chocolate", "strip of paper", "flag", "garden fence"], random);
          return shadeBar(`Shade ${words} of the ${what}.`, shaded, parts, {
            hint: `Think of ${bottom} children who share it fairly. How much does one of them get?`,
            ...taught({
              ...EQUAL_PARTS,
              steps: [
                { say: meaning },
                {
                  say:
                    shaded === 1
                      ? `There are ${parts} parts, so shade one.`
                      : `There are ${parts} parts, so shade ${shaded} and leave ${shaded}.`,
                  value: shaded,
                },
              ],
              visual,
            }),
          });
        }
        return choice(
          "How much of the bar is shaded?",
          words,
          [
            ...[HALF, THIRD, QUARTER].map((other): Mistake => [other.words, other.meaning]),
            ["all", "Some of the parts are not shaded."],
            ["the whole of the bar", "Some of the parts are not shaded."],
          ],
          random,
          {
            figure: barPicture(shaded, parts),
            hint: "How many parts are there in all, and how many are shaded?",
            ...taught({
              ...EQUAL_PARTS,
              steps: [
                { say: `${shaded} of the ${parts} parts ${shaded === 1 ? "is" : "are"} shaded.` },
                { say: meaning, value: words },
              ],
              visual,
            }),
          },
        );
      },
    },
    {
      id: "halves-and-quarters-of-amounts",
      label: "Halves, thirds and quarters of amounts",
      year: 2,
      emoji: "🍇",
      standardCode: "Year 2 fractions · 2F1a",
      needs: ["halves-and-quarters-of-shapes"],
      make(level, random) {
        const { words, top, bottom } = pick(
          byLevel(level, [HALF, QUARTER], [QUARTER, THIRD], [THREE_QUARTERS, THIRD]),
          random,
        );
        const one = randInt(2, byLevel(level, 5, 6, 8), random);
        const whole = bottom * one;
        const answer = top * one;
        const name = child(random);
        const [, snacks] = pick(SNACKS, random);
        const [, toys] = pick(TOYS, random);
        return askNumber(
          pick(
            [
              `${name} has ${whole} ${snacks} and eats ${words} of them. How many does ${name} eat?`,
              `There are ${whole} ${toys} in a box, and ${words} of them are blue. How many are blue?`,
              `What is ${words} of ${whole}?`,
            ],
            random,
          ),
          answer,
          [
            top === 1
              ? [whole - one, "That is what is left. Take only one of the equal parts."]
              : [one, "That is one quarter. Take three of them."],
            [whole - bottom, "Do not take the number away. Make equal groups."],
            [bottom, "That is how many groups there are. How many are in one?"],
            [whole, "That is all of them. Take only a part."],
            [answer + 1, `Make ${bottom} equal groups of ${whole} and check.`],
          ],
          level,
          random,
          {
            ...(level < 2 ? { figure: { type: "array", rows: bottom, cols: one } } : {}),
            hint: `Share ${whole} into ${bottom} equal groups.`,
            ...taught({
              ...EQUAL_PARTS,
              steps: [
                { say: `Make ${bottom} equal groups.`, expr: `${whole} ÷ ${bottom}`, value: one },
                ...(top > 1
                  ? [{ say: `Take ${top} of them.`, expr: `${top} × ${one}`, value: answer }]
                  : []),
              ],
              visual: { kind: "fraction-bar", params: { parts: bottom, shaded: top, of: whole } },
            }),
          },
        );
      },
    },
  ],
};
