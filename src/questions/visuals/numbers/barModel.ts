import { withUnit } from "../texts.ts";

interface Bar {
  text: string;
  /** Its part of the row's width; null fills what is left. */
  share: number | null;
  /** The first amount, the second, or an outline for what is taken away or missing. */
  look: "first" | "second" | "taken" | "missing";
}

const SMALLEST = 0.06;

/** The rows of bars that show a sum, what is left of an amount, or how two amounts differ. */
export function barModelRows(op: unknown, x: number, y: number, unit: string): Bar[][] {
  const scale = (op === "add" ? x + y : Math.max(x, y)) || 1;
  const bar = (amount: number, look: Bar["look"]): Bar => ({
    text: withUnit(amount, unit),
    share: Math.max(SMALLEST, amount / scale),
    look,
  });
  if (op === "add") return [[bar(x, "first"), bar(y, "second")]];
  if (op === "sub") {
    const left = { ...bar(Math.max(x - y, 0.12 * x), "second"), text: withUnit(x - y, unit) };
    return [[bar(x, "first")], [left, { ...bar(y, "taken"), text: `− ${withUnit(y, unit)}` }]];
  }
  const smaller = bar(Math.min(x, y), "second");
  const difference: Bar = { text: withUnit(Math.abs(x - y), unit), share: null, look: "missing" };
  // Equal amounts get equal bars: even a narrow piece for "0" would make one look smaller.
  return [[bar(Math.max(x, y), "first")], x === y ? [smaller] : [smaller, difference]];
}
