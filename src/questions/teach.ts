import type { Taught, TeachStep } from "./types.ts";

function isFilled(value: unknown): value is string {
  return typeof value === "string" && value.trim() !== "";
}

/** Whether an item carries teaching that was written for it. */
export function hasDeclaredTeach(item: Taught | null | undefined): boolean {
  const teach = item?.teach;
  if (!teach || typeof teach !== "object" || teach.promoted === true) return false;
  if (item?.teachTier !== "declared" || !Array.isArray(teach.steps)) return false;
  return teach.steps.some((step) => isFilled(step?.say));
}

export function hasDeclaredRule(item: Taught | null | undefined): boolean {
  return hasDeclaredTeach(item) && isFilled(item?.teach?.rule);
}

export function hasExamTeach(item: Taught | null | undefined): boolean {
  const exam = item?.teach?.exam;
  return (
    hasDeclaredTeach(item) &&
    !!exam &&
    [exam.archetype, exam.trap, exam.check].every((text) => isFilled(text))
  );
}

function shown(value: unknown): string | null {
  return value === undefined || value === null || String(value).trim() === ""
    ? null
    : String(value);
}

/** A step's value as it should be written. */
export function stepValueText(step: TeachStep | null | undefined): string | null {
  return shown(step?.valueText) ?? shown(step?.value);
}

/** Expression and value; no value when the expression already shows its own result. */
export function stepExprValue(step: TeachStep | null | undefined): {
  expr: string | null;
  value: string | null;
} {
  const expr = shown(step?.expr);
  const value = stepValueText(step);
  return { expr, value: expr?.includes("=") ? null : value };
}

export function stepCalcText(step: TeachStep | null | undefined): string | null {
  const { expr, value } = stepExprValue(step);
  return expr && value ? `${expr} = ${value}` : (expr ?? value);
}
