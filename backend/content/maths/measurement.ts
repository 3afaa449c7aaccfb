import type { Strand } from "../types.ts";
import { coinsAndPurses } from "./measurement/coins-and-purses.ts";
import { longerAndHeavier } from "./measurement/longer-and-heavier.ts";
import { metricUnits } from "./measurement/metric-units.ts";
import { perimeterAndArea } from "./measurement/perimeter-and-area.ts";
import { planningWithTime } from "./measurement/planning-with-time.ts";
import { rulersAndScales } from "./measurement/rulers-and-scales.ts";
import { speedAndDensity } from "./measurement/speed-and-density.ts";
import { tellingTheTime } from "./measurement/telling-the-time.ts";
import { volumeAndSurface } from "./measurement/volume-and-surface.ts";

export const measurementStrand: Strand = {
  strand: "Measurement",
  topics: [
    longerAndHeavier,
    tellingTheTime,
    rulersAndScales,
    coinsAndPurses,
    planningWithTime,
    metricUnits,
    perimeterAndArea,
    volumeAndSurface,
    speedAndDensity,
  ],
};
