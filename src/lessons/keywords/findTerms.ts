import type { Glossary } from "./glossaries.ts";

export interface TermMatch {
  /** The term as the glossary has it. */
  key: string;
  /** The words as they stand in the text. */
  surface: string;
  index: number;
}

/** One pattern a glossary: building it takes longer than using it. */
const matchers = new WeakMap<Glossary, RegExp>();

function matcherOf(lexicon: Glossary): RegExp {
  let matcher = matchers.get(lexicon);
  if (!matcher) {
    // The longest first, or "factor" would be found inside "highest common factor".
    const terms = [...lexicon.keys()].sort((a, b) => b.length - a.length);
    const patterns = terms.map((term) => {
      const words = term.replace(/[^\w\s]/g, "\\$&").replace(/\s+/g, "\\s+");
      return words + (/s$/i.test(term) ? "(?:es)?" : "(?:s|es)?(?:['’]s)?");
    });
    matcher = new RegExp(`\\b(?:${patterns.join("|")})\\b`, "gi");
    matchers.set(lexicon, matcher);
  }
  return matcher;
}

/** "This means that …" speaks of no mean. */
const OTHER_WORDS = new Set(["means"]);

function termOf(surface: string, lexicon: Glossary): string | undefined {
  const words = surface.toLowerCase().replace(/\s+/g, " ");
  if (OTHER_WORDS.has(words)) return undefined;
  const forms = [words, ...[/['’]s$/, /es$/, /s$/].map((ending) => words.replace(ending, ""))];
  return forms.find((form) => lexicon.has(form));
}

/** The glossary's words in a text, also as plurals and possessives. */
export function findTerms(text: string | null | undefined, lexicon: Glossary): TermMatch[] {
  if (!text || lexicon.size === 0) return [];
  return Array.from(text.matchAll(matcherOf(lexicon))).flatMap(({ 0: surface, index }) => {
    const key = termOf(surface, lexicon);
    return key ? [{ key, surface, index }] : [];
  });
}

interface Segment {
  text: string;
  /** The term that the piece stands for, if it is one. */
  term: string | null;
}

/** The text in pieces, cut around the given terms. */
export function segmentByTerms(
  text: string | null | undefined,
  terms: Iterable<string>,
  lexicon: Glossary,
): Segment[] {
  if (!text) return [];
  const wanted = new Set(terms);
  const segments: Segment[] = [];
  let end = 0;
  for (const { key, surface, index } of findTerms(text, lexicon)) {
    if (!wanted.has(key)) continue;
    segments.push({ text: text.slice(end, index), term: null }, { text: surface, term: key });
    end = index + surface.length;
  }
  segments.push({ text: text.slice(end), term: null });
  return segments.filter((segment) => segment.text !== "");
}
