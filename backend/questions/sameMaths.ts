import { ungrouped } from "../../src/core/numbers.ts";
import { SHORT } from "../content/waysToType.ts";
import { readExpression } from "./expression.ts";

/** Numbers and letters alone: "3x(4x + 1)", "x = 2 or x = 3", "18cos 3x", "xe³ˣ", and no words. */
const IS_MATHS =
  /^(?=.*\d)(?:[^\p{L}]|(?:sin|cos|tan|log|ln|or|and|xe)(?!\p{L})|\p{L}(?!\p{L}))+$/u;

export function isMaths(answer: string): boolean {
  return IS_MATHS.test(answer);
}

/** What keyboards have, in place of the signs of a textbook. */
function typeable(text: string): string {
  return ungrouped(text)
    .toLowerCase()
    .replace(/[¼-¾⅐-⅞]/g, (part) => ` ${part.normalize("NFKC")}`)
    .replace(/[⁰¹²³⁴-⁹⁺⁻ˣ]+/g, (raised) => `^(${raised.normalize("NFKC")})`)
    .replace(/[−–]/g, "-")
    .replace(/[×·∙]/g, "*")
    .replace(/[÷⁄]/g, "/")
    .replaceAll("≤", "<=")
    .replaceAll("≥", ">=")
    .replace(/(?:square )?root(?: of)?|sqrt/g, "√")
    .replace(/pi(?![a-z])/g, "π")
    .replaceAll("theta", "θ")
    .replace(/±\s*([\d.]+)/g, "$1, -$1")
    .trim();
}

/** "£2.80", "3 1/4", "36 m^(2)", "61°". After a blank stands a unit, but "12a" is a term. */
const IS_AMOUNT = /^[£$₹]?-?[\d./ ]*\d(?:°|%|p| [a-zω°][a-zω /^()\d]*)?$/;
const AMOUNT = /^([£$₹]?) *(-?)((?:\d+ +(?=\d+\/))?(?:\d+\.?\d*|\.\d+)(?:\/\d+)?) *(\D.*)?$/;

interface Amount {
  /** The number as it is written. */
  written: string;
  size: number;
  unit: string;
}

/** "square metres", "m^2" and "m²" are all "m2". */
function unitOf(text: string): string {
  const short = text.replace(/[a-z]+/g, (word) => SHORT.get(word) ?? SHORT.get(`${word}s`) ?? word);
  return short
    .replace(/^(?:square|sq) (\S+)|^(\S+) squared/, "$1$22")
    .replace(/^cubic (\S+)|^(\S+) cubed/, "$1$23")
    .replace(/[\s^()]/g, "");
}

function amountOf(text: string): Amount | null {
  const said = text.replace(/(\d) (?:in|out of) (\d)/, "$1/$2");
  const [, money = "", sign = "", written = "", after = ""] = AMOUNT.exec(said) ?? [];
  if (!written) return null;
  const [top = "", bottom = "1"] = written.split("/");
  const [last = "", whole = "0"] = top.split(/ +/).reverse();
  const size = (Number(whole) + Number(last) / Number(bottom)) * (sign ? -1 : 1);
  return { written: sign + written, size, unit: money || unitOf(after) };
}

const near = (a: number, b: number) => Math.abs(a - b) <= 1e-9 * Math.max(1, Math.abs(a));

/** What an amount is worth in pounds, dollars or rupees. */
const inMoney = ({ size, unit }: Amount) =>
  /^[£$₹]$/.test(unit) ? size : /^(?:p|¢|c|cents?)$/.test(unit) ? size / 100 : Number.NaN;

/** A probability such as 2/9 may be rounded: "0.22", "22.2%". */
function isRounded(wanted: Amount, { written, size, unit }: Amount): boolean {
  const digits = /^0?\.0*([1-9]\d+)$/.exec(written)?.[1] ?? /^([1-9]\d*\.?\d+)$/.exec(written)?.[1];
  const places = (written.split(".")[1]?.length ?? 0) + (unit === "%" ? 2 : 0);
  const value = unit === "%" ? size / 100 : size;
  return !!digits && Math.abs(value - wanted.size) <= 0.5 * 10 ** -places + 1e-9;
}

/** Such a question asks for one way of writing, and not for the number alone. */
const ASKS_FOR_WRITING =
  /simpl|expand|factoris|rationalis|\bround\b|\bwrite (?!fractions like)|standard form|\bas an? (?:decimal|fraction|percentage)/i;

const IS_CHANCE = /\b(?:probability|chance)\b/i;

const OUTSIDE = /^(?:[a-z]|dy\/dx) *= */;
const RELATION = /([<>]=?|=)/;

/** "x = 3 and y = 5" by its statements. What belongs together in a bracket is a list as well: (3, 5). */
function statementsOf(text: string): string[] {
  return text
    .replace(/^\(([^()]*,[^()]*)\)$/, "$1")
    .replace(/(\d) +(?=[a-z] *=)/g, "$1, ")
    .split(/,|;|\n|&|\bor\b|\band\b/)
    .map((part) => part.replace("only", "").trim())
    .filter(Boolean);
}

/** The same for statements that say the same: 2 < x is x > 2. */
function formOf(statement: string): string | null {
  const parts = statement.split(RELATION);
  const isFalling = parts[1]?.startsWith(">");
  const rising = isFalling ? parts.reverse().map((part) => part.replace(">", "<")) : parts;
  const forms = rising.map((part, i) => (i % 2 ? part : readExpression(part.trim(), 1.3)?.form));
  if (forms.includes(undefined)) return null;
  return (forms[1] === "=" ? forms.sort() : forms).join(" ");
}

function isSameList(wanted: string[], given: string[]): boolean {
  if (wanted.length !== given.length) return false;
  const isNamed = wanted.every((each) => OUTSIDE.test(each));
  // "3, 5" for "x = 3, y = 5" has to keep its order; "x = 5, y = 3" tells what is what.
  const named = given.map((each, i) =>
    isNamed && !RELATION.test(each) ? `${OUTSIDE.exec(wanted[i]!)?.[0]}${each}` : each,
  );
  const forms = [wanted, named].map((list) => list.map(formOf));
  if (forms.flat().includes(null)) return false;
  const [right, said] = isNamed ? forms.map((list) => list.sort()) : forms;
  return right!.join(";") === said!.join(";");
}

/**
 * Whether a typed answer says the same as the stored one, with the signs that a keyboard has: numbers in
 * any writing, unless the question asks for one, and the parts of an expression in any order.
 */
export function isSameMaths(question: string, answer: string, response: string): boolean {
  const wanted = typeable(answer);
  const plain = typeable(response);
  const bare = RELATION.test(wanted) ? plain : plain.replace(OUTSIDE, "");
  const asksForWriting = ASKS_FOR_WRITING.test(question);
  const right = IS_AMOUNT.test(wanted) ? amountOf(wanted) : null;
  if (right) {
    const given = amountOf(bare);
    if (!given) return false;
    if (IS_CHANCE.test(question) && isRounded(right, given)) return true;
    if (given.unit && given.unit !== right.unit) {
      return !asksForWriting && near(inMoney(right), inMoney(given));
    }
    return asksForWriting ? given.written === right.written : near(right.size, given.size);
  }
  if (!isMaths(answer)) return false;
  // Who has no × writes an x, and who has no ² writes x2.
  const given = (wanted.includes("x") ? bare : bare.replaceAll("x", "*")).replace(
    /(?<![a-z])([a-z]|\))(\d)/g,
    "$1^$2",
  );
  if (isSameList(statementsOf(wanted), statementsOf(given))) return true;
  if (asksForWriting) return false;
  return [1.3, 2.1].every((letter) => {
    const [one, other] = [wanted, given].map((text) => readExpression(text, letter)?.worth);
    return one !== undefined && other !== undefined && near(one, other);
  });
}
