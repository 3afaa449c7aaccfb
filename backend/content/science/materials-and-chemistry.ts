import type { Strand } from "../types.ts";
import { atomsAndReactionsTopic } from "./chemistry/atoms-and-reactions.ts";
import { changingMaterialsTopic } from "./chemistry/changing-materials.ts";
import { chemistryByNumbersTopic } from "./chemistry/chemistry-by-numbers.ts";
import { everydayMaterialsTopic } from "./chemistry/everyday-materials.ts";

export const materialsAndChemistryStrand: Strand = {
  strand: "Materials and chemistry",
  topics: [
    everydayMaterialsTopic,
    changingMaterialsTopic,
    atomsAndReactionsTopic,
    chemistryByNumbersTopic,
  ],
};
