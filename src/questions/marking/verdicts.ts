import type { DetectorVerdict } from "./types.ts";

/** What a point shows as found or missing stays a line, however long the answer is. */
const MOST_CHARACTERS = 200;
export const MOST_MISSING = 12;

function line(text: string): string | null {
  return text.slice(0, MOST_CHARACTERS) || null;
}

export function needsHuman(why: string): DetectorVerdict {
  return { status: "needs-human", why };
}

export function met(evidence: string): DetectorVerdict {
  return { status: "met", evidence: line(evidence) };
}

export function missed(why: string): DetectorVerdict {
  return { status: "missed", why: line(why) };
}

export function partial(
  earned: number,
  outOf: number,
  evidence: string,
  missing: string[],
): DetectorVerdict {
  return {
    status: earned >= outOf ? "met" : earned > 0 ? "partial" : "missed",
    earned,
    outOf,
    evidence: line(evidence),
    missing: missing.slice(0, MOST_MISSING),
  };
}
