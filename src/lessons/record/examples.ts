import type { Payload, QuestionRecord } from "../../questions/types.ts";
import type { LessonExample, MacroskillLesson } from "../types.ts";
import { filled, isRecord, recordsOf } from "./reading.ts";

/** A lesson's worked examples: a lesson without a list of them may carry a single question. */
export function lessonExamples(lesson: MacroskillLesson): LessonExample[] {
  const examples = recordsOf(lesson.examples);
  if (examples.length > 0 || !lesson.q) return examples;
  const { answer, answerText, workingSteps } = lesson;
  const q = isRecord(lesson.q) ? (lesson.q as QuestionRecord) : { question: lesson.q as string };
  const { question, passage, diagram, figure, payload, options, type }: Partial<QuestionRecord> = q;
  return [
    {
      question,
      answer,
      answerText,
      workingSteps,
      passage,
      diagram,
      figure,
      payload,
      options: Array.isArray(options) ? options : undefined,
      format: type,
    },
  ];
}

const ANSWERED_WITH_A_LIST = new Set([
  "multi-select",
  "drag-order",
  "table-fill",
  "gap-match",
  "categorize",
  "matching",
  "graphic-gap-match",
]);

/** Types whose stored answer is the place of an option. */
const ANSWERED_BY_PLACE = new Set([
  "shape-series",
  "shape-odd",
  "shape-matrix",
  "shape-code",
  "fold-punch",
  "cube-count",
  "label-pick",
]);

interface Answered {
  type?: string;
  payload?: Payload | null;
}

function entryAt(list: unknown, place: string): string {
  const entry = Array.isArray(list) ? list[Number(place)] : undefined;
  return typeof entry === "string" ? entry : `Option ${Number(place) + 1}`;
}

/** Stored answers are written for machines ("cat::animal|oak::plant"): this is for a child. */
export function answerInWords({ type = "mcq", payload }: Answered, answer: unknown): string {
  const text = filled(answer) ?? "";
  const parts = text.split("|");
  if (ANSWERED_WITH_A_LIST.has(type)) {
    const given = parts.filter((part) => !part.endsWith("::"));
    return given.map((part) => part.replace("::", ": ")).join(", ");
  }
  if (type === "point-plot") return parts.map((point) => `(${point})`).join(", ");
  if (type === "hottext") return parts.map((place) => entryAt(payload?.tokens, place)).join(", ");
  const isPlace = ANSWERED_BY_PLACE.has(type) && /^\d+$/.test(text);
  return isPlace ? entryAt(payload?.options, text) : text;
}

/** An example's answer as it is shown and said; empty when there is none. */
export function exampleAnswer({ answerText, answer, format, payload }: LessonExample): string {
  return filled(answerText) ?? answerInWords({ type: format, payload }, answer);
}
