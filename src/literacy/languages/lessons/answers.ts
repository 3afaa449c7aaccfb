import { SPOKEN_NUMBERS } from "../../spokenNumbers.ts";

/** Left out of both texts before they are compared; "l'" stands right before its noun. */
const LEADING_ARTICLES = [
  "le ",
  "la ",
  "les ",
  "l'",
  "un ",
  "une ",
  "el ",
  "los ",
  "las ",
  "der ",
  "die ",
  "das ",
  "ein ",
  "eine ",
];

/** A text without capitals, accents, digits and marks. */
export function langNormalise(text: unknown): string {
  return String(text)
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replace(/[^a-z\s]/g, "")
    .trim();
}

/** The same without one article at its beginning: "apple" is right for "the apple". */
export function langCompareForm(text: unknown): string {
  const words = String(text);
  const lower = words.toLowerCase();
  const article = LEADING_ARTICLES.find((leading) => lower.startsWith(leading)) ?? "";
  return langNormalise(words.slice(article.length));
}

const LETTER_PAIRS = new Map(
  Object.entries({ œ: "oe", æ: "ae", ß: "ss", ä: "ae", ö: "oe", ü: "ue" }),
);

/** Where keyboards have no "œ" or "ß", people type two letters: "soeur", "Strasse", "gruen". */
const spelledOut = (text: string) =>
  langCompareForm(
    text.toLowerCase().replace(/./gu, (letter) => LETTER_PAIRS.get(letter) ?? letter),
  );

/** Hindi letters alone. The marks that people leave out or write in two ways do not count. */
function scriptForm(text: string): string {
  return text
    .normalize("NFD")
    .replace(/[ङञणनम]\u094d(?=[क-म])|ँ/g, "ं")
    .replace(/[\u093c\u094d]/g, "")
    .replace(/[^\u0900-\u0963\s]/g, "")
    .trim();
}

/** Hindi in Latin letters has no fixed spelling: "paani" and "pani", "bahan" and "behen". */
function latinHindiForm(text: string): string {
  return langNormalise(text)
    .replaceAll("ee", "i")
    .replaceAll("oo", "u")
    .replaceAll("w", "v")
    .replaceAll("q", "k")
    .replaceAll("ph", "f")
    .replaceAll("chh", "ch")
    .replace(/(.)\1+/g, "$1")
    .replace(/[ae]h\b/g, "e")
    .replace(/[ae]h[ae]?/g, "eh");
}

/** Whether a typed answer is the target, in any way in which it can be written. */
export function isTypedRight(typed: string, target: string): boolean {
  const forms = [langCompareForm, spelledOut];
  if (scriptForm(target)) forms.push(scriptForm, latinHindiForm);
  return forms.some((form) => form(target) !== "" && form(typed) === form(target));
}

const ARTICLES = new Set(LEADING_ARTICLES.map(langNormalise));

/** Whether one of the words that the device has heard is in the target, or the target in it. */
export function isSaidRight(heard: string, english: string, target: string): boolean {
  const isHeard = (expected: string, said: string) =>
    expected !== "" &&
    said
      .split(/\s+/)
      // The "le" of "le chien" is in "poule" as well.
      .filter((word) => word === expected || (word !== "" && !ARTICLES.has(word)))
      .some((word) => expected.includes(word) || word.includes(expected));
  return (
    isHeard(langCompareForm(target), langNormalise(heard)) ||
    isHeard(scriptForm(target), scriptForm(heard)) ||
    heard.split(/\s+/).some((word) => SPOKEN_NUMBERS.get(word) === english)
  );
}

/** What a voice says of a target: Hindi once, not again as a stranger would read its Latin letters. */
export function spokenText(target: string): string {
  return scriptForm(target) ? target.replace(/\s*\([^)]*\)/, "") : target;
}
