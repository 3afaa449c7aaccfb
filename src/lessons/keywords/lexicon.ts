import { COMMAND_WORD_GLOSSARY, GLOSSARIES, type Glossary } from "./glossaries.ts";

const lexicons = new Map<string, Glossary>();

function joined(key: string, glossaries: Iterable<Glossary>): Glossary {
  let lexicon = lexicons.get(key);
  if (!lexicon) {
    lexicon = new Map([COMMAND_WORD_GLOSSARY, ...glossaries].flatMap((table) => [...table]));
    lexicons.set(key, lexicon);
  }
  return lexicon;
}

/** A subject's own terms. */
export function coreTerms(subject: string | null | undefined): Glossary {
  return GLOSSARIES.get(subject?.toLowerCase() ?? "") ?? new Map();
}

/** For a lesson without a subject. */
function allGlossaries(): Glossary {
  return joined("", GLOSSARIES.values());
}

/** The words to look for in a lesson: the subject's meaning wins. */
export function glossaryFor(subject: string | null | undefined): Glossary {
  return subject ? joined(subject.toLowerCase(), [coreTerms(subject)]) : allGlossaries();
}
