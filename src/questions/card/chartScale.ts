import type { ChartEntry } from "../types.ts";

/** The number that an entry gives, or none: a missing value is no zero. */
export function chartNumber(value: unknown): number | null {
  if (value === null || value === undefined || value === "") return null;
  return Number.isFinite(Number(value)) ? Number(value) : null;
}

const BOTTOM = 156;
const HEIGHT = 124;

/** Where values stand on the drawing: the lowest at the bottom line, zero always in sight. */
export function chartScale(values: unknown[]) {
  const numbers = values.map(chartNumber).filter((value) => value !== null);
  const hi = Math.max(0, ...numbers);
  const lo = Math.min(0, ...numbers);
  const span = hi - lo || 1;
  const py = (value: number) => BOTTOM - ((value - lo) / span) * HEIGHT;
  return { hi, lo, span, py, zeroY: py(0), hasNegative: lo < 0 };
}

/** The angle of each slice in degrees: its own when fixed, else its share of the total. */
export function pieAngles(entries: ChartEntry[]): number[] {
  const amounts = entries.map((entry) => Math.max(0, chartNumber(entry.value) ?? 0));
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  return entries.map(
    (entry, i) => chartNumber(entry.deg) ?? (total > 0 ? ((amounts[i] ?? 0) / total) * 360 : 0),
  );
}

/** The outline of a slice, clockwise from 12 o'clock. */
export function slicePath(
  [x, y, radius]: [number, number, number],
  from: number,
  angle: number,
): string {
  const point = (degrees: number) => {
    const turn = ((degrees - 90) * Math.PI) / 180;
    return `${(x + radius * Math.cos(turn)).toFixed(2)} ${(y + radius * Math.sin(turn)).toFixed(2)}`;
  };
  const arc = (to: number, large: 0 | 1) => `A${radius} ${radius} 0 ${large} 1 ${point(to)}`;
  // An arc that ends where it starts draws nothing, so a whole pie takes two halves.
  if (angle >= 360) return `M${point(from)}${arc(from + 180, 0)}${arc(from + 360, 0)}Z`;
  return `M${x} ${y}L${point(from)}${arc(from + angle, angle > 180 ? 1 : 0)}Z`;
}
