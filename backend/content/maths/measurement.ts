import type { Strand } from "../types.ts";
import { areaTopic, volumeTopic } from "./measurement-area.ts";
import { comparingTopic, scalesTopic } from "./measurement-comparing.ts";
import { moneyTopic } from "./measurement-money.ts";
import { ratesTopic } from "./measurement-rates.ts";
import { clocksTopic, timeTopic } from "./measurement-time.ts";
import { unitsTopic } from "./measurement-units.ts";

export const measurementStrand: Strand = {
  strand: "Measurement",
  standard: "National curriculum in England",
  topics: [
    comparingTopic,
    clocksTopic,
    scalesTopic,
    moneyTopic,
    timeTopic,
    unitsTopic,
    areaTopic,
    volumeTopic,
    ratesTopic,
  ],
};
