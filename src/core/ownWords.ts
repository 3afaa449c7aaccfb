import type { RegionId } from "./region.ts";
import { readRegion } from "./session.ts";

const load = () => import("./drawnTexts.ts");

let drawn: Awaited<ReturnType<typeof load>> | null = null;
let spoken = "uk";
let phrases: Promise<void> | undefined;

/**
 * From now on all that is drawn, painted or read aloud says things as the children of this region do. The app
 * is written in British English, and is read so where the words cannot be had. The first screen waits for
 * spellings only: phrases come after it.
 */
export async function learnWords(): Promise<void> {
  const region = readRegion() ?? "uk";
  if (region === spoken) return;
  drawn = await load().catch(() => drawn);
  if (!drawn) return;
  spoken = region;
  phrases = drawn.speakAs(region as RegionId).catch(() => {
    // The next screen tries again.
    spoken = "";
  });
}

/** For pages that stand by themselves: they begin with all of their words. */
export async function learnAllWords(): Promise<void> {
  await learnWords();
  await phrases;
}

/** Before anybody has signed in: outside the United Kingdom, the words are here when they are needed. */
export function fetchWords(): void {
  if (Intl.DateTimeFormat().resolvedOptions().timeZone !== "Europe/London") load().catch(() => {});
}

/** For texts that are compared, measured or cut up before they are drawn. Telling them again changes nothing. */
export const told = (text: string): string => drawn?.told(text) ?? text;

/** The same for a text that is read aloud. */
export const toldAloud = (text: string, lang = "en"): string =>
  (lang.startsWith("en") && drawn?.toldAloud(text)) || text;

/** The same for another document, such as a sheet to print. */
export const tellDocument = (page: Document): void => drawn?.tellAll(page.documentElement);
