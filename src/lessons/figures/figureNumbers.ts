/** A number of a figure, also when it was written as a text; NaN when it is none. */
export function figureNumber(value: unknown): number {
  return value === undefined || (typeof value === "object" && value !== null)
    ? Number.NaN
    : Number(value);
}

export function numberOr(value: unknown, fallback = 0): number {
  const number = figureNumber(value);
  return Number.isFinite(number) ? number : fallback;
}

/** At most two decimals, thousands set apart; a value that is no number stays as it is. */
export function formatFigureNumber(value: unknown, group = true): string {
  const number = figureNumber(value);
  if (!Number.isFinite(number)) return String(value ?? "");
  const text = String(Number.isInteger(number) ? number : Number(number.toFixed(2)));
  return group && Math.abs(number) >= 1000 ? text.replace(/\B(?=(\d{3})+(?!\d))/g, ",") : text;
}

const CURRENCIES = ["£", "$", "₹", "€"];

/** A number with its unit, or with its currency sign in front: 5 cm, £2.50, -£3. */
export function formatFigureAmount(value: unknown, sym?: unknown, group = true): string {
  if (!sym) return formatFigureNumber(value, group);
  if (!CURRENCIES.includes(String(sym))) return `${formatFigureNumber(value, group)} ${sym}`;
  const number = figureNumber(value);
  if (!Number.isFinite(number)) return `${sym}${value ?? ""}`;
  const hundredths = Math.round(Math.abs(number) * 100);
  const minus = number < 0 && hundredths > 0 ? "-" : "";
  const whole = formatFigureNumber(Math.floor(hundredths / 100), group);
  const pence = Number.isInteger(number) ? "" : `.${String(hundredths % 100).padStart(2, "0")}`;
  return `${minus}${sym}${whole}${pence}`;
}
