import { topPlace } from "../../teachMaths.ts";

interface Place {
  short: string;
  name: string;
}

/** The short names of the places after the point are those before it in small letters. */
const PLACES = new Map<number, Place>([
  [9, { short: "B", name: "billions" }],
  [8, { short: "HM", name: "hundred millions" }],
  [7, { short: "TM", name: "ten millions" }],
  [6, { short: "M", name: "millions" }],
  [5, { short: "HTh", name: "hundred thousands" }],
  [4, { short: "TTh", name: "ten thousands" }],
  [3, { short: "Th", name: "thousands" }],
  [2, { short: "H", name: "hundreds" }],
  [1, { short: "T", name: "tens" }],
  [0, { short: "O", name: "ones" }],
  [-1, { short: "t", name: "tenths" }],
  [-2, { short: "h", name: "hundredths" }],
  [-3, { short: "th", name: "thousandths" }],
  [-4, { short: "tth", name: "ten-thousandths" }],
  [-5, { short: "hth", name: "hundred-thousandths" }],
  [-6, { short: "m", name: "millionths" }],
]);

/** How the place of a power of ten is headed and called. */
export function placeOf(power: number): Place {
  const raised = [...String(power)].map((sign) => "⁰¹²³⁴⁵⁶⁷⁸⁹"[Number(sign)] ?? "⁻");
  return PLACES.get(power) ?? { short: `10${raised.join("")}`, name: "" };
}

/** More columns than this fit on no screen. */
const MOST_COLUMNS = 13;

/** The powers of ten that a chart of a number shows, from the highest; without limits, all it has. */
export function placesShown(value: number, hi?: number, lo?: number): number[] {
  const decimals = String(Number(value.toFixed(6))).split(".")[1]?.length ?? 0;
  const top = hi ?? Math.max(0, topPlace(value));
  const bottom = lo ?? Math.min(top, -decimals);
  const columns = Math.min(MOST_COLUMNS, top - bottom + 1);
  return Array.from({ length: Math.max(0, columns) }, (_, i) => top - i);
}
