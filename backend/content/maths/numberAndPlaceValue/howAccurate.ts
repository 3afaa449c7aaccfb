import { pick, randInt } from "../../../../src/core/random.ts";
import type { TeachStep } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, type Rule, sized } from "../numberTools/makers.ts";
import { grouped, tidy } from "../numberTools/words.ts";
import { ROUNDING } from "./bigNumbersAndRounding.ts";

const ESTIMATE: Rule = {
  ruleId: "estimate-by-rounding",
  rule: "Round every number to 1 significant figure, then calculate with the round numbers.",
  concept: "Small changes to each number change the answer only a little, so it stays about right.",
};

const BOUNDS: Rule = {
  ruleId: "half-a-unit-each-way",
  rule: "A rounded measurement can be half a unit out: subtract half for the lower bound, add half for the upper.",
  concept:
    "Every length up to half a unit away rounds to the same number. The upper bound itself would round up.",
};

const FIGURES = ["1 significant figure", "2 significant figures", "3 significant figures"];

/** A whole number rounded to its first digit. */
function firstFigure(n: number): number {
  const unit = 10 ** (String(n).length - 1);
  return Math.round(n / unit) * unit;
}

export const howAccurate: Topic = {
  id: "how-accurate",
  title: "How accurate is it?",
  year: 8,
  emoji: "📏",
  intro: "A good estimate catches a slip on the calculator, and no ruler is ever quite exact.",
  skills: [
    {
      id: "significant-figures",
      label: "Significant figures",
      year: 7,
      emoji: "🔬",
      needs: ["round-decimals"],
      make(level, random) {
        // Four digits, moved to their place; a first digit below 9 never gains a digit by rounding.
        const digits =
          1000 * randInt(1, 8, random) + 10 * randInt(10, 99, random) + randInt(1, 9, random);
        const keep = byLevel(level, 1, randInt(2, 3, random), randInt(1, 3, random));
        const places = byLevel(
          level,
          -randInt(0, 2, random),
          randInt(1, 2, random),
          randInt(5, 6, random),
        );
        const cut = 10 ** (4 - keep);
        /** Some of the digits in their place; `lost` digits at the end are no longer written. */
        const write = (n: number, lost: number) =>
          places > lost
            ? (n / 10 ** (places - lost)).toFixed(places - lost)
            : grouped(n * 10 ** (lost - places));
        const value = write(digits, 0);
        const kept = Math.round(digits / cut);
        const isUp = kept > Math.floor(digits / cut);
        const answer = write(kept, 4 - keep);
        return choice(
          `Round ${value} to ${FIGURES[keep - 1]}.`,
          answer,
          [
            [
              write(isUp ? kept - 1 : kept + 1, 4 - keep),
              isUp
                ? "The next digit is 5 or more, so round up."
                : "The next digit is 4 or less, so round down.",
            ],
            keep < 3
              ? [
                  write(Math.round(digits / (cut / 10)), 3 - keep),
                  "That keeps one figure too many.",
                ]
              : [
                  write(Math.round(digits / (cut * 10)), 5 - keep),
                  "That keeps one figure too few.",
                ],
            places > 4
              ? [
                  Number(value).toFixed(keep),
                  "Those are decimal places. Zeros at the front do not count.",
                ]
              : [String(kept), "Fill up with zeros, so that the number keeps its size."],
            [write(kept + (isUp ? 1 : -1), 4 - keep), "Too far: choose one of its two neighbours."],
          ],
          random,
          {
            hint: "Start counting at the first digit that is not 0.",
            ...taught({
              ...ROUNDING,
              steps: [
                {
                  say: `The first figure that counts is the ${String(digits)[0]}.`,
                  why: "Zeros in front only hold the place.",
                },
                { say: `Keep ${keep}. The next digit is ${String(digits)[keep]}.` },
                { say: `So round ${isUp ? "up" : "down"} to ${answer}.`, value: answer },
              ],
            }),
          },
        );
      },
    },
    {
      id: "estimate-calculations",
      label: "Estimate a calculation",
      year: 8,
      emoji: "🎈",
      needs: ["significant-figures"],
      make(level, random, { money } = HOMES.uk) {
        const notRound = (low: number, high: number) =>
          10 * randInt(low, high, random) + pick([1, 2, 3, 7, 8, 9], random);
        const a = notRound(1, 9);
        const b = sized(level, random, [3, 9], [21, 89], [21, 89]);
        const other = level === 0 ? b : notRound(2, 8);
        const [roundA, roundB] = [firstFigure(a), firstFigure(other)];
        const product = roundA * roundB;
        // Dividing by about a half makes the answer greater, which surprises most.
        const half = pick([0.48, 0.49, 0.52, 0.51], random);
        const answer = level === 2 ? product * 2 : product;
        const sum = level === 2 ? `(${a} × ${other}) ÷ ${half}` : `${a} × ${other}`;
        const story =
          level === 2
            ? `Estimate ${sum}.`
            : pick(
                [
                  `A ticket costs ${money.price(a)}. About how much do ${other} tickets cost, in ${money.many}?`,
                  `A bus has ${a} seats. About how many people fit into ${other} buses?`,
                  `Estimate ${sum}.`,
                ],
                random,
              );
        return askNumber(
          `${story} Round each number to 1 significant figure first.`,
          answer,
          [
            [
              level === 2 ? product / 2 : a * other,
              level === 2
                ? "Dividing by a half doubles the number."
                : "That is the exact answer. Round first: it is much quicker.",
            ],
            [answer * 10, "Count the zeros again."],
            [answer / 10, "Count the zeros again."],
            [roundA + roundB, "Multiply the round numbers."],
          ],
          level,
          random,
          {
            step: 10,
            hint: `What is ${a} to the nearest ten?`,
            ...taught({
              ...ESTIMATE,
              steps: [
                {
                  say: "Round each number.",
                  expr: `${sum} ≈ ${roundA} × ${roundB}${level === 2 ? " ÷ 0.5" : ""}`,
                },
                {
                  say: "Multiply the round numbers.",
                  expr: `${roundA} × ${roundB}`,
                  value: grouped(product),
                },
                ...(level === 2
                  ? [
                      {
                        say: "Divide by a half: how many halves fit?",
                        expr: `${grouped(product)} ÷ 0.5`,
                        value: grouped(answer),
                      },
                    ]
                  : []),
              ],
              exam: {
                archetype: "Estimate the value of a calculation.",
                trap: "Working out the exact answer: it earns nothing here.",
                check: "Does every number in your working have only one figure that is not 0?",
                marks: 2,
                commandWord: "Estimate",
                earns: ["the rounded numbers written down", "the estimate worked out from them"],
              },
            }),
          },
        );
      },
    },
    {
      id: "error-intervals",
      label: "Error intervals and bounds",
      year: 9,
      emoji: "📐",
      tier: "both",
      standardCode: "GCSE number · N15",
      needs: ["significant-figures"],
      make(level, random) {
        // Lengths are counted in tenths of the unit they are rounded to.
        const unit = byLevel(level, 10, 0.1, 1);
        const size = byLevel(
          level,
          randInt(3, 40, random),
          10 * randInt(1, 9, random) + randInt(1, 9, random),
          randInt(4, 20, random),
        );
        const at = (tenths: number) => grouped(tidy((10 * size + tenths) * (unit / 10)));
        const value = at(0);
        const [lower, upper] = [at(-5), at(5)];
        const rounded = byLevel(
          level,
          "to the nearest 10",
          "to 1 decimal place",
          "to the nearest cm",
        );
        const help = (mark: number, lastStep: TeachStep) => ({
          hint: `What is half of ${unit}? The true value can be that far away, up or down.`,
          ...taught({
            ...BOUNDS,
            steps: [
              { say: "Halve the unit.", expr: `${unit} ÷ 2`, value: unit / 2 },
              ...(level === 2
                ? []
                : [
                    {
                      say: "Subtract it for the lower bound.",
                      expr: `${value} − ${unit / 2}`,
                      value: lower,
                    },
                  ]),
              ...(level === 0
                ? []
                : [
                    {
                      say: "Add it for the upper bound.",
                      expr: `${value} + ${unit / 2}`,
                      value: upper,
                    },
                  ]),
              lastStep,
            ],
            visual: {
              kind: "number-line",
              params: {
                min: tidy((size - 1) * unit),
                max: tidy((size + 1) * unit),
                mark,
                step: unit / 2,
              },
            },
          }),
        });
        if (level === 2) {
          const shape = pick(
            [
              ["square tile", 4],
              ["regular pentagon", 5],
              ["regular hexagon", 6],
              ["regular octagon", 8],
            ] as const,
            random,
          );
          const [name, sides] = shape;
          return askNumber(
            `Each side of a ${name} is ${size} cm ${rounded}. What is the upper bound of its perimeter, in cm?`,
            sides * (size + 0.5),
            [
              [sides * size + 0.5, "Every side can be half a centimetre longer, not just one."],
              [sides * size, "That is the perimeter of the rounded length."],
              [sides * (size - 0.5), "That is the lower bound."],
            ],
            level,
            random,
            help(size + 0.5, {
              say: `All ${sides} sides can be that long.`,
              expr: `${sides} × ${upper}`,
              value: sides * (size + 0.5),
            }),
          );
        }
        const story =
          level === 0
            ? `${value} people came to a concert, ${rounded}.`
            : pick(
                [
                  `A plank is x = ${value} m long, ${rounded}.`,
                  `A bag weighs x = ${value} kg, ${rounded}.`,
                ],
                random,
              );
        if (level === 0) {
          return askNumber(
            `${story} What is the smallest number of people that could have come?`,
            10 * size - 5,
            [
              [10 * size - 10, "That would round to the ten below."],
              [10 * size - 4, "One fewer would still round up."],
              [10 * size, "Smaller numbers round to this one as well."],
            ],
            level,
            random,
            help(10 * size - 5, { say: `${lower} still rounds up, so it can be ${lower}.` }),
          );
        }
        return choice(
          `${story} Which error interval is right?`,
          `${lower} ≤ x < ${upper}`,
          [
            [`${at(-10)} ≤ x < ${at(10)}`, "That is a whole unit each way. It is only half."],
            [
              `${lower} < x ≤ ${upper}`,
              "The lower bound rounds up, so it belongs. The upper bound does not.",
            ],
            [`${value} ≤ x < ${at(10)}`, "Smaller values can round up to it as well."],
            [`${lower} ≤ x ≤ ${upper}`, `${upper} rounds up, so it does not belong.`],
            [`${at(-0.5)} ≤ x < ${at(0.5)}`, "That would be the interval for 2 decimal places."],
          ],
          random,
          help(Number(lower), { say: `Together: ${lower} ≤ x < ${upper}.` }),
        );
      },
    },
  ],
};
