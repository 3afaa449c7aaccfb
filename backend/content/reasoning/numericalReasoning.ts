import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import type { VisualSpec } from "../../../src/questions/types.ts";
import { choice, type Mistake, numberChoice, taught, typed } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import { SAME_CHANGE, SAME_LINK, UNDO, WHOLE_MINUS_PART } from "./rules.ts";

/** How a row of numbers goes on, and the wrong next number of a child who half sees it. */
interface NumberRule {
  says: string;
  /** The sum that gives the last term. */
  expr: string;
  terms: number[];
  slips: (readonly [number, string])[];
}

function steadyRule(step: number, start: number, count: number): NumberRule {
  const terms = Array.from({ length: count }, (_, i) => start + step * i);
  const last = terms.at(-1) as number;
  const way = step > 0 ? "Add" : "Take away";
  const size = Math.abs(step);
  return {
    says: `${way} ${size} each time.`,
    expr: `${last - step} ${step > 0 ? "+" : "−"} ${size}`,
    terms,
    slips: [
      [last - Math.sign(step), `Nearly. ${way} ${size}, not ${size - 1}.`],
      [last + Math.sign(step), `Nearly. ${way} ${size}, not ${size + 1}.`],
      [last - 2 * step, "You went the wrong way. See whether the numbers grow or shrink."],
    ],
  };
}

function numberRule(level: Level, random: Random): NumberRule {
  if (level === 0) {
    const step = randInt(2, 9, random) * pick([1, -1], random);
    return steadyRule(step, step > 0 ? randInt(1, 20, random) : randInt(45, 60, random), 5);
  }
  const kind = randInt(0, 2, random);
  if (level === 1 && kind === 0) {
    const first = randInt(2, 5, random);
    const terms = [1, 2, 4, 8, 16].map((n) => n * first);
    const [, , , d = 0, last = 0] = terms;
    return {
      says: "Double each time.",
      expr: `${d} × 2`,
      terms,
      slips: [
        [d + (d - (terms[2] as number)), "You added the last jump again. The jumps grow."],
        [last - 2, "Nearly. Check your doubling."],
      ],
    };
  }
  if (level === 1 && kind === 1) {
    const first = randInt(2, 5, random);
    const terms = [16, 8, 4, 2, 1].map((n) => n * first);
    return {
      says: "Halve each time.",
      expr: `${2 * first} ÷ 2`,
      terms,
      slips: [
        [0, "You took away the last jump again. The jumps get smaller."],
        [2 * first, "This is the last number again. Halve it once more."],
        [first + 1, "Nearly. Check your halving."],
      ],
    };
  }
  if (level === 1) {
    const start = randInt(1, 12, random);
    const jump = randInt(1, 4, random);
    const terms = [0, 1, 2, 3, 4].map((n) => start + n * jump + (n * (n - 1)) / 2);
    const [, , c = 0, d = 0] = terms;
    return {
      says: `The jumps grow by one: +${jump}, +${jump + 1}, +${jump + 2}, +${jump + 3}.`,
      expr: `${d} + ${jump + 3}`,
      terms,
      slips: [
        [d + (d - c), "You used the last jump again. Each jump is one more than the one before."],
        [d + jump, "You used the first jump. Look at how the jumps change."],
      ],
    };
  }
  if (kind === 0) {
    const add = randInt(-1, 3, random);
    const from = randInt(2, 5, random);
    const terms = [0, 1, 2, 3, 4].map((n) => (from + n) ** 2 + add);
    const [, , c = 0, d = 0] = terms;
    const extra = add === 0 ? "" : add > 0 ? `, plus ${add}` : ", minus 1";
    return {
      says: `These are square numbers${extra}: ${from} × ${from}${extra}, ${from + 1} × ${from + 1}${extra} and so on.`,
      expr: `${from + 4} × ${from + 4}${add === 0 ? "" : add > 0 ? ` + ${add}` : " − 1"}`,
      terms,
      slips: [
        [d + (d - c), "You used the last jump again. The jumps grow by 2 each time."],
        [d + (d - c) + 1, "The jumps grow by 2 each time, not by 1."],
      ],
    };
  }
  if (kind === 1) {
    const first = randInt(1, 4, random);
    const terms = [first];
    for (let i = 0; i < 4; i++) terms.push((terms[i] as number) * 2 + 1);
    const d = terms[3] as number;
    return {
      says: "Double and add 1 each time.",
      expr: `${d} × 2 + 1`,
      terms,
      slips: [
        [2 * d, "You doubled. Something is added as well."],
        [2 * d + 2, "Nearly. Check what is added after doubling."],
      ],
    };
  }
  const terms = [randInt(1, 4, random), randInt(3, 7, random)];
  for (let i = 0; i < 4; i++) terms.push((terms[i] as number) + (terms[i + 1] as number));
  const [d = 0, e = 0] = terms.slice(3);
  return {
    says: "Add the last two numbers to get the next one.",
    expr: `${d} + ${e}`,
    terms,
    slips: [
      [e + (e - d), "You used the last jump again. Look at two numbers at a time."],
      [2 * e, "You doubled. Test this on the numbers before."],
    ],
  };
}

function numberSequence(level: Level, random: Random): MadeQuestion {
  const { says, expr, terms, slips } = numberRule(level, random);
  const shown = terms.slice(0, -1);
  const answer = terms.at(-1) as number;
  const jumps = shown.slice(1).map((term, i) => term - (shown[i] as number));
  const jump = (size: number) => (size < 0 ? `−${-size}` : `+${size}`);
  return numberChoice(`Which number comes next?\n${shown.join(",  ")},  ?`, answer, slips, random, {
    hint: "Write the jump between each pair of neighbours.",
    ...taught({
      steps: [
        { say: `Write down the jumps: ${jumps.map(jump).join(", ")}.` },
        { say: says, expr, value: answer },
      ],
      ...SAME_CHANGE,
      concept: "A sequence grows by a rule. The rule must fit every jump, not only the first.",
      visual: {
        kind: "graph",
        params: {
          kind: "line",
          xs: terms.map((_, i) => i + 1),
          ys: terms,
          xLabel: "place",
          yLabel: "number",
        },
      },
      exam: {
        archetype: "Number sequences",
        trap: "Trusting a rule that fits only the first two numbers.",
        check: "Run your rule from the first number and see if you meet every other one.",
        marks: 1,
      },
    }),
  });
}

function twoSequences(level: Level, random: Random): MadeQuestion {
  const [up = 2, other = 3] = shuffled([2, 3, 4, 5, 6], random);
  const steps = [up, level === 0 ? other : -other];
  const starts = [
    randInt(1, 9, random),
    level === 0 ? randInt(10, 20, random) : randInt(30, 45, random),
  ];
  const at = (place: number) =>
    (starts[place % 2] as number) + (steps[place % 2] as number) * Math.floor(place / 2);
  const terms = Array.from({ length: 8 }, (_, place) => at(place));
  const gap = level === 2 ? randInt(2, 5, random) : randInt(6, 7, random);
  const shown = terms.slice(0, Math.max(gap + 1, level === 2 ? 8 : 0));
  const answer = terms[gap] as number;
  const own = terms.filter((_, place) => place % 2 === gap % 2);
  const change = steps[gap % 2] as number;
  const before = terms[gap - 1] as number;
  const says = (size: number) => (size > 0 ? `goes up by ${size}` : `goes down by ${-size}`);
  return numberChoice(
    `Two sequences take turns. Which number is missing?\n${shown.map((n, i) => (i === gap ? "?" : n)).join(",  ")}`,
    answer,
    [
      [
        before + change,
        "You went on from the neighbour. Skip it: it belongs to the other sequence.",
      ],
      [answer - change, "This is the number before it in its own sequence."],
      [answer + Math.sign(change), `Check the jump: this sequence ${says(change)}.`],
    ].filter((mistake): mistake is [number, string] => Number(mistake[0]) >= 0),
    random,
    {
      hint: "Cover every second number and look at the ones that are left.",
      ...taught({
        steps: [
          {
            say: "Take every second number.",
            expr: own.map((n) => (n === answer ? "?" : n)).join(", "),
          },
          {
            say: `This sequence ${says(change)} each time.`,
            expr: `${answer - change} ${change > 0 ? "+" : "−"} ${Math.abs(change)}`,
            value: answer,
          },
        ],
        rule: "When the numbers jump up and down, read every second one.",
        ruleId: "read-every-second-one",
        concept: "Two simple patterns mixed together look like chaos until you take them apart.",
        visual: {
          kind: "graph",
          params: {
            kind: "points",
            xs: terms.map((_, i) => i + 1),
            ys: terms,
            xLabel: "place",
            yLabel: "number",
          },
          caption: "Two straight rows of points: two sequences.",
        },
      }),
    },
  );
}

interface MiddleRule {
  says: string;
  expr: (a: number, b: number) => string;
  work: (a: number, b: number) => number;
  /** Left out where no simple picture shows the rule. */
  draw?: (a: number, b: number) => VisualSpec;
}

const MIDDLE_RULES: readonly (readonly MiddleRule[])[] = [
  [
    {
      says: "Add the outside numbers.",
      expr: (a, b) => `${a} + ${b}`,
      work: (a, b) => a + b,
      draw: (a, b) => ({
        kind: "part-whole",
        params: { whole: a + b, parts: [a, b], labels: ["left", "right"] },
      }),
    },
    {
      says: "Take the right number from the left one.",
      expr: (a, b) => `${a} − ${b}`,
      work: (a, b) => a - b,
      draw: (a, b) => ({
        kind: "part-whole",
        params: { whole: a, parts: [b, a - b], labels: ["right", "middle"] },
      }),
    },
  ],
  [
    {
      says: "Multiply the outside numbers.",
      expr: (a, b) => `${a} × ${b}`,
      work: (a, b) => a * b,
      draw: (a, b) => ({ kind: "array-grid", params: { rows: a, cols: b } }),
    },
    {
      says: "Add the outside numbers and double the sum.",
      expr: (a, b) => `(${a} + ${b}) × 2`,
      work: (a, b) => (a + b) * 2,
    },
  ],
  [
    {
      says: "Multiply the outside numbers and add the left one.",
      expr: (a, b) => `${a} × ${b} + ${a}`,
      work: (a, b) => a * b + a,
    },
    {
      says: "Multiply the outside numbers and take away 1.",
      expr: (a, b) => `${a} × ${b} − 1`,
      work: (a, b) => a * b - 1,
    },
    {
      says: "Multiply the left number by itself and add the right one.",
      expr: (a, b) => `${a} × ${a} + ${b}`,
      work: (a, b) => a * a + b,
    },
  ],
];

/** Rules that a child might try; an example must tell the right one from all of them. */
const ALL_MIDDLES = MIDDLE_RULES.flat();

function relatedNumbers(level: Level, random: Random): MadeQuestion {
  const rule = pick(MIDDLE_RULES[level] ?? [], random);
  const make = () => {
    const b = randInt(2, 7, random);
    return [b + randInt(1, 5, random), b] as const;
  };
  let examples = [make(), make()];
  let asked = make();
  const fits = (other: MiddleRule) =>
    examples.every(([a, b]) => other.work(a, b) === rule.work(a, b));
  const same = (one: readonly number[], two: readonly number[]) => one.join() === two.join();
  while (
    ALL_MIDDLES.some((other) => other !== rule && fits(other)) ||
    examples.some((pair) => same(pair, asked)) ||
    same(examples[0] as readonly number[], examples[1] as readonly number[])
  ) {
    examples = [make(), make()];
    asked = make();
  }
  const [a, b] = asked;
  const show = ([x, y]: readonly [number, number], middle: number | string) =>
    `${x} [${middle}] ${y}`;
  const rows = examples.map((pair) => show(pair, rule.work(...pair)));
  const right = rule.work(a, b);
  return numberChoice(
    `The middle number is made from the two outside numbers by the same rule each time. Which number is missing?\n${[...rows, show(asked, "?")].join("\n")}`,
    right,
    [
      // The nearest ones: an answer must not stand out by its size.
      ...ALL_MIDDLES.filter((other) => other !== rule)
        .map((other): [number, string] => [
          other.work(a, b),
          `That would be ${other.expr(a, b)}. Test it on the first row.`,
        ])
        .sort(([one], [two]) => Math.abs(one - right) - Math.abs(two - right))
        .slice(0, 2),
      [right + pick([1, -1], random), "Nearly. Work out the last row again."],
    ],
    random,
    {
      hint: "Is the middle number much larger than the others? Then something was probably multiplied.",
      ...taught({
        steps: [
          ...examples.map((pair, i) => ({
            say:
              i === 0
                ? `Find a rule for the first row. ${rule.says}`
                : "Test it on the second row.",
            expr: rule.expr(...pair),
            value: rule.work(...pair),
          })),
          { say: "Use it on the last row.", expr: rule.expr(a, b), value: rule.work(a, b) },
        ],
        ...SAME_LINK,
        concept: "Many rules can explain one row. Only the right one explains them all.",
        ...(rule.draw && { visual: { ...rule.draw(a, b), caption: rule.says } }),
        exam: {
          archetype: "Find the middle number",
          trap: "Using the first rule that comes to mind without testing it on the second row.",
          check: "Work out both complete rows with your rule before you answer.",
          marks: 1,
        },
      }),
    },
  );
}

function balancedSum(level: Level, random: Random): MadeQuestion {
  let left: string;
  let value: number;
  let right: string;
  let answer: number;
  let undo: string;
  if (level === 0) {
    const [a, b] = [randInt(5, 15, random), randInt(3, 9, random)];
    value = a + b;
    answer = randInt(2, value - 2, random);
    left = `${a} + ${b}`;
    right = `${value - answer} + ?`;
    undo = `${value} − ${value - answer}`;
  } else if (level === 1) {
    const [a, b] = [randInt(3, 9, random), randInt(3, 9, random)];
    value = a * b;
    answer = randInt(4, 20, random);
    left = `${a} × ${b}`;
    right = `${value + answer} − ?`;
    undo = `${value + answer} − ${value}`;
  } else {
    const factor = randInt(3, 8, random);
    const extra = randInt(2, 9, random);
    answer = randInt(3, 9, random);
    value = factor * answer + extra;
    const take = randInt(5, 20, random);
    left = `${value + take} − ${take}`;
    right = `${factor} × ? + ${extra}`;
    undo = `(${value} − ${extra}) ÷ ${factor}`;
  }
  return typed(`Both sides are equal. Which number is missing?\n${left} = ${right}`, answer, {
    hint: "Work out the side without the gap first.",
    ...taught({
      steps: [
        { say: "Work out the complete side.", expr: left, value },
        {
          say: `The other side must make ${value} too. Undo what is done to the missing number.`,
          expr: undo,
          value: answer,
        },
      ],
      rule: "The equals sign says that both sides have the same value.",
      ruleId: "both-sides-equal",
      concept:
        "The equals sign is like a balance. It does not mean “now write the answer”: the sum on the right has to weigh as much as the sum on the left.",
      visual: { kind: "bar-model", params: { op: "compare", x: value, y: value } },
    }),
  });
}

function letterSum(level: Level, random: Random): MadeQuestion {
  const letters = ["A", "B", "C", "D", "E"];
  // Values are drawn until a sum comes out at the value of a letter that is not in it.
  for (;;) {
    const values = shuffled([1, 2, 3, 4, 5, 6, 8, 9, 10, 12, 15], random).slice(0, 5);
    const [p, q, r, s] = shuffled([0, 1, 2, 3, 4], random) as [number, number, number, number];
    const [a, b, c] = [values[p], values[q], values[r]] as [number, number, number];
    const [la, lb, lc] = [letters[p], letters[q], letters[r]];
    const [expr, sum, worth, slip] =
      level === 0
        ? [`${la} + ${lb}`, `${a} + ${b}`, a + b, a * b]
        : level === 1
          ? [`${la} + ${lb} − ${lc}`, `${a} + ${b} − ${c}`, a + b - c, a + b + c]
          : [`${la} × ${lb} − ${lc}`, `${a} × ${b} − ${c}`, a * b - c, a * (b - c)];
    if (worth !== values[s] || a === 1 || b === 1) continue;
    const answer = letters[s] as string;
    const mistakes = shuffled(letters, random).map((letter): Mistake => {
      const value = values[letters.indexOf(letter)];
      const isSlip = value === slip;
      return [
        letter,
        isSlip
          ? "Check the signs in the sum."
          : `${letter} is worth ${value}. The sum makes ${worth}.`,
      ];
    });
    return choice(
      `${letters.map((letter, i) => `${letter} = ${values[i]}`).join(",  ")}\nWhich letter has the same value as ${expr}?`,
      answer,
      mistakes,
      random,
      {
        hint: "Write the numbers in place of the letters first.",
        ...taught({
          steps: [
            { say: `Put in the numbers: ${expr}.`, expr: sum, value: worth },
            { say: "Find the letter with this value.", expr: `${worth}`, value: answer },
          ],
          rule: "A letter stands for its number. Put the number in and work it out.",
          ruleId: "letters-stand-for-numbers",
          concept: "This is how algebra begins: a letter holds the place of a number.",
          visual: {
            kind: "graph",
            params: {
              kind: "bar",
              xs: [1, 2, 3, 4, 5],
              ys: values,
              categories: letters,
              yLabel: "value",
            },
          },
        }),
      },
    );
  }
}

const LINES = [
  [0, 1, 2],
  [3, 4, 5],
  [6, 7, 8],
  [0, 3, 6],
  [1, 4, 7],
  [2, 5, 8],
  [0, 4, 8],
  [2, 4, 6],
];

/** The order in which blanks can be filled, each as the last gap of a line; null when it gets stuck. */
function fillOrder(blanks: readonly number[]): { cell: number; line: number[] }[] | null {
  const left = new Set(blanks);
  const order: { cell: number; line: number[] }[] = [];
  while (left.size > 0) {
    const line = LINES.find((cells) => cells.filter((cell) => left.has(cell)).length === 1);
    if (!line) return null;
    const cell = line.find((c) => left.has(c)) as number;
    left.delete(cell);
    order.push({ cell, line });
  }
  return order;
}

function magicSquare(level: Level, random: Random): MadeQuestion {
  const turned = [
    [2, 7, 6, 9, 5, 1, 4, 3, 8],
    [6, 1, 8, 7, 5, 3, 2, 9, 4],
    [8, 3, 4, 1, 5, 9, 6, 7, 2],
    [4, 9, 2, 3, 5, 7, 8, 1, 6],
  ];
  const factor = level === 2 ? randInt(2, 3, random) : 1;
  const extra = level === 0 ? 0 : randInt(0, 6, random);
  const cells = pick(turned, random).map((n) => n * factor + extra);
  const total = 15 * factor + 3 * extra;
  let blanks: number[] = [];
  let order = null;
  while (!order) {
    blanks = shuffled([0, 1, 2, 3, 4, 5, 6, 7, 8], random)
      .slice(0, 2 + level)
      .sort();
    order = fillOrder(blanks);
  }
  const rows = [0, 3, 6].map((start) =>
    cells
      .slice(start, start + 3)
      .map((value, i) => (blanks.includes(start + i) ? { blank: true, val: value } : { v: value })),
  );
  return {
    type: "table-fill",
    question: `In a magic square every row, column and diagonal makes the same total. Here it is ${total}. Fill in the missing numbers.`,
    answer: blanks.map((cell) => cells[cell]).join("|"),
    payload: { table: { rows } },
    hint: "Start with a row, column or diagonal that has only one gap.",
    ...taught({
      steps: order.map(({ cell, line }) => {
        const others = line.filter((c) => c !== cell).map((c) => cells[c]);
        return {
          say: "Take a line with one gap and subtract what is there from the total.",
          expr: `${total} − ${others.join(" − ")}`,
          value: cells[cell],
        };
      }),
      ...WHOLE_MINUS_PART,
      concept: "Every number you find completes other lines, so one gap after another gives way.",
      visual: {
        kind: "part-whole",
        params: { whole: total, parts: (LINES[0] as number[]).map((cell) => cells[cell]) },
        caption: "The top row makes the total.",
      },
    }),
  };
}

function thinkOfANumber(level: Level, random: Random): MadeQuestion {
  const start = randInt(3, 12, random);
  const factor = randInt(2, 5, random);
  const add = randInt(2, 9, random);
  const steps: [says: string, undo: string, after: number][] =
    level === 0
      ? [
          [`add ${add}`, `take away ${add}`, start + add],
          ["double the result", "halve it", (start + add) * 2],
        ]
      : [
          [`multiply it by ${factor}`, `divide by ${factor}`, start * factor],
          [`add ${add}`, `take away ${add}`, start * factor + add],
        ];
  if (level === 2) steps.push(["double the result", "halve it", 2 * (start * factor + add)]);
  const end = (steps.at(-1) as (typeof steps)[number])[2];
  const back = steps
    .map(([, undo, after], i) => ({
      say: `${undo.charAt(0).toUpperCase()}${undo.slice(1)}.`,
      expr: undoExpr(after, undo),
      value: i === 0 ? start : (steps[i - 1] as (typeof steps)[number])[2],
    }))
    .reverse();
  const told = steps.map(([says]) => says).join(", then ");
  return typed(`I think of a number, ${told}. I get ${end}. What was my number?`, start, {
    hint: "Start at the end and undo one step at a time.",
    ...taught({
      steps: back,
      ...UNDO,
      concept:
        "Socks go on before shoes, so shoes come off first. Sums are undone in the same way.",
      visual: {
        kind: "cycle",
        params: {
          linear: true,
          stages: [String(end), ...back.map((step) => String(step.value))],
          pick: back.length,
        },
        caption: "From the result back to the number.",
      },
      exam: {
        archetype: "I think of a number",
        trap: "Undoing the steps in the order in which they were told.",
        check: "Play the game forwards with your answer and see if you get the same result.",
        marks: 2,
        commandWord: "Work out",
        earns: ["one mark for a correct first step backwards", "one mark for the number"],
      },
    }),
  });
}

function undoExpr(value: number, undo: string): string {
  const size = undo.split(" ").at(-1);
  if (undo.startsWith("take")) return `${value} − ${size}`;
  return `${value} ÷ ${undo.startsWith("halve") ? 2 : size}`;
}

function sharePuzzle(level: Level, random: Random): MadeQuestion {
  const [one = "", two = ""] = shuffled(["Amir", "Bella", "Chen", "Dara", "Ella", "Finn"], random);
  const thing = pick(["stickers", "marbles", "shells", "badges"], random);
  const small = randInt(6, 14, random);
  const gap = 2 * randInt(1, 4, random);
  const times = randInt(2, 4, random);
  if (level === 1) {
    const total = small * (times + 1);
    return numberChoice(
      `${one} has ${times === 2 ? "twice" : `${times} times`} as many ${thing} as ${two}. Together they have ${total}. How many does ${two} have?`,
      small,
      [
        [small * times, `That is what ${one} has. The question asks about ${two}.`],
        // Without it, the smallest number would always be right.
        ...(random() < 0.6
          ? [[small - 1, "Nearly. Count the parts, then share again."] as const]
          : []),
        [Math.round(total / times), `You shared by ${times}. ${two} has one part as well.`],
        [Math.round(total / 2), `That would be equal shares. ${one} has more.`],
      ],
      random,
      {
        hint: `Draw one box for ${two}. How many such boxes does ${one} need?`,
        ...taught({
          steps: [
            {
              say: `${two} has 1 part and ${one} has ${times} parts.`,
              expr: `1 + ${times}`,
              value: times + 1,
            },
            {
              say: "Share the total between the parts.",
              expr: `${total} ÷ ${times + 1}`,
              value: small,
            },
          ],
          rule: "Count all the parts, then divide the total by their number.",
          ruleId: "count-the-parts",
          concept: "“Three times as many” means three boxes against one, so four boxes in all.",
          visual: { kind: "bar-model", params: { op: "compare", x: small * times, y: small } },
        }),
      },
    );
  }
  // The older question adds the same number of years to both, which leaves the gap as it is.
  const years = level === 2 ? randInt(2, 6, random) : 0;
  const total = 2 * small + gap + 2 * years;
  const question =
    level === 2
      ? `${one} is ${gap} years older than ${two}. In ${years} years their ages will add up to ${total}. How old is ${two} now?`
      : `${one} has ${gap} more ${thing} than ${two}. Together they have ${total}. How many does ${two} have?`;
  return numberChoice(
    question,
    small,
    [
      [small + gap, `That is the number for ${one}. The question asks about ${two}.`],
      level === 2
        ? [small + years, `That is the age in ${years} years. The question asks about now.`]
        : [total / 2, "You shared equally. The two numbers are not equal."],
      [total / 2 - gap, "You took the difference away after sharing. Take it away first."],
    ],
    random,
    {
      hint: "Take away the difference first. Then both have the same.",
      ...taught({
        steps: [
          ...(years > 0
            ? [
                {
                  say: `Go back to today: both are ${years} years younger.`,
                  expr: `${total} − ${years} − ${years}`,
                  value: total - 2 * years,
                },
              ]
            : []),
          {
            say: "Take away the difference, so that two equal parts are left.",
            expr: `${total - 2 * years} − ${gap}`,
            value: 2 * small,
          },
          { say: "Halve the rest.", expr: `${2 * small} ÷ 2`, value: small },
        ],
        rule: "Smaller number = (total − difference) ÷ 2.",
        ruleId: "total-and-difference",
        concept:
          "Without the difference both would have the same, and equal parts are easy to share.",
        visual: { kind: "bar-model", params: { op: "compare", x: small + gap, y: small } },
        exam: {
          archetype: "Total and difference",
          trap: "Halving the total and forgetting the difference, or giving the larger number.",
          check: "Add both numbers, then subtract them. Do you get the total and the difference?",
          marks: 2,
          commandWord: "Work out",
          earns: ["one mark for taking away the difference", "one mark for the answer"],
        },
      }),
    },
  );
}

function countingWays(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    const players = randInt(4, 8, random);
    const games = (players * (players - 1)) / 2;
    const [told, things] = pick(
      [
        ["play chess. Everybody plays everybody else once", "games"],
        ["meet. Everybody shakes hands with everybody else once", "handshakes"],
        ["write to each other. Every two of them share one chat", "chats"],
      ],
      random,
    ) as [string, string];
    return numberChoice(
      `${players} friends ${told}. How many ${things} are there?`,
      games,
      [
        [
          players * (players - 1),
          `You counted the ${things} twice: Ann with Ben is the same as Ben with Ann.`,
        ],
        [
          players * players,
          "You paired each friend with themselves, and you counted every pair twice.",
        ],
        [players - 1, "That is the number for one friend only."],
      ],
      random,
      {
        hint: "How many are there for the first friend? How many new ones does the second add?",
        ...taught({
          steps: [
            {
              say: "Pair each friend with all the others.",
              expr: `${players} × ${players - 1}`,
              value: players * (players - 1),
            },
            {
              say: "Every pair was counted twice, once for each friend, so halve it.",
              expr: `${players * (players - 1)} ÷ 2`,
              value: games,
            },
          ],
          rule: "When order does not matter, count all pairs and halve the result.",
          ruleId: "pairs-counted-twice",
          concept: "Ann and Ben are one pair, whoever is named first.",
          visual: { kind: "array-grid", params: { rows: players, cols: players - 1 } },
        }),
      },
    );
  }
  const sizes =
    level === 0
      ? [randInt(2, 4, random), randInt(3, 5, random)]
      : [randInt(2, 4, random), randInt(2, 5, random), 2];
  const sets = [
    ["shirts", "hats", "scarves", "outfits"],
    ["breads", "fillings", "drinks", "lunches"],
    ["colours", "patterns", "sizes", "flags"],
  ];
  const names = pick(sets, random);
  const product = sizes.reduce((all, size) => all * size, 1);
  const sum = sizes.reduce((all, size) => all + size, 0);
  const parts = sizes.map((size, i) => `${size} ${names[i]}`);
  return numberChoice(
    `There are ${parts.slice(0, -1).join(", ")} and ${parts.at(-1)} to choose from. You take one of each. How many different ${names[3]} can you make?`,
    product,
    [
      [sum, "You added. Each choice goes with every one of the others, so multiply."],
      [(sizes[0] as number) * (sizes[1] as number), "You left out one of the choices."],
      [product - (sizes[0] as number), "Nearly. Make a list for one choice first, then repeat it."],
    ],
    random,
    {
      hint: "Take one thing from the first group. How many ways are there to go on?",
      ...taught({
        steps: [
          {
            say: `Each of the ${names[0]} goes with every one of the ${names[1]}${sizes.length > 2 ? `, and each pair with every one of the ${names[2]}` : ""}.`,
            expr: sizes.join(" × "),
            value: product,
          },
        ],
        rule: "Multiply the numbers of choices.",
        ruleId: "multiply-the-choices",
        concept:
          "Put one group down the side and the other along the top: the table has a box for every pair.",
        visual: { kind: "array-grid", params: { rows: sizes[0], cols: sizes[1] } },
      }),
    },
  );
}

export const numericalReasoningStrand: Strand = {
  strand: "Numerical reasoning",
  topics: [
    {
      id: "numerical-patterns",
      title: "Number patterns",
      year: 5,
      emoji: "📈",
      intro:
        "Numbers follow rules, and a rule lets you look ahead. Find what happens between the numbers and you know what comes next.",
      skills: [
        {
          id: "numerical-number-sequences",
          label: "Number sequences",
          year: 4,
          emoji: "🔢",
          make: numberSequence,
        },
        {
          id: "numerical-two-sequences",
          label: "Two sequences in one",
          year: 5,
          emoji: "🪢",
          needs: ["numerical-number-sequences"],
          make: twoSequences,
        },
        {
          id: "numerical-related-numbers",
          label: "Find the middle number",
          year: 5,
          emoji: "🎯",
          make: relatedNumbers,
        },
      ],
    },
    {
      id: "numerical-missing-numbers",
      title: "Missing numbers",
      year: 4,
      emoji: "❓",
      intro:
        "A gap in a sum is not a wall. What stands around it tells you exactly what must be inside.",
      skills: [
        {
          id: "numerical-balanced-sums",
          label: "Balance the sums",
          year: 4,
          emoji: "⚖️",
          make: balancedSum,
        },
        {
          id: "numerical-letter-sums",
          label: "Sums with letters",
          year: 5,
          emoji: "🅰️",
          needs: ["numerical-balanced-sums"],
          make: letterSum,
        },
        {
          id: "numerical-magic-squares",
          label: "Magic squares",
          year: 5,
          emoji: "🪄",
          needs: ["numerical-balanced-sums"],
          make: magicSquare,
        },
      ],
    },
    {
      id: "numerical-thinking-in-steps",
      title: "Puzzles in steps",
      year: 5,
      emoji: "🪜",
      intro:
        "Long puzzles are short puzzles in a row. Draw them, start at the right end and take one step at a time.",
      skills: [
        {
          id: "numerical-think-of-a-number",
          label: "I think of a number",
          year: 4,
          emoji: "💭",
          make: thinkOfANumber,
        },
        {
          id: "numerical-counting-ways",
          label: "How many different ways?",
          year: 5,
          emoji: "👕",
          make: countingWays,
        },
        {
          id: "numerical-share-puzzles",
          label: "Totals and differences",
          year: 6,
          emoji: "🤲",
          needs: ["numerical-balanced-sums"],
          make: sharePuzzle,
        },
      ],
    },
  ],
};
