import { isCount } from "../../../core/fields.ts";
import { counted } from "../../../core/text.ts";
import type { AnswerAnalysis, DetectFields, DetectorVerdict } from "../types.ts";
import { met, missed } from "../verdicts.ts";

/** The number of words lies within the limits. */
export function length(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  const { minWords, maxWords } = detect;
  if (!isCount(minWords) && !isCount(maxWords)) {
    throw new Error("length: declare minWords and/or maxWords");
  }
  const count = answer.words.length;
  const words = counted(count, "word");
  if (isCount(minWords) && count < minWords) {
    return missed(`${words} — the task asks for at least ${minWords}`);
  }
  if (isCount(maxWords) && count > maxWords) {
    return missed(`${words} — the task asks for at most ${maxWords}`);
  }
  return met(words);
}

/** Enough lines hold something. A child who presses Enter once has begun a new part, too. */
export function lines(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  if (!isCount(detect.min)) throw new Error("lines: declare min");
  const written = answer.text.split("\n").filter((line) => line.trim() !== "").length;
  const found = counted(written, "line");
  return written < detect.min ? missed(`${found}, needs ${detect.min}`) : met(found);
}

/** There are enough paragraphs and sentences. */
export function structure(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  const { minParagraphs, minSentences } = detect;
  if (!isCount(minParagraphs) && !isCount(minSentences)) {
    throw new Error("structure: declare minParagraphs and/or minSentences");
  }
  const paragraphs = counted(answer.paragraphs.length, "paragraph");
  const sentences = counted(answer.sentences.length, "sentence");
  const shortfalls: string[] = [];
  if (isCount(minParagraphs) && answer.paragraphs.length < minParagraphs) {
    shortfalls.push(`${paragraphs}, needs ${minParagraphs}`);
  }
  if (isCount(minSentences) && answer.sentences.length < minSentences) {
    shortfalls.push(`${sentences}, needs ${minSentences}`);
  }
  return shortfalls.length > 0 ? missed(shortfalls.join("; ")) : met(`${paragraphs}, ${sentences}`);
}
