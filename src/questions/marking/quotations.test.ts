import fc from "fast-check";
import { expect, test } from "vitest";
import { copiedRuns } from "./quotations.ts";

/** The same by trying every run: slow, and plain to see. */
function copiedRunsByTrying(answer: string[], source: string[], leastWords: number): string[][] {
  const isCopied = (run: string[]) => ` ${source.join(" ")} `.includes(` ${run.join(" ")} `);
  const runs: string[][] = [];
  let from = 0;
  while (from + leastWords <= answer.length) {
    let to = from + leastWords;
    if (!isCopied(answer.slice(from, to))) {
      from++;
      continue;
    }
    while (to < answer.length && isCopied(answer.slice(from, to + 1))) to++;
    runs.push(answer.slice(from, to));
    from = to;
  }
  return runs;
}

test("finds the copied stretches, however much a text repeats itself", () => {
  const text = fc.array(fc.constantFrom("a", "b", "c"), { maxLength: 40 });
  fc.assert(
    fc.property(text, text, fc.integer({ min: 2, max: 6 }), (answer, source, leastWords) => {
      expect(copiedRuns(answer, source, leastWords)).toEqual(
        copiedRunsByTrying(answer, source, leastWords),
      );
    }),
    { numRuns: 2000 },
  );
});
