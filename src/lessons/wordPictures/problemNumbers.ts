/** A number as problems write it, with commas and a currency sign; null for anything else. */
export function parsePlainNumber(text: string | null | undefined): number | null {
  const plain = (text ?? "").replace(/[,\s£$₹]/g, "").replace("−", "-");
  return /^-?\d*\.?\d+$/.test(plain) ? Number(plain) : null;
}

interface AnswerValue {
  raw: string;
  /** No answer, or several: there is no one value to draw. */
  multi: boolean;
  v: number | null;
  /** The value of an answer like "25%", where 1 is the whole. */
  pct: number | null;
}

const FRACTION = /^(?:(\d+)\s+)?(-?\d+)\s*\/\s*(\d+)$/;

function valueOfText(text: string): number | null {
  const [, whole, n, d] = FRACTION.exec(text) ?? [];
  if (n === undefined) return parsePlainNumber(text);
  if (Number(d) === 0 || (whole !== undefined && n.startsWith("-"))) return null;
  return Number(whole ?? 0) + Number(n) / Number(d);
}

export function parseAnswerValue(answer: string | number | null | undefined): AnswerValue {
  const raw = String(answer ?? "")
    .replaceAll("−", "-")
    .trim();
  // A comma with a blank stands between two answers, not inside a number.
  const multi = raw === "" || /\||::|,\s/.test(raw);
  const percentage = /^(.+?)\s*%$/.exec(raw);
  const percent = percentage ? parsePlainNumber(percentage[1]) : null;
  return {
    raw,
    multi,
    v: multi ? null : valueOfText(raw),
    pct: percent === null ? null : percent / 100,
  };
}

export function closeEnough(a: number | null, b: number | null): boolean {
  return a !== null && b !== null && Math.abs(a - b) < 0.005;
}

/** All numbers of a text, without their signs. */
export function numbersIn(text: string): number[] {
  const plain = text.replace(/(?<=\d),(?=\d)/g, "");
  return Array.from(plain.matchAll(/\d+(?:\.\d+)?/g), ([number]) => Number(number));
}

/** The numbers that a problem has besides a phrase. */
export function numbersBeside(text: string, phrase: string): number[] {
  return numbersIn(text.replace(phrase, " ")).slice(0, 8);
}

const BEYOND_PICTURES =
  /[\^√∑∫∏⁰¹²³⁴-⁹⁻]|to the power|standard form|scientific notation|\bsurds?\b/i;
const CALCULATION = /\d\s*[-−–+×÷*/]\s*[£$₹]?\d/;

export interface Problem {
  text: string;
  answer: AnswerValue;
}

/** Whether a text has no numbers besides a phrase but the given ones. */
export function usesOnlyOperands(text: string, phrase: string, operands: number[]): boolean {
  const left = text.replace(phrase, " ");
  if (BEYOND_PICTURES.test(text) || CALCULATION.test(left)) return false;
  return numbersIn(left).every((number) => operands.some((known) => closeEnough(number, known)));
}

/** Whether a calculation gives the answer, and its numbers tell the whole problem. */
export function isSolvedBy(
  { text, answer }: Problem,
  phrase: string,
  operands: number[],
  result: number,
): boolean {
  return closeEnough(answer.v, result) && usesOnlyOperands(text, phrase, operands);
}
