import type { Strand } from "../types.ts";
import { electricityByNumbersTopic } from "./physics/electricity-by-numbers.ts";
import { forcesAtWorkTopic } from "./physics/forces-at-work.ts";
import { pushesAndLightTopic } from "./physics/pushes-and-light.ts";
import { soundAndCircuitsTopic } from "./physics/sound-and-circuits.ts";
import { wavesAndRadiationTopic } from "./physics/waves-and-radiation.ts";

export const forcesEnergyAndElectricityStrand: Strand = {
  strand: "Forces, energy and electricity",
  topics: [
    pushesAndLightTopic,
    soundAndCircuitsTopic,
    forcesAtWorkTopic,
    electricityByNumbersTopic,
    wavesAndRadiationTopic,
  ],
};
