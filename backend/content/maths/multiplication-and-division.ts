import type { Strand } from "../types.ts";
import { calculatingRules } from "./multiplication-and-division/calculating-rules.ts";
import { equalGroups } from "./multiplication-and-division/equal-groups.ts";
import { factorsAndPrimes } from "./multiplication-and-division/factors-and-primes.ts";
import {
  doublingTables,
  firstTables,
  hardTables,
  lastTables,
} from "./multiplication-and-division/times-tables.ts";
import { writtenMethods } from "./multiplication-and-division/written-methods.ts";

export const multiplicationAndDivisionStrand: Strand = {
  strand: "Multiplication and division",
  topics: [
    equalGroups,
    firstTables,
    doublingTables,
    hardTables,
    lastTables,
    writtenMethods,
    factorsAndPrimes,
    calculatingRules,
  ],
};
