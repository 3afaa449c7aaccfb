import { DERIVED } from "./derivedWords.ts";
import { EVERYDAY } from "./everydayWords.ts";
import { stemOf } from "./spelling.ts";

/** Everyday words that children put for one another. A scheme that knows one knows them all. */
const KINDRED = [
  "large huge massive enormous giant big bigger biggest larger largest greater",
  "small little tiny smaller smallest",
  "fast quick rapid speedy swift faster fastest quicker quickest zoom whizz",
  "slow gradual sluggish slower slowest slowcoach stroll dawdle plod",
  "hot warm hotter warmer",
  "cold chilly chill",
  "thick thicker",
  "thin thinner",
  "strong stronger strongest",
  "weak weaker",
  "high higher highest",
  "low lower lowest",
  "long longer",
  "short shorter",
  "hard harder",
  "near nearer nearest close closer closest",
  "many lots loads plenty tons heap pile masses",
  "extra additional",
  "eat munch gobble",
  "need require",
  "carry bring deliver transport",
  "make produce create generate",
  "rise increase climb",
  "help assist aid",
  "scared frightened afraid terrified worried nervous threatened",
  "mum mom dad father mother parent",
  "child kid",
  "person human",
  "clever smart wise intelligent",
  "start begin",
  "fix mend repair",
  "escape flee",
  "believe reckon think",
  "ill sick unwell poorly",
  "germ bacteria virus pathogen microbe",
  "rub wipe brush smear",
  "thing stuff",
  "not dont doesnt didnt wont isnt arent wasnt werent hasnt havent",
  "buy purchase",
  "rubbish trash garbage litter",
  "absorb soak suck slurp gulp swallow",
  "float drift glide sail hover",
  "money cash",
  "hungry starve",
  "hurt ache pain sore",
  "argue quarrel row",
];

const families = new Map<string, Set<string>>();
for (const words of [...KINDRED, ...EVERYDAY, ...DERIVED]) {
  const stems = words.split(" ").map(stemOf);
  for (const stem of stems) families.set(stem, new Set([...(families.get(stem) ?? []), ...stems]));
}

/** Whether the one word may stand for the other in a child's answer. */
export function isKindred(stem: string, other: string): boolean {
  return families.get(stem)?.has(other) ?? false;
}

/** The words of a scheme with all that may stand for them. */
export function withKindred(stems: readonly string[]): ReadonlySet<string> {
  return new Set(stems.flatMap((stem) => [stem, ...(families.get(stem) ?? [])]));
}
