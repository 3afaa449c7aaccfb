import { inWords } from "./maths/number-tools/words.ts";

/** Units as a question spells them out, and as a child may shorten them. */
const SHORT = new Map([
  ["millimetres", "mm"],
  ["centimetres", "cm"],
  ["metres", "m"],
  ["kilometres", "km"],
  ["grams", "g"],
  ["kilograms", "kg"],
  ["millilitres", "ml"],
  ["litres", "l"],
  ["degrees", "°"],
]);

/** "¾" by "3/4": phones offer some fractions as one character. */
const FRACTION_SIGNS = new Map(
  [..."½⅓⅔¼¾⅕⅖⅗⅘⅙⅚⅛⅜⅝⅞"].map((sign) => [sign.normalize("NFKC").replace("⁄", "/"), sign]),
);

/** What a question may count or measure in: "tomatoes", "cherry tomatoes", "metres", "m". */
function countedIn(question: string): string[] {
  const [, counted = ""] = question.split(/\bhow many (?:more |fewer )?/i);
  const [, unit = ""] = /\bin (\S+?)[?.]?$/.exec(question) ?? [];
  const words = counted.split(/[\s?.,]+/, 3);
  const long = [...words, words.slice(0, 2).join(" "), words.join(" "), unit];
  return long.flatMap((word) => [word, SHORT.get(word) ?? ""]).filter(Boolean);
}

/**
 * How else a child may write an answer that is a number: with what it counts ("12 grapes"), in words,
 * with one character for a fraction, with the minus sign of their keyboard.
 */
export function waysToType(answer: string, question: string): string[] {
  const [, whole = "", part = ""] = /^(?:(\d+) )?(\d+\/\d+)$/.exec(answer) ?? [];
  const sign = FRACTION_SIGNS.get(part);
  if (sign) return whole ? [`${whole} ${sign}`, whole + sign] : [sign];
  if (!/^[-−]?[\d,]*\.?\d+$/.test(answer)) return [];

  const ways = [answer.replace("−", "-"), answer.replace("-", "−")];
  if (answer.startsWith("0.")) ways.push(answer.slice(1));
  if (/^\d{1,2}$/.test(answer) && !/\bdigits\b/.test(question)) {
    const words = inWords(Number(answer));
    ways.push(words, words.replace("-", " "));
  }
  if (/\bhow many pounds\b|\bin £/i.test(question)) ways.push(`£${answer}`);
  for (const unit of countedIn(question)) ways.push(`${answer} ${unit}`, `${answer}${unit}`);
  return ways;
}
