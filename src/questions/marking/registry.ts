import { isRecord, textOf } from "../../core/fields.ts";
import { commands } from "./detectors/commands.ts";
import { consequence } from "./detectors/consequence.ts";
import { joined } from "./detectors/joined.ts";
import { human, judged } from "./detectors/judgement.ts";
import { meaning } from "./detectors/meaning.ts";
import { named, quoted } from "./detectors/proof.ts";
import { quotesSource } from "./detectors/quotesSource.ts";
import { length, lines, structure } from "./detectors/size.ts";
import { allOf, anyOf, pointsPool } from "./detectors/terms.ts";
import { thought } from "./detectors/thought.ts";
import { writingQuality } from "./detectors/writingQuality.ts";
import type { AnswerAnalysis, Detector, DetectorVerdict } from "./types.ts";
import { needsHuman } from "./verdicts.ts";

const detectors = new Map<string, Detector>();

export function registerDetector(kind: string, detector: Detector): void {
  if (detectors.has(kind)) throw new Error(`free-text detector "${kind}" registered twice`);
  detectors.set(kind, detector);
}

registerDetector("human", human);
registerDetector("any-of", anyOf);
registerDetector("all-of", allOf);
registerDetector("points-pool", pointsPool);
registerDetector("length", length);
registerDetector("structure", structure);
registerDetector("quotes-source", quotesSource);
registerDetector("writing-quality", writingQuality);
registerDetector("judged", judged);
registerDetector("meaning", meaning);
registerDetector("consequence", consequence);
registerDetector("quoted", quoted);
registerDetector("named", named);
registerDetector("joined", joined);
registerDetector("thought", thought);
registerDetector("lines", lines);
registerDetector("commands", commands);

export function detectorKinds(): Set<string> {
  return new Set(detectors.keys());
}

function isVerdict(value: unknown): value is DetectorVerdict {
  if (!isRecord(value)) return false;
  if (value.status !== "partial") {
    return value.status === "met" || value.status === "missed" || value.status === "needs-human";
  }
  return Number.isFinite(value.earned) && Number.isFinite(value.outOf) && Number(value.outOf) > 0;
}

/** Judges one criterion. Whatever goes wrong hands it to a human, with the reason. */
export function runDetector(detect: unknown, answer: AnswerAnalysis): DetectorVerdict {
  const fields = isRecord(detect) ? detect : {};
  const kind = textOf(fields.kind);
  const detector = detectors.get(kind);
  if (!detector) {
    return needsHuman(`no detector for kind "${kind || "(none)"}" — this point was not judged`);
  }
  try {
    const verdict: unknown = detector(fields, answer);
    return isVerdict(verdict) ? verdict : needsHuman(`detector "${kind}" returned no verdict`);
  } catch (error) {
    const reason = error instanceof Error ? error.message : textOf(error);
    return needsHuman(`detector "${kind}" failed: ${reason}`);
  }
}
