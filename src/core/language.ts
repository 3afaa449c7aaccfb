import { getRegion, regionLocale } from "./region.ts";
import { readText, writeText } from "./storage.ts";
import { UI_STRINGS } from "./uiStrings.ts";

const LANG_KEY = "hub_lang";

type Lang = "en" | "hinglish" | "hi";

export const UI_LANGUAGES: { id: Lang; label: string; flag: string }[] = [
  { id: "en", label: "English", flag: "🇬🇧" },
  { id: "hinglish", label: "Hinglish", flag: "🔤" },
  { id: "hi", label: "हिंदी", flag: "🇮🇳" },
];

/** The language that the child chose, or null when they never chose one. */
export function getStoredLang(): string | null {
  return readText("session", LANG_KEY);
}

export function getLang(): string {
  return getStoredLang() || (getRegion() === "in" ? "hinglish" : "en");
}

/** Texts are looked up at every draw, so the caller reloads the page to show the new language. */
export function setLang(lang: string): void {
  if (lang) writeText("session", LANG_KEY, lang);
}

/** A text of the app in the child's language, else in English, else the key itself. */
export function translate(key: string): string {
  const texts = UI_STRINGS.get(key);
  if (!texts) return key;
  const [en, hinglish, hi] = texts;
  const lang = getLang();
  return (lang === "hinglish" && hinglish) || (lang === "hi" && hi) || en || key;
}

/** The voice for texts in the child's language: Hinglish is spoken with the Hindi voice too. */
export function speechLocale(region: string = getRegion()): string {
  return getLang() === "en" ? regionLocale(region) : "hi-IN";
}
