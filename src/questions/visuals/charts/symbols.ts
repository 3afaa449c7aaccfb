/** More symbols than this in a row are not counted but read: the number stands beside them. */
const MOST_SYMBOLS = 40;

/** A thinner slice of a symbol would not be seen as a part of one. */
const THINNEST = 0.25;

/** How many whole symbols stand for a count, and which part of one more. */
export function symbolsFor(count: number, each: number): { whole: number; part: number } {
  // Without the traces of binary fractions: 0.3 ÷ 0.1 is just under 3 in a computer.
  const symbols = Number(Math.max(0, count / each).toFixed(6));
  const whole = Math.floor(symbols);
  if (whole >= MOST_SYMBOLS) return { whole: MOST_SYMBOLS, part: 0 };
  const part = symbols - whole;
  return { whole, part: part >= THINNEST ? part : 0 };
}
