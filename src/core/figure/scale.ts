import { clamp } from "../numbers.ts";

export interface Range {
  min: number;
  max: number;
  step: number;
}

/** Without the traces of binary fractions, and without a minus before 0. */
function tidy(value: number): number {
  return Math.round(value * 1e6) / 1e6 + 0;
}

/** The nearest whole multiple of the step, counted from 0; an exact half goes up. */
export function snap(value: number, step: number): number {
  return tidy(Math.floor(value / step + 0.5 + 1e-9) * step);
}

export function snapInto({ min, max, step }: Range, value: number): number {
  return clamp(snap(value, step), min, max);
}

/** Every value from `from` to `max` that is a whole number of steps away from it. */
export function valuesFrom(from: number, { max, step }: Range): number[] {
  const count = Math.floor((max - from) / step + 1e-9) + 1;
  return Array.from({ length: Math.max(0, count) }, (_, i) => tidy(from + i * step));
}

export function multiplesIn(range: Range): number[] {
  return valuesFrom(tidy(Math.ceil(range.min / range.step - 1e-9) * range.step), range);
}

/** How values lie along one direction of a figure. */
export interface Scale {
  at: (value: number) => number;
  valueAt: (position: number) => number;
}

export function scaleOf({ min, max }: Range, start: number, end: number): Scale {
  const unit = (end - start) / (max - min);
  return {
    at: (value) => start + (value - min) * unit,
    valueAt: (position) => min + (position - start) / unit,
  };
}

/** Where a key moves the value of a slider; null for a key that does not move it. */
export function valueAfterKey(range: Range, value: number | null, key: string): number | null {
  const { min, max, step } = range;
  const leap = Math.max(step, snap((max - min) / 10, step));
  const changes = new Map([
    ["ArrowRight", step],
    ["ArrowUp", step],
    ["ArrowLeft", -step],
    ["ArrowDown", -step],
    ["PageUp", leap],
    ["PageDown", -leap],
    ["Home", Number.NEGATIVE_INFINITY],
    ["End", Number.POSITIVE_INFINITY],
  ]);
  const change = changes.get(key);
  if (change === undefined) return null;
  if (!Number.isFinite(change)) return snapInto(range, change < 0 ? min : max);
  // The first press puts the value at the end that the key comes from.
  if (value === null) return snapInto(range, change > 0 ? min : max);
  return snapInto(range, value + change);
}
