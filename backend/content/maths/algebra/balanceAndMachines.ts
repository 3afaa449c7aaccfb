import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random, Topic } from "../../types.ts";
import {
  askNumber,
  balanceBags,
  byLevel,
  chooseAll,
  fillTable,
  gap,
  type Rule,
} from "../numberTools/makers.ts";
import { count, type Thing } from "../numberTools/words.ts";
import { wholeSlips } from "../shapeTools/answers.ts";

const KEEP_IT_LEVEL: Rule = {
  ruleId: "keep-it-level",
  rule: "Do the same to both sides, and the scales stay level.",
  concept:
    "The two sides are worth the same. Taking the same from both changes nothing about that.",
};

const IN_BAGS: Thing[] = [
  ["marble", "marbles"],
  ["button", "buttons"],
  ["shell", "shells"],
  ["bead", "beads"],
  ["acorn", "acorns"],
];

function balanceScales(level: Level, random: Random): MadeQuestion {
  const bags = byLevel(level, 1, 2, randInt(3, 4, random));
  const inside = randInt(2, byLevel(level, 9, 9, 8), random);
  const loose = randInt(1, byLevel(level, 9, 10, 12), random);
  const right = bags * inside + loose;
  const thing = pick(IN_BAGS, random);
  const question = `${bags === 1 ? "A bag" : `${bags} equal bags`} and ${count(loose, thing)} balance ${count(right, thing)}. How many ${thing[1]} are in ${bags === 1 ? "the" : "one"} bag?`;
  return balanceBags(
    question,
    inside,
    { bags, loose, most: 12 },
    {
      hint: `Take ${loose} off each side. What is left on the right?`,
      ...taught({
        ...KEEP_IT_LEVEL,
        steps: [
          {
            say: `Take ${loose} off both sides.`,
            expr: `${right} − ${loose}`,
            value: right - loose,
          },
          ...(bags > 1
            ? [
                {
                  say: `Share it between the ${bags} bags.`,
                  expr: `${right - loose} ÷ ${bags}`,
                  value: inside,
                },
              ]
            : []),
        ],
        visual: {
          kind: "part-whole",
          params: {
            whole: right,
            parts: [...Array.from({ length: bags }, () => inside), loose],
            missing: 0,
          },
        },
      }),
    },
  );
}

const BACK_THROUGH_THE_MACHINE: Rule = {
  ruleId: "function-machines",
  rule: "Going back through a machine, do the opposite of each step, last step first.",
  concept: "Each step can be undone: + by −, and × by ÷.",
};

const THROUGH_THE_MACHINE: Rule = {
  ruleId: "through-the-machine",
  rule: "Do the steps in the order of the machine, each with the result of the one before.",
  concept: "What comes out of one step goes into the next.",
};

function functionMachines(level: Level, random: Random): MadeQuestion {
  const times = randInt(2, level === 0 ? 5 : 6, random);
  const more = randInt(1, 10, random);
  const less = random() < 0.4;
  const run = (value: number) => value * times + (less ? -more : more);
  const machine = `× ${times} → ${less ? "−" : "+"} ${more}`;
  const inputs = shuffled([2, 3, 4, 5, 6, 7, 8, 9, 10], random)
    .filter((value) => run(value) > 0)
    .slice(0, 4)
    .sort((a, b) => a - b);
  const value = inputs[2]!;
  const teach = (steps: { say: string; expr: string; value: number }[], back: boolean) =>
    taught({
      ...(level === 0 ? THROUGH_THE_MACHINE : BACK_THROUGH_THE_MACHINE),
      steps,
      visual: {
        kind: "cycle",
        params: {
          linear: true,
          stages: back
            ? ["out", less ? `+ ${more}` : `− ${more}`, `÷ ${times}`, "in"]
            : ["in", `× ${times}`, `${less ? "−" : "+"} ${more}`, "out"],
        },
      },
    });
  const forward = (input: number) => [
    { say: `Multiply by ${times}.`, expr: `${input} × ${times}`, value: input * times },
    {
      say: less ? `Take away ${more}.` : `Add ${more}.`,
      expr: `${input * times} ${less ? "−" : "+"} ${more}`,
      value: run(input),
    },
  ];
  if (level === 0) {
    return askNumber(
      `A number machine does this:\nin → ${machine} → out\n${value} goes in. What comes out?`,
      run(value),
      wholeSlips(
        [value * times, `That is only the first step. Now ${less ? "take away" : "add"} ${more}.`],
        [(value + (less ? -more : more)) * times, "Do the steps in the order of the machine."],
        [value * times + (less ? more : -more), `The second step is ${less ? "−" : "+"} ${more}.`],
        [value + times + (less ? -more : more), `The first step is × ${times}, not + ${times}.`],
        [run(value) + times, `That is what comes out for ${value + 1}.`],
      ),
      level,
      random,
      { hint: "Go through the machine step by step.", ...teach(forward(value), false) },
    );
  }
  if (level === 1) {
    return fillTable(
      `A number machine does this:\nin → ${machine} → out\nFill in the table.`,
      ["In", "Out"],
      inputs.map((input, i) =>
        i === 2 ? [gap(input), run(input)] : [input, i === 0 ? run(input) : gap(run(input))],
      ),
      {
        hint: "Where the “in” is missing, go backwards through the machine.",
        ...teach(forward(inputs[1]!), false),
      },
    );
  }
  const input = inputs[2]!;
  const out = run(input);
  return askNumber(
    `A number machine does this:\nin → ${machine} → out\n${out} comes out. What went in?`,
    input,
    wholeSlips(
      [out / times + (less ? more : -more), "Undo the last step first."],
      [run(out), "You went forwards. Start at the end and go back."],
      [
        (out + (less ? -more : more)) / times,
        `Undo ${less ? "−" : "+"} ${more} with its opposite.`,
      ],
      [out + (less ? more : -more), `Now undo × ${times} as well.`],
      [input + 1, `Test it: ${input + 1} gives ${run(input + 1)}.`],
      [input - 1, `Test it: ${input - 1} gives ${run(input - 1)}.`],
    ),
    level,
    random,
    {
      hint: "Start at the end. What is the opposite of the last step?",
      ...teach(
        [
          {
            say: `Undo ${less ? "−" : "+"} ${more}.`,
            expr: `${out} ${less ? "+" : "−"} ${more}`,
            value: input * times,
          },
          { say: `Undo × ${times}.`, expr: `${input * times} ÷ ${times}`, value: input },
        ],
        true,
      ),
    },
  );
}

const LETTER_FOR_NUMBER: Rule = {
  ruleId: "letters-for-numbers",
  rule: "A letter stands for a number. 3n means 3 × n.",
  concept: "With a letter you can write a sum once and use it for every number.",
};

const FORMULAS = [
  { letter: "h", start: "A boat costs", per: "an hour", many: "hours" },
  { letter: "m", start: "A taxi costs", per: "a mile", many: "miles" },
  { letter: "g", start: "Bowling costs", per: "a game", many: "games" },
  { letter: "r", start: "The fair costs", per: "a ride", many: "rides" },
];

function lettersForNumbers(
  level: Level,
  random: Random,
  { money: { sign, dear } } = HOMES.uk,
): MadeQuestion {
  const { letter, start, per, many } = pick(FORMULAS, random);
  const each = dear * randInt(2, 6, random);
  const fixed = dear * (randInt(3, 10, random) + (each > 2 * dear ? 0 : 1));
  const how = randInt(3, 9, random);
  const price = `${start} ${sign}${fixed} plus ${sign}${each} for ${per.replace(/^an? /, "each ")}.`;
  const visual = {
    kind: "part-whole",
    params: {
      whole: fixed + each * how,
      parts: [fixed, each * how],
      labels: ["always", `${how} ${many}`],
      unit: sign,
    },
  };
  if (level === 0) {
    return choice(
      `${price} What is the price in ${sign} for ${letter} ${many}?`,
      `${fixed} + ${each}${letter}`,
      [
        [`${fixed + each}${letter}`, `The ${sign}${fixed} is paid only once.`],
        [
          `${each} + ${fixed}${letter}`,
          `You swapped them: ${sign}${each} is paid for ${per.replace(/^an? /, "each ")}.`,
        ],
        [`${fixed} + ${each} + ${letter}`, `Multiply ${sign}${each} by the number of ${many}.`],
      ],
      random,
      {
        hint: `What would it cost for 10 ${many}? Write that sum, then put ${letter} for 10.`,
        ...taught({
          ...LETTER_FOR_NUMBER,
          steps: [
            { say: `${letter} ${many} cost ${each} × ${letter}, written ${each}${letter}.` },
            {
              say: `Add the ${sign}${fixed} that is always paid.`,
              expr: `${fixed} + ${each}${letter}`,
            },
          ],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    const answer = fixed + each * how;
    return askNumber(
      `The price in ${sign} is ${fixed} + ${each}${letter}, where ${letter} is the number of ${many}. What is the price for ${how} ${many}?`,
      answer,
      [
        [(fixed + each) * how, `Multiply only the ${each} by ${how}.`],
        [fixed + each + how, `${each}${letter} means ${each} × ${letter}.`],
        [
          fixed + Number(`${each}${how}`),
          `${each}${letter} does not mean putting the digits side by side.`,
        ],
      ],
      level,
      random,
      {
        hint: `Put ${how} in the place of ${letter}.`,
        ...taught({
          ...LETTER_FOR_NUMBER,
          steps: [
            { say: `Multiply first.`, expr: `${each} × ${how}`, value: each * how },
            { say: `Add ${fixed}.`, expr: `${fixed} + ${each * how}`, value: answer },
          ],
          visual,
        }),
      },
    );
  }
  const times = randInt(2, 3, random);
  const total = randInt(10, 18, random);
  const right = shuffled(
    [1, 2, 3, 4, 5].filter((a) => total - times * a > 0),
    random,
  )
    .slice(0, 3)
    .map((a) => [a, total - times * a] as const);
  const wrong = [
    [right[0]![0], total - right[0]![0]],
    [right[1]![1], right[1]![0]],
    [right[2]![0], right[2]![1] + 1],
  ].filter(([a, b]) => times * a! + b! !== total);
  const pair = ([a, b]: readonly number[]) => `a = ${a}, b = ${b}`;
  return chooseAll(
    `${times}a + b = ${total}. Which pairs of numbers fit?`,
    right.map(pair),
    [...new Set(wrong.map(pair))],
    random,
    {
      hint: "Put each pair into the equation and work it out.",
      ...taught({
        ...LETTER_FOR_NUMBER,
        steps: right.map(([a, b]) => ({
          say: `Test ${pair([a, b])}.`,
          expr: `${times} × ${a} + ${b}`,
          value: total,
        })),
        visual: {
          kind: "bar-model",
          params: { op: "add", x: times * right[0]![0], y: right[0]![1] },
        },
        exam: {
          archetype: "Pairs of numbers that fit an equation",
          trap: `Reading ${times}a as ${times} + a.`,
          check: "Work out the left side again with your pair.",
          marks: 2,
        },
      }),
    },
  );
}

export const balanceAndMachines: Topic = {
  id: "balance-and-machines",
  title: "Scales, machines and letters",
  year: 5,
  emoji: "🤖",
  intro: "Something is hidden in the bag, in the machine, behind the letter. Find out what!",
  skills: [
    {
      id: "balance-scales",
      label: "What is in the bag?",
      year: 3,
      emoji: "⚖️",
      make: balanceScales,
    },
    {
      id: "function-machines",
      label: "Number machines",
      year: 5,
      emoji: "🤖",
      make: functionMachines,
    },
    {
      id: "letters-for-numbers",
      label: "Letters for numbers",
      year: 6,
      emoji: "🔤",
      needs: ["function-machines"],
      make: lettersForNumbers,
    },
  ],
};
