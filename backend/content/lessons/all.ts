import { addFractions } from "./add-fractions.ts";
import { averageSpeed } from "./average-speed.ts";
import { climateGraphs } from "./climate-graphs.ts";
import { countObjects } from "./count-objects.ts";
import { datesAndCenturies } from "./dates-and-centuries.ts";
import { fractionsOfAmounts } from "./fractions-of-amounts.ts";
import { halfLife } from "./half-life.ts";
import { hindiOpposites } from "./hindi-opposites.ts";
import { languageAnalysis } from "./language-analysis.ts";
import { letterCodes } from "./letter-codes.ts";
import { negativeNumbers } from "./negative-numbers.ts";
import { numberBonds } from "./number-bonds.ts";
import { numbersToTenMillion } from "./numbers-to-ten-million.ts";
import { phonicsBlending } from "./phonics-blending.ts";
import { relativeClauses } from "./relative-clauses.ts";
import { separatingMixtures } from "./separating-mixtures.ts";
import { solvingQuadratics } from "./solving-quadratics.ts";
import { theWaterCycle } from "./the-water-cycle.ts";
import { timesTable6 } from "./times-table-6.ts";
import type { WrittenLesson } from "./types.ts";

/** The lessons with teaching of their own, from the youngest children to the oldest. */
export const WRITTEN_LESSONS: WrittenLesson[] = [
  countObjects,
  phonicsBlending,
  numberBonds,
  hindiOpposites,
  timesTable6,
  fractionsOfAmounts,
  theWaterCycle,
  numbersToTenMillion,
  negativeNumbers,
  separatingMixtures,
  relativeClauses,
  letterCodes,
  datesAndCenturies,
  addFractions,
  averageSpeed,
  climateGraphs,
  languageAnalysis,
  solvingQuadratics,
  halfLife,
];
