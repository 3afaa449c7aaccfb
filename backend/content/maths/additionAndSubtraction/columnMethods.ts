import { pick, randInt } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { askNumber, byLevel, fillTable, gap, type Rule, sized } from "../numberTools/makers.ts";
import { grouped, twoChildren } from "../numberTools/words.ts";

const COLUMN_ADDITION: Rule = {
  ruleId: "column-addition",
  rule: "Line up the places and add from the right. Carry ten of one place as one of the next.",
  concept: "Ten ones are one ten and ten tens are one hundred, so nothing gets lost.",
};

const COLUMN_SUBTRACTION: Rule = {
  ruleId: "column-subtraction",
  rule: "Line up the places and subtract from the right. When a digit is too small, exchange one from the next place for ten.",
  concept: "One ten is still worth ten when you break it into ones.",
};

const DRAW_BARS: Rule = {
  ruleId: "draw-the-story",
  rule: "Draw a bar for each amount, find what you can, then use it for the question.",
  concept: "A longer story is two short sums. The first answer is a piece of the second.",
};

/** The digits from the ones up. */
function digitsOf(n: number, places: number): number[] {
  return Array.from({ length: places }, (_, place) => Math.floor(n / 10 ** place) % 10);
}

function fromDigits(digits: readonly number[]): number {
  return digits.reduce((sum, digit, place) => sum + digit * 10 ** place, 0);
}

/** What a child gets who works on each column alone and never carries or exchanges. */
function columnByColumn(a: number, b: number, join: (x: number, y: number) => number): number {
  const [first, second] = [digitsOf(a, 5), digitsOf(b, 5)];
  return fromDigits(first.map((digit, place) => join(digit, second[place]!)));
}

const HEADINGS = ["O", "T", "H", "Th"];
const PLACE_NAMES = ["ones", "tens", "hundreds", "thousands"];

/** The sum as it stands on squared paper, with the digits of the answer left out. */
function columnTable(a: number, b: number, sign: string, answer: number) {
  const places = String(Math.max(a, answer)).length;
  const row = (n: number) =>
    digitsOf(n, places).map((digit, place) => (n < 10 ** place && place > 0 ? "" : digit));
  return {
    headers: ["", ...HEADINGS.slice(0, places).reverse()],
    rows: [
      ["", ...row(a).reverse()],
      [sign, ...row(b).reverse()],
      ["=", ...digitsOf(answer, places).reverse().map(gap)],
    ],
  };
}

export const columnMethods: Topic = {
  id: "column-methods",
  title: "Column methods",
  year: 4,
  emoji: "🏗️",
  intro: "With columns you can add and take away numbers of any size, one small sum at a time.",
  skills: [
    {
      id: "column-addition",
      label: "Column addition",
      year: 3,
      emoji: "🏗️",
      standardCode: "Year 3 calculations · 3C2",
      needs: ["add-two-digit-numbers", "value-of-a-digit"],
      isWritten: true,
      make(level, random) {
        // The first place never carries, so the answer has as many digits.
        const carries = byLevel(level, [true, false], [false, true], [true, true]);
        const pairs = carries.map((isCarry) => {
          const x = randInt(isCarry ? 3 : 1, isCarry ? 9 : 6, random);
          return [x, isCarry ? randInt(10 - x, 9, random) : randInt(0, 8 - x, random)] as const;
        });
        pairs.push([randInt(1, 4, random), randInt(1, 4, random)]);
        const [a, b] = [fromDigits(pairs.map(([x]) => x)), fromDigits(pairs.map(([, y]) => y))];
        const sum = a + b;
        let carried = 0;
        const steps = pairs.map(([x, y], place) => {
          const column = x + y + carried;
          const expr = carried ? `${x} + ${y} + 1` : `${x} + ${y}`;
          carried = column >= 10 ? 1 : 0;
          return {
            say: `Add the ${PLACE_NAMES[place]}.${carried ? ` Write ${column % 10} and carry 1.` : ""}`,
            expr,
            value: column,
          };
        });
        const help = {
          hint: "Start with the ones. What do you do when a column makes ten or more?",
          ...taught({
            ...COLUMN_ADDITION,
            steps: [...steps, { say: `Read the digits: ${grouped(sum)}.`, value: grouped(sum) }],
            visual: { kind: "place-value-chart", params: { value: sum, hi: 2 } },
          }),
        };
        if (random() < 0.35) {
          const { headers, rows } = columnTable(a, b, "+", sum);
          return fillTable("Add in columns. Write one digit in each box.", headers, rows, help);
        }
        const question = pick(
          [
            `A school has ${grouped(a)} books. It buys ${grouped(b)} more. How many books does it have now?`,
            `${grouped(a)} people come to a concert on Saturday and ${grouped(b)} on Sunday. How many is that?`,
            `Work out ${grouped(a)} + ${grouped(b)}.`,
          ],
          random,
        );
        return askNumber(
          question,
          sum,
          [
            [
              columnByColumn(a, b, (x, y) => (x + y) % 10),
              "Carry the ten: add 1 in the next column.",
            ],
            [sum - 10, "One carried 1 got lost in the tens."],
            [sum + 10, "Check the tens: there is one too many."],
            [sum + 100, "Check the hundreds: there is one too many."],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "column-subtraction",
      label: "Column subtraction",
      year: 4,
      emoji: "🧗",
      standardCode: "Year 4 calculations · 4C2",
      needs: ["subtract-two-digit-numbers", "column-addition"],
      isWritten: true,
      make(level, random) {
        const tooSmall = () => {
          const below = randInt(2, 9, random);
          return [randInt(0, below - 1, random), below] as const;
        };
        const bigEnough = () => {
          const below = randInt(1, 4, random);
          return [randInt(below + 2, 9, random), below] as const;
        };
        // One exchange, then two; the hard level has to exchange across a 0.
        const pairs = byLevel(
          level,
          [tooSmall(), bigEnough(), bigEnough()],
          [tooSmall(), tooSmall(), bigEnough()],
          [tooSmall(), [0, randInt(1, 9, random)] as const, tooSmall(), bigEnough()],
        );
        const [a, b] = [fromDigits(pairs.map(([x]) => x)), fromDigits(pairs.map(([, y]) => y))];
        const left = a - b;
        let exchanged = 0;
        const steps = pairs.map(([x, y], place) => {
          const have = x - exchanged;
          exchanged = have < y ? 1 : 0;
          const top = have + 10 * exchanged;
          return {
            say: exchanged
              ? `There are too few ${PLACE_NAMES[place]}. Exchange one from the next place.`
              : `Subtract the ${PLACE_NAMES[place]}.`,
            expr: `${top} − ${y}`,
            value: top - y,
          };
        });
        const help = {
          hint: "Start with the ones. Is the top digit big enough?",
          ...taught({
            ...COLUMN_SUBTRACTION,
            steps: [...steps, { say: `Read the digits: ${grouped(left)}.`, value: grouped(left) }],
            visual: { kind: "bar-model", params: { op: "sub", x: a, y: b } },
            exam: {
              archetype: "Subtract with a written method.",
              trap: "Taking the smaller digit from the bigger one, whichever is on top.",
              check: "Add your answer to the number you took away. Are you back at the start?",
              marks: 1,
              commandWord: "Calculate",
              earns: ["the right answer"],
            },
          }),
        };
        if (random() < 0.3) {
          const { headers, rows } = columnTable(a, b, "−", left);
          return fillTable(
            "Subtract in columns. Write one digit in each box.",
            headers,
            rows,
            help,
          );
        }
        const question = pick(
          [
            `A stadium has ${grouped(a)} seats. ${grouped(b)} are taken. How many are free?`,
            `A walk is ${grouped(a)} metres long. You have walked ${grouped(b)} metres. How many are left?`,
            `Work out ${grouped(a)} − ${grouped(b)}.`,
          ],
          random,
        );
        return askNumber(
          question,
          left,
          [
            [
              columnByColumn(a, b, (x, y) => Math.abs(x - y)),
              "Always take the bottom digit from the top one. Exchange when the top is too small.",
            ],
            [left + 10, "After an exchange, the next digit is one less."],
            [left + 100, "After an exchange, the next digit is one less. Check the hundreds."],
            [a + b, "You added. Here something is taken away."],
          ],
          level,
          random,
          help,
        );
      },
    },
    {
      id: "two-step-problems",
      label: "Two-step problems",
      year: 4,
      emoji: "🧭",
      standardCode: "Year 4 calculations · 4C4",
      needs: ["column-addition", "column-subtraction"],
      make(level, random) {
        const [ann, bob] = twoChildren(random);
        const a = sized(level, random, [30, 60], [120, 480], [1100, 4800]);
        const b = sized(level, random, [11, 29], [15, 95], [110, 950]);
        const exam = {
          archetype: "Solve a story with two steps.",
          trap: "Stopping after the first step.",
          check: "Read the last sentence again. Is that what you worked out?",
          marks: 2,
          commandWord: "How many",
          earns: ["a right first step", "the right answer"],
        };
        if (level === 0) {
          const whole = a + b + randInt(12, 40, random);
          const left = whole - a - b;
          return askNumber(
            `A book has ${whole} pages. ${ann} reads ${a} pages on Monday and ${b} on Tuesday. How many pages are left?`,
            left,
            [
              [a + b, "That is how many pages were read. How many are left?"],
              [whole - a, `Take away Tuesday's pages as well.`],
              [whole - b, `Take away Monday's pages as well.`],
            ],
            level,
            random,
            {
              figure: {
                type: "bar-model",
                whole: `${whole} pages`,
                parts: [
                  { v: a, label: String(a) },
                  { v: b, label: String(b) },
                  { v: left, label: "?", unknown: true },
                ],
              },
              hint: "How many pages are read on both days together?",
              ...taught({
                ...DRAW_BARS,
                steps: [
                  { say: "Add the pages that were read.", expr: `${a} + ${b}`, value: a + b },
                  {
                    say: "Take them from the whole book.",
                    expr: `${whole} − ${a + b}`,
                    value: left,
                  },
                ],
                visual: { kind: "bar-model", params: { op: "sub", x: whole, y: a + b } },
                exam,
              }),
            },
          );
        }
        const isMore = random() < 0.5;
        const other = isMore ? a + b : a - b;
        const total = a + other;
        const [does, things] = pick(
          [
            ["scores", "points"],
            ["walks", "steps"],
            ["collects", "bottle tops"],
          ] as const,
          random,
        );
        return askNumber(
          `${ann} ${does} ${grouped(a)} ${things}. ${bob} ${does} ${grouped(b)} ${isMore ? "more" : "fewer"} than ${ann}. How many ${things} is that altogether?`,
          total,
          [
            [other, `That is only what ${bob} has. The question asks for both.`],
            [a + b, `${grouped(b)} is only the difference, not what ${bob} has.`],
            [
              2 * a + (isMore ? -b : b),
              `${bob} has ${isMore ? "more" : "fewer"}. Did you ${isMore ? "add" : "subtract"} the difference?`,
            ],
            [2 * a, `${bob} does not have as many as ${ann}.`],
          ],
          level,
          random,
          {
            figure: {
              type: "bar-model",
              parts: [{ v: a, label: `${ann}: ${grouped(a)}` }],
              compare: { v: other, label: `${bob}: ?` },
              gapLabel: grouped(b),
            },
            hint: `How many does ${bob} have?`,
            ...taught({
              ...DRAW_BARS,
              steps: [
                {
                  say: `Find out what ${bob} has.`,
                  expr: `${grouped(a)} ${isMore ? "+" : "−"} ${grouped(b)}`,
                  value: grouped(other),
                },
                {
                  say: "Add both.",
                  expr: `${grouped(a)} + ${grouped(other)}`,
                  value: grouped(total),
                },
              ],
              visual: { kind: "bar-model", params: { op: "add", x: a, y: other } },
              exam,
            }),
          },
        );
      },
    },
  ],
};
