/** What a voice has to be given so that it says the sound and not the letter's name. */
export const SOUND_NAMES = new Map(
  [
    "s sss, a aa, t tuh, p puh, i ih, n nnn, m mmm, d duh, g guh, o o, c kuh, k kuh, ck kuh, e eh, u uh",
    "r rr, h huh, b buh, f fff, l lll, j juh, v vvv, w wuh, x ks, y yuh, z zzz",
    "qu kwuh, ch ch, sh sh, th th, ng ng, ai ay, ee ee, igh eye, oa ohh, oo oo, ar arr, or or",
    "ur er, ow ow, oi oy, ear eer, air air, ay ay",
  ].flatMap((line) => line.split(", ").map((pair) => pair.split(" ") as [string, string])),
);

const soundOf = (letters: string) => SOUND_NAMES.get(letters) ?? letters;

/** Letters in a row, as in "w – e – b."; in other sentences more follows. */
const SOUNDS_IN_A_ROW = /\b[a-z]{1,3}(?:\s–\s[a-z]{1,3})+(?=[.?!]|$)/g;

/** Letters that are an answer by themselves, as in "Which sound? b. d". */
const SOUND_ALONE = /(^|[.:→]\s|\n)([a-z]{1,2})(?=[.\n]|$)/g;

/** Puts sounds, not the names of letters, where a text means sounds, and a pause where it has a gap. */
export function withSounds(text: string): string {
  return text
    .replace(SOUND_ALONE, (_, before, letters) => before + soundOf(letters))
    .replace(SOUNDS_IN_A_ROW, (row) => row.split(/\s–\s/).map(soundOf).join(", "))
    .replace(
      /(\bsound )([a-z]{1,3})(?=[.?!]|$)/g,
      (_, before, letters) => before + soundOf(letters),
    )
    .replace(/_+/g, "… ")
    .replace(/ → /g, ": ");
}
