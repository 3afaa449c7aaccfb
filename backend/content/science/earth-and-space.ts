import type { Strand } from "../types.ts";
import { planetAndStarsTopic } from "./earth/planet-and-stars.ts";
import { rocksAndWaterTopic } from "./earth/rocks-and-water.ts";
import { solarSystemTopic } from "./earth/solar-system.ts";
import { weatherAndSeasonsTopic } from "./earth/weather-and-seasons.ts";

export const earthAndSpaceStrand: Strand = {
  strand: "Earth and space",
  topics: [weatherAndSeasonsTopic, rocksAndWaterTopic, solarSystemTopic, planetAndStarsTopic],
};
