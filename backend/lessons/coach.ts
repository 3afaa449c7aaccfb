import { fnv1a } from "../../src/core/text.ts";
import { answerInWords, responseInWords } from "../../src/questions/answerInWords.ts";
import { initialResponse, normaliseAnswer } from "../../src/questions/answers.ts";
import { stepValueText } from "../../src/questions/teach.ts";
import type { TeachStep } from "../../src/questions/types.ts";
import { stepText } from "../content/make.ts";
import type { MadeQuestion } from "../content/types.ts";

/** What the Coach knows of a mistake. */
interface Mistake {
  /** The question with its teaching; null when only the app's words about it are known. */
  question: MadeQuestion | null;
  questionText: string;
  yourAnswer: unknown;
  correctAnswer: unknown;
  feedback: string | null;
  workingSteps: string[];
}

/** One of several ways to say a thing: always the same for the same question. */
function oneOf(ways: readonly string[], question: string): string {
  return ways[fnv1a(question) % ways.length] as string;
}

/** Answers are said with a minus sign, and mostly written with a hyphen. */
function plain(text: string): string {
  return normaliseAnswer(text.replaceAll("−", "-"));
}

/** The one number of an answer. A fraction, a time or a point has two, and is none. */
function number(text: string): number {
  const numbers = plain(text).match(/-?\d+(\.\d+)?/g) ?? [];
  return numbers.length === 1 ? Number(numbers[0]) : Number.NaN;
}

/** Slips that can be seen from the two numbers alone. */
function slip(given: string, right: string): string | null {
  const [a, b] = [number(given), number(right)];
  if (!Number.isFinite(a) || !Number.isFinite(b) || a === b) return null;
  if (a === -b) return "The number is right, and only its sign is not.";
  if (Math.abs(a - b) === 1 && Number.isInteger(b)) return "You are only one away!";
  const ratio = a / b;
  if ([10, 100, 1000, 0.1, 0.01, 0.001].some((power) => Math.abs(ratio / power - 1) < 1e-9)) {
    return "Your digits are right. They only stand in the wrong places.";
  }
  return null;
}

/** An answer that is one of the results on the way: the child stopped too early. */
function stoppedAt(steps: TeachStep[], given: string): string | null {
  const place = steps.findIndex((step) => {
    const value = stepValueText(step);
    return value !== null && plain(value) === plain(given);
  });
  const next = steps[place + 1];
  if (place < 0 || !next?.say) return null;
  return `That is a right step on the way! One more is missing: ${next.say}`;
}

/** How much of an answer in several parts is right already. */
function partsRight(question: MadeQuestion, response: unknown): string | null {
  if (typeof response !== "object" || response === null) return null;
  const right = String(question.answer).split("|");
  const given = Array.isArray(response)
    ? response.map(String)
    : Object.entries(response).map(([key, value]) => `${key}::${value}`);
  const inOrder = ["drag-order", "table-fill", "gap-match"].includes(question.type);
  const isRight = (part: string, i: number) =>
    inOrder ? normaliseAnswer(given[i]) === normaliseAnswer(part) : given.includes(part);
  const count = right.filter(isRight).length;
  if (right.length < 2 || count === 0 || count === right.length) return null;
  const is = count === 1 ? "is" : "are";
  return `${count} of the ${right.length} parts ${is} right already. Look at the others again.`;
}

/** What this very answer shows. */
function noticed({ question, yourAnswer, correctAnswer, feedback }: Mistake, given: string) {
  if (!question) return feedback ?? slip(given, String(correctAnswer ?? ""));
  const said = new Map(Object.entries(question.feedback ?? {}));
  return (
    said.get(String(yourAnswer)) ??
    stoppedAt(question.teach?.steps ?? [], given) ??
    partsRight(question, yourAnswer) ??
    slip(given, answerInWords(question)) ??
    feedback
  );
}

/** They fit a slip as well as a wild guess. */
const KIND = [
  "Not quite. Let's look at it together.",
  "Thanks for having a go. Let's find out how it works.",
  "That's not it yet. Here is a way in.",
];
const OPEN = [
  "You left this one open. That's fine: let's start it together.",
  "No answer yet? Then we do the first bit together.",
];

const MOST_STEPS = 3;

/** Numbered steps; of a long way, its beginning. */
function listed(steps: string[]): string {
  return steps
    .slice(0, MOST_STEPS)
    .map((step, i) => `${i + 1}. ${step}`)
    .join("\n");
}

/** The child's answer in words; null when the tools were left as they were. */
function answered({ question, yourAnswer }: Mistake): string | null {
  if (!question) return responseInWords({}, yourAnswer);
  const untouched = JSON.stringify(initialResponse(question));
  const isOpen = question.type !== "drag-order" && JSON.stringify(yourAnswer) === untouched;
  return isOpen ? null : responseInWords(question, yourAnswer);
}

const LONGEST_QUOTE = 60;

/** What the child answered, and what that shows. */
export function remarkOn(mistake: Mistake): string {
  const { questionText, yourAnswer } = mistake;
  const given = answered(mistake);
  if (!given) return oneOf(OPEN, questionText);
  const remark = noticed(mistake, given) ?? oneOf(KIND, questionText + given);
  const isShort = typeof yourAnswer !== "object" && given.length <= LONGEST_QUOTE;
  return isShort ? `You said “${given.replace(/\.$/, "")}”. ${remark}` : remark;
}

/** A few kind words about one mistake: what it shows, the way to do it, and the rule to keep. */
export function coachOn(mistake: Mistake): string {
  const { question, workingSteps } = mistake;
  const steps = question?.teach?.steps?.map(stepText) ?? workingSteps;
  const { rule } = question?.teach ?? {};
  return [
    remarkOn(mistake),
    steps.length > 0 ? `Try it like this:\n${listed(steps)}` : null,
    rule ? `The rule to keep: ${rule}` : null,
  ]
    .filter(Boolean)
    .join("\n\n");
}

/** Explains a topic that a child asked about: its rule, and one question worked through. */
export function coachAbout(label: string, example: MadeQuestion): string {
  const { question, teach, workingSteps = [], figure, diagram, passage, payload } = example;
  const steps = teach?.steps?.map(stepText) ?? workingSteps;
  const opening = [`This sounds like “${label}”.`, teach?.rule, teach?.concept];
  // An example that has to be seen is no help in words.
  const isTold = !figure && !diagram && !passage && !payload;
  const worked = [
    `For example: ${question}\n${listed(steps)}`,
    `So the answer is ${answerInWords(example).replace(/\.$/, "")}.`,
  ];
  return [...opening, ...(isTold ? worked : [])].filter(Boolean).join("\n\n");
}
