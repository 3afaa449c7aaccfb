import { plainText } from "./plainText.ts";

/** An answer without any of these words is a list, not a sentence. */
const PROSE_WORDS = new Set(
  (
    "the a an is are was were this that it he she they his her their to of in on by as and but so " +
    "because when which who use uses used using show shows make makes create creates suggest " +
    "suggests mean means feel feels seem seems give gives has have we you i"
  ).split(" "),
);

function isLetterOrDigit(character: string): boolean {
  return /[a-z0-9]/.test(character);
}

function hasWholeWords(text: string, words: string): boolean {
  for (let at = text.indexOf(words); at >= 0; at = text.indexOf(words, at + 1)) {
    const end = at + words.length;
    if (!isLetterOrDigit(text.charAt(at - 1)) && !isLetterOrDigit(text.charAt(end))) return true;
  }
  return false;
}

/** The first alternative of a term ("simile|like a") that stands in the answer as whole words. */
export function findTerm(lowerAnswer: string, term: string): string | null {
  const alternatives = term
    .split("|")
    .map((alternative) => alternative.trim())
    .filter((alternative) => alternative !== "");
  return (
    alternatives.find((words) => hasWholeWords(lowerAnswer, plainText(words.toLowerCase()))) ?? null
  );
}

/** Whether the answer reads as a sentence, not as a bare list of words. */
export function isProse(lowerAnswer: string): boolean {
  return (
    lowerAnswer.trim().split(/\s+/).length >= 3 &&
    lowerAnswer.split(/[^a-z0-9]+/).some((word) => PROSE_WORDS.has(word))
  );
}
