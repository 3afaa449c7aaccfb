import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Topic } from "../../types.ts";
import {
  askNumber,
  byLevel,
  fillTable,
  gap,
  matchPairs,
  PERCENT,
  type Rule,
  shadeBar,
  sized,
} from "../numberTools/makers.ts";
import { child, fraction, grouped, tidy } from "../numberTools/words.ts";

const OUT_OF_100: Rule = {
  ruleId: "per-cent-means-out-of-100",
  rule: "Per cent means out of 100. 37% is 37 out of 100, or 37/100, or 0.37.",
  concept: "With everything out of 100, amounts of any size can be compared.",
};

const PERCENT_OF: Rule = {
  ruleId: "percentage-of-an-amount",
  rule: "Start from 10%: divide by 10. Build the rest from it: 5% is half of it, 1% a tenth of it.",
  concept: "100% is all of it, so 10% is one of ten equal parts.",
};

const AS_PERCENTAGE: Rule = {
  ruleId: "write-as-a-percentage",
  rule: "Write it as a fraction of the whole, then multiply by 100.",
  concept: "It answers the question: how many would it be, if the whole were 100?",
};

/** The fractions whose percentages are known by heart, each level with harder ones. */
const KNOWN = [
  [
    [1, 2],
    [1, 4],
    [3, 4],
    [1, 10],
  ],
  [
    [1, 5],
    [2, 5],
    [3, 5],
    [4, 5],
    [3, 10],
    [7, 10],
    [9, 10],
  ],
  [
    [1, 20],
    [7, 20],
    [3, 25],
    [1, 8],
    [3, 8],
    [5, 8],
    [11, 20],
  ],
] as const;

export const percentages: Topic = {
  id: "percentages",
  title: "Percentages",
  year: 6,
  emoji: "💯",
  intro: "Batteries, test marks and sales: per cent is a quick way to say how much of the whole.",
  skills: [
    {
      id: "what-per-cent-means",
      label: "What per cent means",
      year: 5,
      emoji: "🔋",
      standardCode: "Year 5 fractions · 5F11",
      needs: ["tenths-and-hundredths"],
      make(level, random) {
        const percent = byLevel(
          level,
          10 * randInt(1, 9, random),
          randInt(11, 99, random),
          randInt(1, 9, random),
        );
        const help = {
          hint: "Think of 100 squares. How many of them are meant?",
          ...taught({
            ...OUT_OF_100,
            steps: [
              { say: "Write it out of 100.", expr: `${percent}%`, value: `${percent}/100` },
              {
                say: "Hundredths have two decimal places.",
                expr: `${percent}/100`,
                value: percent / 100,
              },
            ],
            visual: { kind: "percent-grid", params: { pct: percent } },
          }),
        };
        const form = random();
        if (level === 0 && form < 0.4) {
          return shadeBar(`Shade ${percent}% of the bar.`, percent / 10, 10, {
            hint: "The bar has 10 equal parts. What percentage is one of them?",
            ...taught({
              ...OUT_OF_100,
              steps: [
                { say: "Find out what one part is worth.", expr: "100 ÷ 10", value: "10%" },
                { say: "Count the parts you need.", expr: `${percent} ÷ 10`, value: percent / 10 },
              ],
              visual: { kind: "fraction-bar", params: { parts: 10, shaded: percent / 10 } },
            }),
          });
        }
        if (form < 0.65) {
          const walk = level === 2 ? randInt(11, 45, random) : percent;
          const bus = level === 2 ? randInt(11, 45, random) : 0;
          const known = walk + bus;
          const rest = 100 - known;
          return askNumber(
            bus
              ? `${walk}% of the children in a school walk there, ${bus}% take the bus, and the rest cycle. What percentage cycle?`
              : pick(
                  [
                    `A phone has used ${walk}% of its battery. What percentage is left?`,
                    `${walk}% of the children in a school walk there. What percentage do not?`,
                  ],
                  random,
                ),
            rest,
            [
              [known, "That is the part you know. The whole is 100%."],
              [rest + 10, `Check: with ${known}% it must make 100%.`],
              [100 - walk, "Take the children on the bus away as well."],
              [rest + 1, `Check: with ${known}% it must make 100%.`],
            ],
            level,
            random,
            {
              writing: PERCENT,
              hint: "What percentage is the whole?",
              ...taught({
                ...OUT_OF_100,
                steps: [
                  ...(bus
                    ? [{ say: "Add what you know.", expr: `${walk} + ${bus}`, value: known }]
                    : []),
                  { say: "The whole is 100%.", expr: `100 − ${known}`, value: rest },
                ],
                visual: { kind: "percent-grid", params: { pct: known } },
              }),
            },
          );
        }
        return choice(
          `Which decimal is the same as ${percent}%?`,
          String(percent / 100),
          [
            [String(percent / 10), "Per cent means out of 100, not out of 10."],
            [String(percent), "Per cent means out of 100, so it is less than 1."],
            [String(tidy(percent / 1000)), "That is out of 1,000."],
          ],
          random,
          help,
        );
      },
    },
    {
      id: "fractions-decimals-percentages",
      label: "Fractions, decimals and percentages",
      year: 6,
      emoji: "🔁",
      standardCode: "Year 6 fractions · 6F11",
      needs: ["what-per-cent-means", "equivalent-fractions"],
      make(level, random) {
        const chosen = shuffled<readonly [number, number]>(KNOWN[level], random).slice(0, 3);
        const [top, bottom] = chosen[0]!;
        const percentOf = ([a, b]: readonly [number, number]) => tidy((100 * a) / b);
        const percent = percentOf(chosen[0]!);
        const visual = { kind: "percent-grid", params: { pct: percent } };
        const scale = 100 / bottom;
        const help = {
          hint: `What is 1/${bottom} of 100?`,
          ...taught({
            ...OUT_OF_100,
            steps: [
              { say: `Find 1/${bottom} of 100.`, expr: `100 ÷ ${bottom}`, value: scale },
              ...(top > 1
                ? [{ say: `Take ${top} of them.`, expr: `${top} × ${scale}`, value: `${percent}%` }]
                : [{ say: `So it is ${percent}%.`, value: `${percent}%` }]),
            ],
            visual,
          }),
        };
        const form = random();
        if (form < 0.3) {
          return matchPairs(
            "Match each fraction to its percentage.",
            chosen.map((known) => [fraction(...known), `${percentOf(known)}%`] as const),
            random,
            help,
          );
        }
        if (form < 0.6) {
          return fillTable(
            "Fill in the missing decimals and percentages.",
            ["Fraction", "Decimal", "Per cent (%)"],
            chosen
              .slice(0, 2)
              .map((known, i) => [
                fraction(...known),
                i === 0 ? gap(percentOf(known) / 100) : percentOf(known) / 100,
                i === 0 ? percentOf(known) : gap(percentOf(known)),
              ]),
            {
              hint: "A fraction is a division. And per cent means out of 100.",
              ...taught({
                ...OUT_OF_100,
                steps: [
                  {
                    say: "Divide the top by the bottom for the decimal.",
                    expr: `${top} ÷ ${bottom}`,
                    value: percent / 100,
                  },
                  {
                    say: "Multiply by 100 for the percentage.",
                    expr: `${percent / 100} × 100`,
                    value: percent,
                  },
                ],
                visual,
              }),
            },
          );
        }
        return askNumber(
          `Write ${fraction(top, bottom)} as a percentage.`,
          percent,
          [
            [bottom, "The bottom number is not the percentage. Make the bottom 100."],
            [top, "The top number is not the percentage either. Make the bottom 100."],
            [tidy(percent / 10), "That is ten times too small."],
            [100 - percent, "That is what is missing to the whole."],
            [top + bottom, "Do not add the two numbers."],
            ...(bottom < 10
              ? ([
                  [10 * top + bottom, "Do not write the two numbers side by side."],
                  [10 * bottom, `That is ${bottom}/10. Make the bottom 100.`],
                ] as const)
              : []),
          ],
          level,
          random,
          { writing: PERCENT, ...help },
        );
      },
    },
    {
      id: "percentages-of-amounts",
      label: "Percentages of amounts",
      year: 6,
      emoji: "🛍️",
      standardCode: "Year 6 ratio · 6R2",
      needs: ["what-per-cent-means", "multiply-divide-by-10-100-1000"],
      make(level, random, { money } = HOMES.uk) {
        const percent = pick(
          byLevel(level, [10, 20, 50, 25], [5, 15, 30, 40, 60, 75], [12, 35, 45, 65, 85, 95]),
          random,
        );
        const whole =
          20 *
          sized(level, random, [2, 10], [3, 20], [5, 30]) *
          (level === 2 && percent === 12 ? 5 : 1);
        const part = tidy((whole * percent) / 100);
        const ten = whole / 10;
        const [tens, fives, ones] = [
          Math.floor(percent / 10),
          Math.floor((percent % 10) / 5),
          percent % 5,
        ];
        const name = child(random);
        return askNumber(
          pick(
            [
              `A school has ${grouped(whole)} children. ${percent}% of them come by bus. How many is that?`,
              `${name} saves ${percent}% of ${money.price(whole)}. How many ${money.many} is that?`,
              `A walk is ${grouped(whole)} metres long. ${name} has done ${percent}% of it. How many metres is that?`,
              `What is ${percent}% of ${grouped(whole)}?`,
            ],
            random,
          ),
          part,
          [
            [
              tidy(whole / percent, 1),
              `You divided by ${percent}. That works only for 10%, so start from there.`,
            ],
            [tidy(whole - part), "That is what is left over."],
            [percent, "Per cent means out of 100, but the whole is not 100."],
            [tidy(part + ten), "That is 10% too much."],
            [ten, `That is 10%. Go on to ${percent}%.`],
          ],
          level,
          random,
          {
            hint: `What is 10% of ${grouped(whole)}?`,
            ...taught({
              ...PERCENT_OF,
              steps: [
                { say: "Find 10%.", expr: `${grouped(whole)} ÷ 10`, value: ten },
                ...(tens > 1
                  ? [
                      {
                        say: `Find ${10 * tens}%.`,
                        expr: `${tens} × ${ten}`,
                        value: tidy(tens * ten),
                      },
                    ]
                  : []),
                ...(fives
                  ? [{ say: "5% is half of 10%.", expr: `${ten} ÷ 2`, value: ten / 2 }]
                  : []),
                ...(ones
                  ? [
                      {
                        say: `Find ${ones}%: 1% is a tenth of 10%.`,
                        expr: `${ones} × ${tidy(ten / 10)}`,
                        value: tidy((ones * ten) / 10),
                      },
                    ]
                  : []),
                {
                  say: "Put the pieces together.",
                  expr: `${percent}% of ${grouped(whole)}`,
                  value: part,
                },
              ],
              visual: { kind: "percent-grid", params: { pct: percent, of: whole } },
            }),
          },
        );
      },
    },
    {
      id: "write-as-a-percentage",
      label: "One number as a percentage of another",
      year: 7,
      emoji: "📝",
      standardCode: "GCSE ratio · R9",
      needs: ["fractions-decimals-percentages"],
      make(level, random) {
        const whole = pick(
          byLevel(level, [10, 20, 50], [25, 40, 60, 80], [120, 160, 240, 300]),
          random,
        );
        // Steps of 5% keep the parts whole.
        const percents = [15, 20, 30, 35, 40, 45, 55, 60, 65, 70, 80, 85, 90].filter(
          (n) => (whole * n) % 100 === 0,
        );
        const percent = pick(percents, random);
        const part = (whole * percent) / 100;
        const name = child(random);
        const question = pick(
          [
            `${name} gets ${part} out of ${whole} marks in a test. What percentage is that?`,
            `${part} of ${whole} seats in a theatre are taken. What percentage is that?`,
            `${name} sows ${whole} seeds, and ${part} of them grow. What percentage is that?`,
          ],
          random,
        );
        return askNumber(
          question,
          percent,
          [
            [part, `That would be right out of 100. Here it is out of ${whole}.`],
            [100 - percent, "That is the part that is missing."],
            [whole - part, "That is how many are missing. Which part of the whole did you need?"],
            [percent + 10, `10% of ${whole} is ${whole / 10}. Check with that.`],
          ],
          level,
          random,
          {
            writing: PERCENT,
            step: 5,
            hint: "Write it as a fraction first. How much would it be out of 100?",
            ...taught({
              ...AS_PERCENTAGE,
              steps: [
                {
                  say: `Write it as a fraction: ${part}/${whole}.`,
                  value: `${part}/${whole}`,
                },
                { say: "Multiply by 100.", expr: `${part} ÷ ${whole} × 100`, value: `${percent}%` },
              ],
              visual: { kind: "percent-grid", params: { pct: percent } },
              exam: {
                archetype: "Write one number as a percentage of another.",
                trap: "Dividing by the part instead of by the whole.",
                check: "Is it more or less than half? So must the percentage be.",
                marks: 2,
                commandWord: "Work out",
                earns: ["the part over the whole", "the right percentage"],
              },
            }),
          },
        );
      },
    },
  ],
};
