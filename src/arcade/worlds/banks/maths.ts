import { pick, randInt, shuffled } from "../../../core/random.ts";
import type { MechanicQuestion } from "../../kit/types.ts";
import { makeQuestion, numericOptions, roundOptions } from "./options.ts";

const ask = (prompt: string, answer: number, step?: number): MechanicQuestion =>
  makeQuestion(prompt, answer, numericOptions(answer, step));

const isHeads = () => Math.random() < 0.5;

const PLACES = ["thousands", "hundreds", "tens", "ones"];

function tablesFor(tier: number): number[] {
  if (tier <= 2) return [2, 5, 10];
  return tier <= 4 ? [2, 3, 4, 5, 6, 10] : [3, 4, 6, 7, 8, 9, 11, 12];
}

export const mathsBanks = {
  "add-facts"(tier: number) {
    const a = randInt(2, 5 + 6 * tier);
    const b = randInt(2, 5 + 6 * tier);
    return ask(`${a} + ${b} = ?`, a + b);
  },
  "sub-facts"(tier: number) {
    const a = randInt(4, 12 + 6 * tier);
    const b = randInt(2, a - 1);
    return ask(`${a} − ${b} = ?`, a - b);
  },
  "times-tables"(tier: number) {
    const table = pick(tablesFor(tier));
    const times = randInt(2, 12);
    return ask(`${table} × ${times} = ?`, table * times, table);
  },
  "division-facts"(tier: number) {
    const divisor = randInt(2, Math.min(12, 3 + tier));
    const answer = randInt(2, 12);
    return ask(`${divisor * answer} ÷ ${divisor} = ?`, answer, 2);
  },
  "number-bonds"(tier: number) {
    const total = tier <= 2 ? 10 : tier <= 4 ? 20 : 100;
    const a = randInt(1, total - 1);
    return ask(`${a} + ? = ${total}`, total - a);
  },
  "doubles-halves"(tier: number) {
    const n = randInt(2, 6 + 5 * tier);
    return isHeads() ? ask(`Double ${n} = ?`, 2 * n) : ask(`Half of ${2 * n} = ?`, n);
  },
  "place-value"(tier: number) {
    const count = tier <= 3 ? 3 : 4;
    const number = randInt(10 ** (count - 1), 10 ** count - 1);
    const digits = [...String(number)].map(Number);
    // A nought is worth nothing anywhere.
    const place = pick(digits.map((_, i) => i).filter((i) => digits[i]! > 0));
    const worth = PLACES.map((_, i) => digits[place]! * 10 ** i);
    const name = PLACES.slice(-count)[place];
    const answer = worth[count - 1 - place]!;
    return makeQuestion(`In ${number}, what is the ${name} digit worth?`, answer, shuffled(worth));
  },
  rounding(tier: number) {
    const unit = tier <= 3 ? 10 : tier <= 5 ? 100 : 1000;
    const number = randInt(unit, 9 * unit) + randInt(1, unit - 1);
    const answer = Math.round(number / unit) * unit;
    const options = roundOptions(answer, unit);
    return makeQuestion(`Round ${number} to the nearest ${unit}`, answer, options);
  },
  "fraction-of"(tier: number) {
    const parts = pick(tier <= 3 ? [2, 4] : [3, 4, 5, 8, 10]);
    const taken = randInt(1, parts - 1);
    const part = randInt(2, 3 + tier);
    return ask(`${taken}/${parts} of ${parts * part} = ?`, part * taken, part);
  },
  "percent-of"(tier: number) {
    const percent = pick(tier <= 5 ? [10, 50, 25] : [5, 10, 20, 25, 30, 75]);
    const amount = 10 * randInt(2, 8 + 2 * tier);
    return ask(`${percent}% of ${amount} = ?`, (amount * percent) / 100, amount / 10);
  },
  negatives(tier: number) {
    const a = randInt(-10 - tier, 5);
    const b = randInt(1, 8 + tier);
    return isHeads() ? ask(`${a} + ${b} = ?`, a + b, 3) : ask(`${a} − ${b} = ?`, a - b, 3);
  },
  "squares-roots"(tier: number) {
    const n = randInt(2, 6 + tier);
    return isHeads() ? ask(`${n}² = ?`, n * n, n) : ask(`√${n * n} = ?`, n, 2);
  },
  sequences(tier: number) {
    const step = randInt(2, 3 + tier);
    const start = randInt(1, 12);
    const terms = [0, 1, 2, 3].map((i) => start + i * step);
    return ask(`${terms.join(", ")}, ?`, start + 4 * step, step);
  },
  bidmas(tier: number) {
    const a = randInt(2, 4 + tier);
    const b = randInt(2, 6);
    const c = randInt(2, 9);
    const answer = a + b * c;
    const leftToRight = (a + b) * c;
    // The mistake that the question is about is always there, and always too much.
    const others = pick([
      [answer + 1, leftToRight + 1],
      [answer - 1, answer + 1],
      [answer - 2, answer - 1],
    ]);
    const options = shuffled([answer, leftToRight, ...others]);
    return makeQuestion(`${a} + ${b} × ${c} = ?`, answer, options);
  },
};
