import { stepCalcText } from "../teach.ts";
import type { TeachBlock } from "../types.ts";

/** One worked step as it is shown. */
export interface DisplayStep {
  body: string;
  calc: string | null;
  why: string | null;
}

interface Stepped {
  teach?: TeachBlock | null;
  workingSteps?: string[] | null;
}

/** The steps of an item: those written as teaching, else its plain working. */
export function teachStepsOf(item: Stepped | null | undefined): DisplayStep[] {
  const taught = item?.teach?.steps;
  if (Array.isArray(taught) && taught.length > 0) {
    return taught
      .map((step) => ({
        body: String(step?.say ?? ""),
        calc: stepCalcText(step),
        why: step?.why || null,
      }))
      .filter((step) => step.body !== "");
  }
  const working = item?.workingSteps;
  return Array.isArray(working)
    ? working.map((step) => ({ body: String(step), calc: null, why: null }))
    : [];
}
