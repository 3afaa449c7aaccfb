import { ungrouped } from "../../src/core/numbers.ts";
import { pick, shuffled } from "../../src/core/random.ts";
import { type RegionId, regionLocale } from "../../src/core/region.ts";
import { numberChoice } from "../content/make.ts";
import type { MadeQuestion, Random } from "../content/types.ts";

/** A question in words alone, with options to choose from. */
export interface Choice {
  prompt: string;
  options: string[];
  /** The place of the right option. */
  correct: number;
}

/** Of two, guessing finds the right one often enough. */
const LEAST_OPTIONS = 3;
const MOST_OPTIONS = 4;

function choiceOf(prompt: string, options: readonly string[], answer: string): Choice | null {
  const correct = options.indexOf(answer);
  const isSound = correct >= 0 && new Set(options).size === options.length;
  return isSound && options.length >= LEAST_OPTIONS
    ? { prompt, options: [...options], correct }
    : null;
}

/** The right text among some of the others. */
export function among(prompt: string, answer: string, others: readonly string[], random: Random) {
  const wrong = [...new Set(others)].filter((other) => other !== answer);
  const options = [answer, ...shuffled(wrong, random).slice(0, MOST_OPTIONS - 1)];
  return choiceOf(prompt, shuffled(options, random), answer);
}

/** "£2.30", "4,738", "−6" or "61°": what stands around the number stays. */
const NUMBER = /^([^\d.−-]*)([−-]?[\d,]*\.?\d+)([^\d]*)$/;

function ofNumber(
  { question, answer, feedback = {} }: MadeQuestion,
  region: RegionId,
  random: Random,
): Choice | null {
  const [, before = "", digits = "", after = ""] = NUMBER.exec(String(answer)) ?? [];
  if (!digits) return null;
  const numberIn = (text: string) => Number(ungrouped(text).replace("−", "-"));
  const decimals = digits.split(".")[1]?.length ?? 0;
  const format = new Intl.NumberFormat(regionLocale(region), {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
    // A year has no comma.
    useGrouping: digits.includes(",") || numberIn(digits) < 1000,
  });
  const show = (value: number) => before + format.format(value).replace("-", "−") + after;
  // A slip keeps the writing it has: "2.2" beside "1.17". Only prices are all written alike, where they can be.
  const isPriceLike = (value: number) =>
    /[£$₹]/.test(before) && Number(value.toFixed(decimals)) === value;
  const slips = new Map(
    Object.keys(feedback).flatMap((text) => {
      const wrong = NUMBER.exec(text);
      // "133.3333333" beside "75" tells that it is wrong.
      const isShort = (wrong?.[2]?.split(".")[1]?.length ?? 0) <= decimals + 2;
      const isAlike = wrong && isShort && wrong[1] === before && wrong[3] === after;
      return isAlike ? [[numberIn(wrong[2] as string), text] as const] : [];
    }),
  );
  const made = numberChoice(
    question,
    numberIn(digits),
    [...slips].map(([value]) => [value, ""] as const),
    random,
    {
      show: (value) =>
        isPriceLike(value) ? show(value) : (slips.get(value)?.replace("-", "−") ?? show(value)),
      step: 10 ** -decimals,
    },
  );
  return choiceOf(question, made.options ?? [], String(made.answer));
}

function ofFraction({ question, answer }: MadeQuestion, random: Random): Choice | null {
  const [, top, bottom] = /^(\d+)\/(\d+)$/.exec(String(answer)) ?? [];
  if (!top || !bottom) return null;
  const [a, b] = [Number(top), Number(bottom)];
  const near = [
    [a + 1, b],
    [a, b + 1],
    [b, a],
    [a, 2 * b],
    [a - 1, b],
  ].filter(([x = 0, y = 0]) => x > 0 && y > 1 && x * b !== y * a);
  const wrong = near.map((parts) => parts.join("/"));
  return among(question, String(answer), wrong, random);
}

const isHindi = (text: string) => /\p{Script=Devanagari}/u.test(text);
const LONGEST_TASK = 60;

/** "Match the people with their place of worship: Sikhs?" The task stays: without it, nobody knows what is asked. */
function about(task: string, thing: string): string {
  const asked = /[,.?!।]$/.test(thing) ? thing : `${thing}?`;
  return task.length <= LONGEST_TASK
    ? `${task.replace(/[\s.?!:।]+$/, "")}: ${asked}`
    : `${task}\n${asked.charAt(0).toUpperCase()}${asked.slice(1)}`;
}

const pairsOf = (answer: unknown) =>
  String(answer)
    .split("|")
    .map((pair) => pair.split("::") as [string, string]);

/** Groups that tell what a thing does: "floats", "does not stick to a magnet". */
const IS_DEED =
  /^(?:only )?(?:can|cannot|changes|does|eats|floats|has|lets|looks|makes|puts|reflects|sinks|sticks|stops|takes)\b/;

/** Asks for the one thing that belongs to a group. */
function askedOf(task: string, bin: string): string {
  if (IS_DEED.test(bin)) return `Which of these ${bin}?`;
  if (isHindi(task)) return about(task, `“${bin}” में क्या आता है`);
  if (/^Which .+ does each example show\?$/.test(task)) return `Which is an example of “${bin}”?`;
  if (/sound does it start with\?$/.test(task)) return `Which one starts with the sound ${bin}?`;
  // Two questions in a row: the second has to say what it has to do with the first.
  const isAnswer = task.endsWith("?") && !/\bWhich (?:of these are|have)\b/.test(task);
  const ask = isAnswer ? `For which one is the answer “${bin}”?` : `Which one fits “${bin}”?`;
  return `${task}${task.length <= LONGEST_TASK ? " " : "\n"}${ask}`;
}

/** One thing of many that are to be sorted: its group, or the one thing that belongs to a group. */
function ofSorting({ question, answer, payload }: MadeQuestion, random: Random): Choice | null {
  const pairs = pairsOf(answer);
  const bins = (payload?.bins ?? []) as string[];
  const [item, bin] = pick(pairs, random);
  // The task speaks of many, and here is one.
  const task = question.startsWith("Sort ")
    ? "Where does this belong?"
    : question
        .replace(/each of these( \w+?)s\b/, "this$1")
        .replace("each of these", "this")
        .replace("each example", "this example");
  if (bins.length >= LEAST_OPTIONS) return among(about(task, item), bin, bins, random);
  const others = pairs.filter(([, other]) => other !== bin).map(([other]) => other);
  return among(askedOf(question, bin), item, others, random);
}

const EACH_WITH_ITS = /^Match each .+ (?:to|with) its (.+)\.$/;

function ofMatching({ question, answer }: MadeQuestion, random: Random): Choice | null {
  const pairs = pairsOf(answer);
  const clues = question.split("\n");
  // "Bella has a rabbit": that leaves nothing to find out.
  const isTold = (one: string, its: string) =>
    clues.some((clue) => clue.includes(one) && clue.includes(its) && !clue.includes(" not "));
  const hidden = pairs.filter(([one, its]) => !isTold(one, its));
  const [left, right] = pick(hidden.length > 0 ? hidden : pairs, random);
  const others = pairs.map(([, other]) => other);
  const [, part] = EACH_WITH_ITS.exec(question) ?? [];
  if (!part) return among(about(question, left), right, others, random);
  // One thing stands there: "Match each word to its meaning" would speak of many.
  const whose = part.startsWith("job") && /[^isu]s$/.test(left) ? "their" : "its";
  const ask = `hat is ${whose} ${part}?`;
  const prompt = /[.,?!”]$/.test(left) ? `${left}\nW${ask}` : `${left}: w${ask}`;
  return among(prompt, right, others, random);
}

const IS_ORDER_ALONE = /^Put (the|these)( \w+)? in order\.$/;

/** What comes first, or last. */
function ofOrder({ question, answer, payload }: MadeQuestion, random: Random): Choice | null {
  const items = String(answer).split("|");
  const isFirst = random() < 0.5;
  const end = String((isFirst ? payload?.leftLabel : payload?.rightLabel) ?? "");
  const [first, last] = isHindi(question)
    ? ["सबसे पहले क्या आता है", "सबसे बाद में क्या आता है"]
    : ["what comes first", "what comes last"];
  const ask = /est$/.test(end) && !/^(first|last)$/.test(end) ? `which is the ${end}` : null;
  const answerText = (isFirst ? items[0] : items.at(-1)) ?? "";
  // "Smallest first: which is the greatest?" would send a hasty child to the smallest.
  const task = ask ? question.replace(/, \w+est first\b/, "") : question;
  const prompt =
    ask && IS_ORDER_ALONE.test(task)
      ? `W${ask.slice(1)}?`
      : about(task, ask ?? (isFirst ? first : last) ?? "");
  return among(prompt, answerText, items, random);
}

/** Their figure only shows again what the question says. */
const TOLD_IN_WORDS = ["two-step-problems", "rectangle-perimeter", "rectangle-area"];

/**
 * A question as a game can ask it: something to choose from, in words alone. A typed number becomes a
 * choice, and a task with many things a question about one of them. Null for all others.
 */
export function asChoice(made: MadeQuestion, region: RegionId, random: Random): Choice | null {
  const { type, question, options = [], answer, figure, diagram, passage, payload } = made;
  const isWhole = !figure || TOLD_IN_WORDS.includes(String(made.skillId));
  if (!isWhole || diagram || passage) return null;
  switch (type) {
    case "mcq":
    case "numeric":
      return payload ? null : choiceOf(question, options, String(answer));
    case "fill":
      return payload ? null : (ofNumber(made, region, random) ?? ofFraction(made, random));
    case "categorize":
      return ofSorting(made, random);
    case "matching":
      return ofMatching(made, random);
    case "drag-order":
      return ofOrder(made, random);
    default:
      return null;
  }
}
