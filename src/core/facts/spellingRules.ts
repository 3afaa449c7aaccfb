import { pick, type Random, shuffle } from "../random.ts";

interface SpellingRule {
  correct: string;
  /** No real words, and no spellings of other countries. */
  wrong: readonly [string, string, string];
  rule: string;
}

export type RuleBand = 1 | 3 | 6;

// biome-ignore format: a table reads best with one row a line
export const SPELLING_RULE_BANDS: Readonly<Record<RuleBand, readonly SpellingRule[]>> = {
  1: [
    { correct: "rabbit", wrong: ["rabit", "rabitt", "rabbitt"], rule: "Short a, so double the b: rab-bit." },
    { correct: "happy", wrong: ["hapy", "happey", "hapey"], rule: "Short a, so double the p: hap-py." },
    { correct: "letter", wrong: ["leter", "lettar", "letar"], rule: "Short e, so double the t: let-ter." },
    { correct: "kitten", wrong: ["kiten", "kittin", "kitin"], rule: "Short i, so double the t: kit-ten." },
    { correct: "yellow", wrong: ["yelow", "yellou", "yelou"], rule: "Short e, so double the l: yel-low." },
    { correct: "boxes", wrong: ["boxs", "boxies", "boxess"], rule: "After x, add -es." },
    { correct: "wishes", wrong: ["wishs", "wishies", "wishess"], rule: "After sh, add -es." },
    { correct: "glasses", wrong: ["glasss", "glases", "glassis"], rule: "After ss, add -es." },
    { correct: "babies", wrong: ["babys", "babyes", "babeys"], rule: "Change the y to i, then add -es." },
    { correct: "toys", wrong: ["toies", "toyes", "toyies"], rule: "A vowel before the y: just add -s." },
  ],
  3: [
    { correct: "making", wrong: ["makeing", "makking", "makeng"], rule: "Drop the e before -ing." },
    { correct: "writing", wrong: ["writeing", "writting", "wrighting"], rule: "Drop the e, and keep one t." },
    { correct: "running", wrong: ["runing", "runeing", "runnning"], rule: "Short u, so double the n before -ing." },
    { correct: "stopped", wrong: ["stoped", "stoppt", "stoppd"], rule: "Short o, so double the p before -ed." },
    { correct: "happiness", wrong: ["happyness", "hapiness", "happines"], rule: "Change the y to i before -ness." },
    { correct: "carried", wrong: ["carryed", "caried", "carreyed"], rule: "Change the y to i before -ed." },
    { correct: "shelves", wrong: ["shelfs", "shelfes", "shelvs"], rule: "Change the f to v, then add -es." },
    { correct: "hopeful", wrong: ["hopefull", "hopful", "hopeffull"], rule: "The ending -ful has only one l." },
    { correct: "because", wrong: ["becuase", "becouse", "becase"], rule: "Big Elephants Can Always Understand Small Elephants." },
    { correct: "friend", wrong: ["freind", "frend", "frind"], rule: "There is an end in friend: fri-end." },
    { correct: "different", wrong: ["diffrent", "diferent", "differant"], rule: "Say every part: dif-fer-ent." },
    { correct: "people", wrong: ["peple", "poeple", "peopel"], rule: "Say it in your head as pe-o-ple." },
  ],
  6: [
    { correct: "believe", wrong: ["beleive", "belive", "beleeve"], rule: "i before e: there is a lie in believe." },
    { correct: "achieve", wrong: ["acheive", "achive", "acheeve"], rule: "i before e, when it sounds like “ee”." },
    { correct: "receive", wrong: ["recieve", "receve", "reseive"], rule: "After c, the “ee” sound is spelled ei." },
    { correct: "ceiling", wrong: ["cieling", "ceeling", "sieling"], rule: "After c, the “ee” sound is spelled ei." },
    { correct: "weird", wrong: ["wierd", "weerd", "weired"], rule: "Weird is weird: e comes before i." },
    { correct: "necessary", wrong: ["neccessary", "necesary", "neccesary"], rule: "One collar, two sleeves: one c, double s." },
    { correct: "definitely", wrong: ["definately", "definitly", "defenitely"], rule: "There is a finite in de-finite-ly." },
    { correct: "separate", wrong: ["seperate", "separete", "seprate"], rule: "There is a rat in sep-a-rat-e." },
    { correct: "accommodation", wrong: ["accomodation", "acommodation", "acomodation"], rule: "It has room for double c and double m." },
    { correct: "embarrass", wrong: ["embarass", "embarress", "embaress"], rule: "Really Red And So Shy: double r, a, double s." },
    { correct: "rhythm", wrong: ["rythm", "rhythem", "rythem"], rule: "Rhythm Helps Your Two Hips Move." },
    { correct: "government", wrong: ["goverment", "govermant", "governmant"], rule: "Start with govern: govern-ment." },
  ],
};

export function spellingRuleBand(tier: number): RuleBand {
  if (tier <= 2) return 1;
  return tier <= 5 ? 3 : 6;
}

interface SpellingRuleQuestion extends SpellingRule {
  opts: string[];
}

export function spellingRuleQuestion(
  tier: number,
  random: Random = Math.random,
): SpellingRuleQuestion {
  const band = SPELLING_RULE_BANDS[spellingRuleBand(tier)];
  const item = pick(band, random);
  return { ...item, opts: shuffle([item.correct, ...item.wrong], random) };
}
