import { clamp } from "../../core/numbers.ts";
import type { MarkCriterion, MarkPoint, MarkScheme } from "../types.ts";
import type { DetectorVerdict } from "./types.ts";
import { MOST_MISSING, missed, needsHuman } from "./verdicts.ts";

export function makePoint(
  criterion: MarkCriterion,
  verdict: DetectorVerdict,
  by: MarkPoint["by"],
): MarkPoint {
  const { marks } = criterion;
  let { status } = verdict;
  let earned = status === "met" ? marks : 0;
  if (status === "partial") {
    earned = clamp(Math.round(verdict.earned ?? 0), 0, marks);
    if (earned === marks) status = "met";
    else if (earned === 0) status = "missed";
  }
  return {
    id: criterion.id.trim(),
    label: criterion.label,
    marks,
    status,
    earned,
    evidence: verdict.evidence ?? null,
    why: verdict.why ?? null,
    says: status === "missed" || status === "partial" ? criterion.says : null,
    missing: verdict.missing?.slice(0, MOST_MISSING) ?? null,
    by,
  };
}

/** Kinds of detectors for which an answer copies on purpose. */
export const QUOTATIONS = new Set(["quotes-source", "quoted"]);

/**
 * Length, paragraphs and words such as "because" are worth something around a thing that is said. In
 * an answer of which nothing is understood, they are left to the person who reads it.
 */
export function withoutEmptyForm({ criteria }: MarkScheme, points: MarkPoint[]): MarkPoint[] {
  const isForm = (i: number) => {
    const { kind, isForm: isSet } = (criteria[i] as MarkCriterion).detect;
    return !QUOTATIONS.has(kind) && (kind !== "meaning" || !!isSet);
  };
  const said = points.filter((_, i) => criteria[i]?.detect.kind === "meaning" && !isForm(i));
  if (said.length === 0 || said.some(({ earned }) => earned > 0)) return points;
  const isOpen = said.some(({ status }) => status === "needs-human");
  const verdict = isOpen
    ? needsHuman("it depends on what the answer says")
    : missed("the answer says nothing that this could count for");
  return points.map((point, i) =>
    isForm(i) && (isOpen || point.earned > 0)
      ? makePoint(criteria[i] as MarkCriterion, verdict, "rule")
      : point,
  );
}
