import type { MacroskillLesson } from "../types.ts";

export interface PrintPackOptions {
  region: string;
  /** Today, as it is written there. */
  dateLabel: string;
}

/** Prints a lesson's worksheet, marking scheme and anchor card. */
export function openPrintPack(_lesson: MacroskillLesson, _options: PrintPackOptions): unknown {
  throw new Error("The print pack is not built yet");
}
