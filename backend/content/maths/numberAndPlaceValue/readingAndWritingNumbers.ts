import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Topic } from "../../types.ts";
import {
  askNumber,
  byLevel,
  matchPairs,
  type Rule,
  type Slip,
  typedNumber,
} from "../numberTools/makers.ts";
import { grouped, inWords, listed } from "../numberTools/words.ts";

const ZERO_HOLDS_THE_PLACE: Rule = {
  ruleId: "zero-holds-the-place",
  rule: "Write one digit for each place. A place that is not said gets a 0.",
  concept: "Without the 0, the digits would slide along and be worth something else.",
};

const ROMAN_NUMERALS: Rule = {
  ruleId: "roman-numerals",
  rule: "Add the letters up, but take a smaller letter away when it stands before a bigger one.",
  concept: "IX is quicker to carve than VIIII: one before ten.",
};

const ROMAN: readonly (readonly [letters: string, value: number])[] = [
  ["C", 100],
  ["XC", 90],
  ["L", 50],
  ["XL", 40],
  ["X", 10],
  ["IX", 9],
  ["V", 5],
  ["IV", 4],
  ["I", 1],
];

/** The pieces of a Roman numeral in order: 14 is X and IV. */
function romanPieces(n: number): (readonly [letters: string, value: number])[] {
  const piece = ROMAN.find(([, value]) => value <= n);
  return piece ? [piece, ...romanPieces(n - piece[1])] : [];
}

function toRoman(n: number): string {
  return romanPieces(n)
    .map(([letters]) => letters)
    .join("");
}

/** What a child reads who adds up all the letters, whatever their order. */
function addLetters(roman: string): number {
  const worth = new Map(ROMAN);
  return [...roman].reduce((sum, letter) => sum + worth.get(letter)!, 0);
}

/** What a child writes who never puts a smaller letter first: XIIII. */
function withoutShortcuts(n: number): string {
  const plain = ROMAN.filter(([letters]) => letters.length === 1);
  let left = n;
  return plain
    .map(([letter, value]) => {
      const times = Math.floor(left / value);
      left %= value;
      return letter.repeat(times);
    })
    .join("");
}

export const readingAndWritingNumbers: Topic = {
  id: "reading-and-writing-numbers",
  title: "Reading and writing numbers",
  year: 4,
  emoji: "🏛️",
  intro: "The same number can be said in words, written in digits, or carved in stone by a Roman.",
  skills: [
    {
      id: "numbers-in-words",
      label: "Numbers in words and digits",
      year: 3,
      emoji: "🗣️",
      standardCode: "Year 3 number · 3N2a",
      needs: ["value-of-a-digit"],
      make(level, random) {
        const [a, b, c] = shuffled([1, 2, 3, 4, 5, 6, 7, 8, 9], random) as [number, number, number];
        const first = 100 * a;
        const rest = byLevel(
          level,
          10 * b + c,
          pick([c, 10 * b], random),
          // Thirteen and its like are said the other way round: the three comes first.
          pick([10 + Math.max(b, 2), c], random),
        );
        const n = first + rest;
        const lastTwo = n % 100;
        const slips: Slip[] = [
          [
            Number(`${first}${rest}`),
            "You wrote both parts in full. Fit the second part into the zeros.",
          ],
          [
            Number(String(n).replaceAll("0", "")),
            "A place is missing. Put a 0 where nothing is said.",
          ],
          [
            n - lastTwo + 10 * (lastTwo % 10) + Math.floor(lastTwo / 10),
            "The tens and ones changed places.",
          ],
          [n + first / a, "Check the first digit again."],
        ];
        const help = {
          hint: "Every place needs a digit. What do you write where nothing is said?",
          ...taught({
            ...ZERO_HOLDS_THE_PLACE,
            steps: [
              { say: "Write the first part.", expr: inWords(first), value: grouped(first) },
              { say: "Write the second part.", expr: inWords(rest), value: rest },
              {
                say: "Fit the second part into the zeros of the first.",
                expr: `${grouped(first)} + ${rest}`,
                value: grouped(n),
              },
            ],
            visual: { kind: "place-value-chart", params: { value: n } },
          }),
        };
        const form = random();
        if (level > 0 && form < 0.25) {
          const digit = rest % 10 || b;
          const others = [
            first + digit,
            first + 10 * digit,
            10 * a + digit,
            first + 10 * digit + a,
          ];
          const alike = [n, ...others.filter((value) => value !== n)].slice(0, 4);
          return matchPairs(
            "Match the words to the digits.",
            alike.map((value) => [inWords(value), grouped(value)] as const),
            random,
            help,
          );
        }
        if (form < 0.6) {
          return typedNumber(`Write this number in digits: ${inWords(n)}.`, n, slips, help);
        }
        return choice(
          `How do you say ${grouped(n)}?`,
          inWords(n),
          slips.slice(1).map(([value, says]) => [inWords(value), says]),
          random,
          { ...help, hint: "In which place does the first digit stand? Say that part first." },
        );
      },
    },
    {
      id: "roman-numerals",
      label: "Roman numerals",
      year: 4,
      emoji: "🏛️",
      standardCode: "Year 4 number · 4N3b",
      needs: ["numbers-in-words"],
      make(level, random) {
        const n = byLevel(
          level,
          10 * randInt(0, 1, random) + pick([3, 4, 6, 7, 8, 9], random),
          10 * randInt(2, 9, random) + randInt(1, 9, random),
          10 * pick([4, 8, 9], random) + pick([3, 4, 6, 8, 9], random),
        );
        const roman = toRoman(n);
        const pieces = romanPieces(n);
        const help = {
          hint: "I is 1, V is 5, X is 10, L is 50 and C is 100.",
          ...taught({
            ...ROMAN_NUMERALS,
            steps: [
              ...pieces
                .filter(([letters]) => letters.length === 2)
                .map(([letters, value]) => {
                  const [small, big] = [...letters].map(addLetters) as [number, number];
                  return {
                    say: `In ${letters} the smaller letter comes first, so take it away.`,
                    expr: `${big} − ${small}`,
                    value,
                  };
                }),
              ...(pieces.length > 1
                ? [
                    {
                      say: "Add the pieces up.",
                      expr: pieces.map(([, value]) => value).join(" + "),
                      value: n,
                    },
                  ]
                : []),
            ],
          }),
        };
        const form = random();
        if (level === 0 && form < 0.25) {
          const others = [1, 4, 5, 6, 9, 10, 11, 15].filter((value) => value !== n);
          const numbers = [n, ...shuffled(others, random).slice(0, 3)];
          const pairs = numbers.map((value) => [toRoman(value), String(value)] as const);
          return matchPairs("Match each Roman numeral to its number.", pairs, random, help);
        }
        if (level < 2 && form < 0.5) {
          return choice(
            `How did the Romans write ${n}?`,
            roman,
            [
              [
                withoutShortcuts(n),
                "Four the same in a row are too many. Put a smaller letter first.",
              ],
              [toRoman(n + 1), "That is one too many."],
              [toRoman(n - 1), "That is one too few."],
              [toRoman(n + 5), "That is five too many. Look for the V."],
            ],
            random,
            {
              ...help,
              ...taught({
                ...ROMAN_NUMERALS,
                steps: [
                  {
                    say: `Split ${n} into Roman pieces: ${listed(pieces.map(([, value]) => value))}.`,
                  },
                  { say: `Write each piece in letters: ${roman}.`, value: roman },
                ],
              }),
            },
          );
        }
        const story = pick(
          byLevel(
            level,
            ["A chapter is numbered", "A king has the number", "A door in Rome is marked"],
            ["A page is numbered", "A seat in an old theatre is marked"],
            ["A stone in a Roman wall says", "An old list counts Roman soldiers:"],
          ),
          random,
        );
        return askNumber(
          `${story} ${roman}. What number is that?`,
          n,
          [
            [
              addLetters(roman),
              "You added every letter. A smaller one before a bigger one is taken away.",
            ],
            [n - 1, "Count the letters again. One is missing."],
            [n + 1, "Count the letters again. That is one too many."],
            [n + 5, "That is five too many. V is 5 and X is 10."],
          ],
          level,
          random,
          help,
        );
      },
    },
  ],
};
