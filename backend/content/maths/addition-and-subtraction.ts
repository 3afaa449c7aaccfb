import type { Strand } from "../types.ts";
import { addingTo20 } from "./addition-and-subtraction/adding-to-20.ts";
import { columnMethods } from "./addition-and-subtraction/column-methods.ts";
import { moneyAndDecimals } from "./addition-and-subtraction/money-and-decimals.ts";
import { twoDigitNumbers } from "./addition-and-subtraction/two-digit-numbers.ts";

export const additionAndSubtractionStrand: Strand = {
  strand: "Addition and subtraction",
  topics: [addingTo20, twoDigitNumbers, columnMethods, moneyAndDecimals],
};
