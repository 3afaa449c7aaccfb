import type { SpellingWord } from "../../../core/dataFiles.ts";
import { toUsSpelling } from "../../../core/usSpelling.ts";

/** Whether a child types the word alone or its whole sentence. */
export type SpellingMode = "spell" | "dictation";

/** The words of a sentence, without what dictation does not ask for: capitals and punctuation. */
function dictationWords(text: string | undefined): string[] {
  const bare = (text ?? "").toLowerCase().replace(/[^a-z0-9\s']/g, "");
  return bare.split(/\s+/).filter((word) => word !== "");
}

export function isSpeltRight(mode: SpellingMode, typed: string, item: SpellingWord): boolean {
  if (mode === "spell") return typed.trim().toLowerCase() === item.word.toLowerCase();
  const words = dictationWords(typed);
  const wanted = dictationWords(item.sentence);
  return words.length === wanted.length && words.every((word, i) => word === wanted[i]);
}

/** The words as a region spells them. */
export function wordsFor(region: string, words: SpellingWord[]): SpellingWord[] {
  if (region !== "us") return words;
  return words.map(({ word, sentence, rule, steps }) => ({
    word: toUsSpelling(word),
    sentence: toUsSpelling(sentence),
    ...(rule && { rule: toUsSpelling(rule) }),
    ...(steps && { steps: steps.map(toUsSpelling) }),
  }));
}
