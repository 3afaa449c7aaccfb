import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { HoneQuestion } from "../../arcade/feed/honeQuestion.ts";
import { honeContentSource, type Supply } from "./honeSource.ts";

const record = vi.hoisted(() => [] as Record<string, unknown>[]);
vi.mock("../../sw-register/queue.ts", () => ({
  sendAttempt: (answer: Record<string, unknown>) => record.push(answer),
}));

const TARGET = { id: "times-tables", label: "Times tables", subject: "maths" };

/** A back-end of which the test says how each ask ends. */
function startRun(reply: (n: number) => Partial<HoneQuestion> | Error) {
  const supply: Supply[] = [];
  const answers: [prompt: unknown, correct: boolean, endedRight: boolean][] = [];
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

beforeEach(() => {
  vi.useFakeTimers();
  record.length = 0;
});
afterEach(() => void vi.useRealTimers());
const settle = (ms = 0) => vi.advanceTimersByTimeAsync(ms);

test("three questions are ready; the record hears of the first answer, the story of how a round ended", async () => {
  const { source, supply, answers, asked } = startRun((n) => sum(n));
  source.prime();
  await settle();
  expect([supply, asked()]).toEqual([["there"], 3]);
  source.report!(source.gen(1), true);
  source.report!(source.gen(1), false, true);
  expect(answers).toEqual([
    ["0 × 2 = ?", true, true],
    ["1 × 2 = ?", false, true],
  ]);
  expect(record.map(({ correct }) => correct)).toEqual([true, false]);
  source.stop();
});

test("what bridges a wait, or comes again, moves the story on and stays out of the record", async () => {
  const { source, answers } = startRun((n) => sum(Math.min(n, 2)));
  const play = () => source.report!(source.gen(1), true);
  play();
  await settle();
  for (let n = 0; n < 5; n++) {
    play();
    await settle();
  }
  expect(answers.map(([prompt, , endedRight]) => [prompt, endedRight])).toEqual(
    ["Warm-up: 2 + 2 = ?", ...[0, 1, 2, 2, 2].map((n) => `${n} × 2 = ?`)].map((one) => [one, true]),
  );
  expect(record).toHaveLength(3);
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
