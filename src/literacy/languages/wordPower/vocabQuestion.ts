import { pick, type Random, shuffle } from "../../../core/random.ts";

/** A word worth knowing, as the word list holds it. */
export interface VocabEntry {
  word: string;
  meaning: string;
  /** Sentences that use the word. */
  contexts: string[];
  /** Wrong meanings, written for this word. */
  distractors: string[];
  band: string;
}

interface VocabQuestion {
  mode: "gap" | "meaning";
  word: string;
  /** The text of the right option. */
  answer: string;
  meaning: string;
  prompt: string;
  sentences: string[];
  options: string[];
}

const GAP = "_____";
const GAP_SHARE = 0.45;

/** The part of a word that stays when it is inflected. */
export function wordStem(word: string): string {
  return word.slice(0, Math.max(4, word.length - 2));
}

/** A sentence in turns: what stands between, and the words that begin with the word's stem. */
export function splitAtWord(sentence: string, word: string): string[] {
  return sentence.split(new RegExp(`(\\b${wordStem(word)}\\w*)`, "i"));
}

/** A sentence with a gap in place of the word. */
export function withGap(sentence: string, word: string): string {
  return splitAtWord(sentence, word)
    .map((part, i) => (i % 2 ? GAP : part))
    .join("");
}

/** Asks for one word of a pool: either which word fills a gap, or what the word means. */
export function buildVocabQuestion(
  entry: VocabEntry,
  pool: VocabEntry[],
  random: Random = Math.random,
): VocabQuestion {
  const some = <T>(list: T[], count: number) => shuffle(list, random).slice(0, count);
  const { word, meaning, contexts, distractors } = entry;
  const others = pool.filter((other) => other.word !== word);
  if (others.length >= 3 && random() < GAP_SHARE) {
    const words = some(others, 3).map((other) => other.word);
    return {
      mode: "gap",
      word,
      answer: word,
      meaning,
      prompt: "Which word best fits the gap?",
      sentences: [withGap(pick(contexts, random), word)],
      options: shuffle([...new Set([word, ...words])], random),
    };
  }
  const otherMeanings = others.map((other) => other.meaning).filter((text) => text !== meaning);
  const wrong = new Set([...some(distractors, 2), ...some(otherMeanings, 3)]);
  wrong.delete(meaning);
  return {
    mode: "meaning",
    word,
    answer: meaning,
    meaning,
    prompt: `What does “${word}” mean?`,
    sentences: some(contexts, 2),
    options: shuffle([meaning, ...[...wrong].slice(0, 3)], random),
  };
}
