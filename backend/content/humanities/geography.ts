import type { Strand } from "../types.ts";
import { placesTopics } from "./geographyPlaces.ts";
import { planetTopics } from "./geographyPlanet.ts";

export const geographyStrand: Strand = {
  strand: "Geography",
  topics: [...placesTopics, ...planetTopics],
};
