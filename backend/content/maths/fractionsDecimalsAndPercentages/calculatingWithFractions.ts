import { pick } from "../../../../src/core/random.ts";
import type { TeachStep } from "../../../../src/questions/types.ts";
import { type Mistake, taught } from "../../make.ts";
import type { Random, Topic } from "../../types.ts";
import { askNumber, askText, byLevel, type Rule, sized } from "../numberTools/makers.ts";
import { besides, child, commonFactor, fraction, mixed, simplest } from "../numberTools/words.ts";
import { lastBar, properFraction } from "./fractionsAsNumbers.ts";

const COMMON_BOTTOM: Rule = {
  ruleId: "add-with-a-common-denominator",
  rule: "Give both fractions the same bottom first. Then add or subtract the tops.",
  concept: "Thirds and quarters are pieces of different sizes. Twelfths can be counted together.",
};

const MULTIPLY_FRACTIONS: Rule = {
  ruleId: "multiply-fractions",
  rule: "Multiply the tops, multiply the bottoms, then simplify.",
  concept: "1/2 × 1/3 is half of a third. Cut every third in two and you get sixths.",
};

const DIVIDE_FRACTIONS: Rule = {
  ruleId: "divide-fractions",
  rule: "Keep the first fraction, turn the second one over, and multiply.",
  concept:
    "Dividing by 1/4 asks how many quarters fit. Four fit into every whole, so you multiply by 4.",
};

/** How to type an answer; one that comes out whole needs no example of a fraction. */
function formOf(answer: string): string {
  return answer.includes("/")
    ? "Write it like 99/100, in its simplest form."
    : "Write it in its simplest form.";
}

/** The usual slips all come out too great; without this one, the smallest would always be right. */
function tooSmall(top: number, bottom: number, factor: number, random: Random): Mistake[] {
  return random() < 0.6
    ? [[simplest(top, bottom + factor), "The top is right. Multiply the bottoms again."]]
    : [];
}

/** As long as the answer, which is often the longest of all. */
function wrongTops(top: number, bottom: number): Mistake[] {
  return besides(top, bottom).map((other) => [other, "The bottom is right. Check the top."]);
}

/** The last step, when something still cancels. */
function simplifyStep(top: number, bottom: number): TeachStep[] {
  return commonFactor(top, bottom) > 1
    ? [{ say: "Simplify.", expr: `${top}/${bottom}`, value: simplest(top, bottom) }]
    : [];
}

export const calculatingWithFractions: Topic = {
  id: "calculating-with-fractions",
  title: "Calculating with fractions",
  year: 6,
  emoji: "🧮",
  intro:
    "Half a cup and a third of a cup: how much is that? Cooks, builders and musicians need to know.",
  skills: [
    {
      id: "add-fractions",
      label: "Add and subtract fractions",
      year: 6,
      emoji: "🥣",
      standardCode: "Year 6 fractions · 6F4",
      needs: ["equivalent-fractions", "add-fractions-same-denominator"],
      make(level, random) {
        // One bottom is a multiple of the other; then neither is; then the sum passes a whole.
        const [small, big] = pick(
          byLevel(
            level,
            [
              [2, 4],
              [3, 6],
              [2, 6],
              [5, 10],
              [4, 8],
            ],
            [
              [2, 3],
              [3, 4],
              [2, 5],
              [3, 5],
              [4, 5],
            ],
            [
              [3, 4],
              [4, 5],
              [4, 6],
              [6, 8],
              [3, 8],
            ],
          ),
          random,
        ) as [number, number];
        const [a, b] = [properFraction([small], random)[0], properFraction([big], random)[0]];
        const common = (small * big) / commonFactor(small, big);
        const [topA, topB] = [(a * common) / small, (b * common) / big];
        const isSum = topA <= topB || random() < 0.5;
        const top = isSum ? topA + topB : topA - topB;
        const answer = simplest(top, common);
        const sign = isSum ? "+" : "−";
        const sum = `${a}/${small} ${sign} ${b}/${big}`;
        const name = child(random);
        const story = isSum
          ? `${name} mixes ${a}/${small} of a litre of juice with ${b}/${big} of a litre of water. How many litres is that?`
          : `${name} has ${a}/${small} of a metre of ribbon and uses ${b}/${big} of a metre. How many metres are left?`;
        return askText(
          pick([story, `Work out ${sum}.`], random),
          answer,
          [
            [
              isSum ? simplest(a + b, small + big) : simplest(Math.abs(a - b) || a, big - small),
              "Do not work on the bottoms. Give both fractions the same bottom first.",
            ],
            [
              simplest(isSum ? a + b : Math.abs(a - b) || a, common),
              "When the bottom changes, the top must change with it.",
            ],
            [simplest(top + 1, common), "Nearly. Work out the tops again."],
            [simplest(top, 2 * common), "Keep the common bottom. Only the tops change."],
            ...wrongTops(top, common),
          ],
          level,
          random,
          {
            form: formOf(answer),
            accept: [mixed(top, common)],
            hint: `Which number is in the ${small} times table and in the ${big} times table?`,
            ...taught({
              ...COMMON_BOTTOM,
              steps: [
                {
                  say: `Turn both into fractions with ${common} at the bottom.`,
                  expr: sum,
                  value: `${topA}/${common} ${sign} ${topB}/${common}`,
                  ruleRef: "equivalent-fractions",
                },
                {
                  say: isSum ? "Add the tops." : "Subtract the tops.",
                  expr: `${topA} ${sign} ${topB}`,
                  value: top,
                },
                { say: `That is ${top}/${common}.`, value: `${top}/${common}` },
                ...simplifyStep(top, common),
              ],
              visual: lastBar(top, common),
              exam: {
                archetype: "Add or subtract fractions with different denominators.",
                trap: "Adding the tops and adding the bottoms.",
                check: "Is each fraction more or less than a half? Does your answer fit?",
                marks: 2,
                commandWord: "Work out",
                earns: ["both fractions with a common denominator", "the right answer"],
              },
            }),
          },
        );
      },
    },
    {
      id: "multiply-fractions",
      label: "Multiply fractions",
      year: 6,
      emoji: "✖️",
      standardCode: "Year 6 fractions · 6F5a",
      needs: ["fractions-of-amounts", "equivalent-fractions"],
      make(level, random) {
        const [a, b] = properFraction(
          byLevel(level, [2, 3, 4, 5], [2, 3, 4, 5], [4, 6, 8, 9]),
          random,
        );
        const [c, d] =
          level === 0
            ? [1, pick([2, 3, 4, 5], random)]
            : properFraction(byLevel(level, [2], [3, 4, 5], [5, 6, 8, 10]), random);
        const [top, bottom] = [a * c, b * d];
        const answer = simplest(top, bottom);
        const name = child(random);
        const sum = `${a}/${b} × ${c}/${d}`;
        const question = pick(
          [
            `${a}/${b} of a garden is lawn. ${name} mows ${c}/${d} of the lawn. What fraction of the garden is that?`,
            `Work out ${sum}.`,
          ],
          random,
        );
        return askText(
          question,
          answer,
          [
            ...tooSmall(top, bottom, b, random),
            [simplest(a * d, b * c), "You turned the second fraction over. That is for dividing."],
            [simplest(a + c, b + d), "You added. Here the tops and the bottoms are multiplied."],
            [simplest(top, b), "Multiply the bottoms as well."],
            [simplest(top + 1, bottom), "Nearly. Work out the top again."],
            ...wrongTops(top, bottom),
          ],
          level,
          random,
          {
            form: formOf(answer),
            hint: "A fraction of a fraction: is that more or less than you start with?",
            ...taught({
              ...MULTIPLY_FRACTIONS,
              steps: [
                { say: "Multiply the tops.", expr: `${a} × ${c}`, value: top },
                { say: "Multiply the bottoms.", expr: `${b} × ${d}`, value: bottom },
                { say: `Together that is ${top}/${bottom}.`, value: `${top}/${bottom}` },
                ...simplifyStep(top, bottom),
              ],
              visual: { kind: "fraction-bar", params: { parts: bottom, shaded: top } },
            }),
          },
        );
      },
    },
    {
      id: "divide-fractions",
      label: "Divide fractions",
      year: 7,
      emoji: "🔪",
      standardCode: "Year 6 fractions · 6F5b",
      needs: ["multiply-fractions"],
      make(level, random) {
        const [a, b] = properFraction(
          byLevel(level, [2, 3, 4, 5], [3, 4, 5, 6], [3, 4, 5, 6, 8]),
          random,
        );
        const whole = sized(level, random, [2, 5], [2, 6], [2, 6]);
        if (level === 1) {
          const answer = whole * b;
          return askNumber(
            `A jug holds ${whole} litres. A cup holds 1/${b} of a litre. How many cups can you fill?`,
            answer,
            [
              [whole, "That is how many litres there are. How many cups fit into one litre?"],
              [b, "That is how many cups fit into one litre."],
              [whole + b, `${b} cups fit into every litre, so multiply.`],
            ],
            level,
            random,
            {
              hint: `How many cups of 1/${b} litre fit into one litre?`,
              ...taught({
                ...DIVIDE_FRACTIONS,
                steps: [
                  {
                    say: "Write it as a division.",
                    expr: `${whole} ÷ 1/${b}`,
                    value: `${whole} × ${b}`,
                  },
                  { say: "Multiply.", expr: `${whole} × ${b}`, value: answer },
                ],
                visual: { kind: "array-grid", params: { rows: whole, cols: b } },
              }),
            },
          );
        }
        const [c, d] = level === 0 ? [whole, 1] : properFraction([2, 3, 4, 5, 7], random);
        const [top, bottom] = [a * d, b * c];
        const answer = simplest(top, bottom);
        const second = fraction(c, d);
        const question =
          level === 0 && random() < 0.5
            ? `${a}/${b} of a cake is shared equally by ${whole} friends. What fraction of the whole cake does each get?`
            : `Work out ${a}/${b} ÷ ${second}.`;
        return askText(
          question,
          answer,
          [
            ...(level === 0 ? tooSmall(top, bottom, b, random) : []),
            [simplest(a * c, b * d), "You multiplied. Turn the second number over first."],
            [simplest(bottom, top), "You turned over the wrong fraction. Turn the second one."],
            [simplest(top + 1, bottom), "Nearly. Work out the top again."],
            ...wrongTops(top, bottom),
            [simplest(a, b + c), "Do not add to the bottom. Multiply by it."],
          ],
          level,
          random,
          {
            form: formOf(answer),
            accept: [mixed(top, bottom)],
            hint: `Dividing by ${second} is the same as multiplying by which fraction?`,
            ...taught({
              ...DIVIDE_FRACTIONS,
              steps: [
                {
                  say: `Turn ${second} over and multiply.`,
                  expr: `${a}/${b} ÷ ${second}`,
                  value: `${a}/${b} × ${d}/${c}`,
                },
                {
                  say: "Multiply tops and bottoms.",
                  expr: `${a}/${b} × ${d}/${c}`,
                  value: `${top}/${bottom}`,
                  ruleRef: "multiply-fractions",
                },
                ...simplifyStep(top, bottom),
              ],
              exam: {
                archetype: "Divide by a fraction.",
                trap: "Turning the first fraction over, or both.",
                check: "Dividing by a number below 1 makes it greater. Did it?",
                marks: 2,
                commandWord: "Work out",
                earns: ["the second fraction turned over", "the right answer in its simplest form"],
              },
            }),
          },
        );
      },
    },
  ],
};
