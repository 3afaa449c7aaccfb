import type { Strand } from "../types.ts";
import { calculatingWithFractions } from "./fractions-decimals-and-percentages/calculating-with-fractions.ts";
import { decimals } from "./fractions-decimals-and-percentages/decimals.ts";
import { fractionsAsNumbers } from "./fractions-decimals-and-percentages/fractions-as-numbers.ts";
import { halvesAndQuarters } from "./fractions-decimals-and-percentages/halves-and-quarters.ts";
import { percentageChange } from "./fractions-decimals-and-percentages/percentage-change.ts";
import { percentages } from "./fractions-decimals-and-percentages/percentages.ts";
import { usingFractions } from "./fractions-decimals-and-percentages/using-fractions.ts";

export const fractionsDecimalsAndPercentagesStrand: Strand = {
  strand: "Fractions, decimals and percentages",
  topics: [
    halvesAndQuarters,
    fractionsAsNumbers,
    decimals,
    usingFractions,
    calculatingWithFractions,
    percentages,
    percentageChange,
  ],
};
