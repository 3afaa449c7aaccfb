import { withMinus } from "../../src/core/numbers.ts";
import { randInt, shuffled } from "../../src/core/random.ts";
import { isDrawnAlike } from "../../src/core/wording.ts";
import { stepCalcText } from "../../src/questions/teach.ts";
import type { QuestionRecord, TeachBlock, TeachStep } from "../../src/questions/types.ts";
import type { MadeQuestion, Random, Skill } from "./types.ts";
import { waysToType, withPlainPowers } from "./waysToType.ts";

/** What a maker adds to any question: hint, working, teaching, picture and the like. */
type Extras = Omit<Partial<QuestionRecord>, "type" | "question" | "answer" | "options">;

/** A wrong answer that a child really gives, and what to tell the child who gave it. */
export type Mistake = readonly [answer: string | number, feedback: string];

const MOST_OPTIONS = 4;

/**
 * Three wrong options: the first ones, unless the answer would then be the longest or the shortest more
 * often than by chance. Children who cannot read yet, or do not want to, soon find that out.
 */
function fairByLength(answer: string, wrong: readonly string[], random: Random): string[] {
  const first = wrong.slice(0, MOST_OPTIONS - 1);
  const sideOf = (text: string) => Math.sign(text.length - answer.length);
  const unlike = first.filter((text) => sideOf(text) !== 0);
  const sides = new Set(unlike.map(sideOf));
  // Between a shorter and a longer one, or as long as all the others, it does not stand out.
  if (sides.size !== 1) return first;
  const beyond = wrong.find((text) => sideOf(text) !== 0 && !sides.has(sideOf(text)));
  if (beyond === undefined) {
    // Nothing is shorter than a single digit, but two other single digits hide it.
    const asLong = wrong.filter((text) => sideOf(text) === 0);
    return [...asLong.slice(0, 2), ...unlike].slice(0, MOST_OPTIONS - 1);
  }
  const sharing = first.length - unlike.length + 1;
  return random() < sharing / MOST_OPTIONS ? first : [...first.slice(0, -1), beyond];
}

function withOptions(
  type: "mcq" | "numeric",
  question: string,
  answer: string,
  mistakes: readonly Mistake[],
  random: Random,
  extras: Extras,
): MadeQuestion {
  const told = new Map<string, string>();
  for (const [mistake, says] of mistakes) {
    const text = String(mistake);
    if (text !== answer && !told.has(text)) told.set(text, says);
  }
  const wrong = fairByLength(answer, [...told.keys()], random);
  const feedback: Record<string, string> = {};
  for (const text of wrong) {
    const says = told.get(text);
    if (says) feedback[text] = says;
  }
  return {
    type,
    question,
    answer,
    options: shuffled([answer, ...wrong], random),
    ...(Object.keys(feedback).length > 0 ? { feedback } : {}),
    ...extras,
  };
}

/**
 * A question answered by choosing a text. Put the most usual mistakes first: three are shown, and a
 * later one takes the place of the third when the length of the answer would give it away.
 */
export function choice(
  question: string,
  answer: string,
  mistakes: readonly Mistake[],
  random: Random,
  extras: Extras = {},
): MadeQuestion {
  return withOptions("mcq", question, answer, mistakes, random, extras);
}

/** Numbers that a slip in the last steps gives: a little off, or ten off, in the places that count. */
function nearValues(answer: number, step: number, random: Random): number[] {
  const rounded = (value: number) => Math.round(value * 1e6) / 1e6;
  const size = Math.abs(answer);
  let unit = step;
  // Nobody who works out 36,000 gets 36,001.
  while (unit * 100 <= size && Number.isInteger(rounded(answer / unit / 10))) unit *= 10;
  const distances = unit * 20 <= size ? [1, 2, 3, 10] : [1, 2, 3];
  const near = distances.flatMap((n) => [answer + n * unit, answer - n * unit]).map(rounded);
  // An answer that cannot be below 0 has no wrong option below 0 either.
  return shuffled(answer >= 0 ? near.filter((value) => value >= 0) : near, random);
}

/**
 * A question answered by choosing a number. When the mistakes fall together, near values fill up
 * the four options; `show` writes a number as the child sees it (a unit, pounds, a fraction).
 */
export function numberChoice(
  question: string,
  answer: number,
  mistakes: readonly (readonly [number, string])[],
  random: Random,
  extras: Extras & { show?: (value: number) => string; step?: number } = {},
): MadeQuestion {
  const { show = withMinus, step = 1, ...rest } = extras;
  const known = mistakes.filter(([value]) => Number.isFinite(value));
  // A path of 0 km or a lamp of 0 W gives itself away; 0 apples may be near 2.
  const isBelievable = (value: number) => value !== 0 || (answer < 3 && show(0) === "0");
  const near = nearValues(answer, step, random)
    .filter(isBelievable)
    .map((value) => [value, ""] as const);
  const all = [...known, ...near].map(([value, says]): Mistake => [show(value), says]);
  return withOptions("numeric", question, show(answer), all, random, rest);
}

/** Phones write a full stop for two blanks at the end, and children end a sentence with one. */
function withFullStop(text: string): string[] {
  if (!/[\p{L}\p{M}\p{N}%°]$/u.test(text)) return [];
  return /\p{Script=Devanagari}/u.test(text) ? [`${text}.`, `${text}।`] : [`${text}.`];
}

/**
 * A question answered by typing. `accept` lists other texts that are just as right; the usual ways to
 * write a number come by themselves.
 */
export function typed(
  question: string,
  answer: string | number,
  { accept = [], ...extras }: Extras = {},
): MadeQuestion {
  const text = String(answer);
  const known = [text, ...accept, ...waysToType(text, question)];
  const ways = [...known, ...known.flatMap(withPlainPowers)];
  const all = new Set([...ways, ...ways.flatMap(withFullStop)]);
  all.delete(text);
  return {
    type: "fill",
    question,
    answer: text,
    ...(all.size > 0 ? { accept: [...all] } : {}),
    ...extras,
  };
}

const PART_OF_WORD = /[\p{L}\p{M}\d]/u;
/** "1.5" and "1,500" do not say 5, but "I have 5, he has 6" does. */
const PART_OF_NUMBER_BEFORE = /\d[.,]$/;
const PART_OF_NUMBER_AFTER = /^[.,]\d/;

/** Whether a sentence says a value: “this” does not say h, and 15 does not say 5. */
function says(sentence: string, value: string): boolean {
  const text = sentence.toLowerCase();
  const sought = value.toLowerCase();
  if (!PART_OF_WORD.test(sought)) return text.includes(sought);
  for (let at = text.indexOf(sought); at >= 0; at = text.indexOf(sought, at + 1)) {
    const end = at + sought.length;
    const isPart =
      PART_OF_WORD.test(text.charAt(at - 1) + text.charAt(end)) ||
      PART_OF_NUMBER_BEFORE.test(text.slice(Math.max(0, at - 2), at)) ||
      PART_OF_NUMBER_AFTER.test(text.slice(end, end + 2));
    if (!isPart) return true;
  }
  return false;
}

/** A worked step in words. */
export function stepText(step: TeachStep): string {
  const { say = "" } = step;
  const sum = stepCalcText(step);
  // "The last number is 5." needs no 5 after it, but "First:" is nothing without its value.
  return sum && (step.expr || !says(say, sum)) ? `${say} ${sum}`.trim() : say;
}

/** Declared teaching, with the plain worked steps that go with it. */
export function taught(
  teach: TeachBlock & { steps: NonNullable<TeachBlock["steps"]> },
): Pick<QuestionRecord, "teach" | "teachTier" | "workingSteps"> {
  const steps = teach.steps.map((step) =>
    typeof step.value === "number" && step.value < 0
      ? { valueText: withMinus(step.value), ...step }
      : step,
  );
  return { teach: { ...teach, steps }, teachTier: "declared", workingSteps: steps.map(stepText) };
}

/** Whether a child can choose between the options: none is empty, and none reads like another. */
export function hasClearOptions({ type, options, payload }: MadeQuestion): boolean {
  const several = type === "multi-select" ? payload?.options : payload?.left;
  const texts = (options ?? several ?? []) as string[];
  return new Set(texts).size === texts.length && texts.every((text) => text.trim() !== "");
}

/** Far more than any maker needs: most never make an unclear question. */
const MOST_TRIES = 50;

/** A question of a skill that is clear where it is asked, whoever wrote the skill. All that are asked pass here. */
export function makeClearly(
  { id, make }: Pick<Skill, "id" | "make">,
  ...by: Parameters<Skill["make"]>
): MadeQuestion {
  const [, , home] = by;
  const isFit = (made: MadeQuestion) =>
    hasClearOptions(made) && (!home || isDrawnAlike(home.region, { ...made, skillId: id }));
  for (let i = 0; i < MOST_TRIES; i++) {
    const made = make(...by);
    if (isFit(made)) return made;
  }
  throw new Error(
    `${id} makes only questions with empty or equal options, or on words of elsewhere`,
  );
}

/** "🐱 cat" without its picture. */
export function wordOf(pictured: string): string {
  return pictured.slice(pictured.indexOf(" ") + 1);
}

/** A different whole number from the one given, in the same range. */
export function another(not: number, low: number, high: number, random: Random): number {
  const value = randInt(low, high - 1, random);
  return value >= not ? value + 1 : value;
}
