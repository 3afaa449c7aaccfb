import { ownKey } from "../../core/ownKey.ts";
import { readJson, writeJson } from "../../core/storage.ts";
import { type Destination, destinationFor, isOffered } from "./destinations.ts";

const USAGE_KEY = "hub_usage";
const HALF_LIFE_MS = 30 * 24 * 3600 * 1000;
const MOST_SHOWN = 4;
/** One chip alone is no help: its tile is just below. */
const LEAST_SHOWN = 2;

/** Route → how often it was opened, and when last. */
type Usage = Record<string, { n?: number; ts?: number }>;

export function readUsage(): Usage {
  const stored = readJson<Usage>("local", ownKey(USAGE_KEY));
  return stored && typeof stored === "object" ? stored : {};
}

/** Counts that a child opened a place, for the row "Recently used" of its hub. */
export function countUse(route: string, now = Date.now()): void {
  if (!destinationFor(route)) return;
  const usage = readUsage();
  writeJson("local", ownKey(USAGE_KEY), {
    ...usage,
    [route]: { n: (usage[route]?.n || 0) + 1, ts: now },
  });
}

/** The places of a hub that were opened most; a use counts half after a month. */
export function recentlyUsed(
  area: string,
  region: string,
  usage: Usage,
  now = Date.now(),
): Destination[] {
  const weighed = Object.entries(usage).flatMap(([route, use]) => {
    const place = destinationFor(route);
    if (place?.area !== area || !isOffered(place, region)) return [];
    return [{ place, weight: (use?.n || 0) * 0.5 ** ((now - (use?.ts || 0)) / HALF_LIFE_MS) }];
  });
  weighed.sort((a, b) => b.weight - a.weight);
  const places = weighed.slice(0, MOST_SHOWN).map(({ place }) => place);
  return places.length >= LEAST_SHOWN ? places : [];
}
