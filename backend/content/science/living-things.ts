import type { Strand } from "../types.ts";
import { animalsTopic } from "./living-things/animals.ts";
import { cellsTopic } from "./living-things/cells.ts";
import { foodTopic } from "./living-things/food.ts";
import { genesTopic } from "./living-things/genes.ts";
import { plantsTopic } from "./living-things/plants.ts";
import { survivalTopic } from "./living-things/survival.ts";

export const livingThingsStrand: Strand = {
  strand: "Living things",
  topics: [animalsTopic, plantsTopic, foodTopic, survivalTopic, cellsTopic, genesTopic],
};
