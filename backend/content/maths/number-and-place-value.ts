import type { Strand } from "../types.ts";
import { belowZero } from "./number-and-place-value/below-zero.ts";
import { bigNumbersAndRounding } from "./number-and-place-value/big-numbers-and-rounding.ts";
import { countingTo20 } from "./number-and-place-value/counting-to-20.ts";
import { howAccurate } from "./number-and-place-value/how-accurate.ts";
import { hundredsAndThousands } from "./number-and-place-value/hundreds-and-thousands.ts";
import { indicesAndSurds } from "./number-and-place-value/indices-and-surds.ts";
import { numbersTo100 } from "./number-and-place-value/numbers-to-100.ts";
import { powersAndStandardForm } from "./number-and-place-value/powers-and-standard-form.ts";
import { readingAndWritingNumbers } from "./number-and-place-value/reading-and-writing-numbers.ts";

export const numberAndPlaceValueStrand: Strand = {
  strand: "Number and place value",
  topics: [
    countingTo20,
    numbersTo100,
    hundredsAndThousands,
    readingAndWritingNumbers,
    bigNumbersAndRounding,
    belowZero,
    powersAndStandardForm,
    howAccurate,
    indicesAndSurds,
  ],
};
