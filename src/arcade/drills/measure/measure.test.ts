import { expect, test } from "vitest";
import { drawnQuestions } from "../../../../tests/drawnQuestions.ts";
import type { Question } from "../types.ts";
import { moneyText } from "./coins.ts";
import { moneyShopTask } from "./moneyShop.tsx";
import { scaleTask } from "./readTheScale.tsx";
import { thermometerTask } from "./thermometer.tsx";
import { unitConvertTask } from "./unitConverter.ts";

const rightOf = ({ answer }: Question) => Number("right" in answer && answer.right);

test.each([
  [0, "0p"],
  [99, "99p"],
  [100, "£1.00"],
  [450, "£4.50"],
])("%i pence are %s", (pence, text) => {
  expect(moneyText(pence)).toBe(text);
});

test("the change is what was paid without the cost", () => {
  const pence = (text: string) =>
    Math.round(Number(text.replace(/[£p]/g, "")) * (text.includes("£") ? 100 : 1));
  for (const { goal, words = "", tip } of drawnQuestions(moneyShopTask)) {
    const [first = "", paid] = words.match(/£?[\d.]+p?/g) ?? [];
    expect(goal, words).toBe(paid ? pence(paid) - pence(first) : pence(first));
    expect(goal).toBeGreaterThan(0);
    if (paid) expect(tip).toBe(`Give ${moneyText(goal)} change`);
  }
});

test("an amount is worth the same in both units", () => {
  // In the smallest unit of each kind.
  const worth: Record<string, number> = {
    mm: 1,
    cm: 10,
    m: 1000,
    km: 1e6,
    ml: 1,
    l: 1000,
    g: 1,
    kg: 1000,
  };
  for (const question of drawnQuestions(unitConvertTask)) {
    const [, amount, from = "", to = ""] =
      /^([\d.]+)\s(\w+) =\s\?\s(\w+)$/.exec(question.words ?? "") ?? [];
    const [given, asked] = [Number(amount) * worth[from]!, rightOf(question) * worth[to]!];
    expect(given / asked, question.reveal).toBeCloseTo(1, 9);
    expect(from).not.toBe(to);
  }
});

test("a thermometer stands at a mark, and of two the left one is warmer", () => {
  for (const question of drawnQuestions(thermometerTask)) {
    const { readings, lo, hi, step } = question;
    for (const reading of readings) {
      expect((reading - lo) % step).toBe(0);
      expect(reading).toSatisfy((value: number) => value >= lo && value <= hi);
    }
    const [left = 0, right = 0] = readings;
    expect(rightOf(question)).toBe(left - right);
    if (readings.length === 2) expect(left).toBeGreaterThan(right);
  }
});

test("an arrow points at a label or, from tier 5 on, halfway between two", () => {
  for (const { tier, kind, start, step, count, value } of drawnQuestions(scaleTask)) {
    const place = (value - start) / step;
    expect(place).toSatisfy((at: number) => at >= 0 && at <= count);
    expect((tier >= 5 ? 2 : 1) * place).toSatisfy(Number.isInteger);
    if (kind === "jug") expect(start).toBe(0);
  }
});
