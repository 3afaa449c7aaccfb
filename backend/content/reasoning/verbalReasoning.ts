import type { Strand } from "../types.ts";
import { codesTopic } from "./verbalCodes.ts";
import { logicTopic } from "./verbalLogic.ts";
import { meaningsTopic } from "./verbalMeanings.ts";
import { wordPartsTopic } from "./verbalWordParts.ts";

export const verbalReasoningStrand: Strand = {
  strand: "Verbal reasoning",
  topics: [wordPartsTopic, meaningsTopic, codesTopic, logicTopic],
};
