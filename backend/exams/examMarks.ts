import { ungrouped } from "../../src/core/numbers.ts";
import type { RegionId } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { answerAsResponse, isAnswerCorrect, normaliseAnswer } from "../../src/questions/answers.ts";
import { isBlankAnswer } from "../../src/questions/isBlankAnswer.ts";
import { markFreeText } from "../../src/questions/marking/markFreeText.ts";
import type { NegativeMarking } from "../../src/questions/sessions/papers/types.ts";
import type { QuestionResponse } from "../../src/questions/types.ts";
import type { MadeQuestion } from "../content/types.ts";
import { isSameMaths } from "../questions/sameMaths.ts";
import { questionOf } from "../questions/servings.ts";
import { type Exam, type ExamItem, findPaper, type Mark } from "./exams.ts";

/** Types whose answers have parts that are right or wrong each by itself. */
const IN_PARTS = new Set([
  "table-fill",
  "gap-match",
  "matching",
  "categorize",
  "graphic-gap-match",
]);

function creditFor(question: MadeQuestion, response: QuestionResponse): number {
  if (!IN_PARTS.has(question.type) || typeof response !== "object") return 0;
  const given = (response ?? {}) as Record<string, unknown>;
  const parts = Object.entries(answerAsResponse(question) as object);
  const right = parts.filter(
    ([key, part]) => normaliseAnswer(part) === normaliseAnswer(given[key]),
  );
  return right.length / parts.length;
}

/** The share of the marks for a share of the parts. Pressing anything gets some of them right, and earns nothing. */
function shareOfMarks({ payload = {} }: MadeQuestion, credit: number): number {
  const { bins, right, choices } = payload;
  const places = (bins ?? right ?? choices ?? []) as unknown[];
  const luck = places.length > 1 ? 1 / places.length : 0;
  return Math.max(0, (credit - luck) / (1 - luck));
}

function numbersIn(text: string): string[] {
  return ungrouped(text).match(/\d+(\.\d+)?/g) ?? [];
}

/** A number that a calculation or a sentence leads to: "3 × 4 = 12", "so it is 12", not "12" alone. */
const WORKED_OUT =
  /(?:[=≈+\-−–×÷*/·→]|\b(?:is|are|makes?|gives?|gets?|equals?))\s*(?:[£$€₹"(√]|log|ln)?\s*(\d+(?:\.\d+)?)/gi;

function resultsIn(working: string): string[] {
  const plain = ungrouped(working);
  return [...plain.matchAll(WORKED_OUT)].map(([, number]) => number as string);
}

/** "= 1 = 2 = 3 …" comes to every number, and shows no method either. */
const MOST_FOR_EACH_FOUND = 4;

/**
 * Looks in a child's working for what the steps of the solution come to. Numbers that the question
 * itself names show no method.
 */
function markWorking(question: MadeQuestion, working: string, marks: number): Mark["method"] {
  const named = new Set(numbersIn(question.question));
  const results = (question.workingSteps ?? []).flatMap(
    (step) => resultsIn(step).at(-1) ?? numbersIn(step).at(-1) ?? [],
  );
  const wanted = [...new Set(results)].filter((result) => !named.has(result));
  if (wanted.length === 0) return undefined;
  const written = [...new Set(resultsIn(working))].filter((result) => !named.has(result));
  const found = wanted.filter((result) => written.includes(result));
  const isGuessed = written.length > MOST_FOR_EACH_FOUND * found.length;
  const available = marks - 1;
  const earned = isGuessed ? 0 : Math.ceil((available * found.length) / wanted.length);
  return { earned, available };
}

function isRight(question: MadeQuestion, response: QuestionResponse): boolean {
  const { type, question: text, answer } = question;
  const isSame = type === "fill" && isSameMaths(text, String(answer), String(response ?? ""));
  return isSame || isAnswerCorrect(question, response);
}

function markAnswer(question: MadeQuestion, { response, working, marks = 0 }: ExamItem): Mark {
  if (isRight(question, response)) {
    return { correct: true, blank: false, credit: 1, earned: marks };
  }
  const blank = isBlankAnswer(question, response);
  const written = question._markScheme && markFreeText(question, String(response ?? ""));
  // What only a person can judge has earned nothing yet, and is not wrong either.
  const undecided = !blank && !!written && written.unresolved > 0;
  const found = written ? written.awarded / written.marks : creditFor(question, response);
  const credit = blank ? 0 : found;
  const method = working && marks > 1 ? markWorking(question, working, marks) : undefined;
  const share = written ? credit : shareOfMarks(question, credit);
  const earned = Math.max(Math.floor(share * marks), method?.earned ?? 0);
  const waiting = undecided ? Math.ceil((written.unresolved / written.marks) * marks) : 0;
  const open = undecided ? { undecided, ...(waiting > 0 ? { open: waiting } : {}) } : {};
  return { correct: false, blank, ...open, credit, earned, ...(method ? { method } : {}) };
}

/** Marks what a child has answered; a question that newer content no longer asks has no mark. */
export function markItem(region: RegionId, item: ExamItem): Mark | undefined {
  const question = questionOf(region, item.serving);
  return question ? markAnswer(question, item) : undefined;
}

export type Marked = ExamItem & { mark: Mark };

export const marked = ({ items }: Exam) => items.filter((item): item is Marked => !!item.mark);

export const sum = <T>(list: T[], value: (entry: T) => number) =>
  list.reduce((total, entry) => total + value(entry), 0);

/** Given and of no worth at all: only that can cost marks. */
export const isWrong = ({ mark }: Marked) =>
  !mark.correct && !mark.blank && !mark.undecided && mark.earned === 0;

export interface Marks {
  earned: number;
  total: number;
  negative?: NegativeMarking;
}

/** The marks of a paper; none for a test whose questions carry none. */
export function marksOf(region: RegionId, exam: Exam): Marks | null {
  const items = marked(exam);
  const total = sum(items, ({ marks = 0 }) => marks);
  if (total === 0) return null;
  const raw = sum(items, ({ mark }) => mark.earned);
  const { perWrong, note } = findPaper(region, exam.paperId) ?? {};
  if (!perWrong) return { earned: raw, total };
  const wrongAnswered = items.filter(isWrong).length;
  const deducted = wrongAnswered * perWrong;
  return {
    earned: Math.max(0, raw + deducted),
    total,
    negative: {
      note: inWordsOf(region, note),
      rawMarksEarned: raw,
      wrongAnswered,
      perWrong,
      deducted,
      blank: items.filter(({ mark }) => mark.blank).length,
      perBlank: 0,
      floored: raw + deducted < 0,
    },
  };
}
