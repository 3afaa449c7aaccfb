/*
 * Gathers two separately defined topics into a single exported strand object.
 */
import type { Strand } from "../types.ts";
import { beingAScientistTopic } from "./method/being-a-scientist.ts";
import { thinkingWithDataTopic } from "./method/thinking-with-data.ts";

/**
 * Holds references to the imported topics, not copies, in this array order.
 */
export const workingScientificallyStrand: Strand = {
  strand: "Working scientifically",
  topics: [beingAScientistTopic, thinkingWithDataTopic],
};
