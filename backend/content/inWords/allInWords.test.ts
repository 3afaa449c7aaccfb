import { expect, test } from "vitest";
import { readInWords } from "./allInWords.ts";

test("a row of things to compare can't be broken by the edge of a phone, but groups can part", () => {
  const read = readInWords("measuring\n  Is 🟦🟦 🟦🟦 long? | 🟧🟧 | 🟧\n");
  expect(read.get("measuring")).toEqual([
    { question: "Is 🟦\u2060🟦 🟦\u2060🟦 long?", answer: "🟧🟧", wrong: ["🟧"] },
  ]);
});
