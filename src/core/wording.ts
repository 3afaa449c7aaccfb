import { gradeName, type RegionId } from "./region.ts";
import { REGION_WORDS } from "./regionWords.ts";
import { writtenLike } from "./text.ts";
import { toUsSpelling } from "./usSpelling.ts";

type Loose = Record<string, unknown>;
type Convert = (text: string) => string;

/** Fields that name things to the app, not to the child. */
const NAMES = /^(id|type|kind|subject|shape|solid|points)$|Id$/;
/** The id of a part of a picture is an answer, so it goes along with the answers. */
const NO_NAMES = /^$/;

/** A question about the spelling itself would lose its wrong options ("practice" or "practise"?). */
function isAboutSpelling(value: object, spell: Convert): boolean {
  const { options } = value as { options?: unknown };
  if (!Array.isArray(options)) return false;
  const texts = options.filter((option) => typeof option === "string");
  return new Set(texts.map(spell)).size < new Set(texts).size;
}

/** In a puzzle about letters another word is another puzzle. */
const IS_ABOUT_WORDS = /^(phonics|spelling|vocabulary|verbal-(?!logic))/;

/** Answers of these types are lists in plain text order, which other words may change. */
const SORTED_ANSWERS = ["multi-select", "hottext", "graphic-gap-match"];

/** The same content, every text of it in another spelling. */
export function respelled<T>(content: T, spell: Convert): T {
  const convert = (value: unknown, names: RegExp): unknown => {
    if (typeof value === "string") return spell(value);
    if (Array.isArray(value)) return value.map((item) => convert(item, names));
    if (typeof value !== "object" || value === null || isAboutSpelling(value, spell)) return value;
    const converted = Object.fromEntries(
      Object.entries(value).map(([name, field]) => {
        if (names.test(name)) return [name, field];
        // What is said about an answer is kept under the answer's own text.
        if (name === "feedback" && field) {
          return [
            name,
            Object.fromEntries(
              Object.entries(field).map(([answer, says]) => [spell(answer), convert(says, names)]),
            ),
          ];
        }
        return [name, convert(field, name === "regions" ? NO_NAMES : names)];
      }),
    );
    const { type, answer, skillId } = converted;
    // Whoever moved here may still write "autumn". Where spelling is asked, only one is right.
    if (type === "fill" && answer !== (value as Loose).answer && !IS_ABOUT_WORDS.test(skillId)) {
      converted.accept = [...(converted.accept ?? []), (value as Loose).answer];
    }
    if (SORTED_ANSWERS.includes(type) && typeof answer === "string") {
      converted.answer = answer.split("|").sort().join("|");
    }
    return converted;
  };
  return convert(content, NAMES) as T;
}

/** Matches any of the texts, the longest first; nothing when there are none. */
const either = (texts: Iterable<string>) =>
  [...texts]
    .sort((a, b) => b.length - a.length)
    .map((text) => text.replace(/[+.]/g, "\\$&"))
    .join("|") || "(?!)";

/** A slash joins words that mean the same to a marker; two words in one place would part them. */
const isJoined = (text: string, from: number, to: number) =>
  text.charAt(from - 1) === "/" || text.charAt(to) === "/";

/** Says things as the children of a region say them. */
function inPhrasesOf(region: RegionId): Convert {
  const words = REGION_WORDS.get(region);
  if (!words) return (text) => text;
  const phrases = new Map(
    [...words.phrases].map(([phrase, own]) => [phrase.toLowerCase(), own] as const),
  );
  const phrase = new RegExp(`(?<![\\p{L}\\d-])(?:${either(phrases.keys())})(?![\\p{L}-])`, "giu");
  // Not in "Grace Darling" or "Big Ben".
  const name = new RegExp(
    `(?<!\\bBig )\\b(?:${either(words.names.keys())})\\b(?! \\p{Lu}\\p{Ll})`,
    "gu",
  );
  return (text) =>
    text
      .replace(phrase, (found, at: number) => {
        const own = phrases.get(found.toLowerCase()) ?? found;
        const isOneWord = isJoined(text, at, at + found.length);
        return writtenLike(found, isOneWord ? own.slice(own.lastIndexOf(" ") + 1) : own);
      })
      .replace(name, (found) => words.names.get(found) ?? found);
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
  return (text) => text.replace(/\bYear (\d{1,2})\b/g, (_, year) => gradeName(region, year));
}

const MONTHS =
  "January|February|March|April|May|June|July|August|September|October|November|December";
const DATE = new RegExp(`\\b(\\d{1,2}) (${MONTHS})\\b(?: (\\d{4})\\b)?`, "g");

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
  AROUND.reduce((said, round) => said.replace(round, "around"), text);

/** "Mr. Patel", and "three hundred four": there, "and" is kept for the decimal point. */
const inAmericanStyle: Convert = (text) =>
  text
    .replace(/\b(Mr|Mrs|Ms|Dr)(?= \p{Lu})/gu, "$1.")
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

const chain =
  (...steps: Convert[]): Convert =>
  (text) =>
    steps.reduce((done, step) => step(done), text);

interface Wording {
  /** For puzzles about words: only what is written otherwise, not what is called otherwise. */
  spell: Convert;
  say: Convert;
}

const WORDING = new Map<RegionId, Wording>([
  [
    "us",
    {
      spell: chain(around, toUsSpelling),
      say: chain(
        inPhrasesOf("us"),
        inDollars,
        inGradesOf("us"),
        monthFirst,
        around,
        inAmericanStyle,
        toUsSpelling,
      ),
    },
  ],
  ["in", { spell: inLakhs, say: chain(inPhrasesOf("in"), inRupees, inGradesOf("in"), inLakhs) }],
]);

/** Content as the children of a region read it: all that goes out to them passes here. */
export function inWordsOf<T>(region: RegionId, content: T): T {
  const wording = WORDING.get(region);
  if (!wording) return content;
  const { skillId } = (content ?? {}) as { skillId?: unknown };
  const isPuzzle = typeof skillId === "string" && IS_ABOUT_WORDS.test(skillId);
  return respelled(content, isPuzzle ? wording.spell : wording.say);
}
