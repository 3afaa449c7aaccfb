import { hasExamTeach } from "../teach.ts";
import type { ExamTeach, QuestionRecord, QuestionResponse, VisualSpec } from "../types.ts";
import { hasTeachVisual } from "../visuals/hasTeachVisual.ts";
import { type DisplayStep, teachStepsOf } from "./teachSteps.ts";

/** What there is to say about a graded question; nothing is said twice. */
export interface Solution {
  hint: string | null;
  rule: string | null;
  concept: string | null;
  visual: VisualSpec | null;
  steps: DisplayStep[];
  exam: ExamTeach | null;
}

function filled(text: unknown): string | null {
  return typeof text === "string" && text.trim() !== "" ? text : null;
}

function isSame(a: string | null, b: string | null): boolean {
  const plain = (text: string | null) => text?.trim().replace(/\s+/g, " ").toLowerCase();
  return plain(a) === plain(b);
}

/** What the question has to say to the answer that the child gave. */
function feedbackOn(q: QuestionRecord, chosen: QuestionResponse): string | null {
  if (!q.feedback || chosen === null || typeof chosen === "object") return null;
  const key = String(chosen);
  return Object.hasOwn(q.feedback, key) ? filled(q.feedback[key]) : null;
}

export function solutionOf(q: QuestionRecord, wrong: boolean, chosen: QuestionResponse): Solution {
  const teach = q.teach && typeof q.teach === "object" ? q.teach : null;
  const hint = (wrong ? feedbackOn(q, chosen) : null) ?? filled(q.hint);
  const rule = filled(teach?.rule);
  const concept = filled(teach?.concept);
  // A grade reply brings the block apart from the question, with its tier inside.
  const taught = { teach, teachTier: teach?.teachTier };
  return {
    hint,
    rule: isSame(rule, hint) ? null : rule,
    concept: isSame(concept, hint) || isSame(concept, rule) ? null : concept,
    visual: hasTeachVisual(taught) ? (teach?.visual ?? null) : null,
    steps: teachStepsOf({ teach, workingSteps: q.workingSteps }).filter(
      (step) => !isSame(step.body, hint),
    ),
    exam: hasExamTeach(taught) ? (teach?.exam ?? null) : null,
  };
}
