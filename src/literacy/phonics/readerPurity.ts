import { DECODABLE_READERS } from "./decodableReaders.ts";
import type { DecodableReader } from "./readers/readersOf.ts";

/** Words that the first books may use although they hold a later spelling, or are irregular. */
export const P2_TRICKY = [
  "the to i no go into has his her of off full out me be he we she all are you they my by is as",
].flatMap((line) => line.split(" "));

/** Spellings that are taught after phase 2. The first that a word holds is the one reported. */
const LATER_GRAPHEMES = [
  "igh air ear ure sh ch th ng ai ee oa oo ar or ur ow oi er ph wh qu ay ou ie ea oy aw ew ir ue",
].flatMap((line) => line.split(" "));

interface PurityViolation {
  title: string;
  word: string;
  grapheme: string;
}

/** Every use of a later spelling in a book of phase 2. */
export function listPurityViolations(
  readers: DecodableReader[] = DECODABLE_READERS,
): PurityViolation[] {
  return readers
    .filter(({ phase }) => phase === 2)
    .flatMap(({ title, text }) =>
      (text.toLowerCase().match(/[a-z']+/g) ?? []).flatMap((word) => {
        if (P2_TRICKY.includes(word)) return [];
        const grapheme = LATER_GRAPHEMES.find((later) => word.includes(later));
        return grapheme ? [{ title, word, grapheme }] : [];
      }),
    );
}

/** Fails when a child who has just begun would meet a spelling that nobody has taught yet. */
export function checkReaderPurity(readers: DecodableReader[] = DECODABLE_READERS): void {
  const violations = listPurityViolations(readers);
  if (violations.length === 0) return;
  const lines = violations.map(
    ({ title, word, grapheme }) =>
      `  • "${word}" contains the Phase-3 grapheme "${grapheme}" in reader "${title}"`,
  );
  throw new Error(
    [
      `decodable-readers: ${violations.length} Phase-2 purity violation(s) — a Phase-2 reader uses a grapheme children have not been taught yet:`,
      ...lines,
      "Fix: reword the text (or add the word to P2_TRICKY / re-tag the reader as Phase 3).",
    ].join("\n"),
  );
}
