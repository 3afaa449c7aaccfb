/** One consonant, or none, with the vowel after it. */
interface Syllable {
  consonant: string;
  vowel: string;
  /** The "a" that is not written; often it is not spoken either. */
  isInherent: boolean;
  /** "ं" or "ँ": the vowel is spoken through the nose. */
  isNasal: boolean;
}

const CONSONANTS = new Map(
  Object.entries({
    क: "k",
    ख: "kh",
    ग: "g",
    घ: "gh",
    ङ: "n",
    च: "ch",
    छ: "chh",
    ज: "j",
    झ: "jh",
    ञ: "n",
    ट: "t",
    ठ: "th",
    ड: "d",
    ढ: "dh",
    ण: "n",
    त: "t",
    थ: "th",
    द: "d",
    ध: "dh",
    न: "n",
    प: "p",
    फ: "ph",
    ब: "b",
    भ: "bh",
    म: "m",
    य: "y",
    र: "r",
    ल: "l",
    व: "v",
    श: "sh",
    ष: "sh",
    स: "s",
    ह: "h",
    ज़: "z",
    फ़: "f",
    क़: "q",
    ख़: "kh",
    ग़: "g",
    ड़: "d",
    ढ़: "dh",
  }),
);

const VOWELS = new Map(
  Object.entries({
    अ: "a",
    आ: "aa",
    इ: "i",
    ई: "ee",
    उ: "u",
    ऊ: "oo",
    ऋ: "ri",
    ए: "e",
    ऐ: "ai",
    ओ: "o",
    औ: "au",
    ऑ: "o",
    "ा": "aa",
    "ि": "i",
    "ी": "ee",
    "ु": "u",
    "ू": "oo",
    "ृ": "ri",
    "े": "e",
    "ै": "ai",
    "ो": "o",
    "ौ": "au",
    "ॉ": "o",
  }),
);

/** Spelled by habit, said otherwise than the rules have it, or a name. */
const USUAL = new Map(
  `
  नहीं nahin, यहीं yahin, यह yeh, वह voh, आ aa, नए naye, माँ maa, भाई bhai, चाय chai
  रुपया rupaya, रुपये rupaye, जनवरी janvari, फ़रवरी farvari, दोपहर dopahar, संतरा santara
  बैंगनी baingani, छिपकली chhipkali, अंतरिक्ष antariksh, इंद्रधनुष indradhanush, मेहनती mehnati
  इंतज़ार intazaar, जन्मदिन janmdin, पर्यावरण paryaavaran
  स्कूल school, स्टेशन station, क्रिकेट cricket
  राज Raj, अनु Anu, कृष्ण Krishna, गंगा Ganga, हिंदी Hindi, दीवाली Diwali, होली Holi, ईद Eid
  `
    .trim()
    .split(/,|\n/)
    .map((row) => row.trim().split(" ") as [string, string]),
);

const SHORT_AT_END = new Map([
  ["aa", "a"],
  ["ee", "i"],
  ["oo", "u"],
]);

const NUKTA = "\u093c";
const VIRAMA = "\u094d";

function syllablesOf(word: string): Syllable[] {
  const syllables: Syllable[] = [];
  // Decomposed, a letter with a dot below is always two characters.
  for (const [letter] of word.normalize("NFD").matchAll(/.\u093c?/gu)) {
    const last = syllables.at(-1);
    const consonant = CONSONANTS.get(letter) ?? CONSONANTS.get(letter.replace(NUKTA, ""));
    const vowel = VOWELS.get(letter);
    if (consonant) {
      syllables.push({ consonant, vowel: "a", isInherent: true, isNasal: false });
    } else if (vowel && last?.isInherent && !/[अ-औ]/.test(letter)) {
      Object.assign(last, { vowel, isInherent: false });
    } else if (vowel) {
      syllables.push({ consonant: "", vowel, isInherent: false, isNasal: false });
    } else if (letter === VIRAMA && last) {
      Object.assign(last, { vowel: "", isInherent: false });
    } else if (/[ंँ]/.test(letter) && last) {
      last.isNasal = true;
    } else {
      throw new Error(`No Latin letters for "${letter}" in "${word}"`);
    }
  }
  return syllables;
}

/** Leaves out each "a" that nobody says: "kamaraa" is "kamra", "ghara" is "ghar". */
function dropSilent(syllables: Syllable[]): void {
  for (let i = syllables.length - 1; i > 0; i--) {
    const [before, here, after] = [syllables[i - 1]!, syllables[i]!, syllables[i + 1]];
    if (!here.isInherent || here.isNasal) continue;
    // "mitra" and "soorya" could not be said without it.
    const endsInCluster = before.vowel === "" && /^[ryv]$/.test(here.consonant);
    const isSilent = after
      ? before.vowel !== "" && after.vowel !== "" && after.consonant !== ""
      : !endsInCluster;
    if (isSilent) here.vowel = "";
  }
}

function romaniseWord(word: string): string {
  const usual = USUAL.get(word);
  if (usual) return usual;
  const syllables = syllablesOf(word.replace("ज्ञ", "ग्य"));
  dropSilent(syllables);
  return syllables
    .map(({ consonant, vowel, isNasal }, i) => {
      const next = syllables[i + 1];
      if (isNasal) {
        const nose = next && /^[pbm]/.test(next.consonant) ? "m" : "n";
        return consonant + (vowel === "e" && !next ? "ei" : vowel) + nose;
      }
      return consonant + ((!next && SHORT_AT_END.get(vowel)) || vowel);
    })
    .join("")
    .replace(/(?<=[dst]|sh)v/, "w")
    .replace("ie", "iye");
}

/** Hindi in Latin letters, as people type it on a phone: "पानी" is "paani". */
export function romanise(text: string): string {
  const words = text.replace(/[\u0900-\u0963]+/g, romaniseWord).replaceAll("।", ".");
  return /[.?!]$/.test(words) ? words.replace(/^\w/, (first) => first.toUpperCase()) : words;
}
