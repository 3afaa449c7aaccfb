import { withoutPictures } from "../../core/media/audioFirst.ts";
import type { QuestionRecord } from "../types.ts";

/** The letter by which a choice is called: A, B, C ... */
export function optionLetter(index: number): string {
  return String.fromCharCode(65 + index);
}

const isChoice = ({ type }: QuestionRecord) => type === "mcq" || type === "numeric";

/** What is read aloud: the question, then the choices that stand under it. */
export function questionSpeechText(q: QuestionRecord): string {
  const options = isChoice(q) && Array.isArray(q.options) ? q.options : [];
  return withoutPictures(
    [q.question, ...options.map((text, i) => `Option ${optionLetter(i)}. ${text}`)].join(". "),
  );
}

/** Where the words stand that are sorted, matched, ticked or put in order. */
const WORDS = ["items", "left", "options", "bins", "right", "choices"];

/** The rest of what has to be read to answer, for a child who cannot read it. */
export function answersSpeechText(q: QuestionRecord): string {
  if (isChoice(q)) return "";
  const { options, payload = {} } = q;
  const words = [options, ...WORDS.map((name) => payload[name])].flat();
  return words.filter((word) => typeof word === "string").join(". ");
}
