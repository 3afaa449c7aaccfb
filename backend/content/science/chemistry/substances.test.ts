import { expect, test } from "vitest";
import { atomsIn, EQUATIONS, sidesOf } from "./substances.ts";

test("a formula's atoms are counted, also in brackets and when a symbol comes twice", () => {
  expect(atomsIn("Ca(OH)₂")).toEqual([
    ["Ca", 1],
    ["O", 2],
    ["H", 2],
  ]);
  expect(atomsIn("C₂H₅OH")).toEqual([
    ["C", 2],
    ["H", 6],
    ["O", 1],
  ]);
});

test("every equation is balanced", () => {
  const atoms = (side: ReturnType<typeof sidesOf>[number]) => {
    const sum: Record<string, number> = {};
    for (const { count, formula } of side) {
      for (const [symbol, each] of atomsIn(formula))
        sum[symbol] = (sum[symbol] ?? 0) + count * each;
    }
    return sum;
  };
  for (const [name, equation] of Object.entries(EQUATIONS)) {
    const [left = [], right = []] = sidesOf(equation);
    expect(atoms(left), name).toEqual(atoms(right));
  }
});
