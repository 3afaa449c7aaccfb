import { pick, type Random } from "../random.ts";

interface SyllableWord {
  word: string;
  syllables: number;
}

export const SYLLABLE_CHOICES = [1, 2, 3, 4];

/** Words that everybody says with the same number of beats: no "fire", "chocolate" or "family". */
const BY_COUNT = [
  "cat fish tree moon frog hand cake ship bread snake spoon clock",
  "rabbit apple table monkey pencil window tiger dragon pizza sister garden carrot",
  "banana elephant dinosaur umbrella potato computer kangaroo butterfly octopus hospital tomato animal pyjamas",
  "caterpillar watermelon alligator helicopter calculator escalator avocado television",
];

export const SYLLABLE_WORDS: readonly SyllableWord[] = BY_COUNT.flatMap((words, i) =>
  words.split(" ").map((word) => ({ word, syllables: i + 1 })),
);

export function syllableWord(tier: number, random: Random = Math.random): SyllableWord {
  const least = tier <= 4 ? 1 : 2;
  const most = tier === 1 ? 2 : tier <= 3 ? 3 : 4;
  const pool = SYLLABLE_WORDS.filter(({ syllables }) => syllables >= least && syllables <= most);
  return pick(pool, random);
}
