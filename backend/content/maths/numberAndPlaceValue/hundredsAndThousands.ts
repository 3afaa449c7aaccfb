import { pick, type Random, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Topic } from "../../types.ts";
import {
  askNumber,
  buildFromBlocks,
  byLevel,
  fillTable,
  gap,
  putInOrder,
  type Rule,
  type Slip,
} from "../numberTools/makers.ts";
import { grouped } from "../numberTools/words.ts";
import { COMPARE_FROM_THE_LEFT } from "./numbersTo100.ts";

const PLACE_VALUE: Rule = {
  ruleId: "place-value",
  rule: "A digit is worth the digit times its place: a 4 in the hundreds is worth 400.",
  concept: "Each place is ten times the one on its right, so the same digit can be worth more.",
};

const CHANGE_ONE_PLACE: Rule = {
  ruleId: "change-one-place",
  rule: "To add or take away 10, 100 or 1,000, change the digit in that place by 1.",
  concept:
    "100 is one hundred, so only the hundreds change. Past 9 or below 0, the next place helps.",
};

/** The places from the right: the place with index 2 holds the hundreds. */
const PLACES = [
  "ones",
  "tens",
  "hundreds",
  "thousands",
  "ten thousands",
  "hundred thousands",
  "millions",
];

function digitAt(n: number, place: number): number {
  return Math.floor(n / 10 ** place) % 10;
}

/** A number of so many digits, all different and none of them 0. */
export function differentDigits(howMany: number, random: Random): number {
  return Number(shuffled([1, 2, 3, 4, 5, 6, 7, 8, 9], random).slice(0, howMany).join(""));
}

/** What one digit of a number is worth; the digit stands in the number only once. */
export function askDigitWorth(
  story: string,
  n: number,
  place: number,
  level: Level,
  random: Random,
): MadeQuestion {
  const digit = digitAt(n, place);
  const worth = digit * 10 ** place;
  const count = "Count the places from the right: ones, tens, hundreds and on.";
  return askNumber(
    `${story}What is the ${digit} worth in ${grouped(n)}?`,
    worth,
    [
      [digit, `${digit} is the digit. Its place makes it worth more.`],
      [worth * 10, `That is one place too high. ${count}`],
      [worth / 10, `That is one place too low. ${count}`],
      [
        n % 10 ** (place + 1),
        `That is the ${digit} with all that follows it. What is the ${digit} worth alone?`,
      ],
    ],
    level,
    random,
    {
      hint: count,
      ...taught({
        ...PLACE_VALUE,
        steps: [
          { say: `The ${digit} stands in the ${PLACES[place]}.` },
          {
            say: "Multiply the digit by its place.",
            expr: `${digit} × ${grouped(10 ** place)}`,
            value: grouped(worth),
          },
        ],
        visual: { kind: "place-value-chart", params: { value: n, pick: place } },
      }),
    },
  );
}

const COUNTERS = [
  ["The counter at a museum door shows", "visitors"],
  ["A charity run has", "runners"],
  ["A video has", "views"],
  ["A library has", "books"],
  ["A stadium has sold", "tickets"],
] as const;

export const hundredsAndThousands: Topic = {
  id: "hundreds-and-thousands",
  title: "Hundreds and thousands",
  year: 3,
  emoji: "🏟️",
  intro: "Stadium crowds, page numbers, mountain heights: ten digits are enough to write them all.",
  skills: [
    {
      id: "value-of-a-digit",
      label: "What a digit is worth",
      year: 3,
      emoji: "🔍",
      standardCode: "Year 3 number · 3N3",
      needs: ["tens-and-ones"],
      make(level, random) {
        const n = differentDigits(3, random);
        if (level === 2 || random() < 0.7) {
          return askDigitWorth("", n, randInt(1, 2, random), level, random);
        }
        // The medium level has no tens, so one column stays empty.
        const built = level === 0 ? n : n - 10 * digitAt(n, 1);
        return buildFromBlocks(`Build ${built} with hundreds, tens and ones.`, built, {
          hint: "Read the digits from the left: hundreds, then tens, then ones.",
          ...taught({
            ...PLACE_VALUE,
            steps: [
              { say: `Take ${digitAt(built, 2)} from the hundreds.` },
              digitAt(built, 1) === 0
                ? { say: "Leave the tens empty.", why: "The 0 says that there are no tens." }
                : { say: `Take ${digitAt(built, 1)} from the tens.` },
              { say: `Take ${digitAt(built, 0)} from the ones.` },
            ],
            visual: { kind: "place-value-chart", params: { value: built } },
          }),
        });
      },
    },
    {
      id: "ten-hundred-thousand-more",
      label: "10, 100 or 1,000 more or less",
      year: 4,
      emoji: "⬆️",
      standardCode: "Year 4 number · 4N2b",
      needs: ["value-of-a-digit"],
      make(level, random) {
        const place = pick(byLevel(level, [1, 2], [2, 3], [1, 2]), random);
        const size = 10 ** place;
        const isMore = random() < 0.5;
        const n = differentDigits(byLevel(level, 3, 4, 4), random);
        // The hard level needs the next place too: 10 more than 3,295, 100 less than 4,062.
        const digit = level === 2 ? (isMore ? 9 : 0) : randInt(2, 8, random);
        const start = n + (digit - digitAt(n, place)) * size;
        const change = isMore ? size : -size;
        const help = {
          hint: `Which digit counts the ${PLACES[place]}? What comes ${isMore ? "after" : "before"} it?`,
          ...taught({
            ...CHANGE_ONE_PLACE,
            steps: [
              { say: `Find the ${PLACES[place]} in ${grouped(start)}: the digit is ${digit}.` },
              {
                say:
                  level === 2
                    ? `There is no digit ${isMore ? "after 9" : "before 0"}, so the next place changes too.`
                    : `Make that digit one ${isMore ? "more" : "less"}.`,
                expr: `${grouped(start)} ${isMore ? "+" : "−"} ${grouped(size)}`,
                value: grouped(start + change),
              },
            ],
            visual: { kind: "place-value-chart", params: { value: start, pick: place } },
          }),
        };
        if (random() < 0.3) {
          return fillTable(
            "Fill in the missing numbers.",
            [`${grouped(size)} less`, "Number", `${grouped(size)} more`],
            [[gap(start - size), grouped(start), gap(start + size)]],
            help,
          );
        }
        const slips: Slip[] = [
          [start - change, `That went the wrong way. It should be ${isMore ? "more" : "less"}.`],
          [start + change / 10, "You changed the place after it, on the right."],
          [start + change * 10, "You changed the place before it, on the left."],
          [start, "That is the number you started from."],
        ];
        const [shows, things] = pick(COUNTERS, random);
        return askNumber(
          `${shows} ${grouped(start)} ${things}. What is ${grouped(size)} ${isMore ? "more" : "less"}?`,
          start + change,
          slips.filter(([value]) => value >= 0),
          level,
          random,
          help,
        );
      },
    },
    {
      id: "order-numbers-to-10000",
      label: "Order numbers to 10,000",
      year: 4,
      emoji: "⛰️",
      standardCode: "Year 4 number · 4N2a",
      needs: ["value-of-a-digit", "compare-numbers-to-100"],
      make(level, random) {
        // The same three digits in other places, so that only the places decide.
        const [a, b, c] = [...String(differentDigits(3, random))] as [string, string, string];
        const thousands = level === 0 ? "" : String(randInt(1, 8, random));
        const numbers = [a + b + c, a + c + b, b + a + c, c + b + a].map((n) =>
          Number(thousands + n),
        );
        // With three digits among four: a big first digit must not win.
        if (level === 2) numbers[3] = Number(`9${b}${c}`);
        const ordered = numbers.sort((x, y) => x - y) as [number, number, number, number];
        const help = {
          hint: "Count the digits first. With as many digits, compare them from the left.",
          ...taught({
            ...COMPARE_FROM_THE_LEFT,
            steps: [
              { say: "Count the digits.", why: "A number with more digits is greater." },
              { say: "Compare the first digits, then the next, until two are different." },
              {
                say: `${grouped(ordered[0])} is the smallest, ${grouped(ordered[3])} the greatest.`,
              },
            ],
            visual: { kind: "place-value-chart", params: { value: ordered[3] } },
            exam: {
              archetype: "Put numbers in order of size.",
              trap: "Starting from the wrong end: read whether smallest or greatest comes first.",
              check: "Read your list aloud. Does every number go the same way?",
              marks: 1,
              commandWord: "Order",
              earns: ["every number in its place"],
            },
          }),
        };
        const [, low, high] = ordered;
        if (random() < 0.3) {
          const between = grouped(randInt(low + 1, high - 1, random));
          return choice(
            `Which number lies between ${grouped(low)} and ${grouped(high)}?`,
            between,
            [
              [grouped(low - randInt(1, 9, random)), `That is less than ${grouped(low)}.`],
              [grouped(high + randInt(1, 9, random)), `That is more than ${grouped(high)}.`],
              [grouped(high + 100), `That is more than ${grouped(high)}.`],
            ],
            random,
            {
              hint: "It must be more than the first number and less than the second.",
              ...taught({
                ...COMPARE_FROM_THE_LEFT,
                steps: [
                  { say: `Leave out what is less than ${grouped(low)}.` },
                  { say: `Leave out what is more than ${grouped(high)}.` },
                  { say: `${between} is left.`, value: between },
                ],
                visual: {
                  kind: "number-line",
                  params: { min: low, max: high, mark: Number(between.replace(",", "")) },
                },
              }),
            },
          );
        }
        const story = pick(
          [
            "Four hills have these heights in metres.",
            "Four videos have these numbers of views.",
            "Four schools collected these numbers of bottle tops.",
            "Four players scored these points.",
          ],
          random,
        );
        const isDown = level === 2 && random() < 0.5;
        return putInOrder(
          `${story} Put them in order, ${isDown ? "greatest" : "smallest"} first.`,
          (isDown ? ordered.toReversed() : ordered).map(grouped),
          isDown ? ["greatest", "smallest"] : ["smallest", "greatest"],
          random,
          help,
        );
      },
    },
  ],
};
