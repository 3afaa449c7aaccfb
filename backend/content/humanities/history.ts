import type { Strand } from "../types.ts";
import { earlyHistoryTopics } from "./historyEarly.ts";
import { laterHistoryTopics } from "./historyLater.ts";

export const historyStrand: Strand = {
  strand: "History",
  topics: [...earlyHistoryTopics, ...laterHistoryTopics],
};
