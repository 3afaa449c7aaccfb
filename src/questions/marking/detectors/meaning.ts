import { textsOf } from "../../../core/fields.ts";
import type { AnswerAnalysis, DetectFields, DetectorVerdict } from "../types.ts";
import { met, missed, needsHuman, partial } from "../verdicts.ts";
import { findStatement, findWay } from "../ways.ts";

/**
 * The answer says these things, in one of the ways that are known. One thing said is one mark; a
 * point of one mark needs `min` of them. A full answer may say them in a way that is not known here:
 * that is for a person to judge.
 */
export function meaning(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  const terms = textsOf(detect.terms);
  if (terms.length === 0) throw new Error("meaning: no terms declared");
  const marks = answer.criterion?.marks ?? 1;
  const min = Math.max(marks, Number(detect.min) || 1);
  const said = detect.isOwn ? answer.own : answer.said;
  const find = answer.isStated ? findWay : findStatement;
  const found = terms.flatMap((term) => find(said, term) ?? []);
  if (found.length >= min) return met(found.slice(0, 4).join("; "));
  if (found.length > 0 && marks > 1) return partial(found.length, marks, found.join("; "), []);
  return answer.isFull
    ? needsHuman("it may be said in words that are not known here")
    : missed("the answer does not say this");
}
