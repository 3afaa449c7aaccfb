import { pick, type Random, shuffle } from "../random.ts";

/** By depth: the letter that decides the order is the first, the second, the third or the fourth. */
export const ALPHABET_SETS: readonly (readonly (readonly string[])[])[] = [
  [
    "apple bear cake drum fish hat lion sun",
    "ant boat cup egg jam net pig van",
    "bus duck frog king moon rain tent zoo",
    "car door hen leaf map owl shoe wolf",
    "bird desk farm game nose pond road tree",
  ],
  [
    "bag bed bird boat bus",
    "cake chair clock coat cup",
    "sand ship snow star sun",
    "pan pen pig plum pot",
    "table tent tiger toad tree",
    "farm feet fish fox frog",
    "hat hen hill horse hut",
    "map melon milk moon mud",
  ],
  [
    "stamp step stick stone study",
    "cabin cake camel card castle",
    "brain bread brick brown brush",
    "paint palm paper park path",
    "grape green grin ground grub",
    "shark shell ship shoe shut",
    "magic map market mask match",
    "track tree trip trot truck",
  ],
  [
    "straw street string strong struck",
    "card care cargo carpet carrot",
    "place plain planet plastic plate",
    "staff stage stamp star state",
    "concert confuse connect contain convoy",
    "traffic train tram trap travel",
    "marble march market marry marsh",
  ],
].map((sets) => sets.map((words) => words.split(" ")));

const HINTS = [
  "Compare the first letter.",
  "Same first letter — compare the 2nd letter.",
  "Same first two letters — compare the 3rd letter.",
  "Same first three letters — compare the 4th letter.",
];

export function alphabetHint(depth: number): string {
  return HINTS[depth - 1] ?? HINTS[3]!;
}

function alphabetMaxDepth(tier: number): number {
  return Math.min(4, Math.ceil(tier / 2));
}

/** How many words are put in order. */
export function alphabetOrderCount(tier: number): number {
  if (tier <= 4) return 3;
  return tier <= 6 ? 4 : 5;
}

interface AlphabetWords {
  words: string[];
  depth: number;
}

/** Up to `count` words of one set; older children get the deeper sets more often. */
export function alphabetWords(
  tier: number,
  count: number,
  random: Random = Math.random,
): AlphabetWords {
  const depths = Array.from({ length: alphabetMaxDepth(tier) }, (_, i) => i + 1);
  const weighted = depths.flatMap((depth) => Array<number>(tier < 5 ? 1 : depth).fill(depth));
  const depth = pick(weighted, random);
  const set = pick(ALPHABET_SETS[depth - 1]!, random);
  return { words: shuffle(set, random).slice(0, count), depth };
}

/** All words are in small letters, so the order of their characters is that of the alphabet. */
export function sortAlphabetically(words: readonly string[]): string[] {
  return words.toSorted();
}
