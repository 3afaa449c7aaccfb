import { isRecord, textOf } from "../../core/fields.ts";
import { withoutFormulas } from "./formulas.ts";
import { plainText } from "./plainText.ts";
import { QUOTED } from "./quotations.ts";
import type { AnswerAnalysis, LanguageAnalysis } from "./types.ts";
import { wordsOf } from "./ways.ts";

/** What the marking is given besides the question and its answer. */
export interface MarkingAids {
  analysis?: LanguageAnalysis | null;
  /** The text that quotations are checked against. */
  source?: string;
}

function trimmedPieces(text: string, separator: RegExp): string[] {
  return text
    .split(separator)
    .map((piece) => piece.trim())
    .filter((piece) => piece !== "");
}

/** Takes an answer apart once, for all detectors. */
export function analyseAnswer(
  answer: string,
  { source, analysis }: MarkingAids = {},
): AnswerAnalysis {
  const text = textOf(answer).trim();
  const sourceText = textOf(source);
  const paragraphs = trimmedPieces(text, /\n\s*\n/);
  return {
    text,
    lower: plainText(text.toLowerCase()),
    words: text === "" ? [] : text.split(/\s+/),
    // A quotation mark after the last full stop is no sentence.
    sentences: trimmedPieces(text, /[.!?]+/).filter((piece) => /[\p{L}\p{N}]/u.test(piece)),
    paragraphs,
    source: sourceText,
    sourceLower: sourceText.toLowerCase(),
    said: wordsOf(withoutFormulas(text)),
    own: wordsOf(withoutFormulas(text.replace(QUOTED, " "))),
    asked: new Set(),
    isFull: false,
    isStated: false,
    analysis: isRecord(analysis) ? analysis : null,
    criterion: null,
  };
}
