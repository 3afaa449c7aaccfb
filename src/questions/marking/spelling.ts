/** Forms that no ending explains. "Left", "gone", "bit", "led" and "lay" are words of their own as well, and stay so. */
const IRREGULAR =
  "go goes went going|take took taken|give gave given|get got gotten|make made|keep kept|lose lost|come came|run ran|" +
  "eat ate eaten|drink drank drunk|fall fell fallen|rise rose risen|grow grew grown|blow blew blown|fly flies flew flown|" +
  "know knew known|throw threw thrown|break broke broken|freeze froze frozen|burn burnt|build built|buy bought|" +
  "bring brought|think thought|fight fought|catch caught|teach taught|sell sold|tell told|say said|pay paid|send sent|" +
  "spend spent|hold held|feel felt|find found|understand understood|win won|begin began begun|swim swam|sink sank sunk|" +
  "shrink shrank shrunk|speak spoke spoken|steal stole stolen|choose chose chosen|write wrote written|drive drove driven|" +
  "hide hid hidden|see saw seen|sleep slept|meet met|feed fed|flee fled|draw drew drawn|spin spun|stick stuck|dig dug|" +
  "shoot shot|die dies died dying|dry dries dried|tie ties tied|foot feet|tooth teeth|man men|woman women|child children|" +
  "try tries tried|cry cries cried|ring rang rung|sing sang sung|wear wore worn|wake woke woken|lie lies lied lying|weep wept|stand stood|sit sat|shake shook shaken|" +
  "bite bitten|use used using|show shown|agree agrees agreed agreeing|travel travelled travelling|cancel cancelled cancelling|half halves|wolf wolves|knife knives|thief thieves|shelf shelves|swing swung|sweep swept|creep crept|tear tore torn|hang hung|forget forgot forgotten|forgive forgave forgiven|" +
  "become became|ride rode ridden|cling clung|sting stung|lend lent|hear heard|learn learnt|dream dreamt|mean meant|leap leapt|" +
  "gentle gently|idea ideas|area areas|sea seas|nazi nazis|trna trnas";

const baseForms = new Map(
  IRREGULAR.split("|").flatMap((forms) => {
    const [base = "", ...others] = forms.split(" ");
    return others.map((form): [string, string] => [form, base]);
  }),
);

/** A word without its ending, so that "dissolves" and "dissolving" are one, and "took" and "take". */
export function stemOf(form: string): string {
  const word = baseForms.get(form) ?? form;
  let stem = word.length > 5 && word !== "hardly" ? word.replace(/ly$/, "") : word;
  if (stem.length > 3 && /[^suia]s$/.test(stem)) stem = stem.slice(0, -1);
  if (stem.length > 5 && stem.endsWith("ing")) stem = stem.slice(0, -3);
  else if (stem.length > 4 && stem.endsWith("ed")) stem = stem.slice(0, -2);
  else if (stem.length > 3 && stem.endsWith("e")) return stem.slice(0, -1);
  else return stem.length > 3 ? stem.replace(/y$/, "i") : stem;
  // "Adding" and "buying" are "add" and "buy", which have no ending to lose.
  if (stem.length < 4) return stem;
  return stem.replace(/([^aeiouls])\1$/, "$1").replace(/[ey]$/, (end) => (end === "y" ? "i" : ""));
}

/** What is left of a word when vowels, double letters and letters that sound alike no longer count. */
function soundOf(word: string): string {
  return (
    word.charAt(0) +
    word
      .slice(1)
      .replace(/ph/g, "f")
      .replace(/[sz]/g, "s")
      .replace(/c(?=[eiy])/g, "s")
      .replace(/[ck]+/g, "k")
      .replace(/[aeiouy]+/g, "")
      .replace(/(.)\1+/g, "$1")
  );
}

const VOWEL = /[aeiouy]/;

/** Whether one letter was left out, added, mixed up with its neighbour or, in long words, replaced. */
function isOneSlip(given: string, wanted: string): boolean {
  let at = 0;
  while (at < given.length && given[at] === wanted[at]) at += 1;
  const restOf = (word: string, skip: number) => word.slice(at + skip);
  if (given.length + 1 === wanted.length) return restOf(given, 0) === restOf(wanted, 1);
  if (given.length === wanted.length + 1) return restOf(given, 1) === restOf(wanted, 0);
  if (given.length !== wanted.length) return false;
  const isSwapped = given[at] === wanted[at + 1] && given[at + 1] === wanted[at];
  if (isSwapped && restOf(given, 2) === restOf(wanted, 2)) return true;
  // "think" is no slip for "thick": in short words only vowels are taken for one another.
  const isLikely =
    wanted.length > 6 || (VOWEL.test(given[at] ?? "") && VOWEL.test(wanted[at] ?? ""));
  return isLikely && restOf(given, 1) === restOf(wanted, 1);
}

/** Words that look like one another and are none of them a slip: who writes "planet" does not mean "plant". */
const NO_SLIPS = new Set(
  (
    "plant planet powder power smell small steel steal point paint better batter battery butter bitter shout protest " +
    "protect treat threat treaty throat natural neutral floor flour hungry hungary country century summer simmer photo " +
    "photon election electron stall still father farther thank think start startle strong strange glucagon glycogen " +
    "mention munitions mountain support separate hardest harvest lightning sweat sweet check chuck though through tough " +
    "bottle battle black block short shirt stronger stranger letter litter shall shell stuff staff stiff strike stroke " +
    "certain curtain infection injection concert concern track trick mental metal story storm fight fright thirty thirsty " +
    "robber rubber haven heaven rabbit rabbi towel trowel skill skull curry carry crush crash clung clang waiter water"
  )
    .split(" ")
    .map(stemOf),
);

/** Whether a child who wrote the one stem may have meant the other. */
export function isSpelledLike(given: string, wanted: string): boolean {
  if (given === wanted) return true;
  if (given.length < 5 || NO_SLIPS.has(given)) return false;
  if (given.charAt(0) !== wanted.charAt(0) || Math.min(given.length, wanted.length) < 5) {
    return false;
  }
  if (isOneSlip(given, wanted)) return true;
  // "street" sounds like "start" to this rule: only long words have enough left to compare.
  const isLong = Math.min(given.length, wanted.length) > 6;
  return isLong && soundOf(given) === soundOf(wanted);
}
