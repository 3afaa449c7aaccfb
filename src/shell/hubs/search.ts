import type { CatalogReply, CatalogSkill } from "../../core/cachedReads.ts";
import { told } from "../../core/ownWords.ts";
import { yearNumber } from "../../core/region.ts";
import type { ScreenContext } from "../../core/screens.ts";
import { DESTINATIONS, destinationKeywords, isOffered } from "./destinations.ts";
import { tabFor } from "./tabs.ts";

function normaliseSearchText(text: unknown): string {
  return String(text ?? "")
    .toLowerCase()
    .replace(/[^a-z0-9 ]+/g, " ")
    .replace(/\s+/g, " ")
    .trim();
}

/** How well one normalised text answers another: 100 for the very same. */
function matchScore(query: string, text: string): number {
  if (text === "") return 0;
  if (text === query) return 100;
  if (text.startsWith(query)) return 80;
  if (hasWordLike(text, query)) return 65;
  return text.includes(query) ? 45 : 0;
}

function hasWordLike(text: string, start: string): boolean {
  return text.split(" ").some((word) => word.startsWith(start));
}

/** What a keyword's match is worth for its place: less than the same match of its label. */
const KEYWORD_SCORES: Record<number, number> = { 100: 85, 80: 55, 65: 45, 45: 30, 0: 0 };

/** How well a place answers a search, from 0 to 100. */
function placeScore(query: string, label: string, blurb: string, keywords: string[] = []): number {
  const wanted = normaliseSearchText(query);
  if (wanted === "") return 0;
  const name = normaliseSearchText(label);
  const about = normaliseSearchText(blurb);
  const words = keywords.map(normaliseSearchText);

  const best = Math.max(
    matchScore(wanted, name),
    ...words.map((word) => KEYWORD_SCORES[matchScore(wanted, word)] as number),
  );
  if (best > 0) return best;
  if (hasWordLike(about, wanted)) return 25;
  if (about.includes(wanted)) return 15;
  const parts = wanted.split(" ").filter((part) => part.length > 1);
  const texts = [name, about, ...words];
  const allFound = parts.every((part) => texts.some((text) => hasWordLike(text, part)));
  return parts.length >= 2 && allFound ? 20 : 0;
}

interface Match {
  label: string;
  /** The line under the label. */
  sub: string;
  score: number;
}

interface PlaceMatch extends Match {
  route: string;
  ctx?: ScreenContext;
  emoji: string;
  /** The name of the tab where the place is. */
  area: string;
}

interface SkillMatch extends Match {
  skillId: string;
  subject: string;
}

/** The best first; equally good ones stay in their order. */
function bestOf<T extends Match>(matches: T[], limit: number): T[] {
  return matches.sort((a, b) => b.score - a.score).slice(0, limit);
}

export function searchPlaces(query: string, region = "uk", limit = 8): PlaceMatch[] {
  const matches: PlaceMatch[] = [];
  for (const place of DESTINATIONS) {
    if (!isOffered(place, region)) continue;
    const { route, ctx, emoji, label, blurb } = place;
    const score = placeScore(query, told(label), told(blurb), destinationKeywords(place, region));
    if (score === 0) continue;
    matches.push({ route, ctx, emoji, label, sub: blurb, area: tabFor(place.area).label, score });
  }
  return bestOf(matches, limit);
}

function* allSkills(catalogue: CatalogReply): Generator<[subject: string, skill: CatalogSkill]> {
  for (const { subject, strands } of catalogue.subjects ?? []) {
    for (const { skills } of strands) for (const skill of skills) yield [subject, skill];
  }
}

/** Who asks for "times tables" also means the "7 times table". */
export function inSingular(query: string): string {
  return query.replace(/(\w{3})s\b/gi, "$1");
}

/** A search for one letter finds thousands of skills; this many are enough to choose from. */
const ENOUGH_MATCHES = 400;

export function searchSkills(
  query: string,
  catalogue: CatalogReply | null | undefined,
  limit = 8,
): SkillMatch[] {
  const matches: SkillMatch[] = [];
  for (const [subject, { id, label, year }] of catalogue ? allSkills(catalogue) : []) {
    const score = placeScore(query, label, subject);
    if (score === 0) continue;
    const sub = year === undefined || year === null ? subject : `${subject} · ${yearNumber(year)}`;
    matches.push({ skillId: id, label, sub, subject, score });
    if (matches.length > ENOUGH_MATCHES) break;
  }
  return bestOf(matches, limit);
}
