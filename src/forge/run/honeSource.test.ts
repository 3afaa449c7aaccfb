import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { HoneQuestion } from "../../arcade/feed/honeQuestion.ts";
import { honeContentSource, type Supply } from "./honeSource.ts";

const TARGET = { id: "times-tables", label: "Times tables", subject: "maths" };

/** A back-end of which the test says how each ask ends. */
function startRun(reply: (n: number) => Partial<HoneQuestion> | Error) {
  const supply: Supply[] = [];
  const answers: [prompt: unknown, correct: boolean, counts: boolean][] = [];
  let asked = 0;
  const source = honeContentSource(
    TARGET,
    {
      onSupply: (now) => void supply.push(now),
      onAnswer: ({ prompt }, ...how) => void answers.push([prompt, ...how]),
    },
    async () => {
      const made = reply(asked++);
      if (made instanceof Error) throw made;
      return made;
    },
  );
  return { source, supply, answers, asked: () => asked };
}

const sum = (n: number, shape = `${n}`) => ({
  prompt: `${n} × 2 = ?`,
  options: [`${2 * n}`, `${2 * n + 1}`, `${2 * n + 2}`],
  correct: 0,
  shape,
});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());
const settle = (ms = 0) => vi.advanceTimersByTimeAsync(ms);

test("three questions are ready, and each counts once", async () => {
  const { source, supply, answers, asked } = startRun((n) => sum(n));
  source.prime();
  await settle();
  expect([supply, asked()]).toEqual([["there"], 3]);
  const question = source.gen(1);
  source.report!(question, true);
  source.report!(question, true);
  expect(answers).toEqual([
    ["0 × 2 = ?", true, true],
    ["0 × 2 = ?", true, false],
  ]);
  source.stop();
});

test("what only bridges a wait does not count", async () => {
  const { source, answers } = startRun((n) => sum(n));
  const warmUp = source.gen(1);
  source.report!(warmUp, true);
  await settle();
  for (let n = 0; n < 4; n++) source.report!(source.gen(1), true);
  expect(answers.map(([prompt, , counts]) => [prompt, counts])).toEqual([
    ["Warm-up: 2 + 2 = ?", false],
    ["0 × 2 = ?", true],
    ["1 × 2 = ?", true],
    ["2 × 2 = ?", true],
    ["2 × 2 = ?", false],
  ]);
  source.stop();
});

test("a skill without such questions says so at once, a lost network is waited out", async () => {
  const none = startRun(() => new Error("404: no arcade-friendly question for this skill"));
  none.source.prime();
  await settle();
  expect(none.supply[0]).toBe("none");

  const lost = startRun((n) => (n < 3 ? new TypeError("Failed to fetch") : sum(n)));
  lost.source.prime();
  await settle();
  expect(lost.supply.at(-1)).toBe("lost");
  await settle(3000);
  expect(lost.supply.at(-1)).toBe("there");
  lost.source.stop();
});

test("a question that was met is asked for again, five times at the most", async () => {
  const { source, asked } = startRun((n) => sum(n, "the same"));
  source.prime();
  await settle();
  expect(asked()).toBe(1 + 5 + 5);
  source.stop();
  await settle(10_000);
  expect(asked()).toBe(11);
});
