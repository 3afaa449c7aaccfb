import type { Strand } from "../types.ts";
import { balanceAndMachines } from "./algebra/balance-and-machines.ts";
import { equations } from "./algebra/equations.ts";
import { expressions } from "./algebra/expressions.ts";
import { patterns } from "./algebra/patterns.ts";
import { quadraticsAndPairs } from "./algebra/quadratics-and-pairs.ts";
import { sequencesAndLines } from "./algebra/sequences-and-lines.ts";

export const algebraStrand: Strand = {
  strand: "Algebra",
  topics: [
    patterns,
    balanceAndMachines,
    expressions,
    equations,
    sequencesAndLines,
    quadraticsAndPairs,
  ],
};
