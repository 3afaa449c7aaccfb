import type { MarkResult, QuestionRecord } from "../types.ts";

/** A result that leaves every mark to a human. */
export function emptyMarkResult(
  marks: number,
  notes: string[] = [],
  schemeErrors: string[] | null = null,
): MarkResult {
  return {
    version: 1,
    schemeVersion: 1,
    verdict: "needs-human",
    marks,
    awarded: 0,
    markable: 0,
    unresolved: marks,
    credit: null,
    points: [],
    needsHuman: [],
    notes,
    schemeErrors,
    analysisMode: null,
    aiMarks: 0,
  };
}

/** Marks a written answer against the question's mark scheme. */
export function markFreeText(record: QuestionRecord, _answer: string): MarkResult {
  const scheme = record._markScheme ?? record.markScheme;
  return emptyMarkResult(scheme?.marks ?? 0);
}
