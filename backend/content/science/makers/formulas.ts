import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import type { TeachStep, VisualSpec } from "../../../../src/questions/types.ts";
import { numberChoice, typed } from "../../make.ts";
import type { MadeQuestion, Random } from "../../types.ts";
import { explained, type Idea, type Own } from "./forms.ts";
import { coverWhatYouWant } from "./rules.ts";

interface Quantity {
  name: string;
  unit: string;
}

/** A formula of the form top = left × right. */
export interface Formula {
  top: Quantity;
  left: Quantity;
  right: Quantity;
}

export type Place = keyof Formula;

/** Without the dust that decimal arithmetic leaves, as in 0.1 + 0.2. */
export function tidy(value: number): number {
  return Number(value.toPrecision(10));
}

const NUMBER = new Intl.NumberFormat("en-GB", { maximumFractionDigits: 10 });

/** A number as it is written, thousands set apart. */
export function plain(value: number): string {
  return NUMBER.format(tidy(value));
}

export function withUnit(value: number, unit: string): string {
  return unit === "" || /^[%°]/.test(unit) ? `${plain(value)}${unit}` : `${plain(value)} ${unit}`;
}

/** Units as a child may write them out. */
const IN_FULL: Readonly<Record<string, readonly string[]>> = {
  A: ["amps"],
  Bq: ["becquerels"],
  g: ["grams"],
  Hz: ["hertz"],
  J: ["joules"],
  kg: ["kilograms"],
  km: ["kilometres"],
  "km/h": ["kilometres per hour", "kph"],
  m: ["metres"],
  mm: ["millimetres"],
  "m/s": ["metres per second"],
  mol: ["moles"],
  N: ["newtons"],
  s: ["seconds"],
  V: ["volts"],
  W: ["watts"],
  "%": ["per cent", "percent"],
};

/** "150 million" for 150,000,000, and "×400" where a question asks how many times. */
function otherNumbers(value: number, text: string, question: string): string[] {
  return [
    ...(value >= 1e6 ? [`${plain(value / 1e6)} million`] : []),
    ...(/\bhow many times\b/i.test(question) ? [`×${text}`, `x${text}`] : []),
  ];
}

/** A number to type. The unit may be typed as well, with or without a space. */
export function typedNumber(
  question: string,
  value: number,
  unit: string,
  { feedback = {}, ...extras }: NonNullable<Parameters<typeof typed>[2]>,
): MadeQuestion {
  const text = plain(value);
  // Few keyboards have an omega.
  const spellings = new Set([
    unit,
    unit.replace("Ω", "ohms"),
    unit.replace("°C", "C"),
    ...(IN_FULL[unit] ?? []),
  ]);
  const numbers = [text, ...otherNumbers(value, text, question)];
  const withUnits =
    unit === ""
      ? []
      : numbers.flatMap((number) =>
          [...spellings].flatMap((one) => [`${number} ${one}`, `${number}${one}`]),
        );
  const accept = [...numbers.slice(1), ...withUnits];
  const bare = (number: string) => number.replaceAll(",", "");
  // A mistake can come to the right number by chance.
  const wrong = Object.entries(feedback)
    .map(([number, says]) => [bare(number), says])
    .filter(([number]) => number !== bare(text));
  return typed(question, text, {
    ...(accept.length > 0 ? { accept } : {}),
    ...extras,
    ...(wrong.length > 0 ? { feedback: Object.fromEntries(wrong) } : {}),
  });
}

interface Sum extends Own {
  question: string;
  solve: Place;
  left: number;
  right: number;
  /** Choosing is easier than typing. */
  choose?: boolean;
  /** Steps that come first, such as changing a unit. */
  before?: readonly TeachStep[];
  /** The answer of a child who left such a step out, and what to say to it. */
  slip?: readonly [number, string];
}

/** A calculation with top = left × right, with the mistakes that belong to it. */
export function calculate(idea: Idea, formula: Formula, sum: Sum, random: Random): MadeQuestion {
  const { question, solve, left, right, choose, before = [], slip, ...own } = sum;
  const values = { top: left * right, left, right };
  const value = values[solve];
  const wanted = formula[solve];
  // Left over when the wanted one is covered: two factors, or the top and what to divide it by.
  const known = (["top", "left", "right"] as const).filter((place) => place !== solve);
  const [one, other] = known.map((place) => values[place]) as [number, number];
  const how = solve === "top" ? "×" : "÷";
  const words = known.map((place) => formula[place].name).join(` ${how} `);
  const mistakes: [number, string][] =
    solve === "top"
      ? [
          [
            Math.max(one, other) / Math.min(one, other),
            `You divided. ${capitalise(wanted.name)} is ${words}.`,
          ],
          [one + other, `You added. ${capitalise(wanted.name)} is ${words}.`],
        ]
      : [
          [one * other, `You multiplied. To find the ${wanted.name}, divide: ${words}.`],
          [other / one, `You divided the wrong way round. It is ${words}.`],
          [one - other, `You took away. ${capitalise(wanted.name)} is ${words}.`],
        ];
  if (slip) mistakes.unshift([...slip]);
  const visual: VisualSpec = {
    kind: "formula-triangle",
    params: {
      top: formula.top.name,
      left: formula.left.name,
      right: formula.right.name,
      ...Object.fromEntries(known.map((place) => [`${place}Value`, plain(values[place])])),
      solveFor: solve,
      unit: wanted.unit,
    },
    caption: `Cover the ${wanted.name}: what is left is ${words}.`,
  };
  const extras = explained(
    idea,
    [
      ...before,
      {
        say: `Cover the ${wanted.name} in the triangle: what is left is ${words}.`,
        expr: `${plain(one)} ${how} ${plain(other)}`,
        value: tidy(value),
        valueText: withUnit(value, wanted.unit),
        why: `${capitalise(formula.top.name)} = ${formula.left.name} × ${formula.right.name}.`,
        ruleRef: coverWhatYouWant.ruleId,
      },
    ],
    { visual, ...own },
  );
  // Nobody believes an option below 0 or with a tail of decimals.
  const sensible = mistakes.filter(
    ([wrong]) => wrong > 0 && Number(wrong.toPrecision(3)) === tidy(wrong),
  );
  if (choose) {
    const size = 10 ** Math.floor(Math.log10(value));
    return numberChoice(question, value, sensible, random, {
      ...extras,
      step: value >= 10 ? size : size / 2,
      show: (number) => withUnit(number, wanted.unit),
    });
  }
  return typedNumber(question, value, wanted.unit, {
    ...extras,
    feedback: Object.fromEntries(sensible.map(([wrong, says]) => [plain(wrong), says])),
  });
}
