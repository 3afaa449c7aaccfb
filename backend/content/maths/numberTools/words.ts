import { INDIAN_NAMES } from "../../../../src/core/questionWords.ts";
import { pick, type Random, shuffled } from "../../../../src/core/random.ts";

/** One thing and many of it, as they are written after a number. */
export type Thing = readonly [one: string, many: string];

export const TOYS: readonly Thing[] = [
  ["marble", "marbles"],
  ["sticker", "stickers"],
  ["toy car", "toy cars"],
  ["shell", "shells"],
  ["badge", "badges"],
  ["playing card", "playing cards"],
  ["bead", "beads"],
  ["acorn", "acorns"],
  ["building brick", "building bricks"],
  ["toy dinosaur", "toy dinosaurs"],
  ["toy rocket", "toy rockets"],
  ["crayon", "crayons"],
];

export const SNACKS: readonly Thing[] = [
  ["grape", "grapes"],
  ["biscuit", "biscuits"],
  ["strawberry", "strawberries"],
  ["raisin", "raisins"],
  ["cherry tomato", "cherry tomatoes"],
  ["walnut", "walnuts"],
];

/** No two share an initial, so that a small picture can write initials. */
const CHILDREN = [
  ..."Aisha Ben Chloe Dev Ella Finn Grace Hassan Isla Jay Kwame Leo".split(" "),
  ..."Mei Noah Omar Poppy Ravi Sofia Tom Uma Violet Wes Yasmin Zara".split(" "),
];

const EVERY_NAME = [...CHILDREN, ...INDIAN_NAMES.values()];
const ANY_NAME = new RegExp(`\\b(?:${EVERY_NAME.join("|")})\\b`, "g");

/** The text without its children: a sum stays the same, whoever shares the sweets. */
export const nameless = (text: string): string => text.replace(ANY_NAME, "Somebody");

/** The names of so many different children. */
export function children(howMany: number, random: Random): string[] {
  return shuffled(CHILDREN, random).slice(0, howMany);
}

export function twoChildren(random: Random): [string, string] {
  return children(2, random) as [string, string];
}

export function child(random: Random): string {
  return pick(CHILDREN, random);
}

const PRINTED = new Intl.NumberFormat("en-GB", { maximumFractionDigits: 6 });

/** A number as it is printed: commas between thousands, and no trace of binary rounding. */
export function grouped(value: number): string {
  return PRINTED.format(value);
}

/** "1 apple", "2 apples". */
export function count(howMany: number, [one, many]: Thing): string {
  return `${grouped(howMany)} ${howMany === 1 ? one : many}`;
}

/** Words in a row: "a, b and c". */
export function listed(words: readonly (string | number)[]): string {
  return words.length < 2
    ? words.join("")
    : `${words.slice(0, -1).join(", ")} and ${words[words.length - 1]}`;
}

const UP_TO_19 = [
  ..."zero one two three four five six seven eight nine ten eleven twelve".split(" "),
  ..."thirteen fourteen fifteen sixteen seventeen eighteen nineteen".split(" "),
];
const TENS = "- - twenty thirty forty fifty sixty seventy eighty ninety".split(" ");

/** A whole number up to 999,999 in words, as it is said in Britain: "three hundred and four". */
export function inWords(n: number): string {
  if (n < 20) return UP_TO_19[n]!;
  if (n < 100) return TENS[Math.floor(n / 10)]! + (n % 10 ? `-${UP_TO_19[n % 10]}` : "");
  const [size, name] = n < 1000 ? [100, "hundred"] : [1000, "thousand"];
  const rest = n % size;
  const joint = rest === 0 ? "" : rest < 100 ? " and " : " ";
  return `${inWords(Math.floor(n / size))} ${name}${joint}${rest ? inWords(rest) : ""}`;
}

const RAISED: Record<string, string> = { "-": "⁻" };
for (const [digit, raised] of [..."⁰¹²³⁴⁵⁶⁷⁸⁹"].entries()) RAISED[digit] = raised;

/** A power: `power(2, 5)` is "2⁵". */
export function power(base: number | string, index: number): string {
  return base + [...String(index)].map((character) => RAISED[character]).join("");
}

/** The greatest whole number that divides both. */
export function commonFactor(a: number, b: number): number {
  return b === 0 ? a : commonFactor(b, a % b);
}

/** The fraction as it stands, a whole number without its 1 below: "3/4", "2". */
export function fraction(top: number | string, bottom: number): string {
  return bottom === 1 ? String(top) : `${top}/${bottom}`;
}

/** The fraction in its simplest form. */
export function simplest(top: number, bottom: number): string {
  const shared = commonFactor(Math.abs(top), bottom);
  return fraction(top / shared, bottom / shared);
}

/** Fractions beside this one, in its simplest form, that have the same bottom and do not simplify either. */
export function besides(top: number, bottom: number): string[] {
  const shared = commonFactor(Math.abs(top), bottom);
  const [over, under] = [top / shared, bottom / shared];
  return [1, -1, 2, -2, 3, 4, 5, 6]
    .map((off) => over + off)
    .filter((other) => other > 0 && under > 1 && commonFactor(other, under) === 1)
    .slice(0, 2)
    .map((other) => fraction(other, under));
}

/** An improper fraction as it can also be written: 17/12 is "1 5/12". */
export function mixed(top: number, bottom: number): string {
  const rest = top % bottom;
  return top < bottom || rest === 0
    ? simplest(top, bottom)
    : `${Math.floor(top / bottom)} ${simplest(rest, bottom)}`;
}

/** A value rounded to so many decimal places, free of binary rounding: 0.1 + 0.2 is 0.3. */
export function tidy(value: number, places = 6): number {
  return Number(`${Math.round(Number(`${value}e${places}`))}e-${places}`);
}
