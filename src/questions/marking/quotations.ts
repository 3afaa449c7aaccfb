import { plainText } from "./plainText.ts";

/**
 * The words of a text as quotations are compared: without case and without the marks around them,
 * single quotation marks included.
 */
export function quoteTokens(text: string): string[] {
  return plainText(text.toLowerCase()).match(/[a-z0-9](?:[^\s–—]*[a-z0-9])?/g) ?? [];
}

/** What stands in quotation marks; the apostrophe of "don't" opens nothing. */
export const QUOTED = /["“]([^"“”]+)["”]|(?<![\p{L}\p{N}])['‘](.+?)['’](?![\p{L}\p{N}])/gu;

/** Every run of `n` words, joined by blanks. */
function ngrams(tokens: string[], n: number): Set<string> {
  const runs = new Set<string>();
  for (let i = 0; i + n <= tokens.length; i++) runs.add(tokens.slice(i, i + n).join(" "));
  return runs;
}

/** The source without what the answer copies nowhere; an empty word stands for what is left out. */
function sharedStretches(source: string[], answer: string[], leastWords: number): string[] {
  const n = Math.min(leastWords, 3);
  const answerRuns = ngrams(answer, n);
  const kept: string[] = [];
  let keptTo = 0;
  for (let i = 0; i + n <= source.length; i++) {
    if (!answerRuns.has(source.slice(i, i + n).join(" "))) continue;
    if (i > keptTo) kept.push("");
    kept.push(...source.slice(Math.max(i, keptTo), i + n));
    keptTo = i + n;
  }
  return kept;
}

/** Runs of words that end at the same places of a text. */
interface RunGroup {
  /** The number of words of its longest run. */
  longest: number;
  /** The group of the longest run that is left when words are dropped from the front. */
  shorter: RunGroup | null;
  /** The group that a run comes to with one more word. */
  next: Map<string, RunGroup>;
}

/**
 * An index of every run of words in a text (a suffix automaton): from the group returned, words can
 * be followed exactly as long as they are a run of the text. Time and size grow with the length of
 * the text alone, however often it repeats itself.
 */
function indexRuns(words: string[]): RunGroup {
  const start: RunGroup = { longest: 0, shorter: null, next: new Map() };
  let last = start;
  for (const word of words) {
    const added: RunGroup = { longest: last.longest + 1, shorter: start, next: new Map() };
    let group: RunGroup | null = last;
    for (; group && !group.next.has(word); group = group.shorter) group.next.set(word, added);
    const known = group?.next.get(word);
    if (group && known) {
      if (known.longest === group.longest + 1) {
        added.shorter = known;
      } else {
        const split = { ...known, longest: group.longest + 1, next: new Map(known.next) };
        for (; group?.next.get(word) === known; group = group.shorter) group.next.set(word, split);
        known.shorter = split;
        added.shorter = split;
      }
    }
    last = added;
  }
  return start;
}

/**
 * The stretches of an answer that stand word for word in the source, from left to right, each as
 * long as it can be and none shorter than `leastWords`.
 */
export function copiedRuns(answer: string[], source: string[], leastWords: number): string[][] {
  const start = indexRuns(sharedStretches(source, answer, leastWords));
  const runs: string[][] = [];
  let from = 0;
  let length = 0;
  let group = start;
  while (from < answer.length) {
    const word = answer[from + length];
    const longer = word === undefined ? undefined : group.next.get(word);
    if (longer) {
      group = longer;
      length++;
    } else if (length >= leastWords) {
      runs.push(answer.slice(from, from + length));
      from += length;
      length = 0;
      group = start;
    } else {
      // The rest of a run that is too short is known to stand in the source: go on from there.
      from++;
      length = Math.max(0, length - 1);
      if (group.shorter?.longest === length) group = group.shorter;
    }
  }
  return runs;
}
