import { gradeName, type RegionId } from "./region.ts";
import type { Phrases } from "./regionWords.ts";
import { writtenLike } from "./text.ts";
import { toUsSpelling } from "./usSpelling.ts";

export type Convert = (text: string) => string;

export const chain =
  (...steps: Convert[]): Convert =>
  (text) =>
    steps.reduce((done, step) => step(done), text);

/** A slash joins words that mean the same to a marker; two words in one place would part them. */
const isJoined = (text: string, from: number, to: number) =>
  text.charAt(from - 1) === "/" || text.charAt(to) === "/";

const WORD = /(?<![\p{L}\d-])\p{L}+/gu;
const GOES_ON = /[\p{L}-]/u;

/** Puts other phrases in the place of these, the longest first. */
function inPhrases(phrases: Phrases): Convert {
  // By their first word: to make one pattern of them all would hold a cheap phone up as it starts.
  const known = new Map<string, [phrase: string, own: string][]>();
  for (const [written, own] of phrases) {
    const phrase = written.toLowerCase();
    const [first = phrase] = phrase.match(WORD) ?? [];
    known.set(first, [...(known.get(first) ?? []), [phrase, own]]);
  }
  for (const alike of known.values()) alike.sort(([a], [b]) => b.length - a.length);

  return (text) => {
    const whole = phrases.get(`<${text.toLowerCase()}>`);
    if (whole) return writtenLike(text, whole);
    let said = "";
    let from = 0;
    WORD.lastIndex = 0;
    for (let word = WORD.exec(text); word; word = WORD.exec(text)) {
      const at = word.index;
      const isHere = ([phrase]: [string, string]) =>
        text.slice(at, at + phrase.length).toLowerCase() === phrase &&
        !GOES_ON.test(text.charAt(at + phrase.length));
      const [phrase, own] = known.get(word[0].toLowerCase())?.find(isHere) ?? [];
      if (!phrase || own === undefined) continue;
      const to = at + phrase.length;
      const words = isJoined(text, at, to) ? own.slice(own.lastIndexOf(" ") + 1) : own;
      said += text.slice(from, at) + writtenLike(text.slice(at, to), words);
      from = to;
      WORD.lastIndex = to;
    }
    return said + text.slice(from);
  };
}

/** "45p" in a text about money; elsewhere it may be algebra. */
const PENCE = /(?<=[^\p{L}\d.,])(\d+)p(?![\p{L}\d])/gu;
const isAboutMoney = (text: string) => /£|\bmoney\b|\bpence\b/.test(text);

const inDollars: Convert = (text) =>
  isAboutMoney(text) ? ` ${text}`.replace(PENCE, "$1¢").slice(1).replaceAll("£", "$") : text;

/** What a pound buys costs many rupees: prices are told ten times as high, and all of them alike. */
function rupees(pounds: number): string {
  const amount = Math.round(pounds * 1000) / 100;
  if (amount > 0 && amount < 1) return `${amount * 100} paise`;
  return `₹${amount.toLocaleString("en-IN", { minimumFractionDigits: Number.isInteger(amount) ? 0 : 2 })}`;
}

const inRupees: Convert = (text) =>
  isAboutMoney(text)
    ? ` ${text}`
        .replace(PENCE, (_, pence) => rupees(Number(pence) / 100))
        .slice(1)
        .replace(/£(\d[\d,]*(?:\.\d+)?)/g, (_, pounds) =>
          rupees(Number(pounds.replaceAll(",", ""))),
        )
        .replaceAll("£", "₹")
    : text;

/** "Year 5" is a class; the year 5 is not. */
function inGradesOf(region: RegionId): Convert {
  return (text) =>
    text.replace(/\bYear (\d{1,2})\b(?:–(\d{1,2})\b)?/g, (_, year, last) =>
      [gradeName(region, year), last && gradeName(region, last).replace(/\D+/, "")]
        .filter(Boolean)
        .join("–"),
    );
}

const MONTHS =
  "January|February|March|April|May|June|July|August|September|October|November|December";
// Not in "on 1 and 2 November".
const DATE = new RegExp(
  `(?<!\\d(?: (?:and|or|to) |[–-]))\\b(\\d{1,2}) (${MONTHS})\\b(?: (\\d{4})\\b)?`,
  "g",
);

/** "July 4, 1776". */
const monthFirst: Convert = (text) =>
  text.replace(DATE, (_, day, month, year) => `${month} ${day}${year ? `, ${year}` : ""}`);

const oneOf = (words: string) => `(?:${words.split(" ").join("|")})`;

/** "Round the Sun" and "round it", but not "round the number" and "round it to 10". */
const ROUND_WHAT = [
  `the\\b(?! ${oneOf("answer decimal number price result sum total")})`,
  `(?:it|them)\\b(?! ${oneOf("to up down off")}\\b)`,
  `${oneOf("a an its me my us you your her his our their everybody whom Gull planets")}\\b`,
].join("|");

/** "Turn round", "the other way round", but not "a round pond". */
const WHAT_ROUND = oneOf(
  "turn\\w* walk\\w* run\\w* go goes going went push come comes coming came look\\w* mov\\w+ spin\\w* all way it fact sign rule ratio sentence vector current halfway",
);
const AFTER_ROUND = oneOf("and any again like with in for on slowly faster completely to\\sface O");

/** Where the British "round" is "around" to Americans. */
const AROUND = [
  new RegExp(`(?<=^|[a-z\\d,] )round(?= (?:${ROUND_WHAT}))`, "g"),
  new RegExp(`(?<=\\b${WHAT_ROUND} )round(?=[.,;:!?)”]|$| ${AFTER_ROUND}\\b)`, "gi"),
  /(?<=\bturn(?:s|ed)? the \w+ )round\b(?! \w)/gi,
];

const around: Convert = (text) =>
  /round/i.test(text) ? AROUND.reduce((said, round) => said.replace(round, "around"), text) : text;

/** "Mr. Patel", and "three hundred four": there, "and" is kept for the decimal point. */
const inAmericanStyle: Convert = (text) =>
  text
    .replace(/\b(Mr|Mrs|Ms|Dr)(?= \p{Lu})/gu, "$1.")
    .replace(/(\d[ -])mark(s?)\b/g, "$1point$2")
    .replace(
      /\b(hundred|thousand) and (?=(?:[a-z]+ty|[a-z]+teen|[a-z]+ty-[a-z]+|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)\b)/g,
      "$1 ",
    );

/** "12,34,567": after the last three digits, a comma stands after every two. */
const inLakhs: Convert = (text) => {
  // The corners of a drawing: "174,210 153,196".
  if (/^\d+,\d+ [\d, ]+$/.test(text)) return text;
  return text.replace(/(?<![\d,.])\d{1,3}(?:,\d{3})+(?!,?\d)/g, (number) => {
    const digits = number.replaceAll(",", "");
    const front = digits.slice(0, -3).replace(/\B(?=(\d\d)+$)/g, ",");
    return `${front},${digits.slice(-3)}`;
  });
};

/** For puzzles about words: only what is written otherwise, not what is called otherwise. */
export const SPELLINGS = new Map<RegionId, Convert>([
  ["us", chain(around, inAmericanStyle, toUsSpelling)],
  ["in", inLakhs],
]);

/** A pound note is a picture of money in the United Kingdom alone. */
const withNote =
  (note: string): Convert =>
  (text) =>
    text.replaceAll("💷", note);

/** How the children of a region say a text, with these phrases; as it is written where all is written so. */
export function sayingOf(region: RegionId, phrases: Phrases = new Map()): Convert {
  if (region === "uk") return (text) => text;
  const own = inPhrases(phrases);
  if (region === "in") return chain(own, inRupees, withNote("💰"), inGradesOf("in"), inLakhs);
  const money = chain(inDollars, withNote("💵"));
  const style = [money, inGradesOf("us"), monthFirst, around, inAmericanStyle, toUsSpelling];
  return chain(own, ...style);
}
