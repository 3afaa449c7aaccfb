import { type Child, childRecords } from "../core/store.ts";

interface LanguageWord {
  target: string;
  en: string;
  /** How often it was wrong. */
  misses: number;
  /** Right answers until it counts as known again. */
  toGo: number;
}

const TO_GO = 2;
const WORDS_KEPT = 100;
/** Of one round. */
const WORDS_ASKED = 12;

/** The words of each language that a child finds hard, the last missed first. */
const hardWords = childRecords("languageWords", (): Record<string, LanguageWord[]> => ({}));

interface LanguageAnswer {
  lang: string;
  target: string;
  en: string;
  correct: boolean;
}

export function keepLanguageAnswer(child: Child, answer: LanguageAnswer): void {
  const { lang, target, en, correct } = answer;
  const all = hardWords(child);
  all[lang] ??= [];
  const words = all[lang];
  // One target may stand for two English words.
  const at = words.findIndex((word) => word.target === target && word.en === en);
  const known = words[at];
  if (correct) {
    if (!known) return;
    known.toGo -= 1;
    if (known.toGo === 0) words.splice(at, 1);
    return;
  }
  if (known) words.splice(at, 1);
  words.unshift({ target, en, misses: (known?.misses ?? 0) + 1, toGo: TO_GO });
  words.splice(WORDS_KEPT);
}

/** What there is to practise, the hardest first. */
export function trickyWords(child: Child, lang: string): { target: string; en: string }[] {
  return [...(hardWords(child)[lang] ?? [])]
    .sort((a, b) => b.misses - a.misses)
    .slice(0, WORDS_ASKED)
    .map(({ target, en }) => ({ target, en }));
}
