/** The value, held between the two; where `low` is above `high`, `low` it is. */
export function clamp(value: number, low: number, high: number): number {
  return Math.max(low, Math.min(high, value));
}

/** The point at `t` of the way from a to b. */
export function lerp(a: number, b: number, t: number): number {
  return a + (b - a) * t;
}

/** Eases from 0 to 1 and overshoots a little before it settles. */
export function easeOutBack(t: number): number {
  const overshoot = 1.70158;
  return 1 + (overshoot + 1) * (t - 1) ** 3 + overshoot * (t - 1) ** 2;
}

/** A part of a total as a whole percentage from 0 to 100; a total of 0 gives 0. */
export function percentOf(part: number, total: number): number {
  if (!(total > 0) || !(part > 0)) return 0;
  return Math.min(100, Math.round((100 * part) / total));
}

/** A number as it is read: keyboards and records have a hyphen for the minus sign. */
export function withMinus(number: unknown): string {
  return String(number).replace("-", "−");
}

/** A text with plain numbers: 100,000 and 1,00,000 are both 100000, but "2,4,3" is a list. */
export function ungrouped(text: string): string {
  return text.replace(/(?<=\d),(?=(\d\d,)*\d{3}(?!\d))/g, "");
}

/** With so many decimals, half of the last one away from zero. */
export function rounded(value: number, digits = 0): number {
  const all = 10 ** digits;
  return (Math.sign(value) * Math.round(Math.abs(value) * all)) / all || 0;
}
