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

/** Kinds that find out what an answer says. Beside them, all others judge its form. */
const SAYINGS = new Set(["meaning", "joined", "thought"]);

/** Kinds of detectors for which an answer copies on purpose. */
export const QUOTATIONS = new Set(["quotes-source", "quoted"]);

/**
 * Length, paragraphs and words such as "because" are worth something around a thing that is said. In
 * an answer of which nothing is understood, they are left to the person who reads it. Without a point that
 * `isNeeded`, nothing else counts: what is said of the wrong words shows nothing.
 */
export function withoutEmptyForm({ criteria }: MarkScheme, points: MarkPoint[]): MarkPoint[] {
  const detects = criteria.map(({ detect }) => detect);
  const isForm = detects.map(
    ({ kind, isForm }) => !!isForm || (!QUOTATIONS.has(kind) && !SAYINGS.has(kind)),
  );
  const absent = points.find(({ earned }, i) => detects[i]?.isNeeded && earned === 0);
  const said = points.filter((_, i) => SAYINGS.has(detects[i]?.kind ?? "") && !isForm[i]);
  if (!absent && (said.length === 0 || said.some(({ earned }) => earned > 0))) return points;
  const isOpen = (absent ? [absent] : said).some(({ status }) => status === "needs-human");
  const verdict = isOpen
    ? needsHuman("it depends on what the answer says")
    : missed("the answer says nothing that this could count for");
  return points.map((point, i) =>
    (absent ? point.earned > 0 : isForm[i] && (isOpen || point.earned > 0))
      ? makePoint(criteria[i] as MarkCriterion, verdict, "rule")
      : point,
  );
}
