import { useMemo } from "react";
import type { QuestionRecord } from "../types.ts";

/**
 * Names a question by what it asks. A record that comes back from grading with an answer and
 * feedback laid over it is still the same question; the next one never is, even when it is worded
 * the same ("Put these in order").
 */
export function useQuestionKey({ type, question, options, payload }: QuestionRecord): string {
  return useMemo(
    () => JSON.stringify([type, question, options, payload]),
    [type, question, options, payload],
  );
}
