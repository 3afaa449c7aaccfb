import type { Palette } from "../../../../core/design/tokens.ts";
import type { ReviewEntry } from "../types.ts";

/** A colour of the palette that says how something went. */
type Tone = keyof Pick<Palette, "success" | "teal" | "warning" | "danger">;

interface Band {
  label: string;
  tone: Tone;
}

const READINESS_BANDS: [from: number, band: Band][] = [
  [85, { label: "Exceeding the expected standard", tone: "success" }],
  [60, { label: "Meeting the expected standard", tone: "teal" }],
  [35, { label: "Working towards it", tone: "warning" }],
];

/** How a percentage stands to what is expected by the end of a school year. */
export function readinessBand(percent: number): Band {
  const found = READINESS_BANDS.find(([from]) => percent >= from);
  return found?.[1] ?? { label: "Needs more practice", tone: "danger" };
}

export function ringTone(percent: number): Tone {
  return percent >= 70 ? "success" : percent >= 40 ? "warning" : "danger";
}

export function gradeTone(markPct = 0): Tone {
  return markPct >= 65 ? "success" : markPct >= 45 ? "warning" : "danger";
}

export function finalMarksTone(markPct = 0): Tone {
  return markPct >= 45 ? "success" : "danger";
}

export function isPartMarked({ correct, marksEarned = 0 }: ReviewEntry): boolean {
  return !correct && marksEarned > 0;
}

export function reviewTone(entry: ReviewEntry): Tone {
  if (entry.correct) return "success";
  return entry.undecided || isPartMarked(entry) ? "warning" : "danger";
}
