import { inWords } from "./maths/numberTools/words.ts";

/** The names of each unit, in full and as it is shortened: any of them is as good as the first. */
const UNITS = [
  ["millimetres", "mm"],
  ["centimetres", "cm"],
  ["metres", "m"],
  ["kilometres", "km"],
  ["grams", "g"],
  ["kilograms", "kg", "kilos"],
  ["millilitres", "ml"],
  ["litres", "l"],
  ["degrees", "°"],
  ["per cent", "%", "percent"],
  ["pence", "p"],
  ["cents", "¢"],
  ["seconds", "s", "sec", "secs"],
  ["minutes", "min", "mins"],
  ["hours", "h", "hr", "hrs"],
  ["cm³", "ml"],
  ["kmh", "km/h", "kph"],
];
/** Each name as it is shortened. */
export const SHORT = new Map(
  UNITS.flatMap(([name, short = "", ...others]) => [name, ...others].map((one) => [one, short])),
);
const namesOf = (unit: string) =>
  new Set([unit, ...UNITS.filter((names) => names.includes(unit)).flat()]);
/** "1 hour" is a measure as well as "2 hours". */
const MEASURES = new Set(UNITS.flat().flatMap((name) => [name, name.replace(/(?<=\w)s$/, "")]));

/** How a price is written. Those in pounds are told in dollars elsewhere: the same number, another name. */
const MONEY = new Map([
  ["£", ["£ #", "# pounds", "# dollars"]],
  ["$", ["$ #", "# dollars"]],
  ["₹", ["₹ #", "# rupees", "Rs #", "Rs. #", "Rs.#", "Rs#", "#/-"]],
]);

const SIGNS = new Map([
  ["pounds", "£"],
  ["dollars", "$"],
  ["rupees", "₹"],
]);

/** Words that stand where a thing could stand, and are none. */
const NO_THINGS = new Set(
  (
    "a an the is are was were be do does did has have had there that this these it they he she we you i in on at of to for from by and or " +
    "more less fewer left all altogether now will would can could should must one what which when than with each get gets make up out " +
    "digit digits decimal place places significant figure figures number numbers term terms times tens ones hundreds thousands million lakh lakhs crore crores worth " +
    "comes flows them all both as when per"
  ).split(" "),
);
const isThing = (word: string) =>
  /^(?:\p{Ll}+|°|%)$/u.test(word) &&
  !NO_THINGS.has(word) &&
  (word.length > 1 || MEASURES.has(word));

/** "¾" by "3/4": phones offer some fractions as one character. */
const FRACTION_SIGNS = new Map(
  [..."½⅓⅔¼¾⅕⅖⅗⅘⅙⅚⅛⅜⅝⅞"].map((sign) => [sign.normalize("NFKC").replace("⁄", "/"), sign]),
);

/** Such a question has an answer in another unit than those that it tells. */
const HAS_OWN_UNIT =
  /\b(area|volume|speed|density|price|cost|probability|fraction|percentage|root|gradient|ratio|graph|chart|curve)\b/i;

/** "3 N", "1.5 mA": what is asked for may well have another unit than the one that is told. */
const PHYSICAL = /\d ?(?:[NVAWJΩ]|k[NJWV]|mA|Hz|kHz|°C|mol|eV|Bq|m\/s²?|km\/h|mph)(?![\p{L}])/u;

/** The things and units that a question tells of: "6,210 people", "Minutes on some bus rides: 6, 15". */
function namedIn(question: string): string[] {
  if (HAS_OWN_UNIT.test(question) || PHYSICAL.test(question)) return [];
  const counted = [
    ...question.matchAll(/\d(?: |(?=\p{L}{2}))(\p{L}+)(?![\p{L}²³/])(?: (\p{L}+))?/gu),
  ].flatMap(([, first = "", second = ""]) =>
    isThing(second) ? [first, second, `${first} ${second}`] : [first],
  );
  const [, many = ""] = /\bthis many (\p{L}+)/u.exec(question) ?? [];
  // What a list is headed by is what its numbers are, not the people who were asked.
  const [, listed = ""] = /^(\p{L}+)[^.?!\d]*:\s\d/u.exec(question) ?? [];
  if (isThing(listed.toLowerCase())) return [listed.toLowerCase()];
  const all = [...counted, many].filter(isThing);
  const measures = new Set(all.filter((word) => MEASURES.has(word)));
  // Of minutes and hours only one is right, and the question does not say which.
  return measures.size > 1 ? all.filter((word) => !MEASURES.has(word)) : all;
}

/** Where degrees are no angle. */
const IS_HEAT = /°C|\b(?:warm|cold|temperature)/;

/** What an answer may be followed by: "tomatoes", "cherry tomatoes", "metres", "m". */
function countedIn(question: string): string[] {
  const [, counted = ""] = question.split(/\bhow many (?:more |fewer )?/i);
  // The sentence that asks; one without a question mark gives an order.
  const asking = /[^.?!]*(?:\.\d[^.?!]*)*\?/.exec(question)?.[0] ?? question;
  const unit = [...asking.matchAll(/\bin ([^\s\d?.,]+)(?=[?.,]|$)/g)].at(-1)?.[1] ?? "";
  const [, number = ""] = /\bnumber of (\p{L}+)/u.exec(asking) ?? [];
  const [, rated = "", each] =
    /\b(?:how many(?: more| fewer)?|in) (\S+) an? (minute|second|hour|day|week|year)\b/i.exec(
      asking,
    ) ?? [];
  const words = counted.split(/[\s?.,]+/, 3).filter(Boolean);
  const end = words.findIndex((word) => !isThing(word));
  const things = end < 0 ? words : words.slice(0, end);
  const asked = [
    ...things,
    things.slice(0, 2).join(" "),
    things.join(" "),
    number,
    ...(each ? [rated, `${rated} a ${each}`, `${rated} per ${each}`] : []),
    /\bhow (?:often|many times)\b/i.test(asking) ? "times" : "",
    NO_THINGS.has(unit) ? "" : unit,
  ].filter(Boolean);
  const long = asked.length > 0 ? asked : namedIn(question);
  const names = new Set(long.flatMap((word) => [...namesOf(word)]));
  return names.has("degrees") && IS_HEAT.test(question)
    ? [...names, "°C", "C", "degrees Celsius"]
    : [...names];
}

/** "21 pounds" for "£21". */
function withMoneyInFull(answer: string): string[] {
  const ways = MONEY.get(answer.charAt(0)) ?? [];
  return ways.map((way) => way.replace("#", answer.slice(1)));
}

/** "3¼" and "3 and 1/4" for "3 1/4". */
function withFraction(answer: string): string[] {
  const [, whole, part = ""] = /^(?:(\d+) )?(\d+\/\d+)$/.exec(answer) ?? [];
  const joined = whole ? [`${whole} and ${part}`] : [];
  const sign = FRACTION_SIGNS.get(part);
  if (!sign) return joined;
  return whole ? [...joined, `${whole} ${sign}`, whole + sign] : [sign];
}

/** "80 degrees" for "80°", "5feet" for "5 feet". */
function withOtherUnit(answer: string): string[] {
  const [, size, gap, unit = ""] = /^([\d,.]+)( ?)([^\d\s]+)$/.exec(answer) ?? [];
  if (!size || !(gap || MEASURES.has(unit))) return [];
  return [...namesOf(unit)].flatMap((name) => [`${size} ${name}`, `${size}${name}`]);
}

/** "twelve" and "12 grapes" for "12", and a hyphen for the minus sign. */
function plainNumber(answer: string, question: string): string[] {
  if (!/^[-−]?[\d,]*\.?\d+$/.test(answer)) return [];
  const ways = [answer.replace("−", "-"), answer.replace("-", "−")];
  if (answer.startsWith("0.")) ways.push(answer.slice(1));
  if (/^\d{1,2}$/.test(answer) && !/\bdigits\b/.test(question)) {
    const words = inWords(Number(answer));
    ways.push(words, words.replace("-", " "));
  }
  // A rounded number says how exact it is, so there a further 0 would be wrong.
  if (/\.\d$/.test(answer) && !/\bround\b|\bplaces?\b/i.test(question)) ways.push(`${answer}0`);
  const units = countedIn(question);
  const [named = ""] = units.flatMap((unit) => SIGNS.get(unit) ?? []);
  const [, sign = named] = /\bin ([£$₹])/.exec(question) ?? [];
  if (sign) ways.push(`${sign}${answer}`, ...withMoneyInFull(`${sign}${answer}`));
  for (const unit of units) ways.push(`${answer} ${unit}`, `${answer}${unit}`);
  return ways;
}

/** "x = 12" for "12", when the question asks for x. */
function withItsLetter(answer: string, question: string): string[] {
  const [, letter] =
    /^Solve\b.*?(?<![a-z])([b-z])(?![a-z])/i.exec(question) ??
    /\b(?:What is|How big is|marked) ([b-z])(?=[?,]| when\b)/.exec(question) ??
    [];
  if (!letter || !/^[-−]?[\d,.]+°?$/.test(answer)) return [];
  const values = new Set([answer, answer.replace("−", "-"), answer.replace("°", "")]);
  return [...values].flatMap((value) => [`${letter} = ${value}`, `${letter}=${value}`]);
}

/** "40 cm3" for "40 cm³": few keyboards have raised figures. After a blank stands a unit; "3m²" is a term. */
export function withPlainPowers(answer: string): string[] {
  const [, size, unit = "", raised] = /^([\d,.]+) (\S*\p{L})([²³])$/u.exec(answer) ?? [];
  const power = raised?.normalize("NFKC");
  return power
    ? [" ", ""].flatMap((gap) =>
        [unit + power, `${unit}^${power}`].map((plain) => size + gap + plain),
      )
    : [];
}

/** How else a child may write an answer that is a number; nothing for other answers. */
export function waysToType(answer: string, question: string): string[] {
  return [
    ...withFraction(answer),
    ...withMoneyInFull(answer),
    ...withOtherUnit(answer),
    ...plainNumber(answer, question),
    ...withItsLetter(answer, question),
  ];
}
