import { pick, randInt } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import {
  askNumber,
  byLevel,
  placeOnLine,
  putInOrder,
  type Rule,
  type Slip,
  sized,
  typedNumber,
} from "../numberTools/makers.ts";
import { child, grouped, tidy } from "../numberTools/words.ts";
import { askDigitWorth, differentDigits } from "./hundredsAndThousands.ts";
import { COMPARE_FROM_THE_LEFT } from "./numbersTo100.ts";

export const ROUNDING: Rule = {
  ruleId: "rounding",
  rule: "Look at the digit after the place you round to. 5 or more rounds up, 4 or less rounds down.",
  concept:
    "Rounding picks the nearest neighbour. Half-way and beyond lies nearer to the upper one.",
};

const POPULATIONS = [
  "A city has this many people:",
  "A film was watched this many times:",
  "A song was played this many times:",
  "A game was downloaded this many times:",
];

/** The steps and picture of rounding `value` to a whole number of `unit`s. */
function teachRounding(value: number, unit: number, answer: string) {
  const low = tidy(Math.floor(tidy(value / unit)) * unit);
  const high = tidy(low + unit);
  const middle = tidy(low + unit / 2);
  return {
    ...ROUNDING,
    steps: [
      { say: `Find the neighbours: ${grouped(low)} and ${grouped(high)}.` },
      {
        say: `Half-way is ${grouped(middle)}, and ${grouped(value)} is ${
          value === middle ? "exactly there" : value > middle ? "past it" : "not there yet"
        }.`,
      },
      { say: `So it rounds ${value >= middle ? "up" : "down"} to ${answer}.`, value: answer },
    ],
    visual: { kind: "number-line", params: { min: low, max: high, mark: value, step: unit / 10 } },
  };
}

const NEAREST = ["the nearest whole number", "1 decimal place", "2 decimal places"] as const;

/** A number that is said in lakhs and thousands, to write in digits. */
function fromLakhs(level: Level, random: Random): MadeQuestion {
  const lakhs = sized(level, random, [2, 9], [11, 99], [11, 99]);
  const thousands = level === 0 ? randInt(11, 99, random) : randInt(1, 9, random);
  const rest = level === 2 ? randInt(2, 98, random) : randInt(101, 999, random);
  const n = 100_000 * lakhs + 1000 * thousands + rest;
  return typedNumber(
    `Write this number in digits: ${lakhs} lakh ${thousands} thousand ${rest}.`,
    n,
    [
      [
        Number(`${lakhs}${thousands}${rest}`),
        "A place is missing. The thousands need two digits, and the rest needs three.",
      ],
      [n * 10, "There is a digit too many. How many come after the lakhs?"],
      [1000 * lakhs + thousands, "After the lakhs there are five more digits."],
    ],
    {
      hint: "After the lakhs come two digits for the thousands and three for the rest.",
      ...taught({
        ruleId: "lakhs-and-thousands",
        rule: "Lakhs, then two digits for the thousands, then three digits for the rest.",
        concept: "The commas stand where you pause: 12,34,567 is 12 lakh, 34 thousand, 567.",
        steps: [
          { say: `Write the lakhs: ${lakhs}.` },
          { say: `Write the thousands with two digits: ${String(thousands).padStart(2, "0")}.` },
          { say: `Write the rest with three digits: ${String(rest).padStart(3, "0")}.` },
          { say: "Put them side by side.", value: grouped(n) },
        ],
        visual: { kind: "place-value-chart", params: { value: n } },
      }),
    },
  );
}

export const bigNumbersAndRounding: Topic = {
  id: "big-numbers-and-rounding",
  title: "Big numbers and rounding",
  year: 5,
  emoji: "🌆",
  intro: "Nobody says that a city has 8,961,989 people. Read big numbers, then say them simply.",
  skills: [
    {
      id: "numbers-to-ten-million",
      label: "Numbers to 10,000,000",
      year: 5,
      emoji: "🌆",
      standardCode: "Year 5 number · 5N3a",
      needs: ["order-numbers-to-10000"],
      make(level, random, { region } = HOMES.uk) {
        if (region === "in" && random() < 0.4) return fromLakhs(level, random);
        const size = byLevel(level, 5, 6, 7);
        const n = differentDigits(size, random);
        const story = pick(POPULATIONS, random);
        if (random() < 0.5) {
          const place = randInt(byLevel(level, 2, 3, 4), size - 1, random);
          return askDigitWorth(`${story} ${grouped(n)}. `, n, place, level, random);
        }
        const digits = [...String(n)];
        const swapped = (i: number, j: number) => {
          const copy = [...digits];
          [copy[i], copy[j]] = [copy[j]!, copy[i]!];
          return Number(copy.join(""));
        };
        const numbers = [n, swapped(0, 1), swapped(1, 2), Number(digits.slice(1).join(""))];
        const ordered = numbers.sort((a, b) => a - b).map(grouped);
        return putInOrder(
          "Put the numbers in order, smallest first.",
          ordered,
          ["smallest", "greatest"],
          random,
          {
            hint: "Count the digits first. With as many digits, compare them from the left.",
            ...taught({
              ...COMPARE_FROM_THE_LEFT,
              steps: [
                { say: "Count the digits.", why: "A number with more digits is greater." },
                { say: "With as many digits, compare them from the left until two are different." },
                { say: `${ordered[0]} is the smallest, ${ordered[3]} the greatest.` },
              ],
              visual: { kind: "place-value-chart", params: { value: n, pick: size - 1 } },
            }),
          },
        );
      },
    },
    {
      id: "round-whole-numbers",
      label: "Round to 10, 100 and 1,000",
      year: 4,
      emoji: "🎯",
      standardCode: "Year 4 number · 4N4b",
      needs: ["order-numbers-to-10000"],
      make(level, random) {
        const unit = pick(byLevel(level, [10], [10, 100], [100, 1000]), random);
        const drawn = sized(level, random, [11, 98], [111, 989], [1011, 9989]);
        const value = drawn % unit === 0 ? drawn + randInt(1, 9, random) : drawn;
        const down = Math.floor(value / unit) * unit;
        const answer = Math.round(value / unit) * unit;
        const help = {
          hint: `Which two ${unit === 10 ? "tens" : unit === 100 ? "hundreds" : "thousands"} does it lie between? Which one is nearer?`,
          ...taught({
            ...teachRounding(value, unit, grouped(answer)),
            exam: {
              archetype: "Round a number to a given place.",
              trap: "Looking at the last digit instead of the digit after the place you round to.",
              check: "Is your answer one of the two neighbours, and the nearer one?",
              marks: 1,
              commandWord: "Round",
              earns: ["the number rounded the right way, with its zeros"],
            },
          }),
        };
        if (level === 0 && random() < 0.4) {
          return placeOnLine(
            `Round ${value} to the nearest 10. Show your answer on the line.`,
            answer,
            { min: 0, max: 100, step: 10 },
            help,
          );
        }
        const story = pick(
          [
            `${child(random)} walked ${grouped(value)} steps.`,
            `A museum had ${grouped(value)} visitors.`,
            `A jar holds ${grouped(value)} beads.`,
            `A bush has ${grouped(value)} leaves.`,
          ],
          random,
        );
        const other = answer === down ? down + unit : down;
        const slips: Slip[] = [
          [
            other,
            answer === down
              ? "That is the neighbour above, but the number lies nearer to the one below."
              : "That is the neighbour below, but 5 or more rounds up.",
          ],
          unit === 10
            ? [Math.round(value / 100) * 100, "That is rounded to the nearest 100."]
            : [Math.round(value / 10) * 10, "That is rounded to the nearest 10."],
          [answer / 10, "Keep the zeros: the number must stay about as big as it was."],
          [answer + unit, "Too far: choose one of its two neighbours."],
        ];
        return askNumber(
          `${story} Round this to the nearest ${grouped(unit)}.`,
          answer,
          slips,
          level,
          random,
          { step: unit, ...help },
        );
      },
    },
    {
      id: "round-decimals",
      label: "Round decimals",
      year: 5,
      emoji: "⏱️",
      standardCode: "Year 5 fractions · 5F7",
      needs: ["round-whole-numbers"],
      make(level, random) {
        // Whole numbers keep the sums exact: 4.27 is 427 hundredths.
        const digits = 10 * randInt(11, level === 2 ? 999 : 99, random) + randInt(1, 9, random);
        const value = tidy(digits / 10 ** (level + 1));
        const write = (n: number) => (n / 10 ** level).toFixed(level);
        const answer = Math.round(digits / 10);
        const isUp = digits % 10 >= 5;
        const story = pick(
          [
            `A runner takes ${value} seconds.`,
            `A parcel weighs ${value} kg.`,
            `A snail crawls ${value} metres.`,
            `A plank is ${value} metres long.`,
          ],
          random,
        );
        return choice(
          `${story} Round ${value} to ${NEAREST[level]}.`,
          write(answer),
          [
            isUp
              ? [write(answer - 1), "The next digit is 5 or more, so round up."]
              : [write(answer + 1), "The next digit is 4 or less, so the place stays as it is."],
            level === 0
              ? [String(10 * Math.round(digits / 100)), "That is rounded to the nearest ten."]
              : [
                  (Math.round(digits / 100) / 10 ** (level - 1)).toFixed(level - 1),
                  "That keeps one decimal place too few.",
                ],
            [write(answer + (isUp ? 1 : -1)), "Too far: choose one of its two neighbours."],
          ],
          random,
          {
            hint: "Draw a line after the last place you keep. Which digit comes next?",
            ...taught(teachRounding(value, 10 ** -level, write(answer))),
          },
        );
      },
    },
  ],
};
