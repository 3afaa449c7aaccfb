import { afterEach, expect, test, vi } from "vitest";
import { seededRandom } from "../../core/random.ts";
import { fitsStage } from "../kit/fitLabel.ts";
import type { GameQuestion, MechanicQuestion, SortQuestion } from "../kit/types.ts";
import { numericOptions, wordOptions } from "./banks/options.ts";
import { loadBank, mcqBanks, type QuestionBank, questionBanks, sortBanks } from "./banks.ts";

const TIERS = [1, 2, 3, 4, 5, 6, 7, 8];
const ASKED = 400;

afterEach(() => {
  vi.restoreAllMocks();
});

async function banksOf(ids: string[]): Promise<QuestionBank[]> {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(23));
  return Promise.all(ids.map((id) => loadBank(questionBanks.get(id)!)));
}

/** Many questions of a bank at one tier. */
const ask = <T extends GameQuestion = MechanicQuestion>({ gen }: QuestionBank, tier: number): T[] =>
  Array.from({ length: ASKED }, () => gen(tier) as T);

test.each(mcqBanks)(
  "$id: four different answers, one of them right, all to be read",
  async (own) => {
    const [bank] = await banksOf([own.id]);
    for (const tier of TIERS) {
      const faulty = ask(bank!, tier).filter(
        (question) =>
          new Set(question.options).size !== 4 ||
          !question.options.includes(question.answer) ||
          question.options.some((option) => typeof option !== typeof question.answer) ||
          !fitsStage(question),
      );
      expect(faulty.slice(0, 3), `tier ${tier}`).toEqual([]);
    }
  },
);

test.each(sortBanks)(
  "$id: both bins are right as often, and no thing belongs in both",
  async (own) => {
    const [bank] = await banksOf([own.id]);
    const asked = TIERS.flatMap((tier) => ask<SortQuestion>(bank!, tier));
    const inBin = [0, 1].map((bin) => asked.filter(({ answer }) => answer === bin));
    expect(Math.abs(inBin[0]!.length / asked.length - 0.5)).toBeLessThan(0.05);
    const [left, right] = inBin.map((questions) => new Set(questions.map(({ item }) => item)));
    expect([...left!].filter((item) => right!.has(item))).toEqual([]);
  },
);

test.each([...questionBanks.values()])("$id: a round repeats nothing", async (own) => {
  const [bank] = await banksOf([own.id]);
  for (const tier of TIERS) {
    const asked = ask<MechanicQuestion & SortQuestion>(bank!, tier).map(
      ({ prompt, answer, item }) => `${prompt} ${answer} ${item}`,
    );
    // There are nine number bonds of ten.
    const most = Math.min(10, new Set(asked).size);
    const rounds = Array.from({ length: ASKED / 10 }, (_, n) => asked.slice(10 * n, 10 * n + 10));
    const repeating = rounds.filter((round) => new Set(round).size < most);
    expect(repeating, `tier ${tier}`).toEqual([]);
  }
});

/** What a sum's own words come to. */
const SUMS: Record<string, (...numbers: number[]) => number> = {
  "add-facts": (a, b) => a + b,
  "sub-facts": (a, b) => a - b,
  "times-tables": (a, b) => a * b,
  "division-facts": (a, b) => a / b,
  "number-bonds": (a, total) => total - a,
  rounding: (n, unit) => Math.floor(n / unit + 0.5) * unit,
  "fraction-of": (taken, parts, whole) => (whole / parts) * taken,
  "percent-of": (percent, whole) => (whole * percent) / 100,
  sequences: (a, b, _c, d) => d + b - a,
  bidmas: (a, b, c) => a + b * c,
};

test.each(Object.entries(SUMS))("%s answers its own question", async (id, answerTo) => {
  const [bank] = await banksOf([id]);
  for (const { prompt, answer } of TIERS.flatMap((tier) => ask(bank!, tier))) {
    const numbers = String(prompt).match(/\d+/g)!.map(Number);
    expect(answer, String(prompt)).toBeCloseTo(answerTo(...numbers));
  }
});

test("whoever adds before multiplying finds the sum among the answers", async () => {
  const [bank] = await banksOf(["bidmas"]);
  for (const { prompt, options } of TIERS.flatMap((tier) => ask(bank!, tier))) {
    const [a = 0, b = 0, c = 0] = String(prompt).match(/\d+/g)!.map(Number);
    expect(options, String(prompt)).toContain((a + b) * c);
    expect(new Set(options).size).toBe(4);
  }
});

test("who looks only at the numbers does hardly better than chance", async () => {
  const maths = mcqBanks.filter(({ id }) => id in SUMS || id === "place-value");
  for (const bank of await banksOf(maths.map(({ id }) => id))) {
    const asked = [3, 6].flatMap((tier) => ask(bank, tier));
    // The smallest, the second, the third, the largest.
    const right = [0, 1, 2, 3].map((place) => {
      const isIt = ({ options, answer }: MechanicQuestion) =>
        (options as number[]).toSorted((a, b) => a - b)[place] === answer;
      return asked.filter(isIt).length / asked.length;
    });
    expect(Math.max(...right), `${bank.id}: ${right}`).toBeLessThan(0.45);
  }
});

test("four numbers near the answer, which stands in no place among them more often", () => {
  const random = seededRandom(7);
  for (const [answer, step] of [[7], [40], [5, 1], [3600, 1000]] as const) {
    const places = [0, 0, 0, 0];
    for (let i = 0; i < 400; i++) {
      const options = numericOptions(answer, step, random).sort((a, b) => a - b);
      expect(new Set(options).size).toBe(4);
      expect(options[0]).toBeGreaterThanOrEqual(0);
      places[options.indexOf(answer)]! += 1;
    }
    expect(Math.max(...places), `${answer}: ${places}`).toBeLessThan(140);
  }
});

test("a pool without others gives the answer alone", () => {
  expect(wordOptions("one", ["one"])).toEqual(["one"]);
});

test("a question about a part of the United Kingdom offers no second capital from there", async () => {
  const [bank] = await banksOf(["capitals"]);
  const kingdom = ["London", "Edinburgh", "Cardiff"];
  for (const { prompt, answer, options } of TIERS.flatMap((tier) => ask(bank!, tier))) {
    if (!kingdom.includes(String(answer))) continue;
    const offered = options.filter((option) => kingdom.includes(String(option)));
    expect(offered, String(prompt)).toEqual([answer]);
  }
});

test("an animal that is easily mistaken is offered with the wrong group", async () => {
  const [bank] = await banksOf(["animal-classes"]);
  const whales = ask(bank!, 8).filter(({ prompt }) => String(prompt).includes("whale"));
  expect(whales.length).toBeGreaterThan(0);
  for (const { options } of whales) expect(options).toContain("fish");
});
